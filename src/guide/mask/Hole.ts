import type { PointData } from 'pixi.js';
import { DESIGN_HEIGHT } from '../../core/design';
import type { Node } from '../../engine';
import { ViewHelper } from '../../ui/page/tools/ViewHelper';

/** A taller page stands so much higher. */
const TALL = 150;
/** The circle cuts the corners of a control. */
const CUT = 25;
const SMALLEST = 20;
const AROUND_POINT = 100;
const CORNERS = 48;

/** What of the screen stays bright, in the coordinates of a page view. */
export class Hole {
  private constructor(
    /** The middle of a circle, the top left corner of a rectangle. */
    readonly x: number,
    readonly y: number,
    readonly width: number,
    readonly height: number,
    /** 0 for a rectangle. */
    readonly radius: number,
  ) {}

  /** Undefined for a control that cannot be seen. */
  static around(target: Node | PointData, isCircle: boolean): Hole | undefined {
    if (!isControl(target)) return new Hole(target.x, target.y, 0, 0, AROUND_POINT);
    if (target.destroyed || !(target.width > 0)) return undefined;
    const { x: left, y: top } = ViewHelper.targetToPageView(target, { x: 0, y: 0 });
    const { x: right, y: bottom } = ViewHelper.targetToPageView(target, {
      x: target.width,
      y: target.height,
    });
    const [width, height] = [right - left, bottom - top];
    const shift = ViewHelper.targetView(target) > DESIGN_HEIGHT ? -TALL : 0;
    if (!isCircle) return new Hole(left, top + shift, width, height, 0);
    const radius = Math.max(Math.hypot(width, height) / 2 - CUT, SMALLEST);
    return new Hole(left + width / 2, top + height / 2 + shift, width, height, radius);
  }

  equals({ x, y, width, height }: Hole): boolean {
    return x === this.x && y === this.y && width === this.width && height === this.height;
  }

  get isCircle(): boolean {
    return this.radius > 0;
  }

  get middle(): PointData {
    const { x, y, width, height } = this;
    return this.isCircle ? { x, y } : { x: x + width / 2, y: y + height / 2 };
  }

  /** From its middle to its lower edge. */
  get reach(): number {
    return this.radius || this.height / 2;
  }

  contains(x: number, y: number): boolean {
    if (this.isCircle) return Math.hypot(x - this.x, y - this.y) < this.radius;
    return x >= this.x && y >= this.y && x < this.x + this.width && y < this.y + this.height;
  }

  /** x and y of its corners in turn: from the middle of the top down the left side, and up the other. */
  get outline(): number[] {
    const { x, y, width, height, radius } = this;
    if (this.isCircle)
      return Array.from({ length: CORNERS }, (_, i) => {
        const angle = (-2 * Math.PI * i) / CORNERS;
        return [x + radius * Math.sin(angle), y - radius * Math.cos(angle)];
      }).flat();
    const [middle, right, bottom] = [x + width / 2, x + width, y + height];
    return [middle, y, x, y, x, bottom, middle, bottom, right, bottom, right, y];
  }
}

const isControl = (target: Node | PointData): target is Node => 'width' in target;
