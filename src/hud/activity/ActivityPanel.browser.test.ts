/*
 * Checks the activity panel on an opened main screen with a faked activity manager. Each test
 * changes that manager, then rebuilds the panel or lets time pass, and reads names and positions
 * from the children of the panel.
 */
import { expect, test } from 'vitest';
import { DAY } from '../../core/time';
import { Sync } from '../../net/Sync';
import { NOW, openHud } from '../../testing/openHud';
import { press } from '../../testing/press';
import { PageClass } from '../../ui/registry/PageClass';
import { PageId } from '../../ui/registry/PageId';

/**
 * Hidden activities are no longer children of the panel, so they are missing here.
 */
const namesIn = (panel: { children: any[] }) =>
  panel.children.map(({ activityName, x, y }) => `${activityName} ${x},${y}`);

test('activities open with the main quest, five in a row', async () => {
  const { hud, view, activityMgr } = await openHud();
  const shown = (quests: number) => {
    activityMgr.quests = quests;
    hud.activities.initActivityData();
    return namesIn(view.btn_panel);
  };
  expect(shown(0)).toEqual(['商城 380,0']);
  expect(shown(24)).toEqual(['活动大厅 380,0', '七日 288,0', '商城 196,0']);
  // One empty entry is enough, as the gate only asks for the length of the list.
  activityMgr.yysdList = [{}];
  // The sixth entry has index 5, so it starts the second row: x is 380 again and y is 90.
  expect(shown(112)).toEqual([
    '活动大厅 380,0',
    '七日 288,0',
    '音乐盛典 196,0',
    '基金 104,0',
    '排行榜 12,0',
    '商城 380,90',
  ]);
  // With a single page class registered, openActivities drops every activity but the shop,
  // whatever the quests allow.
  PageClass.init([{ MusicShopPage: class {} }]);
  expect(shown(112)).toEqual(['商城 380,0']);
});

test('when the first weeks are over, their goals go and the others in the row move up', async () => {
  const sinceMidnight = NOW - Sync.getDayZeroTime(NOW);
  const { hud, view, activityMgr, wait } = await openHud({
    // The first week ends in three seconds, the second one is still to come.
    begin: (player) => player.SetRegTime(NOW - 7 * DAY - sinceMidnight + 3),
  });
  activityMgr.quests = 24;
  hud.activities.initActivityData();
  expect(namesIn(view.btn_panel)).toEqual(['活动大厅 380,0', '商城 288,0']);
  activityMgr.curWeek = 2;
  hud.activities.initActivityData();
  // The second week ends 14 days after the midnight of the registration day, which leaves between
  // six and seven days.
  expect(hud.activities.buttonOf(PageId.SEVENDAY_TARGET_PAGE)?.view.txt_time.text).toMatch(/^6天/);
  activityMgr.curWeek = 3;
  // Long enough for a tick, which hides the goals without a rebuild; the shop moves from 196 to
  // 288.
  wait(1100);
  expect(namesIn(view.btn_panel)).toEqual(['活动大厅 380,0', '商城 288,0']);
});

test('the rank lists take the place of the ranking rush, whose time is the one of the server', async () => {
  const { hud, view, activityMgr, wait } = await openHud();
  // 90,061 seconds are one day, one hour, one minute and one second.
  Object.assign(activityMgr, { quests: 67, rush: 90_061 });
  hud.activities.initActivityData();
  const rush = hud.activities.buttonOf(PageId.MASSES_RANK_PAGE)!;
  expect(rush.view.txt_time.text).toBe('1天01时');
  activityMgr.rush = 3600;
  wait(8100);
  expect(rush.view.txt_time.text).toBe('01时');
  activityMgr.rush = -1;
  // At -1 the panel is built anew, so the button held here must be destroyed and not just hidden.
  wait(8100);
  expect(namesIn(view.btn_panel).join()).toContain('排行榜');
  expect([rush.destroyed, hud.activities.buttonOf(PageId.MASSES_RANK_PAGE)]).toEqual([true, undefined]);
});

test('a second press within the time of the slide is none', async () => {
  const { view, wait } = await openHud();
  press(view.btn_Change);
  press(view.btn_Change);
  // The slide takes 400 ms. Had the second press counted, the panel would be on its way back to 0.
  wait(450);
  expect(view.btn_panel.x).toBe(view.btn_panel.width + 100);
  press(view.btn_Change);
  wait(450);
  expect(view.btn_panel.x).toBe(0);
});
