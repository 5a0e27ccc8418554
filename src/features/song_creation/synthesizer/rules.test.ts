/*
 * Checks the calculations behind the mixing without opening a page: the steps of the light, the
 * sums of the outcomes, grades, turns, abilities and the placing of songs. Small hand-made rows
 * stand for the templates, so they carry just the fields that the functions read.
 */
import { expect, test } from 'vitest';
import { TemplateStore } from '../../../templates/TemplateStore';
import { neededGrade } from '../../recording/rules/storedRecords';
import { abilityIn, turnsOf } from './ability';
import { placeMaterial } from './synthesis';
import { type Cell, gradeOf, Outcome, salesOf, thingOf, WheelLight } from './wheel';

/** Frames until the light stops, and the steps that it made. */
function run(light: WheelLight, target: number): [frames: number, steps: number] {
  light.run(target);
  let [frames, steps] = [0, 0];
  // The limit of 1000 ends the loop if the light never stops; the tick that reports the stop is
  // not counted.
  for (let change = light.tick(); change !== 'stopped' && frames < 1000; change = light.tick()) {
    frames++;
    if (change === 'moved') steps++;
  }
  return [frames, steps];
}

test('the light goes around twice and then on to its cell, more slowly in the end', () => {
  const light = new WheelLight();
  // Two rounds are 24 steps. From 0 to 5 makes 29, from 5 on to 3 takes 10 more and makes 34, and
  // from 3 to 3 a whole round more, 36.
  expect([run(light, 5)[1], light.cell]).toEqual([29, 5]);
  expect([run(light, 3)[1], light.cell]).toEqual([34, 3]);
  const [frames, steps] = run(light, 3);
  expect([steps, light.cell, light.isRunning]).toEqual([36, 3, false]);
  // It starts on the fourth cell: 22 fast steps, then one every fourth frame.
  expect(frames).toBeGreaterThan(22 * 2 + 13 * 4);
  expect(light.tick()).toBeUndefined();
});

const cell = (type: number, coefficient = 0) => ({ type, coefficient }) as Cell;

test('a doubling counts for everything, also for what came before it', () => {
  const sold = [cell(Outcome.SALES, 15), cell(Outcome.THING, 2), cell(Outcome.SALES, 33)];
  // Each cell is rounded down by itself: 150.15 and 330.33 lose their fractions. Two doublings
  // still only double.
  expect(salesOf(sold, 1001)).toBe(150 + 330);
  expect(salesOf([...sold, cell(Outcome.TWICE), cell(Outcome.TWICE)], 1001)).toBe(300 + 660);
  const company = { gqrh_reward: [5, 10, 19, 400] } as never;
  // Coefficient 2 takes the second pair, 19 and 400, and doubles the count; coefficient 3 lies
  // behind the end of the list.
  expect(thingOf(sold[1], company, 2)).toEqual([19, 800]);
  expect([thingOf(sold[0], company, 2), thingOf(cell(Outcome.THING, 3), company, 2)]).toEqual([[], []]);
});

test.each([
  [0, 0, 0],
  [99, 0, 99 / 100],
  [100, 1, 100 / 300],
  [299, 1, 299 / 300],
  [5000, 2, 1],
])('%d copies make grade %d', (sales, grade, progress) => {
  expect(gradeOf([100, 300], sales)).toEqual([grade, progress]);
});

test.each([
  [49, 1, 0],
  [50, 2, 0],
  [65, 2, 0.125],
  [80, 3, 0.25],
  [160, 6, 1],
  [999, 6, 1],
])('an ability of %d earns %d turns', (ability, turns, progress) => {
  // 65 is halfway from 50 to 80, and that is one of four stretches: 0.5 / 4 = 0.125.
  expect(turnsOf([50, 80, 100, 130, 160], ability)).toEqual([turns, progress]);
});

test('without targets every mark is reached', () => {
  expect(turnsOf([0, 0, 0, 0, 0], 0)).toEqual([6, 1]);
});

test('an artist is better where his genre is asked for', () => {
  TemplateStore.data.tb_changpian_config = [{ id: 1, gqrh_agree_add: 10, qufeng_add: [4, 5] } as never];
  const singer = { starForce: 1000, starTemp: { best: [2, 5] } } as never;
  // Only genre 5 is among his best, so 1000 grows by 20 + 10 per cent there and by 20 elsewhere.
  expect([0, 1, 5].map((genre) => abilityIn(singer, genre, 20))).toEqual([1200, 1200, 1300]);
  expect([0, 1, 2, 200].map(neededGrade)).toEqual([4, 5, 3, 3]);
});

test('a song that gets another place leaves its first one', () => {
  expect(placeMaterial([7, 0, 9], 1, 7)).toEqual([0, 7, 9]);
  expect(placeMaterial([7, 0, 9], 0, 8)).toEqual([8, 0, 9]);
});
