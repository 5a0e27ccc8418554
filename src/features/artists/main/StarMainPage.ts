/*
 * Holds two tabs that share one view, the player's artists and the gallery, and keeps what
 * surrounds them: title, list heights, red dots and the pointer for the main quest. The tab comes
 * in through `setData` and is put to use shortly after opening. Changes of artists, equipment,
 * flags or `StarJiBanLv` check the dots again, and changes of artists also move the pointer.
 */
import { app } from '../../../core/app';
import { ClientData } from '../../../core/platform/ClientData';
import { HOUR } from '../../../core/time';
import { EngineEvent, type Node, timer } from '../../../engine';
import { TabbedPageBase } from '../../../ui/page/TabbedPageBase';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { PageId } from '../../../ui/registry/PageId';
import { canSignForQuest, hasQuestWork, showWayOut, suitsQuest } from '../questWork';
import type { StarData } from '../StarData';
import { StarGalleryTab } from './StarGalleryTab';
import { StarRosterTab } from './StarRosterTab';

const TOP = 150;
const HEIGHTS = { roster: 1076, gallery: 991 };
const titles = ['ui/yiren1/bt_yiren.png', 'ui/yiren1/bt_tujian.png'];

/** The player's artists, and the gallery of all artists. */
export class StarMainPage extends TabbedPageBase {
  static readonly TYPE_ONE = 0;
  static readonly TYPE_TUJIAN = 1;
  static readonly MAX_TYPE = 2;

  override readonly viewName = 'YiRen_MXLBUI';
  protected override _asset = ['yiren1', 'tujian_yr'].map((name) => `${AssetPath.atlas_ui}${name}.atlas`);
  protected override _isTweenOpen = false;
  private _select = StarMainPage.TYPE_ONE;
  private dots: number[] = [];

  setData(tab: number): void {
    this._select = tab;
  }

  protected override initTab(): void {
    this.addTabPage(StarMainPage.TYPE_ONE, new StarRosterTab(this.view));
    this.addTabPage(StarMainPage.TYPE_TUJIAN, new StarGalleryTab(this.view));
  }

  protected override onOpen(): void {
    const { scope, view } = this;
    const { starMgr, equipMgr, clientDataRemoteMgr } = app;
    showWayOut(this);
    // `_select` is read here and not when the 300 are over, so a `setData` that comes later no
    // longer changes the first tab.
    timer.once(300, this, this.useTabs, [view.btn_tab, this._select]);
    // The order of the checks is the order of the tabs: `hasWork` marks `item0`, `hasSigning`
    // marks `item1`. The returned values are kept so that `updateRed` can ask for a check at once.
    this.dots = [hasWork, hasSigning].map((check, i) => {
      const tab = view.btn_tab[`item${i}`];
      return app.redPoint.addCheckInfo(this, tab, this, check, { x: tab.width - 28, y: -10 }, HOUR);
    });
    for (const manager of [starMgr, equipMgr]) scope.listen(manager, EngineEvent.CHANGE, this.updateRed);
    scope.listen(starMgr, EngineEvent.CHANGE, this.pointAtSigning);
    scope.listen(clientDataRemoteMgr, ClientData.EVENT_UPDATE_FLAG, this.updateRed);
    scope.watch(app.player, 'StarJiBanLv', this.updateRed);
  }

  protected override onClose(): void {
    app.uiRoot.top.close(PageId.LOCK_MASK);
  }

  override layout(): void {
    super.layout();
    // The layout can be asked for before there is a view.
    if (!this.view) return;
    const { box_tab, list, list_yr } = this.view;
    // Both offsets lengthen the lists, while the tabs move up by the top one. With offsets of 40
    // and 30 the roster is 1146 high and the tabs stand at 110.
    const room = app.top_offsetY + app.bottom_offsetY;
    box_tab.y = TOP - app.top_offsetY;
    list.height = HEIGHTS.roster + room;
    list_yr.height = HEIGHTS.gallery + room;
  }

  protected override selectHandel(index: number): void {
    const { list, list_yr, image_title } = this.view;
    list.scrollTo(0);
    list_yr.scrollTo(0);
    image_title.skin = titles[index];
    this.selectTab(index);
    // The old pointer belongs to the tab that was left; the new one is looked for 300 later.
    this.clearGuideEffect();
    timer.once(300, this, this.pointAtSigning);
  }

  /** Whoever can be signed comes first in the gallery. The main quest may go on with him among the player's artists. */
  private pointAtSigning(): void {
    const isGallery = this.view.btn_tab.selectedIndex === StarMainPage.TYPE_TUJIAN;
    if (canSignForQuest()) this.addGuideEffect(isGallery ? 'list_yr,0' : 'btn_tab,1');
    else if (isGallery && hasQuestWork()) this.addGuideEffect('btn_tab,0');
  }

  /** "list,suiting" is the first artist with whom the main quest can be done. */
  override getGuideTarget(path: string): Node | undefined {
    if (path !== 'list,suiting') return super.getGuideTarget(path);
    const { list } = this.view;
    // With no suitable artist the index is -1, and a null cell is turned into the undefined that
    // callers expect.
    return list.getCell((list.array as StarData[]).findIndex(suitsQuest)) ?? undefined;
  }

  private updateRed(): void {
    for (const dot of this.dots) app.redPoint.checkTargetNow(dot);
  }
}

const hasWork = (): boolean => app.starMgr.starCanOpt();
const hasSigning = (): boolean => app.tujianMgr.checkStarRed();
