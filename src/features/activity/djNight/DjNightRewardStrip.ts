/*
 * Shows prizes in a masked row, centred if they fit and circling if they don't. setData first
 * clears the old cells, then builds new ones and starts the frame loop when there are more than
 * five. move shifts the cells themselves, while the row and its mask stay in place.
 */
import { Box, clock, Sprite, timer } from '../../../engine';
import { ItemTipGrid } from '../../../ui/page/cells/ItemTipGrid';
import { createPageView } from '../../../ui/page/createPageView';
import { UIColor } from '../../../ui/registry/UIColor';

const [WIDTH, HEIGHT] = [488, 81];
const [CELL, STEP] = [80, 102];
const ROOM = 5;
/** Pixels in a millisecond. */
const PACE = 0.06;

/** What can be won. More things than have room run past without end. */
export class DjNightRewardStrip extends Box {
  private readonly row = this.addChild(new Box());
  private cells: ItemTipGrid[] = [];
  private shift = 0;

  constructor() {
    super();
    this.setSize(WIDTH, HEIGHT);
    const window = this.addChild(new Sprite());
    window.graphics.drawRect(0, 0, WIDTH, HEIGHT, UIColor.COLOR_WHITE);
    this.row.mask = window;
  }

  /** Shows items with their counts; 0 shows none. `speed` is in pixels of a frame. */
  setData(pairs: readonly (readonly [item: number, count: number])[], speed = 1): void {
    this.clear();
    this.cells = pairs.map(([item, count], i) => {
      const view = this.row.addChild(createPageView('component.T_wpk2UI'));
      view.scaleBoth(CELL / view.width);
      view.x = STEP * i;
      const cell = new ItemTipGrid(view);
      cell.setData(item, count);
      return cell;
    });
    const isLong = pairs.length > ROOM;
    // Centres the row without the gap after its last cell: three things take 306 - 22 = 284 pixels
    // and begin at 102, five fill all 488 and begin at 0.
    this.row.x = isLong ? 0 : (WIDTH - (STEP * pairs.length - (STEP - CELL))) / 2;
    if (isLong) timer.frameLoop(1, this, this.move, [speed]);
  }

  private move(speed: number): void {
    const round = STEP * this.cells.length;
    this.shift = (this.shift + speed * PACE * clock.delta) % round;
    this.cells.forEach(({ viewUI }, i) => {
      // Cells run from -102 to 510, so one jumps back to the right while out of sight. Of six
      // cells, the first stands at 0 for a shift of 0 and at 502 for 110.
      viewUI.x = ((STEP * (i + 1) - this.shift + round) % round) - STEP;
    });
  }

  clear(): void {
    timer.clearAll(this);
    this.shift = 0;
    for (const cell of this.cells.splice(0)) {
      // Taken before the cell is destroyed, because the view is destroyed separately after it.
      const { viewUI } = cell;
      cell.destroy();
      viewUI.destroy();
    }
  }

  protected override onDestroy(): void {
    this.clear();
  }
}
