import type { Row } from '../../../templates/rows';
import { TemplateStore } from '../../../templates/TemplateStore';
import { GridNote, notesOf } from './notes';

export const [MISS, GOOD, PERFECT] = [0, 1, 2];

/** The records by difficulty: easy, normal, difficult. */
export const CP_ID_ARR: readonly number[] = [107, 22, 296];

const { SHOW_TIME, STAY_TIME, TIME_RANGE1, TIME_RANGE2 } = GridNote;
/** What a note is worth, in tenths of its share. */
const worth = { [MISS]: 4, [GOOD]: 8 };

/** The song of a record; another one stands in for it where the tables do not have that. */
export function songOf(record: number): Row<'tb_changpian'> | null {
  const others = TemplateStore.getGame_configTempById(1)?.jz_songs ?? [];
  return (
    TemplateStore.getChangpianTempById(record) ??
    TemplateStore.getChangpianTempById(others[CP_ID_ARR.indexOf(record)] ?? 0)
  );
}

/** How well a tap meets a note that is so many milliseconds away. */
export function judge(distance: number): number {
  const off = Math.abs(distance);
  if (off <= TIME_RANGE1) return PERFECT;
  return off <= TIME_RANGE2 ? GOOD : MISS;
}

export const isLit = ({ time }: GridNote, now: number): boolean =>
  time - SHOW_TIME <= now && now < time + STAY_TIME;

/** What a perfect hit is worth by the hits before it, in tenths. */
function getComboRate(combo: number): number {
  if (combo <= 0) return 10;
  if (combo <= 5) return 11;
  return combo <= 10 ? 12 : 13;
}

/** The points of a game. They are counted in whole tenths, so that no part of one gets lost. */
export class GridScore {
  combo = 0;
  best = 0;
  /** How the last note was met. */
  last = MISS;
  private tenths = 0;

  constructor(private readonly notes: number) {}

  add(result: number): void {
    if (result === MISS) this.combo = 0;
    else if (this.last !== MISS) this.combo++;
    this.best = Math.max(this.best, this.combo);
    this.tenths += result === PERFECT ? getComboRate(this.combo) : worth[result];
    this.last = result;
  }

  get points(): number {
    const whole = TemplateStore.getGame_configTempById(1)?.jz_fraction ?? 0;
    return this.notes > 0 ? Math.floor((whole * this.tenths) / (10 * this.notes)) : 0;
  }
}

/** A game that nobody has played: good and perfect hits by chance. */
export function drawGame(record: number, random: () => number = Math.random): GridScore {
  const notes = notesOf(record).length;
  const score = new GridScore(notes);
  for (let i = 0; i < notes; i++) {
    const result = random() < 0.5 ? GOOD : PERFECT;
    score.last = Math.floor(3 * random());
    score.add(result);
  }
  return score;
}

/** The place of the target that the points have not reached, or their number. */
export function targetOf(points: number): number {
  const targets = TemplateStore.data.tb_jz_reward ?? [];
  const next = targets.findIndex(({ grade_need }) => grade_need > points);
  return next < 0 ? targets.length : next;
}

/** What a target brings, by difficulty from 0. */
export function rewardOf(target: number, difficulty: number): readonly number[] {
  const row = TemplateStore.getJz_rewardTempById(target + 1);
  return row ? [row.reward1, row.reward2, row.reward3][difficulty] : [];
}
