import { app } from '../../../core/app';
import { readList } from '../../../core/readJson';
import { TemplateStore } from '../../../templates/TemplateStore';
import type { StarData } from '../../artists/StarData';
import { StarMgr } from '../../artists/StarMgr';

/** What the page that asks for an artist has told. */
export interface SelectRequest {
  /** Its artists, 0 for an empty place. */
  readonly lineup: readonly number[];
  /** The place that was tapped. */
  readonly slot: number;
  /** The attribute that counts, −1 for the ability. */
  readonly attribute: number;
  /** The genre that is wanted, 0 for any, and what the record adds in per cent. */
  readonly label: number;
  readonly bonus: number;
  /** The record store that is advertised. */
  readonly store?: number;
}

/** A poster before a store, as [identity or genre, which one]. */
export const wishOf = ({ store = 0, slot }: SelectRequest): readonly number[] =>
  TemplateStore.getMdjy_shopTempById(store)?.requirement.slice(2 * slot, 2 * slot + 2) ?? [];

/** By how many per cent an artist on a poster raises the income of its store. */
export const publicityOf = ({ starId }: StarData, { store = 0, slot }: SelectRequest): number =>
  app.pveMgr.singelAdd(TemplateStore.getMdjy_shopTempById(store)?.requirement ?? [], starId, slot);

/** Who can be chosen for one purpose, and what happens then. */
export interface SelectSource {
  /** All artists, if missing. */
  readonly stars?: () => StarData[];
  /** Whether an artist is marked as standing there already. */
  readonly isPlaced?: (star: StarData, request: SelectRequest) => boolean;
  /** Nobody of them can be chosen again. */
  readonly refusesPlaced?: true;
  /** The player can hide them, and sees what they can do together. */
  readonly hidesPlaced?: true;
  /** The highest comes first; without it the order stays. */
  readonly worth?: (star: StarData, request: SelectRequest) => number;
  readonly note?: () => string;
  /** The page that asked hears of the choice, if missing. */
  readonly confirm?: (id: number, request: SelectRequest) => void;
}

const isInLineup = ({ starId }: StarData, { lineup }: SelectRequest): boolean => lineup.includes(starId);
export function announce(id: number): void {
  app.starMgr.event(StarMgr.EVENT_SEL_STAR_PAGE_CONFIRM, JSON.stringify([id]));
}

/** By how many per cent of his ability an artist counts. */
export const efficiencyOf = (star: StarData, { label, bonus }: SelectRequest): number =>
  100 +
  bonus +
  (star.hasLabel(label) ? (TemplateStore.getChangpian_configTempById(1)?.gqrh_agree_add ?? 0) : 0);

/** By the number of whoever asks. */
export const selectSources: Readonly<Record<number, SelectSource>> = {
  // The team that runs the stores.
  0: {
    isPlaced: ({ starId }) => readList<number>(app.player.GetPveStarTeam()).includes(starId),
    refusesPlaced: true,
    hidesPlaced: true,
  },
  // Those who are known for an attribute.
  4: { isPlaced: isInLineup, worth: (star, { attribute }) => star.getAttrByType(attribute) ?? 0 },
  // Shows, drafts and robberies: nobody who is out on a show.
  5: {
    isPlaced: (star, request) => isInLineup(star, request) || app.starMgr.IsBusinessing(star.index),
    refusesPlaced: true,
    hidesPlaced: true,
  },
  8: { isPlaced: isInLineup, refusesPlaced: true, hidesPlaced: true },
  // Mixes of records.
  9: {
    isPlaced: isInLineup,
    worth: (star, request) => star.starForce * efficiencyOf(star, request),
  },
  11: { isPlaced: isInLineup, hidesPlaced: true },
  // The posters before a record store. Nobody advertises two of them.
  13: {
    stars: () => [...app.starMgr.starList].sort((one, other) => one.starId - other.starId),
    isPlaced: (star, request) =>
      isInLineup(star, request) || app.pveMgr.isXuanChuan(star.starId, request.store ?? 0) > 0,
    refusesPlaced: true,
    worth: publicityOf,
  },
  // Fan clubs.
  14: {
    stars: () => app.starMgr.starListCanCreateHyh,
    note: () => `艺人等级高于${TemplateStore.getDevelop_configTempById(1)?.hyh_open ?? 0}级后可创建后援会`,
  },
  // The world draft stores its team at once. Nobody stands in two places.
  15: {
    confirm: (id, { lineup, slot }) => {
      const team = lineup.map((other, i) => (i === slot ? id : other === id ? 0 : other));
      app.network.call_world_draft_team(JSON.stringify(team));
    },
  },
};
