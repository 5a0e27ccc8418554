/*
 * Shows the current sales target, its progress and its reward, and lets the player claim it or go
 * on recording. Whether a target is left follows from the player's target id and count, read
 * afresh at each use. `update` first sets what depends on having a target and then hands over to
 * `showTarget`. The button claims when the sales suffice; otherwise it leads to another page and
 * closes this one.
 */
import { app } from '../../core/app';
import { TextHelper } from '../../core/text/TextHelper';
import { PlayerData } from '../../objects/player/PlayerData';
import type { Row } from '../../templates/rows';
import { TemplateStore } from '../../templates/TemplateStore';
import { PageBase } from '../../ui/page/PageBase';
import { AssetPath } from '../../ui/registry/AssetPath';
import { PageId } from '../../ui/registry/PageId';

const CELLS = 3;
const { sampleNum } = TextHelper;

/** How much the company is to sell today. */
export class SaleTargetPage extends PageBase {
  override readonly viewName = 'RenWu_XLMBUI';
  protected override _asset = [`${AssetPath.atlas_ui}renwu.atlas`];

  protected override onOpen(): void {
    const player = app.player;
    this.initGridView('view_item{0}', 0, CELLS);
    this.scope.watch(player, 'SaleTargetCount', this.update);
    this.scope.tap(this.view.btn_get, this.press);
    this.update();
  }

  /** Undefined once all targets of the day are met. */
  private get target(): Row<'tb_xiaoliangmb'> | undefined {
    const player = app.player;
    const row = TemplateStore.getXiaoliangmbTempById(player.GetSaleTargetId());
    // The count must stay below `number`: with 5 targets, counts 0 to 4 give the row and 5 gives
    // undefined.
    return row && player.GetSaleTargetCount() < row.number ? row : undefined;
  }

  private get isReached(): boolean {
    // Without a target the goal is 0, so sales of 0 or more count as reached; `update` hides the
    // button then.
    return app.player.GetSaleTarget() >= (this.target?.target ?? 0);
  }

  private update(): void {
    const { view, target } = this;
    const best = sampleNum(app.player.GetSaleMaxTarget());
    view.lab_sale_top.text = best;
    view.lab_sale_0.text = best;
    for (const node of [view.font_num, view.btn_get, view.box_jd, view.box_jl, view.lab_rw])
      node.visible = !!target;
    for (const node of [view.img_finish, view.img_wc]) node.visible = !target;
    // Both boxes start hidden, and `showTarget` turns on exactly one of them. With no target left,
    // both stay hidden.
    view.box_sale_0.visible = false;
    view.box_sale_1.visible = false;
    if (target) this.showTarget(target);
  }

  private showTarget({ id, target, number, reward }: Row<'tb_xiaoliangmb'>): void {
    const { view, isReached } = this;
    const player = app.player;
    const [sales, count] = [player.GetSaleTarget(), player.GetSaleTargetCount()];
    // The count is of targets already met, so with `number` 5 a count of 4 means that the last one
    // is running.
    const isLast = count >= number - 1;
    view.font_num.value = sampleNum(target);
    // Rounding down keeps 999 of 1000 at 99%, so 100% appears only at the goal. Sales beyond the
    // goal also read 100%.
    view.lab_jd.text = `已完成${isReached ? 100 : Math.floor((sales / target) * 100)}%`;
    view.progressBar_jd.value = Math.min(sales / target, 1);
    view.btn_get.label = isReached ? '领取' : '前往';
    view.lab_rw.text = `今日已完成:${count}/${number}`;
    view.box_sale_0.visible = !isLast;
    view.box_sale_1.visible = isLast;
    // The following target is the row with the next id. Where there is none, the label keeps its
    // text.
    const next = TemplateStore.getXiaoliangmbTempById(id + 1);
    if (next) view.lab_sale_next_0.text = sampleNum(next.target);
    // The box takes the width reported for the reward grid, or 0 if none is reported, and is then
    // centred.
    view.box_jl.width = this.updateGridView(reward) ?? 0;
    view.box_jl.centerX = 0;
  }

  private press(): void {
    if (this.isReached) {
      app.network.call_sale_target_award();
      return;
    }
    app.showTip('目标尚未达到,继续录制一张唱片吧~');
    app.uiRoot.general.open<number>(PageId.BUMEN_MAIN_PAGE, (page) => page.setData(PlayerData.BM_TYPE_LYP));
    this.close();
  }
}
