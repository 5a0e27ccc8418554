/*
 * Fills the card of one tutor for the pickers. LineupTutorCell takes a row, works out the ability
 * text and passes it to showTutorCard, then adds the marks for placed and selected itself. The
 * conversion for stores is exported apart from the card, so that the tutor picker can apply the
 * same rate to the sum of a whole lineup.
 */
import { TextHelper } from '../../../core/text/TextHelper';
import type { ViewOf } from '../../../engine';
import { getArtistRateImg, getSkinByAttrType } from '../../../ui/display/pictures';
import { ItemViewBase } from '../../../ui/page/ItemViewBase';
import { AssetPath } from '../../../ui/registry/AssetPath';
import type { Tutor } from '../../tutors/Tutor';

/** A tutor who can be chosen. */
export interface LineupTutor {
  readonly tutor: Tutor;
  readonly isSelected: boolean;
  readonly isPlaced: boolean;
  /** The attribute that counts, −1 for the ability. */
  readonly attribute: number;
  /** In the stores tutors count less. */
  readonly isOfStores: boolean;
}

const NAME_WIDTH = 8;
/** In thousandths. */
const DS_XISHU = 393;

/**
 * The result is rounded down, so convert a sum once, not its parts: a force of 10 gives 3, and two
 * of them converted apart give 6, but 20 gives 7.
 */
export const storeForce = (force: number): number => Math.floor((force * DS_XISHU) / 1000);

/** A tutor with what counts, on the card that all pickers share. */
export function showTutorCard(
  view: ViewOf<'component.ZhenRongT_DSUI'>,
  tutor: Tutor,
  attribute: number,
  ability: string,
): void {
  const { quality, name, major_attr, row } = tutor;
  view.image_add.visible = view.image_red.visible = false;
  view.image_bg.skin = `${AssetPath.ui}tongyong/tu_di_ds${quality}.png`;
  view.image_quality.skin = getArtistRateImg(quality);
  view.image_tutor.skin = `${AssetPath.icon}${row?.icon}.png`;
  view.image_major_attr.skin = getSkinByAttrType(major_attr);
  view.txt_name.text = TextHelper.getLimitStr(TextHelper.getPlayerName(name), NAME_WIDTH);
  // Ability and attribute exclude each other: −1 shows the ability, 0 and above the box with the
  // attribute.
  view.txt_ability.visible = attribute < 0;
  view.box_attr.visible = attribute >= 0;
  view.txt_ability.text = ability;
  view.image_attr.skin = getSkinByAttrType(attribute);
  view.txt_attr.text = TextHelper.sampleNum(tutor.getAttrByType(attribute));
}

export class LineupTutorCell extends ItemViewBase {
  override readonly viewName = 'component.ZhenRongT_DSUI';

  override set dataSource(row: LineupTutor | null) {
    // Without a row the card keeps what it showed before.
    if (!row) return;
    const { view } = this;
    const { tutor, isSelected, isPlaced, attribute, isOfStores } = row;
    const ability = isOfStores ? storeForce(tutor.force) : Math.floor(tutor.force);
    showTutorCard(view, tutor, attribute, `能力:${TextHelper.sampleNum(ability)}`);
    view.image_lining.visible = isPlaced;
    view.label_black_desc.text = '已上阵';
    view.image_sel.visible = isSelected;
  }
}
