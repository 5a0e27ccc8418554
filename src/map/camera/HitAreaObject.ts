import { EventDispatcher } from '../../engine/events/EventDispatcher';
import { clock } from '../../engine/time/Clock';
import type { Polygon } from '../config/mapRecords';
import { areaContains } from './areaContains';

const LONGEST_CLICK = 200;
const CLICK_RANGE = 5;

/** Something on the map that takes taps inside an outline, all in map units. */
export class HitAreaObject extends EventDispatcher {
  hitArea: Polygon | undefined;
  mouseEnabled = false;
  private pressX = 0;
  private pressY = 0;
  private pressTime = 0;

  hitTest(x: number, y: number): boolean {
    return this.mouseEnabled && areaContains(this.hitArea, x, y);
  }

  /** Says whether the press is inside; so does the release. */
  onMouseDown(x: number, y: number, time = clock.now): boolean {
    this.pressX = x;
    this.pressY = y;
    this.pressTime = time;
    return this.hitTest(x, y);
  }

  onMouseUp(x: number, y: number, _onBackground?: boolean): boolean {
    return this.hitTest(x, y);
  }

  /** After a press and a release: counts only if it was short and the finger stayed where it was. */
  onMouseClick(x: number, y: number, time = clock.now): void {
    if (time - this.pressTime > LONGEST_CLICK) return;
    if (Math.hypot(x - this.pressX, y - this.pressY) <= CLICK_RANGE) this.__onMouseClick(x, y);
  }

  __onMouseClick(_x: number, _y: number): void {}
}
