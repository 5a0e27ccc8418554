/*
 * Lists the packs of the day and sells them one by one or all together. The packs come from the
 * activity, the price for all from a configuration row, and the number already taken from the
 * player. When that number changes, the list is set again and the button for all is enabled as
 * long as some pack is left.
 */
import { app } from '../../../core/app';
import { timer } from '../../../engine';
import { WXTool } from '../../../net/WXTool';
import { ActivityData } from '../../../objects/player/ActivityData';
import { TemplateStore } from '../../../templates/TemplateStore';
import { PageBase } from '../../../ui/page/PageBase';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { buyForMoney } from '../../../ui/root/buyForMoney';
import type { ActivityRow } from '../../activity/ActivityTimeRecord';
import { showPurchase } from '../purchase/showPurchase';
import { DailyGiftRow } from './DailyGiftRow';

/** Tells the server that all packs are meant. */
const ALL = '0';

/** The packs of every day. */
export class GiftsDaylyPage extends PageBase {
  override readonly viewName = 'activity.LiBaoRuKou_MRLBUI';
  protected override _asset = ['tongyong_huodong', 'meirilibao'].map(
    (name) => `${AssetPath.atlas_ui}${name}.atlas`,
  );
  protected override _isTweenOpen = false;

  protected override onOpen(): void {
    const { view, scope } = this;
    this.initMoneyView();
    view.txt_all.text = `￥${costOf(this.price)}一次性购买三种充值礼包`;
    view.txt_time.visible = false;
    view.list.itemRender = DailyGiftRow;
    scope.tap(view.btn_all, this.buyAll);
    scope.watch(app.player, ['LocalDailyGiftVal', 'LocalDailyGiftTime'], this.refreshSoon);
    scope.listen(app.wxTool.handel, WXTool.EVENT_RECHARGE_SUCCESS, showPurchase);
    this.showPacks();
  }

  /** What buys all packs at once. */
  private get price(): number {
    // The id of a recharge entry, not a sum; costOf turns it into money.
    return TemplateStore.getLb_configTempById(1)?.pay_id ?? 0;
  }

  private get packs(): readonly ActivityRow[] {
    return app.activityMgr.getActivityInfoByType(ActivityData.ACT_TYPE_MRLB)?.temp ?? [];
  }

  private refreshSoon(): void {
    // Deferred, so that the cells are not replaced while the change is still being announced.
    timer.callLater(this, this.showPacks);
  }

  private showPacks(): void {
    const { list, btn_all } = this.view;
    list.array = this.packs;
    btn_all.disabled = !this.packs.some(isLeft);
  }

  private buyAll(): void {
    // Once some are sold, the others may cost less alone.
    const alone = this.packs.filter(isLeft).reduce((sum, { goal }) => sum + goal, 0);
    // Compares what is left with the bundle. If packs of 6, 12 and 30 cost 38 together, all three
    // make 48 and the purchase starts; with the 30 already sold, 18 remain and a tip appears
    // instead. An equal sum is refused as well.
    if (alone > costOf(this.price)) buyForMoney(this.price, ALL);
    else app.showTip('当前无法购买！~');
  }
}

/**
 * An unknown entry costs 0. Both helpers stand below the class, which works because they are
 * called after the module has loaded.
 */
const costOf = (price: number): number => TemplateStore.getRechargeTempById(price)?.cost ?? 0;
/**
 * Packs at their limit count neither for the button nor for the sum in buyAll.
 */
const isLeft = ({ id, limit }: ActivityRow): boolean => app.player.GetLocalDailyGiftVal(id) < limit;
