/*
 * Draws a row of bars and joins their tops with lines. show() may be called repeatedly: bars are
 * kept, and those not needed are hidden, while the lines are destroyed and made anew.
 */
import { Box, EngineEvent, type Node } from '../../../engine';
import { BAR_HEIGHT, ChartBar, type Plot } from './ChartBar';
import { chartLine } from './chartLine';

const [FIRST, STEP] = [30, 55];
const TOP = 24;
const MARGIN = 10;

/**
 * The top of a bar, measured from the top of the chart: the third bar with a part of 0.25 gives x
 * 140 and y 192.
 */
const placeOf = ({ part }: Plot, i: number) => ({ x: FIRST + STEP * i, y: BAR_HEIGHT * (1 - part) });

/** How a price or a value has changed: a bar for each step, and a line over them. */
export class Chart {
  private readonly lines = new Box();
  private readonly bars: ChartBar[] = [];

  constructor(
    private readonly box: Box,
    /** A bar has been tapped. */
    private readonly choose?: (place: number) => void,
  ) {
    this.lines.y = TOP;
    this.lines.mouseEnabled = false;
  }

  show(plots: readonly Plot[]): void {
    const { box, lines, bars } = this;
    lines.removeChildren().forEach((line) => void (line as Node).destroy());
    while (bars.length < plots.length) this.addBar(bars.length);
    bars.forEach((bar, i) => {
      bar.visible = i < plots.length;
      if (plots[i]) bar.dataSource = plots[i];
    });
    for (let i = 1; i < plots.length; i++)
      lines.addChild(chartLine(placeOf(plots[i - 1], i - 1), placeOf(plots[i], i), plots[i].isRise));
    // Comes after the new bars, which go into the same box, so that the lines lie over them.
    box.addChild(lines);
    box.width = STEP * plots.length + MARGIN;
  }

  private addBar(i: number): void {
    const bar = this.box.addChild(new ChartBar());
    bar.position.set(FIRST + STEP * i - bar.view.width / 2, TOP);
    if (this.choose) bar.listen(EngineEvent.CLICK, this, () => this.choose!(i));
    this.bars.push(bar);
  }
}
