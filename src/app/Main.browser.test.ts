/*
 * Feeds input and window sizes to `Main` and checks what reaches the application and the stage.
 * The clock is stepped by hand, because taps are told apart by their time. `App.instance` and
 * `stage` are shared by the tests, so only `Main` is new each time, and its press and pinch state
 * with it.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { clock, EngineEvent, host, type PointerInput, stage } from '../engine';
import { openStage } from '../engine/display/testStage';
import { App } from './App';
import { Main } from './Main';

let main: Main;
const passed: string[] = [];

beforeEach(async () => {
  await openStage();
  clock.manual();
  // A new `Main` has 0 as the time of its last press, so the clock must be more than 200 ms on
  // before a first tap counts.
  clock.step(1000);
  vi.spyOn(console, 'log').mockReturnValue();
  passed.length = 0;
  vi.spyOn(App.instance, 'onMouseDown').mockImplementation(() => void passed.push('down'));
  vi.spyOn(App.instance, 'onMouseUp').mockImplementation(() => void passed.push('up'));
  main = new Main();
});

const fingers = (...xs: number[]) =>
  ({ touches: xs.map((stageX, id) => ({ id, stageX, stageY: 0 })) }) as unknown as PointerInput;

test('taps in quick succession are one, but a finger that has come is always seen to leave', () => {
  const at = (ms: number, act: 'onMouseDown' | 'onMouseUp') => {
    clock.step(ms);
    main[act](fingers(5));
  };
  at(0, 'onMouseDown');
  at(50, 'onMouseUp');
  // Only 100 ms after the first press, so it is dropped; its release follows the last one by 100
  // ms and is dropped too.
  at(50, 'onMouseDown');
  at(50, 'onMouseUp');
  expect(passed).toEqual(['down', 'up']);
  // Now 250 ms have passed since the press that counted. The release 10 ms later goes through
  // because its press did.
  at(100, 'onMouseDown');
  at(10, 'onMouseUp');
  expect(passed).toEqual(['down', 'up', 'down', 'up']);
});

test('two fingers zoom and touch nothing', () => {
  const app = App.instance;
  app.sceneScale = 2;
  main.onMouseDown(fingers(100, 200));
  // The fingers go from 100 to 200 apart, and 100 * 0.002 adds 0.2 to the zoom.
  main.onMouseMove(fingers(100, 300));
  expect(app.sceneScale).toBeCloseTo(2.2);
  // A finger has left a button for the map.
  stage.fire(EngineEvent.MOUSE_OUT, fingers(100, 300));
  // Fired through the stage, this move arrives only if the pinch is still listening after
  // `MOUSE_OUT` with both fingers down.
  stage.fire(EngineEvent.MOUSE_MOVE, fingers(100, 200));
  expect(app.sceneScale).toBeCloseTo(2);
  // Lifting one finger ends the pinch and is not passed on as a release.
  main.onMouseUp(fingers(100));
  expect(passed).toEqual([]);
});

test('the game fills the window, however the browser zooms its page', () => {
  const zoom = (pixelRatio: number, width: number, height: number) => {
    host.pretend({ desktop: true, pixelRatio, width, height });
    main.onResize();
    const { width: room } = stage.canvas.getBoundingClientRect();
    return [stage.width, room];
  };
  // The stage counts device pixels, 720 * 1.25 = 900, while the canvas keeps the 720 of the
  // window.
  expect([zoom(1, 900, 600), zoom(1.25, 720, 480), zoom(2, 720, 480)]).toEqual([
    [900, 900],
    [900, 720],
    [1440, 720],
  ]);
  host.pretend();
  // `onResize` has changed the resolution of the shared stage.
  stage.resolution = 1;
});

test('a keyboard that comes up on a phone does not reshape the game, turning it or sharing its screen does', () => {
  const size = (width: number, height: number, writing = false) => {
    host.pretend({ android: true, desktop: false, pixelRatio: 1, width, height, writing });
    main.onResize();
    return [stage.width, stage.height];
  };
  // The height of 300 is ignored only while writing at an unchanged width; without writing it
  // counts as a real change.
  expect([size(360, 640), size(360, 300, true), size(360, 300), size(640, 360)]).toEqual([
    [360, 640],
    [360, 640],
    [360, 300],
    [640, 360],
  ]);
  // Turned with its keyboard, which then goes while the field stays open.
  expect([size(360, 300, true), size(360, 640, true)]).toEqual([
    [360, 300],
    [360, 640],
  ]);
  // On a desktop, writing has no say in the size.
  host.pretend({ desktop: true, pixelRatio: 1, width: 640, height: 500, writing: true });
  main.onResize();
  expect(stage.height).toBe(500);
  host.pretend();
  stage.resolution = 1;
});
