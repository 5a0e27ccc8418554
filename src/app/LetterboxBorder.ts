import { DESIGN_HEIGHT, DESIGN_WIDTH } from '../core/design';
import { Sprite } from '../engine/display/Sprite';
import { ViewBase } from '../ui/root/ViewBase';

const COLOR = '#1e1e1e';

/** Covers what a screen shows beside the game when it is wider than the game is designed for. */
export class LetterboxBorder extends ViewBase {
  private readonly bars = this.addChild(new Sprite());

  override resize(width: number, height: number): void {
    super.resize(width, height);
    const { graphics } = this.bars;
    // In whole units, or a line of the city shines through beside the pages.
    const fit = Math.min(width / DESIGN_WIDTH, height / DESIGN_HEIGHT);
    const gap = Math.ceil((width - DESIGN_WIDTH * fit) / 2);
    graphics.clear();
    if (gap <= 0) return;
    graphics.drawRect(0, 0, gap, height, COLOR);
    graphics.drawRect(width - gap, 0, gap, height, COLOR);
  }
}
