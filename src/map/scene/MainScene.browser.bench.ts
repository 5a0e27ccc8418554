/*
 * Times one frame of the largest map, with a seat for 16 of the staff and 15 more who stroll. The
 * company is set up once while the module loads, and then plays for a while before anything is
 * measured. `play` moves the whole game on by one frame and draws it, `drag` does the same with a
 * moving camera, and the last bench draws without any change. All three share one company, so it
 * is closed with the last.
 */
import { bench, describe } from 'vitest';
import { maps } from '../../../content/map';
import { AppBase } from '../../app/AppBase';
import { managers } from '../../app/managers';
import { clock, stage, timer, tween } from '../../engine';
import { TemplateStore } from '../../templates/TemplateStore';
import { useSampleGame } from '../../testing/sampleGame';
import { askManagersOf, closeCompany, TestStaff } from '../../testing/testCompany';
import { openScene } from './testScene';

const LARGEST = 3;
/** Four seats in each of four departments, and as many on the paths as the company lets out. */
const SEATS = 16;
const STROLLERS = 15;

const staff: TestStaff[] = [];
const company = await openScene(staff, {}, maps[LARGEST].pictures);
const { scene, gameMgr, mapManager, tell, pass, loaded } = company;
// What the buildings show comes from the game's own managers.
await useSampleGame();
askManagersOf(new AppBase(managers), company.services);
const departments = [1, 2, 3, 4];
// Four seats in a row share a department: job 6 has index 5, so it gets type 2 and seat 1.
// Buildings from the fifth on get type 0.
Object.assign(TemplateStore.data, {
  tb_bumen: Array.from({ length: 15 }, (_, i) => ({ id: i + 1, type: departments[i] ?? 0 })),
  tb_job: Array.from({ length: SEATS }, (_, i) => ({
    id: i + 1,
    type: departments[i >> 2],
    pos: i % 4,
    show: 0,
  })),
  tb_staff: Array.from({ length: SEATS + STROLLERS }, (_, i) => ({ id: i + 1, asset: `yg_${i + 1}` })),
});
tell((player) => {
  for (const type of departments) player.SetbuildLv(type - 1, 3);
});
// Ids 17 to 31 and no job; 1 to 16 are kept for those with a seat.
for (let id = 1; id <= STROLLERS; id++) staff.push(new TestStaff(id + SEATS));
mapManager.initMapConf(JSON.parse(JSON.stringify({ tb_map: maps.map(({ record }) => record) })));
gameMgr.changeMap(LARGEST);
pass(5 * STROLLERS + 5);
for (let id = 1; id <= SEATS; id++) {
  staff.push(new TestStaff(id, id));
  gameMgr.readyToAddWorker(staff.at(-1)!);
}
pass(5 * SEATS + 5);
await loaded();
pass(5);

let frames = 0;
function play(): void {
  // The clock goes first, so that all that follows works at the new time; drawing comes last and
  // shows the result.
  clock.step(16);
  mapManager.update();
  gameMgr.update(16);
  scene.update(16);
  timer.update();
  tween.update();
  timer.flush();
  stage.renderer.render(stage.parent!);
}
function drag(): void {
  // Swings between 600 and 1200; one full swing takes about 251 frames.
  scene.cameraFocus.x = 900 + 300 * Math.sin(frames++ / 40);
  play();
}
// More than one full swing, so that work done on first sight of a part of the map is not timed.
for (let i = 0; i < 300; i++) drag();

/** Times the script alone: the software renderer of a test machine would hide it. */
const { gl } = stage.renderer;
const calls = ['drawElements', 'bufferData', 'bufferSubData', 'clear'] as const;
const real = calls.map((call) => gl[call]);
const silent = {
  setup() {
    for (const call of calls) gl[call] = () => {};
  },
  teardown() {
    for (const [i, call] of calls.entries()) gl[call] = real[i] as any;
  },
};

const working = gameMgr.workers.filter(({ pose }) => pose > 0).length;
describe(`a frame of the largest map with ${gameMgr.workers.length} staff, ${working} of them at work`, () => {
  bench('the whole company', play, silent);
  bench('while the player drags the map', drag, silent);
  bench('the same picture again', () => stage.renderer.render(stage.parent!), {
    ...silent,
    // The real calls are put back before the company is closed.
    teardown() {
      silent.teardown();
      closeCompany();
    },
  });
});
