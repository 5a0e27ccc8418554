import { app } from '../../../core/app';
import { clock, type List, type Node } from '../../../engine';
import { type Claim, isDue } from './claims';
import { FundPanel } from './FundPanel';

const PAUSE = 2000;
/** Where the bar below the list begins. */
const BAR = 994;

/** A fund whose rows are claimed one by one or, once it is bought, all at once. */
export abstract class ClaimPanel<Name extends string, Row> extends FundPanel<Name> {
  /** The list, its height on the shortest screen, and the bar below it. */
  protected abstract readonly parts: readonly [list: List, height: number, bar: Node];
  private claimed = Number.NEGATIVE_INFINITY;

  protected abstract claims(): Claim<Row>[];
  protected abstract askForAll(): void;

  override layout(): void {
    super.layout();
    const [list, height, bar] = this.parts;
    const more = app.top_offsetY + app.bottom_offsetY;
    list.height = height + more;
    bar.y = BAR + more;
  }

  protected showRows(): void {
    this.parts[0].array = this.claims();
  }

  protected claimAll(): void {
    if (clock.now - this.claimed < PAUSE) return;
    this.claimed = clock.now;
    if (this.claims().some(isDue)) this.askForAll();
    else app.showTip('当前无奖励可领取!');
  }
}
