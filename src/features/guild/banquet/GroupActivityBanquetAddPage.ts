/*
 * Lets the player choose a material and add it to the banquet. The choice is kept as an index into
 * the material table; buttons, price and the preview of the taste are worked out from it again
 * whenever the choice, the bag, the money or the banquet changes. Adding and buying end in the
 * same request, and the player's count of additions, once changed, is taken as its answer.
 */
import { app } from '../../../core/app';
import { TextHelper } from '../../../core/text/TextHelper';
import { EngineEvent, Handler, timer, tween } from '../../../engine';
import type { Row } from '../../../templates/rows';
import { TemplateStore } from '../../../templates/TemplateStore';
import { PageBase } from '../../../ui/page/PageBase';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { UIColor } from '../../../ui/registry/UIColor';
import { followGuild } from '../followGuild';
import { tierOf } from '../rules/banquet';
import { GroupBanquetMaterialRow, type Material } from './GroupBanquetMaterialRow';

/** The value of something rises beside the bar. */
const rise = { from: 40, to: 5, ms: 300, fadeAfter: 1000, fade: 200, end: 2000 };
const SCROLL = 300;

/** What the player brings to the banquet: out of his bag, or bought for it. */
export class GroupActivityBanquetAddPage extends PageBase {
  override readonly viewName = 'JiTuanyanxi_YHCBUI';
  /**
   * -1 is no choice. It lets `select(0)` in `onOpen` pass the check for an unchanged index.
   */
  private selected = -1;
  /** Until the next addition has arrived, a second tap is none. */
  private readonly adding = this.scope.asking();

  protected override onOpen(): void {
    const { view, scope } = this;
    const { groupMgr } = app;
    const { list } = view;
    followGuild(this, scope);
    list.itemRender = GroupBanquetMaterialRow;
    list.selectEnable = true;
    list.selectHandler = Handler.create(this, this.select, undefined, false);
    view.label_add.visible = false;
    scope.tap(view.btn_add0, this.buy);
    scope.tap(view.btn_add1, this.add);
    scope.watch(groupMgr, ['JiTuanHdlLv', 'JiTuanHdlExp'], this.onTaste);
    scope.watch(app.player, 'JtHdlCount', this.onAdded);
    scope.watch(app.player, ['Diamond', 'Dollar'], this.showButtons);
    scope.listen(app.itemMgr, EngineEvent.CHANGE, this.showStock);
    this.showMaterials(0);
    this.showCount();
    this.select(0);
  }

  private get materials(): readonly Row<'tb_jt_material'>[] {
    return TemplateStore.data.tb_jt_material ?? [];
  }

  /**
   * Undefined before the first choice or with an empty table; the methods that use it have to
   * allow for that.
   */
  private get material(): Row<'tb_jt_material'> | undefined {
    return this.materials[this.selected];
  }

  /**
   * Without the config row the limit is 0, so nothing can be added.
   */
  private get additionsLeft(): number {
    const limit = TemplateStore.getJt_configTempById(1)?.add_times ?? 0;
    return limit - app.player.GetJtHdlCount();
  }

  // What is shown.

  private showMaterials(selected: number): void {
    // Each row carries its own `isSelected`, so a new choice means building the whole list again.
    this.view.list.array = this.materials.map(
      (row, i): Material => ({ row, isSelected: i === selected, select: () => this.select(i) }),
    );
  }

  private select(index: number): void {
    // Both a row and the list's own handler can call this; the repeated index stops here and does
    // not restart the animations.
    if (index < 0 || index === this.selected) return;
    // Has to be set before the calls below, which read `material` through it.
    this.selected = index;
    this.showMaterials(index);
    this.view.list.tweenTo(index, SCROLL);
    this.showButtons();
    this.showTaste(this.material?.add_exp ?? 0);
    this.announce();
  }

  private showCount(): void {
    this.view.label_count.text = `剩余次数：${this.additionsLeft}`;
  }

  private showButtons(): void {
    const { view, material, additionsLeft } = this;
    if (!material) return;
    const [item, count] = material.buy_cost;
    // The limit comes first and hides both buttons. Otherwise one is shown: adding if the item is
    // in the bag, buying with its price if not.
    const isOver = additionsLeft <= 0;
    const isHeld = app.itemMgr.getMaterialCount(material.item_id) > 0;
    view.image_over.visible = isOver;
    view.btn_add1.visible = !isOver && isHeld;
    view.btn_add0.visible = view.box_cost.visible = !isOver && !isHeld;
    view.image_cost.skin = `${AssetPath.icon}${TemplateStore.getItemTempById(item)?.icon}.png`;
    view.label_cost.text = TextHelper.sampleNum(count);
    const isPayable = app.itemMgr.getMaterialCount(item) >= count;
    view.label_cost.color = isPayable ? UIColor.COLOR_WHITE : UIColor.COLOR_RED;
  }

  /**
   * After a change the preview falls back to the plain value until another material is chosen.
   */
  private onTaste(): void {
    this.showTaste(0);
  }

  /** How good the banquet is, and how good it would be with something more. */
  private showTaste(more: number): void {
    const { view } = this;
    const value = app.groupMgr.GetJiTuanHdlExp();
    const tier = tierOf(TemplateStore.data.tb_jt_preparation ?? [], app.groupMgr.GetJiTuanHdlLv());
    // No tier, or one with nothing left to reach, counts as full. This also avoids a division by
    // zero.
    const exp = tier?.exp ?? 0;
    view.label_progressBar.text = exp
      ? `美味值：${TextHelper.sampleNum(value)}/${TextHelper.sampleNum(exp)}`
      : '已满级';
    // The first bar includes the chosen material, the second does not: with 70 of 140 and 20 more
    // they stand at 0.64 and 0.5.
    view.progressBar0.value = exp ? (value + more) / exp : 1;
    view.progressBar1.value = exp ? value / exp : 1;
  }

  /** What the chosen one would add rises and fades. */
  private announce(): void {
    const { label_add } = this.view;
    const { material } = this;
    if (!material) return;
    // The fade of an earlier choice would otherwise go on and hide the new value.
    tween.clearAll(label_add);
    label_add.text = `+${TextHelper.sampleNum(material.add_exp)}`;
    label_add.visible = true;
    label_add.alpha = 1;
    label_add.y = rise.from;
    tween.to(label_add, { y: rise.to }, rise.ms, 'sineOut');
    // Starts after 1000 ms and ends at 1200; the label itself is hidden at 2000.
    tween.to(label_add, { alpha: 0 }, rise.fade, 'linear', undefined, rise.fadeAfter);
    timer.once(rise.end, this, this.hideAnnouncement);
  }

  private hideAnnouncement(): void {
    this.view.label_add.visible = false;
  }

  private onAdded(): void {
    // Allows the next request, which `ask` has held back since the last one.
    this.adding.answered();
    this.showCount();
    this.showStock();
  }

  private showStock(): void {
    this.showMaterials(this.selected);
    this.showButtons();
  }

  // What the player does.

  private buy(): void {
    // The request is the same as for a material from the bag and names no purchase; only the price
    // is checked beforehand.
    if (this.material && app.itemMgr.checkItemCount(this.material.buy_cost)) this.add();
  }

  private add(): void {
    const { material } = this;
    if (!material) return;
    // Checked again at the tap, because the preparation can end while this page is open.
    if (this.additionsLeft <= 0) app.showTip('剩余次数不足');
    else if (!app.groupMgr.isPrepare) app.showTip('筹备时间已结束');
    else this.adding.ask(true, () => app.network.call_jituan_atc_hdl_add(material.id));
  }
}
