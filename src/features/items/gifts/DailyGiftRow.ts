/*
 * Draws one daily pack with its price and how often it was taken against its limit. A tap on the
 * price buys or claims the pack set last.
 */
import { app } from '../../../core/app';
import { ItemViewBase } from '../../../ui/page/ItemViewBase';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { buyForMoney } from '../../../ui/root/buyForMoney';
import type { ActivityRow } from '../../activity/ActivityTimeRecord';

const CELLS = 3;

/** A pack that comes anew each day. */
export class DailyGiftRow extends ItemViewBase {
  override readonly viewName = 'activity.activity_c.LiBaoRuKouT_MRLBUI';
  private pack!: ActivityRow;

  protected override onCreate(): void {
    this.scope.tap(this.view.$price, this.take);
  }

  override set dataSource(pack: ActivityRow | null) {
    if (!pack) return;
    this.pack = pack;
    const { id, name, reward: rewards, goal: price, limit } = pack;
    // The pictures are numbered from 0 and the packs from 1: pack 1 shows tu_qmlb0_1.png.
    const icon = `${AssetPath.ui}meirilibao/tu_qmlb${id - 1}_1.png`;
    const count = app.player.GetLocalDailyGiftVal(id);
    this.updateGiftView({ icon, name, rewards, price, limit, count }, CELLS, true);
  }

  private take(): void {
    const { id, goal, pay } = this.pack;
    // A goal of 0 marks a free pack, which is asked for directly; otherwise the payment carries
    // the pack's id along.
    if (goal > 0) buyForMoney(pay, id);
    else app.network.call_local_daily_gift(id);
  }
}
