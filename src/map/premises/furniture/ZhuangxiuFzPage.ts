import type { PointData } from 'pixi.js';
import { app } from '../../../core/app';
import { ClientData } from '../../../core/platform/ClientData';
import { clock, EngineEvent, Handler, Image, type Node, stage, timer, tween } from '../../../engine';
import { PlayerData } from '../../../objects/player/PlayerData';
import type { Row } from '../../../templates/rows';
import { TemplateStore } from '../../../templates/TemplateStore';
import { PageBase } from '../../../ui/page/PageBase';
import { ButtonTween } from '../../../ui/page/tools/ButtonTween';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { UIColor } from '../../../ui/registry/UIColor';
import { areaContains } from '../../camera/areaContains';
import type { Polygon } from '../../config/mapRecords';
import { GameMgr } from '../../GameMgr';
import type { BuildingAvatar } from '../../scene/buildings/BuildingAvatar';
import type { FurniturePlaceCell as Cell } from './FurniturePlaceCell';
import { FurniturePlaceCell } from './FurniturePlaceCell';
import { allFurniture, isOwned, isPlaced, pictureOf } from './furnitureRules';

const TABS = 5;
/** Milliseconds that furniture is held before it can be carried. */
const HOLD_TIME = 200;
const LIFT_MS = 250;
const MASK_DELAY = 100;
const INFO_Y = 150;
const cellDelay = (index: number) => 100 + 50 * index;
/** A slot is named so far above the floor, over what stands there. */
const TAG_RISE = 60;

/** How the camera looks at a department: so far beside its middle, and how near. */
const views: Readonly<Record<number, readonly [dx: number, dy: number, zoom: number]>> = {
  [PlayerData.BM_TYPE_LYP]: [0, 150, 0.9],
  [PlayerData.BM_TYPE_GGB]: [0, 100, 1],
  [PlayerData.BM_TYPE_FXB]: [0, 100, 1.2],
  [PlayerData.BM_TYPE_TGB]: [0, 100, 1],
};
/** The first studio is larger than those of later premises. */
const firstStudio = [-30, 100, 0.7] as const;
const otherView = [0, 0, 1] as const;

/** The player carries his furniture into the building itself, which stays bright while all around is dark. */
export class ZhuangxiuFzPage extends PageBase {
  override readonly viewName = 'ZhuangXiu_ZXUI';
  /** The dark layer is a still picture: what it is made of must be there before. */
  protected override _asset = [`${AssetPath.atlas_ui}zhuangxiu.atlas`, `${AssetPath.atlas_ui}tongyong.atlas`];
  protected override _isTweenOpen = false;
  protected override _isModal = false;

  private department = 0;
  private firstTab = 0;
  /** Counted from 1. */
  private place = -1;
  private owned: readonly Row<'tb_zhuangxiu'>[] = [];
  private building: BuildingAvatar | null = null;
  /** The outline of the building in the layer that furniture is carried in. */
  private dropArea: Polygon = [];

  private readonly carried = new Image();
  private held:
    | { cell: Cell; furniture: Row<'tb_zhuangxiu'>; since: number; scrolled: number; isCarried: boolean }
    | undefined;

  /** A type of department, and the place there that is furnished first, counted from 0. */
  setData(department: number, tab = 0): void {
    this.department = department;
    this.firstTab = tab;
    this.owned = allFurniture().filter(
      (furniture) => furniture.build_type === department && isOwned(furniture),
    );
    const building = app.gameMgr.getBuildingByType(department);
    this.building = building ? app.mainScene.avatarLayer.searchBuilding(building.id) : null;
  }

  protected override onOpen(): void {
    const { view, scope, carried: picture } = this;
    this.nameSlots();
    picture.anchorX = 0.5;
    picture.anchorY = 0.5;
    picture.visible = false;
    view.box_drag.addChild(picture);
    view.list.itemRender = FurniturePlaceCell;
    view.tab_type.selectHandler = Handler.create(this, this.choose);
    if (view.tab_type.selectedIndex === this.firstTab) this.choose(this.firstTab);
    else view.tab_type.selectedIndex = this.firstTab;
    timer.frameLoop(1, this, this.carry);
    this.forcusBuilding();
    app.lockScene = true;
    scope.listen(stage, EngineEvent.MOUSE_UP, this.release);
    scope.listen(app.gameMgr, GameMgr.DOWN_FURNITURE, this.press);
    scope.listen(app.gameMgr, GameMgr.FURNITURE_CHANGED, this.showStrip);
    scope.add(() => {
      app.lockScene = false;
      tween.clearAll(picture);
    });
  }

  override layout(): void {
    super.layout();
    if (this.view) this.view.box_info.y = INFO_Y + app.bottom_offsetY;
  }

  private nameSlots(): void {
    const { view } = this;
    for (let i = 0; i < TABS; i++) view.tab_type[`item${i}`].visible = false;
    for (const { type, place, name } of TemplateStore.data.tb_zhuangxiu_label ?? []) {
      if (type !== this.department) continue;
      const item = view.tab_type[`item${place}`];
      item.visible = true;
      item.label = name;
      view[`label_name${place + 1}`].text = name;
    }
  }

  private forcusBuilding(): void {
    const { building, department } = this;
    if (!building) return;
    const isFirstStudio = department === PlayerData.BM_TYPE_LYP && app.mapManager.curMap?.id === 0;
    const [dx, dy, zoom] = isFirstStudio ? firstStudio : (views[department] ?? otherView);
    building.focusRightNow(dx, dy);
    app.setSceneScale(zoom);
    timer.once(MASK_DELAY, this, this.updateMask);
  }

  /** Cuts the building out of the dark and names the chosen place in it. */
  private updateMask(): void {
    const { view, building } = this;
    if (!building) return;
    const { sprite_out, box_drag, box_mask } = view;
    this.dropArea = this.outlineIn(box_drag);
    sprite_out.graphics.clear();
    sprite_out.graphics.drawPolygon(this.outlineIn(sprite_out), UIColor.COLOR_BLACK);
    // A still picture, which is only drawn anew when asked.
    if (box_mask.cacheAs === 'bitmap') box_mask.refreshCache();
    else box_mask.cacheAs = 'bitmap';
    this.nameChosenPlace();
  }

  /** Places lie so close together that only one name has room. */
  private nameChosenPlace(): void {
    const { view } = this;
    for (let place = 1; place <= TABS; place++) {
      const tag = view[`image_name${place}`];
      const part = this.building?.furnitures.get(place)?.[0];
      tag.visible = place === this.place && this.dropArea.length > 0 && !!part;
      if (!tag.visible) continue;
      const { x, y } = fromMap({ x: part!.pos.x, y: part!.pos.y - TAG_RISE }, tag.parent as Node);
      tag.position.set(x - tag.width / 2, y - tag.height);
    }
  }

  private outlineIn(node: Node): number[] {
    const { hitarea } = this.building!.conf;
    const outline: number[] = [];
    for (let i = 0; i < hitarea.length; i += 2) {
      const { x, y } = fromMap({ x: hitarea[i], y: hitarea[i + 1] }, node);
      outline.push(x, y);
    }
    return outline;
  }

  private choose(tab: number): void {
    this.place = tab + 1;
    ButtonTween.BtnTween(this.view.tab_type[`item${tab}`]);
    this.nameChosenPlace();
    this.showStrip();
    for (const [i, cell] of (this.view.list.cells as readonly Cell[]).entries()) cell.popIn(cellDelay(i));
    this.showHint();
  }

  private showStrip(): void {
    this.view.list.array = this.owned.filter(({ pos }) => pos === this.place);
  }

  /** Shows once, and never again, how furniture is carried. */
  private showHint(): void {
    const { view } = this;
    const { clientDataRemoteMgr } = app;
    this.hideHint();
    if (clientDataRemoteMgr.getCommonBit(ClientData.GUID_ZHUANGXIU)) return;
    const free = (view.list.array as readonly Row<'tb_zhuangxiu'>[]).map(isPlaced).lastIndexOf(false);
    if (free >= 0) {
      this.addGuideEffect(`list,${free}`);
      view.box_guid.visible = true;
      view.image_jiantou.angle = free > 0 ? -25 : 0;
    }
    clientDataRemoteMgr.setCommonBit(ClientData.GUID_ZHUANGXIU);
  }

  private hideHint(): void {
    this.clearGuideEffect();
    this.view.box_guid.visible = false;
  }

  private press(cell: Cell): void {
    const { scrollValue: scrolled } = this.view.list;
    if (cell.info) this.held = { cell, furniture: cell.info, since: clock.now, scrolled, isCarried: false };
  }

  /** Each frame: fills the disc, then lets the furniture follow the finger. */
  private carry(): void {
    const { held, carried: picture } = this;
    if (!held) return;
    const time = clock.now - held.since;
    // Whoever moves the strip looks for something else.
    if (!held.isCarried && this.view.list.scrollValue !== held.scrolled) {
      this.held = undefined;
      held.cell.clearJD();
      return;
    }
    if (time < HOLD_TIME) {
      held.cell.updateJD(time / HOLD_TIME);
      return;
    }
    picture.position.copyFrom(this.finger);
    if (held.isCarried) return;
    held.isCarried = true;
    held.cell.clearJD();
    this.view.list.stopScroll();
    picture.skin = pictureOf(held.furniture);
    picture.visible = true;
    picture.scaleBoth(0);
    tween.clearAll(picture);
    tween.to(picture, { scaleX: 1, scaleY: 1 }, LIFT_MS, 'backOut');
    this.hideHint();
  }

  private get finger(): PointData {
    return this.view.box_drag.globalToLocal({ x: stage.mouseX, y: stage.mouseY });
  }

  /** Whatever is carried is set down: in the building it stays. */
  private release(): void {
    const { held, carried: picture, dropArea } = this;
    if (!held) return;
    this.held = undefined;
    held.cell.clearJD();
    picture.visible = false;
    if (!held.isCarried || !areaContains(dropArea, picture.x, picture.y)) return;
    const { id, pos, lv } = held.furniture;
    this.building?.changeFurnitures(pos, lv);
    app.network.call_build_furniture_placement(id);
  }
}

/** A place of the map in the coordinates of a node of the page. */
function fromMap({ x, y }: PointData, node: Node): PointData {
  const { mainScene } = app;
  const { camera } = mainScene;
  const seen = { x: camera.getScenePxByCellX(x), y: camera.getScenePxByCellY(y) };
  return node.globalToLocal(mainScene.localToGlobal(seen));
}
