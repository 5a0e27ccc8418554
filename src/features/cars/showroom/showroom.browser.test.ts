/*
 * Plays through the showroom page in a browser with a game whose data is set by `tell` and whose
 * outgoing calls are collected in `sent`. The first test places and takes back cars, the second
 * turns to a locked hall and rents it.
 */
import { expect, test } from 'vitest';
import { openGame } from '../../../testing/openGame';
import { pass } from '../../../testing/openUi';
import { PageId } from '../../../ui/registry/PageId';
import { pages } from '../pages';

/** Two cars stand in the garage, and the first one is on show. */
async function openShowroom() {
  const game = await openGame(pages);
  game.tell(({ cars }) => {
    for (const slot of [1, 2]) {
      cars.SetMountId(slot, slot);
      cars.SetMountLv(slot, 1);
      cars.SetMountForce(slot, 100 * slot);
    }
    // One hall is rented. The link between car 1 and place 1 is written from both sides, because
    // the page draws the place from one and compares `car.pos` from the other.
    cars.SetShowRoomId(1);
    cars.SetShowRoomMountIndex(1, 1);
    cars.SetMountShowRoomPos(1, 1);
  });
  return game;
}

test('a car goes on show, is taken back, and never stands at two places', async () => {
  const game = await openShowroom();
  const { view } = await game.open(PageId.CAR_SHOW_PAGE);
  expect([view.view_0.image_car.visible, view.view_1.box_add.visible]).toEqual([true, true]);
  const choose = async (place: number, car: number) => {
    await game.tap(`view_${place}`);
    await game.tap('box_check');
    pass(1000);
    await game.tap(`list.${car}`);
    await game.tap('btn_sure');
  };
  // Car 2 goes to place 2, then car 1 is chosen for the place it already holds and is taken back.
  // The third choice wants car 1 for place 3 while it still stands at place 1, and no call goes
  // out for it.
  await choose(1, 0);
  await choose(0, 1);
  await choose(2, 1);
  expect(game.sent.filter(([name]) => `${name}`.startsWith('mount_'))).toEqual([
    ['mount_show', 2, 2],
    ['mount_getback', 1],
  ]);
  // Plays the server's answer to the first choice. The page has already noted a total on opening,
  // so the income of the second car shows up as a difference.
  game.tell(({ cars }) => cars.SetShowRoomMountIndex(2, 2));
  expect([view.view_1.image_car.visible, view.box_diff.visible, view.label_add.text]).toEqual([
    true,
    true,
    '+48/时',
  ]);
});

test('the next hall is rented once, by those who may', async () => {
  const game = await openShowroom();
  const { view } = await game.open(PageId.CAR_SHOW_PAGE);
  expect(view.btn_pre.disabled).toBe(true);
  await game.tap('btn_nex');
  // Lets the turn of 600 ms and the fading cover, done at 800 ms, run to their end before the
  // locked hall is examined.
  pass(1000);
  expect([view.box_limit.visible, view.box_stage.visible, view.btn_nex.disabled]).toEqual([
    true,
    false,
    true,
  ]);
  // Counts anew on each call, so the same helper serves before and after the taps.
  const rents = () => game.sent.filter(([name]) => name === 'mount_buy_showroom').length;
  await game.tap('btn_buy');
  expect(rents()).toBe(0);
  // Money is all that changes between the tap that sends nothing and the one that rents.
  game.tell(({ player }) => player.SetBanknote(1_000_000));
  await game.tap('btn_buy');
  // This tap comes before any answer, so the open request swallows it and the count stays at 1.
  await game.tap('btn_buy');
  expect(rents()).toBe(1);
  // With two halls rented, the second one is unlocked in place, and the way on to a third opens.
  game.tell(({ cars }) => cars.SetShowRoomId(2));
  expect([view.box_limit.visible, view.btn_nex.disabled]).toEqual([false, false]);
});
