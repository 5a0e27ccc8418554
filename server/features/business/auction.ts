import { withCounts } from '../../../src/core/pairs';
import { type AuctionGoods, type Bidder, readLot } from '../../../src/features/business/AuctionGoods';
import { exchangeFor, worthOf } from '../../../src/features/business/auction/chips';
import { buyOutPrice, isSame, Move, nextBid } from '../../../src/features/business/auction/room';
import { errandAbility, ownSkill } from '../../../src/features/staff/errands';
import { StaffMgr } from '../../../src/features/staff/StaffMgr';
import { OprateCode } from '../../../src/net/protocol/OprateCode';
import { PlayerData } from '../../../src/objects/player/PlayerData';
import { MINUTE, now } from '../../game/clock';
import { follow } from '../../game/follow';
import { give, pay } from '../../game/goods';
import { pick, shuffled } from '../../game/luck';
import { on } from '../../game/on';
import type { Player } from '../../game/Player';
import { post } from '../../game/post';
import { TemplateStore } from '../../game/tables';
import { isAbroad } from '../publishing/overseas';
import { skillOf } from '../staff/skills';
import { workerOf } from '../staff/staff';
import { bidders, hosts } from './guests';

/** What the server alone knows of a lot: the highest bid, and how it has ended. */
interface Bidding {
  price: number;
  /** The seat of the highest bid, -1 for none. */
  leader: number;
  /** Somebody has paid the last price: nobody can bid more. */
  isBought: boolean;
  /** What was told at the end. */
  result: string;
}

interface Auction {
  readonly lots: Record<number, Bidding>;
  until: number;
  /** What the player has paid for his chips, and how many they were. */
  cost: readonly number[];
  chips: number;
}

declare module '../../game/Player' {
  interface Memory {
    /** The lots of the running auction by their slots, and when it ends if nobody moves any more. */
    auction: Auction;
  }
}

const { BM_TYPE_TGB } = PlayerData;
const { OPRATE_SWB, OPRATE_SWB_AUCTION } = OprateCode;
const SLOTS = 20;
const OUT = 1;
const NOBODY = -1;
const COINS = 2;
/** A player who has lost his line may come back within this time. */
const PATIENCE = 10 * MINUTE;
const LOTS = [3, 5] as const;
/** What a lot should bring by its quality, and what the others have, in per cent of the usual chips. */
const worth = [15, 25, 40, 60, 85];
const PURSES = [60, 130] as const;
/** Even prices: every step of a lot is a tenth of this or more. */
const STEP = 100;

const config = () => TemplateStore.getBusiness_configTempById(1)!;
const between = ([from, to]: readonly [number, number]) => from + Math.floor(Math.random() * (to - from + 1));
const slots = Array.from({ length: SLOTS }, (_, i) => i);

const lotAt = ({ data }: Player, slot: number): AuctionGoods | undefined =>
  slot < SLOTS ? readLot(data.GetAuctionList(slot), slot) : undefined;

function keep({ data }: Player, { index, endTime, ...lot }: AuctionGoods): void {
  data.SetAuctionList(index, JSON.stringify({ ...lot, time: endTime }));
}

/** Changes a bidder in a lot. */
const change = (lot: AuctionGoods, seat: number, what: Partial<Bidder>): AuctionGoods => ({
  ...lot,
  members: lot.members.map((member, i) => (i === seat ? { ...member, ...what } : member)),
});

// Coming and going.

/** Whoever is well known is invited, each time by somebody else. */
follow(({ data }) => {
  if (data.GetSwbImpact() >= config().lmpact) {
    if (!data.GetPaiMaiRandomName()) data.SetPaiMaiRandomName(pick(hosts));
  } else if (data.GetPaiMaiRandomName()) data.SetPaiMaiRandomName('');
});

on('auction_start', (player, { staff_id }) => {
  const { data, staff } = player;
  const worker = workerOf(player, staff_id);
  const scale = data.GetCompanyScale();
  const { xingdongli, lmpact } = config();
  const tiredness = staff.GetStaffConcentration(staff_id - 1);
  if (!worker?.temp?.title.includes(BM_TYPE_TGB) || data.GetSwbImpact() < lmpact) return;
  if (isAbroad(player, staff_id)) return;
  const exchange = exchangeFor(
    errandAbility(worker, BM_TYPE_TGB),
    scale,
    data.GetBuildExtendLv(BM_TYPE_TGB - 1),
    ownSkill(worker, StaffMgr.STAFF_SKILL_SW_CM),
  );
  if (!exchange || worker.temp.max_action - tiredness < xingdongli || !pay(player, exchange.cost)) return;
  makeGood(player);
  staff.SetStaffConcentration(staff_id - 1, tiredness + xingdongli);
  data.SetSwbImpact(0);
  data.SetJetton(exchange.jetton[1]);
  deal(player, exchange.cost);
});

/** Puts up some lots, and seats the others who want them. */
function deal(player: Player, cost: readonly number[]): void {
  const { data } = player;
  const usual = TemplateStore.getQiye_auctionTempById(data.GetCompanyScale())!.jetton;
  const part = (percent: number) => STEP * Math.round((usual * percent) / 100 / STEP);
  const others = shuffled(bidders).slice(0, 3);
  const members: Bidder[] = [
    {
      guid: `${player.id}`,
      head: data.GetHead(),
      name: data.GetName(),
      total_price: data.GetJetton(),
      state: 0,
    },
    ...others.map(([name, head], i) => ({
      guid: `r${i + 1}`,
      head,
      name,
      total_price: part(between(PURSES)),
      state: 0,
    })),
  ];
  const goods = shuffled(TemplateStore.data.tb_auction_goods).slice(0, between(LOTS));
  goods.forEach(({ id, quality }, index) => {
    const fix_price = part(worth[quality - 1] * (0.9 + 0.2 * Math.random()));
    keep(player, { index, id, state: 0, endTime: 0, final_price: 0, fix_price, final_guid: '', members });
  });
  const begun = (): Bidding => ({ price: 0, leader: NOBODY, isBought: false, result: '' });
  player.memory.auction = {
    lots: Object.fromEntries(goods.map((_, slot) => [slot, begun()])),
    until: now() + PATIENCE,
    cost,
    chips: data.GetJetton(),
  };
}

/** Chips are worth something in their own auction only. */
function leave({ data, memory }: Player): void {
  for (const slot of slots) if (data.GetAuctionList(slot)) data.SetAuctionList(slot, '');
  data.SetJetton(0);
  data.SetJettonCount(0);
  memory.auction = undefined;
}

on('auction_exit', leave);

/** Whoever was cut off in an auction is invited again, and gets back what his unused chips have cost. */
function makeGood(player: Player): void {
  const { data, memory } = player;
  if (!memory.auction) return;
  const { cost, chips } = memory.auction;
  const unused = Math.min(data.GetJetton() / chips, 1);
  const refund = withCounts(cost, (count) => Math.floor(count * unused));
  leave(player);
  data.SetSwbImpact(Math.max(data.GetSwbImpact(), config().lmpact));
  if (unused > 0)
    post(player, '拍卖会来信', '您中途离开了拍卖会，未使用的筹码已为您退还，期待您再次光临！', refund);
}

follow((player) => {
  const { auction } = player.memory;
  if (auction && auction.until < now()) makeGood(player);
});

// Bidding. The clients tell how somebody moves; what that costs is worked out here.

/** Whether the move was possible. */
function move(player: Player, slot: number, guid: string, type: number): boolean {
  const lot = lotAt(player, slot);
  const bidding = player.memory.auction?.lots[slot];
  const seat = lot?.members.findIndex((member) => isSame(member.guid, guid)) ?? NOBODY;
  if (!lot || !bidding || seat < 0 || bidding.result || bidding.isBought) return false;
  // The highest bidder can only end the bidding.
  if (bidding.leader === seat && type !== Move.BUY_OUT) return false;
  const bidder = lot.members[seat];
  if (bidder.state === OUT) return false;
  player.memory.auction!.until = now() + PATIENCE;
  if (type === Move.OUT) {
    keep(player, change(lot, seat, { state: OUT }));
    return true;
  }
  if (type !== Move.BID && type !== Move.BUY_OUT) return false;
  const price = type === Move.BID ? nextBid(lot, bidding.price) : Math.max(buyOutPrice(lot), bidding.price);
  if (bidder.total_price < price) return false;
  Object.assign(bidding, { price, leader: seat, isBought: type === Move.BUY_OUT });
  return true;
}

on('auction_bid', (player, { type, index }) => {
  if (type === Move.SETTLE) settle(player, index);
  else move(player, index, `${player.id}`, type);
});

on('auction_robot_bid', (player, { guid, type, index }) => {
  if (!isSame(guid, `${player.id}`)) move(player, index, guid, type);
});

/** The hammer falls. Whoever asks again, since his line was lost, is told the same. */
function settle(player: Player, slot: number): void {
  const bidding = player.memory.auction?.lots[slot];
  const lot = lotAt(player, slot);
  if (!bidding || !lot) return;
  bidding.result ||= JSON.stringify(sell(player, lot, bidding));
  player.tell(OPRATE_SWB, OPRATE_SWB_AUCTION, bidding.result);
}

function sell(player: Player, lot: AuctionGoods, { price, leader }: Bidding): object {
  const { data } = player;
  const guid = lot.members[leader]?.guid ?? '';
  keep(player, { ...lot, final_guid: guid, final_price: guid ? price : 0 });
  const { award } = TemplateStore.getAuction_goodsTempById(lot.id)!;
  const reward = award.length > 0 ? award : [COINS, Math.floor(worthOf(lot.id, data.GetCompanyScale()))];
  // Whoever has none at all could bid without end.
  if (guid)
    setChips(
      player,
      leader,
      Math.max(lot.members[leader].total_price - price, guid === `${player.id}` ? 0 : 1),
    );
  if (guid === `${player.id}`) give(player, reward);
  return { guid, id: lot.id, reward, temp_reward: reward };
}

/** What somebody has for the rest of the auction. */
function setChips(player: Player, seat: number, chips: number): void {
  for (const slot of slots) {
    const lot = lotAt(player, slot);
    if (lot) keep(player, change(lot, seat, { total_price: chips }));
  }
  const { data } = player;
  if (lotAt(player, 0)?.members[seat].guid === `${player.id}`) data.SetJetton(chips);
}

on('auction_buy_jetton', (player) => {
  const { data } = player;
  const { auction } = player.memory;
  const { convert_count, convert_cost, add_jetton } = config();
  if (!auction || data.GetJettonCount() >= convert_count || !pay(player, convert_cost)) return;
  data.SetJettonCount(data.GetJettonCount() + 1);
  const seat = lotAt(player, 0)!.members.findIndex(({ guid }) => guid === `${player.id}`);
  const more = skillOf(player, StaffMgr.STAFF_SKILL_CMZJ, BM_TYPE_TGB);
  const chips = Math.floor((add_jetton * (100 + more)) / 100);
  auction.cost = [...auction.cost, ...convert_cost];
  auction.chips += chips;
  setChips(player, seat, data.GetJetton() + chips);
});
