/*
 * Plays the draft windows through against a simulated server. Each test starts from the player
 * that open prepares, changes the server's data with tell, taps parts by name, and compares the
 * requests sent, the tips shown and the texts on the page. The lists of requests and tips keep
 * growing, so a test empties them between steps to see only what the last step brought.
 */
import { expect, test, vi } from 'vitest';
import { itemIds } from '../../../../content/tables/ids';
import { app } from '../../../core/app';
import { Protocol } from '../../../net/protocol/Protocol';
import { PlayerData } from '../../../objects/player/PlayerData';
import type { Server } from '../../../testing/connect';
import { openFeature } from '../../../testing/openFeature';
import { loaded, pass } from '../../../testing/openUi';
import { Told, toldTo } from '../../../testing/Told';
import { pages as popups } from '../../../ui/popups/pages';
import { PageId } from '../../../ui/registry/PageId';
import { pages as battle } from '../pages';
import { pages } from './pages';

/**
 * Pages outside the draft to which the tests lead. Those that extend Told take the place of the
 * real ones, and told gives back what they were opened with.
 */
const others = {
  ...battle,
  OnebuttonealertPage: popups.OnebuttonealertPage,
  ShangyeyanchuBattlePage: class extends Told {},
  SkillAddEffPage: class extends Told {},
  TongyongBuyTimesPage: class extends Told {},
  StarMainPage: class extends Told {},
};

/**
 * The ranks are out of order on purpose of the checks below, the first rival has no body and so
 * gets the plain picture, and the strength has a fraction.
 */
const rivals = [90, 80, 85].map((rank, i) => ({
  own_guid: `robot${rank}`,
  own_name: `公司${rank}`,
  own_sex: 1,
  own_body: i ? 12 : 0,
  own_head: 'head_3',
  rank,
  force: 1000.5,
  star_list: [{ id: 15, stars: 2 }],
}));

/**
 * Slots count from 0 and artists from 1, so artist 15 lies in slot 14.
 */
const sign = ({ stars }: Server, id: number, force: number) => {
  stars.SetStarId(id - 1, id);
  stars.SetStarForce(id - 1, force);
  stars.SetStarStars(id - 1, 1);
  stars.SetStarName(id - 1, '甲');
};

async function open(seen = 0) {
  // Slot 123 holds the rank the player was last told of. With 100 it matches the rank set below
  // and there is no loss to tell; with 80 the notice of a lost place appears.
  const kept = new Map([[123, seen]]);
  const clientDataRemoteMgr = {
    getIntFieldData: (slot: number) => kept.get(slot) ?? 0,
    setIntFieldData: (slot: number, value: number) => void kept.set(slot, value),
  };
  const game = await openFeature(pages, { clientDataRemoteMgr }, others);
  game.tell((server) => {
    sign(server, 15, 900);
    sign(server, 16, 500);
    // Artist 99 is never signed, so every test starts with a stored lineup that names somebody who
    // is not there.
    server.player.SetDraftStarList('[16,99,0,0,0]');
    server.player.SetDraftTutorList('[]');
    server.player.SetDraftRank(100);
    server.player.SetDiamond(100);
  });
  /** The window opens its first tab with the next frame. */
  const offer = (list: unknown = rivals) => {
    pass(50);
    app.network.disptchHanlder(Protocol.MSG_DRAFT_QUERY, { data: JSON.stringify(list) });
  };
  const told = (id: number) => toldTo(game.root.general, id);
  return { ...game, kept, offer, told };
}

test('whoever has challenges or tickets can fight; a second tap does not pay again', async () => {
  const game = await open(100);
  const { tell, tap, tips, sent, offer, told, root } = game;
  const { view } = await game.open(PageId.DRAFT_MAIN_PAGE);
  offer();
  pass(500);
  expect([view.txt_rank.text, view.txt_yc_count.text, view.txt_num.text]).toEqual([
    '我的排名:100',
    '10/10',
    '免费',
  ]);
  sent.length = 0;
  await tap('btn_draft_refresh');
  await tap('btn_draft_refresh');
  // The second tap comes before any answer, so only one request may go out.
  expect(sent.splice(0)).toEqual([['draft_shuaxin']]);
  // Two rivals for three stages: the last stage has to disappear.
  offer(rivals.slice(0, 2));
  expect([tips.splice(0), view.view_player2.visible]).toEqual([['刷新成功'], false]);
  // The bit uses up the free refresh, so a price replaces the word for free, and ten fights use up
  // all ten challenges.
  tell(({ player }) => {
    player.SetPlayerBit(PlayerData.BIT_DRAFT_SHUAXIN, true);
    player.SetDraftFightCount(10);
  });
  expect(view.txt_num.text).toBe('20');
  await tap('view_player0');
  // With neither challenges nor tickets, canChallenge goes on to buyChances, which opens the
  // purchase window with this one argument.
  expect(told(PageId.TONGYONG_BUY_TIMES)).toEqual([5]);
  root.general.close(PageId.TONGYONG_BUY_TIMES);
  tell(({ items }) => {
    items.SetEntry(1000, itemIds.draftTicket);
    // One ticket has to pay for one fight, so this step relies on a ticket price of 1 in the
    // tables.
    items.SetItemCount(1000, 1);
  });
  await tap('view_player0');
  // Tickets have a button of their own, which the guide finds, too.
  const page = root.general.getPage(PageId.DRAFT_FIGHT_PRE_PAGE);
  expect(page?.getGuideTarget('btn_challenge')?.visible).toBe(true);
});

test('five fights need a level, bring each thing once, and ask again for a rival who has moved', async () => {
  const { tap, tips, sent, answer, offer, tell, root, ...game } = await open(100);
  await game.open(PageId.DRAFT_MAIN_PAGE);
  offer();
  await tap('btn_quick');
  expect(tips.splice(0)).toEqual(['达到企业等级30可开启此功能~']);
  tell(({ player }) => player.SetCompanyLv(30));
  sent.length = 0;
  await tap('btn_quick');
  await tap('btn_quick');
  // The target is 85, neither the best rival nor the first one offered. The stored lineup goes out
  // unchanged, 99 included, and the last number is the count of fights.
  const fight = ['draft_fight', 85, 'robot85', '[16,99,0,0,0]', '[]', 5];
  expect(sent).toEqual([fight]);
  // The error has to free the button again: the rivals are asked for anew, and the next tap sends
  // the same fight once more.
  answer('OPRATE_DRAFT_ERROR_OWNGUID');
  await tap('btn_quick');
  expect([sent, tips]).toEqual([[fight, ['draft_query', ''], fight], ['对手信息已经变化']]);
  // The award is a flat list of pairs in which 12 comes twice, with 20 and with 5. Each thing is
  // to appear once, which leaves two things, and the second grid stays hidden.
  answer('OPRATE_DRAFT_SUCCESS_FIVE', { award: [12, 20, 2, 500, 12, 5], result: 1, rank: 85 });
  await loaded();
  const result = root.general.getPage(PageId.DRAFT_FIGHT_RESULT_PAGE)!;
  expect([result.view.label_rank.text, result.view.grid1.visible, result.view.grid2.visible]).toEqual([
    '排名上升至85名',
    true,
    false,
  ]);
});

test('no challenges are sold once the day is over', async () => {
  const { tap, tips, root, ...game } = await open();
  await game.open(PageId.DRAFT_MAIN_PAGE);
  pass(50);
  const clock = vi.spyOn(app.sync, 'serverTimeBys', 'get');
  // A quarter to midnight is 85,500 seconds into the day, past the closing at 84,600. The server
  // clock counts in seconds, hence the division.
  clock.mockReturnValue(new Date().setHours(23, 45) / 1000);
  await tap('btn_count_add');
  clock.mockRestore();
  expect([tips, root.general.isOpened(PageId.TONGYONG_BUY_TIMES)]).toEqual([['今日挑战时间已结束'], false]);
});

test('a lost place is told once, with who has taken it and not who has tried', async () => {
  const { kept, tell, root, ...game } = await open(80);
  const record = { type: 2, old_rank: 80, new_rank: 100 };
  tell(({ player }) => {
    player.SetDraftRecord(0, JSON.stringify({ ...record, time: 9, result: 1, target_name: '乙' }));
    // Only this record, with result 0, is a defeat, so the notice names its rival although the
    // other record is newer. The tag in the name shows that names are escaped before they become
    // HTML.
    player.SetDraftRecord(3, JSON.stringify({ ...record, time: 8, result: 0, target_name: '<b>丙' }));
  });
  await game.open(PageId.DRAFT_MAIN_PAGE);
  pass(50);
  await loaded();
  const text = () => root.general.getPage(PageId.ONEBUTTONEALERT)?.view.lb_content.innerHTML;
  expect(text()).toContain('&lt;b&gt;丙在全民选秀中挑战了你并获得胜利，你的排名下降到第100位');
  root.general.closeAll();
  // The new rank is stored once the notice has been shown, which keeps it from coming again.
  expect(kept.get(123)).toBe(100);
  const page = await game.open(PageId.DRAFT_RECORD_PAGE);
  // The records lie in slots 0 and 3; the empty slots between them give no rows.
  expect(page.view.list.array.map(({ time }: { time: number }) => time)).toEqual([9, 8]);
});

test('the lineup of a fight holds only artists who are there, and one of them twice never', async () => {
  const { tap, tips, sent, told, answer, root, starMgr, ...game } = await open();
  const page = await game.open(PageId.DRAFT_FIGHT_PRE_PAGE, (opened) => opened.setData(rivals[1]));
  const clock = vi.spyOn(app.sync, 'serverTimeBys', 'get');
  // The closing time also holds on the page before the fight: a tip appears and nothing is sent.
  clock.mockReturnValue(new Date().setHours(23, 45) / 1000);
  await tap('btn_challenge');
  clock.mockRestore();
  expect([tips, sent]).toEqual([['今日挑战时间已结束'], []]);
  // Only artist 16 counts here, with 500, because 99 is not there.
  expect(page.view.view_my.label_force.text).toBe('能力:500');
  // No place has been tapped yet, so this choice must change nothing. The same goes for the one
  // after the selection page has closed.
  starMgr.event('event_sel_star_page_confirm', '[15]');
  await tap('view_my1');
  // Artist 16 already stands in the first place. Choosing him for the second moves him there, so
  // the request below reads [0,16,0,0,0].
  starMgr.event('event_sel_star_page_confirm', '[16]');
  root.general.close(PageId.PVE_EDIT_SEL_STAR_PAGE);
  starMgr.event('event_sel_star_page_confirm', '[15]');
  await tap('btn_challenge');
  await tap('btn_challenge');
  expect(sent.splice(0)).toEqual([['draft_fight', 80, 'robot80', '[0,16,0,0,0]', '[]', 1]]);
  const record = { result: 1, award: [], rank: 80 };
  answer('OPRATE_DRAFT_SUCCESS', record);
  // The battle page receives the server's record, and the page before the fight closes itself.
  expect([told(PageId.SHANGYEYANCHU_BATTLE_PAGE), page.isOpened]).toEqual([[record, 1], false]);
});

test('one key takes the strongest, and once in five seconds; a changed rival is asked for again', async () => {
  const { tap, tips, sent, answer, tell, ...game } = await open();
  const page = await game.open(PageId.DRAFT_FIGHT_PRE_PAGE, (opened) => opened.setData(rivals[1]));
  await tap('btn_onekey');
  // Both signed artists are in: 900 + 500.
  expect(page.view.view_my.label_force.text).toBe('能力:1400');
  // The new artist would add 100, but the second tap falls within the five seconds and leaves
  // 1400. After the wait the same key reaches 1500.
  tell((server) => sign(server, 5, 100));
  await tap('btn_onekey');
  expect(page.view.view_my.label_force.text).toBe('能力:1400');
  pass(5000);
  await tap('btn_onekey');
  expect(page.view.view_my.label_force.text).toBe('能力:1500');
  answer('OPRATE_DRAFT_ERROR_OWNGUID');
  expect([sent, tips, page.isOpened]).toEqual([[['draft_query', '']], ['对手信息已经变化'], false]);
});

test('a lineup is stored when the player says so; nobody stands in two places', async () => {
  const { tap, sent, root, starMgr, ...game } = await open();
  const page = await game.open(PageId.YIRENSHANGZHEN_PAGE, (opened) => opened.setData(4, 5));
  // Places count from 0, so view_star_5 is a sixth one, which a lineup of five hides.
  expect([page.view.txt_total.text, page.view.view_star_5.visible]).toEqual(['能力：500', false]);
  await tap('btn_challenge');
  // Number 99 has left the company since then.
  expect(sent.splice(0)).toEqual([['draft_select_team', '[16,0,0,0,0]', '[]']]);
  await game.open(PageId.YIRENSHANGZHEN_PAGE, (opened) => opened.setData(4, 5));
  await tap('btn_onekey');
  await tap('view_star_3');
  // The one key has put 15 first and 16 second. Choosing 15 for the fourth place empties the
  // first, which gives [0,16,0,15,0].
  starMgr.event('event_sel_star_page_confirm', '[15]');
  root.general.close(PageId.PVE_EDIT_SEL_STAR_PAGE);
  // Changes stay on the page until the button is tapped.
  expect(sent).toEqual([]);
  await tap('btn_challenge');
  expect([sent, page.isOpened]).toEqual([[['draft_select_team', '[0,16,0,15,0]', '[]']], false]);
});

test('an avenue needs all of its places filled', async () => {
  const { tap, tips, sent, ...game } = await open();
  // Three places, but only two artists are signed, so one stays empty and the lineup is refused.
  await game.open(PageId.YIRENSHANGZHEN_PAGE, (opened) => opened.setData(2, 3, 0));
  await tap('btn_onekey');
  await tap('btn_challenge');
  expect([tips, sent]).toEqual([['需要上阵3个艺人'], []]);
});

test('the lineup for the world counts as saved once the server has it', async () => {
  const { tap, tips, tell, ...game } = await open();
  const save = async () => {
    await game.open(PageId.YIRENSHANGZHEN_PAGE, (opened) => opened.setData(1, 8));
    await tap('btn_onekey');
    await tap('btn_challenge');
    return tips.splice(0);
  };
  // Eight places, filled with the strongest first; 0 marks an empty one.
  const stored = '[15,16,0,0,0,0,0,0]';
  // Sending alone brings no tip. It comes when the player's data hold the new lineup.
  expect(await save()).toEqual([]);
  tell(({ player }) => player.SetWorldDraftTeamInfo(stored));
  expect(tips.splice(0)).toEqual(['保存成功！~']);
  // The server already has this very lineup, so no change would follow to wait for, and the tip
  // comes at once.
  expect(await save()).toEqual(['保存成功！~']);
});

// The cases stand on both sides of the limit: no place at all, the last place that is shown as a
// number, and the first beyond it.
test.each([
  [0, '未上榜'],
  [100, '100'],
  [101, '100+'],
])('the place %i among the best hundred reads %s', async (my_rank, text) => {
  const { tap, sent, ...game } = await open(100);
  const { view } = await game.open(PageId.DRAFT_MAIN_PAGE);
  await tap('排行');
  expect(sent.at(-1)).toEqual(['get_rank_info', 4, 1, 100]);
  const rank = [{ guid: 'robot1', rank: 1, name: '乙', force: 12_000, body: 12, sex: 1 }];
  const data = JSON.stringify({ rank, my_rank });
  // An answer for another kind of ranking must not fill this panel, so the list stays hidden until
  // type 4 arrives.
  app.network.disptchHanlder(Protocol.SMSG_GET_RANK_INFO_RESULT, { typ: 10, data });
  expect(view.list_rank.visible).toBe(false);
  app.network.disptchHanlder(Protocol.SMSG_GET_RANK_INFO_RESULT, { typ: 4, data });
  expect([view.txt_zj_top.text, view.label_top_name.text]).toEqual([text, '乙']);
});

test('the shop of the draft redraws for diamonds, once, and shows what was bought', async () => {
  const { tap, sent, tell, answer, root, ...game } = await open(100);
  const { view } = await game.open(PageId.DRAFT_MAIN_PAGE, (page) => page.setData(2));
  pass(50);
  const goods = (id: number) => JSON.stringify([{ id, count: 2, price_type: 12, price: 40, state: 0 }]);
  tell(({ player }) => {
    player.SetDraftShop(goods(100));
    // Exactly the price of the one thing on sale.
    player.SetCurrencyDraft(40);
  });
  expect([view.list_shop.array.length, view.txt_cost.text, view.box_dj.visible]).toEqual([1, '30', false]);
  pass(1000);
  sent.length = 0;
  await tap('btn_refresh');
  await tap('btn_refresh');
  // The first number tells the two requests apart: 0 draws new goods, 1 buys. Two quick taps may
  // pay for one redraw only.
  expect(sent.splice(0)).toEqual([['draft_shop', 0, 0]]);
  tell(({ player }) => player.SetDraftShop(goods(101)));
  pass(1000);
  await tap('list_shop.0.view0.btn_buy');
  expect(sent).toEqual([['draft_shop', 1, 0]]);
});

test('the gift for many challenges closes its window when it is taken', async () => {
  const { tap, tips, sent, tell, ...game } = await open();
  // Number 2 is the gift for draft challenges.
  const openGift = () => game.open(PageId.SMALL_GAME_TIMES_REWARD, (page) => page.setData(2));
  const early = await openGift();
  await tap('btn_get');
  expect(tips).toEqual(['完成次数不足']);
  early.close();
  pass(1000);
  // The page reads the progress when it opens, so the test closes it before and opens it again
  // after.
  tell(({ player }) => player.SetDailyDraftFightCount(5));
  const page = await openGift();
  await tap('btn_get');
  expect(sent).toEqual([['gwzb_times_reward', 2]]);
  // The request alone leaves the window open; this bit is what closes it.
  tell(({ player }) => player.SetPlayerBit(PlayerData.BIT_QMXX_TIMES_REWARD, true));
  expect(page.isOpened).toBe(false);
});

test('the entrance leads to the draft, and says what a closed contest waits for', async () => {
  const { tap, closed, root, ...game } = await open();
  await game.open(PageId.PVP_ENTER_PAGE);
  pass(1000);
  // With 11 closed, the row's check for an unlocked system fails and the tap opens nothing. The
  // same tap works once the set is empty.
  closed.add(11);
  await tap('list.0.btn_go');
  expect(root.general.isOpened(PageId.DRAFT_MAIN_PAGE)).toBe(false);
  closed.clear();
  await tap('list.0.btn_go');
  expect(root.general.isOpened(PageId.DRAFT_MAIN_PAGE)).toBe(true);
});
