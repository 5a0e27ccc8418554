import { DESIGN_HEIGHT, DESIGN_WIDTH } from '../core/design';
import { loge } from '../core/log';
import { AppConfig } from '../core/platform/AppConfig';
import { EventDispatcher } from '../engine/events/EventDispatcher';
import type { PointerInput } from '../engine/events/PointerInput';
import { host } from '../engine/platform/host';
import type { MainScene } from '../map/scene/MainScene';
import { WXTool } from '../net/WXTool';
import type { ObjectManager } from '../objects/sync/ObjectManager';
import { TemplateStore } from '../templates/TemplateStore';
import type { UIRoot } from '../ui/root/UIRoot';
import { FrameStatistics } from './FrameStatistics';
import type { LetterboxBorder } from './LetterboxBorder';
import { LoginInfo } from './login/LoginInfo';
import type { Manager, ManagerName } from './managers';

declare module '../core/app' {
  interface AppServices {
    /** Events of the whole game. */
    readonly dispatcher: EventDispatcher;
    readonly statistics: FrameStatistics;
    /** The screen in the units that pages are designed in, and device pixels per unit. */
    readonly clientWidth: number;
    readonly clientHeight: number;
    readonly clientScale: number;
    /** What a screen shows above and below the 1280 units that pages are designed for. */
    top_offsetY: number;
    bottom_offsetY: number;
    /** 1: the player looks at his own company. */
    readonly playerMode: number;
    /** How near the city is seen: the zoom that is wanted, which the current one follows. */
    sceneScale: number;
    sceneCurScale: number;
    /** While set, nobody changes the wanted zoom. */
    lockScene: boolean;
  }
}

/** Makes managers by name. */
export type Makers = Partial<Record<ManagerName, () => object>>;

const DEFAULT_ZOOM = 1.5;
/** A zoom this near to the wanted one has arrived. */
const ARRIVED = 0.002;

/** The managers that have something to do in every frame, before and after the pages. */
const beforePages = ['sync', 'redPoint'] as const;
const afterPages = ['mapManager', 'gameMgr', 'faxingMgr', 'activityMgr'] as const;

/** What the whole game reaches through `app`: every manager, the login, the size of the screen and the zoom. */
export class AppBase {
  /** An event of the dispatcher for the loading page. Values: a text and percents. */
  static readonly LOGIN_INFO = 'login_info';
  /** Design units at the top of the screen that a notch covers. */
  static readonly IPHONEX_TOP = 58;
  static readonly IPHONEX_BOTTOM = 0;

  readonly dispatcher = new EventDispatcher();
  readonly wxTool = new WXTool();
  readonly loginInfo = new LoginInfo();
  readonly templateStore = TemplateStore;
  readonly statistics = new FrameStatistics();
  readonly playerMode = 1;
  lockScene = false;
  clientWidth = DESIGN_WIDTH;
  clientHeight = DESIGN_HEIGHT;
  clientScale = 1;
  top_offsetY = 0;
  bottom_offsetY = 0;
  uiRoot: UIRoot | undefined;

  protected _isBlur = false;
  protected _blackBorder: LetterboxBorder | undefined;
  protected readonly _scenes: MainScene[] = [];
  private readonly held = new Map<ManagerName, Manager>();
  private _sceneScale = DEFAULT_ZOOM;
  private _sceneCurScale = 0;
  private _minSceneScale: number | undefined;
  private _maxSceneScale: number | undefined;

  constructor(private makers: Makers) {
    this.useManagers(makers);
  }

  /** Makes managers like this from now on. Those that have been made stay. */
  useManagers(makers: Makers): void {
    this.makers = makers;
    for (const name of Object.keys(makers) as ManagerName[]) {
      Object.defineProperty(this, name, {
        configurable: true,
        get: () => this.manager(name),
        set: (manager: Manager) => this.held.set(name, manager),
      });
    }
  }

  /** The manager of a name, made when it is first needed; undefined while the code of the game is on its way. */
  protected manager(name: ManagerName): Manager | undefined {
    const held = this.held.get(name);
    if (held) return held;
    const manager = this.makers[name]?.() as Manager | undefined;
    if (manager) this.held.set(name, manager);
    return manager;
  }

  get mainScene(): MainScene | undefined {
    return this._scenes[0];
  }

  get isSelf(): boolean {
    return this.playerMode === 1;
  }

  get isBlur(): boolean {
    return this._isBlur;
  }
  set isBlur(value: boolean) {
    this._isBlur = value;
  }

  // Zoom.

  get sceneScale(): number {
    return this._sceneScale;
  }
  set sceneScale(zoom: number) {
    if (this.lockScene) return;
    const { _minSceneScale: min = 0, _maxSceneScale: max = Number.POSITIVE_INFINITY } = this;
    this._sceneScale = Math.min(Math.max(zoom || DEFAULT_ZOOM, min), max);
  }

  set minSceneScale(zoom: number) {
    this._minSceneScale = zoom || 1;
  }
  set maxSceneScale(zoom: number) {
    this._maxSceneScale = zoom || 3;
  }

  /** 0 takes the wanted zoom with the next frame. */
  get sceneCurScale(): number {
    return this._sceneCurScale;
  }
  set sceneCurScale(zoom: number) {
    this._sceneCurScale = zoom;
  }

  /** Takes a zoom at once. */
  setSceneScale(zoom: number): void {
    this.sceneResize(zoom);
    this._sceneCurScale = 0;
    this.sceneScale = zoom;
  }

  /** The player zooms, by wheel or with two fingers. On a page these move the page. */
  zoomBy(change: number): void {
    const { uiRoot } = this;
    if (!uiRoot?.general.isHavePage && !uiRoot?.topUnder.isCovering) this.sceneScale += change;
  }

  // Frames, size and input, all from `Main`.

  onUpdate(elapsed: number): void {
    this._isBlur = host.background;
    for (const name of beforePages) this.held.get(name)?.update?.(elapsed);
    this.uiRoot?.update(elapsed);
    for (const name of afterPages) this.held.get(name)?.update?.(elapsed);
    (this.held.get('objectMgr') as ObjectManager | undefined)?.mainPlayerData?.checkStarMessage(elapsed);
    for (const scene of this._scenes) {
      this.followZoom();
      scene.update(elapsed);
    }
  }

  onResize(width: number, height: number, scale: number): void {
    this.clientWidth = width;
    this.clientHeight = height;
    this.clientScale = scale;
    const fit = Math.min(width / DESIGN_WIDTH, height / DESIGN_HEIGHT);
    const margin = Math.max((height - DESIGN_HEIGHT * fit) / 2, 0);
    const hasNotch = AppConfig.onIPhoneX && margin > 0;
    this.top_offsetY = margin - (hasNotch ? AppBase.IPHONEX_TOP : 0);
    this.bottom_offsetY = margin - (hasNotch ? AppBase.IPHONEX_BOTTOM : 0);
    for (const view of [this.uiRoot, this._blackBorder]) {
      view?.scaleBoth(scale);
      view?.resize(width, height);
    }
    if (this._sceneCurScale === this._sceneScale) this.sceneResize(this._sceneScale);
    this._sceneCurScale = 0;
  }

  sceneResize(zoom: number): void {
    const fit = Math.min(this.clientWidth / DESIGN_WIDTH, this.clientHeight / DESIGN_HEIGHT);
    for (const scene of this._scenes) {
      scene.scaleBoth(this.clientScale * zoom);
      scene.resize(this.clientWidth, this.clientHeight, fit, zoom);
    }
  }

  onMouseDown(event: PointerInput): void {
    this.mainScene?.onMouseDown(event);
  }

  onMouseUp(event: PointerInput): void {
    this.mainScene?.onMouseUp(event);
  }

  onMouseWheel({ delta }: PointerInput): void {
    this.zoomBy(delta / 10);
    this.uiRoot?.closeHudEnter();
  }

  onKeyDown(event: KeyboardEvent): void {
    this.uiRoot?.onKeyDown(event);
  }

  /** Ends every manager; whoever is needed again is made anew. The network stays. */
  disposeAllData(): void {
    for (const name of Object.keys(this.makers) as ManagerName[]) {
      if (name === 'network') continue;
      try {
        this.held.get(name)?.dispose?.();
      } catch (error) {
        // The next player must not meet what the other managers still hold.
        loge('cannot end', name, error);
      }
      this.held.delete(name);
    }
    this.loginInfo.clear();
  }

  private followZoom(): void {
    const { _sceneScale: wanted, _sceneCurScale: current } = this;
    if (current === wanted) return;
    const rest = wanted - current;
    this._sceneCurScale = current <= 0 || Math.abs(rest) < ARRIVED ? wanted : current + rest / 10;
    this.sceneResize(this._sceneCurScale);
  }
}
