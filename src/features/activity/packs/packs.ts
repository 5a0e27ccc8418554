import { app } from '../../../core/app';
import { EventType } from '../../../objects/global/timedEvents';
import { itemIds } from '../../../objects/player/itemIds';
import type { Row } from '../../../templates/rows';
import { TemplateStore } from '../../../templates/TemplateStore';
import { UIColor } from '../../../ui/registry/UIColor';

export type Pack = Omit<Row<'tb_zdzmlb'>, 'recharge_type'>;
type Payment = 'nothing' | 'items' | 'money';

/** A pack of a timed event in its current period. */
export interface PackEntry {
  readonly type: number;
  /** The place among the packs of the period, from 1: the server knows the pack by it. */
  readonly sort_id: number;
  readonly pack: Pack;
  readonly payment: Payment;
  /** It can be had anew every day. */
  readonly isDaily: boolean;
  readonly bought: number;
  readonly isLeft: boolean;
}

/** What an event sells, how often the player had it, and how he asks for what needs no real money. */
interface Seller<Sold extends Pack = any> {
  readonly packs: () => readonly Sold[];
  readonly bought: (place: number) => number;
  readonly ask: (sortId: number) => void;
  /** By the type of the pack. */
  readonly payments: readonly Payment[];
  readonly isDaily: (pack: Sold) => boolean;
  /** Whoever has too little of the price is helped to this. */
  readonly help: (pack: Sold) => number;
  /** How prices look: those that can be paid with items, and those in money. */
  readonly affordable: string;
  readonly money: string;
}

const sellers: Readonly<Record<number, Seller>> = {
  [EventType.XYZM]: {
    packs: () => TemplateStore.data.tb_zdzmlb,
    bought: (place) => app.player.GetActiveZdzmCount(place),
    ask: (sortId) => app.network.call_acs_zdzm(sortId),
    payments: ['nothing', 'items', 'money'],
    isDaily: ({ recharge_type }: Row<'tb_zdzmlb'>) => recharge_type === 0,
    help: () => itemIds.ITEM_DIAMOND,
    affordable: UIColor.COLOR_GREEN,
    money: '￥{0}',
  },
  [EventType.DJZY]: {
    packs: () => TemplateStore.data.tb_hy_djlb,
    bought: (place) => app.player.GetActiveDjzyLiBaoByte(place),
    ask: (sortId) => app.network.call_acs_djzy_libao(sortId),
    payments: ['items', 'money', 'money'],
    isDaily: ({ type }) => type < 2,
    help: ({ cost }) => cost[0],
    affordable: UIColor.COLOR_WHITE,
    money: '￥ {0}',
  },
};

export const sellerOf = ({ type }: PackEntry): Seller => sellers[type];

export function packsOf(type: number): PackEntry[] {
  const { packs, bought, payments, isDaily } = sellers[type];
  const period = app.player.GetActiveQiShu(type);
  return packs()
    .filter(({ group }) => group === period)
    .map((pack, place) => {
      const count = bought(place);
      return {
        type,
        sort_id: place + 1,
        pack,
        payment: payments[pack.type] ?? 'money',
        isDaily: isDaily(pack),
        bought: count,
        isLeft: count < pack.limit,
      };
    });
}
