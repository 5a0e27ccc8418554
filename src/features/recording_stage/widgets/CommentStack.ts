/*
 * Keeps a column of comments that grows from the bottom of a panel. The owner calls `pass` with
 * the elapsed time and, when it returns true, may call `add`. `add` takes a cell from `free` or
 * builds one, and `stack` slides the column to its new places. A cell that ends above the panel
 * goes back to `free`.
 */
import { MathUtil } from '../../../core/math/MathUtil';
import { type Node, tween } from '../../../engine';
import { MusicData } from '../../../objects/company/MusicData';
import { TemplateStore } from '../../../templates/TemplateStore';
import { BulletCommentCell } from './BulletCommentCell';

/**
 * Rows of the template table; their `word` holds the comments, joined with `|`.
 */
const POOR_WORDS = 126;
const GOOD_WORDS = 127;
const GAP = 5;
const SLIDE = 250;

/** What people write about a record: the newest comes in below, the older ones move up and out of the panel. */
export class CommentStack {
  /** The oldest first. */
  private readonly shown: BulletCommentCell[] = [];
  private readonly free: BulletCommentCell[] = [];
  private readonly words: readonly string[];
  private wait = drawPause();

  constructor(
    private readonly panel: Node,
    state: number,
  ) {
    const row = state <= MusicData.SALES_TYPE_LIANGHAO ? POOR_WORDS : GOOD_WORDS;
    this.words = (TemplateStore.getPhb_goodTempById(row)?.word ?? '').split('|');
  }

  /** Lets time pass. Returns whether somebody writes now. */
  pass(ms: number): boolean {
    this.wait -= ms;
    if (this.wait > 0) return false;
    // Time beyond the pause is dropped, so one long frame brings at most one comment.
    this.wait = drawPause();
    return true;
  }

  add(): BulletCommentCell {
    const { panel, shown, words } = this;
    const cell = this.free.pop() ?? new BulletCommentCell();
    panel.addChild(cell);
    cell.setData(words[MathUtil.randomRange(0, words.length - 1)]);
    // It starts just outside the left edge, which needs the width that `setData` has set.
    cell.position.set(-cell.realWidth, panel.height - cell.height);
    shown.push(cell);
    this.stack();
    return cell;
  }

  /** With the page that shows them. */
  clear(): void {
    for (const cell of [...this.shown, ...this.free]) cell.destroy();
    this.shown.length = 0;
    this.free.length = 0;
  }

  /**
   * In a panel 300 high, cells of 60 go to 240, 175 and 110, the newest lowest.
   */
  private stack(): void {
    let y = this.panel.height;
    for (const cell of [...this.shown].reverse()) {
      y -= cell.height;
      // Ends the older slide first, so that it cannot pull the cell back to a place that no longer
      // holds.
      tween.clearAll(cell);
      if (cell.x !== 0 || cell.y !== y) tween.to(cell, { x: 0, y }, SLIDE, 'sineOut', () => this.check(cell));
      y -= GAP;
    }
  }

  private check(cell: BulletCommentCell): void {
    // Any part still below the top edge keeps the cell in the column.
    if (cell.y + cell.height > 0) return;
    this.shown.splice(this.shown.indexOf(cell), 1);
    cell.clear();
    cell.removeSelf();
    this.free.push(cell);
  }
}

const drawPause = () => MathUtil.randomRange(200, 700);
