/*
 * Lists the company's adaptable songs by tab, the most pressing first. The songs are taken once
 * when the page is made; choosing a tab filters and sorts them for the list, whose rows then
 * appear one after another. Later changes redraw the rows and the red dots but leave the order
 * alone.
 */
import { app } from '../../../core/app';
import { highestFirst } from '../../../core/highestFirst';
import { ClientData } from '../../../core/platform/ClientData';
import { EngineEvent, Handler } from '../../../engine';
import { PageBase } from '../../../ui/page/PageBase';
import { AssetPath } from '../../../ui/registry/AssetPath';
import type { OwnedRecord } from '../../recording/records/OwnedRecord';
import { isWaiting, recordsOf, TABS } from './genres';
import { RecordListRow } from './RecordListRow';

const ROW_DELAY = 80;

/**
 * Each reason outweighs all the lesser ones together as long as quality stays below 100: a new
 * exclusive song of quality 3 gets 10103, one that can only be upgraded 1003.
 */
const worth = (record: OwnedRecord): number =>
  (record.isNewRecord ? 10_000 : 0) +
  (record.isCanUpgrade ? 1000 : 0) +
  (record.temp!.only_stars ? 100 : 0) +
  record.temp!.quality;

/** The songs that can be adapted. */
export class RecordListPage extends PageBase {
  override readonly viewName = 'GeQuGaiBian_CPLBUI';
  protected override _asset = [`${AssetPath.atlas_ui}gequgaibian.atlas`];
  protected override _isTweenOpen = false;
  /** As they were when the page opened; what is new since comes with the next time. */
  private readonly songs = app.musicRecordMgr.getRecompositionRecords();

  protected override onOpen(): void {
    const { view, scope, songs } = this;
    view.list.itemRender = RecordListRow;
    view.list.selectEnable = false;
    scope.listen(app.musicRecordMgr, EngineEvent.CHANGE, this.refresh);
    scope.listen(app.clientDataRemoteMgr, ClientData.EVENT_UPDATE_FLAG, this.showDots);
    // Without songs in any tab findIndex gives -1, which becomes the first tab.
    const first = Math.max(
      TABS.findIndex((tab) => recordsOf(songs, tab).length > 0),
      0,
    );
    view.tab_style.selectHandler = Handler.create(this, this.showTab);
    // Selecting the index that is already selected does not call the handler, so that tab is drawn
    // by hand.
    if (view.tab_style.selectedIndex === first) this.showTab(first);
    else view.tab_style.selectedIndex = first;
    this.showDots();
  }

  private showTab(tab: number): void {
    const { list, view_empty } = this.view;
    // Sorting in place is harmless here, since recordsOf builds a new array for either kind of
    // tab.
    const records = recordsOf(this.songs, tab).sort(highestFirst(worth));
    list.array = records;
    list.scrollTo(0);
    view_empty.visible = records.length === 0;
    (list.cells as readonly RecordListRow[]).forEach((row, i) => {
      row.show(ROW_DELAY * i);
    });
  }

  private refresh(): void {
    this.view.list.refresh();
    this.showDots();
  }

  private showDots(): void {
    for (const tab of TABS)
      this.view[`image_red${tab}` as 'image_red0'].visible = recordsOf(this.songs, tab).some(isWaiting);
  }
}
