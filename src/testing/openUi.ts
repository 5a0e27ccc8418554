import { vi } from 'vitest';
import { AppBase } from '../app/AppBase';
import { managers } from '../app/managers';
import { type AppServices, app, setApp } from '../core/app';
import { Box, clock, loader, stage } from '../engine';
import { openStage } from '../engine/display/testStage';
import { paint } from '../engine/testing/painting';
import { pass } from '../engine/testing/pass';
import { filesCome } from '../engine/testing/underWay';
import { GuideMgr } from '../guide/GuideMgr';
import { MainPlayerData } from '../profile/player/MainPlayerData';
import { UIRoot } from '../ui/root/UIRoot';

const FRAME = 16;
const PIXEL = new Blob([
  Uint8Array.from(
    atob('iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAYAAAAfFcSJAAAADUlEQVR42mP8z8BQDwAEhQGAhKmMIQAAAABJRU5ErkJggg=='),
    (char) => char.charCodeAt(0),
  ),
]);
const decode = globalThis.createImageBitmap;
/** Unpacked once for all pictures: none of them can close it. */
const pixel = decode(PIXEL).then((bitmap) => Object.assign(bitmap, { close() {} }));

const action = (length: number, loop = false) => ({ length, loop, tracks: [] });
const figure = {
  size: [200, 300],
  bones: [],
  slots: [],
  animations: { stand: action(1000, true), pose: action(500) },
};

const silence = () => ({
  musicVoice: 1,
  mutedMusic: false,
  mutedSound: false,
  playMusic() {},
  playMusicUrl() {},
  playSound() {},
  playSoundUrl() {},
  prepare() {},
  stopAll() {},
  stopMusic() {},
  stopSound() {},
  stopSoundUrl() {},
});

function fileAt(address: string): Response {
  if (address.endsWith('.atlas')) return Response.json({ meta: { image: 'a.png', prefix: '' }, frames: {} });
  if (address.endsWith('.sk')) return Response.json(figure);
  return { blob: async () => PIXEL } as Response;
}

/** The whole game with every system open, and a player of whom nothing is known yet. */
function openGame(): object {
  const guideMgr = new GuideMgr();
  guideMgr.is_open = false;
  const services = {
    guideMgr,
    isBlur: false,
    objectMgr: { mainPlayerData: new MainPlayerData() },
    mainScene: new Box(),
    showTip: (text: string) => app.uiRoot.topUnder.showTip(text),
  };
  return Object.create(new AppBase(managers), Object.getOwnPropertyDescriptors(services));
}

export { pass };

/**
 * What tests of pages share: the UI root on a stage of 720 × 1280, in an application without a server. Time stands
 * still until `pass`, every picture is one pixel, every figure stands and poses, no sound is played. `services` come
 * in the place of those that the application has.
 */
export async function openUi(
  services: Partial<AppServices> = {},
  application: object = openGame(),
): Promise<UIRoot> {
  paint(false);
  await openStage();
  clock.manual(Math.ceil(clock.now / 1000) * 1000);
  // The game asks the device for the time as long as the server has not told its own.
  vi.spyOn(Date, 'now').mockImplementation(() => clock.now);
  // The log tells of every page.
  vi.spyOn(console, 'log').mockReturnValue();
  vi.spyOn(loader, 'source').mockImplementation(async (address) => fileAt(address));
  vi.spyOn(globalThis, 'createImageBitmap').mockImplementation((source: any) =>
    source === PIXEL ? pixel : decode(source),
  );
  const own = Object.getOwnPropertyDescriptors({ uiRoot: undefined, soundMgr: silence(), ...services });
  setApp(Object.create(application, own));
  app.uiRoot = new UIRoot();
  app.uiRoot.resize(stage.width, stage.height);
  stage.addChild(app.uiRoot);
  return app.uiRoot;
}

/** Waits until files have led to something. Frames pass only in between, as many on any machine. */
export async function come(isThere: () => boolean): Promise<void> {
  while (!isThere()) {
    await filesCome();
    pass(FRAME);
  }
}

/** Waits until everything has come. */
export const loaded = (): Promise<void> => come(() => loader.loading === 0);
