import type { Row } from '../../templates/rows';
import { TemplateStore } from '../../templates/TemplateStore';

/** Who somebody is and how far he has come: all that he is worth follows from that. */
export interface Worker {
  readonly temp: Row<'tb_staff'> | null;
  readonly isOwned: boolean;
  readonly lv: number;
  readonly star: number;
  /** 0 usual, 1 keen, 2 on fire. */
  readonly state: number;
}

/** The rows of the level and of the stars of somebody; 0 stands for those that he has. */
function steps({ lv, star, temp }: Worker, level: number, stars: number) {
  const quality = temp?.quality ?? 0;
  return [
    TemplateStore.getStaff_lvTempSort(level || lv, quality),
    TemplateStore.getStaff_StarTempSort(stars || star, quality),
  ] as const;
}

/** How able somebody is. His state counts unless `withState` is off. */
export function abilityOf(worker: Worker, level = 0, stars = 0, withState = true): number {
  const base = worker.temp?.ability ?? 0;
  if (!worker.isOwned) return base;
  const [step, star] = steps(worker, level, stars);
  const rates = withState ? TemplateStore.getStaff_configTempById(1)?.state_rate : undefined;
  let ability = base + (step?.total_ability ?? 0);
  if (star) ability = (ability * (star.total_ability + 100)) / 100;
  if (rates) ability = (ability * (rates[worker.state] ?? 100)) / 100;
  // [type, value …]: the last value.
  const attribute = worker.temp?.attribute?.at(-1);
  if (star && attribute !== undefined) ability *= 1 + 0.001 * (attribute + star.total_attr);
  return Math.floor(ability);
}

/** What somebody earns for the company in a minute. */
export function benefitOf(worker: Worker, level = 0, stars = 0): number {
  if (!worker.temp) return 0;
  const [step, star] = steps(worker, level, stars);
  const benefit = worker.temp.xiaoyi + (step?.total_benefit ?? 0);
  return Math.floor(star ? (benefit * (star.total_benefit + 100)) / 100 : benefit);
}

/** What somebody gets in an hour, at one of the salary rates of the departments or (-1) at none. */
export function salaryOf(worker: Worker, level = 0, stars = 0, rate = -1): number {
  const { temp, isOwned } = worker;
  if (!isOwned) return temp?.salary ?? 0;
  const [step, star] = steps(worker, level, stars);
  if (!temp || !step || !star) return 0;
  const salary = temp.salary + (step.total_salary * (100 + star.total_salary)) / 100;
  const ratio = rate === -1 ? 100 : (TemplateStore.getStaff_configTempById(1)?.salary_ratio[rate] ?? 100);
  return Math.floor((salary * ratio) / 100);
}

/** The attribute that somebody is known for. */
export function attributeOf(worker: Worker, stars = 0): number {
  if (!worker.temp) return 0;
  const [, star] = steps(worker, 0, stars);
  return Math.floor((worker.temp.attribute?.[1] ?? 0) + (star?.total_attr ?? 0));
}

/** A job that is unlocked by the extension of its department, and not by the level. */
export const BY_EXTENSION = 2;

/** Whether a department has come far enough for one of its jobs. */
export const isUnlocked = ({ unlock: [kind, needed] }: Row<'tb_job'>, level: number, extension: number) =>
  (kind === BY_EXTENSION ? extension : level) >= needed;
