/*
 * Presents the designer whose id is the player's current one, with head, frames, name and
 * description from the designer table. All of it is set once on opening; if the table has no row
 * for that id, the view stays as it is.
 */
import { app } from '../../../core/app';
import { TemplateStore } from '../../../templates/TemplateStore';
import { PageBase } from '../../../ui/page/PageBase';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { frameOf, headOf, qualityFrameOf } from './requirements';

/** Another designer has come. */
export class GequSjsUnlockPage extends PageBase {
  override readonly viewName = 'GeQuChuangZuo_SJSJSUI';
  protected override _asset = [`${AssetPath.atlas_ui}gequchuangzuo.atlas`];

  protected override onOpen(): void {
    const { view } = this;
    const designer = TemplateStore.getDesignerTempById(app.player.GetCurDesignerId());
    if (!designer) return;
    view.image_sjs_head.skin = headOf(designer);
    view.image_quality.skin = frameOf(designer);
    view.image_q.skin = qualityFrameOf(designer);
    view.txt_sjs_name.text = designer.name;
    view.txt_sjs_desc.text = designer.details;
  }
}
