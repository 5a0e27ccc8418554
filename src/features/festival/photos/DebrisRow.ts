import { showPhoto } from '../../../profile/album/showPhoto';
import type { Row } from '../../../templates/rows';
import { getArtistRateImg } from '../../../ui/display/pictures';
import { ItemViewBase } from '../../../ui/page/ItemViewBase';

export interface DebrisPhoto {
  readonly photo: Row<'tb_album_fragment'>;
  /** The last piece of it that the player has. */
  readonly last: number;
}

/** A photo as far as its pieces are found. */
export class DebrisRow extends ItemViewBase {
  override readonly viewName = 'component.TuJianT_XC1UI';

  override set dataSource(data: DebrisPhoto | null) {
    if (!data) return;
    const { photo, last } = data;
    const { view } = this;
    showPhoto(view, photo, (piece) => piece <= last);
    view.img_quality.skin = getArtistRateImg(photo.quality + 1);
    view.img_new.visible = view.box_lock.visible = false;
  }
}
