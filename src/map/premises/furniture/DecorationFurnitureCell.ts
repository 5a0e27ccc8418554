/*
 * Draws one furniture id of the list in a DecorationRow as name, picture, bonus and a frame by
 * quality.
 */
import type { Row } from '../../../templates/rows';
import { TemplateStore } from '../../../templates/TemplateStore';
import { ItemViewBase } from '../../../ui/page/ItemViewBase';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { pictureOf } from './furnitureRules';

/** A piece of furniture that stands in a department. */
export class DecorationFurnitureCell extends ItemViewBase {
  override readonly viewName = 'component.ZhuangXiuT_ZXXGUI';

  override set dataSource(id: number) {
    const { view } = this;
    const furniture = TemplateStore.getZhuangxiuTempById(id) as Row<'tb_zhuangxiu'> | null;
    // An id without a template hides the cell before anything is read from the row; the next valid
    // id shows it again.
    view.visible = !!furniture;
    if (!furniture) return;
    view.lab_name.text = furniture.name;
    view.img_photo.skin = pictureOf(furniture);
    view.label_eff.text = `效益+${furniture.add_show}%`;
    // Frames count from 0, so quality 1 takes tu_zxxgk0.png.
    view.image_bg.skin = `${AssetPath.ui}zhuangxiu/tu_zxxgk${furniture.quality - 1}.png`;
  }
}
