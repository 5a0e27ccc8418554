/*
 * Drives the text input as a player would, with taps, key events and a real browser field, and
 * follows what the control reports. Before each test a new input is put on the shared stage and
 * its events are written into one list. The field exists only while the input has the focus, so
 * the tests look it up in the page anew each time.
 */
import { beforeAll, beforeEach, expect, it, vi } from 'vitest';
import { stage } from '../display/Stage';
import { openStage, point, tap } from '../display/testStage';
import { EngineEvent } from '../events/EngineEvent';
import { timer } from '../time/Timer';
import { TextInput } from './TextInput';

let input: TextInput;
const heard: string[] = [];

beforeAll(() => openStage());
beforeEach(() => {
  // Emptied in place, because the listeners and the tests share this one array.
  heard.length = 0;
  input = Object.assign(stage.addChild(new TextInput()), { x: 100, y: 200, width: 300, height: 60 });
  for (const event of [EngineEvent.FOCUS, EngineEvent.BLUR, EngineEvent.INPUT, EngineEvent.ENTER]) {
    input.listen(event, heard, () => heard.push(event));
  }
});

const field = () => document.querySelector('input')!;
/**
 * Mimics a keyboard: the browser field changes first, then tells of it. With `isComposing` the
 * control leaves the letters alone until something else makes it take them.
 */
function type(text: string, isComposing = false): void {
  field().value += text;
  field().dispatchEvent(new InputEvent('input', { isComposing }));
}

it('puts a real field over itself while it is written in', () => {
  tap(150, 230, 'touch');
  expect(document.activeElement).toBe(field());
  const box = field().getBoundingClientRect();
  const canvas = stage.canvas.getBoundingClientRect();
  // Page pixels for one canvas pixel, needed because the page may show the canvas scaled.
  const pixel = canvas.width / stage.canvas.width;
  expect((box.left - canvas.left) / pixel).toBeCloseTo(100, 0);
  expect(box.width / pixel).toBeCloseTo(300, 0);
  input.x = 200;
  // The field is moved once a frame, so the new place shows only after one.
  stage.frame();
  expect((field().getBoundingClientRect().left - canvas.left) / pixel).toBeCloseTo(200, 0);

  type('艺人');
  // Code 229 belongs to a sign still being put together and must not count; only 13 does, so
  // "enter" is heard once.
  for (const keyCode of [229, 13])
    field().dispatchEvent(new KeyboardEvent('keydown', { key: 'Enter', keyCode }));
  point('pointerdown', 600, 900);
  // An empty timer shows that closing has also ended the work done each frame.
  expect([input.text, input.focus, field(), timer.size]).toEqual(['艺人', false, null, 0]);
  expect(heard).toEqual(['focus', 'input', 'enter', 'blur']);
});

it('takes only what is allowed, once a sign is put together', () => {
  input.restrict = 'a-z0-9_\\]';
  input.maxChars = 5;
  input.focus = true;
  type('Ab-c]', true);
  expect(input.text).toBe('');
  // The field now holds "Ab-c]1_2x"; the filter leaves "bc]1_2x", and five letters of it are
  // "bc]1_".
  type('1_2x');
  expect([input.text, field().value]).toEqual(['bc]1_', 'bc]1_']);
  input.restrict = '^a-z';
  input.text = '';
  type('aB艺');
  expect(input.text).toBe('B艺');
});

it('has all that the player sees written, also from a keyboard that still holds on to the last word', () => {
  input.focus = true;
  type('anna', true);
  // Enter takes over the letters even though no event has ended the composing.
  field().dispatchEvent(new KeyboardEvent('keydown', { key: 'Enter', keyCode: 13 }));
  expect([input.text, heard.at(-1)]).toEqual(['anna', 'enter']);
  type(' berg', true);
  // A press on the stage closes the field, which takes its value one last time.
  point('pointerdown', 600, 900);
  expect([input.text, input.focus]).toEqual(['anna berg', false]);
});

it('is lifted above a keyboard that takes its place, until no finger is on the game', () => {
  const { top } = stage.canvas.getBoundingClientRect();
  const lifted = () => top - stage.canvas.getBoundingClientRect().top;
  // The input ends at 200 + 60 = 260, so a window of 230 hides 30 pixels of it.
  vi.spyOn(document.documentElement, 'clientHeight', 'get').mockReturnValue(230);
  input.focus = true;
  expect(lifted()).toBe(30);
  point('pointerdown', 600, 100);
  // Moving the game back now would pull it away from under the finger, so it stays lifted although
  // the focus is gone.
  expect([input.focus, lifted()]).toEqual([false, 30]);
  point('pointerup', 600, 100);
  stage.frame();
  expect(lifted()).toBe(0);
});

it('ends when it leaves the stage, is hidden or destroyed', () => {
  // Destroying comes last, as the same input is put back on the stage for each way of leaving.
  for (const leave of [() => input.removeSelf(), () => (input.visible = false), () => input.destroy()]) {
    stage.addChild(input);
    input.visible = true;
    input.focus = true;
    leave();
    stage.frame();
    expect(document.querySelector('input')).toBeNull();
  }
  expect(timer.size).toBe(0);
});
