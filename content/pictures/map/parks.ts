/*
 * Draws the green plots of the map and the lawn beneath them as SVG strings. A park takes its
 * colours from the theme and its variation from the random source, and joins its pieces roughly
 * from back to front, since later SVG elements cover earlier ones. Ground shapes use slanted
 * coordinates, while trees, flowers and moved pieces are placed in screen pixels around the
 * middle.
 */
import type { Random } from '../random';
import { icon, round, vertical } from '../svg';
import { bench, concertStage, fountain, kiosk, lamp, moved, parasol } from './city';
import { flowers, tree } from './plants';
import { ball, block, drum, edge, onTop, outline, shadow, tone } from './solid';
import type { Theme } from './themes';

/** Green plots between the offices. Each is drawn around its middle, from the farthest thing to the nearest. */
type Park = (theme: Theme, random: Random) => string;

/**
 * Kind and colour are picked as a pair, so a tree never gets a colour listed for another kind. The
 * size varies by 8% either way: a scale of 0.8 ends up between about 0.74 and 0.86.
 */
const anyTree = (x: number, y: number, { trees }: Theme, random: Random, scale = 1): string => {
  const [kind, color] = random.pick(trees);
  return tree(x, y, kind, color, scale * random.range(0.92, 1.08));
};

const pond: Park = (theme, random) => {
  const { water } = theme;
  // The gradient comes in two parts: def has to go into the markup for fill to have something to
  // refer to.
  const paint = vertical(water[1], water[0]);
  // The path starts at the tip of the notch, runs to the rim, follows the long way round the
  // ellipse and closes back to the tip.
  const lily = (x: number, y: number) =>
    `<path d="M${x} ${y}l9 -2a9 4.500 0 1 1 -3 -2.500z" fill="#6cc25a" stroke="#3f8a44" stroke-width="1"/>`;
  // The two rear trees come before the water, so the bank covers whatever reaches over it; ducks
  // and bench follow because they are nearer.
  return [
    anyTree(-18, -36, theme, random, 0.62),
    anyTree(30, -34, theme, random, 0.66),
    `${paint.def}<path d="M-96 2C-90 -30 -30 -34 8 -28C54 -40 102 -18 96 8C88 40 30 44 -6 36C-50 46 -100 34 -96 2Z" fill="${tone(theme.path, -0.1)}" ${edge(theme.path)}/><path d="M-87 3C-80 -22 -28 -26 8 -20C50 -31 92 -14 87 8C80 32 28 36 -6 28C-46 38 -90 28 -87 3Z" fill="${paint.fill}"/><path d="M-60 -2q8 -4 16 0t16 0M22 8q8 -4 16 0t16 0M-20 16q7 -3 14 0" stroke="#fff" stroke-width="2.200" fill="none" stroke-linecap="round" opacity="0.8"/>${lily(-30, 14)}${lily(44, -6)}${lily(4, -8)}`,
    icon('duck', 30, 12, 18),
    icon('duck', 12, 18, 13),
    flowers(-78, 28, 26, 12, theme.flowers, random),
    flowers(76, 32, 26, 12, theme.flowers, random),
    moved(0, 62, bench()),
    anyTree(-112, 22, theme, random, 0.8),
    anyTree(116, 24, theme, random, 0.78),
  ].join('');
};

/**
 * The inner line runs 12 inside the edge on each side. The benches are behind the fountain and
 * therefore painted before it.
 */
const square: Park = (theme, random) =>
  [
    `<path d="${outline([-74, -74, 0], [74, -74, 0], [74, 74, 0], [-74, 74, 0])}" fill="${tone(theme.path, 0.2)}" ${edge(theme.path)}/><path d="${outline([-62, -62, 0], [62, -62, 0], [62, 62, 0], [-62, 62, 0])}" fill="none" stroke="${tone(theme.path, -0.14)}" stroke-width="2"/>`,
    moved(-74, -18, bench()),
    moved(74, -18, bench()),
    fountain(),
    flowers(-104, 14, 22, 11, theme.flowers, random),
    flowers(104, 14, 22, 11, theme.flowers, random),
    flowers(0, 74, 26, 14, theme.flowers, random),
  ].join('');

/**
 * The bush takes only the colour of a random pair and ignores its kind, so it stays a bush under
 * any theme.
 */
const grove: Park = (theme, random) =>
  [
    flowers(0, -34, 40, 12, theme.flowers, random),
    anyTree(-48, -8, theme, random, 0.8),
    anyTree(40, -6, theme, random, 0.84),
    anyTree(-104, 18, theme, random, 0.84),
    anyTree(100, 16, theme, random, 0.8),
    flowers(0, 20, 60, 20, theme.flowers, random),
    anyTree(2, 26, theme, random, 1.04),
    moved(-52, 46, bench()),
    tree(64, 46, 'bush', random.pick(theme.trees)[1], 0.9),
    flowers(0, 66, 34, 12, theme.flowers, random),
  ].join('');

const cafe: Park = (theme, random) => {
  // The parasols use fixed entries and the kiosk picks among all four, so it may match one of
  // them.
  const shades = ['#ff8fb0', '#ffb84a', '#5fb8f0', '#8fd07a'];
  return [
    `<path d="${outline([-66, -66, 0], [66, -66, 0], [66, 66, 0], [-66, 66, 0])}" fill="#e2b27c" ${edge('#c98a52')}/>${onTop([-66, -66, 0], Array.from({ length: 11 }, (_, i) => `<path d="M0 ${i * 12}H132" stroke="#c48f58" stroke-width="1.200"/>`).join(''))}`,
    moved(
      0,
      -14,
      kiosk(random.pick(shades), random.pick(['soft-ice-cream', 'hot-beverage', 'hamburger', 'bubble-tea'])),
    ),
    moved(-62, 6, parasol(shades[0])),
    moved(62, 6, parasol(shades[2])),
    moved(0, 44, parasol(shades[1])),
    anyTree(-126, 10, theme, random, 0.62),
    anyTree(128, 10, theme, random, 0.62),
    flowers(-70, 48, 18, 8, theme.flowers, random),
    flowers(70, 48, 18, 8, theme.flowers, random),
  ].join('');
};

/**
 * The stage is painted first, so trees and flower beds can overlap its edges.
 */
const concert: Park = (theme, random) =>
  [
    concertStage(theme.isNight),
    anyTree(-124, 12, theme, random, 0.7),
    anyTree(130, 10, theme, random, 0.7),
    flowers(-60, 58, 20, 9, theme.flowers, random),
    flowers(64, 58, 20, 9, theme.flowers, random),
  ].join('');

/** Swings, a slide and a sandpit. */
const playground: Park = (theme, random) =>
  [
    `<ellipse cx="0" cy="4" rx="98" ry="49" fill="#f6dca0" ${edge('#d8b070')}/><ellipse cx="-4" cy="2" rx="84" ry="40" fill="#fbe8bc"/>`,
    shadow([-70, -30, 0], [44, 14], 0.14),
    '<path d="M-72 12V-38M-30 -10V-60M-72 -38L-30 -60" stroke="#5f9fe0" stroke-width="4" stroke-linecap="round" fill="none"/><path d="M-62 -43V-12M-52 -48V-17M-47 -51V-20M-38 -55V-24" stroke="#8d93b0" stroke-width="1.400"/><path d="M-64 -12l12 -5M-49 -20l12 -5" stroke="#ff7a8c" stroke-width="5" stroke-linecap="round"/>',
    block([8, -34, 0], [18, 18, 34], '#ffb84a', {
      left: '<path d="M3 8h12M3 16h12M3 24h12" stroke="#fff" stroke-width="2.400"/>',
    }),
    `<path d="M40 -34L84 8L70 15L26 -26Z" fill="#5fd0b0" ${edge('#4aa890')}/><path d="M40 -34L84 8" stroke="#fff" stroke-width="2"/>`,
    `${drum([10, 46, 0], 15, 5, '#ff8fb0')}<ellipse cx="-36" cy="23" rx="17" ry="8" fill="#f6dca0"/>`,
    ball(8, 36, 7, '#ff6f7a'),
    anyTree(-124, 14, theme, random, 0.7),
    anyTree(122, 16, theme, random, 0.72),
    flowers(0, 70, 24, 9, theme.flowers, random),
  ].join('');

/** A great note on a pedestal: the pride of the company. */
const monument: Park = (theme, random) => {
  const gold = '#ffc93c';
  // The flanking trees use the first tree colour and a fixed size instead of random ones, which
  // keeps the two sides alike. The pedestal ends at 7 + 13 = 20, and the note is raised by 24, so
  // its lower head rests about there.
  return [
    ...[-1, 1].map((side) => tree(side * 62, -20, 'tall', theme.trees[0][1], 0.52)),
    `<ellipse rx="92" ry="46" fill="${tone(theme.path, 0.25)}" ${edge(theme.path)}/><ellipse rx="76" ry="38" fill="none" stroke="${tone(theme.path, -0.15)}" stroke-width="2"/>`,
    drum([0, 0, 0], 30, 7, '#f0e6ff'),
    drum([0, 0, 7], 21, 13, '#d9c8f6'),
    `<g transform="translate(0 -24)"><ellipse cx="-15" cy="-4" rx="12" ry="8.500" transform="rotate(-18 -15 -4)" fill="${gold}" ${edge(gold, 1.4)}/><ellipse cx="20" cy="-11" rx="12" ry="8.500" transform="rotate(-18 20 -11)" fill="${gold}" ${edge(gold, 1.4)}/><path d="M-8 -7V-56L31 -66V-15L25 -13V-48L-2 -41V-7Z" fill="${gold}" ${edge(gold, 1.4)}/><path d="M-5 -53L28 -62" stroke="#fff3b0" stroke-width="3"/></g>`,
    flowers(-92, 26, 24, 12, theme.flowers, random),
    flowers(92, 26, 24, 12, theme.flowers, random),
    flowers(0, 62, 34, 16, theme.flowers, random),
  ].join('');
};

/**
 * The grove appears twice, so eight entries come from seven drawings. Reordering changes which
 * park an index yields.
 */
export const parks: readonly Park[] = [grove, square, cafe, pond, concert, grove, playground, monument];

/** A lawn with mown stripes inside its curb. */
export function lawn({ lawn: grass, curb }: Theme, random: Random, side = 200): string {
  // Centres the square: a side of 200 starts at -100.
  const from = -side / 2;
  // Fills every second of eight strips. With a side of 200, strips of 25 start at 0, 50, 100 and
  // 150.
  const stripes = Array.from({ length: 8 }, (_, i) =>
    i % 2
      ? ''
      : `<rect x="${(i * side) / 8}" width="${side / 8}" height="${side}" fill="${tone(grass, 0.12)}"/>`,
  ).join('');
  // The margin of 8 keeps each tuft, which reaches 4 to the right and 3 up, inside the lawn. The
  // count stays 34 whatever the side.
  const blades = Array.from(
    { length: 34 },
    () => `M${round(random.range(8, side - 8))} ${round(random.range(8, side - 8))}l3 -3l1 4`,
  ).join('');
  // The curb starts at -4 and is 6 high, so its top is at 2, where the grass is laid. Being 6
  // wider on each side, it remains visible as a rim.
  return (
    shadow([from - 6, from - 6, -4], [side + 12, side + 12], 0.14) +
    block([from - 6, from - 6, -4], [side + 12, side + 12, 6], curb, { line: 1.2 }) +
    onTop(
      [from, from, 2],
      `<rect width="${side}" height="${side}" rx="5" fill="${grass}" stroke="${tone(grass, -0.3)}" stroke-width="1.400"/>${stripes}<path d="${blades}" fill="none" stroke="${tone(grass, -0.22)}" stroke-width="1.100"/>`,
    )
  );
}

export const streetLamp = ({ isNight }: Theme): string => lamp(isNight);
