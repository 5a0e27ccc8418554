import type { Row } from '../../templates/rows';
import { TemplateStore } from '../../templates/TemplateStore';

/** Places of the music box, counted from 0. */
export const SLOTS = 20;

/** What is created in a place: a record or a treasure box. */
export const RECORD = 1;
export const BOX = 2;

/** With such a ticket a company can rob once more, after all robs of the day. */
export const ROB_TICKET = 654;

/** A place whose song or box has been made. */
export const MADE = 2;

/** Who robs for the company: places of artists and of staff, counted from 1, with 0 for an empty seat. */
export interface CreationLineup {
  star: number[];
  staff: number[];
}

export const settings = (): Row<'tb_gqcz_config'> | null => TemplateStore.getGqcz_configTempById(1);

/** The row of what is created in a place. */
export const creationOf = (id: number, type: number): Row<'tb_changpian'> | Row<'tb_gqcz_box'> | null =>
  type === RECORD ? TemplateStore.getChangpianTempById(id) : TemplateStore.getGqcz_boxTempById(id);

/** The fragments that it takes: item, count, item, count … None for what the game does not know. */
export const fragmentsOf = (id: number, type: number): readonly number[] | undefined =>
  creationOf(id, type)?.pos_info;

/** How often a company can rob in a day. */
export function robLimit(bought: number): number {
  const row = settings();
  return row ? row.count + bought * row.cost_time : 0;
}

/** By how many per cent staff of such an ability help the artists, in a district. */
export function staffBonus(ability: number, district: number): number {
  const norm = TemplateStore.getGqcz_jiequTempById(district);
  const bonuses = settings()?.yg_add ?? [];
  if (!norm?.gqcz_nengli || ability <= 0) return 0;
  const band = norm.yg_standard.findIndex((threshold) => ability / norm.gqcz_nengli <= threshold);
  return bonuses.at(band) ?? 0;
}
