/*
 * Draws one chart column, which grows upwards from a fixed base, with a marker on its top edge;
 * colour and marker follow the point's change.
 */
import { ItemViewBase } from '../../../../ui/page/ItemViewBase';
import { type ChartPoint, heightOf, isLimitMove } from '../rules';
import { CHART } from '../texts';

export const BAR_HEIGHT = 256;

/** What a stock has cost in an hour. */
export class StockPriceBar extends ItemViewBase {
  override readonly viewName = 'component.ZhengJiaoHui2T_YZUI';

  override set dataSource(point: ChartPoint | null) {
    if (!point) return;
    const { image_bar, image_point } = this.view;
    const height = BAR_HEIGHT * heightOf(point);
    const look = point.diff >= 0 ? 1 : 2;
    image_bar.skin = `${CHART}tu_zs2_${look}.png`;
    image_bar.height = height;
    image_bar.y = image_point.y = BAR_HEIGHT - height;
    // A fall has look 2, so its marker is picture 2, or 4 when it is a limit move.
    image_point.skin = `${CHART}tu_zs1_${isLimitMove(point) ? look + 2 : look}.png`;
  }
}
