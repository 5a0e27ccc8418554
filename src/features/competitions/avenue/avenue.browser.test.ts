/*
 * Plays the avenue pages in a browser against a pretended server: the map, the start of a fight,
 * the fight with what follows it, and the change of day. open prepares a game with three artists,
 * a line-up and a district. Each test then changes the player's state with tell, sends results
 * with answer, and reads the calls in sent and the messages in tips. Time passes by pass alone
 * where a test needs it, so the order of these steps is part of what is tested.
 */
import { expect, test } from 'vitest';
import { EngineEvent, host } from '../../../engine';
import type { Server } from '../../../testing/connect';
import { openFeature } from '../../../testing/openFeature';
import { loaded, pass } from '../../../testing/openUi';
import { Told, toldTo } from '../../../testing/Told';
import { PageId } from '../../../ui/registry/PageId';
import { pages as lineups } from '../draft/pages';
import { State } from './centre/bands';
import type { AvenueStarFightPage } from './fight/AvenueStarFightPage';
import { pages } from './pages';

/**
 * The line-up editor is the real page, as one test looks into it. The other two just record what
 * they were told.
 */
const others = {
  YirenshangzhenPage: lineups.YirenshangzhenPage,
  CommonItemPage: class extends Told {},
  NewsAvenuePage: class extends Told {},
};

/**
 * An artist sits in the slot before its id, so 15 goes to slot 14. The same number serves as force
 * and as the first attribute.
 */
const sign = ({ stars }: Server, id: number, voice: number) => {
  stars.SetStarId(id - 1, id);
  stars.SetStarForce(id - 1, voice);
  stars.SetStarName(id - 1, '甲');
  stars.SetStarAttr(id - 1, 0, voice);
};

async function open(stage = 1, lineup = '[15,16,17]') {
  // Stands in for the stored client marks, so that a ticked box can be read back.
  const marks = new Set<number>();
  const game = await openFeature(
    pages,
    {
      clientDataRemoteMgr: {
        getCommonBit: (mark: number) => marks.has(mark),
        setCommonBit: (mark: number, isSet: boolean) => void marks[isSet ? 'add' : 'delete'](mark),
        getNewPolicyState: () => true,
        getIntFieldData: () => Number.POSITIVE_INFINITY,
      },
    },
    others,
  );
  game.tell((server) => {
    for (const id of [15, 16, 17]) sign(server, id, 400);
    server.player.SetAosId(stage);
    server.player.SetAosStarList(lineup);
    // District 3 is too low for the second chapter and for the quick fight; the tests below build
    // on both.
    server.player.SetJieQu(3);
  });
  const told = (id: number) => toldTo(game.root.general, id);
  return { ...game, told };
}

test('the map shows half a chapter, and lets only into the current stage', async () => {
  // Stage 17 is 2-7, the second tile of the half that ends with 2-10.
  const game = await open(17);
  const { tips, tap, root, tell, answer } = game;
  const { view } = await game.open(PageId.AVENUE_XG101_PAGE);
  const tile = (i: number) => view[`view_round_${i}`];
  expect(game.sent).toEqual([['goto_aos']]);
  expect([view.txt_title.text, view.txt_box.text, tile(1).image_sel.visible]).toEqual([
    '第2关',
    '2-10通关宝箱',
    true,
  ]);
  // The district of the second chapter is further up.
  expect(tile(1).txt_lock.text).toMatch(/^[^通]+解锁$/);
  await tap('view_round_1');
  // splice empties the list as it reads it, so a later check sees just the new messages.
  expect(tips.splice(0)).toEqual([expect.stringMatching(/^达到.+后解锁$/)]);
  tell(({ player }) => player.SetJieQu(9));
  // With the district raised, one step forward makes tile 1 done and tile 2 current. Tile 4 is
  // 2-10 and now names 2-9 as its condition, no longer a district.
  tell(({ player }) => player.SetAosId(18));
  expect([tile(1).image_done.visible, tile(2).box_lock.visible, tile(4).txt_lock.text]).toEqual([
    true,
    false,
    '通关2-9后解锁',
  ]);
  // A stage that is done cannot be entered again.
  await tap('view_round_1');
  expect(root.general.isOpened(PageId.AVENUE_STAR_DETAIL_PAGE)).toBe(false);
  await tap('view_round_2');
  expect(root.general.isOpened(PageId.AVENUE_STAR_DETAIL_PAGE)).toBe(true);
  // A time without an award must not open the page.
  answer('OPRATE_AOS_AOS_SHOUYI', { time: 60, award: 0 });
  expect(root.general.isOpened(PageId.AVENUE_BENIFIT)).toBe(false);
  answer('OPRATE_AOS_AOS_SHOUYI', { time: 7200, award: 20 });
  expect(root.general.isOpened(PageId.AVENUE_BENIFIT)).toBe(true);
});

test('a fight begins once, and only with a line-up that is complete and able', async () => {
  // The 0 leaves the second place empty, so the first tap leads to the editor and sends nothing.
  const game = await open(1, '[15,0,17]');
  const { tips, tap, root, tell, sent, answer } = game;
  await game.open(PageId.AVENUE_STAR_DETAIL_PAGE);
  await tap('btn_sure');
  expect(root.general.isOpened(PageId.YIRENSHANGZHEN_PAGE)).toBe(true);
  const editor = root.general.getPage(PageId.YIRENSHANGZHEN_PAGE)!;
  pass(300);
  // Nobody stands in the second place.
  expect([editor.view.view_star_0.box_info.visible, editor.view.view_star_1.box_info.visible]).toEqual([
    true,
    false,
  ]);
  editor.close();
  // Now the line-up is complete, but 10 for each artist is too little for the stage.
  tell((server) => {
    for (const id of [15, 16, 17]) sign(server, id, 10);
    server.player.SetAosStarList('[15,16,17]');
  });
  await tap('btn_sure');
  expect(tips.splice(0)).toEqual(['需阵容对应属性能力达到要求才可发起挑战~']);
  tell((server) => {
    for (const id of [15, 16, 17]) sign(server, id, 400);
    server.player.SetAosStarList('[16,15,17]');
  });
  // The tick is refused in district 3, so the taps that follow ask for a played fight.
  await tap('btn_check');
  expect(tips.splice(0)).toEqual([expect.stringMatching(/^达到.+后开启$/)]);
  await tap('btn_sure');
  // The second tap comes before any answer and must not send a second call.
  await tap('btn_sure');
  expect(sent).toEqual([['aos_challenge']]);
  answer('OPRATE_AOS_AOS_CHALLENGE');
  expect(
    [PageId.AVENUE_STAR_DETAIL_PAGE, PageId.AVENUE_STAR_FIGHT_PAGE].map((id) => root.general.isOpened(id)),
  ).toEqual([false, true]);
});

test('a finger on a tile counts at once; the fight waits while the player looks away, and is told once', async () => {
  const game = await open();
  const { sent, tap, answer, root, told, tell } = game;
  const page = (await game.open(PageId.AVENUE_STAR_FIGHT_PAGE)) as AvenueStarFightPage;
  const { view } = page;
  const places = () => [0, 1, 2, 3, 4, 5, 6, 7].map((i) => view[`view_item_${i}`].x);
  const before = places();
  // The fight has not begun yet, so the tile must stay where it is.
  await tap('view_item_3');
  expect(places()).toEqual(before);

  pass(3200);
  // The state has to change before the event, because the event itself does not say which way it
  // went.
  host.pretend({ background: true });
  host.event(EngineEvent.VISIBILITY_CHANGE);
  const share = view.txt_pro_my.text;
  // A whole minute in the background must neither move the share nor end the fight.
  pass(60_000);
  expect([view.txt_pro_my.text, sent]).toEqual([share, []]);
  host.pretend({ background: false });
  host.event(EngineEvent.VISIBILITY_CHANGE);

  await tap('view_item_3');
  expect(places()).not.toEqual(before);
  pass(40_000);
  // One call and no more, although far more time has passed than the fight needs.
  expect(sent).toEqual([['aos_end', 1]]);
  expect(view.btn_close.visible).toBe(true);
  // The stage moves on before the result arrives, because closing the result page reads the stage
  // that comes next. Stage 11 is 2-1, the first of a chapter.
  tell(({ player }) => player.SetAosId(11));
  // The three fields end up as the rewards, the chest and the income.
  answer('OPRATE_AOS_AOS_SUCCESS', { award_1: [2, 5], award_2: [1, 9], add_award: 8 });
  expect(root.general.isOpened(PageId.AVENUE_STAR_FIGHT_PAGE)).toBe(false);

  // The chest comes after the result, and then the news of the new chapter.
  await loaded();
  const result = root.general.getPage(PageId.AVENUE_RESULT_PAGE)!;
  pass(500);
  expect(result.view.txt_add.text).toBe('+8/时');
  result.close();
  await loaded();
  pass(300);
  // The 3 comes from chapter 2: min(5, 2) + 1.
  expect(told(PageId.COMMON_ITEM_PAGE)).toEqual([0, [1, 9], 3]);
  // Closing the chest is what brings the news, so it cannot be checked earlier.
  root.general.close(PageId.COMMON_ITEM_PAGE);
  await loaded();
  pass(300);
  expect(told(PageId.NEWS_AVENUE_PAGE)).toEqual([2, 11]);
});

test('at midnight the challenge of the day is left for the next one, however far it has come', async () => {
  const { open: openPage, tell, tips, root } = await open();
  await openPage(PageId.AVENUE_CWTZ_PAGE);
  tell(({ player, global }) => {
    global.SetCZhuTiId(1);
    player.SetCStarList('[15,16,17]');
    // The change of state alone brings up the fight page; nothing is tapped.
    player.SetCState(State.GAME);
  });
  await loaded();
  const isPlaying = () => root.general.isOpened(PageId.AVENUE_CARRY_FIGHT_PAGE);
  expect(isPlaying()).toBe(true);
  // The state goes back in the middle of a fight: the page has to close, with exactly one message.
  tell(({ player }) => player.SetCState(State.NEW));
  expect([isPlaying(), tips]).toEqual([false, ['新的一天开始了，请重新挑战~']]);
});
