/*
 * Plays the gig pages in a browser against a game whose server is the test itself. Each test sets
 * player data through tell, opens a page, presses its buttons and compares the requests that were
 * sent; the answer is then played by another tell, which the pages notice as a change of data.
 * Many buttons are pressed twice in a row to show that one request goes out while its answer is
 * awaited. Time stands still unless a test moves the clock in sync.
 */
import { expect, test, vi } from 'vitest';
import { app } from '../../../core/app';
import type { Tell } from '../../../testing/connect';
import { openFeature } from '../../../testing/openFeature';
import { loaded, pass } from '../../../testing/openUi';
import { press } from '../../../testing/press';
import type { PageOf } from '../../../ui/registry/PageClass';
import { PageId } from '../../../ui/registry/PageId';
import { pages as careers } from '../pages';
import type { GigRow } from './GigRow';
import type { GigTaskRow } from './GigTaskRow';
import { GigRequest } from './gigs';
import { pages } from './pages';

/**
 * In seconds, like the ends of gigs, which the tests give relative to it.
 */
const NOW = 1_700_000_000;
const { OPEN, PLACE, REFRESH, COLLECT, CHEST, FINISH, UPDATE, RESET } = GigRequest;
/**
 * The same numbers as in GigState.
 */
const [ARRANGED, FINISHED, COMPLETED] = [0, 1, 2];
/** Of quality 2 and one hour, and of three hours. */
const [SHORT, LONG] = [1, 12];

const LINEUP = JSON.stringify({ daoshi: 3, star: [4, 5, 6] });

async function openGigs() {
  // Stands in for the clock of the server; a test moves time on by raising serverTimeBys.
  const sync = { serverTimeBys: NOW, init() {}, dispose() {}, update() {} };
  const game = await openFeature(pages, { sync }, careers);
  const { uiRoot } = app;
  game.tell(({ player, stars, tutors }) => {
    player.SetDiamond(1000);
    player.SetCompanyLv(1);
    player.SetVip(1);
    for (const [id, force] of [
      [3, 1000],
      [1, 3000],
    ]) {
      // Tutors and artists are stored at their id minus one. Tutor 1 is the stronger with 3000
      // against 1000, which matters where the judge keeps him out.
      tutors.SetTutorId(id - 1, id);
      tutors.SetTutorForce(id - 1, force);
    }
    for (const id of [4, 5, 6, 7]) {
      stars.SetStarId(id - 1, id);
      // Force grows with the id, from 400 for artist 4 to 700 for artist 7.
      stars.SetStarForce(id - 1, 100 * id);
    }
  });
  const view = <Id extends number>(id: Id) =>
    uiRoot.general.getPage(id)?.view as PageOf<Id>['view'] | undefined;
  // Takes out all that was sent, so each call tells just what came since the last one. Requests of
  // other features are dropped along with it.
  const requests = () => game.sent.splice(0).filter(([name]) => `${name}`.startsWith('tonggao'));
  const row = (i: number) => (view(PageId.TONGGAO_PAGE)!.list.cells[i] as GigTaskRow).view;
  return { ...game, sync, view, requests, row };
}

/** The period has begun, with a lineup and these gigs. */
const begin = (tell: Tell, gigs: readonly (readonly [id: number, state: number, time: number])[] = []) =>
  tell(({ player }) => {
    // Byte 0 holds the judge; with one set, the period counts as begun. Slots that are not listed
    // keep what they had.
    player.SetStarTongGaoByte(0, 3);
    player.SetTongGaoSzInfo(LINEUP);
    gigs.forEach(([id, state, time], slot) => {
      player.SetStarTongGaoId(slot, id);
      player.SetStarTongGaoState(slot, state);
      player.SetStarTongGaoTime(slot, time);
    });
  });

test('the day begins with its judge, and goes on only with a lineup that he accepts', async () => {
  const { open, view, requests, tell, tips } = await openGigs();
  await open(PageId.TONGGAO_PAGE);
  const board = view(PageId.TONGGAO_PAGE)!;
  // Opening the board does not bring up the judge by itself; the period must be begun first.
  expect([board.box_open.visible, view(PageId.TONGGAO_JUDGES_PAGE)]).toEqual([true, undefined]);
  press(board.btn_open);
  press(board.btn_open);
  expect(requests()).toEqual([['tonggao_opt', OPEN, '']]);
  // This judge has seen enough of the attribute of tutor 3.
  tell(({ player }) => {
    player.SetStarTongGaoByte(0, 3);
    for (const seat of [0, 1, 2]) player.SetStarTongGaoLimit(seat, 2);
  });
  await loaded();
  press(view(PageId.TONGGAO_JUDGES_PAGE)!.btn_sure);
  await loaded();
  const lineup = view(PageId.TONGGAO_SELECT_LINEUP_PAGE)!;
  press(lineup.btn_go);
  // With no one chosen, the page tells why and sends nothing.
  expect([tips.pop(), requests()]).toEqual(['通告人数不足，请检查阵容后再试', []]);
  press(lineup.btn_onekey);
  // Any change of the board must not bring the judge back over the lineup.
  tell(({ player }) => player.SetStarTongGaoByte(2, 1));
  expect(view(PageId.TONGGAO_JUDGES_PAGE)).toBeUndefined();
  press(lineup.btn_go);
  press(lineup.btn_go);
  // Whatever a second press had sent would end up in more, which has to be empty.
  const [[name, text], ...more] = requests();
  expect([name, JSON.parse(text as string).daoshi, more]).toEqual(['tonggao_sz', 1, []]);
  // The server's answer is the same text saved for the player; this change opens the lineup page
  // and closes the selection.
  tell(({ player }) => player.SetTongGaoSzInfo(text as string));
  await loaded();
  expect([!!view(PageId.TONGGAO_LINEUP_PAGE), view(PageId.TONGGAO_SELECT_LINEUP_PAGE)]).toEqual([
    true,
    undefined,
  ]);
  expect(board.list.array).toHaveLength(5);
  // Whoever has left the company leaves a gap.
  tell(({ stars }) => stars.SetStarId(JSON.parse(text as string).star[0] - 1, 0));
  // The lineup still counts as one, while the first place reads 0 because its artist is gone.
  expect([app.tonggaoMgr.islineup, app.tonggaoMgr.starIds[0]]).toEqual([true, 0]);
});

test('a seat takes an artist from another one, and gives back the one that it has', async () => {
  const { open, view } = await openGigs();
  await open(PageId.TONGGAO_SELECT_LINEUP_PAGE);
  const lineup = view(PageId.TONGGAO_SELECT_LINEUP_PAGE)!;
  // A seat is taken when its plus sign is hidden.
  const heads = () => [0, 1, 2].map((seat) => !lineup[`view_star${seat}`].image_add.visible);
  // Pressing box_check lets the picker offer artists who already have a seat; without it they stay
  // hidden.
  const choose = async (seat: number, isHidden = true) => {
    press(lineup[`view_star${seat}`].box_star);
    await loaded();
    const picker = view(PageId.TONGGAO_SELECT_STAR_PAGE)!;
    if (!isHidden) press(picker.box_check);
    press(picker.btn_use);
    await loaded();
  };
  await choose(0);
  await choose(1, false);
  // One seat is filled, not two: the artist from seat 0 was chosen again for seat 1 and left the
  // first.
  expect(heads()).toEqual([false, true, false]);
  await choose(1, false);
  // The same artist chosen for his own seat goes out, so all three are empty.
  expect(heads()).toEqual([false, false, false]);
});

test('gigs wait, run, end by themselves and are collected once', async () => {
  const { open, requests, tell, sync, row } = await openGigs();
  // Slot 0 ends in two seconds, slot 1 waits to be collected, slot 2 is done with, and slots 3 and
  // 4 are empty.
  begin(tell, [
    [SHORT, ARRANGED, NOW + 2],
    [LONG, FINISHED, NOW - 5],
    [SHORT, COMPLETED, 1],
  ]);
  await open(PageId.TONGGAO_PAGE);
  // No gig is due yet, so opening the board asks for nothing.
  expect(requests()).toEqual([]);
  // Gives the label of a button, or false where it is hidden.
  const buttons = () => [0, 1, 2, 3, 4].map((i) => row(i).btn_0.visible && row(i).btn_0.label);
  expect([buttons(), row(0).label_time.text]).toEqual([
    ['加 速', '领 取', false, '接 取', false],
    '剩余时间\n00:00:02',
  ]);
  // Three seconds pass the end of slot 0 by one. Its stored state is still ARRANGED, so the
  // collect button comes from the time alone, and the page asks the server for an update.
  sync.serverTimeBys += 3;
  pass(1000);
  expect([buttons()[0], requests()]).toEqual(['领 取', [['tonggao_opt', UPDATE, '']]]);
  press(row(1).btn_0);
  press(row(1).btn_0);
  // The slot is sent as a list in JSON, counted from 0.
  expect(requests()).toEqual([['tonggao_opt', COLLECT, '[1]']]);
});

test('only what fits can be taken, by its place among all offers; another list is free, then paid', async () => {
  const { open, view, requests, tell } = await openGigs();
  // The three hours of this gig in slot 0 leave two for slot 1, which the page is opened for.
  begin(tell, [[LONG, ARRANGED, NOW + 9000]]);
  // The first offer has state 1, so it already has a slot and is not listed. The rows below are
  // therefore LONG, whose three hours do not fit into two, and the second SHORT, which does.
  const offers = [SHORT, LONG, SHORT].map((id, i) => ({ id, state: i === 0 ? 1 : 0, score: 10 }));
  tell(({ player }) => player.SetStarTongGaoTaskList(JSON.stringify(offers)));
  await open(PageId.TONGGAO_JQTG_PAGE, (page) => page.setData(1));
  const list = view(PageId.TONGGAO_JQTG_PAGE)!;
  const rows = () => (list.list.cells as GigRow[]).map((cell) => cell.view);
  const shown = rows()
    .slice(0, 2)
    .map(({ btn_0, box_limit }) => [btn_0.visible, box_limit.visible]);
  expect([list.label_time.text, shown, list.label_cost.text]).toEqual([
    '2小时',
    [
      [false, true],
      [true, false],
    ],
    '本次免费',
  ]);
  press(list.btn_refresh);
  press(list.btn_refresh);
  expect(requests()).toEqual([['tonggao_opt', REFRESH, '']]);
  // Byte 2 counts the refreshes; after three the next list has a price.
  tell(({ player }) => player.SetStarTongGaoByte(2, 3));
  expect(list.label_cost.text).toBe('10');
  press(rows()[1].btn_0);
  // The second row is the third of all offers, and places are counted from 1 here, hence 3. Taking
  // an offer closes the list.
  expect([requests(), view(PageId.TONGGAO_JQTG_PAGE)]).toEqual([[['tonggao_opt', PLACE, '[3]']], undefined]);
});

test('a gig is brought to its end for what its time costs; other changes are no success', async () => {
  const { open, view, requests, tell, tips } = await openGigs();
  // 1801 seconds reach one second into a second half hour, so both are charged and the price is
  // 10. Slot 1 is there to change without concerning the page.
  begin(tell, [
    [SHORT, ARRANGED, NOW + 1801],
    [SHORT, ARRANGED, NOW + 5],
  ]);
  await open(PageId.TONGGAO_RESET_PAGE, (page) => page.setData(0, 0));
  const popup = view(PageId.TONGGAO_RESET_PAGE)!;
  expect(popup.label_cost.text).toBe('10');
  press(popup.btn_buy);
  press(popup.btn_buy);
  expect(requests()).toEqual([['tonggao_opt', FINISH, '[0]']]);
  // The other gig ends while the request for slot 0 is out: the page must stay open and claim no
  // success.
  tell(({ player }) => player.SetStarTongGaoState(1, FINISHED));
  expect([tips, !!view(PageId.TONGGAO_RESET_PAGE)]).toEqual([[], true]);
  tell(({ player }) => player.SetStarTongGaoState(0, FINISHED));
  expect([tips, view(PageId.TONGGAO_RESET_PAGE)]).toEqual([['加速成功~'], undefined]);
});

test('a day that is done can begin anew as often as the VIP level allows', async () => {
  const { open, view, requests, tell, tips } = await openGigs();
  // All five gigs are completed, which makes the board offer a reset.
  begin(tell, Array(5).fill([SHORT, COMPLETED, 1]));
  await open(PageId.TONGGAO_PAGE);
  const board = view(PageId.TONGGAO_PAGE)!;
  expect(board.box_reset.visible).toBe(true);
  press(board.btn_reset);
  await loaded();
  press(view(PageId.TONGGAO_RESET_PAGE)!.btn_buy);
  expect(requests()).toEqual([['tonggao_opt', RESET, '']]);
  // Byte 3 counts the resets. Its change from 0 to 2 tells the page that the day began anew, and
  // it also uses up what VIP level 1 allows.
  tell(({ player }) => {
    player.SetStarTongGaoByte(3, 2);
    for (const slot of [0, 1, 2, 3, 4]) player.SetStarTongGaoId(slot, 0);
  });
  expect([tips.pop(), view(PageId.TONGGAO_RESET_PAGE)]).toEqual(['重置成功~', undefined]);
  // The slots are empty now, yet the page still opens, as a reset needs no gig in its slot.
  press(board.btn_reset);
  await loaded();
  press(view(PageId.TONGGAO_RESET_PAGE)!.btn_buy);
  // The limit is checked before the request, so nothing goes out.
  expect([tips.pop(), requests()]).toEqual(['今日重置次数已用完', []]);
});

test('the score opens chests, which light the red dot', async () => {
  const { open, view, requests, tell, closed } = await openGigs();
  const { tonggaoMgr } = app;
  // The dot is lit while the period has not begun, and goes out once it has a judge and a lineup.
  expect(tonggaoMgr.checkTongGaoRed()).toBe(true);
  begin(tell, [[SHORT, ARRANGED, 0]]);
  expect(tonggaoMgr.checkTongGaoRed()).toBe(false);
  // 1000 is just what the first chest takes; reaching the score is enough.
  tell(({ player }) => player.SetStarTongGaoAllScore(1000));
  expect(tonggaoMgr.checkTongGaoRed()).toBe(true);
  // With 20 among what is closed, the dot stays dark although the chest could be opened.
  closed.add(20);
  expect(tonggaoMgr.checkTongGaoRed()).toBe(false);
  await open(PageId.TONGGAO_PAGE);
  // A gig that has not begun may be due as well.
  expect(requests()).toEqual([['tonggao_opt', UPDATE, '']]);
  const { view_reward, label_progressBar } = view(PageId.TONGGAO_PAGE)!;
  press(view_reward);
  press(view_reward);
  expect([label_progressBar.text, requests()]).toEqual(['通告评分：1000/1000', [['tonggao_opt', CHEST, '']]]);
  // After three claimed chests the bar goes by the next one, which takes 5000.
  tell(({ player }) => player.SetTongGaoBoxId(3));
  expect([label_progressBar.text, tonggaoMgr.checkTongGaoRed()]).toEqual(['通告评分：1000/5000', false]);
});

test('a tutor whom the judge keeps out cannot be chosen, and the best other one is proposed', async () => {
  const { open, view, tips } = await openGigs();
  const chosen = vi.fn();
  // Nobody is chosen yet, and tutor 1 is barred.
  const selection = { data: app.tutorMgr.tutors, tutorIds: [0], pos: 0, other: [1] };
  await open(PageId.TONGGAO_SELECT_TUTOR_PAGE, (page) =>
    page.setData(selection, PageId.TONGGAO_SELECT_LINEUP_PAGE, true, 0, chosen, false, false, '', true, ''),
  );
  const picker = view(PageId.TONGGAO_SELECT_TUTOR_PAGE)!;
  // Tutor 1 is stronger and stands first, but the mark is on tutor 3.
  expect(picker.list.array.map(({ id, isSelected }) => [id, isSelected])).toEqual([
    [1, false],
    [3, true],
  ]);
  picker.list.mouseHandler!.runWith({ type: 'click' }, 0);
  expect(tips).toEqual(['限制出场']);
  press(picker.btn_use);
  // The refused click left the mark where it was: the callback gets 3, once, and the page closes.
  expect([chosen.mock.calls, view(PageId.TONGGAO_SELECT_TUTOR_PAGE)]).toEqual([[[3]], undefined]);
});
