import { readObject } from '../../core/readJson';
import type { PlayerData } from '../../objects/player/PlayerData';
import type { Row } from '../../templates/rows';
import { TemplateStore } from '../../templates/TemplateStore';

/** What is sold at a destination, and who is on the way there. */
export interface PlaneOrder {
  /** The place of the destination, from 0. Requests and tables count from 1. */
  readonly pos: number;
  /** The kind of the plane, 0 for none. */
  readonly plane_id: number;
  readonly item_list: readonly { readonly reward: readonly [item: number, count: number] }[];
}

export const DESTINATIONS = 8;

export function readOrder(text: string): PlaneOrder | undefined {
  const order = readObject(text);
  if (!order) return undefined;
  const goods = Array.isArray(order.item_list) ? order.item_list : [];
  return {
    pos: Number(order.pos) || 0,
    plane_id: Number(order.plane_id) || 0,
    item_list: goods.filter((entry) => Array.isArray(entry?.reward)),
  };
}

/** What can open a destination. */
export const Opening = { SCALE: 1, VIP: 2, LISTING: 3 } as const;

const measures: Readonly<Record<number, (player: PlayerData) => number>> = {
  [Opening.SCALE]: (player) => player.GetCompanyScale(),
  [Opening.VIP]: (player) => player.GetVip(),
  [Opening.LISTING]: (player) => player.GetListedId(),
};

export function isReachable(player: PlayerData, { open: [type, value] }: Row<'tb_tjp_map'>): boolean {
  const measure = measures[type];
  return !!measure && measure(player) >= value;
}

export interface Flights {
  readonly left: number;
  readonly total: number;
}

/** How often planes may still leave today. */
export function flightsOf(player: PlayerData): Flights {
  const total = (TemplateStore.getTjp_configTempById(1)?.tjp_time ?? 0) + player.GetBuyPlaneFlight();
  return { left: total - player.GetPlaneFlight(), total };
}

/** Minutes as hours, without what comes after the first decimal. */
export const hoursOf = (minutes: number): number => Math.floor(minutes / 6) / 10;
