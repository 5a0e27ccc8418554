/*
 * Presents the album that chartAlbum gives for the player, with its cover, name, number of songs
 * and introduction.
 */
import { app } from '../../../core/app';
import { PageBase } from '../../../ui/page/PageBase';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { chartAlbum } from '../chart/chart';

const { ui, icon, atlas_ui } = AssetPath;

/** The album that everybody sings on the album chart this time. */
export class MusicFestivalZjdbPlayerPage extends PageBase {
  override readonly viewName = 'YinYueJie_DSTGUI';
  protected override _asset = [`${atlas_ui}yinyuejie.atlas`];

  protected override onOpen(): void {
    const { view } = this;
    // Bound before the album is looked up, so the page can be closed even when there is none.
    this.scope.tap(view.btn_go, this.close);
    const album = chartAlbum(app.player);
    view.box_album.visible = !!album;
    if (!album) return;
    const { view_album } = view;
    view_album.img_head.skin = `${icon}${album.album_icon}.jpg`;
    view_album.img_quality.skin = `${ui}tongyong/tu_di_zj5.png`;
    view_album.img_quality1.skin = `${ui}tongyong/tu_di_zj5_1.png`;
    // Hidden, since this page sets neither a star nor a stage for the album.
    view_album.image_star.visible = view_album.image_stage.visible = false;
    view.label_name.text = album.album_name;
    view.label_num.text = `收录曲目：${album.contain_record.length}`;
    view.label_desc.text = album.album_introduce;
  }
}
