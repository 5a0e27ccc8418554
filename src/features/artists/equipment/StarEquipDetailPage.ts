/*
 * Shows a worn piece with its value, its special effect and the artists who could wear it, and
 * leads on to replacing or strengthening it. setData must supply the piece, the artist's index and
 * the place before opening. The view is filled once in onOpen, with no listener for later changes.
 * Both buttons close this page and hand the stored values to the next one.
 */
import { app } from '../../../core/app';
import { HtmlUtil } from '../../../core/text/HtmlUtil';
import { HtmlTextHelper } from '../../../ui/display/HtmlTextHelper';
import { getSkinByAttrType } from '../../../ui/display/pictures';
import { showArtistStars } from '../../../ui/display/stars';
import { PageBase } from '../../../ui/page/PageBase';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { PageId } from '../../../ui/registry/PageId';
import type { StarEquip } from './StarEquip';
import { centreHeads, MOST_HEADS, StarHeadCell } from './StarHeadCell';
import { frameOf, itemOf, specialText, totalText } from './showPiece';

const colors = { active: '#98ff6f', idle: '#bea8ff' };

/** A piece that an artist wears, and the ways to change it. */
export class StarEquipDetailPage extends PageBase {
  override readonly viewName = 'YiRen_ZBXQUI';
  protected override _asset = [`${AssetPath.atlas_ui}yiren.atlas`];
  protected override _isTweenOpen = false;
  private piece!: StarEquip;
  private starIdx = 0;
  private place = 0;

  setData(piece: StarEquip, starIdx: number, place: number): void {
    this.piece = piece;
    this.starIdx = starIdx;
    this.place = place;
  }

  protected override onOpen(): void {
    const { piece, scope, view } = this;
    const { starMgr, equipMgr } = app;
    // The piece must have a template row; its type decides both the comparison with idle pieces
    // and the list of artists.
    const { pos } = piece.temp!;
    const { name, picture } = itemOf(piece.temp);
    view.txt_name.text = `Lv.${piece._lv} ${name}`;
    view.image_equip.skin = picture;
    view.image_attr.skin = getSkinByAttrType(piece._attrType);
    view.txt_attr.text = totalText(piece);
    view.image_quality.skin = frameOf(piece._quality);
    showArtistStars(view.view_equip_star, piece._grade);
    view.view_equip_star.visible = piece._grade > 0;
    HtmlTextHelper.setHtmlText(view.txt_desc, this.describeSpecial());
    // Marks the replace button's side when an idle piece of this type has at least the same
    // template quality and a larger total.
    view.image_rp_0.visible = equipMgr.havaUnwearEquipByType(pos, piece.index);
    view.image_rp_1.visible = starMgr.singleStarEquipStreng(piece);

    const artists = equipMgr.getWearStarById(pos).slice(0, MOST_HEADS);
    view.list.itemRender = StarHeadCell;
    view.list.array = artists;
    centreHeads(view.box_list, artists.length);
    scope.tap(view.btn_replace, this.replace);
    scope.tap(view.btn_streng, this.strengthen);
  }

  /**
   * The special effect is active if the piece's special_need equals the artist's identity: a need
   * of 2 suits identity 2 and no other. If no artist is found at the index, it shows as inactive.
   * The result contains colour markup, so it has to be set as HTML text.
   */
  private describeSpecial(): string {
    const { temp } = this.piece;
    if (!temp!.special_attr) return HtmlUtil.addHtmlColor('该装备无额外加成属性', colors.idle);
    const isActive = temp!.special_need === app.starMgr.getStarByIndex(this.starIdx)?.starTemp?.identity;
    const state = isActive
      ? HtmlUtil.addHtmlColor('(已激活)', colors.active)
      : HtmlUtil.addHtmlColor('(未激活)', colors.idle);
    return specialText(temp!) + state;
  }

  private replace(): void {
    // Both values are read before closing, so the next page gets them whatever close does to this
    // one.
    const { starIdx, place } = this;
    this.close();
    app.open(PageId.WEAR_SP, starIdx, place);
  }

  private strengthen(): void {
    const { piece } = this;
    this.close();
    app.open(PageId.STAR_EQUIP_STRENG_PAGE, piece);
  }
}
