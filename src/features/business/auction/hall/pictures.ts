/*
 * Builds the image paths of the auction hall from template rows and fixed folders; a lot whose id
 * has no row gets an empty string instead of a path.
 */
import { TemplateStore } from '../../../../templates/TemplateStore';
import { getItemIcon } from '../../../../ui/display/pictures';
import { AssetPath } from '../../../../ui/registry/AssetPath';

const { ui, icon } = AssetPath;
const CHIPS = 33;

export function lotPicture(lot: number): string {
  const row = TemplateStore.getAuction_goodsTempById(lot);
  return row ? `${ui}shangwubu_jpwp/${row.icon}.png` : '';
}

export const stampOf = (isSold: boolean): string => `${ui}shangwubu_jp/${isSold ? 'tu_cj' : 'tu_lp'}.png`;

export const chipPicture = (): string => `${icon}${getItemIcon(CHIPS)}.png`;
