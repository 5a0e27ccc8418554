/*
 * Draws a television studio as one SVG string, 720 wide and h high. The pieces of the list are
 * joined in paint order, so what comes later covers what came before: wall, disc, truss and beams,
 * then floor and stage, then cameras and audience. Heights hang on h and on the line where wall
 * and floor meet, so the scene stretches with the screen.
 */
import { beams, crowd, glow, sparkles } from './backdrops';
import { each, floor, type Place, rect, shape } from './placeParts';
import { truss } from './stage';
import { icon, round } from './svg';

/**
 * Both rings of lamps take these in turn. The full ring has 24 lamps, a multiple of 3, so its last
 * lamp and its first differ too.
 */
const BULBS = ['#fff6c8', '#ff8ac4', '#8fe6ff'];

/** A camera on its stand, looking at the stage. `side` is -1 for one that looks to the right. */
const camera = (x: number, y: number, size: number, side: number) =>
  `<g transform="translate(${x} ${round(y)}) scale(${side * size} ${size})"><path d="M0 30L-52 210M0 30L52 210M0 30V200" stroke="#1a1038" stroke-width="12" stroke-linecap="round"/><rect x="-70" y="-46" width="130" height="84" rx="14" fill="#2c1d5c" stroke="#150b2c" stroke-width="5"/><rect x="-58" y="-36" width="70" height="30" rx="8" fill="#6a52b8"/><path d="M-70 -22L-112 -40V32L-70 16Z" fill="#4a368c" stroke="#150b2c" stroke-width="5" stroke-linejoin="round"/><circle cx="-112" cy="-4" r="14" fill="#8fe6ff"/><circle cx="36" cy="-24" r="9" fill="#ff5a6e"/><path d="M-40 -46Q-8 -92 40 -46" fill="none" stroke="#150b2c" stroke-width="9"/></g>`;

/** Where shows are made: a wall of light, a round stage, cameras and an audience. */
export const tvStudio: Place = (h, random) => {
  const ground = h * 0.5;
  const wall = (i: number) => {
    // The bars are 76 wide and 92 apart. The absolute sine keeps each between 0.62 and 0.8 of the
    // ground height; bar 0 gets 0.62, which is about 397 when h is 1280.
    const [x, high] = [i * 92 - 20, ground * (0.62 + 0.18 * Math.abs(Math.sin(i * 1.1)))];
    return rect(
      x,
      ground - high,
      76,
      high,
      [['#ff7ac0', '#7a4ae8', '#37d0f0'][i % 3], '#4a28a8'],
      14,
      'opacity=".55"',
    );
  };
  return [
    rect(0, 0, 720, h, ['#2a1470', '#5a2cc0', '#b04ad0', '#ff8ab0']),
    each(9, wall),
    glow(360, h * 0.28, 380, '#ff9ae0', 0.75),
    `<circle cx="360" cy="${round(h * 0.28)}" r="218" fill="#2b1670" stroke="#ffd45a" stroke-width="12"/>`,
    `<circle cx="360" cy="${round(h * 0.28)}" r="186" fill="#ff6db4" stroke="#fff" stroke-width="5"/>`,
    `<circle cx="360" cy="${round(h * 0.28)}" r="176" fill="#7a3ae0"/>`,
    each(24, (i) => {
      // Steps of 15 degrees, 24 of which close the circle. The radius 202 lies midway between the
      // discs of 186 and 218.
      const angle = (i * Math.PI) / 12;
      return `<circle cx="${round(360 + 202 * Math.cos(angle))}" cy="${round(h * 0.28 + 202 * Math.sin(angle))}" r="9" fill="${BULBS[i % 3]}"/>`;
    }),
    icon('glowing-star', 360, h * 0.28, 250),
    truss(-10, 74, 730, 74, 30),
    ...[90, 250, 470, 630].map((x, i) =>
      beams(x, 84, h * 0.62, [['#fff0c0', '#ff9ae0', '#9fe6ff', '#ffe27a'][i]], 1, 0.42),
    ),
    each(4, (i) => rect([90, 250, 470, 630][i] - 24, 78, 48, 44, ['#5a48a0', '#241650'], 10)),
    floor(ground, h, ['#d88af0', '#7a3ad0', '#3a1c80'], '#2a1260'),
    `<ellipse cx="360" cy="${round(ground + 120)}" rx="340" ry="96" fill="#3a1a88"/><ellipse cx="360" cy="${round(ground + 104)}" rx="336" ry="92" fill="#ffd9f2"/><ellipse cx="360" cy="${round(ground + 104)}" rx="290" ry="74" fill="#f08ad8"/>`,
    each(25, (i) => {
      // From 0 to 180 degrees with both ends, hence 25 lamps for 24 steps. As y grows downward,
      // this is the front half of the rim; lamp 12 stands at its lowest point.
      const angle = (i * Math.PI) / 24;
      return `<circle cx="${round(360 + 330 * Math.cos(angle))}" cy="${round(ground + 112 + 92 * Math.sin(angle))}" r="7" fill="${BULBS[i % 3]}"/>`;
    }),
    shape(`M250 ${ground + 196}H470L560 ${h}H160Z`, ['#fff/.3', '#fff/.04']),
    camera(92, ground + 190, 1.1, -1),
    camera(640, ground + 170, 1, 1),
    crowd(random, 720, h - 20, 90, '#1c0d48'),
    sparkles(random, 30, 720, ground, 11),
  ].join('');
};
