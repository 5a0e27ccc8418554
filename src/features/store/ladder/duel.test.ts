/*
 * Checks the arithmetic of Duel, and that canWin agrees with it. The helper play goes through a
 * fight as canWin does, but can also refuse the burst, which it notes as 0.
 */
import { expect, test } from 'vitest';
import { Counter, type CounterType, canWin, counterOf, Duel } from './duel';

const team = (hp: number, count: number, counter: CounterType) =>
  Array.from({ length: count }, (_, id) => ({ id, hp, counter }));

/** Strikes with everybody, and takes the chance when it comes. */
function play(duel: Duel, usesBurst: boolean) {
  const bursts: number[] = [];
  for (const fighter of duel.fighters) {
    if (duel.isOver) break;
    duel.strike(fighter);
    if (duel.offersBurst()) bursts.push(usesBurst ? duel.unleash() : 0);
  }
  return { bursts, boss: duel.boss, mine: duel.mine, isWon: duel.isWon };
}

// 91 with a tenth more is 100.1, so the blow is cut to 100, which both sides lose; mine stops at
// 0. In the second case 9 * 10 * 11 = 990 just equals 10 * 99.
test('a blow takes no more than the boss has, and an exact hit wins', () => {
  expect(play(new Duel(100, team(91, 1, Counter.STRONG)), true)).toEqual({
    bursts: [],
    boss: 0,
    mine: 0,
    isWon: true,
  });
  expect(new Duel(99, team(10, 9, Counter.STRONG)).isWon).toBe(true);
});

// Each blow takes 45: the boss falls to 55 and then to 10, low enough for an offer, but a fifth of
// nothing is 0.
test('whoever has nothing left has no burst either', () => {
  const result = { bursts: [0], boss: 10, mine: 0, isWon: false };
  expect(play(new Duel(100, team(50, 2, Counter.WEAK)), true)).toEqual(result);
});

// Six blows of 12.1 leave 27.4, and 22 of the 88 remain: the burst is 4. Then 960 <= 968 wins,
// while an ability of 101 needs 970.
test('the burst turns a fight that is nearly lost', () => {
  const eight = team(11, 8, Counter.STRONG);
  expect(play(new Duel(100, eight), false)).toMatchObject({ boss: 3.2, isWon: false });
  expect(play(new Duel(100, eight), true)).toMatchObject({ bursts: [4], boss: 0, isWon: true });
  expect(canWin(100, eight)).toBe(true);
  expect(canWin(101, eight)).toBe(false);
});

test('nobody beats his own kind, and everybody is beaten by those who do it all', () => {
  const { NONE, STRONG, WEAK } = Counter;
  expect([1, 2, 3, 4].map((own) => [1, 2, 3, 4].map((other) => counterOf(own, other)))).toEqual([
    [NONE, STRONG, WEAK, WEAK],
    [WEAK, NONE, STRONG, WEAK],
    [STRONG, WEAK, NONE, WEAK],
    [STRONG, STRONG, STRONG, NONE],
  ]);
});
