import { afterAll, beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { GROWN_COMPANIES } from '../../../../server/adapter/sessions';
import { TemplateStore } from '../../../../server/game/tables';
import { world } from '../../../../server/game/world';
import { Newcomer } from '../../../guide/flow/Newcomer';
import { TestGame } from '../../../testing/TestGame';
import { PageId, type PageName } from '../../../ui/registry/PageId';
import { GOLD_QUALITY } from '../data/choices';

vi.setConfig({ testTimeout: 300_000, hookTimeout: 120_000 });
let game: TestGame;
beforeAll(async () => {
  game = await TestGame.start();
});
beforeEach(() => game.open());
afterAll(() => game?.close());

/** More than it takes: on a busy machine some taps come before a page is there. */
const MOST_TAPS = 300;

const records = () => game.page.evaluate(() => window.game.app.objectMgr.mainPlayerData.GetTotalRecord());
/** What the entry of the studio does. */
const enterStudio = () => game.page.evaluate(() => window.game.app.musicMgr.updateMusicProcess());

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
  await game.enterGrown(account);
  await game.settle(account);
}

test('a record is made although the player leaves the game twice on the way', async () => {
  const comesBack = async () => {
    await game.open();
    await game.enterAgain('singer');
    await game.arrive();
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
  // Among the songs that chance offers there may be none that can become gold. A wish comes true.
  const good = TemplateStore.data.tb_changpian.find(
    ({ quality, compound, is_boom }) => quality === GOLD_QUALITY && !compound && !is_boom,
  )!;
  world.find({ sid: GROWN_COMPANIES, account: 'goldie' })!.data.SetRecordWishList(0, good.id);
  const goesForGold = async () => {
    const isGold = () => window.game.view('MUSIC_RECORD_SELECT')!.image_title.skin.endsWith('2.png');
    // The lesson takes the first tap.
    for (let i = 0; i < 5 && !(await game.page.evaluate(isGold)); i++) {
      await game.tap('MUSIC_RECORD_SELECT', 'btn_jq');
      await game.pass(2000);
    }
    // Simple songs cannot become gold. Many songs are covers alone, few have lines of their own.
    const song = await game.until(() => {
      const view = window.game.view('MUSIC_RECORD_SELECT')!;
      const isCover = view.box_cpMore.visible;
      return Object.keys(view).find((name) => {
        const cell = view[name];
        if (!(isCover ? /^view_cp\d$/ : /^view_\d$/).test(name) || !cell.visible) return false;
        return isCover ? !cell.box_lock.visible : cell.box_jq.visible && !cell.image_black.visible;
      });
    });
    await game.tap('MUSIC_RECORD_SELECT', song);
  };
  await makesRecord({ MUSIC_RECORD_SELECT: goesForGold });
});

test('a record is made for the album chart', async () => {
  const [SONG, CHART] = [11, 2];
  await enter('chart');
  await game.page.evaluate(
    ([id, type]) => window.game.app.musicMgr.openRecordDetail({ id, index: 0, name: '新歌' } as never, type),
    [SONG, CHART] as const,
  );
  await makesRecord();
});

test('a record is made for the music festival, from the first visit on', async () => {
  await enter('festival');
  await game.page.evaluate(
    (page) => void window.game.app.uiRoot.general.open(page),
    PageId.MUSIC_FESTIVAL_MAIN_PAGE,
  );
  await makesRecord();
  const song = await game.page.evaluate(() => window.game.app.objectMgr.mainPlayerData.GetQuanMinKGeInfo(0));
  expect(JSON.parse(song).sale).toBeGreaterThan(0);
});
