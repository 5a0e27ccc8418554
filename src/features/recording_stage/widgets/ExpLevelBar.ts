/*
 * Plays additions of experience on a bar, one after the other. `addExp` queues them, and a frame
 * loop starts the next when none is playing. `play` works out the final level and experience at
 * once and schedules one fill per level, so `curLv` can be ahead of what the bar shows. `show`
 * then draws the settled state. The loop runs until `clear`, which the owner must call.
 */
import { type Label, type NumberFont, type ProgressBar, timer, tween } from '../../../engine';

/** What a level needs to be left, by level. */
export type Needs = Readonly<Record<number, number>>;

interface Addition {
  amount: number;
  done: (() => void) | undefined;
  delay: number;
}

const FILL = 250;
/**
 * Longer than `FILL`, so `enter` has emptied the bar before the next fill starts.
 */
const NEXT = 260;

/** Fills a bar with experience, level by level. */
export class ExpLevelBar {
  private readonly queue: Addition[] = [];
  private readonly maxLevel: number;
  private isPlaying = false;
  /** What the label counts while the bar fills. */
  count = 0;

  constructor(
    private readonly bar: ProgressBar,
    private level: number,
    private exp: number,
    private readonly needs: Needs,
    private readonly expLabel?: Label | null,
    private readonly levelLabel?: Label | NumberFont | ((level: number) => void) | null,
  ) {
    // Integer keys are listed in ascending order, so the last is the highest level.
    this.maxLevel = Number(Object.keys(needs).at(-1) ?? 0);
    this.show();
    timer.frameLoop(1, this, this.playNext);
  }

  get curLv(): number {
    return this.level;
  }

  /** They are played one after the other. */
  addExp(amount: number, done?: () => void, delay = 0): void {
    this.queue.push({ amount, done, delay });
  }

  /**
   * Ends the loop too: what is still queued is not played, and its `done` does not run.
   */
  clear(): void {
    tween.clearAll(this.bar);
    tween.clearAll(this);
    timer.clearAll(this);
  }

  private playNext(): void {
    if (!this.isPlaying && this.queue.length) this.play(this.queue.shift()!);
  }

  private play({ amount, done, delay }: Addition): void {
    const end = () => {
      // Released before `done` runs; a new addition made there starts with a later frame.
      this.isPlaying = false;
      this.show();
      done?.();
    };
    this.isPlaying = true;
    let left = amount;
    let start = delay;
    // With needs of 100 and 200, adding 100 at level 1 with 50 fills 50 to 100, then from 260 ms
    // on 0 to 50 of 200 at level 2.
    while (left > 0 && this.level < this.maxLevel) {
      const need = this.needs[this.level];
      const missing = need - this.exp;
      if (left < missing) {
        this.fill(this.exp, this.exp + left, need, start, end);
        this.exp += left;
        return;
      }
      left -= missing;
      const reached = this.level + 1;
      // An exact fill ends here with the next level at 0. At the highest level, whatever is left
      // is dropped.
      const isLast = left <= 0 || reached >= this.maxLevel;
      this.fill(this.exp, need, need, start, isLast ? end : () => this.enter(reached));
      this.level = reached;
      this.exp = 0;
      if (isLast) return;
      start += NEXT;
    }
    // Reached at once, without the delay, when nothing is to be added or the highest level is
    // already reached.
    end();
  }

  private fill(from: number, to: number, need: number, delay: number, done: () => void): void {
    // Several fills are scheduled together, so `count` may be set only when this one's turn comes.
    const begin = () => {
      this.count = from;
    };
    const step = () => this.showExp(this.count, need);
    tween.to(this, {}, 0, 'linear', begin, delay);
    tween.to(this, { count: to }, FILL, 'sineOut', undefined, delay, step);
    tween.to(this.bar, { value: need > 0 ? to / need : 1 }, FILL, 'sineOut', done, delay);
  }

  private enter(level: number): void {
    this.showLevel(level);
    this.bar.value = 0;
  }

  private show(): void {
    const { bar, expLabel, needs, maxLevel } = this;
    this.level = Math.min(this.level, maxLevel);
    this.showLevel(this.level);
    if (this.level < maxLevel) {
      bar.value = this.exp / needs[this.level];
      this.showExp(this.exp, needs[this.level]);
    } else {
      bar.value = 1;
      if (expLabel) expLabel.text = 'Max';
    }
  }

  private showExp(exp: number, need: number): void {
    if (this.expLabel) this.expLabel.text = `${Math.floor(exp)}/${need}`;
  }

  private showLevel(level: number): void {
    const label = this.levelLabel;
    if (!label) return;
    // A number font is told from a label by its `value`; a function is left to show the level
    // itself.
    if (typeof label === 'function') label(level);
    else if ('value' in label) label.value = level;
    else label.text = `${level}`;
  }
}
