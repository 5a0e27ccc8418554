/*
 * Opens the pages of the papers in a game set up for the tests and checks what they show, send and
 * say. Each test starts with openPapers, changes player data through game.tell and then compares
 * the view, game.sent or game.tips. Time is moved on with pass, which is how waiting for an answer
 * and the pause after the stamp are covered.
 */
import { expect, test, vi } from 'vitest';
import { app } from '../../core/app';
import { ClientData } from '../../core/platform/ClientData';
import { EngineEvent, EventDispatcher, type Image, stage, type ViewOf } from '../../engine';
import { PlayerData } from '../../objects/player/PlayerData';
import { TemplateStore } from '../../templates/TemplateStore';
import { findShown } from '../../testing/findShown';
import { openFeature } from '../../testing/openFeature';
import { loaded, pass } from '../../testing/openUi';
import { press } from '../../testing/press';
import { PageId } from '../../ui/registry/PageId';
import { SystemId } from '../../ui/registry/SystemId';
import { pages } from './pages';

const { BIT_IS_SEE_QIYE_RIBAO, BIT_IS_SEE_QIYE_ZHOUBAO } = PlayerData;
const RECORDS_TARGET = 1;
/**
 * One value rises and the other falls, so a single report covers both a shown and a hidden arrow.
 * No prize is found for 99, and rank_2 is missing and has to come out as 0.
 */
const REPORT = {
  chaopiao: 123456,
  yinyuebi: 900,
  xiaoyi_min: 500,
  xiaoyi_max: 800,
  force_min: 700,
  force_max: 600,
  record: { name: '晨光', sale: 20000 },
  rank: 8,
  prize: 99,
  rank_1: 2,
  is_query: false,
};

/** A company with one member of staff in the recording studio and one in business, at half past two. */
async function openPapers() {
  // Both talks of the day paper count as given, so no talk opens over the page. The bit of the
  // week paper is missing until a test adds it.
  const marks = new Set<number>([ClientData.GUID_RIBAO1, ClientData.GUID_RIBAO2]);
  const clientDataRemoteMgr = Object.assign(new EventDispatcher(), {
    getNewStaffState: () => true,
    getCommonBit: (mark: number) => marks.has(mark),
  });
  const game = await openFeature(pages, { clientDataRemoteMgr });
  // Months count from 0, so 4 is May. The game reckons in seconds and Date in milliseconds, hence
  // the division.
  vi.spyOn(app.sync, 'serverTimeBys', 'get').mockReturnValue(new Date(2030, 4, 15, 14, 30).getTime() / 1000);
  // Takes the first template whose title includes department 1 and the first that includes
  // department 4.
  const [studio, business] = [1, 4].map(
    (type) => TemplateStore.data.tb_staff.find(({ title }) => title.includes(type))!,
  );
  game.tell(({ player, staff }) => {
    player.SetBanknote(1e6);
    player.SetQiYeRiBao(JSON.stringify(REPORT));
    player.SetQiYeZhouBao(JSON.stringify(REPORT));
    for (const { id } of [studio, business]) {
      // Ids begin at 1 and places at 0, hence id - 1.
      staff.SetStaffId(id - 1, id);
      staff.SetStaffLevel(id - 1, 1);
      staff.SetStaffStar(id - 1, 1);
    }
  });
  await loaded();
  // Closes what the new data has brought up by itself, before a test opens its own page.
  game.root.topUnder.closeAll();
  // Emptied in place, because the returned object shares this list with the game that goes on
  // filling it.
  game.sent.length = 0;
  const isOpen = (id: number) => game.root.general.isOpened(id);
  return { ...game, marks, isOpen };
}

/**
 * The department counts from 0 here, like the names in the view. The panel acts on COMPLETE, so
 * setting the value alone would not be noticed.
 */
const slide = (view: ViewOf<'RiBaoZhouBao_RBUI'>, department: number, value: number) => {
  view[`slider${department}`].value = value;
  view[`slider${department}`].fire(EngineEvent.COMPLETE, value);
};

test('a new paper begins with its cover, tells of the day and counts as read when it closes', async () => {
  const game = await openPapers();
  const { view } = await game.open(PageId.NEWSPAPER_DAY);
  expect([view.box_cover, view.box_report, view.btn_close].map(({ visible }) => visible)).toEqual([
    true,
    false,
    false,
  ]);
  press(view.box_click);
  const texts = ['txt_chaopiao', 'txt_xy1', 'txt_xy_add', 'txt_record', 'txt_rank', 'txt_prize'] as const;
  // 123456 is shortened and 20000 is not. The rise is 800 - 500 = 300.
  expect(texts.map((name) => view[name].text)).toEqual([
    '12.3万',
    '800/小时',
    '300',
    '晨光(20000)',
    '八强',
    '未获得奖项',
  ]);
  // What has fallen is not told.
  expect([view.image_xy_up.visible, view.image_nl_up.visible]).toEqual([true, false]);
  press(view.btn_sure);
  expect(game.sent).toEqual([['buy_add_timer', 14, 0]]);

  // Now the paper has been read and its report cannot be parsed. The page must still open on its
  // figures, and closing it must not report the reading again.
  game.tell(({ player }) => {
    player.SetPlayerBit(BIT_IS_SEE_QIYE_RIBAO, true);
    player.SetQiYeRiBao('[broken');
  });
  const again = (await game.open(PageId.NEWSPAPER_DAY, (page) => page.setData())).view;
  expect([again.box_report.visible, again.txt_record.text]).toEqual([true, '未录制唱片']);
  press(again.btn_close);
  expect(game.sent.length).toBe(1);
});

test('salaries can only rise, where there is staff, as far as the banknotes reach', async () => {
  const game = await openPapers();
  // With this system closed the fourth row is hidden, yet the staff of that department still
  // counts in the total below.
  game.closed.add(SystemId.SYS_TUIGUANG);
  game.tell(({ player }) => {
    // Department 1 is on step 1 and already paid for today, so it adds to the total only when it
    // is raised.
    player.SetBuildSalaryRate(0, 1);
    player.SetBuildSalaryRateBit(0, true);
  });
  const { view } = await game.open(PageId.NEWSPAPER_DAY, (page) => page.setData());
  press(view.btn_salary);
  expect([view.box_bm0, view.box_bm3].map(({ visible }) => visible)).toEqual([true, false]);
  const { salary_ratio: ratios } = TemplateStore.getStaff_configTempById(1)!;
  // What the staff of a department earns in an hour. An unpaid day costs 24 of these, a raise at
  // half past two only the 10 hours from 14 to 24.
  const hourly = (type: number) =>
    app.staffMgr.getStaffsByPost(type).reduce((sum, staff) => sum + app.staffMgr.getSalaryByIndex(staff), 0);
  // Business has not got anything today.
  const rest = Math.floor((hourly(4) * 24 * ratios[0]) / 100);
  expect(view.txt_total.text).toBe(`${rest}`);
  // 24 lies below the step in force, and the second department has no staff, so both sliders go
  // back, to 50 and to 0.
  slide(view, 0, 24);
  slide(view, 1, 60);
  expect([view.slider0.value, view.slider1.value]).toEqual([50, 0]);
  slide(view, 0, 75);
  const rise = Math.floor((hourly(1) * 10 * (ratios[2] - ratios[1])) / 100);
  expect([view.slider0.value, view.txt_total.text]).toEqual([100, `${rest + rise}`]);
  // One banknote too few is already enough for a refusal.
  game.tell(({ player }) => player.SetBanknote(rest + rise - 1));
  slide(view, 0, 100);
  expect(view.slider0.value).toBe(50);
  expect(game.tips).toEqual([
    'durav拒绝扣工资',
    '公关部没有员工呢，快去招募吧~~',
    '公司当前钞票不足，无法提高员工薪资发放比例~',
  ]);
});

test('all salaries rise at once; the paper closes when they are paid, and stays when they are not', async () => {
  const game = await openPapers();
  const { view } = await game.open(PageId.NEWSPAPER_DAY, (page) => page.setData());
  press(view.btn_salary);
  press(view.btn_onekey);
  expect([0, 1, 2, 3].map((i) => view[`slider${i}`].value)).toEqual([100, 0, 0, 100]);
  // All departments with staff are at the top by now, so this press only brings the second tip.
  press(view.btn_onekey);
  expect(game.tips).toEqual(['公关部市场部没有员工呢，快去招募吧~', '当前所有部门员工能力发挥度均为最高~']);
  press(view.btn_sure_0);
  // The first request is still waiting, so this press must not send another.
  press(view.btn_sure_0);
  const request = ['staff_grant_salary', '[1,2,3,4]', '[2,0,0,2]'];
  // splice(0) also empties the list, so the next comparison would see new requests only.
  expect(game.sent.splice(0)).toEqual([request]);
  // Long enough for the request to count as failed. The page stays open and can ask again.
  pass(3100);
  expect([game.tips.at(-1), game.isOpen(PageId.NEWSPAPER_DAYPAY)]).toEqual(['支付失败，请重试~', false]);
  press(view.btn_sure_0);
  // The next page shows the steps that were asked for; onPaid does not look at the content of the
  // answer.
  game.answer('OPRATE_BUILD_SALARY', [{ type: 1, cur: 2, old: 0 }]);
  await loaded();
  expect(game.isOpen(PageId.NEWSPAPER_DAY)).toBe(false);
  const paid = game.root.general.getPage(PageId.NEWSPAPER_DAYPAY)!.view!;
  expect(paid.txt_name0.text).toBe('录音室员工能力：');
  expect(paid.txt_state0.innerHTML).toMatch(/^125%\(.*\+25%.*\)$/);
});

test('when the banknotes are gone by then, nobody gets more or less', async () => {
  const game = await openPapers();
  game.tell(({ player }) => {
    player.SetBuildSalaryRate(0, 1);
    player.SetBuildSalaryRateBit(0, true);
    // Raised on the page of the department, and not paid yet.
    player.SetBuildSalaryRate(3, 1);
  });
  const { view } = await game.open(PageId.NEWSPAPER_DAY, (page) => page.setData());
  press(view.btn_salary);
  press(view.btn_onekey);
  // The sliders already stand at the top when the money goes, so paying has to take them back.
  game.tell(({ player }) => player.SetBanknote(0));
  press(view.btn_sure_0);
  // These are the steps in force, not the [2,0,0,2] that the sliders showed.
  expect(game.sent).toEqual([['staff_grant_salary', '[1,2,3,4]', '[1,0,0,1]']]);
});

test('the paper of the week is read, and a target chosen', async () => {
  const game = await openPapers();
  const { view } = await game.open(PageId.NEWSPAPER_WEEK);
  press(view.box_click);
  expect([view.txt_rank0.text, view.txt_rank1.text]).toEqual(['2', '0']);
  // The first press stamps the paper and reports it as read. The second falls into the pause and
  // must not report it again.
  press(view.btn_close);
  press(view.btn_close);
  expect([game.sent.splice(0), view.image_stamp.visible]).toEqual([[['qiye_zhoubao', 0, 0]], true]);
  // The same word of the player counts lent artists too.
  game.tell(({ player }) => player.SetRentStarCount(3));
  expect(view.box_list.visible).toBe(false);
  // Just over the 1000 that the stamp stays in view; before that the list must not appear.
  pass(1100);
  expect(view.box_list.visible).toBe(true);
  press(view.btn_sure);
  expect(game.tips).toEqual(['请选择本周目标哟~']);
  // Stands for a tap on the first target, which is the one with id 1.
  view.list.selectedIndex = 0;
  press(view.btn_sure);
  expect(game.sent).toEqual([['qiye_zhoubao', 1, RECORDS_TARGET]]);
  // The choice counts as taken when the player's data changes, so no separate answer is needed
  // here.
  game.tell(({ player }) => player.SetWeekTaskType(RECORDS_TARGET));
  await loaded();
  expect([view.box_target.visible, view.btn_go.visible]).toEqual([true, true]);
  // Looked up anew at each call, because the skin changes with the count. The name tu_wdc does not
  // contain tu_dc, so the two matches cannot be confused.
  const stamp = () => (findShown(stage, 'image_stamp') as Image).skin;
  expect(stamp()).toMatch('tu_wdc');
  game.tell(({ player }) => player.SetWeekTaskCount(3));
  expect(stamp()).toMatch('tu_dc');
  press(view.btn_close);
  expect(game.isOpen(PageId.NEWSPAPER_WEEK)).toBe(false);
});

test('who only comes to choose a target leaves with it', async () => {
  const game = await openPapers();
  // The second argument makes the page close once a target is set, instead of showing it.
  const { view } = await game.open(PageId.NEWSPAPER_WEEK, (page) => page.setData(2, true));
  expect(view.box_list.visible).toBe(true);
  game.tell(({ player }) => player.SetWeekTaskType(RECORDS_TARGET));
  expect(game.isOpen(PageId.NEWSPAPER_WEEK)).toBe(false);
});

test('a read paper leads on at once, and ends with the game wherever it is', async () => {
  const game = await openPapers();
  // For a read paper closing the figures goes straight to the list, with no stamp to wait for and
  // nothing to send.
  game.tell(({ player }) => player.SetPlayerBit(BIT_IS_SEE_QIYE_ZHOUBAO, true));
  const { view } = await game.open(PageId.NEWSPAPER_WEEK, (page) => page.setData());
  press(view.btn_close);
  expect(view.box_list.visible).toBe(true);
  game.root.general.closeAll();
  await game.open(PageId.NEWSPAPER_WEEK, (page) => page.setData());
  game.root.general.closeAll();
  expect([game.isOpen(PageId.NEWSPAPER_WEEK), game.sent]).toEqual([false, []]);
});

test('papers that have not come out cannot be opened', async () => {
  const game = await openPapers();
  game.tell(({ player }) => player.SetQiYeRiBao(''));
  const { view } = await game.open(PageId.NEWSPAPER);
  press(view.btn_day);
  press(view.btn_week);
  expect([game.tips, view.image_red.visible]).toEqual([['还不能查看哟', '周报暂未解锁~'], false]);
  // The bit is asked at each tap, so the open page needs no refresh for the same button to work.
  game.marks.add(ClientData.WEEK_PAPER);
  press(view.btn_week);
  await loaded();
  expect(game.isOpen(PageId.NEWSPAPER_WEEK)).toBe(true);
});
