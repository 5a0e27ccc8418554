/*
 * Opens the market value page in a test game and checks what it shows, what it sends and which
 * pages it leads to. openValue puts the player's data in place before the page opens. From then on
 * a test plays the server through tell, which changes the player object, and reads in sent the
 * requests that the page and the taps have caused. Most tests take their thresholds and bonuses
 * from the templates.
 */
import { expect, test } from 'vitest';
import { app } from '../../../core/app';
import { ClientData } from '../../../core/platform/ClientData';
import { NpcTalkPage } from '../../../guide/opening/NpcTalkPage';
import { Protocol } from '../../../net/protocol/Protocol';
import { TemplateStore } from '../../../templates/TemplateStore';
import { openGame } from '../../../testing/openGame';
import { loaded, pass } from '../../../testing/openUi';
import { ItemViewBase } from '../../../ui/page/ItemViewBase';
import { PageId } from '../../../ui/registry/PageId';
import { pages } from '../pages';
import type { ListedLevelRow } from './ListedLevelRow';

const { ZHENGJIAOHUI2_PAGE, ZHENGJIAOHUI2_UP_PAGE, ZHENGJIAOHUI2_DOWN_PAGE } = PageId;
const [HIT, LISTED] = [1, 15];
/**
 * Rows count from 0 and levels from 1, so levels()[1] is level 2.
 */
const levels = () => TemplateStore.data.tb_shangshi_run;
const rewards = (level: number) =>
  TemplateStore.data.tb_shangshi_reward.filter(({ guban }) => guban === level);

/** The page for a company at a level with a value, whose player has last seen another level. */
async function openValue(level: number, value: number, known = level, records: readonly string[] = []) {
  const game = await openGame(pages);
  // Marks the introduction as seen, so that no talk opens over the page. The last test leaves this
  // bit alone to get the talk.
  app.clientDataRemoteMgr.setCommonBit(ClientData.GUID_ZJH2_OPEN);
  app.clientDataRemoteMgr.setIntFieldData(ClientData.CLIENTDATA_ZJH_ID, known);
  game.tell(({ player }) => {
    player.SetListedId(level);
    player.SetListedValue(value);
    records.forEach((record, place) => void player.SetListedInfo(place, record));
  });
  // Drops what was sent before the page opens. The array is emptied in place because the tests get
  // this same array back.
  game.sent.length = 0;
  const page = await game.open(ZHENGJIAOHUI2_PAGE);
  pass(500);
  return { ...game, page, view: page.view };
}
const knownLevel = () => app.clientDataRemoteMgr.getIntFieldData(ClientData.CLIENTDATA_ZJH_ID);

test('the way of the value at this level stands in the chart, in the log and beside the value', async () => {
  // The order is the one that readRecord takes apart; the cause lands in field 5, where a wording
  // can pick it up by index.
  const record = (word: number, level: number, value: number, change: number, time: number, cause = '') =>
    [word, level, value, change, time, cause].join('|');
  const { view, tap, root } = await openValue(1, 11_450, 1, [
    record(HIT, 1, 11_700, 1700, 200, '夏<b>天'),
    record(LISTED, 1, 10_000, 0, 100),
    record(3, 1, 11_450, -250, 300, '雨停了'),
    record(HIT, 2, 90_000, 9000, 150, '别处'),
    record(99, 1, 11_450, 0, 50),
  ]);
  // The record with time 300 counts as the latest, although two older ones are stored after it.
  expect([view.view_value.label_add.text, view.view_value.image_bg.skin]).toEqual([
    '-250',
    'ui/tongyong/tu_shizhi2.png',
  ]);
  const log = view.label_log.innerHTML;
  // The cause comes from data, so its tags must appear as text and not as markup. The lines run by
  // time, 200 before 300.
  expect(log).toContain('唱片夏&lt;b&gt;天卖到断货，市值+1700<br/>唱片雨停了堆满了仓库，市值-250');
  // The record of level 2 stays out. The one at time 50 has word 99 and leaves no line, so the log
  // begins with the next in time.
  expect([log.includes('别处'), log.indexOf('铛')]).toEqual([false, 0]);
  const bars = view.box_histogram.children.filter((child) => child instanceof ItemViewBase && child.visible);
  expect(bars).toHaveLength(4);
  await tap('btn_log');
  expect(root.general.getPage(PageId.ZHENGJIAOHUI2_RECORD_PAGE)!.view.list.array).toHaveLength(4);
});

test('a reward is claimed once, and the last one opens the way to the next level', async () => {
  const { condition } = levels()[0];
  const own = rewards(1);
  const { view, tell, tap, sent } = await openValue(1, condition);
  await tap('btn_get');
  await tap('btn_get');
  // The second tap comes before the server has confirmed the first, and must not send the claim
  // again.
  expect(sent).toEqual([['listed_reward', own[0].id]]);
  // Once the flag is set, currentReward moves on to the next reward of the level that is not
  // taken.
  tell(({ player }) => player.SetListedRewardFlag(own[0].id, true));
  await tap('btn_get');
  expect(sent.at(-1)).toEqual(['listed_reward', own[1].id]);
  tell(({ player }) => {
    for (const { id } of own) player.SetListedRewardFlag(id, true);
  });
  expect([view.box_get.visible, view.box_target.visible, view.btn_up.visible]).toEqual([false, false, true]);
  await tap('btn_up');
  expect(sent.at(-1)).toEqual(['listed_up']);
  // One below the condition is enough to take the rise away again, though all rewards stay taken.
  tell(({ player }) => player.SetListedValue(condition - 1));
  expect([view.box_target.visible, view.btn_up.visible, view.view_pre0.visible]).toEqual([
    true,
    false,
    false,
  ]);
  // 29 is a delicate figure: 0.29 * 100 gives 28.999999999999996 in floating point, which would
  // show as 28 if simply cut off.
  tell(({ player }) => player.SetListedValue((29 * condition) / 100));
  expect(view.label_pro.text).toBe('29%');
});

test('the player is told once that the level has changed', async () => {
  const risen = await openValue(3, 100_000, 2);
  await loaded();
  const { general } = risen.root;
  // While the notice is open the old level is still the known one; closing the notice stores the
  // new level.
  expect([general.isOpened(ZHENGJIAOHUI2_UP_PAGE), knownLevel()]).toEqual([true, 2]);
  general.close(ZHENGJIAOHUI2_UP_PAGE);
  await loaded();
  expect(knownLevel()).toBe(3);
  risen.tell(({ player }) => player.SetListedId(2));
  await loaded();
  const notice = general.getPage(ZHENGJIAOHUI2_DOWN_PAGE)!;
  // The notice names both the level left and the one reached: rows 1 and 2 are levels 2 and 3.
  for (const { name } of levels().slice(1, 3)) expect(notice.view.label_desc.innerHTML).toContain(name);
  risen.tell(({ player }) => player.SetListedId(99));
  expect(general.isOpened(ZHENGJIAOHUI2_PAGE)).toBe(false);
});

test('from the second level on the company is ranked, and its place lets it gain more', async () => {
  const { view, sent, tap, tips, root } = await openValue(2, 40_000);
  // Opening the page asks for the ranking by itself, and the place stays hidden until an answer
  // holds the player's company.
  expect([sent, view.box_rank.visible]).toEqual([[['listed_rank', '']], false]);
  const company = (guid: string, val: number) => ({ guid, head: 'head_3', name: '橙子娱乐', val });
  const answer = (ranks: object[], sids: unknown[]) =>
    app.network.disptchHanlder(Protocol.CMSG_LISTED_RANK, { result: JSON.stringify({ ranks, sids }) });
  answer([], []);
  expect(view.box_rank.visible).toBe(false);
  // The player's company is the second entry, hence place 2. The servers come as pairs of id and
  // name, here out of order, and the label runs from the lowest id to the highest.
  answer([company('17', 90_000), company('7', 40_000)], [3, '三服', 1, '一服']);
  // The list holds pairs of limit and percent, so index 3 is the percent of the second pair, the
  // one in which place 2 falls.
  const bonus = levels()[1].personnel_add[3];
  expect([view.label_rank.text, view.label_server.text]).toEqual(['第2名', '1服—3服']);
  expect(view.label_add_rank.innerHTML).toContain(`+${bonus}%`);
  await tap('btn_rank');
  const { view: top } = root.general.getPage(PageId.ZHENGJIAOHUI2_TOP_PAGE)!;
  expect([top.label_rank.text, top.view_empty.visible, tips]).toEqual(['我的排名：2', false, []]);
});

test('the preview tells how far each level is, and the list of rewards names them', async () => {
  const { condition } = levels()[1];
  const { open } = await openValue(2, 1.5 * condition);
  const { list } = (await open(PageId.ZHENGJIAOHUI2_PREVIEW_PAGE)).view;
  const rows = list.cells.slice(0, 3).map((cell) => (cell as ListedLevelRow).view);
  // Level 1 is passed and shows neither box, level 2 is the current one and shows its progress,
  // level 3 only its target.
  expect(rows.map(({ box_target, box_pro }) => [box_target.visible, box_pro.visible])).toEqual([
    [false, false],
    [false, true],
    [true, false],
  ]);
  // Progress is not capped at 100.
  expect(rows[1].label_pro.text).toBe('150%');
  const { view } = await open(PageId.ZHENGJIAOHUI2_REWARD_PAGE);
  // Entries without a level drop out here, which leaves one title for each level, in table order.
  const titles = view.list.array.flatMap((entry) => entry.level ?? []);
  expect(titles).toEqual(levels().map(({ id }) => id));
});

test('the market value introduces itself at the first visit', async () => {
  const game = await openGame({ ...pages, NpcTalkPage });
  game.tell(({ player }) => player.SetListedId(1));
  for (const isFirst of [true, false]) {
    await game.open(ZHENGJIAOHUI2_PAGE);
    await loaded();
    pass(500);
    expect(game.root.general.isOpened(PageId.NPC_TALK_PAGE)).toBe(isFirst);
    // Closes the talk and the page, so that the second round is a fresh visit, at which the talk
    // must stay away.
    game.root.general.closeAll();
  }
});
