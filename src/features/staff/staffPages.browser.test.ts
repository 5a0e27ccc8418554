/*
 * Drives the staff pages in a browser through the game that openFeature sets up. A test builds its
 * company with openStaff, plays the server by changing synchronised data through `tell`, presses
 * controls, and then checks views, open pages, tips and requests. Many expectations rest on rows
 * of the templates, such as names, costs and the last level or star, so a change of those tables
 * can make tests fail although the pages work.
 */
import { expect, test, vi } from 'vitest';
import { app } from '../../core/app';
import { EventDispatcher } from '../../engine';
import { PlayerData } from '../../objects/player/PlayerData';
import { TemplateStore } from '../../templates/TemplateStore';
import type { Tell } from '../../testing/connect';
import { openFeature } from '../../testing/openFeature';
import { loaded, pass } from '../../testing/openUi';
import { press } from '../../testing/press';
import { TongyongTipsPage } from '../../ui/popups/TongyongTipsPage';
import { PageId } from '../../ui/registry/PageId';
import { SystemId } from '../../ui/registry/SystemId';
import { pages as auctionPages } from '../business/auction/pages';
import { pages as storePages } from '../store/pages';
import type { AppointJobCell } from './appointment/AppointJobCell';
import { pages } from './pages';
import { STAFF_SELECT, staffChoice } from './staffChoice';
import { StaffTask } from './staffRows';
import type { StaffListCell } from './window/StaffListCell';

/**
 * The first four are staff ids; the last is the number of the flag that marks a dismissal.
 */
const [ZHAO, ZHEN, WU, HAN, DISMISSED] = [1, 2, 8, 14, 0];

/** Staff by their ids, each with his level and stars. */
const hire = (tell: Tell, members: Record<number, readonly [level: number, stars: number]>) =>
  tell(({ staff }) => {
    for (const [id, [level, stars]] of Object.entries(members)) {
      // Object.entries turns the ids into strings, hence the plus; the server's arrays count from
      // 0, so id 8 is stored at 7.
      staff.SetStaffId(+id - 1, +id);
      staff.SetStaffLevel(+id - 1, level);
      staff.SetStaffStar(+id - 1, stars);
    }
  });

/**
 * Opens the game with these staff already hired and returns it with two helpers, `requests` and
 * `show`.
 */
async function openStaff(members: Parameters<typeof hire>[1] = {}) {
  // A real dispatcher with fixed answers, so that listening to this manager works while nothing
  // gets stored.
  const clientDataRemoteMgr = Object.assign(new EventDispatcher(), {
    getNewStaffState: () => true,
    getIntFieldData: () => 0,
    getStringFieldData: () => '',
    setIntFieldData: vi.fn(),
    setStrFieldData: vi.fn(),
  });
  // Pages of other features are registered too, because some taps lead out of the staff pages, as
  // in the test about auctions.
  const game = await openFeature(
    pages,
    { clientDataRemoteMgr },
    { ...auctionPages, ...storePages, TongyongTipsPage },
  );
  // Does nothing when called, so a lack of money cannot lead away from the page under test.
  vi.spyOn(app.uiRoot, 'gotoRechage').mockReturnValue();
  // What the company has when the game begins is no news.
  hire(game.tell, members);
  // A common start for the tests: scale 4 and the first four departments, stored at 0 to 3, at
  // level 1. Tests that need another size set it themselves.
  game.tell(({ player }) => {
    player.SetCompanyScale(4);
    player.SetCompanyLv(1);
    player.SetDiamond(1000);
    for (const type of [0, 1, 2, 3]) player.SetbuildLv(type, 1);
  });
  // Empties the log while reading it, so each call tells only what has been sent since the one
  // before; names without the prefix are dropped as well.
  const requests = () => game.sent.splice(0).filter(([name]) => `${name}`.startsWith('staff_'));
  // Closes the page that greets new staff, so that a test does not begin with one left from
  // hiring.
  app.uiRoot.topUnder.close(PageId.GET_NEW_STAFF_PAGE);
  // Waits for the page and then lets a little time pass, so that the view is drawn before it is
  // read.
  const show = async (id: number, ...data: unknown[]) => {
    const page = await game.open<number>(id, (opened) => opened.setData(...data));
    pass(64);
    return page.view;
  };
  return { ...game, requests, show };
}

test('those who work come first, then who has left, then strangers; a tap leads to each', async () => {
  const { show, tell, root } = await openStaff({ [ZHAO]: [3, 1], [WU]: [1, 2], [HAN]: [5, 1] });
  // Flagged after being hired, so he stays owned but is no longer active.
  tell(({ staff }) => staff.SetStaffFlag(HAN - 1, DISMISSED, true));
  const view = await show(PageId.STAFF_MAIN_PAGE, 0);
  // HAN has the highest level yet comes last of the three, because he was dismissed. WU, with more
  // stars, stands before ZHAO, who has the higher level.
  expect(view.list_staff.array.slice(0, 3)).toEqual([WU, ZHAO, HAN]);
  // The second cell is skipped; the fourth belongs to somebody who was not hired.
  const [first, , gone, stranger] = view.list_staff.cells.map((cell: StaffListCell) => cell.view);
  expect([first.txt_name.text, gone.box_flag.visible, stranger.box_lock.visible]).toEqual([
    '吴忧LV.1',
    true,
    true,
  ]);
  view.tab_staff.selectedIndex = 2;
  const departments = view.list_staff.array.map((id: number) => TemplateStore.getStaffTempById(id)!.title);
  // The set drops repeats: this tab may list nobody with a title other than 3.
  expect(new Set(departments.flat())).toEqual(new Set([3]));
  view.tab_staff.selectedIndex = 0;
  press(view.list_staff.cells[0]);
  await loaded();
  expect(root.general.isOpened(PageId.STAFF_UP_PAGE)).toBe(true);
});

test('a window for headhunting that is closed shows the staff', async () => {
  const { show, closed } = await openStaff({ [ZHAO]: [1, 1] });
  // Closed after the game has opened but before the page is asked for, so the page must check it
  // on opening.
  closed.add(SystemId.SYS_YGZM2);
  const view = await show(PageId.STAFF_MAIN_PAGE, 1);
  // Tab 1 was asked for, but tab 0 must be selected.
  expect([view.btn_tab.selectedIndex, view.box_staff.visible, view.view_employ.visible]).toEqual([
    0,
    true,
    false,
  ]);
});

test('a level is asked for when the company is large and rich enough', async () => {
  const { show, tell, requests, tips } = await openStaff({ [ZHAO]: [1, 1] });
  // The row for level 1 at quality 2; its cost is a pair of item and count, of which the count is
  // used below.
  const { cost } = TemplateStore.getStaff_lvTempSort(1, 2)!;
  const view = await show(PageId.STAFF_UP_PAGE, ZHAO - 1);
  expect([view.view_cur.txt_lv.text, view.view_next.txt_lv.text]).toEqual(['LV.1', 'LV.2']);
  press(view.btn_up);
  // The company is large enough here, but there is no money yet, so nothing may be sent.
  expect(requests()).toEqual([]);
  tell(({ player }) => {
    player.SetBanknote(cost[1]);
    // Now the money is there and the size is missing, which isolates the other condition.
    player.SetCompanyScale(0);
  });
  press(view.btn_up);
  // One tip in total: the size is explained, while the earlier press for lack of money added none.
  expect([requests(), tips.length]).toEqual([[], 1]);
  tell(({ player }) => player.SetCompanyScale(1));
  press(view.btn_up);
  // The second press comes before any answer and must not send a second request.
  press(view.btn_up);
  expect(requests()).toEqual([['staff_level', ZHAO]]);
  // Level 30 has no row after it for this quality, so the page changes to its full view.
  tell(({ staff }) => staff.SetStaffLevel(0, 30));
  expect([view.btn_up.visible, view.box_full.visible, view.view_full.txt_lv.text]).toEqual([
    false,
    true,
    'LV.30',
  ]);
});

test('a new star is celebrated once, with what it has changed', async () => {
  // Nine stars leave exactly one to gain, so the same step also shows the full state.
  const { show, tell, requests, root } = await openStaff({ [ZHAO]: [1, 9], [ZHEN]: [1, 1] });
  tell(({ player }) => {
    // Plenty of everything, so that neither price nor size stands in the way of the star.
    player.SetSignaturePen(1e4);
    player.SetBanknote(1e9);
    player.SetCompanyScale(35);
  });
  const view = await show(PageId.STAFF_INFO_PAGE, ZHAO - 1, 2);
  // Read before the star arrives, to be compared with the old value on the page of celebration.
  const before = view.view_cur.txt1.text;
  press(view.btn_culture);
  press(view.btn_culture);
  expect(requests()).toEqual([['staff_star', ZHAO]]);
  // Plays the server's answer to the request; only then may the celebration open.
  tell(({ staff }) => staff.SetStaffStar(ZHAO - 1, 10));
  await loaded();
  const result = root.general.getPage(PageId.STAFF_UP_STAR_PAGE)!;
  expect([result.view.txt_old1.text, view.box_full.visible]).toEqual([before, true]);
  result.close();
  // A star for somebody whom this page does not show must not open it again.
  tell(({ staff }) => staff.SetStaffStar(ZHEN - 1, 2));
  expect(root.general.isOpened(PageId.STAFF_UP_STAR_PAGE)).toBe(false);
});

test('whoever has been dismissed comes back for a price, and his page closes', async () => {
  const { show, tell, requests, root } = await openStaff({ [ZHAO]: [1, 1] });
  // He has to be dismissed before the page opens, since that is what it offers to undo.
  tell(({ staff }) => staff.SetStaffFlag(0, DISMISSED, true));
  const view = await show(PageId.STAFF_INFO_PAGE, ZHAO - 1, 1);
  press(view.btn_employ);
  expect(requests()).toEqual([['staff_recover', ZHAO]]);
  // The page closes on the server's change, not on the press.
  tell(({ staff }) => staff.SetStaffFlag(0, DISMISSED, false));
  expect(root.general.isOpened(PageId.STAFF_INFO_PAGE)).toBe(false);
});

test('what is explained of somebody lies in front of the reward in which he was tapped', async () => {
  const { open, tap, root } = await openStaff();
  // Opened in the layer of rewards instead of the general one.
  await open(PageId.STAFF_INFO_PAGE, (page) => page.setData(ZHAO - 1, 1, false), 'topUnder');
  await tap('image_state_tip');
  // The help must join that layer; in the general one, which has to stay empty, it would lie
  // behind.
  expect([root.topUnder.getTopKey(), root.general.isHavePage]).toEqual([PageId.TONGYONG_TIPS, false]);
});

test('interviewers are seated, and one recruit is asked for at a time', async () => {
  const { show, tell, requests, tips, root } = await openStaff({
    [ZHAO]: [1, 1],
    [ZHEN]: [9, 1],
    [WU]: [1, 1],
  });
  const { view_employ: view } = await show(PageId.STAFF_MAIN_PAGE, 1);
  // Three seats are open at this scale.
  press(view.view_ms_3);
  expect(tips).toEqual(['暂未解锁哟~']);
  press(view.view_ms_0);
  // Answers as the page of choice would, with a JSON list of ids; that page, opened by the press,
  // is then closed by hand.
  staffChoice.event(STAFF_SELECT, JSON.stringify([ZHAO]));
  root.general.close(PageId.PVE_STAFF_EDIT);
  press(view.btn_zm);
  press(view.btn_zm);
  // One request for two presses. The list has a place for each of the five interviewers, with 0
  // for an empty seat.
  expect(requests()).toEqual([['staff_task_zhaomu', `[${ZHAO},0,0,0,0]`]]);
  press(view.btn_onekey);
  const seated = [0, 1, 2, 3].map((i) => view[`view_ms_${i}`].img_head.visible);
  // The two other members fill the open seats, and the locked one stays empty.
  expect(seated).toEqual([true, true, true, false]);
  // The server's side of a search that has begun: a task, some progress and the person being
  // looked for.
  tell(({ player }) => {
    player.SetPlayerBit(PlayerData.BIT_ONE_STAFF_TASK, true);
    player.SetStaffRecruitTaskId(1);
    player.SetStaffRecruitJinDu(15);
    player.SetStaffRecruitId(HAN);
  });
  await loaded();
  expect([view.box_no.visible, view.box_have.visible]).toEqual([false, true]);
  expect(root.general.isOpened(PageId.STAFF_SEARCH)).toBe(true);
  // Long enough for the search to run out and give way to the page of the reward.
  pass(3100);
  await loaded();
  expect(root.general.isOpened(PageId.STAFF_GET_JL_PAGE)).toBe(true);
});

test('a tap on somebody who has a seat already leaves the choice', async () => {
  const { show, tap, tips } = await openStaff({ [ZHAO]: [1, 1], [ZHEN]: [9, 1] });
  // ZHAO is handed over as seated already, which leaves ZHEN as the one who can be chosen.
  await show(PageId.PVE_STAFF_EDIT, null, StaffTask.ANY, [ZHAO]);
  const onChosen = vi.fn();
  // The spy serves both as the receiver and as the handler that `on` takes.
  staffChoice.on(STAFF_SELECT, onChosen, onChosen);
  for (const control of ['list.0', 'list.1', 'btn_use']) await tap(control);
  // One of the two rows tapped is ZHAO: he causes the tip and neither joins nor undoes the choice
  // of ZHEN.
  expect([tips, onChosen.mock.calls]).toEqual([['员工已上阵'], [[`[${ZHEN}]`]]]);
});

test('whoever lacks staff for the auctions is led to the headhunters, who seat somebody for themselves', async () => {
  const { open, tap, root } = await openStaff({ [ZHAO]: [1, 1] });
  // Stays open under the staff pages, so that it could react to a choice made there.
  const auction = await open(PageId.BUSINESS_AUCTION_CMDH_PAGE);
  await tap('box_staff');
  await tap('list.0.box_jump');
  await tap('view_ms_0');
  await tap('list.0');
  await tap('btn_use');
  const seat = root.general.getPage(PageId.STAFF_MAIN_PAGE)!.view.view_employ.view_ms_0;
  // The choice fills the seat for which it was made. The auction, though open as well, must not
  // take it for its own.
  expect([seat.img_head.visible, auction.view.btn_sure.visible]).toEqual([true, false]);
});

test('whoever has hired everybody is told that nobody is left to look for', async () => {
  const everybody = await openStaff();
  // Hires one of each template row, at level 1 with one star.
  hire(everybody.tell, Object.fromEntries(TemplateStore.data.tb_staff.map(({ id }) => [id, [1, 1]])));
  const { view_employ: view } = await everybody.show(PageId.STAFF_MAIN_PAGE, 1);
  press(view.btn_zm);
  expect([everybody.tips, view.view_staff_0.visible]).toEqual([['所有员工都已加入公司了哟~'], false]);
});

test('a task is paid, waited for or finished at once, and a reached chest is claimed', async () => {
  const { show, tell, requests } = await openStaff({ [ZHAO]: [1, 1] });
  const now = 1000;
  // A fixed clock in seconds, so that the end of a wait can be set exactly.
  vi.spyOn(app.sync, 'serverTimeBys', 'get').mockReturnValue(now);
  // Used below as ids of tasks: the first asks for something to be given, the second for a wait.
  const [GIVE, WAIT] = [1, 2];
  tell(({ player }) => {
    player.SetStaffRecruitTaskId(GIVE);
    player.SetStaffRecruitJinDu(30);
    player.SetStaffRecruitId(HAN);
  });
  const { view_employ: view } = await show(PageId.STAFF_MAIN_PAGE, 1);
  // Joins the names of the visible buttons, so a comparison also fails if a second one shows.
  const buttons = () => ['btn_zs', 'box_quick', 'btn_get'].filter((name) => view[name].visible).join();
  // Without dollars the gift cannot be paid, which leaves only the quick way.
  expect(buttons()).toBe('box_quick');
  tell(({ player }) => player.SetDollar(1e5));
  expect(buttons()).toBe('btn_zs');
  press(view.btn_zs);
  // For a gift the value is the amount given; 1 is enough for this task.
  tell(({ player }) => player.SetStaffRecruitTaskVal(1));
  expect(buttons()).toBe('btn_get');
  press(view.btn_get);
  // Progress of 30 does not reach the second chest, so a press only previews what is in it.
  press(view.view_bx_1);
  expect([view.box_reward_pre.visible, view.box_click.visible]).toEqual([true, true]);
  // Puts the preview away before the first chest, which has been reached, is claimed.
  press(view.box_click);
  press(view.view_bx_0);
  // The whole log since opening, in order; the preview has sent nothing.
  expect(requests()).toEqual([['staff_do_task'], ['staff_task_reward', 0], ['staff_task_jindu_award', 0]]);
  tell(({ player }) => {
    player.SetStaffRecruitTaskId(WAIT);
    // For a wait the value is the time at which it ends, here 61 seconds ahead.
    player.SetStaffRecruitTaskVal(now + 61);
  });
  expect([buttons(), view.lab_task_des.visible]).toEqual(['box_quick', true]);
  // Exactly the end, which already counts as done, since isDone compares with >=. The page notices
  // once a little more than a second has passed.
  vi.spyOn(app.sync, 'serverTimeBys', 'get').mockReturnValue(now + 61);
  pass(1100);
  expect(buttons()).toBe('btn_get');
});

test('a job is given to somebody of the department, and an expert shows his skill', async () => {
  const { show, tell, requests } = await openStaff({ [ZHAO]: [1, 1], [ZHEN]: [1, 1], [WU]: [1, 1] });
  const view = await show(PageId.STAFF_APPOINT_PAGE, 1, 0);
  // A row without an index appears as 'jump', so the comparison also shows that none is listed.
  const rows = () => view.list_staff.array.map((row: { index?: number }) => row.index ?? 'jump');
  // ZHEN is hired but missing here, as she does not belong to this department.
  expect(rows()).toEqual([WU - 1, ZHAO - 1]);
  const cell = (i: number) => view.list_staff.cells[i].view;
  press(cell(1).box_view);
  // Only the row that was pressed offers its button.
  expect([cell(0).btn_use.visible, cell(1).btn_use.visible]).toEqual([false, true]);
  press(cell(1).btn_use);
  expect(requests()).toEqual([['staff_nominate', ZHAO, 1]]);
  // An appointment is kept twice, as the job of the person and as the person in the job; both are
  // set, as the server would.
  tell(({ player, staff }) => {
    staff.SetStaffJobs(ZHAO - 1, 1);
    player.SetbuildJobStaff(0, ZHAO);
  });
  expect([view.box_skill_effect.visible, cell(1).image_dqrm.visible]).toEqual([true, true]);
  // The second job is locked, the others take an extension.
  const jobs = view.list_job.cells.map((one: AppointJobCell) => one.view.box_limit.visible);
  expect(jobs).toEqual([false, true, true, true]);
});

test('somebody new tells who he is; an award that comes later is added', async () => {
  const { tell, root, staffMgr } = await openStaff({ [ZHAO]: [1, 1] });
  // An id that appears after the start is a partial update, which is what makes somebody a
  // newcomer.
  tell(({ staff }) => staff.SetStaffId(HAN - 1, HAN));
  await loaded();
  const { view } = root.topUnder.getPage(PageId.GET_NEW_STAFF_PAGE)!;
  expect([view.txt_name.text, view.box_reward.visible]).toEqual(['韩笑', false]);
  // Takes the index, not the id, and a pair of item and count. The page is open already and must
  // show the reward without being opened anew.
  staffMgr.getNewStaff(HAN - 1, [1, 50]);
  expect([view.box_reward.visible, view.view_item0.label_count.text]).toEqual([true, '50']);
  // Gives the text, which is typed out bit by bit, time to become complete.
  pass(3000);
  expect(view.lab_typer.text).toBe(TemplateStore.getStaffTempById(HAN)!.describe);
});
