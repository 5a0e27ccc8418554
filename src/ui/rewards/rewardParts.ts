import type { Node } from '../../engine';

/** How the player's fans grow towards the next prize. */
export type FansBar = Node & { setData(before: number, added: number): void };

/** Parts of the reward popup that features bring along; without them it shows the rewards alone. */
export const rewardParts: { fansBar?: new () => FansBar } = {};
