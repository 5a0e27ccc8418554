/*
 * Builds SVG markup for a show: figures in fixed poses, lattice trusses, speakers and a whole
 * stage. drawStage puts truss and speaker to use at fixed places in its box, while performer
 * stands apart, so a caller sets the figures where it wants them. Nothing is kept between calls;
 * what varies comes in through the arguments.
 */
import { beams, glow } from './backdrops';
import { personRandom, personWish } from './people/cast';
import { drawFigure, type Pose } from './people/figure';
import { inventPerson } from './people/traits';
import type { Random } from './random';
import { icon, round, shade, vertical } from './svg';

export const poses = {
  stand: { armL: 13, armR: -13, foreL: -8, foreR: 8 },
  sing: { armL: 108, foreL: 38, armR: -35, foreR: 185, mic: true, face: 'sing', body: -3, head: 4 },
  cheer: { armL: 112, foreL: 38, armR: -112, foreR: -38, legL: 9, legR: -9, face: 'blink' },
  dance: {
    armL: 45,
    foreL: 60,
    armR: -70,
    foreR: -60,
    legL: 14,
    shinL: -18,
    legR: -8,
    face: 'sing',
    head: -5,
    body: 4,
  },
  wave: { armR: -112, foreR: -35, armL: 42, foreL: -95, face: 'sing', head: 5 },
} satisfies Record<string, Pose>;

/**
 * The person is worked out from the name alone, so a change of pose keeps the same person. The
 * point x, y is the middle of the shadow.
 */
export const performer = (
  name: string,
  pose: keyof typeof poses,
  x: number,
  y: number,
  scale: number,
): string =>
  `<g transform="translate(${x} ${y}) scale(${scale})"><ellipse rx="120" ry="17" fill="#1a0b3a" opacity="0.4"/>${drawFigure(inventPerson(personRandom(name), personWish(name)), poses[pose])}</g>`;

/** Lattice of a lighting rig between two points. */
export function truss(x1: number, y1: number, x2: number, y2: number, thick: number): string {
  const length = Math.hypot(x2 - x1, y2 - y1);
  // The truss is built flat from 0 to length and turned into place at the end. Rounding the count
  // and dividing length by it makes the zigzag end exactly at the far point: 280 at a thickness of
  // 18 gives 16 steps of 17.5. Two equal points give a count of 0, and the loop is skipped.
  const count = Math.round(length / thick);
  let zigzag = `M0 ${-thick / 2}`;
  for (let i = 1; i <= count; i++)
    zigzag += `L${round((length * i) / count)} ${i % 2 ? thick / 2 : -thick / 2}`;
  const angle = (Math.atan2(y2 - y1, x2 - x1) * 180) / Math.PI;
  // Wide dark strokes lie under narrow light ones, which gives rails and lattice an outline.
  return `<g transform="translate(${x1} ${y1}) rotate(${round(angle)})" fill="none" stroke-linecap="round"><path d="M0 ${-thick / 2}H${length}M0 ${thick / 2}H${length}" stroke="#2b1b5e" stroke-width="${thick * 0.34}"/><path d="${zigzag}" stroke="#2b1b5e" stroke-width="${thick * 0.2}"/><path d="M0 ${-thick / 2}H${length}M0 ${thick / 2}H${length}" stroke="#a996e8" stroke-width="${thick * 0.18}"/><path d="${zigzag}" stroke="#8b76d0" stroke-width="${thick * 0.09}"/></g>`;
}

export function speaker(x: number, y: number, w: number, h: number): string {
  const cone = (cy: number, r: number) =>
    `<circle cx="${x + w / 2}" cy="${cy}" r="${r}" fill="#171030"/><circle cx="${x + w / 2}" cy="${cy}" r="${r * 0.72}" fill="#4a3d82"/><circle cx="${x + w / 2}" cy="${cy}" r="${r * 0.3}" fill="#cbbcff"/>`;
  // The cones are placed by the height but sized by the width, so the box has to be clearly taller
  // than wide or they overlap.
  return `<rect x="${x}" y="${y}" width="${w}" height="${h}" rx="${w * 0.12}" fill="#2a1f52" stroke="#171030" stroke-width="3"/>${cone(y + h * 0.22, w * 0.24)}${cone(y + h * 0.62, w * 0.38)}`;
}

/** An open-air stage in a box of 600 × 400: lights above, a screen behind, a glowing floor. */
export function drawStage(
  random: Random,
  colors: readonly [string, string, string] = ['#ff5fb0', '#5fd8ff', '#ffd257'],
): string {
  const [warm, cool, gold] = colors;
  const screen = vertical('#3b1f9a', '#a536c8', '#ff72b4');
  const floor = vertical('#ffd9f2', '#c27bf0', '#6a3ad0');
  const lip = vertical('#6a3ad0', '#35206e');
  const bars = Array.from({ length: 25 }, (_, i) => {
    // Heights stay between 24 and 116, so the tops reach y 166 at most, well inside the screen
    // that begins at 66. Each bar takes one number from random.
    const high = 24 + 92 * Math.abs(Math.sin(i * 0.72)) * random.range(0.55, 1);
    return `<rect x="${112 + i * 15.2}" y="${round(282 - high)}" width="10" height="${round(high)}" rx="4" fill="${[cool, '#ffffff', gold][i % 3]}" opacity="0.6"/>`;
  }).join('');
  const lamps = [80, 150, 230, 300, 370, 450, 520];
  const bulbs = Array.from(
    { length: 31 },
    (_, i) => `<circle cx="${15 + i * 19}" cy="358" r="5" fill="${i % 2 ? '#fff6c8' : warm}"/>`,
  ).join('');
  // The gradients in the def strings have to be part of the output, because the fills refer to
  // them. Floor and lip run from -20 to 620, past both sides of the box. Beams turn about their
  // lamps by distance from the middle: 15.4 degrees at x 80, 0 at 300. replace changes only the
  // first path in each string. Beams and lamps pick from the same four colours by i % 4, so keep
  // both lists alike.
  return [
    screen.def,
    floor.def,
    lip.def,
    glow(300, 190, 330, warm, 0.5),
    `<rect x="92" y="66" width="416" height="226" rx="14" fill="${screen.fill}" stroke="#1d1248" stroke-width="8"/>`,
    `<rect x="92" y="66" width="416" height="226" rx="14" fill="none" stroke="${cool}" stroke-width="3"/>`,
    bars,
    glow(300, 160, 130, '#ffffff', 0.6),
    icon('glowing-star', 300, 150, 110),
    speaker(28, 168, 62, 140),
    speaker(510, 168, 62, 140),
    truss(40, 320, 40, 40, 18),
    truss(560, 320, 560, 40, 18),
    truss(30, 40, 570, 40, 20),
    `<path d="M30 300H570L620 350H-20Z" fill="${floor.fill}"/><ellipse cx="300" cy="326" rx="210" ry="17" fill="#fff" opacity="0.45"/>`,
    `<path d="M-20 350H620V392Q620 400 612 400H-12Q-20 400 -20 392Z" fill="${lip.fill}"/><path d="M-20 350H620" stroke="#ffe9ff" stroke-width="4"/>${bulbs}`,
    ...lamps.map((x, i) =>
      beams(x, 56, 300, [[warm, cool, gold, '#c79bff'][i % 4]], 1, 0.5 + (i % 2) * 0.1).replace(
        '<path',
        `<path transform="rotate(${(300 - x) * 0.07} ${x} 56)"`,
      ),
    ),
    ...lamps.map(
      (x, i) =>
        `<circle cx="${x}" cy="54" r="11" fill="#241748"/><circle cx="${x}" cy="58" r="7" fill="${shade([warm, cool, gold, '#c79bff'][i % 4], 0.5)}"/>`,
    ),
  ].join('');
}
