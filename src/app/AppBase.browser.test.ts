/*
 * Drives the application by hand with a mock scene standing in for the city, and reads the outcome
 * from its fields and from what the scene was told. Each test builds its own instance, so zoom and
 * managers start afresh. `AppConfig` is shared, so a flag set there has to be put back.
 */
import { expect, test, vi } from 'vitest';
import { setApp } from '../core/app';
import { AppConfig } from '../core/platform/AppConfig';
import { stage } from '../engine';
import { openStage } from '../engine/display/testStage';
import { AppBase } from './AppBase';
import { LetterboxBorder } from './LetterboxBorder';
import { managers } from './managers';

function openApp() {
  const app: any = new AppBase(managers);
  const scene = { update: vi.fn(), resize: vi.fn(), scaleBoth: vi.fn() };
  app._scenes.push(scene);
  setApp(app);
  return { app, scene };
}

test('managers are made when they are needed, and anew after a logout; the network stays', () => {
  const { app } = openApp();
  const { sync, network, localStorageMgr } = app;
  expect(app.sync).toBe(sync);
  // A manager that throws while ending must still be dropped, and must not keep the others from
  // ending.
  vi.spyOn(localStorageMgr, 'dispose').mockImplementation(() => {
    throw new Error('broken');
  });
  vi.spyOn(console, 'error').mockReturnValue();
  app.disposeAllData();
  expect([app.sync === sync, app.localStorageMgr === localStorageMgr, app.network === network]).toEqual([
    false,
    false,
    true,
  ]);
});

test('the zoom eases towards the wanted one, within the limits of the map', () => {
  const { app, scene } = openApp();
  // Zero falls back to the limits 1 and 3, so a wish for 5 ends at 3.
  app.minSceneScale = 0;
  app.maxSceneScale = 0;
  app.sceneScale = 5;
  expect(app.sceneScale).toBe(3);
  app.lockScene = true;
  app.sceneScale = 1;
  app.lockScene = false;
  app.sceneScale = 2;
  app.sceneCurScale = 1;
  // Each frame covers a tenth of the rest: 1 + 1 / 10 = 1.1, then 1.1 + 0.9 / 10 = 1.19.
  const zooms = [1, 2, 3].map(() => {
    app.onUpdate(16);
    return Number(scene.resize.mock.lastCall?.[3].toFixed(3));
  });
  expect(zooms).toEqual([1.1, 1.19, 1.271]);
  // Once less than 0.002 is left the zoom jumps to its goal, so exact equality holds.
  for (let i = 0; i < 80; i++) app.onUpdate(16);
  expect(app.sceneCurScale).toBe(2);
  // Resizing sets the current zoom to 0, and the next frame then takes 2 without easing.
  app.onResize(720, 1280, 1);
  app.onUpdate(16);
  expect(app.sceneCurScale).toBe(2);
});

test('the wheel zooms the city, but not behind a page or a reward', () => {
  const { app } = openApp();
  // Only the first round zooms, 1.5 + 3 / 10 = 1.8; the other two must leave that value alone.
  for (const [isHavePage, isCovering] of [
    [false, false],
    [true, false],
    [false, true],
  ]) {
    app.uiRoot = { general: { isHavePage }, topUnder: { isCovering }, closeHudEnter() {} };
    app.onMouseWheel({ delta: 3 });
    expect(app.sceneScale).toBeCloseTo(1.8);
  }
});

test('long screens have room above and below, wide ones bars beside the game', async () => {
  const { app } = openApp();
  // The spare height is split evenly, (1560 - 1280) / 2 = 140; a notch takes 58 off the top only.
  app.onResize(720, 1560, 1.5);
  expect([app.top_offsetY, app.bottom_offsetY]).toEqual([140, 140]);
  AppConfig.onIPhoneX = true;
  app.onResize(720, 1560, 1.5);
  AppConfig.onIPhoneX = false;
  expect([app.top_offsetY, app.bottom_offsetY]).toEqual([82, 140]);
  app.onResize(960, 1280, 1.6);
  expect([app.top_offsetY, app.bottom_offsetY]).toEqual([0, 0]);

  await openStage();
  const border = stage.addChild(new LetterboxBorder());
  // Of 960 units the game fills 720, so the bars span 0 to 120 and 840 to 960.
  border.resize(960, 1280);
  const bars = border.children[0] as any;
  expect([50, 119, 121, 839, 841].map((x) => bars.containsPoint({ x, y: 600 }))).toEqual([
    true,
    true,
    false,
    false,
    true,
  ]);
});
