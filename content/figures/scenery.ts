/*
 * Describes objects and backdrops as lists of drawn pieces with animations, and turns that table
 * into skeleton data. Each piece becomes one bone and one slot, and its index in the list becomes
 * the slot's `z`, so the order of a list matters. Tracks refer to bones by name, and the path of a
 * skin is made of the figure's name and the bone's. `sceneryPiece` reads the same table, so that a
 * piece can be found again from those two names.
 */
import type { SkeletonData } from '../../src/engine/animation/skeletonData';
import { beams, glow } from '../pictures/backdrops';
import { Random } from '../pictures/random';
import { drawStage } from '../pictures/stage';
import { icon, round, star, vertical } from '../pictures/svg';
import { concertHall } from './concertHall';
import { bookLight, greatBook } from './greatBook';
import { greatStage } from './greatStage';
import { keys, type Piece, piece, type Scenery } from './pieces';
import { planeFigures } from './planes';

/**
 * Takes the colour first and returns a drawing function for `piece`. The second colour stays
 * white.
 */
const lamp = (color: string) => (width: number, height: number) =>
  beams(width / 2, 0, height, [color, '#ffffff'], 2, 0.34);

/**
 * Draws seven folds of equal width; at 440 each is about 62.9 wide. The widths follow the box,
 * while the hem and the gold band keep fixed distances from the lower edge, so a taller curtain
 * only gets longer folds.
 */
const curtain = (width: number, height: number): string => {
  const folds = Array.from({ length: 7 }, (_, i) => {
    // Every fold makes its own gradient. Its `def` has to go into the markup along with the path,
    // because `fill` refers to it.
    const fold = vertical('#ff5f7e', '#d02c58', '#8a1640');
    const w = width / 7;
    // The hem hangs from 26 above the lower edge. The control point of its curve lies on the edge
    // itself, so the cloth reaches only halfway there, to 13 above it. The dark stroke at 0.72 and
    // the light one at 0.24 of the width make the fold look round.
    return `${fold.def}<path d="M${round(i * w)} 0H${round((i + 1) * w)}V${height - 26}Q${round((i + 0.5) * w)} ${height} ${round(i * w)} ${height - 26}Z" fill="${fold.fill}"/><path d="M${round((i + 0.72) * w)} 0V${height - 20}" stroke="#6e0f34" stroke-width="${round(w * 0.22)}" opacity="0.45"/><path d="M${round((i + 0.24) * w)} 0V${height - 22}" stroke="#ff9fb2" stroke-width="${round(w * 0.1)}" opacity="0.6"/>`;
  });
  // The band comes last so that it covers the folds; the pale line of 4 lies in the middle of the
  // gold one of 14.
  return `${folds.join('')}<path d="M0 ${height - 70}H${width}" stroke="#ffd257" stroke-width="14"/><path d="M0 ${height - 70}H${width}" stroke="#fff0b0" stroke-width="4"/>`;
};

/**
 * The two tails are drawn before the face, which hides their inner ends: a tail runs from 6 to 70,
 * and the face begins at 44. Sideways measures are fixed and upright ones are shares of the
 * height. At 680 by 200 the face covers 24 to 164, and the tails hang down to 188.
 */
const banner = (width: number, height: number): string => {
  const face = vertical('#ff9ac4', '#f5528f', '#c42c6c');
  return `${face.def}<path d="M6 ${height * 0.24}L70 ${height * 0.3}V${height * 0.94}L6 ${height * 0.88}L38 ${height * 0.56}ZM${width - 6} ${height * 0.24}L${width - 70} ${height * 0.3}V${height * 0.94}L${width - 6} ${height * 0.88}L${width - 38} ${height * 0.56}Z" fill="#9c1f52"/><rect x="44" y="${height * 0.12}" width="${width - 88}" height="${height * 0.7}" rx="26" fill="${face.fill}" stroke="#8a1a48" stroke-width="6"/><rect x="58" y="${height * 0.18}" width="${width - 116}" height="${height * 0.58}" rx="18" fill="none" stroke="#ffe3a0" stroke-width="4"/>`;
};

/**
 * The icon takes 62% of the width, about 32 of 52, and leaves the rest to the glow around it.
 */
const note = (name: string) => (width: number, height: number) =>
  glow(width / 2, height / 2, width / 2, '#ffffff', 0.5) + icon(name, width / 2, height / 2, width * 0.62);

/**
 * The stage comes first and the curtains last, so the curtains cover it and the light. Their
 * centres are 400 apart and each is 440 wide, so they overlap by 40 when closed. In `pose` both
 * first move 14 towards each other and then part by 460 each. The stage makes a new `Random` in
 * each call, so no state is carried from one drawing to the next.
 */
const opening: Scenery = {
  pieces: [
    piece(
      'stage',
      0,
      180,
      720,
      480,
      (width, height) =>
        `<g transform="scale(${width / 640} ${height / 420}) translate(20 6)">${drawStage(new Random('opening'))}</g>`,
    ),
    piece('light', 0, 0, 520, 700, lamp('#ffe08a')),
    piece('left', -200, 0, 440, 1600, curtain),
    piece('right', 200, 0, 440, 1600, curtain),
  ],
  animations: {
    stand: { length: 1000, loop: true, tracks: [keys('left', 'x', [0, -330]), keys('right', 'x', [0, 330])] },
    pose: {
      length: 2600,
      loop: false,
      tracks: [
        keys('left', 'x', [0, 0], [500, 14, 'sineOut'], [1900, -460, 'sineInOut']),
        keys('right', 'x', [0, 0], [500, -14, 'sineOut'], [1900, 460, 'sineInOut']),
        keys('light', 'alpha', [0, 0], [900, 0], [1500, 1], [2600, 0.6]),
        keys('stage', 'sx', [0, 0.9], [2000, 1, 'sineOut']),
        keys('stage', 'sy', [0, 0.9], [2000, 1, 'sineOut']),
      ],
    },
  },
};

/**
 * The keys become the names of the skeletons and part of the skin paths. A piece may carry a
 * `slot` name that differs from its bone, as `number` does with `images/title`: the slot gets that
 * name, while tracks, skin path and lookup still use the bone's. Such a piece draws nothing
 * itself.
 */
const pieces: Record<string, Scenery> = {
  kaichang: concertHall,
  shu: greatBook,
  shu2: bookLight,
  /** The curtain before a concert: behind it the stage itself is waiting. */
  kaichang2: {
    pieces: [piece('left', -200, 0, 440, 1900, curtain), piece('right', 200, 0, 440, 1900, curtain)],
    animations: {
      stand: { length: 1000, loop: true, tracks: [] },
      pose: {
        length: 1500,
        loop: false,
        tracks: [
          keys('left', 'x', [0, 0], [350, 16, 'sineOut'], [1400, -470, 'sineInOut']),
          keys('right', 'x', [0, 0], [350, -16, 'sineOut'], [1400, 470, 'sineInOut']),
        ],
      },
    },
  },
  KaiChang00: opening,
  ...planeFigures,
  dawutai: greatStage,
  /** The ribbon behind the name of a chapter. */
  DiJiZhang: {
    pieces: [
      piece('glow', 0, 0, 720, 360, (width, height) =>
        glow(width / 2, height / 2, height / 2, '#ffe08a', 0.9),
      ),
      piece('banner', 0, 0, 680, 200, banner),
      piece(
        'star',
        0,
        -92,
        96,
        96,
        (width) =>
          `<path d="${star(width / 2, width / 2, width * 0.46, 0.52)}" fill="#ffd23f" stroke="#b0560a" stroke-width="6" stroke-linejoin="round"/>`,
      ),
      { ...piece('number', 0, -44, 400, 90, () => ''), slot: 'images/title' },
      { ...piece('title', 0, 26, 400, 90, () => ''), slot: 'images/6' },
    ],
    animations: {
      stand: { length: 1000, loop: true, tracks: [keys('glow', 'alpha', [0, 0.7], [500, 1], [1000, 0.7])] },
      pose: {
        length: 2400,
        loop: false,
        tracks: [
          keys('banner', 'sx', [0, 0], [450, 1, 'backOut'], [2400, 1]),
          ...['number', 'title'].flatMap((bone) => [
            keys(bone, 'alpha', [0, 0], [350, 0], [650, 1]),
            keys(bone, 'sx', [0, 1.6], [350, 1.6], [750, 1, 'backOut']),
            keys(bone, 'sy', [0, 1.6], [350, 1.6], [750, 1, 'backOut']),
          ]),
          keys('star', 'sx', [0, 0], [350, 0], [750, 1, 'backOut']),
          keys('star', 'sy', [0, 0], [350, 0], [750, 1, 'backOut']),
          keys('star', 'rot', [0, -160], [350, -160], [800, 0, 'sineOut']),
          keys('glow', 'alpha', [0, 0], [600, 1], [2400, 0.5]),
        ],
      },
    },
  },
  /** Notes that rise over the lower bar of the main screen. */
  Hud: {
    pieces: ['musical-note', 'musical-notes', 'glowing-star', 'red-heart'].map((name, i) =>
      piece(`note${i}`, -270 + i * 180, 0, 52, 52, note(name), { alpha: 0 }),
    ),
    animations: {
      stand: {
        length: 6000,
        loop: true,
        tracks: [0, 1, 2, 3].flatMap((i) => {
          // Each note sets out 1100 after the one before and needs 2600. The last starts at 3300
          // and is gone at 5900, just inside the loop of 6000; a fifth would run until 7000 and
          // not fit.
          const start = i * 1100;
          // All three tracks hold their first value until `start`. Alpha is back at 0 before the
          // loop ends, which hides the jump from -230 to the starting height.
          return [
            keys(`note${i}`, 'y', [0, 0], [start, 0], [start + 2600, -230, 'sineOut'], [6000, -230]),
            keys(
              `note${i}`,
              'x',
              [0, 0],
              [start, 0],
              [start + 900, 22, 'sineInOut'],
              [start + 1800, -18, 'sineInOut'],
              [start + 2600, 8],
              [6000, 8],
            ),
            keys(
              `note${i}`,
              'alpha',
              [0, 0],
              [start, 0],
              [start + 400, 0.9],
              [start + 1800, 0.8],
              [start + 2600, 0],
              [6000, 0],
            ),
          ];
        }),
      },
    },
  },
};

/** Skeletons that show things instead of people, by name. */
export const scenery: Record<string, SkeletonData> = Object.fromEntries(
  Object.entries(pieces).map(([name, { pieces: parts, animations }]) => [
    name,
    {
      size: [720, 480],
      bones: parts.map(({ bone }) => bone),
      slots: parts.map(({ bone, slot, isFitted, width, height }, z) => ({
        name: slot ?? bone.name,
        bone: bone.name,
        skin: `scene/sk/skin/${name}_${bone.name}.png`,
        x: 0,
        y: 0,
        z,
        ...(isFitted && { size: [width, height] as [number, number] }),
      })),
      animations,
    },
  ]),
);

/**
 * Gives the whole piece, not just the parts that the skeleton keeps. It compares bone names, so
 * `number` is found and `images/title` is not. An unknown figure or part gives undefined.
 */
export const sceneryPiece = (name: string, part: string): Piece | undefined =>
  pieces[name]?.pieces.find(({ bone }) => bone.name === part);
