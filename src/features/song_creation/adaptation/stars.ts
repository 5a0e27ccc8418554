import { StringUtil } from '../../../core/text/StringUtil';
import type { Row } from '../../../templates/rows';
import { TemplateStore } from '../../../templates/TemplateStore';

/** The most stars that a song can have. */
export const MAX_STARS = 6;

/** What the next star of a song costs, as item, count, item, count …; nothing once it has all of them. */
export function starCost({ quality }: Row<'tb_changpian'>, stars: number): readonly number[] | undefined {
  if (stars >= MAX_STARS) return undefined;
  return TemplateStore.getStar_costTempById(stars)?.[`cost_${quality}` as 'cost_3'];
}

/** What an adapted song is better at with so many stars: one text for each of its two strengths, or none. */
export const starTexts = (
  { shengxing_attribute }: Row<'tb_changpian'>,
  stars: number,
): (string | undefined)[] =>
  [0, 1].map((i) => {
    const row = TemplateStore.getCpgbStarUpTemp(shengxing_attribute[i], stars);
    return row ? StringUtil.substitute(row.describe, row.number) : undefined;
  });

/** What an adapted song can be better at. */
export const Strength = { SALES: 1, PRACTICE: 2, FANS: 3, INCOME: 4 } as const;

/** By how many per cent a song with so many stars is better at it. */
export const strengthOf = (
  { shengxing_attribute }: Row<'tb_changpian'>,
  stars: number,
  strength: number,
): number =>
  shengxing_attribute.includes(strength)
    ? (TemplateStore.getCpgbStarUpTemp(strength, stars)?.number ?? 0)
    : 0;
