/*
 * Runs the row of weekly chests: it draws their state and the progress bar, claims a chest that is
 * due and previews the reward of one that is not. Everything is drawn again from the player's
 * fields, so a claim changes nothing here until the server has updated them. Its watches, taps and
 * clean-up all hang on the scope it is given.
 */
import { app } from '../../../../core/app';
import { timer, tween, type ViewOf } from '../../../../engine';
import { TemplateStore } from '../../../../templates/TemplateStore';
import type { Scope } from '../../../../ui/page/Scope';
import { RewardRow } from '../../../../ui/page/services/RewardRow';
import { AssetPath } from '../../../../ui/registry/AssetPath';

const COUNT = 5;
const CELLS = 3;
const PREVIEW = { dx: 32, y: 85, from: 75, width: 240, cell: 74, shown: 3000, ms: 200 };

/**
 * The view has places for five chests, so further templates are left out.
 */
const chests = () => (TemplateStore.data.tb_timesaward ?? []).slice(0, COUNT);

/** How full the bar is: each chest has its part, which fills from the one before. */
export const progressOf = (fights: number, targets: readonly number[]): number =>
  targets.reduce((sum, target, i) => {
    // With targets 5, 10, 20, 30 and 40, 12 fights fill two parts and (12 - 10) / (20 - 10) of the
    // third: 0.2 + 0.2 + 0.04 = 0.44. Targets must rise for this to hold.
    const before = targets[i - 1] ?? 0;
    // Chests beyond the current one would give a negative part, hence the floor of 0.
    const part = fights >= target ? 1 : Math.max((fights - before) / (target - before), 0);
    return sum + part / COUNT;
  }, 0);

/** The chests for whoever challenges others often in a week. They end with the panel. */
export class ChallengeChests {
  private readonly rewards: RewardRow;

  constructor(
    private readonly part: ViewOf<'DingLiuZhiZhanUI'>['view_draft'],
    scope: Scope<object>,
  ) {
    const { preview_reward } = part;
    this.rewards = new RewardRow(preview_reward, 'view{0}', 0, CELLS);
    preview_reward.visible = false;
    chests().forEach((_, i) => {
      scope.tap(this.chestAt(i), () => this.open(i));
    });
    scope.watch(app.player, ['WorldDraftBoxBit', 'WorldDraftWeekFightCount'], () => this.show());
    scope.add(() => this.end());
    this.show();
  }

  private chestAt(i: number) {
    return this.part[`view_reward_${i}`];
  }

  private show(): void {
    const { part } = this;
    const fights = app.player.GetWorldDraftWeekFightCount();
    chests().forEach(({ times }, i) => {
      const { image_icon, wei } = this.chestAt(i);
      const isTaken = app.player.GetWorldDraftBoxBit(i);
      part[`txt_target_${i}`].text = times;
      // Pictures start at 2: the first chest uses `tu_bx2`, and `tu_bx2_1` once it is taken.
      image_icon.skin = `${AssetPath.ui}baoxiang/tu_bx${i + 2}${isTaken ? '_1' : ''}.png`;
      if (fights >= times && !isTaken) wei.play(0, true);
      else wei.gotoAndStop(0);
    });
    part.txt_times.text = fights;
    part.pro_target.value = progressOf(
      fights,
      chests().map(({ times }) => times),
    );
  }

  private open(i: number): void {
    const { times, award } = chests()[i];
    const missing = times - app.player.GetWorldDraftWeekFightCount();
    // The taken bit is checked first, because a taken chest has enough fights too and would
    // otherwise be claimed again. Bits count from 0, the call from 1.
    if (app.player.GetWorldDraftBoxBit(i)) app.showTip('奖励已领取');
    else if (missing <= 0) app.network.call_world_draft_box(i + 1);
    else {
      app.showTip(`再挑战${missing}次可领取奖励`);
      this.preview(i, award);
    }
  }

  private preview(i: number, award: readonly number[]): void {
    const { preview_reward } = this.part;
    const { dx, y, from, width, cell, shown, ms } = PREVIEW;
    if (award.length === 0) return;
    // An award has two numbers per item. Four numbers are two items, so one cell is missing and
    // the background shrinks from 240 to 166; half of that centres it on the chest.
    const missing = CELLS - Math.min(award.length / 2, CELLS);
    this.rewards.update(award);
    preview_reward.image_bg.width = width - cell * missing;
    preview_reward.x = this.chestAt(i).x + dx - preview_reward.image_bg.width / 2;
    preview_reward.visible = true;
    // A preview still moving in from an earlier tap would go on changing the position and alpha
    // set next.
    tween.clearAll(preview_reward);
    preview_reward.y = from;
    preview_reward.alpha = 0.2;
    tween.to(preview_reward, { y, alpha: 1 }, ms, 'sineOut');
    // Drops the earlier hiding timer, which would cut the new preview short.
    timer.clearAll(this);
    timer.once(shown, this, () => {
      preview_reward.visible = false;
    });
  }

  private end(): void {
    timer.clearAll(this);
    tween.clearAll(this.part.preview_reward);
    chests().forEach((_, i) => {
      this.chestAt(i).wei.stop();
    });
    this.rewards.clear();
  }
}
