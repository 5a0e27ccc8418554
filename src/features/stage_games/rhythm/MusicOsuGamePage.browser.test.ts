import { expect, test, vi } from 'vitest';
import { app } from '../../../core/app';
import { clock, EngineEvent, type Node, stage, timer, tween } from '../../../engine';
import { point } from '../../../engine/display/testStage';
import { EventDispatcher } from '../../../engine/events/EventDispatcher';
import { pass } from '../../../engine/testing/pass';
import { openGame } from '../../../testing/openGame';
import { PageId } from '../../../ui/registry/PageId';
import { RecordHandResult } from '../../recording/RecordHandResult';
import { pages } from '../pages';
import type { MusicOsuGamePage } from './MusicOsuGamePage';
import { OsuClickNote } from './OsuClickNote';
import { OsuHoldNote } from './OsuHoldNote';
import type { OsuNoteBase } from './OsuNoteBase';
import { OsuNoteConfig } from './OsuNoteConfig';
import { OsuSuperHold } from './OsuSuperHold';
import { RhythmGame } from './RhythmGame';

const { TYPE_CLICK, TYPE_HOLD, TYPE_DOUBLE } = OsuNoteConfig;
const TITLE_AND_COUNTDOWN = 4200;
const RECORD = 1;
/**
 * A perfect song brings 400 + 600 = 1000, the total expected when it plays itself.
 */
const worth = { base: 400, hand: 600, marks: [100, 60, 10], superHold: 3000 } as const;

type Note = [time: number, type: number, places: number[], hold?: number];

/** The game with notes of the test's own, at the moment when the song begins. */
async function play(notes: Note[], { isAuto = false, isLearning = false } = {}) {
  // An unset bit makes the page begin with the lessons. setCommonBit is a spy because the test of
  // the lessons waits for its call.
  const bits = { getCommonBit: () => !isLearning, setCommonBit: vi.fn() };
  const musicMgr = Object.assign(new EventDispatcher(), {
    handResult: new RecordHandResult(),
    getMusicRecordData: () => ({ total_score: 1000 }),
    sendHandResult: vi.fn(),
  });
  const game = await openGame(pages, { musicMgr, clientDataRemoteMgr: bits });
  game.tell(() => {});
  const before = count();
  const page = await game.open(PageId.MUSIC_OSU_GAME, (opened: MusicOsuGamePage) => {
    opened.setData(RECORD, isAuto);
    // A learning player keeps the page's own song, which is played after the lessons.
    if (isLearning) return;
    const configs = notes.map(
      ([time, type, places, hold], i) =>
        new OsuNoteConfig(i + 1, type, time, (i % 4) + 1, (i % 9) + 1, places, hold, isAuto),
    );
    (opened as any).game = new RhythmGame(configs, worth);
  });
  if (!isLearning) {
    const start = (page as any).playTime;
    // Frames of 4 ms stop close to the start of the song, so the times that a test lets pass
    // afterwards match the times of its notes.
    while (!(page as any).isStart) pass(4);
    expect(start.isRunning).toBe(true);
  }
  const shown = <T extends OsuNoteBase>(kind: abstract new (...args: any[]) => T): T[] =>
    page.view.box_stage.children.filter((node): node is T & Node => node instanceof kind) as T[];
  return { ...game, page, before, shown, musicMgr, bits, result: musicMgr.handResult };
}

/** What a closed page must leave as it was. */
function count() {
  let [nodes, listeners] = [0, 0];
  const visit = (node: Node) => {
    nodes++;
    listeners += node.listening ?? 0;
    for (const child of node.children) visit(child as Node);
  };
  visit(stage as unknown as Node);
  return { nodes, listeners, timers: timer.size, tweens: tween.size };
}

/** A finger whose touch was some milliseconds ago: the frame was slow. */
const strike = (note: Node, ago = 0, pointerId = 1) =>
  note.fire(EngineEvent.MOUSE_DOWN, { time: clock.now - ago, pointerId });

/**
 * Points at the place on the stage where the middle of the node lies, and leaves it to the engine
 * to find what is there. strike, in contrast, fires on the note directly.
 */
const finger = (type: string, node: Node, id: number) => {
  const { x, y } = node.localToGlobal({ x: node.width / 2, y: node.height / 2 });
  point(type, x, y, 'touch', id);
};

test('a tap counts by when it happened, also in frames of a tenth of a second', async () => {
  const { shown, page } = await play([
    [2500, TYPE_CLICK, [200, 400]],
    [4500, TYPE_CLICK, [400, 400]],
    [6500, TYPE_CLICK, [200, 700]],
  ]);
  const { clickArr } = (page as any).game;
  const note = (id: number) => shown(OsuClickNote).find(({ config }) => config.id === id)!;
  pass(2400, 100);
  // After a slow frame two others come before the tap.
  pass(300, 300);
  pass(2, 1);
  // The song stands at about 2702, and a touch 190 ms ago falls at 2512, close enough to 2500 for
  // the last place, the best one.
  strike(note(1), 190);
  expect(clickArr).toEqual([0, 0, 1]);
  pass(1500, 100);
  // At about 4202 this comes some 300 ms before the note's time and counts in the middle place.
  strike(note(2));
  expect(clickArr).toEqual([0, 1, 1]);
  // The third note is left alone until its 6500 have gone by, and counts as missed in the first
  // place.
  pass(2800, 100);
  expect(clickArr).toEqual([1, 1, 1]);
});

test('two fingers hold and let go on their own, wherever they have gone', async () => {
  const { shown, page } = await play([
    [2000, TYPE_HOLD, [200, 400], 2000],
    [2100, TYPE_HOLD, [500, 700], 3000],
  ]);
  const { clickArr } = (page as any).game;
  pass(2000);
  // Sorted by id, so that the order of the children on the stage does not matter.
  const [first, second] = shown(OsuHoldNote).sort((a, b) => a.config.id - b.config.id);
  finger('pointerdown', first, 7);
  finger('pointerdown', second, 8);
  pass(1060);
  // The first finger has slid onto the other note.
  finger('pointerup', second, 7);
  // The counts fit one unit for each 200 ms of a hold: 10 for the first note, of which 6 are
  // earned and 4 missed, and 15 for the second.
  pass(3200);
  // Of the first 5 units and one for the rest; all of the second.
  expect(clickArr).toEqual([4, 0, 6 + 15]);
  finger('pointerup', second, 8);
});

test('the game stands still while the player looks away', async () => {
  const { shown, page } = await play([[2500, TYPE_CLICK, [200, 400]]]);
  pass(2000);
  const { playTime } = page as any;
  playTime.stop('away');
  pass(60_000, 1000);
  playTime.go('away');
  // 2000 + 480 puts the song at about 2480, just before the note; the minute in between must not
  // count.
  pass(480);
  strike(shown(OsuClickNote)[0]);
  expect((page as any).game.clickArr).toEqual([0, 0, 1]);
});

test('a song that plays itself brings everything, and is sent once', async () => {
  const game = await play(
    [
      [2500, TYPE_CLICK, [200, 400]],
      [3500, TYPE_DOUBLE, [200, 600, 500, 600]],
      [4500, TYPE_HOLD, [360, 500], 1000],
    ],
    { isAuto: true },
  );
  pass(4500 + 2500 + 1000 + 800 + 3000 + 1500);
  expect(game.musicMgr.sendHandResult).toBeCalledTimes(1);
  expect(game.result.total_score).toBeCloseTo(1000);
  // One unit for the tap, two for the double, five for the hold of 1000 ms, and 15 for the long
  // hold that ends the song without being among the test's notes.
  expect([game.result.miss[0], game.result.perfect[0]]).toEqual([0, 1 + 2 + 5 + 15]);
  expect(game.root.general.getPage(PageId.MUSIC_OSU_GAME)).toBeUndefined();
});

test('the last note counts up what it will bring, and takes it back when nobody holds it', async () => {
  const game = await play([[2500, TYPE_CLICK, [200, 400]]]);
  pass(2500 + 2600 + 2900);
  expect(Number(game.page.view.label_Score.text)).toBeGreaterThan(350);
  pass(300);
  expect(Number(game.page.view.label_Score.text)).toBeLessThan(10);
  pass(1500);
  // One unit for the tap and 15 for the long hold. What remains is a tenth of a single unit's
  // share: 600 * 0.1 / 16 = 3.75.
  const units = 1 + 15;
  expect(game.result.total_score).toBeCloseTo((600 * 0.1) / units);
  expect(game.musicMgr.sendHandResult).toBeCalledTimes(1);
});

test('who has never played learns each kind of note, and then plays the song', async () => {
  const { page, shown, bits } = await play([], { isLearning: true });
  const tip = () => page.view.label_guide;
  const wait = (done: () => unknown) => {
    // Gives up after 1000 frames, about 16 seconds, so that a lesson that never comes fails the
    // test instead of hanging it.
    for (let i = 0; i < 1000 && !done(); i++) pass(16);
    expect(done()).toBeTruthy();
  };
  wait(() => tip().visible);
  pass(3000);
  strike(shown(OsuClickNote)[0]);
  expect(tip().visible).toBe(false);

  wait(() => tip().visible);
  const doubles = shown(OsuClickNote).filter(({ config }) => config.type === TYPE_DOUBLE);
  strike(doubles[0]);
  // Half of a double is not enough; the tip goes only when both notes are struck.
  expect(tip().visible).toBe(true);
  strike(doubles[1]);
  expect(tip().visible).toBe(false);

  wait(() => tip().visible);
  // Looked up anew at each use, since another note may stand there after a failed try.
  const hold = () => shown(OsuHoldNote)[0];
  finger('pointerdown', hold(), 3);
  // Letting go after 1000 ms is too early: the tip says so, and the hold has to be tried again.
  pass(1000);
  finger('pointerup', hold(), 3);
  expect(tip().innerHTML).toContain('放早了');
  pass(1200);
  finger('pointerdown', hold(), 3);
  pass(3100);
  finger('pointerup', hold(), 3);
  expect(tip().visible).toBe(false);

  wait(() => tip().visible);
  // It grows before it can be pressed.
  pass(400);
  const last = page.view.box_stage.children.find((node) => node instanceof OsuSuperHold) as OsuSuperHold;
  finger('pointerdown', last, 4);
  wait(() => !tip().visible);
  finger('pointerup', last, 4);
  wait(() => bits.setCommonBit.mock.calls.length);
  pass(TITLE_AND_COUNTDOWN + 100);
  expect((page as any).isStart).toBe(true);
  expect((page as any).game.notes.length).toBeGreaterThan(20);
});

test('after two thousand notes the page leaves nothing behind', async () => {
  // A note every 30 ms, each tenth one a hold of 600 ms: 1800 taps, and 200 holds of 3 units each.
  const notes = Array.from(
    { length: 2000 },
    (_, i): Note => [
      2500 + 30 * i,
      i % 10 ? TYPE_CLICK : TYPE_HOLD,
      [100 + ((37 * i) % 500), 150 + ((91 * i) % 800)],
      600,
    ],
  );
  const { page, before, shown } = await play(notes, { isAuto: true });
  pass(20_000);
  // Notes are used again: there are never more than can be seen at once.
  const most = shown(OsuClickNote).length + (page as any).freeClick.length;
  expect(most).toBeLessThan(200);
  // Brings the song to about 65000, past the last note at 2500 + 30 * 1999 = 62470 and its end.
  pass(45_000);
  expect((page as any).game.clickArr).toEqual([0, 0, 1800 + 200 * 3]);
  page.close();
  // Guides look around a little later.
  pass(2000);
  expect(count()).toEqual(before);
  expect(app.uiRoot.general.getPage(PageId.MUSIC_OSU_GAME)).toBeUndefined();
});
