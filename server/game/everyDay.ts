import { monday, today } from './clock';
import { follow, followAll } from './follow';
import type { Player } from './Player';
import { each, world } from './world';

declare module './Player' {
  interface Memory {
    /** The last day on which something was done for the company. */
    day: number;
    /** The last day that has begun for anybody on its server: what had ended by then is settled for it. */
    settled: number;
  }
}

type Rule = (player: Player, isNewWeek: boolean) => void;

const rules: Rule[] = [];

/** What begins anew with each day. Weeks begin on Mondays. */
export function everyDay(rule: Rule): void {
  rules.push(rule);
}

type Ending = (player: Player) => (() => void) | undefined;

const endings: Ending[] = [];

/**
 * Ends contests: when the first company of a server begins a day, for all of them at once. The rule looks at what they
 * had; only when all have been looked at, what it gives back hands out the prize and clears the way for the next contest.
 */
export function endDay(rule: Ending): void {
  endings.push(rule);
}

/** Prizes are told to whoever is there, which would begin his day and settle everything once more. */
let isSettling = false;

function settle(player: Player): void {
  isSettling = true;
  const day = today();
  const due = [player, ...world.others(player)].filter(({ memory }) => memory.settled !== day);
  const awards: ReturnType<Ending>[] = [];
  each(due, (one) => {
    for (const rule of endings) awards.push(rule(one));
  });
  each(awards, (award) => award?.());
  for (const { memory } of due) memory.settled = day;
  isSettling = false;
}

/** Whether the company has been there on the last day. What an absent one has of the day is that of an older one. */
export const wasHere = ({ memory }: Player): boolean => memory.day === memory.settled;

/** Begins the day of a company, if it has not begun yet. */
export function beginDay(player: Player): void {
  const day = today();
  const { memory } = player;
  if (memory.day === day || isSettling) return;
  const isFirst = memory.day === undefined;
  const isNewWeek = isFirst || memory.day! < today(monday());
  // The first day begins with what follows from all that the company was given, and with what follows from that.
  if (isFirst) {
    memory.day = day;
    for (let i = 0; i < 2; i++) followAll(player);
  }
  settle(player);
  memory.day = day;
  for (const rule of rules) rule(player, isNewWeek);
}

follow(beginDay);
