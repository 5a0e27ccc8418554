/*
 * Checks the showroom from placing cars to renting halls and collecting their hourly income. Time
 * is simulated by moving the stored payment time back, so the test needs no waiting.
 */
import { expect, test } from 'vitest';
import { itemIds } from '../../../content/tables/ids';
import { HOUR, now } from '../../game/clock';
import { followAll } from '../../game/follow';
import { countOf, give } from '../../game/goods';
import { enter } from '../../game/testServer';

test('cars earn in halls that the company has rented, and each stands at one place', async () => {
  const exhibitor = await enter('exhibitor');
  const { company } = exhibitor;
  const { cars } = company;
  give(company, [itemIds.car + 1, 2]);
  await exhibitor.ask('mount_show', 1, 1);
  // Car 1 moves from place 1 to 3 and must leave the first one empty. Place 5 belongs to the
  // second hall, which is not rented yet, so car 2 stays unshown.
  await exhibitor.ask('mount_show', 1, 3);
  await exhibitor.ask('mount_show', 2, 5);
  const places = () => [1, 3, 5].map((place) => cars.GetShowRoomMountIndex(place));
  expect([places(), cars.GetMountShowRoomPos(1), cars.GetMountShowRoomPos(2)]).toEqual([[0, 1, 0], 3, 0]);

  // There is no money for the second hall yet.
  await exhibitor.ask('mount_buy_showroom');
  expect(cars.GetShowRoomId()).toBe(1);
  give(company, [itemIds.banknote, 1_000_000]);
  await exhibitor.ask('mount_buy_showroom');
  await exhibitor.ask('mount_buy_showroom');
  // The third hall asks for a district.
  expect(cars.GetShowRoomId()).toBe(2);

  const coins = countOf(company, itemIds.carCoin);
  company.memory.showroomTime = now() - 2 * HOUR;
  // Run twice on purpose: the second call finds no full hour left and must add nothing. Two hours
  // at 174 coins make 348.
  followAll(company);
  followAll(company);
  // Both halls, and what the one car earns in the first.
  expect(countOf(company, itemIds.carCoin) - coins).toBe(2 * (50 + 100 + 24));
  // Both sides are cleared, the place and the car's note of it.
  await exhibitor.ask('mount_getback', 3);
  expect([places(), cars.GetMountShowRoomPos(1)]).toEqual([[0, 0, 0], 0]);
});
