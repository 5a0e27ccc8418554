/*
 * Plays the ladder and its fights in a running game, with time moved on by hand. The helper open
 * sets up the player's artists and stores; the tests then open pages, tap, and look at what is
 * visible and at what was sent to the server. A fight is given its boss and its team directly,
 * without the pages that usually lead to it. Answers of the server are handed in the same way, to
 * follow the windows that they open.
 */
import { expect, test } from 'vitest';
import { app } from '../../../core/app';
import { TemplateStore } from '../../../templates/TemplateStore';
import { openFeature } from '../../../testing/openFeature';
import { loaded, pass } from '../../../testing/openUi';
import { pages as popups } from '../../../ui/popups/pages';
import { PageId } from '../../../ui/registry/PageId';
import { pages as rewards } from '../../../ui/rewards/pages';
import { StarMgr } from '../../artists/StarMgr';
import { pages as selectors } from '../../competitions/pages';
import { ladderAt } from './celebrities';
import { CELEBRITY, CITY_BOSS } from './PveBossChallenge';
import { pages } from './pages';

/** The player's artists, each as strong as told. */
async function open(forces: Record<number, number> = {}) {
  const clientDataRemoteMgr = { getIntFieldData: () => 3 };
  const game = await openFeature(pages, { clientDataRemoteMgr }, { ...popups, ...rewards, ...selectors });
  game.tell(({ stars, stores }) => {
    stores.SetStoreProvinceId(3);
    stores.SetStorePveId(2);
    // Object.entries gives the ids as strings, hence the plus signs. An artist takes the place
    // just below his id: 5 goes to index 4.
    for (const [id, force] of Object.entries(forces)) {
      stars.SetStarId(+id - 1, +id);
      stars.SetStarStars(+id - 1, 1);
      stars.SetStarForce(+id - 1, force);
    }
  });
  return game;
}
/**
 * Only the ability differs between the fights; it is the second value of boss_artist.
 */
const boss = (ability: number) => ({
  boss_artist: [2, ability] as const,
  boss_sex: 0,
  boss_name: '甲',
  index: 3,
  level_id: 1,
  ds_score: 0,
});

test('the ladder shows three celebrities at a time, the next city alone, and its last row for ever', async () => {
  await open();
  const rows = TemplateStore.data.tb_mrtz;
  const second = rows.filter(({ city }) => city === 2).map(({ id }) => id);
  // Pairs of card number and id, in the order in which ladderAt gives them.
  const shown = (beaten: number, city: number) =>
    ladderAt(beaten, city)!.cards.map(([card, { id }]) => [card, id]);
  // The cases below need exactly four: a full group of three, and one who is left over.
  expect(second).toHaveLength(4);
  expect(shown(second[0] - 1, 2)).toEqual([0, 1, 2].map((card) => [card, second[card]]));
  // With three beaten the fourth is next. He begins a group of his own, and a group of one stands
  // on the middle card.
  expect(shown(second[2], 2)).toEqual([[1, second[3]]]);
  // The same next celebrity as in the first case, but the stores have only come to city 1, so he
  // stands alone.
  expect(shown(second[0] - 1, 1)).toEqual([[1, second[0]]]);
  // With everybody beaten no id matches the next one. The search falls back to the start of the
  // last city, and its first three are shown.
  const last = rows.filter(({ city }) => city === rows.at(-1)!.city);
  expect(shown(rows.length, 99).map(([, id]) => id)).toEqual(last.slice(0, 3).map(({ id }) => id));
});

test('nobody steps up twice, and a place that is empty keeps the fight from beginning', async () => {
  const game = await open({ 5: 100, 15: 900, 16: 500 });
  // A line-up of two, while three artists are there to choose from.
  const { id } = TemplateStore.data.tb_mrtz.find(({ lineup }) => lineup === 2)!;
  await game.open(PageId.PVE_CHALLENGE_INFO_PAGE, (page) => page.setData(id));
  await game.tap('btn_onekey');
  pass(800);
  game.root.general.close(PageId.SKILL_ADD_EFF);
  await game.tap('view_star1');
  // Artist 15 is chosen for a place by hand. As he cannot stand in two places, the other one is
  // left empty, which the tip after btn_challenge confirms.
  app.starMgr.event(StarMgr.EVENT_SEL_STAR_PAGE_CONFIRM, '[15]');
  game.root.general.close(PageId.PVE_EDIT_SEL_STAR_PAGE);
  game.root.general.close(PageId.SKILL_ADD_EFF);
  await game.tap('btn_challenge');
  expect(game.tips).toEqual(['上阵人员不足~']);
  // Filling the line-up again removes the obstacle, and the same button now opens the fight.
  await game.tap('btn_onekey');
  game.root.general.close(PageId.SKILL_ADD_EFF);
  await game.tap('btn_challenge');
  expect(game.root.general.isOpened(PageId.PVE_BOSS_BATTLE_PAGE)).toBe(true);
});

test('a fight is played to its end; a won one is told with the goal of its city', async () => {
  const game = await open({ 5: 100, 15: 100 });
  // The 0 is an empty place between two artists; the fight has to get past it.
  const page = await game.open(PageId.PVE_BOSS_BATTLE_PAGE, (opened) =>
    opened.setData([5, 0, 15], boss(150)),
  );
  // 2650 in all: enough for the first hit to show and the boss's bar to drop, while the fight
  // still goes on.
  pass(500 + 400 + 500 + 1200 + 50);
  expect([page.view.txt_hit_boss.visible, page.view.pro_boss.value < 1]).toEqual([true, true]);
  // The rest runs by itself: the page closes without a tap, and one message has been sent.
  pass(12_000);
  expect([page.isOpened, game.sent]).toEqual([false, [['store_complete', 3]]]);
});

test('the burst is offered once, for a moment, and can turn a fight', async () => {
  const game = await open({ 5: 100, 15: 100 });
  // Both do their 100; the second one has nothing left to add but the burst.
  const fight = (ability: number) =>
    game.open(PageId.PVE_BOSS_BATTLE_PAGE, (opened) =>
      opened.setData([5, 15], boss(ability), [100, 100], CELEBRITY),
    );
  // By the rules of Duel a blow of 100 leaves the boss 35 of 125 at the most. That is 0.28, below
  // the 0.3 at which the burst is offered.
  const page = await fight(125);
  // Small steps, as one long step could run past the moment in which the button is visible; after
  // 10,000 the search gives up.
  for (let i = 0; i < 200 && !page.view.btn_energy.visible; i++) pass(50);
  expect(page.view.btn_energy.visible).toBe(true);
  await game.tap('btn_energy');
  expect(page.view.btn_energy.visible).toBe(false);
  pass(20_000);
  expect(game.sent).toEqual([['pve_mrtz', 1, 0]]);
});

test('a lost fight is told too, and shows where to get stronger', async () => {
  const game = await open({ 5: 100 });
  game.tell(({ player }) => player.SetJieQu(24));
  // Even with the better kind and a full burst, 100 can take off no more than 130, so 9000 is a
  // sure defeat.
  await game.open(PageId.PVE_BOSS_BATTLE_PAGE, (page) => page.setData([5], boss(9000), [], CITY_BOSS));
  await game.tap('btn_skip');
  expect(game.sent).toEqual([['add_log', 1, 2, 0]]);
  expect([game.sees('image_link0'), game.sees('view_item0')]).toEqual([true, false]);
});

test('after a victory come its reward, that of the city, and the artist whom it opens', async () => {
  const game = await open();
  await game.open(PageId.PVE_MINGRENTIAOZHAN);
  // Without mxgl_open the chain would end after the reward, and the third page would never open.
  const { id } = TemplateStore.data.tb_mrtz.find(({ mxgl_open }) => mxgl_open > 0)!;
  game.answer('OPRATE_PVE_MRTZ_SUCCESS', { base_award: [1, 20], tg_award: [1, 100], id });
  const { general, topUnder } = game.root;
  // All three are read each time, so that a page that opens too early or stays too long fails the
  // test as well.
  const state = () => [
    general.isOpened(PageId.PVE_CHALLENGE_SETTLE_PAGE),
    topUnder.isOpened(PageId.COMMON_REWARD_PAGE),
    general.isOpened(PageId.PVE_CHALLENGE_CGJS_PAGE),
  ];
  await loaded();
  expect(state()).toEqual([true, false, false]);
  general.close(PageId.PVE_CHALLENGE_SETTLE_PAGE);
  await loaded();
  expect(state()).toEqual([false, true, false]);
  topUnder.close(PageId.COMMON_REWARD_PAGE);
  await loaded();
  expect(state()).toEqual([false, false, true]);
});

test('what has been completed is celebrated before the result, but only after a victory', async () => {
  const game = await open();
  const won = await game.open(PageId.PVE_CHALLENGE_SETTLE_PAGE, (page) =>
    page.setData({ isWin: true, isSczl: true, reward: [1, 5] }),
  );
  // The celebration is still there after this time; it is the tap on btn_close that brings the
  // result.
  pass(1500);
  expect([won.view.txt_done.visible, won.view.box_win.visible]).toEqual([true, false]);
  await game.tap('btn_close');
  expect([won.view.txt_done.visible, won.view.box_win.visible]).toEqual([false, true]);
  await game.tap('txt_close');
  expect(won.isOpened).toBe(false);
  // The same isSczl, but a defeat: the result is there at once, without any tap.
  const lost = await game.open(PageId.PVE_CHALLENGE_SETTLE_PAGE, (page) =>
    page.setData({ isWin: false, isSczl: true }),
  );
  expect([lost.view.txt_done.visible, lost.view.box_lose.visible]).toEqual([false, true]);
});
