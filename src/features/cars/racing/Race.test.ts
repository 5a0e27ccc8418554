/*
 * Checks the rules of a race without any page: how scripts are dealt, how the camera and the
 * finish line move, how long events last and how the place is counted. Chance is replaced by fixed
 * numbers, so each run gives the same result. Apart from the test of draw, races get their scripts
 * directly through start, which keeps the lanes in the order given.
 */
import { expect, test } from 'vitest';
import { draw, type Entrant, FINISH_LEAD, LENGTH, Race, type Script, START_Y } from './Race';

const entrant = (name: string, force = 100): Entrant => ({
  name,
  head: '',
  duanwei: 1,
  mount: { id: 1, user_id: 0, force },
});
const middle = () => 0.5;
const start = (...scripts: Script[]) => scripts.map((script, i) => ({ entrant: entrant(`${i}`), script }));

/** Lets a race end; tells how many steps that took. */
function finish(race: Race): number {
  let steps = 0;
  // The limit keeps a race that never ends from hanging the tests; at speed 900 about 400 steps
  // are enough.
  while (!race.isOver && steps < 5000) {
    race.step();
    steps++;
  }
  return steps;
}

test('strong cars come first with much luck and little, and nobody is drawn twice', () => {
  const four = [10, 40, 30, 20].map((force) => entrant(`${force}`, force));
  const scripts = [1, 2, 3, 4].map((speed) => ({ speed }));
  // Sorting by speed undoes the shuffling of lanes at the end of draw, so the names come out in
  // the order in which the scripts were dealt.
  const order = (chance: number, from: readonly Entrant[] = four) =>
    draw(from, scripts, () => chance)
      .sort((one, other) => one.script.speed - other.script.speed)
      .map(({ entrant: { name } }) => name);
  expect(order(0)).toEqual(['40', '30', '20', '10']);
  // The weights here are 800, 300, 120 and 15, so the number drawn is 1235. Taking off the first
  // three leaves 15, which falls to the weakest car.
  expect(order(0.9999)).toEqual(['10', '20', '30', '40']);
  // Equal ones stay in their order; without ability and without scripts a race can still be run.
  expect(
    order(
      0,
      ['a', 'b', 'c'].map((name) => entrant(name, 0)),
    ),
  ).toEqual(['a', 'b', 'c']);
  expect(draw(four, [], middle)).toHaveLength(4);
});

test('the car climbs the screen before the track runs, and the finish line reaches it at the end', () => {
  const race = new Race(start({ speed: 1000 }), 0, middle);
  const [car] = race.lanes;
  race.step();
  // The first step adds 0.5 to the speed, a stride of 0.75 pixels: the car moves from 780 to
  // 779.25 and the track stands still until it has climbed to 500.
  expect([race.scroll, car.carY < START_Y, car.speed]).toEqual([0, true, 0.5]);
  while (!race.isFinishNear) race.step();
  expect(race.scroll).toBeGreaterThan(0);
  finish(race);
  expect(car.distance).toBeGreaterThanOrEqual(LENGTH);
  // The line can be late by one stride when it sets off and by another when the race ends. At full
  // speed a stride is 27 pixels, so the limit is 67.8.
  expect(Math.abs(race.finishY - car.carY)).toBeLessThan(2 * car.stride + FINISH_LEAD / 10);
});

test('a race takes the same time however many frames are drawn, and ends in the same place', () => {
  const run = (hertz: number) => {
    const race = new Race(start({ speed: 1000 }, { speed: 900 }), 0, middle);
    let time = 0;
    for (; !race.isOver && time < 60_000; time += 1000 / hertz) race.advance(1000 / hertz);
    return { time, place: race.place };
  };
  const usual = run(60);
  for (const hertz of [120, 20]) {
    const { time, place } = run(hertz);
    // At 20 frames a second time is counted in pieces of 50 ms, so the moment of the end can only
    // agree roughly.
    expect([Math.abs(time - usual.time) < 100, place]).toEqual([true, usual.place]);
  }
});

test('a rush lasts three seconds and wears off, ice stops a car, and each marker ends what was before', () => {
  const speeds = (script: Script) => {
    const race = new Race(start(script), 0, middle);
    const seen: number[] = [];
    while (!race.isOver) {
      race.step();
      seen.push(Math.round((100 * race.lanes[0].speed) / race.lanes[0].cruising));
    }
    const count = (percent: number) => seen.filter((speed) => speed === percent).length;
    return { count, seen };
  };
  // So slow that no other marker comes before the end.
  const rush = speeds({ speed: 100, buff1: 1 });
  // Three seconds are 200 steps of 15 ms. A step belongs to the second in which it begins, which
  // gives 67, 67 and 66.
  expect([175, 150, 120].map(rush.count)).toEqual([67, 67, 66]);
  const skid = speeds({ speed: 100, buff1: 2 });
  expect([25, 50, 80].map(skid.count)).toEqual([67, 67, 66]);
  // After 66 steps 10 ms of the second are left, so the car stands still for one more.
  expect(speeds({ speed: 100, buff2: 3 }).count(0)).toBe(67);
  // A marker without anything ends the rush all the same.
  expect(speeds({ speed: 2500, buff1: 1 }).count(120)).toBe(0);
});

test('the place counts whoever is ahead when the player arrives; whoever is level is not', () => {
  const fast = { speed: 1200 };
  const slow = { speed: 900 };
  const placeOf = (own: number, ...scripts: Script[]) => {
    const race = new Race(start(...scripts), own, middle);
    finish(race);
    return race.place;
  };
  expect(placeOf(1, slow, slow, slow, slow)).toBe(1);
  expect(placeOf(0, slow, fast, slow, fast)).toBe(3);
  expect(placeOf(1, slow, fast, slow, slow)).toBe(1);
});
