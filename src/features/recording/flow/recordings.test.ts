/*
 * Plays whole recordings in one shared game, opened anew before each test. Each test enters its
 * own account, starts a song and lets makesRecord tap on until the number of records changes.
 */
import { afterAll, beforeAll, beforeEach, test, vi } from 'vitest';
import { TestGame } from '../../../testing/TestGame';
import { enter, enterStudio, makesRecord } from './makesRecord';

vi.setConfig({ testTimeout: 300_000, hookTimeout: 120_000 });
let game: TestGame;
beforeAll(async () => {
  game = await TestGame.start();
});
beforeEach(() => game.open());
// The game is undefined if starting it failed, and closing must not hide that error.
afterAll(() => game?.close());

test('a record is made although the player leaves the game twice on the way', async () => {
  const comesBack = async () => {
    await game.open();
    await game.enterAgain('singer');
    await game.arrive();
    await enterStudio(game);
  };
  await enter(game, 'singer');
  await enterStudio(game);
  // The list of wishes comes by itself.
  await game.until(() => window.game.view('MUSIC_CREATE')?.box_wishClose.visible);
  await game.tap('MUSIC_CREATE', 'btn_wish');
  // Each interruption runs once, when its page first appears. The test fails if either page never
  // comes.
  await makesRecord(game, { MUSIC_STAR_SELECT: comesBack, MUSIC_YS: comesBack });
});

test('a record is made for the album chart', async () => {
  const [SONG, CHART] = [11, 2];
  await enter(game, 'chart');
  // The function runs inside the page and cannot see this scope, so the numbers are passed in.
  await game.page.evaluate(
    ([id, type]) => window.game.app.musicMgr.openRecordDetail({ id, index: 0, name: '新歌' } as never, type),
    [SONG, CHART] as const,
  );
  await makesRecord(game);
});
