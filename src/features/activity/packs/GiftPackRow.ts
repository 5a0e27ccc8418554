import { app } from '../../../core/base/app';
import { StringUtil } from '../../../core/base/text/StringUtil';
import { TextHelper } from '../../../core/base/text/TextHelper';
import { itemIds } from '../../../objects/player/itemIds';
import { TemplateStore } from '../../../templates/TemplateStore';
import { ItemViewBase } from '../../../ui/page/ItemViewBase';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { UIColor } from '../../../ui/registry/UIColor';
import { buyForMoney } from '../../items/purchase/buyForMoney';
import { isRunning } from '../timedEvents';
import { askForPack, type PackEntry } from './packs';

const [FREE, FOR_ITEMS] = [0, 1];
const DAILY = 0;
const CELLS = 5;

/** A pack of a timed event: a present, or sold for things or for real money. */
export class GiftPackRow extends ItemViewBase {
  override readonly viewName = 'activity.activity_c.XinYuanZhaoMuT_XYLBUI';
  private entry: PackEntry | undefined;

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
    const { pack, bought, isLeft } = entry;
    const rest = `<span style='color:${isLeft ? UIColor.COLOR_GREEN : UIColor.COLOR_RED}'>${pack.limit - bought}/${pack.limit}</span>`;
    const days = pack.recharge_type === DAILY ? '每日' : '';
    view.label_title.innerHTML = pack.title + StringUtil.substitute('({0}限购：{1})', days, rest);
    this.updateGridView(pack.reward);
    view.image_empty.visible = !isLeft;
    view.btn_buy.visible = isLeft && pack.type === FOR_ITEMS;
    view.btn_pay.visible = isLeft && pack.type !== FOR_ITEMS;
    view.btn_pay.label = pack.type === FREE ? '领 取' : StringUtil.substitute('￥{0}', pack.goal);
    if (pack.type !== FOR_ITEMS) return;
    const [item, price] = pack.cost;
    view.img_cost_1.skin = `${AssetPath.icon}${TemplateStore.getItemTempById(item)?.icon}.png`;
    view.lab_cost_1.text = TextHelper.sampleNum(price);
    view.lab_cost_1.color = this.isAffordable ? UIColor.COLOR_GREEN : UIColor.COLOR_COST_RED;
  }

  private get isAffordable(): boolean {
    const [item, price] = this.entry?.pack.cost ?? [];
    return app.itemMgr.getMaterialCount(item) >= price;
  }

  private take(): void {
    const { entry } = this;
    if (!entry?.isLeft) return;
    const { pack, sort_id, type } = entry;
    if (pack.type === FOR_ITEMS && !this.isAffordable) app.uiRoot.gotoRechage(itemIds.ITEM_DIAMOND);
    else if (pack.type === FREE || pack.type === FOR_ITEMS) askForPack(entry);
    // What is paid for must still be there.
    else if (isRunning(type)) buyForMoney(pack.recharge_id, sort_id);
    else app.showTip('活动已结束');
  }
}
