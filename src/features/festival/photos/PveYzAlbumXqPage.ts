/*
 * Shows one photo of the album with the pieces the player lacks covered, and the bonus that the
 * held ones add up to. setData must come before opening, since onOpen reads the stored id. With no
 * piece held box_limit shows and the work ends there; otherwise the text is filled in and box_view
 * grows from nothing.
 */
import { app } from '../../../core/app';
import { StringUtil } from '../../../core/text/StringUtil';
import { tween } from '../../../engine';
import { fragmentsOf } from '../../../profile/album/photos';
import { showPhoto } from '../../../profile/album/showPhoto';
import { TemplateStore } from '../../../templates/TemplateStore';
import { HtmlTextHelper } from '../../../ui/display/HtmlTextHelper';
import { getArtistRateImg } from '../../../ui/display/pictures';
import { PageBase } from '../../../ui/page/PageBase';
import { AssetPath } from '../../../ui/registry/AssetPath';

const MARGIN = 16;
const GROW = 300;

/** A photo of the album, and what its pieces help. */
export class PveYzAlbumXqPage extends PageBase {
  override readonly viewName = 'TuJian_XCXQUI';
  protected override _asset = [`${AssetPath.atlas_ui}xiangpian.atlas`];
  protected override _isTweenOpen = false;
  private photo = 0;

  setData(photo: number): void {
    this.photo = photo;
  }

  protected override onOpen(): void {
    const { view } = this;
    const row = TemplateStore.getAlbum_fragmentTempById(this.photo);
    if (!row) return;
    const held = fragmentsOf(row);
    showPhoto(view, row, (piece) => held.includes(piece));
    view.img_quality.skin = getArtistRateImg(row.quality + 1);
    view.image_new.visible = false;
    view.box_limit.visible = held.length === 0;
    view.box_info.visible = held.length > 0;
    if (held.length === 0) return;
    // A piece number is an index into row.up: with pieces 0 and 2 held the bonus is up[0] + up[2],
    // and a piece without an entry adds 0.
    const bonus = held.reduce((sum, piece) => sum + (row.up[piece] ?? 0), 0);
    const text = StringUtil.substitute(app.tujianMgr.getAttrDesByType(row.type_add), `+${bonus}`);
    HtmlTextHelper.setHtmlText(view.lab_desc, text);
    // Measured after the text is set, so that the height follows the text, with 16 to spare.
    view.img_desc.height = view.lab_desc.textHeight + MARGIN;
    view.box_view.scaleBoth(0);
    tween.to(view.box_view, { scaleX: 1, scaleY: 1 }, GROW, 'sineOut');
    this.scope.add(() => tween.clearAll(view.box_view));
  }
}
