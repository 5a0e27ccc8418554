/*
 * Draws one tutor of the gallery from the record that the list assigns to dataSource, and opens
 * his details on a tap. The setter keeps the record, because the tap needs its index later.
 */
import { app } from '../../../core/app';
import { TextHelper } from '../../../core/text/TextHelper';
import { getSkinByAttrType } from '../../../ui/display/pictures';
import { ItemViewBase } from '../../../ui/page/ItemViewBase';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { PageId } from '../../../ui/registry/PageId';
import type { Tutor } from '../Tutor';

const NAME_WIDTH = 10;

/** A tutor in the gallery; dark as long as the company does not have him. */
export class TutorGalleryCell extends ItemViewBase {
  override readonly viewName = 'component.TuJianT_DSUI';
  private tutor!: Tutor;

  protected override onCreate(): void {
    this.scope.tap(this, this.showDetail);
  }

  override set dataSource(tutor: Tutor) {
    const { view } = this;
    const { row, id, index } = tutor;
    this.tutor = tutor;
    // Without a row the pictures and texts stay as they were, but a tap already uses the new
    // record.
    if (!row) return;
    view.image_tutor.skin = `${AssetPath.icon}${row.icon}.png`;
    view.image_attr.skin = getSkinByAttrType(row.major_attr);
    view.txt_name.text = TextHelper.getLimitStr(TextHelper.getPlayerName(tutor.name) || row.name, NAME_WIDTH);
    view.image_bg.skin = `${AssetPath.ui}tongyong/tu_di_ds${row.stars}.png`;
    view.image_black.visible = id === 0;
    // A tutor with id 0 is dark and never marked as new.
    view.image_new.visible = id !== 0 && !app.clientDataRemoteMgr.getNewTutorState(index);
  }

  private showDetail(): void {
    const { index } = this.tutor;
    app.open(PageId.TUJIAN_TUTOR_XQ_PAGE, index);
  }
}
