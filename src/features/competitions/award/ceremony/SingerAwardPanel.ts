/*
 * Tells the player his place, shows the reward cells and offers to take them or to watch the show.
 * setData fills the view, adds the weekly targets and the company value that the reached round
 * brings, and wires both buttons. Either button closes the panel; the choice is left in
 * isWatchGame, which SingerBattlePage reads in the callback it passed to open.
 */
import { app } from '../../../../core/app';
import { HtmlUtil } from '../../../../core/text/HtmlUtil';
import { HtmlTextHelper } from '../../../../ui/display/HtmlTextHelper';
import { RewardRow } from '../../../../ui/page/services/RewardRow';
import { UIColor } from '../../../../ui/registry/UIColor';
import { WeeklyTargetWidget } from '../../../papers/WeeklyTargetWidget';
import { Rank } from '../contest';
import { SingerStepPanel } from './SingerStepPanel';

const CELLS = 6;
const names: Readonly<Record<number, string>> = {
  [Rank.RANK_32]: '三十二强',
  [Rank.RANK_16]: '十六强',
  [Rank.RANK_8]: '八强',
  [Rank.RANK_4]: '四强',
  [Rank.RANK_3]: '第三名',
  [Rank.RANK_2]: '第二名',
};
const CHAMPION = '第一名';
/** Targets of a week that the award show counts for, and how far the company must come for each. */
const targets: Readonly<Record<number, number>> = { 2: Rank.RANK_8, 3: Rank.RANK_4 };
/** What raises the value of a listed company. */
const AWARD_SHOW = 1;

/** What the player has won. He takes it, or watches the show from its beginning. */
export class SingerAwardPanel extends SingerStepPanel {
  override readonly viewName = 'PingJiang_JJSJLUI';
  /** The player wants to see the show. */
  isWatchGame = false;
  private rewards!: RewardRow;
  private target: WeeklyTargetWidget | undefined;

  protected override onCreate(): void {
    this.rewards = new RewardRow(this.view, 'view_item{0}', 0, CELLS, true);
  }

  setData(reward: readonly number[], canWatch: boolean, round = app.singerMgr.myRound): void {
    const { btn_tz, btn_sure, label_desc } = this.view;
    this.isWatchGame = false;
    btn_tz.visible = canWatch;
    // The same panel serves again after a repeat of the show, and take has left this button
    // disabled.
    btn_sure.disabled = false;
    this.rewards.update(reward);
    // A round that is missing from names falls back to the first place.
    const place = HtmlUtil.addHtmlColor(names[round] ?? CHAMPION, UIColor.COLOR_ORANGE);
    HtmlTextHelper.setHtmlText(label_desc, `恭喜您在本次格莱美中获得${place}，这是您的奖励`);
    this.showTarget(round);
    this.showValue(round);
    this.scope.tap(btn_sure, this.take);
    this.scope.tap(btn_tz, this.watch);
  }

  override close(): void {
    this.target?.clear();
    this.target = undefined;
    super.close();
  }

  private showTarget(round: number): void {
    // A round that equals the least rank already counts. Each type reached gains 1, so both
    // together give { 2: 1, 3: 1 }.
    const reached = Object.entries(targets).filter(([, least]) => round >= least);
    const gains = Object.fromEntries(reached.map(([type]) => [type, 1]));
    this.target = new WeeklyTargetWidget(this.view.view_target, gains);
    this.target.show();
  }

  private showValue(round: number): void {
    const { box_value } = this.view;
    const exchange = app.zhengjiaohuiMgr;
    const gain = exchange.getValChangeByType(AWARD_SHOW, round);
    box_value.visible = gain > 0;
    if (gain > 0) exchange.showListeUI(box_value, gain);
  }

  private take(): void {
    this.view.btn_sure.disabled = true;
    this.close();
  }

  private watch(): void {
    // Has to be set before close, since the callback that runs on closing decides by it.
    this.isWatchGame = true;
    this.close();
  }
}
