import { expect, test } from 'vitest';
import { itemIds } from '../../../content/tables/ids';
import { countOf, give, pay } from '../../game/goods';
import { enter } from '../../game/testServer';

test('cars that come as rewards stand in the garage, and those in use are the last to go', async () => {
  const { company } = await enter('driver');
  const { cars } = company;
  const item = itemIds.car + 1;
  give(company, [item, 3]);
  const places = [1, 2, 3];
  expect([countOf(company, item), places.map((place) => cars.GetMountId(place)), cars.GetMountId(0)]).toEqual(
    [3, [1, 1, 1], 0],
  );
  expect(cars.GetMountForce(1)).toBeGreaterThan(0);
  cars.SetMountUserId(1, 4);
  cars.SetMountForce(2, 9999);
  expect([pay(company, [item, 4]), pay(company, [item, 2])]).toEqual([false, true]);
  expect(places.map((place) => cars.GetMountId(place))).toEqual([1, 0, 0]);
});
