/*
 * Plays a clock animation once and tells the caller when it stops. setData puts the seconds on it,
 * playAnim keeps the callback, and the stop event calls it.
 */
import { Box, EngineEvent } from '../../../engine';
import { createPageView } from '../../../ui/page/createPageView';

/** A clock rings when something begins to help. */
export class ShootingPropEffect extends Box {
  private readonly view = this.addChild(createPageView('component.YouXiZhongXinT_DJSUI'));
  private done: (() => void) | undefined;

  constructor() {
    super();
    this.setSize(this.view.width, this.view.height);
    this.anchorX = this.anchorY = 0.5;
    this.view.naozhong.on(EngineEvent.STOPPED, this, this.finish);
  }

  setData(seconds: number): void {
    this.view.clip_PropTime.value = `${seconds}`;
  }

  playAnim(done: () => void): void {
    this.done = done;
    this.view.naozhong.play(0, false);
  }

  private finish(): void {
    const { done } = this;
    // Forgotten before the call, so that done may itself start the next animation without losing
    // its callback.
    this.done = undefined;
    done?.();
  }
}
