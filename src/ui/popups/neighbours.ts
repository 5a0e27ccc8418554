import { app } from '../../core/base/app';
import { EventDispatcher } from '../../engine';
import type { OpenRow } from '../../guide/gates/closedTip';
import type { PlayerData } from '../../objects/player/PlayerData';

/** An artist of the player. */
export interface Artist {
  /** Levels of the skills, by their place in the row of the artist. */
  readonly starSpellLv: readonly number[];
}

/** What the popups ask of managers that are built on top of them. */
export interface Neighbours {
  /** Fires `CHANGE` when the player has got or spent something. */
  itemMgr: EventDispatcher & {
    /** How much the player has of an item or of some money. */
    getMaterialCount(item: number): number;
    getItemCount(bag: number, item: number): number;
    /** Whether the player can pay [item, count …]. If not, he is led to where he gets more. */
    checkItemCount(cost: readonly number[], times?: number): boolean;
  };
  guideMgr: {
    /** Leads the player to a place of the game. */
    gotoPage?(place: number): void;
    /** The systems that the player can look forward to. */
    getSystemOpen(): OpenRow[];
  };
  activityMgr: {
    /** How far the rewards of the first recharge have been taken. */
    GetActShouChong(): number;
  };
  collectionMgr: { GetCangPinBaby(): number };
  starMgr: {
    /** Parts of the contract of an artist, by his index. */
    GetStarSuiPian(index: number): number;
    getStarByIndex(index: number): Artist | null | undefined;
    getStarSkillDesc(artist: number, skill: number): string;
  };
  pveMgr: {
    /** The city that the player has reached. */
    readonly pveId: number;
    /** The names of its province and of the city itself. */
    getProvinceIdAndCityId(city: number): readonly [province: string, city: string];
    /** By how many per cent the skills of a type help. */
    getSkillAdd(artist: number, type: number): number;
  };
}

const money: Readonly<Record<number, (player: PlayerData) => number>> = {
  1: (player) => player.GetDiamond(),
  2: (player) => player.GetDollar(),
  19: (player) => player.GetBanknote(),
};
const amountOf = (item: number) => money[item]?.(app.objectMgr.mainPlayerData) ?? 0;

/** Answers for managers that the game does not have yet: a player without a bag has his money. */
const absent: Neighbours = {
  itemMgr: Object.assign(new EventDispatcher(), {
    getMaterialCount: amountOf,
    getItemCount: () => 0,
    checkItemCount([item, count]: readonly number[], times = 1) {
      const needed = count * times;
      if (amountOf(item) >= needed) return true;
      app.uiRoot.gotoRechage(item, needed);
      return false;
    },
  }),
  guideMgr: { getSystemOpen: () => [] },
  activityMgr: { GetActShouChong: () => 0 },
  collectionMgr: { GetCangPinBaby: () => 0 },
  starMgr: { GetStarSuiPian: () => 0, getStarByIndex: () => undefined, getStarSkillDesc: () => '' },
  pveMgr: { pveId: 1, getProvinceIdAndCityId: () => ['', ''], getSkillAdd: () => 0 },
};

export function neighbour<Name extends keyof Neighbours>(name: Name): Neighbours[Name] {
  return (app as Partial<Neighbours>)[name] ?? absent[name];
}
