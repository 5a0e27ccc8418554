/*
 * Draws up to CHART_POINTS price columns in a box that the caller owns, and joins neighbouring
 * points with lines. Each show() destroys the old lines and builds new ones, while the columns are
 * made on first need, kept by index, and refilled or hidden afterwards.
 */
import { Box, type Node } from '../../../../engine';
import { chartLine } from '../../chartLine';
import { CHART_POINTS, type ChartPoint, heightOf } from '../rules';
import { BAR_HEIGHT, StockPriceBar } from './StockPriceBar';

const [FIRST, STEP] = [30, 55];
/** Where the columns begin in their box. */
const BAR_Y = 24;

/**
 * The top of a column, measured downwards: a heightOf of 0.25 gives 256 * 0.75 = 192. The cap
 * keeps a negative height from going below the base.
 */
const placeOf = (point: ChartPoint, i: number) => ({
  x: FIRST + STEP * i,
  y: Math.min(BAR_HEIGHT * (1 - heightOf(point)), BAR_HEIGHT),
});

/** The last prices of a stock as columns, with a line from one to the next behind them. */
export class PriceChart {
  private readonly lines = new Box();
  private readonly bars: StockPriceBar[] = [];

  constructor(private readonly box: Box) {
    this.lines.mouseEnabled = false;
    this.lines.y = BAR_Y;
    // Added before any column exists, so the columns are drawn over the lines.
    box.addChild(this.lines);
  }

  show(points: readonly ChartPoint[]): void {
    this.lines.removeChildren().forEach((line) => void (line as Node).destroy());
    for (let i = 0; i < CHART_POINTS; i++) this.showBar(i, points[i]);
    for (let i = 1; i < points.length; i++)
      this.lines.addChild(
        chartLine(placeOf(points[i - 1], i - 1), placeOf(points[i], i), points[i].diff >= 0),
      );
  }

  private showBar(i: number, point: ChartPoint | undefined): void {
    if (!this.bars[i] && !point) return;
    this.bars[i] ??= this.box.addChild(new StockPriceBar());
    const bar = this.bars[i];
    bar.visible = !!point;
    if (!point) return;
    bar.dataSource = point;
    bar.position.set(FIRST + STEP * i - bar.view.width / 2, BAR_Y);
  }
}
