/*
 * Shows the songs of the album chart as a column that turns endlessly under a finger, with the
 * middle one repeated large. The page passes pointer input to `press`, `drag` and `release`; a
 * long enough way starts a turn, which moves the whole container and ends in `settle`, where the
 * cells are laid out anew from `order`. `isTurning` blocks input and `chosen` until then. The
 * owner has to call `destroy`, which ends the timers and tweens.
 */
import { type Node, type Panel, type PointerInput, timer, tween, type ViewOf } from '../../../engine';
import { ItemViewBase } from '../../../ui/page/ItemViewBase';
import { centreRow, wheelOrder } from './chart';
import type { AlbumSongs } from './songs';

const [SPACE, TOP, RIGHT] = [4, 20, 10];
/** A finger that went this far turns the wheel by one row. */
const SWIPE = 5;
const TURN = { way: 115, time: 300 };
const ENTRY = { way: 720, step: 100, time: 200 };

export class AlbumSongCell extends ItemViewBase {
  override readonly viewName = 'component.ZhuanJiDaBangT_ZJDBUI';
}

interface Parts {
  readonly c_panel: Panel;
  readonly box_container: Node;
  readonly view_center: ViewOf<'ZhuanJiDaBangUI'>['view_center'];
}

/** The songs of an album, one below the other and round and round. The one in the middle is shown large. */
export class AlbumWheel {
  private order: number[];
  private readonly cells: readonly AlbumSongCell[];
  /** Comes in from beyond the edge while the wheel turns. */
  private readonly spare = new AlbumSongCell();
  private isTurning = false;
  private pressedAt: number | undefined;

  constructor(
    private readonly parts: Parts,
    private readonly songs: AlbumSongs,
  ) {
    // Of five songs with the second as current, the rows from the top hold songs 5, 1, 2, 3, 4.
    this.order = wheelOrder(songs.list, songs.place);
    this.cells = songs.list.map(() => new AlbumSongCell());
    for (const cell of [...this.cells, this.spare]) cell.anchorX = cell.anchorY = 0.5;
    this.settle();
  }

  /** The song in the middle; none while the wheel turns. */
  get chosen(): number | undefined {
    return this.isTurning ? undefined : this.order[centreRow(this.order)];
  }

  /** The songs come in from the left, one after the other. */
  enter(): void {
    this.cells.forEach((cell, row) => {
      const { x } = cell;
      cell.visible = false;
      timer.once(ENTRY.step * row, cell, () => {
        cell.visible = true;
        cell.x = x - ENTRY.way;
        tween.to(cell, { x }, ENTRY.time, 'sineOut');
      });
    });
  }

  press(input: PointerInput): void {
    if (!this.isTurning) this.pressedAt = this.heightOf(input);
  }
  release(): void {
    this.pressedAt = undefined;
  }
  drag(input: PointerInput): void {
    if (this.pressedAt === undefined || this.isTurning || this.order.length < 2) return;
    // Measured from where the finger went down, and a turn does not reset that: a finger held
    // beyond the limit turns the wheel again with its next move after the turn.
    const way = this.heightOf(input) - this.pressedAt;
    if (Math.abs(way) > SWIPE) this.turn(way > 0);
  }

  destroy(): void {
    // The container belongs to the page and outlives the wheel, so a turn still under way must not
    // reach `settle` with destroyed cells.
    tween.clearAll(this.parts.box_container);
    for (const cell of [...this.cells, this.spare]) {
      timer.clearAll(cell);
      tween.clearAll(cell);
      cell.destroy();
    }
  }

  private heightOf({ stageX, stageY }: PointerInput): number {
    return this.parts.c_panel.globalToLocal({ x: stageX, y: stageY }).y;
  }

  private turn(isDown: boolean): void {
    const { order, spare } = this;
    const { box_container } = this.parts;
    const comes = isDown ? order[order.length - 1] : order[0];
    this.order = isDown ? [comes, ...order.slice(0, -1)] : [...order.slice(1), comes];
    this.isTurning = true;
    // Only the spare cell shows the song that comes in; the others keep theirs until the turn is
    // over. It waits above the first row or below the last.
    this.place(spare, isDown ? -1 : order.length, comes);
    tween.to(box_container, { y: isDown ? TURN.way : -TURN.way }, TURN.time, 'sineOut', () => this.settle());
  }

  private settle(): void {
    const { order, parts, songs } = this;
    this.isTurning = false;
    this.spare.removeSelf();
    // The container jumps back by 115 while each cell takes the song of its neighbour. The eye
    // sees no jump as long as `TURN.way` equals the height of a cell plus `SPACE`.
    parts.box_container.y = 0;
    this.cells.forEach((cell, row) => {
      this.place(cell, row, order[row]);
    });
    songs.show(parts.view_center, order[centreRow(order)], true);
  }

  private place(cell: AlbumSongCell, row: number, song: number): void {
    this.parts.box_container.addChild(cell);
    const { width, height } = cell.view;
    cell.position.set(width / 2 + RIGHT, height / 2 + (height + SPACE) * row + TOP);
    this.songs.show(cell.view, song, false);
  }
}
