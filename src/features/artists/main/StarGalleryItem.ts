/*
 * Draws one artist of the gallery from the entry that the list assigns to `dataSource`, and opens
 * his details when the cell is tapped. The entry is kept in `star` because the tap comes later and
 * needs its index.
 */
import { app } from '../../../core/app';
import { TextHelper } from '../../../core/text/TextHelper';
import { ItemViewBase } from '../../../ui/page/ItemViewBase';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { PageId } from '../../../ui/registry/PageId';
import type { GalleryStar } from '../roster/StarLists';

const folder = `${AssetPath.ui}tongyong/`;
const NAME_WIDTH = 10;

/** An artist in the gallery; dark as long as the player has not signed him. */
export class StarGalleryItem extends ItemViewBase {
  override readonly viewName = 'component.TuJianT_YRUI';
  private star!: GalleryStar;

  protected override onCreate(): void {
    this.scope.tap(this, this.showDetail);
  }

  override set dataSource(star: GalleryStar) {
    const { view } = this;
    const { id, index, temp, is_have } = star;
    this.star = star;
    view.image_star.skin = app.starMgr.getStarIcon(id);
    view.image_type.skin = temp.identity ? `${folder}tu_sf${temp.identity}.png` : '';
    // A name from the player's own data goes first; the one from the table steps in when that is
    // missing or empty.
    view.label_name.text = TextHelper.getLimitStr(
      app.starMgr.getStarByIndex(index)?.starName || temp.name,
      NAME_WIDTH,
    );
    view.image_bg.skin = `${folder}tu_di_yr${temp.quality <= 2 ? 1 : temp.quality}.png`;
    view.image_black.visible = !is_have;
    const isNew = is_have && !app.clientDataRemoteMgr.getNewYirenState(index);
    // `qian` wins over newness: with both, the picture is `tishi_3`.
    view.image_new.visible = star.qian || isNew;
    view.image_new.skin = `${folder}${star.qian ? 'tishi_3' : 'tishi_4'}.png`;
  }

  private showDetail(): void {
    const { index } = this.star;
    app.open(PageId.TUJIAN_YIREN_XQ_PAGE, index);
  }
}
