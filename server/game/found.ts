import type { Player } from './Player';

const founders: ((player: Player, isGrown: boolean) => void)[] = [];

/** Sets up what a new company has of a feature: at its first day, or grown, with everything open. */
export function found(set: (player: Player, isGrown: boolean) => void): void {
  founders.push(set);
}

export function foundCompany(player: Player, isGrown: boolean): void {
  for (const set of founders) set(player, isGrown);
}
