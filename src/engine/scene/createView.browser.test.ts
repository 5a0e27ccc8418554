/*
 * Builds views from a map of two scenes and checks their controls, names, values and samples, and
 * that closing them leaves nothing behind. Before each test the scenes are set anew, the clock is
 * put under manual control and textures are answered at once with a small generated one. The stage
 * is opened once and shared, as are the timers, tweens and textures whose counts the last test
 * compares.
 */
import { beforeAll, beforeEach, describe, expect, it, vi } from 'vitest';
import { Image } from '../display/Image';
import { stage } from '../display/Stage';
import { colorTexture, openStage } from '../display/testStage';
import { EngineEvent } from '../events/EngineEvent';
import { Handler } from '../events/Handler';
import { textures } from '../load/textures';
import { Label } from '../text/Label';
import { clock } from '../time/Clock';
import { timer } from '../time/Timer';
import { tween } from '../time/Tween';
import { Button } from '../widgets/Button';
import { createView } from './createView';
import type { SceneMap } from './sceneData';
import { sceneMap } from './sceneMap';
import { View } from './View';

/**
 * `Gift` uses `component/Cell` in two ways: as a nested view through `scene`, and as the cell of
 * its list through the name `component.CellUI`. A `sample` is shown only when `createView` is
 * asked for samples.
 */
const scenes: SceneMap = {
  Gift: {
    type: 'View',
    props: { width: 600, height: 800 },
    children: [
      { type: 'Image', props: { width: 600, height: 800, skin: 'paper.png', sizeGrid: '10,10,10,10' } },
      {
        type: 'Box',
        name: 'box_top',
        props: { width: 400, height: 100, x: 10 },
        children: [
          {
            type: 'Label',
            name: 'txt_title',
            props: { width: 400, text: '礼物柜', align: 'center' },
            sample: '样品',
          },
          {
            type: 'Button',
            name: 'btn_send',
            props: { width: 200, height: 80, y: 100, label: '送出', centerX: 0 },
          },
        ],
      },
      { type: 'View', name: 'view_item', scene: 'component/Cell', props: { x: 50, y: 200 } },
      {
        type: 'Tab',
        name: 'btn_tab',
        props: {
          skin: 'paper.png',
          width: 600,
          height: 70,
          y: 120,
          selectedIndex: 0,
          labels: ['全部', '新到'],
        },
      },
      {
        type: 'Panel',
        name: 'panel',
        props: { width: 100, height: 100 },
        children: [{ type: 'Image', name: 'img_inside', props: { height: 300 } }],
      },
      {
        type: 'List',
        name: 'list',
        props: { width: 330, height: 300, y: 300, spaceX: 10, cell: 'component.CellUI' },
        sample: [{ txt_count: '7' }, {}, { view_none: 1 }],
      },
    ],
    animations: {
      ani1: {
        fps: 24,
        length: 12,
        tracks: [
          {
            target: 'box_top',
            property: 'alpha',
            keys: [
              [0, 0],
              [12, 1],
            ],
          },
        ],
      },
    },
  },
  'component/Cell': {
    type: 'View',
    props: { width: 100, height: 100 },
    children: [
      { type: 'Image', name: 'img_quality', props: { width: 100, height: 100, skin: 'paper.png' } },
      { type: 'Label', name: 'txt_count', props: { y: 70 }, sample: '99' },
    ],
  },
};

beforeAll(() => openStage());
beforeEach(() => {
  sceneMap.set(scenes);
  clock.manual();
  const paper = colorTexture([['#ffffff', '#eeeeee']], 20);
  // Calls `show` before it returns, so skins are in place as soon as a view is made and no test
  // waits for a file.
  vi.spyOn(textures, 'want').mockImplementation((_path, caller, show) => {
    show.call(caller, paper);
    return true;
  });
});

function frames(count: number): void {
  for (let i = 0; i < count; i++) {
    // About one frame at 60 per second; animations, tweens and timers move on only by these steps.
    clock.step(16);
    stage.frame();
  }
}

describe('a view', () => {
  it('has its named controls as fields, those in boxes and panels too, and nested views keep their own', () => {
    const view = createView('GiftUI') as any;
    // Six are the direct children, the unnamed picture included; the title and the button lie in
    // the box and do not count.
    expect([view.width, view.height, view.numChildren]).toEqual([600, 800, 6]);
    expect(view.txt_title).toBeInstanceOf(Label);
    expect(view.txt_title.parent).toBe(view.box_top);
    expect(view.btn_send).toBeInstanceOf(Button);
    // `centerX: 0` puts the button in the middle of its box: (400 - 200) / 2 = 100.
    expect([view.btn_send.label, view.btn_send.x]).toEqual(['送出', 100]);
    expect(view.img_inside).toBe(view.panel.getChildByName('img_inside'));
    // The items of a tab are counted from 0, so `item1` has the second label.
    expect(view.btn_tab.item1.label).toBe('新到');
    expect(view.view_item).toBeInstanceOf(View);
    // The place comes from the props in `Gift`, the width from the scene of the cell itself.
    expect([view.view_item.x, view.view_item.width]).toEqual([50, 100]);
    expect(view.view_item.img_quality).toBeInstanceOf(Image);
    // A control of the nested view belongs to that view alone. Otherwise two cells with equal
    // names would overwrite each other's fields in the outer one.
    expect(view.img_quality).toBeUndefined();
    expect(view.ani1).toBe(view.timelines.ani1);
    // Made without samples, so the text from the props stands and not the one from `sample`.
    expect(view.txt_title.text).toBe('礼物柜');
    view.destroy();
  });

  it('is found by its name, with or without "ui."; an unknown one is empty and leaves a line in the log', () => {
    const error = vi.spyOn(console, 'error').mockReturnValue();
    for (const name of ['component.CellUI', 'ui.component.CellUI'])
      expect(createView(name).numChildren).toBe(2);
    // The known names have logged nothing, so the one call counted below belongs to the unknown
    // name.
    expect(error).not.toHaveBeenCalled();
    const empty = createView('component.NoneUI');
    expect(empty).toBeInstanceOf(View);
    expect(empty.numChildren).toBe(0);
    expect(error).toHaveBeenCalledOnce();
  });

  it('takes values for its controls', () => {
    const view = createView('GiftUI') as any;
    // A plain value becomes the text of a label, the number 3 as '3'. An object is spread over the
    // fields of a control, or over the named controls when the target is a view.
    view.dataSource = {
      txt_title: '新',
      btn_send: { disabled: true },
      view_item: { txt_count: 3 },
      box_top: { x: 5 },
    };
    expect([
      view.txt_title.text,
      view.btn_send.disabled,
      view.view_item.txt_count.text,
      view.box_top.x,
    ]).toEqual(['新', true, '3', 5]);
    view.destroy();
  });

  it('with samples shows what the workshop wants to see, in the cells of its lists too', () => {
    const view = createView('GiftUI', { samples: true }) as any;
    expect([view.txt_title.text, view.view_item.txt_count.text]).toEqual(['样品', '99']);
    // The first entry sets its own count. The empty one leaves the cell's sample of 99, and so
    // does the third, which names a field that the cell does not have.
    expect(view.list.cells.map((cell: any) => cell.txt_count.text)).toEqual(['7', '99', '99']);
    view.destroy();
  });
});

it('a hundred rounds of opening and closing leave everything as it was', () => {
  const pressed = vi.fn();
  // Opens the view, sets an animation, a list tween and a scrolling panel going, and destroys it
  // shortly after they have started. Listener, handler and motions are not taken back by hand:
  // ending them is up to `destroy`.
  const round = () => {
    const view = createView('GiftUI') as any;
    stage.addChild(view);
    view.list.array = Array.from({ length: 100 }, (_, i) => ({ txt_count: i }));
    view.list.scrollBar = 'paper.png';
    view.btn_send.listen(EngineEvent.CLICK, pressed, pressed);
    view.btn_tab.selectHandler = Handler.create(view, view.removeSelf);
    view.ani1.play(0, true);
    frames(1);
    view.list.tweenTo(50, 500);
    view.panel.scrollTo(100);
    frames(2);
    view.destroy();
    // One more frame after the end gives work that is done per frame its turn before anything is
    // counted.
    frames(1);
  };
  // Counts by name, so a failed comparison tells which kind has grown.
  const count = () => ({
    nodes: stage.children.length,
    listeners: stage.listening,
    timers: timer.size,
    tweens: tween.size,
    wishes: textures.waiting,
    ...rendererResources(),
  });
  // The first rounds may fill caches and pools that stay for good, so the starting point is taken
  // after them.
  for (let i = 0; i < 3; i++) round();
  const before = count();
  // A single thing left over per round would show as a difference of 100.
  for (let i = 0; i < 100; i++) round();
  expect(count()).toEqual(before);
});

/** What the renderer keeps on the graphics card, by kind. */
function rendererResources(): Record<string, number> {
  // An internal list of PixiJS, hence the cast. Each entry gives an object and the name of its
  // field that holds the resources.
  const { _managedResourceHashes: hashes } = stage.renderer.gc as any;
  // Keys whose value has been emptied are left out, so only resources still held are counted.
  return Object.fromEntries(
    hashes.map(({ context, hash }: any) => [
      context.name,
      Object.values(context[hash]).filter(Boolean).length,
    ]),
  );
}
