/*
 * Runs a company on simulated time and checks how its buildings handle seats, doors, reminders and
 * the people who work there. Some tests stand in for managers with small objects and read which
 * reminder or clock value a building takes from them. The others start from `openStudio`, change a
 * seat, a job or the staff, let time pass and compare the seats with the status and pose of the
 * workers. States that last for a short while are caught with `until`, which looks again after
 * each small step.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { closeCompany, Job, openCompany, TestStaff } from '../../testing/testCompany';
import { AvatarAction } from '../units/AvatarAction';
import type { Worker } from '../units/Worker';
import { WorkerStatus } from '../units/workerStates';
import { TipType } from './buildingRules';
import { CompanyBuilding } from './CompanyBuilding';

// Runs after a failed test too, so the spies on `console.error` and on a worker's `goto` do not
// reach into the next test.
afterEach(() => {
  closeCompany();
  vi.restoreAllMocks();
});

const STUDIO = 1;
const yes = () => true;
const no = () => false;

function openStudio(...jobs: number[]) {
  // Ids count from 1 in the order of the jobs, so `seated()` can be compared with plain numbers:
  // `[1, undefined]` is the first person on seat 1 and nobody on seat 2.
  const staff = jobs.map((job, i) => new TestStaff(i + 1, job));
  const company = openCompany(staff);
  company.pass(jobs.length * 5 + 1);
  const studio = company.gameMgr.getBuilding(STUDIO)!;
  const seated = () => [1, 2].map((seat) => studio.workPoint.get(seat)?.user?.id);
  /** Lets the first worker go on until he is that far; fails if it takes more than a quarter of an hour. */
  const until = (isReached: (worker: Worker) => boolean) => {
    const [worker] = company.gameMgr.workers;
    // 9000 steps of 0.1 seconds are 900 seconds. The condition is tested before each step, so a
    // state that already holds costs no time.
    for (let i = 0; i < 9000; i++) {
      if (isReached(worker)) return worker;
      company.pass(0.1);
    }
    throw new Error('it never happened');
  };
  return { ...company, staff, studio, seated, until };
}

test('people have one seat at most, and a seat has one of them', () => {
  const { gameMgr, studio, seated } = openStudio(Job.DJ, 0);
  const [first, second] = gameMgr.workers;
  // Job 0 brings no seat, so one of the two seats is taken although two people are there.
  expect([studio.workerPosCount, studio.curWorkerCount, seated()]).toEqual([2, 1, [1, undefined]]);
  studio.addWorker(first, 1);
  // The first call finds him on seat 1 already and changes nothing. This one clears seat 1 before
  // it fills seat 2, so he is never counted twice.
  studio.addWorker(first, 2);
  expect([studio.curWorkerCount, seated()]).toEqual([1, [undefined, 1]]);
  // The seat is not refused for being taken: the one who sat there is stood up, which puts his
  // pose back to 0, and the new one sits down.
  studio.addWorker(second, 2);
  expect([seated(), first.pose, second.pose]).toEqual([[undefined, 2], 0, AvatarAction.SIT]);
  // An unknown seat is turned down before any other seat is cleared, so the second worker stays
  // where he is.
  expect([studio.addWorker(first, 7), studio.workers]).toEqual([false, [second]]);
});

test('the door closes a second after the last one has gone through', () => {
  const { studio, pass } = openStudio();
  const moves: boolean[] = [];
  studio.on(CompanyBuilding.DOOR_STATE_CHANGGE, null, (isOpen: boolean) => moves.push(isOpen));
  // Repeated calls set the closing time back to one second but report only a change, hence a
  // single `true` in the list. After 0.9 seconds the door is still open; at 1.1 it has closed.
  pass(3, () => studio.OpenDoor());
  pass(0.9);
  expect([moves, studio.avatarDoorIsOpen]).toEqual([[true], true]);
  pass(0.2);
  expect(moves).toEqual([true, false]);
});

test('a building shows the first of its reminders, kept up while the player looks at it', () => {
  // Overseas publishing and plain publishing both hold here. The overseas one comes earlier in the
  // building's list and wins.
  const faxingMgr = { isHaveCanGet: false, isCanFaxing: true, getOverseaRed: yes, recordList: [] };
  const planeMgr = { on() {}, getScenePlane: () => 0, checkRewardState: yes, checkDisPatchState: yes };
  const zhengjiaohuiMgr = { showEmpower: no, checkSHRewardRed: no, showOpen: no, checkSHUpRed: yes };
  const { gameMgr, services, pass } = openCompany([], { faxingMgr, planeMgr, zhengjiaohuiMgr });
  const tips = () => [3, 5, 15].map((id) => gameMgr.getBuilding(id)?.getTipsType());
  pass(1);
  expect(tips()).toEqual([TipType.PUBLISH_OVERSEAS, 0, TipType.AWARD]);
  // Reminders are looked up every 5 seconds, but not while the scene is hidden. The 6 seconds
  // include such a moment, and the old reminder stays in spite of the new award.
  services.mainScene.visible = false;
  faxingMgr.isHaveCanGet = true;
  pass(6);
  expect(tips()[0]).toBe(TipType.PUBLISH_OVERSEAS);
  services.mainScene.visible = true;
  // The interval goes on while the scene is hidden, so the next look comes within 5 seconds of
  // showing it again.
  pass(5);
  expect(tips()[0]).toBe(TipType.AWARD);
});

test('a feature that fails costs its reminder only', () => {
  vi.spyOn(console, 'error').mockImplementation(() => {});
  const fail = () => {
    throw new Error('broken');
  };
  // The failing `isPickTree` counts as no, and the search goes on to `isTreeNurse`, which gives
  // `TEND`. The other failing calls leave a default such as the empty `treeState`.
  const carMgr = {
    getPickTime: fail,
    getTreeState: fail,
    isPickTree: fail,
    isTreeNurse: yes,
    getHudCar: fail,
  };
  const { gameMgr, pass } = openCompany([], { carMgr });
  pass(1);
  const tree = gameMgr.getBuilding(9);
  expect([tree?.getTipsType(), tree?.treeState, tree?.hasFailed]).toEqual([TipType.TEND, '', false]);
  expect(gameMgr.getBuilding(8)?.hasFailed).toBe(false);
});

test('the time until the fruit is ripe goes on every second', () => {
  let left = 90;
  const carMgr = {
    // Each read takes one off: the first update gets 90, and two more reads within the 3 seconds
    // get 89 and 88.
    getPickTime: () => left--,
    getTreeState: () => 'sz',
    isPickTree: yes,
    getHudCar: () => [],
    chechCarRedHud: no,
  };
  const { gameMgr, pass } = openCompany([], { carMgr });
  pass(3);
  expect(gameMgr.getBuilding(9)?.remainPickTime).toBe(88);
});

const isResting = ({ status }: Worker) => status === WorkerStatus.REST;
const isWorking = ({ status }: Worker) => status === WorkerStatus.WORKING;

/** One who has had his break and is on the way back to his seat. */
function returnToSeat({ until }: ReturnType<typeof openStudio>): Worker {
  const worker = until(isResting);
  // The spy is set once the break has begun, so earlier walks are not recorded. 200 is the y of
  // the seat; `isMoving` makes sure that he has not arrived yet.
  const walk = vi.spyOn(worker, 'goto');
  return until(() => walk.mock.lastCall?.[1] === 200 && worker.isMoving);
}

test('who takes a break leaves his seat free and sits down again after it', () => {
  const { studio, staff, until } = openStudio(Job.DJ);
  const worker = until(isResting);
  expect([worker.pose, studio.curWorkerCount]).toEqual([0, 0]);
  // A change that leaves the job as it is must not cut the break short.
  staff[0].event('change');
  expect(isResting(worker)).toBe(true);
  until(isWorking);
  expect([worker.pose, worker.pos.x, worker.pos.y]).toEqual([AvatarAction.WORKING, 100, 200]);
  expect(studio.curWorkerCount).toBe(1);
});

test('a new job begins at once, also on a break or on the way to the old seat', () => {
  const company = openStudio(Job.DJ);
  const { studio, pass, staff, until } = company;
  const worker = until(isResting);
  staff[0].job = Job.EDITOR;
  pass(60);
  expect([isWorking(worker), worker.pos.x, studio.curWorkerCount]).toEqual([true, 400, 0]);
  returnToSeat(company);
  // He is walking to the editor's seat now, so the old walk must not end with him sitting there.
  staff[0].job = Job.DJ;
  pass(60);
  expect([isWorking(worker), worker.pos.x, studio.curWorkerCount]).toEqual([true, 100, 1]);
  // No time passes before the check: the seat, the building and the pose have to be given up
  // within the assignment itself.
  staff[0].job = 0;
  expect([worker.status, worker.workBuildingID, worker.pose]).toEqual([WorkerStatus.STROLL, 0, 0]);
});

test('who leaves the company on the way to his seat does not take it from the next one', () => {
  const company = openStudio(Job.DJ, 0);
  const { gameMgr, pass, seated, staff } = company;
  returnToSeat(company);
  staff[1].job = Job.DJ;
  // The first worker is still walking when the second gets the same job. Seat 1 must end up with
  // person 2, whatever the unfinished walk would have done on arrival.
  gameMgr.readyToRemoveWorker(staff[0]);
  pass(6);
  expect([gameMgr.workers.map(({ id }) => id), seated()]).toEqual([[2], [2, undefined]]);
});

test('a job whose furniture is missing is done on foot until it stands there', () => {
  const { gameMgr, studio, tell, pass } = openStudio(Job.SINGER);
  const [worker] = gameMgr.workers;
  expect([worker.status, studio.curWorkerCount]).toEqual([WorkerStatus.WORKING_NO_POS, 0]);
  // Nobody touches the worker or his job here; the new furniture alone has to bring him to a seat.
  tell((player) => player.SetBuildUseFurnitureId(3, 12));
  pass(5.5);
  expect([worker.status, worker.pose]).toEqual([WorkerStatus.WORKING, AvatarAction.SIT]);
});
