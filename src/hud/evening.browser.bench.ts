/*
 * Measures the script time of single frames and of a whole hour on one main screen, which all
 * benches share.
 */
import { bench, describe } from 'vitest';
import { clock, stage } from '../engine';
import { liveThrough } from '../testing/evening';
import { openHud } from '../testing/openHud';

const game = await openHud();
game.activityMgr.quests = 112;
// Lets what the opening started settle before anything is measured.
game.wait(2000);

/** Script alone: the drawing itself is the device's. */
const { gl } = stage.renderer;
for (const call of ['drawElements', 'drawArrays', 'bufferData', 'bufferSubData', 'clear'] as const)
  gl[call] = () => {};

const frame = () => {
  clock.step(16);
  stage.frame();
};

describe('a frame of the main screen', () => {
  bench('without it', () => {
    game.root.visible = false;
    frame();
  });
  bench('with nothing new', () => {
    // The bench before has hidden the root, and the one after needs it visible too.
    game.root.visible = true;
    frame();
  });
  bench('with changes of the player', () => {
    // Values taken from the clock differ from frame to frame, so the screen has something new to
    // show.
    game.change((player) => {
      player.SetBanknote(clock.now);
      player.SetTourTime(clock.now % 1e6);
      player.SetForce(clock.now % 900);
    });
    frame();
  });
});

describe('an hour on the main screen', () => {
  // One run without warmup, since each would be 225,000 steps of 16 ms.
  const once = { iterations: 1, time: 0, warmupIterations: 0, warmupTime: 0 };
  bench('225,000 frames without their drawing', () => liveThrough(game, 225_000), once);
});
