/*
 * Keeps a company's cars in numbered places and tells the goods how car items are counted, added
 * and taken. A new car is parked at level 1 and measured; one that goes is scrapped, which also
 * undoes its links to driver and showroom. Force and attributes are stored results, so code that
 * changes a level or a part must call measure afterwards. Car and driver point at each other, and
 * leaveCar clears both sides.
 */
import { itemIds } from '../../../content/tables/ids';
import { MountData } from '../../../src/objects/company/MountData';
import { ItemData } from '../../../src/objects/player/ItemData';
import { updateArtist } from '../../game/artists';
import { found } from '../../game/found';
import { give, keep } from '../../game/goods';
import type { Player } from '../../game/Player';
import { TemplateStore } from '../../game/tables';

/** Whoever drives or shows no car has number 0. */
export const FIRST = 1;
/**
 * MAX_MOUNT includes number 0, so the usable places run from 1 to MAX_MOUNT - 1.
 */
export const PLACES = MountData.MAX_MOUNT - 1;
const ATTRIBUTES = 5;

const slots = Array.from({ length: MountData.MAX_MOUNT - FIRST }, (_, i) => i + FIRST);
/**
 * Asking for id 0 gives the empty places.
 */
const slotsOf = ({ cars }: Player, id: number): number[] =>
  slots.filter((slot) => cars.GetMountId(slot) === id);

/** What a car is worth, by its level and its parts. */
export function measure(player: Player, slot: number): void {
  const { cars } = player;
  const row = TemplateStore.getCarTempById(cars.GetMountId(slot));
  if (!row) return;
  const { attr, attr_var } = row;
  let gained = 0;
  // Starts at 2 because a car of level 1 has gained nothing yet; level 3 adds the rows of 2 and 3.
  for (let level = 2; level <= cars.GetMountLv(slot); level++)
    gained += TemplateStore.getCar_lvTempById(level)?.attr ?? 0;
  // Percentages, where 100 leaves an attribute as it is.
  const raised = Array.from({ length: ATTRIBUTES }, () => 100);
  for (const part of row.refit) {
    // A part whose level has no row adds nothing.
    const effect = TemplateStore.getCar_refitTempById(cars.GetMountRefit(slot, part))?.refit_attr ?? [];
    const types = TemplateStore.getCar_configTempById(1)![`add_attr${part as 0}`];
    types.forEach((type, i) => {
      raised[type] += effect[i] ?? 0;
    });
  }
  let force = 0;
  for (const type of attr) {
    // With attr_var 50, 10 gained by levels and a raise to 120 percent, this gives 60 * 120 / 100
    // = 72. Each attribute is rounded down before it goes into the force.
    const value = Math.floor(((attr_var + gained) * raised[type]) / 100);
    cars.SetMountAttr(slot, type, value);
    force += value;
  }
  cars.SetMountForce(slot, force);
  updateArtist(player, cars.GetMountUserId(slot));
}

function park(player: Player, slot: number, id: number): void {
  player.cars.SetMountId(slot, id);
  // The level has to be set before measure reads it.
  player.cars.SetMountLv(slot, 1);
  measure(player, slot);
}

export function leaveCar(player: Player, artist: number): void {
  const { cars, stars } = player;
  // Read before it is cleared below, or the car would keep its driver.
  const slot = stars.GetStarMountIndex(artist - 1);
  if (slot) cars.SetMountUserId(slot, 0);
  stars.SetStarMountId(artist - 1, 0);
  stars.SetStarMountIndex(artist - 1, 0);
  updateArtist(player, artist);
}

export function scrap(player: Player, slot: number): void {
  const { cars } = player;
  const driver = cars.GetMountUserId(slot);
  if (driver) leaveCar(player, driver);
  cars.SetMountFightCount(slot, 0);
  // Car and showroom place name each other, so both entries are cleared.
  const place = cars.GetMountShowRoomPos(slot);
  if (place) cars.SetShowRoomMountIndex(place, 0);
  cars.SetMountShowRoomPos(slot, 0);
  cars.SetMountId(slot, 0);
  cars.SetMountLv(slot, 0);
  cars.SetMountForce(slot, 0);
  // park does not reset parts, so without this the next car at the place would inherit them.
  for (let type = 0; type < ATTRIBUTES; type++) {
    cars.SetMountAttr(slot, type, 0);
    cars.SetMountRefit(slot, type, 0);
  }
}

/** Cars stand in the garage, each at a place of its own. Those that go are the weakest that nobody needs. */
keep(ItemData.ITEM_TYPE_CAR, {
  count: (player, { pos }) => slotsOf(player, pos).length,
  add(player, { pos }, count) {
    const { cars } = player;
    // Fills the lowest empty places first; cars beyond the free places are not parked.
    for (const slot of slotsOf(player, 0).slice(0, Math.max(count, 0))) park(player, slot, pos);
    if (count >= 0) return;
    const isFree = (slot: number) => !cars.GetMountUserId(slot) && !cars.GetMountShowRoomPos(slot);
    // Free cars come first, and among equals the weakest. A count of -2 scraps the first two of
    // this order, so cars that are driven or shown go when no free ones are left.
    const owned = slotsOf(player, pos).sort(
      (one, other) =>
        Number(isFree(other)) - Number(isFree(one)) || cars.GetMountForce(one) - cars.GetMountForce(other),
    );
    for (const slot of owned.slice(0, -count)) scrap(player, slot);
  },
});

const GROWN_COINS = 5000;

/** A grown company has driven a few, and can improve them. */
found((player, isGrown) => {
  player.cars.SetMountDuanWei(1);
  if (!isGrown) return;
  for (const [place, id] of [1, 3, 5].entries()) park(player, FIRST + place, id);
  give(player, [itemIds.carCoin, GROWN_COINS]);
});
