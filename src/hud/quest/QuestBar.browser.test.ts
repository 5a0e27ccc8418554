/*
 * Follows the quest bar through its states in an opened HUD: a quest under way, a quest that is
 * done, the sales that take its place, and no bar at all. The last test turns on time, since the
 * page of a finished quest opens by itself only after a delay and only once for each state of the
 * quest.
 */
import { expect, test } from 'vitest';
import { TemplateStore } from '../../templates/TemplateStore';
import { openHud } from '../../testing/openHud';
import { press } from '../../testing/press';
import { PageId } from '../../ui/registry/PageId';

const [GREEN, RED] = ['#98ff6f', '#ff6866'];

test('the bar shows how far the quest is; a tap leads to it, and then to its reward', async () => {
  const { root, view, guideMgr, tell } = await openHud();
  const { target } = TemplateStore.getTaskTempById(5)!;
  const shown = () => [view.label_RWContent.text, view.label_RWContent.color];
  expect(shown()).toEqual([`(0/${target})`, RED]);
  press(view.image_RW);
  expect(guideMgr.gotoQuest).toHaveBeenCalledTimes(1);
  // Reaching the goal exactly is enough, and the same tap now opens the page instead of leading to
  // the quest.
  tell((player) => player.SetZhuXianVal(target));
  expect(shown()).toEqual(['已完成', GREEN]);
  press(view.image_RW);
  expect(root.general.isOpened(PageId.TASK_MAINLINE_PAGE)).toBe(true);
});

test('without a quest the bar shows the sales of the day, or is not there', async () => {
  const { view, tell } = await openHud();
  const row = TemplateStore.getXiaoliangmbTempById(1)!;
  tell((player) => {
    // Without a main quest the bar falls back on the sales target.
    player.SetZhuXianId(0);
    player.SetSaleTargetId(1);
    player.SetSaleTarget(row.target);
  });
  expect([view.label_RWTitle.text, view.label_RWContent.text]).toEqual(['销量目标', '已完成']);
  // No row belongs to target 0, so the bar is taken away.
  tell((player) => player.SetSaleTargetId(0));
  expect(view.image_RW.parent).toBeNull();
});

test('before the first recording is over there is nothing to follow', async () => {
  const { hud, view, guideMgr } = await openHud();
  guideMgr.isComplete = () => false;
  hud.quest.updateMainlineTask();
  // The quest exists but stays hidden, and since it exists the sales do not step in either.
  expect([view.image_RW.parent, hud.quest.mainQuestEnd]).toEqual([null, true]);
});

test('the page of a quest that is done opens by itself: once, and after the reward before it', async () => {
  const { root, guideMgr, wait, tell } = await openHud();
  const isOpen = () => root.general.isOpened(PageId.TASK_MAINLINE_PAGE);
  // Opening and closing another page makes the bar look again; 500 milliseconds outlast its delay
  // of 400.
  const comeBack = () => {
    root.general.open(PageId.STAR_MAIN_PAGE);
    root.general.close(PageId.STAR_MAIN_PAGE);
    wait(500);
  };
  guideMgr.questComplete = true;
  root.topUnder.open(PageId.COMMON_REWARD_PAGE);
  wait(1000);
  expect(isOpen()).toBe(false);
  root.topUnder.close(PageId.COMMON_REWARD_PAGE);
  // The delay begins anew when the reward closes: after 300 milliseconds it is still running,
  // after 500 it is over.
  wait(300);
  expect(isOpen()).toBe(false);
  wait(200);
  expect(isOpen()).toBe(true);
  root.general.close(PageId.TASK_MAINLINE_PAGE);
  wait(1000);
  expect(isOpen()).toBe(false);
  // The total of recordings is no part of the remembered state, so the page must not open a second
  // time.
  tell((player) => player.SetTotalRecord(1));
  comeBack();
  expect(isOpen()).toBe(false);
  // The progress is part of it: a new value lets the page open once more.
  tell((player) => player.SetZhuXianVal(1));
  comeBack();
  expect(isOpen()).toBe(true);
});
