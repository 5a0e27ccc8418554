/*
 * Shows the company's level, value, changes, rewards and rank, and sends the requests to claim a
 * reward or to rise. The player object is the source: watchers on its fields call the drawing
 * methods, and a request is settled when the matching field changes, not when it is sent.
 * `checkLevel` comes first in that flow, because it closes the page without a level and tells of a
 * change before it draws. The ranking takes a path of its own, asked for in `draw` and shown in
 * `onRanks`.
 */
import { app } from '../../../core/app';
import { ratio, whole } from '../../../core/math/rounding';
import { ClientData } from '../../../core/platform/ClientData';
import { readObject } from '../../../core/readJson';
import { HtmlUtil } from '../../../core/text/HtmlUtil';
import { TextHelper } from '../../../core/text/TextHelper';
import { timer } from '../../../engine';
import type { MessageRecord } from '../../../net/protocol/codec';
import { Protocol } from '../../../net/protocol/Protocol';
import { HtmlTextHelper } from '../../../ui/display/HtmlTextHelper';
import { PageBase } from '../../../ui/page/PageBase';
import { RewardRow } from '../../../ui/page/services/RewardRow';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { PageId } from '../../../ui/registry/PageId';
import { UIColor } from '../../../ui/registry/UIColor';
import { showRules } from '../../../ui/root/showRules';
import { Chart } from '../chart/Chart';
import { canRise, canTake, currentReward, isReached, levelOf, rewards, rewardsOf } from './levels';
import { bonusAt, bonusText, type ListedRankRow, ownPlace } from './ranking';
import { byTime, plotted, readRecord, recordText, type ValueRecord } from './records';
import { showValue, signed } from './showValue';

const RULES = 188;
/**
 * The places of the player object that are read for records, 0 to 19.
 */
const RECORDS = Array.from({ length: 20 }, (_, i) => i);
const CELLS = 4;
/** The market value explains itself once. */
const INTRODUCTION = [376, 377, 378, 379, 380, 381];
/**
 * Below this level no ranking is asked for, so its box stays hidden.
 */
const RANKED_FROM = 2;
/** The bell of the listing changes nothing yet. */
const LISTED = 15;
const AFTER_SERVERS = 35;

const general = () => app.uiRoot.general;
const star = (isLit: boolean) => `${AssetPath.ui}zhengjiaohui2/tu_xx${isLit ? 1 : 2}.png`;

/** What the company is worth, what has changed that, and what it brings. */
export class Zhengjiaohui2Page extends PageBase {
  override readonly viewName = 'ZhengJiaoHui2UI';
  protected override _asset = [
    ...['zhengjiaohui', 'zhengjiaohui2', 'zhengjiaohui_tongyong'].map(
      (name) => `${AssetPath.atlas_ui}${name}.atlas`,
    ),
    `${AssetPath.ui}zhengjiaohui2/bg_tower.jpg`,
  ];
  protected override _isTweenOpen = false;
  private chart!: Chart;
  private reward!: RewardRow;
  private preview!: RewardRow;
  private records: readonly ValueRecord[] = [];
  private ranks: readonly ListedRankRow[] = [];
  private servers: readonly (number | string)[] = [];
  private isTelling = false;
  /**
   * Carries the id of the reward asked for; `onReward` settles it by that reward's flag.
   */
  private readonly claiming = this.scope.asking<number>();
  /**
   * Carries the level from which the rise was asked; `checkLevel` settles it once the level
   * differs.
   */
  private readonly rising = this.scope.asking<number>();

  protected override onOpen(): void {
    const { view, scope } = this;
    // The chart answers with an index into `records`; the record page wants the place in the
    // player object, which filtering and sorting have made a different number.
    this.chart = new Chart(view.box_histogram, (i) => this.showRecords(this.records[i].place));
    this.reward = new RewardRow(view, 'view_item{0}', 0, CELLS);
    this.preview = new RewardRow(view, 'view_pre{0}', 0, CELLS);
    // Hidden until `onRanks` has something to show.
    view.box_rank.visible = view.box_server.visible = false;
    scope.watch(app.player, 'ListedId', this.checkLevel);
    scope.watch(app.player, 'ListedValue', this.draw);
    scope.watch(app.player, 'ListedRewardFlag', this.onReward);
    scope.watch(app.player, 'ListedInfo', this.drawChart);
    scope.receive(Protocol.CMSG_LISTED_RANK, this.onRanks);
    this.bind();
    scope.add(() => {
      this.reward.clear();
      this.preview.clear();
    });
    this.introduce();
    // Does the first drawing, so the chart and both reward rows have to exist by now.
    this.checkLevel();
  }

  private bind(): void {
    const { view, scope } = this;
    const open = (page: number) => () => void general().open(page);
    scope.tap(view.image_tip, showRules, [RULES]);
    scope.tap(view.btn_up, this.rise);
    scope.tap(view.btn_get, this.claim);
    scope.tap(view.btn_reward, open(PageId.ZHENGJIAOHUI2_REWARD_PAGE));
    scope.tap(view.btn_preview, open(PageId.ZHENGJIAOHUI2_PREVIEW_PAGE));
    scope.tap(view.btn_rank, this.showRanks);
    // Wrapped so that nothing passed by the tap can end up as `place`.
    scope.tap(view.btn_log, () => this.showRecords());
    scope.tap(view.btn_server, () => app.open(PageId.COMMON_SERVER_INFO_PAGE, this.servers));
  }

  private introduce(): void {
    const { clientDataRemoteMgr: known } = app;
    if (known.getCommonBit(ClientData.GUID_ZJH2_OPEN)) return;
    app.open(PageId.NPC_TALK_PAGE, INTRODUCTION);
    // Set as soon as the talk is opened, not when it has been read to its end.
    known.setCommonBit(ClientData.GUID_ZJH2_OPEN);
  }

  // The level and the value.

  private checkLevel(): void {
    const level = app.player.GetListedId();
    if (!levelOf(app.player)) {
      this.close();
      return;
    }
    this.rising.answered((before) => before !== level);
    const known = app.clientDataRemoteMgr.getIntFieldData(ClientData.CLIENTDATA_ZJH_ID);
    // 0 means that no level was noted yet: the present one is stored without a notice.
    if (known === 0) app.clientDataRemoteMgr.setIntFieldData(ClientData.CLIENTDATA_ZJH_ID, level);
    else if (known !== level) void this.tellLevel(known, level);
    this.draw();
  }

  /** The level counts as known once the player has read of it. */
  private async tellLevel(known: number, level: number): Promise<void> {
    // The level can change again while the notice is open; without this a second notice would open
    // over the first.
    if (this.isTelling) return;
    this.isTelling = true;
    const notice = level > known ? PageId.ZHENGJIAOHUI2_UP_PAGE : PageId.ZHENGJIAOHUI2_DOWN_PAGE;
    await general().openAndWait(notice, (page) => page.setData(known, level));
    this.isTelling = false;
    app.clientDataRemoteMgr.setIntFieldData(ClientData.CLIENTDATA_ZJH_ID, level);
    // Catches a change made meanwhile. Known 2 and level 3 store 3; if the company has reached 4
    // by then, this call finds 3 against 4 and tells again. `isTelling` has to be false before it.
    if (this.isOpened) this.checkLevel();
  }

  private draw(): void {
    const { view } = this;
    const level = levelOf(app.player);
    if (!level) return;
    // Asked anew with each drawing, so a change of value also renews the ranking.
    if (level.id >= RANKED_FROM) app.network.call_listed_rank('');
    const value = app.player.GetListedValue();
    const progress = ratio(value, level.condition);
    const isLit = value >= level.condition;
    view.view_value.label_value.text = TextHelper.sampleNum(value);
    view.image_icon.skin = `${AssetPath.ui}zhengjiaohui2/${level.icon}.png`;
    view.label_board.text = level.name;
    view.image_star0.skin = view.image_star1.skin = star(isLit);
    view.label_target.text = `市值达到${TextHelper.sampleNum(level.condition)}`;
    view.label_pro.text = `${whole(100 * progress)}%`;
    view.pro.value = progress;
    this.drawChart();
    this.drawReward();
  }

  // What has changed it.

  private drawChart(): void {
    const { view } = this;
    const level = app.player.GetListedId();
    // Places without a readable record drop out, and so do records of other levels. The order
    // matters, as `showChange` takes the last entry for the latest.
    this.records = RECORDS.flatMap((place) => readRecord(app.player.GetListedInfo(place), place) ?? [])
      .filter((record) => record.level === level)
      .sort(byTime);
    this.chart.show(plotted(this.records, currentReward(app.player)?.show ?? [0, 0]));
    const lines = this.records.flatMap((record) => recordText(record) ?? []);
    HtmlTextHelper.setHtmlText(view.label_log, lines.join('<br/>'));
    view.label_log.height = view.label_log.textHeight;
    // Waits a frame so that the panels scroll by the size of their new contents.
    timer.frameOnce(1, this, this.scrollToEnd);
    this.showChange();
  }

  private scrollToEnd(): void {
    const { panel_histogram, panel_log } = this.view;
    for (const panel of [panel_histogram, panel_log]) {
      panel.refresh();
      panel.scrollTo(panel.maxScroll);
    }
  }

  private showChange(): void {
    const last = this.records.at(-1);
    const level = levelOf(app.player);
    if (!last || !level) return;
    const { view_value } = this.view;
    const value = app.player.GetListedValue();
    // The upper limit wins over the change: with a limit of 1000, a last value of 1000 shows MAX
    // whatever the change was.
    if (last.value >= level.limit[1]) showValue(view_value, value, 'MAX', true);
    else if (last.change === 0) showValue(view_value, value, '', true);
    else showValue(view_value, value, last.word === LISTED ? '' : signed(last.change), last.change > 0);
  }

  private showRecords(place?: number): void {
    app.open(PageId.ZHENGJIAOHUI2_RECORD_PAGE, this.records, place);
  }

  // What it brings.

  private onReward(): void {
    this.claiming.answered((id) => app.player.GetListedRewardFlag(id));
    this.drawReward();
  }

  private drawReward(): void {
    const { view } = this;
    const reward = currentReward(app.player);
    if (!reward) return;
    const isTaken = app.player.GetListedRewardFlag(reward.id);
    const isThere = isReached(app.player, reward);
    // Relies on reward ids without gaps: with ids 1 to 8, reward 8 is the last because 9 is not
    // found.
    const isLast = !rewards().some(({ id }) => id === reward.id + 1);
    // Short of the goal the target shows; at the goal, the claim button. Once taken, the last
    // reward shows the top mark, and an earlier one the rise button if the company can rise. If it
    // cannot, none of these shows.
    view.box_target.visible = !isThere;
    view.box_get.visible = isThere && !isTaken;
    view.btn_up.visible = isThere && isTaken && !isLast && canRise(app.player);
    view.image_top.visible = isThere && isTaken && isLast;
    this.reward.update(reward.reward);
    this.preview.update(isTaken ? [] : reward.reward);
    const progress = [app.player.GetListedValue(), reward.target].map(TextHelper.sampleNum).join('/');
    HtmlTextHelper.setHtmlText(view.label_need, HtmlUtil.addHtmlColor(progress, UIColor.COLOR_RED));
  }

  private claim(): void {
    // Takes the first reward of this level that can be had, so several open ones need a tap each.
    const next = rewardsOf(app.player.GetListedId()).find((reward) => canTake(app.player, reward));
    if (next) this.claiming.ask(next.id, () => app.network.call_listed_reward(next.id));
  }

  private rise(): void {
    // Tested again at the tap, as the button shows the state of the last drawing.
    if (canRise(app.player)) this.rising.ask(app.player.GetListedId(), () => app.network.call_listed_up());
  }

  // The ranking.

  private onRanks(_opcode: number, { result }: MessageRecord<'listed_rank'>): void {
    const answer = readObject(result);
    // An unreadable or empty answer leaves the last ranking in place.
    if (!Array.isArray(answer?.ranks) || answer.ranks.length === 0) return;
    const { view } = this;
    this.ranks = answer.ranks;
    this.servers = Array.isArray(answer.sids) ? answer.sids : [];
    view.box_rank.visible = true;
    this.showServers();
    const place = ownPlace(this.ranks);
    // A place of 0 means unranked; a ranked company can still be without a bonus.
    const hasBonus = place > 0 && bonusAt(place) > 0;
    const text = hasBonus ? `市值提升效果${bonusText(place)}` : '未拥有特权';
    HtmlTextHelper.setHtmlText(view.label_add_rank, text);
    view.label_rank.text = place > 0 ? `第${place}名` : '未上榜';
  }

  private showServers(): void {
    const { view } = this;
    // Ids stand at the even indexes: [7, 'A', 9, 'B'] gives 7 and 9, shown as 7服—9服.
    const ids = this.servers.filter((_, i) => i % 2 === 0).map(Number);
    view.box_server.visible = ids.length > 0;
    // The smallest and largest of no ids would be infinite.
    if (ids.length === 0) return;
    const [first, last] = [Math.min(...ids), Math.max(...ids)];
    view.label_server.text = first === last ? `${first}服` : `${first}服—${last}服`;
    // Has to follow the new text, since the button is placed by its width.
    view.btn_server.x = view.label_server.x + view.label_server.textWidth + AFTER_SERVERS;
  }

  private showRanks(): void {
    if (this.ranks.length === 0) app.showTip('暂无排名信息');
    else app.open(PageId.ZHENGJIAOHUI2_TOP_PAGE, this.ranks);
  }
}
