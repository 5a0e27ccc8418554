/*
 * Turns template rows and a piece's own figures into the picture paths and strings that a view can
 * take as they are; nothing is stored, so each function stands on its own.
 */
import { StringUtil } from '../../../core/text/StringUtil';
import type { Row } from '../../../templates/rows';
import { TemplateStore } from '../../../templates/TemplateStore';
import { getProfessionByPos } from '../../../ui/display/texts';
import { AssetPath } from '../../../ui/registry/AssetPath';
import type { StarEquip } from './StarEquip';

const { ui, icon } = AssetPath;

// How the pages show a piece.

export const frameOf = (quality: number): string => `${ui}tongyong/pzk_yr${quality}.png`;
export const badgeOf = (identity: number): string => `${ui}tongyong/tu_sff${identity}.png`;

export function itemOf(row: Row<'tb_equip'> | null | undefined): { name: string; picture: string } {
  // A missing row is looked up as id 0, and an item that is not found gives two empty strings, not
  // a path with "undefined" in it.
  const item = TemplateStore.getItemTempById(row?.equip_id ?? 0);
  return { name: item?.name ?? '', picture: item ? `${icon}${item.icon}.png` : '' };
}

/** What else a piece does, for whom it suits. */
export const specialText = ({ describe, special_need, special_attr }: Row<'tb_equip'>): string =>
  StringUtil.substitute(describe, getProfessionByPos(special_need), special_attr);

export const totalText = ({ total }: StarEquip): string => `+${Math.floor(total)}`;
