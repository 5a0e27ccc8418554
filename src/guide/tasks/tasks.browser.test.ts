/*
 * Checks the task window with real templates: the order of tasks, claiming, chests, tabs and the
 * ways out. Each test writes the player's data as the server would, opens the window, presses its
 * buttons and compares what was sent or shown. The fixture is built anew before each test, and
 * `isOpen` decides which systems count as open.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { app } from '../../core/app';
import { DAY, HOUR } from '../../core/time';
import type { Node } from '../../engine';
import { TemplateStore } from '../../templates/TemplateStore';
import { openGuide } from '../../testing/openGuide';
import { NOW } from '../../testing/openHud';
import { press } from '../../testing/press';
import { PageId } from '../../ui/registry/PageId';
import { DAILY, hasTaskReward, readTasks, sortTask, WEEKLY } from './tasks';

const { DAILY_TASK_PAGE } = PageId;
let game: Awaited<ReturnType<typeof openGuide>>;
let isOpen: (system: number) => boolean;
beforeEach(async () => {
  game = await openGuide();
  isOpen = () => true;
  // The mock asks the variable on each call, so a test can close systems later by assigning
  // another function.
  vi.spyOn(game.guide, 'getSysopen').mockImplementation((system) => isOpen(system));
});

/** What the server writes: the tasks by id, how far each is, and whether it has been claimed. */
const tasks = (...list: [id: number, val: number, state?: number][]) =>
  JSON.stringify(list.map(([id, val, state = 0]) => ({ id, val, state })));

/** The tasks of the week come after those of the day. */
const weekly = () =>
  TemplateStore.data.tb_daily_task.filter(({ classify }) => classify === WEEKLY).map(({ id }) => id);

const open = async (tab?: number) => {
  // Without a tab nothing is set, and the window chooses where to begin.
  const page = await game.open(DAILY_TASK_PAGE, (opened) => tab === undefined || opened.setData(tab));
  // Weekly cells grow in with a delay. After a second the first seven are at full size: the
  // seventh starts at 630 ms and takes 300.
  game.wait(1000);
  return page;
};
const rowOf = (panel: Node, i: number) => panel.getChildByName(`row${i}`) as any;

test('tasks that can be claimed come first, and those that are done last', () => {
  // Task 3 can be claimed and gets the key 3 + 100 + 1000 = 1103, the open task 2 gets 102, and
  // the claimed task 1 just 1.
  game.tell((player) => player.SetDailyTask(tasks([1, 1, 1], [2, 0], [3, 3], [weekly()[0], 3])));
  expect(sortTask(readTasks(DAILY)).map(({ row }) => row.id)).toEqual([3, 2, 1]);
  expect([hasTaskReward(DAILY), hasTaskReward(WEEKLY)]).toEqual([true, true]);
  // JSON that breaks off counts as no tasks instead of throwing.
  game.tell((player) => player.SetDailyTask('[{"id":'));
  expect([readTasks(DAILY), hasTaskReward(DAILY)]).toEqual([[], false]);
});

test('a claimed task gives way to the next one at once, also without points', async () => {
  game.tell((player) => player.SetDailyTask(tasks([1, 1], [2, 0])));
  const { view } = await open();
  const first = rowOf(view.panel_list, 0);
  press(first.view.btn_get);
  // The press sends a request and no more; the claimed state below comes with the player's new
  // data.
  expect(game.sent).toEqual([['complete_daily_task', 1]]);
  game.tell((player) => player.SetDailyTask(tasks([1, 1, 1], [2, 0])));
  game.wait(50);
  const rows = [0, 1].map((i) => rowOf(view.panel_list, i));
  expect(
    rows.map(({ view: row }) => [row.btn_get.visible, row.btn_goto.visible, row.img_got.visible]),
  ).toEqual([
    [false, true, false],
    [false, false, true],
  ]);
  // The row was replaced and not filled anew, so a reference to it must not be kept across an
  // update.
  expect(first.destroyed).toBe(true);
});

test('a chest opens with exactly the points that it asks for, and shows its content before', async () => {
  game.tell((player) => {
    player.SetDailyTask(tasks([1, 1, 1]));
    player.SetDailyTaskExp(80);
  });
  const { view } = await open();
  // The bar is full at 200 points, so 80 fill 0.4 of it.
  expect([view.lab_desc.text, view.progressBar.value]).toEqual(['80', 80 / 200]);
  // This chest asks for more than 80 points: the press shows the preview and sends nothing.
  press(view.view_award2);
  expect([view.preview1.visible, game.sent]).toEqual([true, []]);
  press(view.view_award1);
  // Widgets count from 0 and chests from 1, so `view_award1` claims chest 2.
  expect(game.sent).toEqual([['daily_task_award', 2]]);
  game.tell((player) => player.SetDailyTaskBit(2, true));
  expect(view.view_award1.image_box.skin).toContain('tu_bx2_1');
});

test('a thing in a chest of the week tells of itself, not of what an earlier preview showed', async () => {
  const { view } = await open(2);
  const told = vi.spyOn(app.uiRoot.topUnder, 'open').mockReturnValue(undefined);
  // Both chests use the same preview. A tap handler left over from the first would open a second
  // tip below.
  for (const chest of [view.view_mz_award0, view.view_mz_award1]) press(chest);
  press(view.preview_mz_1.item0);
  expect(told).toHaveBeenCalledOnce();
});

test('tabs of closed systems leave no gap, and a window can begin on any other', async () => {
  isOpen = (system) => system !== 37;
  const [first, second] = weekly();
  game.tell((player) => player.SetDailyTask(tasks([first, 3], [second, 0])));
  const { view } = await open(2);
  const { btn_tab } = view;
  // The second tab belongs to the closed system. The others move up and stay 172 apart.
  expect(
    [btn_tab.item0, btn_tab.item1, btn_tab.item2, btn_tab.item3].map(({ visible, x }) => visible && x),
  ).toEqual([194, false, 366, 538]);
  expect([view.box_rc.visible, view.box_mz.visible, view.list_mz.array.length]).toEqual([false, true, 2]);
  press(view.list_mz.getCell(0)!.view.btn_get);
  expect(game.sent).toEqual([['complete_daily_task', first]]);
  game.root.general.close(DAILY_TASK_PAGE);
  // Tab 1 is closed, so asking for it ends on the first tab.
  expect((await open(1)).selectIdx).toBe(0);
});

test('a task that is done by waiting says so, and its window stays', async () => {
  // Found by its text, as the test needs the task whose way gives a tip and answers false.
  const login = TemplateStore.data.tb_daily_task.find(({ describe }) => describe === '本周登录3天')!;
  game.tell((player) => player.SetDailyTask(tasks([login.id, 1])));
  const page = await open(2);
  press(page.view.list_mz.getCell(0)!.view.btn_go);
  expect([game.tips, page.isOpened]).toEqual([['每天登录一次，就会自动完成~'], true]);
});

test('the paparazzi work for everybody, until the end of his own week', async () => {
  game.tell((player) => {
    player.SetRegTime(NOW - 2 * DAY);
    player.SetCompanyScale(1);
  });
  const { view } = await open(3);
  const [haul] = view.list_gz.array as { most: number }[];
  const scale = TemplateStore.getQiye_zongheTempById(app.objectMgr.mainPlayerData.GetCompanyScale())!;
  // The expected haul comes from the template of the player's company scale, so new balancing does
  // not break the test.
  expect(haul.most).toBe(scale.dog_reward_max[0]);
  const left = view.lab_remaintime.text;
  // About 41 days, far beyond the end of a week, and the countdown must have moved on.
  game.wait(1000 * HOUR);
  expect(view.lab_remaintime.text).not.toBe(left);
});
