/*
 * Checks which cards the carousel shows, how it steps and how it tells a tap from a swipe. `open`
 * fills a panel with one card per letter, and `seen` writes the row as text, so that "e (a) b"
 * means a stands active between its neighbours. The clock is manual: a step takes 150, and
 * `pass(200)` lets it arrive. Most input is fired straight at the nodes; the last test sends
 * pointer events through the stage instead.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { Box, clock, EngineEvent, stage } from '../../engine';
import { openStage, point } from '../../engine/display/testStage';
import { pass } from '../../engine/testing/pass';
import { CarouselPanel } from './CarouselPanel';

const { TYPE_HORIZONTAL, TYPE_ADD, TYPE_DEC } = CarouselPanel;
const WIDTH = 100;
let used: string[] = [];

/**
 * Remembers what the panel gives it. Its size must be set in the constructor, because the panel
 * measures a new card to lay out its slots.
 */
class Card extends Box {
  isActive = false;
  shown: string | null = null;
  override set dataSource(value: string | null) {
    this.shown = value;
  }
  constructor() {
    super();
    this.setSize(WIDTH, 80);
    this.mouseEnabled = true;
  }
  /**
   * The panel calls this for a tap on the card in the middle, so `used` lists the cards that were
   * used.
   */
  onClick(): void {
    used.push(`${this.shown}`);
  }
}

/**
 * Sorted by place, since the order of children follows `zIndex` and the time of adding.
 */
const cards = (panel: CarouselPanel<string>) => [...(panel.children as Card[])].sort((a, b) => a.x - b.x);
/** What stands on the panel from left to right; those that are chosen in brackets. */
const seen = (panel: CarouselPanel<string>) =>
  cards(panel)
    .map(({ shown, isActive }) => (isActive ? `(${shown})` : `${shown}`))
    .join(' ');

function open(data: string, loop = false): CarouselPanel<string> {
  const panel = stage.addChild(new CarouselPanel<string>(TYPE_HORIZONTAL, Card, 1.2, 0.9, 10, loop));
  panel.array = data.split('');
  return panel as CarouselPanel<string>;
}

beforeEach(async () => {
  await openStage();
  clock.manual();
  used = [];
});
afterEach(() => stage.removeChildren());

test('without a loop it ends at the first and the last item', () => {
  const panel = open('abc');
  // Nothing stands before a, so its slot stays empty. The width is three cards of 100 and two gaps
  // of 10.
  expect([seen(panel), panel.width]).toEqual(['(a) b', 320]);
  panel.scroll(TYPE_DEC);
  pass(200);
  expect(seen(panel)).toBe('(a) b');
  // Two of the four steps lead to c; the other two would pass the end and are refused.
  for (const _ of 'abcd') {
    panel.scroll(TYPE_ADD);
    pass(200);
  }
  expect([seen(panel), panel.selectIndex]).toEqual(['b (c)', 2]);
});

test('in a loop the last item stands before the first', () => {
  const panel = open('abcde', true);
  expect(seen(panel)).toBe('e (a) b');
  panel.scroll(TYPE_DEC);
  pass(200);
  expect([seen(panel), panel.selectIndex]).toEqual(['d (e) a', 4]);
  // A single item is its own neighbour on both sides, and all three cards count as chosen.
  expect(seen(open('x', true))).toBe('(x) (x) (x)');
});

test('a step is told of once, and no other begins before it has ended', () => {
  const panel = open('abcde');
  const heard: string[] = [];
  panel.listen(EngineEvent.CHANGE, null, () => void heard.push('change'));
  panel.scroll(TYPE_ADD, () => void heard.push('there'));
  // Refused, as the first step is still under way; otherwise the index would end at 2.
  panel.scroll(TYPE_ADD);
  pass(200);
  expect([heard, panel.selectIndex]).toEqual([['there', 'change'], 1]);
});

test('new data in the middle of a step stand still', () => {
  const panel = open('abcde');
  panel.scroll(TYPE_ADD);
  // The step is not half done, but the index is already 1, which is why y becomes the middle one.
  // The cards are used again for the new data, so a tween left running would drag them from their
  // places.
  pass(60);
  panel.array = ['x', 'y', 'z'];
  const places = cards(panel).map(({ x }) => x);
  pass(200);
  expect([seen(panel), cards(panel).map(({ x }) => x)]).toEqual(['x (y) z', places]);
});

test('a tap uses the middle or brings a neighbour; a swipe is no tap', () => {
  const panel = open('abc');
  const [middle, right] = cards(panel);
  const touch = (from: number, to: number, card: Card) => {
    panel.fire(EngineEvent.MOUSE_DOWN, { stageX: from });
    panel.fire(EngineEvent.MOUSE_UP, { stageX: to });
    card.fire(EngineEvent.CLICK, {});
    pass(200);
  };
  // 4 pixels are within the 5 that a tap may move.
  touch(50, 54, middle);
  expect([used, panel.selectIndex]).toEqual([['a'], 0]);
  touch(50, 50, right);
  expect([used, panel.selectIndex]).toEqual([['a'], 1]);
  // The release itself steps back to a, and the click that follows it must neither use a card nor
  // scroll.
  touch(50, 90, right);
  expect([used, panel.selectIndex]).toEqual([['a'], 0]);
});

test('a swipe over a button of a card does not press it', () => {
  const [card] = cards(open('ab'));
  const pressed = vi.fn();
  const button = card.addChild(new Box());
  button.setSize(WIDTH, 80);
  button.listen(EngineEvent.CLICK, null, pressed);
  stage.frame();
  // Goes through real hit testing, from the centre of the button. A swipe to the right finds no
  // item before the first, so the card stays for the next touch.
  const touch = (way: number) => {
    const { x, y } = button.localToGlobal({ x: WIDTH / 2, y: 40 });
    point('pointerdown', x, y);
    point('pointerup', x + way, y);
  };
  // 40 must exceed `NO_TAP` times the resolution of the stage, which is 24 at a resolution of 1.
  touch(40);
  expect(pressed).not.toHaveBeenCalled();
  touch(0);
  expect(pressed).toHaveBeenCalledOnce();
});
