/*
 * Shows the gift for playing a game often enough: progress, reward and the button to take it.
 * setData has to run before the page opens, as it picks the milestone that everything else reads;
 * without one the page closes at once. Taking only sends a request. The page closes later, when
 * the watched data say that the gift has been taken.
 */
import { app } from '../../../core/app';
import { ratio } from '../../../core/math/rounding';
import { PlayerData } from '../../../objects/player/PlayerData';
import { TemplateStore } from '../../../templates/TemplateStore';
import { PageBase } from '../../../ui/page/PageBase';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { milestoneReward, nextMilestone } from './marketStages';

/** What brings a gift once it has been done often enough. */
interface Milestone {
  readonly title: string;
  readonly goal: string;
  readonly done: () => number;
  /**
   * Undefined if the table has no fitting row; the page then takes 1 as the goal.
   */
  readonly needed: () => number | undefined;
  readonly reward: () => readonly number[] | undefined;
  /**
   * Asked again at each tap and each watched change, so it has to read the present state.
   */
  readonly isTaken: () => boolean;
  readonly take: () => void;
}

const CELLS = 4;
const draftRow = () => TemplateStore.getTimes_rewardTempById(1);
const showRow = () => TemplateStore.getBusiness_fight_configTempById(1);
const gradeRow = () => TemplateStore.getRankTempById(app.carMgr.GetMountDuanWei());

/** By the numbers of the games. */
const milestones: Readonly<Record<number, Milestone>> = {
  1: {
    title: 'bt_yclb',
    goal: '完成指定次数场馆占领后可领取演出礼包',
    done: () => app.player.GetBusinessFightCount(),
    needed: () => showRow()?.times_num,
    reward: () => showRow()?.times_reward,
    isTaken: () => app.player.GetPlayerBit(PlayerData.BIT_SYYC_TIMES_REWARD),
    take: () => app.network.call_gwzb_times_reward(1),
  },
  2: {
    title: 'bt_xxlb',
    goal: '完成指定次数挑战后可领取选秀礼包',
    done: () => app.player.GetDailyDraftFightCount(),
    needed: () => draftRow()?.times_num,
    reward: () => draftRow()?.times_reward,
    isTaken: () => app.player.GetPlayerBit(PlayerData.BIT_QMXX_TIMES_REWARD),
    take: () => app.network.call_gwzb_times_reward(2),
  },
  3: {
    title: 'bt_dwlb',
    goal: '完成指定次数挑战后可领取段位礼包',
    done: () => app.carMgr.GetMountTodayFightCount(),
    needed: () => gradeRow()?.day_condition,
    reward: () => gradeRow()?.day_award,
    isTaken: () => app.carMgr.GetMountFightAward() > 0,
    take: () => app.network.call_mount_fight_award(1),
  },
  /** One gift after another; the window shows the one that it was opened for. */
  get 4(): Milestone {
    // This runs when setData looks up number 4. Period and index then stay fixed, so isTaken keeps
    // asking about the same gift even when the next one is due.
    const period = app.player.GetMarkHoldQiShu();
    const { index, needed } = nextMilestone(app.player);
    return {
      title: 'bt_zllb',
      goal: '完成指定关卡市场占领后可领取占领礼包',
      // The id is one ahead of what is done: 6 means 5 finished.
      done: () => app.player.GetMarkHoldId() - 1,
      needed: () => needed,
      reward: () => milestoneReward(period, index + 1),
      // Bits count from 0, rewards and requests from 1: index 2 is bit 2, but reward 3 and request
      // 3.
      isTaken: () => app.player.GetMarkHoldAwardBit(index),
      take: () => app.network.call_mark_hold_award(index + 1),
    };
  },
};

/** A gift for many games. It closes once the gift has been taken. */
export class SmallGameTimesRewardPage extends PageBase {
  override readonly viewName = 'WanFaLiBaoUI';
  protected override _asset = [`${AssetPath.atlas_ui}wanfalibao.atlas`];
  private milestone: Milestone | undefined;

  setData(game: number): void {
    this.milestone = milestones[game];
  }

  protected override onOpen(): void {
    const { view, scope, milestone } = this;
    if (!milestone) {
      this.close();
      return;
    }
    const { title, goal, done, needed, reward, isTaken } = milestone;
    // The fallback of 1 keeps the text and the ratio meaningful when no goal is known.
    const [count, goalCount] = [done(), needed() ?? 1];
    view.image_title.skin = `${AssetPath.ui}wanfalibao/${title}.png`;
    view.txt_desc.text = goal;
    view.txt_pro.text = `完成进度：${count}/${goalCount}`;
    view.pro.value = ratio(count, goalCount);
    // The box moves only while a gift is waiting to be taken.
    if (!isTaken() && count >= goalCount) view.ani_box.play(0, true);
    this.initGridView('view_item_{0}', 0, CELLS, true);
    this.updateGridView(reward() ?? []);
    // Whether the goal is reached is settled at opening and handed to take with each tap.
    scope.tap(view.btn_get, this.take, [count >= goalCount]);
    // PlayerBit covers games 1 and 2, MarkHoldAwardBit covers 4, and the watch on carMgr covers 3.
    scope.watch(app.player, ['PlayerBit', 'MarkHoldAwardBit'], this.closeWhenTaken);
    scope.watch(app.carMgr, 'MountFightAward', this.closeWhenTaken);
  }

  private take(isDone: boolean): void {
    const { isTaken, take } = this.milestone!;
    // Too few games is told first, then a gift already taken; the request goes out only if neither
    // holds.
    if (!isDone) app.showTip('完成次数不足');
    else if (isTaken()) app.showTip('奖励已领取');
    else take();
  }

  private closeWhenTaken(): void {
    // The watched values also change for other reasons, so a change alone is not enough to close.
    if (this.milestone!.isTaken()) this.close();
  }
}
