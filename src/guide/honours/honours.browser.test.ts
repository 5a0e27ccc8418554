/*
 * Checks achievements and honours from the choice of list entries up to the pages that show them.
 * Each test starts with a fresh game, changes the player through `game.tell` or plays the server
 * through `answer`, and then looks at texts, requests and tips. Expected ids and names mostly come
 * from the templates, so they follow the tables.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { app } from '../../core/app';
import { OprateCode } from '../../net/protocol/OprateCode';
import { Protocol } from '../../net/protocol/Protocol';
import { TemplateStore } from '../../templates/TemplateStore';
import { openGuide } from '../../testing/openGuide';
import { come } from '../../testing/openUi';
import { press } from '../../testing/press';
import { PageId } from '../../ui/registry/PageId';
import { ACHIEVEMENT, HONOUR, hasAchievementReward, listAchievements } from './achievements';

const { DAILY_GH_DETAIL_PAGE, DAILY_TASK_PAGE } = PageId;
/**
 * Goes to setData of the task page; not the entry kind HONOUR, which is 2.
 */
const HONOURS = 1;
let game: Awaited<ReturnType<typeof openGuide>>;
beforeEach(async () => {
  game = await openGuide();
  // Systems count as open whatever the state of the player.
  vi.spyOn(game.guide, 'getSysopen').mockReturnValue(true);
});

/** The achievements of the first category, by their place. */
const logins = () => TemplateStore.data.tb_achievement_task.filter((row) => row?.type === 0);

const open = async () => {
  const page = await game.open(DAILY_TASK_PAGE, (opened) => opened.setData(HONOURS));
  game.wait(1500);
  return page;
};

/**
 * Plays a server answer into the network handler; its payload travels as JSON text inside the
 * message.
 */
const answer = (reason: number, data: object) =>
  app.network.disptchHanlder(Protocol.SMSG_OPERATION_FAILED, {
    type: OprateCode.OPRATE_ACHIEVEMENT,
    reason,
    data: JSON.stringify(data),
  });

test('each category shows its next step, claimable ones first and finished ones last', () => {
  const [first, second] = logins();
  const next = () => listAchievements(0).filter(({ kind, row }) => kind === ACHIEVEMENT && row.type === 0);
  expect([next().map(({ row }) => row.id), hasAchievementReward()]).toEqual([[first.id], false]);
  game.tell((player) => {
    player.SetAchievementBit(first.id - 1, true);
    // The first step is claimed and the second now reached, so the second ranks with 10,000 for
    // unclaimed plus 5,000 for reached, less its id.
    player.SetAchievementVal(0, second.target);
  });
  expect([listAchievements(0)[0].row.id, hasAchievementReward()]).toEqual([second.id, true]);
  game.tell((player) => {
    for (const { id } of logins()) player.SetAchievementBit(id - 1, true);
  });
  // Once all are claimed, the highest target stands for the category, and without the 10,000 it
  // sinks below every unclaimed entry.
  expect(listAchievements(0).at(-1)!.row.id).toBe(logins().at(-1)!.id);
});

test('achievements are claimed one by one or all at once, and bring a level', async () => {
  const { view } = await open();
  press(view.btn_cj_yj);
  // With nothing to claim, the button sends no request and only gives a tip.
  expect([game.sent, game.tips]).toEqual([[], ['暂无奖励可以领取']]);
  game.tell((player) => {
    player.SetAchievementVal(0, logins()[0].target);
    player.SetAchievementExp(200);
    player.SetAchievementBit(99, true);
  });
  game.wait(50);
  press(view.list_cj.getCell(0).view.btn_get);
  press(view.btn_cj_yj);
  press(view.btn_get);
  // The first number tells the requests apart: 0 claims one achievement by id, 2 claims all at
  // once, 1 claims a level.
  expect(game.sent).toEqual([
    ['achievement_award', 0, logins()[0].id],
    ['achievement_award', 2, 0],
    ['achievement_award', 1, 1],
  ]);
  // Bit 0 belongs to level 1; with it set, the page moves on to level 2, where the 200 points
  // count towards 400.
  game.tell((player) => player.SetAchievementExpBit(0, true));
  expect([view.txt_cj_lv.text, view.txt_pro.text]).toEqual(['Lv.2', '200/400']);
});

test('new honours are shown one after the other, then what they have brought', async () => {
  const reward = vi.spyOn(app.uiRoot.topUnder, 'showReward').mockReturnValue();
  await open();
  answer(OprateCode.OPRATE_ACHIEVEMENT_ALL_AWARD_SUCCESS, { id: [1, 2], reward: [1, 50] });
  const page = app.uiRoot.general.getPage(DAILY_GH_DETAIL_PAGE)!;
  // The page is registered before its view exists, so the test waits for the view.
  await come(() => !!page.view);
  const names = [1, 2].map((id) => TemplateStore.getGuanghuiTempById(id)!.name);
  expect([page.view.lab_name.text, page.view.txt_close.text]).toEqual([names[0], '点击空白处继续']);
  press(page.view.btn_close);
  // The second honour is on show and the reward still held back: it comes only after the last
  // honour has been closed.
  expect([page.view.lab_name.text, reward.mock.calls.length]).toEqual([names[1], 0]);
  press(page.view.btn_close);
  expect(reward).toHaveBeenCalledWith([1, 50]);
});

test('arrows lead through the honours of a kind, as far as there are more', async () => {
  // The table can have empty places, hence `row?.`.
  const honours = TemplateStore.data.tb_guanghui.filter((row) => row?.type === 1);
  const page = await game.open(DAILY_GH_DETAIL_PAGE, (detail) => detail.setData(honours[0]));
  const { view } = page;
  const arrows = () => [view.btn_left.visible, view.btn_right.visible];
  const seen = [arrows()];
  for (const _ of honours.slice(1)) {
    press(view.btn_right);
    seen.push(arrows());
  }
  expect(view.lab_name.text).toBe(honours.at(-1)!.name);
  // For three honours: only right, both, only left.
  expect(seen).toEqual(honours.map((_, i) => [i > 0, i < honours.length - 1]));
  // The list holds one entry per type, so more than one proves that there are other kinds, which
  // the arrows must not enter.
  expect(listAchievements(0).filter(({ kind }) => kind === HONOUR).length).toBeGreaterThan(1);
});
