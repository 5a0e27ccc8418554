/*
 * Builds nine figures, `feiji1` to `feiji9`, that share one set of pieces and animations and
 * differ only in the number given to `aircraft`. The tracks address the pieces by name, so a piece
 * and its tracks must be renamed together. When the plane leaves, the shadow copies its sideways
 * keys but stays on the ground and fades out.
 */
import { glow } from '../pictures/backdrops';
import { aircraft } from '../pictures/planes';
import { round } from '../pictures/svg';
import { keys, piece, type Scenery } from './pieces';

/**
 * Numbers run from 1 to this one, so `aircraft` is asked for 1 to 9, never for 0.
 */
const KINDS = 9;

/**
 * The radii are half of the box, so the ellipse touches all four of its edges.
 */
const shadow = (width: number, height: number) =>
  `<ellipse cx="${width / 2}" cy="${height / 2}" rx="${width / 2}" ry="${height / 2}" fill="#1c1440" opacity="0.35"/>`;

/**
 * Takes the number first and returns the drawing function that `piece` expects. The drawing is
 * scaled from 320 by 200: a box of 340 by 212 gives factors of 1.0625 and 1.06 before rounding.
 */
const craft = (kind: number) => (width: number, height: number) =>
  `<g transform="scale(${round(width / 320)} ${round(height / 200)})">${aircraft(kind)}</g>`;

/** A plane that waits with running engines, and takes off. It stands on the figure's position. */
const plane = (kind: number): Scenery => ({
  pieces: [
    piece('shadow', 0, -8, 260, 34, shadow),
    piece('light', 0, -110, 340, 230, (width, height) =>
      glow(width / 2, height / 2, width / 2, '#ffffff', 0.5),
    ),
    piece('plane', 0, -110, 340, 212, craft(kind)),
  ],
  animations: {
    stand: {
      length: 2400,
      loop: true,
      tracks: [
        keys('plane', 'y', [0, 0], [1200, -12, 'sineInOut'], [2400, 0, 'sineInOut']),
        keys('plane', 'rot', [0, -1], [1200, 1.5, 'sineInOut'], [2400, -1, 'sineInOut']),
        keys('shadow', 'sx', [0, 1], [1200, 0.92, 'sineInOut'], [2400, 1, 'sineInOut']),
      ],
    },
    pose: {
      length: 1400,
      loop: false,
      tracks: [
        keys('plane', 'x', [0, 0], [250, -26, 'sineOut'], [1100, 620, 'sineIn'], [1400, 620]),
        keys('plane', 'y', [0, 0], [450, 0], [1100, -250, 'sineIn'], [1400, -250]),
        keys('plane', 'rot', [0, 0], [450, 0], [900, -16, 'sineInOut'], [1400, -16]),
        keys('shadow', 'x', [0, 0], [250, -26, 'sineOut'], [1100, 620, 'sineIn'], [1400, 620]),
        keys('shadow', 'alpha', [0, 1], [450, 1], [1000, 0], [1400, 0]),
      ],
    },
  },
});

/** By the `figure` of their kinds. */
export const planeFigures: Record<string, Scenery> = Object.fromEntries(
  Array.from({ length: KINDS }, (_, i) => [`feiji${i + 1}`, plane(i + 1)]),
);
