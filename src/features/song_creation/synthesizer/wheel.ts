import type { Row } from '../../../templates/rows';
import { TemplateStore } from '../../../templates/TemplateStore';
import type { ComposeInfo } from './synthesis';

export const CELLS = 12;
/** What a cell of the wheel brings. */
export const Outcome = { SALES: 1, THING: 2, TWICE: 3, AGAIN: 4 } as const;
/** Turns that the last of these adds. */
export const MORE_TURNS = 2;
export type Cell = Row<'tb_gqhc_turntable'>;
type Scale = Row<'tb_lz2_guochang'>;

// The light that runs around.

const ROUNDS = 2;
/** A frame lasts so long, and the next step waits until the wait is over: at first longer. */
const FRAME = 16;
const Wait = { START: 30, FAST: 10, SLOW: 40 } as const;

export class WheelLight {
  /** The cell that it stands on, from 0. */
  cell = 0;
  isRunning = false;
  private step = 0;
  private end = 0;
  private wait: number = Wait.START;

  /** Two rounds and then on to the cell: a whole third one if it stands there already. */
  run(target: number): void {
    const way = target > this.cell ? target - this.cell : CELLS - (this.cell - target);
    this.step = this.cell;
    this.end = ROUNDS * CELLS + this.cell + way;
    this.isRunning = true;
  }

  /** It is in its last round, and slows down. */
  get isSlow(): boolean {
    return this.step > ROUNDS * CELLS;
  }

  /** Steps that are left. */
  get rest(): number {
    return this.end - this.step;
  }

  /** A sixtieth of a second. Tells whether it has gone to the next cell, or come to its end. */
  tick(): 'moved' | 'stopped' | undefined {
    if (!this.isRunning) return undefined;
    if (this.wait > 0) {
      this.wait -= FRAME;
      return undefined;
    }
    if (this.step === this.end) {
      this.isRunning = false;
      return 'stopped';
    }
    this.wait = this.isSlow ? Wait.SLOW : Wait.FAST;
    this.step++;
    this.cell = this.step % CELLS;
    return 'moved';
  }
}

// What the outcomes bring. A doubling counts for all of them, also for those before it.

/** The cells on which the wheel stops, in their order; what the pool does not have is left out. */
export function outcomesOf({ hunyin_pool, hunyin_data }: ComposeInfo): Cell[] {
  const pool = TemplateStore.getComposeTurn(hunyin_pool ?? 0) ?? [];
  return (hunyin_data ?? []).flatMap((position) => pool[position - 1] ?? []);
}

export const multiplierOf = (outcomes: readonly Cell[]): number =>
  outcomes.some(({ type }) => type === Outcome.TWICE) ? 2 : 1;

/** Copies that a cell adds to a record whose sales grow by so many at 100 per cent. */
export const saleOf = ({ type, coefficient }: Cell, base: number, multiplier: number): number =>
  type === Outcome.SALES ? Math.floor(((base * coefficient) / 100) * multiplier) : 0;

export function salesOf(outcomes: readonly Cell[], base: number): number {
  const multiplier = multiplierOf(outcomes);
  return outcomes.reduce((sum, cell) => sum + saleOf(cell, base, multiplier), 0);
}

/** The thing that a cell brings, as [item, count], for a company of this scale. */
export function thingOf({ type, coefficient }: Cell, { gqrh_reward }: Scale, multiplier: number): number[] {
  const place = 2 * (coefficient - 1);
  const [item, count] = gqrh_reward.slice(place, place + 2);
  return type === Outcome.THING && item ? [item, count * multiplier] : [];
}

export const baseSales = (scale: Scale, { gold_state, min_state }: ComposeInfo): number =>
  (gold_state ? scale.gqrh_gold : scale.gqrh_ordinary)[min_state - 1] ?? 0;

/** The grade that so many sales make, 0 for less than the first, and how much of the next one is reached. */
export function gradeOf(steps: readonly number[], sales: number): [grade: number, progress: number] {
  const grade = steps.filter((step) => sales >= step).length;
  const next = steps[grade];
  return [grade, next ? sales / next : 1];
}
