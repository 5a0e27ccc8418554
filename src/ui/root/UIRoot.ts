import { app } from '../../core/app';
import { AppConfig } from '../../core/platform/AppConfig';
import { canDebug } from '../../core/settings';
import { EngineEvent, type Node } from '../../engine';
import type { MessageRecord } from '../../net/protocol/codec';
import type { PageOf } from '../registry/PageClass';
import { PageId } from '../registry/PageId';
import { PageState, UIEvent } from '../registry/UIEvent';
import type { OperationResults } from '../results/OperationResults';
import { AlertQueue } from './AlertQueue';
import type { Building } from './BuildingClicks';
import { LineHistory } from './console/LineHistory';
import { OperatorConsole } from './console/OperatorConsole';
import { GeneralLayer } from './GeneralLayer';
import { HudLayer } from './HudLayer';
import { listenToCity } from './listenToCity';
import { openRecharge } from './openPage';
import type { PageLayer } from './PageLayer';
import { showSources } from './shortages';
import { TapEffects } from './TapEffects';
import { TopLayer } from './TopLayer';
import { TopUnderLayer } from './TopUnderLayer';
import { ViewBase } from './ViewBase';

/** What a page takes when it opens. One that takes nothing cannot be opened this way. */
type DataOf<Id extends number> =
  PageOf<Id> extends { setData(...data: infer Data): unknown } ? Data : number extends Id ? any[] : [never];

declare module '../../core/app' {
  interface AppServices {
    /** Opens a page on the general layer and gives it its data. */
    open<Id extends number>(pageId: Id, ...data: DataOf<Id>): PageOf<Id> | undefined;
    /** Holds all pages. There is none before the game has its configuration. */
    uiRoot: UIRoot;
  }
}

/** The player as he presents himself when he founds his company. */
export interface UserInfo {
  nickName?: string;
  avatarUrl?: string;
  rahmen?: string;
  gender?: number;
  city?: string;
  province?: string;
  country?: string;
}

/** Pages of the login, which cover whatever lies below their layer. */
const covers = [PageId.LOADING, PageId.LOGINC, PageId.LOGIN_PAGE, PageId.LOGIN_SERVER_LIST];

/** Holds every page of the game, on four layers, and what all of them use. */
export class UIRoot extends ViewBase {
  /** The session key has been given: the game server may be entered. */
  static readonly SESSION = 'SESSION';
  /** The player's province has become known. */
  static readonly PROVINCE = 'province';
  static readonly UPDATE_ZX_RED = 'UPDATE_ZX_RED';

  static readonly KEYCODE_ESC = 27;
  static readonly KEYCODE_ENTER = 13;
  static readonly KEYCODE_UP = 38;
  static readonly KEYCODE_DOWN = 40;
  static readonly KEYCODE_LEFT = 37;
  static readonly KEYCODE_RIGHT = 39;
  private static readonly KEYCODE_F4 = 115;

  readonly HUD = this.addChild(new HudLayer());
  readonly general = this.addChild(new GeneralLayer());
  readonly topUnder = this.addChild(new TopUnderLayer());
  private readonly topLayer = this.addChild(new TopLayer());

  /** Whether the player looks at his company: only then is the city drawn again when pages close. */
  is_scene = true;
  /** No key does anything while this is set. */
  isPauseKey = false;
  userInfo: UserInfo = {};

  private readonly generalAlerts = new AlertQueue(this.general);
  private readonly topAlerts = new AlertQueue(this.topLayer);
  private readonly taps = new TapEffects(this.topLayer);
  private readonly history = new LineHistory();
  private leaveCity = listenToCity(this);
  private console: OperatorConsole | undefined;

  constructor() {
    super();
    // The city map lies below.
    this.mouseThrough = true;
    this.listen(UIEvent.PAGE_OPEN_CLOSE, this, this.onPageOpenClose);
    this.listen(EngineEvent.CLICK, this.taps, this.taps.show);
  }

  // @ts-expect-error Any other node has its distance from the top here.
  override get top(): TopLayer {
    return this.topLayer;
  }

  /** The city and the award show are there now: the root hears of them. */
  enterCity(): void {
    this.leaveCity();
    this.leaveCity = listenToCity(this);
  }

  // Progress and alerts.

  /**
   * Shows the loading page. A progress that moves already goes on as it is, unless `force` puts this one in its place.
   */
  showLoadProgress(
    text: string,
    value = -1,
    step = 0,
    max = -1,
    onOpened?: (() => void) | null,
    force = false,
  ): void {
    const held = this.top.getPage(PageId.LOADING);
    if (held?.view) held.setProgress(text, value, step, max, force);
    else {
      this.top.open(PageId.LOADING, (page) => {
        page.setProgress(text, value, step, max, force);
        onOpened?.();
      });
    }
  }

  closeLoadProgress(): void {
    this.top.close(PageId.LOADING);
  }

  /** Tells the player something; one alert comes after the other. */
  alert(
    text: string,
    onConfirm?: (() => void) | null,
    label?: string,
    prevView?: Node | null,
    showClose = true,
    onClosed?: (() => void) | null,
  ): void {
    const queue = this.isCovered ? this.topAlerts : this.generalAlerts;
    queue.show({ text, confirm: onConfirm, label, prevView, isClosable: showClose, closed: onClosed });
  }

  /** The same above everything else. An urgent one comes before those that wait. */
  alertOnTop(
    text: string,
    onConfirm?: (() => void) | null,
    label?: string,
    showClose = true,
    onClosed?: (() => void) | null,
    isUrgent = false,
  ): void {
    this.topAlerts.show(
      { text, confirm: onConfirm, label, isClosable: showClose, closed: onClosed },
      isUrgent,
    );
  }

  alertTwo(
    text: string,
    label0: string,
    action0: (() => void) | null | undefined,
    label1: string,
    action1?: (() => void) | null,
    prevView?: Node | null,
  ): void {
    this.general.open(
      PageId.TWO_BUTTON_ALERT,
      (page) => page.setInfo(text, label0, action0, label1, action1),
      null,
      prevView,
    );
  }

  alertRecharge(text: string): void {
    this.alert(text, () => openRecharge(), '前往充值');
  }

  /** Tells what it takes to open something. */
  alertOpen(
    vip: number,
    jiequ = 0,
    monthCard = 0,
    onOpened?: (() => void) | null,
    onClosed?: (() => void) | null,
  ): void {
    this.general.open(
      PageId.TIPS_OPEN_LIMIT_PAGE,
      (page) => {
        page.setData(vip, jiequ, monthCard);
        onOpened?.();
      },
      onClosed,
    );
  }

  /** Leads the player to where he gets more of what he lacks. */
  gotoRechage(item: number, needed = 0): void {
    showSources(item, needed);
  }

  // What is built on top of the UI.

  onOptHandler(opcode: number, result: MessageRecord<'operation_failed'>): void {
    app.operationResults.onOptHandler(opcode, result);
  }

  clearItem(...values: Parameters<OperationResults['clearItem']>): void {
    app.operationResults.clearItem(...values);
  }

  /** Celebrates a new company level. With `goesOn` more may follow, as after a recording. */
  checkJieQu(goesOn = true): void {
    app.operationResults.checkJieQu(goesOn);
  }

  onBuildingClick(building: Building | null | undefined, x: number, y: number): void {
    app.buildingClicks.onBuildingClick(building, x, y);
  }

  /** The player has left the company for another area, or moves the city. */
  closeHudEnter(): void {}

  // Keys and written lines.

  onKeyDown({ keyCode, target }: KeyboardEvent): void {
    if (this.isPauseKey || !canDebug || !AppConfig.isDebug) return;
    // In any other field Enter ends what is written there.
    const isWriting = target !== document.body && !this.console?.focus;
    if (keyCode === UIRoot.KEYCODE_F4) this.visible = !this.visible;
    else if (keyCode === UIRoot.KEYCODE_ENTER && !isWriting) {
      this.console ??= new OperatorConsole(this);
      this.console.turn();
    }
  }

  saveChatSendRecord(line: string): void {
    this.history.add(line);
  }

  getChatRecord(up: boolean): string {
    return this.history.read(up);
  }

  // Life.

  update(elapsed: number): void {
    if (elapsed > 0) this.topUnder.checkQueue(this.isCovered ? this.top : this.topUnder);
  }

  /** Whether the login hides all layers but the top one. */
  private get isCovered(): boolean {
    return covers.some((page) => this.top.isOpened(page));
  }

  /** Closes everything, as when the player leaves the game. Nothing opens meanwhile, however pages are chained. */
  closeAllPages(): void {
    this.generalAlerts.clear();
    this.topAlerts.clear();
    const layers = [this.HUD, this.general, this.topUnder, this.top];
    for (const layer of layers) layer.isShut = true;
    for (const layer of layers) layer.shut();
    for (const layer of layers) layer.isShut = false;
  }

  override onReconnect(): void {
    for (const layer of [this.top, this.general, this.HUD]) layer.onReconnect();
  }

  override resize(width: number, height: number): void {
    super.resize(width, height);
    for (const layer of [this.top, this.general, this.HUD, this.topUnder]) layer.resize(width, height);
  }

  override dispose(): void {
    this.closeAllPages();
    this.leaveCity();
    this.taps.destroy();
    super.dispose();
    this.destroy();
  }

  /** Shows the city and the main screen again once no page covers them any more. */
  private onPageOpenClose(layer: PageLayer, pageId: number, state: number): void {
    if (layer !== this.general || state !== PageState.CLOSED) return;
    if (pageId !== PageId.SINGER_BATTLE) this.fire(UIEvent.GENERAL_PAGE_OPEN_CLOSE);
    const bottom = this.general.getBottomKey();
    if (bottom && !bottom.isTweenOpen) return;
    if (this.is_scene && app.mainScene) app.mainScene.visible = true;
    this.HUD.visible = true;
  }
}
