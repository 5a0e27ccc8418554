import { afterAll, beforeAll, expect, test, vi } from 'vitest';
import { postForm } from '../../../../server/game/TestClient';
import { world } from '../../../../server/game/world';
import { TestGame } from '../../../testing/TestGame';
import { PageId, type PageName } from '../../../ui/registry/PageId';

vi.setConfig({ testTimeout: 300_000, hookTimeout: 120_000 });
const ACCOUNT = 'traveller';
const GROWN = 2;
let game: TestGame;
beforeAll(async () => {
  game = await TestGame.start();
  await game.open();
  await game.login(ACCOUNT);
  await game.tap('LOGIN_SERVER_LIST', 'server_list.0');
  await arrive();
});
afterAll(() => game?.close());

const company = () => world.find({ sid: GROWN, account: ACCOUNT })!;
const order = (form: object) => postForm(game.server, 'order', { open_id: ACCOUNT, ...form });
const filled = (count: number, text: (place: number) => string) =>
  Array.from({ length: count }, (_, place) => place).filter((place) => text(place)).length;

async function arrive(): Promise<void> {
  await game.see('HUD_PAGE');
  await game.until(() => window.game.app.isPlayerInit && window.game.app.uiRoot.mouseEnabled);
}

async function comeBack(): Promise<void> {
  await game.open();
  await game.login(ACCOUNT);
  await game.tap('NOTICE_PAGE', 'btn_close');
  await game.tap('LOGIN_PAGE', 'btn_enter');
  await arrive();
}

async function show(page: PageName): Promise<void> {
  await game.page.evaluate((id) => void window.game.app.uiRoot.general.open(id), PageId[page]);
  await game.see(page);
}

/** Taps, and loses the line when the server has done what was asked for, but before its answer has come. */
async function tapInVain(page: PageName, control: string, state: () => unknown): Promise<void> {
  const before = state();
  await order({ order: 'delay', ms: 60_000 });
  await game.tap(page, control);
  await vi.waitFor(() => expect(state()).not.toEqual(before), 20_000);
  await order({ order: 'drop' });
  await game.until(() => {
    const { network, isReconnect, isPlayerInit } = window.game.app;
    return network.connected && !isReconnect && isPlayerInit;
  });
}

test('a release at home goes on whatever becomes of the line and the page', async () => {
  const { data } = company();
  const state = () => [
    filled(9, (place) => data.GetFaXingRecordBag(place)),
    filled(9, (place) => data.GetFaXingRecordList(place)),
  ];
  const seen = () =>
    game.page.evaluate(() => {
      const { record_kuList, recordList } = window.game.app.faxingMgr;
      return [record_kuList.length, recordList.length];
    });
  await show('FAXING_MAIN');
  const [records, releases] = state();
  await tapInVain('FAXING_MAIN', 'view_xf.btn_start', state);
  expect(state()).toEqual([records - 1, releases + 1]);
  expect(await seen()).toEqual(state());
  await comeBack();
  expect(await seen()).toEqual(state());
  await show('FAXING_MAIN');
  console.log(state(), await seen());
});
