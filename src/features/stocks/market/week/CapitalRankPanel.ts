/*
 * Lists the players by stock capital and redraws when new ranks arrive or the player's own capital
 * changes. It doesn't ask for the ranks itself.
 */
import { app } from '../../../../core/app';
import { InsertedPanel } from '../../../../ui/page/InsertedPanel';
import { CommonRankRow } from '../../../social/rankings/CommonRankRow';
import { ZhengjiaohuiMgr } from '../../ZhengjiaohuiMgr';

/** Who has most stock capital. */
export class CapitalRankPanel extends InsertedPanel<'ZhengJiaoHui3_GJPHUI'> {
  protected override onOpen(): void {
    super.onOpen();
    const { view, scope } = this;
    view.list.itemRender = CommonRankRow;
    scope.listen(app.zhengjiaohuiMgr, ZhengjiaohuiMgr.EVENT_UPDATE_RANK3, this.show);
    scope.watch(app.player, 'StockCapital', this.show);
    this.show();
  }

  private show(): void {
    const { list, view_empty } = this.view;
    const ranks = app.zhengjiaohuiMgr.stock_ranks ?? [];
    // The place comes from the order of the list, so the new rank must follow the spread to
    // replace any that the record carries.
    list.array = ranks.map((rank, i) => ({ ...rank, rank_type: 0, rank: i + 1 }));
    view_empty.visible = ranks.length === 0;
    this.openEffList(list, 150, 80);
  }
}
