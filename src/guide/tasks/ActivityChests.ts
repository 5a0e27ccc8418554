/*
 * Draws a bar of points with chests at their thresholds, and answers a click on a chest by
 * claiming it or by previewing its content. The picture follows roller.points, which roll moves
 * towards the points of the player, so a chest lights up as the bar passes it; a click is judged
 * by the real points instead. The constructor places the chests and draws them once. Later the
 * owner calls roll or show after changes, and end before it gives the view up.
 */
import { app } from '../../core/app';
import { EffectTable } from '../../core/assets/EffectTable';
import { EngineEvent, type Label, type Node, type ProgressBar, tween, type ViewOf } from '../../engine';
import type { Row } from '../../templates/rows';
import { EffectSprite } from '../../ui/effects/EffectSprite';
import { RewardRow } from '../../ui/page/services/RewardRow';
import { ButtonTween } from '../../ui/page/tools/ButtonTween';
import { AssetPath } from '../../ui/registry/AssetPath';
import { chestsOf, isChestOpen, pointsOf } from './tasks';

/** The places for chests. */
export const CHESTS = [0, 1, 2, 3, 4];
const ROLL = 500;
const RIGHTMOST = 640;
const SMALLER = 0.9;
/** A preview is as wide as its cells, and stays on the screen beside the last chests. */
const PREVIEW = { width: 240, cell: 74, cells: 3, rightmost: 572 };

/** A bar with chests. */
export interface ChestBar {
  readonly bar: ProgressBar;
  readonly points: Label;
  readonly chests: readonly {
    readonly box: Node;
    readonly chest: ViewOf<'RenWu_RC#view_award0UI'>;
    readonly threshold: Label;
  }[];
  /** What shows the content of a chest; the last one does so for all that follow. */
  readonly previews: readonly ViewOf<'RenWu_RC#preview0UI'>[];
  /**
   * Where a preview comes to rest; it starts 10 higher and slides down.
   */
  readonly previewY: number;
  readonly catcher: Node;
}

/** The points that tasks have brought, and the chests that they open. */
export class ActivityChests {
  private readonly rows: Row<'tb_activity_award'>[];
  private readonly most: number;
  /**
   * Filled by chest index when a chest is first ready, so there can be holes.
   */
  private readonly glows: EffectSprite[] = [];
  private readonly rewards: RewardRow[];
  /** What the bar shows. The label counts up, but not down. */
  private readonly roller = { points: 0 };
  private labelled = 0;

  constructor(
    private readonly controls: ChestBar,
    private readonly classify: number,
  ) {
    this.rows = chestsOf(classify);
    // The 1 keeps the divisions below valid when there are no rows.
    this.most = Math.max(...this.rows.map(({ target_activity }) => target_activity), 1);
    this.rewards = controls.previews.map((preview) => new RewardRow(preview, 'item{0}', 0, PREVIEW.cells));
    this.hidePreviews();
    const { bar, catcher, chests } = controls;
    catcher.listen(EngineEvent.CLICK, this, this.hidePreviews);
    // Rows and chests are matched by index, so the bar needs at least as many chests as the table
    // has rows.
    this.rows.forEach(({ target_activity: target }, i) => {
      const { box, chest, threshold } = chests[i];
      threshold.text = `${target}`;
      // With a highest target of 100, a chest for 40 points stands at 40% of the width of the bar,
      // but never beyond RIGHTMOST.
      box.x = Math.min(bar.x + (bar.width * target) / this.most, RIGHTMOST);
      if (i >= 2) box.scaleBoth(SMALLER);
      chest.listen(EngineEvent.CLICK, this, this.open, [i]);
    });
    this.roller.points = pointsOf(classify);
    this.show();
  }

  /** Counts up to the points that the player has by now. */
  roll(): void {
    // Ends a roll still under way, so that two tweens do not pull at the same points.
    tween.clearAll(this.roller);
    tween.to(this.roller, { points: pointsOf(this.classify) }, ROLL, 'linear', undefined, 0, () =>
      this.show(),
    );
  }

  /** Shows the points, and which chests are open or can be opened with them. */
  show(): void {
    const { controls, roller, most } = this;
    // Points of 12.7 read as 12. If the points of the player fall, the bar goes back but the label
    // keeps its highest number.
    this.labelled = Math.max(this.labelled, Math.floor(roller.points));
    controls.points.text = `${this.labelled}`;
    controls.bar.value = Math.min(roller.points / most, 1);
    this.rows.forEach((row, i) => {
      const isOpen = isChestOpen(row);
      const isReady = !isOpen && roller.points >= row.target_activity;
      const { image_box, wei } = controls.chests[i].chest;
      image_box.skin = `${AssetPath.ui}baoxiang/${row.icon}${isOpen ? '_1' : ''}.png`;
      // show runs again and again during a roll, so an animation that is already playing must not
      // be started anew.
      if (!isReady) wei.gotoAndStop(0);
      else if (!wei.isPlaying) wei.play();
      this.glow(i, isReady);
    });
  }

  end(): void {
    const { catcher, chests } = this.controls;
    tween.clearAll(this.roller);
    catcher.unlisten(EngineEvent.CLICK, this, this.hidePreviews);
    for (const { chest } of chests) chest.unlisten(EngineEvent.CLICK, this, this.open);
    for (const reward of this.rewards) reward.clear();
    // Chests that were never ready come up here as undefined.
    for (const glow of this.glows) glow?.destroy();
  }

  private glow(index: number, isReady: boolean): void {
    if (isReady && !this.glows[index]) {
      const { chest } = this.controls.chests[index];
      // Added at index 0, so it lies behind the other parts of the chest.
      const glow = chest.addChildAt(new EffectSprite(EffectTable.EFFECT_REWARD2), 0);
      glow.position.set(-15, 10);
      glow.scale.set(0.5);
      glow.blendMode = 'add';
      this.glows[index] = glow;
    }
    const glow = this.glows[index];
    if (isReady && !glow.isPlaying) glow.play(true);
    else if (!isReady) glow?.clear();
  }

  private open(index: number): void {
    const row = this.rows[index];
    ButtonTween.BtnTween(this.controls.chests[index].chest);
    // Too few points or a chest already open lead to the preview; otherwise the server is asked,
    // and the chest changes only when show is called again.
    if (isChestOpen(row) || pointsOf(this.classify) < row.target_activity) this.preview(index);
    else app.network.call_daily_task_award(row.id);
  }

  private preview(index: number): void {
    const { previews, previewY, chests, catcher } = this.controls;
    this.hidePreviews();
    // With two previews, chest 0 uses the first and chests 1 to 4 share the second.
    const which = Math.min(index, previews.length - 1);
    const preview = previews[which];
    const { award } = this.rows[index];
    // An award of four numbers is two pairs, so two cells, and the ground becomes 240 - 74 = 166
    // wide. More than three items still get three cells.
    const cells = Math.min(award.length / 2, PREVIEW.cells);
    this.rewards[which].update(award);
    preview.image_bg.width = PREVIEW.width - PREVIEW.cell * (PREVIEW.cells - cells);
    preview.x = Math.min(chests[index].box.x, PREVIEW.rightmost);
    preview.y = previewY - 10;
    preview.alpha = 0.2;
    preview.visible = true;
    catcher.visible = true;
    tween.to(preview, { y: previewY, alpha: 1 }, 200, 'sineOut');
  }

  private hidePreviews(): void {
    const { previews, catcher } = this.controls;
    for (const preview of previews) {
      // Without this a tween still running would go on moving a preview that is hidden or about to
      // be shown again.
      tween.clearAll(preview);
      preview.visible = false;
    }
    catcher.visible = false;
  }
}
