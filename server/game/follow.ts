import type { Player } from './Player';

const rules: ((player: Player) => void)[] = [];

/** What follows from all else that a company has, as the progress of a quest: worked out before anything is sent. */
export function follow(rule: (player: Player) => void): void {
  rules.push(rule);
}

export function followAll(player: Player): void {
  for (const rule of rules) rule(player);
}
