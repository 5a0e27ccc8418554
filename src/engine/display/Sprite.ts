/*
 * Joins the layout of a node with a PixiJS view that shows a drawing list. The list can report
 * back through `onViewUpdate`, and answers for bounds, hits and, with the children, content size.
 */
import type { PointData } from 'pixi.js';
import { DrawingList } from './DrawingList';
import { withNode } from './Node';
import { DRAWN } from './render/DrawingPipe';
import { NodeView } from './render/NodeView';

class DrawingView extends NodeView {
  override readonly renderPipeId = DRAWN;
}

/** A box that draws: what is on the list of its `graphics` lies below its children. */
export class Sprite extends withNode(DrawingView) {
  readonly graphics = new DrawingList(this, () => this.onViewUpdate());

  override containsPoint({ x, y }: PointData): boolean {
    return this.graphics.contains(x, y);
  }

  protected override updateBounds(): void {
    const { _bounds: bounds, graphics } = this;
    [bounds.minX, bounds.minY, bounds.maxX, bounds.maxY] = graphics.bounds();
  }

  /**
   * Counted from the origin: a drawing from -20 to 80 is 80 wide, not 100.
   */
  protected override measureWidth(): number {
    return Math.max(super.measureWidth(), this.bounds.maxX);
  }
  protected override measureHeight(): number {
    return Math.max(super.measureHeight(), this.bounds.maxY);
  }
}
