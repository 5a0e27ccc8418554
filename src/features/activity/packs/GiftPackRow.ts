/*
 * Draws one pack of a timed event and lets the player take it. The entry says how the pack is paid
 * for and whether some are left, while sellerOf supplies what differs between events: colours,
 * price format, request and help. A tap on either button ends in the same method, which decides by
 * the payment.
 */
import { app } from '../../../core/app';
import { StringUtil } from '../../../core/text/StringUtil';
import { TextHelper } from '../../../core/text/TextHelper';
import { isRunning } from '../../../objects/global/timedEvents';
import { TemplateStore } from '../../../templates/TemplateStore';
import { ItemViewBase } from '../../../ui/page/ItemViewBase';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { UIColor } from '../../../ui/registry/UIColor';
import { buyForMoney } from '../../../ui/root/buyForMoney';
import { type PackEntry, sellerOf } from './packs';

const CELLS = 5;

/** A pack of a timed event: a present, or sold for things or for real money. */
export class GiftPackRow extends ItemViewBase {
  override readonly viewName = 'activity.activity_c.XinYuanZhaoMuT_XYLBUI';
  private entry: PackEntry | undefined;
  /**
   * Requests that need no real money go through this, under a key of type, place and bought count.
   * The key changes as soon as the count does, so the next purchase of the same pack has a key of
   * its own.
   */
  private readonly buying = this.scope.asking<string>();

  protected override onCreate(): void {
    const { view, scope } = this;
    view.image_got.visible = false;
    this.initGridView('item_{0}', 0, CELLS);
    for (const button of [view.btn_buy, view.btn_pay]) scope.tap(button, this.take);
  }

  override set dataSource(entry: PackEntry | null) {
    if (!entry) return;
    this.entry = entry;
    const { view } = this;
    const { pack, payment, isDaily, bought, isLeft } = entry;
    const { affordable, money } = sellerOf(entry);
    // With a limit of 5 and 2 bought this reads 3/5 in green; with all 5 bought, 0/5 in red.
    const rest = `<span style='color:${isLeft ? UIColor.COLOR_GREEN : UIColor.COLOR_RED}'>${pack.limit - bought}/${pack.limit}</span>`;
    view.label_title.innerHTML = `${pack.title}(${isDaily ? '每日' : ''}限购：${rest})`;
    this.updateGridView(pack.reward);
    view.image_empty.visible = !isLeft;
    view.btn_buy.visible = isLeft && payment === 'items';
    view.btn_pay.visible = isLeft && payment !== 'items';
    view.btn_pay.label = payment === 'nothing' ? '领 取' : StringUtil.substitute(money, pack.goal);
    if (payment !== 'items') return;
    const [item, price] = pack.cost;
    view.img_cost_1.skin = `${AssetPath.icon}${TemplateStore.getItemTempById(item)?.icon}.png`;
    view.lab_cost_1.text = TextHelper.sampleNum(price);
    view.lab_cost_1.color = this.isAffordable ? affordable : UIColor.COLOR_COST_RED;
  }

  private get isAffordable(): boolean {
    const [item, price] = this.entry?.pack.cost ?? [];
    // Without an entry the price is undefined, and the comparison gives false.
    return app.itemMgr.getMaterialCount(item) >= price;
  }

  private take(): void {
    const { entry } = this;
    if (!entry?.isLeft) return;
    const { pack, payment, sort_id, type, bought } = entry;
    const seller = sellerOf(entry);
    // The order matters: a price in items is checked before anything is asked for, and a player
    // who has too little is led to the item that the seller names. Presents and affordable packs
    // are asked for from the server; what remains is real money.
    if (payment === 'items' && !this.isAffordable) app.uiRoot.gotoRechage(seller.help(pack));
    else if (payment !== 'money')
      this.buying.askNext(`${type} ${sort_id} ${bought}`, () => seller.ask(sort_id));
    // What is paid for must still be there.
    else if (isRunning(type)) buyForMoney(pack.recharge_id, sort_id);
    else app.showTip('活动已结束');
  }
}
