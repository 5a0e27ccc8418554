/*
 * Lets the player edit a draft of the five policies and sends it to the server as a whole. Opening
 * the panel, or any change to the saved places, refills the draft from the player's data; choosing
 * a policy for the selected card changes only the draft. Each such step recomputes the price,
 * which saving then checks before the request goes out. A countdown runs beside this and
 * recomputes the price once a change becomes free.
 */
import { app } from '../../core/app';
import { EffectTable } from '../../core/assets/EffectTable';
import { EngineEvent, timer } from '../../engine';
import { Sync } from '../../net/Sync';
import { itemIds } from '../../objects/player/itemIds';
import { TemplateStore } from '../../templates/TemplateStore';
import { EffectSprite } from '../../ui/effects/EffectSprite';
import { TabPanelBase } from '../../ui/page/TabPanelBase';
import { PageId } from '../../ui/registry/PageId';
import { UIColor } from '../../ui/registry/UIColor';
import { PolicyCard } from './PolicyCard';

const { ITEM_DIAMOND: DIAMOND } = itemIds;
const places = [0, 1, 2, 3, 4];

/** The five policies that are in force. What the player changes counts once he has saved it. */
export class CompanyPolicyPanel extends TabPanelBase<'LaoBanShiUI'> {
  private cards: PolicyCard[] = [];
  /** As the player has put them; 0 is an empty place. */
  private policies: number[] = [];
  /** The place that a policy is being chosen for. */
  private selected: PolicyCard | undefined;
  /** Empty while a change is free. */
  private cost: readonly number[] = [];
  private hasAsked = false;
  private change: EffectSprite | undefined;
  /** The card on which the change effect plays. */
  private changing: PolicyCard | undefined;

  protected override onOpen(): void {
    const { view, scope } = this;
    const player = app.player;
    view.view_policy.visible = true;
    this.hasAsked = false;
    this.cards = places.map((place) => new PolicyCard(view[`view_policy_${place}`], place));
    this.change = new EffectSprite(EffectTable.EFFECT_POLICY_CHANGE, true);
    this.change.blendMode = 'add';
    this.change.listen(EngineEvent.COMPLETE, this, this.endChange);
    for (const card of this.cards) scope.tap(card.view, this.onClickView, [card]);
    scope.tap(view.btn_sure, this.save);
    scope.tap(view.btn_pre, this.preview);
    scope.watch(player, 'CompanyPolicyFreeTime', this.updateFreeShow);
    // A change to the saved places replaces the whole draft, so edits not yet saved are dropped
    // here.
    scope.watch(player, 'CompanyPolicyPos', this.initPolicyIds);
    scope.watch(player, 'Diamond', this.updateCost);
    this.initPolicyIds();
    this.updateFreeShow();
  }

  protected override onClose(): void {
    // The save offered here runs after the panel has closed, so it relies on the draft and the
    // price being left as they are.
    if (this.checkChangCount() > 0 && !this.hasAsked) {
      this.hasAsked = true;
      const text = '当前修改的政策还没有保存哦~';
      app.uiRoot.alertTwo(text, '放弃修改', null, '前往保存', () => this.save());
    }
    for (const card of this.cards) card.clear();
    this.change?.destroy();
    this.changing = undefined;
    this.view.view_policy.visible = false;
  }

  /** Puts a policy into the place that has been selected. */
  setPolicyIds(policy: number): void {
    const { selected: card, change } = this;
    if (!card || !change) return;
    this.policies[card.index] = policy;
    // There is one effect for all cards: if it still plays on another, that card gets its glow
    // back before the effect moves on.
    this.endChange();
    this.changing = card;
    card.glows = false;
    card.addEffect(change);
    change.play();
    card.show(policy);
    this.updateCost();
  }

  /**
   * Builds a new array at each read, so the draft taken from it can be edited without altering
   * what it is compared with.
   */
  private get saved(): number[] {
    return places.map((place) => app.player.GetCompanyPolicyPos(place));
  }

  private initPolicyIds(): void {
    this.policies = this.saved;
    for (const card of this.cards) {
      const policy = this.policies[card.index];
      card.show(policy);
      // The card under the effect stays without glow until `endChange` gives it back.
      if (card !== this.changing) card.glows = policy > 0 && card.missingScale === 0;
    }
    this.updateCost();
  }

  private endChange(): void {
    if (this.changing) this.changing.glows = true;
    this.changing = undefined;
  }

  /**
   * Compares by value, not by place: with 3, 5, 0, 0, 0 saved, a draft of 3, 7, 0, 0, 0 counts 1,
   * while 5, 3, 0, 0, 0 counts 0.
   */
  private checkChangCount(): number {
    const { saved } = this;
    return this.policies.filter((policy) => !saved.includes(policy)).length;
  }

  private updateCost(): void {
    const { btn_sure, image_tip, box_cost, lab_cost } = this.view;
    const player = app.player;
    const count = this.checkChangCount();
    btn_sure.visible = count > 0;
    box_cost.visible = count > 0;
    image_tip.visible = count === 0;
    // Emptied before the early return, so that no price of an earlier draft remains once nothing
    // differs.
    this.cost = [];
    if (count === 0) return;
    const isFree = player.GetCompanyPolicyFreeTime() <= app.now;
    // The price grows with each changed policy: at 50 apiece, two changes cost 100.
    const price = count * (TemplateStore.getQiye_configTempById(1)?.qiye_policy_cost[1] ?? 0);
    if (!isFree) this.cost = [DIAMOND, price];
    const isEnough = isFree || player.GetDiamond() >= price;
    lab_cost.text = isFree ? '免 费' : `${price}`;
    lab_cost.color = isEnough ? UIColor.COLOR_WHITE : UIColor.COLOR_COST_RED;
  }

  // Until the next change is free.

  private updateFreeShow(): void {
    // Started again whenever the free time changes, because `runTimer` stops itself when the wait
    // is over.
    this.scope.everySecond(this.runTimer);
  }

  private runTimer(): void {
    const { image_reset, txt_reset_time } = this.view;
    const rest = app.player.GetCompanyPolicyFreeTime() - app.now;
    image_reset.visible = rest > 0;
    txt_reset_time.text = `${Sync.getTimeShortStr2(rest)}后可免费更换`;
    if (rest > 0) return;
    timer.clear(this, this.runTimer);
    // Time alone has made the change free, with no new player data, so the price shown must be
    // refreshed from here.
    this.updateCost();
  }

  private onClickView(card: PolicyCard): void {
    if (!card.place) return;
    if (card.missingScale) {
      app.showTip('尚未解锁');
      return;
    }
    this.selected = card;
    // The list receives the draft, which includes choices not yet saved.
    app.open(PageId.QIYE_POLICY_LIST, this.policies, card.place!.type);
  }

  private preview(): void {
    app.uiRoot.general.open(PageId.QIYE_POLICY_PRE);
  }

  /**
   * Sends all five places in order, unchanged ones and zeros included. The draft itself is not
   * reset here.
   */
  private save(): void {
    if (app.itemMgr.checkItemCount(this.cost)) app.network.call_company_policy(JSON.stringify(this.policies));
  }
}
