/*
 * Runs a FrameClip on a real stage with a clock moved by hand, so each picture can be worked out
 * from the time passed. It covers waiting for pictures, a single round, late frames in a loop and
 * the choice of frames from an atlas. An empty timer at the end shows that the clip has let go of
 * its frame loop.
 */
import { beforeAll, expect, it } from 'vitest';
import { stage } from '../display/Stage';
import { colorTexture, openStage } from '../display/testStage';
import { EngineEvent } from '../events/EngineEvent';
import { clock } from '../time/Clock';
import { timer } from '../time/Timer';
import { FrameClip, framesOf } from './FrameClip';

beforeAll(() => openStage());

const pictures = ['#ff0000', '#00ff00', '#0000ff'].map((color) => colorTexture([[color]]));

function pass(ms: number): void {
  clock.step(ms);
  stage.frame();
}

it('shows the picture that belongs to the time, however late a frame comes', () => {
  clock.manual();
  const clip = stage.addChild(new FrameClip());
  let completed = 0;
  clip.listen(EngineEvent.COMPLETE, clip, () => completed++);
  clip.interval = 100;
  clip.play(false);
  // Without pictures the length is 0 and time waits, so this second is not counted later.
  pass(1000);
  clip.textures = pictures;
  expect([clip.index, clip.width]).toEqual([0, 10]);
  // The times add up to 60, 120, 180, 280 and 340; the last passes the end at 300 and keeps
  // picture 2.
  for (const [ms, index] of [
    [60, 0],
    [60, 1],
    [60, 1],
    [100, 2],
    [60, 2],
  ]) {
    pass(ms);
    expect(clip.index).toBe(index);
    expect(clip.texture).toBe(pictures[index]);
  }
  expect([completed, clip.isPlaying, timer.size]).toEqual([1, false, 0]);

  clip.play();
  // Four rounds of 300 leave 50 ms, which is picture 0.
  pass(1250);
  expect([clip.index, clip.isPlaying]).toEqual([0, true]);
  clip.destroy();
  expect(timer.size).toBe(0);
});

it('finds its frames in an atlas by prefix, in the order of their numbers', () => {
  const [a, b, c] = pictures;
  // The higher number comes first here, so the result depends on sorting and not on the order of
  // the map.
  const frames = new Map([
    ['fx/glow/10010.png', b],
    ['fx/glow/10002.png', a],
    ['fx/glow/x10002.png', c],
  ]);
  expect(framesOf({ prefix: 'fx/glow/', sources: [], frames }, 'fx/glow/')).toEqual([a, b]);
  expect(framesOf({ prefix: 'fx/glow/', sources: [], frames }, 'fx/glow/x')).toEqual([c]);
});
