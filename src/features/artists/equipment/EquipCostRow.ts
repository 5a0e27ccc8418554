/*
 * Shows one piece in the list from which the player picks what to consume. The page hands over a
 * CostChoice through dataSource, and the row fills its view from the piece in it. A tap goes back
 * to the page through the choice's own toggle, so the page decides and the row merely shows the
 * result.
 */
import { ArtistQuality } from '../../../objects/qualities';
import { getSkinByAttrType } from '../../../ui/display/pictures';
import { showArtistStars } from '../../../ui/display/stars';
import { ItemViewBase } from '../../../ui/page/ItemViewBase';
import { AssetPath } from '../../../ui/registry/AssetPath';
import type { StarEquip } from './StarEquip';
import { frameOf, itemOf, specialText, totalText } from './showPiece';

/** A piece that can be consumed. */
export interface CostChoice {
  piece: StarEquip;
  isChosen: boolean;
  /** Chooses the piece or leaves it, if the page allows that. */
  toggle(choice: CostChoice): void;
}

export class EquipCostRow extends ItemViewBase {
  override readonly viewName = 'component.HuiShouT_XZSP2UI';
  private choice!: CostChoice;

  protected override onCreate(): void {
    this.view.image_grid.skin = `${AssetPath.ui}yiren/tu_yr1.png`;
    // Bound once per row; the handler looks up the current choice, so it still fits after the list
    // gives the row other data.
    this.scope.tap(this.view.btn_check, this.toggle);
  }

  /**
   * The piece needs a row in the tables, because its description is read from temp without a
   * check.
   */
  override set dataSource(choice: CostChoice) {
    const { view } = this;
    const { piece } = choice;
    const { name, picture } = itemOf(piece.temp);
    this.choice = choice;
    view.btn_check.selected = choice.isChosen;
    view.txt_lv.text = `Lv.${piece._lv}`;
    view.txt_desc.text = specialText(piece.temp!);
    view.txt_name.text = name;
    view.img_item.skin = picture;
    view.image_quality.skin = frameOf(piece._quality);
    view.img_attr.skin = getSkinByAttrType(piece._attrType);
    view.txt_attr.text = totalText(piece);
    showArtistStars(view.view_star, piece._grade);
    view.view_star.visible = piece._grade > 0;
    // The player has put something into a simple piece.
    view.image_red.visible =
      piece.isIdle && piece._quality < ArtistQuality.SSR && (piece._lv !== 1 || piece._grade !== 0);
  }

  private toggle(): void {
    this.choice.toggle(this.choice);
    // The page may refuse, for example at its limit, so the mark follows isChosen and not the tap.
    this.view.btn_check.selected = this.choice.isChosen;
  }
}
