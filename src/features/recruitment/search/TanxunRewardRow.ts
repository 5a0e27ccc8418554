/*
 * Shows one tutor in the preview of a search. Setting dataSource fills in the background for his
 * stars, his picture and his name, and a tap opens his details on top of the preview.
 */
import { app } from '../../../core/app';
import type { Row } from '../../../templates/rows';
import { ItemViewBase } from '../../../ui/page/ItemViewBase';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { PageId } from '../../../ui/registry/PageId';

/** A tutor who can be found; a tap tells more about him. */
export class TanxunRewardRow extends ItemViewBase {
  override readonly viewName = 'component.ChouKaT_JLYLUI';
  private tutor: Row<'tb_daoshi'> | undefined;

  protected override onCreate(): void {
    const { view } = this;
    // These badges say nothing about a tutor in a preview, so they stay hidden.
    for (const badge of [view.img_type, view.img_already, view.img_get]) badge.visible = false;
    this.scope.tap(view.box_reward, this.showDetails);
  }

  override get dataSource(): Row<'tb_daoshi'> | undefined {
    return this.tutor;
  }
  override set dataSource(tutor: Row<'tb_daoshi'>) {
    this.tutor = tutor;
    const { view } = this;
    view.image_bg.skin = `${AssetPath.ui}tongyong/tu_di_ds${tutor.stars}.png`;
    view.img_star.skin = `${AssetPath.icon}${tutor.icon}.png`;
    view.lab_name.text = tutor.name;
  }

  private showDetails(): void {
    const { tutor } = this;
    const { general } = app.uiRoot;
    const preview = general.getPage(PageId.TONGGAO_TANXUN_JLYL_PAGE);
    // The details are laid over the view of the preview, so without an open preview, or before a
    // tutor is set, a tap does nothing.
    if (!tutor || !preview?.isOpened) return;
    general.open<number>(
      PageId.TUJIAN_TUTOR_XQ_PAGE,
      (page) => page.setData(tutor.id - 1),
      null,
      preview.view,
    );
  }
}
