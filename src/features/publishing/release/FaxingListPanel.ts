/*
 * Fills the queue tab from app.faxingMgr. Opening the tab and each FAXING_CHANGED event run the
 * same refresh, which rereads the releases and sets list, total and count anew. The panel keeps no
 * copy of the releases, just the function that ends the slide of the cells.
 */
import { app } from '../../../core/app';
import { slideInCells } from '../../../ui/page/services/slideInCells';
import { TabPanelBase } from '../../../ui/page/TabPanelBase';
import { FaxingMgr } from '../FaxingMgr';
import { FaxingQueueCell } from './FaxingQueueCell';

const STEP = 80;

/** The releases that run and wait, and how long they take. */
export class FaxingListPanel extends TabPanelBase<'FaXingBu1UI'> {
  private stopCells: (() => void) | undefined;

  protected override onOpen(): void {
    const { scope } = this;
    const { view_list: view } = this.view;
    view.visible = true;
    view.list.itemRender = FaxingQueueCell;
    view.box_empty.label_tips2.text = '前往录音室录制新的唱片吧！';
    scope.tap(view.box_go, this.record);
    scope.listen(app.faxingMgr.handel, FaxingMgr.FAXING_CHANGED, this.refresh);
    scope.add(() => this.stopCells?.());
    this.refresh();
  }

  protected override onClose(): void {
    this.view.view_list.visible = false;
  }

  private refresh(): void {
    const { view_list: view } = this.view;
    const { recordList, max_num } = app.faxingMgr;
    const minutes = recordList.reduce((sum, { total_time }) => sum + total_time, 0);
    // Ends a slide that may still run, so that two of them do not move the same cells.
    this.stopCells?.();
    view.list.array = recordList;
    view.box_non.visible = recordList.length === 0;
    // Lengths count in full, even for a release that is partly done: 20 + 45 minutes read 1h5m.
    view.txt_faxing.text = minutes < 60 ? `${minutes}m` : `${Math.floor(minutes / 60)}h${minutes % 60}m`;
    view.txt_count.text = `发行上限${recordList.length}/${max_num}`;
    this.stopCells = slideInCells(view.list, 0, STEP);
  }

  private record(): void {
    app.musicMgr.updateMusicProcess();
  }
}
