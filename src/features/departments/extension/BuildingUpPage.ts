/*
 * Shows a building and leaves the player one thing to do, which is to press the button that puts
 * it up. The caller names the building through setData before the page opens, and onOpen reads its
 * row once. Shortly afterwards a lock mask covers all but the button, and it goes away with the
 * page.
 */
import { app } from '../../../core/app';
import { timer } from '../../../engine';
import { TemplateStore } from '../../../templates/TemplateStore';
import { PageBase } from '../../../ui/page/PageBase';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { PageId } from '../../../ui/registry/PageId';

const LOCK_DELAY = 200;

/** A building is put up. There is nothing else to do here. */
export class BuildingUpPage extends PageBase {
  override readonly viewName = 'JianShe_JSUI';
  protected override _asset = [`${AssetPath.atlas_ui}jianshe.atlas`];
  private building = 0;

  setData(building: number): void {
    this.building = building;
  }

  protected override onOpen(): void {
    const { view, building } = this;
    const row = TemplateStore.getBumenTempById(building);
    view.txt_name.text = row?.name ?? '';
    view.txt_desc.text = row?.bm_name ?? '';
    view.image_build.skin = `${AssetPath.ui}jianshe/tu_jz${building}.png`;
    view.box_limit.visible = false;
    // A building without a row gets type 0, for which construct sends nothing and just closes the
    // page.
    this.scope.tap(view.btn_up, this.construct, [row?.type ?? 0]);
    timer.once(LOCK_DELAY, this, this.lock);
  }

  protected override onClose(): void {
    // The mask lies in another layer and would outlive the page if it were not closed here.
    app.uiRoot.top.close(PageId.LOCK_MASK);
  }

  private lock(): void {
    const { top } = app.uiRoot;
    // A mask that is already up is left as it is, with its own target.
    if (!top.getPage(PageId.LOCK_MASK))
      top.open(PageId.LOCK_MASK, (mask) => mask.setData(this.view.btn_up, true));
  }

  private construct(type: number): void {
    if (type > 0) app.network.call_build_level(type);
    this.close();
  }
}
