/*
 * Draws flat things for a wall, each as a piece of SVG text in the wall's own upright coordinates.
 * Nothing here knows about the slant of the map; a caller that wants it can wrap the result, as
 * `onLeft` and `onRight` in solid.ts do. Things with a gradient put its `def` into their own text,
 * so a piece can be used by itself. Colours given to `tone` must be # and six digits.
 */
import { icon, radial, round, star, text, vertical } from '../svg';
import { tone } from './solid';

/** Things that hang on a wall. Positions are on the wall itself: from its upper left corner, downwards. */

const frame = (x: number, y: number, w: number, h: number, fill: string, rim: string, radius = 2): string =>
  `<rect x="${x}" y="${y}" width="${w}" height="${h}" rx="${radius}" fill="${fill}" stroke="${rim}" stroke-width="2.4"/>`;

/** A window with the sky in it. */
export function pane(x: number, y: number, w: number, h: number, rim = '#fffdf6'): string {
  const sky = vertical('#7fd0ff', '#d6f3ff');
  const middle = x + w / 2;
  // Painted from back to front: shadow, sky, cloud, bar, glints, sill. The cloud's minus signs are
  // written before the numbers, so `w` and `h` must be above 0. The sill goes 2 past either side
  // and 3.5 below `h`, which counts when windows are set close together.
  return `${sky.def}<rect x="${x + 1}" y="${y + 2}" width="${w}" height="${h}" rx="2" fill="#2c1a52" opacity="0.22"/>${frame(x, y, w, h, sky.fill, rim)}<path d="M${x + 3} ${y + h * 0.72}q${w * 0.12} -${h * 0.2} ${w * 0.26} -${h * 0.06}q${w * 0.1} -${h * 0.22} ${w * 0.24} 0q${w * 0.1} -${h * 0.1} ${w * 0.18} ${h * 0.06}z" fill="#fff" opacity="0.95"/><path d="M${middle} ${y}V${y + h}" stroke="${rim}" stroke-width="2"/><path d="M${x + 4} ${y + h - 5}L${x + w * 0.3} ${y + 4}M${x + 9} ${y + h - 5}L${x + w * 0.42} ${y + 4}" stroke="#fff" stroke-width="1.6" opacity="0.55"/><rect x="${x - 2}" y="${y + h}" width="${w + 4}" height="3.5" rx="1" fill="${rim}"/>`;
}

export function poster(x: number, y: number, w: number, h: number, color: string, sign: string): string {
  // The pale disc and the sign on it are sized by the width alone, so a low, wide poster would let
  // them run over its edge.
  return `${frame(x, y, w, h, color, '#fffdf6', 1)}<circle cx="${x + w / 2}" cy="${y + h * 0.46}" r="${w * 0.38}" fill="${tone(color, 0.5)}"/>${icon(sign, x + w / 2, y + h * 0.45, w * 0.62)}<path d="M${x + 4} ${y + h - 5}H${x + w - 4}" stroke="#fff" stroke-width="2.4" stroke-linecap="round"/>`;
}

/** A gold record in its frame. */
export function goldRecord(x: number, y: number, size = 20, color = '#ffc93c'): string {
  // Centre of the record. The frame is 4 higher than wide, which leaves room below the record for
  // the small plate.
  const [cx, cy] = [x + size / 2, y + size / 2];
  return `<rect x="${x}" y="${y}" width="${size}" height="${size + 4}" rx="1.5" fill="#3a2a55" stroke="#d9a441" stroke-width="1.8"/><circle cx="${cx}" cy="${cy}" r="${size * 0.39}" fill="${color}"/><circle cx="${cx}" cy="${cy}" r="${size * 0.27}" fill="none" stroke="${tone(color, -0.25)}" stroke-width="0.8"/><circle cx="${cx}" cy="${cy}" r="${size * 0.12}" fill="#fff6d0"/><path d="M${cx - size * 0.28} ${cy - size * 0.14}A${size * 0.32} ${size * 0.32} 0 0 1 ${cx} ${cy - size * 0.32}" stroke="#fff" stroke-width="1.4" fill="none" opacity="0.8"/><rect x="${x + size * 0.25}" y="${y + size - 0.5}" width="${size * 0.5}" height="2.5" fill="#ffe9a8"/>`;
}

/** Foam that swallows sound. */
export function foam(x: number, y: number, columns: number, rows: number, color: string, size = 11): string {
  let drawn = '';
  for (let row = 0; row < rows; row++) {
    for (let column = 0; column < columns; column++) {
      const [px, py] = [x + column * size, y + row * size];
      // Neighbouring tiles differ, as on a chessboard: light ones get ribs across, dark ones ribs
      // downwards. Row 1, column 2 has the sum 3 and is light.
      const light = (row + column) % 2;
      drawn += `<path d="M${px} ${py}h${size}v${size}h-${size}z" fill="${tone(color, light ? 0.12 : -0.08)}"/><path d="${light ? `M${px} ${py + size * 0.33}h${size}M${px} ${py + size * 0.66}h${size}` : `M${px + size * 0.33} ${py}v${size}M${px + size * 0.66} ${py}v${size}`}" stroke="${tone(color, -0.28)}" stroke-width="1.2"/>`;
    }
  }
  // The rim goes on last, over the tile edges. With no rows or columns just this empty outline is
  // left.
  return `${drawn}<rect x="${x}" y="${y}" width="${columns * size}" height="${rows * size}" fill="none" stroke="${tone(color, -0.4)}" stroke-width="1.4"/>`;
}

/** Glowing letters or a glowing sign. */
export function neon(x: number, y: number, words: string, color: string, size = 15): string {
  // The same colour at full and at no opacity, so the glow fades without changing its hue.
  const glow = radial(`${color}/0.75`, `${color}/0`);
  // A guess at the width from the number of letters, not a measurement: four letters of size 15
  // give 4 * 15 * 0.62 + 12 = 49.2. It shapes the glow and not the text.
  const width = words.length * size * 0.62 + 12;
  return `${glow.def}<ellipse cx="${x}" cy="${y}" rx="${round(width * 0.85)}" ry="${size * 1.3}" fill="${glow.fill}"/>${text(words, x, y, { size, fill: '#fff', stroke: color, strokeWidth: 1.6, spacing: 1 })}`;
}

export function wallClock(x: number, y: number, r = 8): string {
  // The hands are fixed and scale with `r`; the shadow is shifted by 1 and 2 whatever the size.
  return `<circle cx="${x + 1}" cy="${y + 2}" r="${r}" fill="#2c1a52" opacity="0.25"/><circle cx="${x}" cy="${y}" r="${r}" fill="#fffdf6" stroke="#5a4a78" stroke-width="2"/><path d="M${x} ${y - r * 0.6}V${y}L${x + r * 0.45} ${y + r * 0.2}" stroke="#5a4a78" stroke-width="1.5" fill="none" stroke-linecap="round"/>`;
}

/** A board or screen with a rising curve, bars or notes. */
export function chart(x: number, y: number, w: number, h: number, dark = false): string {
  const [ground, ink] = dark ? ['#2b2450', '#66e0ff'] : ['#ffffff', '#ff7a9c'];
  // Bars stand on a common line at 0.88 of the height and grow upwards by `part`. The last one has
  // 0.6, so it begins at 0.28; it runs from 0.78 to 0.89 of the width and stays inside the frame.
  const bar = (i: number, part: number, color: string) =>
    `<rect x="${round(x + w * (0.1 + i * 0.17))}" y="${round(y + h * (0.88 - part))}" width="${round(w * 0.11)}" height="${round(h * part)}" fill="${color}"/>`;
  // The curve comes after the bars and so runs across them. Its points are fixed parts of the
  // board: the picture shows no real figures.
  return `${frame(x, y, w, h, ground, dark ? '#453a70' : '#d8cfe8')}${bar(0, 0.2, '#7fc8ff')}${bar(1, 0.34, '#8ee0a8')}${bar(2, 0.28, '#ffc65a')}${bar(3, 0.48, '#c39bff')}${bar(4, 0.6, '#ff9ab8')}<path d="M${round(x + w * 0.1)} ${round(y + h * 0.6)}L${round(x + w * 0.36)} ${round(y + h * 0.42)}L${round(x + w * 0.55)} ${round(y + h * 0.5)}L${round(x + w * 0.88)} ${round(y + h * 0.16)}" fill="none" stroke="${ink}" stroke-width="2.2" stroke-linejoin="round" stroke-linecap="round"/>`;
}

/** A shelf with what stands on it: icons of the given names. */
export function shelf(x: number, y: number, w: number, things: readonly string[], size = 15): string {
  // Each thing gets an equal share of the board and stands in its middle: three on a width of 60
  // are at 10, 30 and 50. With an empty list the board is drawn bare, as the step is then never
  // used.
  const step = w / things.length;
  // `y` is the top of the board. The icons are centred half their size above it, less 1, so they
  // sink in slightly and do not float.
  return `<rect x="${x}" y="${y}" width="${w}" height="4" rx="1" fill="#b9804a" stroke="#7a4a24" stroke-width="1"/><path d="M${x} ${y + 6}H${x + w}" stroke="#2c1a52" stroke-width="3" opacity="0.15"/>${things.map((thing, i) => icon(thing, x + step * (i + 0.5), y - size / 2 + 1, size)).join('')}`;
}

/** A guitar on its hook. */
export function hungGuitar(x: number, y: number, color: string): string {
  // The origin is the upper end of the neck: the head reaches 6 above it and the body ends 48
  // below, at a fixed size. The string is drawn last, across the sound hole.
  return `<g transform="translate(${x} ${y})"><path d="M-1.6 0H1.6V24H-1.6Z" fill="#7a4a24"/><path d="M-3 -6H3L2 1H-2Z" fill="#4a2a18"/><path d="M-5 22C-10 24 -8 31 -7 33C-12 37 -11 48 0 48C11 48 12 37 7 33C8 31 10 24 5 22C2 21 -2 21 -5 22Z" fill="${color}" stroke="${tone(color, -0.5)}" stroke-width="1.4"/><circle cy="34" r="3.2" fill="${tone(color, -0.55)}"/><path d="M-3.500 41H3.500" stroke="#4a2a18" stroke-width="1.6"/><path d="M0 0V41" stroke="#fff" stroke-width="0.5" opacity="0.8"/></g>`;
}

export const mirror = (x: number, y: number, w: number, h: number): string => {
  const glass = vertical('#eafaff', '#a8d8f4', '#d8f2ff');
  // One seam and two glints for every full 34 of width. A mirror of 100 gets seams at 34 and 68
  // and leaves the last 32 plain; one narrower than 34 has neither.
  return `${glass.def}${frame(x, y, w, h, glass.fill, '#fffdf6', 1)}${Array.from({ length: Math.floor(w / 34) }, (_, i) => `<path d="M${x + 34 * (i + 1)} ${y}V${y + h}" stroke="#fffdf6" stroke-width="1.5"/><path d="M${x + 34 * i + 6} ${y + h - 6}L${x + 34 * i + 22} ${y + 5}M${x + 34 * i + 13} ${y + h - 6}L${x + 34 * i + 29} ${y + 5}" stroke="#fff" stroke-width="2.6" opacity="0.6"/>`).join('')}`;
};

/**
 * `star` gives path data, so the three stars join into a single path with one fill. The large one
 * is at the given place, the smaller ones lower to its right and left.
 */
export const stars = (x: number, y: number, color: string): string =>
  `<path d="${star(x, y, 8)}${star(x + 15, y + 8, 5)}${star(x - 13, y + 9, 4)}" fill="${color}"/>`;
