/*
 * Draws one bar of a chart from its part of the full height, coloured by rise or fall.
 */
import { ItemViewBase } from '../../../ui/page/ItemViewBase';
import { AssetPath } from '../../../ui/registry/AssetPath';

/**
 * Exported so that a line drawn over the bars can use the same scale.
 */
export const BAR_HEIGHT = 256;

export interface ValueBar {
  /** How high it is, from 0 to 1. */
  readonly part: number;
  readonly isRise: boolean;
}

/** What one change has brought the market value to. */
export class MarketValueHistogram extends ItemViewBase {
  override readonly viewName = 'component.ZhengJiaoHui2T_YZUI';

  override set dataSource(bar: ValueBar | null) {
    if (!bar) return;
    const { image_bar, image_point } = this.view;
    const height = BAR_HEIGHT * bar.part;
    const look = bar.isRise ? 1 : 2;
    const chart = `${AssetPath.ui}zhengjiaohui_tongyong/`;
    image_bar.skin = `${chart}tu_zs2_${look}.png`;
    image_bar.height = height;
    // Bars stand on a common ground: part 0.75 gives height 192 and y 64, with the point on the
    // top edge.
    image_bar.y = image_point.y = BAR_HEIGHT - height;
    image_point.skin = `${chart}tu_zs1_${look}.png`;
  }
}
