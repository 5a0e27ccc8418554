/*
 * Fills a list cell from an album's row whenever the list assigns one: cover, quality, progress
 * and whether its grade can rise. The numbers are read at that moment, so a change shows after the
 * next assignment.
 */
import { app } from '../../../core/app';
import type { Row } from '../../../templates/rows';
import { showAlbumInfo } from '../../../ui/display/composites';
import { getArtistRateImg } from '../../../ui/display/pictures';
import { ItemViewBase } from '../../../ui/page/ItemViewBase';

/** An album on the rack, with how much of it the company has. */
export class RackAlbumCell extends ItemViewBase {
  override readonly viewName = 'component.TuJianT_ZJ2UI';

  override set dataSource({ id, album_quality }: Row<'tb_album'>) {
    const { view } = this;
    const [owned = 0, all = 0] = app.musicRecordMgr.getAlbumCollectById(id);
    const isWhole = owned >= all;
    showAlbumInfo(view.view_album, id);
    view.image_quality.skin = getArtistRateImg(album_quality + 1);
    // Keeps an album without songs from dividing by zero; its bar stays at 0.
    view.progressBar.value = all > 0 ? owned / all : 0;
    view.label_rate.text = `${owned}/${all}`;
    view.image_rate.visible = !isWhole;
    view.image_yhd.visible = isWhole;
    view.image_add.visible = view.image_new.visible = false;
    view.image_red.visible = app.tujianMgr.checkAlbumUp(id);
  }
}
