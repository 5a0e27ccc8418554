/*
 * Plays through the sales war pages in a running game with prepared state. Each test starts with
 * open(), then taps parts of the view or feeds in server answers, and checks the texts, the
 * requests sent and the tips. The order of steps inside a test matters, since later steps build on
 * the state left by earlier ones.
 */
import { expect, test, vi } from 'vitest';
import { app } from '../../../core/app';
import { Protocol } from '../../../net/protocol/Protocol';
import { TemplateStore } from '../../../templates/TemplateStore';
import { openGame } from '../../../testing/openGame';
import { loaded, pass } from '../../../testing/openUi';
import { PageId } from '../../../ui/registry/PageId';
import { worthOf } from './GroupPveCpkPage';
import { pages } from './pages';

/**
 * reached is how many goals the guild has done, taken how far this member has fetched their
 * rewards, and sold how many sales of the day are used up. A reward waits while taken is below
 * reached, as in open(3, 1).
 */
async function open(reached = 0, taken = 0, sold = 0) {
  const game = await openGame(pages);
  game.tell(({ player, guild, global }) => {
    global.SetJiTuanPveDifficulty(1);
    global.SetJiTuanPveGenre(1);
    player.SetJiTuanGuid('jituanmain.5');
    player.SetJtPveCount(sold);
    guild.SetMemberGuid(0, '7');
    guild.SetMemberPveJinDuReward(0, taken);
    guild.SetPveJinDu(reached);
    guild.SetPveExp(500_000);
  });
  return game;
}

/**
 * Only the goals of difficulty 1, the one that open() sets.
 */
const goals = () => TemplateStore.data.tb_jt_pve.filter(({ hard }) => hard === 1);

test('a chest gives what the guild has reached, and else shows what it holds', async () => {
  const game = await open(3, 1);
  const page = await game.open(PageId.GROUP_PVE_MAIN_PAGE);
  // 万 is ten thousand, so the 500,000 from open() read as 50万. No sale is used yet, which leaves
  // all 5.
  expect([page.view.label_sale.text, page.view.label_count.text]).toEqual(['50万/1100万', '剩余次数：5']);
  await game.tap('view_box');
  // With 1 reward taken, the next one belongs to the second goal, at index 1.
  game.answer('OPRATE_JITUAN_PVE_LV_REWARD', goals()[1].target_reward);
  await loaded();
  expect(game.sent.at(-1)).toEqual(['jituan_pve_reward']);
  const popup = game.root.general.getPage(PageId.GROUP_PVE_REWARD_PAGE);
  expect(popup?.view.label_desc.text).toBe('恭喜您的商会完成了销售战节点目标');
  popup!.close();
  // Now taken equals reached, so nothing is left to fetch and the same tap opens the preview
  // instead.
  game.tell(({ guild }) => guild.SetMemberPveJinDuReward(0, 3));
  await game.tap('view_box');
  const preview = game.root.general.getPage(PageId.GROUP_PVE_REWARD_PAGE);
  expect(preview?.view.label_desc.text).toBe('唱片销售战节点目标奖励预览');
});

test('once all is sold there is an open chest, a full bar, and no sale without a chance left', async () => {
  const { length } = goals();
  const game = await open(length, length, 5);
  const { view } = await game.open(PageId.GROUP_PVE_MAIN_PAGE);
  // Once all goals are done, the last target is added to the sales: 4000万 + 50万 = 4050万. The bar
  // still stays at 1.
  expect([view.pro_sale.value, view.label_sale.text]).toEqual([1, '4050万/4000万']);
  expect(view.view_box.image_box.skin).toBe('ui/baoxiang/tu_bx2_1.png');
  expect([game.sees('btn_sell'), game.sees('image_over'), view.label_count.text]).toEqual([
    false,
    true,
    '剩余次数：0',
  ]);
});

test('first comes what a sale has brought, then what the guild has reached by it', async () => {
  const game = await open();
  await game.open(PageId.GROUP_PVE_MAIN_PAGE);
  // One answer carries both rewards: 90 before and 30 from this sale pass the target of 100.
  game.answer('OPRATE_JITUAN_PVE_LZ_REWARD', {
    ...{ reward: [1, 5], old_exp: 90, target: 100, exp: 30 },
    level_reward: [1, 50],
  });
  await loaded();
  const { general } = game.root;
  const sale = general.getPage(PageId.GROUP_PVE_DONATE_REWARD)!;
  pass(1100);
  // The display stops at the target, 100, and not at 90 + 30 = 120.
  expect([sale.view.label_sale.text, sale.view.pro_sale.value, sale.view.image_over.visible]).toEqual([
    '100/100',
    1,
    true,
  ]);
  // The reward for the goal waits until the popup of the sale is closed.
  expect(general.isOpened(PageId.GROUP_PVE_REWARD_PAGE)).toBe(false);
  sale.close();
  expect(general.isOpened(PageId.GROUP_PVE_REWARD_PAGE)).toBe(true);
});

test('a record is sold once, and only one that the player has seen', async () => {
  const game = await open();
  await game.open(PageId.GROUP_PVE_CPK_PAGE);
  const offer = (...records: number[]) =>
    app.network.disptchHanlder(Protocol.MSG_JITUAN_PVE_RECORD_LIST, {
      data: JSON.stringify(records.map((id) => ({ code_id: id, id, name: `${id}`, sale: 999, state: 2 }))),
    });
  offer(3, 4);
  pass(1000);
  // Entry 1 is the second record on offer, the one with id 4.
  await game.tap('cp_list.1');
  await game.tap('btn_add');
  await game.tap('btn_add');
  // Two taps on the button lead to just one sale of record 4, followed by a new request for the
  // list.
  expect(game.sent).toEqual([
    ['jituan_pve_record_list', ''],
    ['jituan_pve_record', 4],
    ['jituan_pve_record_list', ''],
  ]);
  // An empty offer: the tap now brings a tip and no request.
  offer();
  await game.tap('btn_add');
  expect(game.tips).toEqual(['还没有可销售的唱片~']);
  expect(game.sees('label_chat')).toBe(true);
  // The list is still empty here, so this also shows that the tip about used-up sales comes before
  // the one about missing records.
  game.tell(({ player }) => player.SetJtPveCount(5));
  await game.tap('btn_add');
  expect(game.tips.at(-1)).toBe('今日销售次数已用完~');
});

test('records that fit the theme of the day are worth more, in whole numbers', async () => {
  await open();
  const theme = TemplateStore.getJt_pve_titleTempById(1)!;
  // A fixed bonus of 15 makes the result independent of the table: 999 × 1.15 = 1148.85, cut down
  // to 1148. The record that doesn't fit keeps its 999.
  vi.spyOn(TemplateStore, 'getJt_pve_titleTempById').mockReturnValue({ ...theme, add: 15 });
  const songs = TemplateStore.data.tb_changpian;
  const fitting = songs.find(({ label }) => label[0] === theme.song_id[0])!;
  const other = songs.find(({ label }) => label[0] !== theme.song_id[0])!;
  expect([fitting, other].map(({ id }) => worthOf({ id, sale: 999 }))).toEqual([1148, 999]);
});
