import { monday, today } from './clock';
import { follow, followAll } from './follow';
import type { Player } from './Player';

declare module './Player' {
  interface Memory {
    /** The last day on which something was done for the company. */
    day: number;
  }
}

type Rule = (player: Player, isNewWeek: boolean) => void;

const rules: Rule[] = [];

/** What begins anew with each day. Weeks begin on Mondays. */
export function everyDay(rule: Rule): void {
  rules.push(rule);
}

/** Whether the company has been there today. What an absent one has of the day is that of an older one. */
export const wasHere = ({ memory }: Player): boolean => memory.day === today();

/** Begins the day of a company, if it has not begun yet. */
export function beginDay(player: Player): void {
  const day = today();
  const { memory } = player;
  if (memory.day === day) return;
  const isFirst = memory.day === undefined;
  const isNewWeek = isFirst || memory.day! < today(monday());
  memory.day = day;
  // The first day begins with what follows from all that the company was given, and with what follows from that.
  if (isFirst) for (let i = 0; i < 2; i++) followAll(player);
  for (const rule of rules) rule(player, isNewWeek);
}

follow(beginDay);
