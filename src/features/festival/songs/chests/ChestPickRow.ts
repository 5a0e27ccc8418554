/*
 * Draws one row of a list of music boxes. Assigning a ChestPick to `dataSource` writes its
 * picture, count, name, opening time in minutes, description and selection mark into the view.
 */
import { TextHelper } from '../../../../core/text/TextHelper';
import type { Row } from '../../../../templates/rows';
import { ItemViewBase } from '../../../../ui/page/ItemViewBase';
import { boxPicture } from '../musicBoxes';

export interface ChestPick {
  readonly data: Row<'tb_musci_box'>;
  readonly count: number;
  readonly isselect: boolean;
}

/** A kind of music box that the player has. */
export class ChestPickRow extends ItemViewBase {
  override readonly viewName = 'component.HuanQiuXHST_BXKUI';

  override set dataSource(pick: ChestPick | undefined) {
    // Without a pick the row keeps what it showed before.
    if (!pick) return;
    const { view } = this;
    const { data, count, isselect } = pick;
    view.view_bx.image_icon.skin = boxPicture(data);
    view.lab_num.text = TextHelper.sampleNum(count);
    view.lab_name.text = data.name;
    view.lab_time.text = `开启时间:${data.time}分钟`;
    view.lab_desc.text = data.describe;
    view.img_sel.visible = isselect;
  }
}
