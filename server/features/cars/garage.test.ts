/*
 * Checks the garage through the goods functions and through the requests of a test player. Cars
 * are given as items, so giving, counting and paying must agree with the places in the garage. The
 * expected coins depend on the costs in the tables, and a changed table can break them without any
 * change in the code.
 */
import { expect, test } from 'vitest';
import { itemIds } from '../../../content/tables/ids';
import { signArtist } from '../../game/artists';
import { countOf, give, pay } from '../../game/goods';
import { enter } from '../../game/testServer';
import { PLACES } from './garage';

test('cars that come as rewards stand in the garage, and those in use are the last to go', async () => {
  const { company } = await enter('driver');
  const { cars } = company;
  const item = itemIds.car + 1;
  // Three cars fill places 1 to 3, while place 0 stays empty because it stands for no car.
  give(company, [item, 3]);
  const places = [1, 2, 3];
  expect([countOf(company, item), places.map((place) => cars.GetMountId(place)), cars.GetMountId(0)]).toEqual(
    [3, [1, 1, 1], 0],
  );
  expect(cars.GetMountForce(1)).toBeGreaterThan(0);
  // Car 1 gets a driver and car 2 a great force, so car 3 is the weakest free one.
  cars.SetMountUserId(1, 4);
  cars.SetMountForce(2, 9999);
  // Four cars cannot be paid out of three, and nothing is taken. Paying two then takes the free
  // ones and spares the one with a driver.
  expect([pay(company, [item, 4]), pay(company, [item, 2])]).toEqual([false, true]);
  expect(places.map((place) => cars.GetMountId(place))).toEqual([1, 0, 0]);
});

test('cars are made, driven, improved and recycled, and nobody loses what he cannot pay', async () => {
  const maker = await enter('maker');
  const { company } = maker;
  const { cars, data, stars } = company;
  const [artist, small] = [4, itemIds.car + 1];
  signArtist(company, artist);
  // With neither cars nor coins the request is refused without an answer.
  expect(await maker.ask('mount_compound', 2, 1)).toEqual([]);
  give(company, [small, 2, itemIds.carCoin, 1000]);
  expect(await maker.ask('mount_compound', 2, 1)).toEqual(['OPRATE_CAR_BUY_SUCCESS', [2]]);
  const slot = [1, 2, 3].find((place) => cars.GetMountId(place) === 2)!;
  expect(countOf(company, small)).toBe(0);

  await maker.ask('mount_user', slot, artist);
  expect([cars.GetMountUserId(slot), stars.GetStarMountIndex(artist - 1)]).toEqual([artist, slot]);
  const force = cars.GetMountForce(slot);
  // Levels ask for a company level, so this has to come before mount_level.
  data.SetCompanyLv(10);
  await maker.ask('mount_level', slot);
  await maker.ask('mount_refit', slot, 0);
  expect([cars.GetMountLv(slot), cars.GetMountRefit(slot, 0), cars.GetMountForce(slot) > force]).toEqual([
    2,
    1,
    true,
  ]);
  const coins = data.GetGaiZhuangBi();
  await maker.ask('mount_recycle', slot);
  expect([cars.GetMountId(slot), stars.GetStarMountIndex(artist - 1)]).toEqual([0, 0]);
  // A base of 100, 20 for the first level step and 50 for the first part make 170, of which half,
  // 85, comes back.
  expect(data.GetGaiZhuangBi() - coins).toBe((100 + 20 + 50) / 2);
});

test('an improved car that goes into another one gives back half of what that has cost', async () => {
  const improver = await enter('improver');
  const { data } = improver.company;
  give(improver.company, [itemIds.car + 1, 2, itemIds.carCoin, 1000]);
  data.SetCompanyLv(10);
  await improver.ask('mount_level', 1);
  await improver.ask('mount_refit', 1, 0);
  // Read after the improvements are paid, so that the difference shows the compound alone.
  const coins = data.GetGaiZhuangBi();
  await improver.ask('mount_compound', 2, 1);
  // Half of 70 comes back and the new car costs 200 coins, which leaves a change of -165.
  expect(data.GetGaiZhuangBi() - coins).toBe((20 + 50) / 2 - 200);
});

test('a full garage still takes a car that is made of two others', async () => {
  const collector = await enter('collector');
  const small = itemIds.car + 1;
  // Every place is taken, yet two cars leave before the new one arrives.
  give(collector.company, [small, PLACES, itemIds.carCoin, 1000]);
  expect(await collector.ask('mount_compound', 2, 1)).toEqual(['OPRATE_CAR_BUY_SUCCESS', [2]]);
  expect(countOf(collector.company, small)).toBe(PLACES - 2);
});
