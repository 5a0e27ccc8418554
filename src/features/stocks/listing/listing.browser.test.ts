/*
 * Plays the listing through a simulated game, from the first claim to the closing call.
 * openListing prepares a player with two top records and a number of finished tasks, opens the
 * page and returns helpers with it. The tests then tap, move the clock on with pass, raise flags
 * and hand in answers themselves, and compare what shows with what was sent. For a successful
 * claim the flags are raised first and the answer follows.
 */
import { expect, test, vi } from 'vitest';
import { app } from '../../../core/app';
import { Protocol } from '../../../net/protocol/Protocol';
import { TemplateStore } from '../../../templates/TemplateStore';
import { openGame } from '../../../testing/openGame';
import { loaded, pass } from '../../../testing/openUi';
import { PageId } from '../../../ui/registry/PageId';
import { pages } from '../pages';
import type { ListingRankRow } from './ListingRankRow';

const { ZHENGJIAOHUI_PAGE, ZHENGJIAOHUI_RESULT_PAGE } = PageId;
const tasks = () => TemplateStore.data.tb_shangshi_open;
/**
 * Record ids start at 1 and the sales are stored from 0, hence the BEST - 1 and SECOND - 1 below.
 */
const [BEST, SECOND] = [5, 9];

/** The page for a company that has done so many tasks, and more than all the others ask for. */
async function openListing(done: number, force = 1e6) {
  const game = await openGame(pages);
  const flags = (count: number) =>
    game.tell(({ player }) => {
      // Flags are only raised here: flags(4) after openListing(3) sets the first three again and
      // adds the fourth.
      for (const { id } of tasks().slice(0, count)) player.SetListedTaskFlag(id, true);
    });
  game.tell(({ player, music }) => {
    player.SetListedRankCount(9);
    player.SetForce(force);
    player.SetMaxMusicSaleId(BEST);
    player.SetMusicTopSaleId(0, BEST);
    player.SetMusicTopSaleId(1, SECOND);
    music.SetMusicMaxSale(BEST - 1, 90_000);
    music.SetMusicMaxSale(SECOND - 1, 20_000);
  });
  flags(done);
  const { view } = await game.open(ZHENGJIAOHUI_PAGE);
  pass(500);
  const shown = () => [view.view_0, view.view_1, view.view_2, view.view_plot].map(({ visible }) => visible);
  // The result page has to be loaded before it can be closed, and the listing page needs the time
  // afterwards to move on.
  const closeSuccess = async () => {
    await loaded();
    game.root.general.close(ZHENGJIAOHUI_RESULT_PAGE);
    await loaded();
    pass(100);
  };
  return { ...game, view, flags, shown, closeSuccess };
}

test('the card of a member is claimed once, and the next phase shows when the success has been read', async () => {
  const { view, shown, flags, closeSuccess, answer, sent, tap, root } = await openListing(0);
  expect(shown()).toEqual([true, false, false, false]);
  // Only places 0 and 1 were given a record, so the second box shows and the third stays hidden.
  expect([view.view_0.box_cp1.visible, view.view_0.box_cp2.visible, view.view_0.label_sale0.text]).toEqual([
    true,
    false,
    '90000',
  ]);
  await tap('view_0.btn_get');
  // This tap comes before any answer, and the request must still have gone out once.
  await tap('view_0.btn_get');
  expect(sent.filter(([name]) => name === 'listed_task')).toEqual([['listed_task', 1]]);
  flags(2);
  answer('OPRATE_LISTED_TASK_AWARD', [1, 200]);
  pass(900);
  // After 900 the old phase still stands and no success is open; the further 200 take the clock
  // past the delay.
  expect([shown()[0], root.general.isOpened(ZHENGJIAOHUI_RESULT_PAGE)]).toEqual([true, false]);
  pass(200);
  await closeSuccess();
  expect(shown()).toEqual([false, true, false, false]);
  expect(sent.at(-1)).toEqual(['listed_task_rank', '']);
});

test('without enough sales there is nothing to claim', async () => {
  const { view, tell, root, open } = await openListing(0);
  root.general.close(ZHENGJIAOHUI_PAGE);
  // 100 sales replace the 90,000 from openListing, so the reopened page must offer the wait box in
  // place of the button.
  tell(({ music }) => music.SetMusicMaxSale(BEST - 1, 100));
  const page = await open(ZHENGJIAOHUI_PAGE);
  expect([page.view.view_0.btn_get.visible, page.view.view_0.box_wait.visible]).toEqual([false, true]);
  // Opening again builds another view, which is why the checks above read page.view.
  expect(view).not.toBe(page.view);
});

test('everybody sees whose artists are famous, and the own ones shine', async () => {
  const { view } = await openListing(2);
  const artist = (guid: string) => ({
    guid,
    star_id: 4,
    star_name: '苏糖糖',
    name: '橙子娱乐',
    val: 120_000,
  });
  const result = JSON.stringify([artist('2'), artist('playerdata.72'), artist('7'), artist('4')]);
  app.network.disptchHanlder(Protocol.CMSG_LISTED_TASK_RANK, { result });
  pass(1000);
  const rows = view.view_1.list.cells.map((cell) => (cell as ListingRankRow).view);
  // Only guid '7' is expected to shine; 'playerdata.72' holds the same digit and must not match by
  // it. The first three ranks have no text, and numbers begin with the fourth.
  expect(rows.map(({ image_my, txt_rank }) => [image_my.visible, txt_rank.text])).toEqual([
    [false, ''],
    [false, ''],
    [true, ''],
    [false, '4'],
  ]);
});

test('the last goals are stamped one by one, and a refused stamp goes away', async () => {
  const { view, flags, tap, sent, answer, closeSuccess, root } = await openListing(3);
  const stamps = () =>
    [view.view_2.view_task0, view.view_2.view_task1, view.view_2.view_task2].map(
      ({ image_stamp }) => image_stamp.scaleX,
    );
  expect(stamps()).toEqual([0, 0, 0]);
  // This company earns nothing.
  await tap('view_2.view_task1');
  expect(sent.some(([name]) => name === 'listed_task')).toBe(false);
  await tap('view_2.view_task0');
  pass(400);
  // The stamp is at full size before any answer has come, while the request for task 4 is already
  // out.
  expect([sent.at(-1), stamps()]).toEqual([
    ['listed_task', 4],
    [1, 0, 0],
  ]);
  // No answer comes in this time, so the stamp is taken back and the next tap can ask again.
  pass(3000);
  expect(stamps()).toEqual([0, 0, 0]);
  await tap('view_2.view_task0');
  flags(4);
  answer('OPRATE_LISTED_TASK_AWARD', [1, 200]);
  pass(400);
  await closeSuccess();
  expect([stamps(), root.general.isOpened(PageId.TELEPHONE_TALK)]).toEqual([[1, 0, 0], false]);
});

test('after the gong the exchange calls, and then the guide leads to its building', async () => {
  const { view, shown, tap, sent, root } = await openListing(6);
  // The mock records the call and keeps the real guide from running.
  const gotoPage = vi.spyOn(app.guideMgr, 'gotoPage').mockReturnValue();
  expect(shown()).toEqual([false, false, false, true]);
  expect(view.view_mark2.image_state.skin).toContain('tu_jd1');
  await tap('view_plot.btn_go');
  pass(1900);
  // The request waits for the call's delay: nothing is sent at 1900, and one request is there
  // after 200 more.
  expect(sent.some(([name]) => name === 'listed_task')).toBe(false);
  pass(200);
  await loaded();
  expect(sent.filter(([name]) => name === 'listed_task')).toEqual([['listed_task', 0]]);
  expect(root.general.isOpened(ZHENGJIAOHUI_PAGE)).toBe(false);
  expect(gotoPage).toHaveBeenCalledWith(46);
});
