/*
 * Plays one hand of the negotiation as a timed scene. `setData` has to store the numbers before
 * `onOpen` runs, which shows the player's hand, starts the throw and leaves the other hand, the
 * result and the closing to a schedule.
 */
import type { Timeline } from '../../../engine';
import { FireworksEffect } from '../../../ui/effects/FireworksEffect';
import { PageBase } from '../../../ui/page/PageBase';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { outcomes } from './negotiation';

const FOLDER = `${AssetPath.ui}jituan_tp/`;

/** A hand of the negotiation: both sides shake their fists, then show what they have. Closes by itself. */
export class GroupTalkResultPage extends PageBase {
  override readonly viewName = 'JiTuanShangYeTanPan_TPBXUI';
  private count = 0;
  private state: number = outcomes.draw;
  private own = 0;
  private house = 0;

  /** The number of the hand, how it has ended, what both sides show, and how many hands there are. */
  setData(count: number, state: number, own: number, house: number, _length: number): void {
    // The keys have to match the private fields by name: a renamed one compiles, but leaves its
    // field at the old value.
    Object.assign(this, { count, state, own, house });
  }

  protected override onOpen(): void {
    const { view, scope } = this;
    // 0 is also the value before `setData`, so a page without a hand closes at once.
    if (this.count === 0) {
      this.close();
      return;
    }
    view.img_me.skin = `${FOLDER}tu_qt${this.own}.png`;
    view.image_guang.visible = view.box_result.visible = false;
    view.clip_count.value = `${this.count}`;
    view.ani_throw.play(0, false);
    // Milliseconds from the opening: the result follows the other hand by 500 and stays for 600.
    scope.play([
      [2500, this.showHouse],
      [3000, this.showResult],
      [3600, this.close],
    ]);
  }

  private showHouse(): void {
    this.view.img_robot.skin = `${FOLDER}tu_qt${this.house}.png`;
  }

  private showResult(): void {
    const { view, scope } = this;
    const results: Record<number, readonly [picture: string, animation: Timeline]> = {
      [outcomes.won]: ['tu_cg', view.ani_win],
      [outcomes.draw]: ['tu_bfsx', view.ani_draw],
    };
    // A loss has no entry: state 2 finds nothing and falls back to the losing picture and
    // animation.
    const [picture, animation] = results[this.state] ?? ['tu_sb', view.ani_lose];
    view.box_result.visible = true;
    view.image_result.skin = `${FOLDER}${picture}.png`;
    animation.play(0, false);
    if (this.state !== outcomes.won) return;
    view.image_guang.visible = true;
    const fireworks = view.addChild(new FireworksEffect());
    fireworks.Play();
    scope.add(() => fireworks.clear());
  }
}
