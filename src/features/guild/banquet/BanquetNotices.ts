import { type Node, type RichText, timer, tween } from '../../../engine';

const START = 650;
/** The bar appears as soon as there is something to read in it. */
const SHOWN = 550;
const GAP = 10;
/** Pixels a second. */
const SPEED = 60;

/** What runs through the bar of the banquet, one notice after the other and then from the first again. */
export class BanquetNotices {
  private queue: string[] = [];
  private isRunning = false;
  private afterwards: (() => void) | undefined;

  constructor(
    private readonly bar: Node,
    private readonly text: RichText,
  ) {
    bar.visible = false;
  }

  /** These come next. What is being read runs on. */
  show(notices: readonly string[]): void {
    this.queue = [...notices];
    if (!this.isRunning) this.next();
  }

  /** Lets the last notice run out, then goes on with something else. */
  finish(then: () => void): void {
    this.queue = [];
    if (this.isRunning) this.afterwards = then;
    else then();
  }

  end(): void {
    timer.clearAll(this);
    tween.clearAll(this.text);
    this.bar.visible = this.isRunning = false;
    this.queue = [];
    this.afterwards = undefined;
  }

  private next(): void {
    const { bar, text, afterwards } = this;
    const notice = this.queue.shift();
    this.isRunning = notice !== undefined;
    this.afterwards = undefined;
    bar.visible = false;
    if (notice === undefined) {
      afterwards?.();
      return;
    }
    this.queue.push(notice);
    text.innerHTML = notice;
    text.x = START;
    const way = START + text.textWidth + GAP;
    timer.once((1000 * (START - SHOWN)) / SPEED, this, this.appear);
    tween.to(text, { x: START - way }, (1000 * way) / SPEED, 'linear', () => this.next());
  }

  private appear(): void {
    this.bar.visible = true;
  }
}
