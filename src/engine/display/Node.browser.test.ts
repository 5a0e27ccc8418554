/*
 * Checks what nodes have in common, on a real stage: size and layout, the way of pointer events,
 * destruction, filling by data, and the gray look. The helpers put nodes on the stage or into a
 * parent, and taps are sent at stage positions. Listeners write names into a shared list, whose
 * order shows who was reached and when. Since all cases share one stage, its children and
 * listeners are cleared after each.
 */
import { Graphics } from 'pixi.js';
import { afterEach, beforeAll, describe, expect, it } from 'vitest';
import { EngineEvent } from '../events/EngineEvent';
import type { PointerInput } from '../events/PointerInput';
import { tween } from '../time/Tween';
import { Image } from './Image';
import { Box } from './Node';
import { stage } from './Stage';
import { colorAt, colorTexture, openStage, point, tap } from './testStage';

beforeAll(() => openStage());
afterEach(() => {
  for (const child of stage.removeChildren()) child.destroy();
  // The stage itself is not destroyed, so its own listeners would reach into the next case.
  stage.unlistenAll();
});

function box(values: Partial<Box> = {}, parent: Box = stage): Box {
  // The node is added before its values are set, so distances among them find a parent to measure.
  return Object.assign(parent.addChild(new Box()), values);
}
function picture(values: Partial<Image> = {}, parent: Box = stage, color = '#ff0000'): Image {
  const image = parent.addChild(new Image());
  image.texture = colorTexture([[color]]);
  return Object.assign(image, values);
}

describe('size and place', () => {
  it('has the size of its content until it gets its own, which scales nothing', () => {
    const parent = box();
    picture({ x: 30, width: 50, scaleX: 2 }, parent);
    picture({ x: 500, visible: false }, parent);
    picture({ x: 100, anchorX: 0.5 }, parent);
    // The first picture reaches 30 + 50 * 2 = 130. The hidden one at 500 does not count, and the
    // anchored one ends at 105.
    expect([parent.width, parent.height]).toEqual([130, 10]);
    parent.width = 40;
    expect([parent.width, parent.scaleX, parent.getSize().width]).toEqual([40, 1, 40]);
  });

  it('keeps its anchor in place while its size changes', () => {
    const parent = box({ anchorX: 0.5, anchorY: 1 });
    picture({ width: 60 }, parent);
    // The pivot is the anchor times the size: half of 60, and all of the height of 10.
    expect([parent.pivotX, parent.pivotY]).toEqual([30, 10]);
    parent.setSize(200, 100);
    expect([parent.pivotX, parent.pivotY]).toEqual([100, 100]);
  });

  it('keeps its distances when its parent or itself changes size', () => {
    const parent = box({ width: 400, height: 300 });
    const child = picture({ width: 100, height: 20, right: 10, centerY: 5 }, parent);
    // x is 400 - 100 - 10 = 290, and y is half of the free 280 plus 5.
    expect([child.x, child.y]).toEqual([290, 145]);
    parent.setSize(600, 100);
    expect([child.x, child.y]).toEqual([490, 45]);
    child.width = 200;
    child.anchorX = 0.5;
    // The left edge moves to 600 - 200 - 10 = 390, but the pivot of 100 brings x back to the old
    // 490.
    expect([child.x, child.y]).toEqual([490, 45]);

    const filling = box({ left: 10, right: 20, top: 0, bottom: 40 }, parent);
    expect([filling.x, filling.y, filling.width, filling.height]).toEqual([10, 0, 570, 60]);
    const moved = picture({ centerX: 0 }, box({ width: 50 }));
    // Changing parents places the node anew: (600 - 10) / 2 = 295.
    parent.addChild(moved);
    expect(moved.x).toBe(295);
    // Without the distance, x belongs to the caller again, and a new parent width leaves it alone.
    moved.centerX = Number.NaN;
    moved.x = 3;
    parent.width = 800;
    expect(moved.x).toBe(3);
  });

  it('converts points between itself and the stage, in stage pixels', () => {
    stage.resolution = 1.5;
    const root = box({ scaleX: 1.5, scaleY: 1.5 });
    const child = box({ x: 100, y: 10 }, root);
    // (100 + 2) * 1.5 = 153 and (10 + 4) * 1.5 = 21: the scale of the root counts, the resolution
    // of the stage does not.
    expect(child.localToGlobal({ x: 2, y: 4 })).toMatchObject({ x: 153, y: 21 });
    expect(child.globalToLocal({ x: 153, y: 21 }).x).toBeCloseTo(2);
    stage.resolution = 1;
  });
});

describe('taps', () => {
  const heard: string[] = [];
  const hear = (name: string) => heard.push(name);
  const listenAll = (node: Box | Image, name: string) => {
    for (const event of ['click', 'mousedown', 'mouseup'])
      node.listen(event, heard, hear, [`${name} ${event}`]);
  };
  afterEach(() => {
    heard.length = 0;
  });

  it.each(['mouse', 'touch'])('come from a %s, with their place in stage pixels', (pointer) => {
    stage.resolution = 2;
    // Doubled by its parent, the button covers 20 to 220 across and 20 to 120 down, so the tap at
    // 300 misses it.
    const button = picture({ x: 10, y: 10, width: 100, height: 50 }, box({ scaleX: 2, scaleY: 2 }));
    const places: number[][] = [];
    // A plain function, because `this` has to be the list given as the listener's context.
    button.listen(EngineEvent.CLICK, places, function ({ stageX, stageY }: PointerInput) {
      this.push([Math.round(stageX), Math.round(stageY)]);
    });
    listenAll(button, 'button');
    tap(60, 40, pointer);
    tap(300, 40, pointer);
    expect(places).toEqual([[60, 40]]);
    expect(heard).toEqual(['button mousedown', 'button mouseup', 'button click']);
    stage.resolution = 1;
  });

  it('pass through pictures, but not through the window that holds a button', () => {
    const below = picture({ width: 400, height: 400 });
    listenAll(below, 'below');
    // Lies on top without listeners, and so lets the tap through.
    picture({ width: 400, height: 400 });
    tap(50, 50);
    expect(heard).toContain('below click');

    heard.length = 0;
    const window = box({ width: 400, height: 400 });
    picture({ width: 200, height: 200 }, window);
    const button = picture({ x: 300 }, window);
    listenAll(button, 'button');
    // The picture in the window has no listener either, but it shares the window with a button, so
    // the tap ends there.
    tap(50, 50);
    expect(heard).toEqual([]);
    tap(305, 5);
    expect(heard).toContain('button click');
    heard.length = 0;
    // Inside the size of the window, but on none of its pictures: such a place does not hold the
    // tap back.
    tap(250, 250);
    expect(heard).toContain('below click');
  });

  it('go by the size of a node that listens, unless its empty areas let them through', () => {
    const below = picture({ width: 400, height: 400 });
    listenAll(below, 'below');
    const layer = box({ width: 400, height: 400 });
    picture({ width: 100, height: 100 }, layer);
    // Now the whole size of the box catches taps, even where it is empty and nobody listens.
    layer.mouseThrough = false;
    tap(300, 300);
    expect(heard).toEqual([]);
    listenAll(layer, 'layer');
    layer.mouseThrough = true;
    tap(300, 300);
    tap(50, 50);
    // The tap at 300 falls through the empty area to the picture below; the one at 50 meets the
    // picture in the layer.
    expect(heard.filter((name) => name.endsWith('click'))).toEqual(['below click', 'layer click']);

    heard.length = 0;
    // Takes the layer and its picture out of the search, although the layer still has listeners.
    layer.mouseEnabled = false;
    tap(50, 50);
    expect(heard).toContain('below click');
  });

  it('stop coming when the last listener is gone', () => {
    const below = picture({ width: 100, height: 100 });
    listenAll(below, 'below');
    const cover = box({ width: 100, height: 100 });
    // An empty box catches the tap by its size while it listens. Once this listener is used up,
    // the second tap reaches the picture below.
    cover.listenOnce(EngineEvent.CLICK, heard, hear, ['once']);
    tap(5, 5);
    tap(5, 5);
    expect(heard).toEqual(['once', 'below mousedown', 'below mouseup', 'below click']);
  });

  it('are refused where they would never come', () => {
    expect(() => box({}).once('LOADED', () => {})).toThrow('listenOnce');
  });

  it('respect a hit area and a mask', () => {
    const node = box({ width: 100, height: 100 });
    listenAll(node, 'node');
    const child = picture({ x: 200 }, node);
    // Limits the node itself; its child at 200 lies outside and can still be tapped below.
    node.hitArea = { contains: (x, y) => x < 50 && y < 50 };
    tap(60, 60);
    expect(heard).toEqual([]);
    tap(40, 40);
    expect(heard).toContain('node click');

    heard.length = 0;
    listenAll(child, 'child');
    tap(205, 5);
    expect(heard).toContain('child click');
    heard.length = 0;
    // A mask does cut off the children: the one at 200 lies outside its 100 pixels.
    node.mask = node.addChild(new Graphics().rect(0, 0, 100, 100).fill(0));
    tap(205, 5);
    expect(heard).toEqual([]);
  });

  it('go to the stage when nobody else takes them, and up to it when somebody does', () => {
    stage.listen(EngineEvent.MOUSE_DOWN, heard, hear, ['stage']);
    const node = picture();
    node.listen(EngineEvent.MOUSE_DOWN, heard, hear, ['node']);
    tap(500, 500);
    tap(5, 5);
    expect(heard).toEqual(['stage', 'node', 'stage']);
    // The first listener of the node still hears the tap, and the stage no longer does.
    node.listen(EngineEvent.MOUSE_DOWN, node, (event: PointerInput) => event.stopPropagation());
    tap(5, 5);
    expect(heard).toEqual(['stage', 'node', 'stage', 'node']);
  });

  it('tell of the pointer leaving, and of all fingers on the stage', () => {
    const node = picture({ width: 100, height: 100 });
    const seen: [string, number][] = [];
    for (const event of ['mouseover', 'mouseout', 'mousemove'])
      node.listen(event, seen, function ({ type, touches }: PointerInput) {
        this.push([type, touches.length]);
      });
    // A finger held down beside the node: each event of the other pointer must list it among its
    // touches.
    point('pointerdown', 500, 500, 'touch', 7);
    point('pointermove', 50, 50);
    point('pointermove', 500, 50);
    // Lifts the finger again, so that it does not count in later cases.
    point('pointerup', 500, 500, 'touch', 7);
    expect(seen).toEqual([
      ['mouseover', 1],
      ['mousemove', 1],
      ['mouseout', 1],
    ]);
  });
});

it('takes its children, listeners and tweens with it when it is destroyed, and leaves the texture', () => {
  const parent = box();
  const { texture } = picture({}, parent);
  const child = parent.getChildAt(0) as Image;
  // The listener belongs to the parent but sits on the child, and has to go with either of them.
  child.listen(EngineEvent.CLICK, parent, parent.removeSelf);
  tween.to(child, { x: 100 }, 500);
  parent.destroy();
  // Destroying twice must do no harm.
  parent.destroy();
  // The texture stays, because other pictures may use it.
  expect([child.destroyed, child.listening, texture.destroyed]).toEqual([true, 0, false]);
  stage.frame();
  expect(tween.size).toBe(0);
});

it('fills named children from one object, each by its main value or by properties', () => {
  const parent = box();
  const icon = picture({ name: 'icon' }, parent);
  const row = box({ name: 'row' }, parent);
  const inner = picture({ name: 'inner' }, row);
  // An object under a child's name sets properties of that child, or goes deeper as with `row`.
  // `alpha` names no child and lands on the parent itself, and `nobody` must not throw.
  parent.dataSource = { icon: { x: 5, alpha: 0.5 }, row: { inner: { y: 8 } }, alpha: 0.2, nobody: 3 };
  expect([icon.x, icon.alpha, inner.y, parent.alpha]).toEqual([5, 0.5, 8, 0.2]);
});

it('turns gray and back', () => {
  const node = picture({ width: 100, height: 100 });
  node.gray = true;
  // Pure red becomes a third of its strength in every channel: 255 / 3 = 85, which is 55 in
  // hexadecimal.
  expect(colorAt(50, 50)).toBe('555555');
  node.gray = false;
  expect(colorAt(50, 50)).toBe('ff0000');
});
