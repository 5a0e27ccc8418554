/** The games of the park take turns of two days, from the second day of the server on. Days count from its opening. */
const [GAMES, LENGTH] = [3, 2];

/** The turn of a day. */
export const turnOf = (day: number): number => Math.floor((day - 1) / LENGTH);
/** The days of a turn. */
export const daysOf = (turn: number): number[] =>
  Array.from({ length: LENGTH }, (_, i) => LENGTH * turn + 1 + i);
/** The game of a turn, from 1. */
export const gameOf = (turn: number): number => (((turn % GAMES) + GAMES) % GAMES) + 1;
/** How many turns a game waits while another is played. */
export const turnsUntil = (game: number, current: number): number => (game - current + GAMES) % GAMES;
