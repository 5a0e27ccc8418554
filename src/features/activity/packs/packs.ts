import { app } from '../../../core/base/app';
import type { Row } from '../../../templates/rows';
import { TemplateStore } from '../../../templates/TemplateStore';
import { EventType } from '../timedEvents';

export type Pack = Row<'tb_zdzmlb'>;

/** A pack of a timed event in its current period. */
export interface PackEntry {
  readonly type: number;
  /** The place among the packs of the period, from 1: the server knows the pack by it. */
  readonly sort_id: number;
  readonly pack: Pack;
  readonly bought: number;
  readonly isLeft: boolean;
}

/** What each event sells, how often the player had it, and how he asks for what needs no real money. */
interface Seller {
  readonly packs: () => readonly Pack[];
  readonly bought: (place: number) => number;
  readonly ask: (sortId: number) => void;
}

const sellers: Readonly<Record<number, Seller>> = {
  [EventType.XYZM]: {
    packs: () => TemplateStore.data.tb_zdzmlb,
    bought: (place) => app.objectMgr.mainPlayerData.GetActiveZdzmCount(place),
    ask: (sortId) => app.network.call_acs_zdzm(sortId),
  },
};

export function packsOf(type: number): PackEntry[] {
  const { packs, bought } = sellers[type];
  const period = app.objectMgr.mainPlayerData.GetActiveQiShu(type);
  return packs()
    .filter(({ group }) => group === period)
    .map((pack, place) => {
      const count = bought(place);
      return { type, sort_id: place + 1, pack, bought: count, isLeft: count < pack.limit };
    });
}

export const askForPack = ({ type, sort_id }: PackEntry): void => sellers[type].ask(sort_id);
