/*
 * Drives the two goal pages in a running game: state is changed through `game.tell`, buttons are
 * pressed, and the calls sent, tips and views are compared. A fresh guide is opened before each
 * test, with the player in district 2. The tests cover the order and claiming of level tasks, the
 * celebration of a new level, and the sales target from its start to its end.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { app } from '../../core/app';
import { OprateCode } from '../../net/protocol/OprateCode';
import { Protocol } from '../../net/protocol/Protocol';
import { TemplateStore } from '../../templates/TemplateStore';
import { openGuide } from '../../testing/openGuide';
import { press } from '../../testing/press';
import { PageId } from '../../ui/registry/PageId';
import type { LevelTask } from './levelTasks';

const { LEVEL_TASK_PAGE, SALE_TARGET } = PageId;
/**
 * The last of the twelve slots, counted from 0. A list that stopped early would miss a task placed
 * here.
 */
const LAST_SLOT = 11;
let game: Awaited<ReturnType<typeof openGuide>>;
beforeEach(async () => {
  // District 2 matches the rows that `counted` looks for; tasks of another district are left out
  // of the list.
  game = await openGuide((player) => player.SetJieQu(2), 'BUMEN_MAIN_PAGE');
});

/** A task of the player's district that has a counter. */
const counted = () => TemplateStore.data.tb_task_duanwei.find((row) => row?.jiequ === 2 && row.type > 4)!;

test('the tasks for the company level follow all twelve places; what can be claimed comes first', async () => {
  const page = await game.open(LEVEL_TASK_PAGE);
  const tasks = () => (page.view.list_task.array as LevelTask[]).filter(({ isWay }) => !isWay);
  // No slot holds a task yet, so only ways can be in the list.
  expect(tasks()).toEqual([]);
  const { id, time, number } = counted();
  game.tell((player) => player.SetJieQuTaskId(LAST_SLOT, id));
  // `number` may be one number or several, and the first is the goal. Meeting it exactly is enough
  // to move the task to the front.
  game.tell((player) => player.SetJieQuTaskVal(LAST_SLOT, [number].flat()[0]));
  expect((page.view.list_task.array as LevelTask[])[0]).toMatchObject({ slot: LAST_SLOT, isReached: true });
  press(page.view.list_task.getCell(0).view.btn_get);
  expect(game.sent).toEqual([['complete_jiequ', LAST_SLOT]]);
  // Claimed as often as `time` allows, the task counts as done and drops to the end, although its
  // value still meets the goal.
  game.tell((player) => player.SetJieQuTaskCount(LAST_SLOT, time));
  expect((page.view.list_task.array as LevelTask[]).at(-1)).toMatchObject({ slot: LAST_SLOT, isDone: true });
});

test('a new level is celebrated when a claimed task has brought one, and only then', async () => {
  const celebrate = vi.spyOn(app.uiRoot, 'checkJieQu').mockReturnValue();
  vi.spyOn(app.uiRoot.topUnder, 'showReward').mockImplementation((_list, _from, _fly, done) => done?.());
  await game.open(LEVEL_TASK_PAGE);
  const claimed = () =>
    app.network.disptchHanlder(Protocol.SMSG_OPERATION_FAILED, {
      type: OprateCode.OPRATE_ZHUXIAN,
      reason: OprateCode.OPRATE_ZHUXIAN_JIEQU_SUCCESS,
      data: '[5,10]',
    });
  // Three claims tell the cases apart: no rise, a rise to level 3, and a repeat at level 3. Only
  // the second may celebrate.
  claimed();
  expect(celebrate).not.toHaveBeenCalled();
  game.tell((player) => player.SetCompanyLv(3));
  claimed();
  claimed();
  expect(celebrate.mock.calls).toEqual([[false]]);
});

test('the sales of the day bring a reward at their target, and lead to the studio before', async () => {
  const row = TemplateStore.getXiaoliangmbTempById(1)!;
  game.tell((player) => player.SetSaleTargetId(1));
  const page = await game.open(SALE_TARGET);
  expect([page.view.btn_get.label, page.view.lab_jd.text]).toEqual(['前往', '已完成0%']);
  press(page.view.btn_get);
  // Before the target is met, the press sends nothing, shows a tip and closes the page.
  expect([game.sent, game.tips, page.isOpened]).toEqual([[], ['目标尚未达到,继续录制一张唱片吧~'], false]);

  game.tell((player) => player.SetSaleTarget(row.target));
  // The press above closed the page, so it is opened again and draws the new sales.
  const { view } = await game.open(SALE_TARGET);
  expect([view.btn_get.label, view.lab_jd.text]).toEqual(['领取', '已完成100%']);
  press(view.btn_get);
  expect(game.sent).toEqual([['sale_target_award']]);
  // A count equal to `number` leaves no target, which swaps the button for the finished picture.
  game.tell((player) => player.SetSaleTargetCount(row.number));
  expect([view.btn_get.visible, view.img_finish.visible]).toEqual([false, true]);
});
