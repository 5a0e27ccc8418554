/*
 * Runs the tab that sells diamonds: the list of offers, the VIP progress above it and the rewards
 * of a finished purchase. `onOpen` ties player and activity data to the methods that redraw, then
 * calls these once itself to show the present state. While a multiplying activity runs, a check
 * each second waits for its end, since time running out changes no watched field.
 */
import { app } from '../../../core/app';
import { timer, type ViewOf } from '../../../engine';
import { type PaidPurchase, WXTool } from '../../../net/WXTool';
import { ActivityData } from '../../../objects/player/ActivityData';
import { TemplateStore } from '../../../templates/TemplateStore';
import { slideInCells } from '../../../ui/page/services/slideInCells';
import { TabPanelBase } from '../../../ui/page/TabPanelBase';
import { takeRewards } from '../purchase/takeRewards';
import { VipProgress } from './VipProgress';

const { ACT_TYPE_MULTIPLE } = ActivityData;
const LIST_HEIGHT = 918;
const STEP = 80;

/**
 * `filter` makes a new array, so sorting it leaves the order of the shared table alone.
 */
const offers = () =>
  TemplateStore.data.tb_recharge
    .filter(({ type, ivsible }) => type === 1 && ivsible === 1)
    .sort((a, b) => a.priority - b.priority);

/** Sells diamonds for money. */
export class RechargePanel extends TabPanelBase<'VIPUI'> {
  private readonly progress: VipProgress;
  private isListed = false;

  constructor(page: ViewOf<'VIPUI'>) {
    super(page);
    const { clip_charge_vip, image_charge_progressBar, label_charge_desc } = this.view;
    this.progress = new VipProgress(clip_charge_vip, image_charge_progressBar, label_charge_desc, false);
  }

  override layout(): void {
    this.view.list.height = LIST_HEIGHT + app.top_offsetY + app.bottom_offsetY;
  }

  protected override onOpen(): void {
    const { view, scope } = this;
    const { activityMgr } = app;
    view.box_charge.visible = true;
    scope.watch(app.player, 'VipJiFen', this.updateExp);
    // Both fields decide which bonus a cell shows, so a purchase that changes either redraws the
    // offers.
    scope.watch(activityMgr, ['FirstRechargeBit', 'ActMultipleCount'], this.updateList);
    scope.listen(app.wxTool.handel, WXTool.EVENT_RECHARGE_SUCCESS, this.showReward);
    this.updateExp();
    this.updateList();
    scope.add(slideInCells(view.list, STEP, STEP));
    if (this.isMultiplied) scope.everySecond(this.checkMultiple);
  }

  protected override onClose(): void {
    this.view.box_charge.visible = false;
  }

  private updateExp(): void {
    this.progress.update();
  }

  private updateList(): void {
    const { list } = this.view;
    // The rows are set once; later calls only fill the cells again, which works out their bonuses
    // anew.
    if (this.isListed) list.refresh();
    else list.array = offers();
    this.isListed = true;
  }

  private get isMultiplied(): boolean {
    const activity = app.activityMgr.getActivityInfoByType(ACT_TYPE_MULTIPLE);
    return !!activity && activity.endTime > app.now;
  }

  private checkMultiple(): void {
    // Nothing is redrawn while the activity still runs; the first check after its end takes the
    // multiplied bonuses off the cells.
    if (this.isMultiplied) return;
    timer.clear(this, this.checkMultiple);
    this.updateList();
  }

  /** Other pages show what they have sold. */
  private showReward(purchase?: PaidPurchase): void {
    // This check comes before `takeRewards`, which empties the purchase: a reward taken for a
    // foreign id would be lost to the page that sold it.
    if (!purchase || !offers().some(({ id }) => id === purchase.id)) return;
    const reward = takeRewards(purchase);
    if (reward.length > 0) app.uiRoot.topUnder.showReward(reward);
  }
}
