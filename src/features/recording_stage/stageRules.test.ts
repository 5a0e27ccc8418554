/*
 * Checks the plain rules of the stage without opening a page: how notes are planned, how far the
 * next grade is, and how the tutors share a score. Planning draws random numbers, so one test
 * judges many plans together and another fixes the draw.
 */
import { afterEach, expect, it, vi } from 'vitest';
import { host } from '../../engine/platform/host';
import { progress } from './grade';
import { planNotes } from './notes';
import { shareScore, starsFor } from './shares';

// Without this, `host.random` would stay at 0.999 for the tests that follow.
afterEach(() => vi.restoreAllMocks());

const limits = [6, 10, 8, 12, 10, 14];

it('divides what a part of the song brings among its notes, and more of them to better artists', () => {
  const places = new Map([
    [5, [1]],
    [3, [0, 2]],
  ]);
  const notes = Array.from({ length: 200 }, () => planNotes(300, 2, places, limits, [1, 2, 7])).flat();
  // Every plan must bring its 300 whole, so 200 plans bring 60000.
  expect(notes.reduce((all, { score }) => all + score, 0)).toBeCloseTo(300 * 200);
  expect(notes.every(({ time }) => time >= 500 && time <= 2500 + 250)).toBe(true);
  const byBest = notes.filter(({ pos }) => pos === 1).length / notes.length;
  expect(byBest).toBeGreaterThan(0.8);
  expect(byBest).toBeLessThan(0.95);
});

it('plans notes for artists of any quality, and none without artists', () => {
  vi.spyOn(host, 'random').mockReturnValue(0.999);
  const notes = planNotes(10, 1, new Map([[1, [0]]]), limits, [1, 2]);
  expect([notes.length, notes.every(({ pos }) => pos === 0)]).toEqual([10, true]);
  expect(planNotes(10, 1, new Map(), limits, [1, 2])).toEqual([]);
});

it('shows the way to the next grade', () => {
  const steps = [0, 100, 300];
  const found = [
    [50, 1],
    [200, 2],
    [999, 3],
  ].map(([score, grade]) => progress(score, grade, steps));
  // 50 is halfway from 0 to 100, and 200 halfway from 100 to 300. The last grade has no next step
  // and counts as full.
  expect(found).toEqual([0.5, 0.5, 1]);
});

it('shares the score of the tutors, mostly evenly', () => {
  // 350 each is the even part; the other 300 go by force, as 225 and 75.
  expect(shareScore(1000, [300, 100])).toEqual([575, 425]);
  expect(shareScore(1000, [0, 0])).toEqual([500, 500]);
  // Reaching a standard exactly counts: 4 earns the first star, and 60 all five.
  expect([3, 4, 11, 60].map((share) => starsFor(share, [4, 12, 24, 40, 60]))).toEqual([0, 1, 1, 5]);
});
