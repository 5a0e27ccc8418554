import { getJiequName } from '../../../../ui/display/texts';
import {
  babyExp,
  chooseCopies,
  chooseFood,
  feedExp,
  type Growing,
  lastLevel,
  lastStage,
  levelAfter,
  levelGate,
  stageAfter,
  stageGate,
} from '../growth';

/** What the player has tapped: the record of a collection, or a baby. */
export const A_BABY = -1;

export interface Food extends Growing {
  readonly index: number;
}

/** What a collection would come to: its level or stage, and the experience or copies within it. */
export interface Target {
  readonly grade: number;
  readonly exp: number;
}

const FULL = '已满级~';
const NOTHING = '没有可选藏品~';

/**
 * What the player is about to feed to a collection, and how far that would take it. Whatever changes the choice gives
 * back why it was refused, or nothing.
 */
export interface Choice {
  /** Records, in the order in which they were chosen. */
  readonly records: readonly number[];
  readonly babies: number;
  readonly isEmpty: boolean;
  readonly target: Target;
  tap(record: number, adds: boolean): string;
  /** Chooses out of these by itself, in their order. */
  fill(food: readonly Food[], babies: number): string;
  clear(): void;
}

/** For the next levels. */
export class LevelChoice implements Choice {
  private food: Food[] = [];
  private count = 0;
  /** The level that the choice leads to, 0 while it leads to no other than now. */
  private previewed = 0;
  /** The choice leads to a level that nobody passes in this district. Nothing more is taken then. */
  private isGated = false;

  constructor(
    private readonly one: Growing,
    private readonly find: (record: number) => Food,
    private readonly district: () => number,
  ) {}

  get records(): readonly number[] {
    return this.food.map(({ index }) => index);
  }
  get babies(): number {
    return this.count;
  }
  get isEmpty(): boolean {
    return this.food.length + this.count === 0;
  }

  get target(): Target {
    const { one } = this;
    if (this.isEmpty) return { grade: one.lv, exp: one.exp };
    const { lv, exp } = levelAfter(one, feedExp(this.food) + babyExp(this.count), this.district());
    return { grade: lv, exp };
  }

  tap(record: number, adds: boolean): string {
    const gate = levelGate(this.one.lv);
    if (adds && this.district() < gate) return beyond(gate);
    if (record === A_BABY) {
      this.count = Math.max(this.count + (adds ? 1 : -1), 0);
      return adds ? this.added(() => this.count--) : this.removed();
    }
    const place = this.food.findIndex(({ index }) => index === record);
    if (place >= 0) {
      this.food.splice(place, 1);
      return this.removed();
    }
    this.food.push(this.find(record));
    return this.added(() => this.food.pop());
  }

  fill(food: readonly Food[], babies: number): string {
    if (this.one.lv >= lastLevel()) return FULL;
    const gate = levelGate(this.one.lv);
    if (this.district() < gate) return beyond(gate);
    const chosen = chooseFood(this.one, babies, food, this.district());
    this.clear();
    this.food = chosen.food;
    this.count = chosen.babies;
    return this.isEmpty ? NOTHING : this.added(() => {});
  }

  clear(): void {
    this.food = [];
    this.count = 0;
    this.previewed = 0;
    this.isGated = false;
  }

  private added(undo: () => void): string {
    if (Math.max(this.previewed, this.one.lv) >= lastLevel()) {
      undo();
      return FULL;
    }
    const { grade } = this.target;
    const gate = levelGate(grade);
    const isStopped = grade < lastLevel() && this.district() < gate;
    if (isStopped && this.isGated) {
      undo();
      return beyond(gate);
    }
    this.isGated = isStopped;
    this.previewed = grade;
    return '';
  }

  private removed(): string {
    const { grade } = this.target;
    this.previewed = grade > this.one.lv ? grade : 0;
    if (this.district() >= levelGate(grade)) this.isGated = false;
    return '';
  }
}

/** For the next stages, out of copies. */
export class CopyChoice implements Choice {
  records: readonly number[] = [];
  readonly babies = 0;

  constructor(
    private readonly one: Growing,
    private readonly district: () => number,
  ) {}

  get isEmpty(): boolean {
    return this.records.length === 0;
  }

  get target(): Target {
    return this.after(this.records.length);
  }

  tap(record: number): string {
    const isChosen = this.records.includes(record);
    if (!isChosen && this.target.grade >= lastStage()) return FULL;
    const gate = stageGate(this.after(this.records.length + (isChosen ? -1 : 1)).grade);
    if (this.district() < gate) return stageTip(gate);
    this.records = isChosen ? this.records.filter((one) => one !== record) : [...this.records, record];
    return '';
  }

  fill(copies: readonly Food[]): string {
    if (this.one.stage >= lastStage()) return FULL;
    const gate = stageGate(this.one.stage + 1);
    if (this.district() < gate) return stageTip(gate);
    const chosen = chooseCopies(this.one, copies, this.district());
    this.records = chosen.map(({ index }) => index);
    return this.isEmpty ? NOTHING : '';
  }

  clear(): void {
    this.records = [];
  }

  private after(copies: number): Target {
    const { stage, exp } = stageAfter(this.one, copies);
    return { grade: stage, exp };
  }
}

const beyond = (district: number): string => `达到${getJiequName(district)}后可继续升级`;
const stageTip = (district: number): string => `升至${getJiequName(district)}档可继续提升~`;
