/*
 * Keeps a tally for each player of the deeds done and passes each new one on to the registered
 * listeners. The tallies lie in the player's memory, while the one list of listeners serves all
 * players. A listener hears only of deeds counted after it was added.
 */
import type { Player } from './Player';

declare module './Player' {
  interface Memory {
    deeds: Partial<Record<Deed, number>>;
  }
}

/** What a company does again and again, and what its quests and tasks count. */
export type Deed =
  | 'training'
  | 'raising'
  | 'using'
  | 'chest'
  | 'planting'
  | 'watering'
  | 'releasing'
  | 'gold'
  | 'hit'
  | 'budgeting'
  | 'creating'
  | 'adapting'
  | 'drawing'
  | 'performing'
  | 'founding'
  | 'touring'
  | 'searching'
  | 'travelling'
  | 'outing'
  | 'praising'
  | 'recycling'
  | 'challenging'
  | 'starring'
  | 'redeeming'
  | 'hunting'
  | 'exporting'
  | 'mixing'
  | 'shelving'
  | 'flyer'
  | 'celebrating'
  | 'investing'
  | 'studying'
  | 'festival'
  | 'negotiating'
  | 'contending'
  | 'bartering'
  | 'covering'
  | 'unboxing'
  | 'flying'
  | 'charting'
  | 'debuting'
  | 'hyping'
  | 'gifting';

type Listener = (player: Player, deed: Deed, times: number) => void;

const listeners: Listener[] = [];

export function onDeed(listener: Listener): void {
  listeners.push(listener);
}

export function count(player: Player, deed: Deed, times = 1): void {
  // The tally is replaced before the listeners run, so they read the new total: with 2 done, a
  // count of 3 shows them 5.
  player.memory.deeds = { ...player.memory.deeds, [deed]: timesDone(player, deed) + times };
  for (const listener of listeners) listener(player, deed, times);
}

export const timesDone = ({ memory }: Player, deed: Deed): number => memory.deeds?.[deed] ?? 0;
