/*
 * Sells things to a player for money or diamonds and keeps the counters that limit or reward this.
 * A recharge order is answered at once; a timer then checks it again, delivers, adds VIP points
 * and counts the payment, in that order. The handlers with a daily limit share another pattern:
 * read how many were bought, find the price of the next one, pay, and only then raise the counter
 * and hand over the goods. The VIP level sets those limits, and the everyDay callback puts the
 * counters back to zero.
 */
import { itemIds } from '../../../content/tables/ids';
import { monthlyCards } from '../../../src/features/activity/cards/cards';
import { priceOf } from '../../../src/features/recording/rules/priceOf';
import { OprateCode } from '../../../src/net/protocol/OprateCode';
import { PlayerData } from '../../../src/objects/player/PlayerData';
import type { Row } from '../../../src/templates/rows';
import { beginDay, everyDay } from '../../game/everyDay';
import { found } from '../../game/found';
import { give, pay, reward } from '../../game/goods';
import { on } from '../../game/on';
import type { Player } from '../../game/Player';
import { sellerOf } from '../../game/sellers';
import { TemplateStore } from '../../game/tables';
import { noteRecharge } from '../activity/firstDays';
import { takeMultiple } from '../activity/offers';
import { takeFirstAward } from '../competitions/award/firstAward';
import { markWatched } from '../guild/battle';
import { thankForPayment } from '../guild/packets';
import { readDayPaper } from '../papers/reports';
import { buyCapital } from '../stocks/market/week';
import { hurryPrinters } from '../store/publicity';

const { OPRATE_RECHARGE, OPRATE_ITEM } = OprateCode;
const POINTS_PER_YUAN = 10;
/**
 * Milliseconds from the answer to an order until its delivery.
 */
const PAYMENT = 1000;
/** Half way from VIP 8 to VIP 9. */
const GROWN_POINTS = 1500;

found(({ data }, isGrown) => {
  if (isGrown) data.SetVipJiFen(GROWN_POINTS);
});

/**
 * The level is one more than the number of rows whose threshold is reached, but at most the number
 * of rows. With thresholds of 60, 300 and 1000, a player who has 40 points and pays 30 yuan comes
 * to 340, passes two rows and gets level 3. A level that is already higher than the points allow
 * is kept.
 */
function addPoints({ data }: Player, yuan: number): void {
  const points = data.GetVipJiFen() + POINTS_PER_YUAN * yuan;
  const levels = TemplateStore.data.tb_vip;
  const reached = 1 + levels.filter(({ vip_integra }) => vip_integra <= points).length;
  data.SetVipJiFen(points);
  data.SetVip(Math.max(data.GetVip(), Math.min(reached, levels.length)));
}

/** Counts a payment for whatever rewards payments. Monthly cards take no part in it, as their page says. */
function countPayment(player: Player, { id, cost: yuan }: Row<'tb_recharge'>): void {
  // The price of a card is the id of its row in tb_recharge, not an amount.
  if (monthlyCards.some(({ price }) => price === id)) return;
  const { data, activity } = player;
  data.SetTodayRecharge(data.GetTodayRecharge() + yuan);
  data.SetPlayerBit(PlayerData.BIT_RECHARGE_SIGN, true);
  activity.SetActLeiJi(activity.GetActLeiJi() + yuan);
  const day = activity.GetActTianTianDay();
  activity.SetActTianTian(day, activity.GetActTianTian(day) + yuan);
  noteRecharge(player);
}

/** The first purchase of an offer counts twice, unless an activity multiplies it. */
function sellDiamonds(player: Player, { id, zizuan, first }: Row<'tb_recharge'>): number[] {
  const { activity } = player;
  // Ids count from 1 and bits from 0. This has to be read before the bit is set below, or no
  // purchase would count as the first.
  const isFirst = !activity.GetFirstRechargeBit(id - 1);
  const rate = takeMultiple(player, id);
  activity.SetFirstRechargeBit(id - 1, true);
  // A multiple replaces the bonus of the first purchase and is not added to it. With zizuan 60 and
  // first 60, a rate of 3 brings 180; without a rate it is 120 the first time and 60 later. The
  // bit is set in both cases, so a multiplied first purchase uses the bonus up.
  const reward = [itemIds.diamond, rate ? zizuan * rate : zizuan + (isFirst ? first : 0)];
  give(player, reward);
  return reward;
}

/** Takes an order, and soon its payment. */
function order(player: Player, id: number, extra: string): void {
  const row = TemplateStore.getRechargeTempById(id);
  // Asks anew at each call whether the thing can be sold, and returns the function that delivers
  // it, or nothing. It is called once before the order is accepted and again when the timer fires.
  const seller = () =>
    row?.type === 1 ? () => sellDiamonds(player, row) : sellerOf(id)?.(player, extra, id);
  if (!row || !seller()) {
    player.tell(OPRATE_RECHARGE, OprateCode.OPRATE_RECHARGE_ORDER_FAIL, '{}');
    return;
  }
  const goods = {
    orderId: `${player.id}-${Date.now()}`,
    price: row.cost,
    productId: id,
    productName: row.name,
  };
  player.tell(OPRATE_RECHARGE, OprateCode.OPRATE_RECHARGE_ORDER_SUCCESS, JSON.stringify(goods));
  // Nobody has to pay here, but it takes its time.
  setTimeout(() => {
    // Comes before countPayment, so that a payment that lands after midnight is added to the new
    // day.
    beginDay(player);
    // Another order may have brought what is sold only once.
    const deliver = seller();
    if (!deliver) {
      player.tell(OPRATE_RECHARGE, OprateCode.OPRATE_RECHARGE_ORDER_FAIL, '{}');
      return;
    }
    // What the seller gave and the thanks for the payment are joined, so that the success message
    // shows both.
    const reward = [...deliver(), ...thankForPayment(player, row.cost)];
    addPoints(player, row.cost);
    countPayment(player, row);
    // Whoever has left by now hears nothing, but what he has paid for is kept.
    player.update();
    player.tell(OPRATE_RECHARGE, OprateCode.OPRATE_RECHARGE_SUCCESS, JSON.stringify({ id, reward }));
  }, PAYMENT);
}

// The callback reads dailyOffers, a const declared further down, so it may run only after the
// module has loaded.
everyDay(({ data }) => {
  data.SetZsToJbCount(0);
  data.SetBuyMusicalCoinCount(0);
  for (const { count } of Object.values(dailyOffers)) data[`Set${count}`](0);
});

on('recharge', (player, { id, reserve }) => order(player, id, reserve));
// Clients that are being developed buy by a command.
on('gm_command', (player, { gm_commands }) => {
  const [, id, extra = ''] = /^@充值 (\d+) ?(.*)/.exec(gm_commands) ?? [];
  if (id) order(player, Number(id), extra);
});

on('vip_award', (player, { id: level }) => {
  const { data } = player;
  const row = TemplateStore.getVipTempById(level);
  // Paying stands last because it takes the price: an unknown level, one above the player's own or
  // a gift already taken ends the chain before that. Level 1 has bit 0.
  if (!row || level > data.GetVip() || data.GetVipAwardBit(level - 1) || !pay(player, row.buy_vip_gift))
    return;
  data.SetVipAwardBit(level - 1, true);
  give(player, row.vip_gift);
  player.tell(OPRATE_ITEM, OprateCode.OPRATE_ITEM_VIP_AWARD, JSON.stringify(row.vip_gift));
});

/** What a company earns in banknotes in so many hours. */
export const incomeOf = (data: Player['data'], hours: number): number =>
  Math.floor(60 * hours * data.GetBanknoteBenefit());

on('zs_to_jb', (player) => {
  const { data } = player;
  const bought = data.GetZsToJbCount();
  const limit = TemplateStore.getVipTempById(data.GetVip())?.dollars_buy ?? 0;
  // Rows go by the number of the purchase, so after two purchases row 3 counts. Past the end of
  // the table the fallbacks below hold: 120 diamonds for the income of 4 hours.
  const row = TemplateStore.getVip_buyTempById(bought + 1);
  const cost = row?.duihuan_cost ?? [itemIds.diamond, 120];
  const income = incomeOf(data, row?.duihuan_xjb ?? 4);
  // An income of zero is turned down before paying, so nobody pays for nothing.
  if (bought >= limit || income === 0 || !pay(player, cost)) return;
  data.SetZsToJbCount(bought + 1);
  reward(player, [itemIds.banknote, income]);
});

on('buy_musical_coin', (player) => {
  const { data } = player;
  const bought = data.GetBuyMusicalCoinCount();
  const limit = TemplateStore.getVipTempById(data.GetVip())?.buy_yyb ?? 0;
  // Past the end of the table the last row goes on setting price and amount.
  const row = TemplateStore.getVip_buyTempById(bought + 1) ?? TemplateStore.data.tb_vip_buy.at(-1);
  if (!row || bought >= limit || !pay(player, [itemIds.diamond, row.yyb_cost])) return;
  data.SetBuyMusicalCoinCount(bought + 1);
  give(player, row.buy_yyb);
  player.tell(OPRATE_ITEM, OprateCode.OPRATE_ITEM_BUY_MUSICAL_COIN_SUCCESS, JSON.stringify(row.buy_yyb));
});

/** Things that are sold a few times a day: what a purchase brings, how often, and at which prices. */
const dailyOffers: Readonly<Record<number, DailyOffer>> = {
  4: { goods: [itemIds.pen, 50], count: 'BuyPenCount', prices: (vip) => vip.vip_qzb },
  5: {
    goods: [108, 5],
    count: 'TrainTicketBuy',
    // The length of the list is the limit: if the VIP row allows two purchases, only the first two
    // prices are left.
    prices: (vip) => musicConfig().ticket_cost1.slice(0, vip.xy_buynumber_1),
  },
  9: {
    goods: [],
    count: 'RecordGoldBuyCount',
    // Only the amount of each price is kept, as the handler pairs it with diamonds itself.
    prices: (vip) => Array.from({ length: vip.gold_record }, (_, i) => priceOf('buy_gold_record', i + 1)[1]),
  },
  10: {
    goods: [],
    count: 'BuyStaffTaskCount',
    prices: (vip) => Array.from({ length: vip.lt_time }, (_, i) => priceOf('buy_lt_time', i + 1)[1]),
  },
  11: {
    goods: [],
    count: 'StarGongLueBuyCount',
    prices: (vip) => Array.from({ length: vip.mxgl_time }, (_, i) => priceOf('buy_mxgl_time', i + 1)[1]),
  },
  7: {
    goods: [],
    count: 'GqczFightBuyCount',
    prices: (vip) =>
      Array.from(
        { length: vip.gjcz_time },
        (_, i) => TemplateStore.getVip_buyTempById(i + 1)?.buy_cyzd ?? 160,
      ),
  },
  13: {
    goods: [],
    count: 'BuyPlaneFlight',
    prices: (vip) => Array.from({ length: vip.tjp_time }, (_, i) => priceOf('tjp_time_cost', i + 1)[1]),
  },
  6: {
    goods: [110, 5],
    count: 'PlaneTicketBuy',
    prices: (vip) => musicConfig().ticket_cost2.slice(0, vip.xy_buynumber_2),
  },
};

interface DailyOffer {
  goods: readonly number[];
  /**
   * Completes the names of a getter and a setter of the player's data, as in GetBuyPenCount and
   * SetBuyPenCount.
   */
  count:
    | 'BuyPenCount'
    | 'TrainTicketBuy'
    | 'PlaneTicketBuy'
    | 'RecordGoldBuyCount'
    | 'BuyStaffTaskCount'
    | 'StarGongLueBuyCount'
    | 'GqczFightBuyCount'
    | 'BuyPlaneFlight';
  /**
   * One price for each purchase allowed in a day, in order.
   */
  prices(vip: Row<'tb_vip'>): readonly number[];
}

const musicConfig = () => TemplateStore.getMusic_configTempById(1)!;

/** The same request tells that the player has put the paper of the day away, or has seen his first award show. */
const DAY_PAPER = 14;
const FIRST_AWARD = 3;
const FLYERS = 12;
const GUILD_BATTLE = 2;
const STOCK_CAPITAL = 15;

// The types named above are handled first and return, so a key of dailyOffers with one of their
// numbers would never be reached.
on('buy_add_timer', (player, { type }) => {
  if (type === DAY_PAPER) return readDayPaper(player);
  if (type === FIRST_AWARD) return takeFirstAward(player);
  if (type === FLYERS) return hurryPrinters(player);
  if (type === GUILD_BATTLE) return markWatched(player);
  if (type === STOCK_CAPITAL) return buyCapital(player);
  const { data } = player;
  const offer = dailyOffers[type];
  const vip = TemplateStore.getVipTempById(data.GetVip());
  if (!offer || !vip) return;
  const bought = data[`Get${offer.count}`]();
  // With prices of 50, 50 and 100 and two purchases made, index 2 gives 100. After the third the
  // index is past the end, and undefined means that the limit is reached.
  const price = offer.prices(vip)[bought];
  if (price === undefined || !pay(player, [itemIds.diamond, price])) return;
  data[`Set${offer.count}`](bought + 1);
  // Where an offer has no goods, the raised counter is itself what was bought.
  if (offer.goods.length > 0) reward(player, offer.goods);
});
