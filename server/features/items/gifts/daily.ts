/*
 * Handles the gifts that change or refill each day: one for the payments of the day, and packs
 * with a daily limit, free or paid. `giftFor` decides whether the payment gift is due, both for
 * the player's own claim and for the daily change, which posts a gift left unclaimed before it
 * clears the day. The packs share one counter for each id, whether they are claimed, bought singly
 * or bought as a set.
 */
import { everyDay } from '../../../game/everyDay';
import { deliver, reward } from '../../../game/goods';
import { on } from '../../../game/on';
import type { Player } from '../../../game/Player';
import { postUnclaimed } from '../../../game/post';
import { sellFor } from '../../../game/sellers';
import { TemplateStore } from '../../../game/tables';

const [TAKEN, GIFT] = [0, 1];

/** The gift for the payments of the day, if they are enough and it still waits. */
function giftFor({ data }: Player) {
  // `GIFT` holds a position counted from 1; a stored 0 finds no row.
  const row = TemplateStore.data.tb_lb_mrcz[data.GetDailyRechargeGift(GIFT) - 1];
  const isWaiting = row && !data.GetDailyRechargeGift(TAKEN) && data.GetTodayRecharge() >= row.cost;
  return isWaiting ? row : undefined;
}

everyDay((player) => {
  const { data } = player;
  const { tb_lb_mrlb, tb_lb_mrcz } = TemplateStore.data;
  // Has to come before the resets below, because it reads the payments, the taken mark and the
  // position of the day that ends.
  const gift = giftFor(player);
  if (gift) postUnclaimed(player, '每日充值礼', [gift.reward]);
  data.SetTodayRecharge(0);
  for (const { id } of tb_lb_mrlb) data.SetLocalDailyGiftVal(id, 0);
  data.SetDailyRechargeGift(TAKEN, 0);
  // Moves to the next row and from the last one back to the first: with four rows, 4 % 4 + 1 = 1.
  data.SetDailyRechargeGift(GIFT, (data.GetDailyRechargeGift(GIFT) % tb_lb_mrcz.length) + 1);
});

on('daily_recharge_gift', (player, { id }) => {
  const row = giftFor(player);
  // Covers both a gift that is not due and a request for another than today's.
  if (row?.id !== id) return;
  player.data.SetDailyRechargeGift(TAKEN, 1);
  reward(player, row.reward);
});

/** The packs of the day that the player can still have. */
const packsLeft = ({ data }: Player) =>
  TemplateStore.data.tb_lb_mrlb.filter(({ id, limit }) => data.GetLocalDailyGiftVal(id) < limit);

function countPack({ data }: Player, id: number): void {
  data.SetLocalDailyGiftVal(id, data.GetLocalDailyGiftVal(id) + 1);
}

on('local_daily_gift', (player, { id }) => {
  const pack = packsLeft(player).find((one) => one.id === id && one.goal === 0);
  if (!pack) return;
  countPack(player, id);
  reward(player, pack.reward);
});

/** Tells that all the packs of the day are meant. */
const ALL = '0';
const allPrice = TemplateStore.getLb_configTempById(1)!.pay_id;
/**
 * Needed to compare the set with the single prices. If the set cost 30, packs left with goals of
 * 12 and 18 would not be sold as a set, since 30 is not more than 30; with another of 6 they
 * would.
 */
const allCost = TemplateStore.getRechargeTempById(allPrice)!.cost;

sellFor(
  [allPrice, ...TemplateStore.data.tb_lb_mrlb.flatMap(({ pay: price }) => price || [])],
  (player, extra, price) => {
    // The set takes in the packs with a price that are still left, and needs `ALL` as `extra`; a
    // single pack is found by price and id together.
    const wanted = packsLeft(player).filter(({ id, pay: own }) =>
      price === allPrice ? extra === ALL && own : own === price && id === Number(extra),
    );
    if (wanted.length === 0) return undefined;
    // Nobody pays more for what is left than the packs cost alone.
    if (price === allPrice && wanted.reduce((sum, { goal }) => sum + goal, 0) <= allCost) return undefined;
    return () =>
      wanted.flatMap((pack) => {
        // Counted for each pack, so a set uses up one from the limit of each pack in it.
        countPack(player, pack.id);
        return deliver(player, pack.reward);
      });
  },
);
