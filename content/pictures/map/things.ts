/*
 * Answers picture names of cars, passers-by, furniture and equipment with their SVG. A recipe's
 * pattern takes the name apart, its `draw` picks a drawing from the captured parts, and a wrapper
 * moves that drawing from its own origin to the right spot of the picture. `drawn` does this for
 * things that stand on the map and `passing` for what moves across it, while the shop picture is
 * fitted to its size instead.
 */
import { density, frames } from '../../map/layout';
import { fitted } from '../fitted';
import type { Recipe } from '../recipe';
import { radial } from '../svg';
import { type CarKind, car } from './city';
import { equipment, furniture } from './models';
import { edge } from './solid';

/**
 * `foot` is in pixels of the finished picture: the translation stands before the scale, so it is
 * not multiplied by `density`.
 */
const { size, foot } = frames.thing;
const drawn = (svg: string): string =>
  `<g transform="translate(${foot.join(' ')}) scale(${density})">${svg}</g>`;

const passing = (svg: string): string =>
  `<g transform="translate(${frames.passer.foot.join(' ')}) scale(${density})">${svg}</g>`;

const garage = ['#ff5f7a', '#ffc043', '#5f8ff0', '#3fc8a8', '#a678f0', '#ff8f5a', '#4a4a78'];

const traffic: Record<string, readonly [color: string, kind: CarKind]> = {
  taxi: ['#ffc93c', 'small'],
  red: ['#ff6f7a', 'sport'],
  van: ['#f4f1fb', 'van'],
  blue: ['#5aa8f0', 'small'],
  mint: ['#6fd0b0', 'open'],
};

/**
 * The ellipses overlap, so the shadow is deepest in the middle and thins out towards both ends.
 * The gradient's `def` has to go out with them, as their fill refers to it.
 */
const cloudShadow = (): string => {
  const soft = radial('#2c1a72/0.16', '#2c1a72/0.12', '#2c1a72/0');
  const ellipses = [
    [-26, 4, 42, 20],
    [14, -6, 46, 24],
    [34, 8, 34, 16],
  ];
  return (
    soft.def +
    ellipses
      .map(([x, y, rx, ry]) => `<ellipse cx="${x}" cy="${y}" rx="${rx}" ry="${ry}" fill="${soft.fill}"/>`)
      .join('')
  );
};

/**
 * Every bird carries its own faint shadow 38 units further down, which makes it seem to fly above
 * the ground.
 */
const birds = (): string =>
  [
    [0, 0],
    [-20, 4],
    [-13, -16],
    [-40, 12],
  ]
    .map(
      ([x, y]) =>
        `<g transform="translate(${x + 16} ${y})"><ellipse cx="2" cy="34" rx="6" ry="2" fill="#2c1a52" opacity="0.16"/><path d="M-9 -4Q-4 -8 0 -1Q5 -8 11 -5Q5 -3 2 3Q-1 4 -2 2Q-4 -3 -9 -4Z" fill="#fff" stroke="#7f84a8" stroke-width="0.9" stroke-linejoin="round"/></g>`,
    )
    .join('');

/** A sailing boat that goes to the lower right. */
const boat = (): string =>
  `<ellipse cx="0" cy="15" rx="30" ry="11" fill="#fff" opacity="0.45"/><path d="M-25 0L-14 15Q2 24 24 19L30 9L2 2Z" fill="#ff8f6a" ${edge('#ff8f6a')}/><path d="M-25 0L2 2L30 9L4 12Z" fill="#ffe6c8" ${edge('#e8a878')}/><path d="M3 8V-46" stroke="#8a5a34" stroke-width="2.4"/><path d="M6 -44Q30 -20 30 2L6 -3Z" fill="#ffffff" ${edge('#b8c4e4')}/><path d="M0 -40Q-14 -20 -20 -6L0 -3Z" fill="#ffd3dd" ${edge('#e89ab0')}/>`;

/**
 * The keys must match the words in the pattern of the recipe below, which calls the entry without
 * a fallback.
 */
const passers: Record<string, () => string> = { cloud: cloudShadow, birds, boat };

export const thingRecipes: Recipe[] = [
  {
    pattern: /^maps\/part\/car_([a-z]+?)(_back)?\.png$/,
    size: frames.passer.size,
    // An unknown name becomes the taxi. `match[2]` is undefined without `_back`, so `!!` turns it
    // into a plain false. `car_red_back` gives a red sport car seen from behind.
    draw: ({ match }) => passing(car(...(traffic[match[1]] ?? traffic.taxi), !!match[2])),
    rigid: true,
  },
  {
    pattern: /^maps\/part\/(cloud|birds|boat)\.png$/,
    size: frames.passer.size,
    draw: ({ match }) => passing(passers[match[1]]()),
    rigid: true,
  },
  {
    /** The cars of the player, in the car park. */
    pattern: /^maps\/map_item\/\D*(\d+)\.png$/,
    size: [130 * density, 100 * density],
    // The origin of the car lands at (65, 58) of a field of 130 by 100, and the car is drawn 1.3
    // times as large. The colour repeats after seven: number 9 leaves 2, the blue one.
    draw: ({ match }) => {
      const number = Number(match[1]);
      const kinds: CarKind[] = ['sport', 'open', 'small', 'van'];
      const svg = car(garage[number % garage.length], kinds[number % 3]);
      return `<g transform="scale(${density}) translate(65 58) scale(1.3)">${svg}</g>`;
    },
    rigid: true,
  },
  {
    pattern: /^maps\/part\/f(\d)_(\d)\.png$/,
    size,
    draw: ({ match }) => drawn(furniture(Number(match[1]), Number(match[2]))),
    rigid: true,
  },
  {
    pattern: new RegExp(`^maps/part/(${Object.keys(equipment).join('|')})\\.png$`),
    size,
    // The pattern is built from the keys of `equipment`, so a name that matches has a function,
    // and a new entry there is served without a change here.
    draw: ({ match }) => drawn(equipment[match[1]]()),
    rigid: true,
  },
  {
    /** The same furniture in the shop. */
    pattern: /^ui\/zhuangxiu_jj\/f(\d)_(\d)\.png$/,
    size: [160, 130],
    draw: ({ match, width, height }) => fitted(furniture(Number(match[1]), Number(match[2])), width, height),
  },
];
