/*
 * Draws a hall behind two doors as SVG pieces and moves them with four animations. Their values
 * fit together in the order `pose2`, `stand`, `pose1`, `pose`: the ticket arrives at the place
 * where it then floats, and the white flash that ends `pose1` is the one that `pose` fades out
 * while the doors are shut again. Pieces are visible unless a track hides them, so each animation
 * must hide what it does not show. `juese1` draws nothing itself; it is an empty place whose bone
 * is scaled and shown when somebody appears.
 */
import { glow } from '../pictures/backdrops';
import { drawHall } from '../pictures/drawHall';
import { Random } from '../pictures/random';
import { lightOf, ticketOf } from '../pictures/recruitment';
import { round, star, vertical } from '../pictures/svg';
import { keys, piece, type Scenery } from './pieces';

/**
 * From light to dark; the metal parts of the door share this gradient.
 */
const gold = ['#fff3b8', '#ffc845', '#b8690f'] as const;

/** One half of the doors; the other is its mirror image. */
const door =
  (isMirrored: boolean) =>
  (width: number, height: number): string => {
    const wood = vertical('#7a2a5c', '#9c3868', '#6a1f55', '#3c1040');
    const field = vertical('#5c1a4c', '#7c2a5c', '#42123c');
    const metal = vertical(...gold);
    // Three panels, the middle one taller because it carries the star. At a height of 1600 they
    // reach from 80 to 480, 528 to 1008 and 1056 to 1456. The thin inner line keeps 20 from the
    // edge of each panel.
    const panels = [0.05, 0.33, 0.66].map((top, i) => {
      const [y, h] = [height * top, height * (i === 1 ? 0.3 : 0.25)];
      return `<rect x="44" y="${round(y)}" width="${width - 92}" height="${round(h)}" rx="26" fill="${field.fill}" stroke="${metal.fill}" stroke-width="9"/><rect x="64" y="${round(y + 20)}" width="${width - 132}" height="${round(h - 40)}" rx="16" fill="none" stroke="#ffd98a" stroke-width="2.5" opacity="0.6"/>`;
    });
    // The panels start at 44 and are `width` - 92 wide, so their middle is 2 left of the middle of
    // the door. The star is moved by the same 2.
    const crest = `<path d="${star(width / 2 - 2, height * 0.395, 66, 0.5)}" fill="${metal.fill}" stroke="#7a3c08" stroke-width="5" stroke-linejoin="round"/>`;
    // Knob and bar share the center line `width` - 24, near the edge where the doors meet.
    const handle = `<circle cx="${width - 24}" cy="${height * 0.535}" r="20" fill="${metal.fill}" stroke="#7a3c08" stroke-width="4"/><rect x="${width - 33}" y="${height * 0.55}" width="18" height="150" rx="9" fill="${metal.fill}" stroke="#7a3c08" stroke-width="4"/>`;
    // Definitions come along with the shapes that refer to them. Later shapes cover earlier ones,
    // so the wood must come first and the star and handle after the panels.
    const drawn = [
      wood.def,
      field.def,
      metal.def,
      `<rect width="${width}" height="${height}" fill="${wood.fill}"/>`,
      ...panels,
      crest,
      handle,
      `<rect x="${width - 7}" width="7" height="${height}" fill="${metal.fill}"/>`,
    ].join('');
    // The flip sends x to `width` - x: at a width of 364 the handle at 340 lands at 24, so both
    // handles end up beside the gap.
    return isMirrored ? `<g transform="translate(${width} 0) scale(-1 1)">${drawn}</g>` : drawn;
  };

/** Light that falls through the gap. */
function seam(width: number, height: number): string {
  // Clear at both sides and opaque in the middle, so the strip has no hard edges even when `seam`
  // is stretched by its `sx` tracks.
  const light = `<linearGradient id="seam"><stop stop-color="#fff6c8" stop-opacity="0"/><stop offset="0.5" stop-color="#fffdf0"/><stop offset="1" stop-color="#fff6c8" stop-opacity="0"/></linearGradient>`;
  return `${light}<rect width="${width}" height="${height}" fill="url(#seam)"/>`;
}

/**
 * Plain white over the whole hall; the alpha tracks alone decide how much of it is seen.
 */
const flash = (width: number, height: number) => `<rect width="${width}" height="${height}" fill="#fff"/>`;

/** The end of the ticket that is torn off. */
const stub = (width: number, height: number): string => {
  const paper = vertical('#fffdf2', '#ffe9b8', '#f2c070');
  // The left edge is a zigzag, 8 deep, where the paper tears; the right corners are round. The
  // stub begins at 192 - 48 = 144 and the ticket ends at -46 + 200 = 154, so they overlap by 10
  // and look like one piece until the tear.
  return `${paper.def}<path d="M0 4H${width - 22}Q${width - 4} 4 ${width - 4} 22V${height - 22}Q${width - 4} ${height - 4} ${width - 22} ${height - 4}H0L8 ${height * 0.84}L0 ${height * 0.68}L8 ${height * 0.5}L0 ${height * 0.34}L8 ${height * 0.18}Z" fill="${paper.fill}" stroke="#a8641c" stroke-width="5" stroke-linejoin="round"/><path d="${star(width / 2, height / 2, width * 0.26, 0.5)}" fill="#ff9d2e" stroke="#a8541c" stroke-width="4"/>`;
};

/**
 * Distance of each door's middle from the center. With doors 364 wide the left one covers -360 to
 * 4 and the right one -4 to 360: they fill the 720 and overlap by 8, which leaves no crack.
 */
const SHUT = 178;
/**
 * Key values count from the resting place, so 0 means shut. The second key holds the doors still
 * until `from`; without it they would start to slide at 0. Moved by 330, they leave 326 free on
 * each side of the center, and a strip of 34 of each door stays in view.
 */
const open = (from: number, to: number, ease = 'sineInOut') => [
  keys('left', 'x', [0, 0], [from, 0], [to, -330, ease]),
  keys('right', 'x', [0, 0], [from, 0], [to, 330, ease]),
];
/**
 * One key at 0 keeps a piece hidden for the whole animation.
 */
const gone = (...bones: string[]) => bones.map((bone) => keys(bone, 'alpha', [0, 0]));
/** Up and down while the ticket waits. */
const waves = (height: number) =>
  Array.from({ length: 41 }, (_, i): [number, number, string] => [i * 900, i % 2 ? -height : 0, 'sineInOut']);
/**
 * Brightness swings between 0.55 and 1. An odd number of keys makes the last equal to the first,
 * so the loop has no jump. The beat of 900 is that of `waves`, so the light is strongest when the
 * ticket is highest.
 */
const pulses = Array.from({ length: 41 }, (_, i): [number, number, string] => [
  i * 900,
  i % 2 ? 1 : 0.55,
  'sineInOut',
]);
/**
 * Must stay 40 steps of 900, the time of the last key in `waves` and `pulses`; another length
 * would cut a swing short or leave a pause before the loop restarts.
 */
const WAIT = 36_000;

/** The doors of the hall where artists are drawn: a ticket opens them, and behind them somebody waits. */
export const concertHall: Scenery = {
  pieces: [
    piece('inside', 0, 0, 720, 1600, (_, height) => drawHall(height, new Random('hall'))),
    piece('de', 0, 60, 720, 1300, lightOf(4)),
    piece('rays', 0, -40, 1100, 1100, (width) => {
      // Fourteen wedges in one path, so they share a single gradient around their common center.
      const rays = Array.from({ length: 14 }, (_, i) => {
        // Each wedge takes 0.44 of its share of the circle: about 11 of 25.7 degrees are light and
        // the rest is gap.
        const [a, b] = [i - 0.22, i + 0.22].map((step) => (step * Math.PI * 2) / 14);
        // A point on the circle of radius `width` / 2. The picture is square, so `width` serves
        // for both axes.
        const at = (angle: number) =>
          `${round(width / 2 + (Math.cos(angle) * width) / 2)} ${round(width / 2 + (Math.sin(angle) * width) / 2)}`;
        return `M${width / 2} ${width / 2}L${at(a)}L${at(b)}Z`;
      }).join('');
      // The rays fade to nothing at the rim, so their straight outer edges are not seen as they
      // turn.
      return `<radialGradient id="rays"><stop offset="0.1" stop-color="#fff" stop-opacity="0.75"/><stop offset="1" stop-color="#fff" stop-opacity="0"/></radialGradient><path d="${rays}" fill="url(#rays)"/>`;
    }),
    piece('juese1', 0, 40, 720, 1100, () => ''),
    piece('left', -SHUT, 0, 364, 1600, door(false)),
    piece('right', SHUT, 0, 364, 1600, door(true)),
    piece('seam', 0, 0, 90, 1600, seam),
    piece('halo', 0, 40, 700, 700, (width) => glow(width / 2, width / 2, width / 2, '#fff0b0', 0.9)),
    piece('fangkuai01', -46, 40, 400, 220, ticketOf(4)),
    piece('stub', 192, 40, 96, 220, stub),
    piece('flash', 0, 0, 720, 1600, flash),
  ],
  animations: {
    /** The ticket flies to the doors. */
    pose2: {
      length: 1500,
      loop: false,
      tracks: [
        ...gone('juese1', 'rays', 'de'),
        keys('flash', 'alpha', [0, 0.9], [260, 0]),
        keys('seam', 'alpha', [0, 0], [500, 0], [1300, 0.7]),
        keys('halo', 'alpha', [0, 0], [800, 0], [1400, 0.55]),
        ...['fangkuai01', 'stub'].flatMap((bone) => [
          keys(bone, 'y', [0, 1000], [250, 1000], [1150, 0, 'backOut']),
          keys(bone, 'alpha', [0, 0], [250, 0], [350, 1]),
        ]),
      ],
    },
    /** It waits for the player. */
    stand: {
      length: WAIT,
      loop: true,
      tracks: [
        ...gone('juese1', 'rays', 'de', 'flash'),
        keys('seam', 'alpha', ...pulses),
        keys('halo', 'alpha', ...pulses),
        keys('fangkuai01', 'y', ...waves(16)),
        keys('stub', 'y', ...waves(16)),
      ],
    },
    /** The ticket tears, and the doors open on the light of the best that was drawn. */
    pose1: {
      length: 1000,
      loop: false,
      tracks: [
        ...gone('juese1'),
        ...open(330, 1000, 'sineIn'),
        keys('stub', 'x', [0, 0], [140, 14], [600, 260, 'sineOut']),
        keys('stub', 'y', [0, 0], [140, -10], [330, -70, 'sineOut'], [700, 700, 'sineIn']),
        keys('stub', 'rot', [0, 0], [140, 8], [700, 230]),
        keys('fangkuai01', 'rot', [0, 0], [140, -5], [420, -10]),
        keys('fangkuai01', 'sx', [0, 1], [140, 1.06], [620, 1.7, 'sineIn']),
        keys('fangkuai01', 'sy', [0, 1], [140, 1.06], [620, 1.7, 'sineIn']),
        keys('fangkuai01', 'alpha', [0, 1], [330, 1], [620, 0]),
        keys('halo', 'alpha', [0, 0.6], [150, 1], [600, 0]),
        keys('seam', 'alpha', [0, 0.7], [200, 1], [500, 0]),
        keys('seam', 'sx', [0, 1], [330, 5]),
        keys('de', 'alpha', [0, 0], [250, 0], [500, 1]),
        keys('rays', 'alpha', [0, 0], [300, 0], [600, 0.8]),
        keys('rays', 'rot', [0, 0], [1000, 30]),
        keys('flash', 'alpha', [0, 0], [860, 0], [1000, 1]),
      ],
    },
    /** Somebody comes: first his colour, then his shape. */
    pose: {
      length: 4500,
      loop: false,
      tracks: [
        ...gone('fangkuai01', 'stub', 'halo', 'de'),
        keys('flash', 'alpha', [0, 1], [260, 0], [4230, 0], [4500, 1, 'sineIn']),
        keys(
          'left',
          'x',
          [0, 0],
          [500, 0],
          [560, -9],
          [620, 0],
          [900, 0],
          [960, -14],
          [1020, 0],
          [1250, 0],
          [2050, -340, 'sineInOut'],
        ),
        keys(
          'right',
          'x',
          [0, 0],
          [500, 0],
          [560, 9],
          [620, 0],
          [900, 0],
          [960, 14],
          [1020, 0],
          [1250, 0],
          [2050, 340, 'sineInOut'],
        ),
        keys('seam', 'alpha', [0, 0.3], [500, 0.3], [560, 1], [740, 0.4], [960, 1], [1250, 0.7], [1600, 0]),
        keys('seam', 'sx', [0, 1], [500, 1], [560, 2.4], [740, 1.2], [960, 3.4], [1600, 6]),
        keys('juese1', 'alpha', [0, 1]),
        keys(
          'juese1',
          'sx',
          [0, 0.84],
          [1400, 0.84],
          [3000, 1, 'sineOut'],
          [4200, 1.05],
          [4500, 1.5, 'sineIn'],
        ),
        keys(
          'juese1',
          'sy',
          [0, 0.84],
          [1400, 0.84],
          [3000, 1, 'sineOut'],
          [4200, 1.05],
          [4500, 1.5, 'sineIn'],
        ),
        keys('rays', 'alpha', [0, 0], [1500, 0], [2300, 0.7], [4100, 0.95]),
        keys('rays', 'rot', [0, 0], [4500, 110]),
      ],
    },
  },
};
