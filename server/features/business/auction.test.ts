/*
 * Sends auction requests to a test server and checks what they do to chips, money, lots and
 * letters. Most tests begin with a small company that just meets the conditions for an auction,
 * then break one condition or rewrite a lot to force a certain case. The lots are read anew from
 * the player's data each time, since the server stores them there after every change. The last
 * test lets the client's room logic play a whole auction against the server and compares the
 * prices of both.
 */
import { expect, test, vi } from 'vitest';
import { itemIds } from '../../../content/tables/ids';
import { type AuctionGoods, readLot } from '../../../src/features/business/AuctionGoods';
import {
  buyOutPrice,
  isDue,
  Move,
  nextBid,
  openRoom,
  react,
} from '../../../src/features/business/auction/room';
import { MailData } from '../../../src/objects/player/MailData';
import { TemplateStore } from '../../game/tables';
import { enter, enterGrown } from '../../game/testServer';
import { hire } from '../staff/staff';

const SLOTS = Array.from({ length: 20 }, (_, i) => i);
const DEALER = 4;
const STRANGER = 1;
/**
 * The conditions and prices come from the table, so the tests follow when it is retuned.
 */
const { xingdongli, lmpact, convert_cost, add_jetton, convert_count } =
  TemplateStore.getBusiness_configTempById(1)!;

async function openBoris(account: string) {
  const client = await enter(account);
  const { company, data } = client;
  hire(company, DEALER);
  company.data.SetBanknote(1e6);
  // Exactly the fame that an invitation needs: one less and the start is refused.
  company.data.SetSwbImpact(lmpact);
  // Empty slots are dropped, so lots()[0] is the first lot there is. It is a function because an
  // array read once would go stale with the next request.
  const lots = () => SLOTS.flatMap((slot) => readLot(data.GetAuctionList(slot), slot) ?? []);
  // A method loses its client when it is taken out of the object, so it is bound here before the
  // tests destructure it.
  return { ...client, ask: client.ask.bind(client), company, data, lots };
}

test('only an invited player with somebody able enters, and pays for his chips', async () => {
  const { ask, company, data, lots } = await openBoris('auction-start');
  // From here to the poor player each attempt lacks one thing: first the fame, then a worker who
  // was hired, then the money.
  company.data.SetSwbImpact(lmpact - 1);
  await ask('auction_start', DEALER);
  company.data.SetSwbImpact(lmpact);
  for (const id of [STRANGER, 0, 999]) await ask('auction_start', id);
  company.data.SetBanknote(1);
  await ask('auction_start', DEALER);
  // A refused start has to leave everything as it was, even the single coin.
  expect([lots(), data.GetJetton(), data.GetBanknote()]).toEqual([[], 0, 1]);
  expect(data.GetPaiMaiRandomName()).not.toBe('');

  company.data.SetBanknote(1e6);
  await ask('auction_start', DEALER);
  expect(lots().length).toBeGreaterThanOrEqual(3);
  // Starting uses up all the fame and tires the dealer, whose place in the staff data is his id
  // less one.
  expect([data.GetSwbImpact(), company.staff.GetStaffConcentration(DEALER - 1)]).toEqual([0, xingdongli]);
  expect(data.GetJetton()).toBeGreaterThan(0);
  expect(data.GetBanknote()).toBeLessThan(1e6);
  // The player sits on the first seat, and his chips are kept twice, in his data and in the lot.
  // Both have to agree.
  expect(lots()[0].members[0]).toMatchObject({ guid: `${company.id}`, total_price: data.GetJetton() });
});

test('bids cost what the server says, and only what somebody has', async () => {
  const { ask, company, data, lots } = await openBoris('auction-bids');
  await ask('auction_start', DEALER);
  const [lot] = lots();
  const { index, members } = lot;
  // The price of the second bid. If the first two prices are 100 and 200, the player and r1 get
  // 200 each: r1 bids 100, the player 200, and r1 can't pay a third price.
  const chips = nextBid(lot, nextBid(lot, 0));
  company.data.SetAuctionList(
    index,
    JSON.stringify({
      ...lot,
      members: members.map((one, i) => (i < 2 ? { ...one, total_price: chips } : one)),
    }),
  );
  const me = `${company.id}`;
  // A slot without a lot, a move that there is not, somebody else's name, and the player's own told as another's.
  await ask('auction_bid', Move.BID, 19);
  await ask('auction_bid', 9, index);
  await ask('auction_robot_bid', 'r9', Move.BID, index);
  await ask('auction_robot_bid', me, Move.BID, index);
  // Refused as well, since these chips don't reach the price that ends the bidding. The price of 0
  // below shows that none of the moves counted.
  await ask('auction_bid', Move.BUY_OUT, index);
  expect(company.memory.auction!.lots[index].price).toBe(0);
  await ask('auction_robot_bid', 'r1', Move.BID, index);
  // Nobody bids against himself.
  await ask('auction_robot_bid', 'r1', Move.BID, index);
  await ask('auction_bid', Move.BID, index);
  await ask('auction_robot_bid', 'r1', Move.BID, index);
  const [, result] = await ask('auction_bid', Move.SETTLE, index);
  expect(result).toMatchObject({ guid: me, id: lot.id });
  // The player has paid all he had. Unlike the others, who keep at least one chip, he may end at
  // 0.
  expect([data.GetJetton(), lots()[0].final_price, lots()[0].final_guid]).toEqual([0, chips, me]);
  // Told again, it is neither paid nor given again.
  const before = company.objects.save();
  // The server keeps the first result and sends it again. The equal save shows that nothing else
  // has changed.
  expect(await ask('auction_bid', Move.SETTLE, index)).toEqual(['OPRATE_SWB_AUCTION', result]);
  expect(company.objects.save()).toBe(before);
});

test('the highest bidder can end the bidding, for the last price', async () => {
  const { ask, company, lots } = await openBoris('auction-buyout');
  await ask('auction_start', DEALER);
  const [{ members, ...lot }] = lots();
  const price = buyOutPrice({ members, ...lot });
  // Everybody gets exactly the last price, so the test also shows that having just enough is
  // enough.
  const rich = members.map((one) => ({ ...one, total_price: price }));
  company.data.SetAuctionList(lot.index, JSON.stringify({ ...lot, members: rich }));
  // After his bid the player leads and could not bid again, but buying out is still open to him.
  // That closes the lot to all moves before it is settled.
  for (const move of [Move.BID, Move.BUY_OUT, Move.SETTLE]) await ask('auction_bid', move, lot.index);
  expect(lots()[0].final_price).toBe(price);
});

test('more chips are sold during an auction, so many times; what is left ends with it', async () => {
  const { ask, company, data, lots } = await openBoris('auction-chips');
  company.data.SetDiamond(convert_cost[1] * 10);
  // Without an auction nothing is sold and nothing paid, which the count of diamonds below
  // confirms.
  await ask('auction_buy_jetton');
  expect(data.GetJetton()).toBe(0);
  await ask('auction_start', DEALER);
  const chips = data.GetJetton();
  // Asks once more than allowed; the last request must cost nothing.
  for (let i = 0; i <= convert_count; i++) await ask('auction_buy_jetton');
  expect(data.GetJetton()).toBe(chips + convert_count * add_jetton);
  // Bought chips have to show in every lot, as each holds its own copy of the bidders.
  expect(lots().map(({ members }) => members[0].total_price)).toEqual(lots().map(() => data.GetJetton()));
  expect(data.GetDiamond()).toBe(convert_cost[1] * (10 - convert_count));
  await ask('auction_exit');
  expect([lots(), data.GetJetton(), data.GetJettonCount()]).toEqual([[], 0, 0]);
});

test('an auction that the player has left without a word ends by itself, and he gets back what it has cost', async () => {
  const { ask, company, data } = await openBoris('auction-left');
  await ask('auction_start', DEALER);
  const cost = 1e6 - data.GetBanknote();
  company.data.SetDiamond(convert_cost[1]);
  await ask('auction_buy_jetton');
  // 601 seconds, just past the ten minutes for which the server waits. The spy still passes on the
  // real time while its argument is worked out.
  vi.spyOn(Date, 'now').mockReturnValue(Date.now() + 601_000);
  // This request has nothing to do with auctions: the server looks for an expired one after other
  // requests, too.
  await ask('get_record_card');
  vi.restoreAllMocks();
  expect([data.GetJetton(), company.memory.auction, data.GetSwbImpact()]).toEqual([0, undefined, lmpact]);
  const letters = Array.from({ length: MailData.MAX_MAIL }, (_, i) => company.mails.GetMailItems(i));
  // No chip was used, so both payments come back whole in one letter: the coins of the start and
  // the diamonds of the purchase, as one flat list.
  expect(letters).toContain(`${itemIds.banknote},${cost},${convert_cost}`);
});

test('a whole auction: the room and the server agree on every price', async () => {
  const client = await enterGrown('auction-whole');
  const { company, data } = client;
  company.data.SetSwbImpact(lmpact);
  // Somebody with title 4 who really works here: the staff data holds his own id at his place.
  const dealer = TemplateStore.data.tb_staff.find(
    ({ id, title }) => title.includes(4) && company.staff.GetStaffId(id - 1) === id,
  )!;
  await client.ask('auction_start', dealer.id);
  const read = () => SLOTS.flatMap((slot) => readLot(data.GetAuctionList(slot), slot) ?? []);
  let room = openRoom(`playerdata.${company.id}`, read());
  let now = 0;
  const sold: [number, AuctionGoods][] = [];
  const act = async (event: Parameters<typeof react>[1]): Promise<void> => {
    const [next, effects] = react(room, event, { now, random: Math.random });
    // The new room has to be in place before the effects run, because their answers come back as
    // events and react to it.
    room = next;
    for (const effect of effects) {
      if (effect.do === 'won') await act({ type: 'seen' });
      if (effect.do === 'exit') await client.ask('auction_exit');
      if (effect.do !== 'ask') continue;
      const { guid, move, slot } = effect;
      // An effect without a guid is the player's own move, one with a guid that of another bidder.
      const [, result] =
        guid === undefined
          ? await client.ask('auction_bid', move, slot)
          : await client.ask('auction_robot_bid', guid, move, slot);
      // Noted before the events below can move the room on to another lot, while its price is
      // still that of the lot just settled.
      if (move === Move.SETTLE) sold.push([room.price, read().find(({ index }) => index === slot)!]);
      await act({ type: 'lots', lots: read() });
      if (result) await act({ type: 'result', result });
    }
  };
  await act({ type: 'start' });
  while (room.phase !== 'over' && now < 1e6) {
    // Time is only a number here, moved on by 16 at each step, so nothing waits. The limit in the
    // loop stops a room that never ends.
    now += 16;
    if (isDue(room, now)) await act({ type: 'time' });
    const lot = room.lots.find(({ index }) => index === room.slot)!;
    const isCheap = nextBid(lot, room.price) < buyOutPrice(lot) / 2;
    // The player tries at every hundredth step, when he isn't leading and the next price is below
    // half of the last one: with a last price of 1000 he stops at 500.
    if (isCheap && room.leader !== 0 && now % 1600 === 0) await act({ type: 'bid', chips: data.GetJetton() });
  }
  expect(sold.length).toBeGreaterThanOrEqual(3);
  expect(sold.map(([price]) => price)).toEqual(sold.map(([, { final_price }]) => final_price));
  expect([room.phase, read()]).toEqual(['over', []]);
});
