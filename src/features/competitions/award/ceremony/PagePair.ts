/*
 * Shows one of two pages at a time and slides to the other when the finger swipes. open puts pages
 * and points into their resting state, then hangs a press and a release listener on the stage;
 * release measures the distance and hands a direction to turn, which tweens both pages and both
 * points. current names the page in view. What open starts is undone through the scope it is
 * given.
 */
import { type Box, EngineEvent, type Image, stage, tween } from '../../../../engine';
import type { Scope } from '../../../../ui/page/Scope';
import { AssetPath } from '../../../../ui/registry/AssetPath';

const SLIDE = 300;
/** Stage pixels that a finger moves before it means to swipe. */
const SWIPE = 10;
const [POINT_STEP, POINT_SIZE] = [34, 26];
const SMALL = 0.7;
const WIDTH = 720;

interface PairView {
  readonly [page: `box_page${number}`]: Box;
  readonly [point: `img_point_${number}`]: Image;
}

function light(point: Image, isLit: boolean): void {
  point.skin = `${AssetPath.ui}pingjiang/tu_jd${isLit ? 2 : 1}.png`;
}

/** Two pages beside each other in a scene of the ceremony, `box_page0` and `box_page1`, with a point for each. */
export class PagePair {
  private current = 0;
  private pressedAt: number | undefined;
  /**
   * Home x of each page, read once at construction before any slide has moved them; open and turn
   * measure from here.
   */
  private readonly places: readonly number[];

  constructor(private readonly view: PairView) {
    this.places = [0, 1].map((i) => view[`box_page${i}`].x);
  }

  /** Swipes turn the pages as long as the scene is open. */
  open(scope: Scope<object>, first: number): void {
    this.current = first;
    for (const i of [0, 1]) {
      const [page, point] = this.partsOf(i);
      page.visible = i === first;
      page.x = this.places[i];
      point.scaleBoth(i === first ? 1 : SMALL);
      light(point, i === first);
      point.x = WIDTH / 2 + (i - 0.5) * POINT_STEP;
      point.setSize(POINT_SIZE);
    }
    const press = ({ stageX }: { stageX: number }) => {
      this.pressedAt = stageX;
    };
    const release = ({ stageX }: { stageX: number }) => {
      // A release without a press counts as no movement. Moving right, say from 300 to 340, gives
      // 40 and turns back by -1.
      const moved = stageX - (this.pressedAt ?? stageX);
      this.pressedAt = undefined;
      if (Math.abs(moved) > SWIPE) this.turn(moved > 0 ? -1 : 1);
    };
    stage.listen(EngineEvent.MOUSE_DOWN, this, press).listen(EngineEvent.MOUSE_UP, this, release);
    scope.add(() => {
      stage.unlisten(EngineEvent.MOUSE_DOWN, this, press).unlisten(EngineEvent.MOUSE_UP, this, release);
      for (const node of [0, 1].flatMap((i) => this.partsOf(i))) tween.clearAll(node);
    });
  }

  private turn(by: 1 | -1): void {
    const next = this.current + by;
    if (next < 0 || next > 1) return;
    const [old, oldPoint] = this.partsOf(this.current);
    const [page, point] = this.partsOf(next);
    // A page still sliding out would be hidden at the end of its old tween, though it may be the
    // very page now coming in.
    for (const node of [old, page, oldPoint, point]) tween.clearAll(node);
    tween.to(old, { x: this.places[this.current] - by * WIDTH }, SLIDE, 'sineOut', () => {
      old.visible = false;
    });
    page.visible = true;
    page.x = this.places[next] + by * WIDTH;
    tween.to(page, { x: this.places[next] }, SLIDE, 'sineOut');
    light(oldPoint, false);
    light(point, true);
    tween.to(oldPoint, { scaleX: SMALL, scaleY: SMALL }, SLIDE);
    tween.to(point, { scaleX: 1, scaleY: 1 }, SLIDE, 'backOut');
    this.current = next;
  }

  private partsOf(i: number): [page: Box, point: Image] {
    return [this.view[`box_page${i}`], this.view[`img_point_${i}`]];
  }
}
