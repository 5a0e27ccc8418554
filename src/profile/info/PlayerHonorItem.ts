/*
 * Draws one honour as owned or still to be earned, and opens its details on a tap. The tap is
 * bound once, so it reads the row last stored by dataSource.
 */
import { app } from '../../core/app';
import type { Row } from '../../templates/rows';
import { TemplateStore } from '../../templates/TemplateStore';
import { ItemViewBase } from '../../ui/page/ItemViewBase';
import { AssetPath } from '../../ui/registry/AssetPath';
import { PageId } from '../../ui/registry/PageId';
import { isObtained } from './honours';

const folder = `${AssetPath.ui}renwu_hz/`;

/** An honour. A tap on one that the player has leads to the next of its kind. */
export class PlayerHonorItem extends ItemViewBase {
  override readonly viewName = 'component.GeRenXinXiT_RYUI';
  private row!: Row<'tb_guanghui'>;

  protected override onCreate(): void {
    this.scope.tap(this, this.showDetail);
  }

  override set dataSource(row: Row<'tb_guanghui'>) {
    const { box_jb, box_no_get, txt_target, txt_name, image_icon, image_quality } = this.view;
    const isOwn = isObtained(row);
    this.row = row;
    box_jb.visible = isOwn;
    box_no_get.visible = !isOwn;
    // Not every row has a number; without one the text is empty.
    txt_target.text = row.number ?? '';
    txt_name.text = row.name;
    image_icon.skin = `${folder}${row.picture}.png`;
    image_quality.skin = `${folder}${row.base}.png`;
  }

  private showDetail(): void {
    const { row } = this;
    const next = TemplateStore.getGuanghuiTempById(row.id + 1);
    // The next id counts only if it exists and has the same type. So the last honour of a kind
    // shows itself, as does one not yet obtained. Ownership is tested again at the tap, not taken
    // from the drawing.
    const shown = isObtained(row) && next?.type === row.type ? next : row;
    app.open(PageId.DAILY_GH_DETAIL_PAGE, shown);
  }
}
