/*
 * Checks races, their limits and the rise in grade with a grown company, which starts with three
 * cars. The tests set points and force directly, so that each condition can be tried by itself.
 */
import { expect, test } from 'vitest';
import type { Entrant } from '../../../src/features/cars/racing/Race';
import { enterGrown } from '../../game/testServer';

test('a race brings the points of its place once, and an older one that was left is last', async () => {
  const player = await enterGrown('races1');
  const { cars } = player.company;
  cars.SetMountRank(100);
  // No race has been started, so there is nothing to end.
  expect(await player.ask('mount_fight_end', 1)).toEqual([]);
  await player.ask('mount_fight_start', 1);
  const four: Entrant[] = JSON.parse(cars.GetMountFightTargetInfo());
  expect([four.length, four[0].guid, four[0].mount.id]).toEqual([
    4,
    `${player.data.GetPlayerId()}`,
    cars.GetMountId(1),
  ]);
  // There are four places; 9 is refused and the race stays open for the next request.
  expect(await player.ask('mount_fight_end', 9)).toEqual([]);
  // The first place adds 70 to the 100 points set above.
  expect(await player.ask('mount_fight_end', 1)).toEqual([
    'OPRATE_CAR_FIGHT',
    { rank: 1, jifen: 170, mount: { id: cars.GetMountId(1), user_id: 0 } },
  ]);
  // The race was closed by the first answer, so its points cannot be had twice.
  expect(await player.ask('mount_fight_end', 1)).toEqual([]);
  expect([cars.GetMountTodayFightCount(), cars.GetMountFightCount(1), cars.GetMountFightState()]).toEqual([
    1, 1, 0,
  ]);
});

test('cars and days have so many races; who has no car has none', async () => {
  const player = await enterGrown('races2');
  const { cars } = player.company;
  // Places 0 and 99 hold no car that can race, and car 1 is refused at its fourth start.
  for (const slot of [0, 99, 1, 1, 1, 1]) await player.ask('mount_fight_start', slot);
  expect(cars.GetMountTodayFightCount()).toBe(3);
  // The third start fails because of the day's limit of five, not because of the car.
  for (const slot of [2, 2, 2]) await player.ask('mount_fight_start', slot);
  expect(cars.GetMountTodayFightCount()).toBe(5);
});

test('a team rises when it has the points and the cars, up to the last grade', async () => {
  const player = await enterGrown('races3');
  const { cars } = player.company;
  const rise = () => player.ask('mount_fight_award', 0);
  // One point too few for the first rise.
  cars.SetMountRank(299);
  expect(await rise()).toEqual([]);
  cars.SetMountRank(300);
  expect((await rise())[0]).toBe('OPRATE_ITEM_USE_SUCCESS');
  expect(cars.GetMountDuanWei()).toBe(2);
  // Points are plentiful now, so it is the force of the cars that holds the team back.
  cars.SetMountRank(60_000);
  cars.SetMountDuanWei(4);
  expect(await rise()).toEqual([]);
  cars.SetMountForce(1, 100_000);
  // Grade 5 has no next one, so even enough points and force change nothing.
  cars.SetMountDuanWei(5);
  expect([await rise(), cars.GetMountDuanWei()]).toEqual([[], 5]);
});
