import { TemplateStore } from '../../../../templates/TemplateStore';

/** How far the challenge of the day has come. */
export const State = { NEW: 0, LINEUP: 1, CARD: 2, GAME: 3, OVER: 4 } as const;

export interface Band {
  readonly from: number;
  /** Where the next one begins, 0 for the last. */
  readonly to: number;
  readonly award: readonly number[];
}

/** The scores that bring the same, the lowest first. */
export function bandsOf(): Band[] {
  const rows = TemplateStore.data.tb_carry_debut_award ?? [];
  return rows.map(({ pop_value, value1_award }, i) => ({
    from: pop_value,
    to: rows[i + 1]?.pop_value ?? 0,
    award: value1_award,
  }));
}

export const holds = ({ from, to }: Band, score: number): boolean =>
  score >= from && (to === 0 || score < to);
