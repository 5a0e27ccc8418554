/*
 * Lists the robberies that the company has suffered and sends a revenge for the row that is
 * tapped. Rows carry their record number and a callback to avenge, which checks the conditions
 * before it asks the server. Watches on the player redraw count and list, and the server's result
 * plays the fight and closes the page.
 */
import { app } from '../../../core/app';
import { readObject } from '../../../core/readJson';
import type { OperationResult } from '../../../net/protocol/OperationResult';
import { PageBase } from '../../../ui/page/PageBase';
import { slideInCells } from '../../../ui/page/services/slideInCells';
import { BuyTimes } from '../../../ui/popups/purchase/buyTypes';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { PageId } from '../../../ui/registry/PageId';
import { type RobLoss, RobLossRow } from './RobLossRow';
import { robsLeft, robsLeftText, showRobbery } from './robs';

const RECORDS = 15;

/** Who has robbed the company, and the way to get even. */
export class GequCreateOriginalityLossPage extends PageBase {
  override readonly viewName = 'GeQuChuangZuo_CYSSUI';
  protected override _asset = [`${AssetPath.atlas_ui}gequchuangzuo.atlas`];
  private endSlide: (() => void) | undefined;
  private readonly avenging = this.scope.asking();

  protected override onOpen(): void {
    const { view, scope } = this;
    const player = app.player;
    view.list.itemRender = RobLossRow;
    scope.watch(player, ['CurGqczFightCount', 'GqczFightBuyCount'], this.showCount);
    scope.watch(player, 'GqczRecord', this.showLosses);
    scope.result('OPRATE_GQCZ', this.onResult);
    scope.tap(view.btn_add_count, () => app.open(PageId.TONGYONG_BUY_TIMES, BuyTimes.TYPE_GEQU));
    this.showCount();
    this.showLosses();
  }

  private showCount(): void {
    this.view.txt_count.text = robsLeftText();
  }

  private showLosses(): void {
    const { list, view_empty } = this.view;
    const player = app.player;
    const avenge = (index: number) => this.avenge(index);
    // Empty records drop out, but a row keeps the number of its record. If record 4 alone is
    // filled, the list has one row, and its button sends 4, not 0.
    list.array = Array.from({ length: RECORDS }, (_, index) => {
      const loss = readObject(player.GetGqczRecord(index)) as RobLoss | undefined;
      return loss ? [{ loss, index, avenge }] : [];
    }).flat();
    view_empty.visible = list.array.length === 0;
    // The list can change while its cells are still moving, so the old slide is ended before a new
    // one begins.
    this.endSlide?.();
    this.endSlide = slideInCells(list, 150, 80);
    this.scope.add(this.endSlide);
  }

  private avenge(index: number): void {
    // Tickets do not count here, unlike in RobTargetRow: without robberies left, a revenge is
    // refused.
    if (robsLeft() <= 0) app.showTip('争夺次数不足');
    else if (!app.gequMgr.haveStar) app.uiRoot.general.open(PageId.GEQU_SHANGZHEN);
    else this.avenging.ask(true, () => app.network.call_gqcz_fuchou(index));
  }

  private onResult(result: OperationResult): void {
    // The fight is opened before this page closes.
    if (result.is('OPRATE_GQCZ_FIGHT')) showRobbery(result);
    if (this.avenging.answered()) this.close();
  }
}
