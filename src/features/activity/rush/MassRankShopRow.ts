/*
 * Draws one pack of the rush with its discount, limit and price, and buys it on a tap. It does not
 * change its own count after a purchase; MassRankShopPanel hands it the pack again when the
 * player's data change.
 */
import { app } from '../../../core/app';
import { TextHelper } from '../../../core/text/TextHelper';
import { ItemViewBase } from '../../../ui/page/ItemViewBase';
import { UIColor } from '../../../ui/registry/UIColor';
import type { RushPack } from './rush';

const BUY = 1;
const CELLS = 5;

/** A pack of the ranking rush. */
export class MassRankShopRow extends ItemViewBase {
  override readonly viewName = 'component.QuanMinChongBangT_ZKSDUI';
  private pack: RushPack | undefined;
  /**
   * Its key joins the pack's id and the bought count, so buying the same pack again counts as a
   * new request once the count has risen.
   */
  private readonly buying = this.scope.asking<string>();

  protected override onCreate(): void {
    this.initGridView('item_{0}', 0, CELLS);
    this.scope.tap(this.view.btn_buy, this.buy);
  }

  override set dataSource(pack: RushPack | null) {
    if (!pack) return;
    this.pack = pack;
    const { view } = this;
    const { name, award, discount, limit, cost } = pack.row;
    // The count is looked up by the pack's place, whereas the purchase names the pack by row.id;
    // the two must not be mixed up.
    const bought = app.player.GetChongBangShop(pack.place);
    const isLeft = bought < limit;
    view.txt_name.text = name;
    this.updateGridView(award);
    view.txt_discount.text = `限时${discount}折`;
    view.txt_limit.text = `限购：${bought}/${limit}`;
    view.btn_buy.visible = isLeft;
    view.img_lost.visible = !isLeft;
    view.txt_cost.text = TextHelper.sampleNum(cost[1]);
    const isAffordable = app.itemMgr.getMaterialCount(cost[0]) >= cost[1];
    view.txt_cost.color = isAffordable ? UIColor.COLOR_WHITE : UIColor.COLOR_COST_RED;
  }

  private buy(): void {
    const { row, place = 0 } = this.pack ?? {};
    // A tap before the first pack has arrived finds no row and does nothing. The items are checked
    // before the server is asked.
    if (row && app.itemMgr.checkItemCount(row.cost))
      this.buying.askNext(`${row.id} ${app.player.GetChongBangShop(place)}`, () =>
        app.network.call_chongbang_opt(BUY, row.id),
      );
  }
}
