/*
 * Plays the robbing, line-up and services pages against a simulated server. open signs two artists
 * and seats one of them; openTargets goes on to the target page and feeds it three companies. The
 * tests then tap, answer in the server's stead and compare what was sent, shown and opened. Pages
 * from other features are replaced by subclasses of Told, whose received arguments toldTo gives
 * back.
 */
import { expect, test } from 'vitest';
import { app } from '../../../core/app';
import type { Server } from '../../../testing/connect';
import { openFeature } from '../../../testing/openFeature';
import { loaded, pass } from '../../../testing/openUi';
import { Told, toldTo } from '../../../testing/Told';
import { PageId } from '../../../ui/registry/PageId';
import { ROB_TICKET } from '../creationRules';
import { pages as lineup } from '../lineup/pages';
import { pages as services } from '../services/pages';
import { pages } from './pages';

const others = {
  ...lineup,
  ...services,
  ShangyeyanchuBattlePage: class extends Told {},
  TongyongBuyTimesPage: class extends Told {},
  PveEditSelStarPage: class extends Told {},
  StarMainPage: class extends Told {},
};

/**
 * The forces of artists 15 and 16. LINEUP seats only 16, so the company fights with 100 while the
 * better artist is still free.
 */
const [STRONG, WEAK] = [900, 100];
const LINEUP = '{"star":[16,0,0,0,0],"staff":[0,0,0,0]}';
/**
 * Ids begin at 1 and places in the store at 0, hence id - 1.
 */
const sign = ({ stars }: Server, id: number, force: number) => {
  stars.SetStarId(id - 1, id);
  stars.SetStarForce(id - 1, force);
  stars.SetStarStars(id - 1, 1);
  stars.SetStarName(id - 1, '甲');
};

async function open() {
  const game = await openFeature(pages, {}, others);
  game.tell((server) => {
    sign(server, 15, STRONG);
    sign(server, 16, WEAK);
    // Has to reach open_1 of the settings, or a tap on btn_five would bring a tip instead of a
    // robbery.
    server.player.SetJieQu(24);
    server.player.SetGqczFightInfo(LINEUP);
  });
  return game;
}

/**
 * One below, one equal to and one above the company's 100, to cover both sides of the comparison
 * in RobTargetRow.
 */
const targets = [50, 100, 101].map((force) => ({
  own_vip: 1,
  own_name: '乙',
  force,
  star_list: [{ id: 15 }],
}));

async function openTargets() {
  const game = await open();
  const page = await game.open(PageId.GEQU_ZHENGDUO, (opened) => opened.setData(3, 2, 1, 40));
  // Goes past the 200 ms after which the page sends its first query.
  pass(250);
  const record = { type: 1, id: 40, pos: 2, data: JSON.stringify(targets) };
  app.network.disptchHanlder(
    (await import('../../../net/protocol/Protocol')).Protocol.MSG_GQCZ_QUERY_TARGET,
    record,
  );
  // Gives the cells time to slide in before they are tapped.
  pass(1000);
  return { ...game, page };
}

test('the easiest is last and robbed one by one; whoever is stronger, too', async () => {
  const { sent, sees, tap, answer, page, root } = await openTargets();
  // splice empties the record of messages, so the next check sees only what came later.
  expect(sent.splice(0)).toEqual([['gqcz_query_target', 1, 40, 2, '']]);
  // The rows stand in reverse. Row 0 is 101 and too strong, row 1 is 100 and just beatable, and
  // row 2 is 50 but came first from the server, which rules out five.
  expect([0, 1, 2].map((i) => sees(`player_list.${i}.btn_five`))).toEqual([false, true, false]);
  await tap('player_list.1.btn_five');
  // The five robberies are not answered yet, so this second tap must send nothing.
  await tap('player_list.2.btn_zd');
  expect(sent.splice(0)).toEqual([['gqcz_fight', 3, 5, 2, 1]]);
  const record = { result: 1, award: [] };
  answer('OPRATE_GQCZ_FIGHT', record);
  expect(toldTo(root.general, PageId.SHANGYEYANCHU_BATTLE_PAGE)).toEqual([record, 2]);
  // Just beyond the 300 ms that the page waits before it closes.
  pass(350);
  expect(page.isOpened).toBe(false);
});

test('without robberies a ticket helps, but not against those who have robbed', async () => {
  const { tell, tips, sent, tap, root, open: openPage } = await openTargets();
  sent.length = 0;
  // More than the day's maximum has been used, which leaves 0 robberies.
  tell(({ player }) => player.SetCurGqczFightCount(200));
  await tap('player_list.0.btn_zd');
  expect([tips.splice(0), root.general.isOpened(PageId.TONGYONG_BUY_TIMES), sent]).toEqual([
    ['剩余次数不足'],
    true,
    [],
  ]);
  root.general.close(PageId.TONGYONG_BUY_TIMES);
  const loss = { item_id: 1, item_count: 2, own_head: '%', own_vip: 3, own_name: '丙', force: 9 };
  // One ticket arrives, and record 4 is the only one filled: the loss will stand in row 0 but must
  // be avenged as 4.
  tell(({ items, player }) => {
    items.SetEntry(1000, ROB_TICKET);
    items.SetItemCount(1000, 1);
    player.SetGqczRecord(4, JSON.stringify(loss));
  });
  await tap('player_list.0.btn_zd');
  // The top row holds the last of three targets, so its index is 2.
  expect(sent.splice(0)).toEqual([['gqcz_fight', 3, 1, 2, 2]]);
  root.general.closeAll();
  const page = await openPage(PageId.GEQU_CREATE_ORIGINALITY_LOSS_PAGE);
  pass(1000);
  await tap('list.0.btn_go');
  // The ticket is still there, yet a revenge is refused without robberies left.
  expect([tips, sent.splice(0)]).toEqual([['争夺次数不足'], []]);
  // Robberies are back but nobody is seated, so the next tap must open the line-up and send
  // nothing.
  tell(({ player }) => {
    player.SetCurGqczFightCount(0);
    player.SetGqczFightInfo('');
  });
  await tap('list.0.btn_go');
  expect([root.general.isOpened(PageId.GEQU_SHANGZHEN), sent]).toEqual([true, []]);
  root.general.close(PageId.GEQU_SHANGZHEN);
  tell(({ player }) => player.SetGqczFightInfo(LINEUP));
  await tap('list.0.btn_go');
  expect(sent).toEqual([['gqcz_fuchou', 4]]);
  // The watch on the records redraws the open page, which is now without rows.
  tell(({ player }) => player.SetGqczRecord(4, ''));
  expect(page.view.view_empty.visible).toBe(true);
});

test('a defeat leads to stronger artists, once their system is open', async () => {
  const { open: openPage, tap, closed, root } = await open();
  const page = await openPage(PageId.GEQU_CREATE_ONEROB_RESULT_PAGE, (opened) =>
    opened.setData({ award: [], result: 0 }),
  );
  pass(500);
  // While the system is listed as closed, the tap must leave the page open; once the list is
  // cleared, the same tap leads on.
  closed.add(6);
  await tap('img_0');
  expect(page.isOpened).toBe(true);
  closed.clear();
  await tap('img_0');
  expect([page.isOpened, root.general.isOpened(PageId.STAR_MAIN_PAGE)]).toEqual([false, true]);
});

test('an artist moves to another seat; one key seats the best, once a second', async () => {
  const { open: openPage, sent, tap, starMgr, root } = await open();
  const { view } = await openPage(PageId.GEQU_SHANGZHEN);
  expect(view.txt_count.text).toBe('人数：1/5');
  const choose = (ids: number[]) => starMgr.event('event_sel_star_page_confirm', JSON.stringify(ids));
  // No seat has been tapped yet, so a confirmed choice must change nothing.
  choose([15]);
  expect(sent).toEqual([]);
  await tap('view3.image_add');
  expect(toldTo(root.general, PageId.PVE_EDIT_SEL_STAR_PAGE)).toEqual([5, 1, [16], 3]);
  choose([16]);
  root.general.close(PageId.PVE_EDIT_SEL_STAR_PAGE);
  const saved = () => sent.splice(0).map(([name, text]) => [name, JSON.parse(text as string).star]);
  // Artist 16 has left seat 0 for seat 3 and does not sit in both.
  expect(saved()).toEqual([['gqcz_sz', [0, 0, 0, 16, 0]]]);
  await tap('btn_one');
  // The second tap falls within the same second, so a single message is expected.
  await tap('btn_one');
  // The stronger comes first: 15 with 900, then 16 with 100, which makes the total of 1000 below.
  expect(saved()).toEqual([['gqcz_sz', [15, 16, 0, 0, 0]]]);
  expect(view.txt_s_force.text).toBe('上阵艺人总能力:1000');
});

test('one key asks first; a refusal for something else leaves the question', async () => {
  const { open: openPage, sent, tap, answer, root } = await open();
  const page = await openPage(PageId.GEQU_CREATE_ONEKEY_PAGE, (opened) => opened.setData(7));
  // An answer about something else, before the player has confirmed, must not close the page.
  answer('OPRATE_GQCZ_RESET_SUCCESS');
  expect(page.isOpened).toBe(true);
  await tap('btn_1');
  expect(sent).toEqual([['gqcz_auto_make', 7]]);
  // The four numbers become two entries in the result list.
  answer('OPRATE_GQCZ_AUTO_FIGHT', [4, 1, 5, 2]);
  await loaded();
  const { view } = root.general.getPage(PageId.GEQU_CREATE_ONEKEY_RESULT_PAGE)!;
  expect([page.isOpened, view.list.array.length, view.box_reward.width]).toEqual([false, 2, 209]);
});

test('a robbery by one key that brings nothing is no victory', async () => {
  const { open: openPage } = await open();
  const titleOf = async (won: number[]) => {
    const page = await openPage(PageId.GEQU_CREATE_ONEKEY_RESULT_PAGE, (opened) => opened.setData(won));
    const { skin } = page.view.image_title1;
    // Closed so that the next call opens the page afresh with other data.
    page.close();
    return skin;
  };
  expect(await titleOf([4, 1])).toContain('tu_shengli');
  expect(await titleOf([])).toContain('tu_shibai');
});

test('a robbery by one key that nobody answers ends the question', async () => {
  const { open: openPage, tap } = await open();
  const page = await openPage(PageId.GEQU_CREATE_ONEKEY_PAGE, (opened) => opened.setData(7));
  await tap('btn_1');
  // No answer is given; after three seconds the page has to close by itself.
  pass(3000);
  expect(page.isOpened).toBe(false);
});

test('protection is paid by its hours', async () => {
  const { open: openPage, sent, tap, tell } = await open();
  // 40 diamonds pay for option 1 but not for option 2, so the colour of the price must change
  // between the two taps.
  tell(({ player }) => player.SetDiamond(40));
  const { view } = await openPage(PageId.GEQU_CREATE_BAOHU, (opened) => opened.setData(2));
  pass(300);
  await tap('view2');
  expect([view.txt_cost.text, view.txt_cost.color]).not.toContain('#ffffff');
  await tap('view1');
  expect(view.txt_cost.color).toBe('#ffffff');
  await tap('btn_buy');
  // The first 2 is the place from setData, the second is option 1 counted from 1.
  expect(sent).toEqual([['gqcz_baohu', 2, 2]]);
});
