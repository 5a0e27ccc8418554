import { MathUtil } from '../../../core/math/MathUtil';
import { GOOD, type Judgement, PERFECT } from './RingGame';

const MOST_ROUNDS = 2;
/** What the chance grows by: with each stage without luck, and for each hit. */
const PATIENCE = 15;
const PER_PERFECT = 10;
const PER_GOOD = 5;

/** The chance of a lucky round in per cent, and how many there were: kept by the recording. */
export interface Luck {
  luckRate: number;
  luckCount: number;
}

const chance = (percent: number) => MathUtil.randomRange(0, 100) < percent;
const count = (judged: readonly Judgement[], wanted: Judgement) => judged.filter((j) => j === wanted).length;

/** Whether a lucky round follows a stage. */
export function drawLuck(luck: Luck, judged: readonly Judgement[]): boolean {
  if (luck.luckCount >= MOST_ROUNDS) return false;
  const { luckRate } = luck;
  if (luckRate === 0) {
    luck.luckRate = PATIENCE;
    return false;
  }
  luck.luckRate += PER_PERFECT * count(judged, PERFECT) + PER_GOOD * count(judged, GOOD);
  if (!chance(luckRate)) {
    luck.luckRate += PATIENCE;
    return false;
  }
  luck.luckRate = 0;
  luck.luckCount++;
  return true;
}

const LUCKY_SPEED = 850;
const LUCKY_INTERVAL = 160;
const FIRST_X = 672;
const GONE_X = -44;
/** Where a tap hits. */
const HIT_FROM = 10;
const HIT_TO = 130;
/** Notes that are there when the round begins. */
const AHEAD = 2;
const STEP = (LUCKY_SPEED * LUCKY_INTERVAL) / 1000;
const MOST_SCORING = 20;
const DOUBLE = 20;

/** A row of notes that runs past a mark for some seconds. Notes count from 0; all that is asked depends on the time. */
export class LuckyRound {
  hits = 0;
  score = 0;
  private readonly taken = new Set<number>();

  constructor(
    /** What one hit brings. */
    private readonly worth: number,
    readonly duration: number,
  ) {}

  /** Where a note is; undefined when it is not on its way. */
  noteAt(note: number, time: number): number | undefined {
    const x = FIRST_X + (note - AHEAD) * STEP - (LUCKY_SPEED * time) / 1000;
    return x <= FIRST_X + 1e-6 && x > GONE_X && !this.taken.has(note) ? x : undefined;
  }

  /** The first and the last note that can be seen. */
  range(time: number): readonly [first: number, last: number] {
    const last = Math.floor(time / LUCKY_INTERVAL + 1e-6) + AHEAD;
    return [Math.max(last - Math.ceil((FIRST_X - GONE_X) / STEP), 0), last];
  }

  /** The notes that a tap hits, with what each brings: twice as much now and then, and nothing after many. */
  tap(time: number): { note: number; value: number }[] {
    if (time < 0 || time >= this.duration) return [];
    const found: { note: number; value: number }[] = [];
    const [first, last] = this.range(time);
    for (let note = first; note <= last; note++) {
      const x = this.noteAt(note, time);
      if (x === undefined || x < HIT_FROM || x > HIT_TO) continue;
      this.taken.add(note);
      this.hits++;
      const value = this.hits > MOST_SCORING ? 0 : this.worth * (chance(DOUBLE) ? 2 : 1);
      this.score += value;
      found.push({ note, value });
    }
    return found;
  }
}
