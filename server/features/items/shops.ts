/*
 * Runs the shops where items are paid for with other items: those whose goods are drawn, that of
 * friends, and those with fixed goods. Each drawn shop is a DrawnShop record, and the same draw,
 * redraw and sell work on all of them. Drawn goods are saved as JSON in the player's data, so a
 * purchase goes by the price saved there and not by the pool. One follow callback refills shops
 * when a new slot of hours begins, and another turns the assortments of outfits.
 */
import { itemIds } from '../../../content/tables/ids';
import { outfitFrom } from '../../../src/features/artists/wardrobe/outfits';
import { OprateCode } from '../../../src/net/protocol/OprateCode';
import { DAY, now } from '../../game/clock';
import { count } from '../../game/deeds';
import { follow } from '../../game/follow';
import { found } from '../../game/found';
import { countOf, give, pay, reward, showReward } from '../../game/goods';
import { shuffled } from '../../game/luck';
import { on } from '../../game/on';
import type { Player } from '../../game/Player';
import { TemplateStore } from '../../game/tables';

const { training, recordPart, record } = itemIds;
const { OPRATE_DRAFT, OPRATE_BUSINESS, OPRATE_AOS, OPRATE_MUSIC_FESTIVAL } = OprateCode;
const GOODS = 9;
const BUY = 1;

interface Goods {
  id: number;
  count: number;
  /**
   * The item that is paid with, copied from the shop's money when the goods are drawn.
   */
  price_type: number;
  price: number;
  /**
   * 0 while the goods are for sale, 1 once they are sold.
   */
  state: number;
}

/** A shop that draws its goods out of a pool of [item, count, price]. */
interface DrawnShop {
  /**
   * Completes the names of the getter and setter that hold the goods, as in GetAosShop and
   * SetAosShop.
   */
  text:
    | 'DraftShop'
    | 'BusinessShop'
    | 'AosShop'
    | 'MusicFestivalShop'
    | 'GqczShop'
    | 'ZhaoMuShop'
    | 'WorldDraftShopInfo';
  money: number;
  pool: readonly (readonly [item: number, count: number, price: number])[];
  redrawCost(): readonly number[];
  /**
   * Hours of the day at which new goods come. They have to be in ascending order, because the last
   * one that has passed is taken.
   */
  hours(): readonly number[];
  /** Tells of a purchase or of other goods. Without it only what was bought is shown. */
  answer?(player: Player, goods?: Goods): void;
}

const things: DrawnShop['pool'] = [
  [training, 20, 40],
  [training + 1, 20, 40],
  [training + 2, 10, 60],
  [training + 4, 5, 120],
  [training + 5, 5, 120],
  [itemIds.ticket, 2, 100],
  [itemIds.goldenTicket, 1, 200],
  [175, 1, 300],
  [176, 1, 500],
  [122, 1, 80],
  [123, 1, 400],
  [618, 1, 150],
  [617, 1, 40],
  [619, 1, 280],
  [121, 1, 50],
  [603, 5, 50],
  [92, 2, 30],
  [93, 2, 30],
];
/**
 * The first twelve entries come from one formula: i from 0 to 3 gives whole records, one for 60
 * each, and i from 4 to 11 gives recordPart + 12 to recordPart + 19, five for 20 each.
 */
const records: DrawnShop['pool'] = [
  ...Array.from({ length: 12 }, (_, i) =>
    i < 4 ? ([record + 1 + i, 1, 60] as const) : ([recordPart + 8 + i, 5, 20] as const),
  ),
  [124, 2, 20],
  [itemIds.ink, 10, 15],
  [itemIds.fineInk, 4, 25],
  [itemIds.robTicket, 2, 10],
  [itemIds.lyrics, 2, 10],
  [itemIds.melody, 2, 15],
  [itemIds.score, 1, 20],
  [itemIds.harmony, 1, 30],
  [itemIds.tape, 1, 45],
];
const config = () => TemplateStore.getConfigTempById(1)!;

const shops = {
  draft_shop: {
    text: 'DraftShop',
    money: itemIds.draftCoin,
    pool: [...things, [itemIds.draftTicket, 1, 60]],
    // Costs and hours are functions, so the tables are read at each use and not while the module
    // loads.
    redrawCost: () => config().allstar_draft_shop_refresh_cost,
    hours: () => config().allstar_draft_shop_refresh_time,
    answer(player, goods) {
      // Called without goods after a redraw, about which this shop sends no message.
      if (!goods) return;
      count(player, 'redeeming');
      const reward = JSON.stringify([goods.id, goods.count]);
      player.tell(OPRATE_DRAFT, OprateCode.OPRATE_DRAFT_DRAFT_SHOP, reward);
    },
  },
  business_shop: {
    text: 'BusinessShop',
    money: itemIds.lightStick,
    // A single show brings some hundreds.
    pool: things.map(([item, count, price]) => [item, count, 2 * price] as const),
    redrawCost: () => TemplateStore.getBusiness_fight_configTempById(1)!.refresh_shop,
    hours: () => TemplateStore.getBusiness_fight_configTempById(1)!.shop_refresh_time,
    answer(player, goods) {
      if (!goods) {
        player.tell(OPRATE_BUSINESS, OprateCode.OPRATE_BUSINESS_SHOP_REFRESH);
        return;
      }
      count(player, 'bartering');
      showReward(player, [goods.id, goods.count]);
    },
  },
  aos_shop: {
    text: 'AosShop',
    money: itemIds.starCoin,
    pool: things,
    redrawCost: () => config().starlight_shop_refresh_cost,
    hours: () => config().starlight_shop_refresh_time,
    answer: (player, goods) =>
      player.tell(
        OPRATE_AOS,
        goods ? OprateCode.OPRATE_AOS_AOS_SHOP : OprateCode.OPRATE_AOS_AOS_SHOP_REFRESH,
      ),
  },
  music_festival_shop: {
    text: 'MusicFestivalShop',
    money: itemIds.festivalCoin,
    pool: things,
    redrawCost: () => config().music_festival_shop_refresh,
    hours: () => config().music_festival_shop_refresh_time,
    answer(player, goods) {
      const reason = OprateCode.OPRATE_MUSIC_FESTIVAL_BUY_SUCCESS;
      if (goods) player.tell(OPRATE_MUSIC_FESTIVAL, reason, JSON.stringify([goods.id, goods.count]));
    },
  },
  gqcz_shop: {
    text: 'GqczShop',
    money: itemIds.recordTicket,
    pool: records,
    // This shop has no answer, so sell shows the goods itself and a redraw sends no message of its
    // own.
    redrawCost: () => TemplateStore.getGqcz_configTempById(1)!.shop_refresh_cost,
    hours: () => TemplateStore.getGqcz_configTempById(1)!.shop_time,
  },
  zhaomu_shop: {
    text: 'ZhaoMuShop',
    money: 37,
    pool: things,
    redrawCost: () => config().cjxt_shop_refresh,
    // The single hour 0 means one filling a day.
    hours: () => [0],
  },
} as const satisfies Record<string, DrawnShop>;

/**
 * A shop that was never filled reads as an empty list, so a purchase there finds no goods and
 * stops.
 */
const readGoods = ({ data }: Player, { text }: DrawnShop): Goods[] =>
  JSON.parse(data[`Get${text}`]() || '[]');
const writeGoods = ({ data }: Player, { text }: DrawnShop, goods: Goods[]): void =>
  data[`Set${text}`](JSON.stringify(goods));

/**
 * Shuffling the pool and cutting it off gives nine different entries, where nine separate draws
 * could repeat one. The new list replaces the old one whole, sold goods included.
 */
function draw(player: Player, shop: DrawnShop): void {
  const chosen = shuffled(shop.pool).slice(0, GOODS);
  writeGoods(
    player,
    shop,
    chosen.map(([id, count, price]) => ({ id, count, price_type: shop.money, price, state: 0 })),
  );
}

function redraw(player: Player, shop: DrawnShop): void {
  // Whoever can't pay keeps the goods he has.
  if (!pay(player, shop.redrawCost())) return;
  draw(player, shop);
  shop.answer?.(player);
}

function sell(player: Player, shop: DrawnShop, index: number): void {
  const all = readGoods(player, shop);
  const goods = all[index];
  // Paying comes last, so a place that doesn't exist or is sold already costs nothing.
  if (!goods || goods.state > 0 || !pay(player, [goods.price_type, goods.price])) return;
  // This is an element of the list read above, so marking it changes the list that is written
  // back. Without that write the same place could be bought again.
  goods.state = 1;
  writeGoods(player, shop, all);
  const bought = [goods.id, goods.count];
  give(player, bought);
  if (shop.answer) shop.answer(player, goods);
  else showReward(player, bought);
}

// The keys of shops are the names of the requests, so a shop added there gets its handler here.
for (const [name, shop] of Object.entries(shops) as [keyof typeof shops, DrawnShop][])
  on(name, (player, { type, index }) => {
    // Any type other than BUY asks for a redraw, which costs something.
    if (type === BUY) sell(player, shop, index);
    else redraw(player, shop);
  });

/** That of the world draft has a message for each, and counts its goods from 1. */
const worldDraftShop: DrawnShop = {
  text: 'WorldDraftShopInfo',
  money: itemIds.worldDraftCoin,
  pool: things,
  redrawCost: () => TemplateStore.getPvpconfigTempById(1)!.refresh_shop,
  hours: () => TemplateStore.getPvpconfigTempById(1)!.refresh_time,
};
/**
 * The key worldDraft is no request name; it serves to remember the hours of this shop. The loop
 * above goes through shops alone, so the world draft needs the two handlers below.
 */
const allShops: Record<string, DrawnShop> = { ...shops, worldDraft: worldDraftShop };

/** Everything that one of the drawn shops may have, by the money that it takes. */
export const assortments: readonly (readonly [money: number, items: readonly number[]])[] = Object.values(
  allShops,
).map(({ money, pool }) => [money, pool.map(([item]) => item)]);

on('world_draft_shop', (player, { pos }) => sell(player, worldDraftShop, pos - 1));
on('world_draft_shop_refresh', (player) => redraw(player, worldDraftShop));

// Friends have a shop of their own, with new goods every day.

interface FriendGoods {
  item_id: number;
  item_num: number;
  /**
   * A list of item and amount, as pay takes it.
   */
  cost: readonly number[];
  buy: number;
}

/**
 * These are the first nine entries of the pool in their fixed order, not a drawing. A refill sets
 * buy to 0, so each can be had again.
 */
function drawFriendShop({ data }: Player): void {
  const goods: FriendGoods[] = things
    .slice(0, GOODS)
    .map(([item_id, item_num, price]) => ({ item_id, item_num, cost: [itemIds.friendship, price], buy: 0 }));
  data.SetFriendShop(JSON.stringify(goods));
}

on('friend_shop', (player, { index }) => {
  const all: FriendGoods[] = JSON.parse(player.data.GetFriendShop() || '[]');
  const goods = all[index];
  if (!goods || goods.buy > 0 || !pay(player, goods.cost)) return;
  goods.buy = 1;
  player.data.SetFriendShop(JSON.stringify(all));
  reward(player, [goods.item_id, goods.item_num]);
});

// New goods at the hours that the tables name.

declare module '../../game/Player' {
  interface Memory {
    /** When each shop was last filled. */
    shopHours: Record<string, string>;
  }
}

follow((player) => {
  // With no hours remembered, each shop counts as due and is filled.
  player.memory.shopHours ??= {};
  const known = player.memory.shopHours;
  // Answers and remembers in one go: a second call for the same shop in the same slot returns
  // false, so whoever gets true has to fill the shop.
  const isDue = (name: string, hours: readonly number[] = [0]) => {
    const date = new Date();
    // With hours 9, 12 and 18, 14 o'clock belongs to the slot of 12. At 7 none has passed and the
    // slot is 0, so midnight brings new goods as well.
    const hour = hours.filter((one) => one <= date.getHours()).at(-1) ?? 0;
    const time = `${date.toDateString()} ${hour}`;
    const isNew = known[name] !== time;
    known[name] = time;
    return isNew;
  };
  for (const [name, shop] of Object.entries(allShops)) if (isDue(name, shop.hours())) draw(player, shop);
  if (isDue('friend_shop')) drawFriendShop(player);
});

// Fixed goods.

on('activity_shop', (player, { id, count }) => {
  const row = TemplateStore.getActivity_shop_propTempById(id);
  // A count below 1 is turned down before paying, or a negative one would turn the purchase round.
  if (!row || count < 1 || !pay(player, row.cost, count)) return;
  // A row that sells 5 pieces, bought 3 times, gives 15.
  const reward = [row.prop[0], row.prop[1] * count];
  give(player, reward);
  showReward(player, reward);
});

/** An item that has a price of its own can be had at any time. */
on('buy_something', (player, { id, count }) => {
  // Both an unknown item and one without a price end up as an empty list, which isn't for sale.
  const price = TemplateStore.getItemTempById(id)?.buy_price ?? [];
  if (price.length === 0 || count < 1 || !pay(player, price, count)) return;
  const reward = [id, count];
  give(player, reward);
  showReward(player, reward);
});

on('cloth_shop', (player, { index, type }) => {
  const { tb_cloth_shop, tb_cloth_shop1 } = TemplateStore.data;
  // Rows of tb_cloth_shop are sold only while their assortment has its turn; those of
  // tb_cloth_shop1, asked for with type 1, have no turns.
  const isOpen = (shop: number) => shop === player.data.GetClothShopNum();
  const row =
    type === 1
      ? tb_cloth_shop1.find(({ id }) => id === index)
      : tb_cloth_shop.find(({ id, shop_id }) => id === index && isOpen(shop_id));
  if (!row) return;
  const [item] = row.prop;
  const outfit = outfitFrom(item);
  // An outfit is owned when it lies in the bag or when its bit in the wardrobe is set. Both are
  // checked, since it may have left the bag. Goods that outfitFrom finds no outfit for are checked
  // by the bag alone.
  if (countOf(player, item) > 0 || (outfit && player.data.GetStarClotheBit(outfit.id))) return;
  if (pay(player, row.cost)) reward(player, row.prop);
});

/** The assortments of outfits take turns. */
follow(({ data }) => {
  if (data.GetClothShopTime() > now()) return;
  const last = Math.max(...TemplateStore.data.tb_cloth_shop.map(({ shop_id }) => shop_id));
  // With three assortments, 1 leads to 2, 2 to 3 and 3 back to 1. A number of 0 leads to 1.
  data.SetClothShopNum((data.GetClothShopNum() % last) + 1);
  // Counted from now and not from the time that ran out, so a long absence moves the shop on by
  // one assortment, not by several.
  data.SetClothShopTime(now() + 3 * DAY);
});

found((player, isGrown) => {
  // Taken from allShops, so a shop added there brings its money to grown companies too.
  const monies = [...Object.values(allShops).map(({ money }) => money), itemIds.friendship];
  if (isGrown) for (const money of monies) give(player, [money, 1000]);
});
