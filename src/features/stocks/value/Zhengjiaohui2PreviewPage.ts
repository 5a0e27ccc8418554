/*
 * Lists the levels of the template table in the table's order, passing ids alone; each row looks
 * up its template and the player's standing itself.
 */
import { TemplateStore } from '../../../templates/TemplateStore';
import { PageBase } from '../../../ui/page/PageBase';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { ListedLevelRow } from './ListedLevelRow';

/** All levels that a listed company can reach. */
export class Zhengjiaohui2PreviewPage extends PageBase {
  override readonly viewName = 'ZhengJiaoHui2_BKYLUI';
  protected override _asset = [`${AssetPath.atlas_ui}zhengjiaohui2.atlas`];
  protected override _isTweenOpen = false;

  protected override onOpen(): void {
    const { list } = this.view;
    list.itemRender = ListedLevelRow;
    // A missing table gives an empty list.
    list.array = (TemplateStore.data.tb_shangshi_run ?? []).map(({ id }) => id);
  }
}
