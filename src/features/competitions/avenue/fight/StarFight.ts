import { MathUtil } from '../../../../core/math/MathUtil';
import { exact } from '../../../../core/math/rounding';
import type { Dice, Run } from './TileRow';

/** Two artists who meet, by what they can do. */
export interface Pair {
  readonly own: number;
  readonly rival: number;
}

const FULL = 100;
const EVEN = FULL / 2;
const TICK = 50;
/** Milliseconds of what comes before a turn, and between two. */
export const times = { countdown: 2000, intro: 1000, outro: 500 } as const;

/** What the stronger side is ahead with: so many points for each time that it has the other's ability. */
const leads: readonly (readonly [from: number, to: number, points: number])[] = [
  [1, 1.1, 100],
  [1.1, 1.3, 50],
  [1.3, 1.7, 25],
];

/** The share of the player when the fight begins. */
export function startSupport(own: number, rival: number): number {
  if (own === rival) return EVEN;
  const ratio =
    Math.min(own, rival) > 0 ? Math.max(own, rival) / Math.min(own, rival) : Number.POSITIVE_INFINITY;
  const lead = leads.reduce(
    (sum, [from, to, points]) => sum + points * Math.max(Math.min(ratio, to) - from, 0),
    0,
  );
  return exact(EVEN + (own > rival ? lead : -lead));
}

/** The more one artist outdoes the other, the shorter their turn, and the more it brings. Times are tenths of a second. */
const turns: readonly (readonly [
  below: number,
  time: readonly [number, number],
  points: readonly [number, number],
])[] = [
  [1.2, [25, 35], [4, 6]],
  [1.5, [20, 25], [6, 10]],
  [2, [15, 20], [10, 14]],
];
const CLEAR = { time: 1500, points: 15, more: 10, from: 2 };
/** The most that a weaker artist loses. */
const MOST_LOST = 10;
/** Small line-ups have longer turns. */
const longer: Readonly<Record<number, number>> = { 3: 1000, 4: 500 };

/** How long a turn lasts, and what it brings to the player. */
export function drawTurn({ own, rival }: Pair, count: number, dice: Dice): { ms: number; points: number } {
  const ratio = Math.max(own, rival) / Math.max(Math.min(own, rival), 1);
  const turn = turns.find(([below]) => ratio < below);
  const ms = turn ? 100 * dice(...turn[1]) : CLEAR.time;
  const points = turn ? dice(...turn[2]) : CLEAR.points + CLEAR.more * (ratio - CLEAR.from);
  return { ms: ms + (longer[count] ?? 0), points: own < rival ? -Math.min(points, MOST_LOST) : points };
}

/** What a cleared run brings. */
export const pointsOf = ({ places, isTheme }: Run): number =>
  places.length < 2 ? 0 : places.length === 2 ? 0.4 : isTheme ? 2 : 1;

/** Nobody clears more runs in a second. */
const FASTEST = 10;

/**
 * Whether a fight can have been won within so many milliseconds, by luck and by fast fingers. The server knows no more
 * of it than when it began and how it is said to have ended.
 */
export function canBeWon(pairs: readonly Pair[], own: number, rival: number, ms: number): boolean {
  const opening = times.countdown + times.intro;
  if (ms < opening) return false;
  const luckiest = pairs.map((pair) => drawTurn(pair, pairs.length, (_, max) => max));
  const shortest = pairs.reduce((sum, pair) => sum + drawTurn(pair, pairs.length, (min) => min).ms, 0);
  const won = luckiest.reduce((sum, { points }) => sum + Math.max(points, 0), 0);
  const most = startSupport(own, rival) + won + (2 * FASTEST * (ms - opening)) / 1000;
  return most >= FULL || (ms >= opening + shortest && most > EVEN);
}

type Phase = 'countdown' | 'intro' | 'drift' | 'outro' | 'over';

/** Two sides pull at the audience: their artists one after the other, and the player by the runs that he clears. */
export class StarFight {
  /** The player's share of the audience, in per cent. */
  support: number;
  turn = -1;
  phase: Phase = 'countdown';
  /** When the phase ends, or the next tick of a turn comes. */
  private due: number = times.countdown;
  private left = 0;
  private drift = 0;
  private isOpen = false;

  constructor(
    private readonly pairs: readonly Pair[],
    own: number,
    rival: number,
    private readonly dice: Dice = MathUtil.randomRange,
  ) {
    this.support = startSupport(own, rival);
  }

  get isOver(): boolean {
    return this.phase === 'over';
  }
  /** Half of the audience is not enough. */
  get isWon(): boolean {
    return this.support > EVEN;
  }
  /** From the first turn on, also between two of them. */
  get takesTaps(): boolean {
    return this.isOpen && !this.isOver;
  }

  /** Goes on to a time, and tells what has begun since, in its order. */
  advance(time: number): Phase[] {
    const begun: Phase[] = [];
    while (!this.isOver && time >= this.due) {
      const before = this.phase;
      this.step();
      if (this.phase !== before) begun.push(this.phase);
    }
    return begun;
  }

  clear(run: Run): void {
    if (this.takesTaps) this.pull(pointsOf(run));
  }

  private step(): void {
    if (this.phase === 'countdown' || this.phase === 'outro') this.begin('intro', times.intro, this.turn + 1);
    else if (this.phase === 'intro') this.drawOut();
    else this.tick();
  }

  private begin(phase: Phase, ms: number, turn = this.turn): void {
    this.phase = phase;
    this.turn = turn;
    this.due += ms;
  }

  private drawOut(): void {
    const { ms, points } = drawTurn(this.pairs[this.turn], this.pairs.length, this.dice);
    this.left = ms;
    this.drift = (points * TICK) / ms;
    this.isOpen = true;
    this.begin('drift', TICK);
  }

  private tick(): void {
    this.left -= TICK;
    this.pull(this.drift);
    if (this.isOver) return;
    if (this.left > 0) this.due += TICK;
    else if (this.turn === this.pairs.length - 1) this.phase = 'over';
    else this.begin('outro', times.outro);
  }

  private pull(points: number): void {
    this.support = exact(Math.min(Math.max(this.support + points, 0), FULL));
    if (this.support === 0 || this.support === FULL) this.phase = 'over';
  }
}
