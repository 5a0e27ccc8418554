import type { Row } from '../../templates/rows';
import { TemplateStore } from '../../templates/TemplateStore';

/** What a plane is, and how far it has been raised. Its first level is 1, its first star 1. */
export interface Grown {
  readonly temp: Row<'tb_tjp_plan'> | null;
  readonly lv: number;
  readonly grade: number;
}

export const levelsOf = ({ temp }: Grown): readonly Row<'tb_tjp_step'>[] =>
  TemplateStore.getPlane_lv_Temp_quality(temp?.quality ?? 0) ?? [];

/** The first one stands for no star at all. */
export const starsOf = ({ temp }: Grown): readonly Row<'tb_tjp_star'>[] =>
  TemplateStore.getPlane_star_Temp_quality(temp?.quality ?? 0) ?? [];

/** What a plane adds to every attribute of the artists by its level, and by a number of stars. */
export const levelBonus = (plane: Grown): number => levelsOf(plane)[plane.lv - 1]?.total_attr ?? 0;
export const starBonus = (plane: Grown, grade = plane.grade): number =>
  grade > 0 ? (starsOf(plane)[grade]?.total_attr ?? 0) : 0;
export const bonusOf = (plane: Grown): number => levelBonus(plane) + starBonus(plane);

export const totalBonus = (planes: readonly Grown[]): number =>
  planes.reduce((sum, plane) => sum + bonusOf(plane), 0);

/** What a plane can become next: once it has the level for another star, it wants that first. */
export interface Rise {
  readonly isStar: boolean;
  /** Nothing more can be reached. */
  readonly isLast: boolean;
  readonly cost: readonly number[];
}

export function riseOf(plane: Grown): Rise {
  const star = starsOf(plane)[plane.grade + 1];
  if (star && plane.lv >= star.lv) return { isStar: true, isLast: false, cost: star.cost };
  const levels = levelsOf(plane);
  return { isStar: false, isLast: plane.lv >= levels.length, cost: levels[plane.lv - 1]?.cost ?? [] };
}

/** The level that the company needs before a plane can rise further, 0 for none. */
export const companyLevelFor = (level: number, company: number): number =>
  (TemplateStore.data.tb_tjp_levellimit ?? []).find((row) => level >= row.level && company < row.limit)
    ?.limit ?? 0;

/** What a plane can do besides flying, at a number of stars. */
export const privilegesOf = (
  { temp, grade }: Grown,
  stars = grade,
): readonly (Row<'tb_tjp_privilege'> | null)[] =>
  (temp?.privilege ?? []).map((number) => TemplateStore.getPlane_skill_type_lv(number, stars));
