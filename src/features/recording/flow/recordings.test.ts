import { afterAll, beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { Newcomer } from '../../../guide/flow/Newcomer';
import { TestGame } from '../../../testing/TestGame';

vi.setConfig({ testTimeout: 300_000, hookTimeout: 120_000 });
let game: TestGame;
beforeAll(async () => {
  game = await TestGame.start();
});
beforeEach(() => game.open());
afterAll(() => game?.close());

/** The server whose companies have come far. */
const GROWN = 'server_list.0';
const MOST_TAPS = 100;

const records = () => game.page.evaluate(() => window.game.app.objectMgr.mainPlayerData.GetTotalRecord());
/** What the entry of the studio does. */
const enterStudio = () => game.page.evaluate(() => window.game.app.musicMgr.updateMusicProcess());

async function arrive(): Promise<void> {
  await game.see('HUD_PAGE');
  await game.until(() => window.game.app.isPlayerInit && window.game.app.uiRoot.mouseEnabled);
}

/** Taps on until the record is made. At the pages of `leaves` the player reloads the game first, once each. */
async function makesRecord(account: string, leaves: string[] = []): Promise<void> {
  const player = new Newcomer(game);
  const before = await records();
  for (let i = 0; (await records()) === before; i++) {
    const sight = await player.sees();
    if (i > MOST_TAPS) throw new Error(`tapping leads nowhere: ${JSON.stringify(sight)}`);
    if (!leaves.includes(sight.name)) {
      await player.taps(sight);
      continue;
    }
    leaves.splice(leaves.indexOf(sight.name), 1);
    await game.open();
    await game.login(account);
    await game.tap('NOTICE_PAGE', 'btn_close');
    await game.tap('LOGIN_PAGE', 'btn_enter');
    await arrive();
    await enterStudio();
  }
  expect(leaves).toEqual([]);
  expect(game.errors).toEqual([]);
}

test('a record is made although the player leaves the game twice on the way', async () => {
  await game.login('singer');
  await game.tap('LOGIN_SERVER_LIST', GROWN);
  await arrive();
  await enterStudio();
  // The list of wishes comes by itself.
  await game.until(() => window.game.view('MUSIC_CREATE')?.box_wishClose.visible);
  await game.tap('MUSIC_CREATE', 'btn_wish');
  await makesRecord('singer', ['MUSIC_STAR_SELECT', 'MUSIC_YS']);
});
