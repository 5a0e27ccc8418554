/*
 * Shows one way to invest with its gains and its price, and sends the request on a tap. dataSource
 * keeps the investment, and both the price and the tap handler read it from there. The count of
 * investments made today has two uses: it is checked against the limit, and it is remembered with
 * a request so that a later redraw can tell whether the answer has come.
 */
import { app } from '../../../core/app';
import { HtmlUtil } from '../../../core/text/HtmlUtil';
import { TextHelper } from '../../../core/text/TextHelper';
import type { RichText } from '../../../engine';
import { ItemData } from '../../../objects/player/ItemData';
import { itemIds } from '../../../objects/player/itemIds';
import type { Row } from '../../../templates/rows';
import { TemplateStore } from '../../../templates/TemplateStore';
import { ItemViewBase } from '../../../ui/page/ItemViewBase';
import { itemPicture } from '../../../ui/popups/purchase/itemPicture';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { UIColor } from '../../../ui/registry/UIColor';
import { costOf, investmentBonus, TICKET, WHOLE } from './investment';

const { ui } = AssetPath;
const PATIENCE = 2000;

export interface Investment {
  readonly row: Row<'tb_jt_investment'>;
  /** So many a day; undefined where the tables don't tell. */
  readonly limit: number | undefined;
}

/** A way to invest in the guild. */
export class GroupInvestRow extends ItemViewBase {
  override readonly viewName = 'component.JiTuanT_JTTZUI';
  private investment: Investment | undefined;
  private readonly asking = this.scope.asking<number>(undefined, PATIENCE);

  protected override onCreate(): void {
    this.scope.tap(this.view.btn_go, this.invest);
  }

  override set dataSource(investment: Investment | null) {
    if (!investment) return;
    this.investment = investment;
    // If 2 were made when the request went out, a redraw that still finds 2 keeps waiting, while
    // one that finds 3 ends the wait and lets the player tap again.
    this.asking.answered((before) => before !== made());
    const { view } = this;
    // award is a flat list: item and count for the player, then item and count for the guild.
    const { id, award } = investment.row;
    const [item, count] = this.cost;
    view.image_tz.skin = `${ui}jituan/tu_tz${id}.png`;
    view.image_tz1.skin = `${ui}jituan/tu_tz${id}_1.png`;
    view.image_tz2.skin = `${ui}jituan/tu_tz${id}_2.png`;
    view.image_own.skin = `${ui}icon/item_${award[0]}.png`;
    view.image_guild.skin = `${ui}icon/item_${award[2]}.png`;
    showGain(view.label_own, award[1]);
    showGain(view.label_guild, award[3]);
    view.image_cost.skin = itemPicture(item);
    view.label_cost.text = TextHelper.sampleNum(count);
    // Only a price in diamonds is marked red; a price in another item stays white whatever the
    // player owns.
    const isPoor = item === itemIds.ITEM_DIAMOND && app.player.GetDiamond() < count;
    view.label_cost.color = isPoor ? UIColor.COLOR_COST_RED : UIColor.COLOR_WHITE;
  }

  /**
   * Worked out anew at each read, because the price can change with the tickets in the bag: the
   * third investment uses cost2 once none is left. Needs an investment to be set.
   */
  private get cost(): readonly number[] {
    return costOf(this.investment!.row, app.itemMgr.getItemCount(ItemData.BAG_TYPE_PACK, TICKET));
  }

  private invest(): void {
    const { investment, cost, asking } = this;
    if (!investment || asking.isWaiting) return;
    if (!app.groupMgr.getMyMemberInfo()) return;
    // Without a known limit no count is too high here, and the decision is left to the server.
    const { row, limit = Number.POSITIVE_INFINITY } = investment;
    if (made() >= limit) app.showTip('投资次数已达上限');
    else if (cost[0] === TICKET || app.itemMgr.checkItemCount(cost))
      asking.ask(made(), () => app.network.call_jituan_donate(row.id));
  }
}

const made = () => app.player.GetJiTuanGongXianCount();

function showGain(label: RichText, count: number): void {
  // The bonus counts in ten-thousandths: a count of 500 with a bonus of 1500 gives 500 × 1500 /
  // 10000 = 75 more. Fractions are cut off, and a bonus of 0 leaves out the bracket.
  const bonus = investmentBonus(app.groupMgr, TemplateStore.getJt_policyTempById(1)?.award);
  const more = HtmlUtil.addHtmlColor(`+${Math.floor((count * bonus) / WHOLE)}`, UIColor.COLOR_ORANGE);
  label.innerHTML = `${TextHelper.sampleNum(count)}${bonus ? HtmlUtil.addHtmlBracket(more, 1) : ''}`;
}
