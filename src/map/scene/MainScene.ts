import { app } from '../../core/app';
import { AssetGroupLoader } from '../../core/assets/AssetGroupLoader';
import { DESIGN_HEIGHT, DESIGN_WIDTH } from '../../core/design';
import { Box, Handler, Image, type PointerInput, stage, touches, tween } from '../../engine';
import { UIEvent } from '../../ui/registry/UIEvent';
import { freeInput } from '../../ui/root/input';
import { CityMap } from '../CityMap';
import { CameraDrag } from '../camera/CameraDrag';
import { SceneCamera } from '../camera/SceneCamera';
import type { MapConf } from '../config/mapRecords';
import { Vec2 } from '../path/Vec2';
import { AvatarLayer } from './AvatarLayer';
import { SceneEffectLayer } from './SceneEffectLayer';

declare module '../../core/app' {
  interface AppServices {
    /** The company map behind all pages. There is none before the game has its configuration. */
    mainScene: MainScene;
    /** Limits of the zoom. */
    minSceneScale: number;
    maxSceneScale: number;
    /** Takes a zoom at once. */
    setSceneScale(zoom: number): void;
  }
}

/** What every map shows. */
const sceneAtlases = ['part', 'build_item', 'map_item'].map((name) => `custom_atlas/maps/${name}.atlas`);

/**
 * The company map of the player: its ground, everything and everybody on it, and effects at places of it. The player
 * drags it, and taps what stands there.
 */
export class MainScene extends Box {
  static readonly MAP_LOAD_COMPLETE = CityMap.MAP_LOAD_COMPLETE;
  static readonly RES_LOAD = 'RES_LOAD';
  static readonly RES_LOAD_COMPLETE = 'RES_LOAD_COMPLETE';
  static readonly MAP_RES_LOAD = 'MAP_RES_LOAD';
  static readonly MAP_RES_LOAD_COMPLETE = 'MAP_RES_LOAD_COMPLETE';

  readonly camera = new SceneCamera();
  /** What the camera looks at: whoever moves this point moves the camera. */
  readonly cameraFocus = new Vec2();
  readonly sceneFontSize = 24;
  selfScale = 1;
  /** The pictures that all maps share, and those of the current map, are there. */
  resLoaded = false;
  mapResLoaded = false;
  /** The ground of a map is on its way. */
  isGroundLoading = false;

  private readonly background = this.addChild(new Image());
  readonly avatarLayer = this.addChild(new AvatarLayer(this.camera));
  readonly uiEffectsLayer = this.addChild(new SceneEffectLayer(this.camera));
  private readonly drag = new CameraDrag(this.camera);
  private readonly sceneAssets = new AssetGroupLoader();
  private readonly mapAssets = new AssetGroupLoader();
  private readonly company = app.gameMgr;
  private shownMap: CityMap | undefined;
  private screenHeight = DESIGN_HEIGHT;

  constructor() {
    super();
    this.camera.focusPos = this.cameraFocus;
    this.background.mouseEnabled = true;
    this.company.on(CityMap.MAP_BUILD_COMPLETE, this, this.showMap);
  }

  /** Loads what every map shows. On a slow network the login comes first. */
  load(): void {
    if (this.resLoaded) return;
    this.fire(MainScene.RES_LOAD);
    this.sceneAssets.load(sceneAtlases, Handler.create(this, this.onSceneAssets, null, true));
  }

  override scaleBoth(scale: number): void {
    super.scaleBoth(scale * this.selfScale);
  }

  /** The size of the screen in design units, how much of it the design fills, and how near the map is seen. */
  resize(clientWidth: number, clientHeight: number, fitScale: number, zoom: number): void {
    const { clientScale, top_offsetY = 0, bottom_offsetY = 0 } = app;
    const above = (clientHeight - DESIGN_HEIGHT * fitScale) / 2;
    this.camera.setSize(DESIGN_WIDTH / zoom, DESIGN_HEIGHT / zoom, bottom_offsetY / zoom);
    const margin = Math.max(above, top_offsetY);
    this.camera.marginTop = margin / zoom;
    const screenHeight = margin + DESIGN_HEIGHT + bottom_offsetY;
    if (screenHeight !== this.screenHeight) {
      this.screenHeight = screenHeight;
      this.limitZoom();
    }
    this.position.set(((clientWidth - DESIGN_WIDTH * fitScale) / 2) * clientScale, above * clientScale);
  }

  /** A frame, with the milliseconds since the last one. */
  update(elapsed: number): void {
    if (!this.resLoaded || !this.mapResLoaded || !this.visible) return;
    const { camera, cameraFocus, drag } = this;
    // A release may have gone elsewhere: the map does not stick to a pointer that touches nothing.
    if (touches.length === 0) drag.stop();
    if (drag.isActive) {
      tween.clearAll(cameraFocus);
      drag.move(stage.mouseX, stage.mouseY, this.scaleX);
    }
    camera.update();
    this.background.position.set(camera.getScenePxByCellX(0), camera.getScenePxByCellY(0));
    this.avatarLayer.onDraw(elapsed);
    this.uiEffectsLayer.update();
  }

  /** A finger comes down. Says whether it is on the map, and not on a page. */
  onMouseDown({ target, stageX, stageY, time }: PointerInput): boolean {
    if (target !== this.background || !this.visible) return false;
    app.uiRoot?.closeHudEnter();
    this.drag.press(stageX, stageY);
    this.avatarLayer.onMouseDown(this.mapX(stageX), this.mapY(stageY), time);
    this.fire(UIEvent.SCENR_CLICK);
    return true;
  }

  /** The finger leaves: a tap, unless it has dragged the map. */
  onMouseUp({ target, stageX, stageY, time }: PointerInput): void {
    if (!this.drag.release() || !this.visible) return;
    this.avatarLayer.onMouseUp(this.mapX(stageX), this.mapY(stageY), target === this.background, time);
  }

  /** A second finger has come: the map stays where it is, and nothing counts as tapped. */
  doubleTouch(_x?: number, _y?: number): void {
    this.drag.stop();
    this.avatarLayer.forgetPress();
  }

  /** Taps a building for the player. */
  onMouseUpManual(buildingId: number): void {
    const building = this.avatarLayer.searchBuilding(buildingId);
    if (building) building.__onMouseClick();
    else freeInput();
  }

  /** Glides to a building. */
  moveToBuilding(buildingId: number): void {
    this.avatarLayer.searchBuilding(buildingId)?.cameraMove();
  }

  /** Takes the map away, until the next one is built. */
  clear(): void {
    this.mapResLoaded = false;
    this.shownMap = undefined;
    this.drag.stop();
    tween.clearAll(this.cameraFocus);
    this.avatarLayer.clear();
    this.uiEffectsLayer.clear();
    this.background.skin = '';
    this.mapAssets.clear();
  }

  private showMap(map: CityMap): void {
    const { conf } = map;
    if (!conf) return;
    this.clear();
    this.limitZoom(conf, conf.initScale);
    this.isGroundLoading = true;
    this.fire(MainScene.MAP_RES_LOAD);
    const files = [`scene/${conf.skin}`, ...conf.assets];
    this.mapAssets.load(files, Handler.create(this, this.onMapAssets, [map, conf], true));
  }

  private onMapAssets(map: CityMap, conf: MapConf): void {
    this.isGroundLoading = false;
    const { background, camera, cameraFocus } = this;
    const { width, height, skin, scene_pivotX, scene_pivotY } = conf;
    background.skin = `scene/${skin}`;
    background.setSize(width, height);
    camera.setMapSize(width, height);
    if (scene_pivotX && scene_pivotY) Object.assign(cameraFocus, { x: scene_pivotX, y: scene_pivotY });
    this.fire(MainScene.MAP_LOAD_COMPLETE);
    this.shownMap = map;
    this.showAvatars();
  }

  private onSceneAssets(): void {
    this.resLoaded = true;
    this.fire(MainScene.RES_LOAD_COMPLETE);
    this.showAvatars();
  }

  /** Parts take their pictures as they are made: both groups of files have to be there. */
  private showAvatars(): void {
    if (!this.resLoaded || !this.shownMap) return;
    this.avatarLayer.load(this.shownMap);
    this.mapResLoaded = true;
    this.fire(MainScene.MAP_RES_LOAD_COMPLETE);
  }

  /** A map sets its own limits, whoever holds the zoom now; and a tall screen never shows more than there is. */
  private limitZoom(conf = this.shownMap?.conf, zoom = app.sceneScale): void {
    if (!conf) return;
    const { lockScene } = app;
    app.lockScene = false;
    app.minSceneScale = Math.max(conf.minScale, this.screenHeight / conf.height);
    app.maxSceneScale = conf.maxScale;
    app.sceneScale = zoom;
    app.lockScene = lockScene;
  }

  /** The place of the map under a point of the stage. */
  private mapX(stageX: number): number {
    return this.camera.getCellXByScene((stageX - this.x) / this.scaleX);
  }
  private mapY(stageY: number): number {
    return this.camera.getCellYByScene((stageY - this.y) / this.scaleY);
  }

  dispose(): void {
    this.company.off(CityMap.MAP_BUILD_COMPLETE, this, this.showMap);
    this.clear();
    this.sceneAssets.clear();
    this.destroy();
  }
}
