import { app } from '../../../core/app';
import { TextHelper } from '../../../core/text/TextHelper';
import type { ViewOf } from '../../../engine';
import {
  getArtistIdentifyImg,
  getArtistRateImg,
  getMusicLabelSkin,
  getSkinByAttrType,
} from '../../../ui/display/pictures';
import { showArtistStars } from '../../../ui/display/stars';
import { ItemViewBase } from '../../../ui/page/ItemViewBase';
import { AssetPath } from '../../../ui/registry/AssetPath';
import type { StarData } from '../../artists/StarData';

/** An artist who can be chosen. */
export interface LineupStar {
  readonly star: StarData;
  readonly isSelected: boolean;
  readonly isPlaced: boolean;
  /** The attribute that counts, −1 for the ability. */
  readonly attribute: number;
  /** The genre that is wanted, 0 for any. */
  readonly label: number;
  readonly poster?: Poster;
}

/** What an artist would do for a record store. */
export interface Poster {
  readonly bonus: number;
  /** The picture of what the place asks for, "" for nothing, and whether he is that. */
  readonly wish: string;
  readonly asksGenre: boolean;
  readonly suits: boolean;
  /** The store that he advertises already, "" for none. */
  readonly elsewhere: string;
}

/** An artist with what counts, on the card that all pickers share. */
export function showStarCard(
  view: ViewOf<'component.ZhenRongT_YRUI'>,
  star: StarData,
  attribute: number,
): void {
  const { quality = 0, identity = 0 } = star.starTemp ?? {};
  for (const unused of [view.box_tool, view.image_add, view.image_sel, view.image_limit])
    unused.visible = false;
  view.image_bg.skin = `${AssetPath.ui}tongyong/tu_di_yr${quality}.png`;
  view.image_quality.skin = getArtistRateImg(quality);
  view.image_star.skin = app.starMgr.getStarIcon(star.starId);
  view.image_type.skin = getArtistIdentifyImg(identity);
  view.txt_name.text = TextHelper.getPlayerName(star.starAllName);
  showArtistStars(view.box_Star, Math.max(star.starXing, 1), false);
  view.txt_ability.visible = attribute < 0;
  view.box_attr.visible = attribute >= 0;
  view.txt_ability.text = `能力:${TextHelper.sampleNum(star.starForce)}`;
  view.image_attr.skin = getSkinByAttrType(attribute);
  view.txt_attr.text = TextHelper.sampleNum(star.getAttrByType(attribute) ?? 0);
}

/** What an artist is, or the genre that is wanted. */
const [SEAL, TAG] = [
  [48, 48],
  [84, 42],
] as const;

export class LineupStarCell extends ItemViewBase {
  override readonly viewName = 'component.ZhenRongT_YRUI';

  protected override onCreate(): void {
    this.view.scaleBoth(0.9);
  }

  override set dataSource({ star, isSelected, isPlaced, attribute, label, poster }: LineupStar) {
    const { view } = this;
    showStarCard(view, star, attribute);
    view.image_lining.visible = isPlaced;
    view.txt_lining.text = '已上阵';
    view.image_sel_1.visible = isSelected;
    view.image_type.gray = label > 0 && !star.hasLabel(label);
    if (label > 0) view.image_type.skin = getMusicLabelSkin(label);
    const [width, height] = label > 0 || poster?.asksGenre ? TAG : SEAL;
    view.image_type.setSize(width, height);
    if (!poster) return;
    view.txt_ability.text = `门店效益+${poster.bonus}%`;
    if (poster.elsewhere) view.txt_lining.text = `在${poster.elsewhere}中宣传`;
    if (poster.wish) view.image_type.skin = poster.wish;
    view.image_type.gray = !poster.suits;
  }
}
