/*
 * Lists the rows of the bonus table and marks the one the player has now. On opening, the page
 * pairs each table row with a flag, and ChestBuffRow draws such a pair when it is assigned to
 * `dataSource`. Nothing is chosen or sent here.
 */
import { app } from '../../../../core/app';
import type { Row } from '../../../../templates/rows';
import { TemplateStore } from '../../../../templates/TemplateStore';
import { HtmlTextHelper } from '../../../../ui/display/HtmlTextHelper';
import { ItemViewBase } from '../../../../ui/page/ItemViewBase';
import { PageBase } from '../../../../ui/page/PageBase';
import { AssetPath } from '../../../../ui/registry/AssetPath';

interface Bonus {
  readonly data: Row<'tb_musci_buff'>;
  readonly isselect: boolean;
}

class ChestBuffRow extends ItemViewBase {
  override readonly viewName = 'component.HuanQiuXHST_MSYLUI';

  override set dataSource(bonus: Bonus | undefined) {
    if (!bonus) return;
    const { view } = this;
    view.img_buff.skin = `${AssetPath.ui}huanqiuxunhuisai_mq/${bonus.data.icon}.png`;
    view.lab_name.text = bonus.data.name;
    HtmlTextHelper.setHtmlText(view.lab_desc, bonus.data.describe);
    view.box_select.visible = bonus.isselect;
  }
}

/** Every bonus of the music boxes; the current one is marked. */
export class PvemqBuffinfoPage extends PageBase {
  override readonly viewName = 'HuanQiuXHS_MSYLUI';
  protected override _asset = [`${AssetPath.atlas_ui}huanqiuxunhuisai_mq.atlas`];

  protected override onOpen(): void {
    const { list } = this.view;
    // Read once on opening: the marks are part of the list entries, so a bonus that changes later
    // would not move the mark until the page opens again.
    const current = app.player.GetMingQuBoxBuff();
    list.itemRender = ChestBuffRow;
    list.array = TemplateStore.data.tb_musci_buff.map(
      (data): Bonus => ({ data, isselect: data.id === current }),
    );
  }
}
