import { app } from '../../../core/app';
import { ItemViewBase } from '../../../ui/page/ItemViewBase';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { PveMgr } from '../PveMgr';

/** The head of a store or a city, whose rows a tap unfolds. Everybody who shows such a list hears of the tap. */
export abstract class FoldingHead extends ItemViewBase {
  abstract override readonly viewName:
    | 'component.MenDianJingYingT_JLYL1UI'
    | 'component.MenDianJingYingT_JDYL3UI';
  private index = 0;

  protected override onCreate(): void {
    this.scope.tap(this.view, this.onTap);
  }

  protected abstract readonly isLocked: boolean;
  protected abstract tellLock(): void;

  protected show(index: number, name: string, isUnfolded: boolean): void {
    const { view } = this;
    this.index = index;
    view.txt_name.text = name;
    view.image_arrow.visible = !this.isLocked;
    view.image_lock.visible = this.isLocked;
    view.image_arrow.skin = `${AssetPath.ui}mendianjingying/tu_jlyl5_${isUnfolded ? 1 : 2}.png`;
  }

  private onTap(): void {
    if (this.isLocked) this.tellLock();
    else app.pveMgr.sendHandel(PveMgr.MENDIAN_HEAD_CLICK, this.index);
  }
}
