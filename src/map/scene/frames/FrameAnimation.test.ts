/*
 * Checks how `FrameAnimation` counts time into pictures: four letters stand for the pictures, and
 * the letters seen after each step are joined into one string.
 */
import { expect, test } from 'vitest';
import { FrameAnimation } from './FrameAnimation';

function animate(options: Partial<FrameAnimation<string>> = {}) {
  const animation = new FrameAnimation<string>();
  animation.textures = [...'abcd'];
  // The options come after the pictures, because a new list sets the speed back to 1.
  Object.assign(animation, { baseFrameTime: 0.1 }, options);
  return animation;
}
const play = (animation: FrameAnimation<string>, ms: number, steps = 1) =>
  Array.from({ length: steps }, () => {
    // The update comes first, so the first letter seen is already "b" after 100 ms. A missing
    // picture joins as nothing.
    animation.update(ms);
    return animation.texture;
  }).join('');

test.each([
  ['once', {}, 'bcddd'],
  ['again and again', { loop: true }, 'bcdab'],
  ['backwards once', { isBack: true }, 'cbaaa'],
  ['at half the speed', { animationSpeed: 2 }, 'abbcc'],
])('pictures play %s', (_, options, seen) => {
  const animation = animate(options);
  // Turning round at "a" leaves no pictures to play, so the run has to begin at the fourth.
  if (options && 'isBack' in options) animation.gotoAndPlay(4);
  expect(play(animation, 100, 5)).toBe(seen);
});

test('a door that turns round goes on from where it is', () => {
  const door = animate();
  expect(play(door, 100, 2)).toBe('bc');
  // At "c" one picture of the way back counts as passed, so "b" comes next.
  door.isBack = true;
  expect(play(door, 100, 3)).toBe('baa');
  expect(door.playing).toBe(false);
});

test('a picture beyond the last one is the last one', () => {
  const animation = animate({ loop: true });
  animation.gotoAndStop(99);
  expect([animation.texture, play(animation, 100)]).toEqual(['d', 'd']);
  animation.gotoAndPlay(3);
  expect(play(animation, 100, 2)).toBe('da');
});

test('without pictures nothing is shown, and new ones begin at the first', () => {
  const animation = animate({ animationSpeed: 5 });
  // At 500 ms a picture, 1100 ms lead to the third, so the restart below is a real change.
  play(animation, 1100);
  animation.textures = [];
  expect(play(animation, 100)).toBe('');
  animation.textures = ['x', 'y'];
  expect([animation.texture, animation.animationSpeed]).toEqual(['x', 1]);
});
