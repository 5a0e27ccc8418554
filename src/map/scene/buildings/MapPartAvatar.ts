import { Texture } from 'pixi.js';
import { app } from '../../../core/app';
import { ClientData } from '../../../core/platform/ClientData';
import { Image, textures, timer, tween } from '../../../engine';
import { host } from '../../../engine/platform/host';
import { TemplateStore } from '../../../templates/TemplateStore';
import { BuildingId } from '../../../ui/registry/BuildingId';
import type { CompanyBuilding } from '../../buildings/CompanyBuilding';
import { CityMap } from '../../CityMap';
import { countSortScore } from '../../camera/depth';
import { ask } from '../../company';
import type { MapPart } from '../../config/mapRecords';
import type { TiledGrid } from '../../path/TiledGrid';
import { PassingEffect } from '../frames/PassingEffect';
import { SceneAvatar } from '../SceneAvatar';
import type { SceneLayers } from '../SceneLayers';

export const PartType = { STILL: 1, ANIMATED: 2, DOOR: 3, NOTICE_BOARD: 4 } as const;

/** A part of this state comes only with the opening of its building. */
const SET_UP = 2;

const DROP_HEIGHT = 100;
const DROP_MS = 600;
/** Parts do not all fall at once. */
const LONGEST_WAIT = 200;
const STAR_LIGHT = 'maps/part/anim_star/build_xx{0}.png';
const STAR_ATLAS = 'custom_atlas/maps/part/anim_star.atlas';

/** One picture of a building: a wall, a desk, a notice board. */
export class MapPartAvatar extends SceneAvatar {
  readonly node = new Image();
  private restY = 0;

  constructor(
    protected readonly building: CompanyBuilding | undefined,
    readonly data: MapPart,
    protected readonly layers: SceneLayers,
    grid: TiledGrid | undefined,
  ) {
    super();
    const { x, y, scaleX, scaleY, flip_h } = data;
    this.pos.x = x;
    this.pos.y = y;
    this.sortScore = countSortScore(x, y, grid);
    this.node.scale.set((flip_h ? -1 : 1) * (scaleX || 1), scaleY || 1);
    this.updateAvatar();
  }

  get visible(): boolean {
    return this.node.visible;
  }
  set visible(isVisible: boolean) {
    this.node.visible = isVisible;
  }

  /** Whether it is missing while the building is closed. */
  get isSetUp(): boolean {
    return this.data.state === SET_UP;
  }

  update(_elapsed: number): void {}

  /** Shows what stands here now: furniture looks as the player has placed it. */
  updateAvatar(): void {
    const { skin, showID } = this.data;
    this.changeTexture(showID === 0 ? skin : this.furnitureSkin(this.furnitureLevel()));
  }

  /** Shows furniture of a level, 0 for none, which falls into its place. */
  showLevel(level: number): void {
    this.changeTexture(this.furnitureSkin(level), true);
  }

  changeTexture(skin: string, drop = false): void {
    this.draw(textures.get(skin));
    if (drop) this.dropSoon();
  }

  /** The building opens: what was missing until now falls into its place. */
  unLock(): void {
    if (this.isSetUp) this.dropSoon();
  }

  override hitTest(x: number, y: number): boolean {
    if (!this.mouseEnabled || !this.visible) return false;
    const { node } = this;
    return (
      Math.abs(x - node.x) <= (node.width * Math.abs(node.scaleX)) / 2 &&
      Math.abs(y - node.y) <= (node.height * node.scaleY) / 2
    );
  }

  override __onMouseClick(): void {
    if (this.data.type === PartType.NOTICE_BOARD)
      app.mapManager.event(CityMap.CLICK_BUILDING_PART, this.data.type);
  }

  override clear(): void {
    timer.clearAll(this);
    tween.clearAll(this.node);
    super.clear();
  }

  /** The middle of the picture lies where its pivot puts it; scale and mirror leave it there. */
  protected draw(texture: Texture | undefined): void {
    const { node, data } = this;
    if ((texture ?? Texture.EMPTY) === node.texture) return;
    node.texture = texture ?? Texture.EMPTY;
    if (!texture) return;
    const { width, height } = texture;
    const pivotX = data.pivotx ?? 0;
    this.restY = data.y + height / 2 - (data.pivoty ?? 0);
    node.pivot.set(width / 2, height / 2);
    node.position.set(data.x + width / 2 - (data.flip_h ? (data.width ?? 0) - pivotX : pivotX), this.restY);
  }

  private dropSoon(): void {
    this.visible = false;
    timer.once(host.random() * LONGEST_WAIT, this, this.fall);
  }

  private fall(): void {
    const { node, layers } = this;
    this.visible = true;
    if (node.width === 0) return;
    tween.clearAll(node);
    node.y = this.restY - DROP_HEIGHT;
    tween.to(node, { y: this.restY }, DROP_MS, 'bounceOut');
    const light = layers.signs.addChild(new PassingEffect(STAR_LIGHT, STAR_ATLAS, 1 + host.random()));
    light.position.set(node.x, this.restY);
    light.blendMode = 'add';
  }

  private furnitureSkin(level: number): string {
    return level > 0 ? this.data.skin.replace(/.\.png$/, `${level}.png`) : '';
  }

  /** The look of the furniture that stands in this slot, 0 for none. */
  private furnitureLevel(): number {
    const { building } = this;
    if (building?.id === BuildingId.BUILD_ZHENGJIAO)
      return app.clientDataRemoteMgr.getIntFieldData(ClientData.CLIENTDATA_ZJH_STATE) + 1;
    if (building?.id === BuildingId.BUILD_RENSHI) return ask(() => app.qiyeMgr.sceneLv, 1) - 1;
    const furniture = building?.furnituresDic[this.data.showID];
    return furniture ? (TemplateStore.getZhuangxiuTempById(furniture)?.lv ?? 0) : 0;
  }
}
