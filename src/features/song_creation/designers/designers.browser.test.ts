/*
 * Runs the designer, progress and refresh pages against a test server. Each test opens the feature
 * through open, which sets the current designer, then changes server state with tell, moves time
 * with pass, and checks the view and the calls that were sent.
 */
import { expect, test } from 'vitest';
import { HOUR } from '../../../core/time';
import { TemplateStore } from '../../../templates/TemplateStore';
import type { Server } from '../../../testing/connect';
import { openFeature } from '../../../testing/openFeature';
import { pass } from '../../../testing/openUi';
import { PageId } from '../../../ui/registry/PageId';
import { BOX, RECORD } from '../creationRules';
import { pages } from './pages';

async function open(designer = 2) {
  const game = await openFeature(pages);
  game.tell(({ player }) => player.SetCurDesignerId(designer));
  return game;
}
/**
 * Song n is stored at index n - 1.
 */
const own = ({ music }: Server, songs: readonly number[]) => {
  for (const song of songs) music.SetMusicId(song - 1, song);
};

test('one designer is there, those after him tell what they lack', async () => {
  const { open: openPage, player, tell } = await open();
  const { serverTimeBys } = (await import('../../../core/app')).app.sync;
  // Owning the songs of designer 2 meets what designer 3 asks about his predecessor. Designer 4
  // still lacks it, since the songs of designer 3 are not owned.
  tell((server) => {
    server.player.SetGqczTime(serverTimeBys + HOUR);
    own(server, TemplateStore.getDesignerTempById(2)!.changpian_show);
  });
  expect(player.GetCurDesignerId()).toBe(2);
  const { view } = await openPage(PageId.GEQU_DESIGNER);
  const cards = [0, 1, 2, 3].map((i) => view[`view${i}`]);
  expect(cards.map(({ box_lock }) => box_lock.visible)).toEqual([false, false, true, true]);
  // The card with a time is that of designer 2, the current one.
  expect(cards.map(({ txt_time }) => txt_time.text !== '')).toEqual([false, true, false, false]);
  expect(cards[2].txt_limit.innerHTML).not.toContain('上一设计师');
  expect(cards[3].txt_limit.innerHTML).toContain('上一设计师收集至');
});

test('a chest shows what is in it until everything is there, and opens once', async () => {
  const { open: openPage, sent, tap, tell, tips } = await open();
  const { view } = await openPage(PageId.GEQU_PROGRESS);
  pass(600);
  await tap('box_bx');
  expect([view.view_reward.visible, sent]).toEqual([true, []]);
  // Longer than the 300 of growing and the 2000 of staying, so the bubble has gone.
  pass(2500);
  expect(view.view_reward.visible).toBe(false);
  await tap('view2');
  expect(tips).toHaveLength(1);
  const { changpian_show: songs } = TemplateStore.getDesignerTempById(1)!;
  tell((server) => own(server, songs));
  // Gets past the 500 during which the page ignores further taps on tabs.
  pass(600);
  // The page doesn't watch the songs. Going to another tab and back makes it count them anew, as a
  // tap on the selected tab does nothing.
  await tap('view1');
  pass(600);
  await tap('view0');
  expect(view.txt_jd.text).toBe(`${songs.length}/${songs.length}`);
  await tap('box_bx');
  await tap('box_bx');
  expect(sent).toEqual([['gqcz_award', 1]]);
  // With the bit set the request is answered, and the next tap sends nothing because the chest is
  // already claimed.
  tell(({ player }) => player.SetGqczBit(1, true));
  await tap('box_bx');
  expect(sent).toHaveLength(1);
});

test('what is new comes by its quality; a record tells of its fragments, a box does not', async () => {
  const { open: openPage, tap, tell, root } = await open();
  const record = TemplateStore.data.tb_changpian.find(
    ({ quality, pos_info }) => quality === 2 && pos_info.length > 0,
  )!;
  tell(({ player }) => {
    // Slots 1 to 3 stay empty, so the list has to close the gap.
    for (const [slot, id, type] of [
      [0, record.id, RECORD],
      [4, 5, BOX],
      [5, 1, BOX],
    ]) {
      player.SetGqczChangPianId(slot, id);
      player.SetGqczChangPianType(slot, type);
    }
  });
  const { view } = await openPage(PageId.GEQU_REFRESH);
  pass(1000);
  // The 2 in the middle is the record, which is why cell 1 is tapped below to open its info page.
  expect(view.list_cp.array.map(({ quality }) => quality)).toEqual([5, 2, 1]);
  await tap('list_cp.0.box_root');
  expect(root.general.isOpened(PageId.GEQU_CHANGPIAN_INFO)).toBe(false);
  await tap('list_cp.1.box_root');
  const { view: info } = root.general.getPage(PageId.GEQU_CHANGPIAN_INFO)!;
  expect(info.list_item.array).toHaveLength(record.pos_info.length / 2);
});
