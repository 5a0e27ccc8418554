/*
 * Checks the scoring of a round and the drawing of questions without any page. `begin` gives a
 * round with one question already shown and a random source that returns 0, so its times and
 * scores are exact. `prepare` and `drawBeaten` run on real chance here, so their checks are chosen
 * to hold for every draw.
 */
import { expect, test } from 'vitest';
import { QuizRound } from './QuizRound';
import { drawBeaten, prepare, type QuizQuestion } from './questions';

/**
 * Pairs of seconds and points: an answer after 2 seconds brings 100, and the rival's plan of 8
 * seconds brings 30.
 */
const POINTS = [3, 100, 6, 60, 9, 30];
const question = (robotTime: number, isRobotRight = true): QuizQuestion => ({
  round: 1,
  index: 1,
  maxIndex: 3,
  cpID: 1,
  selectArr: ['风', '雨', '雪'],
  answerIndex: 1,
  awards: [],
  robotTime,
  robotSelectIndex: isRobotRight ? 1 : 2,
});

function begin(...values: Parameters<typeof question>): QuizRound {
  const round = new QuizRound(POINTS, () => 0);
  round.show(question(...values));
  return round;
}

test('only the first right answer of a round brings all of its points', () => {
  const round = begin(8);
  round.advance(2);
  // The second answer to the same question is refused and leaves the score alone.
  expect([round.answer(1), round.answer(2), round.scores]).toEqual([true, false, [100, 0]]);
  // The rival follows the player, and counts by his plan, however long the frame is.
  expect([round.advance(1.4), round.advance(0.5), round.scores, round.isDone]).toEqual([
    false,
    true,
    [100, 30],
    true,
  ]);
  round.show(question(20));
  round.advance(2);
  round.answer(1);
  // The same 2 seconds bring 60 this time, not 100 again: 100 + 60 = 160.
  expect(round.scores).toEqual([160, 30]);
  // The rival's turn comes at 7.5, within the 8 seconds that pass, yet this later answer adds
  // nothing to his 30.
  round.show(question(7.5));
  round.advance(8);
  expect([round.scores, round.isWon]).toEqual([[160, 30], true]);
});

test('a rival who has answered does not follow, and one who hears a wrong answer takes another', () => {
  // The rival takes the wrong place 2 after one second, so the player's answer completes the
  // question at once.
  const early = begin(1, false);
  early.advance(1);
  early.answer(1);
  expect([early.answers, early.isDone]).toEqual([[1, 2], true]);
  // Planned for second 9, the rival is drawn forward by the answer at 4: he is still silent 2.4
  // seconds later and has answered after 2.6.
  const late = begin(9);
  late.advance(4);
  late.answer(0);
  expect([late.advance(2.4), late.advance(0.2), late.answers, late.scores]).toEqual([
    false,
    true,
    [0, 1],
    [0, 30],
  ]);
  // Nobody has scored yet, and an even score counts as won.
  expect(begin(9).isWon).toBe(true);
});

test('a game has its questions for all rounds, and none comes twice', () => {
  // The right name carries the number of its entry, so it can be found again after the shuffling:
  // `cpID` 4 belongs to `a3`.
  const bank = Array.from({ length: 9 }, (_, i) => ({ item_id: i + 1, choose: `a${i}|b|c`, answer: 1 }));
  const rival = { robot_answer: [1, 1], robot_answer_time: [2, 4], reward1: [2, 5] };
  // There are three counts but two rivals, so the last count is dropped and 3 + 4 = 7 of the 9
  // entries are used.
  const rounds = prepare({ number_questions: [3, 4, 2] }, [rival, rival], bank);
  expect(rounds.map(({ length }) => length)).toEqual([3, 4]);
  const all = rounds.flat();
  expect(new Set(all.map(({ cpID }) => cpID)).size).toBe(7);
  for (const { cpID, selectArr, answerIndex, robotTime } of all) {
    expect(selectArr[answerIndex]).toBe(`a${cpID - 1}`);
    expect(robotTime).toBeGreaterThanOrEqual(2);
  }
  // `robot_answer` runs from 1 to 1, so the rival knows exactly one answer in each round.
  const known = rounds.map((round) => round.filter((one) => one.robotSelectIndex === one.answerIndex).length);
  expect(known).toEqual([1, 1]);
});

test('each rival has a chance of his own in a quick challenge', () => {
  // The draw goes from 1 to 101, so 0 never succeeds and 101 always does.
  expect(drawBeaten([{ skip: 0 }, { skip: 101 }, { skip: 0 }, { skip: 101 }])).toBe(2);
});
