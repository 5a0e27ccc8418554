/*
 * Checks how `Creature` walks, runs its actions, jumps and talks, and how a worker's burst of work
 * unfolds. Plain path tests use a creature without a map, whose `update` merely follows the path;
 * the rest need a map, since `goto` and the actions depend on its `conf`. Time moves by direct
 * `update` calls or by `pass` of the test company.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { closeCompany, Job, openCompany, TestStaff } from '../../testing/testCompany';
import { Vec2 } from '../path/Vec2';
import { AvatarAction } from './AvatarAction';
import { Action } from './actions/Action';
import { ActionMoveTo } from './actions/ActionMoveTo';
import { ActionTalk } from './actions/ActionTalk';
import { Creature } from './Creature';
import { WorkStatus } from './workerStates';

afterEach(() => {
  closeCompany();
  // Spies on `console.error` and on the path search would otherwise last into the next test.
  vi.restoreAllMocks();
});

function openStreet() {
  const company = openCompany();
  company.pass(1);
  const creature = new Creature();
  company.mapManager.addUnit(creature);
  creature.setPos(100, 100);
  return { ...company, creature };
}
const placeOf = ({ pos }: Creature) => [pos.x, pos.y];

test('a path is walked at the set speed, looking ahead, and ends exactly on its last point', () => {
  const walker = new Creature();
  walker.setPos(10.5, 20.5);
  walker.moveToPath([10, 20, 10, 70, 60, 70]);
  expect([walker.isMoving, walker.toward, walker.action]).toEqual([true, 1, AvatarAction.WALK]);
  // The first point counts as reached, since 10.5 and 20.5 round down to it. At 50 pixels a
  // second, 0.9 seconds add 45 to y: 20.5 becomes 65.5.
  for (let i = 0; i < 9; i++) walker.update(0.1);
  expect(walker.pos.y).toBeCloseTo(65.5, 0);
  // Changing the speed on the way aims anew: the 4.5 pixels left now take 0.045 seconds, so the
  // next update reaches the corner and the one after it heads right.
  walker.speed = 100;
  for (let i = 0; i < 2; i++) walker.update(0.1);
  expect([walker.toward, walker.isMoving]).toEqual([0, true]);
  for (let i = 0; i < 6; i++) walker.update(0.1);
  expect([placeOf(walker), walker.isMoving, walker.action]).toEqual([[60, 70], false, AvatarAction.STAND]);
});

test('one who stands on the whole path does not set out', () => {
  const walker = new Creature();
  walker.setPos(10.9, 20.2);
  expect([walker.moveToPath([10, 20]), walker.isMoving]).toEqual([true, false]);
});

test('a way is searched once for each place, until the walk is stopped', () => {
  const { creature, mapManager } = openStreet();
  const find = vi.spyOn(mapManager.curMap!.conf!.trunkPath, 'find');
  creature.goto(400, 100);
  creature.goto(400, 100);
  expect([find.mock.calls.length, creature.isMoving]).toEqual([1, true]);
  // Stopping sets `goal.x` to NaN, which equals no number, so the same place is searched again.
  creature.moveStop();
  creature.goto(400, 100);
  expect(find).toHaveBeenCalledTimes(2);
});

test('actions run in steps of a fifth of a second and keep the rest of the time', () => {
  const { creature } = openStreet();
  const action = new Action(creature);
  const update = vi.spyOn(action, 'update');
  creature.pushAction(action);
  // An action gets all the time gathered, but just 0.2 is taken off: 0.5 leaves 0.3, which runs
  // again without new time and leaves 0.1. Adding 0.05 is too little for a third run.
  for (const delta of [0.5, 0, 0, 0.05]) creature.update(delta);
  expect(update.mock.calls.map(([delta]) => delta.toFixed(2))).toEqual(['0.50', '0.30']);
});

test('what an action asks for while it runs is done after it', () => {
  const { creature } = openStreet();
  const order: string[] = [];
  const next = new Action(creature);
  next.onFinalize = () => order.push('next broken off');
  const first = new Action(creature);
  first.onFinalize = () => order.push('first ended');
  first.update = () => {
    creature.pushAction(next);
    order.push('first runs');
    return true;
  };
  creature.pushAction(first);
  creature.update(0.2);
  // Clearing the stack finalizes `next` too, which shows that it was really added after `first`
  // had ended.
  creature.resetAction();
  expect(order).toEqual(['first runs', 'first ended', 'next broken off']);
});

test('a walk to a place ends there with the wanted look, and at once where no road leads', () => {
  const errors = vi.spyOn(console, 'error').mockImplementation(() => {});
  const { creature, mapManager, pass } = openStreet();
  const done = vi.fn();
  const walkTo = (x: number, y: number) => {
    const walk = new ActionMoveTo(creature, new Vec2(x, y), 3);
    walk.onFinalize = done;
    creature.pushAction(walk);
  };
  walkTo(300, 200);
  // The straight line is about 224 pixels, or 4.5 seconds. Still walking after 5 shows that the
  // road is longer.
  pass(5);
  expect(done).not.toHaveBeenCalled();
  pass(2);
  expect([placeOf(creature), creature.toward, done.mock.calls.length]).toEqual([[300, 200], 3, 1]);
  // An empty path makes `goto` log and return without moving; the walk must still finish, or the
  // action would hang.
  vi.spyOn(mapManager.curMap!.conf!.trunkPath, 'find').mockReturnValue([]);
  walkTo(100, 100);
  pass(1);
  expect([placeOf(creature), done.mock.calls.length]).toEqual([[300, 200], 2]);
  expect(errors.mock.calls.map((call) => call[2])).toEqual(['goto find path fail, 300,200,100,100']);
});

test('a jump comes down where it began, once at a time, and gives way to a seat', () => {
  const { creature, pass } = openStreet();
  creature.jump();
  pass(0.15, undefined, 10);
  // Ignored at the top of the hop. Otherwise y = 80 would become the new ground.
  creature.jump();
  expect(placeOf(creature)).toEqual([100, 80]);
  pass(0.2, undefined, 10);
  expect(placeOf(creature)).toEqual([100, 100]);
  creature.jump();
  pass(0.05, undefined, 10);
  // `setPos` drops the running tweens, which would otherwise pull y back towards 100.
  creature.setPos(300, 200);
  pass(1);
  expect(placeOf(creature)).toEqual([300, 200]);
});

test('a talk lasts three seconds and keeps one from walking about', () => {
  const { creature, pass } = openStreet();
  const talk = new ActionTalk(creature);
  const done = vi.fn();
  talk.onFinalize = done;
  creature.pushAction(talk);
  pass(2);
  expect([creature.speakRemainTime, done.mock.calls.length]).toEqual([1, 0]);
  // The extra 0.2 seconds allow for actions running only in steps.
  pass(1.2);
  expect([creature.speakRemainTime, done.mock.calls.length]).toEqual([0, 1]);
});

test('a burst of work begins with a word of those who can be seen', () => {
  const musicMgr = { isCanLuZhi: true, checkComposeState: () => false };
  const { gameMgr, pass } = openCompany([new TestStaff(1, Job.DJ)], { musicMgr });
  pass(1);
  const [worker] = gameMgr.workers;
  worker.avatar = { speakString: '' };
  // Waits at most 200 seconds of game time for a word.
  for (let i = 0; i < 1000 && !worker.avatar.speakString; i++) pass(0.2);
  expect(['加油', '冲啊']).toContain(worker.avatar.speakString);
  expect([worker.speakRemainTime > 1, worker.workStatus]).toEqual([true, WorkStatus.NONE]);
  pass(2);
  expect([worker.speakRemainTime, worker.workStatus]).toEqual([0, WorkStatus.FIRE]);
  pass(8);
  expect(worker.workStatus).toBe(WorkStatus.NONE);
});
