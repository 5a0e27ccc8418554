/*
 * Shows the income per hour in a notice that lets touches through and closes itself. init runs
 * once, remembers where the box rests and attaches the money effect; setData relies on both and
 * can run again while the notice is open.
 */
import { EffectTable } from '../../core/assets/EffectTable';
import { TextHelper } from '../../core/text/TextHelper';
import { timer } from '../../engine';
import { EffectSprite } from '../effects/EffectSprite';
import { PageBase } from '../page/PageBase';
import { ButtonTween } from '../page/tools/ButtonTween';

const SHOWN_FOR = 1000;

/** Tells what the company earns in an hour from now on, and goes. */
export class DollarSpeedUpPage extends PageBase {
  override readonly viewName = 'component.T_NL_1UI';
  protected override _isModal = false;
  protected override _isTweenOpen = false;
  protected override _isPlayOCSound = false;
  private restY = 0;
  private money!: EffectSprite;

  setData(_before: number, now: number): void {
    const { box_view, txt_xy } = this.view;
    txt_xy.text = `${TextHelper.sampleNum(now)}/时`;
    // The box goes back to its remembered place first, so a repeated call starts its opening anew
    // from there.
    box_view.y = this.restY;
    ButtonTween.openBox(box_view);
    this.money.play();
    timer.once(SHOWN_FOR, this, this.close);
  }

  protected override init(): void {
    const { view } = this;
    view.mouseEnabled = false;
    this.restY = view.box_view.y;
    this.money = view.box_view.addChild(new EffectSprite(EffectTable.BANK_NOTE_UP_EFF));
    this.money.position.set(0, -60);
  }
}
