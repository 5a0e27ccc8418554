/*
 * Draws two large backgrounds as SVG, the park and the sea. Both fill the whole canvas first and
 * then put their things into a group that is moved down by the part above the screen, so places in
 * the lists count from the top of the screen. The park collects whatever stands upright, sorts it
 * by how far down it is and paints it over the way and the flower beds. The sea is not sorted:
 * there the order of the list decides what covers what. Both take chance from the random source of
 * the canvas, so the order of the calls decides which value goes where.
 */
import { bench, fountain, lamp, moved } from '../map/city';
import { flowers, type TreeKind, tree } from '../map/plants';
import type { Canvas } from '../recipe';
import { icon, radial, round, vertical } from '../svg';

/** The pictures reach this far above a screen of 1280. */
const ABOVE = 160;

type Point = readonly [x: number, y: number];

/** Where the buildings of the park stand, in the order in which its way leads past them. */
const stops: readonly Point[] = [
  [470, 812],
  [595, 640],
  [360, 520],
  [125, 632],
  [125, 392],
  [360, 318],
  [595, 402],
];

/** A way with round corners through all points. */
export function way(points: readonly Point[]): string {
  // The index runs one behind, as the first point is cut off: it names the start of each stretch.
  // At least two points are needed, or there is no middle to go to.
  const middles = points.slice(1).map(([x, y], i) => [(x + points[i][0]) / 2, (y + points[i][1]) / 2]);
  // Each corner only pulls the curve, which runs from the middle of one stretch to the middle of
  // the next and so joins without a kink. For (0,0), (100,0), (100,100) the way goes straight to
  // (50,0), bends toward (100,0), ends the bend at (100,50) and goes straight on to (100,100).
  const bends = middles
    .slice(1)
    .map(([x, y], i) => `Q${points[i + 1].map(round).join(' ')} ${round(x)} ${round(y)}`);
  const [last] = points.slice(-1);
  return `M${points[0].join(' ')}L${middles[0].join(' ')}${bends.join('')}L${last.join(' ')}`;
}

/** Strokes on top of each other: a shadow, the edge, the stones, and the gaps between them. */
const strokes: readonly [color: string, width: number, more: string][] = [
  ['#4f9a4a', 66, 'opacity="0.35"'],
  ['#c9a878', 60, ''],
  ['#f3e2bf', 50, ''],
  ['#e0c898', 40, 'stroke-dasharray="3 25" style="stroke-linecap:butt"'],
];

/**
 * The same line is painted four times, ever narrower, so 5 of the edge stay visible on both sides
 * of the stones. The style of the last stroke overrules the round caps set here; with those, its
 * dashes of 3 would grow over the gaps of 25.
 */
export const path = (d: string): string =>
  strokes
    .map(
      ([color, width, more]) =>
        `<path d="${d}" fill="none" stroke="${color}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round" ${more}/>`,
    )
    .join('');

export const trees: readonly (readonly [TreeKind, string])[] = [
  ['round', '#57b85a'],
  ['round', '#7ccc5c'],
  ['pine', '#3f9f6a'],
  ['tall', '#67c060'],
  ['round', '#ff9ac4'],
];

/** The park from above: lawns, a pond, and a way that leads past everything. */
export function lawn({ width, height, random }: Canvas): string {
  const grass = vertical('#a9e283', '#86d06a', '#74c062');
  const light = radial('#e6ffb8/0.7', '#e6ffb8/0');
  const stripes = Array.from(
    { length: 14 },
    (_, i) =>
      `<path d="M${-800 + i * 160} 0L${i * 160} 800L${i * 160 - 800} 1600h80L${i * 160 + 80} 800L${i * 160 - 720} 0z" fill="#fff" opacity="0.06"/>`,
  ).join('');
  // Whatever stands upright waits here with the place of its foot, because it is painted only
  // after sorting.
  const green: [number, number, string][] = [];
  const plant = (x: number, y: number, svg: string) => green.push([x, y, svg]);
  for (let y = -150; y < 1440; y += 58) {
    // The rows of trees stand just outside both edges and stray by up to 16, so their crowns frame
    // the park while the trunks stay at the border.
    for (const side of [-14, width + 14]) {
      const [kind, color] = random.pick(trees);
      const x = side + random.range(-16, 16);
      plant(x, y, tree(x, y, kind, color, random.range(0.85, 1.2)));
    }
  }
  for (const [x, y] of [
    [240, 190],
    [490, 190],
    [245, 420],
    [480, 520],
    [245, 700],
    [640, 800],
    [330, 660],
    [90, 810],
  ]) {
    const [kind, color] = random.pick(trees);
    plant(x, y, tree(x, y, kind, color, random.range(0.75, 1)));
  }
  plant(215, 955, moved(215, 955, fountain(), 1.3));
  for (const [x, y] of [
    [240, 330],
    [480, 330],
    [255, 590],
    [470, 690],
    [330, 900],
  ])
    plant(x, y, moved(x, y, lamp(false)));
  plant(600, 960, moved(600, 960, bench(), 1.3));
  const beds = [
    [360, 400],
    [120, 510],
    [600, 520],
    [360, 640],
    [560, 900],
    [120, 1010],
    [420, 1060],
    [360, 170],
  ].map(([x, y]) => flowers(x, y, 46, 16, ['#ff7ab0', '#ffffff', '#ffd34f', '#b58cff'], random));
  // What stands further down is nearer to us and has to be painted later: the fountain at 955
  // comes before the bench at 960.
  green.sort(([, one], [, other]) => one - other);
  // The way enters from 1500, below a screen of 1280, so its end is out of sight. After that it
  // follows the stops in their order.
  const ways = path(way([[340, 1500], [400, 1000], ...stops]));
  // The beds lie flat, so they come before all that stands, wherever they are. The group adds 160
  // to each height: a lamp at 330 stands at 490 of the canvas.
  return `${grass.def}${light.def}<rect width="${width}" height="${height}" fill="${grass.fill}"/>${stripes}<ellipse cx="${width / 2}" cy="620" rx="460" ry="520" fill="${light.fill}"/><g transform="translate(0 ${ABOVE})">${ways}${beds.join('')}${green.map(([, , svg]) => svg).join('')}</g>`;
}

const cloud = (x: number, y: number, size: number): string =>
  `<g transform="translate(${x} ${y}) scale(${size})" opacity="0.95"><ellipse cy="64" rx="92" ry="16" fill="#1b4a9a" opacity="0.18"/><path d="M-90 20a34 34 0 0 1 24 -58a50 50 0 0 1 92 -10a36 36 0 0 1 50 40a26 26 0 0 1 -4 28z" fill="#fff"/><path d="M-90 20a34 34 0 0 1 -6 -30q20 26 60 14q30 14 66 2q26 8 50 -8a26 26 0 0 1 -8 22z" fill="#d3e6ff"/></g>`;

/** The world beyond the city: the sea with its islands, ships and clouds. */
export function ocean({ width, height, random }: Canvas): string {
  const sea = vertical('#4a8ef0', '#3fb6f0', '#5fd6e6');
  const light = radial('#d6fbff/0.75', '#d6fbff/0');
  const waves = Array.from({ length: 90 }, () => {
    const [x, y] = [random.int(0, width), random.int(0, height)];
    // The second half of the wave mirrors the first, which gives a crest and a trough of 18 each.
    return `<path d="M${x} ${y}q9 -7 18 0t18 0" fill="none" stroke="#fff" stroke-width="3" stroke-linecap="round" opacity="${random.range(0.2, 0.55).toFixed(2)}"/>`;
  }).join('');
  // Four ellipses from the outside in: shallow water, the shaded edge of the sand 6 lower, the
  // sand, and the grass 6 higher. With a radius of 232 the water reaches about 269 and the grass
  // 195.
  const island = (x: number, y: number, rx: number) =>
    `<ellipse cx="${x}" cy="${y + 10}" rx="${rx * 1.16}" ry="${rx * 0.6}" fill="#bdf4f4" opacity="0.65"/><ellipse cx="${x}" cy="${y + 6}" rx="${rx}" ry="${rx * 0.5}" fill="#e6c98c"/><ellipse cx="${x}" cy="${y}" rx="${rx}" ry="${rx * 0.5}" fill="#f8e6b8"/><ellipse cx="${x}" cy="${y - 6}" rx="${rx * 0.84}" ry="${rx * 0.41}" fill="#94d873"/>`;
  const palm = (x: number, y: number, size = 1) => tree(x, y, 'palm', '#4fb46a', size);
  // Like the bulbs of a sign, tiny dashes with round caps make dots, 5 thick and about 16 apart.
  const route = (d: string) =>
    `<path d="${d}" fill="none" stroke="#fff" stroke-width="5" stroke-dasharray="0.1 16" stroke-linecap="round" opacity="0.9"/>`;
  // The waves stay outside the group, since they are strewn over the whole canvas. Within it an
  // island has to come before its palms, and the clouds come last to float over everything.
  return `${sea.def}${light.def}<rect width="${width}" height="${height}" fill="${sea.fill}"/><ellipse cx="${width / 2}" cy="760" rx="520" ry="560" fill="${light.fill}"/>${waves}<g transform="translate(0 ${ABOVE})">${[
    island(250, 470, 232),
    palm(66, 458, 1.1),
    palm(100, 500, 0.9),
    palm(440, 486, 1),
    island(490, 790, 214),
    palm(320, 780, 1),
    palm(664, 800, 1.1),
    palm(640, 840, 0.8),
    island(110, 780, 84),
    palm(92, 772, 0.9),
    palm(130, 786, 0.7),
    route('M370 540Q560 560 540 650'),
    route('M170 560Q60 640 96 724'),
    icon('sailboat', 610, 520, 62),
    icon('small-airplane', 548, 300, 74),
    icon('passenger-ship', 250, 930, 92),
    icon('dolphin', 600, 960, 54),
    icon('spouting-whale', 76, 960, 60),
    cloud(110, 250, 0.9),
    cloud(650, 420, 0.7),
    cloud(60, 620, 0.6),
  ].join('')}</g>`;
}
