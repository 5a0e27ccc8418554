import { TemplateStore } from '../../../templates/TemplateStore';

const ATTRIBUTES = 5;
/** Kinds of what a skill adds, apart from points of one attribute. */
export const Add = { SHARE: 5, ALL: 10, ALL_SHARE: 11 } as const;
const HUNDREDTHS = 100;

/** Every skill from 0 on. */
export function skillIds(): number[] {
  const ids: number[] = [];
  while (TemplateStore.getGroup_skill_sort(ids.length, 0)) ids.push(ids.length);
  return ids;
}

const totalAt = (skill: number, level: number): readonly number[] =>
  TemplateStore.getGroup_skill_sort(skill, level)?.total ?? [];

/** The points that all skills together add to each attribute. */
export function pointsOf(levelOf: (skill: number) => number): number[] {
  const points = Array<number>(ATTRIBUTES).fill(0);
  for (const skill of skillIds()) {
    const [kind, value] = totalAt(skill, levelOf(skill));
    for (const type of points.keys()) if (kind === type || kind === Add.ALL) points[type] += value;
  }
  return points;
}

/** The per cent that they add to an attribute on top. */
export function percentOf(levelOf: (skill: number) => number, type: number): number {
  let percent = 0;
  for (const skill of skillIds()) {
    const [kind, value] = totalAt(skill, levelOf(skill));
    if (kind === Add.ALL_SHARE || kind === Add.SHARE + type) percent += value / HUNDREDTHS;
  }
  return percent;
}
