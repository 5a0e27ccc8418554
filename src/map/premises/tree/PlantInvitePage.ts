/*
 * Plays a short scene on three timers started together at opening, which show the success, start
 * an animation and close the page.
 */
import { timer } from '../../../engine';
import { PageBase } from '../../../ui/page/PageBase';

const SENT_AFTER = 400;
const FLIES_AFTER = 500;
const CLOSES_AFTER = 1000;

/** Tells that the guild has been invited, and goes by itself. */
export class PlantInvitePage extends PageBase {
  override readonly viewName = 'QiYeZhiSen_YQHUI';

  protected override onOpen(): void {
    this.view.box_success.visible = false;
    // The delays count from opening: success shows at 400 ms, the animation starts 100 ms later,
    // and the page closes at 1000 ms.
    timer.once(SENT_AFTER, this, this.showSuccess);
    timer.once(FLIES_AFTER, this, this.fly);
    timer.once(CLOSES_AFTER, this, this.close);
  }

  private showSuccess(): void {
    this.view.box_success.visible = true;
    this.view.txt_sending.visible = false;
  }

  private fly(): void {
    this.view.ani1.play(0, false);
  }
}
