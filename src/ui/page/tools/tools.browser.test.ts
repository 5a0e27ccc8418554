/*
 * Runs the press feedback, the rolling numbers, the hint, the page coordinates and the loading
 * covers on a real stage. Each test starts with a newly opened UI root, moves time forward by hand
 * and then reads scales, places, texts or the number of live timers. Because time moves only in
 * these steps, values halfway through an animation can be checked exactly.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { app } from '../../../core/app';
import { Box, Button, clock, Label, type SceneMap, sceneMap, stage, Tab, timer } from '../../../engine';
import { tap } from '../../../engine/display/testStage';
import { openUi, pass } from '../../../testing/openUi';
import { PageClass } from '../../registry/PageClass';
import { PageId } from '../../registry/PageId';
import type { UIRoot } from '../../root/UIRoot';
import { PageBase } from '../PageBase';
import { ButtonTween } from './ButtonTween';
import { NumberRoller } from './NumberRoller';
import { ToggleTip } from './ToggleTip';
import { ViewHelper } from './ViewHelper';

let root: UIRoot;

beforeEach(async () => {
  root = await openUi();
});

const boxAt = (x: number, y: number, side = 100) => {
  const box = stage.addChild(new Box());
  box.position.set(x, y);
  box.setSize(side, side);
  return box;
};

test('a pressed button springs back around its middle, and only sounds while it does', () => {
  const playSound = vi.spyOn(app.soundMgr, 'playSound');
  const button = stage.addChild(new Button());
  button.position.set(200, 300);
  button.setSize(100, 40);
  ButtonTween.BtnTween(button);
  // At 0.75 a quarter of the size is missing, and half of that is the shift: 100 × 0.25 / 2 = 12.5
  // across and 40 × 0.25 / 2 = 5 down.
  expect([button.scaleX, button.x, button.y]).toEqual([0.75, 212.5, 305]);
  expect(ButtonTween.placeOf(button)).toEqual({ x: 200, y: 300 });
  pass(100);
  // Only 100 of 500 ms have passed, so this press must not start over; a restart would put the
  // scale back to 0.75.
  ButtonTween.BtnTween(button);
  expect(button.scaleX).not.toBe(0.75);
  pass(500);
  expect([button.scaleX, button.x, button.y]).toEqual([1, expect.closeTo(200), expect.closeTo(300)]);
  expect(playSound).toHaveBeenCalledTimes(2);
  // A button whose parent is a Tab makes no sound, so the count stays at 2.
  const tabs = stage.addChild(new Tab());
  tabs.labels = ['一'];
  ButtonTween.BtnTween(tabs.item0);
  expect(playSound).toHaveBeenCalledTimes(2);
});

test('a mirrored node comes to rest in full size, and a press that was given up does not shrink the next', () => {
  const box = boxAt(0, 0);
  // The negative x scale comes to rest at -1, while the positive y scale keeps its 0.8.
  box.scale.set(-0.8, 0.8);
  ButtonTween.BtnTweenThree(box);
  pass(320);
  expect([box.scaleX, box.scaleY]).toEqual([-1, 0.8]);
  ButtonTween.BtnTweenTwo(box, 1, 1);
  pass(100);
  // Cuts into the spring that is under way. The first press has to give back its shift before the
  // second measures from the node's place, or x would not end at 0.
  ButtonTween.BtnTweenTwo(box, 1, 1);
  pass(520);
  expect([box.scaleX, box.x]).toEqual([1, expect.closeTo(0)]);
});

test('a number counts up by the time that passes, however many frames are drawn, and ends exactly at its goal', () => {
  const [smooth, slow] = [new Label(), new Label()];
  const owner = {};
  NumberRoller.runNum_1(smooth, owner, 0, 1000, 300);
  // 15 steps of 10 ms make half of the 300 ms, hence 500 of 1000.
  for (let i = 0; i < 15; i++) pass(10);
  expect(smooth.text).toBe('500');
  NumberRoller.runNum_1(slow, owner, 0, 1000, 300);
  // One single frame of 150 ms: it takes the first label from 500 to its goal and the second from
  // 0 to 500. Only the second still needs its timer.
  clock.step(150);
  timer.update();
  expect([smooth.text, slow.text, timer.size]).toEqual(['1000', '500', 1]);
  pass(150);
  expect([slow.text, timer.size]).toEqual(['1000', 0]);
  // The next call replaces this roll on the same label before it draws, so neither its percent
  // sign nor its timer may remain.
  NumberRoller.runNum_1(slow, owner, 0, 200000, 0, '{0}%');
  // Counting down is not animated: with 9 above 5 the first frame shows the goal and ends the
  // timer.
  NumberRoller.runNum_1(slow, owner, 9, 5, 300, '', true);
  pass(20);
  expect([slow.text, timer.size]).toEqual(['5', 0]);
});

test('a hint comes and goes with its button, by its closing area and by itself', () => {
  const [button, panel, area] = [boxAt(0, 0), boxAt(300, 0), boxAt(0, 400)];
  const tip = new ToggleTip(button, panel, 2500, area);
  expect([panel.scaleX, area.visible]).toEqual([0, false]);
  tap(50, 50);
  pass(600);
  expect([tip.isShow, panel.scaleX, area.visible]).toEqual([true, 1, true]);
  // 600 and 2000 ms together exceed the 2500 after which the panel goes by itself.
  pass(2000);
  expect([tip.isShow, area.visible]).toEqual([false, false]);
  tap(50, 50);
  tap(50, 450);
  pass(320);
  expect([tip.isShow, panel.scaleX]).toEqual([false, 0]);
  tap(50, 50);
  // The panel is open again here, so its countdown is still waiting and must go as well.
  tip.clear();
  expect(timer.size).toBe(0);
});

test('a point in a page is told in the coordinates of its view', () => {
  sceneMap.set({
    Popup: {
      type: 'View',
      props: { width: 600, height: 900 },
      children: [{ type: 'Box', name: 'box', props: { x: 50, y: 70 } }],
    },
  } as SceneMap);
  PageClass.init([
    {
      TipsPage: class extends PageBase {
        override readonly viewName: string = 'PopupUI';
      },
    },
  ]);
  const { view } = root.top.open(PageId.TIPS) as any;
  const inner = view.box.addChild(new Box());
  inner.x = 5;
  const { x, y } = ViewHelper.targetToPageView(inner, { x: 1, y: 2 });
  // The offsets add up through the parents: 50 + 5 + 1 = 56 and 70 + 0 + 2 = 72.
  expect([Math.round(x), Math.round(y)]).toEqual([56, 72]);
  // The second box stands on the stage outside any page, so it gets the design height instead of a
  // view's.
  expect([ViewHelper.targetView(inner), ViewHelper.targetView(boxAt(0, 0))]).toEqual([900, 1280]);
});

test('a page that loads for long is covered, the newest alone, until it opens', async () => {
  sceneMap.set({ DengLu_Load: { type: 'View', props: { width: 720, height: 1280 } } } as SceneMap);
  class MailPage extends PageBase {
    protected override _asset = ['res/atlas/ui/never.atlas'];
  }
  PageClass.init([{ MailPage, TipsPage: class extends MailPage {} }]);
  const pages = [PageId.MAIL_PAGE, PageId.TIPS].map((id) => root.general.open(id)!);
  // The first child of a page is skipped; what comes after it are the covers.
  const covers = () => pages.map((page) => page.children.slice(1).map((cover) => cover.visible));
  // Just short of the 500 ms of patience, so no cover may exist yet.
  pass(496);
  expect(covers()).toEqual([[], []]);
  pass(40);
  expect(covers()).toEqual([[false], [true]]);
  // Ending the newer page takes its cover away, and the older one, hidden until now, has to come
  // forward.
  (pages[1] as any).end();
  expect(covers()[0]).toEqual([true]);
});
