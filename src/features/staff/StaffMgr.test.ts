/*
 * Checks the staff manager against small tables through a game entered for each test. Each test
 * changes the server's objects with `tell` and then looks at what the manager answers, which pages
 * stand in `topUnder` and what the map has been told. Ids count from 1 and places from 0, so
 * member 1 stands at place 0 in every call.
 */
import { expect, test, vi } from 'vitest';
import { EngineEvent } from '../../engine/events/EngineEvent';
import { enterGame } from '../../testing/enterGame';
import { PageId } from '../../ui/registry/PageId';

const staff = (id: number, rest: object = {}) => ({
  id,
  quality: 1,
  ability: 100,
  xiaoyi: 10,
  salary: 50,
  attribute: [1, 50],
  title: [1],
  skill: [1],
  max_action: 5,
  ...rest,
});
/**
 * Members 1 and 2 serve department 1, member 2 also department 3, member 3 only department 2, and
 * member 4 none. Job 1 opens at building level 2, job 2 at extension 1.
 */
const tables = {
  tb_staff: [staff(1), staff(2, { title: [1, 3] }), staff(3, { title: [2] }), staff(4, { title: [] })],
  tb_staff_lv: [
    {
      id: 1,
      lv: 1,
      quality: 1,
      total_ability: 20,
      total_benefit: 5,
      total_salary: 30,
      street_lv: 2,
      cost: [19, 100],
    },
    {
      id: 2,
      lv: 2,
      quality: 1,
      total_ability: 40,
      total_benefit: 9,
      total_salary: 60,
      street_lv: 2,
      cost: [19, 200],
    },
  ],
  tb_staff_star: [
    {
      id: 1,
      lv: 1,
      quality: 1,
      total_ability: 10,
      total_benefit: 20,
      total_salary: 50,
      total_attr: 10,
      street_lv: 1,
      cost: [],
    },
  ],
  tb_staff_config: [{ id: 1, state_rate: [100, 120, 150], salary_ratio: [80, 100, 120], lt_finish_time: 3 }],
  tb_staff_skill: [{ id: 1, type: 13, effect: 4 }],
  tb_job: [
    { id: 1, type: 1, pos: 0, unlock: [1, 2] },
    { id: 2, type: 1, pos: 1, unlock: [2, 1] },
  ],
};

/**
 * The members come with one update right after entering, and the tests expect no newcomer page for
 * them. Whoever appears through a later `add` is announced. The first update is sent even without
 * members, so that it is over before `add` is used.
 */
function hire(...members: number[]) {
  const game = enterGame(tables);
  const add = (id: number, state = 0) =>
    game.tell(({ staff }) => {
      staff.SetStaffId(id - 1, id);
      staff.SetStaffLevel(id - 1, 1);
      staff.SetStaffStar(id - 1, 1);
      staff.SetStaffState(id - 1, state);
    });
  game.tell(({ staff }) => {
    for (const id of members) {
      staff.SetStaffId(id - 1, id);
      staff.SetStaffLevel(id - 1, 1);
      staff.SetStaffStar(id - 1, 1);
    }
  });
  // The data of each open page; for a newcomer that is his place and the award that came with him.
  const shown = () => game.uiRoot.topUnder.pages.map(({ data }) => data);
  return { ...game, add, shown };
}

test('ability, benefit and salary grow with level, stars and state', () => {
  const { staffMgr, add } = hire(1);
  add(1, 1);
  expect([staffMgr.getStaffAbilityByIndex(0), staffMgr.getStaffAbilityDiffByIndex(0)]).toEqual([167, 28]);
  // The 114 is the 95 at a salary ratio of 120 instead of 100.
  expect([
    staffMgr.getXyByIndex(0),
    staffMgr.getSalaryByIndex(0),
    staffMgr.getSalaryByIndex(0, 0, 0, 2),
  ]).toEqual([18, 95, 114]);
  // Without a row for the stars there is no salary, but the rest stays.
  expect([staffMgr.getSalaryByIndex(0, 0, 5), staffMgr.getStaffAbilityByIndex(0, 2, 5, false)]).toEqual([
    0, 140,
  ]);
  // Place 1 is not hired and still answers with the 100 of his template, while place 99 does not
  // exist and gives 0.
  expect([staffMgr.getStaffAbilityByIndex(1), staffMgr.getStaffAbilityByIndex(99)]).toEqual([100, 0]);
});

test('new staff appear one after the other, and on the map', async () => {
  const { add, shown, tell, game, uiRoot, staffMgr } = hire(1);
  expect([shown(), game.gameMgr.readyToAddWorker.mock.calls.length]).toEqual([[], 1]);
  tell(({ staff }) => {
    staff.SetStaffId(1, 2);
    staff.SetStaffId(2, 3);
  });
  add(4);
  // The awards are reported for place 2 before place 1, yet the pages keep the order in which the
  // two joined, each with its own award.
  staffMgr.getNewStaff(2, [1, 50]);
  staffMgr.getNewStaff(1, [2, 10]);
  const seen = [];
  while (shown().length > 0) {
    seen.push(...shown());
    uiRoot.topUnder.close(PageId.GET_NEW_STAFF_PAGE);
    // Gives the next page the chance to open after the close; otherwise the loop could find none
    // and stop early.
    await null;
  }
  expect(seen).toEqual([
    [1, [2, 10]],
    [2, [1, 50]],
    [3, []],
  ]);
});

test('new staff wait until the rewards have been looked at', () => {
  const { add, uiRoot } = hire();
  const rewards = uiRoot.topUnder.open(PageId.COMMON_REWARD_PAGE);
  add(1);
  expect(uiRoot.topUnder.pages).toEqual([rewards]);
  rewards.close();
  expect(uiRoot.topUnder.pages.map(({ pageId }) => pageId)).toEqual([PageId.GET_NEW_STAFF_PAGE]);
});

test('whoever is dismissed leaves the lists and the map, and can come back', () => {
  const { staffMgr, tell, game, shown } = hire(1, 2);
  const changed = vi.fn();
  staffMgr.on(EngineEvent.CHANGE, null, changed);
  const dismiss = (is: boolean) => tell(({ staff }) => staff.SetStaffFlag(0, 0, is));
  dismiss(true);
  expect([staffMgr.getStaffList(), staffMgr.getStaffList(true)].map((list) => list.length)).toEqual([1, 2]);
  expect([game.gameMgr.readyToRemoveWorker.mock.calls.length, shown()]).toEqual([1, []]);
  dismiss(false);
  // Each change fires once with the list of places, here `[0]`. Coming back counts as being new,
  // so his page opens again.
  expect([changed.mock.calls, shown()]).toEqual([[[[0]], [[0]]], [[0, []]]]);
});

test('staff are found by the departments that they can serve', () => {
  const { staffMgr } = hire(1, 2, 4);
  // The ids include member 3, who is not hired, whereas the places in the next line hold only
  // hired staff. Member 4 has no department and is missing even for 0.
  expect([0, 1, 2, 3].map((post) => staffMgr.getStaffIdsByPost(post))).toEqual([[1, 2, 3], [1, 2], [3], [2]]);
  expect([0, 1, 2].map((post) => staffMgr.getStaffsIndexsByPost(post))).toEqual([[], [0, 1], []]);
  expect([staffMgr.getStaffById(0), staffMgr.getStaffById(3), staffMgr.getMaxStaffAbility()?.id]).toEqual([
    null,
    null,
    1,
  ]);
});

test('a job waits for somebody once its building is large enough', () => {
  const { staffMgr, tell } = hire(1);
  const state = (level: number, extension: number, first: number) => {
    tell(({ player }) => {
      player.SetbuildLv(0, level);
      player.SetBuildExtendLv(0, extension);
      player.SetbuildJobStaff(0, first);
    });
    return staffMgr.checkJobRed(1);
  };
  // In turn: nothing is open; job 1 is open and free; job 1 is taken; job 2 has opened as well and
  // is free.
  expect([state(1, 0, 0), state(2, 0, 0), state(2, 0, 1), state(2, 1, 1)]).toEqual([
    false,
    true,
    false,
    true,
  ]);
  // With the only member in a job nobody is left to fill job 2, so the mark goes out although the
  // job is still free.
  tell(({ staff }) => staff.SetStaffJobs(0, 1));
  expect(staffMgr.checkJobRed(1)).toBe(false);
  expect([staffMgr.getBuMenStaffByType(1), staffMgr.getBuildSkillAddByType(1, 13)]).toEqual([[1], 4]);
});

test('a level costs banknotes and takes a company of some scale', () => {
  const { staffMgr, tell } = hire(1);
  const canRise = (scale: number, banknotes: number) => {
    tell(({ player }) => {
      player.SetCompanyScale(scale);
      player.SetBanknote(banknotes);
    });
    return staffMgr.checkStaffUpLevel(0);
  };
  // The price is in the row of the level that he has: 100 for leaving level 1, not the 200 of the
  // second row.
  expect([canRise(1, 100), canRise(2, 99), canRise(2, 100)]).toEqual([false, false, true]);
  // There is no row for a second star, and place 1 has nobody hired.
  expect([staffMgr.checkStaffUpStar(0), staffMgr.checkStaffUpLevel(1)]).toEqual([false, false]);
});
