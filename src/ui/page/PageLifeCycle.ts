import { app } from '../../core/app';
import { AssetGroupLoader } from '../../core/assets/AssetGroupLoader';
import { SoundMgr } from '../../core/assets/SoundMgr';
import { logd, loge } from '../../core/log';
import { AppConfig } from '../../core/platform/AppConfig';
import { EngineEvent, Handler, Image, type Node, timer, type View, type ViewOf } from '../../engine';
import { PageId } from '../registry/PageId';
import type { PageLayer } from '../root/PageLayer';
import { ViewBase } from '../root/ViewBase';
import { createPageView } from './createPageView';
import { PageLook, type PageView } from './PageLook';
import { Scope } from './Scope';
import { fitSheet } from './tools/fitSheet';
import { PageLoadingOverlay } from './tools/PageLoadingOverlay';

type Callback = (page: any) => void;

/** Their pictures change all the time: there is nothing to keep of them. */
const uncached: readonly number[] = [
  PageId.HUD_PAGE,
  PageId.HUODONGDATING,
  PageId.MUSIC_DETAILS1,
  PageId.MUSIC_DETAILS2,
];

/** How often a page looks whether its background has come. */
const BLANK = 50;

/** Pages that fill the screen and yet show the city behind them. */
const transparent: readonly number[] = [
  PageId.MUSIC_GC,
  PageId.NPC_TALK_PAGE,
  PageId.NEWS_NOTICE_PAGE,
  PageId.GET_RECORD_PAGE,
  PageId.ACTIVITY_YK_PAGE,
  PageId.ZHUANGXIU_FZ,
];

/**
 * The life of a page, which only goes forward: it loads its files, makes its view, opens, and closes for good.
 * Subclasses fill the hooks `init`, `onOpen`, `onClose` and `onClosed`; `open` and `close` stay as they are.
 */
export class PageLifeCycle extends ViewBase {
  /** The scene that the page shows, as "SheZhiUI"; it gives `view` its type. */
  readonly viewName: string = '';

  /** Files that must be there before the view is made: its atlases. */
  protected _asset: readonly string[] = [];
  /** A popup pops in. Any other page fills the screen: its top and bottom slide in, and the city is not drawn. */
  protected _isTweenOpen = true;
  /** Whether what lies below is darkened and takes no taps. */
  protected _isModal = true;
  protected _blackSpriteAlpha = 0.8;
  /** Whether a tap beside the view closes the page. */
  protected _isClick_black = false;
  protected _isPlayOCSound = true;
  /** Whether the page is covered while it loads for long. */
  protected _isShowLoad = true;
  /** Whether taps on empty parts of the view go to what lies below. */
  protected _mouseThrough = true;
  /** Whether the page can be closed while it loads. Others open first. */
  protected _isCloseLoading = false;

  /** What ends with the page: everything it hears from outside, its timers, its tweens. */
  protected readonly scope: Scope<this> = new Scope(this);
  /** The ID that the page was opened with. */
  protected _key = -1;
  /** The view from which the page was opened. */
  protected _prev_View: Node | undefined;

  private phase: 'new' | 'loading' | 'opening' | 'open' | 'closing' | 'closed' = 'new';
  private closesSoon = false;
  private pageView: PageView | undefined;
  private readonly look = new PageLook(this);
  private loadingOverlay: PageLoadingOverlay | undefined;
  private readonly assets = new AssetGroupLoader();
  private slot: unknown;

  constructor(
    private readonly _onOpenFunc?: Callback | null,
    private readonly _onCloseFunc?: Callback | null,
  ) {
    super();
  }

  // Hooks.

  /** The view has just been made, but not laid out. */
  protected init(): void {}
  /** The page is open, and whoever opened it has given it its data. */
  protected onOpen(): void {}
  /** The page begins to close; its view is still whole. */
  protected onClose(): void {}
  /** The page is gone, and everybody has been told. */
  protected onClosed(): void {}
  /** For pages whose view is not made from a scene. */
  protected createView(): View | undefined {
    return this.viewName ? createPageView(this.viewName) : undefined;
  }

  /** Loads what must be there before the view is made. */
  protected load(done: () => void): void {
    this.assets.load(this._asset, Handler.create(null, done, null, true));
  }

  /** Undefined until the page has loaded, and once it has closed. */
  get view(): ViewOf<this['viewName']> {
    return this.pageView as ViewOf<this['viewName']>;
  }

  /** True from the moment that the page is opened, also while it loads. */
  get isOpened(): boolean {
    return this.phase !== 'new' && this.phase !== 'closed';
  }

  get isTweenOpen(): boolean {
    return this._isTweenOpen;
  }

  get isModal(): boolean {
    return this._isModal;
  }
  set isModal(value: boolean) {
    this._isModal = value;
    this.darken();
  }

  set blackSpriteAlpha(value: number) {
    this._blackSpriteAlpha = value;
    this.darken();
  }

  setMouseThrough(value: boolean): void {
    this._mouseThrough = value;
    if (this.pageView) this.pageView.mouseThrough = value;
  }

  /** Anything that the opener wants to keep here. */
  override get dataSource(): any {
    return this.slot;
  }
  override set dataSource(data: any) {
    this.slot = data;
  }

  /** Called by the layer, once. With all files loaded the page is open when this returns. */
  open(pageId: number, prevView?: Node): void {
    if (this.phase !== 'new') return;
    this.phase = 'loading';
    this._key = pageId;
    this._prev_View = prevView;
    this.darken();
    this.look.layout(undefined);
    this.look.black.listen(EngineEvent.CLICK, this, this.onBlackClick);
    timer.callLater(this, this.coverLoading);
    logd('Page open:', pageId);
    if (this._isPlayOCSound) app.soundMgr.playSound(SoundMgr.SOUND_1);
    this.load(() => this.onLoaded());
  }

  /** The player taps the close button. Pages may first step back from a detail, or ask; to close stays possible. */
  protected onCloseTap(): void {
    this.close();
  }

  /** Closes an open page. One that just opens closes before it is drawn. */
  close(): void {
    if (this.phase === 'opening') this.closesSoon = true;
    else if (this.phase === 'open' || (this.phase === 'loading' && this._isCloseLoading)) this.finish();
  }

  /** Closes the page whatever it is doing: the player leaves the game. */
  end(): void {
    if (this.phase === 'loading') this.finish();
    else this.close();
  }

  /** Fits the view into the screen, at first and whenever the screen changes. */
  layout(): void {
    this.look.layout(this.pageView);
  }

  override resize(width: number, height: number, relayout = true): void {
    super.resize(width, height);
    if (!relayout) return;
    this.loadingOverlay?.layout();
    this.layout();
  }

  override cancel(): boolean {
    this.close();
    return true;
  }

  override dispose(): void {
    super.dispose();
    this.destroy();
  }

  protected override onDestroy(): void {
    this.phase = 'closed';
    this.scope.end();
    this.look.end();
    this.uncover();
    this.assets.clear();
    this.pageView = undefined;
  }

  private onLoaded(): void {
    this.phase = 'opening';
    this.uncover();
    try {
      this.build();
    } catch (error) {
      loge('the page cannot open', this._key, error);
      this.close();
    }
    this.phase = 'open';
    // Not in the name of the page, which may clear all of its own.
    if (this.closesSoon) timer.callLater(this.look, () => this.close());
  }

  private build(): void {
    const view = this.createView();
    if (view) {
      this.pageView = view;
      view.mouseThrough = this._mouseThrough;
      view.isRenderGroup = !uncached.includes(this._key);
      view.anchorX = 0.5;
      view.anchorY = 0.5;
      this.addChild(view);
    }
    this.init();
    this.layout();
    this._onOpenFunc?.(this);
    if (view) this.show(view);
    this.onOpen();
    if (view) fitSheet(view);
    // Nobody could close a page that shows nothing.
    if (!view) this.close();
  }

  private show(view: PageView): void {
    const { btn_close: button } = view;
    this.hideOpener();
    button?.listen(EngineEvent.CLICK, this, this.onCloseTap);
    if (this._isTweenOpen) this.look.popIn(view);
    else {
      this.look.slideIn(view);
      const isGeneral = this.parent !== null && this.parent === app.uiRoot?.general;
      if (isGeneral && !transparent.includes(this._key)) timer.once(200, this, this.hideScene);
    }
    if (view.txt_close && button?.visible && this._key !== PageId.BEI_BAO) this.look.delay(button);
  }

  /** The page of the opener, which a full one hides. Around a window it stays in sight: there is nothing else. */
  private get covered() {
    return this._isTweenOpen ? null : this._prev_View?.parent;
  }

  /** What lies beneath a full page stays in sight until the page has a place of its own. */
  private isWaitingFor(again: () => void): boolean {
    const place = this.pageView?.children[0];
    const isBlank = place instanceof Image && place.isBlank;
    if (isBlank) timer.once(BLANK, this, again);
    return isBlank;
  }

  private hideOpener(): void {
    if (this.covered && !this.isWaitingFor(this.hideOpener)) this.covered.visible = false;
  }

  /** The city and the main screen cannot be seen, so they are not drawn. The UI root shows them again. */
  private hideScene(): void {
    if (this.isWaitingFor(this.hideScene)) return;
    // Pages of the login open before there is a city.
    if (app.mainScene) app.mainScene.visible = false;
    app.uiRoot.HUD.visible = false;
  }

  private finish(): void {
    const wasOpen = this.phase === 'open';
    this.phase = 'closing';
    (this.parent as PageLayer | null)?.forget?.(this._key);
    if (wasOpen) {
      if (this._isPlayOCSound) app.soundMgr.playSound(SoundMgr.SOUND_9);
      this.attempt(this.onClose);
    }
    this.scope.end();
    if (this.covered) this.covered.visible = true;
    this.phase = 'closed';
    this.attempt(this.tellClosed);
    this.dispose();
    this.attempt(this.onClosed);
  }

  private tellClosed(): void {
    this._onCloseFunc?.(this);
    this.fire(EngineEvent.CLOSE);
  }

  /** A fault in one step must not leave a half closed page over the game. */
  private attempt(step: () => void): void {
    try {
      step.call(this);
    } catch (error) {
      loge('the page closes with an error', this._key, error);
    }
  }

  private onBlackClick(): void {
    if (this._isClick_black) this.close();
  }

  private darken(): void {
    this.look.darken(this._isModal ? this._blackSpriteAlpha : 0);
  }

  private coverLoading(): void {
    if (this.phase !== 'loading' || !this._isShowLoad || !AppConfig.passExamine) return;
    this.loadingOverlay = new PageLoadingOverlay(this);
  }

  private uncover(): void {
    this.loadingOverlay?.destroy();
    this.loadingOverlay = undefined;
  }
}
