import { expect, test } from 'vitest';
import { enterGrown } from '../../game/testServer';

test('shows and races bring their gifts once a day, when there have been enough of them', async () => {
  const player = await enterGrown('gifts');
  const { data, cars } = player.company;
  cars.SetMountDuanWei(2);
  const [shows, races] = [() => player.ask('gwzb_times_reward', 1), () => player.ask('mount_fight_award', 1)];
  expect([await shows(), await races(), await player.ask('gwzb_times_reward', 9)]).toEqual([[], [], []]);
  data.SetBusinessFightCount(5);
  cars.SetMountTodayFightCount(3);
  for (const claim of [shows, races]) {
    expect((await claim())[0]).toBe('OPRATE_ITEM_USE_SUCCESS');
    expect(await claim()).toEqual([]);
  }
});
