/*
 * Draws an open book, its loose leaves and the light above it, and animates them as two separate
 * sceneries. Both have a `stand` that loops and a `pose` that plays once, and they take their
 * lengths from the same constants, so that light and book keep time when started together. During
 * the search the book lifts by 40 and rocks while three leaves turn over again and again, and the
 * light swells until 1400 and then sinks.
 */
import { beams, glow, sparkles } from '../pictures/backdrops';
import { Random } from '../pictures/random';
import { icon, round, star, vertical } from '../pictures/svg';
import { keys, piece, type Scenery } from './pieces';

/** The open book from above: a cover with golden corners, and two blocks of pages. */
function book(width: number, height: number): string {
  // Cover and paper are gradients whose definitions must go into the returned picture along with
  // the shapes that use them.
  const cover = vertical('#c23a72', '#7a1f5c');
  const paper = vertical('#fffdf2', '#ffe9bd', '#f0c486');
  const middle = width / 2;
  // Draws one page with its lines of writing; `side` is 1 for the right page and -1 for the left.
  const half = (side: 1 | -1) => {
    // Measures from the spine outward, so one set of numbers serves both pages. At a width of 460,
    // `x(34)` is 264 on the right and 196 on the left.
    const x = (value: number) => round(middle + side * value);
    // Six lines from 30% to 70% of the height. The last one stops at 0.26 of the width instead of
    // 0.37, like the end of a paragraph.
    const lines = Array.from({ length: 6 }, (_, i) => {
      const y = height * (0.3 + i * 0.08);
      return `<path d="M${x(34)} ${round(y - 8)}Q${x(width * 0.2)} ${round(y - 30)} ${x(width * (i === 5 ? 0.26 : 0.37))} ${round(y - 4)}" stroke="#c99a5c" stroke-width="5" stroke-linecap="round" fill="none" opacity="0.65"/>`;
    });
    return `<path d="M${x(0)} ${height * 0.2}Q${x(width * 0.2)} ${height * 0.04} ${x(width * 0.44)} ${height * 0.17}L${x(width * 0.47)} ${height * 0.78}Q${x(width * 0.22)} ${height * 0.66} ${x(0)} ${height * 0.85}Z" fill="${paper.fill}" stroke="#9c5a2c" stroke-width="5" stroke-linejoin="round"/>${lines.join('')}`;
  };
  // Order matters, since later shapes cover earlier ones: cover, corner stars, pages, pictures,
  // spine, ribbon. The two icons stand outside `half` because they differ from page to page.
  return [
    cover.def,
    paper.def,
    `<path d="M${middle} ${height * 0.24}Q${width * 0.28} ${height * 0.1} 8 ${height * 0.22}L4 ${height * 0.88}Q${width * 0.28} ${height * 0.78} ${middle} ${height * 0.97}Q${width * 0.72} ${height * 0.78} ${width - 4} ${height * 0.88}L${width - 8} ${height * 0.22}Q${width * 0.72} ${height * 0.1} ${middle} ${height * 0.24}Z" fill="${cover.fill}" stroke="#4a1040" stroke-width="7" stroke-linejoin="round"/>`,
    ...[0.045, 0.955].map(
      (x) =>
        `<path d="${star(width * x, height * 0.83, 20, 0.5)}" fill="#ffd23f" stroke="#8a4a08" stroke-width="4" stroke-linejoin="round"/>`,
    ),
    half(1),
    half(-1),
    icon('musical-notes', width * 0.72, height * 0.44, 84, 'opacity="0.85"'),
    icon('graduation-cap', width * 0.28, height * 0.46, 92, 'opacity="0.9"'),
    `<path d="M${middle} ${height * 0.2}V${height * 0.85}" stroke="#b0763c" stroke-width="6"/>`,
    `<path d="M${middle + 10} ${height * 0.22}Q${middle + 40} ${height * 0.6} ${middle + 22} ${height * 1}L${middle + 36} ${height * 0.93}L${middle + 50} ${height * 0.99}Q${middle + 64} ${height * 0.6} ${middle + 28} ${height * 0.2}Z" fill="#ff5f7e" stroke="#8a1640" stroke-width="3"/>`,
  ].join('');
}

/** A leaf that turns over. */
function leaf(width: number, height: number): string {
  const paper = vertical('#ffffff', '#fff0cc');
  // Only the right half of the picture is filled, from the middle to 6 before the edge. The middle
  // is the spine, so scaling `sx` from 1 to -1 swings the leaf over to the left page.
  return `${paper.def}<path d="M${width / 2} ${height * 0.12}Q${width * 0.76} 0 ${width - 6} ${height * 0.1}V${height * 0.9}Q${width * 0.74} ${height * 0.8} ${width / 2} ${height * 0.96}Z" fill="${paper.fill}" stroke="#c08a50" stroke-width="4" stroke-linejoin="round"/>`;
}

/**
 * One rise and fall that ends where it began, for animations that loop after `length`. Negative is
 * up.
 */
const wave = (height: number, length: number): [number, number, string][] => [
  [0, 0, 'sineInOut'],
  [length / 2, -height, 'sineInOut'],
  [length, 0, 'sineInOut'],
];
/**
 * These names tie the pieces to their tracks. The leaves rest with alpha 0 and `stand` keeps them
 * hidden, so they are seen only during `pose`.
 */
const LEAVES = ['leaf0', 'leaf1', 'leaf2'];
/**
 * Shared by the `stand` of book and light; half of it is the moment when the book is highest and
 * the light brightest.
 */
const BREATH = 3200;
/**
 * Must stay above 1650, when the leaves have faded, because the keys before the last one are fixed
 * times.
 */
const SEARCH = 1900;

/** Finds tutors: its leaves turn by themselves. */
export const greatBook: Scenery = {
  pieces: [
    piece(
      'shadow',
      0,
      -18,
      420,
      60,
      (width, height) =>
        `<ellipse cx="${width / 2}" cy="${height / 2}" rx="${width / 2}" ry="${height / 2}" fill="#2a0f48" opacity="0.45"/>`,
    ),
    piece('book', 0, -150, 460, 270, book),
    ...LEAVES.map((name) => piece(name, 0, -160, 400, 200, leaf, { alpha: 0 })),
  ],
  animations: {
    stand: {
      length: BREATH,
      loop: true,
      tracks: [
        keys('book', 'y', ...wave(16, BREATH)),
        keys('shadow', 'sx', [0, 1], [BREATH / 2, 0.9, 'sineInOut'], [BREATH, 1, 'sineInOut']),
        ...LEAVES.map((name) => keys(name, 'alpha', [0, 0])),
      ],
    },
    pose: {
      length: SEARCH,
      loop: false,
      tracks: [
        keys('book', 'y', [0, 0], [300, -40, 'sineOut'], [1500, -40], [SEARCH, 0, 'sineInOut']),
        keys('book', 'rot', [0, 0], [400, -3], [700, 3], [1000, -3], [1300, 3], [1500, 0]),
        ...LEAVES.flatMap((name, i) => {
          // Leaves follow each other by 170, starting at 200, 370 and 540, so they fan out instead
          // of moving as one.
          const start = 200 + i * 170;
          // Three turns for each leaf, 420 apart: the first leaf turns at 200, 620 and 1040, the
          // last at 540, 960 and 1380. A turn needs 340, so it is over before the next begins.
          const turns = [0, 1, 2].map((turn) => start + turn * 420);
          // The `y` keys follow those of the book, so the leaves stay on it as it lifts. Each turn
          // takes 330 from right to left, then `sx` jumps back to 1 within 10, ready to turn
          // again. The leaves fade between 1500 and 1650, which hides the end of the last leaf's
          // final turn, due at 1710.
          return [
            keys(name, 'y', [0, 0], [300, -40, 'sineOut'], [1500, -40], [SEARCH, 0]),
            keys(name, 'alpha', [0, 0], [start, 1], [1500, 1], [1650, 0]),
            keys(
              name,
              'sx',
              [0, 1],
              ...turns.flatMap((at): [number, number, string][] => [
                [at, 1, 'linear'],
                [at + 330, -1, 'sineInOut'],
                [at + 340, 1, 'linear'],
              ]),
            ),
          ];
        }),
      ],
    },
  },
};

/** The light over the book, which is added to what it falls on. */
export const bookLight: Scenery = {
  pieces: [
    piece('halo', 0, -190, 620, 420, (width, height) =>
      glow(width / 2, height / 2, height / 2, '#ffd98a', 0.85),
    ),
    piece(
      'beams',
      0,
      -470,
      560,
      640,
      (width, height) =>
        `<g transform="translate(0 ${height}) scale(1 -1)">${beams(width / 2, 0, height, ['#ffe9a8', '#ffb0e0', '#b8d8ff'], 5, 0.5)}</g>`,
      { alpha: 0.35 },
    ),
    piece(
      'sparks',
      0,
      -420,
      560,
      560,
      (width, height) => sparkles(new Random('book'), 34, width, height, 13),
      { alpha: 0.6 },
    ),
  ],
  animations: {
    stand: {
      length: BREATH,
      loop: true,
      tracks: [
        keys('halo', 'alpha', [0, 0.45], [BREATH / 2, 0.75, 'sineInOut'], [BREATH, 0.45, 'sineInOut']),
        keys('beams', 'alpha', [0, 0.25], [BREATH / 2, 0.4, 'sineInOut'], [BREATH, 0.25, 'sineInOut']),
        keys('sparks', 'y', ...wave(30, BREATH)),
      ],
    },
    pose: {
      length: SEARCH,
      loop: false,
      tracks: [
        keys('halo', 'alpha', [0, 0.5], [1400, 1, 'sineIn'], [SEARCH, 0.6]),
        keys('halo', 'sx', [0, 1], [1400, 1.4, 'sineIn'], [SEARCH, 1]),
        keys('beams', 'alpha', [0, 0.3], [1400, 1, 'sineIn'], [SEARCH, 0.4]),
        keys('sparks', 'y', [0, 60], [SEARCH, -140, 'sineOut']),
        keys('sparks', 'alpha', [0, 0.4], [900, 1], [SEARCH, 0.3]),
      ],
    },
  },
};
