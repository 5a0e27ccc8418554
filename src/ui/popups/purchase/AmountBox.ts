import { type Button, EngineEvent, type TextInput } from '../../../engine';
import type { Scope } from '../../page/Scope';

interface AmountView {
  txt_name: TextInput;
  btn_less: Button;
  btn_add: Button;
  btn_max: Button;
}

interface Options {
  /** The most that can be written, that the player gets to step by step, and at once. */
  bounds(): { written: number; stepwise: number; atOnce: number };
  /** Runs with every change. */
  changed?(): void;
  /** Whether the buttons do anything. */
  isReady?(): boolean;
}

/** Lets the player say how many: by steps, as many as possible, or in writing. It is always one at least. */
export class AmountBox {
  private amount = 1;

  constructor(
    private readonly view: AmountView,
    scope: Scope<object>,
    private readonly options: Options,
  ) {
    const { txt_name, btn_less, btn_add, btn_max } = view;
    const press = (button: Button, amount: () => number) =>
      scope.tap(button, () => {
        if (options.isReady?.() ?? true) this.value = amount();
      });
    press(btn_less, () => this.amount - 1);
    press(btn_add, () => this.amount + 1);
    press(btn_max, () => options.bounds().atOnce);
    txt_name.listen(EngineEvent.FOCUS, this, this.empty);
    txt_name.listen(EngineEvent.INPUT, this, this.read);
    txt_name.listen(EngineEvent.BLUR, this, this.correct);
  }

  get value(): number {
    return this.amount;
  }
  set value(amount: number) {
    this.take(amount);
    this.view.txt_name.text = this.amount;
  }

  /** False as long as anything but a number is written. */
  get isNumber(): boolean {
    return /^\d*$/.test(this.view.txt_name.text);
  }

  refresh(): void {
    this.view.btn_less.disabled = this.amount <= 1;
    this.view.btn_add.disabled = this.amount >= this.options.bounds().stepwise;
  }

  private take(amount: number): void {
    this.amount = Math.max(1, Math.min(Math.floor(amount), this.options.bounds().written));
    this.refresh();
    this.options.changed?.();
  }

  /** The player writes a number of his own, not digits behind the one that is there. */
  private empty(): void {
    this.view.txt_name.text = '';
    this.read();
  }

  private read(): void {
    if (this.isNumber) this.take(Number(this.view.txt_name.text));
  }

  private correct(): void {
    if (this.isNumber) this.view.txt_name.text = this.amount;
  }
}
