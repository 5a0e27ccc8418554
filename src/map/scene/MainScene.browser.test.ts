/*
 * Runs the scene on a real stage with a small map and follows it from the pointer to the game's
 * events. `openScene` sets up a company, `pass` lets time go by, and `loaded` waits for pictures.
 * `tapMap` taps at map coordinates, while `seen` turns them into stage points for tests that send
 * the pointer events themselves. What the taps lead to is gathered by `hear` as plain strings.
 * Stage, timers and tweens are shared by all tests, so each company is closed after its test.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { stage, textures, timer, tween } from '../../engine';
import { point } from '../../engine/display/testStage';
import { closeCompany, Job, TestStaff } from '../../testing/testCompany';
import { CityMap } from '../CityMap';
import { openScene } from './testScene';

afterEach(closeCompany);

type Scene = Awaited<ReturnType<typeof openScene>>;

/** What a tap on the map tells the game. */
function hear({ mapManager }: Scene): string[] {
  // An entry is the event, then the id, the name or the value itself, then a place if there is
  // one, as in `CLICK_BUILDING 3 420 180`. The list goes on filling after it is returned, so call
  // this before the taps.
  const heard: string[] = [];
  for (const event of [
    CityMap.CLICK_BUILDING,
    CityMap.CLICK_BUILDING_PART,
    CityMap.CLICK_UNIT,
    CityMap.CLICK_UNIT_TITLE,
  ])
    mapManager.on(event, null, (what: any, ...place: number[]) =>
      heard.push([event, what.id ?? what.name ?? what, ...place].join(' ')),
    );
  return heard;
}

test('a tap opens a building and brings it to the middle, as far as the map reaches', async () => {
  const company = await openScene();
  const { scene, zoom, pass, tapMap } = company;
  // Without a record only the studio would open, and the first tap is on another building.
  company.tell((player) => player.SetTotalRecord(1));
  zoom(2);
  pass(0.1);
  const heard = hear(company);
  tapMap(400, 200);
  // The place is that of the building, not the tapped point 400, 200.
  expect(heard).toEqual(['CLICK_BUILDING 3 420 180']);
  tapMap(250, 160);
  pass(0.6);
  expect([heard[1], scene.cameraFocus.x]).toEqual(['CLICK_BUILDING 1 200 180', 200]);
  // At this zoom half the screen is 180 map units wide, so a focus of 200 puts 20 at the left
  // edge.
  expect(scene.camera.getCellXByScene(0)).toBe(20);
});

test('before the first record only the studio opens', async () => {
  const company = await openScene();
  const heard = hear(company);
  const { services, scene } = company;
  // Switched off beforehand to show that opening by hand makes the scene take taps again, even if
  // the building stays closed.
  scene.mouseEnabled = false;
  scene.onMouseUpManual(3);
  expect([heard, scene.mouseEnabled, (services as any).showTip.mock.calls]).toEqual([
    [],
    true,
    [['请先录制一张唱片~']],
  ]);
  scene.onMouseUpManual(1);
  expect(heard).toEqual(['CLICK_BUILDING 1 200 180']);
});

test('whoever drags the map, presses long or uses two fingers taps nothing', async () => {
  const company = await openScene();
  const { scene, zoom, pass, seen } = company;
  zoom(2);
  pass(0.1);
  const heard = hear(company);
  const [x, y] = seen(400, 200);
  point('pointerdown', x, y);
  point('pointermove', x - 60, y);
  pass(0.05);
  // 60 stage pixels are 30 map units at zoom 2, so the middle of the view moves from 400 to 430,
  // against the finger.
  expect(scene.camera.getCellXByScene(180)).toBe(430);
  point('pointerup', x - 60, y);

  point('pointerdown', x, y);
  // Held this long, a press that never moved is no tap either.
  pass(0.25);
  point('pointerup', x, y);

  point('pointerdown', x, y, 'touch', 1);
  point('pointerdown', x + 90, y, 'touch', 2);
  scene.doubleTouch(x + 90, y);
  point('pointerup', x, y, 'touch', 1);
  point('pointerup', x + 90, y, 'touch', 2);
  // One list serves all three gestures, so an event from any of them would show here.
  expect(heard).toEqual([]);
});

test('the map does not stick to the pointer when a release went elsewhere', async () => {
  const { scene, zoom, pass } = await openScene();
  zoom(2);
  pass(0.1);
  point('pointerdown', 300, 300);
  // Keeps the release from the scene, as if it had happened elsewhere. The move that follows must
  // then leave the focus at 400.
  stage.unlistenAll(scene);
  point('pointerup', 300, 300);
  point('pointermove', 100, 300);
  pass(0.1);
  expect(scene.cameraFocus.x).toBe(400);
});

test('a tall screen shows the map up to its edges, and nothing beyond', async () => {
  const { scene, pass, services } = await openScene();
  Object.assign(services, { bottom_offsetY: 140 });
  scene.camera.setMapSize(2000, 3000);
  scene.scaleBoth(2);
  scene.resize(720, 1560, 1, 2);
  // Both values lie far outside the map of 3000, so the camera has to hold the view at the upper
  // and at the lower edge.
  const edges = [-500, 9000].map((y) => {
    scene.cameraFocus.y = y;
    scene.camera.update();
    // From stage to scene: take off the offset of the scene, then divide by its scale of 2.
    return [0, 1560].map((stageY) => scene.camera.getCellYByScene((stageY - scene.y) / 2));
  });
  // 1560 stage pixels at scale 2 show 780 map units, so the last view begins at 3000 - 780 = 2220.
  expect(edges.flat().map(Math.round)).toEqual([0, 780, 2220, 3000]);
  // The map of the tests is 400 high.
  expect(services).toMatchObject({ minSceneScale: 1560 / 400 });
  pass(0.05);
});

test('people walk, take their seats and are drawn with the room that they are in', async () => {
  const { scene, gameMgr, pass, loaded } = await openScene([new TestStaff(1, Job.DJ), new TestStaff(2)]);
  pass(11);
  await loaded();
  const [singer, stroller] = gameMgr.workers;
  const picture = (worker: any) => worker.avatar.node;
  const studio = scene.avatarLayer.searchBuilding(1)!;
  // Somebody with a seat is drawn in a layer of the studio and no longer among the people outside.
  expect(studio.node.children.some((layer) => layer.children.includes(picture(singer)))).toBe(true);
  expect(picture(singer).texture.label).toMatch(/worker\/yg_1\/7000\d\.png$/);
  stroller.goto(500, 100);
  pass(0.5);
  expect(picture(stroller).texture.label).toMatch(/worker\/yg_2\/1[01]00\d\.png$/);
  // His way leads through a mask area of the map, where `AvatarLayer` draws people half
  // transparent.
  expect(picture(stroller).alpha).toBe(0.5);
  stroller.isHidden = true;
  pass(0.1);
  expect(picture(stroller).visible).toBe(false);
  stroller.isHidden = false;
  pass(0.1);
  expect(picture(stroller).visible).toBe(true);
});

test('a tap on somebody who strolls about makes him jump and talk, but only once at a time', async () => {
  const company = await openScene([new TestStaff(1)]);
  const { gameMgr, pass, tapMap, scene, loaded } = company;
  pass(6);
  // His picture: only then can he be tapped.
  await loaded();
  const [worker] = gameMgr.workers;
  // Put in the open and stopped, so that the taps find him where they are aimed.
  worker.setPos(600, 100);
  worker.moveStop();
  pass(0.1);
  const heard = hear(company);
  const jump = vi.spyOn(worker, 'jump');
  tapMap(worker.pos.x, worker.pos.y - 10);
  pass(0.5);
  // He is still speaking from the first tap, so this one brings neither an event nor a second
  // jump.
  tapMap(worker.pos.x, worker.pos.y - 10);
  expect([heard, jump.mock.calls.length]).toEqual([['CLICK_UNIT 1'], 1]);
  expect((worker.avatar as any).speakString).not.toBe('');
  pass(4);
  expect((worker.avatar as any).speakString).toBe('');
  expect(scene.visible).toBe(true);
});

test('a tap on the boss is one on his office', async () => {
  const company = await openScene();
  const { mapManager, tell, pass, tapMap, loaded } = company;
  tell((player) => {
    player.SetTotalRecord(1);
    player.SetbuildLv(5, 1);
  });
  pass(1);
  await loaded();
  pass(0.1);
  const heard = hear(company);
  const { x, y } = mapManager.curMap!.boss!.pos;
  tapMap(x, y - 10);
  // The prefix covers `CLICK_UNIT_TITLE` as well: neither the boss nor anything over his head may
  // answer.
  expect(heard.filter((event) => event.startsWith('CLICK_UNIT'))).toEqual([]);
});

test('a reward shows over the head of its worker, and a tap on it counts', async () => {
  const company = await openScene([new TestStaff(1, Job.DJ)]);
  const { gameMgr, pass, tapMap } = company;
  pass(6);
  const [worker] = gameMgr.workers;
  worker.eventID = 2;
  pass(0.1);
  const heard = hear(company);
  // The reward hangs about 90 above the position of the worker; 10 above it is the worker himself.
  tapMap(worker.pos.x, worker.pos.y - 90);
  worker.eventID = 0;
  pass(0.1);
  // The same point again, now without a reward: the list must not grow.
  tapMap(worker.pos.x, worker.pos.y - 90);
  expect(heard).toEqual(['CLICK_UNIT_TITLE 1']);
  tapMap(worker.pos.x, worker.pos.y - 10);
  // A worker in his seat belongs to the room and is not among the people asked for a tap, so the
  // studio answers.
  expect(heard[1]).toBe('CLICK_BUILDING 1 200 180');
});

test('an office that opens loses its lock, and its furniture falls into place', async () => {
  const { scene, tell, pass } = await openScene();
  const studio = scene.avatarLayer.searchBuilding(1)!;
  const [slot] = studio.furnitures.get(1)!;
  tell((player) => player.SetbuildLv(0, 0));
  // Loading makes new buildings, so the studio has to be looked up again; `studio` and `slot`
  // belong to the cleared one.
  scene.avatarLayer.load(studio.buildingObj!.map!);
  const closed = scene.avatarLayer.searchBuilding(1)!;
  const desk = () => closed.node.children[1].children.filter(({ visible }) => visible).length;
  pass(0.1);
  expect([closed.isLock, desk()]).toEqual([true, 1]);
  tell((player) => player.SetbuildLv(0, 1));
  pass(0.1);
  // The lock goes at once, but the furniture is still on its way: the count of visible children
  // rises from 1 to 3 later.
  expect([closed.isLock, desk()]).toEqual([false, 1]);
  pass(1.5);
  expect(desk()).toBe(3);
  // The furniture of the first studio must have gone with it.
  expect(slot.node.destroyed).toBe(true);
});

test('furniture shows its grade at once, and none when its place is emptied', async () => {
  const { scene, pass } = await openScene();
  const studio = scene.avatarLayer.searchBuilding(1)!;
  const [slot] = studio.furnitures.get(1)!;
  expect(slot.node.width).toBe(0);
  // Place 1 gets grade 2, which is also the number in the name of the picture.
  studio.changeFurnitures(1, 2);
  pass(1);
  expect(slot.node.texture.label).toMatch(/sofa_2\.png$/);
  studio.changeFurnitures(1, 0);
  // No time passes in between: an emptied place loses its width at once.
  expect(slot.node.width).toBe(0);
});

test('the reel of a seat turns only while somebody works there', async () => {
  const { scene, gameMgr, pass } = await openScene([new TestStaff(1, Job.DJ)]);
  const studio = scene.avatarLayer.searchBuilding(1)! as any;
  const reel = studio.parts[3].animation;
  const [worker] = gameMgr.workers;
  expect(reel.playing).toBe(true);
  worker.rest();
  // Stops within the call of `rest`, whereas the start after `checkJob` is given a moment.
  expect(reel.playing).toBe(false);
  worker.checkJob();
  pass(0.1);
  expect(reel.playing).toBe(true);
});

test('a notice board tells of its tap', async () => {
  const company = await openScene();
  const heard = hear(company);
  company.tapMap(715, 315);
  // Only the id follows; unlike a building, a board gives no place.
  expect(heard).toEqual(['CLICK_BUILDING_PART 4']);
});

test('another map takes the place of the first one and leaves nothing behind', async () => {
  const company = await openScene([new TestStaff(1, Job.DJ), new TestStaff(2)]);
  const { scene, gameMgr, pass, loaded, mapManager } = company;
  // Nodes of the scene, timers, tweens and textures still awaited: whatever a former map leaves
  // behind raises one of them.
  const count = () => {
    let nodes = 0;
    const visit = (node: any) => {
      nodes++;
      node.children.forEach(visit);
    };
    visit(scene);
    return [nodes, timer.size, tween.size, textures.waiting];
  };
  pass(0.5);
  const before = count();
  // Ends on the map it began with, as the counts can be compared only for the same map.
  for (const map of [1, 0, 1, 0]) {
    gameMgr.changeMap(map);
    pass(7);
    await loaded();
  }
  // Loading the current map once more must not leave a second set of its nodes either.
  gameMgr.changeMap(0);
  pass(0.1);
  await loaded();
  pass(0.5);
  expect(count()).toEqual(before);
  expect(mapManager.curMap?.id).toBe(0);
  scene.dispose();
  expect([scene.destroyed, stage.numChildren]).toEqual([true, 0]);
});
