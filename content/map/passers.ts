import type { Passer } from '../../src/map/config/mapRecords';
import { type Layout, type Point, streetLine } from './layout';

/** Lanes of the street by their distance from the premises, for either way. */
const lanes = { toLeft: 82, toRight: 127 };
const onWater = { near: 330, far: 440 };

const flat = (points: readonly Point[]): number[] =>
  points.flatMap(({ x, y }) => [Math.round(x), Math.round(y)]);

/** What moves around the company: cars on the street, boats, the shadows of clouds, and birds. */
export function passersOf(layout: Layout): Passer[] {
  const { width, height, theme } = layout;
  const toRight = flat(streetLine(layout, lanes.toRight));
  const toLeft = flat(streetLine(layout, lanes.toLeft).reverse());
  // All of a lane drive alike, so that nobody runs into anybody.
  const car = (kind: string, path: number[], start: number): Passer => ({
    skin: `maps/part/car_${kind}.png`,
    away: `maps/part/car_${kind}_back.png`,
    path,
    speed: path === toRight ? 82 : 94,
    pause: 12,
    start,
  });
  const boat = (down: number, speed: number, start: number): Passer => ({
    skin: 'maps/part/boat.png',
    path: flat(speed > 12 ? streetLine(layout, down) : streetLine(layout, down).reverse()),
    speed,
    pause: 10,
    start,
  });
  const across = (skin: string, from: number, to: number, speed: number, start: number): Passer => ({
    skin: `maps/part/${skin}.png`,
    path: [-200, height * from, width + 200, height * to].map(Math.round),
    speed,
    pause: 6,
    start,
    isAbove: true,
  });
  return [
    car('taxi', toRight, 0),
    car('red', toRight, 5),
    car('van', toRight, 13),
    car('blue', toLeft, 2),
    car('mint', toLeft, 9),
    ...(theme === 'spring' ? [] : [boat(onWater.near, 14, 0), boat(onWater.far, 11, 4)]),
    across('cloud', 0.12, 0.3, 17, 0),
    across('cloud', 0.5, 0.68, 13, 9),
    across('cloud', 0.3, 0.46, 15, 40),
    across('birds', 0.6, 0.2, 62, 14),
  ];
}
