import { app } from '../../core/app';
import { logd } from '../../core/log';
import { canReopen } from '../../core/platform/canReopen';
import { EngineEvent, type Node } from '../../engine';
import { PageBase } from '../page/PageBase';
import { type AnyPage, PageClass, type PageOf } from '../registry/PageClass';
import { PageState, UIEvent } from '../registry/UIEvent';
import { ComingPage } from './ComingPage';
import { ViewBase } from './ViewBase';

type Callback<Id extends number> = (page: PageOf<Id>) => void;

const LOST = '网络不稳定，请找到出口后重试';
const OUTDATED = '内容没有加载成功，\n请重新打开游戏~';

/** Shows pages on top of each other, one for each page ID. */
export class PageLayer extends ViewBase {
  /** Set while the player leaves the game: no page opens the next one then. */
  isShut = false;
  protected readonly _pages = new Map<number, PageBase>();
  /** Pages whose code still loads. */
  private readonly coming = new Set<number>();

  /**
   * Opens the page of an ID. `onOpened` gets it as soon as its view is there: with its resources loaded, that is
   * before this call returns. The parent of `prevView` is hidden until the page closes.
   * A page that is open already is only brought to the front, unless `forceNew` makes a second one.
   * Nothing opens, and nothing is returned, for an ID without a page. A page whose code still loads opens afterwards.
   */
  open<Id extends number>(
    pageId: Id,
    onOpened?: Callback<Id> | null,
    onClosed?: Callback<Id> | null,
    prevView?: Node | null,
    forceNew = false,
  ): PageOf<Id> | undefined {
    if (this.isShut || this._dispose) return undefined;
    const held = this._pages.get(pageId);
    if (held && !forceNew) {
      this.setPageIndex(held);
      held.visible = true;
      return held as PageOf<Id>;
    }
    if (PageClass.isComing(pageId)) {
      const open = () => this.open(pageId, onOpened, onClosed, prevView, forceNew);
      if (!this.coming.has(pageId)) this.awaitCode(pageId, (isThere) => (isThere ? open() : complain()));
      return undefined;
    }
    const Page = PageClass.getPageClass(pageId);
    if (!isPageClass(Page)) {
      logd('no pages.ts lists the page', pageId);
      return undefined;
    }
    const page = new Page(onOpened as Opener, (closed) => {
      this.announce(pageId, PageState.CLOSED);
      (onClosed as Opener)?.(closed);
    });
    page.resize(this._clientWidth, this._clientHeight, false);
    this._pages.set(pageId, page);
    this.addChild(page);
    page.open(pageId, prevView ?? undefined);
    this.announce(pageId, PageState.OPENED);
    return page as PageOf<Id>;
  }

  /**
   * Opens a page and waits until it has closed; without a page it goes on at once. So a chain of popups is a list
   * of steps. When the player leaves the game, the chain ends where it is.
   */
  openAndWait<Id extends number>(pageId: Id, onOpened?: Callback<Id>): Promise<void> {
    return new Promise((resolve) => {
      if (PageClass.isComing(pageId) && !this.isShut) {
        // A page that the line has swallowed must not hold up what comes after it.
        this.awaitCode(pageId, (isThere) =>
          resolve(isThere ? this.openAndWait(pageId, onOpened) : undefined),
        );
        return;
      }
      // One that still loads comes with what it was opened for.
      const held = this._pages.get(pageId)?.view;
      const page = PageClass.getPageClass(pageId) && this.open(pageId, onOpened);
      if (held && page) onOpened?.(page);
      if (page) page.listenOnce(EngineEvent.CLOSE, this, () => this.isShut || resolve());
      else if (!this.isShut) resolve();
    });
  }

  getPage<Id extends number>(pageId: Id): PageOf<Id> | undefined {
    return this._pages.get(pageId) as PageOf<Id> | undefined;
  }

  isOpened(pageId: number): boolean {
    return this._pages.get(pageId)?.isOpened ?? this.coming.has(pageId);
  }

  /** Brings a page to the front. */
  setPageIndex(page: Node | null | undefined): void {
    page?.parent?.addChild(page);
  }

  close(pageId: number): void {
    this._pages.get(pageId)?.close();
  }

  /** A page that begins to close is not found any more: what opens under its ID from now on is a new page. */
  forget(pageId: number): void {
    this._pages.delete(pageId);
  }

  /** Closes all pages but these. Those that still load stay. */
  closeAll(keep: readonly number[] = []): void {
    for (const [pageId, page] of [...this._pages]) if (!keep.includes(pageId)) page.close();
  }

  /** Ends every page, whatever it is doing; none may open another one. */
  shut(): void {
    this.isShut = true;
    for (const child of [...this.children]) if (child instanceof PageBase) child.end();
  }

  /** The ID of the page in front. */
  getTopKey(): number | undefined {
    const top = this.children.at(-1);
    return [...this._pages].find(([, page]) => page === top)?.[0];
  }

  /** The lowest page itself. */
  getBottomKey(): PageBase | undefined {
    const bottom = this.children[0];
    return [...this._pages.values()].find((page) => page === bottom);
  }

  get isHavePage(): boolean {
    return [...this._pages.values()].some((page) => page.isOpened);
  }

  override onReconnect(): void {
    for (const page of [...this._pages.values()]) page.onReconnect();
  }

  override enter(): boolean {
    const top = this.children.at(-1);
    return top instanceof ViewBase && top.enter();
  }

  override cancel(): boolean {
    const top = this.children.at(-1);
    return top instanceof PageBase && !top.isModal && top.cancel();
  }

  override resize(width: number, height: number): void {
    super.resize(width, height);
    for (const page of this._pages.values()) page.resize(width, height);
  }

  override dispose(): void {
    this.shut();
    this._pages.clear();
    super.dispose();
  }

  private awaitCode(pageId: number, then: (isThere: boolean) => void): void {
    this.coming.add(pageId);
    const page = new ComingPage(pageId, (isThere) => {
      this.coming.delete(pageId);
      then(isThere);
    });
    page.resize(this._clientWidth, this._clientHeight, false);
    this.addChild(page);
    page.open(pageId);
  }

  private announce(pageId: number, state: number): void {
    app.uiRoot?.fire(UIEvent.PAGE_OPEN_CLOSE, [this, pageId, state]);
  }
}

/** Tells the player why a page does not come, and what helps. */
async function complain(): Promise<void> {
  if (await canReopen()) app.uiRoot?.alertOnTop(OUTDATED, () => location.reload(), '重新打开');
  else app.showTip(LOST);
}

type Opener = ((page: AnyPage) => void) | undefined;
type PageClassOf = new (onOpened?: Opener, onClosed?: Opener) => PageBase;

/** One page ID stands for a panel, which only its own page can show. */
function isPageClass(value: unknown): value is PageClassOf {
  return typeof value === 'function' && value.prototype instanceof PageBase;
}
