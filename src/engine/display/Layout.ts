/*
 * Turns an anchor and distances to the parent's edges into the pivot, position and, where both
 * opposite sides are given, the size of a node. A change of the node's size has to come in through
 * `update`, which renews the pivot before placing; a change of the parent needs just `place`.
 * Being added to a parent places the node by itself.
 */
import type { PointData } from 'pixi.js';
import type { Node } from './Node';

export type Side = 'left' | 'right' | 'top' | 'bottom' | 'centerX' | 'centerY';

/** Where a node stands by itself: an anchor in its own size, and distances in that of its parent. */
export class Layout {
  private anchor: PointData | undefined;
  private readonly distances: Partial<Record<Side, number>> = {};

  constructor(private readonly node: Node) {
    node.on('added', this.place, this);
  }

  get anchorX(): number {
    return this.anchor?.x ?? 0;
  }
  get anchorY(): number {
    return this.anchor?.y ?? 0;
  }
  setAnchor(x: number, y: number): void {
    this.anchor = { x, y };
    this.update();
  }
  /** From now on the pivot is set by hand. */
  dropAnchor(): void {
    this.anchor = undefined;
    this.place();
  }

  distance(side: Side): number {
    return this.distances[side] ?? Number.NaN;
  }
  setDistance(side: Side, value: number): void {
    // NaN takes a distance away, and `distance` answers NaN for a missing one.
    this.distances[side] = Number.isNaN(value) ? undefined : value;
    this.place();
  }

  /** The node has changed its size. */
  update(): void {
    const { node, anchor } = this;
    if (anchor) node.pivot.set(anchor.x * node.width, anchor.y * node.height);
    this.place();
  }

  /** The node or its parent has changed. */
  place(): void {
    const { node, distances } = this;
    const { parent } = node;
    if (!parent) return;
    const { left, right, top, bottom, centerX, centerY } = distances;
    const { x: scaleX, y: scaleY } = node.scale;
    // The width is counted before scaling, hence the division. In a parent of 600 with left 10 and
    // right 20, a node of scale 1 becomes 570 wide.
    if (left !== undefined && right !== undefined) node.width = (parent.width - left - right) / scaleX;
    if (top !== undefined && bottom !== undefined) node.height = (parent.height - top - bottom) / scaleY;
    if (centerX !== undefined || left !== undefined || right !== undefined) {
      const room = parent.width - node.width * scaleX;
      // A position is that of the pivot, so its offset is added to the edge: parent 600, width
      // 200, right 10 and pivot 100 give 390 + 100 = 490.
      node.x = start(room, centerX, left, right) + node.pivot.x * scaleX;
    }
    if (centerY !== undefined || top !== undefined || bottom !== undefined) {
      const room = parent.height - node.height * scaleY;
      node.y = start(room, centerY, top, bottom) + node.pivot.y * scaleY;
    }
  }
}

/**
 * The centre wins over both sides, and the near side over the far one.
 */
function start(room: number, center?: number, near?: number, far = 0): number {
  return center !== undefined ? room / 2 + center : (near ?? room - far);
}
