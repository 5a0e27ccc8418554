/*
 * Shows the entries to the gift pages as a list and keeps their red dots up to date. The entries
 * are computed once on opening; later changes to payments or gift counters, in the activity
 * manager or the player, just redraw the existing cells.
 */
import { app } from '../../../core/app';
import { timer } from '../../../engine';
import { PageBase } from '../../../ui/page/PageBase';
import { slideInCells } from '../../../ui/page/services/slideInCells';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { GiftEntryRow } from './GiftEntryRow';
import { giftEntries } from './giftEntries';

/** The way to all the gifts that are sold or given. */
export class ActGiftPage extends PageBase {
  override readonly viewName = 'activity.LiBaoRuKouUI';
  protected override _asset = [`${AssetPath.atlas_ui}libaorukou.atlas`];
  protected override _isTweenOpen = false;

  protected override onOpen(): void {
    const { view, scope } = this;
    this.initMoneyView();
    view.list.itemRender = GiftEntryRow;
    view.list.array = giftEntries();
    scope.add(slideInCells(view.list, 200, 80));
    const payments = [
      'ActTianTian',
      'ActTianTianFlag',
      'ActTianTianDay',
      'ActLeiJi',
      'ActLeiJiFlag',
    ] as const;
    scope.watch(app.activityMgr, payments, this.refreshSoon);
    scope.watch(
      app.player,
      ['LocalDailyGiftVal', 'DailyRechargeGift', 'TodayRecharge', 'HdSimpleGiftBase', 'PrivilegeGiftTime'],
      this.refreshSoon,
    );
  }

  private refreshSoon(): void {
    // Deferred, so that the list is not redrawn from within the notification of a change.
    timer.callLater(this, this.refresh);
  }

  /**
   * Keeps the array as it is: an activity that begins or ends meanwhile does not alter the rows.
   */
  private refresh(): void {
    this.view.list.refresh();
  }
}
