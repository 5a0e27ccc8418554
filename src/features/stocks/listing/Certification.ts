import type { PlayerData } from '../../../objects/player/PlayerData';
import type { Row } from '../../../templates/rows';
import { TemplateStore } from '../../../templates/TemplateStore';

/** The flag of the ceremony. The others are those of the tasks, by their ids. */
export const CEREMONY = 0;
/** The phase in which every task is claimed for itself. */
export const LAST_PHASE = 2;

export const TaskType = {
  TOP_ARTISTS: 1,
  BEST_SALE: 2,
  TOP_SALES: 3,
  FORCE: 4,
  INCOME: 5,
  BEST_ARTIST: 6,
} as const;

/** The four records that sold best, as the player object lists them. */
export const TOP_RECORDS: readonly number[] = [0, 1, 2, 3];

/** What the listing asks of a company. The server has its own answers. */
export interface Applicant {
  readonly data: Pick<
    PlayerData,
    'GetListedTaskFlag' | 'GetListedRankCount' | 'GetMaxMusicSaleId' | 'GetMusicTopSaleId' | 'GetForce'
  >;
  /** The most that a record has sold. */
  saleOf(record: number): number;
  /** In an hour. */
  income(): number;
  /** The force of every artist. */
  forces(): readonly number[];
}

const values: Readonly<Record<number, (company: Applicant) => number>> = {
  [TaskType.TOP_ARTISTS]: ({ data }) => data.GetListedRankCount(),
  [TaskType.BEST_SALE]: (company) => saleOf(company, company.data.GetMaxMusicSaleId()),
  [TaskType.TOP_SALES]: (company) =>
    TOP_RECORDS.reduce((sum, place) => sum + saleOf(company, company.data.GetMusicTopSaleId(place)), 0),
  [TaskType.FORCE]: ({ data }) => data.GetForce(),
  [TaskType.INCOME]: (company) => company.income(),
  [TaskType.BEST_ARTIST]: (company) => Math.max(0, ...company.forces()),
};
const saleOf = (company: Applicant, record: number): number => (record ? company.saleOf(record) : 0);

type Task = Row<'tb_shangshi_open'>;
const tasks = (): readonly Task[] => TemplateStore.data.tb_shangshi_open ?? [];

export const tasksOf = (phase: number): Task[] => tasks().filter(({ step }) => step - 1 === phase);

/** The way to the listing: three phases of tasks, then a ceremony. */
export class Certification {
  constructor(private readonly company: Applicant) {}

  /** How far the company is with a kind of task. */
  valueOf(type: number): number {
    return values[type]?.(this.company) ?? 0;
  }

  /** The first one that is not over; also 0 when all are. */
  get phase(): number {
    const next = tasks().find((task) => !this.isDone(task));
    return next ? next.step - 1 : 0;
  }
  get isListed(): boolean {
    return this.company.data.GetListedTaskFlag(CEREMONY);
  }
  /** Everything is done but the ceremony. */
  get isCeremonyDue(): boolean {
    return !this.isListed && tasks().every((task) => this.isDone(task));
  }

  isOver(phase: number): boolean {
    return tasksOf(phase).every((task) => this.isDone(task));
  }
  isClaimable(phase: number): boolean {
    return !this.isOver(phase) && tasksOf(phase).every((task) => this.isReached(task));
  }
  isTaskClaimable(task: Task): boolean {
    return !this.isDone(task) && this.isReached(task);
  }

  /** Whether something waits to be claimed: a whole phase, a task of the last one, or the ceremony. */
  get hasClaim(): boolean {
    if (this.isListed) return false;
    const open = tasksOf(this.phase).filter((task) => !this.isDone(task));
    return this.phase === LAST_PHASE
      ? open.some((task) => this.isReached(task))
      : open.every((task) => this.isReached(task));
  }

  private isDone({ id }: Task): boolean {
    return this.company.data.GetListedTaskFlag(id);
  }
  private isReached({ type, extra }: Task): boolean {
    return this.valueOf(type) >= extra[0];
  }
}
