import { vi } from 'vitest';
import { Box, EngineEvent, loader, type PointerInput, stage, timer } from '../../engine';
import { openStage, point } from '../../engine/display/testStage';
import { filesCome } from '../../engine/testing/underWay';
import { BinLogObject } from '../../objects/sync/BinLogObject';
import { openCompany, type TestStaff } from '../../testing/testCompany';
import { MainScene } from './MainScene';

/** Pictures that the map of the tests shows, without their folder. */
const parts = ['wall', 'desk', 'board', 'sofa_1', 'sofa_2', 'reel_1', 'reel_2', 'door_1', 'door_2', 'door_3'];
const signs = ['build_jsz', 'build_bx2', 'build_bx3', 'status_icon_fire_1', 'status_icon_170_1'];
const partPictures = [...parts, ...signs].map((name) => `maps/part/${name}.png`);

const SIZE = 40;
const frame = {
  frame: { idx: 0, x: 0, y: 0, w: SIZE, h: SIZE },
  spriteSourceSize: { x: 0, y: 0 },
  sourceSize: { w: SIZE, h: SIZE },
};

/** Every atlas has all pictures of its folder, every person four steps of each movement, and all look alike. */
async function answer(address: string, pictures: readonly string[]): Promise<Response> {
  const atlas = /custom_atlas\/(.+)\.atlas$/.exec(address)?.[1];
  if (!atlas) {
    const canvas = new OffscreenCanvas(SIZE, SIZE);
    canvas.getContext('2d');
    return new Response(await canvas.convertToBlob());
  }
  const prefix = `${atlas}/`;
  const steps = [1, 2, 3, 4].flatMap((step) => [`000${step}`, `100${step}`]);
  const names = atlas.startsWith('scene/')
    ? [1, 2, 3, 4, 5, 6, 7].flatMap((movement) => steps.map((step) => `${movement}${step}.png`))
    : pictures.filter((path) => path.startsWith(prefix)).map((path) => path.slice(prefix.length));
  const frames = Object.fromEntries(names.map((name) => [name, frame]));
  return Response.json({ meta: { image: 'a.png', prefix }, frames });
}

/** The company of the tests on the stage, 720 × 1280 design units large, seen at its natural size. */
export async function openScene(staff: TestStaff[] = [], neighbours: object = {}, pictures = partPictures) {
  await openStage();
  vi.spyOn(loader, 'source').mockImplementation((address) => answer(address, pictures));
  const company = openCompany(staff, {
    clientScale: 1,
    bottom_offsetY: 0,
    uiRoot: Object.assign(new Box(), { closeHudEnter() {} }),
    soundMgr: { playSound() {} },
    clientDataRemoteMgr: Object.assign(new BinLogObject(), { getIntFieldData: () => 0 }),
    showTip: vi.fn(),
    ...neighbours,
  });
  const { services, gameMgr } = company;
  Object.assign(services, { gameMgr });
  const scene = stage.addChild(new MainScene());
  scene.load();
  Object.assign(services, { mainScene: scene });
  const zoom = (factor: number) => {
    scene.scaleBoth(factor);
    scene.resize(720, 1280, 1, factor);
  };
  zoom(1);
  stage.listen(EngineEvent.MOUSE_DOWN, scene, (event: PointerInput) => scene.onMouseDown(event));
  stage.listen(EngineEvent.MOUSE_UP, scene, (event: PointerInput) => scene.onMouseUp(event));
  scene.once('destroyed', () => stage.unlistenAll(scene));

  const pass = (seconds: number) => {
    company.pass(seconds, () => {
      scene.update(50);
      timer.update();
      timer.flush();
    });
    // Only the last frame is drawn: taps are looked up there.
    stage.frame();
  };
  /** Waits for all that is under way. */
  const loaded = async () => {
    do {
      await filesCome();
      pass(0.05);
    } while (loader.loading > 0);
  };
  pass(0.05);
  await loaded();

  /** Where a place of the map is on the stage. */
  const seen = (x: number, y: number): [number, number] => [
    scene.camera.getScenePxByCellX(x) * scene.scaleX,
    scene.camera.getScenePxByCellY(y) * scene.scaleY,
  ];
  const tapMap = (x: number, y: number) => {
    const at = seen(x, y);
    point('pointerdown', ...at);
    point('pointerup', ...at);
  };
  return { ...company, scene, zoom, pass, loaded, seen, tapMap };
}
