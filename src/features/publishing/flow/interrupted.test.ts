/*
 * Plays a game in a browser against a running server and cuts the connection at the worst moment,
 * after the server has acted but before its answer arrives. tapInVain does this for each step and
 * returns the server's state after the reconnection, so a step that is lost or paid twice shows up
 * in the numbers. The tests share one game and one account, so what one of them leaves behind is
 * there for the next.
 */
import { afterAll, beforeAll, expect, test, vi } from 'vitest';
import { creationAt } from '../../../../server/features/song_creation/slots';
import { countOf, give } from '../../../../server/game/goods';
import { postForm } from '../../../../server/game/TestClient';
import { world } from '../../../../server/game/world';
import { TestGame } from '../../../testing/TestGame';
import { PageId, type PageName } from '../../../ui/registry/PageId';

// Five minutes for each test and hook, as reconnecting and waiting take real time.
vi.setConfig({ testTimeout: 300_000, hookTimeout: 300_000 });
const ACCOUNT = 'traveller';
const GROWN = 2;
/**
 * Far longer than the 20 seconds in which the server's change is awaited, so the answer cannot
 * slip through before the line is dropped.
 */
const HELD_BACK = 60_000;
let game: TestGame;

beforeAll(async () => {
  game = await TestGame.start();
  await game.open();
  await game.enterGrown(ACCOUNT);
});
// If the start itself has failed, there is no game to close.
afterAll(() => game?.close());

/** What the server has. */
const company = () => world.find({ sid: GROWN, account: ACCOUNT })!;
const order = (form: object) => postForm(game.server, 'order', { open_id: ACCOUNT, ...form });
/**
 * Counts the places with a text among the first nine: texts at 0 and 4 make 2.
 */
const filled = (text: (place: number) => string) =>
  Array.from({ length: 9 }, (_, place) => text(place)).filter(Boolean).length;

/**
 * Loads the game anew and enters again, which loses all that the client alone remembered, unlike a
 * dropped line.
 */
async function comeBack(): Promise<void> {
  await game.open();
  await game.enterAgain(ACCOUNT);
  await game.arrive();
}

/** Opens a page, without the invitations and rewards that come on top of it. */
async function show(page: PageName): Promise<void> {
  // With void the call returns nothing, so the opened page is not sent back to the test.
  await game.page.evaluate((id) => void window.game.app.uiRoot.general.open(id), PageId[page]);
  await game.see(page);
  await game.pass(2000);
  // Repeated until the page is on top, because closing one page may bring up another.
  await game.until((id) => {
    const { general, topUnder } = window.game.app.uiRoot;
    // Copied into a new list first, since closing pages changes the children that are being walked
    // through.
    const pages = [...general.children, ...topUnder.children] as any[];
    const others = pages.filter(
      (one) => one.viewName && one !== general.getPage(id) && one.viewName !== 'Tips_XiaLaUI',
    );
    for (const one of others) one.close();
    window.game.app.uiRoot.top.close(12);
    return general.getTopKey() === id;
  }, PageId[page]);
  await game.pass(500);
}

/** Waits for a step of the way abroad. */
const isAt = (step: string) =>
  game.until((name) => window.game.view('OVERSEA_PUBLISH')?.view_tab1[name].visible, step);

/** Taps, and loses the line when the server has done what was asked for, but before its answer has come. */
async function tapInVain<T>(page: PageName, control: string, state: () => T): Promise<T> {
  const before = state();
  // The delay has to be ordered before the tap, or the answer could already be on its way.
  await order({ order: 'delay', ms: HELD_BACK });
  await game.tap(page, control);
  // Watches the server and not the page: a changed state proves that the request was carried out.
  await vi.waitFor(() => expect(state()).not.toEqual(before), 20_000);
  await order({ order: 'drop' });
  // Waits until the client has noticed the loss; otherwise the next wait could be satisfied by the
  // old connection.
  await game.until(() => !window.game.app.network.connected || window.game.app.isReconnect);
  await game.until(() => {
    const { network, isReconnect, isPlayerInit } = window.game.app;
    return network.connected && !isReconnect && isPlayerInit;
  });
  await game.pass(500);
  return state();
}

test('a release goes on when the line is cut, and the next one can follow', async () => {
  const player = company();
  const { data } = player;
  const state = () => [
    filled((place) => data.GetFaXingRecordBag(place)),
    filled((place) => data.GetFaXingRecordList(place)),
  ];
  const seen = () =>
    game.page.evaluate(() => {
      const { record_kuList, recordList } = window.game.app.faxingMgr;
      return [record_kuList.length, recordList.length];
    });
  // Its reward would come in between.
  data.SetFaXingRecordList(1, '');
  player.update();
  const [records, releases] = state();
  // The client has to know of the emptied place before the page opens, or it would start from an
  // old count.
  await game.until((count) => window.game.app.faxingMgr.recordList.length === count, releases);
  await show('FAXING_MAIN');
  for (const i of [1, 2]) {
    // Each release moves one record from the bag to the list: 5 and 1 become 4 and 2, then 3 and
    // 3. A request carried out twice would move two.
    expect(await tapInVain('FAXING_MAIN', 'view_xf.btn_start', state)).toEqual([records - i, releases + i]);
    expect(await seen()).toEqual(state());
  }
});

test('a record goes abroad step by step, each paid once', async () => {
  const { data } = company();
  // The step reached, the disks left, and the record in the bag; a change in one of them shows
  // that the server has acted.
  const state = () => [data.GetHwFaXingCurIndex(), data.GetDisk(), data.GetHwFaXingRecordBag(1)];
  const disks = data.GetDisk();
  await show('OVERSEA_PUBLISH');
  await game.tap('OVERSEA_PUBLISH', 'view_tab1.box_market1');
  const sent = await tapInVain('OVERSEA_PUBLISH', 'view_tab1.btn_fx', state);
  expect(sent.slice(0, 2)).toEqual([1, disks - 1]);
  await isAt('box_2');
  await tapInVain('OVERSEA_PUBLISH', 'view_tab1.btn_1', state);
  await isAt('box_3');
  // The disk is paid with the first step, and the second costs no further one.
  expect(data.GetDisk()).toBe(disks - 1);
});

test('a song is created once and paid once, whatever the player hears of it', async () => {
  const player = company();
  await show('GEQU_CREATE');
  const { fragments, id, place } = creationAt(player, 0)!;
  // Items stand at the even positions, each followed by its count: 7, 2, 8, 3 means 2 of item 7
  // and 3 of item 8.
  const items = fragments.filter((_, i) => i % 2 === 0);
  give(player, fragments);
  player.update();
  await game.pass(500);
  // Counted after the fragments are given, so that the difference is just what the song costs.
  const before = items.map((item) => countOf(player, item));
  const state = () => [player.music.GetMusicId(id - 1), ...items.map((item) => countOf(player, item))];
  const after = await tapInVain('GEQU_CREATE', 'btn_chuangzuo', state);
  // The count for item i is at 2i + 1, so the second item loses what position 3 says. A second
  // payment would lower the counts further.
  expect(after).toEqual([id, ...before.map((count, i) => count - fragments[2 * i + 1])]);
  expect(place).toBe(0);
});

test('a mix goes on with its next step; whoever leaves in the middle finds all as it was', async () => {
  const { data } = company();
  const state = () => [data.GetDisk(), filled((place) => data.GetCphcRecordList(place)), data.GetCphcInfo()];
  const [disks, records] = state();
  await show('COMPOSE_MAIN_PAGE');
  // The page offers three or four places, and the name of the control to tap depends on which.
  const places = await game.page.evaluate(() =>
    window.game.view('COMPOSE_MAIN_PAGE')!.box_type_3.visible ? 3 : 4,
  );
  await game.tap('COMPOSE_MAIN_PAGE', `view_type_${places}_0`);
  await game.tap('COMPOSE_SEL_RECORD_PAGE', 'list.0');
  await game.tap('COMPOSE_SEL_RECORD_PAGE', 'btn_use');
  const begun = await tapInVain('COMPOSE_MAIN_PAGE', 'btn_compose', state);
  expect(begun.slice(0, 2)).toEqual([Number(disks) - 1, Number(records) - 1]);
  await game.tap('COMPOSE_SEL_STAR_PAGE', 'btn_recommend');
  await tapInVain('COMPOSE_TIPS_PAGE', 'btn_sure', state);
  await game.see('COMPOSE_HY_PAGE');
  // Taken before leaving, to show that entering again neither advances the mix nor takes anything
  // back.
  const before = state();
  await comeBack();
  expect(state()).toEqual(before);
  // The way abroad still stands at the step that the earlier test reached, so this test depends on
  // that one having run.
  await show('OVERSEA_PUBLISH');
  await isAt('box_3');
  await show('COMPOSE_MAIN_PAGE');
  // The same button that began the mix now leads straight back to its open step.
  await game.tap('COMPOSE_MAIN_PAGE', 'btn_compose');
  await game.see('COMPOSE_HY_PAGE');
  // Still one disk less than at the start, so coming back was not charged, and the five chosen
  // stars are kept.
  expect([data.GetDisk(), JSON.parse(data.GetCphcInfo()).star_list.length]).toEqual([Number(disks) - 1, 5]);
  // The game is shared, so this covers errors gathered in the earlier tests too.
  expect(game.errors).toEqual([]);
});
