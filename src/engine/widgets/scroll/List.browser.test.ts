/*
 * Drives real lists and panels on a stage in the browser and checks which cells exist, what they
 * hold and where the scrolling stands. Helpers build a list of rising numbers, so that a cell's
 * value is also its index, and play fingers as pointer events with a frame between the moves. Two
 * counters tell how often cells were built and filled. The stage is shared by the tests, which is
 * why each is followed by emptying it.
 */
import { Graphics } from 'pixi.js';
import { afterEach, beforeAll, beforeEach, describe, expect, it, vi } from 'vitest';
import { Box } from '../../display/Node';
import { stage } from '../../display/Stage';
import { colorsAt, colorTexture, openStage, point, tap } from '../../display/testStage';
import { EngineEvent } from '../../events/EngineEvent';
import { Handler } from '../../events/Handler';
import { textures } from '../../load/textures';
import { pass } from '../../testing/pass';
import { clock } from '../../time/Clock';
import { timer } from '../../time/Timer';
import { List } from './List';
import { Panel } from './Panel';

/**
 * Counted by `Cell` and set back before each test, so a test can prove that cells are used again.
 */
let made = 0;
let filled = 0;

class Cell extends Box {
  value: unknown;
  selected = false;
  constructor() {
    super();
    made++;
    this.setSize(100, 50);
    this.addChild(new Graphics().rect(0, 0, 100, 50).fill(0x8888ff));
  }
  override set dataSource(value: unknown) {
    filled++;
    this.value = value;
  }
}

const numbers = (count: number) => Array.from({ length: count }, (_, i) => i);

function listOf(count: number, values: Partial<List> = {}): List<number> {
  const list = new List<number>();
  list.setSize(100, 300);
  list.itemRender = Cell;
  // The values overwrite the size set above, and they are in place before the array arrives.
  Object.assign(list, values);
  list.array = numbers(count);
  return stage.addChild(list);
}

/**
 * One frame counts as 16, so 60 frames are 960.
 */
const frames = (count: number) => pass(count * 16);

/** A finger that goes from one point to another in some frames and stays down. */
function press(x: number, y: number, toX: number, toY: number, steps = 8): void {
  point('pointerdown', x, y, 'touch');
  for (let i = 1; i <= steps; i++) {
    point('pointermove', x + ((toX - x) * i) / steps, y + ((toY - y) * i) / steps, 'touch');
    frames(1);
  }
}

function swipe(x: number, y: number, toX: number, toY: number, steps = 8): void {
  press(x, y, toX, toY, steps);
  point('pointerup', toX, toY, 'touch');
}

const shown = (list: List) => list.cells.map((cell) => (cell as Cell).value);

beforeAll(() => openStage());
beforeEach(() => {
  clock.manual();
  made = filled = 0;
  frames(1);
});
// Destroying the children must also end their timers; a timer left behind fails the test that
// caused it.
afterEach(() => {
  frames(2);
  for (const child of stage.removeChildren()) child.destroy();
  expect(timer.size).toBe(0);
});

describe('a list of ten thousand values', () => {
  it('has cells only for what can be seen and one row more, wherever it is scrolled', () => {
    const list = listOf(10_000, { repeatX: 1 });
    expect(shown(list)).toEqual([0, 1, 2, 3, 4, 5, 6]);
    // 49, 50 and 51 lie around the edge of a row; 1,000,000 is beyond the end, which is at 10,000
    // * 50 - 300 = 499,700.
    for (const at of [10, 49, 50, 51, 400, 250_000, 1_000_000, 0, 120]) {
      list.scrollValue = at;
      const first = Math.floor(Math.min(at, list.maxScroll) / 50);
      const last = Math.ceil((list.scrollValue + 300) / 50) - 1;
      // The order of the cells and the spare row are left open; the rows from `first` to `last`
      // must be there.
      expect(shown(list)).toEqual(expect.arrayContaining(numbers(last + 1).slice(first)));
      // 300 / 50 = 6 rows in sight, and one more.
      expect(list.cells.length).toBe(7);
      expect(list.cells.map((cell) => cell.y)).toEqual(shown(list).map((value) => Number(value) * 50));
    }
    expect(made).toBe(7);
  });

  it('fills only the cells that newly come into sight', () => {
    const list = listOf(10_000);
    filled = 0;
    for (let at = 0; at <= 500; at += 5) list.scrollValue = at;
    // Rows 0 to 6 were filled before; at 500 the cells hold 7 to 16 as the newest ten.
    expect(filled).toBe(10);
    expect(made).toBe(7);
  });
});

it('puts as many cells into a row as fit, or as it is told, and follows a new size', () => {
  // Three cells and two gaps take 320 of the 330.
  const list = listOf(100, { width: 330, spaceX: 10, spaceY: 10 });
  expect(list.cells.slice(0, 4).map(({ x, y }) => [x, y])).toEqual([
    [0, 0],
    [110, 0],
    [220, 0],
    [0, 60],
  ]);
  // A row takes 60 with its gap: 5 in sight and one more, times 3.
  expect(list.cells.length).toBe(18);
  list.repeatX = 2;
  expect(list.cells[2].y).toBe(60);
  expect(list.getCell(2).value).toBe(2);
  list.repeatX = 0;
  list.scrollValue = 600;
  list.setSize(660, 120);
  // Now 6 cells fit into a row, and 120 / 60 + 1 = 3 rows hold them: 18 again.
  expect(list.cells.length).toBe(18);
  expect(list.getCell(list.startIndex).value).toBe(list.startIndex);

  const sideways = listOf(100, { direction: 'horizontal', width: 250, height: 110, spaceY: 10 });
  expect(sideways.cells.slice(0, 3).map(({ x, y }) => [x, y])).toEqual([
    [0, 0],
    [0, 60],
    [100, 0],
  ]);
  // 2 cells fit into the height of 110; 250 / 100 rounds up to 3 columns, with one more 4, so 8
  // cells.
  expect(sideways.cells.length).toBe(8);
});

it('shows a new array at the same place, and less of it when it is short', () => {
  const list = listOf(100);
  list.scrollTo(50);
  // Negative values tell a cell that was filled anew from one that kept its old value.
  list.array = numbers(100).map((i) => -i);
  expect(list.startIndex).toBe(50);
  expect(list.getCell(50).value).toBe(-50);
  list.array = numbers(3);
  // Three rows are 150 high and fit into 300, so nothing is left to scroll.
  expect(list.scrollValue).toBe(0);
  expect(shown(list)).toEqual([0, 1, 2]);
  list.array = null;
  expect(list.cells.length).toBe(0);
  expect(made).toBe(7);
});

describe('a tap on a cell', () => {
  it('selects it once and tells its index', () => {
    const list = listOf(100);
    const selected = vi.fn();
    const pointed = vi.fn();
    list.selectHandler = Handler.create(null, selected);
    list.mouseHandler = Handler.create(null, (event, index) => pointed(event.type, index));
    frames(1);
    // 120 / 50 = 2.4, which is the cell with index 2.
    tap(50, 120);
    tap(50, 120, 'touch');
    // The second tap hits the selected cell and must not run the handler again.
    expect(selected.mock.calls).toEqual([[2]]);
    expect(pointed.mock.calls.slice(0, 3)).toEqual([
      ['mousedown', 2],
      ['mouseup', 2],
      ['click', 2],
    ]);
    expect(list.cells.map((cell) => cell.selected)).toEqual([false, false, true, false, false, false, false]);
    list.scrollTo(40);
    // Cell 2 is out of sight by now, and the cell object that showed it must not carry the mark to
    // another value.
    expect(list.cells.some((cell) => cell.selected)).toBe(false);
    list.selectedIndex = -1;
    expect(selected).toHaveBeenLastCalledWith(-1);
    list.selectEnable = false;
    tap(50, 120);
    expect(list.selectedIndex).toBe(-1);
  });

  it('is no tap when the finger scrolled, even when it came back, and none when it only stopped the list', () => {
    const list = listOf(1000);
    const tapped = vi.fn();
    const pageTapped = vi.fn();
    list.mouseHandler = Handler.create(null, (event, index) => event.type === 'click' && tapped(index));
    stage.listen(EngineEvent.CLICK, pageTapped, pageTapped);
    frames(1);
    swipe(50, 250, 50, 50);
    const thrown = list.scrollValue;
    expect(thrown).toBeGreaterThan(150);
    frames(3);
    // The list runs on after the finger has left; the tap that follows stops it and must not count
    // as a click.
    expect(list.scrollValue).toBeGreaterThan(thrown);
    tap(50, 120, 'touch');
    const stopped = list.scrollValue;
    frames(20);
    expect(list.scrollValue).toBe(stopped);

    // The finger ends where it began, so the distance alone would make this look like a tap.
    press(50, 250, 50, 50);
    for (const y of [100, 200, 250]) {
      point('pointermove', 50, y, 'touch');
      frames(1);
    }
    point('pointerup', 50, 250, 'touch');
    frames(80);
    // A flick within a single frame, and one that ends outside the list.
    point('pointerdown', 50, 250, 'touch');
    point('pointerup', 50, 150, 'touch');
    frames(80);
    swipe(50, 250, 300, 50);
    frames(200);
    expect(tapped).not.toHaveBeenCalled();
    expect(pageTapped).not.toHaveBeenCalled();

    // A plain tap still arrives, which shows that the silence above was not due to dead handlers.
    tap(50, 10, 'touch');
    expect(tapped).toHaveBeenCalledOnce();
    expect(pageTapped).toHaveBeenCalledOnce();
    // The stage outlives the test, and so would the listener.
    stage.unlistenAll(pageTapped);
  });
});

it('a finger draws it beyond its end, from where it springs back', () => {
  const list = listOf(100);
  frames(1);
  press(50, 50, 50, 250);
  // The finger went 200 down, but past the end the list follows by less than half of that.
  expect(list.scrollValue).toBeLessThan(-30);
  expect(list.scrollValue).toBeGreaterThan(-100);
  point('pointerup', 50, 250, 'touch');
  frames(60);
  expect(list.scrollValue).toBe(0);
  list.elasticDistance = 0;
  press(50, 50, 50, 250);
  expect(list.scrollValue).toBe(0);
  point('pointerup', 50, 250, 'touch');
});

it('moves as far as the finger on a screen of another scale', () => {
  stage.resolution = 2;
  const root = stage.addChild(new Box());
  root.scaleBoth(2);
  const list = root.addChild(listOf(100));
  frames(1);
  press(50, 500, 50, 100, 20);
  // At scale 2 the finger's 400 are 200 for the list, of which 19 of the 20 steps of 10 are
  // expected.
  expect(list.scrollValue).toBeCloseTo(190, 0);
  point('pointerup', 50, 100, 'touch');
  // Later tests use the same stage.
  stage.resolution = 1;
});

it('stops following the finger when it is told to', () => {
  const list = listOf(100);
  frames(1);
  press(50, 250, 50, 150);
  // The finger is still down here; its later moves must have no effect.
  list.stopScroll();
  const { scrollValue } = list;
  point('pointermove', 50, 50, 'touch');
  frames(5);
  point('pointerup', 50, 50, 'touch');
  frames(5);
  expect(list.scrollValue).toBe(scrollValue);
});

it('in a panel of the other direction each takes its own way; of the same, the inner one goes first', () => {
  const panel = stage.addChild(new Panel());
  panel.setSize(300, 300);
  const rows = numbers(10).map((i) => {
    const row = listOf(20, { direction: 'horizontal', width: 300, height: 50, y: i * 60 });
    return panel.addChild(row);
  });
  frames(1);
  // The last row ends at 9 * 60 + 50 = 590, less the height of 300.
  expect(panel.maxScroll).toBe(290);
  swipe(200, 20, 50, 25);
  expect([rows[0].scrollValue > 100, panel.scrollValue]).toEqual([true, 0]);
  frames(100);
  // Height 250 lies in row 4, which spans 240 to 290; the finger goes far more down the page than
  // across.
  swipe(50, 250, 55, 150);
  expect([rows[4].scrollValue, panel.scrollValue > 60]).toEqual([0, true]);
  frames(100);

  const inner = listOf(10, { width: 300, height: 200, y: 600, repeatX: 1 });
  panel.addChild(inner);
  frames(1);
  // The panel now ends at 800 - 300 = 500, which puts the inner list at 100 to 300 on the stage.
  panel.scrollTo(500);
  frames(1);
  swipe(50, 250, 50, 130);
  expect([inner.scrollValue > 80, panel.scrollValue]).toEqual([true, 500]);
  frames(200);
  inner.scrollValue = 1000;
  const before = panel.scrollValue;
  panel.scrollTo(400);
  swipe(50, 290, 50, 200);
  // With the inner list at its end the swipe of 90 goes to the panel, from 400 to above 450.
  expect(panel.scrollValue).toBeGreaterThan(before - 50);
});

it('the wheel scrolls the inner list, and the panel when the list is at its end', () => {
  const panel = stage.addChild(new Panel());
  panel.setSize(100, 300);
  const list = panel.addChild(listOf(10, { height: 200 }));
  const tail = panel.addChild(new Box());
  tail.y = 200;
  tail.setSize(100, 500);
  frames(1);
  const wheel = (deltaY: number) => {
    const { left, top } = stage.canvas.getBoundingClientRect();
    // The wheel turns at 50, 100 of the stage, which is over the list at first.
    stage.canvas.dispatchEvent(new WheelEvent('wheel', { deltaY, clientX: left + 50, clientY: top + 100 }));
  };
  wheel(100);
  wheel(100);
  frames(20);
  expect([list.scrollValue, panel.scrollValue]).toEqual([200, 0]);
  // The list stops at 500 - 200 = 300, and the rest of this turn does not pass to the panel; the
  // next turn does.
  wheel(1000);
  frames(20);
  wheel(100);
  frames(20);
  expect([list.scrollValue, panel.scrollValue]).toEqual([300, 100]);

  list.direction = 'horizontal';
  list.height = 50;
  // The panel stands at 100, so the list, now 50 high, is above the pointer and the panel takes
  // the wheel.
  wheel(50);
  frames(20);
  expect([list.scrollValue, panel.scrollValue]).toEqual([0, 150]);
  // From 80 to 130 the list is under the pointer again, and a vertical wheel moves it sideways.
  stage.addChild(list).y = 80;
  wheel(50);
  frames(20);
  expect([list.scrollValue, panel.scrollValue]).toEqual([50, 150]);
});

it('goes to a row in a given time', () => {
  const list = listOf(100, { width: 200 });
  list.tweenTo(40, 200);
  frames(6);
  expect(list.scrollValue).toBeGreaterThan(300);
  expect(list.scrollValue).toBeLessThan(1000);
  frames(10);
  // Two cells a row put index 40 into row 20, at 20 * 50 = 1000; 16 frames are 256, past the given
  // 200.
  expect(list.scrollValue).toBe(1000);
  expect(list.startIndex).toBe(40);
});

it('is clipped to its size wherever it stands, also in a page with drawing of its own', () => {
  const page = stage.addChild(new Box());
  for (const isRenderGroup of [false, true]) {
    page.position.set(150, 200);
    page.isRenderGroup = isRenderGroup;
    const list = page.addChild(listOf(10, { x: 50, y: 100, height: 120 }));
    list.scrollValue = 30;
    const background = '1b1030';
    // The list covers 200 to 300 across and 300 to 420 down; the points lie 2 inside and 2 outside
    // its upper and lower edges, and 2 beyond its sides.
    const seen = colorsAt([250, 298], [250, 302], [250, 418], [250, 422], [198, 310], [302, 310]);
    expect(seen).toEqual([background, '8888ff', '8888ff', background, background, background]);
    list.destroy();
  }
});

it('shows a scroll bar while it moves, which tells how much there is and fades afterwards', () => {
  const thumb = colorTexture([['#00ff00']], 8);
  // Any picture asked for is the green texture at once, with nothing loaded.
  vi.spyOn(textures, 'want').mockImplementation((_path, caller, show) => {
    show.call(caller, thumb);
    return true;
  });
  const list = listOf(24, { scrollBar: 'bar.png' });
  const bar = () => colorsAt([95, 10], [95, 140], [95, 290]).map((color) => color === '00ff00');
  expect(bar()).toEqual([false, false, false]);
  // 24 rows are 1200 high and scroll by up to 900, so 450 is the middle.
  list.scrollValue = 450;
  expect(bar()).toEqual([false, true, false]);
  list.scrollValue = 900;
  expect(bar()).toEqual([false, false, true]);
  frames(60);
  expect(bar()).toEqual([false, false, false]);
  list.hideScrollBar = false;
  expect(bar()).toEqual([false, false, true]);
  // A single row fits, so there is no bar even though hiding is off.
  list.array = [1];
  expect(bar()).toEqual([false, false, false]);
});
