/*
 * Builds the keyframe animations of a walking, singing or dancing figure as plain data, once, when
 * the module loads. Small helpers turn a few numbers into tracks, one bone and one property each;
 * the animations spread these lists together, and `actions` gives them the names they are asked
 * for by. Looping animations end on the values they start with, so the restart shows no jump. The
 * others start and end near the standing pose, with the upper arms at 13 and -13. Negative `y` is
 * up: the jump in `happy` peaks at -70.
 */
import type { SkeletonAnimation, SkeletonTrack } from '../../src/engine/animation/skeletonData';

type Property = SkeletonTrack['property'];
/**
 * Carries no easing, because `move` adds the same one to each key. Tracks that need another
 * easing, or none, are built without `move`, as in `faces` and `hold`.
 */
type Key = [time: number, value: number];

const smooth = 'sineInOut';

/** Moves smoothly through the given values. */
const move = (bone: string, property: Property, keys: Key[]): SkeletonTrack => ({
  bone,
  property,
  keys: keys.map(([time, value]) => [time, value, smooth]),
});

/** Swings `amount` to both sides of `center`, `times` times within `length`. */
function swing(
  bone: string,
  property: Property,
  length: number,
  amount: number,
  center = 0,
  times = 1,
  early = false,
): SkeletonTrack {
  const keys: Key[] = [];
  const way = early ? -1 : 1;
  // Two keys for each full swing plus one to close it, so the first and last values are equal and
  // a loop joins up. `length` 900, `amount` 18 and `times` 1 give 18 at 0, -18 at 450 and 18 at
  // 900. With `early` the signs turn round, which sets paired limbs against each other.
  for (let i = 0; i <= times * 2; i++)
    keys.push([Math.round((length * i) / (times * 2)), center + (i % 2 ? -way : way) * amount]);
  return move(bone, property, keys);
}

/**
 * A single key at 0 is enough for a value that does not change during the animation.
 */
const hold = (bone: string, property: Property, value: number): SkeletonTrack => ({
  bone,
  property,
  keys: [[0, value]],
});

/** Which face shows from which time on; the others are hidden. */
function faces(changes: [time: number, face: 'calm' | 'blink' | 'sing'][]): SkeletonTrack[] {
  // Each face gets a key at each change, 1 for the one named and 0 for the other two, so exactly
  // one is chosen at a time. In `stand` the key at 2300 sets blink to 1 and calm and sing to 0.
  // The easing is 'step' because a gradual change would show two faces half transparent.
  return ['calm', 'blink', 'sing'].map((bone) => ({
    bone,
    property: 'alpha',
    keys: changes.map(([time, face]) => [time, face === bone ? 1 : 0, 'step']),
  }));
}

/**
 * Height and width run against each other: at time 0 the body is at 1.012 in height and 0.994 in
 * width, half a swing later at 0.988 and 1.006. Both swing around 1, the natural size.
 */
const breath = (length: number, times = 1): SkeletonTrack[] => [
  swing('body', 'sy', length, 0.012, 1, times),
  swing('body', 'sx', length, 0.006, 1, times, true),
];

/**
 * The right arm mirrors the left: its centers have the opposite sign and it swings `early`. At
 * time 0 the upper arms are at 16 and -16, the forearms at -5 and 5.
 */
const hanging = (length: number, times = 1): SkeletonTrack[] => [
  swing('armL', 'rot', length, 3, 13, times),
  swing('armR', 'rot', length, 3, -13, times, true),
  swing('foreL', 'rot', length, 3, -8, times),
  swing('foreR', 'rot', length, 3, 8, times, true),
];

/** The right hand holds the microphone to the mouth. */
const microphone = (length: number, times: number): SkeletonTrack[] => [
  hold('mic', 'alpha', 1),
  swing('armR', 'rot', length, 3, -35, times),
  swing('foreR', 'rot', length, 4, 185, times, true),
];

/**
 * Breath and arms swing twice while head and hair swing once, which hides the repetition. The hair
 * goes against the head. The two blinks last 120 and 100 of the 3200, and the calm face at the end
 * is also the one at the start.
 */
const stand: SkeletonAnimation = {
  length: 3200,
  loop: true,
  tracks: [
    ...breath(3200, 2),
    ...hanging(3200, 2),
    swing('head', 'rot', 3200, 1.6),
    swing('hair', 'rot', 3200, 1.2, 0, 1, true),
    ...faces([
      [0, 'calm'],
      [2300, 'blink'],
      [2420, 'calm'],
      [2560, 'blink'],
      [2660, 'calm'],
    ]),
  ],
};

/**
 * One full stride, used for walking and running with other numbers. Each arm swings against the
 * leg on its side: with `reach` 18, `legL` starts at 18 and `armL` at -9.8. A shin bends up to 1.3
 * times `reach`, here 23.4, while its leg comes forward. The body rises by `bounce` at a quarter
 * and at three quarters, when the legs pass each other at 0. The tracks close on their first
 * values, so `length` must also be the length of the animation.
 */
const steps = (length: number, reach: number, bounce: number): SkeletonTrack[] => [
  swing('legL', 'rot', length, reach),
  swing('legR', 'rot', length, reach, 0, 1, true),
  move('shinL', 'rot', [
    [0, 0],
    [length * 0.25, 0],
    [length * 0.75, reach * 1.3],
    [length, 0],
  ]),
  move('shinR', 'rot', [
    [0, reach * 1.3],
    [length * 0.25, reach * 1.3],
    [length * 0.5, 0],
    [length, reach * 1.3],
  ]),
  swing('armL', 'rot', length, reach * 1.1, 10, 1, true),
  swing('armR', 'rot', length, reach * 1.1, -10),
  hold('foreL', 'rot', -18),
  hold('foreR', 'rot', -18),
  move('root', 'y', [
    [0, 0],
    [length * 0.25, -bounce],
    [length * 0.5, 0],
    [length * 0.75, -bounce],
    [length, 0],
  ]),
  swing('head', 'rot', length, 2),
  ...faces([[0, 'calm']]),
];

/**
 * The right arm belongs to `microphone`, so only the left one has gestures here; a second track
 * for `armR` or `foreR` would compete with it. Body and head lean opposite ways, starting at 3 and
 * -4. Breath comes four times in 2400, twice as often as the sway.
 */
const sing: SkeletonAnimation = {
  length: 2400,
  loop: true,
  tracks: [
    ...breath(2400, 4),
    ...microphone(2400, 2),
    move('armL', 'rot', [
      [0, 30],
      [600, 95],
      [1200, 60],
      [1800, 110],
      [2400, 30],
    ]),
    move('foreL', 'rot', [
      [0, 10],
      [600, 40],
      [1200, 20],
      [1800, 45],
      [2400, 10],
    ]),
    swing('body', 'rot', 2400, 3, 0, 2),
    swing('head', 'rot', 2400, 4, 0, 2, true),
    ...faces([
      [0, 'sing'],
      [900, 'blink'],
      [1300, 'sing'],
      [2000, 'calm'],
      [2100, 'sing'],
    ]),
  ],
};

/**
 * A beat is 480: the hip reaches one side at 0 and the other at 480, and the root is highest
 * halfway, at 240. The nine root keys end on an even index, thus on 0 as they began. Body and head
 * turn against each other, while both legs lean the same way around 4 and -4.
 */
const dance: SkeletonAnimation = {
  length: 1920,
  loop: true,
  tracks: [
    swing('hip', 'x', 1920, 14, 0, 2),
    move(
      'root',
      'y',
      [0, 240, 480, 720, 960, 1200, 1440, 1680, 1920].map((time, i) => [time, i % 2 ? -14 : 0]),
    ),
    swing('body', 'rot', 1920, 6, 0, 2, true),
    swing('head', 'rot', 1920, 6, 0, 2),
    swing('legL', 'rot', 1920, 7, 4, 2),
    swing('legR', 'rot', 1920, 7, -4, 2),
    move('armL', 'rot', [
      [0, 40],
      [480, 125],
      [960, 40],
      [1440, 80],
      [1920, 40],
    ]),
    move('foreL', 'rot', [
      [0, 60],
      [480, 20],
      [960, 60],
      [1440, -50],
      [1920, 60],
    ]),
    move('armR', 'rot', [
      [0, -80],
      [480, -40],
      [960, -125],
      [1440, -40],
      [1920, -80],
    ]),
    move('foreR', 'rot', [
      [0, 50],
      [480, -60],
      [960, -20],
      [1440, -60],
      [1920, 50],
    ]),
    ...faces([
      [0, 'sing'],
      [960, 'blink'],
      [1440, 'sing'],
    ]),
  ],
};

/** A jump with both arms up. */
const happy: SkeletonAnimation = {
  length: 1500,
  loop: false,
  tracks: [
    move('root', 'y', [
      [0, 0],
      [150, 10],
      [420, -70],
      [700, 0],
      [820, 6],
      [1000, -30],
      [1200, 0],
      [1500, 0],
    ]),
    move('body', 'sy', [
      [0, 1],
      [150, 0.94],
      [420, 1.04],
      [700, 0.96],
      [1000, 1.02],
      [1200, 1],
      [1500, 1],
    ]),
    move('armL', 'rot', [
      [0, 13],
      [150, 0],
      [420, 118],
      [1150, 112],
      [1500, 13],
    ]),
    move('armR', 'rot', [
      [0, -13],
      [150, 0],
      [420, -118],
      [1150, -112],
      [1500, -13],
    ]),
    move('foreL', 'rot', [
      [0, -8],
      [420, 36],
      [700, 20],
      [900, 40],
      [1150, 30],
      [1500, -8],
    ]),
    move('foreR', 'rot', [
      [0, 8],
      [420, -36],
      [700, -20],
      [900, -40],
      [1150, -30],
      [1500, 8],
    ]),
    move('legL', 'rot', [
      [0, 0],
      [420, 14],
      [700, 0],
      [1500, 0],
    ]),
    move('legR', 'rot', [
      [0, 0],
      [420, -14],
      [700, 0],
      [1500, 0],
    ]),
    move('head', 'rot', [
      [0, 0],
      [420, -4],
      [900, 4],
      [1500, 0],
    ]),
    ...faces([
      [0, 'calm'],
      [200, 'blink'],
      [1200, 'sing'],
      [1400, 'calm'],
    ]),
  ],
};

/** A wave and a wink to whoever tapped. */
const wave: SkeletonAnimation = {
  length: 1800,
  loop: false,
  tracks: [
    ...breath(1800, 2),
    move('armR', 'rot', [
      [0, -13],
      [250, -112],
      [1500, -112],
      [1800, -13],
    ]),
    move('foreR', 'rot', [
      [0, 8],
      [250, -50],
      [500, -10],
      [750, -60],
      [1000, -10],
      [1250, -60],
      [1500, -30],
      [1800, 8],
    ]),
    move('armL', 'rot', [
      [0, 13],
      [250, 42],
      [1500, 42],
      [1800, 13],
    ]),
    move('foreL', 'rot', [
      [0, -8],
      [250, -95],
      [1500, -95],
      [1800, -8],
    ]),
    move('body', 'rot', [
      [0, 0],
      [300, -4],
      [1500, -4],
      [1800, 0],
    ]),
    move('head', 'rot', [
      [0, 0],
      [300, 8],
      [900, 4],
      [1500, 8],
      [1800, 0],
    ]),
    ...faces([
      [0, 'calm'],
      [250, 'sing'],
      [900, 'blink'],
      [1300, 'sing'],
      [1650, 'calm'],
    ]),
  ],
};

/**
 * Head and shoulders sink by 500 and come back by 2000. The arms leave 13 and -13 and return
 * there, the middle of the swing in `hanging`, so that standing can follow without a large jump.
 */
const sad: SkeletonAnimation = {
  length: 2000,
  loop: false,
  tracks: [
    move('body', 'rot', [
      [0, 0],
      [500, 3],
      [1600, 3],
      [2000, 0],
    ]),
    move('head', 'rot', [
      [0, 0],
      [500, 9],
      [1000, 5],
      [1500, 9],
      [2000, 0],
    ]),
    move('head', 'y', [
      [0, 0],
      [500, 10],
      [1600, 10],
      [2000, 0],
    ]),
    move('armL', 'rot', [
      [0, 13],
      [500, 4],
      [1600, 4],
      [2000, 13],
    ]),
    move('armR', 'rot', [
      [0, -13],
      [500, -4],
      [1600, -4],
      [2000, -13],
    ]),
    ...faces([[0, 'calm']]),
  ],
};

/**
 * Several names share one object, such as `happy` and `win` or `sing` and `pose1`, so a change to
 * one shows under the other too. Walking and running differ only in the numbers for `steps`: a run
 * takes 560 instead of 900, with a reach of 34 instead of 18. The length is given twice and must
 * agree.
 */
export const actions: Record<string, SkeletonAnimation> = {
  stand,
  pose: wave,
  pose1: sing,
  pose2: dance,
  walk: { length: 900, loop: true, tracks: steps(900, 18, 8) },
  run: { length: 560, loop: true, tracks: steps(560, 34, 18) },
  happy,
  win: happy,
  loss: sad,
  sing,
  dance,
};
