/*
 * Shows one department with its furniture, hourly benefit and the cost of its next rise, all read
 * from the DecorationRecord assigned as dataSource. A tap on btn_zx checks the company's scale,
 * then the cost, and only then asks the network. The row does not raise the level itself: the new
 * one arrives with a later assignment. If the record is then marked isRefresh, the glows play and
 * the level text follows after a delay.
 */
import { app } from '../../../core/app';
import { EffectTable } from '../../../core/assets/EffectTable';
import { TextHelper } from '../../../core/text/TextHelper';
import { EngineEvent, timer } from '../../../engine';
import { hourlyGain } from '../../../objects/company/furnishing';
import { TemplateStore } from '../../../templates/TemplateStore';
import { getItemIcon } from '../../../ui/display/pictures';
import { EffectSprite } from '../../../ui/effects/EffectSprite';
import { ItemViewBase } from '../../../ui/page/ItemViewBase';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { UIColor } from '../../../ui/registry/UIColor';
import { affordable } from '../../../ui/root/affordable';
import { DecorationFurnitureCell } from './DecorationFurnitureCell';
import type { DecorationRecord } from './DecorationRecord';

/** Asks for the furniture shop: the row knows no page. */
export const TO_SHOP = 'TO_SHOP';

const glowPlaces = [
  [151, 229],
  [83, 275],
] as const;
/**
 * Milliseconds for which the old level stays on show while the glows play.
 */
const LEVEL_DELAY = 250;

/** A department with what stands in it, and the price of making it more beautiful. */
export class DecorationRow extends ItemViewBase {
  override readonly viewName = 'component.ZhuangXiuT_ZXXG1UI';
  private record!: DecorationRecord;
  private glows: readonly EffectSprite[] = [];
  private readonly raising = this.scope.asking<string>();

  /**
   * The glows are made once here and replayed for each rise, whichever record the row holds by
   * then.
   */
  protected override onCreate(): void {
    const { view, scope } = this;
    view.list.itemRender = DecorationFurnitureCell;
    view.list.elasticDistance = 100;
    scope.tap(view.btn_zx, this.raise);
    view.box_empty.listen(EngineEvent.CLICK, this, this.goShopping);
    this.glows = glowPlaces.map(([x, y]) => {
      const glow = view.box_root.addChild(new EffectSprite(EffectTable.EFFECT_REFRESH));
      glow.position.set(x, y);
      glow.scale.x = 0.6;
      glow.blendMode = 'add';
      return glow;
    });
  }

  override set dataSource(record: DecorationRecord) {
    this.record = record;
    const { view } = this;
    const { levelRow, furnituresIDArr, isMaxBeautifulLv, type } = record;
    view.label_name.text = record.name;
    view.list.array = [...furnituresIDArr];
    view.box_empty.visible = furnituresIDArr.length === 0;
    // Types count from 1, while the player's benefits are asked for from 0, hence type - 1. The
    // factor 60 turns the value into the hourly figure on the label.
    view.label_eff.text = `${TextHelper.sampleNum(60 * app.player.GetBuildBenefit(type - 1))}/时`;
    // At the highest level levelRow can still exist: with 10 rows, level 10 reads index 9. That is
    // why isMaxBeautifulLv is asked as well.
    view.box_lvUp.visible = !isMaxBeautifulLv && !!levelRow;
    view.btn_zx.visible = view.box_lvUp.visible;
    if (levelRow) {
      const { cost, add } = levelRow;
      view.img_icon.skin = `${AssetPath.icon}${getItemIcon(cost[0])}.png`;
      view.label_price.text = TextHelper.sampleNum(cost[1]);
      view.label_price.color = affordable(cost) ? UIColor.COLOR_WHITE : UIColor.COLOR_COST_RED;
      view.label_addEff.text = `+${hourlyGain(app.player, type, add)}/时`;
    }
    if (record.isRefresh) this.celebrate();
    else this.showLevel();
  }

  private celebrate(): void {
    // Cleared first, because the same record is assigned again on each redraw of the list and
    // would otherwise celebrate every time.
    this.record.isRefresh = false;
    for (const glow of this.glows) glow.play();
    timer.once(LEVEL_DELAY, this, this.showLevel);
  }

  private showLevel(): void {
    this.view.label_mg.text = `美观等级：Lv.${this.record.beautifulLv}`;
  }

  /**
   * The scale is checked before the cost, so a company that is too small gets the tip about its
   * scale first. The key joins type and level: type 3 asks as "3 2" at level 2 and as "3 3" after
   * the rise.
   */
  private raise(): void {
    const { levelRow, type, beautifulLv } = this.record;
    if (!levelRow) return;
    const { limit, cost } = levelRow;
    if (app.player.GetCompanyScale() < limit)
      app.showTip(`企业规模达到${TemplateStore.getQiyeTempById(limit)?.name ?? ''}可以提升!~`);
    else if (app.itemMgr.checkItemCount(cost))
      this.raising.askNext(`${type} ${beautifulLv}`, () => app.network.call_build_decoration(type));
  }

  private goShopping(): void {
    app.gameMgr.event(TO_SHOP);
  }
}
