/*
 * A small panel that fades in above a chest, rises to its resting height and hides itself after
 * `LASTS` milliseconds. One instance is used again for every `show`, so each call first stops the
 * timer and tween of the one before.
 */
import { type Image, timer, tween, type View } from '../../../../engine';
import { RewardRow } from '../../../../ui/page/services/RewardRow';

const CELL = 74;
const TIME = 200;
const LASTS = 2000;
const ABOVE = 20;

/** Shows for a moment what is in a chest. */
export class ChestPreview {
  private readonly cells: RewardRow;
  private readonly y: number;

  constructor(
    private readonly view: View & { image_bg: Image },
    pattern: string,
    private readonly count: number,
    private readonly width: number,
  ) {
    this.cells = new RewardRow(view, pattern, 0, count);
    this.y = view.y;
    view.visible = false;
  }

  show(reward: readonly number[], x: number): void {
    const { view, y, count, width } = this;
    // Without this, the timer of an earlier preview would hide the new one too soon.
    this.hide();
    this.cells.update(reward);
    // Drops one `CELL` for each unused cell. The reward holds two numbers per item: with count 3,
    // width 240 and 4 numbers, one cell is free and 240 - 74 = 166 remain.
    view.image_bg.width = width - CELL * Math.max(count - reward.length / 2, 0);
    view.visible = true;
    view.alpha = 0;
    view.position.set(x, y + ABOVE);
    tween.to(view, { alpha: 1, y }, TIME, 'sineOut');
    timer.once(LASTS, this, this.hide);
  }

  hide(): void {
    timer.clearAll(this);
    tween.clearAll(this.view);
    this.view.visible = false;
  }

  clear(): void {
    this.hide();
    // A tween stopped halfway leaves the view below its place, and the next `ChestPreview` on this
    // view takes `y` from it.
    this.view.y = this.y;
    this.cells.clear();
  }
}
