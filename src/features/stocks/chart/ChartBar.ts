import { ItemViewBase } from '../../../ui/page/ItemViewBase';
import { AssetPath } from '../../../ui/registry/AssetPath';

export const BAR_HEIGHT = 256;

/** A value in a chart. */
export interface Plot {
  /** How high it stands, from 0 to 1. */
  readonly part: number;
  readonly isRise: boolean;
  /** It could not have changed any further. */
  readonly isLimit?: boolean;
}

export class ChartBar extends ItemViewBase {
  override readonly viewName = 'component.ZhengJiaoHui2T_YZUI';

  override set dataSource(plot: Plot | null) {
    if (!plot) return;
    const { image_bar, image_point } = this.view;
    const height = BAR_HEIGHT * plot.part;
    const look = plot.isRise ? 1 : 2;
    const folder = `${AssetPath.ui}zhengjiaohui_tongyong/`;
    image_bar.skin = `${folder}tu_zs2_${look}.png`;
    image_bar.height = height;
    image_bar.y = image_point.y = BAR_HEIGHT - height;
    image_point.skin = `${folder}tu_zs1_${plot.isLimit ? look + 2 : look}.png`;
  }
}
