/*
 * Draws a still of a map by running the recipes of its ground, rooms and things and nesting their
 * SVG in one picture. The digit in the path picks the map; the recipe sets the building in the
 * middle and the width of map to show. `premises` places each part by its map record, and `drawn`
 * supplies that part in its own size.
 */
import { maps } from '../../map';
import { layouts } from '../../map/companies';
import { spot } from '../../map/layout';
import { Random } from '../random';
import type { Canvas, Recipe, Size } from '../recipe';
import { round } from '../svg';
import { groundRecipes } from './ground';
import { roomRecipes } from './rooms';
import { thingRecipes } from './things';

const recipes = [...groundRecipes, ...roomRecipes, ...thingRecipes];

/** What another recipe draws, in its own size. */
function drawn(path: string): { svg: string; size: Size } {
  // The first pattern that matches wins, so the order of the recipes counts.
  for (const recipe of recipes) {
    const match = recipe.pattern.exec(path);
    if (!match) continue;
    const size = typeof recipe.size === 'function' ? recipe.size(match) : recipe.size;
    const [width, height] = size;
    return { svg: recipe.draw({ path, match, width, height, random: new Random(path) }), size };
  }
  throw new Error(`No picture of the map: "${path}"`);
}

/** A map with its offices, looked at around a building. */
function premises(id: number, building: number, wide: number, { width, height }: Canvas): string {
  const { record } = maps[id];
  const layout = layouts[id];
  const middle = spot(layout, ...layout.places[building]);
  const scale = width / wide;
  const place = (svg: string, transform: string) => `<g transform="${transform}">${svg}</g>`;
  const ground = drawn(`scene/${record.skin}`);
  // Copies are sorted, since `sort` works in place and the map record is shared. Within a build,
  // higher layers come first and so lie behind.
  const offices = [...record.builds]
    .sort((a, b) => a.y - b.y)
    .flatMap(({ parts }) => [...parts].sort((a, b) => b.layer - a.layer || a.y - b.y));
  // The frame shows half of `wide` to each side; parts up to a full `wide` away stay, as large
  // ones may reach in.
  const pictures = offices
    .filter(({ x, y }) => Math.abs(x - middle.x) < wide && Math.abs(y - middle.y) < wide)
    .map(({ skin, x, y, pivotx, pivoty, scaleX, flip_h, width: own }) => {
      const { svg, size } = drawn(skin);
      const [w, h] = size;
      // A flip turns the pivot over too: 30 of a width of 100 becomes 70.
      const pivot = flip_h ? (own ?? 0) - (pivotx ?? 0) : (pivotx ?? 0);
      const size1 = scaleX ?? 1;
      // The innermost shift puts the picture's centre on the origin, so a flip mirrors it in
      // place.
      return place(
        svg,
        `translate(${x + w / 2 - pivot} ${y + h / 2 - (pivoty ?? 0)}) scale(${flip_h ? -size1 : size1} ${size1}) translate(${-w / 2} ${-h / 2})`,
      );
    });
  return place(
    place(ground.svg, `scale(${round(record.width / ground.size[0])})`) + pictures.join(''),
    `translate(${width / 2} ${height / 2}) scale(${round(scale)}) translate(${-middle.x} ${-middle.y})`,
  );
}

const reception = 5;
const studio = 1;

export const premisesRecipes: Recipe[] = [
  {
    pattern: /^ui\/zhuangxiu\/tu_yl_(\d)\.jpg$/,
    size: [588, 444],
    draw: (canvas) => premises(Number(canvas.match[1]), reception, 1180, canvas),
  },
  {
    pattern: /^ui\/fangchanzheng\/tu_(\d)\.jpg$/,
    size: [540, 330],
    draw: (canvas) => premises(Number(canvas.match[1]), studio, 900, canvas),
  },
];
