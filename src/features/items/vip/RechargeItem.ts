/*
 * Shows one row of `tb_recharge` as a cell and starts the payment when it is tapped. The list sets
 * `dataSource`, which keeps the row for the tap and asks `bonusOf` what comes on top; that answer
 * depends on the player's purchases and the time, so the cell has to be filled again when either
 * changes.
 */
import { app } from '../../../core/app';
import { ActivityData } from '../../../objects/player/ActivityData';
import type { Row } from '../../../templates/rows';
import { ItemViewBase } from '../../../ui/page/ItemViewBase';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { buyForMoney } from '../../../ui/root/buyForMoney';

/** Diamonds for money, with what comes on top. */
export class RechargeItem extends ItemViewBase {
  override readonly viewName = 'component.VIP_T4UI';
  private offer!: Row<'tb_recharge'>;

  protected override onCreate(): void {
    // The offer is read at the tap and not at creation, so a cell that was given another row sells
    // that one.
    this.scope.tap(this.view.box_view, () => buyForMoney(this.offer.id));
  }

  override set dataSource(offer: Row<'tb_recharge'>) {
    const { view } = this;
    this.offer = offer;
    view.image_icon.skin = `${AssetPath.ui}vip2/${offer.displayid}.png`;
    view.label_num.text = offer.name;
    view.label_reward_num.text = `X${offer.zizuan}`;
    view.btn_charge.label = `￥ ${offer.cost}`;
    const bonus = bonusOf(offer);
    // Set in both directions, because a cell may have shown an offer with a bonus before.
    view.image_first.visible = !!bonus;
    view.image_tip.visible = !!bonus;
    if (!bonus) return;
    view.label_first_tip.text = bonus.text;
    view.label_zs_num.text = bonus.diamonds;
  }
}

/** A running activity multiplies the first purchases; else the very first is doubled. */
function bonusOf({ id, zizuan, first }: Row<'tb_recharge'>): { text: string; diamonds: number } | undefined {
  const { activityMgr } = app;
  const activity = activityMgr.getActivityInfoByType(ActivityData.ACT_TYPE_MULTIPLE);
  const isRunning = !!activity && activity.endTime > app.now;
  // Ids begin at 1, the counters at 0: offer 2 is counted at index 1.
  const bought = activityMgr.GetActMultipleCount(id - 1);
  const row =
    isRunning && activity.temp.find(({ recharge_id, count }) => recharge_id === id && count > bought);
  // The number is only what comes on top: 300 diamonds at rate 3 give 300 * 2 = 600.
  if (row)
    return {
      text: `充值${row.rate}倍`,
      diamonds: Math.floor(zizuan * (row.rate - 1)),
    };
  return activityMgr.GetFirstRechargeBit(id - 1) ? undefined : { text: '首购双倍', diamonds: first };
}
