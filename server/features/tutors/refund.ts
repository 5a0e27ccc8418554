/*
 * Works out backwards, from the level, study level, stars and experience a tutor has now, what he
 * has taken in. His growth cannot tell which parts for stars were universal, so rememberUniversal
 * has to be called when such parts are spent. Otherwise tutorRefund, which only reads that tally,
 * counts them as parts of his own contract.
 */
import { MathUtil } from '../../../src/core/math/MathUtil';
import { type Growth, lessons, levelExp, starRow, studyCost } from '../../../src/features/tutors/growth';
import type { Row } from '../../../src/templates/rows';
import type { Player } from '../../game/Player';

declare module '../../game/Player' {
  interface Memory {
    /** How many universal parts each tutor has taken for his stars. */
    universalParts: Record<number, number>;
  }
}

export function rememberUniversal({ memory }: Player, tutor: number, parts: number): void {
  memory.universalParts = {
    ...memory.universalParts,
    [tutor]: (memory.universalParts?.[tutor] ?? 0) + parts,
  };
}

/**
 * Steps already paid for: 4 gives 1, 2, 3, and 1 gives none.
 */
const before = (value: number) => Array.from({ length: Math.max(value - 1, 0) }, (_, i) => i + 1);

/** All that went into a tutor since he came, as [item, count …]. */
export function tutorRefund(
  { memory }: Player,
  row: Row<'tb_daoshi'>,
  growth: Growth & { exp: number },
): number[] {
  const [[lesson, gain]] = lessons();
  const learned = before(growth.lv).reduce((sum, level) => sum + levelExp(row.stars, level), growth.exp);
  const parts = before(growth.stars).reduce((sum, star) => sum + (starRow(row.stars, star)?.cost ?? 0), 0);
  // The cap keeps the own parts below from going negative.
  const universal = Math.min(memory.universalParts?.[row.id] ?? 0, parts);
  const costs = [
    lesson,
    Math.floor(learned / gain),
    ...before(growth.szLv).flatMap((level) => studyCost(row.stars, level)),
    row.fragment_id,
    parts - universal,
    row.compose_item,
    universal,
  ];
  const list = MathUtil.clearUpReward(costs);
  // Both halves of a pair look at its count: indexes 4 and 5 both check index 5, so an item with
  // count 0 goes together with its count.
  return list.filter((_, i) => list[i - (i % 2) + 1] > 0);
}
