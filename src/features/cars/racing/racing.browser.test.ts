/*
 * Plays the racing pages in a browser as a player would: taps go in, the messages meant for the
 * server are collected in sent, and tell plays the server's part by changing the player's data.
 * The tests follow a race from the choice of a car to its place, a race that was abandoned, and
 * the reminder that the team can rise. Each test calls open for a fresh game, and time moves on
 * through pass.
 */
import { expect, test } from 'vitest';
import { app } from '../../../core/app';
import { ClientData } from '../../../core/platform/ClientData';
import { openFeature } from '../../../testing/openFeature';
import { loaded, pass } from '../../../testing/openUi';
import { pages as popups } from '../../../ui/popups/pages';
import { PageId } from '../../../ui/registry/PageId';
import { CarMycarListPage } from '../showroom/CarMycarListPage';
import { pages } from './pages';
import type { Entrant, Race } from './Race';

const entrant = (name: string, guid = ''): Entrant => ({
  guid,
  name,
  head: 'head_3',
  duanwei: 1,
  mount: { id: 1, user_id: 0, force: 100 },
});

/** Two cars stand in the garage. */
async function open() {
  // Stands in for the stored client data, so that what a page writes can be read back within the
  // same test.
  const kept = new Map<number, number>();
  const others = { CarMycarListPage, TongyongTipsPage: popups.TongyongTipsPage };
  const game = await openFeature(pages, {}, others);
  Object.assign(app.clientDataRemoteMgr, {
    getIntFieldData: (slot: number) => kept.get(slot) ?? 0,
    setIntFieldData: (slot: number, value: number) => void kept.set(slot, value),
  });
  game.tell(({ cars }) => {
    cars.SetMountDuanWei(1);
    for (const slot of [1, 2]) {
      cars.SetMountId(slot, slot);
      cars.SetMountForce(slot, 300 * slot);
    }
  });
  const isOpen = (page: number) => game.root.general.isOpened(page);
  return { ...game, kept, isOpen };
}

test('a car is chosen, the rivals are shown, and the place is told when the race is over', async () => {
  const game = await open();
  const { sent, tips, tell, isOpen, root } = game;
  await game.open(PageId.CAR_RACING_PAGE);
  await game.tap('btn_start');
  await game.tap('btn_start');
  // Splicing also empties the list, so a later check sees only what has come since.
  expect([tips.splice(0), isOpen(PageId.CAR_MYCAR_LIST_PAGE)]).toEqual([['请选择参赛车辆'], true]);
  // No row is tapped first: the list has already selected its first car. That is the one in slot
  // 2, with an ability of 600 against 300, and so 2 is sent below.
  await game.tap('btn_sure');
  await game.tap('btn_start');
  await game.tap('btn_start');
  expect(sent.splice(0)).toEqual([['mount_fight_start', 2]]);
  const own = app.objectMgr.mainPlayerData.getGuid();
  // The server's answer: a new state and four entrants, of whom only the player has a guid.
  tell(({ cars }) => {
    cars.SetMountFightState(2);
    cars.SetMountFightTargetInfo(
      JSON.stringify([entrant('我', own), ...['甲', '乙', '丙'].map((one) => entrant(one))]),
    );
  });
  await loaded();
  expect([isOpen(PageId.CAR_RACING_DISPATCH), isOpen(PageId.CAR_RACING_RIVAL)]).toEqual([false, true]);
  pass(3100);
  await loaded();
  const page = root.general.getPage(PageId.CAR_RACING_GAME)!;
  const { view } = page;
  const start = view.image_car_0.y;
  // Frames of 16 ms run until the page reports something; 2000 of them, 32 seconds, are the limit.
  // This relies on sent having been emptied above.
  for (let i = 0; i < 2000 && sent.length === 0; i++) pass(16);
  expect(view.image_car_0.y).not.toBe(start);
  const { race } = page as unknown as { race: Race };
  // The expected place is taken from the race itself, because the test does not fix who wins.
  expect([race.isOver, sent]).toEqual([true, [['mount_fight_end', race.place]]]);
});

test('a race that somebody has left is his last place', async () => {
  const game = await open();
  // The state is already set when the racing page opens, as if an earlier visit had ended in the
  // middle of a race.
  game.tell(({ cars }) => cars.SetMountFightState(1));
  await game.open(PageId.CAR_RACING_PAGE);
  expect(game.sent).toEqual([['mount_fight_end', 4]]);
});

test('whoever has the points is reminded after a race, until he has had enough of it', async () => {
  const game = await open();
  const { isOpen, kept, root } = game;
  game.tell(({ cars }) => cars.SetMountRank(300));
  const race = async (change: string) => {
    const result = { rank: 1, jifen: 300, mount: { id: 1, user_id: 0 } };
    const { view } = await game.open(PageId.CAR_RACING_RESULT, (page) => page.setData(result));
    expect(view.label_add.innerHTML).toContain(change);
    root.general.close(PageId.CAR_RACING_RESULT);
    await loaded();
  };
  await race('+70');
  // Ticked before agreeing, because the tip stores the time while it closes. The same tap opens
  // the upgrade page.
  root.general.getPage(PageId.CAR_RACING_UPGRADE_TIP)!.view.checkBox.selected = true;
  await game.tap('btn_sure');
  expect([isOpen(PageId.CAR_RACING_UPGRADE_INFO), kept.has(ClientData.CLIENTDATA_RACING_TIPS_TIME)]).toEqual([
    true,
    true,
  ]);
  await game.tap('btn_up');
  expect(game.sent).toEqual([['mount_fight_award', 0]]);
  // A change that leaves the grade alone must not close the page; only the new grade below brings
  // up the next one.
  game.tell(({ cars }) => cars.SetMountTodayFightCount(1));
  expect(isOpen(PageId.CAR_RACING_UPGRADE_INFO)).toBe(true);
  game.tell(({ cars }) => cars.SetMountDuanWei(2));
  await loaded();
  expect(isOpen(PageId.CAR_RACING_UPGRADE)).toBe(true);
  root.general.closeAll();
  // The time stored by the tick is still in kept, so the tip stays away after this race.
  game.tell(({ cars }) => cars.SetMountRank(60_000));
  await race('+80');
  expect(isOpen(PageId.CAR_RACING_UPGRADE_TIP)).toBe(false);
});
