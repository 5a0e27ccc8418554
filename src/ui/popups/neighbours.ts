import { app } from '../../core/base/app';
import type { PlayerData } from '../../objects/player/PlayerData';

type Method = (...args: any[]) => unknown;

/** An artist of the player. */
export interface Artist {
  /** Levels of the skills, by their place in the row of the artist. */
  readonly starSpellLv: readonly number[];
}

/** What the popups ask of managers that are built on top of them. */
export interface Neighbours {
  /** Fires `CHANGE` when the player has got or spent something. */
  itemMgr: {
    on(event: string, caller: unknown, method: Method): unknown;
    off(event: string, caller: unknown, method: Method): unknown;
    /** How much the player has of an item or of some money. */
    getMaterialCount(item: number): number;
    getItemCount(bag: number, item: number): number;
    /** Whether the player can pay [item, count …]. If not, he is led to where he gets more. */
    checkItemCount(cost: readonly number[], times?: number): boolean;
  };
  starMgr: {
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
  groupMgr: { openGroupPage(): void };
}

const money: Readonly<Record<number, (player: PlayerData) => number>> = {
  1: (player) => player.GetDiamond(),
  2: (player) => player.GetDollar(),
  19: (player) => player.GetBanknote(),
};
const amountOf = (item: number) => money[item]?.(app.objectMgr.mainPlayerData) ?? 0;

/** Answers for managers that the game does not have yet: a player without a bag has his money. */
const absent: Neighbours = {
  itemMgr: {
    on() {},
    off() {},
    getMaterialCount: amountOf,
    getItemCount: () => 0,
    checkItemCount([item, count], times = 1) {
      const needed = count * times;
      if (amountOf(item) >= needed) return true;
      app.uiRoot.gotoRechage(item, needed);
      return false;
    },
  },
  starMgr: { getStarByIndex: () => undefined, getStarSkillDesc: () => '' },
  pveMgr: { pveId: 1, getProvinceIdAndCityId: () => ['', ''], getSkillAdd: () => 0 },
  groupMgr: { openGroupPage() {} },
};

export function neighbour<Name extends keyof Neighbours>(name: Name): Neighbours[Name] {
  return (app as Partial<Neighbours>)[name] ?? absent[name];
}
