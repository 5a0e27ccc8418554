/*
 * Draws one step of a moving person, of the robot, or of the small signs that show work, for a
 * given picture name. The recipes turn the step number into a time `t` from 0 up to but not
 * including 1; a movement turns `t` into a `Pose`, and `drawWalker` puts limbs, torso and head
 * together from that pose and the person's looks. `walkerFrames` lists the names for a folder from
 * the same `movements`, `turned` and `steps`, so the names it gives have to stay in the form the
 * recipe pattern reads.
 */
import { density } from '../../map/layout';
import { personRandom, personWish } from '../people/cast';
import { drawHead } from '../people/head';
import { inventPerson, type Person } from '../people/traits';
import type { Recipe } from '../recipe';
import { icon, round, shade } from '../svg';

/**
 * The people on the map, some seventy units tall. They look to the lower left, or to the upper right with their back to
 * us; the game mirrors them for the other two ways. (0, 0) lies between their feet.
 */

type Point = readonly [x: number, y: number];

/** One step of a movement. Left is the side that is farther from us. */
interface Pose {
  /** How far each foot is ahead, and how high it is lifted. */
  feet: readonly [left: Point, right: Point];
  /** Where the hands are, seen from the shoulder. */
  hands: readonly [left: Point, right: Point];
  /** The hip is lower than when standing. */
  seat?: boolean;
  /**
   * Added to y, which grows downwards: above 0 the body sinks, below 0 it rises. The feet stay
   * where they are.
   */
  bob?: number;
  /**
   * Degrees by which the head turns; the torso stays upright.
   */
  tilt?: number;
  /**
   * Goes before the person's own mood. Without it that mood is kept, except that 'open' becomes
   * 'smile'.
   */
  mood?: Person['mood'];
  /** Held in the hand that is nearer to us. */
  holds?: 'phone' | 'pen' | 'microphone' | 'sticks';
}

const { PI, sin, cos, max, abs } = Math;

/** On the ground: a step ahead, and from one hip to the other. */
const AHEAD: Point = [-0.9, 0.45];
/**
 * Both directions fall by half of what they go sideways, the same slope as the ground in `spot`.
 * Ahead is the lower left, across the lower right, so the right hip lies lower in the picture and
 * nearer to us.
 */
const ACROSS: Point = [0.9, 0.45];

const still: Pose['feet'] = [
  [0, 0],
  [0, 0],
];
/**
 * The knee of a seated person is 8 ahead of the hip, so a foot 9 ahead lets the shin hang almost
 * straight down.
 */
const seated: Pose['feet'] = [
  [9, 0],
  [9, 0],
];

/** Movements by the first digit of their pictures; `t` goes from 0 to 1. */
const movements: Record<string, (t: number) => Pose> = {
  // The feet swing against each other, and each hand against the foot of its own side. At `t` =
  // 0.25 `step` is 1: the left foot is 7 ahead and the right one 7 behind, while the left hand is
  // at x = 3, to the back, and the right at -2, to the front.
  1: (t) => {
    const step = sin(t * PI * 2);
    // The cosine is above 0 just while that foot moves ahead, so a foot is lifted on its way
    // forward and slides back on the ground. The check on `t` keeps both feet down in the first
    // picture, where the left one would otherwise be up by 3.4.
    const lift = (phase: number) => max(0, cos(t * PI * 2 + phase)) * abs(t % 1 ? 3.4 : 0);
    return {
      feet: [
        [7 * step, lift(0)],
        [-7 * step, lift(PI)],
      ],
      hands: [
        [-2 + 5 * step, 12 - abs(step)],
        [3 - 5 * step, 12 - abs(step)],
      ],
      bob: -abs(sin(t * PI * 2)) * 1.3,
      tilt: step * 1.5,
    };
  },
  // With four pictures the sine runs through 0, 1, 0, -1, so the head leans 5 degrees one way and
  // then the other. The mouth is open in the first three pictures and the last one is a happy
  // face.
  2: (t) => ({
    feet: still,
    hands: [
      [-8 - 2 * sin(t * PI * 2), 1],
      [-9, -1 + sin(t * PI * 2)],
    ],
    bob: abs(sin(t * PI * 2)),
    tilt: 5 * sin(t * PI * 2),
    mood: t < 0.75 ? 'open' : 'happy',
  }),
  // The right hand rests above its shoulder, beside the head, and holds the phone there while the
  // left one gestures. The mouth is open for the first two of the four pictures.
  3: (t) => ({
    feet: still,
    hands: [
      [-8 - 3 * sin(t * PI * 2), 5 - 4 * sin(t * PI * 2)],
      [3, -8],
    ],
    tilt: 2 * sin(t * PI * 2),
    mood: t < 0.5 ? 'open' : 'smile',
    holds: 'phone',
  }),
  // The right hand goes along from x = -12 to -6 and up and down by 1, as in writing. Comparing
  // `t` with 0.5 is exact, because the third of four steps is 2 / 4.
  4: (t) => ({
    seat: true,
    feet: seated,
    hands: [
      [-8, 8],
      [-9 + 3 * sin(t * PI * 2), 7 - abs(cos(t * PI * 2))],
    ],
    tilt: 3 + 2 * sin(t * PI * 2),
    mood: t === 0.5 ? 'happy' : 'smile',
    holds: 'pen',
  }),
  // `t % 0.5` is 0 in the first and third picture and 0.25 in the others, so the hands swap
  // between high and low from one picture to the next. In the first the right hand is up at -4 and
  // the left down at 6.
  5: (t) => ({
    seat: true,
    feet: seated,
    hands: [
      [-10, t % 0.5 ? -3 : 6],
      [-8, t % 0.5 ? 6 : -4],
    ],
    bob: t % 0.5 ? 1 : 0,
    tilt: 7 * sin(t * PI * 2),
    mood: 'happy',
    holds: 'sticks',
  }),
  // The hands stay close together in front; just the body and the head sway. No mood is given, so
  // the person's own shows.
  6: (t) => ({
    seat: true,
    feet: seated,
    hands: [
      [-5, 10],
      [-4, 10],
    ],
    bob: 0.5 * sin(t * PI * 2),
    tilt: 1.5 * sin(t * PI * 2),
  }),
  // The hands go up and down in turn: in the second picture the left is at 8 and the right at 4.
  7: (t) => ({
    seat: true,
    feet: seated,
    hands: [
      [-9, 6 + 2 * sin(t * PI * 2)],
      [-9, 6 - 2 * sin(t * PI * 2)],
    ],
    tilt: 1.5 * sin(t * PI * 2),
  }),
};

/**
 * Running is walking with longer and higher steps. The added 1 keeps both feet off the ground
 * throughout: at `t` = 0.25 the left foot is 10.5 ahead and 1 up, at 0.5 the right one is up by
 * 3.4 * 1.6 + 1 = 6.44. The cast is needed because `map` returns an array of unknown length and
 * not a pair.
 */
const run = (t: number): Pose => {
  const pose = movements[1](t);
  return {
    ...pose,
    feet: pose.feet.map(([ahead, up]) => [ahead * 1.5, up * 1.6 + 1]) as unknown as Pose['feet'],
    hands: [
      [-7 + 4 * sin(t * PI * 2), 4],
      [-5 - 4 * sin(t * PI * 2), 4],
    ],
    tilt: -6,
  };
};

const INK = '#3c2a50';

/** A bent limb with an outline, from a joint over its knee or elbow. */
const limb = (points: readonly Point[], width: number, color: string): string => {
  const d = points.map(([x, y], i) => `${i ? 'L' : 'M'}${round(x)} ${round(y)}`).join('');
  const draw = (paint: string, wide: number) =>
    `<path d="${d}" fill="none" stroke="${paint}" stroke-width="${round(wide)}" stroke-linecap="round" stroke-linejoin="round"/>`;
  // The darker stroke goes first and is 1.8 wider, so 0.9 of it shows on either side as the
  // outline. In the other order it would cover the limb.
  return draw(shade(color, -0.45), width + 1.8) + draw(color, width);
};

interface Clothes {
  sleeve: string;
  top: string;
  leg: string;
  shoe: string;
  skirt?: string;
}

/**
 * Girls wear a skirt unless the outfit is a suit or a hoodie, and then their legs are bare. With a
 * dress the skirt takes the cloth of the top, so both read as one piece; otherwise it takes the
 * accent colour. Sleeves in the colour of the skin stand for bare arms.
 */
function clothesOf({ outfit, cloth, accent, girl, skin }: Person): Clothes {
  const top = outfit === 'suit' ? shade(cloth, -0.3) : outfit === 'jacket' ? shade(cloth, -0.2) : cloth;
  const wearsSkirt = girl && outfit !== 'suit' && outfit !== 'hoodie';
  return {
    top,
    sleeve: outfit === 'dress' || outfit === 'idol' ? skin : top,
    leg: wearsSkirt ? skin : outfit === 'suit' ? shade(cloth, -0.48) : '#4a5484',
    shoe: shade(accent, -0.1),
    skirt: wearsSkirt ? (outfit === 'dress' ? cloth : accent) : undefined,
  };
}

/**
 * Heights above the ground, written as positive numbers; the drawing code negates them, since up
 * is below 0.
 */
const HIP = 15;
const SEAT = 15;
const SHOULDER = 30;

/**
 * Joints are worked out first and then painted from back to front. Index 0 is the left side and 1
 * the right in `feet` and `hands` alike, whichever way the person looks.
 */
function drawWalker(person: Person, pose: Pose, isAway: boolean): string {
  const { feet, hands, bob = 0, tilt = 0, seat = false, holds } = pose;
  const clothes = clothesOf(person);
  // Turns every offset ahead or across around when the person is seen from behind, so that one
  // pose serves both views.
  const way = isAway ? -1 : 1;
  const rise = seat ? SEAT : HIP;
  const lean = bob;
  const side = (i: number) => (i === 0 ? -1 : 1) * way;

  const leg = (i: number) => {
    const across = side(i) * 3.4;
    const [ahead, up] = feet[i];
    const hip: Point = [ACROSS[0] * across, -rise + ACROSS[1] * across + lean];
    const foot: Point = [
      ACROSS[0] * across + AHEAD[0] * ahead * way,
      ACROSS[1] * across + AHEAD[1] * ahead * way - up - 1.5,
    ];
    // Seated, the thigh points ahead. Standing, the knee is halfway between hip and foot and moves
    // forward with the lift: a foot up by 3.4 pushes it about 2.4 to the left, and a foot on the
    // ground leaves the leg straight.
    const knee: Point = seat
      ? [hip[0] + AHEAD[0] * 8 * way, hip[1] + AHEAD[1] * 8 * way + 1]
      : [(hip[0] + foot[0]) / 2 + AHEAD[0] * up * 0.8 * way, (hip[1] + foot[1]) / 2];
    const toe: Point = [foot[0] + AHEAD[0] * 3.2 * way, foot[1] + AHEAD[1] * 3.2 * way + 0.4];
    return limb([hip, knee, foot], 5.4, clothes.leg) + limb([foot, toe], 4.6, clothes.shoe);
  };
  const shoulder = (i: number): Point => [
    side(i) * 6.6,
    -SHOULDER + side(i) * 1.4 + lean + (seat ? HIP - SEAT : 0),
  ];
  // Only x is turned for the back view; the height of a hand is the same from both sides.
  const handAt = (i: number): Point => {
    const [x, y] = shoulder(i);
    return [x + hands[i][0] * way, y + hands[i][1]];
  };
  const arm = (i: number) => {
    const from = shoulder(i);
    const hand = handAt(i);
    // The elbow is 2 further out and 3.4 lower than the middle of the arm, so the arm stays bent
    // even when stretched.
    const elbow: Point = [(from[0] + hand[0]) / 2 + side(i) * 2, (from[1] + hand[1]) / 2 + 3.4];
    return `${limb([from, elbow, hand], 4.4, clothes.sleeve)}<circle cx="${round(hand[0])}" cy="${round(hand[1])}" r="2.7" fill="${person.skin}" stroke="${shade(person.skin, -0.42)}" stroke-width="0.9"/>`;
  };

  // From behind, the left side is the one nearer to us, because `side` swaps them.
  const near = way > 0 ? 1 : 0;
  const far = 1 - near;
  // An open mouth belongs to talking, so a person whose own mood is 'open' smiles until a pose
  // asks for it.
  const { front, behind, back } = drawHead({
    ...person,
    mood: pose.mood ?? (person.mood === 'open' ? 'smile' : person.mood),
  });
  const headAt = `translate(${round(isAway ? 1 : -1)} ${round(-46.5 + lean)}) rotate(${round(tilt)}) scale(0.335)`;
  const hairBehind = isAway ? '' : `<g transform="${headAt}">${behind}</g>`;
  const head = `<g transform="${headAt}">${isAway ? back : `<g transform="matrix(0.97 0.03 0 1 -2 0)">${front}</g>`}</g>`;
  // Later parts cover earlier ones, so the far leg and arm come before the near ones. Facing us,
  // the near arm passes in front of the head and a held thing lies beneath both; from behind, the
  // head covers the arm, and what is held is left out.
  const legs = leg(far) + leg(near);
  return [
    `<ellipse cx="0" cy="-1" rx="13" ry="6" fill="#2c1a52" opacity="0.24"/>`,
    hairBehind,
    legs,
    arm(far),
    torso(person, clothes, rise - lean, isAway),
    isAway ? '' : thing(holds, handAt(near), handAt(far)),
    isAway ? arm(near) + head : head + arm(near),
  ].join('');
}

function torso(
  { outfit, accent, skin }: Person,
  { top, skirt }: Clothes,
  rise: number,
  isAway: boolean,
): string {
  const dark = shade(top, -0.45);
  // `rise` comes in with the bob already taken off, so hip and neck move together: a bob of 1
  // makes it 14, which puts the hip at -12 instead of -13 and the neck at -33 instead of -34.
  const [hip, neck] = [-rise + 2, -SHOULDER - 4 + (15 - rise)];
  const body = `<path d="M-7.500 ${round(neck + 3)}Q0 ${round(neck - 1.5)} 7.500 ${round(neck + 3)}L7 ${round(hip)}Q0 ${round(hip + 3.5)} -7 ${round(hip)}Z" fill="${top}" stroke="${dark}" stroke-width="1.100" stroke-linejoin="round"/>`;
  const lower = skirt
    ? `<path d="M-6.800 ${round(hip - 4)}L-10.500 ${round(hip + 5)}Q0 ${round(hip + 9)} 10.500 ${round(hip + 5)}L6.800 ${round(hip - 4)}Z" fill="${skirt}" stroke="${shade(skirt, -0.45)}" stroke-width="1.100" stroke-linejoin="round"/>`
    : '';
  const y = round(neck + 4);
  // The chest shows what sets the outfits apart: shirt and tie, hood and cords, an open jacket, or
  // a star for the rest. Nothing of it is seen from behind.
  const front = isAway
    ? ''
    : outfit === 'suit'
      ? `<path d="M-4.500 ${y - 1}L-1 ${y + 9}L3 ${y - 1}Z" fill="#fff"/><path d="M-1 ${y}L-2.200 ${y + 5}L-1 ${y + 8}L0.300 ${y + 5}Z" fill="${accent}"/>`
      : outfit === 'hoodie'
        ? `<path d="M-6 ${y}Q-1 ${y + 6} 5 ${y}" fill="none" stroke="${shade(top, -0.25)}" stroke-width="2"/><path d="M-3 ${y + 3}v4M1 ${y + 3}v4" stroke="#fff" stroke-width="0.900"/>`
        : outfit === 'jacket'
          ? `<path d="M-4 ${y - 1}L-3 ${y + 12}H2L3 ${y - 1}Z" fill="${shade(accent, 0.5)}"/>`
          : `<path d="M-1 ${y + 2}l1.300 2.600 2.800 0.300 -2.100 1.900 0.600 2.800 -2.600 -1.400 -2.600 1.400 0.600 -2.800 -2.100 -1.900 2.800 -0.300z" fill="${accent}"/>`;
  return `<path d="M-2.500 ${round(neck + 2)}h5v-4h-5z" fill="${shade(skin, -0.14)}"/>${body}${lower}${front}`;
}

/**
 * Takes both hands because the sticks need two; phone and pen use the near one. The result is
 * empty when nothing is held.
 */
function thing(kind: Pose['holds'], [x, y]: Point, [fx, fy]: Point): string {
  const stick = (px: number, py: number) =>
    `<path d="M${round(px)} ${round(py)}l-9 -3" stroke="#c98a52" stroke-width="1.800" stroke-linecap="round"/>`;
  if (kind === 'phone')
    return `<rect x="${round(x - 2)}" y="${round(y - 6)}" width="4" height="8" rx="1" fill="${INK}"/>`;
  if (kind === 'pen')
    return `<path d="M${round(x)} ${round(y)}l-3 5" stroke="#ffb02e" stroke-width="2" stroke-linecap="round"/>`;
  return kind === 'sticks' ? stick(x, y) + stick(fx, fy) : '';
}

/** The robot of the company, with a face on its screen. */
function drawRobot(motion: string, t: number): string {
  const swing = sin(t * PI * 2);
  // Places of the hands measured from the robot's feet, not from the shoulder as in a `Pose`.
  // Movements without an entry use those of 3.
  const arms: Record<string, readonly [Point, Point]> = {
    2: [
      [-15, -30 - 4 * swing],
      [15, -22],
    ],
    3: [
      [-17, -26 - 9 * swing],
      [17, -26 + 9 * swing],
    ],
    4: [
      [-13, -42 - 2 * swing],
      [13, -42 + 2 * swing],
    ],
  };
  const [left, right] = arms[motion] ?? arms[3];
  const [white, blue] = ['#f2f6ff', '#4fb4f0'];
  const rim = `stroke="#5a6a98" stroke-width="1.200"`;
  // The eyes close to two short lines in the second picture of movement 2, a blink once per round.
  const eyes =
    motion === '2' && t === 0.25
      ? '<path d="M-6 -52h4M3 -52h4" stroke="#7dffe0" stroke-width="2.400" stroke-linecap="round"/>'
      : '<circle cx="-5" cy="-52" r="2.400" fill="#7dffe0"/><circle cx="5" cy="-52" r="2.400" fill="#7dffe0"/>';
  const bob = motion === '3' ? abs(swing) * -2 : 0;
  // Shadow and base stay outside the group that sways, so the robot rocks on a foot that stands
  // still.
  return `<ellipse cy="-1" rx="15" ry="7" fill="#2c1a52" opacity="0.24"/><ellipse cy="-4" rx="11" ry="5.500" fill="${blue}" ${rim}/><g transform="translate(0 ${round(bob)}) rotate(${round(3 * swing)})">${limb(
    [[-9, -29], left],
    4.6,
    white,
  )}<path d="M-11 -32Q0 -38 11 -32L9 -9Q0 -4 -9 -9Z" fill="${white}" ${rim}/><path d="M9 -32L7.500 -9Q4 -6.500 0 -6L2 -35Q6 -35 11 -32Z" fill="#cfdcf4"/><circle cx="-1" cy="-21" r="5" fill="${blue}" ${rim}/><path d="M-2.500 -18.500v-5l4 -1v5" stroke="#fff" stroke-width="1.300" fill="none"/><path d="M0 -66V-72" stroke="#5a6a98" stroke-width="1.800"/><circle cy="-73" r="3" fill="${swing > 0 ? '#ff5f8f' : '#ffd34f'}" ${rim}/><rect x="-17" y="-68" width="34" height="28" rx="12" fill="${white}" ${rim}/><rect x="-13" y="-63" width="25" height="18" rx="8" fill="#2a2f5c"/>${eyes}<path d="M-3 -47.500q3 2.500 6 0" stroke="#7dffe0" stroke-width="1.600" fill="none" stroke-linecap="round"/><rect x="-20" y="-58" width="5" height="10" rx="2.500" fill="${blue}" ${rim}/><rect x="15" y="-58" width="5" height="10" rx="2.500" fill="${blue}" ${rim}/>${limb(
    [[9, -29], right],
    4.6,
    white,
  )}<circle cx="${left[0]}" cy="${round(left[1])}" r="3.200" fill="${blue}" ${rim}/><circle cx="${right[0]}" cy="${round(right[1])}" r="3.200" fill="${blue}" ${rim}/></g>`;
}

const WIDTH = 76;
const HEIGHT = 84;
/** Below the feet. */
const MARGIN = 6;

/**
 * Must stay below 10: the names and the pattern of the recipe have room for one digit.
 */
const walkSteps = 8;
const steps = (motion: string): number => (motion === '1' ? walkSteps : 4);
/** Movements that are seen from behind too. */
const turned = ['1', '2', '6', '7'];

/** Names of the pictures of a person: digit of the movement, 1 for the back, and the step from 1. */
export const walkerFrames = (folder: string): string[] =>
  Object.keys(movements).flatMap((motion) =>
    (turned.includes(motion) ? ['0', '1'] : ['0']).flatMap((side) =>
      Array.from({ length: steps(motion) }, (_, i) => `${folder}/${motion}${side}00${i + 1}.png`),
    ),
  );

const size = [WIDTH * density, HEIGHT * density] as const;
/**
 * Puts the point between the feet in the middle of the width and 78 of the 84 units down, then
 * scales the figure.
 */
const placed = (svg: string): string =>
  `<g transform="translate(${size[0] / 2} ${(HEIGHT - MARGIN) * density}) scale(${density})">${svg}</g>`;

/** Signs that rise beside a head, one after the other. */
const rising = (signs: readonly string[], t: number): string =>
  signs
    .map((sign, i) => {
      // The signs are spread evenly over the round: of two, one starts at 0 when the other is at
      // 0.5. The remainder sends a sign back to the start once it is through.
      const part = (t + i / signs.length) % 1;
      // Fades in and out over the way up, so the jump from the top back to the bottom is not seen.
      const opacity = round(sin(part * PI));
      return (
        opacity &&
        icon(sign, (i % 2 ? 1 : -1) * (21 + 3 * sin(part * 6)), -44 - 26 * part, 11, `opacity="${opacity}"`)
      );
    })
    .join('');

/** What is seen of the work of a person: keys that are struck, a song, a score. */
const traces: Record<string, (t: number) => string> = {
  // Three short strokes fly off from the hands in a fan, twice per round and a third apart. Their
  // distance grows from 4 towards 9: at `t` = 0.25 the middle one is at 4 + 5 * 0.83, about 8.2.
  Work1: (t) => {
    const lines = [0, 1, 2].map((i) => {
      const far = 4 + 5 * ((t * 2 + i / 3) % 1);
      const turn = -2.6 + i * 0.55;
      return `M${round(-12 + cos(turn) * far)} ${round(-27 + sin(turn) * far)}l${round(cos(turn) * 2.4)} ${round(sin(turn) * 2.4)}`;
    });
    return `<path d="${lines.join('')}" stroke="#fff" stroke-width="1.6" stroke-linecap="round"/>`;
  },
  LuYin: (t) => rising(['musical-note', 'musical-notes'], t),
  XieGe: (t) => rising(['musical-score', 'sparkles'], t),
};

export const walkerRecipes: Recipe[] = [
  {
    pattern: /^scene\/avatar\/(?:worker|other)\/(\w+)\/(\d)([01])00(\d)\.png$/,
    size,
    draw: ({ match: [, name, motion, side, step] }) => {
      // Steps count from 1, so the last of four gives 0.75 and not 1; the first picture then
      // follows without a repeated one.
      const t = (Number(step) - 1) / steps(motion);
      if (name === 'robot') return placed(drawRobot(motion, t));
      // For this one name movement 2 is the run, still in four steps. A digit without a movement
      // walks.
      const move = name === 'baoan' && motion === '2' ? run : (movements[motion] ?? movements[1]);
      // The person is worked out again for each picture from the name alone, so the looks hold
      // between steps as long as the same name leads to the same random numbers.
      return placed(drawWalker(inventPerson(personRandom(name), personWish(name)), move(t), side === '1'));
    },
    rigid: true,
  },
  {
    pattern: /^scene\/effect\/\w+?(Work1|LuYin|XieGe)\/1000(\d)\.png$/,
    size,
    // These effects have eight steps. The pattern admits just the names that are keys of `traces`.
    draw: ({ match: [, work, step] }) => placed(traces[work]((Number(step) - 1) / 8)),
    rigid: true,
  },
];
