/*
 * Keeps one flag for whether the hint is out and drives the panel, its countdown and the closing
 * area from it. Taps on the button, taps on the area and the countdown all go through the isShow
 * setter, so these cannot drift apart.
 */
import { EngineEvent, type Node, timer, tween } from '../../../engine';
import { ButtonTween } from './ButtonTween';

/** A button that shows and hides a panel with a hint. */
export class ToggleTip {
  private shown = false;

  /** With `hideAfter` milliseconds the panel goes by itself. `closeBox` is an area that hides it too. */
  constructor(
    private readonly button: Node,
    private readonly tip: Node,
    private readonly hideAfter = 0,
    private closeBox: Node | null = null,
  ) {
    tip.scaleBoth(0);
    button.listen(EngineEvent.CLICK, this, this.toggle);
    if (!closeBox) return;
    closeBox.visible = false;
    closeBox.listen(EngineEvent.CLICK, this, this.closeTips);
  }

  get isShow(): boolean {
    return this.shown;
  }
  /**
   * The old countdown and tween go first: a panel closed and reopened gets its full time again,
   * and growing and shrinking never pull at the same scale.
   */
  set isShow(value: boolean) {
    this.shown = value;
    timer.clear(this, this.closeTips);
    tween.clearAll(this.tip);
    const scale = value ? 1 : 0;
    tween.to(this.tip, { scaleX: scale, scaleY: scale }, 300, value ? 'backOut' : 'backIn');
    if (value && this.hideAfter > 0) timer.once(this.hideAfter, this, this.closeTips);
    if (this.closeBox) this.closeBox.visible = value;
  }

  /**
   * Leaves the open state, the countdown and the closing area alone.
   */
  set visible(value: boolean) {
    this.button.visible = value;
    this.tip.visible = value;
  }

  closeTips(): void {
    this.isShow = false;
  }

  clear(): void {
    timer.clearAll(this);
    tween.clearAll(this.tip);
    this.button.unlisten(EngineEvent.CLICK, this, this.toggle);
    this.closeBox?.unlisten(EngineEvent.CLICK, this, this.closeTips);
    this.closeBox = null;
  }

  private toggle(): void {
    ButtonTween.BtnTween(this.button);
    this.isShow = !this.shown;
  }
}
