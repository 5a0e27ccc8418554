import { TemplateStore } from '../../../templates/TemplateStore';
import { type AuctionGoods, lotPrice, PriceKind } from '../AuctionGoods';

/** How a seat moves, as the server is told. Only the player asks for the end of a lot. */
export const Move = { OUT: 0, BUY_OUT: 1, BID: 2, SETTLE: 3 } as const;

export interface Room {
  readonly phase: 'showcase' | 'bidding' | 'settling' | 'settled' | 'over';
  /** The player's guid. */
  readonly me: string;
  readonly lots: readonly AuctionGoods[];
  /** The slot of the lot that is up, and of those that have been. */
  readonly slot: number;
  readonly done: readonly number[];
  /** The highest bid, 0 as long as there is none, whose it is, and how it was told. */
  readonly price: number;
  readonly leader: number;
  readonly lastBid?: Ask;
  /** Bidders who do not want this lot. */
  readonly quitters: readonly number[];
  readonly hasSkipped: boolean;
  /** Milliseconds between two moves, once the player has skipped. */
  readonly pace: number;
  /** When the lot ends, and when something else happens: the next bidder moves, or the next lot comes. */
  readonly endsAt: number;
  readonly movesAt: number;
  /** What the player has won, as [item, count …]. */
  readonly rewards: readonly number[];
}

/** How a lot has ended. */
export interface LotResult {
  /** Who has bought it, empty for nobody. */
  readonly guid: string;
  /** Its row in `tb_auction_goods`. */
  readonly id: number;
  readonly reward: readonly number[];
  readonly temp_reward: readonly number[];
}

export type RoomEvent =
  | { type: 'start' }
  /** Time has passed. */
  | { type: 'time' }
  /** The server has changed its records. */
  | { type: 'lots'; lots: readonly AuctionGoods[] }
  /** The player moves; `chips` are those that he has. */
  | { type: 'skip' }
  | { type: 'bid' | 'buyOut'; chips: number }
  | { type: 'result'; result: LotResult }
  /** The player has looked at what he has won. */
  | { type: 'seen' }
  /** The line to the server was lost, and is back. */
  | { type: 'reconnected' }
  | { type: 'leave' };

/** What a seat tells the server; without a guid it is the player's. */
interface Ask {
  readonly do: 'ask';
  readonly move: number;
  readonly slot: number;
  readonly guid?: string;
}

export type Effect =
  | Ask
  | { do: 'tip'; text: string }
  /** The next lot is up. */
  | { do: 'lot' }
  /** A seat has bid; without a price it is out. */
  | { do: 'bubble'; seat: number; price?: number }
  /** The player has too few chips. */
  | { do: 'short' }
  | { do: 'hammer'; isSold: boolean }
  | { do: 'won'; result: LotResult }
  /** The auction is over for the player. */
  | { do: 'exit' }
  /** A move could not be told. */
  | { do: 'log'; text: string };

/** The room's own time in milliseconds, and numbers from 0 up to 1. */
export interface World {
  readonly now: number;
  random(): number;
}

export type Reaction = readonly [Room, readonly Effect[]];

const SEATS = [0, 1, 2, 3];
const NOBODY = -1;
const NEVER = Number.POSITIVE_INFINITY;
/** The pause after a lot that the player has not won. */
const PAUSE = 1500;
/** Others take their time: shares of the time that a lot has. */
const DELAY = [0.1, 0.2] as const;
/** After a skip they hurry, and try to buy at once. */
const HURRY = [100, 200] as const;
const HURRIED = [0, 0, 100, 0];
/** What the weights of a lot stand for. */
const moves = ['wait', 'bid', 'buyOut', 'giveUp'] as const;

export const openRoom = (me: string, lots: readonly AuctionGoods[]): Room => ({
  phase: 'showcase',
  me,
  lots,
  slot: NOBODY,
  done: [],
  rewards: [],
  ...fresh,
});

const fresh = {
  price: 0,
  leader: NOBODY,
  lastBid: undefined,
  quitters: [],
  hasSkipped: false,
  pace: 0,
  endsAt: NEVER,
  movesAt: NEVER,
};

// What the room knows.

const idOf = (guid: string) => guid.slice(guid.lastIndexOf('.') + 1);
/** Whether two guids name the same player; they may begin with the kind of his record. */
export const isSame = (one: string, other: string): boolean => one !== '' && idOf(one) === idOf(other);

export const lotOf = ({ lots, slot }: Room): AuctionGoods | undefined =>
  lots.find(({ index }) => index === slot);
export const seatOf = ({ me }: Room, { members }: AuctionGoods): number =>
  members.findIndex(({ guid }) => isSame(guid, me));
/** How long a lot waits for a higher bid. */
export const timeOf = ({ id }: AuctionGoods): number =>
  1000 * (TemplateStore.getAuction_goodsTempById(id)?.time ?? 0);

/** What the next bid on a lot must be. */
export const nextBid = ({ id, fix_price }: AuctionGoods, price: number): number =>
  price === 0 ? lotPrice(id, fix_price, PriceKind.OPENING) : price + lotPrice(id, fix_price, PriceKind.RAISE);
export const buyOutPrice = ({ id, fix_price }: AuctionGoods): number =>
  lotPrice(id, fix_price, PriceKind.BUY_OUT);

/** Whether anything is due. Most frames change nothing. */
export const isDue = ({ endsAt, movesAt }: Room, now: number): boolean => now >= endsAt || now >= movesAt;

/** The player's bid or skip is the last word: all others are out, as the server has it. */
function isDecided(room: Room, lot: AuctionGoods): boolean {
  const me = seatOf(room, lot);
  return (
    (room.leader !== NOBODY || room.hasSkipped) &&
    lot.members.every(({ state }, seat) => seat === me || state === 1)
  );
}

// What happens.

export function react(room: Room, event: RoomEvent, world: World): Reaction {
  const [next, effects] = handle(room, event, world);
  const lot = next.phase === 'bidding' && lotOf(next);
  if (lot && next.endsAt > world.now && isDecided(next, lot))
    return [{ ...next, endsAt: world.now }, effects];
  return [next, effects];
}

function handle(room: Room, event: RoomEvent, world: World): Reaction {
  if (room.phase === 'over') return [room, []];
  switch (event.type) {
    case 'start':
      return room.phase === 'showcase' ? initAuction(room, world) : [room, []];
    case 'time':
      return updateTime(room, world);
    case 'lots':
      // The server has ended the auction.
      return event.lots.length > 0 ? [{ ...room, lots: event.lots }, []] : exit(room);
    case 'skip':
      return skip(room, world);
    case 'bid':
    case 'buyOut':
      return bid(room, event, world);
    case 'result':
      return onResult(room, event.result, world);
    case 'seen':
      return room.phase === 'settled' && room.movesAt === NEVER ? nexGoods(room, world) : [room, []];
    case 'reconnected':
      return [room, repeated(room)];
    case 'leave':
      return exit(room);
  }
}

const exit = (room: Room): Reaction => [{ ...room, ...fresh, phase: 'over' }, [{ do: 'exit' }]];

/** The first lot that has not been up yet. */
function initAuction(room: Room, world: World): Reaction {
  const lot = room.lots.find(({ index }) => !room.done.includes(index));
  if (!lot) return [room, []];
  const begun: Room = {
    ...room,
    ...fresh,
    phase: 'bidding',
    slot: lot.index,
    endsAt: world.now + timeOf(lot),
  };
  return [randomTimeBuy(begun, lot, world), [{ do: 'lot' }]];
}

function nexGoods(room: Room, world: World): Reaction {
  const done = [...room.done, room.slot];
  const isLast = room.lots.every(({ index }) => done.includes(index));
  return isLast ? exit(room) : initAuction({ ...room, done }, world);
}

function updateTime(room: Room, world: World): Reaction {
  if (!isDue(room, world.now)) return [room, []];
  if (room.phase === 'settled') return nexGoods(room, world);
  const lot = lotOf(room);
  if (!lot) return [room, []];
  if (world.now < room.endsAt) return randomEvent(room, lot, world);
  return [{ ...room, phase: 'settling', endsAt: NEVER, movesAt: NEVER }, [tell(lot, Move.SETTLE)]];
}

const tell = (lot: AuctionGoods, move: number, guid?: string): Ask => ({
  do: 'ask',
  move,
  slot: lot.index,
  ...(guid === undefined ? undefined : { guid }),
});

// The others.

const between = ([from, to]: readonly [number, number], { random }: World): number =>
  from + Math.floor(random() * (to - from + 1));

/** Says when the next of them moves. */
function randomTimeBuy(room: Room, lot: AuctionGoods, world: World): Room {
  const time = timeOf(lot);
  const delay = room.pace || between([Math.floor(DELAY[0] * time), Math.floor(DELAY[1] * time)], world);
  return { ...room, movesAt: world.now + delay };
}

/** Draws an index by its weight, 0 if nothing weighs anything. */
export function getRandomByArrayThree(weights: readonly number[], random: () => number): number {
  let rest = weights.reduce((sum, weight) => sum + weight, 0);
  for (let i = 0; i < weights.length; i++) {
    const drawn = random() * (rest - 1) + 1;
    if (weights[i] === 0) continue;
    if (weights[i] >= drawn) return i;
    rest -= weights[i];
  }
  return 0;
}

/** One of them moves. */
function randomEvent(room: Room, lot: AuctionGoods, world: World): Reaction {
  const me = seatOf(room, lot);
  const buyOut = buyOutPrice(lot);
  if (room.leader === me && room.price >= buyOut) return [{ ...room, endsAt: world.now }, []];
  const able = SEATS.filter((seat) => seat !== me && seat !== room.leader && !room.quitters.includes(seat));
  if (able.length === 0) return [{ ...room, movesAt: NEVER }, []];
  const seat = able[Math.floor(world.random() * able.length)];
  const weights = room.hasSkipped ? HURRIED : (TemplateStore.getAuction_goodsTempById(lot.id)?.weight ?? []);
  let move = moves[getRandomByArrayThree(weights, world.random)];
  const price = move === 'buyOut' ? buyOut : nextBid(lot, room.price);
  const chips = lot.members[seat]?.total_price ?? 0;
  if ((move === 'bid' || move === 'buyOut') && chips > 0 && chips < price)
    move = world.random() < 0.5 ? 'wait' : 'giveUp';

  if (move === 'wait') return [randomTimeBuy(room, lot, world), []];
  const isOut = move === 'giveUp';
  const told = report(lot, seat, isOut ? Move.OUT : move === 'bid' ? Move.BID : Move.BUY_OUT);
  const next: Room = isOut
    ? { ...room, quitters: [...room.quitters, seat] }
    : {
        ...room,
        price,
        leader: seat,
        lastBid: told.do === 'ask' ? told : undefined,
        endsAt: price >= buyOut ? world.now : world.now + timeOf(lot),
      };
  return [randomTimeBuy(next, lot, world), [told, { do: 'bubble', seat, price: isOut ? undefined : price }]];
}

function report(lot: AuctionGoods, seat: number, move: number): Ask | (Effect & { do: 'log' }) {
  const guid = lot.members[seat]?.guid;
  return guid
    ? tell(lot, move, guid)
    : { do: 'log', text: `the bidder ${seat} of lot ${lot.index} has no guid` };
}

// The player.

const refused = (room: Room, text: string): Reaction => [room, [{ do: 'tip', text }]];
const OVER = '本轮竞拍已结束~';

const isOver = ({ phase, endsAt }: Room, { now }: World): boolean => phase !== 'bidding' || now >= endsAt;

function skip(room: Room, world: World): Reaction {
  const lot = lotOf(room);
  if (!lot || isOver(room, world)) return refused(room, OVER);
  const seat = seatOf(room, lot);
  if (room.leader === seat) return refused(room, '不能中途跳过竞拍哦~');
  if (room.hasSkipped) return refused(room, '您已跳过本轮竞拍~');
  const skipped: Room = {
    ...room,
    hasSkipped: true,
    endsAt: world.now + 1000,
    pace: between(HURRY, world),
  };
  return [randomTimeBuy(skipped, lot, world), [tell(lot, Move.OUT), { do: 'bubble', seat }]];
}

function bid(room: Room, { type, chips }: RoomEvent & { chips: number }, world: World): Reaction {
  const lot = lotOf(room);
  if (!lot || isOver(room, world)) return refused(room, OVER);
  if (room.hasSkipped) return refused(room, '您已放弃本轮竞拍~');
  const seat = seatOf(room, lot);
  const isBid = type === 'bid';
  if (isBid && room.leader === seat) return refused(room, '您当前已是最高出价者~');
  // Who thinks about more chips is given the time of one move.
  const waited = randomTimeBuy(room, lot, world);
  const price = isBid ? nextBid(lot, room.price) : buyOutPrice(lot);
  if (chips < price) return [waited, [{ do: 'short' }]];
  const told = tell(lot, isBid ? Move.BID : Move.BUY_OUT);
  const endsAt = world.now + (isBid ? timeOf(lot) : 0);
  return [{ ...waited, price, leader: seat, lastBid: told, endsAt }, [told, { do: 'bubble', seat, price }]];
}

// The server.

function onResult(room: Room, result: LotResult, world: World): Reaction {
  if (room.phase !== 'settling') return [room, []];
  const hammer: Effect = { do: 'hammer', isSold: result.guid !== '' };
  const settled: Room = { ...room, phase: 'settled', movesAt: world.now + PAUSE };
  if (!isSame(result.guid, room.me)) return [settled, [hammer]];
  const isMoney = TemplateStore.getAuction_goodsTempById(result.id)?.tupe === 1 && result.reward.length > 0;
  const rewards = [...room.rewards, ...(isMoney ? result.reward : result.temp_reward)];
  return [{ ...settled, movesAt: NEVER, rewards }, [hammer, { do: 'won', result }]];
}

/** What may have been lost with the line. The server knows what it has heard already. */
function repeated(room: Room): Effect[] {
  const lot = lotOf(room);
  if (!lot || (room.phase !== 'bidding' && room.phase !== 'settling')) return [];
  return [
    ...(room.lastBid ? [room.lastBid] : []),
    ...(room.hasSkipped ? [tell(lot, Move.OUT)] : []),
    ...(room.phase === 'settling' ? [tell(lot, Move.SETTLE)] : []),
  ];
}
