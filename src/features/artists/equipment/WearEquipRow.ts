/*
 * Draws one piece as a row and offers the one action that suits it: put it on an empty place, swap
 * it in, or take it off. The same class serves the rows of the list and the header for the worn
 * piece; the choice handed to dataSource says which. Taps send requests only, and the rows are
 * drawn again when their data is set anew.
 */
import { app } from '../../../core/app';
import { getSkinByAttrType } from '../../../ui/display/pictures';
import { showArtistStars } from '../../../ui/display/stars';
import type { Asking } from '../../../ui/page/Asking';
import { ItemViewBase } from '../../../ui/page/ItemViewBase';
import { GuideId } from '../../../ui/registry/GuideId';
import { PageId } from '../../../ui/registry/PageId';
import { isGuided } from '../../../ui/root/gates';
import type { StarData } from '../StarData';
import type { StarEquip } from './StarEquip';
import { badgeOf, frameOf, itemOf, specialText, totalText } from './showPiece';

/** A piece that an artist could wear at one of his places. */
export interface WearChoice {
  piece: StarEquip;
  /**
   * The number by which the star manager finds the artist, not his id.
   */
  starIdx: number;
  /**
   * Which of his places is meant; it picks the entry in equipIndex.
   */
  index: number;
  /** The row above the others, for the piece that he wears. */
  isHeader: boolean;
  /** Shared by all rows. */
  changing: Asking;
}

const PUT_ON = 0;
const TAKE_OFF = 1;

/** One piece to choose, with what can be done with it. */
export class WearEquipRow extends ItemViewBase {
  override readonly viewName = 'component.YiRenT_SPUI';
  private choice!: WearChoice;

  protected override onCreate(): void {
    // Bound once for the life of the row. The handlers read the choice at the time of the tap, so
    // a row that is given another piece acts on that one.
    const { btn_use, btn_replace, btn_off } = this.view;
    this.scope.tap(btn_use, this.use);
    this.scope.tap(btn_replace, this.putOn);
    this.scope.tap(btn_off, this.takeOff);
  }

  private get star(): StarData {
    // Looked up on each use, so a row sees the artist's present pieces. starIdx has to be valid,
    // as the result isn't checked for null.
    return app.starMgr.getStarByIndex(this.choice.starIdx)!;
  }

  override set dataSource(choice: WearChoice) {
    this.choice = choice;
    const { view } = this;
    const { piece } = choice;
    const temp = piece.temp!;
    const { name, picture } = itemOf(temp);
    view.box_attr_1.visible = false;
    view.txt_desc.text = specialText(temp);
    view.image_identify.visible = temp.special_need !== 0;
    // The badge keeps its old picture if the piece needs no identity; the line above hides it
    // then.
    if (temp.special_need) view.image_identify.skin = badgeOf(temp.special_need);
    view.txt_name.text = `Lv.${piece._lv} ${name}`;
    view.img_item.skin = picture;
    view.image_quality.skin = frameOf(piece._quality);
    showArtistStars(view.view_stars, piece._grade);
    view.view_stars.visible = piece._grade > 0;
    view.img_attr.skin = getSkinByAttrType(piece._attrType);
    view.txt_attr.text = totalText(piece);
    this.showButtons(choice);
  }

  private showButtons({ piece, index, isHeader }: WearChoice): void {
    const { txt_user, btn_use, btn_replace, btn_off } = this.view;
    const isFree = !app.equipMgr.getWorn(this.star.equipIndex[index]);
    const isOwn = piece._starId === this.star.starId;
    // A header over an empty place would offer nothing, so it hides itself.
    this.visible = !(isFree && isHeader);
    // Exactly one of the three buttons shows: use for an empty place, off for the artist's own
    // piece, replace for any other.
    btn_use.visible = isFree;
    btn_replace.visible = !isFree && !isOwn;
    btn_off.visible = !isFree && isOwn;
    // The label follows the piece and not the place: an idle piece is put on, even if it pushes
    // out another, while one that somebody wears is swapped.
    btn_use.label = piece.isIdle ? '穿 戴' : '替 换';
    btn_replace.label = btn_use.label;
    txt_user.visible = !piece.isIdle;
    txt_user.text = isOwn ? '当前装备' : `${piece._starName}正在使用`;
  }

  /** Fills an empty place, which is where the guide to equipment ends. */
  private use(): void {
    this.putOn();
    if (isGuided(GuideId.QUEST_YIREN_EQUIP)) app.uiRoot.general.close(PageId.WEAR_SP);
  }

  private putOn(): void {
    const { piece, changing } = this.choice;
    // The object is shared by the whole list, so after a tap on one row a quick tap on another is
    // held back too, and the place isn't changed twice.
    changing.ask(true, () => app.network.call_star_equip_wear(PUT_ON, piece.index, this.star.starId));
  }

  private takeOff(): void {
    const { piece, changing } = this.choice;
    // Names the wearer recorded on the piece, where putOn names the artist of this page.
    changing.ask(true, () => app.network.call_star_equip_wear(TAKE_OFF, piece.index, piece._starId));
  }
}
