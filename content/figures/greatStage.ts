/*
 * Sets up an award stage behind a curtain and plays its opening in a single animation. The curtain
 * parts by 1600, the sign pops up by 1500, and then four framed places grow one after another
 * while two lamps keep swinging. Sign, frames and guests start at scale 0, which hides them until
 * their turn. Each guest place has a slot name under which another picture can take the place of
 * the star.
 */
import { beams, glow } from '../pictures/backdrops';
import { gala } from '../pictures/gala';
import { Random } from '../pictures/random';
import { icon, round, text, vertical } from '../pictures/svg';
import { keys, type Piece, piece, type Scenery } from './pieces';

/** The middle of the screen, from where the game puts the stage. */
const [X, Y] = [-10, 212];
/** Artists stand in the light of the pictures, in this order. */
const guests = [
  [2, -118, -30],
  [3, 118, -30],
  [4, -118, 230],
  [5, 118, 230],
] as const;
/**
 * The first frame starts when the sign has reached full size.
 */
const FIRST_GUEST = 1500;
/**
 * Longer than the 350 a frame needs to grow, so each is finished before the next starts. The four
 * start at 1500, 1920, 2340 and 2760.
 */
const NEXT_GUEST = 420;
/** Longer than anybody looks at it. */
const WHOLE = 36_000;

/**
 * Returns a drawing function for one color, with the beams starting at the top middle of the
 * piece.
 */
const lamp = (color: string) => (width: number, height: number) =>
  beams(width / 2, 0, height, [color, '#ffffff'], 2, 0.34);

/**
 * The gold is inset by 24 to leave room for the glow, and the field by 36. At 230 the field is 158
 * wide, so a guest picture of 150 fits inside with 4 to spare on each side.
 */
const frame = (width: number, height: number): string => {
  const metal = vertical('#fff3b8', '#ffc845', '#b8690f');
  const field = vertical('#7a3ac0', '#3c1470');
  return `${metal.def}${field.def}${glow(width / 2, height / 2, width / 2, '#ffe27a', 0.8)}<rect x="24" y="24" width="${width - 48}" height="${height - 48}" rx="30" fill="${metal.fill}" stroke="#7a3c08" stroke-width="4"/><rect x="36" y="36" width="${width - 72}" height="${height - 72}" rx="20" fill="${field.fill}"/>`;
};

/**
 * The trophy hangs from the top and the title is placed from the bottom, so a change in height
 * moves them apart or together.
 */
const sign = (width: number, height: number): string => {
  const face = vertical('#fffbe0', '#ffe16a', '#ff9d2e');
  return `${face.def}${glow(width / 2, height / 2, height / 2, '#ffe27a', 0.6)}${icon('trophy', width / 2, 70, 120)}${text('格莱美颁奖典礼', width / 2, height - 62, { size: 68, fill: face.fill, stroke: '#7a1c4e', strokeWidth: 9 })}`;
};

const curtain = (width: number, height: number): string => {
  // Eight folds in two alternating shades, each with a dark line at 80% of its width.
  const folds = Array.from({ length: 8 }, (_, i) => {
    const [w, fold] = [width / 8, i % 2 ? vertical('#d8325c', '#7c1040') : vertical('#f0527a', '#9c1a48')];
    // One unit wider than its share, so that no hairline shows between neighbors.
    return `${fold.def}<rect x="${round(i * w)}" width="${round(w + 1)}" height="${height}" fill="${fold.fill}"/><path d="M${round((i + 0.8) * w)} 0V${height}" stroke="#5c0c34" stroke-width="${round(w * 0.2)}" opacity=".5"/>`;
  });
  return `${folds.join('')}<path d="M0 ${height - 90}H${width}" stroke="#ffd257" stroke-width="16"/>`;
};

/**
 * Twenty-five keys, 1500 apart, end at 36000, which is `WHOLE`. The last index is even, so the
 * lamp is back at `from` when the loop restarts.
 */
const swing = (from: number, to: number): [number, number, string][] =>
  Array.from({ length: 25 }, (_, i) => [1500 * i, i % 2 ? to : from, 'sineInOut']);

/** What a young company shows in place of artists that it has yet to sign. */
const nobody = (width: number, height: number) => icon('star', width / 2, height / 2, 90);

/**
 * Frame and picture share one center but are separate pieces, so that only the picture is
 * exchanged. `isFitted` holds the new picture to 150 by 150. The names must match those that the
 * tracks in `stand` put together from `guests`.
 */
const guestPieces = guests.flatMap(([place, x, y]): Piece[] => [
  piece(`frame${place}`, X + x, Y + y, 230, 230, frame),
  { ...piece(`guest${place}`, X + x, Y + y, 150, 150, nobody), slot: `pf_${place}`, isFitted: true },
]);

/** The ceremony begins: the curtain opens on the hall, and the pictures of the best artists light up. */
export const greatStage: Scenery = {
  pieces: [
    piece('hall', X, Y, 720, 1600, (_, height) => gala(height, new Random('hall'))),
    piece('lightL', X - 230, Y - 300, 420, 900, lamp('#ff7ac8')),
    piece('lightR', X + 230, Y - 300, 420, 900, lamp('#7ae0ff')),
    piece('sign', X, Y - 300, 640, 240, sign),
    ...guestPieces,
    piece('left', X - 200, Y, 440, 1900, curtain),
    piece('right', X + 200, Y, 440, 1900, curtain),
  ],
  animations: {
    stand: {
      length: WHOLE,
      loop: true,
      tracks: [
        keys('left', 'x', [0, 0], [400, 16, 'sineOut'], [1600, -480, 'sineInOut']),
        keys('right', 'x', [0, 0], [400, -16, 'sineOut'], [1600, 480, 'sineInOut']),
        keys('lightL', 'rot', ...swing(-16, 12)),
        keys('lightR', 'rot', ...swing(16, -12)),
        ...(['sx', 'sy'] as const).flatMap((property) => [
          keys('sign', property, [0, 0], [1100, 0], [1500, 1, 'backOut']),
          ...guests.flatMap(([place], i) => {
            // Runs once for `sx` and once for `sy` with the same times; if they differed, the
            // pictures would be distorted as they grow.
            const start = FIRST_GUEST + NEXT_GUEST * i;
            return ['frame', 'guest'].map((name) =>
              keys(`${name}${place}`, property, [0, 0], [start, 0], [start + 350, 1, 'backOut']),
            );
          }),
        ]),
      ],
    },
  },
};
