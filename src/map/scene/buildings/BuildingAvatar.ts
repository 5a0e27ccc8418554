/*
 * Draws one building record of the map and looks after the people inside. The constructor makes
 * the parts and sorts them into three boxes: one below, a middle where parts and people are
 * arranged by depth, and one above. Each frame follows the open state of the office, moves parts
 * and people, and then arranges the middle; whoever has walked out is let go and announced with
 * CHILD_OUT. A tap may go to the people first, then to the building, whose click glides the shared
 * camera focus here. Unlocking and refurnishing both wait behind a cloud of dust.
 */
import { app } from '../../../core/app';
import { sounds } from '../../../core/assets/sounds';
import { Box, EngineEvent, timer, tween } from '../../../engine';
import { BuildingId } from '../../../ui/registry/BuildingId';
import { freeInput } from '../../../ui/root/input';
import type { CompanyBuilding } from '../../buildings/CompanyBuilding';
import { CityMap } from '../../CityMap';
import { areaContains } from '../../camera/areaContains';
import { countSortScore } from '../../camera/depth';
import type { BuildRecord } from '../../config/mapRecords';
import type { Vec2 } from '../../path/Vec2';
import { DepthLayer } from '../DepthLayer';
import { PassingEffect } from '../frames/PassingEffect';
import type { UnitAvatar } from '../people/UnitAvatar';
import { SceneAvatar } from '../SceneAvatar';
import type { SceneLayers } from '../SceneLayers';
import { BuildingSigns } from './BuildingSigns';
import { createMapPart } from './createMapPart';
import { type MapPartAvatar, PartType } from './MapPartAvatar';

/** Records of this type show a building of the company; others are only parts. */
const OFFICE = 2;

const DUST = 'maps/part/anim_build/build_js{0}.png';
const DUST_ATLAS = 'custom_atlas/maps/part/anim_build.atlas';
const DUST_SCALE = 2;
/** Twelve pictures in a second; so long before the end things fall into place. */
const DUST_MS = 1000;
const DROP_BEFORE_END = 500;

/** The camera is there already if it is this near. */
const NEAR = 0.5;
const TAP_GLIDE = 400;
const GLIDE = 800;

/** A building of the map with its parts, and with the people inside. */
export class BuildingAvatar extends SceneAvatar {
  readonly node = new Box();
  /** Furniture slots and the parts that show them. */
  readonly furnitures = new Map<number, MapPartAvatar[]>();
  /** Notice boards, which a tap opens. */
  readonly specialParts: MapPartAvatar[] = [];
  /**
   * Undefined for records that are only parts: these never lock, have no signs and refuse taps.
   */
  readonly buildingObj: CompanyBuilding | undefined;
  /** Whether the last release was on the building itself, and on nobody inside. */
  isMouseSelf = false;

  private readonly parts: MapPartAvatar[];
  private readonly bottom = this.node.addChild(new Box());
  private readonly middle = this.node.addChild(new DepthLayer());
  private readonly top = this.node.addChild(new Box());
  private readonly people: UnitAvatar[] = [];
  private readonly signs: BuildingSigns | undefined;
  private locked = false;

  constructor(
    map: CityMap,
    readonly conf: BuildRecord,
    private readonly layers: SceneLayers,
  ) {
    super();
    const { x, y, hitarea, type, id } = conf;
    const grid = map.conf?.tiled;
    this.pos.x = x;
    this.pos.y = y;
    this.sortScore = countSortScore(x, y, grid);
    this.hitArea = hitarea;
    this.mouseEnabled = hitarea.length > 0;
    this.buildingObj = type === OFFICE ? map.getBuilding(id) : undefined;
    // Has to be known before the parts are fitted, since fit hides set-up parts of a locked
    // office. It also keeps the first update from raising dust over an office that was open from
    // the start.
    this.locked = !!this.buildingObj && !this.buildingObj.isOpen;
    if (this.buildingObj) this.signs = new BuildingSigns(this.buildingObj, conf, layers);
    this.parts = conf.parts.map((data) => createMapPart(this.buildingObj, data, layers, grid));
    for (const part of this.parts) this.fit(part);
    // Layer 2 lies below and layers 3 to 5 above; parts of layer 1 have already joined the middle
    // in fit.
    this.stack(this.bottom, [2]);
    this.stack(this.top, [3, 4, 5]);
    this.middle.arrange();
    app.clientDataRemoteMgr.on(EngineEvent.CHANGE, this, this.updateParts);
  }

  /** A closed office shows a lock; when it opens, its furniture falls into place. */
  get isLock(): boolean {
    return this.locked;
  }
  /**
   * Update sets this in every frame for an office, so an unchanged value has to return early. Only
   * opening raises dust; locking again just changes the state that the signs are given.
   */
  set isLock(isLock: boolean) {
    if (isLock === this.locked) return;
    this.locked = isLock;
    if (!isLock) this.raiseDust(this.unLock);
  }

  update(elapsed: number): void {
    const { buildingObj, signs, middle } = this;
    if (buildingObj) this.isLock = !buildingObj.isOpen;
    for (const part of this.parts) part.update(elapsed);
    this.updatePeople(elapsed);
    // Comes after the people have moved, so that their order among the furniture fits the places
    // they have in this frame.
    middle.arrange();
    if (!signs) return;
    signs.isLocked = this.locked;
    signs.update(elapsed);
  }

  /** Takes in whoever stands inside. */
  testInner(avatar: UnitAvatar): boolean {
    if (!this.isInner(avatar)) return false;
    this.people.push(avatar);
    this.middle.join(avatar);
    return true;
  }

  isInner({ pos }: UnitAvatar): boolean {
    return areaContains(this.conf.innerarea, pos.x, pos.y);
  }

  testInDoorarea({ pos }: UnitAvatar): boolean {
    return areaContains(this.conf.doorarea, pos.x, pos.y);
  }

  /** False if the avatar is not inside. */
  leave(avatar: UnitAvatar): boolean {
    const index = this.people.indexOf(avatar);
    if (index < 0) return false;
    this.people.splice(index, 1);
    return this.middle.leave(avatar);
  }

  override onMouseUp(x: number, y: number, onBackground = false): boolean {
    this.isMouseSelf = true;
    if (!this.buildingObj) return false;
    // People are asked only if the release was on the bare map. If one of them takes it, the
    // building is not clicked as well.
    if (onBackground && this.tapPeople(x, y)) {
      this.isMouseSelf = false;
      return true;
    }
    return super.onMouseUp(x, y);
  }

  /** Opens what stands behind an office, and brings it to the middle. */
  override __onMouseClick(): void {
    const { buildingObj, middleX, middleY } = this;
    if (!buildingObj) return;
    // While the player has no record, BUILD_LUYIN is the one office that answers. Others show the
    // tip, free the input and leave the camera where it is.
    if (app.player.GetTotalRecord() <= 0 && buildingObj.id !== BuildingId.BUILD_LUYIN) {
      app.showTip('请先录制一张唱片~');
      freeInput();
      return;
    }
    this.glide(TAP_GLIDE);
    app.mapManager.event(CityMap.CLICK_BUILDING, [buildingObj, middleX, middleY]);
  }

  /** Brings the building to the middle of the view. */
  cameraMove(): void {
    this.glide(GLIDE);
  }
  focusRightNow(dx = 0, dy = 0): void {
    const { focusPos } = this.layers.camera;
    if (!focusPos) return;
    // A glide still running would go on moving the point after the jump. The point is then changed
    // in place, because the scene and the camera hold this same object.
    tween.clearAll(focusPos);
    Object.assign(focusPos, this.targetAt(dx, dy));
  }

  /** Shows furniture in a slot at once, before the server has answered; level 0 empties it. */
  changeFurnitures(slot: number, level: number): void {
    for (const part of this.furnitures.get(slot) ?? []) part.showLevel(level);
  }

  /** Furnishes the whole building anew. */
  changeAllFurnitures(level: number): void {
    this.raiseDust(this.refurnish, [level]);
  }

  override clear(): void {
    app.clientDataRemoteMgr.off(EngineEvent.CHANGE, this, this.updateParts);
    // Dust may still be in the air: without this, the delayed unLock or refurnish would run on
    // parts that are already cleared.
    timer.clearAll(this);
    this.signs?.clear();
    for (const avatar of [...this.people, ...this.parts]) avatar.clear();
    super.clear();
  }

  private get middleX(): number {
    return this.pos.x + this.conf.center_x;
  }
  private get middleY(): number {
    return this.pos.y + this.conf.center_y;
  }

  private fit(part: MapPartAvatar): void {
    const { type, layer, showID } = part.data;
    if (this.locked && part.isSetUp) part.visible = false;
    if (type === PartType.NOTICE_BOARD) {
      part.mouseEnabled = true;
      this.specialParts.push(part);
    }
    // Several parts may show one slot, and changeFurnitures reaches them all. A part without a
    // showID belongs to no slot.
    if (showID) this.furnitures.set(showID, [...(this.furnitures.get(showID) ?? []), part]);
    if (layer === 1) this.middle.join(part);
  }

  /** The highest `sort` lies lowest. */
  private stack(box: Box, layers: readonly number[]): void {
    // The filter gives a new array, so sorting does not disturb the order of this.parts. A part
    // with sort 9 is added before one with sort 3 and is drawn under it.
    const parts = this.parts.filter(({ data }) => layers.includes(data.layer));
    for (const { node } of parts.sort((a, b) => b.data.sort - a.data.sort)) box.addChild(node);
  }

  private updatePeople(elapsed: number): void {
    const { people, buildingObj } = this;
    const hasDoor = this.conf.doorarea.length > 0;
    // Runs backwards because leave takes avatars out of this very list. If index 1 of four goes,
    // the last two move down, but both have had their turn, so nobody is skipped.
    for (let i = people.length - 1; i >= 0; i--) {
      const avatar = people[i];
      avatar.update(elapsed);
      if (!this.isInner(avatar)) {
        this.leave(avatar);
        // Sent after leave, so that a listener can place the avatar elsewhere while this building
        // no longer holds it.
        this.event('CHILD_OUT', avatar);
      } else if (hasDoor && this.testInDoorarea(avatar)) buildingObj?.OpenDoor();
    }
  }

  private tapPeople(x: number, y: number): boolean {
    const { avatars } = this.middle;
    // The middle holds furniture as well as people, so anything not in the people list is passed
    // over. The walk starts at the end: of two people who overlap, the later one in the order gets
    // the tap.
    for (let i = avatars.length - 1; i >= 0; i--)
      if (this.people.includes(avatars[i] as UnitAvatar) && avatars[i].onMouseUp(x, y)) return true;
    return false;
  }

  private updateParts(): void {
    for (const part of this.parts) part.updateAvatar();
  }

  private raiseDust(then: (level: number) => void, args: readonly unknown[] = []): void {
    const dust = this.layers.signs.addChild(new PassingEffect(DUST, DUST_ATLAS));
    dust.scaleBoth(DUST_SCALE);
    dust.position.set(this.middleX, this.middleY);
    app.soundMgr.playSound(sounds.SOUND_8);
    // The change comes 1000 - 500 = 500 ms after the dust starts. The timer is bound to this
    // avatar, which lets clear cancel it.
    timer.once(DUST_MS - DROP_BEFORE_END, this, then, args);
  }

  private unLock(): void {
    for (const part of this.parts) part.unLock();
  }

  private refurnish(level: number): void {
    for (const slot of this.furnitures.keys()) this.changeFurnitures(slot, level);
  }

  private targetAt(dx = 0, dy = 0): Vec2 {
    return this.layers.camera.targetFor(this.middleX + dx, this.middleY + dy);
  }

  private glide(ms: number): void {
    const { focusPos } = this.layers.camera;
    const target = this.targetAt();
    if (!focusPos) return;
    // Both axes have to be near: 0.3 and 0.4 away starts no glide, 0.3 and 0.6 does. A glide
    // already under way is replaced, so two never pull at the same point.
    if (Math.abs(focusPos.x - target.x) <= NEAR && Math.abs(focusPos.y - target.y) <= NEAR) return;
    tween.clearAll(focusPos);
    tween.to(focusPos, { x: target.x, y: target.y }, ms, 'circularOut');
  }
}
