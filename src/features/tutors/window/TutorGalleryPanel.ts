/*
 * Fills the gallery with the tutors of the chosen attribute and lets their cells grow in one after
 * another. A new tab goes through selectFilter, which scrolls up and starts the growth again; a
 * change in the data goes to showTutors alone and leaves the growth as it is.
 */
import { app } from '../../../core/app';
import { ClientData } from '../../../core/platform/ClientData';
import { EngineEvent, Handler, timer, tween } from '../../../engine';
import { TabPanelBase } from '../../../ui/page/TabPanelBase';
import { TutorGalleryCell } from './TutorGalleryCell';

/** All tutors that there are, by their main attribute. */
export class TutorGalleryPanel extends TabPanelBase<'DaoShi_LB2UI'> {
  protected override onOpen(): void {
    const { view_tuJian: view } = this.view;
    view.visible = true;
    view.list_tujian.itemRender = TutorGalleryCell;
    // No handler is attached yet, so the first filling comes from selectFilter at the end.
    view.tab_attr.selectedIndex = 0;
    view.tab_attr.selectHandler = Handler.create(this, this.selectFilter);
    this.scope.listen(app.clientDataRemoteMgr, ClientData.EVENT_UPDATE_FLAG, this.showTutors);
    this.scope.listen(app.tutorMgr, EngineEvent.CHANGE, this.showTutors);
    this.selectFilter();
  }

  protected override onClose(): void {
    const { view_tuJian: view } = this.view;
    const { clientDataRemoteMgr, tutorMgr } = app;
    view.tab_attr.selectHandler = undefined;
    this.endGrowth();
    view.visible = false;
    // Closing counts as having seen all tutors, also those whom the current tab leaves out.
    for (const { index } of tutorMgr.tutors)
      if (!clientDataRemoteMgr.getNewTutorState(index)) clientDataRemoteMgr.setNewTutorState(index);
  }

  private selectFilter(): void {
    const { list_tujian } = this.view.view_tuJian;
    list_tujian.scrollTo(0);
    this.showTutors();
    this.endGrowth();
    (list_tujian.cells as TutorGalleryCell[]).forEach(({ view: { box_root } }, i) => {
      box_root.scaleBoth(0);
      // Cell 0 starts after 100 ms and cell 3 after 340 ms.
      timer.once(100 + 80 * i, box_root, () => tween.to(box_root, { scaleX: 1, scaleY: 1 }, 300, 'sineOut'));
    });
  }

  private showTutors(): void {
    const { list_tujian, tab_attr } = this.view.view_tuJian;
    // Tab 0 asks for -1, tab 1 for 0.
    list_tujian.array = app.tutorMgr.getTutorsByTypeTujian(tab_attr.selectedIndex - 1);
  }

  /** Cells that were still to come are there at once. */
  private endGrowth(): void {
    for (const { view } of this.view.view_tuJian.list_tujian.cells as TutorGalleryCell[]) {
      timer.clearAll(view.box_root);
      tween.clearAll(view.box_root);
      view.box_root.scaleBoth(1);
    }
  }
}
