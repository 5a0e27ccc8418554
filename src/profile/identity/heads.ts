/*
 * Holds the rules on heads that the cells and the grid share. The type of a row decides how its
 * target is read: as an artist, a company scale or an outfit item.
 */
import { app } from '../../core/app';
import { StringUtil } from '../../core/text/StringUtil';
import { HeadType } from '../../objects/HeadType';
import type { Row } from '../../templates/rows';
import { TemplateStore } from '../../templates/TemplateStore';

export const pictureOf = ({ picture }: Row<'tb_head'>): string => `ui/q_head/${picture}.jpg`;

/**
 * The worn head is kept as encoded text, so it is matched by picture path and not by id. The path
 * includes the ending, so 'lead_1.jpg' is not found in 'lead_10.jpg'.
 */
export const isCurrent = (row: Row<'tb_head'>): boolean =>
  StringUtil.safeDecode(app.player.GetHead()).includes(pictureOf(row));

/** Whether the player may wear a head. */
export function isOwned({ type, target }: Row<'tb_head'>): boolean {
  const player = app.player;
  // Outfits are looked up by the shop id of their item, not by the item's own id. A missing item
  // or a shop id of 0 counts as not owned.
  const outfit = type === HeadType.OUTFIT && TemplateStore.getItemTempById(target)?.shop_id;
  if (type === HeadType.ARTIST) return app.starMgr.isHaveStarById(target);
  if (type === HeadType.SCALE) return player.GetCompanyScale() >= target;
  return type === HeadType.PLAIN || (!!outfit && player.GetStarClotheBit(outfit));
}

/** What the player lacks for a head. */
export function missingText({ type, target }: Row<'tb_head'>): string {
  if (type === HeadType.ARTIST) return '未获得相应明星';
  if (type === HeadType.OUTFIT) return '未获得相应典藏服装';
  // Plain heads, and scales without a template, give an empty text.
  const scale = type === HeadType.SCALE && TemplateStore.getQiyeTempById(target)?.name;
  return scale ? `企业规模达到${scale}获得` : '';
}
