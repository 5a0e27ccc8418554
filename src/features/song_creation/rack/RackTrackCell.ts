/*
 * Shows one song of an album by its id, covered by a lock picture while the company lacks it. The
 * id is kept on assignment, so that a tap opens the details of the song that the cell shows at
 * that time.
 */
import { app } from '../../../core/app';
import { RecordIcon } from '../../../ui/page/cells/RecordIcon';
import { ItemViewBase } from '../../../ui/page/ItemViewBase';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { PageId } from '../../../ui/registry/PageId';

const SCALE = 1.2;

/** A song of an album. */
export class RackTrackCell extends ItemViewBase {
  override readonly viewName = 'component.T_wpk_cpUI';
  private cover!: RecordIcon;
  private song = 0;

  protected override onCreate(): void {
    this.view.scaleBoth(SCALE);
    this.cover = new RecordIcon(this.view);
    this.scope.tap(this, this.showDetail);
  }

  override set dataSource(song: number) {
    const { view } = this;
    const { musicRecordMgr } = app;
    const isOwned = musicRecordMgr.isGetRecordById(song);
    this.song = song;
    // A song without a record has no star level, and the cover then gets undefined.
    this.cover.setData(song, musicRecordMgr.getRecordById(song)?.starLv);
    view.box_unlock.visible = !isOwned;
    if (!isOwned) view.image_unlock.skin = `${AssetPath.ui}changpianjia/tu_wsl.png`;
  }

  private showDetail(): void {
    const { song } = this;
    app.open(PageId.TUJIAN_RECORD_XQ_PAGE, song);
  }
}
