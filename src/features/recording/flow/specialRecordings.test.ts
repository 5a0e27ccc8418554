/*
 * Plays two special recordings in a running game page: a golden record, and one made for the music
 * festival. One game is started for the whole file and opened again before each test, and each
 * test enters with an account of its own. makesRecord walks through the recording; the golden test
 * hands it its own step for MUSIC_RECORD_SELECT.
 */
import { afterAll, beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { GROWN_COMPANIES } from '../../../../server/adapter/sessions';
import { TemplateStore } from '../../../../server/game/tables';
import { world } from '../../../../server/game/world';
import { RecordQuality } from '../../../objects/qualities';
import { TestGame } from '../../../testing/TestGame';
import { PageId } from '../../../ui/registry/PageId';
import { enter, enterStudio, makesRecord } from './makesRecord';

vi.setConfig({ testTimeout: 300_000, hookTimeout: 120_000 });
let game: TestGame;
beforeAll(async () => {
  game = await TestGame.start();
});
beforeEach(() => game.open());
// The game is undefined if starting it failed, hence the optional call.
afterAll(() => game?.close());

test('a golden record is made after the lesson about gold', async () => {
  await enter(game, 'goldie');
  await enterStudio(game);
  await game.until(() => window.game.view('MUSIC_CREATE')?.box_wishClose.visible);
  await game.tap('MUSIC_CREATE', 'btn_wish');
  // Among the songs that chance offers there may be none that can become gold. A wish comes true.
  const good = TemplateStore.data.tb_changpian.find(
    ({ quality, compound, is_boom }) => quality === RecordQuality.SR && !compound && !is_boom,
  )!;
  // This writes straight into the server's world, so the account must have entered before.
  world.find({ sid: GROWN_COMPANIES, account: 'goldie' })!.data.SetRecordWishList(0, good.id);
  const goesForGold = async () => {
    const isGold = () => window.game.view('MUSIC_RECORD_SELECT')!.image_title.skin.endsWith('2.png');
    // The lesson takes the first tap.
    for (let i = 0; i < 5 && !(await game.page.evaluate(isGold)); i++) {
      // The title picture tells whether the switch to gold has worked, so the tapping stops there,
      // or after five tries.
      await game.tap('MUSIC_RECORD_SELECT', 'btn_jq');
      await game.pass(2000);
    }
    // Simple songs cannot become gold. Many songs are covers alone, few have lines of their own.
    const song = await game.until(() => {
      const view = window.game.view('MUSIC_RECORD_SELECT')!;
      const isCover = view.box_cpMore.visible;
      return Object.keys(view).find((name) => {
        const cell = view[name];
        // The anchored patterns keep the two kinds of cells apart: view_cp1 passes only for
        // covers, view_1 only for the others.
        if (!(isCover ? /^view_cp\d$/ : /^view_\d$/).test(name) || !cell.visible) return false;
        return isCover ? !cell.box_lock.visible : cell.box_jq.visible && !cell.image_black.visible;
      });
    });
    await game.tap('MUSIC_RECORD_SELECT', song);
  };
  await makesRecord(game, { MUSIC_RECORD_SELECT: goesForGold });
});

test('a record is made for the music festival, from the first visit on', async () => {
  await enter(game, 'festival');
  await game.page.evaluate(
    (page) => void window.game.app.uiRoot.general.open(page),
    PageId.MUSIC_FESTIVAL_MAIN_PAGE,
  );
  await makesRecord(game);
  const song = await game.page.evaluate(() => window.game.app.objectMgr.mainPlayerData.GetQuanMinKGeInfo(0));
  expect(JSON.parse(song).sale).toBeGreaterThan(0);
});
