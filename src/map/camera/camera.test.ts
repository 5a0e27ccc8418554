/*
 * Checks the camera's limits, shake and drag, then outlines, clicks and the order of depth. The
 * camera cases start from `look`, which returns a camera that has already been updated, so the
 * expected numbers follow from its fixed view and the size of the map. Time moves on by
 * `clock.step`, which lets the shake and the click be tested at exact moments.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { clock } from '../../engine/time/Clock';
import { TiledGrid } from '../path/TiledGrid';
import { areaContains } from './areaContains';
import { CameraDrag } from './CameraDrag';
import { countSortScore, DepthSort } from './depth';
import { HitAreaObject } from './HitAreaObject';
import { SceneCamera } from './SceneCamera';

beforeEach(() => clock.manual(1000));
afterEach(() => clock.automatic());

/**
 * The view comes to 480 by 853, with the 53 added to the height, so its middle lies 240 and 426.5
 * from its corner.
 */
function look(x: number, y: number, mapWidth = 1420, mapHeight = 1580) {
  const camera = new SceneCamera();
  camera.focusPos = { x, y };
  camera.setSize(480, 800, 53);
  camera.setMapSize(mapWidth, mapHeight);
  camera.update();
  return camera;
}

// In the middle the corner is 700 - 240 = 460 and 800 - 426.5 = 373.5. At the lower right it stops
// at 1420 - 480 = 940 and 1580 - 853 = 727.
test.each([
  ['in the middle', 700, 800, [460, 373.5]],
  ['beyond the upper left corner', -90, 10, [0, 0]],
  ['beyond the lower right corner', 1500, 9000, [940, 727]],
])('the view stays on the map with the focus %s', (_, x, y, corner) => {
  const camera = look(x, y);
  expect([camera.getCellXByScene(0), camera.getCellYByScene(0)]).toEqual(corner);
  expect(camera.getScenePxByCellX(camera.getCellXByScene(33))).toBe(33);
  expect([camera.lookIn(corner[0], corner[1]), camera.lookIn(corner[0] - 1, corner[1])]).toEqual([
    true,
    false,
  ]);
});

test('a map that is smaller than the view lies in its middle', () => {
  const camera = look(300, 900, 400, 1580);
  expect([camera.getScenePxByCellX(0), camera.getScenePxByCellX(400)]).toEqual([40, 440]);
});

test('without a focus nothing can be seen', () => {
  const camera = look(700, 800);
  camera.focusPos = undefined;
  camera.update();
  expect(camera.lookIn(700, 800)).toBe(false);
});

test('the camera moves to a building as far as the map reaches', () => {
  // Half a view before the right edge is the limit: 1420 - 240 = 1180.
  expect(look(700, 800).targetFor(1400, 500)).toMatchObject({ x: 1180, y: 500 });
});

test('the ground shakes for twenty frames', () => {
  const camera = look(700, 800);
  camera.shock();
  // These are frames 3, 4.5 and 31.5. The second lies three quarters of the way from -16 to 3, at
  // -1.75. The weak shocks asked for meanwhile must not replace the strong one.
  const offsets = [100, 50, 900].map((ms) => {
    clock.step(ms);
    camera.shock(true);
    camera.update();
    return Math.round(camera.getCellYByScene(0) - 373.5);
  });
  expect(offsets).toEqual([-16, -2, 0]);
});

test('the map follows the finger, and a drag is no tap whatever its direction', () => {
  const camera = look(700, 700);
  const drag = new CameraDrag(camera);
  drag.press(100, 100);
  // As a signed sum, 30 to the left and 32 down would make only 2 and pass for a tap.
  drag.move(70, 132, 1);
  expect(camera.focusPos).toEqual({ x: 730, y: 668 });
  expect(drag.release()).toBe(false);
  drag.press(100, 100);
  drag.move(106, 100, 1.5);
  expect(drag.release()).toBe(true);
});

test('a new drag begins at what can be seen, and a second finger ends it without a tap', () => {
  // The view stops at 240, so a drag of 30 leads to 270; counted from the focus itself it would
  // lead to -470.
  const camera = look(-500, 700);
  const drag = new CameraDrag(camera);
  drag.press(0, 0);
  drag.move(-30, 0, 1);
  expect(camera.focusPos?.x).toBe(270);
  drag.stop();
  drag.move(-300, 0, 1);
  expect([camera.focusPos?.x, drag.release()]).toEqual([270, false]);
});

test('an outline holds the points inside it, dents left out', () => {
  // The dent reaches in to (50, 50). At that height two edges lie to the right of 40, but only one
  // to the right of 51.
  const arrow = [0, 0, 100, 50, 0, 100, 50, 50];
  const points = [
    [60, 50],
    [40, 50],
    [51, 50],
    [10, 10],
    [101, 50],
    [-1, 0],
  ];
  expect(points.map(([x, y]) => areaContains(arrow, x, y))).toEqual([true, false, true, true, false, false]);
  expect(areaContains(undefined, 0, 0)).toBe(false);
});

test('a click is short and stays in place', () => {
  const sign = new HitAreaObject();
  const click = vi.spyOn(sign, '__onMouseClick');
  sign.hitArea = [0, 0, 100, 0, 100, 100, 0, 100];
  expect(sign.onMouseDown(50, 50)).toBe(false);
  sign.mouseEnabled = true;
  // Only the first is a click: 200 ms and a shift of 5 still pass, 201 ms or a shift of 6 do not.
  for (const [ms, x] of [
    [200, 55],
    [201, 50],
    [10, 56],
  ]) {
    expect(sign.onMouseDown(50, 50)).toBe(true);
    clock.step(ms);
    sign.onMouseClick(x, 50);
  }
  expect(click.mock.calls).toEqual([[55, 50]]);
});

test('what stands further down covers what is behind it, and the older one what is beside it', () => {
  const grid = new TiledGrid(700, 0);
  const at = (oid: number, x: number, y: number) => ({ oid, sortScore: countSortScore(x, y, grid) });
  // Depth is y / 8 here, so y = 390 scores 4875 and y = 400 scores 5000, each times 65536; x
  // cannot outweigh that.
  const order = [at(1, 700, 300), at(2, 700, 300), at(3, 700, 100), at(4, 650, 400), at(5, 900, 390)];
  expect(order.sort(DepthSort).map(({ oid }) => oid)).toEqual([3, 2, 1, 5, 4]);
});
