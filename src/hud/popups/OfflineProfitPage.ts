/*
 * Works out on opening what an absence has brought, writes it into the labels and keeps the sum
 * until closing, when the reward is shown flying in. One button just closes; the other first leads
 * to the recharge page, or tells that the highest level is reached.
 */
import { app } from '../../core/app';
import { StringUtil } from '../../core/text/StringUtil';
import { TextHelper } from '../../core/text/TextHelper';
import { Sync } from '../../net/Sync';
import { itemIds } from '../../objects/player/itemIds';
import { TemplateStore } from '../../templates/TemplateStore';
import { PageBase } from '../../ui/page/PageBase';
import { openRecharge } from '../../ui/root/openPage';
import { awayProfit, moreHours } from './awayProfit';

const { ITEM_BANKNOTE: BANKNOTE } = itemIds;

/** What the company has earned while the player was away. The server has paid it already. */
export class OfflineProfitPage extends PageBase {
  override readonly viewName = 'T_LXSY2UI';
  private profit = 0;

  protected override onOpen(): void {
    const { label_offline_time, label_max_time, label_profit, label_vip, btn_0, btn_1 } = this.view;
    const player = app.player;
    const vip = player.GetVip();
    const away = player.getAwayTime();
    const { profit, limit } = awayProfit(away, player.GetBanknoteBenefit(), vip);
    this.profit = profit;
    label_offline_time.text = `离线时间：${Sync.getTimeShortStr8(away)}`;
    label_max_time.text = `最大累计：${limit}小时`;
    label_profit.text = TextHelper.sampleNum(profit);
    const next = moreHours(vip);
    // The pair holds the level and its hours, in the order of the two placeholders: [3, 3] speaks
    // of VIP3 and 3 hours. Without a pair the label is left alone.
    if (next) label_vip.text = StringUtil.substitute('VIP{0}：增加累计时间{1}小时', ...next);
    this.scope.tap(btn_0, this.close);
    this.scope.tap(btn_1, this.raiseVip);
    // Whoever offers the page asks the class of the manager whether it has been shown in this run.
    Object.assign(app.activityMgr.constructor, { SHOW_OFFLINE_PROFIT_STATE: true });
  }

  /**
   * Showing the reward here, not in the taps, covers every way of closing. A profit of zero shows
   * nothing.
   */
  protected override onClose(): void {
    if (this.profit > 0) app.uiRoot.topUnder.showReward([BANKNOTE, this.profit], null, true, null, false);
  }

  private raiseVip(): void {
    // Takes the last row for the highest level, so the table has to be in rising order. Without
    // rows the highest is 0.
    const highest = TemplateStore.data.tb_vip?.at(-1)?.vip_level ?? 0;
    if (app.player.GetVip() >= highest) app.showTip('已满级');
    else openRecharge();
    this.close();
  }
}
