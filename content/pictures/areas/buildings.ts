/*
 * Draws the buildings of the park and of the international area as pieces of SVG. Each drawing
 * function lists its parts as strings and joins them; SVG paints in that order, so a later part
 * covers an earlier one and the lists run from the plot upward and from back to front. Solid parts
 * are placed by two directions on the ground and a height, while icons, signs and written paths
 * use flat picture coordinates around the same origin. Buildings with flowers or houses pass on
 * the random source they are given. The table at the end is the way in and picks the function by
 * the end of a picture's name.
 */
import { concertStage, house, kiosk, moved, parasol } from '../map/city';
import { flowers, tree } from '../map/plants';
import {
  ball,
  block,
  drum,
  edge,
  onLeft,
  onRight,
  outline,
  roundShadow,
  shadow,
  spot,
  tone,
} from '../map/solid';
import type { Random } from '../random';
import { icon, radial, round, star, text } from '../svg';

/**
 * The result is a fragment without an svg element around it, drawn about an origin in the middle
 * of the plot. Drawings that leave nothing to chance take no parameter.
 */
type Building = (random: Random) => string;

const PETALS = ['#ff7ab0', '#ffd34f', '#ffffff'];

/** The plot that a building stands on, with a stone rim. */
export const plot = (grass: string, side = 124): string => {
  // Half a side each way keeps the middle of the plot at the origin. The stone fills the heights
  // from -10 to 0 and the grass, 6 in from the rim, those from 0 to 2.5. Walls that start at
  // height 2 are thus sunk a little into the lawn, and no gap shows below them.
  const half = side / 2;
  return (
    shadow([-half, -half, -8], [side, side], 0.3) +
    block([-half, -half, -10], [side, side, 10], '#efe3cc') +
    block([-half + 6, -half + 6, 0], [side - 12, side - 12, 2.5], grass, { line: 0.8 })
  );
};

const sign = (x: number, y: number, words: string, color: string, size = 15): string => {
  // The text is not measured: each letter counts as 1.05 of its size, plus 14 for the margins.
  // "LIVE" at size 13 gives 4 * 13 * 1.05 + 14 = 68.6.
  const width = words.length * size * 1.05 + 14;
  return `<rect x="${round(x - width / 2)}" y="${y - size * 0.8}" width="${round(width)}" height="${round(size * 1.6)}" rx="6" fill="${color}" stroke="#fff" stroke-width="2"/>${text(words, x, y, { size, fill: '#fff', stroke: tone(color, -0.5), strokeWidth: 1.4 })}`;
};

/**
 * Dashes of 0.1 with round caps become dots as thick as the line, one every 8.6. The line keeps 5
 * from both ends, so a beam 92 wide gets ten bulbs and a pillar 16 wide just one; the width has to
 * be more than 10.
 */
export const bulbs = (wide: number, y: number): string =>
  `<path d="M5 ${y}H${wide - 5}" stroke="#fff6b0" stroke-width="4" stroke-dasharray="0.1 8.500" stroke-linecap="round"/>`;

const festival: Building = (random) =>
  [
    plot('#8fd46a'),
    moved(0, -4, concertStage(false), 0.92),
    icon('balloon', -76, -66, 34),
    icon('balloon', 78, -58, 30),
    flowers(-46, 34, 26, 10, PETALS, random),
    flowers(48, 34, 26, 10, PETALS, random),
  ].join('');

/** A gate of stars at the end of a red carpet. */
const avenue: Building = () => {
  // The carpet lies at height 3, just above the grass at 2.5. Its two gold stripes come later in
  // the same string, or the red would cover them.
  const carpet = `<path d="${outline([-12, -40, 3], [12, -40, 3], [12, 58, 3], [-12, 58, 3])}" fill="#f0506a" ${edge('#f0506a')}/><path d="${outline([-8, -40, 3], [-5, -40, 3], [-5, 58, 3], [-8, 58, 3])}" fill="#ffd34f"/><path d="${outline([5, -40, 3], [8, -40, 3], [8, 58, 3], [5, 58, 3])}" fill="#ffd34f"/>`;
  const stars = [-22, 2, 26, 48].map((b) => {
    // The star is drawn upright around its own origin, flattened to 0.6 and only then moved to its
    // place, so that it seems to lie on the carpet.
    const [x, y] = spot([0, b, 4]);
    return `<path d="${star(0, 0, 7)}" transform="translate(${x} ${y}) scale(1 0.6)" fill="#ffd34f"/>`;
  });
  // The pole ends at height 16. The ball has its middle at 18 and a radius of 3.4, so it reaches
  // down over the end of the pole.
  const post = (a: number, b: number) =>
    drum([a, b, 2], 2, 14, '#d9a441') + ball(...spot([a, b, 18]), 3.4, '#ffd34f');
  // The crossbeam starts at height 62 and comes after the pillars, which end at 68, so it hides
  // their tops. The posts go from -10 to 38, back to front, and nearer ones cover those behind
  // them.
  return [
    plot('#c9a8f0'),
    carpet,
    ...stars,
    block([-40, -46, 2], [16, 16, 66], '#8f6fe8', { left: bulbs(16, 8) }),
    block([24, -46, 2], [16, 16, 66], '#8f6fe8', { left: bulbs(16, 8) }),
    block([-46, -48, 62], [92, 20, 18], '#ff7ab0', { left: bulbs(92, 9) }),
    `<path d="${star(38, -122, 30)}" fill="#ffc93c" stroke="#fff" stroke-width="5" stroke-linejoin="round"/><path d="${star(38, -122, 30)}" fill="#ffc93c" stroke="#b06a0c" stroke-width="2" stroke-linejoin="round"/><path d="${star(35, -126, 14)}" fill="#fff3b0"/>`,
    ...[-10, 14, 38].flatMap((b) => [post(-19, b), post(19, b)]),
  ].join('');
};

/** A round arena under search lights. */
const arena: Building = () => {
  const glow = radial('#fff3b0/0.9', '#fff3b0/0');
  // The tip of the beam is its origin, so it turns about the lamp before it is moved to the rim. A
  // negative turn leans to the left: -18 at the left and 18 at the right spread the two beams
  // apart.
  const beam = (x: number, turn: number, color: string) =>
    `<path d="M0 0L-16 -92H16Z" transform="translate(${x} -44) rotate(${turn})" fill="${color}" opacity="0.38"/>`;
  const arches = Array.from({ length: 9 }, (_, i) => {
    // Nine steps from 0.1 to 0.9 of a half circle keep to the front of the wall, where arches can
    // be seen. The fifth has half of pi: it stands at x 0, y 32, nearest to us, with the strongest
    // opacity of 0.95, and the outer ones fade to about 0.67.
    const angle = Math.PI * (0.1 + i * 0.1);
    const [x, y] = [-Math.cos(angle) * 64, Math.sin(angle) * 32];
    return `<path d="M${round(x - 5)} ${round(y - 6)}v-13a5 5 0 0 1 10 0v13z" fill="#5b3fa8" opacity="${round(0.55 + Math.sin(angle) * 0.4)}"/>`;
  });
  return [
    plot('#8fd46a'),
    roundShadow([0, 0, 0], 46, 0.26),
    drum([0, 0, 2], 46, 34, '#ffd9a0'),
    ...arches,
    drum([0, 0, 36], 49, 8, '#ff8a5a'),
    `<ellipse cy="-45" rx="56" ry="26" fill="#4a3a8c"/><ellipse cy="-42" rx="42" ry="18" fill="#7a5fd8"/>`,
    beam(-34, -18, '#ffe27a'),
    beam(34, 18, '#8fe6ff'),
    `${glow.def}<circle cy="-74" r="44" fill="${glow.fill}"/>`,
    icon('microphone', 0, -74, 58),
  ].join('');
};

/** A concert hall shaped like a grand piano. */
const songHall: Building = (random) => {
  // As on a piano that begins with C, the third and the seventh of each seven white keys have no
  // black one. Ten keys at 9.4 fill the wall of 94; if the wall changes, so must the step or the
  // number.
  const keys = Array.from(
    { length: 10 },
    (_, i) =>
      `<rect x="${i * 9.4}" y="0" width="9" height="17" fill="#fff" stroke="#5a4a78" stroke-width="0.800"/>${i % 7 === 2 || i % 7 === 6 ? '' : `<rect x="${i * 9.4 + 6}" y="0" width="6" height="10" fill="#2b2140"/>`}`,
  ).join('');
  // The walls end at height 42. The lid starts there on one side and rises to 84 on the other,
  // like that of an open piano, so a change to the height of the walls has to move the lid too.
  return [
    plot('#9fdc7c'),
    block([-47, -40, 2], [94, 72, 40], '#6a4fc0', {
      left: `<g transform="translate(0 12)">${keys}</g>`,
      right: `<rect x="10" y="9" width="52" height="24" rx="3" fill="#fff3b0" stroke="#fff" stroke-width="2"/>${icon('violin', 24, 21, 22)}${icon('trumpet', 48, 21, 22)}`,
    }),
    `<path d="${outline([-47, -40, 42], [47, -40, 84], [47, 20, 84], [-47, 30, 42])}" fill="#8f74e8" ${edge('#6a4fc0', 1.6)}/><path d="${outline([-34, -32, 50], [34, -32, 80], [34, 12, 80], [-34, 20, 50])}" fill="#ffd36a" opacity="0.9"/>`,
    icon('musical-notes', -44, -84, 42),
    icon('musical-score', 8, -78, 46),
    flowers(0, 50, 34, 10, PETALS, random),
  ].join('');
};

/** A striped tent with a star on top, where talents are found. */
const tent: Building = (random) => {
  const stripes = Array.from({ length: 9 }, (_, i) => {
    const [from, to] = [i, i + 1].map((part) => -58 + (116 * part) / 9);
    // The hem follows half an ellipse, 16 lower in the middle than at the ends. The floor of 0
    // keeps a rounding error at x = 58 from putting a negative number under the root, which would
    // write NaN into the path.
    const bow = (x: number) => round(16 * Math.sqrt(Math.max(0, 1 - (x / 58) ** 2)));
    // All stripes meet at the tip, and neighbors share a corner at the hem, so no gap opens. With
    // an odd number of them, both outer ones are pink.
    return `<path d="M0 -104L${round(from)} ${-38 + bow(from)}L${round(to)} ${-38 + bow(to)}Z" fill="${i % 2 ? '#ffffff' : '#ff6d9c'}"/>`;
  }).join('');
  return [
    plot('#8fd46a'),
    roundShadow([0, 0, 0], 40, 0.26),
    drum([0, 0, 2], 38, 36, '#fff3dc'),
    `<path d="M-12 26v-26a12 14 0 0 1 24 0v26z" fill="#7a3fb0"/><path d="M-12 26Q-4 12 -2 -10Q-10 -6 -12 0ZM12 26Q4 12 2 -10Q10 -6 12 0Z" fill="#ffc93c"/>`,
    stripes,
    `<path d="M-58 -38Q0 -10 58 -38L0 -104Z" fill="none" stroke="#8f2458" stroke-width="2.200" stroke-linejoin="round"/>`,
    `<path d="M0 -104V-118" stroke="#8f2458" stroke-width="3"/><path d="${star(0, -128, 17)}" fill="#ffc93c" stroke="#b06a0c" stroke-width="2" stroke-linejoin="round"/>`,
    moved(-66, 18, tree(0, 0, 'round', '#5cb85a', 0.5)),
    flowers(52, 30, 24, 10, PETALS, random),
  ].join('');
};

/** A television house with a large screen. */
const studio: Building = () => {
  // Coordinates on a wall start at its upper left corner. The screen is 78 wide and keeps 8 free
  // on both sides of a wall of 94.
  const screen = `<rect x="8" y="7" width="78" height="42" rx="4" fill="#2b2140" stroke="#fff" stroke-width="2.400"/><rect x="12" y="11" width="70" height="34" rx="2" fill="#5ac8fa"/>${icon('clapper-board', 47, 28, 30)}`;
  // The door on the right wall runs from 42 down to 58, the full height of the wall, and so stands
  // on the ground.
  return [
    plot('#9fdc7c'),
    block([-47, -42, 2], [94, 78, 58], '#ff9a6a', {
      left: screen,
      right: `<rect x="10" y="10" width="58" height="11" fill="#bdeaff"/><rect x="10" y="28" width="58" height="11" fill="#bdeaff"/><rect x="26" y="42" width="24" height="16" fill="#7a3f2a"/>`,
    }),
    `<path d="M-6 -66V-96" stroke="#8a86a8" stroke-width="4"/><ellipse cx="-4" cy="-104" rx="26" ry="15" transform="rotate(-28 -4 -104)" fill="#dfe6f4" stroke="#6a6390" stroke-width="2"/><ellipse cx="-2" cy="-106" rx="18" ry="9" transform="rotate(-28 -2 -106)" fill="#b4c0dc"/><path d="M-3 -105L10 -118" stroke="#6a6390" stroke-width="2.600"/><circle cx="11" cy="-119" r="4" fill="#ff5a6a"/>`,
    sign(46, -66, 'LIVE', '#ff4f6a', 13),
  ].join('');
};

/** A street of record shops. */
const shops: Building = (random) => {
  const disc =
    '<circle cx="20" cy="17" r="13" fill="#2b2140"/><circle cx="20" cy="17" r="5" fill="#ffc93c"/>';
  // The two houses come first, as the shop in front has to cover them. The awnings hang 4 before
  // one wall and 3 before the other, and the left one is 56 wide for a wall of 50, so that it juts
  // out at both ends.
  return [
    plot('#9fdc7c'),
    moved(-30, -22, house(random, ['#ffe0c0'], { lit: '#fff3b0', dark: '#8fd4f4', share: 0.6 }), 0.62),
    moved(36, -18, house(random, ['#d6e8ff'], { lit: '#fff3b0', dark: '#8fd4f4', share: 0.6 }), 0.62),
    block([-30, -4, 2], [50, 40, 38], '#ff7ab0', {
      left: `<rect x="4" y="3" width="42" height="30" fill="#fff3dc"/>${disc}<rect x="36" y="14" width="10" height="24" fill="#7a3fb0"/>`,
      right: '<rect x="6" y="10" width="28" height="18" fill="#bdeaff" stroke="#fff" stroke-width="2"/>',
    }),
    onLeft([-33, 40, 44], awning(56, '#ff5a7a')),
    onRight([23, 40, 44], awning(46, '#ff5a7a')),
    moved(54, 22, parasol('#ffc93c'), 0.7),
    moved(-66, 14, kiosk('#5aa8f4', 'computer-disk'), 0.55),
  ].join('');
};

/**
 * Each scallop is 8 wide and the number is rounded up, so the awning may end a little further out:
 * 46 gives six scallops, or 48.
 */
const awning = (wide: number, color: string): string =>
  Array.from(
    { length: Math.ceil(wide / 8) },
    (_, i) => `<path d="M${i * 8} 0h8v9a4 4 0 0 1 -8 0z" fill="${i % 2 ? '#fff' : color}"/>`,
  ).join('');

/** A stage under the globe. */
const world: Building = () => {
  const glow = radial('#8fe6ff/0.85', '#8fe6ff/0');
  // Each step starts at the height where the one below ends: 2 + 14 = 16, 16 + 12 = 28, and the
  // last ends at 42. The globe, 92 high around -86, reaches down to -40 and so rests on it. The
  // glow has to come before the globe and the ring after it.
  return [
    plot('#8fd46a'),
    roundShadow([0, 0, 0], 50, 0.26),
    drum([0, 0, 2], 50, 14, '#7a5fd8'),
    drum([0, 0, 16], 40, 12, '#9a7cf0'),
    drum([0, 0, 28], 14, 14, '#ffc93c', 0.7),
    `${glow.def}<circle cy="-86" r="70" fill="${glow.fill}"/>`,
    icon('globe-showing-asia-australia', 0, -86, 92),
    `<ellipse cy="-86" rx="64" ry="18" transform="rotate(-14 0 -86)" fill="none" stroke="#ffe27a" stroke-width="5" stroke-dasharray="110 44"/>`,
    icon('crown', 0, -142, 40),
    icon('glowing-star', -56, -26, 26),
    icon('glowing-star', 56, -26, 26),
  ].join('');
};

/** The exchange: columns, steps, and a board with the prices. */
const exchange: Building = () => {
  // One column for every full 16 of the wall. Walls of 86 and 82 both get five, the last of which
  // ends at 78, so none sticks out over the corner.
  const columns = (wide: number) =>
    Array.from(
      { length: Math.floor(wide / 16) },
      (_, i) =>
        `<rect x="${6 + i * 16}" y="8" width="8" height="44" fill="#fffaf0" stroke="#c0a070" stroke-width="1"/>`,
    ).join('');
  const board = `<rect x="-44" y="-132" width="88" height="48" rx="6" fill="#2b2140" stroke="#ffc93c" stroke-width="3"/><path d="M-36 -94L-20 -106L-6 -100L14 -120L34 -126" fill="none" stroke="#6ff09a" stroke-width="4" stroke-linecap="round" stroke-linejoin="round"/><path d="M24 -128L36 -127L33 -116" fill="none" stroke="#6ff09a" stroke-width="4" stroke-linecap="round" stroke-linejoin="round"/>`;
  // The layers stand on each other at 8, 14 and 68; whoever makes one higher has to lift all that
  // follow, and the columns, 44 long, are fitted to the wall of 54.
  return [
    plot('#9fdc7c'),
    block([-54, -50, 2], [108, 102, 6], '#efe3cc'),
    block([-48, -45, 8], [96, 92, 6], '#f6ecd8'),
    block([-43, -41, 14], [86, 82, 54], '#f2d9a8', { left: columns(86), right: columns(82) }),
    block([-47, -45, 68], [94, 90, 9], '#e8bf78'),
    icon('coin', -46, -92, 40),
    moved(22, -8, board),
  ].join('');
};

/** What stands in the park and in the international area, by the end of its picture's name. */
export const buildings: Record<string, Building> = {
  yyj: festival,
  xgdd: avenue,
  gwzb: arena,
  xhyc: songHall,
  cjxt: tent,
  yrtg: studio,
  sczl: shops,
  dl: world,
  zq: exchange,
};
