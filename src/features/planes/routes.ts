export type Path = readonly (readonly [x: number, y: number])[];

/** The ways of the flights on the map: from the airport over a point in the middle to each destination. */
export const routes: readonly Path[] = [
  [
    [160, 338],
    [90, 373],
    [37, 437],
  ],
  [
    [186, 303],
    [86, 265],
    [4, 194],
  ],
  [
    [228, 261],
    [214, 183],
    [166, 111],
  ],
  [
    [257, 260],
    [307, 128],
    [386, 4],
  ],
  [
    [300, 281],
    [420, 208],
    [520, 117],
  ],
  [
    [300, 338],
    [381, 386],
    [447, 472],
  ],
  [
    [262, 368],
    [346, 540],
    [458, 714],
  ],
  [
    [210, 370],
    [190, 588],
    [208, 812],
  ],
];

/** The way of a plane on the page of its order, there and back. */
export const journey: Path = [
  [65, 74],
  [160, 201],
  [370, 71],
  [494, 147],
];

/** Where one is after a share of the way, when each piece of it takes as long as the others. */
export function placeOn(path: Path, share: number): { x: number; y: number } {
  const pieces = path.length - 1;
  const way = Math.min(Math.max(share, 0), 1) * pieces;
  const piece = Math.min(Math.floor(way), pieces - 1);
  const [[x0, y0], [x1, y1]] = [path[piece], path[piece + 1]];
  return { x: x0 + (x1 - x0) * (way - piece), y: y0 + (y1 - y0) * (way - piece) };
}
