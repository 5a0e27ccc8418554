/*
 * Checks the song maps and the rules that score them. The maps are compared with a table of
 * figures and with limits for time and place; RhythmGame and the judge functions are then tried at
 * the edges of their ranges, with worked results.
 */
import { expect, test } from 'vitest';
import { GOOD, heldFor, judgeHold, judgeSuperHold, judgeTap, MISS, PERFECT } from './judge';
import { GUIDE_MAP, OsuBeatmaps } from './OsuBeatmaps';
import { OsuNoteConfig } from './OsuNoteConfig';
import { RhythmGame, readMap } from './RhythmGame';

const { TYPE_CLICK, TYPE_HOLD, TYPE_DOUBLE } = OsuNoteConfig;
const worth = { base: 400, hand: 600, marks: [100, 60, 10], superHold: 3000 } as const;

/**
 * What players know the songs by: notes, those to click, to hold and to strike twice, units without the last note, the
 * shortest and the longest hold, the shortest gap.
 */
const figures = [
  [1, 53, 41, 3, 9, 119, 3551, 5000, 465],
  [2, 25, 15, 4, 6, 94, 3052, 4105, 948],
  [3, 42, 32, 8, 2, 116, 2100, 2100, 549],
  [4, 42, 31, 7, 4, 103, 1800, 2000, 450],
  [5, 33, 26, 4, 3, 86, 2653, 2817, 784],
  [6, 60, 38, 3, 19, 143, 3369, 6508, 334],
  [7, 59, 46, 4, 9, 104, 1684, 3287, 166],
  [8, 28, 19, 5, 4, 102, 3086, 3137, 850],
] as const;

test.each(figures)('map %i has its notes, each in reach of a finger', (map, ...expected) => {
  const notes = readMap(map);
  const count = (type: number) => notes.filter((note) => note.type === type).length;
  const holds = notes.filter(({ type }) => type === TYPE_HOLD);
  const lengths = holds.map(({ holdTime }) => holdTime);
  // The index counts from the shortened list, so notes[i] is the note before. The holds below use
  // the same trick.
  const gaps = notes.slice(1).map(({ time }, i) => time - notes[i].time);
  // Without a last note the total is that of the map alone. Map 1 has 41 clicks, 9 doubles worth 2
  // each, and 60 units from its three holds: 119.
  const { totalClick } = new RhythmGame(notes, { ...worth, superHold: 0 });
  expect([
    notes.length,
    count(TYPE_CLICK),
    count(TYPE_HOLD),
    count(TYPE_DOUBLE),
    totalClick,
    Math.min(...lengths),
    Math.max(...lengths),
    Math.min(...gaps),
  ]).toEqual(expected);

  expect(notes[0].time).toBeGreaterThanOrEqual(2100);
  expect(notes[0].time).toBeLessThanOrEqual(3600);
  expect(notes.at(-1)!.time).toBeGreaterThanOrEqual(54_000);
  expect(notes.at(-1)!.time).toBeLessThanOrEqual(59_400);
  expect(new Set(notes.map(({ group }) => group)).size).toBe(4);
  // A hold must be over before the next one begins.
  for (const [i, hold] of holds.slice(1).entries())
    expect(hold.time).toBeGreaterThan(holds[i].time + holds[i].holdTime);
  for (const { type, posArr } of notes) {
    // Single notes have no second point and take the first for both, so one check serves both
    // kinds.
    const [x, y, x2 = x, y2 = y] = posArr;
    expect(Math.min(x, x2)).toBeGreaterThanOrEqual(97);
    expect(Math.max(x, x2)).toBeLessThanOrEqual(631);
    expect(y).toBeGreaterThanOrEqual(122);
    expect(y).toBeLessThanOrEqual(983);
    if (type !== TYPE_DOUBLE) continue;
    expect(y2).toBe(y);
    expect(x2 - x).toBeGreaterThanOrEqual(244);
    expect(x2 - x).toBeLessThanOrEqual(483);
  }
});

test('a map gives way to the first one when it is missing; the tutorial has one note of each kind', () => {
  expect(readMap(77)).toEqual(readMap(1));
  expect(OsuBeatmaps.Data[GUIDE_MAP].slice(6, 12)).toEqual([4500, 2, 2, 1, 0, [184, 564, 549, 564]]);
  const game = new RhythmGame(readMap(GUIDE_MAP, false, true), worth);
  // A guide ends 800 ms after its last note, here at 7000. The units are the click, the double,
  // the hold, and 3000 / 200 for the last note.
  expect([game.notes.length, game.duration, game.totalClick]).toEqual([3, 7800, 1 + 2 + 15 + 15]);
});

test('a game lasts until the last note has gone, and notes come on screen in time', () => {
  const game = new RhythmGame(readMap(1), worth);
  // Map 1 ends with a hold, so its 3602 ms count. Map 2 does not, and gets the 100 ms of STAY_TIME
  // instead.
  expect(game.duration).toBe(55_205 + 2500 + 3602);
  const last = new RhythmGame(readMap(2), worth);
  expect(last.duration).toBe(last.notes.at(-1)!.time + 2600);

  const hold = new OsuNoteConfig(1, TYPE_HOLD, 5000, 1, 1, [0, 0], 1000);
  const click = new OsuNoteConfig(2, TYPE_CLICK, 5300, 1, 2, [0, 0]);
  // The click is due later but shows 2000 ms ahead, at 3300; the hold shows only 1200 ahead, at
  // 3800. So the click is given first.
  const crossed = new RhythmGame([hold, click], worth);
  expect(crossed.take(3299)).toBeUndefined();
  expect(crossed.take(3300)).toBe(click);
  expect(crossed.take(3300)).toBeUndefined();
  expect(crossed.take(9000)).toBe(hold);
  expect(crossed.take(9000)).toBeUndefined();
});

test('taps are judged by their distance, holds by what was held of them', () => {
  // The limits are not even: a tap may be 500 ms early, but only 100 late.
  const taps = [-501, -500, -201, -200, 0, 100, 101].map(judgeTap);
  expect(taps).toEqual([MISS, GOOD, GOOD, PERFECT, PERFECT, PERFECT, MISS]);
  // Of 3000 ms with nothing held, 3000 / 500 still gives 6 of the 15 units. With half held it is 3
  // + 7 = 10.
  expect([0, 1500, 3000, 3400].map((held) => judgeHold(3000, held))).toEqual([
    [9, 0, 6],
    [5, 0, 10],
    [0, 0, 15],
    [0, 0, 15],
  ]);
  // One millisecond short costs a unit and counts as a miss; a hair short is rounded to the whole.
  expect([0, 2999, 2999.9999999].map((held) => judgeSuperHold(3000, heldFor(held, 3000)))).toEqual([
    [1, 0, 0],
    [1, 0, 14],
    [0, 0, 15],
  ]);
});

test('who hits everything gets the whole score, and hits in a row end with a miss', () => {
  const game = new RhythmGame(readMap(3), worth);
  // However many units one call brings, it counts as a single hit of the combo.
  game.add([0, 0, game.totalClick - 1]);
  expect(game.combo).toBe(1);
  game.add(PERFECT);
  expect(game.totalScore).toBeCloseTo(600);
  // Asking for a score counts nothing, so the good units are still 0 at the end.
  expect(game.getScore(GOOD)).toBeCloseTo((600 * 0.6) / game.totalClick);
  game.add(MISS);
  expect([game.combo, game.clickArr]).toEqual([0, [1, 0, game.totalClick]]);
});
