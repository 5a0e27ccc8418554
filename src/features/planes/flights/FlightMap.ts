/*
 * Draws the destinations of the airport map and moves a plane along the route of each running
 * flight. `reveal` sets the scene and lets the destinations appear in turn, `update` brings every
 * place up to date and reports whether something can be done, and `end` drops timers and sprites.
 * Planes move only when `update` is called, so it has to run again and again. `reveal` belongs
 * before the first `update`, as it puts back the locks and hides the rewards that `update` sets.
 */
import { app } from '../../../core/app';
import { EffectTable } from '../../../core/assets/EffectTable';
import { MathUtil } from '../../../core/math/MathUtil';
import { timer, type ViewOf } from '../../../engine';
import { TemplateStore } from '../../../templates/TemplateStore';
import { getArtistRateImg } from '../../../ui/display/pictures';
import { EffectSprite } from '../../../ui/effects/EffectSprite';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { DESTINATIONS, isReachable } from '../flightRules';
import type { PlaneRecord } from '../PlaneRecord';
import { placeOn, routes } from '../routes';

const folder = `${AssetPath.ui}tingjiping/`;
const pictures = {
  closed: `${folder}tu_wjs.png`,
  free: `${folder}tu_tj.png`,
  busy: `${folder}tu_djjs.png`,
  ground: `${folder}tu_tjp4.png`,
  busyGround: `${folder}tu_tjp3.png`,
};
const STEP = 150;
const SIZE = 0.2;

export const places = Array.from({ length: DESTINATIONS }, (_, place) => place);

/** The destinations on the map, and the planes between them and the airport. */
export class FlightMap {
  /**
   * One sprite for each place, made at its first flight. It is only cleared when the flight is
   * over and used again for the next one, until `end` destroys it.
   */
  private readonly planes: (EffectSprite | undefined)[] = [];

  constructor(private readonly view: ViewOf<'TingJiPing_PQUI'>) {}

  destinationAt(place: number) {
    return this.view[`view_shop_${place}`];
  }

  /** Lets the destinations appear one after the other, in any order. */
  reveal(): void {
    // `place` is the destination and `i` its turn: the third in the draw appears after 2 * 150 =
    // 300.
    MathUtil.randomRangeArr(0, DESTINATIONS, DESTINATIONS).forEach((place, i) => {
      const { image_lock, image_quality, box_info, box_reward, txt_name } = this.destinationAt(place);
      const line = this.view[`image_line_${place}`];
      const row = TemplateStore.getTjp_mapTempById(place + 1);
      const isOpen = !!row && isReachable(app.player, row);
      image_lock.skin = pictures.closed;
      box_reward.visible = false;
      box_info.visible = !!row;
      box_info.gray = !isOpen;
      line.gray = !isOpen;
      if (row) {
        txt_name.text = row.name;
        image_quality.skin = getArtistRateImg(row.quality);
      }
      this.destinationAt(place).visible = false;
      // These calls share one object and one method and wait side by side. If each replaced the
      // one before, only the last destination would appear.
      timer.once(STEP * i, this, this.appear, [place], false);
    });
  }

  /** Shows how all flights stand. Returns whether there is something to do. */
  update(): boolean {
    const { planeMgr, sync } = app;
    const canLeave = planeMgr.getUnusingCount() > 0;
    let isWanted = false;
    for (const place of places) {
      const row = TemplateStore.getTjp_mapTempById(place + 1);
      const order = planeMgr.getOrder(place);
      const plane = planeMgr.getPlaneById(order?.plane_id ?? 0);
      const isOpen = !!row && isReachable(app.player, row);
      // A place is back or busy, never both. An order whose plane is not in the hangar makes it
      // neither.
      const isBack = isOpen && !!planeMgr.getArrived(order);
      const isBusy = isOpen && !!plane && !isBack;
      this.mark(place, isOpen, isBack, isBusy);
      if (isBusy) this.fly(place, plane, sync.serverTimeBys);
      else this.planes[place]?.clear();
      // A place calls for the player when its plane waits to be unloaded, or when it is free and a
      // plane is idle. Once true, the result stays true for the places that follow.
      if (isOpen && !isBusy) isWanted ||= isBack || (canLeave && !order?.plane_id);
    }
    return isWanted;
  }

  end(): void {
    // Appearances that are still due would otherwise run on a map that has ended.
    timer.clearAll(this);
    for (const plane of this.planes) plane?.destroy();
    // With the list emptied, a later flight makes a new sprite and does not touch a destroyed one.
    this.planes.length = 0;
  }

  private appear(place: number): void {
    const destination = this.destinationAt(place);
    destination.visible = true;
    destination.suo.play(0, false);
  }

  private mark(place: number, isOpen: boolean, isBack: boolean, isBusy: boolean): void {
    const { image_lock, image_bottom, box_reward, wei } = this.destinationAt(place);
    image_lock.skin = isOpen ? pictures[isBusy ? 'busy' : 'free'] : pictures.closed;
    image_lock.visible = !isBack;
    image_bottom.skin = isBusy ? pictures.busyGround : pictures.ground;
    // Starts the loop only when the reward comes into sight. `update` runs often, and each run
    // would otherwise set the animation back to its beginning.
    if (isBack && !box_reward.visible) wei.play(0, true);
    box_reward.visible = isBack;
  }

  /** Half of the time for the way there, half for the way back: on the map it is one way. */
  private fly(place: number, { temp, startTime, endTime }: PlaneRecord, now: number): void {
    const scene = temp?.scene ?? 1;
    const path = routes[place];
    // Compares the x of the third point with that of the first. On a route that leads to the
    // right, the negative scale below mirrors the plane.
    const isEast = path[2][0] > path[0][0];
    this.planes[place] ??= this.view.box_line.addChild(
      new EffectSprite(EffectTable[`EFF_PLANE_${scene as 1}`], true),
    );
    const sprite = this.planes[place];
    sprite.scale.set(isEast ? -SIZE : SIZE, SIZE);
    // The effect keeps running between updates; only a new or cleared sprite has to be started.
    if (!sprite.isPlaying) sprite.play(true);
    // With a start at 1000 and an end at 1600, the time 1150 gives 150 / 600, a quarter of the
    // route. The minimum of 1 avoids a division by zero when both times are equal.
    const { x, y } = placeOn(path, (now - startTime) / Math.max(endTime - startTime, 1));
    sprite.position.set(x, y);
  }
}
