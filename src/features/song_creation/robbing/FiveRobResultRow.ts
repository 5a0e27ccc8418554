/*
 * Fills one line of the list of five: the list hands a result to the dataSource setter, which
 * writes title and state and passes the award to the grid prepared in onCreate.
 */
import { ItemViewBase } from '../../../ui/page/ItemViewBase';
import { AssetPath } from '../../../ui/registry/AssetPath';
import type { RobResult } from '../GequMgr';

/** One of five robberies. */
export class FiveRobResultRow extends ItemViewBase {
  override readonly viewName = 'component.GeQuChuangZuoT_ZDJGUI';

  protected override onCreate(): void {
    this.initGridView('view_item{0}', 0, 4);
  }

  override set dataSource({ award, result, index }: RobResult) {
    const { view } = this;
    view.label_title.text = `第${index}次争夺`;
    view.box_fail.visible = false;
    // Exactly 1 takes picture 1; 0 or another value takes picture 2.
    view.image_state.skin = `${AssetPath.ui}gequchuangzuo/tu_shengli${result === 1 ? 1 : 2}.png`;
    view.label_none.visible = award.length === 0;
    this.updateGridView(award);
  }
}
