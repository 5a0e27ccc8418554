/*
 * Shows the gift for what the player pays today, with the progress and a button to pay or to
 * claim. The player's data says which gift it is and whether it was taken; the activity's list
 * supplies cost and rewards. showState derives everything visible from these and runs again
 * whenever the gift data or today's payments change.
 */
import { app } from '../../../core/app';
import { EffectTable } from '../../../core/assets/EffectTable';
import { LocalStorageMgr } from '../../../core/platform/LocalStorageMgr';
import { Sync } from '../../../net/Sync';
import { ActivityData } from '../../../objects/player/ActivityData';
import { EffectSprite } from '../../../ui/effects/EffectSprite';
import { PageBase } from '../../../ui/page/PageBase';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { openRecharge } from '../../../ui/root/openPage';
import type { ActivityRow } from '../../activity/ActivityTimeRecord';

/**
 * Places in the daily gift data: the first tells whether it was taken, the second holds the number
 * of the gift.
 */
const [TAKEN, GIFT] = [0, 1];

/** The gift for today's payments. */
export class GiftsDayRechargePage extends PageBase {
  override readonly viewName = 'activity.LiBaoRuKou_MRCZUI';
  protected override _asset = [`${AssetPath.atlas_ui}tongyong_huodong.atlas`];

  /** Whoever opens the page looks at the red dot as soon as it is there. */
  protected override init(): void {
    const { serverTimeBys } = app.sync;
    // The server time is in seconds and is turned into milliseconds here.
    const today = Sync.getTimeStr1(serverTimeBys * 1000);
    app.localStorageMgr.setItem(LocalStorageMgr.GIFT_DAY_RECHARGE_OPEN, today);
    this.initGridView('view_item{0}', 0, 4, true);
  }

  protected override onOpen(): void {
    const { view, scope } = this;
    const glow = new EffectSprite(EffectTable.EFFECT_ACT_BTN0);
    glow.blendMode = 'add';
    glow.position.set(-27, -17);
    view.btn_go.addChild(glow);
    glow.play(true);
    // The glow is made anew on each opening, so it has to go when the page closes.
    scope.add(() => glow.destroy());
    scope.tap(view.btn_go, () => openRecharge());
    scope.tap(view.btn_get, this.take);
    scope.watch(app.player, ['DailyRechargeGift', 'TodayRecharge'], this.showState);
    this.showState();
  }

  /** The gift of today, which the server picks. */
  private get gift(): ActivityRow | undefined {
    // Gifts are numbered from 1: number 3 is temp[2]. A number of 0 gives -1, which finds no entry
    // and so means no gift.
    const place = app.player.GetDailyRechargeGift(GIFT) - 1;
    return app.activityMgr.getActivityInfoByType(ActivityData.ACT_TYPE_MRCZ)?.temp[place];
  }

  private showState(): void {
    const { txt_cost, btn_go, btn_get, image_got } = this.view;
    const { gift } = this;
    const player = app.player;
    const paid = player.GetTodayRecharge();
    const isTaken = player.GetDailyRechargeGift(TAKEN) > 0;
    const isReached = !!gift && paid >= gift.cost;
    txt_cost.text = gift ? `今日充值：${paid}/${gift.cost}元` : '';
    // An empty list when there is no gift, so the grid is still updated.
    this.updateGridView(gift?.reward ?? []);
    image_got.visible = isTaken;
    // At a cost of 30, a payment of 12 shows the button to pay and 30 the one to claim. Once
    // taken, or without a gift, neither is visible.
    btn_go.visible = !!gift && !isTaken && !isReached;
    btn_get.visible = !isTaken && isReached;
  }

  private take(): void {
    // Looks the gift up again at the tap, so the id sent is the current one.
    if (this.gift) app.network.call_daily_recharge_gift(this.gift.id);
  }
}
