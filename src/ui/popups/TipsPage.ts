import { EngineEvent } from '../../engine';
import { PageBase } from '../page/PageBase';

/** A strip with one short text that drops in from above and goes by itself. */
export class TipsPage extends PageBase {
  override readonly viewName = 'Tips_XiaLaUI';
  protected override _isModal = false;
  protected override _isTweenOpen = false;
  protected override _isPlayOCSound = false;

  /** A text that comes while the strip is there takes the place of the one before. */
  setText(text: string): void {
    const { label_Msg, ani1 } = this.view;
    label_Msg.innerHTML = text;
    if (!ani1.isPlaying) ani1.play(0, false);
  }

  protected override init(): void {
    this.view.mouseEnabled = false;
    this.view.ani1.on(EngineEvent.STOPPED, this, this.close);
  }
}
