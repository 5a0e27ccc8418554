/*
 * Lays out the first round of the knock-out from the current sales ranking, as two sliding pages
 * of two facing columns. The constructor builds cells and lines once; show fills the cells by
 * firstPairs and moves the frame image_main to the player's pair; turnTo slides between the pages.
 * The frame is borrowed from the view, so clear has to hand it back before another preview is
 * built on the same view.
 */
import { Sprite, tween, type ViewOf } from '../../../../../engine';
import { headOf } from '../../../../../ui/display/headPicture';
import { SingerBracketPairItem } from '../../ceremony/SingerBracketPairItem';
import { SingerBracketPlayerItem } from '../../ceremony/SingerBracketPlayerItem';
import { SingerPlayer } from '../../contest';
import { firstPairs } from '../../knockOut';
import type { SalesRankRow } from '../../SingerMgr';

type Cell = SingerBracketPlayerItem | SingerBracketPairItem;
type PageBox = ViewOf<'PingJiang_YYDJSUI'>['box_AGame'];

const PAIRS = 8;
const ROWS = 8;
const STEP = 90;
const RIGHT = 479;
const TURN = 300;
/** The frame of the player's own pair stands out by this much. */
const RIM = 3;
const [LINE, REACH] = [5, 15];
const names = ['A 组', 'B 组'];
const colors = ['#de7f79', '#6aa8e8'];

/** Who would meet whom if the day ended now, half of them on each of two pages. */
export class BracketPreview {
  private readonly boxes: readonly PageBox[];
  /** By the pages, and by their columns. */
  private readonly cells: readonly (readonly (readonly Cell[])[])[];
  private page = 0;

  constructor(private readonly view: ViewOf<'PingJiang_YYDJSUI'>) {
    this.boxes = [view.box_AGame, view.box_BGame];
    this.cells = this.boxes.map((box, page) => {
      // Added before the cells, so the lines lie beneath them.
      const lines = box.addChild(new Sprite());
      const columns = [SingerBracketPlayerItem, SingerBracketPairItem].map((CellClass, side) =>
        Array.from({ length: ROWS }, (_, row) => {
          const cell = box.addChild(new CellClass());
          cell.position.set(side * RIGHT, STEP * row);
          return cell;
        }),
      );
      const { width, height } = columns[0][0].view;
      for (let row = 0; row < ROWS; row++) {
        drawWay(lines, width, row, height, 1, colors[page]);
        drawWay(lines, RIGHT, row, height, -1, colors[page]);
      }
      return columns;
    });
  }

  /** Fills both pages. Returns the one with the player, the first if he is on none. */
  show(ranks: readonly SalesRankRow[]): number {
    const { image_main } = this.view;
    // Taken off first, so that a player who is no longer in the ranking keeps no frame from an
    // earlier call.
    image_main.removeSelf();
    let own = 0;
    firstPairs.forEach((places, i) => {
      // The pairs fill page 0, then page 1, and on each the left column before the right. Index 13
      // holds places 14 and 19: page 1, side 1, pair 1, hence rows 2 and 3.
      const page = Math.floor(i / PAIRS);
      const side = Math.floor((i % PAIRS) / (PAIRS / 2));
      const pair = i % (PAIRS / 2);
      places.forEach((place, k) => {
        const cell = this.cells[page][side][2 * pair + k];
        const row = ranks[place - 1];
        cell.visible = !!row;
        if (!row) return;
        const player = playerOf(row);
        cell.setData(player);
        if (!player.isMain()) return;
        own = page;
        image_main.visible = true;
        image_main.position.set(side * RIGHT - RIM, 2 * STEP * pair - RIM);
        // Child 1 comes right after the lines in a box that started empty, so the frame covers
        // them but not the cells.
        this.boxes[page].addChildAt(image_main, 1);
      });
    });
    return own;
  }

  turnBy(pages: number): void {
    this.turnTo(this.page + pages);
  }

  turnTo(page: number, atOnce = false): void {
    const front = this.boxes[page];
    if (!front) return;
    const back = this.boxes[1 - page];
    const { btn_prev, btn_next, label_group } = this.view;
    // Going forwards, the new page enters from the right and the old one leaves to the left;
    // backwards it is the reverse. Turning to the current page gives 0, which just sets it in
    // place.
    const way = Math.sign(page - this.page) * front.width;
    this.page = page;
    btn_prev.visible = page > 0;
    btn_next.visible = page < this.boxes.length - 1;
    label_group.text = names[page];
    label_group.color = colors[page];
    // A turn still under way would otherwise end by hiding a page that may be in front again.
    for (const box of this.boxes) tween.clearAll(box);
    front.visible = true;
    if (way === 0 || atOnce) {
      front.x = 0;
      back.visible = false;
      return;
    }
    front.x = way;
    tween.to(front, { x: 0 }, TURN);
    tween.to(back, { x: -way }, TURN, 'linear', () => {
      back.visible = false;
    });
  }

  clear(): void {
    const { image_main, box_pages } = this.view;
    image_main.visible = false;
    // Moved out of the boxes before their children are destroyed, or the view would lose it.
    box_pages.addChild(image_main);
    for (const box of this.boxes) {
      tween.clearAll(box);
      // Walks a copy, since destroying a child takes it out of the list.
      for (const child of [...box.children]) child.destroy();
    }
  }
}

function playerOf({ guid, name, head }: SalesRankRow): SingerPlayer {
  const player = new SingerPlayer();
  return Object.assign(player, { guid: `${guid}`, name: `${name}`, head: headOf(`${guid}`, `${head}`) });
}

/** From a company inwards to the middle of its column: first to whom it meets, then on with the winner. */
function drawWay(
  lines: Sprite,
  x: number,
  row: number,
  height: number,
  inwards: 1 | -1,
  color: string,
): void {
  const from = STEP * row + height / 2;
  // Even rows turn down and odd ones up by half a step: rows 0 and 1 both arrive 45 below the
  // centre of row 0.
  const meeting = from + (row % 2 ? -STEP : STEP) / 2;
  const middle = (STEP * (ROWS - 1) + height) / 2;
  const xs = [0, 1, 2, 3].map((i) => x + inwards * REACH * i);
  const across = (i: number, y: number) =>
    lines.graphics.drawRect(Math.min(xs[i], xs[i + 1]), y - LINE / 2, REACH, LINE, color);
  // Longer by one line width, to fill the corners where it meets the horizontal parts.
  const along = (i: number, a: number, b: number) =>
    lines.graphics.drawRect(xs[i] - LINE / 2, Math.min(a, b) - LINE / 2, LINE, Math.abs(a - b) + LINE, color);
  across(0, from);
  along(1, from, meeting);
  across(1, meeting);
  along(2, meeting, middle);
  across(2, middle);
}
