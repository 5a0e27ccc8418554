/*
 * Drives a real UI root in the browser through alerts, tips, taps, chat history and the Enter key.
 * Each test gets a new root, with only the popup pages registered. Pages open asynchronously, so
 * tests wait for loading before they read a view, and move time on by hand where something has to
 * run out.
 */
import { beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { AppConfig } from '../../core/platform/AppConfig';
import { Box, EngineEvent, stage, TextInput, timer } from '../../engine';
import { tap } from '../../engine/display/testStage';
import { loaded, openUi, pass } from '../../testing/openUi';
import { useSampleGame } from '../../testing/sampleGame';
import { pages } from '../popups/pages';
import { PageClass } from '../registry/PageClass';
import { PageId } from '../registry/PageId';
import type { PageLayer } from './PageLayer';
import type { UIRoot } from './UIRoot';

let root: UIRoot;
beforeAll(useSampleGame);
beforeEach(async () => {
  PageClass.init([pages]);
  root = await openUi();
});

const alertOn = (layer: PageLayer) => layer.getPage(PageId.ONEBUTTONEALERT)?.view?.lb_content.innerHTML;

/** Reads the alert of a layer and agrees. */
async function agree(layer: PageLayer) {
  // The first wait lets the alert get its view, the second lets it close and the next one in the
  // queue appear.
  await loaded();
  const { btn_sure } = layer.getPage(PageId.ONEBUTTONEALERT)!.view;
  btn_sure.fire('click');
  await loaded();
}

test('no alert is lost behind another one, and an urgent one comes next', async () => {
  // Confirming the first alert queues another, which has to line up behind 'second'.
  const done = vi.fn(() => root.alert('again'));
  root.alert('first', done);
  root.alert('second');
  root.alertOnTop('a');
  root.alertOnTop('b');
  root.alertOnTop('ban', null, '确 定', false, null, true);
  await loaded();
  expect([alertOn(root.general), alertOn(root.top)]).toEqual(['first', 'a']);
  await agree(root.general);
  expect([done.mock.calls.length, alertOn(root.general)]).toEqual([1, 'second']);
  await agree(root.general);
  expect(alertOn(root.general)).toBe('again');
  await agree(root.top);
  expect(alertOn(root.top)).toBe('ban');
  // 'b' still waits on the top layer here; closing everything must empty the queues too, or it
  // would show up next.
  root.closeAllPages();
  await loaded();
  expect([alertOn(root.general), alertOn(root.top)]).toEqual([undefined, undefined]);
});

test('tips leave their queue one in a frame, and the strip goes with the last of them', async () => {
  for (const text of ['one', '', 'two']) root.topUnder.showTip(text);
  const shown = () => root.topUnder.getPage(PageId.TIPS)?.view?.label_Msg.innerHTML;
  const frame = () => {
    root.update(16);
    return shown();
  };
  // The empty tip never enters the queue, and the third frame finds nothing waiting, so 'two'
  // stays.
  expect([frame(), frame(), frame()]).toEqual(['one', 'two', 'two']);
  pass(2500);
  timer.flush();
  expect(shown()).toBeUndefined();
});

test('where there is no page, taps are for the city below', () => {
  const city = stage.addChildAt(new Box(), 0);
  city.setSize(720, 1280);
  const reach = vi.fn();
  city.listen('click', undefined, reach);
  root.mouseEnabled = true;
  tap(100, 300);
  expect(reach).toHaveBeenCalledOnce();
  city.destroy();
});

test('an ID without a page promises one, but not in a chain of pages', async () => {
  const tip = vi.spyOn(root.topUnder, 'showTip').mockImplementation(() => {});
  root.general.open(PageId.GROUP_MAIN_PAGE);
  // The chain looks for a page class before it opens anything, so it resolves at once and only the
  // direct call above leaves a tip.
  await root.general.openAndWait(PageId.GROUP_MAIN_PAGE);
  expect(tip.mock.calls).toEqual([['敬请期待！']]);
  tip.mockRestore();
});

test('five taps splash at once, no more, and leave nothing', async () => {
  const before = timer.size;
  const page = root.HUD.addChild(new Box());
  page.setSize(720, 600);
  page.mouseEnabled = true;
  // Two taps more than there are sprites; they are dropped, not queued.
  for (let i = 0; i < 7; i++) tap(100 + 40 * i, 300);
  expect(root.top.numChildren).toBe(5);
  await loaded();
  pass(1500);
  expect([root.top.numChildren, timer.size]).toEqual([0, before]);
  root.dispose();
  expect(stage.numChildren).toBe(0);
});

test('written lines can be taken up again, the last five of them, in a round', () => {
  for (const line of ['a', 'b', 'c', 'd', 'e', 'f', 'c']) root.saveChatSendRecord(line);
  const older = [1, 2, 3, 4, 5, 6].map(() => root.getChatRecord(true));
  // Saving 'c' again moves it to the end, and 'a' has dropped out. Going up reads c, f, e, d, b,
  // then wraps to c; one step down returns to b.
  expect([...older, root.getChatRecord(false)].join('')).toBe('cfedbcb');
});

test('Enter opens the line for commands, but not from a field that it ends', () => {
  AppConfig.isDebug = true;
  const input = root.top.addChild(new TextInput());
  stage.listen(EngineEvent.KEY_DOWN, root, root.onKeyDown);
  const enter = () => {
    const init = { key: 'Enter', keyCode: 13, bubbles: true };
    document.activeElement!.dispatchEvent(new KeyboardEvent('keydown', init));
    return document.querySelectorAll('input').length;
  };
  input.listen(EngineEvent.ENTER, input, () => {
    input.focus = false;
  });
  input.focus = true;
  // The first Enter only ends the field, since the event's target is still that field. The second
  // comes from the body and opens the console, the third closes it.
  expect([enter(), enter(), enter()]).toEqual([0, 1, 0]);
  AppConfig.isDebug = false;
});
