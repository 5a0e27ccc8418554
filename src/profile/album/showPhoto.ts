import { TextHelper } from '../../core/text/TextHelper';
import type { ViewOf } from '../../engine';
import type { Row } from '../../templates/rows';
import { AssetPath } from '../../ui/registry/AssetPath';

/** The numbers of pieces that there are layouts for. */
const layouts = [3, 4, 6, 8];
const NAME_WIDTH = 14;

/** Shows a photo with its name; the pieces that are not found stay covered. */
export function showPhoto(
  view: ViewOf<'TuJian_XCXQUI' | 'component.TuJianT_XC1UI'>,
  row: Row<'tb_album_fragment'>,
  isFound: (piece: number) => boolean,
): void {
  const { suipian, picture, name, quality } = row;
  view.img_pic.skin = `${AssetPath.ui}xiangpian/${picture}.jpg`;
  view.img_badge.skin = `${AssetPath.ui}xiangpian/tu_cc${quality + 1}.png`;
  view.lab_name.text = TextHelper.getLimitStr(name, NAME_WIDTH);
  for (const count of layouts) view[`box_mask${count}`].visible = count === suipian;
  for (let i = 0; i < suipian; i++) view[`image_mask_${suipian}_${i}`].visible = !isFound(i);
}
