/*
 * Draws a bar for each plotted change and joins their tops with lines. Bars are kept and reused
 * between calls, while the lines are destroyed and built anew. `show` stores the records first,
 * since a tap on a bar looks its record up by index.
 */
import { Box, EngineEvent, type Node } from '../../../engine';
import { chartLine } from '../chartLine';
import { BAR_HEIGHT, MarketValueHistogram } from './MarketValueHistogram';
import type { plotted, ValueRecord } from './records';

const [FIRST, STEP] = [30, 55];
const [BARS_Y, LINES_Y] = [24, 30];
const MARGIN = 10;

type Plot = ReturnType<typeof plotted>[number];

/**
 * The third plot at part 0.5 lies at x 140 and y 125.
 */
const placeOf = ({ part }: Plot, i: number) => ({
  x: FIRST + STEP * i,
  y: Math.min(BAR_HEIGHT - BAR_HEIGHT * part - 3, BAR_HEIGHT),
});

/** The way of the market value at its level: a bar for each change, and a line over them. */
export class ValueChart {
  private readonly lines = new Box();
  private readonly bars: MarketValueHistogram[] = [];
  private records: readonly ValueRecord[] = [];

  constructor(
    private readonly box: Box,
    private readonly choose: (record: ValueRecord) => void,
  ) {
    this.lines.y = LINES_Y;
    // The lines lie over the bars and would otherwise take their taps.
    this.lines.mouseEnabled = false;
  }

  show(plots: readonly Plot[]): void {
    this.records = plots.map(({ record }) => record);
    this.lines.removeChildren().forEach((line) => void (line as Node).destroy());
    while (this.bars.length < plots.length) this.addBar(this.bars.length);
    // Bars beyond the plots are hidden, not removed.
    this.bars.forEach((bar, i) => {
      const plot = plots[i];
      bar.visible = !!plot;
      if (plot) bar.dataSource = { part: plot.part, isRise: plot.record.change >= 0 };
    });
    for (let i = 1; i < plots.length; i++)
      this.lines.addChild(
        chartLine(placeOf(plots[i - 1], i - 1), placeOf(plots[i], i), plots[i].record.change >= 0),
      );
    // Added last, so that the lines also lie above bars just created.
    this.box.addChild(this.lines);
    this.box.width = STEP * plots.length + MARGIN;
  }

  private addBar(i: number): void {
    const bar = this.box.addChild(new MarketValueHistogram());
    bar.position.set(FIRST + STEP * i - bar.view.width / 2, BARS_Y);
    // Reads the record at the tap, so a reused bar answers with its present one.
    bar.listen(EngineEvent.CLICK, this, () => this.choose(this.records[i]));
    this.bars.push(bar);
  }
}
