/*
 * Plays through the garage pages in a game filled with known data. Each test starts from
 * `openGarage`, opens a page, taps its controls by name and then compares the requests sent or the
 * tips shown.
 */
import { expect, test } from 'vitest';
import { MountData } from '../../../objects/company/MountData';
import { openGame } from '../../../testing/openGame';
import { loaded } from '../../../testing/openUi';
import { PageId } from '../../../ui/registry/PageId';
import { pages } from '../pages';

const ARTIST = 4;

/** Two cars stand in the garage, and an artist drives the first. */
async function openGarage() {
  const game = await openGame(pages);
  game.tell(({ cars, stars, player }) => {
    player.SetCompanyLv(60);
    // The slots get forces of 100 times the car id: 200 in slot 1 and 300 in slot 2.
    for (const [slot, id] of [
      [1, 2],
      [2, 3],
    ]) {
      cars.SetMountId(slot, id);
      cars.SetMountLv(slot, 1);
      cars.SetMountForce(slot, 100 * id);
    }
    // Car and artist have to name each other. Slot 1 holds artist 4, and the artist's record, at
    // index 4 - 1 = 3, holds car id 2 and slot 1.
    cars.SetMountUserId(1, ARTIST);
    stars.SetStarId(ARTIST - 1, ARTIST);
    stars.SetStarMountId(ARTIST - 1, 2);
    stars.SetStarMountIndex(ARTIST - 1, 1);
  });
  return game;
}

test('an artist gets another car, or loses his own', async () => {
  const game = await openGarage();
  const { view } = await game.open(PageId.CAR_LIST_PAGE, (page) => page.setData(ARTIST));
  // One of the two cars is listed until `box_check` is tapped; only then is there a `list.1`.
  expect([view.list.array.length, view.btn_sure.label]).toEqual([1, '更 换']);
  await game.tap('box_check');
  await game.tap('list.1');
  expect(view.btn_sure.label).toBe('卸 下');
  await game.tap('btn_sure');
  // Slot 1 gets artist 0, which takes the driver away.
  expect(game.sent).toEqual([['mount_user', 1, 0]]);
});

test('a car rises by what the company can pay, and the next one can be looked at', async () => {
  const game = await openGarage();
  await game.open(PageId.CAR_UP_PAGE, (page) => page.setData(1));
  // Tapped before the player gets any `GaiZhuangBi`. The expected list has no request for slot 1,
  // so this tap must send nothing.
  await game.tap('btn_qh');
  game.tell(({ player }) => player.SetGaiZhuangBi(5000));
  await game.tap('btn_qh_nex');
  await game.tap('btn_qh');
  await game.tap('btn_qh');
  // Two taps on the car in slot 2 may send one request only.
  expect(game.sent.filter(([name]) => name === 'mount_level')).toEqual([['mount_level', 2]]);
});

test('cars are made once, however often the player taps before the answer', async () => {
  const game = await openGarage();
  game.tell(({ player }) => player.SetGaiZhuangBi(5000));
  await game.open(PageId.CAR_MAIN_PAGE, (page) => page.setData(1));
  const made = () => game.sent.filter(([name]) => name === 'mount_compound').length;
  await game.tap('btn_make');
  await game.tap('btn_make');
  expect(made()).toBe(1);
  // The answer and the closing of the result page come before the third tap, which may then send a
  // second request.
  game.answer('OPRATE_CAR_BUY_SUCCESS', [1]);
  await loaded();
  game.root.general.close(PageId.CAR_RESULT);
  await game.tap('btn_make');
  expect(made()).toBe(2);
});

test('a full garage still makes one car of others, but has no room for many', async () => {
  const game = await openGarage();
  game.tell(({ cars, player }) => {
    player.SetGaiZhuangBi(5000);
    // Starts at 1 because slot 0 stands for no car, and fills the slots up to `MAX_MOUNT - 1`.
    for (let slot = 1; slot < MountData.MAX_MOUNT; slot++) cars.SetMountId(slot, 2);
  });
  await game.open(PageId.CAR_MAIN_PAGE, (page) => page.setData(1));
  await game.tap('btn_make');
  // One request and no tip: the single make is not held back by the full garage, unlike
  // `btn_oneKey` below.
  expect([game.sent.filter(([name]) => name === 'mount_compound').length, game.tips]).toEqual([1, []]);
  await game.tap('btn_oneKey');
  expect(game.tips).toEqual(['车库已满~']);
});
