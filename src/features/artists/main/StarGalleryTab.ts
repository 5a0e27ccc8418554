/*
 * Fills the gallery list with the artists of the chosen quality and lets its cells grow in one
 * after another. Choosing a filter and changes in the artist data or the flags both end in
 * `showStars`, but only the filter scrolls back and replays the growth. Closing stops the
 * animations and marks the player's artists as seen.
 */
import { app } from '../../../core/app';
import { ClientData } from '../../../core/platform/ClientData';
import { EngineEvent, Handler, timer, tween } from '../../../engine';
import { TabPanelBase } from '../../../ui/page/TabPanelBase';
import { StarGalleryItem } from './StarGalleryItem';

/** What each tab of the filter shows; 0 is every quality. */
const filters = [0, 7, 6, 5, 4, 3];
const OUTSIDE = -720;

/** All artists that there are. */
export class StarGalleryTab extends TabPanelBase<'YiRen_MXLBUI'> {
  protected override onOpen(): void {
    const { view_tujian, box_yr_tab, btn_yr_tab, list_yr } = this.view;
    view_tujian.visible = true;
    list_yr.itemRender = StarGalleryItem;
    btn_yr_tab.selectedIndex = 0;
    // Set after the index, so that the reset to 0 does not call it; `selectFilter` runs once at
    // the end instead.
    btn_yr_tab.selectHandler = Handler.create(this, this.selectFilter);
    this.scope.listen(app.starMgr, EngineEvent.CHANGE, this.showStars);
    this.scope.listen(app.clientDataRemoteMgr, ClientData.EVENT_UPDATE_FLAG, this.showStars);
    box_yr_tab.x = OUTSIDE;
    tween.to(box_yr_tab, { x: 0 }, 150, 'sineOut');
    this.selectFilter();
  }

  protected override onClose(): void {
    const { view_tujian, box_yr_tab, btn_yr_tab } = this.view;
    btn_yr_tab.selectHandler = undefined;
    tween.clearAll(box_yr_tab);
    this.endGrowth();
    view_tujian.visible = false;
    const { clientDataRemoteMgr, starMgr } = app;
    for (const { is_have, index } of starMgr.allStars())
      if (is_have && !clientDataRemoteMgr.getNewYirenState(index))
        clientDataRemoteMgr.setNewYirenState(index);
  }

  private selectFilter(): void {
    const { list_yr } = this.view;
    list_yr.scrollTo(0);
    this.showStars();
    // Timers and tweens of an earlier choice must go first, or they would scale the same boxes
    // again.
    this.endGrowth();
    (list_yr.cells as StarGalleryItem[]).forEach(({ view: { box_root } }, i) => {
      box_root.scaleBoth(0);
      // The cells start 50 apart: the first after 150, the third after 250.
      timer.once(150 + 50 * i, box_root, () => tween.to(box_root, { scaleX: 1, scaleY: 1 }, 200, 'sineOut'));
    });
  }

  private showStars(): void {
    const { list_yr, btn_yr_tab } = this.view;
    list_yr.array = app.starMgr.allStars(filters[btn_yr_tab.selectedIndex]);
  }

  /** Cells that were still to come are there at once. */
  private endGrowth(): void {
    for (const { view } of this.view.list_yr.cells as StarGalleryItem[]) {
      timer.clearAll(view.box_root);
      tween.clearAll(view.box_root);
      view.box_root.scaleBoth(1);
    }
  }
}
