/*
 * Registers what happens when a player claims a free gift, buys a pack or reaches a payment step,
 * and resets the counts behind these by day and by week. Claims come in through `runs` and `on`:
 * each handler checks its condition, marks the gift as taken and then hands out the reward.
 * Purchases come in through `sellFor`, whose callback looks up what is meant by the price and
 * `extra`. It returns undefined if nothing fits, or else a function that books the purchase and
 * returns what was delivered. All progress lives in the player's `activity` and `data`, so claims,
 * purchases and resets must use the same places there.
 */
import { itemIds } from '../../../content/tables/ids';
import { giftPrices } from '../../../content/tables/items/gifts';
import { OprateCode } from '../../../src/net/protocol/OprateCode';
import { ActivityData } from '../../../src/objects/player/ActivityData';
import { DAY, now } from '../../game/clock';
import { everyDay } from '../../game/everyDay';
import { found } from '../../game/found';
import { give, pay } from '../../game/goods';
import { on } from '../../game/on';
import type { Player } from '../../game/Player';
import { readIds, readList } from '../../game/readList';
import { sellFor } from '../../game/sellers';
import { TemplateStore } from '../../game/tables';
import { reward } from '../activity/offers';
import { type ActivityRow, runs } from '../activity/running';

const { coin, crystal, diamond, disk, pen, starStone, tutorContract, tutorDiploma, tutorNotes } = itemIds;
const { box, carCoin, artistContract, training } = itemIds;

// Limited packs: of each only so many.

interface Pack extends ActivityRow {
  title: string;
  reward: readonly number[];
  /** In yuan; 0 for a present. */
  goal: number;
  /**
   * How many times one player can have the pack before the counter goes back to 0 with a new week.
   */
  count: number;
  /**
   * Both the index of the row in `giftPrices` and the price under which the pack is sold; 0 for a
   * present, which is not sold.
   */
  recharge_id: number;
}

/**
 * Matched to the reward lists by position, so a group can have at most four of them: a fifth would
 * find no entry here and fail while loading. The number is the limit for each player.
 */
const sizes = [
  ['见面礼', 1],
  ['小礼包', 5],
  ['大礼包', 3],
  ['豪华礼包', 2],
] as const;

/** A present and three packs at the prices from `price` on. */
const packs = (kind: string, price: number, rewards: readonly number[][]): Pack[] =>
  rewards.map((content, i) => {
    const [size, count] = sizes[i];
    // For the first entry `i` is 0 and so is the result, which marks the present. With a `price`
    // of 90 the four entries get 0, 90, 91 and 92.
    const recharge_id = i && price + i - 1;
    // The same short cut keeps the goal of the present at 0, without a look into the price table.
    const goal = i && giftPrices[recharge_id][1];
    // `id` counts from 1 and is what a buyer names; `bit` counts from 0 and is the place of the
    // pack in the player's counter. Both follow from the order of the list, so moving a pack gives
    // it the saved count of another.
    return { id: i + 1, bit: i, title: `${kind}${size}`, reward: content, goal, count, recharge_id };
  });

const { ACT_TYPE_STAR_LIMIT_GIFT, ACT_TYPE_TUTOR_LIMIT_GIFT, ACT_TYPE_ZY_LIMIT_GIFT } = ActivityData;
const { ACT_TYPE_MOUNT_LIMIT_GIFT, ACT_TYPE_TIAN_TIAN, ACT_TYPE_LEI_JI } = ActivityData;

/**
 * A reward is a flat list of item and amount in turn: [coin, 2000, training, 10] means 2000 of
 * `coin` and 10 of `training`. `counter` is the stem of the accessor names, and `as const` keeps
 * it a literal type, so that `Get${counter}` is checked against the methods that `activity` has.
 */
const limited = [
  {
    type: ACT_TYPE_STAR_LIMIT_GIFT,
    counter: 'ActStarLimitLiBao',
    list: packs('艺人', 90, [
      [coin, 2000, training, 10],
      [diamond, 60, training, 60, training + 1, 60, coin, 5000],
      [diamond, 300, 107, 5, 174, 2, crystal, 20],
      [diamond, 980, artistContract + 15, 20, 174, 8, 107, 15],
    ]),
  },
  {
    type: ACT_TYPE_TUTOR_LIMIT_GIFT,
    counter: 'ActTutorLimitLiBao',
    list: packs('导师', 93, [
      [coin, 2000, tutorNotes, 10],
      [diamond, 60, tutorNotes, 60, tutorDiploma, 5],
      [diamond, 300, tutorContract, 5, tutorDiploma, 20],
      [diamond, 980, tutorContract, 20, box + 7, 1, tutorNotes, 300],
    ]),
  },
  {
    type: ACT_TYPE_ZY_LIMIT_GIFT,
    counter: 'ActZyLimitLiBao',
    list: packs('资源', 96, [
      [coin, 2000, pen, 5],
      [diamond, 60, disk, 10, pen, 20],
      [diamond, 300, disk, 40, starStone, 10, coin, 20_000],
      [diamond, 980, box + 6, 1, disk, 100, starStone, 40],
    ]),
  },
  {
    type: ACT_TYPE_MOUNT_LIMIT_GIFT,
    counter: 'ActMountLimitLiBao',
    list: packs('座驾', 99, [
      [coin, 2000, carCoin, 10],
      [diamond, 60, carCoin, 100, coin, 5000],
      [diamond, 300, carCoin, 500, coin, 20_000],
      [diamond, 980, carCoin, 2000, itemIds.car + 3, 1],
    ]),
  },
] as const;

for (const { type, counter, list } of limited) {
  // With a count of 5 the pack can be had while the counter stands at 0 to 4.
  const isLeft = ({ activity }: Player, { bit, count }: Pack) => activity[`Get${counter}`](bit) < count;
  const countPack = ({ activity }: Player, { bit }: Pack) =>
    activity[`Set${counter}`](bit, activity[`Get${counter}`](bit) + 1);
  // Only the present can be claimed here; a pack with a goal above 0 has to come through `sellFor`
  // below.
  runs(type, list, (player, pack) => {
    if (pack.goal > 0 || !isLeft(player, pack)) return;
    countPack(player, pack);
    reward(player, pack.reward);
  });
  sellFor(
    list.flatMap(({ recharge_id }) => recharge_id || []),
    (player, extra, price) => {
      // The price and the id have to agree. In the group that starts at 90, price 91 belongs to
      // the third entry, so only an `extra` of 3 finds it.
      const pack = list.find(({ id, recharge_id }) => recharge_id === price && id === Number(extra));
      if (!pack || !isLeft(player, pack)) return undefined;
      // Looking up the pack changes nothing; the counter moves and the goods arrive only when this
      // function is called.
      return () => {
        countPack(player, pack);
        return deliver(player, pack.reward);
      };
    },
  );
}

/**
 * Gives the list and returns a copy of it, so that a caller who changes the result does not change
 * the reward in the table.
 */
function deliver(player: Player, list: readonly number[]): number[] {
  give(player, list);
  return [...list];
}

// Rewards for payments: of each day of the week, and of all of them together.

interface Step extends ActivityRow {
  /** In yuan. */
  goal: number;
  reward: readonly number[];
}

/**
 * The position in the list gives each step its id and its bit. The bit is where the claim is
 * saved, so new steps belong at the end.
 */
const steps = (list: readonly (readonly [goal: number, reward: number[]])[]): Step[] =>
  list.map(([goal, content], i) => ({ id: i + 1, bit: i, goal, reward: content }));

runs(
  ACT_TYPE_TIAN_TIAN,
  steps([
    [6, [diamond, 30, coin, 5000]],
    [6, [diamond, 30, disk, 10]],
    [6, [diamond, 30, training, 60]],
    [6, [diamond, 50, pen, 30]],
    [6, [diamond, 50, crystal, 10]],
    [6, [diamond, 80, tutorContract, 2]],
    [6, [diamond, 100, 174, 3, 107, 5]],
  ]),
  (player, { bit, goal, reward: content }) => {
    const { activity } = player;
    // Each step has a payment count of its own under its bit, so money counted for one day does
    // not help another.
    if (activity.GetActTianTianFlag(bit) || activity.GetActTianTian(bit) < goal) return;
    activity.SetActTianTianFlag(bit, true);
    reward(player, content);
  },
);
runs(
  ACT_TYPE_LEI_JI,
  steps([
    [6, [diamond, 60, coin, 5000]],
    [30, [diamond, 150, disk, 20, pen, 30]],
    [98, [diamond, 300, 107, 5, crystal, 20]],
    [198, [diamond, 500, 174, 5, starStone, 20]],
    [328, [diamond, 800, tutorContract, 10, box + 7, 1]],
    [648, [diamond, 1500, artistContract + 15, 30, box + 6, 1, 174, 10]],
  ]),
  (player, { bit, goal, reward: content }) => {
    const { activity } = player;
    // All steps look at one sum. With 100 paid, those of 6, 30 and 98 can be claimed, each once,
    // and that of 198 cannot.
    if (activity.GetActLeiJiFlag(bit) || activity.GetActLeiJi() < goal) return;
    activity.SetActLeiJiFlag(bit, true);
    reward(player, content);
  },
);

/** What everybody gets who looks at the payments of the week. */
const BASE_GIFT = 1;
const BASE_REWARD = [diamond, 20, coin, 3000];

on('hd_simple_gift_base', (player, { id }) => {
  const { data } = player;
  // One gift exists under this id, and its flag stays set until a new week clears it.
  if (id !== BASE_GIFT || data.GetHdSimpleGiftBase(BASE_GIFT)) return;
  data.SetHdSimpleGiftBase(BASE_GIFT, true);
  reward(player, BASE_REWARD);
});

const WEEK = 7;

everyDay(({ activity, data }, isNewWeek) => {
  // `getDay` starts with Sunday as 0, while the week here starts with Monday: Monday gives (1 + 6)
  // % 7 = 0 and Sunday (0 + 6) % 7 = 6. It is the day in the server's local time.
  activity.SetActTianTianDay((new Date().getDay() + 6) % WEEK);
  // The day is set daily; what follows is kept for the whole week.
  if (!isNewWeek) return;
  activity.SetActLeiJi(0);
  // The number of places of `ActLeiJiFlag` bounds the loop for the other two fields as well.
  for (let bit = 0; bit < activity.fieldPlaces.ActLeiJiFlag.count; bit++) {
    activity.SetActLeiJiFlag(bit, false);
    activity.SetActTianTianFlag(bit, false);
    activity.SetActTianTian(bit, 0);
  }
  data.SetHdSimpleGiftBase(BASE_GIFT, false);
  for (const { counter, list } of limited) for (const { bit } of list) activity[`Set${counter}`](bit, 0);
});

// The gifts of a day.

const [TAKEN, GIFT] = [0, 1];

everyDay(({ data }) => {
  const { tb_lb_mrlb, tb_lb_mrcz } = TemplateStore.data;
  for (const { id } of tb_lb_mrlb) data.SetLocalDailyGiftVal(id, 0);
  data.SetDailyRechargeGift(TAKEN, 0);
  // The stored number is the position of today's row counted from 1, and it moves round the table:
  // with three rows 1, 2, 3 and then 1 again. A stored 0 leads to the first row.
  data.SetDailyRechargeGift(GIFT, (data.GetDailyRechargeGift(GIFT) % tb_lb_mrcz.length) + 1);
});

on('daily_recharge_gift', (player, { id }) => {
  const { data } = player;
  // Takes 1 off to get the index. A stored 0 gives -1 and with it no row, which the next line
  // turns away.
  const row = TemplateStore.data.tb_lb_mrcz[data.GetDailyRechargeGift(GIFT) - 1];
  if (row?.id !== id || data.GetDailyRechargeGift(TAKEN) || data.GetTodayRecharge() < row.cost) return;
  data.SetDailyRechargeGift(TAKEN, 1);
  reward(player, row.reward);
});

/** The packs of the day that the player can still have. */
const packsLeft = ({ data }: Player) =>
  TemplateStore.data.tb_lb_mrlb.filter(({ id, limit }) => data.GetLocalDailyGiftVal(id) < limit);

function countPack({ data }: Player, id: number): void {
  data.SetLocalDailyGiftVal(id, data.GetLocalDailyGiftVal(id) + 1);
}

on('local_daily_gift', (player, { id }) => {
  // Paid packs share the table and the limits with the free ones, so the goal has to be 0 here.
  const pack = packsLeft(player).find((one) => one.id === id && one.goal === 0);
  if (!pack) return;
  countPack(player, id);
  reward(player, pack.reward);
});

/** Tells that all the packs of the day are meant. */
const ALL = '0';
/**
 * Read once at loading, which fails if the configuration has no row 1.
 */
const allPrice = TemplateStore.getLb_configTempById(1)!.pay_id;

// One price for the whole set, then the price of each single pack; `|| []` leaves out packs that
// have none.
sellFor(
  [allPrice, ...TemplateStore.data.tb_lb_mrlb.flatMap(({ pay: price }) => price || [])],
  (player, extra, price) => {
    // For the whole set it picks the packs that have a price and are still left; free ones stay
    // out of it. For a single pack both its price and its id must match.
    const wanted = packsLeft(player).filter(({ id, pay: own }) =>
      price === allPrice ? extra === ALL && own : own === price && id === Number(extra),
    );
    if (wanted.length === 0) return undefined;
    // Each pack counts towards its own limit, and the delivered lists are joined into one.
    return () =>
      wanted.flatMap((pack) => {
        countPack(player, pack.id);
        return deliver(player, pack.reward);
      });
  },
);

// Privileges.

const FOREVER = 1;

/**
 * The saved number is either the end of the privilege or the mark `FOREVER`. As a time, 1 is long
 * past, so the mark needs its own comparison.
 */
const isPrivileged = ({ data }: Player, id: number) =>
  data.GetPrivilegeGiftTime(id) === FOREVER || data.GetPrivilegeGiftTime(id) > now();

/**
 * A length of 0 days means without end.
 */
function beginPrivilege({ data }: Player, id: number, days: number): void {
  data.SetPrivilegeGiftTime(id, days ? now() + days * DAY : FOREVER);
}

on('buy_tequan_gift', (player, { id }) => {
  const row = TemplateStore.getLb_tqlbTempById(id);
  // `pay` stands last, so that nobody is charged when the row is unknown, has no cost in goods or
  // is already held.
  if (!row || row.cost.length === 0 || isPrivileged(player, id) || !pay(player, row.cost)) return;
  beginPrivilege(player, id, row.time);
  reward(player, row.reward);
});

sellFor(
  TemplateStore.data.tb_lb_tqlb.flatMap(({ pay: price }) => price || []),
  (player, extra, price) => {
    const row = TemplateStore.getLb_tqlbTempById(Number(extra));
    // A missing row fails the comparison too, since the registered prices leave out empty ones;
    // only then is `row.id` read.
    if (row?.pay !== price || isPrivileged(player, row.id)) return undefined;
    return () => {
      beginPrivilege(player, row.id, row.time);
      return deliver(player, row.reward);
    };
  },
);

// Offers for a while, to whoever runs short of something.

const SLOTS = 10;
const HOUR = 3600;
const { OPRATE_ACT_PUSH, OPRATE_ACT_PUSH_SUCCESS } = OprateCode;

/**
 * An offer lasts as long as its time lies ahead; setting the time to 0 ends it.
 */
const isOffered = ({ data }: Player, slot: number) => data.GetPushGiftTime(slot) > now();

/**
 * Overwrites whatever the slot held and marks it as unread again.
 */
function offer({ data }: Player, slot: number, id: number, hours: number): void {
  data.SetPushGiftId(slot, id);
  data.SetPushGiftTime(slot, now() + hours * HOUR);
  data.SetReadPushGiftBit(slot, false);
}

/** What is missing comes as [item, needed, there …]. */
on('cost_push_gift', (player, { cost }) => {
  // This request uses slot 0 alone, and an offer still running there is not replaced.
  if (isOffered(player, 0)) return;
  const missing = readList(cost);
  // Only every third entry is an item, so an amount that happens to equal an item id does not
  // match. Of several fitting rows the first in the table wins.
  const row = TemplateStore.data.tb_tuisonglibao.find(({ show_item }) =>
    missing.some((item, i) => i % 3 === 0 && item === show_item),
  );
  if (!row) return;
  offer(player, 0, row.id, 2);
  player.tell(OPRATE_ACT_PUSH, OPRATE_ACT_PUSH_SUCCESS, '');
});

on('read_push_gift', (player, { indexs }) => {
  for (const slot of readIds(indexs))
    if (slot >= 0 && slot < SLOTS) player.data.SetReadPushGiftBit(slot, true);
});

// Several offers can share a price; the set registers each price once.
sellFor(
  new Set(TemplateStore.data.tb_tuisonglibao.map(({ recharge_id }) => recharge_id)),
  (player, extra, price) => {
    const slot = Number(extra);
    // `Number` would turn an empty `extra` into slot 0, so it is refused first. The negated range
    // also turns away NaN, for which both comparisons are false.
    if (!extra || !(slot >= 0 && slot < SLOTS) || !isOffered(player, slot)) return undefined;
    const row = TemplateStore.getTuisonglibaoTempById(player.data.GetPushGiftId(slot));
    if (row?.recharge_id !== price) return undefined;
    return () => {
      // Ends the offer, so that it can be bought once.
      player.data.SetPushGiftTime(slot, 0);
      return deliver(player, row.reward);
    };
  },
);

found((player, isGrown) => {
  if (!isGrown) return;
  // They have been seen: nothing opens by itself.
  for (const [slot, id] of [5, 6].entries()) {
    // Slot 0 gets offer 5 for 30 hours and slot 1 offer 6 for 30 - 6 = 24 hours. While the first
    // one runs, `cost_push_gift` brings nothing new.
    offer(player, slot, id, 30 - 6 * slot);
    // Has to follow `offer`, which clears this bit.
    player.data.SetReadPushGiftBit(slot, true);
  }
});
