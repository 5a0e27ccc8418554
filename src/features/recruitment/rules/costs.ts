/** The pools that artists are drawn from. */
export const Pool = { NONE: -1, BASIC: 0, THEMED: 1, WISH: 100 } as const;

const tickets: Readonly<Record<number, number>> = { [Pool.THEMED]: 174, [Pool.WISH]: 163 };
const TICKET = 107;
export const ticketOf = (pool: number): number => tickets[pool] ?? TICKET;

/** Draws at once. */
export type Times = 1 | 10;

/** What a draw is paid from. */
export interface Purse {
  readonly pool: number;
  readonly times: Times;
  /** Tickets of the pool. */
  readonly held: number;
  /** Diamonds for a ticket. */
  readonly price: number;
  /** What is left of a price: 0.9 takes a tenth off. */
  readonly discount: number;
  readonly isFree: boolean;
}

export type Cost =
  | { readonly kind: 'free' }
  | { readonly kind: 'tickets'; readonly held: number; readonly need: number }
  | { readonly kind: 'diamonds'; readonly amount: number };

/** Prices with a discount have at most two decimals. */
const price = (amount: number): number => Math.round(amount * 100) / 100;

/** What a draw costs: tickets as soon as the player has any. */
export function costOf({ pool, times, held, price: each, discount, isFree }: Purse): Cost {
  if (isFree && pool === Pool.BASIC && times === 1) return { kind: 'free' };
  if (pool !== Pool.BASIC || held > 0) return { kind: 'tickets', held, need: times };
  return { kind: 'diamonds', amount: price(each * times * discount) };
}

/** Wishes are paid with whole tickets, or so often a day in diamonds. */
export function wishCostOf(
  { times, held, price: each }: Pick<Purse, 'times' | 'held' | 'price'>,
  paid: number,
  limit: number,
): Cost {
  const isOver = times === 1 ? paid >= limit : paid + times > limit;
  return held >= times || isOver
    ? { kind: 'tickets', held, need: times }
    : { kind: 'diamonds', amount: price(each * times) };
}

/** Diamonds for the tickets that are missing. */
export const missingPrice = ({ times, held, price: each, discount }: Purse): number =>
  price(Math.max(times - held, 0) * each * discount);

/** What stands between a player and his draw. */
export type Next = 'draw' | 'tickets' | 'diamonds' | 'missing';

/** What a tap on a draw leads to: the draw, or whatever the player lacks. Some tickets can be made up to ten. */
export function nextOf(purse: Purse, diamonds: number): Next {
  const cost = costOf(purse);
  if (cost.kind === 'free') return 'draw';
  if (cost.kind === 'diamonds') return cost.amount > diamonds ? 'diamonds' : 'draw';
  if (cost.held >= cost.need) return 'draw';
  return purse.pool === Pool.BASIC ? 'missing' : 'tickets';
}

const DRAWS_OF_A_DAY = 2;

/** When a single draw from the basic pool is free: once a day, and while everybody may draw more. */
export interface FreeDraw {
  /** In seconds, as everything here. */
  readonly freeTime: number;
  /** The draws of the day that the activity gave. */
  readonly activityDraws: number;
  readonly isActivityOpen: boolean;
  readonly activityEnd: number;
}

export const isActivityDraw = (
  { activityDraws, isActivityOpen, activityEnd }: FreeDraw,
  now: number,
): boolean => isActivityOpen && activityEnd >= now && activityDraws < DRAWS_OF_A_DAY;

export const isFreeDraw = (state: FreeDraw, now: number): boolean =>
  state.freeTime <= now || isActivityDraw(state, now);
