/*
 * Plays auctions through react, with a fixed random number and a clock that moves only on demand.
 * The Auction class holds the room, feeds events to it and plays the server for the asks that come
 * out: quitting brings new lots, settling brings a result, and both go back in as events. What
 * happened is collected as short words in told and as raw effects, which the tests compare. A lot
 * takes no bids before the start event.
 */
import { beforeAll, expect, test } from 'vitest';
import { TemplateStore } from '../../../templates/TemplateStore';
import { AuctionGoods, type Bidder } from '../AuctionGoods';
import {
  type Effect,
  getRandomByArrayThree,
  isDue,
  type LotResult,
  Move,
  openRoom,
  type Room,
  type RoomEvent,
  react,
} from './room';

/** Lots by what the others do with them: they always bid, give up, buy at once, or wait. */
const [BIDDING, QUITTING, BUYING, WAITING, COINS] = [1, 2, 3, 4, 5];
const ME = 12;

// Every row runs for 10 seconds, opens at 50, rises by 10 and is bought out at 200. The four
// weights are for wait, bid, buyOut and giveUp in that order, so a single nonzero weight fixes
// what the others do as long as they have the chips.
beforeAll(() => {
  const row = (id: number, weight: number[], tupe = 0) => ({
    id,
    weight,
    tupe,
    time: 10,
    init: 50,
    add: 10,
    fixed: 200,
  });
  TemplateStore.setData({
    tb_auction_goods: [
      row(BIDDING, [0, 9, 0, 0]),
      row(QUITTING, [0, 0, 0, 9]),
      row(BUYING, [0, 0, 9, 0]),
      row(WAITING, [9, 0, 0, 0]),
      row(COINS, [0, 0, 0, 9], 1),
    ],
  } as any);
  TemplateStore.AfreshData();
});

/** An auction with a server that keeps its records as the game's does. Its time moves in frames. */
class Auction {
  readonly told: string[] = [];
  readonly effects: Effect[] = [];
  chips = 1000;
  now = 0;
  isCut = false;
  private lots: AuctionGoods[];
  private readonly best = new Map<number, string>();
  room: Room;

  constructor(ids: readonly number[], richest = 5000) {
    // The guid r112 ends in the player's 12, so a comparison by suffix would find seat 0 instead
    // of seat 1.
    const members = ['r112', `${ME}`, 'r2', 'r3'].map(
      (guid): Bidder => ({ guid, head: '', name: guid, total_price: richest, state: 0 }),
    );
    this.lots = ids.map((id, i) =>
      Object.assign(new AuctionGoods(), { index: 10 + i, id, fix_price: 100, members }),
    );
    this.room = openRoom(`playerdata.${ME}`, this.lots);
  }

  do(event: RoomEvent): this {
    // With 0.5 for every random number the others move each 1500 ms, halfway between 1000 and
    // 2000, or each 150 ms after a skip.
    const [room, effects] = react(this.room, event, { now: this.now, random: () => 0.5 });
    // Stored before the effects are worked off, since answering an ask calls do again; stored
    // later, it would overwrite the newer room.
    this.room = room;
    for (const effect of effects) {
      this.effects.push(effect);
      if (effect.do === 'tip') this.told.push(effect.text);
      else if (effect.do !== 'ask') this.told.push(effect.do);
      else if (!this.isCut) this.answer(effect);
    }
    return this;
  }

  bid = () => this.do({ type: 'bid', chips: this.chips });
  buyOut = () => this.do({ type: 'buyOut', chips: this.chips });

  pass(ms: number): this {
    // Time moves in whole frames of 16 ms and may overshoot: 300 asked for gives 304.
    for (const end = this.now + ms; this.now < end; ) {
      this.now += 16;
      if (isDue(this.room, this.now)) this.do({ type: 'time' });
    }
    return this;
  }

  private answer({ move, slot, guid = `${ME}` }: Effect & { do: 'ask' }): void {
    this.told.push(`${guid === `${ME}` ? 'I' : 'they'} ${['quit', 'buy', 'bid', 'settle'][move]}`);
    const lot = this.lots.find(({ index }) => index === slot)!;
    if (move === Move.BID || move === Move.BUY_OUT) this.best.set(slot, guid);
    // The lots are copied, not changed in place, because the room holds the old ones and should
    // learn of the quitter only through the event.
    if (move === Move.OUT) {
      const members = lot.members.map((one) => (one.guid === guid ? { ...one, state: 1 } : one));
      this.lots = this.lots.map((one) =>
        one === lot ? Object.assign(new AuctionGoods(), one, { members }) : one,
      );
      this.do({ type: 'lots', lots: this.lots });
    }
    if (move !== Move.SETTLE) return;
    const result = {
      guid: this.best.get(slot) ?? '',
      id: lot.id,
      reward: [2, 500],
      temp_reward: [7, lot.id],
    };
    this.do({ type: 'result', result });
  }
}

test('a bid that nobody tops wins the lot, as soon as all others are out; the next one waits until it was admired', () => {
  // The others give up at 1504, 3008 and 4512 ms; the last one leaves the bid undisputed, so the
  // lot settles a frame later, long before its 10 seconds are over.
  const auction = new Auction([QUITTING, COINS]).do({ type: 'start' }).bid();
  expect([auction.room.price, auction.room.leader]).toEqual([50, 1]);
  auction.pass(6000);
  expect(auction.told.filter((told) => told !== 'bubble')).toEqual([
    ...['lot', 'I bid', 'they quit', 'they quit', 'they quit', 'I settle', 'hammer', 'won'],
  ]);
  auction.pass(60_000).do({ type: 'seen' }).bid().pass(6000).do({ type: 'seen' });
  // Things are kept, what is worth money brings coins.
  expect([auction.room.phase, auction.room.rewards]).toEqual(['over', [7, QUITTING, 2, 500]]);
  expect(auction.told.slice(-2)).toEqual(['won', 'exit']);
});

test('whoever skips sees the others hurry to buy, and after a pause the next lot', () => {
  const auction = new Auction([WAITING, BUYING])
    .do({ type: 'start' })
    .pass(4000)
    .do({ type: 'skip' })
    .pass(300);
  expect(auction.told.filter((told) => told !== 'bubble')).toEqual([
    ...['lot', 'I quit', 'they buy', 'I settle', 'hammer'],
  ]);
  // The hammer fell at 4176 ms, so the pause lasts until 5676; the clock stops at 5616 here, and
  // the next lot begins at the frame of 5680.
  auction.pass(1300);
  expect(auction.room.slot).toBe(10);
  auction.pass(200);
  expect([auction.room.slot, auction.room.hasSkipped, auction.room.price]).toEqual([11, false, 0]);
  // One of the others takes it at once; the player gets nothing for his bid.
  auction.bid().pass(60_000);
  expect([auction.room.phase, auction.room.rewards, auction.told.at(-1)]).toEqual(['over', [], 'exit']);
});

test('every bid begins the time anew; without one the lot passes when it is over', () => {
  const auction = new Auction([WAITING]).do({ type: 'start' }).pass(9000).bid().pass(9900);
  expect(auction.room.phase).toBe('bidding');
  expect(auction.pass(200).told.filter((told) => told !== 'bubble')).toEqual([
    'lot',
    'I bid',
    'I settle',
    'hammer',
    'won',
  ]);
  const passed = new Auction([WAITING]).do({ type: 'start' }).pass(10_100);
  expect(passed.effects.at(-1)).toEqual({ do: 'hammer', isSold: false });
});

test('with too few chips the player is offered more, and the others give him time', () => {
  const auction = new Auction([BIDDING]).do({ type: 'start' });
  auction.chips = 49;
  // Each short bid puts off the others by 1500 ms: from 1408 to 2908, then from 2816 to 4316.
  // Without that one of them would have bid at 1504.
  auction.pass(1400).bid().pass(1400).bid();
  expect([auction.told, auction.room.price]).toEqual([['lot', 'short', 'short'], 0]);
  auction.chips = 60;
  auction.bid().pass(1600);
  expect([auction.room.price, auction.room.leader === 1]).toEqual([60, false]);
  expect(auction.bid().told.at(-1)).toBe('short');
  auction.chips = 560;
  auction.buyOut().pass(16);
  expect([auction.room.price, auction.told.at(-1)]).toEqual([200, 'won']);
});

test('others bid no more than they have, and those who reach the last price have bought', () => {
  // They bid 50, 60, 70 and 80; the next step of 90 is more than they have, and the draw of 0.5
  // makes them give up.
  const poor = new Auction([BIDDING], 80).do({ type: 'start' }).pass(60_000);
  expect(Math.max(...poor.effects.map((effect) => (effect.do === 'bubble' ? (effect.price ?? 0) : 0)))).toBe(
    80,
  );
  const rich = new Auction([BIDDING]).do({ type: 'start' }).pass(60_000);
  expect(Math.max(...rich.effects.map((effect) => (effect.do === 'bubble' ? (effect.price ?? 0) : 0)))).toBe(
    200,
  );
});

test('what was lost with the line is told again when it is back, and the lot ends as it should', () => {
  const auction = new Auction([WAITING]).do({ type: 'start' });
  auction.isCut = true;
  auction.bid().pass(10_100);
  expect([auction.room.phase, auction.told]).toEqual(['settling', ['lot', 'bubble']]);
  auction.isCut = false;
  // The last bid is repeated before the settling, so the server names the player as buyer.
  auction.do({ type: 'reconnected' });
  expect(auction.told.slice(2)).toEqual(['I bid', 'I settle', 'hammer', 'won']);
  // A second answer to the same question changes nothing.
  const result: LotResult = { guid: `${ME}`, id: WAITING, reward: [], temp_reward: [7, 1] };
  expect(auction.do({ type: 'result', result }).room.rewards).toEqual([7, WAITING]);
  // An auction that the server has ended meanwhile is over.
  expect(auction.do({ type: 'lots', lots: [] }).room.phase).toBe('over');
});

test.each<[string, (auction: Auction) => unknown, string]>([
  ['a skip of the highest bidder', (one) => one.bid().do({ type: 'skip' }), '不能中途跳过竞拍哦~'],
  ['a second skip', (one) => one.do({ type: 'skip' }).do({ type: 'skip' }), '您已跳过本轮竞拍~'],
  ['a bid after a skip', (one) => one.do({ type: 'skip' }).bid(), '您已放弃本轮竞拍~'],
  ['a bid against oneself', (one) => one.bid().bid(), '您当前已是最高出价者~'],
  ['a bid on what is sold', (one) => one.buyOut().bid(), '本轮竞拍已结束~'],
])('%s is refused', (_, play, text) => {
  // No time passes in these plays; a buyout ends the lot at the present moment, which is enough to
  // refuse the next bid although the lot has not settled.
  const auction = new Auction([WAITING]).do({ type: 'start' });
  play(auction);
  expect(auction.told.at(-1)).toBe(text);
});

test('a lot is found by its slot, so a list in another order skips none', () => {
  const auction = new Auction([WAITING, WAITING, WAITING]).do({ type: 'start' }).pass(11_700);
  expect(auction.room.slot).toBe(11);
  auction.do({ type: 'lots', lots: [...auction.room.lots].reverse() }).pass(11_700);
  expect(auction.room.slot).toBe(12);
});

test('moves are drawn by their weight', () => {
  const draw = (weights: number[], ...numbers: number[]) =>
    getRandomByArrayThree(weights, () => numbers.shift()!);
  // A number is taken for each weight passed, even a zero one, hence three for index 2.
  expect(draw([0, 0, 100, 0], 0.9, 0.9, 0.99)).toBe(2);
  expect(draw([30, 50, 5, 15], 0.2)).toBe(0);
  // The first draw is 0.5 * 99 + 1 = 50.5, more than 30; then 63.1 exceeds 50 with 70 left, 18.1
  // exceeds 5 with 20 left, and 13.6 falls within the last 15.
  expect(draw([30, 50, 5, 15], 0.5, 0.9, 0.9, 0.9)).toBe(3);
  expect(draw([0, 0, 0, 0], 0, 0, 0, 0)).toBe(0);
});
