import { afterAll, beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { Newcomer } from '../../../guide/flow/Newcomer';
import { TestGame } from '../../../testing/TestGame';
import type { PageName } from '../../../ui/registry/PageId';

vi.setConfig({ testTimeout: 300_000, hookTimeout: 120_000 });
let game: TestGame;
beforeAll(async () => {
  game = await TestGame.start();
});
beforeEach(() => game.open());
afterAll(() => game?.close());

/** The server whose companies have come far. */
const GROWN = 'server_list.0';
/** More than it takes: on a busy machine some taps come before a page is there. */
const MOST_TAPS = 300;

const records = () => game.page.evaluate(() => window.game.app.objectMgr.mainPlayerData.GetTotalRecord());
/** What the entry of the studio does. */
const enterStudio = () => game.page.evaluate(() => window.game.app.musicMgr.updateMusicProcess());

async function arrive(): Promise<void> {
  await game.see('HUD_PAGE');
  await game.until(() => window.game.app.isPlayerInit && window.game.app.uiRoot.mouseEnabled);
}

/** What a player does once at a page instead of what it invites to. */
type Plan = Partial<Record<PageName, () => Promise<void>>>;

/** Taps on until the record is made. */
async function makesRecord(plan: Plan = {}): Promise<void> {
  const player = new Newcomer(game);
  const before = await records();
  const left = new Map(Object.entries(plan));
  for (let i = 0; (await records()) === before; i++) {
    const sight = await player.sees();
    if (i > MOST_TAPS) throw new Error(`tapping leads nowhere: ${JSON.stringify(sight)}`);
    const act = left.get(sight.name);
    left.delete(sight.name);
    if (act) await act();
    else await player.taps(sight);
  }
  expect([...left.keys()]).toEqual([]);
  expect(game.errors).toEqual([]);
}

async function enter(account: string): Promise<void> {
  await game.login(account);
  await game.tap('LOGIN_SERVER_LIST', GROWN);
  await arrive();
}

test('a record is made although the player leaves the game twice on the way', async () => {
  const comesBack = async () => {
    await game.open();
    await game.login('singer');
    await game.tap('NOTICE_PAGE', 'btn_close');
    await game.tap('LOGIN_PAGE', 'btn_enter');
    await arrive();
    await enterStudio();
  };
  await enter('singer');
  await enterStudio();
  // The list of wishes comes by itself.
  await game.until(() => window.game.view('MUSIC_CREATE')?.box_wishClose.visible);
  await game.tap('MUSIC_CREATE', 'btn_wish');
  await makesRecord({ MUSIC_STAR_SELECT: comesBack, MUSIC_YS: comesBack });
});

test('a golden record is made after the lesson about gold', async () => {
  await enter('goldie');
  await enterStudio();
  await game.until(() => window.game.view('MUSIC_CREATE')?.box_wishClose.visible);
  await game.tap('MUSIC_CREATE', 'btn_wish');
  const goesForGold = async () => {
    await game.tap('MUSIC_RECORD_SELECT', 'btn_jq');
    // Simple songs cannot become gold.
    const song = await game.until(() => {
      const view = window.game.view('MUSIC_RECORD_SELECT')!;
      const isGolden = (name: string) => view[name].box_jq?.visible && !view[name].image_black.visible;
      return Object.keys(view).find((name) => /^view_\d$/.test(name) && view[name].visible && isGolden(name));
    });
    await game.tap('MUSIC_RECORD_SELECT', song);
  };
  await makesRecord({ MUSIC_RECORD_SELECT: goesForGold });
});

test.each([
  ['karaoke', 1, 19],
  ['the album chart', 2, 11],
])('a record is made for %s', async (_, mode, id) => {
  await enter(`contest${mode}`);
  await game.page.evaluate(
    ([song, type]) => {
      const { app } = window.game;
      app.musicMgr.openRecordDetail({ id: song, name: '新歌' } as never, type);
    },
    [id, mode] as const,
  );
  await makesRecord();
});
