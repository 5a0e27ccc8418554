/*
 * Lets one button either buy the fund or take a reward, depending on the claim a subclass has
 * stored. The tap reads the claim when pressed, so binding once is enough.
 */
import type { Button, Node } from '../../../engine';
import { ItemViewBase } from '../../../ui/page/ItemViewBase';
import { type Claim, needsPurchase } from './claims';

/** A row of a fund that pays twice, with one button for both. */
export abstract class ClaimRow<Row> extends ItemViewBase {
  protected claim!: Claim<Row>;

  protected abstract buy(): void;
  protected abstract take(row: Row): void;

  protected useButton(button: Button): void {
    this.scope.tap(button, () => (needsPurchase(this.claim) ? this.buy() : this.take(this.claim.row)));
  }

  protected showButton(button: Button, done: Node): void {
    const { isFreeTaken, isPaidTaken, isReached } = this.claim;
    done.visible = isFreeTaken && isPaidTaken;
    button.visible = !isPaidTaken;
    button.label = needsPurchase(this.claim) ? '继续领取' : '领 取';
    // Once the free reward is taken, the button stays usable for the paid one.
    button.disabled = !isFreeTaken && !isReached;
  }
}
