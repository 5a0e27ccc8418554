/*
 * Shows the guild's funds, the player's contribution and tickets, and the ways to invest. refresh
 * redraws all of it from the current game state, at the opening and after each watched change. The
 * rows send the requests, while the results come in here: a success plays the lights, and the
 * reward window follows after a delay. Listeners, lights and the slide are tied to the scope of
 * the page.
 */
import { app } from '../../../core/app';
import { EffectTable } from '../../../core/assets/EffectTable';
import { DESIGN_HEIGHT, DESIGN_WIDTH } from '../../../core/design';
import { TextHelper } from '../../../core/text/TextHelper';
import { Box, EngineEvent, timer } from '../../../engine';
import { ItemData } from '../../../objects/player/ItemData';
import { TemplateStore } from '../../../templates/TemplateStore';
import { guildLogo } from '../../../ui/display/guildLogo';
import { EffectSprite } from '../../../ui/effects/EffectSprite';
import { PageBase } from '../../../ui/page/PageBase';
import { slideInCells } from '../../../ui/page/services/slideInCells';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { PageId } from '../../../ui/registry/PageId';
import { QuestType } from '../../../ui/registry/QuestType';
import { UIColor } from '../../../ui/registry/UIColor';
import { CommonRewardPage } from '../../../ui/rewards/CommonRewardPage';
import { showRules } from '../../../ui/root/showRules';
import { followGuild } from '../followGuild';
import { GroupInvestRow } from './GroupInvestRow';
import { TICKET } from './investment';

const RULES = 24;
/**
 * Ids of the investments in the order shown; refresh drops those that the table lacks.
 */
const ROWS = [1, 2, 3];
/** Where the header shines when something has come in. */
const lights = [265, 300] as const;
const LIGHT_X = 120;
/**
 * Delay before the reward window opens, so that the lights can be seen first.
 */
const REWARD_AFTER = 1000;

/** The player invests in his guild, so many times a day. */
export class GroupInvestPage extends PageBase {
  override readonly viewName = 'JiTuan_JTTZUI';
  protected override _isTweenOpen = false;
  protected override _asset = [`${AssetPath.atlas_ui}jituan.atlas`, `${AssetPath.atlas_ui}groupIcon.atlas`];
  private sparks: readonly EffectSprite[] = [];

  protected override onOpen(): void {
    const { view, scope } = this;
    const player = app.player;
    followGuild(this, scope, this.refresh);
    this.initMoneyView();
    this.addWeakGuide(QuestType.INVESTING);
    this.addLights();
    // JiTuanGongXianCount has to stay among these: a row notices that its request was answered
    // when it is filled again with a changed count.
    scope.watch(player, ['JiTuanGongXianCount', 'JiTuanGongXian', 'Diamond', 'Vip'], this.refresh);
    scope.listen(app.itemMgr, EngineEvent.CHANGE, this.refresh);
    scope.result('OPRATE_JITUAN_DONATE', ({ name, rewards }) => {
      if (name === 'OPRATE_JITUAN_DONATE_SUCCESS') this.onInvested(rewards);
      // The tables may not tell how often the player may invest: then the server does.
      else if (name === 'OPRATE_JITUAN_DONATE_MAX_COUNT') app.showTip('投资次数已达上限');
    });
    scope.tap(view.btn_tip, showRules, [RULES]);
    scope.tap(view.box_item, this.showWays);
    view.list.itemRender = GroupInvestRow;
    this.refresh();
    // slideInCells returns the function that ends the slide, and the scope keeps it. The list must
    // be filled by refresh before its cells can slide.
    scope.add(slideInCells(view.list, 150, 80));
  }

  /**
   * Investments a day at the player's VIP level, or undefined if the table has no row for that
   * level. Callers must handle undefined: the counter stays as it is, and the rows don't hold the
   * player back.
   */
  private get limit(): number | undefined {
    return TemplateStore.getVipTempById(app.player.GetVip())?.jt_investment_num;
  }

  private refresh(): void {
    const { view, limit } = this;
    const { groupMgr, itemMgr } = app;
    // The limit travels with each row, so that a tap is checked against the same number that the
    // counter shows.
    view.list.array = ROWS.map((id) => TemplateStore.getJt_investmentTempById(id))
      .filter((row) => row !== null)
      .map((row) => ({ row, limit }));
    view.image_logo.skin = guildLogo(groupMgr.GetIconId());
    view.label_name.text = TextHelper.getPlayerName(groupMgr.GetName());
    view.label_fund.text = TextHelper.sampleNum(groupMgr.GetFund());
    view.label_gx.text = TextHelper.sampleNum(app.player.GetJiTuanGongXian());
    view.label_item.text = TextHelper.sampleNum(itemMgr.getItemCount(ItemData.BAG_TYPE_PACK, TICKET));
    this.showCount();
  }

  private showCount(): void {
    const { limit } = this;
    const { label_count } = this.view;
    // Without the member's own entry or a known limit there is nothing to count, and the label
    // keeps its text.
    if (!app.groupMgr.getMyMemberInfo() || limit === undefined) return;
    const used = app.player.GetJiTuanGongXianCount();
    // With a limit of 5 and 2 used it reads 3/5 in white; with 5 used it reads 0/5 and turns red.
    label_count.text = `今日剩余次数:${limit - used}/${limit}次`;
    label_count.color = limit > used ? UIColor.COLOR_WHITE : UIColor.COLOR_RED;
  }

  private addLights(): void {
    const overlay = this.view.addChild(new Box());
    overlay.setSize(DESIGN_WIDTH, DESIGN_HEIGHT);
    // The box covers the whole design area, so without this it would catch the taps meant for the
    // page below.
    overlay.mouseThrough = true;
    this.sparks = lights.map((y) => {
      const light = overlay.addChild(new EffectSprite(EffectTable.EFFECT_REFRESH));
      // Additive blending brightens the header instead of covering it.
      light.blendMode = 'add';
      light.position.set(LIGHT_X, y);
      return light;
    });
    // Each opening adds a new overlay, so it has to go with the scope, or the lights would pile
    // up.
    this.scope.add(() => overlay.destroy());
  }

  private onInvested(rewards: readonly number[]): void {
    // A success without rewards shows neither lights nor window.
    if (rewards.length === 0) return;
    for (const light of this.sparks) light.play();
    timer.once(REWARD_AFTER, this, this.showReward, [rewards]);
  }

  private showReward(rewards: readonly number[]): void {
    app.uiRoot.topUnder.showReward(rewards, null, true, undefined, true, CommonRewardPage.TYPE_INVEST);
  }

  private showWays(): void {
    app.open(PageId.ITEM_GET_TUJING, TICKET);
  }
}
