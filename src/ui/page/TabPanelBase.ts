import { app } from '../../core/app';
import { clock, type Label, type List, timer, type View, type ViewOf } from '../../engine';
import { Sync } from '../../net/Sync';
import { Scope } from './Scope';
import { slideInCells } from './services/slideInCells';

/**
 * One tab of a page: it drives its part of the page's view, whose name it takes as type:
 * `class BagPanel extends TabPanelBase<'BeiBaoUI'>`. It opens and closes any number of times while the page lives.
 */
export class TabPanelBase<Name extends string = string> {
  /** The view of the page, which all of its panels share; undefined once the page has closed. */
  readonly view: ViewOf<Name>;
  /** What ends when the panel closes. */
  protected readonly scope: Scope<this> = new Scope(this);
  protected _remainTime = 0;
  protected _time_str = '';
  private countedFrom = 0;
  private opened = false;
  private stopSlide: (() => void) | undefined;

  constructor(view: ViewOf<Name>) {
    this.view = view;
  }

  /** The panel has been selected. */
  protected onOpen(): void {}
  /** Another one has, or the page closes. */
  protected onClose(): void {}
  /** The screen has changed. */
  layout(): void {}

  get isTabOpen(): boolean {
    return this.opened;
  }

  open(): void {
    if (this.opened || !this.view) return;
    this.opened = true;
    this.onOpen();
  }

  close(): void {
    if (!this.opened) return;
    this.opened = false;
    this.onClose();
    this.scope.end();
  }

  destory(): void {
    this.close();
    (this as { view: unknown }).view = undefined;
  }

  /** Counts down to an end, in seconds of the server, in the control `txt_time`. */
  setTime(end: number, prefix = '剩余时间：'): void {
    this._remainTime = end - app.now + 1;
    this._time_str = prefix;
    this.countedFrom = clock.now;
    this.scope.everySecond(this.countDown);
  }

  /** Lets the cells of a list slide in. */
  openEffList(list: Pick<List, 'cells'>, delay?: number, step?: number): void {
    this.stopSlide?.();
    this.stopSlide = slideInCells(list, delay, step);
    this.scope.add(this.stopSlide);
  }

  private countDown(): void {
    const { txt_time: label }: View & { txt_time?: Label } = this.view;
    // Not a second for each tick: the game may have slept.
    const rest = this._remainTime - Math.floor((clock.now - this.countedFrom) / 1000);
    const isOver = rest <= 0;
    if (isOver || !label) timer.clear(this, this.countDown);
    if (label) label.text = isOver ? '活动已结束！' : this._time_str + Sync.getTimeShortStr9(rest);
  }
}
