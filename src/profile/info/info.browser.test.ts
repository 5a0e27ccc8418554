/*
 * Opens the player info page for a company of a chosen level and checks the way to the next
 * district, the dots, the rewards and the honours. Each test starts with openInfo, which sets
 * level, district and scale before the page is opened. The tests then change the player through
 * tell or switch tabs and read the same view again, so they also prove that an open page follows
 * such changes.
 */
import { expect, test } from 'vitest';
import type { List } from '../../engine';
import { TemplateStore } from '../../templates/TemplateStore';
import { openFeature } from '../../testing/openFeature';
import { pass } from '../../testing/openUi';
import { press } from '../../testing/press';
import { PageId } from '../../ui/registry/PageId';
import { PlayerInfoPage } from './PlayerInfoPage';

async function openInfo(level: number) {
  const game = await openFeature({ PlayerInfoPage });
  game.tell(({ player }) => {
    player.SetCompanyLv(level);
    // Five levels make a district: level 10 gives 10 / 5 = 2, and level 3 gives 0.6, rounded up to
    // 1.
    player.SetJieQu(Math.ceil(level / 5));
    player.SetCompanyScale(1);
  });
  const page = await game.open(PageId.PLAYER_INFO_PAGE);
  pass(32);
  return { ...game, view: page.view };
}

test('the way to the next district shows what it takes, and points alone do not lead there', async () => {
  const { view, tell, tips } = await openInfo(10);
  // The greedy pattern drops everything up to the last slash, so only the file names of the skins
  // are compared.
  const marks = () => [0, 1].map((i) => view[`img_fail_${i}`].skin.replace(/.*\//, ''));
  expect([view.box_level_0.visible, view.lab_level_top_1.text, marks()]).toEqual([
    true,
    '等级上限：LV10/15',
    ['tu_cw.png', 'tu_cw.png'],
  ]);
  expect(view.btn_up.label).toBe('获取');
  // These points turn the label to 提升, but the press only brings a tip, because force and scale do
  // not meet the conditions yet.
  tell(({ player }) => player.SetJieQuJiFen(9999));
  press(view.btn_up);
  expect([view.btn_up.label, tips]).toEqual(['提升', ['升级条件未完成~']]);
  tell(({ player }) => {
    player.SetForce(1e9);
    player.SetCompanyScale(9);
    player.SetJieQuJiFen(9998);
  });
  expect([view.btn_up.label, marks()]).toEqual(['获取', ['tu_gou.png', 'tu_gou.png']]);
});

test('conditions count also where the next level lies in the same district', async () => {
  const { view, tell } = await openInfo(3);
  expect([view.box_level_1.visible, view.lab_tip.text]).toEqual([true, '（积分集满后自动升级）']);
  // The template row is changed in place, so that level 3 asks for a condition. The force of 50
  // set further down is there to meet it.
  TemplateStore.getLvTempById(3)!.duanwei_condition = [3, 50];
  tell(({ player }) => player.SetJieQuJiFen(9999));
  expect(view.btn_up.label).toBe('提升');
  tell(({ player }) => {
    player.SetForce(50);
    player.SetJieQuJiFen(9998);
  });
  expect(view.btn_up.label).toBe('获取');
});

test('the last task of the district lights the dots too', async () => {
  const { view, tell } = await openInfo(1);
  // The task is looked up by district and type, so the test does not depend on a fixed task id.
  const task = TemplateStore.data.tb_task_duanwei.find(({ jiequ, type }) => jiequ === 1 && type === 0)!;
  expect(view.img_red.visible).toBe(false);
  tell(({ player }) => {
    player.SetJieQuTaskId(11, task.id);
    player.SetJieQuTaskVal(11, 100);
  });
  // The dot img_red lights at once, while img_red_0 stays dark until another tab is chosen.
  expect([view.img_red.visible, view.img_red_0.visible]).toEqual([true, false]);
  view.btn_tab.selectedIndex = 2;
  expect([view.img_red_0.visible, view.box_player.visible]).toEqual([true, false]);
});

test('rewards stand in the middle, also after a look at another tab', async () => {
  const { view } = await openInfo(10);
  // This first position is the yardstick: leaving the tab and coming back must not shift the
  // reward.
  const place = view.view_item0.x;
  view.btn_tab.selectedIndex = 1;
  pass(32);
  view.btn_tab.selectedIndex = 0;
  pass(32);
  expect(view.view_item0.x).toBe(place);
});

test('each kind of honour shows the best that the player has, or the first to reach', async () => {
  const { view, tell } = await openInfo(1);
  const honours = () => (view.list_gh as List).array.map(({ id }) => id);
  view.btn_tab.selectedIndex = 2;
  pass(32);
  // With no honour obtained, each of the six kinds shows the first one to reach.
  expect(honours()).toEqual([1, 5, 9, 13, 17, 21]);
  tell(({ player }) => {
    // Bits count from zero and honours from one, so honour 7 is bit 6. Of 1 and 2 the higher one
    // is shown, and 7 takes the place of 5, which the player does not have.
    for (const id of [1, 2, 7]) player.SetShowTimeBit(id - 1, true);
  });
  expect(honours()).toEqual([2, 7, 9, 13, 17, 21]);
});
