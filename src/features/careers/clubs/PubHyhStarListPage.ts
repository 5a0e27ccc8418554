/*
 * Lists the artists in two tabs, those with a club and those who could found one. choose settles
 * the tab, showTab marks it and fill loads its artists, also after each change event. A tap on a
 * row moves the club page behind to that artist, or opens the founding page if there are enough
 * fans.
 */
import { app } from '../../../core/app';
import { EngineEvent, Handler, type PointerInput, tween } from '../../../engine';
import { PageBase } from '../../../ui/page/PageBase';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { PageId } from '../../../ui/registry/PageId';
import { fansToFound } from '../../artists/clubs';
import type { StarData } from '../../artists/StarData';
import { FanClubStarRow } from './FanClubStarRow';

const [CLUBS, FOUNDERS] = [0, 1];
const OUTSIDE = -560;

/** Slides in beside a fan club: the player looks at another one, or founds it. */
export class PubHyhStarListPage extends PageBase {
  override readonly viewName = 'HouYuanHui_YRLBUI';
  protected override _asset = ['gongguan', 'houyuanhui'].map((name) => `${AssetPath.atlas_ui}${name}.atlas`);
  protected override _isTweenOpen = false;
  protected override _isClick_black = true;
  protected override _blackSpriteAlpha = 0.5;
  private tab = CLUBS;
  private stars: readonly StarData[] = [];
  private hasSeenFounders = false;

  protected override onOpen(): void {
    const { view, scope } = this;
    const { box_tween_open: panel } = view;
    // The place from the layout is read before the panel is moved out, as it is the goal of the
    // slide.
    const { x } = panel;
    panel.x = OUTSIDE;
    tween.to(panel, { x }, 250, 'sineOut');
    view.box_empty.visible = false;
    view.list.itemRender = FanClubStarRow;
    view.list.selectEnable = false;
    view.list.mouseHandler = Handler.create(this, this.onStar);
    scope.tap(view.btn_check, this.choose, [CLUBS]);
    scope.tap(view.btn_check_1, this.choose, [FOUNDERS]);
    scope.listen(app.starMgr, EngineEvent.CHANGE, this.fill);
    this.showTab(CLUBS);
  }

  protected override onClose(): void {
    // Covers the player who closes the page straight from the founders' tab; going back to the
    // clubs sets the state in choose.
    if (this.hasSeenFounders) app.starMgr.HyhCreateCheckState = true;
  }

  /** A tap on the tab that is shown leads to the other one. */
  private choose(tapped: number): void {
    // The two tabs add up to 1, so the difference is the other one: a tap on 0 while 0 is shown
    // gives 0 + 1 - 0 = 1.
    const tab = tapped === this.tab ? CLUBS + FOUNDERS - tapped : tapped;
    if (tab === CLUBS) app.starMgr.HyhCreateCheckState = true;
    else this.hasSeenFounders = true;
    this.showTab(tab);
  }

  private showTab(tab: number): void {
    const { view } = this;
    this.tab = tab;
    view.btn_check.selected = tab === CLUBS;
    view.btn_check_1.selected = tab === FOUNDERS;
    this.fill();
    // Only a change of tab scrolls to the top; a refill after a change event does not ask for it.
    view.list.scrollTo(0);
  }

  private fill(): void {
    const { starMgr } = app;
    this.stars = this.tab === CLUBS ? starMgr.starListSortByHyh : starMgr.starListCanCreateHyh;
    this.view.list.array = this.stars;
  }

  private onStar({ type }: PointerInput, index: number): void {
    const star = this.stars[index];
    if (type !== EngineEvent.CLICK || !star) return;
    const { general } = app.uiRoot;
    if (star.isOpenHyh) {
      // The artist's id is passed and not the index, because the club page keeps its own order.
      general.getPage(PageId.PUB_HYH_PUB_PAGE)?.changeToArtist(star.starId);
      this.close();
    } else if (star.allFans < fansToFound()) app.showTip(`粉丝群体达到${fansToFound()}后方可创建后援会~`);
    else app.open(PageId.PUB_HYH_CREATE_PAGE, star);
  }
}
