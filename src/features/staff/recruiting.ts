import type { Row } from '../../templates/rows';
import { TemplateStore } from '../../templates/TemplateStore';

type Config = Row<'tb_staff_config'>;
type Task = Row<'tb_staff_task'>;

export const INTERVIEWERS = 5;
/** Chests on the way to somebody who is recruited. */
export const CHESTS = 4;
/** Something to give, or some minutes to wait. */
export const TaskType = { GIVE: 1, WAIT: 2 } as const;
const BANKNOTES = 19;

/** How many interviewers a company of a scale can send. */
export function seatsAt(scale: number, { worker_open }: Config): number {
  let seats = 0;
  for (let i = 0; i + 1 < worker_open.length; i += 2) if (scale >= worker_open[i + 1]) seats = worker_open[i];
  return seats;
}

/** The best quality that interviewers of this ability can find. */
export function reachableQuality(ability: number, { standard, quality_add }: Config): number {
  let quality = 0;
  standard.forEach((step, i) => {
    if (ability >= step) quality = quality_add[2 * i] ?? quality;
  });
  return quality > 0 ? quality : quality_add[0] - 1;
}

/** The item that a task takes, and how much of it: banknotes count by the scale of the company. */
export function presentOf({ extra: [item, count] }: Task, scale: number): [item: number, count: number] {
  const unit = item === BANKNOTES ? (TemplateStore.getQiye_zongheTempById(scale)?.lt_money_standard ?? 0) : 1;
  return [item, count * unit];
}

/** `value` is what has been given, or when the time is over; `now` is in seconds too. */
export function isDone(task: Task, value: number, now: number): boolean {
  return task.type === TaskType.GIVE ? value >= task.count : value !== 0 && now >= value;
}

export const chestsFor = (quality: number | undefined): Row<'tb_lt_reward'>[] =>
  (TemplateStore.data.tb_lt_reward ?? []).filter((row) => row.quality === quality).slice(0, CHESTS);
