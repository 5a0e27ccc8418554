/*
 * Shows the guild's present goal, its chest and the news of members' sales, and leads to selling,
 * ranking and log. Changes of the player's count, the global theme or the guild all end in
 * `refresh`, which reads the state anew. Results of operations open the reward pages, and the log
 * feeds a line of news that runs in a loop through `tell`.
 */
import { app } from '../../../core/app';
import { ratio } from '../../../core/math/rounding';
import { HtmlUtil } from '../../../core/text/HtmlUtil';
import { StringUtil } from '../../../core/text/StringUtil';
import { TextHelper } from '../../../core/text/TextHelper';
import { escapeMarkup, tween } from '../../../engine';
import type { MessageRecord } from '../../../net/protocol/codec';
import type { OperationResult } from '../../../net/protocol/OperationResult';
import { Protocol } from '../../../net/protocol/Protocol';
import { ItemTipGrid } from '../../../ui/page/cells/ItemTipGrid';
import { PageBase } from '../../../ui/page/PageBase';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { PageId } from '../../../ui/registry/PageId';
import { UIColor } from '../../../ui/registry/UIColor';
import { openPage } from '../../../ui/root/openPage';
import { showRules } from '../../../ui/root/showRules';
import { followGuild } from '../followGuild';
import { currentGoal, currentTheme, hasReward, type SaleEntry, salesLeft, salesOf, showChest } from './war';

const RULES = 140;
const REACHED = '恭喜您的商会完成了销售战节点目标';
const CELLS = [0, 1, 2, 3, 4] as const;
/** How the news runs past, within its box. */
const NEWS = { from: 600, to: -570, ms: 10_000 };

/** The goals for which all members sell their records. */
export class GroupPveMainPage extends PageBase {
  override readonly viewName = 'JiTuanXiaoShouZhanUI';
  protected override _isTweenOpen = false;
  protected override _asset = [`${AssetPath.atlas_ui}jituan_xsz.atlas`];
  private cells: readonly ItemTipGrid[] = [];
  /**
   * Id of the goal whose awards fill the cells, so that `refresh` sets them again only when the
   * goal changes.
   */
  private shownGoal = 0;
  private sales: readonly SaleEntry[] = [];
  /**
   * Place in `sales` of the news last shown, −1 before the first.
   */
  private told = -1;
  private readonly claiming = this.scope.asking();

  protected override onOpen(): void {
    const { view, scope } = this;
    this.cells = CELLS.map((i) => new ItemTipGrid(view[`view_item${i}`]));
    // The page makes these cells itself, so it also has to destroy them.
    scope.add(() => {
      for (const cell of this.cells) cell.destroy();
    });
    this.initMoneyView();
    view.image_cross.visible = false;
    view.label_notice.innerHTML = '';
    scope.tap(view.btn_rank, openPage, [PageId.GROUP_PVE_GROUP_RANK_PAGE]);
    scope.tap(view.btn_log, openPage, [PageId.GROUP_PVE_RECORD]);
    scope.tap(view.btn_sell, this.sell);
    scope.tap(view.view_box, this.openChest);
    scope.tap(view.btn_tip, showRules, [RULES]);
    scope.receive(Protocol.MSG_JITUAN_PVE_LOG, this.onSales);
    scope.result('OPRATE_JITUAN_PVE_LZ_REWARD', this.onSold);
    scope.result('OPRATE_JITUAN_PVE_LV_REWARD', this.onReached);
    scope.watch(app.player, 'JtPveCount', this.refresh);
    scope.watch(app.globalMgr.globalObj, ['JiTuanPveGenre', 'JiTuanPveDifficulty'], this.refresh);
    scope.add(() => tween.clearAll(view.label_notice));
    followGuild(this, scope, this.refresh);
    this.refresh();
    app.network.call_jituan_pve_log(0, '');
  }

  private refresh(): void {
    const { view } = this;
    const theme = currentTheme();
    const state = currentGoal();
    const left = salesLeft();
    if (theme) view.label_title.text = theme.name;
    view.btn_sell.visible = left > 0;
    view.image_over.visible = left <= 0;
    view.label_count.text = `剩余次数：${left}`;
    // Without a goal the title and the count are still up to date, while the bar, the chest and
    // the cells keep what they showed.
    if (!state) return;
    const { goal, isDone, sales, shown } = state;
    view.label_sale.text = `${TextHelper.sampleNum(shown)}/${TextHelper.sampleNum(goal.target)}`;
    view.pro_sale.value = isDone ? 1 : ratio(sales, goal.target);
    showChest(view.view_box.image_box, view.view_box.wei);
    if (goal.id === this.shownGoal) return;
    this.shownGoal = goal.id;
    for (const [i, cell] of this.cells.entries()) {
      // Cells beyond the goal's awards are hidden: with 3 awards the last two of the five
      // disappear.
      cell.viewUI.visible = i < goal.show_award.length;
      if (cell.viewUI.visible) cell.setData(goal.show_award[i], 0, true);
    }
  }

  // What the player does.

  private sell(): void {
    if (salesLeft() > 0) openPage(PageId.GROUP_PVE_CPK_PAGE);
  }

  /**
   * The chest claims when a reward is ready and otherwise only previews it; the last argument of
   * `showReward` tells the two uses apart.
   */
  private openChest(): void {
    const reward = currentGoal()?.goal.target_reward;
    if (hasReward()) this.claiming.ask(true, () => app.network.call_jituan_pve_reward());
    else if (reward) showReward(reward, '唱片销售战节点目标奖励预览', false);
  }

  // What the server tells.

  private onSold({ object }: OperationResult): void {
    // The sale is now part of the log, so the news is fetched again.
    app.network.call_jituan_pve_log(0, '');
    const { reward = [], level_reward = [], old_exp, target, exp } = object;
    // A sale can also complete a goal. That reward is shown at once if the sale itself brought no
    // items; otherwise it is handed on as a callback with the page for the sale, so the two do not
    // open together.
    const celebrate = () => {
      if (level_reward.length > 0) showReward(level_reward, REACHED, true);
    };
    if (reward.length === 0) celebrate();
    else
      app.uiRoot.general.open(
        PageId.GROUP_PVE_DONATE_REWARD,
        (page) => page.setData({ reward, old_exp, target, exp }),
        celebrate,
      );
  }

  private onReached({ rewards }: OperationResult): void {
    // The request is settled before the rewards are looked at, so an answer without rewards
    // settles it too.
    this.claiming.answered();
    if (rewards.length > 0) showReward(rewards, REACHED, true);
  }

  // The news.

  private onSales(_: number, { data }: MessageRecord<'jituan_pve_log'>): void {
    this.sales = salesOf(data);
    // A new log goes on from the news being told instead of starting over; before the first news,
    // −1 becomes 0.
    this.tell(Math.max(this.told, 0));
  }

  /**
   * Shows one piece of news and, when it has run past, calls itself for the next. The index may
   * lie past the end, as it is wrapped: 4 in a list of 3 becomes 1.
   */
  private tell(index: number): void {
    const { label_notice } = this.view;
    const { sales } = this;
    // Ends the run in progress first; otherwise a new log would start a second loop beside the old
    // one. With an empty list no tween follows and the loop stops.
    tween.clearAll(label_notice);
    if (sales.length === 0) return;
    this.told = index % sales.length;
    const { name, num } = sales[this.told];
    // The name was chosen by a player and goes into `innerHTML`, so its markup is escaped before
    // the colour is added around it.
    const words = [escapeMarkup(TextHelper.getPlayerName(name)), TextHelper.sampleNum(num)];
    label_notice.innerHTML = StringUtil.substitute(
      '{0}为商会增加了{1}的销售额',
      ...words.map((word) => HtmlUtil.addHtmlColor(word, UIColor.COLOR_CHENG)),
    );
    // The last run left the label at the far end, so it is put back before the next.
    label_notice.x = NEWS.from;
    tween.to(label_notice, { x: NEWS.to }, NEWS.ms, 'linear', () => this.tell(this.told + 1));
  }
}

function showReward(reward: readonly number[], desc: string, isPlay: boolean): void {
  app.open(PageId.GROUP_PVE_REWARD_PAGE, { reward, desc, isPlay });
}
