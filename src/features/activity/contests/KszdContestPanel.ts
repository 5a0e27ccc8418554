/*
 * Draws one contest: its goal, up to five leading players, the time left and two rewards, one for
 * the first to reach the goal and one for the whole server. The owner passes the contest through
 * setContest and calls update when rankings arrive. Between those full redraws, a one-second timer
 * refreshes the countdown and changes of the player's reward fields refresh the claim buttons. A
 * claim just sends a request, so the buttons change when the player's fields do.
 */
import { app } from '../../../core/app';
import { StringUtil } from '../../../core/text/StringUtil';
import { TextHelper } from '../../../core/text/TextHelper';
import { DAY } from '../../../core/time';
import { timer } from '../../../engine';
import { Sync } from '../../../net/Sync';
import { openingDay } from '../../../objects/global/days';
import type { Row } from '../../../templates/rows';
import { RewardRow } from '../../../ui/page/services/RewardRow';
import { TabPanelBase } from '../../../ui/page/TabPanelBase';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { canTakeCommon, canTakeFirst, isCommonTaken, isFirstTaken, isOpen, winnersOf } from './contests';

const CELLS = 3;
/** What a claim is for. */
const [COMMON, FIRST] = [0, 1];

/** A contest: its goal, who has reached it first, and what that brings. */
export class KszdContestPanel extends TabPanelBase<'activity.KuiShouZhengDuo_PHBUI'> {
  /**
   * Undefined until the first setContest, so the drawing and claiming methods return early without
   * it.
   */
  private contest: Row<'tb_kf_wujia'> | undefined;
  private first!: RewardRow;
  private common!: RewardRow;

  protected override onOpen(): void {
    const { view, scope } = this;
    // The reward rows are created here, which is why setContest must not call update while the tab
    // is closed.
    this.first = new RewardRow(view, 'view_item_first_{0}', 0, CELLS);
    this.common = new RewardRow(view, 'view_item_server_{0}', 0, CELLS);
    scope.add(() => {
      this.first.clear();
      this.common.clear();
    });
    scope.watch(app.player, ['ChiefListReward0', 'ChiefListReward1'], this.updateReward);
    scope.tap(view.btn_first_get, this.claim, [FIRST]);
    scope.tap(view.btn_server_get, this.claim, [COMMON]);
    timer.loop(1000, this, this.updateTime);
    this.update();
  }

  setContest(contest: Row<'tb_kf_wujia'>): void {
    this.contest = contest;
    if (this.isTabOpen) this.update();
  }

  update(): void {
    const { view, contest } = this;
    if (!contest) return;
    const { id, dec, banner, reward, reward1 } = contest;
    view.label_desc.text = dec;
    view.image_back.skin = `${AssetPath.ui}kuishouzhengduo/${banner}.png`;
    this.first.update(reward);
    this.common.update(reward1);
    const { label_name0, label_name1, label_name2, label_name3, label_name4 } = view;
    const { label_time0, label_time1, label_time2, label_time3, label_time4 } = view;
    const { clip0, clip1, clip2, clip3, clip4 } = view;
    // The three arrays run in parallel: index 0 is the leader's name, time and force. With two
    // winners, places 2 to 4 get the placeholder texts and a force of 0.
    const names = [label_name0, label_name1, label_name2, label_name3, label_name4];
    const times = [label_time0, label_time1, label_time2, label_time3, label_time4];
    const values = [clip0, clip1, clip2, clip3, clip4];
    const winners = winnersOf(id);
    names.forEach((name, place) => {
      const winner = winners[place];
      name.text = winner ? TextHelper.getPlayerName(winner.name) : '虚位以待';
      // Ranking times are in seconds, while the formatter is given milliseconds.
      times[place].text = winner ? Sync.getTimeStr1(winner.time * 1000) : '暂无数据';
      values[place].text = winner ? TextHelper.sampleNum(winner.force) : '0';
    });
    this.updateTime();
    this.updateReward();
  }

  private updateTime(): void {
    if (!this.contest) return;
    // stop_time counts days from the opening day: a value of 3 ends the contest 3 * DAY seconds
    // after it, and from that moment on the label says it is over.
    const rest = openingDay() + DAY * this.contest.stop_time - app.sync.serverTimeBys;
    this.view.label_time.text =
      rest > 0 ? StringUtil.substitute('{0}后结束', Sync.getTimeShortStr9(rest)) : '已结束';
  }

  private updateReward(): void {
    if (!this.contest) return;
    const { id } = this.contest;
    const { image_first_got, btn_first_get, label_frist_lock } = this.view;
    const { image_server_got, btn_server_get, label_server_lock } = this.view;
    image_first_got.visible = isFirstTaken(id);
    btn_first_get.visible = canTakeFirst(id);
    // The lock is what remains when the reward is neither taken nor ready to take.
    label_frist_lock.visible = !isFirstTaken(id) && !canTakeFirst(id);
    image_server_got.visible = isCommonTaken(id);
    btn_server_get.visible = canTakeCommon(id);
    label_server_lock.visible = !isCommonTaken(id) && !canTakeCommon(id);
  }

  private claim(kind: number): void {
    const { contest } = this;
    if (!contest) return;
    // The end is checked at the tap because the time running out does not hide the claim buttons:
    // updateTime changes just the label. A reward that cannot be taken is passed over silently.
    if (!isOpen(contest)) app.showTip('活动时间已结束~');
    else if (kind === FIRST ? canTakeFirst(contest.id) : canTakeCommon(contest.id))
      app.network.call_chief_list_reward(contest.id, kind);
  }
}
