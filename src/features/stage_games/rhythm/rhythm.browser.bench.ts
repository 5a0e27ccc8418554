import { bench, describe } from 'vitest';
import { clock, stage } from '../../../engine';
import { EventDispatcher } from '../../../engine/events/EventDispatcher';
import { openGame } from '../../../testing/openGame';
import { PageId } from '../../../ui/registry/PageId';
import { pages } from '../pages';
import { OsuNoteConfig } from './OsuNoteConfig';
import { RhythmGame } from './RhythmGame';

const musicMgr = Object.assign(new EventDispatcher(), { getMusicRecordData: () => ({ total_score: 1000 }) });
const game = await openGame(pages, { musicMgr, clientDataRemoteMgr: { getCommonBit: () => true } });
const { playTime } = (await game.open(PageId.MUSIC_OSU_GAME, (page) => {
  page.setData(1, true);
  // A minute of thirty notes a second, more than any song has, again and again.
  const notes = Array.from({ length: 100_000 }, (_, i) => {
    // Steps of 37 and 91 scatter the notes over x 100 to 599 and y 150 to 949, the same in each
    // run.
    const place = [100 + ((37 * i) % 500), 150 + ((91 * i) % 800)];
    return new OsuNoteConfig(i + 1, 0, 2500 + 30 * i, (i % 4) + 1, (i % 9) + 1, place, 0, true);
  });
  // Replaces the game after setData, so that the page plays these notes.
  (page as any).game = new RhythmGame(notes, { base: 1, hand: 1, marks: [100, 60, 10], superHold: 3000 });
})) as any;

/** Script alone: the drawing itself is the device's. */
const { gl } = stage.renderer;
for (const call of ['drawElements', 'drawArrays', 'bufferData', 'bufferSubData', 'clear'] as const)
  gl[call] = () => {};

const frame = () => {
  clock.step(16);
  stage.frame();
};
// Runs 9600 ms ahead. The first note is due at 2500, so by then old notes leave while new ones
// come.
for (let i = 0; i < 600; i++) frame();

describe('a frame of the rhythm game', () => {
  // The base line: what the frame costs beyond this is the share of the game.
  bench('without it', () => {
    game.root.visible = false;
    playTime.stop('bench');
    frame();
  });
  bench('with more than a hundred notes on the screen', () => {
    game.root.visible = true;
    playTime.go('bench');
    frame();
  });
});
