/*
 * Shows an ability value climbing from an old to a new number and then closes itself. `setData`
 * resets both animations and starts the opening one; when that stops, a frame loop counts until
 * the target is reached, and the end of the closing animation closes the page.
 */
import { app } from '../../core/app';
import { SoundMgr } from '../../core/assets/SoundMgr';
import { TextHelper } from '../../core/text/TextHelper';
import { clock, EngineEvent, timer } from '../../engine';
import { PageBase } from '../page/PageBase';
import { abilityText } from './abilityText';

/** The rest shrinks by a tenth in this time, however many frames are drawn. */
const TENTH = 10;

/** Counts the ability of the company up to what it has become, and goes. */
export class AbilityUpPage extends PageBase {
  override readonly viewName = 'component.T_NLUI';
  protected override _isModal = false;
  protected override _isTweenOpen = false;
  protected override _isPlayOCSound = false;
  private shown = 0;
  private target = 0;

  setData(before: number, now: number): void {
    const { view } = this;
    this.shown = before;
    this.target = now;
    // A count left from an earlier call would go on towards the new target before the opening
    // animation has ended.
    timer.clear(this, this.count);
    view.ani_out.gotoAndStop(0);
    view.txt_ability.text = abilityText(before);
    view.txt_add.text = `+${TextHelper.sampleNum(now - before)}`;
    app.soundMgr.playSound(SoundMgr.SOUND_75);
    view.view_up.ani1.play(0, true);
    view.ani_in.play(0, false);
  }

  protected override init(): void {
    const { view } = this;
    view.mouseEnabled = false;
    view.ani_in.on(EngineEvent.STOPPED, this, this.startCounting);
    view.ani_out.on(EngineEvent.STOPPED, this, this.close);
  }

  private startCounting(): void {
    timer.frameLoop(1, this, this.count);
  }

  private count(): void {
    // The power makes the pace independent of the frame rate: a rest of 100 becomes 81 after one
    // frame of 20 or two of 10. It only nears the target, hence the rounding below.
    this.shown = this.target - (this.target - this.shown) * 0.9 ** (clock.delta / TENTH);
    if (Math.round(this.shown) >= this.target) {
      this.shown = this.target;
      timer.clear(this, this.count);
      this.view.ani_out.play(0, false);
    }
    this.view.txt_ability.text = abilityText(this.shown);
  }
}
