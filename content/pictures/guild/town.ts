/*
 * Draws the guild's village as one SVG picture: grass and light, then ways, flower beds and
 * whatever stands upright. Upright things are collected in a list with their y and sorted before
 * they are joined, so that nearer ones cover those behind. Trees and flowers draw from one random
 * in turn, so reordering the steps changes the village.
 */
import { path, trees, way } from '../areas/grounds';
import { bench, fountain, lamp, moved } from '../map/city';
import { flowers, tree } from '../map/plants';
import type { Canvas } from '../recipe';
import { radial, vertical } from '../svg';

/** The picture reaches this far above a screen of 1280. */
const ABOVE = 160;

/** The village of the guild from above: a square with a fountain, from which ways lead to all houses. */
export function town({ width, height, random }: Canvas): string {
  const grass = vertical('#b5ea8c', '#8fd66e', '#78c666');
  const light = radial('#f0ffc4/0.75', '#f0ffc4/0');
  const drawn: [y: number, svg: string][] = [];
  // For things drawn around their own origin; trees take their position themselves and are pushed
  // directly.
  const put = (x: number, y: number, svg: string, size = 1) => drawn.push([y, moved(x, y, svg, size)]);
  // Rows run on beyond the visible range of -160 to 1440 only with their crowns and shadows,
  // closing both sides with a row of trees.
  for (let y = -150; y < 1440; y += 56)
    for (const side of [-12, width + 12]) {
      const [kind, color] = random.pick(trees);
      const x = side + random.range(-14, 14);
      drawn.push([y, tree(x, y, kind, color, random.range(0.85, 1.2))]);
    }
  for (const [x, y] of [
    [246, 330],
    [476, 330],
    [30, 560],
    [694, 560],
    [250, 1010],
    [486, 1010],
    [40, 1040],
    [690, 1040],
  ]) {
    const [kind, color] = random.pick(trees);
    drawn.push([y, tree(x, y, kind, color, random.range(0.7, 0.95))]);
  }
  for (const [x, y] of [
    [242, 560],
    [480, 560],
    [242, 820],
    [480, 820],
  ])
    put(x, y, lamp(false));
  put(140, 980, fountain(), 1.2);
  put(590, 980, bench(), 1.3);
  // Beds are kept out of the sorted list because they lie flat, under everything upright.
  const beds = [
    [250, 470],
    [470, 470],
    [240, 700],
    [486, 700],
    [220, 930],
    [500, 930],
    [360, 1080],
  ].map(([x, y]) => flowers(x, y, 44, 14, ['#ff7ab0', '#ffffff', '#ffd34f', '#b58cff'], random));
  const ways = path(
    [
      way([
        [360, 1500],
        [360, 1100],
        [360, 420],
      ]),
      'M130 470Q240 560 360 560Q480 560 590 470',
      'M130 740Q240 800 360 800Q480 800 590 740',
    ].join(''),
  );
  // Equal values of y keep the order in which they were added.
  drawn.sort(([one], [other]) => one - other);
  // Only the shifted group counts y from the screen's upper edge; the light at 780 counts from
  // that of the picture.
  return `${grass.def}${light.def}<rect width="${width}" height="${height}" fill="${grass.fill}"/><ellipse cx="${width / 2}" cy="780" rx="470" ry="560" fill="${light.fill}"/><g transform="translate(0 ${ABOVE})">${ways}${beds.join('')}${drawn.map(([, svg]) => svg).join('')}</g>`;
}
