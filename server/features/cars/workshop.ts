/*
 * Handles what a player does with cars in the garage: improving, assigning a driver, combining,
 * buying and recycling. Each request checks its conditions first and pays last, so a refusal costs
 * nothing. Levels and parts are followed by measure, which renews the stored force. Combining and
 * recycling both return half of what improvements have cost, worked out by spentOn from the
 * tables, as the sums paid are not stored.
 */
import { itemIds } from '../../../content/tables/ids';
import { pairsOf } from '../../../src/core/pairs';
import { OprateCode } from '../../../src/net/protocol/OprateCode';
import { ItemData } from '../../../src/objects/player/ItemData';
import { hasArtist, updateArtist } from '../../game/artists';
import { everyDay } from '../../game/everyDay';
import { give, pay, reward } from '../../game/goods';
import { on } from '../../game/on';
import type { Player } from '../../game/Player';
import { TemplateStore } from '../../game/tables';
import { FIRST, leaveCar, measure, PLACES, scrap } from './garage';

const DEALER = 2;
const PARTS = 5;
const { OPRATE_CAR, OPRATE_CAR_BUY_SUCCESS, OPRATE_CAR_RECYCLE_SUCCESS } = OprateCode;

/**
 * A place outside the garage gives null and an empty one finds no car, so callers need a single
 * test.
 */
const carAt = ({ cars }: Player, slot: number) =>
  slot >= FIRST && slot <= PLACES ? TemplateStore.getCarTempById(cars.GetMountId(slot)) : null;

const isCar = (item: number): boolean => TemplateStore.getItemTempById(item)?.type === ItemData.ITEM_TYPE_CAR;

const hasRoom = ({ cars }: Player, count: number): boolean => {
  let free = 0;
  // Stops as soon as enough places are found. A count of 0 or less is true at once, which
  // mount_compound relies on.
  for (let slot = FIRST; slot <= PLACES && free < count; slot++) if (!cars.GetMountId(slot)) free++;
  return free >= count;
};

/** What the levels and the parts of a car have cost. */
function spentOn({ cars }: Player, slot: number): number {
  let spent = 0;
  // Each row holds the cost of leaving its level, so a car of level 3 has paid rows 1 and 2.
  for (let level = 1; level < cars.GetMountLv(slot); level++)
    spent += TemplateStore.getCar_lvTempById(level)?.car_cost[1] ?? 0;
  // Part levels start at 0 and each row holds the cost of reaching its level, so a part at level 2
  // has paid rows 1 and 2.
  for (let part = 0; part < PARTS; part++)
    for (let level = 1; level <= cars.GetMountRefit(slot, part); level++)
      spent += TemplateStore.getCar_refitTempById(level)?.refit_cost[1] ?? 0;
  return spent;
}

function spentOnAll(player: Player): number {
  let spent = 0;
  for (let slot = FIRST; slot <= PLACES; slot++) spent += spentOn(player, slot);
  return spent;
}

on('mount_level', (player, { index }) => {
  const { cars, data } = player;
  const row = carAt(player, index);
  const level = cars.GetMountLv(index);
  const step = TemplateStore.getCar_lvTempById(level);
  // Both the car's own highest level and the company's level can forbid the step.
  if (!row || !step || level >= row.level_limit || data.GetCompanyLv() < step.level_limit) return;
  if (!pay(player, step.car_cost)) return;
  cars.SetMountLv(index, level + 1);
  measure(player, index);
});

on('mount_refit', (player, { index, pos }) => {
  const { cars } = player;
  const row = carAt(player, index);
  // A car can improve just the parts its row lists. A missing row fails the same test.
  if (!row?.refit.includes(pos) || pos >= PARTS) return;
  const level = cars.GetMountRefit(index, pos);
  // Unlike a level, a part is paid by the row of the level it will reach.
  const step = TemplateStore.getCar_refitTempById(level + 1);
  if (!step || !pay(player, step.refit_cost)) return;
  cars.SetMountRefit(index, pos, level + 1);
  measure(player, index);
});

/** An artist drives one car, and a car has one driver. */
on('mount_user', (player, { index, user_id }) => {
  const { cars, stars } = player;
  if (!carAt(player, index) || (user_id && !hasArtist(player, user_id))) return;
  const former = cars.GetMountUserId(index);
  // Happens for user_id 0 as well, which is how a car is left without a driver.
  if (former) leaveCar(player, former);
  if (!user_id) return;
  // Frees the car the artist drove before, so that it does not keep naming him as its driver.
  leaveCar(player, user_id);
  cars.SetMountUserId(index, user_id);
  stars.SetStarMountId(user_id - 1, cars.GetMountId(index));
  stars.SetStarMountIndex(user_id - 1, index);
  updateArtist(player, user_id);
});

on('mount_compound', (player, { mount_id, count }) => {
  const row = TemplateStore.getCarTempById(mount_id);
  if (row?.synthesis !== 1 || count < 1) return;
  // The cars that go into new ones leave their places.
  const left = pairsOf(row.synthesis_item).reduce((sum, [item, cars]) => sum + (isCar(item) ? cars : 0), 0);
  if (!hasRoom(player, count * (1 - left))) return;
  // Has to be read before paying, since the cars that are paid are scrapped and their levels and
  // parts with them.
  const spent = spentOnAll(player);
  if (!pay(player, row.synthesis_item, count)) return;
  // Cars that had been improved give back as much of that as when they are recycled.
  const refund = Math.floor((spent - spentOnAll(player)) / 2);
  if (refund > 0) reward(player, [itemIds.carCoin, refund]);
  give(player, [itemIds.car + mount_id, count]);
  player.tell(OPRATE_CAR, OPRATE_CAR_BUY_SUCCESS, JSON.stringify([mount_id]));
});

on('mount_shop', (player, { type, mount_id: place, count }) => {
  const { data, cars } = player;
  const grade = TemplateStore.getRankTempById(cars.GetMountDuanWei());
  // The four offers depend on the grade, and any other place gives no goods.
  const goods = [1, 2, 3, 4].includes(place) && grade?.[`car_shop${place as 1}`];
  if (type !== DEALER || count !== 1 || !goods) return;
  const [item, amount, limit] = goods;
  // Offers are numbered from 1, their counters from 0.
  const bought = data.GetMountShopLimitCount(place - 1);
  const row = TemplateStore.getItemTempById(item)!;
  // pay stands last in the chain, so it is reached after limit and room have passed.
  if (bought >= limit || (isCar(item) && !hasRoom(player, amount)) || !pay(player, row.buy_price)) return;
  data.SetMountShopLimitCount(place - 1, bought + 1);
  // Other goods are announced by reward, while cars are given quietly and get the dealer's own
  // message.
  if (!isCar(item)) {
    reward(player, [item, amount]);
    return;
  }
  give(player, [item, amount]);
  player.tell(OPRATE_CAR, OPRATE_CAR_BUY_SUCCESS, JSON.stringify([row.pos]));
});

/** Half of what its levels and parts have cost comes back. */
on('mount_recycle', (player, { index }) => {
  if (!carAt(player, index)) return;
  // Must come before scrap, which sets the levels and parts to 0. The fixed 100 means that an
  // unimproved car still returns 50 coins.
  const spent = 100 + spentOn(player, index);
  scrap(player, index);
  player.tell(OPRATE_CAR, OPRATE_CAR_RECYCLE_SUCCESS, '');
  reward(player, [itemIds.carCoin, Math.floor(spent / 2)]);
});

everyDay(({ data }) => {
  // Each day all four offers can be bought up to their limits again.
  for (let place = 0; place < 4; place++) data.SetMountShopLimitCount(place, 0);
});
