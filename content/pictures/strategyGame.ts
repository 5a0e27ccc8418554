/*
 * Cuts one large sheet of wrapping paper into thirty separate pictures and draws the ragged rest
 * that a tear leaves. `paper` reads row and column from the path, has `wrapping` compose the sheet
 * in its own coordinates and shifts it until the wanted cell lies on the canvas. Stripes, ribbons
 * and star therefore run on from one cell to the next.
 */
import { glow } from './backdrops';
import { each, rect } from './placeParts';
import type { Canvas, Recipe } from './recipe';
import { icon, round, shade, star } from './svg';

/**
 * The digit ranges in the recipe's pattern repeat these limits; change both together.
 */
const [ROWS, COLUMNS] = [5, 6];
const CELL = 115;

/**
 * Six entries matter to the index formula. Column times 5, modulo 6, gives each column of a row a
 * different thing; with five entries a whole row would show the same one.
 */
const things = ['musical-notes', 'red-heart', 'microphone', 'glowing-star', 'bouquet', 'headphone'];

/** The wrapping paper over all cells, as far as one of them shows it. */
const wrapping = (row: number, column: number): string => {
  // The sheet is 690 × 575. Only the cell's own small icon is drawn, as it fits inside the cell,
  // and the face spans x 283 to 407, so cells outside columns 2 and 3 leave it out.
  const [w, h] = [COLUMNS * CELL, ROWS * CELL];
  return [
    rect(0, 0, w, h, ['#ff9ecb', '#f46aa8', '#b455c8']),
    each(
      16,
      (i) =>
        `<path d="M${i * 90 - 520} ${h}L${i * 90 + 60} 0h36L${i * 90 - 484} ${h}Z" fill="#fff" fill-opacity=".13"/>`,
    ),
    glow(w / 2, h / 2, 330, '#fff3c0', 0.65),
    icon(
      things[(column * 5 + row * 2) % things.length],
      (column + 0.5) * CELL,
      (row + 0.5) * CELL,
      50,
      'opacity=".6"',
    ),
    // A large star in the middle with a ribbon around the sheet.
    rect(w / 2 - 24, 0, 48, h, ['#ffe9a0', '#ffc040', '#f09a28']),
    rect(0, h / 2 - 24, w, 48, ['#fff0b4', '#ffc84c', '#f0982a']),
    `<path d="${star(w / 2, h / 2, 138, 0.56)}" fill="#b85a10" transform="translate(0 8)"/>`,
    `<path d="${star(w / 2, h / 2, 138, 0.56)}" fill="#ffd23f" stroke="#fff8d8" stroke-width="10" stroke-linejoin="round"/>`,
    row > 0 && row < ROWS - 1 && (column === 2 || column === 3)
      ? icon('smiling-face-with-heart-eyes', w / 2, h / 2 + 6, 124)
      : '',
  ].join('');
};

function paper({ match }: Canvas): string {
  // `tu_gz3_4` becomes row 2 and column 3, so the sheet moves by -345 and -230.
  const [row, column] = [Number(match[1]) - 1, Number(match[2]) - 1];
  return [
    `<g transform="translate(${-column * CELL} ${-row * CELL})">${wrapping(row, column)}</g>`,
    `<path d="M1.500 ${CELL}V1.500H${CELL}" fill="none" stroke="#fff" stroke-width="3" opacity=".5"/>`,
    `<path d="M0 ${CELL - 1.5}H${CELL - 1.5}V0" fill="none" stroke="#7a1c64" stroke-width="3" opacity=".45"/>`,
  ].join('');
}

/** What is left after a tear. */
function torn({ random }: Canvas): string {
  // `t` stops short of 1, since the next side supplies the corner. `r` is how far a point is
  // pushed inwards.
  const edge = (count: number, at: (t: number, r: number) => string) =>
    Array.from({ length: count }, (_, i) => at(i / count, random.range(0, 14))).join('L');
  // Runs clockwise from the top left, with eight points a side. It is built once and used for
  // shadow, sheet and outline, because fresh random values would make the three edges disagree.
  const path = `M${edge(8, (t, r) => `${round(t * 115)} ${round(2 + r)}`)}L${edge(8, (t, r) => `${round(113 - r)} ${round(t * 115)}`)}L${edge(8, (t, r) => `${round(115 - t * 115)} ${round(113 - r)}`)}L${edge(8, (t, r) => `${round(2 + r)} ${round(115 - t * 115)}`)}Z`;
  return [
    `<path d="${path}" fill="#a83a78" transform="translate(0 4)" opacity=".5"/>`,
    `<path d="${path}" fill="#ffe3f0"/>`,
    `<path d="${path}" fill="none" stroke="${shade('#ffe3f0', -0.16)}" stroke-width="3"/>`,
    '<path d="M30 20L52 58L38 92M66 16L60 50L86 78" fill="none" stroke="#d87aa8" stroke-width="5" stroke-linecap="round" stroke-linejoin="round"/>',
  ].join('');
}

export const strategyRecipes: Recipe[] = [
  {
    pattern: /^ui\/mingxinggonglue\/tu_gz([1-5])_([1-6])\.jpg$/,
    size: [CELL, CELL],
    draw: paper,
    rigid: true,
  },
  { pattern: /^ui\/mingxinggonglue\/tu_gzz\.png$/, size: [CELL, CELL], draw: torn, rigid: true },
];

export const strategyPictures: string[] = [
  'ui/shichangzhanling/ty_gk2.jpg',
  'ui/icon/npctx_3.png',
  'ui/mingxinggonglue/tu_gzz.png',
  'ui/mingxinggonglue/tu_tqyjh.png',
  'ui/mingxinggonglue/tu_tqyjh2.png',
];
