/*
 * Gives the buildings and people of a map their pictures and finds out which of them a tap hits.
 * `load` makes the buildings at once, while people wait in `coming` and are welcomed by `onDraw`,
 * a few in each frame. `onDraw` also updates the avatars in the open, hands people over to the
 * building they are in and then sorts the rest by depth. `pressed` links `onMouseDown` to
 * `onMouseUp`: a click needs the same avatar at both ends. `clear` takes back what `load` has set
 * up, and `load` calls it first.
 */
import { Box } from '../../engine';
import { CityMap } from '../CityMap';
import { areaContains } from '../camera/areaContains';
import type { SceneCamera } from '../camera/SceneCamera';
import type { Unit } from '../units/Unit';
import { BuildingAvatar } from './buildings/BuildingAvatar';
import { DepthLayer } from './DepthLayer';
import { PassingLayer } from './PassingLayer';
import { createUnitAvatar } from './people/createUnitAvatar';
import { UnitAvatar } from './people/UnitAvatar';
import type { SceneAvatar } from './SceneAvatar';
import type { SceneLayers } from './SceneLayers';

/** Milliseconds between two looks for people who have just come. */
const SEARCH_EVERY = 100;
/**
 * Spreads the making of pictures over frames: 31 people who come together take 8 of them.
 */
const NEW_PER_FRAME = 4;
const MASKED = 0.5;

/** Everything that stands and walks on the map. All of it is drawn in map units; the layer itself follows the camera. */
export class AvatarLayer extends Box implements SceneLayers {
  /**
   * Fields are set from top to bottom and later children are drawn over earlier ones, so the order
   * of these lines is the order of the layers: traffic on the ground lowest, the sky on top.
   * Moving a line changes what covers what.
   */
  private readonly traffic = this.addChild(new PassingLayer());
  /** Buildings, and the people outside of them. */
  private readonly avatars = this.addChild(new DepthLayer());
  readonly work = this.addChild(new Box());
  readonly stock = this.addChild(new Box());
  readonly signs = this.addChild(new Box());
  private readonly sky = this.addChild(new PassingLayer());

  /**
   * Map units for one pixel of a picture: a density of 2 gives 0.5.
   */
  pictureScale = 1;

  private map: CityMap | undefined;
  private buildings: readonly BuildingAvatar[] = [];
  /** Those who wait for their picture. */
  private readonly coming: Unit[] = [];
  /**
   * Zero, so the first frame with a map looks for people at once.
   */
  private untilSearch = 0;
  private pressed: SceneAvatar | undefined;

  constructor(readonly camera: SceneCamera) {
    super();
    // The ground takes all taps; this layer is asked who stands there.
    this.mouseEnabled = false;
    // Moving the map changes one matrix, and nothing of what lies on it.
    this.cacheAs = 'group';
  }

  load(map: CityMap): void {
    this.clear();
    this.map = map;
    // `clear` takes this off with the same caller and method; both must match.
    map.on(CityMap.DEL_UNIT, this, this.outLook);
    const { builds = [], passers = [], density = 1 } = map.conf ?? {};
    // Set before the buildings are made, as they are given this layer and may read it.
    this.pictureScale = 1 / density;
    this.traffic.load(
      passers.filter(({ isAbove }) => !isAbove),
      this.pictureScale,
    );
    this.sky.load(
      passers.filter(({ isAbove }) => isAbove),
      this.pictureScale,
    );
    this.buildings = builds.map((record) => new BuildingAvatar(map, record, this));
    for (const building of this.buildings) {
      // Whoever a building lets go is drawn in the open again.
      building.on('CHILD_OUT', this, this.join);
      this.avatars.join(building);
    }
  }

  searchBuilding(buildingId: number): BuildingAvatar | null {
    return this.buildings.find(({ conf }) => conf.id === buildingId) ?? null;
  }

  /** Gives somebody a picture with one of the next frames, unless he has one. */
  inLook(unit: Unit): void {
    // The search comes round again while somebody still waits; without the second check he would
    // be queued twice and get two avatars.
    if (!unit.avatar && !this.coming.includes(unit)) this.coming.push(unit);
  }

  /**
   * Undoes `inLook` at whatever stage it is: somebody still waiting leaves the queue, and somebody
   * with a picture loses it.
   */
  outLook(unit: Unit): void {
    const index = this.coming.indexOf(unit);
    if (index >= 0) this.coming.splice(index, 1);
    const { avatar } = unit;
    if (!(avatar instanceof UnitAvatar)) return;
    if (this.pressed === avatar) this.forgetPress();
    // An avatar is either in the open or in one building, so the search ends with the first that
    // lets him go.
    if (!this.leave(avatar)) for (const building of this.buildings) if (building.leave(avatar)) break;
    avatar.clear();
    unit.avatar = undefined;
  }

  join(avatar: UnitAvatar): void {
    this.avatars.join(avatar);
  }

  /** False if the avatar is not out in the open. */
  leave(avatar: UnitAvatar): boolean {
    return this.avatars.leave(avatar);
  }

  onDraw(elapsed: number): void {
    const { camera, avatars, map } = this;
    if (!map) return;
    // The layer's origin goes to where the camera sees map point 0, 0, so its children can keep
    // their map coordinates.
    this.position.set(camera.getScenePxByCellX(0), camera.getScenePxByCellY(0));
    this.untilSearch -= elapsed;
    if (this.untilSearch <= 0) {
      // Starts afresh instead of carrying the excess over: with frames of 16 ms the look comes
      // every seventh frame, after 112 ms.
      this.untilSearch = SEARCH_EVERY;
      map.forEachUnit(this.look);
    }
    for (let i = 0; i < NEW_PER_FRAME && this.coming.length > 0; i++) this.welcome(this.coming.shift()!);
    // Backwards, because `place` may take the avatar out of this very list; going forwards, the
    // one behind him would be skipped for this frame.
    for (let i = avatars.avatars.length - 1; i >= 0; i--) {
      const avatar = avatars.avatars[i];
      avatar.update(elapsed);
      if (avatar instanceof UnitAvatar) this.place(avatar);
    }
    // After the updates, so that the order fits the positions of this frame.
    avatars.arrange();
    this.traffic.update(elapsed);
    this.sky.update(elapsed);
  }

  onMouseDown(x: number, y: number, time: number): void {
    // People go before boards, and boards before buildings. The search stops at the first that
    // takes the press, so those after it are not told.
    this.pressed =
      this.findPerson((person) => person.onMouseDown(x, y, time)) ??
      this.findBoard((board) => board.onMouseDown(x, y, time)) ??
      this.findBuilding((building) => building.onMouseDown(x, y, time));
  }

  /** Says whether anything is there. What was pressed before is tapped. */
  onMouseUp(x: number, y: number, onBackground: boolean, time: number): boolean {
    const hit =
      (onBackground && this.findPerson((person) => person.onMouseUp(x, y))) ||
      this.findBoard((board) => board.onMouseUp(x, y)) ||
      this.findBuilding((building) => building.onMouseUp(x, y, onBackground) && building.isMouseSelf);
    // A release over another avatar than the pressed one clicks nothing, though the result still
    // says that something is there.
    if (hit && onBackground && hit === this.pressed) hit.onMouseClick(x, y, time);
    this.forgetPress();
    return !!hit;
  }

  forgetPress(): void {
    this.pressed = undefined;
  }

  clear(): void {
    this.forgetPress();
    this.coming.length = 0;
    this.map?.off(CityMap.DEL_UNIT, this, this.outLook);
    // Units can outlive their pictures. One that kept its old avatar would be passed over by
    // `inLook` and stay without a new one.
    this.map?.forEachUnit((unit) => {
      unit.avatar = undefined;
    });
    this.map = undefined;
    // A copy, as `leave` shortens the list while it is walked.
    for (const avatar of [...this.avatars.avatars]) {
      this.avatars.leave(avatar);
      avatar.clear();
    }
    this.buildings = [];
    this.traffic.clear();
    this.sky.clear();
    for (const layer of [this.work, this.stock, this.signs])
      for (const node of layer.removeChildren()) node.destroy();
  }

  private readonly look = (unit: Unit): void => this.inLook(unit);

  private welcome(unit: Unit): void {
    const avatar = createUnitAvatar(unit, this);
    // Nothing is lost for a unit that gets no avatar: the next search puts him in the queue again
    // if he is still on the map.
    if (!avatar) return;
    unit.avatar = avatar;
    avatar.update(0);
    // Joins the open first, as `place` takes him out of there if he turns out to be inside a
    // building.
    this.join(avatar);
    this.place(avatar);
  }

  /** Who enters a building is drawn with it; trees and the like hide people outside. */
  private place(avatar: UnitAvatar): void {
    for (const building of this.buildings) {
      if (!building.isInner(avatar)) continue;
      this.leave(avatar);
      // He may come from under a mask, and would otherwise stay half transparent indoors.
      avatar.alpha = 1;
      building.testInner(avatar);
      return;
    }
    const { x, y } = avatar.pos;
    const masks = this.map?.conf?.amaskareas;
    avatar.alpha = masks?.some((area) => areaContains(area, x, y)) ? MASKED : 1;
  }

  // The front-most first.

  private findPerson(test: (person: UnitAvatar) => boolean): UnitAvatar | undefined {
    const { avatars } = this.avatars;
    for (let i = avatars.length - 1; i >= 0; i--) {
      const avatar = avatars[i];
      if (avatar instanceof UnitAvatar && test(avatar)) return avatar;
    }
    return undefined;
  }

  private findBoard(test: (board: SceneAvatar) => boolean): SceneAvatar | undefined {
    // Buildings are asked from the last in the map's record to the first, whatever their depth.
    for (let i = this.buildings.length - 1; i >= 0; i--) {
      const board = this.buildings[i].specialParts.find(test);
      if (board) return board;
    }
    return undefined;
  }

  private findBuilding(test: (building: BuildingAvatar) => boolean): BuildingAvatar | undefined {
    for (let i = this.buildings.length - 1; i >= 0; i--)
      if (test(this.buildings[i])) return this.buildings[i];
    return undefined;
  }
}
