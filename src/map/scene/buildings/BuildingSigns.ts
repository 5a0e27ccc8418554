/*
 * Keeps the pictures around a building in step with its state. `update` compares what the building
 * reports with what was last shown and redraws where the two differ, while the sway and the
 * plane's animation move on with the elapsed time. Lock, tip and countdown hang in the signs
 * layer; cars, plane and tree share one box in the stock layer, which is hidden as a whole while
 * the building is closed. Pictures for that box and the countdown are made on first need and then
 * reused. The lock follows `isLocked` alone, and `clear` has to be the last call, since it
 * destroys the nodes that `update` works on.
 */
import { Box, Image, Label, textures } from '../../../engine';
import { Sync } from '../../../net/Sync';
import { TemplateStore } from '../../../templates/TemplateStore';
import { BuildingId } from '../../../ui/registry/BuildingId';
import { TipType } from '../../buildings/buildingRules';
import type { CompanyBuilding } from '../../buildings/CompanyBuilding';
import type { BuildRecord } from '../../config/mapRecords';
import { AssetFrameAnimation } from '../frames/AssetFrameAnimation';
import type { SceneLayers } from '../SceneLayers';

const LOCK = 'maps/part/build_jsz.png';
const TREE_LOCK = 'maps/part/build_wjs.png';
/**
 * Width and height on the map, set by hand because the lock does not take `pictureScale` as the
 * tip does.
 */
const lockSize = [142, 87] as const;
const treeLockSize = [115, 145] as const;

/**
 * Negative is up, as y grows downwards: with the middle of the building at y 500 such a tip hangs
 * at 420, while the 80 of TEND puts it at 580.
 */
const ABOVE = -80;
/** The icon of each tip, and how far from the middle of the building it hangs. */
const tipIcons: Record<number, readonly [icon: string, offset: number]> = {
  [TipType.UPGRADE]: ['build_bx6', ABOVE],
  [TipType.EXTEND]: ['build_bx5', ABOVE],
  [TipType.PLANT]: ['build_djbz', ABOVE],
  [TipType.PICK]: ['build_djcz', ABOVE],
  [TipType.TEND]: ['build_djjs', 80],
  [TipType.RECORD]: ['build_bx3', ABOVE],
  [TipType.AWARD]: ['build_bx4', ABOVE],
  [TipType.COMPOSE]: ['build_bx7', ABOVE],
  [TipType.OTHER]: ['build_bx2', ABOVE],
  [TipType.PUBLISH]: ['build_bx8', ABOVE],
  [TipType.PUBLISH_OVERSEAS]: ['build_bx9', ABOVE],
  [TipType.BRAND]: ['build_bx10', ABOVE],
  [TipType.AUCTION]: ['build_bx11', ABOVE],
  [TipType.TRIP]: ['build_bx12', ABOVE],
  [TipType.TOUR]: ['build_bx13', ABOVE],
  [TipType.DISPATCH]: ['tu_djpq', -30],
};
const PLANE_AWARD = 'tu_djlq';

/** Where things stand, seen from the building. */
const carPlaces = [
  [-293, -255],
  [-128, -336],
  [-131, 79],
  [-302, 167],
] as const;
const planePlace = [-110, -146] as const;
const treePlace = [-144, -185] as const;
const timerPlace = { back: [-72, 57], text: [15, 100] } as const;

/** A tip sways gently, so that it is seen. */
const SWAY = { height: 5, ms: 420 };

/** What an office shows beyond its rooms: the lock or the tip above it, its cars, plane and tree. */
export class BuildingSigns {
  private readonly middleX: number;
  private readonly middleY: number;
  private readonly lock: Image;
  private readonly tip: Image;
  private readonly stock: Box;
  private readonly cars: Image[] = [];
  private readonly plane = new AssetFrameAnimation();
  private planePicture: Image | undefined;
  private tree: Image | undefined;
  private clock: Label | undefined;
  private time = 0;
  // What is shown now.
  private tipType = -1;
  /**
   * Compared by identity, so the cars are laid out again when the building hands over another
   * array, not when a number changes within the same one.
   */
  private carInfo: readonly number[] = [];
  private planeIndex = 0;
  private treeState = '';
  /**
   * Seconds last written to the clock; 0 as long as there is no clock.
   */
  private pickTime = 0;

  constructor(
    private readonly building: CompanyBuilding,
    { x, y, center_x, center_y }: BuildRecord,
    private readonly layers: SceneLayers,
  ) {
    this.middleX = x + center_x;
    this.middleY = y + center_y;
    this.lock = layers.signs.addChild(new Image());
    this.tip = layers.signs.addChild(new Image());
    this.stock = layers.stock.addChild(new Box());
    this.stock.position.set(x, y);
    this.lock.texture =
      textures.get(building.id === BuildingId.BUILD_TREE ? TREE_LOCK : LOCK) ?? this.lock.texture;
    const [width, height] = building.id === BuildingId.BUILD_TREE ? treeLockSize : lockSize;
    this.lock.setSize(width, height);
    center(this.lock, this.middleX, this.middleY);
    this.lock.visible = false;
    this.tip.scale.set(layers.pictureScale);
  }

  /**
   * Nothing in `update` touches the lock, so it stays hidden until this is set.
   */
  set isLocked(isLocked: boolean) {
    if (this.lock.visible !== isLocked) this.lock.visible = isLocked;
  }

  update(elapsed: number): void {
    const { building, tip, stock } = this;
    const { isOpen, car_info, planeIndex, treeState, remainPickTime } = building;
    if (stock.visible !== isOpen) stock.visible = isOpen;
    // A closed building is not asked for its tip; 0 stands in for the type.
    const type = isOpen ? building.getTipsType() : 0;
    if (type !== this.tipType) this.showTip(type);
    // This follows `showTip`, because the sway reads the offset of the type recorded there.
    if (tip.visible) this.sway(elapsed);
    // Cars, plane and tree are hidden with their box by now, so they keep their last state and
    // catch up at the first update after the opening.
    if (!isOpen) return;
    if (building.id === BuildingId.BUILD_PARKING && car_info !== this.carInfo) this.park(car_info);
    if (building.id === BuildingId.BUILD_PLANE) this.updatePlane(planeIndex, elapsed);
    if (treeState !== this.treeState) this.plant(treeState);
    if (type === TipType.PICK && remainPickTime !== this.pickTime) this.showTime(remainPickTime);
  }

  clear(): void {
    this.plane.clear();
    for (const node of [this.lock, this.tip, this.stock]) node.destroy();
    // The clock's board hangs beside the tip and below none of the three nodes above, so it has to
    // be destroyed on its own.
    this.clock?.parent?.destroy();
  }

  private showTip(type: number): void {
    this.tipType = type;
    const { tip, building } = this;
    // A type without an entry leaves both values undefined, and the tip is hidden below.
    const [icon, offset] = tipIcons[type] ?? [];
    // The plane's award has its own icon but keeps the offset of AWARD.
    const isPlaneAward = type === TipType.AWARD && building.id === BuildingId.BUILD_PLANE;
    const texture = icon && textures.get(`maps/part/${isPlaneAward ? PLANE_AWARD : icon}.png`);
    // The new texture is set before `center` is called, since the pivot is taken from the size of
    // the picture. The offset is known whenever there is a texture, as both come from the same
    // entry.
    tip.visible = !!texture;
    if (texture) {
      tip.texture = texture;
      center(tip, this.middleX, this.middleY + offset!);
    }
    // Hides the clock and sets `pickTime` back to 0, so that a later PICK with the same time left
    // still counts as a change and shows the clock again.
    if (type !== TipType.PICK && this.clock) this.showTime(0);
  }

  private sway(elapsed: number): void {
    // Time runs on only while a tip is visible, and a new tip takes over the phase of the one
    // before.
    this.time += elapsed;
    // The sine swings between -1 and 1, so the tip stays within 5 units of its resting height.
    // After 660 ms, 660 / 420 is about 1.57 and the tip is at its lowest; a full sway takes about
    // 2640 ms.
    this.tip.y =
      this.middleY + (tipIcons[this.tipType]?.[1] ?? 0) + SWAY.height * Math.sin(this.time / SWAY.ms);
  }

  /** More cars than places stay out of sight. */
  private park(cars: readonly number[]): void {
    this.carInfo = cars;
    for (const [i, [x, y]] of carPlaces.entries()) {
      // An id that is missing or 0, or one without a template, gives no photo; the image of that
      // place is kept for a later car.
      const photo = cars[i] ? TemplateStore.getCarTempById(cars[i])?.photo : undefined;
      this.cars[i] ??= this.stock.addChild(new Image());
      this.cars[i].position.set(x, y);
      this.cars[i].scale.set(this.layers.pictureScale);
      this.cars[i].skin = photo ? `maps/map_item/${photo}.png` : '';
    }
  }

  private updatePlane(index: number, elapsed: number): void {
    const { plane } = this;
    if (index !== this.planeIndex) {
      this.planeIndex = index;
      // `load` clears as well, but an index of 0 loads nothing, and then this call is what takes
      // away the old pictures and their atlas.
      plane.clear();
      const folder = `maps/map_item/anim_plane${index}`;
      // Index 2 loads the atlas of `anim_plane2` and then takes 10000.png, 10001.png and so on, up
      // to the first that is missing.
      if (index > 0) plane.load(`${folder}/{0}.png`, [`custom_atlas/${folder}.atlas`], 10000);
      plane.loop = true;
      // The atlas may still be loading; the animation remembers that it plays and starts once the
      // pictures are there.
      plane.play();
      this.planePicture ??= this.stock.addChild(new Image());
      this.planePicture.position.set(...planePlace);
    }
    plane.update(elapsed);
    const { planePicture } = this;
    // There is no picture until the index has first changed from 0.
    if (!planePicture) return;
    // Without a frame, as while the atlas loads, the picture is hidden, so the last frame of an
    // earlier plane does not stay on view.
    planePicture.visible = !!plane.texture;
    if (plane.texture && plane.texture !== planePicture.texture) planePicture.texture = plane.texture;
  }

  private plant(treeState: string): void {
    this.treeState = treeState;
    this.tree ??= this.stock.addChild(new Image());
    this.tree.position.set(...treePlace);
    this.tree.scale.set(this.layers.pictureScale);
    this.tree.skin = treeState && `maps/map_item/${treeState}.png`;
  }

  /** How long the fruit can be picked. */
  private showTime(seconds: number): void {
    this.pickTime = seconds;
    if (!this.clock) {
      // The board goes into the tip's layer but takes the position of the stock box, so the
      // offsets in `timerPlace` count from the building's corner and not from its middle.
      const board = this.tip.parent!.addChild(new Box());
      const { x, y } = this.stock;
      board.position.set(x, y);
      board.addChild(new Image('maps/part/build_djcz2.png')).position.set(...timerPlace.back);
      this.clock = board.addChild(new Label());
      Object.assign(this.clock, { fontSize: 24, color: '#ffffff', stroke: 3, strokeColor: '#000000' });
      this.clock.position.set(...timerPlace.text);
    }
    // At 0 the board is hidden and kept for the next time.
    this.clock.parent!.visible = seconds > 0;
    this.clock.text = Sync.getTimeShortStr2(seconds);
  }
}

/**
 * Puts the middle of an image on a point. The image needs its texture or size beforehand, because
 * the pivot is worked out once, from the width and height it has now.
 */
function center(image: Image, x: number, y: number): void {
  image.pivot.set(image.width / 2, image.height / 2);
  image.position.set(x, y);
}
