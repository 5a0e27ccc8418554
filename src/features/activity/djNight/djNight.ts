import { app } from '../../../core/app';
import { EventType, isRunning } from '../../../objects/global/timedEvents';
import type { Row } from '../../../templates/rows';
import { TemplateStore } from '../../../templates/TemplateStore';

export const DJ_DECK = 35;
export const DJ_POINTS = 36;

/** Item and count that one play costs. */
export const playCost = (): readonly number[] => TemplateStore.getHy_configTempById(1)?.dj_cost ?? [];

/** There is enough for a play. */
export function hasDjPlay(): boolean {
  const [item, count] = playCost();
  return isRunning(EventType.DJZY) && app.itemMgr.getMaterialCount(item) >= count;
}

const SHOWN = 1;

/** The things that a period promises at its booth. */
export const promisedItems = (period: number): number[] =>
  TemplateStore.data.tb_hy_dj
    .filter(({ group, type }) => group === period && type === SHOWN)
    .map(({ award }) => award[0]);

/** Something that a period sells for points. */
export interface DjGoods {
  readonly row: Row<'tb_hy_djshop'>;
  /** The place in the period, from 1: the server knows it by that. */
  readonly sort_id: number;
}

export const goodsOf = (period: number): DjGoods[] =>
  TemplateStore.data.tb_hy_djshop
    .filter(({ group }) => group === period)
    .map((row, place) => ({ row, sort_id: place + 1 }));
