/*
 * Drives the windows of the departments as a player does: opens them on a prepared company,
 * presses and slides, then compares what they show with what goes out to the server.
 * openDepartments builds the company and stands in for the guide, and openMain goes on to the main
 * page of one department. No server answers by itself: a test plays its part by changing the
 * player through tell or by calling answer. Time moves through pass, so delays in the windows must
 * be waited out before the next check.
 */
import { expect, test, vi } from 'vitest';
import { app } from '../../core/app';
import { EngineEvent } from '../../engine';
import { LockMaskPage } from '../../guide/mask/LockMaskPage';
import { TemplateStore } from '../../templates/TemplateStore';
import { openFeature } from '../../testing/openFeature';
import { loaded, pass } from '../../testing/openUi';
import { press } from '../../testing/press';
import { GuideId } from '../../ui/registry/GuideId';
import { PageId } from '../../ui/registry/PageId';
import { SystemId } from '../../ui/registry/SystemId';
import { pages as papers } from '../papers/pages';
import { pages } from './pages';

const [STUDIO, RELATIONS, MARKETING, BUSINESS] = [1, 2, 3, 4];

/** A company of the second scale, with all departments at the third level and the sixth extension. */
async function openDepartments(services: object = {}) {
  const closed = new Set<number>();
  const guideMgr = {
    guid_id: 0,
    hud_pk_target: '',
    getSysopen: (system: number) => !closed.has(system),
    getSysComplete: (system: number) => !closed.has(system),
    updataLuZhiState: vi.fn(),
  };
  // The lock mask and the papers belong to other features, yet windows here open them, so they
  // have to be registered too.
  const game = await openFeature(pages, { guideMgr, ...services }, { LockMaskPage, ...papers });
  vi.spyOn(app.uiRoot, 'gotoRechage').mockReturnValue();
  // A larger scale would call the player out of the department.
  vi.spyOn(app.qiyeMgr, 'init').mockReturnValue();
  game.tell(({ player }) => {
    player.SetCompanyScale(2);
    player.SetBanknote(1e6);
    player.SetDisk(3);
    // Types count from 1 and the player's lists from 0, hence type - 1 in each setter. A benefit
    // of 0.5 is shown by the hour: 0.5 * 60 = 30, the '30/时' that several tests expect.
    for (const type of [STUDIO, RELATIONS, MARKETING, BUSINESS]) {
      player.SetbuildLv(type - 1, 3);
      player.SetBuildExtendLv(type - 1, 6);
      player.SetBuMenFight(type - 1, 123456);
      player.SetBuildBenefit(type - 1, 0.5);
    }
  });
  // Taking the requests empties the whole log, so each call tells what was sent since the last
  // one. Messages whose names do not start with build_ are dropped along with it.
  const requests = () => game.sent.splice(0).filter(([name]) => `${name}`.startsWith('build_'));
  return { ...game, guideMgr, closed, requests };
}

/**
 * The type is handed over in the opening callback, and a short time passes before the view is
 * used.
 */
const openMain = async (type: number, game: Awaited<ReturnType<typeof openDepartments>>) => {
  const page = await game.open(PageId.BUMEN_MAIN_PAGE, (opened) => opened.setData(type));
  pass(32);
  return page.view;
};

test('a department shows what it is, and rises for its price', async () => {
  const game = await openDepartments();
  const view = await openMain(MARKETING, game);
  const texts = [view.txt_name, view.txt_lv, view.txt_ability, view.txt_benefit].map(({ text }) => text);
  expect(texts).toEqual(['市场部', '3', '部门能力：12.3万', '30/时']);
  expect([view.view_luzhi, view.view_faxing, view.view_sw].map(({ visible }) => visible)).toEqual([
    false,
    true,
    false,
  ]);
  const { cost, limit } = TemplateStore.getBumen_lvTempById(3)!;
  // Two presses in a row must send one request, as the level has not changed in between.
  press(view.btn_lvup);
  press(view.btn_lvup);
  expect(game.requests()).toEqual([['build_level', MARKETING]]);
  // Exactly the price is enough and turns the text white with a red dot; one banknote less turns
  // it red and takes the dot away.
  game.tell(({ player }) => player.SetBanknote(cost[1]));
  expect([view.txt_cost.color, view.image_red_lv.visible]).toEqual(['#ffffff', true]);
  game.tell(({ player }) => player.SetBanknote(cost[1] - 1));
  expect([view.txt_cost.color, view.image_red_lv.visible]).toEqual(['#e32121', false]);
  pass(250);
  press(view.btn_lvup);
  // Money is plentiful again, so the scale, one below the limit of the level, is what refuses the
  // next press. The two refusals together send nothing and give a single tip.
  game.tell(({ player }) => {
    player.SetBanknote(1e6);
    player.SetCompanyScale(limit - 1);
  });
  pass(250);
  press(view.btn_lvup);
  expect([game.requests(), game.tips.length]).toEqual([[], 1]);
  // Level 101 is past the last one that can be paid for: the price disappears and a press just
  // says so.
  game.tell(({ player }) => player.SetbuildLv(MARKETING - 1, 101));
  expect([view.txt_lv.text, view.box_cost.visible]).toEqual(['101', false]);
  pass(250);
  press(view.btn_lvup);
  expect([game.requests(), game.tips.at(-1)]).toEqual([[], '已满级~']);
});

test('jobs are taken, free or locked', async () => {
  const game = await openDepartments();
  // Employee 1 holds the first job. The studio goes back to its first extension but keeps its
  // third level, which is enough for one of the three other jobs.
  game.tell(({ player, staff }) => {
    staff.SetStaffId(0, 1);
    staff.SetStaffLevel(0, 1);
    staff.SetStaffStar(0, 1);
    player.SetbuildJobStaff(0, 1);
    player.SetBuildExtendLv(STUDIO - 1, 1);
  });
  const view = await openMain(STUDIO, game);
  // Each place is reduced to the names of its visible signs. Two signs at once would come out as
  // 'img_head,img_add', so the check also proves that they exclude each other.
  const signs = [0, 1, 2, 3].map((i) => {
    const place = view[`view_yg_${i}`];
    return (['img_head', 'img_add', 'img_lock'] as const).filter((name) => place[name].visible).join();
  });
  // The second job takes a fifth level, the last one a second extension.
  expect(signs).toEqual(['img_head', 'img_lock', 'img_add', 'img_lock']);
});

test('what is closed says so, and what is not there yet is promised', async () => {
  const game = await openDepartments();
  // The main page is opened after this, so it finds overseas publishing closed and shows the lock.
  game.closed.add(SystemId.SYS_HWFX);
  const view = await openMain(MARKETING, game);
  const { view_faxing: panel } = view;
  expect(panel.img_lock.visible).toBe(true);
  press(panel.box_hwfx);
  expect(game.tips).toEqual([]);
  pass(250);
  press(panel.btn_faxing);
  expect(game.tips).toEqual(['敬请期待！']);
  pass(250);
  press(view.btn_tip);
  expect(view.box_tip.visible).toBe(true);
  // The hint goes away by itself; 2100 ms is enough to outlast it.
  pass(2100);
  expect(view.box_tip.visible).toBe(false);
});

test('the guide points at what the player has come for, unless this department does not have it', async () => {
  const game = await openDepartments();
  const { top, general } = game.root;
  // The target names a control of the main page, and the page puts the lock mask over everything
  // else to lead the player to it.
  game.guideMgr.hud_pk_target = 'btn_lvup';
  await openMain(STUDIO, game);
  // What opens above the department is never locked, whichever comes first.
  for (let i = 0; i < 2; i++) {
    general.open(PageId.BUMEN_BUILD, (page) => page.setData(STUDIO));
    await loaded();
    pass(500);
    expect(top.getPage(PageId.LOCK_MASK)).toBeUndefined();
    general.close(PageId.BUMEN_BUILD);
    pass(500);
    await loaded();
    if (i === 0) expect(top.getPage(PageId.LOCK_MASK)).toBeDefined();
  }
  general.closeAll();
  expect([top.getPage(PageId.LOCK_MASK), game.guideMgr.hud_pk_target]).toEqual([undefined, '']);
  // A target may be a path through a panel. view_sw is the panel of the business department and
  // the studio shows view_luzhi, so the target is cleared and no mask comes.
  game.guideMgr.hud_pk_target = 'view_sw,btn_auction';
  await openMain(STUDIO, game);
  pass(500);
  expect([top.getPage(PageId.LOCK_MASK), game.guideMgr.hud_pk_target]).toEqual([undefined, '']);
});

test('the studio waits for its next disk and takes it once', async () => {
  const game = await openDepartments();
  const now = app.sync.serverTimeBys;
  // One disk of three is there and the next is due in 62 seconds, shown as 00:01:02. The last
  // digit is cut off before comparing, so a second lost while the page opens does no harm.
  game.tell(({ player }) => {
    player.SetDisk(1);
    player.SetRecordReplyTime(now + 62);
  });
  const { view_luzhi: panel } = await openMain(STUDIO, game);
  expect([panel.txt_disk.text, panel.txt_disk_time.text.slice(0, 7)]).toEqual(['1/3', '00:01:0']);
  // Whatever was sent while the page opened is thrown away, as the whole log is compared below.
  game.sent.length = 0;
  // The moment is now in the past. Three seconds go by, and still the disk must be asked for once,
  // not at each tick.
  game.tell(({ player }) => player.SetRecordReplyTime(now - 1));
  pass(3000);
  expect([game.sent, panel.box_disk_time.visible]).toEqual([[['get_record_card']], false]);
});

test('a department is extended step by step, and a new star is celebrated', async () => {
  const game = await openDepartments();
  const { view } = await game.open(PageId.BUMEN_BUILD, (page) => page.setData(RELATIONS));
  const { view_pro: progress, view_star: star } = view;
  // Extension 6 is an ordinary step, so the window shows progress: the share reached and, in
  // brackets, what extension 7 adds to it.
  const [now, next] = [6, 7].map((id) => TemplateStore.getBumen_buildTempById(id)!);
  expect([progress.txt_pro.text, progress.txt_add.text]).toEqual([
    `${now.proportion}%`,
    `(+${next.proportion - now.proportion}%)`,
  ]);
  // The benefit now is 0.5 * 60 = 30 an hour. The reward of the next row is also counted by the
  // minute, so it is multiplied by 60 before it is added.
  expect([progress.txt_xy0.text, progress.txt_xy1.text]).toEqual([
    '效益加成：30/时',
    `效益加成：${30 + 60 * next.reward}/时`,
  ]);
  // The company is of scale 2, below the limit of this row, so the press gives a tip and no
  // request. Reaching the limit exactly is enough below.
  press(view.btn_build);
  expect([game.requests(), game.tips.length]).toEqual([[], 1]);
  game.tell(({ player }) => player.SetCompanyScale(now.limit));
  press(view.btn_build);
  press(view.btn_build);
  expect(game.requests()).toEqual([['build_extend_level', RELATIONS]]);

  const { general } = game.root;
  // Extension 7 is the step before a star: the window changes to its star view, but the number of
  // stars is still the same, so nothing is celebrated.
  game.tell(({ player }) => player.SetBuildExtendLv(RELATIONS - 1, 7));
  await loaded();
  expect([progress.visible, star.visible, general.getPage(PageId.BUMEN_BUILD_SUCCESS)]).toEqual([
    false,
    true,
    undefined,
  ]);
  // Extension 8 brings the star and with it the success window. The player's benefit was not
  // changed here, so 30 is taken as the value after the step, and the one before is counted back
  // by taking off the reward of row 8.
  game.tell(({ player }) => player.SetBuildExtendLv(RELATIONS - 1, 8));
  await loaded();
  const success = general.getPage(PageId.BUMEN_BUILD_SUCCESS)!.view;
  const { reward } = TemplateStore.getBumen_buildTempById(8)!;
  expect([success.txt_xy0.text, success.txt_xy1.text]).toEqual([
    `效益加成：${30 - 60 * reward}/时`,
    '效益加成：30/时',
  ]);
  // The last extension has no price any more, and a press gives the tip for a full department
  // instead of a request.
  game.tell(({ player }) => player.SetBuildExtendLv(RELATIONS - 1, 35));
  expect([view.txt_full.visible, view.view_cost.visible]).toEqual([true, false]);
  press(view.btn_build);
  expect([game.requests(), game.tips.at(-1)]).toEqual([[], '当前扩建已满级！']);
});

test('a guided extension leaves the window', async () => {
  const game = await openDepartments();
  // This guide goes on elsewhere, so the window must close by itself, but after the request has
  // gone out. Scale 9 keeps the limit from refusing the press.
  game.guideMgr.guid_id = GuideId.QUEST_BUMEN_BUILD;
  game.tell(({ player }) => player.SetCompanyScale(9));
  const { view } = await game.open(PageId.BUMEN_BUILD, (page) => page.setData(STUDIO));
  press(view.btn_build);
  expect(game.requests()).toEqual([['build_extend_level', STUDIO]]);
  expect(game.root.general.getPage(PageId.BUMEN_BUILD)).toBeUndefined();
});

test('a department is paid more for what is left of the day, never less', async () => {
  const game = await openDepartments();
  // At 14:30 nine and a half hours of the day are left. A begun hour counts in full, which is
  // where the factor 10 of the extra pay comes from.
  vi.spyOn(app.sync, 'serverTimeBys', 'get').mockReturnValue(new Date(2030, 4, 15, 14, 30).getTime() / 1000);
  // An employee who can work in the studio is looked up, because pay depends on who holds the
  // jobs. Ids count from 1, the staff lists from 0.
  const { id } = TemplateStore.data.tb_staff.find(({ title }) => title.includes(STUDIO))!;
  game.tell(({ player, staff }) => {
    player.SetbuildJobStaff(0, id);
    player.SetBuildSalaryRate(STUDIO - 1, 1);
    player.SetBuildSalaryRateBit(STUDIO - 1, true);
    staff.SetStaffId(id - 1, id);
    staff.SetStaffLevel(id - 1, 9);
    staff.SetStaffStar(id - 1, 1);
    staff.SetStaffState(id - 1, 1);
  });
  const { view } = await game.open(PageId.BUMEN_INFO_PAGE, (page) => page.setData(STUDIO));
  // Setting the value does not tell the page that the player has let go, so COMPLETE is fired by
  // hand.
  const slide = (value: number) => {
    view.slider.value = value;
    view.slider.fire(EngineEvent.COMPLETE, value);
  };
  // The slider has three steps at 0, 50 and 100 for the rates 0, 1 and 2; rate 1 stands at 50 and
  // is shown as 110%.
  expect([view.txt_state.text, view.txt_rate.text, view.slider.value]).toEqual(['积极', '110%', 50]);
  // 74.9 is nearer to 50 and changes nothing. 24.9 falls to step 0, which would lower the pay, so
  // the slider goes back to 50 with the one tip.
  slide(74.9);
  slide(24.9);
  expect([view.slider.value, view.box_pay.visible, game.tips]).toEqual([50, false, ['durav拒绝扣工资']]);
  // 75 is the first value that snaps up to 100, and the pay box opens with the difference in
  // hourly pay times 10.
  slide(75);
  const [now, then] = [1, 2].map((rate) => app.staffMgr.getBuMenSalaryByType(STUDIO, rate));
  const extra = 10 * (then - now);
  expect([view.slider.value, view.txt_pay.text, view.btn_sure.visible]).toEqual([100, `${extra}`, true]);
  game.sent.length = 0;
  press(view.btn_sure);
  press(view.btn_sure);
  // The two lists go out as text: the departments, here type 1, and their new rates, here 2. The
  // second press adds nothing.
  expect(game.sent).toEqual([['staff_grant_salary', '[1]', '[2]']]);
  // The new step comes before the answer.
  game.tell(({ player }) => player.SetBuildSalaryRate(STUDIO - 1, 2));
  game.answer('OPRATE_BUILD_SALARY', [{ type: 1, cur: 2, old: 1 }]);
  await loaded();
  const paid = game.root.general.getPage(PageId.NEWSPAPER_DAYPAY)!.view;
  expect([paid.txt_amount.text, paid.box_bm0.visible, paid.box_bm1.visible]).toEqual([
    `${extra}`,
    true,
    false,
  ]);
  expect([view.box_pay.visible, view.txt_rate.text]).toEqual([false, '125%']);

  // The rate is put back to 1 so that the same raise can be tried again. Banknotes equal to the
  // extra pay are enough; with one less the slider returns to 50 and the window about missing
  // banknotes opens.
  game.tell(({ player }) => {
    player.SetBuildSalaryRate(STUDIO - 1, 1);
    player.SetBanknote(extra);
  });
  slide(100);
  expect(view.box_pay.visible).toBe(true);
  game.tell(({ player }) => player.SetBanknote(extra - 1));
  slide(100);
  await loaded();
  expect([view.slider.value, game.root.general.isOpened(PageId.BANKNOTE_TIP_PAGE)]).toEqual([50, true]);
});

test('a new building can only be put up', async () => {
  const game = await openDepartments();
  const PRACTICE = 6;
  const page = await game.open(PageId.BUILDING_UP_PAGE, (opened) => opened.setData(PRACTICE));
  // The page is opened by the id of the row, whereas the request below carries its type.
  const row = TemplateStore.getBumenTempById(PRACTICE)!;
  expect([page.view.txt_name.text, page.view.txt_desc.text]).toEqual([row.name, row.bm_name]);
  // The mask comes 200 ms after the page opens, so 250 ms must pass before it can be expected.
  pass(250);
  await loaded();
  const { top } = game.root;
  expect(top.getPage(PageId.LOCK_MASK)).toBeDefined();
  press(page.view.btn_up);
  expect([game.requests(), top.getPage(PageId.LOCK_MASK)]).toEqual([[['build_level', row.type]], undefined]);
});

test('the grades of an ability are those of the company scale, for business only with a brand', async () => {
  // The brand is changed between two openings, and the page has to ask for it anew each time.
  const businessMgr = { brand: null as null | { jiequ: number } };
  const game = await openDepartments({ businessMgr });
  const thresholds = game.player.getBumenForceArr();
  // An ability equal to the third threshold reaches that grade: its star has picture 2, and the
  // next one still has picture 1.
  game.tell(({ player }) => player.SetBuMenFight(BUSINESS - 1, thresholds[2]));
  const open = async () => {
    const { view } = await game.open(PageId.FAXING_FORCE_TIP_PAGE, (page) => page.setData(BUSINESS));
    const { txt_caption, txt_need0, txt_need2, image_star2, image_star3 } = view;
    const seen = [txt_caption, txt_need0, txt_need2].map(({ text }) => text);
    // The skins end in a digit and '.png', so this slice picks the digit: 'tu_dian2.png' gives
    // '2'.
    const signs = [image_star2, image_star3].map(({ skin }) => skin.slice(-5, -4));
    game.root.general.closeAll();
    return [...seen, ...signs];
  };
  // Without a brand there are no thresholds to show, so the needs stay blank while the caption is
  // there all the same.
  expect((await open()).slice(0, 3)).toEqual(['奖励', '', '']);
  businessMgr.brand = { jiequ: 1 };
  expect(await open()).toEqual(['奖励', `<${thresholds[1]}`, `≥${thresholds[2]}`, '2', '1']);
});
