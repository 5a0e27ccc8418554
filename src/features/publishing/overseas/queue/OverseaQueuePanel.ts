/*
 * Shows the releases abroad as a card that can be turned, each with its time left and a button to
 * collect it or to pay for its end. refresh takes the list from app.faxingMgr, show chooses an
 * entry, and showDetails fills the card, at once or in the middle of the turn. showTime runs on a
 * loop as well as from showDetails and sets the price that finish later checks. Both buttons send
 * the same call with a different second argument, and the answer arrives in onReward.
 */
import { app } from '../../../../core/app';
import { MINUTE } from '../../../../core/time';
import { timer } from '../../../../engine';
import { type OperationResult, readPairs } from '../../../../net/protocol/OperationResult';
import { Sync } from '../../../../net/Sync';
import { itemIds } from '../../../../objects/player/itemIds';
import { TemplateStore } from '../../../../templates/TemplateStore';
import { getArtistRateImg } from '../../../../ui/display/pictures';
import { RecordIcon } from '../../../../ui/page/cells/RecordIcon';
import { RewardRow } from '../../../../ui/page/services/RewardRow';
import { TabPanelBase } from '../../../../ui/page/TabPanelBase';
import { AssetPath } from '../../../../ui/registry/AssetPath';
import { FaxingMgr } from '../../FaxingMgr';
import type { OverseaPublishSlot } from '../OverseaPublishSlot';
import { rushPrice } from '../overseaRules';

const [COLLECT, FINISH_NOW] = [1, 2];
const TICK = 500;
/** When the card has turned away from the player. */
const TURNED = (1000 / 24) * 13;
const REWARDS = 3;
/** Where the first reward stands, by their number. */
const places = [0, 110, 46, 0];
const STEP = 110;

/** What is sold abroad, one release at a time. */
export class OverseaQueuePanel extends TabPanelBase<'FaXingHaiWaiUI'> {
  private releases: readonly OverseaPublishSlot[] = [];
  private index = 0;
  /**
   * Kept beside the index so that refresh can find the same release again after the list has
   * changed.
   */
  private slot: OverseaPublishSlot | undefined;
  private price = 0;
  private cover!: RecordIcon;
  private rewards!: RewardRow;

  private get tab() {
    return this.view.view_tab2;
  }

  protected override onOpen(): void {
    const { tab, scope } = this;
    tab.visible = true;
    this.cover = new RecordIcon(tab.view_cp);
    this.rewards = new RewardRow(tab, 'view_grid{0}', 1, REWARDS);
    scope.add(() => {
      this.cover.clear();
      this.rewards.clear();
    });
    scope.listen(app.faxingMgr.handel, FaxingMgr.OVERSEA_PUBLISH_CHANGED, () => this.refresh(true));
    scope.result('OPRATE_FAXING_HW_FAXING_END', this.onReward);
    scope.tap(tab.btn_left, this.turn, [-1]);
    scope.tap(tab.btn_right, this.turn, [1]);
    scope.tap(tab.btn_lq, this.collect);
    scope.tap(tab.btn_ks, this.finish);
    timer.loop(TICK, this, this.showTime);
    // This comes last because an unanimated refresh fills the cover and rewards immediately, so
    // both must exist.
    this.refresh(false);
  }

  protected override onClose(): void {
    this.tab.ani1.stop();
    this.tab.visible = false;
    // With no slot, showTime and showDetails return early, and the next opening begins at the
    // first release.
    this.slot = undefined;
  }

  /**
   * The chosen release is looked up by identity. If it has left the list, indexOf gives -1, which
   * becomes 0, the first release.
   */
  private refresh(isAnimated: boolean): void {
    const { tab } = this;
    const { overseaPublishList: releases, maxOverseaPublish } = app.faxingMgr;
    this.releases = releases;
    tab.label_count.text = `发行队列${releases.length}/${maxOverseaPublish}`;
    tab.image_empty.visible = releases.length === 0;
    tab.box_info.visible = releases.length > 0;
    // Whoever has paid for the end of a release goes on to collect it.
    this.show(Math.max(releases.indexOf(this.slot!), 0), isAnimated);
  }

  private turn(step: number): void {
    // Index -1 and the index after the last find nothing, so turning ends at both sides and does
    // not wrap round.
    if (this.releases[this.index + step]) this.show(this.index + step, true);
  }

  private show(index: number, isAnimated: boolean): void {
    const { tab, releases } = this;
    this.index = index;
    this.slot = releases[index];
    // Drops the filling still waiting from an earlier turn, also when the list is now empty; quick
    // turns thus fill the card once, for the last choice.
    timer.clear(this, this.showDetails);
    if (!this.slot) return;
    tab.btn_left.visible = index > 0;
    tab.btn_right.visible = index < releases.length - 1;
    if (!isAnimated) {
      this.showDetails();
      return;
    }
    tab.ani1.play(0, false);
    // The slot has already changed here, while the pictures wait 13 frames of 1000 / 24 ms, about
    // 542 ms. In between, showTime and the buttons already work with the new release.
    timer.once(TURNED, this, this.showDetails);
  }

  private showDetails(): void {
    const { tab, slot } = this;
    if (!slot) return;
    const speaker = slot.getSpokeMan();
    const staff = slot.workerID ? TemplateStore.getStaffTempById(slot.workerID) : null;
    this.cover.setData(slot.cpID, 0, slot.isGold);
    tab.label_cpName.text = speaker?.name ?? '';
    tab.image_star.skin = speaker?.icon ?? '';
    tab.image_quality.skin = speaker ? getArtistRateImg(speaker.quality) : '';
    tab.image_fxzy.visible = !!staff;
    if (staff) tab.image_worker.skin = `${AssetPath.icon}${staff.icon}.png`;
    const award = slot.award.slice(0, 2 * REWARDS);
    this.rewards.update(award);
    // The first cell's place depends on the number of rewards: two make an award of 4 entries, so
    // places[2] puts them at 46 and 156, while a single one stands at 110.
    for (let i = 0; i < REWARDS; i++)
      tab[`view_grid${(i + 1) as 1 | 2 | 3}`].x = (places[award.length / 2] ?? 0) + STEP * i;
    this.showTime();
  }

  private showTime(): void {
    const { tab, slot } = this;
    if (!slot) return;
    const period = slot.getFaxingTime();
    // An endTime of 0 means the release has no end set yet, so the whole period counts as the rest
    // and the label shows that period instead of a countdown.
    const rest = slot.endTime > 0 ? slot.endTime - app.now : MINUTE * period;
    const isOver = rest <= 0;
    if (slot.endTime > 0) {
      tab.label_timeTips.text = '正在发行';
      tab.label_time.text = isOver ? '发行完成' : Sync.getTimeShortStr2(rest);
    } else {
      tab.label_timeTips.text = '发行周期';
      tab.label_time.text = `${period}分钟`;
    }
    // Worked out anew at each tick from the rest, so the label and the amount checked by finish
    // stay the same.
    this.price = rushPrice(rest);
    tab.label_ksCost.text = this.price;
    // Paying and collecting exclude each other: at a rest of 0 or less only the collect button is
    // seen.
    for (const part of [tab.btn_ks, tab.image_ks, tab.label_ksCost]) part.visible = !isOver;
    tab.btn_lq.visible = isOver;
  }

  private collect(): void {
    if (this.slot) app.network.call_haiwaifx_end(this.slot.index, COLLECT);
  }

  private finish(): void {
    // The call is sent only if the diamonds cover the price last shown.
    if (this.slot && app.itemMgr.checkItemCount([itemIds.ITEM_DIAMOND, this.price]))
      app.network.call_haiwaifx_end(this.slot.index, FINISH_NOW);
  }

  private onReward({ text, object }: OperationResult): void {
    // Both lists are joined so that the extra award appears in the same display as the main one.
    if (text) app.uiRoot.topUnder.showReward([...readPairs(object.award), ...readPairs(object.award_add)]);
  }
}
