import { app } from '../../../core/app';
import { HtmlUtil } from '../../../core/text/HtmlUtil';
import { TextHelper } from '../../../core/text/TextHelper';
import { clock } from '../../../engine';
import type { Row } from '../../../templates/rows';
import { TemplateStore } from '../../../templates/TemplateStore';
import { HtmlTextHelper } from '../../../ui/display/HtmlTextHelper';
import { getItemIcon } from '../../../ui/display/pictures';
import { getBuMenNameByType } from '../../../ui/display/texts';
import { ItemViewBase } from '../../../ui/page/ItemViewBase';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { UIColor } from '../../../ui/registry/UIColor';
import { affordable } from '../../../ui/root/affordable';
import { GameMgr } from '../../GameMgr';
import {
  buyingEffect,
  hasScaleFor,
  isOwned,
  isPlaced,
  isUnlocked,
  pictureOf,
  placingEffect,
} from './furnitureRules';

/** When a piece is bought, the next one takes its place: a second tap is not meant for that. */
const SETTLE = 1000;

/** A piece of furniture in the shop: to buy, to set up, or out of reach still. */
export class FurnitureShopCell extends ItemViewBase {
  override readonly viewName = 'component.ZhuangXiuT_JJSCUI';
  private furniture: Row<'tb_zhuangxiu'> | undefined;
  /** What has been bought here, until another piece takes its place, and when that was. */
  private bought: Row<'tb_zhuangxiu'> | undefined;
  private replacedAt = Number.NEGATIVE_INFINITY;

  protected override onCreate(): void {
    this.scope.tap(this.view.btn_buy, this.buy);
    this.scope.tap(this.view.btn_fz, this.place);
  }

  override set dataSource(furniture: Row<'tb_zhuangxiu'>) {
    if (this.bought && this.bought !== furniture) {
      this.bought = undefined;
      this.replacedAt = clock.now;
    }
    this.furniture = furniture;
    const { view } = this;
    const isMine = isOwned(furniture);
    const isForSale = !isMine && isUnlocked(furniture);
    view.label_type.text = getBuMenNameByType(furniture.build_type);
    view.label_name.text = furniture.name;
    view.image_bg.skin = `${AssetPath.ui}zhuangxiu/tu_zxdk${furniture.quality - 1}.png`;
    view.img_photo.skin = pictureOf(furniture);
    view.btn_used.visible = isMine && isPlaced(furniture);
    view.btn_fz.visible = isMine && !isPlaced(furniture);
    view.btn_buy.visible = isForSale;
    view.box_cost.visible = isForSale;
    view.image_lock.visible = !isMine && !isForSale;
    view.label_lock.visible = !isMine && !isForSale;
    HtmlTextHelper.setHtmlText(
      view.label_effect,
      isMine ? placingEffect(furniture) : buyingEffect(furniture),
    );
    if (isForSale) this.showCost(furniture.cost);
    else if (!isMine) HtmlTextHelper.setHtmlText(view.label_lock, missingText(furniture));
  }

  private showCost(cost: readonly number[]): void {
    const { view } = this;
    view.img_cost.skin = `${AssetPath.icon}${getItemIcon(cost[0])}.png`;
    view.lab_cost.text = TextHelper.sampleNum(cost[1]);
    view.lab_cost.color = affordable(cost) ? UIColor.COLOR_WHITE : UIColor.COLOR_RED;
  }

  /** Whoever lacks the money is led to where he gets it. */
  private buy(): void {
    if (!this.furniture || clock.now - this.replacedAt < SETTLE) return;
    const { cost, id } = this.furniture;
    if (!app.itemMgr.checkItemCount(cost)) return;
    this.bought = this.furniture;
    app.network.call_build_buy_furniture(id);
  }

  private place(): void {
    if (!this.furniture) return;
    const { build_type, pos } = this.furniture;
    app.gameMgr.event(GameMgr.PLACE_FURNITURE, [build_type, pos - 1]);
  }
}

/** What the player has to reach before he can buy it. */
function missingText(furniture: Row<'tb_zhuangxiu'>): string {
  const [scale, board] = furniture.open;
  const orange = (name = '') => HtmlUtil.addHtmlColor(name, UIColor.COLOR_ORANGE);
  return hasScaleFor(furniture)
    ? `${orange(TemplateStore.getShangshi_runTempById(board)?.name)}后解锁`
    : `${orange(TemplateStore.getQiyeTempById(scale)?.name)}解锁家具`;
}
