/*
 * Plays through the wish window in a running game: costs, draws, results, the change of artist,
 * the preview and the packs. Most tests open it through openWishes, then tap controls and compare
 * the texts, the tips and the messages sent. What the server would do is played by `tell` and
 * `answer`.
 */
import { expect, test, vi } from 'vitest';
import { app } from '../../../core/app';
import { HOUR } from '../../../core/time';
import { EventType } from '../../../objects/global/timedEvents';
import type { PlayerData } from '../../../objects/player/PlayerData';
import { openGame } from '../../../testing/openGame';
import { loaded, pass } from '../../../testing/openUi';
import { PageId } from '../../../ui/registry/PageId';
import { UIColor } from '../../../ui/registry/UIColor';
import { pages as recruitmentPages } from '../../recruitment/pages';
import { pages } from '../pages';
import { ActivityXyzmMainPage } from './ActivityXyzmMainPage';

/**
 * The index under which openWishes sets the start and end of the event.
 */
const SLOT = 8;
const PERIOD = 1;
/** The artists of the period, as they stand in the table. */
const [FEATURED, SECOND, THIRD] = [24, 20, 21];

/** The event runs, and the player wishes for somebody. */
async function openWishes(change: (player: PlayerData) => void = () => {}, tab?: number) {
  const game = await openGame({ ...recruitmentPages, ...pages });
  const now = app.sync.serverTimeBys;
  game.tell(({ player }) => {
    player.SetActiveQiShu(EventType.XYZM, PERIOD);
    player.SetBackStageStartTime(SLOT, now - 60);
    player.SetBackStageEndTime(SLOT, now + HOUR);
    player.SetZDZMStarId(FEATURED);
    // Runs after the defaults, so a test can override them, as the one with an end a second away
    // does.
    change(player);
  });
  // Has to come between the new times and the opening, because the window closes at once when it
  // finds no event.
  app.activityMgr.updateYYSDData();
  const page = await game.open(PageId.ACTIVITY_XYZM_MAIN_PAGE, (one) => one.setData(tab));
  // The tab opens with the next frame.
  pass(16);
  return { ...game, page, draws: page.view?.view_xyzm };
}

test('without the event the window says so and closes', async () => {
  const game = await openGame(pages);
  await game.open(PageId.ACTIVITY_XYZM_MAIN_PAGE);
  expect([game.tips, game.sees('box_tab')]).toEqual([['活动未开启~'], false]);
});

test('a draw shows what it costs, and asks once for it however often it is tapped', async () => {
  // One diamond short of the 2000 that ten draws cost, which is why that price turns red.
  const game = await openWishes((player) => player.SetDiamond(1999));
  const { txt_order_one, txt_order_ten, label_limit, clip_count } = game.draws!;
  expect([txt_order_one.text, txt_order_ten.text, label_limit.text, clip_count.value]).toEqual([
    '本次免费',
    '2000',
    '今日钻石招募次数：20',
    '80',
  ]);
  expect(txt_order_ten.color).toBe(UIColor.COLOR_COST_RED);
  // Drops the messages sent while opening, so that only those of the taps are compared.
  game.sent.length = 0;
  for (let i = 0; i < 2; i++) await game.tap('box_order_one');
  // No answer arrives between the taps, so the second one finds the first draw still waiting.
  expect(game.sent).toEqual([['zhiding_zhaomu', 1, 0]]);
  game.tell(({ player }) => {
    player.SetZdzmFreeCount(1);
    // With 11 of 20 diamond draws used 9 are left: a single draw still costs diamonds, while ten
    // are counted in tickets.
    player.SetZdzmZsCount(11);
    player.SetZDZMReCount(80);
  });
  // Ten more would be more than the day allows.
  expect([txt_order_one.text, txt_order_ten.text, clip_count.value]).toEqual(['200', '0/10', '1']);
});

test('a draw is shown once, also to whoever has gone on to the recruitment', async () => {
  const game = await openWishes();
  const { general } = game.root;
  // Closes the result page as often as it comes up and counts the times. A result handled twice
  // would bring it up again after the first closing.
  const shown = async () => {
    game.answer('OPRATE_STAR_ZHAOMU_SUCCESS', { type: 100, award: [2, 500] });
    await loaded();
    let times = 0;
    for (; general.isOpened(PageId.SELECT_CARD_ONE_RESULT); times++) {
      general.close(PageId.SELECT_CARD_ONE_RESULT);
      await loaded();
    }
    return times;
  };
  const here = await shown();
  // Now the recruitment page is open as well, and the result must still be shown once.
  await game.open(PageId.SELECT_CARD);
  expect([here, await shown()]).toEqual([1, 1]);
});

test('nothing is drawn once the period is over: the next one brings somebody else', async () => {
  const game = await openWishes((player) => player.SetBackStageEndTime(SLOT, app.sync.serverTimeBys + 1));
  // Steps past the end, which lies one second after the opening.
  pass(1500);
  game.sent.length = 0;
  await game.tap('box_order_one');
  expect([game.tips, game.sent]).toEqual([['活动已结束'], []]);
});

test('too few diamonds lead to the packs', async () => {
  const game = await openWishes((player) => player.SetDiamond(1999));
  // The question is caught instead of shown, so the test can call its second argument, the
  // player's consent, by hand.
  const ask = vi.spyOn(game.root, 'alert').mockReturnValue(undefined as never);
  await game.tap('box_order_ten');
  const [[, agree]] = ask.mock.calls;
  (agree as () => void)();
  expect(game.page.selectIdx).toBe(ActivityXyzmMainPage.TAB_XYLB);
  expect(game.sent.some(([name]) => name === 'zhiding_zhaomu')).toBe(false);
});

test('another artist is wished for only once he is chosen', async () => {
  const game = await openWishes();
  const { view } = await game.open(PageId.ACTIVITY_XYZM_STAR_PAGE);
  // The featured artist stands first in the table but is missing here, as he is the one wished for
  // already.
  expect(view.list.array.slice(0, 2).map(({ id }) => id)).toEqual([SECOND, THIRD]);
  await game.tap('btn_use');
  expect(game.tips).toEqual(['还没有指定艺人哦~']);
  // Both are tapped in turn, and only the later choice keeps the mark.
  for (const place of [0, 1]) await game.tap(`list.${place}.txt_name`);
  expect(view.list.array.map(({ select }) => select)).toEqual([false, true, false]);
  await game.tap('btn_use');
  expect(game.sent.at(-1)).toEqual(['zhiding_zhaomu', 0, THIRD]);
});

test('the preview tells the chances for whoever is wished for', async () => {
  const game = await openWishes();
  const rates = async () => {
    const { view } = await game.open(PageId.ACTIVITY_XYZM_REWARD_PAGE);
    const [first] = view.list.array;
    // The page works out its list on opening, so it must be closed for the next call to see the
    // new wish.
    game.root.general.close(PageId.ACTIVITY_XYZM_REWARD_PAGE);
    return first;
  };
  // The same prize row turns into the contract of whoever is wished for, and its chance goes by
  // that artist's quality: 10 in a thousand here, 20 for the second.
  expect(await rates()).toEqual({ reward: [1000 + FEATURED, 1], rate: '1.00' });
  game.tell(({ player }) => player.SetZDZMStarId(SECOND));
  expect(await rates()).toEqual({ reward: [1000 + SECOND, 1], rate: '2.00' });
});

test('presents come first, sold-out packs last; each is asked for by its place in the period', async () => {
  // Places count from 0, so place 1 is the pack with sort_id 2, which three purchases use up.
  const game = await openWishes((player) => player.SetActiveZdzmCount(1, 3), ActivityXyzmMainPage.TAB_XYLB);
  const { list } = game.page.view.view_xylb;
  expect(list.array.map(({ sort_id }) => sort_id)).toEqual([1, 3, 4, 5, 2]);
  await game.tap('领 取');
  expect(game.sent.at(-1)).toEqual(['acs_zdzm', 1]);
  // The present is used up too and drops behind the packs that can still be bought.
  game.tell(({ player }) => player.SetActiveZdzmCount(0, 1));
  expect(list.array.map(({ sort_id }) => sort_id)).toEqual([3, 4, 5, 1, 2]);
});
