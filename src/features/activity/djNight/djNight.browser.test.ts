/*
 * Checks the DJ night in an opened game by tapping its controls, feeding it server answers and
 * moving time forward. openNight makes the event run, lets a test change the player, and opens the
 * page at a tab. The tests then compare what is visible with what was sent, for the booth, the
 * shop and the packs in turn.
 */
import { expect, test, vi } from 'vitest';
import { app } from '../../../core/app';
import { SoundMgr } from '../../../core/assets/SoundMgr';
import { HOUR } from '../../../core/time';
import { EventType } from '../../../objects/global/timedEvents';
import type { PlayerData } from '../../../objects/player/PlayerData';
import { openGame } from '../../../testing/openGame';
import { loaded, pass } from '../../../testing/openUi';
import { ItemGetTujingPage } from '../../../ui/popups/sources/ItemGetTujingPage';
import { PageId } from '../../../ui/registry/PageId';
import { UIColor } from '../../../ui/registry/UIColor';
import { pages } from '../pages';
import { ActivityDjzyMainPage } from './ActivityDjzyMainPage';
import type { DjNightShopItem } from './DjNightShopItem';

const SLOT = 7;
/**
 * Also the item ids of decks and points, as the prize list below uses them.
 */
const [DECK, POINTS] = [35, 36];

async function openNight(change: (player: PlayerData) => void = () => {}, tab?: number) {
  const game = await openGame({ ...pages, ItemGetTujingPage });
  const now = app.sync.serverTimeBys;
  game.tell(({ player }) => {
    // Set before `change` runs, so that a test can override the period or the times.
    player.SetActiveQiShu(EventType.DJZY, 1);
    player.SetBackStageStartTime(SLOT, now - 60);
    player.SetBackStageEndTime(SLOT, now + HOUR);
    change(player);
  });
  // Makes the manager take in the new times; the page looks the event up on opening and closes
  // itself if there is none.
  app.activityMgr.updateYYSDData();
  const page = await game.open(PageId.ACTIVITY_DJZY_MAIN_PAGE, (one) => one.setData(tab));
  // The tab opens with the next frame.
  pass(20);
  return { ...game, page, booth: page.view?.view_dj };
}

test('ten plays take ten decks; whoever has too few is told where to get them', async () => {
  // Nine decks are enough for one play but not for ten, so the price turns from white to red when
  // the box is ticked.
  const game = await openNight((player) => player.SetActiveDjzy35(9));
  const { lab_cost } = game.booth;
  expect([lab_cost.text, lab_cost.color]).toEqual(['1', UIColor.COLOR_WHITE]);
  await game.tap('box_checkBox');
  expect([lab_cost.text, lab_cost.color]).toEqual(['10', UIColor.COLOR_COST_RED]);
  await game.tap('box_start');
  expect([game.tips, game.sees('需要：10')]).toEqual([['需要10个打碟机'], true]);
  expect(game.sent.some(([name]) => name === 'acs_djzy')).toBe(false);
});

test('a play is asked for once, and its prizes come after the show', async () => {
  const game = await openNight((player) => player.SetActiveDjzy35(5));
  // The replaced function opens no window over the booth and never calls back, so the quiet sounds
  // do not resume here.
  const reward = vi.spyOn(game.root.topUnder, 'showReward').mockReturnValue();
  const plays = () => game.sent.filter(([name]) => name === 'acs_djzy').length;
  // The second tap falls into the wait for the first answer and is turned back.
  for (let i = 0; i < 2; i++) await game.tap('box_start');
  expect(plays()).toBe(1);
  game.answer('OPRATE_HUODONG_DJ_SUCCESS', [1, 5, POINTS, 10]);
  // 4900 ms is just short of the end of the show at 5000 ms, and the 200 ms after it lead past
  // that.
  pass(4900);
  expect([game.sees('box_start'), reward.mock.calls.length]).toEqual([false, 0]);
  pass(200);
  expect([game.sees('box_start'), reward.mock.calls[0][0]]).toEqual([true, [1, 5, POINTS, 10]]);
  // A refusal frees the booth too.
  await game.tap('box_start');
  // Success without a prize list starts no show, but ends the wait; hence the third request below.
  game.answer('OPRATE_HUODONG_DJ_SUCCESS');
  await game.tap('box_start');
  expect(plays()).toBe(3);
});

test('whoever leaves in the middle of the show has the prizes at once, and the music of the game', async () => {
  const game = await openNight((player) => player.SetActiveDjzy35(5));
  const reward = vi.spyOn(game.root.topUnder, 'showReward').mockReturnValue();
  const music = vi.spyOn(app.soundMgr, 'playMusic');
  await game.tap('box_start');
  game.answer('OPRATE_HUODONG_DJ_SUCCESS', [1, 5]);
  // One second in, the bars are away and the music has not begun yet.
  pass(1000);
  game.page.selectTabOut(ActivityDjzyMainPage.TAB_SHOP);
  await loaded();
  expect([reward.mock.calls[0][0], music.mock.calls[0][0]]).toEqual([[1, 5], SoundMgr.MUSIC_BACKGROUND]);
  // Goes past the moment when the show would have ended, to prove that the prizes are not handed
  // out again.
  pass(6000);
  expect(reward).toHaveBeenCalledTimes(1);
  // The lower bar must be back in its place, although the show never reached its own end.
  expect(game.page.view.box_bottom.y).toBeCloseTo(1150 + app.bottom_offsetY, 0);
});

test('the shop counts what was bought by the place in the period', async () => {
  const game = await openNight((player) => {
    player.SetActiveDjzy36(100);
    // Counter 1 belongs to the second place, whose limit of 4 is thereby used up.
    player.SetActiveDjzyShopByte(1, 4);
  }, ActivityDjzyMainPage.TAB_SHOP);
  pass(2000);
  const { list } = game.page.view.view_shop;
  const [dear, gone, , cheap] = (list.cells as DjNightShopItem[]).map(({ view }) => view);
  expect([dear.label_limit.text, gone.label_limit.text, gone.image_empty.visible]).toEqual([
    '3/3',
    '0/4',
    true,
  ]);
  // 100 points are too few for the first thing and enough for the fourth.
  expect([dear.label_cost.color, cheap.label_cost.color]).toEqual([UIColor.COLOR_RED, '#934c1c']);
  game.sent.length = 0;
  // Both taps carry the same key, since the counter doesn't move in between, so one request goes
  // out. Row 3 of the list is place 4.
  for (let i = 0; i < 2; i++) await game.tap('list.3.btn_buy');
  expect(game.sent).toEqual([['acs_djzy_shop', 4]]);
  await game.tap('list.0.btn_buy');
  expect(game.sees(`需要：${dear.label_cost.text}`)).toBe(true);
  // Outside the booth tab the counter of the window shows points, not decks.
  expect(game.page.view.label_jf.text).toBe('100');
});

test('packs for diamonds come first, sold-out ones last', async () => {
  const game = await openNight((player) => {
    player.SetDiamond(200);
    // Uses up the pack at the second place.
    player.SetActiveDjzyLiBaoByte(1, 3);
    player.SetActiveDjzy35(DECK);
  }, ActivityDjzyMainPage.TAB_GIFT);
  pass(1000);
  const { list } = game.page.view.view_lb;
  // Pack 2 lacks the 100,000,000 that `worth` adds for packs still left. That outweighs type and
  // price, which add about 10,100,000 at most for types from 0 up, so it falls to the end.
  expect(list.array.map(({ sort_id }) => sort_id)).toEqual([1, 3, 4, 5, 2]);
  await game.tap('list.0.btn_buy');
  expect(game.sent.at(-1)).toEqual(['acs_djzy_libao', 1]);
});
