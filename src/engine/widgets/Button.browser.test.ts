/*
 * Puts buttons, check boxes, tabs, radio groups, progress bars and sliders on a real stage and
 * judges them by the colour of single pixels. Small one-coloured textures stand for the skins, so
 * a colour tells which look is shown: red is up, green pressed, blue the last one. Pointer events
 * are played at stage coordinates, and `show` puts each control at 100, 100 unless told otherwise.
 * The clock is held by hand, so whatever depends on it moves only when a test steps it.
 */
import type { Texture } from 'pixi.js';
import { beforeAll, beforeEach, describe, expect, it, vi } from 'vitest';
import { stage } from '../display/Stage';
import { colorAt, colorTexture, openStage, point, tap } from '../display/testStage';
import { EngineEvent } from '../events/EngineEvent';
import { Handler } from '../events/Handler';
import { textures } from '../load/textures';
import { clock } from '../time/Clock';
import { Button } from './Button';
import { CheckBox } from './CheckBox';
import { ProgressBar } from './ProgressBar';
import { RadioGroup } from './RadioGroup';
import { Slider } from './Slider';
import { Panel } from './scroll/Panel';
import { Tab } from './Tab';

/**
 * Six hex digits without a leading sign, the form in which `colorAt` answers.
 */
const [red, green, blue] = ['ff0000', '00ff00', '0000ff'];
let pictures: Record<string, Texture>;

beforeAll(async () => {
  await openStage();
  pictures = {
    'three.png': colorTexture([['#ff0000'], ['#00ff00'], ['#0000ff']], 40),
    'one.png': colorTexture([['#ff0000']], 40),
    'bar.png': colorTexture([['#ff0000', '#ff0000', '#ff0000']], 10),
    'bar$bar.png': colorTexture([['#00ff00', '#00ff00', '#00ff00']], 10),
    'bar$knob.png': colorTexture([['#0000ff']], 20),
  };
});
beforeEach(() => {
  // Freezes the time at its present value; from here on only `clock.step` moves it.
  clock.manual();
  // Hands over a known picture at once, inside the call, so a control has its skin as soon as the
  // property is set. An unknown path shows nothing and gives false.
  vi.spyOn(textures, 'want').mockImplementation((path, caller, show) => {
    if (pictures[path]) show.call(caller, pictures[path]);
    return path in pictures;
  });
});

function show<T extends Button | Tab | RadioGroup | ProgressBar | Slider>(
  control: T,
  values: Partial<T> = {},
): T {
  // `values` come last and go through the setters in the order they are written, so they can also
  // replace the position.
  Object.assign(control, { x: 100, y: 100 }, values);
  stage.addChild(control);
  stage.frame();
  return control;
}

/** Beside the text. */
const color = (x = 102, y = 102) => colorAt(x, y);

function taps(button: Button) {
  const tapped = vi.fn();
  // The mock serves as its own caller, since `listen` wants one.
  button.listen(EngineEvent.CLICK, tapped, tapped);
  return tapped;
}

describe('a button', () => {
  it('shows one look of its skin at a time: up, pressed, disabled', () => {
    const button = show(new Button('three.png'), { stateNum: 3 });
    expect([button.width, button.height, color()]).toEqual([40, 40, red]);
    const tapped = taps(button);
    point('pointerdown', 120, 120, 'touch');
    expect(color()).toBe(green);
    point('pointerup', 120, 120, 'touch');
    expect([color(), tapped.mock.calls.length]).toEqual([red, 1]);

    // The third look is painted for this state, so the button shows it instead of being made gray.
    button.disabled = true;
    expect(color()).toBe(blue);
    tap(120, 120);
    tap(120, 120, 'touch');
    expect([color(), tapped.mock.calls.length]).toEqual([blue, 1]);
    button.disabled = false;
    expect(color()).toBe(red);
  });

  it('comes up again when the finger leaves it, and is not tapped then', () => {
    for (const type of ['mouse', 'touch']) {
      const button = show(new Button('three.png'), { stateNum: 3 });
      const tapped = taps(button);
      point('pointerdown', 120, 120, type);
      point('pointermove', 300, 300, type);
      point('pointerup', 300, 300, type);
      expect([color(), tapped.mock.calls.length]).toEqual([red, 0]);
      // Otherwise the button of the mouse round would stay on the stage under that of the touch
      // round.
      button.destroy();
    }
  });

  it('with a single look is gray while disabled', () => {
    const button = show(new Button('one.png'), { disabled: true });
    // Splits the six digits into red, green and blue; equal parts mean gray.
    const [r, g, b] = color().match(/../g)!;
    expect(r).toBe(g);
    expect(g).toBe(b);
    button.disabled = false;
    expect(color()).toBe(red);
    // Gray set from outside must outlive a tap: `updateLook` writes `gray` only when its own
    // reason for it changes, and a press does not change that.
    button.gray = true;
    tap(120, 120);
    expect(button.gray).toBe(true);
  });

  it('colours its label by what it shows', () => {
    const button = show(new Button('three.png', '送 出'), {
      stateNum: 3,
      labelColors: '#111111,#222222,#333333',
    });
    // The colours are picked by the index of the look: up takes the first, disabled the third.
    expect(button.labelControl.color).toBe('#111111');
    button.disabled = true;
    expect(button.labelControl.color).toBe('#333333');
    button.setSize(200, 80);
    expect([button.labelControl.width, button.labelControl.height]).toEqual([200, 80]);
    expect(button.label).toBe('送 出');
  });

  it('in a panel comes up when the finger begins to scroll', () => {
    const panel = stage.addChild(new Panel());
    panel.setSize(200, 200);
    const button = panel.addChild(new Button('three.png'));
    button.stateNum = 3;
    // Reaches down to 540 in a panel 200 high, so that there is something to scroll.
    panel.addChild(new Button('one.png')).y = 500;
    stage.frame();
    const tapped = taps(button);
    point('pointerdown', 20, 35, 'touch');
    expect(color(5, 5)).toBe(green);
    // The finger moves 15 px but stays over the button, so leaving it cannot be what brings it up.
    point('pointermove', 20, 20, 'touch');
    clock.step(16);
    expect(color(5, 5)).toBe(red);
    point('pointerup', 20, 20, 'touch');
    expect(tapped).not.toHaveBeenCalled();
  });
});

it('a check box turns over before its listeners hear of the tap', () => {
  const box = show(new CheckBox('three.png'), { stateNum: 3 });
  const seen: boolean[] = [];
  // The listener notes the state it finds: true after the first tap and false after the second, so
  // the turn comes before the call.
  box.listen(EngineEvent.CLICK, seen, () => seen.push(box.selected));
  tap(120, 120);
  expect(color()).toBe(blue);
  tap(120, 120, 'touch');
  expect(color()).toBe(red);
  expect(seen).toEqual([true, false]);
});

describe('a tab', () => {
  const tabOf = (values: Partial<Tab> = {}) => {
    const tab = new Tab();
    const handler = vi.fn();
    show(tab, { skin: 'three.png', stateNum: 3, labels: ['全部', '新到', '常用'], space: 10, ...values });
    // Set only after the first drawing, so nothing that happens while the tab is built is counted.
    tab.selectHandler = Handler.create(null, handler);
    return { tab, handler };
  };

  it('selects one item at a time and tells only of changes', () => {
    const { tab, handler } = tabOf();
    expect(tab.selectedIndex).toBe(-1);
    tab.selectedIndex = 0;
    tab.selectedIndex = 0;
    // The items are 40 wide with 10 between them, so the second begins at 150 and 152 lies just
    // inside it.
    expect([color(), color(152)]).toEqual([blue, red]);
    tap(170, 120);
    tap(170, 120, 'touch');
    expect([color(), color(152)]).toEqual([red, blue]);
    tab.selectedIndex = -1;
    expect(color(152)).toBe(red);
    // Six selections, but three calls: choosing again what is already chosen says nothing, while
    // clearing with -1 does.
    expect(handler.mock.calls).toEqual([[0], [1], [-1]]);
  });

  it('has its items as children and fields; a disabled one cannot be chosen', () => {
    // Two gaps of 10 leave 300 of the 320 px, so each of the three items is 100 wide.
    const { tab, handler } = tabOf({ width: 320, height: 60 });
    expect(tab.item1).toBe(tab.getChildByName('item1'));
    expect(tab.items.map(({ x, width, height, label }) => [x, width, height, label])).toEqual([
      [0, 100, 60, '全部'],
      [110, 100, 60, '新到'],
      [220, 100, 60, '常用'],
    ]);
    tab.item1.disabled = true;
    // At 140 within the tab, on the disabled second item, which covers 110 to 210.
    tap(240, 120);
    // At 105 within the tab, in the gap between the first item and the second.
    tap(205, 120);
    expect(handler).not.toHaveBeenCalled();
    tab.labels = ['甲', '乙'];
    expect([tab.numChildren, tab.item2, tab.item0.label]).toEqual([2, undefined, '甲']);
  });

  it('takes items that were placed by hand', () => {
    // The index is set while the tab has no items yet, and must hold for those that come later.
    const tab = show(new Tab(), { selectedIndex: 1 });
    for (const i of [0, 1]) {
      const item = new Button('three.png');
      item.stateNum = 3;
      item.name = `item${i}`;
      item.x = i * 77;
      tab.addChild(item);
    }
    expect([color(), color(180)]).toEqual([red, blue]);
    tap(120, 120);
    // The second item is still at 77: choosing does not lay out anew what was placed by hand.
    expect([tab.selectedIndex, tab.item1.x]).toEqual([0, 77]);
  });
});

it('a radio group keeps exactly one mark', () => {
  const group = show(new RadioGroup(), {
    skin: 'three.png',
    stateNum: 3,
    labels: '男,女' as never,
    direction: 'vertical',
  });
  // The second item stands below the first and begins at 140. The second tap must not take its
  // mark away again.
  tap(120, 160);
  tap(120, 160);
  expect(group.selectedIndex).toBe(1);
  expect([color(), color(102, 142)]).toEqual([red, blue]);
});

it('a progress bar fills from the left and keeps its round ends', () => {
  const bar = show(new ProgressBar('bar.png'), { width: 220, sizeGrid: '0,10,0,10' });
  expect(color(102, 105)).toBe(red);
  bar.value = 0.5;
  // The bar covers 100 to 320, so half of it ends at 210: 208 is filled and 222 is not.
  expect([color(102, 105), color(208, 105), color(222, 105)]).toEqual([green, green, red]);
  bar.value = 0.001;
  // A thousandth of 220 px would be invisible. The filling keeps the width of its two ends, 10 px
  // each, and so reaches 120.
  expect([color(102, 105), color(118, 105), color(124, 105)]).toEqual([green, green, red]);
  // Values outside 0 to 1 are brought back to the nearest end, and what is not a number counts as
  // 0.
  bar.value = 7;
  expect([bar.value, color(318, 105)]).toEqual([1, green]);
  bar.value = Number.NaN;
  expect(bar.value).toBe(0);
});

it('a slider follows the finger, by its steps and between its ends', () => {
  const slider = show(new Slider('bar.png'), { width: 220, max: 10, step: 1 });
  const changed = vi.fn();
  slider.listen(EngineEvent.CHANGE, changed, changed);
  const moveTo = (x: number) => {
    // Each move is followed by 16 ms and a drawn frame, because the held clock would otherwise
    // stand still.
    point('pointermove', x, 110);
    clock.step(16);
    stage.frame();
  };
  point('pointerdown', 211, 110);
  // Pressing the bar is enough to set the value and bring the knob under the finger; no move is
  // needed.
  expect([slider.value, color(211, 110)]).toEqual([5, blue]);
  moveTo(252);
  expect(slider.value).toBe(7);
  moveTo(700);
  expect(slider.value).toBe(10);
  point('pointerup', 700, 110);
  // After the release the pointer moves on without the slider, so 10 stays and no fourth change is
  // told.
  moveTo(110);
  expect(slider.value).toBe(10);
  expect(changed.mock.calls).toEqual([[5], [7], [10]]);
});
