/*
 * Plays the tree pages against a running game: the player's own tree, the trees of his guild and
 * the page for a new seed. `openTrees` starts the game with a tree that is almost ripe; a test
 * then changes the player with `tell`, opens a page, presses its buttons and compares what is
 * visible with the messages in `sent` and the hints in `tips`. Messages are compared as whole
 * lists, so one too many fails as surely as one too few.
 */
import { expect, test } from 'vitest';
import { ClientData } from '../../../core/platform/ClientData';
import { DAY } from '../../../core/time';
import { EventDispatcher } from '../../../engine';
import { TemplateStore } from '../../../templates/TemplateStore';
import { pass } from '../../../testing/openUi';
import { press } from '../../../testing/press';
import { PageId } from '../../../ui/registry/PageId';
import { openPremises } from '../openPremises';
import type { PlantFriendItem } from './PlantFriendItem';

/**
 * A string goes through untouched, so a test can pass text that holds no tree. An object is laid
 * over a half-grown tree without an end, so `{ jindu: 100 }` gives a ripe one of quality 1.
 */
function member(guid: string, tree: object | string) {
  const treeInfo =
    typeof tree === 'string' ? tree : JSON.stringify({ time: 0, jindu: 50, quality: 1, ...tree });
  return { guid, name: `1_${guid}`, head: '', sex: 1, vip: 2, treeInfo };
}

async function openTrees(allMember: object[] = []) {
  const game = await openPremises({ groupMgr: Object.assign(new EventDispatcher(), { allMember }) });
  const now = Math.floor(game.root && Date.now() / 1000);
  game.tell(({ player }) => {
    player.SetTreeQuality(1);
    // One short of `RIPE`, so a single step to 100 turns the page from tending to picking.
    player.SetTreeExp(99);
    player.SetTreeTime(now + 2 * DAY);
    player.SetVip(1);
  });
  return { ...game, now };
}

test('the own tree is tended until it is ripe, and then picked', async () => {
  const { open, tell, sent, tips } = await openTrees();
  const page = await open(PageId.PLANT_MAIN_PAGE);
  const { view } = page;
  const shown = () => (['btn_water', 'btn_invite', 'box_pick'] as const).filter((name) => view[name].visible);
  expect([shown(), view.txt_per.text]).toEqual([['btn_water', 'btn_invite'], '99%']);
  press(view.btn_water);
  pass(1100);
  tell(({ player }) => player.SetTreeExp(100));
  expect(shown()).toEqual(['box_pick']);
  // The end was set two days ahead; 47 hours are accepted too, as the countdown may already have
  // begun.
  expect(view.txt_plant_state.text).toMatch(/^采摘时间:4[78]:\d\d:\d\d$/);
  press(view.btn_pick);
  pass(1100);
  // The second values are `TEND` and `PICK` of `OwnTree`.
  expect(sent).toEqual([
    ['planting_tree', 1],
    ['planting_tree', 2],
  ]);
  expect(tips).toEqual([]);
});

test('an invitation counts for its day, and not for the same day of another month', async () => {
  const { open, data, now, root } = await openTrees();
  const isOffered = async (time: number) => {
    data[ClientData.CLIENTDATA_TREE_INVEST_TIME] = time;
    const { view } = await open(PageId.PLANT_MAIN_PAGE);
    const { visible } = view.btn_invite;
    // Closed again, so that the second call opens the page with the other time.
    root.general.closeAll();
    return visible;
  };
  const before = new Date(now * 1000);
  // If the previous month is shorter, the date rolls over: 31 May becomes 1 May. That is still
  // another day, so the invitation is offered.
  before.setMonth(before.getMonth() - 1);
  expect([await isOffered(now), await isOffered(before.getTime() / 1000)]).toEqual([false, true]);
});

test('who has picked enough is offered a higher level, unless there is none', async () => {
  const { open, tell, tips, sent } = await openTrees();
  const levels = TemplateStore.data.tb_vip;
  tell(({ player }) => {
    player.SetTreeExp(100);
    player.SetTreeExtract(99);
  });
  const { view } = await open(PageId.PLANT_MAIN_PAGE);
  press(view.btn_pick);
  // The number of rows serves as the highest level. It needs a row of its own: without one
  // `pickLimit` is undefined, and `hasPicksLeft` would be true.
  tell(({ player }) => player.SetVip(levels.length));
  press(view.btn_pick);
  expect(tips[0]).toMatch(/提升到VIP\d+<\/span>可增加采摘次数上限$/);
  expect([tips[1], sent]).toEqual(['今日采摘次数已用完咯~', []]);
});

test('the trees of the guild show what they need', async () => {
  // Three of the seven remain: 7 is the player himself, the tree of 4 ended long ago, and 5 and 6
  // hold no readable tree.
  const { open, sent, tips, root } = await openTrees([
    member('7', { jindu: 100 }),
    member('1', { jindu: 40 }),
    member('2', { jindu: 100 }),
    member('3', { jindu: 40, water: { 7: 1 } }),
    member('4', { time: 1000 }),
    member('5', ''),
    member('6', '{broken'),
  ]);
  const { view } = await open(PageId.PLANT_FRIENDS_PAGE);
  pass(32);
  const rows = view.list.cells as readonly PlantFriendItem[];
  const pictures = rows.map(({ view: row }) => row.image_state.skin.replace(/.*\/|\.png/g, ''));
  expect(pictures).toEqual(['tu_shuidi1', 'tu_caiz1', 'tu_shuidi1_1']);
  // Five presses give four messages: the third row was already watered by the player and yields
  // the hint instead.
  for (const { view: row } of rows) press(row.image_state);
  for (const button of [view.btn_water, view.btn_pick]) press(button);
  expect(sent).toEqual([
    ['tree_targe_opt', 0, '1'],
    ['tree_targe_opt', 1, '2'],
    ['tree_targe_opt', 0, ''],
    ['tree_targe_opt', 1, ''],
  ]);
  expect(tips).toEqual(['已经浇水过了哟~']);
  press(rows[1].view.btn_go);
  const visited = root.general.getPage(PageId.PLANT_MAIN_PAGE)!;
  expect([visited.view.txt_water_times.visible, visited.view.box_pick.visible]).toEqual([false, true]);
});

test('a seed is shown, and without one the page goes again', async () => {
  const { open, root } = await openTrees();
  await open(PageId.PLANT_GET_SEED_PAGE, (page) => page.setData(744));
  expect(root.general.getPage(PageId.PLANT_GET_SEED_PAGE)).toBeDefined();
  // With the first page closed, the last look can find nothing but the one opened without a seed.
  root.general.closeAll();
  await open(PageId.PLANT_GET_SEED_PAGE);
  pass(32);
  expect(root.general.getPage(PageId.PLANT_GET_SEED_PAGE)).toBeUndefined();
});
