/*
 * Shows one song of an album as a cover with its name, and a mask over it while the song is not
 * owned. The list hands a song id to `dataSource`, which redraws the cell, and a tap opens the
 * detail page for the id that was set last.
 */
import { app } from '../../../../core/app';
import { TextHelper } from '../../../../core/text/TextHelper';
import { TemplateStore } from '../../../../templates/TemplateStore';
import { RecordIcon } from '../../../../ui/page/cells/RecordIcon';
import { ItemViewBase } from '../../../../ui/page/ItemViewBase';
import { PageId } from '../../../../ui/registry/PageId';
import { UIColor } from '../../../../ui/registry/UIColor';

const NAME_WIDTH = 10;

/** A song in the record rack. */
export class RackSingleCell extends ItemViewBase {
  override readonly viewName = 'component.TuJianT_ZJXQUI';
  private record = 0;
  private cover!: RecordIcon;

  /**
   * The cover has to exist before `dataSource` is set, since the setter draws into it.
   */
  protected override onCreate(): void {
    this.cover = new RecordIcon(this.view.view_cp);
    this.scope.tap(this, this.showDetail);
  }

  override set dataSource(record: number) {
    const { view, cover } = this;
    const { musicRecordMgr } = app;
    const row = TemplateStore.getChangpianTempById(record);
    this.record = record;
    view.visible = !!row;
    // An id without a template row hides the cell and leaves the rest of it untouched.
    if (!row) return;
    const isOwned = musicRecordMgr.isGetRecordById(record);
    // Being for sale matters just for songs that are not owned, so an owned song never gets the
    // orange label.
    const isSold = !isOwned && musicRecordMgr.isBuyById(record);
    // The record is looked up only when it is owned, which is what the `!` relies on. Other songs
    // show 0 stars.
    cover.setData(record, isOwned ? musicRecordMgr.getRecordById(record)!.starLv : 0);
    view.label_name.text = TextHelper.getLimitStr(row.name, NAME_WIDTH);
    view.image_new.visible = false;
    view.image_mask.visible = !isOwned;
    view.label_mask.visible = !isOwned;
    view.label_mask.text = isSold ? '可购买' : '未收录';
    view.label_mask.color = isSold ? UIColor.COLOR_ORANGE : '#bea8ff';
  }

  private showDetail(): void {
    const { record } = this;
    app.open(PageId.TUJIAN_RECORD_XQ_PAGE, record);
  }
}
