/*
 * Lets the player choose between two cards for one stock and play the chosen one for diamonds.
 * setData names the stock before the page opens; onOpen fills both cards with its name and wires
 * the taps. The selected index links the parts: it marks the card, picks the cost and, raised by
 * one, goes into the request. The page stays open until the player's use count rises after a
 * request, and then closes itself.
 */
import { app } from '../../../../core/app';
import { HtmlUtil } from '../../../../core/text/HtmlUtil';
import { EngineEvent } from '../../../../engine';
import { itemIds } from '../../../../objects/player/itemIds';
import { TemplateStore } from '../../../../templates/TemplateStore';
import { HtmlTextHelper } from '../../../../ui/display/HtmlTextHelper';
import { PageBase } from '../../../../ui/page/PageBase';
import { showPrice } from '../../../../ui/popups/purchase/showPrice';
import { withinVipLimit } from '../../../../ui/popups/purchase/vipLimit';
import { AssetPath } from '../../../../ui/registry/AssetPath';
import { UIColor } from '../../../../ui/registry/UIColor';
import { marketConfig } from '../rules';
import { MARKET } from '../texts';

/** What each card says, with its picture and the colour of its words. */
const cards = [
  { skin: 'tu_gjtq2', color: '#fff1d1', text: (name: string) => `使用后${name}将会大幅上涨` },
  { skin: 'tu_gjtq1', color: '#d1e7ff', text: (name: string) => `使用后${name}将会大幅下跌` },
] as const;

/** Plays a card that lets a stock rise or fall. */
export class Zhengjiaohui3GjtqPage extends PageBase {
  override readonly viewName = 'ZhengJiaoHui3_GJTQUI';
  protected override _asset = [`${AssetPath.atlas_ui}zhengjiaohui3.atlas`];
  private readonly playing = this.scope.asking<number>();
  private id = 0;
  /**
   * Index into the cards and into privilege_cost, so both lists must keep the same order.
   */
  private select = 0;

  setData(id: number): void {
    this.id = id;
  }

  protected override onOpen(): void {
    const { view, scope } = this;
    const name = TemplateStore.getShangshi_gupiaoTempById(this.id)?.name;
    // The card texts need the stock's name. Without one the page closes before any tap or watcher
    // is set up.
    if (!name) {
      this.close();
      return;
    }
    this.boxes.forEach((box, i) => {
      const { skin, color, text } = cards[i];
      box.image_bg.skin = `${MARKET}${skin}.png`;
      box.label_desc.text = text(name);
      box.label_desc.color = color;
      // The index travels as the argument of the click, so one handler serves both cards.
      box.listen(EngineEvent.CLICK, this, this.updateSelect, [i]);
    });
    const player = app.player;
    scope.watch(player, 'StockUseCard', this.updateUses);
    // Selecting the present card again keeps the choice and only draws the price anew for the
    // changed diamonds.
    scope.watch(player, 'Diamond', () => this.updateSelect(this.select));
    scope.tap(view.btn_use, this.play);
    this.updateSelect(0);
    this.showLimit();
  }

  private get boxes() {
    return [this.view.view_0, this.view.view_1];
  }
  private get used(): number {
    return app.player.GetStockUseCard(0);
  }
  private get cost(): number[] {
    // An item and its amount, the form that both showPrice and checkItemCount are given.
    return [itemIds.ITEM_DIAMOND, marketConfig().privilege_cost[this.select]];
  }

  private updateSelect(select: number): void {
    this.select = select;
    this.boxes.forEach((box, i) => {
      box.image_select.visible = i === select;
    });
    showPrice(this.view.image_cost, this.view.label_cost, this.cost);
  }

  private showLimit(): void {
    const { used } = this;
    const limit = TemplateStore.getVipTempById(app.player.GetVip())?.shangshi_privilege ?? 0;
    const left = HtmlUtil.addHtmlColor(
      `${Math.max(limit - used, 0)}/${limit}`,
      used >= limit ? UIColor.COLOR_RED : UIColor.COLOR_GREEN,
    );
    HtmlTextHelper.setHtmlText(this.view.txt_limit, `今日还可使用：${left}次`);
  }

  private play(): void {
    // Outside trading a tap ends here, before the limit or the cost is looked at.
    if (!app.zhengjiaohuiMgr.isTrade()) return;
    const { used } = this;
    // The column is the one showLimit reads, so the displayed limit and the checked one come from
    // the same place.
    const limit = {
      column: 'shangshi_privilege',
      used,
      usedUp: '当前没有使用次数~',
      action: '使用',
      otherwise: 0,
    } as const;
    withinVipLimit(limit, () => {
      if (!app.itemMgr.checkItemCount(this.cost, 1, true, false)) return;
      // The cards count from 0 here and from 1 in the request: the rising card sends 1, the
      // falling one 2. The uses before the request are kept for updateUses.
      this.playing.ask(used, () => app.network.call_stock_use_item(this.id, this.select + 1, 1));
    });
  }

  /** At midnight the uses begin anew: only one more ends the page. */
  private updateUses(): void {
    // With 2 uses at the request, 3 ends the page with a tip, while a drop to 0 only refreshes the
    // limit.
    if (this.playing.answered((before) => this.used > before) === undefined) {
      this.showLimit();
      return;
    }
    app.showTip('使用成功');
    this.close();
  }
}
