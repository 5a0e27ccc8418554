/*
 * Plays whole recordings on the stage, with the ring and line games opened by the recording page
 * itself. `openStage` prepares the player and a song row, `until` moves game time on until
 * something appears, and `hit` or `finger` send the input. Results are read from `handResult` and
 * from the `record_start` messages sent. Some tests reach into private fields such as `rings`,
 * `game` and `points` through `any`, so renaming those breaks the tests without a type error.
 */
import { expect, test, vi } from 'vitest';
import { app } from '../../core/app';
import { clock, EngineEvent, type Node, stage, timer, tween } from '../../engine';
import { point } from '../../engine/display/testStage';
import { TemplateStore } from '../../templates/TemplateStore';
import { openFeature } from '../../testing/openFeature';
import { loaded, pass } from '../../testing/openUi';
import { press } from '../../testing/press';
import { pages as popups } from '../../ui/popups/pages';
import { PageId } from '../../ui/registry/PageId';
import { RecordHandResult } from '../recording/RecordHandResult';
import { MusicGame2Page } from '../stage_games/lines/MusicGame2Page';
import { MusicGamePage } from '../stage_games/rings/MusicGamePage';
import { PERFECT_FROM } from '../stage_games/rings/RingGame';
import { pages } from './pages';

/**
 * The value of the recording page's `stage` once the four parts, 0 to 3, are over.
 */
const TUTORS = 4;

/** A recording of two artists has come to the stage. */
async function openStage(song: object = {}, services: object = {}) {
  const game = await openFeature({ ...popups, ...pages, MusicGame2Page, MusicGamePage }, services);
  // A copy, so the template itself stays unchanged. `song` comes last and overrides the defaults;
  // `drum_time` holds the number of rings in each of the four parts.
  const row = { ...TemplateStore.getChangpianTempById(1)!, drum_time: [2, 0, 1, 1], step: 0, ...song };
  vi.spyOn(TemplateStore, 'getChangpianTempById').mockReturnValue(row);
  game.tell(({ player }) => {
    player.SetCompanyScale(1);
    player.SetJieQu(3);
    player.SetRecordStarInfo('[3,7]');
    player.SetRecordTutorInfo('[]');
    player.SetRecordResultInfo(JSON.stringify({ id: 1, total_score: 1000, much_prefect: [0.5, 0, 0, 0] }));
  });
  app.musicMgr.handResult = new RecordHandResult();
  // Marks the first hit as done; otherwise the first ring would wait for the player.
  app.localStorageMgr.setFirstHit(1);
  const { general } = app.uiRoot;
  return {
    ...game,
    reports: () => game.sent.filter(([name]) => name === 'record_start'),
    rings: () => general.getPage(PageId.MUSIC_GAME),
    line: () => general.getPage(PageId.MUSIC_GAME2),
  };
}
type Game = Awaited<ReturnType<typeof openStage>>;

const hit = (button: Node) => button.fire(EngineEvent.MOUSE_DOWN, { time: clock.now });
const countNodes = (node: Node): number =>
  node.children.reduce((all, child) => all + countNodes(child as Node), 1);
/**
 * What a page could leave behind: nodes, listeners, timers and tweens. Taken before opening and
 * after closing, the two lists must be equal.
 */
const burden = () => [countNodes(stage), stage.listening, timer.size, tween.size];

/**
 * `most` is game time in milliseconds, not real time. Awaiting `loaded` after each step lets
 * pending loads finish, which moving the clock alone would not do.
 */
async function until(found: () => unknown, most = 60_000): Promise<void> {
  for (let waited = 0; !found(); waited += 100) {
    if (waited > most) throw new Error('it never comes');
    pass(100, 50);
    await loaded();
  }
}

/** Hits every ring of the open game where it is perfect. */
async function playRings(game: Game): Promise<void> {
  const page = game.rings()!;
  await until(() => (page as any).rings.length);
  // The first wait ends 20 ms inside the perfect range, and the second reaches the next ring if
  // there is one.
  for (const wait of [PERFECT_FROM + 20, 1200]) {
    pass(wait, 100);
    // In a part with one ring the page may be gone before the second hit.
    if (page.view) hit(page.view.btn_hit);
  }
}

test('a song is played part by part, and its score is told once', async () => {
  const game = await openStage();
  pass(1000);
  const before = burden();
  const page = await game.open(PageId.MUSIC_RECORDING);
  for (const [stageNumber, rings] of [2, 0, 1, 1].entries()) {
    await until(game.rings);
    const open = game.rings()!;
    if (rings) await playRings(game);
    // Compares with the old page, since the next part may already have opened one of its own.
    await until(() => game.rings() !== open);
    expect(app.musicMgr.handResult!.stage_score[stageNumber]).toBeGreaterThan(0);
  }
  await until(() => game.reports().length);
  // Leaves time for a second report, which would break the count below.
  pass(5000);
  expect(game.reports()).toHaveLength(1);
  const result = JSON.parse(game.reports()[0][1] as string);
  // `perfect` and `perfect_num` together give the rings of each part: 1 + 1, 0, 1 and 1, as in
  // `drum_time`.
  expect([result.perfect, result.perfect_num, result.miss]).toEqual([
    [1, 0, 1, 1],
    [1, 0, 0, 0],
    [0, 0, 0, 0],
  ]);
  const { stageScore } = app.musicMgr.getMusicRecordData()!;
  const played = [...stageScore, ...result.stage_score].reduce((all, score) => all + score, 0);
  // The total must equal the parts it is made of: the scores the record already had plus those
  // played here.
  expect(result.total_score).toBeCloseTo(played);

  page.close();
  // What was to happen later finds its node gone only then.
  pass(3000);
  expect(burden()).toEqual(before);
});

test('a skip ends song and game at once, and a second tap tells nothing more', async () => {
  const game = await openStage();
  await game.open(PageId.MUSIC_RECORDING);
  await until(game.rings);
  const { btn_skip } = game.rings()!.view;
  // Both taps come in the same frame, before the page can close.
  press(btn_skip);
  press(btn_skip);
  await until(() => !game.rings());
  pass(5000);
  expect([game.reports().length, app.uiRoot.general.isOpened(PageId.MUSIC_RECORDING)]).toEqual([1, false]);
});

test('rings stand still while the player reads how he may skip', async () => {
  const game = await openStage();
  vi.spyOn(TemplateStore, 'getOpen_configTempById').mockReturnValue({ open_lzdg: 9 } as any);
  await game.open(PageId.MUSIC_RECORDING);
  await until(game.rings);
  const page = game.rings()!;
  await until(() => (page as any).rings.length);
  pass(600);
  press(page.view.btn_skip);
  await loaded();
  // The array is taken before the pause and read again after it, so the game must go on adding to
  // this same one.
  const { judged } = (page as any).game;
  pass(5000);
  expect(judged).toEqual([]);
  app.uiRoot.general.close(PageId.ONEBUTTONEALERT);
  // The ring has now run 600 + 500 ms. Had the 5000 ms of reading counted too, this hit would come
  // far too late.
  pass(500);
  hit(page.view.btn_hit);
  expect(judged).toEqual([2]);
});

test('the first ring ever waits for the player', async () => {
  const game = await openStage();
  app.localStorageMgr.setFirstHit(0);
  await game.open(PageId.MUSIC_RECORDING);
  await until(game.rings);
  const page = game.rings()!;
  // Far longer than a ring lasts, yet the hit is still judged right, and `getFirstHit` then
  // returns 1.
  pass(9000, 100);
  hit(page.view.btn_hit);
  expect([(page as any).game.judged, app.localStorageMgr.getFirstHit()]).toEqual([[2], 1]);
});

test('a right tap counts, though the game hears of it after a slow frame', async () => {
  const game = await openStage();
  await game.open(PageId.MUSIC_RECORDING);
  await until(game.rings);
  const page = game.rings()!;
  await until(() => (page as any).rings.length);
  const { begin, playTime } = page as any;
  // Takes off the play time already gone, so that the clock stops 20 ms inside the perfect range.
  pass(PERFECT_FROM + 20 - (playTime.now - begin));
  pass(300, 300);
  // The event carries the moment of the tap, 300 ms before the frame in which it is handled.
  // Judged by the current clock, it would be late.
  page.view.btn_hit.fire(EngineEvent.MOUSE_DOWN, { time: clock.now - 300 });
  expect((page as any).game.judged).toEqual([2]);
});

test('one finger joins the points of the tutors, whatever another one does', async () => {
  const game = await openStage({ step: 1, drum_time: [0, 0, 0, 0] });
  await game.open(PageId.MUSIC_RECORDING);
  await until(game.line);
  const page = game.line()!;
  const { points } = page as any;
  // Sends one pointer event for a finger. It ends at the last point of `way`, and the places
  // passed on the way go along in the same event.
  const finger = (id: number, type: string, ...way: number[]) => {
    const places = way.map((i) => page.view.box_game.localToGlobal(points[i]));
    const { x, y } = places.at(-1)!;
    point(`pointer${type}`, x, y, 'touch', id, places);
  };
  finger(1, 'down', 0);
  // The second finger goes down, moves and lifts at a point the first has yet to reach; it must
  // neither join that point nor end the line.
  finger(2, 'down', 2);
  finger(2, 'move', 2);
  finger(2, 'up', 2);
  pass(100);
  // A busy browser tells of the whole way at once.
  finger(1, 'move', 1, 2);
  // A call takes the finger away.
  finger(1, 'cancel', 0);
  await until(() => !game.line(), 3000);
  // Points 0, 1 and 2 are joined, though 1 and 2 came in a single event.
  expect(app.musicMgr.handResult!.lianxian).toBe(3);
  expect((app.uiRoot.general.getPage(PageId.MUSIC_RECORDING) as any).stage).toBe(TUTORS);
});

test('tutors tell one after another what they have added', async () => {
  const tutors = [1, 2, 3].map((id) => ({ id, name: `tutor ${id}`, force: 100 * id }));
  const getTutorById = (id: number) => tutors[id - 1];
  const game = await openStage({ quality: 2 }, { tutorMgr: { getTutorById } });
  game.tell(({ player }) => {
    // No tutor has the id 9, so the page must cope with `undefined` for it.
    player.SetRecordTutorInfo('[1,2,3,9]');
    player.SetRecordResultInfo(JSON.stringify({ id: 1, calc_score: 1000, tutor_score: 100 }));
  });
  app.musicMgr.getMusicRecordData(true);
  const { view } = await game.open(PageId.MUSIC_REPORT);
  pass(2600);
  expect([view.btn_close.visible, view.clip_Score.value]).toEqual([false, '900']);
  pass(1300);
  // The count starts at 1000 - 100 = 900. Forces 300 and 200 share the 100 as 35 + 18 = 53 and 35
  // + 12 = 47, which gives 953 and then 1000.
  expect([view.btn_close.visible, view.clip_Score.value]).toEqual([true, '953']);
  pass(2000);
  const rows = [1, 2, 3].map((i) => view[`view_${i}`]);
  expect(rows.map((row) => row.visible && row.label_name.text)).toEqual(['tutor 3', 'tutor 2', false]);
  expect(view.clip_Score.value).toBe('1000');

  // After a pause of the device both come in one frame.
  app.uiRoot.general.close(PageId.MUSIC_REPORT);
  const { view: slow } = await game.open(PageId.MUSIC_REPORT);
  pass(2600);
  // One single frame of 1600 ms; neither tutor's share may be lost in it.
  pass(1600, 1600);
  pass(1000);
  expect(slow.clip_Score.value).toBe('1000');
});
