/*
 * Plays the ranking rush in a real game window, with server answers and player changes fed in by
 * hand. openRush sets the opening time of the server so that today becomes the wanted day, opens
 * the page and returns helpers to read its tabs and to fake a ranking answer. The tests then
 * follow the calendar, the ranking list, the reward of the day, the shop and the page of rewards.
 */
import { expect, test, vi } from 'vitest';
import { app } from '../../../core/app';
import { DAY, HOUR } from '../../../core/time';
import { Protocol } from '../../../net/protocol/Protocol';
import { Sync } from '../../../net/Sync';
import { openGame } from '../../../testing/openGame';
import { loaded, pass } from '../../../testing/openUi';
import { PageId } from '../../../ui/registry/PageId';
import { pages } from '../pages';
import type { MassRankRow } from './MassRankRow';
import type { MassRankShopRow } from './MassRankShopRow';
import type { MassRankTabButton } from './MassRankTabButton';
import type { RankRewardBandRow } from './RankRewardBandRow';

const [SONGS, SALES, ARTISTS] = [10_011, 10_003, 10_020];

/** The ranking rush on a day of the server. */
async function openRush(day: number) {
  const game = await openGame(pages);
  const midnight = Sync.getDayZeroTime(app.sync.serverTimeBys);
  // Day 1 puts the opening just after today's midnight, and day 3 moves it two whole days back.
  // The server day is counted from this time, so it must be set before the page opens.
  app.globalMgr.globalConfigObj.SetOpenTime(midnight - (day - 1) * DAY + 60);
  const page = await game.open(PageId.MASSES_RANK_PAGE);
  pass(20);
  return {
    ...game,
    page,
    // Yesterday's ranking is told by a minus sign, so [ARTISTS, 2, -SALES] reads as today's
    // ranking, the shop and the ended ranking.
    tabs: () => page.view.list_btn.array.map(({ type, last }) => (last ? -type : type)),
    rank: (typ: number, data: object) =>
      app.network.disptchHanlder(Protocol.SMSG_GET_RANK_INFO_RESULT, { typ, data: JSON.stringify(data) }),
  };
}

// The shop and the current ranking stop after day 7, so day 8 keeps only the ended one. On day 9
// nothing is left, and the page closes itself with a tip.
test('each day has its ranking and the shop, and the ranking of the day before', async () => {
  for (const [day, tabs] of [
    [1, [SONGS, 2]],
    [3, [ARTISTS, 2, -SALES]],
    [8, [-10_023]],
  ] as const)
    expect((await openRush(day)).tabs()).toEqual(tabs);
  const game = await openRush(9);
  expect([game.tips, game.root.general.isOpened(PageId.MASSES_RANK_PAGE)]).toEqual([['活动已结束'], false]);
});

test('a ranking shows who is first, and how the player stands; other answers are not for it', async () => {
  const game = await openRush(1);
  const { view } = game.page;
  expect(game.sent.at(-1)).toEqual(['get_rank_info', SONGS, 1, 50]);
  game.tell(({ player }) => player.SetTotalMusicNum(4));
  const rank = [
    { name: 'a_1,Anna', val: 12, body: 1 },
    { name: 'b_1,Ben', val: 9, body: 2 },
  ];
  // An answer for another ranking type must leave the placeholder of the first place untouched.
  game.rank(SALES, { rank: rank.slice(1) });
  expect(view.txt_first_name.text).toBe('虚位以待');
  game.rank(SONGS, { rank, my_rank: 60, end_time: app.sync.serverTimeBys + HOUR });
  expect([
    view.txt_first_name.text,
    view.txt_first_val.text,
    view.txt_my_rank.text,
    view.txt_my_val.text,
  ]).toEqual(['Anna', '拥有曲目:12', '我的排名：60', '拥有曲目：4']);
  // The first place stands above the list, so the rows begin with the second: Ben, an empty third
  // place, then the band 4-10.
  expect(
    (view.list_rank.cells as MassRankRow[])
      .slice(0, 3)
      .map(({ view: row }) => row.txt_name.text || row.txt_rank.text),
  ).toEqual(['Ben', '虚位以待', '4-10']);
  // The last digit is left open because the clock may move between the answer and this check.
  expect(view.txt_time.text).toMatch(/^活动倒计时:01:00:0\d/);
});

test('the reward of the day waits for its goal', async () => {
  const game = await openRush(1);
  const { view } = game.page;
  const dot = () => view.list_btn.cells[0] as MassRankTabButton;
  expect([view.txt_con.text, view.btn_get.disabled, app.activityMgr.getMassRankRedPoint()]).toEqual([
    '需拥有曲目5',
    true,
    false,
  ]);
  game.tell(({ player }) => {
    player.SetTotalMusicNum(5);
    player.SetTodayRecharge(1);
  });
  expect([view.btn_get.disabled, dot().view.img_point.visible]).toEqual([false, true]);
  // The request carries the number of the ranking, not its type: 10011 - 10000 = 11.
  await game.tap('btn_get');
  expect(game.sent.at(-1)).toEqual(['chongbang_opt', 2, 11]);
  game.tell(({ player }) => player.SetChongBangRank(11, true));
  expect([view.btn_get.visible, view.image_got.visible, dot().view.img_point.visible]).toEqual([
    false,
    true,
    false,
  ]);
});

test('the shop sells as often as it says, and is also found by the link', async () => {
  const game = await openRush(1);
  await game.tap('特惠商店');
  await loaded();
  pass(1500);
  game.tell(({ player }) => {
    player.SetDiamond(1000);
    player.SetChongBangShop(0, 5);
  });
  const [first, second] = game.page.view.list_gm.cells as MassRankShopRow[];
  expect([first.view.img_lost.visible, second.view.txt_limit.text]).toEqual([true, '限购：0/5']);
  // The second tap comes while the first purchase is still unanswered, and must not send another
  // request.
  for (let i = 0; i < 2; i++) await game.tap('list_gm.1.btn_buy');
  expect(game.sent.filter(([name]) => name === 'chongbang_opt')).toEqual([['chongbang_opt', 1, 2]]);
  const lead = vi.spyOn(game.root, 'gotoRechage').mockReturnValue();
  game.tell(({ player }) => player.SetDiamond(1));
  await game.tap('list_gm.1.btn_buy');
  expect(lead).toHaveBeenCalled();
});

test('the list of rewards lights the places that hold the player', async () => {
  const game = await openGame(pages);
  const { view } = await game.open(PageId.MASS_RANK_REWARD_PAGE, (page) => page.setData(SONGS, 0, 7));
  const lit = (view.list_reward.cells as RankRewardBandRow[]).map(({ view: row }) => row.img_liang.visible);
  // Equal first and last positions prove that a single band is lit. Place 7 lies in 4-10, which
  // follows the single places 1, 2 and 3 and so has index 3.
  expect([lit.indexOf(true), lit.lastIndexOf(true), view.txt_time.visible]).toEqual([3, 3, false]);
});
