import { RefAsset } from '../core/assets/RefAsset';
import { Vesion } from '../core/assets/Vesion';
import { DESIGN_HEIGHT, DESIGN_WIDTH } from '../core/design';
import { logd } from '../core/log';
import { ObjectPool } from '../core/ObjectPool';
import { AppConfig } from '../core/platform/AppConfig';
import { StringUtil } from '../core/text/StringUtil';
import {
  clock,
  EngineEvent,
  host,
  loader,
  type PointerInput,
  stage,
  type Touch,
  textures,
  timer,
} from '../engine';
import { WXTool } from '../net/WXTool';
import { PageClass } from '../ui/registry/PageClass';
import { App } from './App';
import { fitScreen, hasNotch } from './screen';

/** Presses and releases that come faster are one. */
const TAP_GAP = 200;
const PINCH_ZOOM = 0.002;
/** Players see the address without it; whoever writes it wants to know how fast the game runs. */
const START_PAGE = 'index.html';

/** Sets the engine up, and gives frames, size and input to the application. */
export class Main {
  private width = 0;
  private height = 0;
  private lastMouseDown = 0;
  private lastMouseUp = 0;
  /** A press has been passed on, and its release not yet. */
  private isPressed = false;
  private _doubleTouch = false;
  private lastDistance = 0;

  async start(...pages: Parameters<typeof PageClass.init>): Promise<void> {
    const { isDebug } = AppConfig;
    if (!isDebug) silenceConsole();
    await stage.start({ parent: document.body, width: DESIGN_WIDTH, height: DESIGN_HEIGHT });
    Vesion.defaultPath = 'common/';
    const list = WXTool.TYPE_SERVER_LISET;
    if (isDebug) AppConfig.adapterUrl = list === 'debug' ? WXTool.ADAPTER_INNER : WXTool.ADAPTER_TEST;
    else AppConfig.adapterUrl = list === 'release' ? WXTool.ADAPTER : WXTool.ADAPTER_TEST;
    AppConfig.onIPhoneX = hasNotch(host);
    loader.parallel = 8;
    // On a slow line the music behind a page would hold up what the page shows.
    loader.canWait = (address) => address.includes('/music/bgm/');
    loader.retries = 2;
    loader.retryDelay = 200;
    loader.frameBudget = 20;
    const level = StringUtil.getParameter(host.address, 'log');
    if (isDebug) {
      AppConfig.log_level = AppConfig.MAX_LOG_LEVEL;
      ObjectPool.mold = ObjectPool.MOLD_DEBUG_STRICT;
    } else if (level) AppConfig.log_level = Number(level);
    if (host.address.includes(START_PAGE)) App.instance.statistics.show();
    logd('game_start');
    AppConfig.sendHttpRequest(AppConfig.adapterUrl, AppConfig.GAME_START, App.instance);
    Vesion.once(Vesion.LOAD_VESION_COMPLETE, this, this.init, pages);
    Vesion.loadVesionFile();
    textures.atlasOf = Vesion.atlasOf;
    stage.run();
  }

  /** The version file has been read, or there is none. */
  init(...pages: Parameters<typeof PageClass.init>): void {
    PageClass.init(...pages);
    App.instance.init();
    timer.frameLoop(1, this, this.onUpdate);
    stage.mouseThrough = true;
    stage
      .listen(EngineEvent.MOUSE_DOWN, this, this.onMouseDown)
      .listen(EngineEvent.MOUSE_UP, this, this.onMouseUp)
      .listen(EngineEvent.MOUSE_WHEEL, this, this.onMouseWheel)
      .listen(EngineEvent.RESIZE, this, this.onResize)
      .listen(EngineEvent.BLUR, this, this.onBlur)
      .listen(EngineEvent.FOCUS, this, this.onFocus);
    if (host.desktop) stage.listen(EngineEvent.KEY_DOWN, this, this.onKeyDown);
    this.onResize();
  }

  onUpdate(): void {
    const { delta } = clock;
    if (delta <= 0) return;
    App.instance.onUpdate(delta);
    ObjectPool.update(delta);
    RefAsset.update(delta);
  }

  onMouseDown(event: PointerInput): void {
    if (event.touches.length === 2) {
      logd('双击');
      this._doubleTouch = true;
      this.lastDistance = distanceOf(event.touches);
      App.instance.mainScene?.doubleTouch(event.stageX, event.stageY);
      stage.listen(EngineEvent.MOUSE_MOVE, this, this.onMouseMove);
      stage.listen(EngineEvent.MOUSE_OUT, this, this.onMouseUp);
      return;
    }
    if (clock.now - this.lastMouseDown <= TAP_GAP) return;
    this.lastMouseDown = clock.now;
    this.isPressed = true;
    App.instance.onMouseDown(event);
  }

  /** Two fingers zoom the city. */
  onMouseMove({ touches }: PointerInput): void {
    const distance = distanceOf(touches);
    App.instance.zoomBy(PINCH_ZOOM * (distance - this.lastDistance));
    this.lastDistance = distance;
    this.onResize();
  }

  onMouseUp(event: PointerInput): void {
    if (this._doubleTouch) {
      // A finger has only left one thing for another.
      if (event.touches.length === 2) return;
      this._doubleTouch = false;
      stage.unlisten(EngineEvent.MOUSE_MOVE, this, this.onMouseMove);
      stage.unlisten(EngineEvent.MOUSE_OUT, this, this.onMouseUp);
      return;
    }
    // Without its release the city would follow a finger that is gone.
    if (!this.isPressed && clock.now - this.lastMouseUp <= TAP_GAP) return;
    this.lastMouseUp = clock.now;
    this.isPressed = false;
    App.instance.onMouseUp(event);
  }

  onMouseWheel(event: PointerInput): void {
    App.instance.onMouseWheel(event);
  }

  onKeyDown(event: KeyboardEvent): void {
    App.instance.onKeyDown(event);
  }

  onBlur(): void {
    App.instance.isBlur = true;
  }

  onFocus(): void {
    App.instance.isBlur = false;
  }

  onResize(): void {
    this.checkClientSize();
    const { clientWidth, clientHeight, clientScale } = fitScreen(stage.width, stage.height);
    stage.resolution = clientScale;
    App.instance.onResize(clientWidth, clientHeight, clientScale);
  }

  /** Takes the size of the window, unless the keyboard of a phone covers a part of it. */
  private checkClientSize(): void {
    const { width, height, pixelRatio, desktop, writing } = host;
    if (!desktop && writing && width === this.width && height < this.height) return;
    this.width = width;
    this.height = height;
    stage.setSize(width * pixelRatio, height * pixelRatio);
  }
}

function distanceOf(touches: readonly Touch[]): number {
  if (touches.length !== 2) return 0;
  const [a, b] = touches;
  return Math.hypot(a.stageX - b.stageX, a.stageY - b.stageY);
}

/** A released game says nothing. */
function silenceConsole(): void {
  for (const name of ['log', 'warn', 'error', 'debug', 'trace'] as const) console[name] = () => {};
}
