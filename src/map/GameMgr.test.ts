import { afterEach, expect, test, vi } from 'vitest';
import { closeCompany, Job, openCompany, TestStaff } from '../testing/testCompany';
import { CityMap } from './CityMap';
import { GameMgr } from './GameMgr';
import { AvatarAction } from './units/AvatarAction';
import { WorkerStatus, WorkStatus } from './units/workerStates';

// Restoring the mocks also gives `console.error` back, which several tests silence.
afterEach(() => {
  closeCompany();
  vi.restoreAllMocks();
});

const BOSS_OFFICE = 7;
/**
 * Ids count from 1, so `staff[4]` has id 5.
 */
const team = (count: number, job = 0) => Array.from({ length: count }, (_, i) => new TestStaff(i + 1, job));
/**
 * Returns the spy, so that a test can also count the errors.
 */
const muteErrors = () => vi.spyOn(console, 'error').mockImplementation(() => {});

type Company = ReturnType<typeof openCompany>;
const idsOf = ({ gameMgr }: Company) => gameMgr.workers.map(({ id }) => id);
/** Everybody and everything on the current map, by class. */
function census({ mapManager }: Company): Record<string, number> {
  const count: Record<string, number> = {};
  // Visits units that have entered the map; those still waiting for its record are not counted.
  mapManager.curMap!.forEachUnit(({ constructor: { name } }) => {
    count[name] = (count[name] ?? 0) + 1;
  });
  return count;
}

test('half an hour in the company: staff arrive, work, tire, rest and come back', () => {
  const staff = team(12);
  staff[4].job = Job.DJ;
  staff[7].job = Job.EDITOR;
  const { gameMgr, pass } = openCompany(staff, { musicMgr: { isCanLuZhi: true } });
  const seen = new Map<string, Set<number>>();
  // Keeps each distinct value once, so the checks below ask which states occurred, not how often
  // or in which order.
  const note = (what: string, value: number) => seen.set(what, (seen.get(what) ?? new Set()).add(value));
  pass(1800, () => {
    for (const worker of gameMgr.workers) {
      const who = worker.id === 5 ? 'dj' : worker.id === 8 ? 'editor' : 'others';
      note(`${who} status`, worker.status);
      note(`${who} mood`, worker.workStatus);
      note(`${who} action`, worker.action);
    }
  });
  const { STROLL, WORKING, REST } = WorkerStatus;
  const { WALK, STAND, WORKING: SEATED } = AvatarAction;
  // The highest job comes first. Among equals the earlier in the list wins, so 1 leads those
  // without a job.
  expect(gameMgr.workers.slice(0, 3).map(({ id }) => id)).toEqual([8, 5, 1]);
  expect(gameMgr.workers).toHaveLength(12);
  expect(seen.get('dj status')).toEqual(new Set([WORKING, REST]));
  expect(seen.get('dj mood')).toEqual(new Set([WorkStatus.NONE, WorkStatus.FIRE]));
  expect(seen.get('editor mood')).toEqual(new Set([WorkStatus.NONE, WorkStatus.LAZY]));
  expect(seen.get('dj action')).toEqual(new Set([SEATED, WALK, STAND]));
  expect(seen.get('others status')).toEqual(new Set([STROLL]));
});

test('guard and robot belong to the larger maps, the boss comes with his office and only once', () => {
  const company = openCompany();
  const { gameMgr, tell, pass } = company;
  pass(1);
  // Map 0 has no guard or robot; `build` places them where the map id is above 0.
  expect(census(company)).toEqual({ CompanyBuilding: 7 });
  gameMgr.changeMap(1);
  pass(1);
  expect(census(company)).toEqual({ CompanyBuilding: 7, Security: 1, Robot: 1 });
  // Levels are read at `type - 1`, so index 5 belongs to type 6, the boss's office. The second
  // level runs the same update again, and the boss who is already there is kept.
  for (const level of [1, 2]) tell((player) => player.SetbuildLv(5, level));
  expect(census(company)).toEqual({ CompanyBuilding: 7, Security: 1, Robot: 1, Boss: 1 });
  expect([gameMgr.getBuilding(BOSS_OFFICE)?.isOpen, company.mapManager.curMap?.boss?.pos.x]).toEqual([
    true,
    500,
  ]);
});

test('buildings follow the player data, systems and other managers', () => {
  const company = openCompany([], {
    guideMgr: { on() {}, getSysopen: (system: number) => system === 73 },
    planeMgr: { on() {}, getScenePlane: () => 1, checkRewardState: () => true },
    carMgr: {
      getTreeState: () => 'sz1_2',
      isPickTree: () => true,
      getPickTime: () => 60,
      getHudCar: () => [1],
      chechCarRedHud: () => true,
    },
  });
  const { gameMgr, tell, pass } = company;
  const [built, furnished] = [vi.fn(), vi.fn()];
  gameMgr.on(CityMap.MAP_BUILD_COMPLETE, null, built);
  gameMgr.on(GameMgr.FURNITURE_CHANGED, null, furnished);
  pass(1);
  // Building the map fills in the furniture without `FURNITURE_CHANGED`; that event is for later
  // changes.
  expect([built.mock.calls, furnished.mock.calls]).toEqual([[[company.mapManager.curMap]], []]);
  expect([1, 3, 5, 7, 8, 9, 15].filter((id) => gameMgr.getBuilding(id)?.isOpen)).toEqual([1, 3, 5, 8]);
  expect([gameMgr.getBuilding(15)?.planeIndex, gameMgr.getBuilding(9)?.treeState]).toEqual([4, 'sz1_2']);

  // Each type has 8 slots in one flat list: type 3 starts at (3 - 1) * 8 = 16, so index 17 is its
  // second slot, key 2 in `furnituresDic`.
  tell((player) => player.SetBuildUseFurnitureId(8 * 2 + 1, 44));
  expect(gameMgr.getBuildingByType(3)).toMatchObject({ id: 3, level: 1 });
  expect(gameMgr.getBuildingByType(3)?.furnituresDic[2]).toBe(44);
  expect(furnished).toHaveBeenCalledOnce();
});

test('a new session builds the premises anew instead of on top of the old ones', () => {
  const errors = muteErrors();
  const company = openCompany(team(3));
  company.gameMgr.changeMap(1);
  company.pass(16);
  const before = census(company);
  // The reload is what leads to a second `build`, which clears the map first. The `init` after it
  // returns at once, because the player is still set.
  company.mapManager.curMap!.reload();
  company.gameMgr.init();
  company.pass(16);
  expect(census(company)).toEqual(before);
  expect(before).toMatchObject({ Worker: 3, Security: 1 });
  expect(errors).not.toHaveBeenCalled();
});

test('an unknown map changes nothing, the current one is built again', () => {
  muteErrors();
  // Level 0 would give index -1; `init` raises it to map 0.
  const company = openCompany(team(2), { qiyeMgr: { sceneLv: 0 } });
  const { gameMgr, mapManager, pass } = company;
  pass(11);
  // Both indexes are refused before anything is cleared, so workers and current map stay as they
  // were.
  for (const index of [-1, 9]) gameMgr.changeMap(index);
  expect([mapManager.curMap?.id, mapManager.curMap?.isBlur, idsOf(company)]).toEqual([0, false, [1, 2]]);
  gameMgr.changeMap(0);
  // Clearing takes effect at once, while the new premises wait for the next update of the map.
  expect(census(company)).toEqual({});
  pass(1);
  expect(census(company)).toEqual({ CompanyBuilding: 7, Worker: 1 });
});

test('who cannot be shown is left out, and everybody else comes', () => {
  const errors = muteErrors();
  const company = openCompany([new TestStaff(99, Job.DJ), new TestStaff(2, Job.UNKNOWN), new TestStaff(3)]);
  // Without a robot point the robot cannot enter map 1, while the guard still can.
  Object.assign(company.mapManager.getMapConf(1)!, { robotPoints: [] });
  company.gameMgr.changeMap(1);
  // Long enough for a tick for each of the three. Whoever is picked leaves the queue before the
  // attempt, so a failure costs one tick and blocks nobody.
  company.pass(16);
  expect(idsOf(company)).toEqual([2, 3]);
  expect(census(company)).toEqual({ CompanyBuilding: 7, Worker: 2, Security: 1 });
  expect(company.gameMgr.getWorker(2)?.status).toBe(WorkerStatus.WORKING_NO_POS);
  expect(errors).toHaveBeenCalledTimes(3);
});

test('a unit that fails stops, leaves with the next tick and holds up nobody', () => {
  const errors = muteErrors();
  const company = openCompany(team(2));
  // Two ticks, at the start and after 5 s, bring both workers.
  company.pass(6);
  const [first, second] = company.gameMgr.workers;
  first.update = () => {
    throw new Error('broken');
  };
  const update = vi.spyOn(second, 'update');
  company.pass(2);
  // One error in 2 s, because the map skips a unit once it has failed. The other still gets all
  // its updates: 2 s in steps of 0.05 s make 40.
  expect(errors).toHaveBeenCalledOnce();
  expect(update).toHaveBeenCalledTimes(40);
  // The failed worker is only marked to leave; the tick at about 10 s takes it off.
  company.pass(5);
  expect(idsOf(company)).toEqual([2]);
});

test('the queue holds everybody once, forgets who is dismissed and passes over who cannot come yet', () => {
  const staff = team(4);
  const company = openCompany(staff);
  const { gameMgr, pass } = company;
  pass(1);
  // Worker 1 is on the map already, so this entry waits and is passed over while 3 and 4 come.
  gameMgr.readyToAddWorker(staff[0]);
  gameMgr.readyToAddWorker(staff[1]);
  gameMgr.readyToRemoveWorker(staff[1]);
  pass(10);
  expect(idsOf(company)).toEqual([1, 3, 4]);

  // Dismissed and hired again between two ticks. The next tick still finds the old worker, so it
  // adds nobody and then removes him; the one after brings a new `Worker`, now last in the order.
  gameMgr.readyToRemoveWorker(staff[0]);
  gameMgr.readyToAddWorker(staff[0]);
  const [old] = gameMgr.workers;
  pass(5);
  expect(idsOf(company)).toEqual([3, 4]);
  pass(5);
  expect(idsOf(company)).toEqual([3, 4, 1]);
  expect(gameMgr.getWorker(1)).not.toBe(old);
});

test('with fifteen people on the map only staff with a job still come, and nobody comes unseen', () => {
  const staff = [...team(17), new TestStaff(18)];
  const company = openCompany(staff);
  const { pass, services } = company;
  // One person per tick fills the 15 places; 16, 17 and 18 keep waiting.
  pass(75);
  expect(idsOf(company)).toHaveLength(15);
  // The job is read anew with each tick, so a change while waiting counts. With the scene hidden,
  // though, no tick does its work.
  staff[17].job = Job.DJ;
  services.mainScene.visible = false;
  pass(20);
  expect(idsOf(company)).toHaveLength(15);
  services.mainScene.visible = true;
  pass(20);
  expect(idsOf(company).slice(15)).toEqual([18]);
});

test('rewards wait with those who have a seat, as many as the day and the map allow', () => {
  const company = openCompany(team(3, Job.DJ).concat(new TestStaff(9)));
  const { gameMgr, tell, pass } = company;
  pass(20);
  // `build` draws a waiting time and adds one interval to it, so no reward is due yet.
  expect(gameMgr.eventCount).toBe(0);
  pass(120);
  expect(gameMgr.eventCount).toBe(2);
  // Staff 9 has no job and gets no reward: `checkAward` picks among workers with `workPos` above
  // 0.
  const [worker, other] = gameMgr.workers.filter(({ eventID }) => eventID > 0);
  expect([worker.workPos, worker.eventID <= 3]).toEqual([1, true]);

  worker.eventID = 0;
  worker.eventID = 0;
  expect(gameMgr.eventCount).toBe(1);
  expect(gameMgr.nextAwardTime).toBeGreaterThanOrEqual(20000);
  // A dismissed worker takes the waiting reward along, so the count can fall to 0.
  gameMgr.readyToRemoveWorker(other.staff);
  // Ten rewards taken today use up the daily limit, and two minutes bring no new one.
  tell((player) => player.SetStaffFuliCount(10));
  pass(120);
  expect(gameMgr.eventCount).toBe(0);
  tell((player) => player.SetStaffFuliCount(0));
  // The waiting time has run down meanwhile, and giving a reward does not start it again: each of
  // the two ticks in 10 s gives one.
  pass(10);
  expect(gameMgr.eventCount).toBe(2);
});

test('after logout nothing is left that listens or moves, until the next login', () => {
  const staff = team(2, Job.DJ);
  const company = openCompany(staff);
  const { gameMgr, mapManager, tell, pass } = company;
  pass(11);
  gameMgr.dispose();
  expect([census(company), staff[0].hasListener('change')]).toEqual([{}, false]);
  // The map still loads its record, but `dispose` has removed the listener that would build on it.
  mapManager.curMap?.reload();
  // Nobody reacts now, yet the level stays in the player data. The `init` below reads it, which is
  // why the boss is there in the end.
  tell((player) => player.SetbuildLv(5, 1));
  pass(6);
  expect(census(company)).toEqual({});
  gameMgr.init();
  pass(6);
  expect(census(company)).toEqual({ CompanyBuilding: 7, Worker: 2, Boss: 1 });
});
