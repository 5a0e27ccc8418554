/*
 * Shows one artist of a pool as a cell and opens his details on a tap. The cell is filled through
 * dataSource, and the tap uses the row kept there.
 */
import { app } from '../../../core/app';
import type { Row } from '../../../templates/rows';
import { ItemViewBase } from '../../../ui/page/ItemViewBase';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { PageId } from '../../../ui/registry/PageId';

/** The catalogue shows the artist as he comes out of a draw. */
const PREVIEW = 1;

/** An artist who can be drawn; a tap tells more about him. */
export class CardRewardCell extends ItemViewBase {
  override readonly viewName = 'component.ChouKaT_JLYLUI';
  private artist: Row<'tb_artist'> | undefined;

  protected override onCreate(): void {
    // Nothing in this class shows these two marks again, so hiding them once is enough.
    this.view.img_already.visible = this.view.img_get.visible = false;
    this.scope.tap(this.view.box_reward, this.showDetails);
  }

  override get dataSource(): Row<'tb_artist'> | undefined {
    return this.artist;
  }
  override set dataSource(artist: Row<'tb_artist'>) {
    this.artist = artist;
    const { view } = this;
    view.image_bg.skin = `${AssetPath.ui}tongyong/tu_di_yr${artist.quality}.png`;
    view.img_star.skin = `${AssetPath.icon}${artist.icon}.png`;
    view.img_type.skin = `${AssetPath.ui}tongyong/tu_sf${artist.identity}.png`;
    view.lab_name.text = artist.name;
  }

  private showDetails(): void {
    const { artist } = this;
    const { general } = app.uiRoot;
    const preview = general.getPage(PageId.SELECT_CARD_REWARD);
    // The details open over the view of the preview page, so without an artist or an open preview
    // the tap does nothing.
    if (!artist || !preview?.isOpened) return;
    // The page takes an index that starts at 0 while ids start at 1: artist 15 becomes 14.
    const fill = (page: { selectCardData(index: number, mode: number): void }) =>
      page.selectCardData(artist.id - 1, PREVIEW);
    general.open(PageId.TUJIAN_YIREN_XQ_PAGE, fill, null, preview.view);
  }
}
