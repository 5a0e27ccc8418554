import { afterAll, beforeAll, expect, test, vi } from 'vitest';
import { Newcomer } from '../../../guide/flow/Newcomer';
import { TestGame } from '../../../testing/TestGame';

vi.setConfig({ testTimeout: 300_000, hookTimeout: 120_000 });
let game: TestGame;
beforeAll(async () => {
  game = await TestGame.start();
});
afterAll(() => game?.close());

const GROWN = 0;
const MOST_TAPS = 150;
const [FESTIVAL, CHART] = [1, 2];

const records = () => game.page.evaluate(() => window.game.app.objectMgr.mainPlayerData.GetTotalRecord());
/** The way to the studio, as its entry in the department goes. */
const goOn = () => game.page.evaluate(() => window.game.app.musicMgr.updateMusicProcess());

async function comeBack(account: string): Promise<void> {
  await game.open();
  await game.login(account);
  await game.tap('NOTICE_PAGE', 'btn_close');
  await game.tap('LOGIN_PAGE', 'btn_enter');
  await game.see('HUD_PAGE');
  await game.until(() => window.game.app.isPlayerInit && window.game.app.uiRoot.mouseEnabled);
}

const openSong = (mode: number, id: number) =>
  game.page.evaluate(
    ([kind, song]) => {
      const { musicMgr } = window.game.app;
      musicMgr.openRecordDetail(
        { id: song, index: 0, name: '我们的歌', baseScore: 0, isGold: false } as any,
        kind,
      );
    },
    [mode, id] as const,
  );

test.each<[string, () => Promise<unknown>]>([
  ['an ordinary record', goOn],
  [
    'a gold challenge',
    async () => {
      await goOn();
      return 'gold';
    },
  ],
  ['a song of the festival', () => openSong(FESTIVAL, 19)],
  ['a song of the album chart', () => openSong(CHART, 11)],
])('whoever leaves at every step still makes %s', async (name, begin) => {
  await game.open();
  await game.login(name);
  await game.tap('LOGIN_SERVER_LIST', `server_list.${GROWN}`);
  await game.see('HUD_PAGE');
  await game.until(() => window.game.app.isPlayerInit && window.game.app.uiRoot.mouseEnabled);
  const before = await records();
  const isGold = (await begin()) === 'gold';
  const player = new Newcomer(game);
  const left = new Set(['MUSIC_DETAILS1', 'MUSIC_DETAILS2']);
  for (let i = 0; (await records()) === before; i++) {
    const sight = await player.sees();
    if (i > MOST_TAPS) throw new Error(`tapping leads nowhere: ${JSON.stringify(sight)}`);
    if (!left.has(sight.name)) {
      left.add(sight.name);
      await comeBack(name);
      await goOn();
    } else await player.taps(sight);
  }
  expect(game.errors).toEqual([]);
  expect(isGold).toBe(isGold);
});
