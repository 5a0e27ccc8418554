/*
 * Shows the guild's banquet through its phases: opening, preparation, meal and end. `stage` is the
 * phase on display; a tick each second compares it with the phase of the guild and moves the page
 * on. `refresh` rebuilds everything, while `serve` goes over to the meal gently, letting the
 * running notice finish. What others do comes as logs that the page asks for, and `onLog` passes
 * them to the bar only if they suit the stage.
 */
import { app } from '../../../core/app';
import { readList } from '../../../core/readJson';
import { TextHelper } from '../../../core/text/TextHelper';
import { type Image, timer, tween } from '../../../engine';
import type { MessageRecord } from '../../../net/protocol/codec';
import type { OperationResult } from '../../../net/protocol/OperationResult';
import { Protocol } from '../../../net/protocol/Protocol';
import { Sync } from '../../../net/Sync';
import { itemIds } from '../../../objects/player/itemIds';
import { PlayerData } from '../../../objects/player/PlayerData';
import { TemplateStore } from '../../../templates/TemplateStore';
import { PageBase } from '../../../ui/page/PageBase';
import { RewardRow } from '../../../ui/page/services/RewardRow';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { PageId } from '../../../ui/registry/PageId';
import { UIColor } from '../../../ui/registry/UIColor';
import { openPage } from '../../../ui/root/openPage';
import { followGuild } from '../followGuild';
import { type BanquetPhase, isOpeningTime, isServed, phaseRest, surprisesOf, tierOf } from '../rules/banquet';
import { allows } from '../rules/posts';
import { BanquetNotices } from './BanquetNotices';
import { type Addition, additionNotice, type Find, findNotice } from './banquetLog';

const { ITEM_JT_ZIJIN, ITEM_JT_GONGXIAN, ITEM_DOLLAR, ITEM_DIAMOND } = itemIds;
const CELLS = 6;
const DISHES = [0, 1, 2, 3, 4, 5] as const;
/**
 * The kinds of log, used both in the request and to tell the answers apart.
 */
const [ADDITIONS, FINDS] = [0, 1];
/** The log has the newest addition by then. */
const LOG_DELAY = 100;

/** What stands at the upper edge: while a banquet runs the player may need money for it. */
const moneys = {
  guild: [ITEM_JT_ZIJIN, ITEM_JT_GONGXIAN],
  own: [ITEM_DOLLAR, ITEM_DIAMOND],
} as const;

/** The banquet of the guild: one opens it, all bring something, all eat. */
export class GroupActivityBanquetPage extends PageBase {
  override readonly viewName = 'JiTuanyanxiUI';
  protected override _isTweenOpen = false;
  protected override _asset = [`${AssetPath.atlas_ui}jituan_yx.atlas`];
  /**
   * May lag behind the guild's phase until the next tick; the methods below go by this one.
   */
  private stage: BanquetPhase = 'none';
  private additions: readonly Addition[] = [];
  private notices!: BanquetNotices;
  private possible!: RewardRow;
  private rewards!: RewardRow;
  private readonly opening = this.scope.asking();
  private readonly eating = this.scope.asking();

  protected override onOpen(): void {
    const { view, scope } = this;
    const player = app.player;
    this.notices = new BanquetNotices(view.box_laba, view.label_notice);
    this.possible = new RewardRow(view, 'view_item{0}', 0, CELLS, true);
    this.rewards = new RewardRow(view, 'grid{0}', 0, CELLS);
    // The bar has timers and tweens of its own, which must end with the page.
    scope.add(() => {
      this.notices.end();
      this.possible.clear();
      this.rewards.clear();
    });
    followGuild(this, scope);
    scope.tap(view.btn_open, this.openBanquet);
    scope.tap(view.btn_go, this.go);
    scope.tap(view.btn_record, this.showRecord);
    scope.tap(view.box_yyb, this.showWays, [0]);
    scope.tap(view.box_diamond, this.showWays, [1]);
    scope.receive(Protocol.MSG_JITUAN_ATC_HDL_LOG, this.onLog);
    scope.result('OPRATE_JITUAN_ACT_HDL_REWARD', this.onMeal);
    scope.watch(app.groupMgr, 'JiTuanHdlTime', this.refresh);
    scope.watch(app.groupMgr, ['JiTuanHdlLv', 'JiTuanHdlExp'], this.onTaste);
    scope.watch(app.groupMgr, 'Fund', this.showFunds);
    scope.watch(player, ['JiTuanGongXian', 'Dollar', 'Diamond'], this.showFunds);
    scope.watch(player, ['JtHdlCount', 'PlayerBit'], this.onOwn);
    view.btn_tip.visible = false;
    timer.loop(1000, this, this.tick);
    this.refresh();
  }

  /**
   * The two phases with a banquet on the table. Before and after them the page shows the opening.
   */
  private get isRunning(): boolean {
    return this.stage === 'preparation' || this.stage === 'meal';
  }

  private get additionsLeft(): number {
    const limit = TemplateStore.getJt_configTempById(1)?.add_times ?? 0;
    return limit - app.player.GetJtHdlCount();
  }

  // What is shown.

  /** The banquet has entered another phase, or it is another one. */
  private refresh(): void {
    const { view } = this;
    const { groupMgr, network } = app;
    this.stage = groupMgr.banquetPhase;
    const level = groupMgr.GetJiTuanHdlLv();
    // A new start time is the answer to the opening request, and brings the page here.
    this.opening.answered();
    // Stops the notices of the former phase before the log for this one is asked for.
    this.notices.end();
    // Asked for in any phase, since the record shows the additions even when the bar does not.
    network.call_jituan_atc_hdl_log(ADDITIONS, '');
    view.box_info.visible = this.isRunning;
    view.box_open.visible = !this.isRunning;
    for (const dish of DISHES) {
      const picture = this.dishAt(dish);
      // A fade from `onTaste` may still run and would overwrite the alpha set below.
      tween.clearAll(picture);
      // With no banquet running the full table is shown; otherwise just the dishes that the level
      // has earned.
      picture.visible = !this.isRunning || isServed(dish, level);
      picture.alpha = 1;
    }
    if (this.isRunning) this.showBanquet();
    else this.showOpening();
    if (this.stage === 'meal') this.askForFinds();
    this.showFunds();
  }

  private dishAt(dish: number): Image {
    return this.view[`image_food${dish}`];
  }

  private get shownMoneys(): readonly number[] {
    // Follows the stage, so the first place holds the fund of the guild before a banquet and the
    // player's own money during one.
    return this.isRunning ? moneys.own : moneys.guild;
  }

  private showFunds(): void {
    const { view } = this;
    const labels = [view.label_yyb, view.label_diamond];
    const icons = [view.image_yyb, view.image_diamond];
    this.shownMoneys.forEach((item, i) => {
      icons[i].skin = `${AssetPath.icon}${TemplateStore.getItemTempById(item)?.icon}.png`;
      labels[i].text = TextHelper.sampleNum(app.itemMgr.getMaterialCount(item));
    });
    // The price of the opening is coloured by the fund, so it has to be shown anew with it.
    if (!this.isRunning) this.showOpening();
  }

  private showOpening(): void {
    const { view, stage } = this;
    // The last row stands for the best banquet, so the table has to be in rising order.
    const best = TemplateStore.data.tb_jt_preparation?.at(-1);
    const [item, count] = TemplateStore.getJt_configTempById(1)?.open_cost ?? [];
    // The row takes items and counts in turn: two items a and b become a, 0, b, 0.
    this.possible.update((best?.show_award ?? []).flatMap((one) => [one, 0]));
    view.image_over_open.visible = stage === 'over';
    view.btn_open.visible = view.box_cost.visible = stage !== 'over';
    view.image_cost.skin = `${AssetPath.icon}${TemplateStore.getItemTempById(item)?.icon}.png`;
    view.label_cost.text = TextHelper.sampleNum(count);
    view.label_cost.color = app.groupMgr.GetFund() >= count ? UIColor.COLOR_WHITE : UIColor.COLOR_COST_RED;
  }

  /** How good the banquet is by now, and what the player can still do. */
  private showBanquet(): void {
    // Changes of the player's data lead here in any phase, also when there is no banquet to show.
    if (!this.isRunning) return;
    const { view, stage } = this;
    const { groupMgr } = app;
    const value = groupMgr.GetJiTuanHdlExp();
    const tier = tierOf(TemplateStore.data.tb_jt_preparation ?? [], groupMgr.GetJiTuanHdlLv());
    if (!tier) return;
    const { exp, roll, award1 } = tier;
    view.label_lv.text = `${tier.id}`;
    // A tier without a value to reach is the highest: the bar is full and the text says so.
    view.progressBar.value = exp ? value / exp : 1;
    view.label_progressBar.text = exp
      ? `${TextHelper.sampleNum(value)}/${TextHelper.sampleNum(exp)}`
      : '已满级';
    if (roll) view.label_num.text = `${roll}`;
    // The first item and count of the award, then the surprises.
    this.rewards.update([...award1.slice(0, 2), ...surprisesOf(tier, ITEM_JT_ZIJIN)]);

    const isPreparing = stage === 'preparation';
    const hasEaten = app.player.GetPlayerBit(PlayerData.BIT_IS_GET_JT_HDL);
    // Done means something else in each phase: no additions left in the preparation, the meal
    // taken afterwards.
    const isDone = isPreparing ? this.additionsLeft <= 0 : hasEaten;
    view.btn_go.label = isPreparing ? '宴席筹备' : '前往用餐';
    view.btn_go.visible = !isDone;
    view.image_over.visible = isDone;
    view.label_count.visible = isPreparing;
    view.label_count.text = `剩余次数：${this.additionsLeft}`;
    this.showTime();
  }

  private showTime(): void {
    const config = TemplateStore.getJt_configTempById(1);
    if (!config) return;
    // Derived from the start time on each call, so a missed tick does not make the countdown
    // drift.
    const rest = phaseRest(app.groupMgr.GetJiTuanHdlTime(), app.now, config);
    const words = this.stage === 'preparation' ? '后结束筹备阶段' : '后结束用餐';
    this.view.label_timer.text = `${Sync.getTimeShortStr2(rest)}${words}`;
  }

  private tick(): void {
    const { banquetPhase } = app.groupMgr;
    // Within a phase only the countdown moves. The change to the meal goes through `serve`,
    // because `refresh` would cut off the notice being read.
    if (banquetPhase === this.stage) {
      if (this.isRunning) this.showTime();
    } else if (banquetPhase === 'meal') this.serve();
    else this.refresh();
  }

  /** All begin to eat; the last notice of the preparation runs out first. */
  private serve(): void {
    // Set first, as `showBanquet` chooses button and countdown by it. Dishes and moneys are the
    // same in both running phases and can stay.
    this.stage = 'meal';
    this.showBanquet();
    this.notices.finish(() => this.askForFinds());
  }

  /** The banquet has become better, perhaps so much that another dish comes to the table. */
  private onTaste(): void {
    // An addition changes the taste, so the log is fetched again, a moment later, to include it.
    timer.once(LOG_DELAY, this, this.askForAdditions);
    if (!this.isRunning) return;
    this.showBanquet();
    const level = app.groupMgr.GetJiTuanHdlLv();
    for (const dish of DISHES) {
      const picture = this.dishAt(dish);
      // Visible dishes are left alone, or each addition would make them fade in again.
      if (!isServed(dish, level) || picture.visible) continue;
      picture.visible = true;
      picture.alpha = 0;
      tween.to(picture, { alpha: 1 }, 300);
    }
  }

  private onOwn(): void {
    this.showBanquet();
    // Having eaten changes the player's data, so the finds are asked for again.
    if (this.stage === 'meal') this.askForFinds();
  }

  // What others do.

  private askForAdditions(): void {
    app.network.call_jituan_atc_hdl_log(ADDITIONS, '');
  }

  private askForFinds(): void {
    app.network.call_jituan_atc_hdl_log(FINDS, '');
  }

  private onLog(_: number, { type, data }: MessageRecord<'jituan_atc_hdl_log'>): void {
    // The text "null" is valid JSON but no list, so it is dropped before `readList`.
    if (!data || data === 'null') return;
    if (type === ADDITIONS) {
      this.additions = readList<Addition>(data);
      // The list is kept for the record in any phase, but runs through the bar only in the
      // preparation, so a late answer does not displace the finds of the meal.
      if (this.stage === 'preparation') this.notices.show(this.additions.map(additionNotice));
    } else if (this.stage === 'meal') this.notices.show(readList<Find>(data).map(findNotice));
  }

  // What the player does.

  private openBanquet(): void {
    const { groupMgr, sync, network } = app;
    const config = TemplateStore.getJt_configTempById(1);
    if (!config) return;
    const [item, count] = config.open_cost;
    // The order decides which reason the player gets: first the post, then the hour, then the
    // fund. Only when all three hold is the request sent.
    if (!allows(groupMgr.getMyMemberInfo()?.post, 'manage')) app.showTip('只有会长和副会长可开启哦~');
    else if (!isOpeningTime(sync.serverTimeBys, config.open_time))
      app.showTip('商会宴席仅在12-14点/18-20点时间段内可开启哦');
    else if (groupMgr.GetFund() < count)
      app.uiRoot.topUnder.open(PageId.ITEM_GET_TUJING, (page) => page.setData(item));
    else this.opening.ask(true, () => network.call_jituan_atc_open_hdl());
  }

  private go(): void {
    // In the preparation the button leads to the page for additions; otherwise it asks for the
    // meal, once until `onMeal` answers.
    if (this.stage !== 'preparation') this.eating.ask(true, () => app.network.call_jituan_atc_hdl_reward());
    else if (this.additionsLeft > 0) openPage(PageId.GROUP_ACTIVITY_BANQUET_ADD);
  }

  private onMeal({ rewards }: OperationResult): void {
    this.eating.answered();
    const { general, topUnder } = app.uiRoot;
    general.open(PageId.GROUP_ACTIVITY_BANQUET_RESULT, null, () => topUnder.showReward(rewards));
  }

  private showRecord(): void {
    app.open(PageId.GROUP_ACTIVITY_BANQUET_RECORD, this.additions);
  }

  private showWays(place: number): void {
    // Looked up at the tap: place 0 means `ITEM_JT_ZIJIN` before a banquet and `ITEM_DOLLAR` while
    // one runs.
    app.open(PageId.ITEM_GET_TUJING, this.shownMoneys[place]);
  }
}
