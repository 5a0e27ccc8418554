/*
 * Shows the number of contracts, either at once or, after a gain, first the old number and then
 * the current one with a short bounce. setData has to run before the page opens, because onOpen
 * chooses between the two by the stored flag. When no more contracts fit, a button leads on to the
 * business page.
 */
import { app } from '../../core/app';
import { tween } from '../../engine';
import { PageBase } from '../../ui/page/PageBase';
import { AssetPath } from '../../ui/registry/AssetPath';
import { PageId } from '../../ui/registry/PageId';
import { SystemId } from '../../ui/registry/SystemId';

const PAUSE = 500;
const GROW = { scale: 1.2, ms: 150 };

/** How many contracts the company has, and that it had fewer. */
export class BusinessContractReservePage extends PageBase {
  override readonly viewName = 'ShangWuBu_HTCXUI';
  protected override _asset = [`${AssetPath.atlas_ui}shangwubu.atlas`];
  private showsGain = false;
  private before = 0;

  setData(showGain = false, oldCount = 0): void {
    this.showsGain = showGain;
    this.before = oldCount;
  }

  protected override onOpen(): void {
    const { view, scope } = this;
    const isFull = app.businessMgr.isMaxContract();
    view.label_tip.visible = view.btn_sure.visible = isFull;
    view.txt_hint.visible = !isFull;
    scope.tap(view.btn_sure, this.negotiate);
    this.showCount(this.showsGain ? this.before : app.businessMgr.getContractNum());
    if (this.showsGain) scope.play([[PAUSE, this.showGain]]);
  }

  private showCount(count: number): void {
    this.view.txt_count.text = `X${count}`;
  }

  private showGain(): void {
    const { box_count } = this.view;
    const { scale, ms } = GROW;
    this.showCount(app.businessMgr.getContractNum());
    tween.to(box_count, { scaleX: scale, scaleY: scale }, ms, 'sineOut');
    // Waits 150 ms until the growing is over, so the box reaches 1.2 and is back at 1 after 300
    // ms.
    tween.to(box_count, { scaleX: 1, scaleY: 1 }, ms, 'sineOut', undefined, ms);
    // Tweens still running when the scope ends would go on changing the box.
    this.scope.add(() => tween.clearAll(box_count));
  }

  private negotiate(): void {
    if (!app.guideMgr.getSysopen(SystemId.SYS_TUIGUANG)) return;
    app.uiRoot.general.open(PageId.BUSINESS_MAIN_PAGE);
    this.close();
  }
}
