/*
 * Checks the rules of the ring game, its score and the lucky round without any page. Times are
 * handed in as plain numbers, and chance is replaced through host.random, so each case gives the
 * same result on every run.
 */
import { afterEach, describe, expect, it } from 'vitest';
import { host } from '../../../engine/platform/host';
import { drawLuck, LuckyRound } from './LuckyRound';
import {
  GOOD,
  INTERVAL,
  type Judgement,
  judge,
  LOST_AFTER,
  MISS,
  PERFECT,
  PERFECT_FROM,
  RingGame,
  radiusAt,
} from './RingGame';
import { countHits, playScore } from './score';

/**
 * The real source of chance, put back after each test so that one draw does not reach into the
 * next.
 */
const { random } = host;
afterEach(() => {
  host.random = random;
});
/** A whole number of 0 to 100 is drawn as this. */
const draw = (percent: number) => {
  host.random = () => percent / 101;
};

describe('a ring', () => {
  it.each<[number, Judgement]>([
    [370, MISS],
    [250.1, MISS],
    [250, GOOD],
    [130.1, GOOD],
    [130, PERFECT],
    [30.1, PERFECT],
    [30, MISS],
  ])('of %d pixels is judged %d', (radius, judgement) => expect(judge(radius)).toBe(judgement));

  it('shrinks like its frames would let it at sixty a second', () => {
    let [radius, speed] = [370, 0];
    // 78 frames are 1300 milliseconds, almost the whole life of a ring. Adding up frame by frame
    // runs ahead of the formula by up to half the top speed, about 3.15 pixels, which the
    // tolerance of 3.5 allows for.
    for (let frame = 1; frame <= 78; frame++) {
      speed = Math.min(speed + 7.7 / 60, 6.3);
      radius -= speed;
      expect(Math.abs(radiusAt((1000 * frame) / 60) - radius)).toBeLessThan(3.5);
    }
    expect(radius).toBeLessThan(40);
    expect([radiusAt(PERFECT_FROM), radiusAt(LOST_AFTER)].map(Math.round)).toEqual([130, 30]);
  });
});

describe('the ring game', () => {
  it('judges each ring by the time of its tap, whatever frames lie between', () => {
    for (const frame of [16, 100]) {
      const game = new RingGame(3);
      // Just after perfect begins, just before it, and just before the ring is lost: about 1045,
      // 2243 and 3708 milliseconds.
      const taps = [PERFECT_FROM + 1, INTERVAL + PERFECT_FROM - 1, 2 * INTERVAL + LOST_AFTER - 1];
      const found: (Judgement | undefined)[] = [];
      for (let time = 0; time < 4000; time += frame) {
        // The tap is given before the frame advances. With frames of 100 the last tap at about
        // 3708 arrives in the frame of 3800, by which time advance alone would have lost the ring.
        for (const tap of taps) if (tap > time - frame && tap <= time) found.push(game.tap(tap));
        game.advance(time);
      }
      expect(found).toEqual([PERFECT, GOOD, PERFECT]);
    }
  });

  it('misses rings that nobody hits, and takes one that has not begun', () => {
    const game = new RingGame(3);
    // The bound itself still belongs to the ring, and one millisecond more loses it.
    expect([game.advance(LOST_AFTER), game.advance(LOST_AFTER + 1)]).toEqual([0, 1]);
    // The tap at 1400 takes ring 1 at an age of 200, when it is still about 361 pixels wide. The
    // one at 1410 takes ring 2, which would begin only at 2400, and then none is left.
    expect([game.tap(1400), game.tap(1410), game.tap(1420)]).toEqual([MISS, MISS, undefined]);
    expect([game.isOver, game.advance(9999)]).toEqual([true, 0]);
  });
});

it('counts streaks, and pays for hits and for going on', () => {
  // The first perfect hit opens the streak, and only the two after it count as streak.
  expect(countHits([PERFECT, PERFECT, PERFECT])).toEqual({ miss: 0, good: 0, perfect: 1, streak: 2 });
  expect(countHits([PERFECT, GOOD, PERFECT])).toEqual({ miss: 0, good: 1, perfect: 2, streak: 0 });
  // Each of three rings is worth 300 / 3 = 100. Two streak hits bring 2 * 1.5 * 2 = 6 times that.
  const worth = { handScore: 300, miss_add: 10, good_add: 60, one_prefect: 100, streak: 2, perfectAdd: 1.5 };
  expect(playScore({ miss: 1, good: 1, perfect: 1, streak: 0 }, 3, worth)).toBeCloseTo(
    100 * (0.1 + 0.6 + 1.5),
  );
  expect(playScore({ miss: 0, good: 0, perfect: 1, streak: 2 }, 3, worth)).toBeCloseTo(100 * (1.5 + 6));
  expect(playScore({ miss: 0, good: 0, perfect: 0, streak: 0 }, 0, worth)).toBe(0);
});

describe('luck', () => {
  it('is never drawn at first, grows with hits, and comes twice at most', () => {
    const luck = { luckRate: 0, luckCount: 0 };
    draw(0);
    expect([drawLuck(luck, [PERFECT]), luck.luckRate]).toEqual([false, 15]);
    // A draw equal to the rate of 15 still loses, while 44 against 45 wins. Winning sets the rate
    // back to 0.
    draw(15);
    expect([drawLuck(luck, [PERFECT, GOOD, MISS]), luck.luckRate]).toEqual([false, 45]);
    draw(44);
    expect([drawLuck(luck, []), luck]).toEqual([true, { luckRate: 0, luckCount: 1 }]);
    draw(0);
    drawLuck(luck, []);
    expect([drawLuck(luck, []), luck.luckCount]).toEqual([true, 2]);
    expect([drawLuck(luck, []), drawLuck(luck, []), luck.luckRate]).toEqual([false, false, 0]);
  });

  it('lets notes run past the mark, and takes each of them once', () => {
    draw(20);
    const round = new LuckyRound(10, 5000);
    // Notes stand 136 pixels apart, and the fourth is not there yet. At 850 pixels a second it
    // takes the third one's place after 160 milliseconds.
    expect([0, 1, 2, 3].map((note) => round.noteAt(note, 0))).toEqual([400, 536, 672, undefined]);
    expect(round.noteAt(3, 160)).toBeCloseTo(672);
    expect(round.tap(300)).toEqual([]);
    // When the first note has run from 400 to 70. The second tap at that moment finds it taken.
    const time = ((400 - 70) / 850) * 1000;
    expect([round.tap(time), round.tap(time)]).toEqual([[{ note: 0, value: 10 }], []]);
    // Whether a note counts double is drawn at the tap: 19 doubles it, 20 above did not.
    draw(19);
    expect(round.tap(time + 160)).toEqual([{ note: 1, value: 20 }]);
  });

  it('pays for twenty hits, counts the others, and ends with its time', () => {
    draw(50);
    const round = new LuckyRound(1, 5000);
    for (let time = 0; time < 6000; time += 20) round.tap(time);
    expect([round.hits > 20, round.score]).toEqual([true, 20]);
  });
});
