/*
 * Draws one brand on the market as a list row and keeps its countdown going. Setting dataSource
 * fills the card and the income once, then starts a loop that runs count each second until the
 * brand has ended. The sign of rest, the seconds left, decides which of the two buttons is shown
 * and is tested again when one is tapped. Speeding up opens another page, and collecting sends a
 * request to the server.
 */
import { app } from '../../../core/app';
import { TextHelper } from '../../../core/text/TextHelper';
import { MINUTE } from '../../../core/time';
import { timer } from '../../../engine';
import { Sync } from '../../../net/Sync';
import { PolicyKind } from '../../../objects/company/policyKinds';
import { itemIds } from '../../../objects/player/itemIds';
import { ItemTipGrid } from '../../../ui/page/cells/ItemTipGrid';
import { ItemViewBase } from '../../../ui/page/ItemViewBase';
import { PageId } from '../../../ui/registry/PageId';
import { BrandCard } from '../BrandCard';
import { type Endorsement, hourlyIncome, marketIncome, marketTime } from '../endorsements';

const POLICY = PolicyKind.BUSINESS;

/** A brand on the market: it can be brought to its end, and then it pays. */
export class EndorseContractRow extends ItemViewBase {
  override readonly viewName = 'component.ShangWuBuT_DYGLUI';
  private card!: BrandCard;
  private income!: ItemTipGrid;
  private endorsement!: Endorsement;

  protected override onCreate(): void {
    const { view, scope } = this;
    this.card = new BrandCard(view.view_brand);
    this.income = new ItemTipGrid(view.view_item);
    scope.add(() => {
      this.card.clear();
      this.income.destroy();
    });
    scope.tap(view.btn_jiasu, this.speedUp);
    scope.tap(view.btn_lingqu, this.collect);
  }

  override set dataSource(endorsement: Endorsement | null) {
    // The old loop must stop before anything else, also for null, or the row would go on counting
    // for a brand it no longer shows.
    timer.clear(this, this.count);
    if (!endorsement) return;
    const { view } = this;
    const scale = app.player.GetCompanyScale();
    const perHour = hourlyIncome(endorsement, scale, app.qiyeMgr.getPolicyAdd(POLICY));
    this.endorsement = endorsement;
    this.card.setData(endorsement);
    this.income.setData(itemIds.ITEM_DOLLAR, marketIncome(endorsement, scale), true);
    view.txt_income.text = `${TextHelper.sampleNum(perHour)}/小时`;
    timer.loop(1000, this, this.count);
    // The loop first fires after a second, so this call fills the bar and the time at once.
    this.count();
  }

  /** Seconds until it ends. */
  private get rest(): number {
    return this.endorsement.end_time - app.now;
  }

  private count(): void {
    const { view, rest } = this;
    const whole = marketTime(this.endorsement);
    const isRunning = rest >= 0;
    view.btn_jiasu.visible = isRunning;
    view.btn_lingqu.visible = !isRunning;
    // The share of the time that has passed: with 3600 seconds in all and 900 left it is 0.75. The
    // clamp keeps it within 0 and 1 when the clocks disagree, and a total of 0 counts as full
    // instead of being divided by.
    view.pro.value = isRunning && whole > 0 ? Math.min(Math.max((whole - rest) / whole, 0), 1) : 1;
    view.txt_time.text = isRunning ? Sync.getTimeShortStr2(Math.ceil(rest)) : '';
    if (!isRunning) timer.clear(this, this.count);
  }

  private speedUp(): void {
    const { rest, endorsement } = this;
    if (rest <= 0) return;
    app.open(
      PageId.BUSINESS_TIP2_PAGE,
      app.businessMgr.brandList.indexOf(endorsement),
      Math.ceil(rest / MINUTE),
    );
  }

  private collect(): void {
    // The request names the brand by its own index, not by its position in the list.
    if (this.rest < 0) app.network.call_swb_reward(this.endorsement.index);
  }
}
