/*
 * Runs timelines on a real stage while the clock is moved by hand, so each expected value follows
 * from exact milliseconds. Every case builds a fresh view with one named control, starts a
 * timeline on it, lets time pass, and then compares the moved properties with the list of events
 * heard. The size of the timer shows whether anything is still scheduled.
 */
import { beforeAll, beforeEach, expect, it } from 'vitest';
import { Box } from '../display/Node';
import { stage } from '../display/Stage';
import { openStage } from '../display/testStage';
import { EngineEvent } from '../events/EngineEvent';
import type { TimelineData } from '../scene/sceneData';
import { clock } from '../time/Clock';
import { timer } from '../time/Timer';
import { Timeline } from './Timeline';

/**
 * At 10 frames a second a frame lasts 100 ms and a round 1000 ms, so "open" lies at 300 ms. The
 * empty target stands for the view itself.
 */
const data: TimelineData = {
  fps: 10,
  length: 10,
  labels: { open: 3, end: 10 },
  tracks: [
    {
      target: 'btn',
      property: 'x',
      keys: [
        [0, 0],
        [10, 100],
      ],
    },
    {
      target: 'btn',
      property: 'y',
      keys: [
        [0, 5],
        [5, 50, 'step'],
      ],
    },
    {
      target: '',
      property: 'visible',
      keys: [
        [0, true],
        [8, false],
      ],
    },
  ],
};

let view: Box & { btn: Box };
let heard: string[];

beforeAll(() => openStage());
beforeEach(() => {
  clock.manual();
  heard = [];
  view = Object.assign(stage.addChild(new Box()), { btn: new Box() });
  view.addChild(view.btn);
});

function create(): Timeline {
  const timeline = new Timeline(data, view);
  for (const event of [EngineEvent.LABEL, EngineEvent.COMPLETE, EngineEvent.STOPPED]) {
    // A label is noted by its name, the other events by their own.
    timeline.on(event, heard, (name?: string) => heard.push(name ?? event));
  }
  return timeline;
}
function pass(ms: number): void {
  clock.step(ms);
  stage.frame();
}

it('moves the controls of its view with the time and stops at its end', () => {
  const timeline = create();
  timeline.play(0, false);
  pass(250);
  // 250 ms is frame 2.5: x is a quarter of the way, while y holds 5 because its step key jumps
  // only at frame 5.
  expect([view.btn.x, view.btn.y, timeline.index, timeline.isPlaying]).toEqual([25, 5, 2, true]);
  pass(350);
  expect([view.btn.x, view.btn.y, view.visible]).toEqual([60, 50, true]);
  pass(5000);
  expect([view.btn.x, view.visible, timeline.index, timeline.isPlaying]).toEqual([100, false, 10, false]);
  expect(heard).toEqual(['open', 'end', 'complete', 'stopped']);
  expect(timer.size).toBe(0);
});

it('begins anew in a loop, and goes to labels', () => {
  const timeline = create();
  timeline.play('open');
  pass(800);
  // 300 + 800 ms is 100 ms past the end of the round, which is frame 1 of the next.
  expect([view.btn.x, timeline.index]).toEqual([10, 1]);
  expect(heard).toEqual(['open', 'end', 'complete']);
  timeline.gotoAndStop('open');
  pass(500);
  expect([view.btn.x, timeline.isPlaying]).toEqual([30, false]);
});

it('can be played again from inside its own events', () => {
  const timeline = create();
  timeline.on(EngineEvent.COMPLETE, timeline, () => timeline.play('open', false));
  timeline.play(9, false);
  pass(150);
  expect([timeline.index, timeline.isPlaying]).toEqual([3, true]);
  // No "stopped" is heard, because the listener has already started another round.
  expect(heard).toEqual(['end', 'complete', 'open']);
});

it('stands still while its view is not on the stage, and never outlives it', () => {
  const timeline = create();
  view.removeSelf();
  timeline.play();
  pass(100);
  expect([view.btn.x, timer.size]).toEqual([0, 0]);
  stage.addChild(view);
  pass(100);
  pass(100);
  // Two passes of 100 ms move x by 10, not 20: one of them adds no time after the view returns.
  expect(view.btn.x).toBe(10);
  view.removeSelf();
  pass(100);
  pass(100);
  expect([view.btn.x, timer.size]).toEqual([10, 0]);
  stage.addChild(view);
  pass(100);
  pass(100);
  expect(view.btn.x).toBe(20);
  view.destroy();
  pass(100);
  expect(timer.size).toBe(0);
});
