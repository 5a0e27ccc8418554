/*
 * Draws three wide scenes, each a function that takes a height and a random source and returns SVG
 * markup. The width is fixed at 720, while the main heights are shares of h, with ground as the
 * line where wall meets floor. Each scene lists its parts from back to front, and later parts hide
 * the ends of earlier ones. The parts of a scene draw from the same random source, so moving one
 * that uses it changes which values the others get.
 */
import { glow, skyline, sparkles } from './backdrops';
import { each, floor, type Place, plant, rect, shape } from './placeParts';
import type { Random } from './random';
import { icon, round, shade } from './svg';

const spines = ['#e8607c', '#7c6bf0', '#48a8d8', '#f0a83c', '#4cb88c', '#c05cc8', '#f0805a', '#5a78d8'];

/** Books of all heights, some with a golden band. */
const books = (random: Random, x: number, y: number, width: number, height: number) => {
  // The left edge of the next spine; it moves on by the full thickness, while the spine is drawn 2
  // narrower, which leaves a gap.
  let at = x + 8;
  const drawn: string[] = [];
  // Stopping 24 short of the right side keeps the last book on the shelf. With x 0 and width 176
  // it starts before 152 and is at most 22 wide, so it ends before 174.
  while (at < x + width - 24) {
    const thick = random.int(14, 24);
    // Between 24 and 50 less than the height of the row, so a row has to be taller than 50.
    // Otherwise a book could get a height of zero or less, which SVG doesn't draw.
    const own = height - 24 - random.int(0, 26);
    const color = random.pick(spines);
    // Measured up from the board, whose top lies 10 above the bottom of the row, so books of all
    // heights stand on the same line.
    const top = round(y + height - 10 - own);
    drawn.push(
      `<rect x="${at}" y="${top}" width="${thick - 2}" height="${own}" rx="3" fill="${color}" stroke="${shade(color, -0.45)}" stroke-width="1.5"/><rect x="${at + 2}" y="${round(top + own * 0.2)}" width="${thick - 6}" height="6" fill="#ffe08a" opacity="0.85"/>`,
    );
    at += thick;
  }
  // The board comes after the books and covers the outline at their feet. It sticks out 4 on both
  // sides.
  return [
    rect(x, y, width, height, ['#3c1a4c', '#5c2a64']),
    ...drawn,
    rect(x - 4, y + height - 10, width + 8, 14, ['#f0b070', '#a0583a'], 4),
  ].join('');
};

/** A tall library at night: the moon in a round window, ladders, and books up to the ceiling. */
export const library: Place = (h, random) => {
  const ground = h * 0.72;
  const rows = 7;
  // Seven rows share the wall exactly. The row has to stay above the 50 that books needs, which
  // holds from a height of about 487 upward.
  const row = ground / rows;
  // The height of the window's centre rather than of the moon itself, which hangs 34 higher and 40
  // to the right.
  const moon = h * 0.3;
  // The shelves fill 0 to 176 and 544 to 720, and the window frame spans 194 to 526 between them.
  // Glow, moon and town are clipped to the same circle of 148 as the pane, and the crossbars
  // follow outside the clip so that they lie over the view.
  return [
    rect(0, 0, 720, h, ['#2c1a62', '#5a3294', '#9c58b4', '#e89ab0']),
    each(rows, (i) => books(random, 0, i * row, 176, row) + books(random, 544, i * row, 176, row)),
    `<circle cx="360" cy="${round(moon)}" r="166" fill="#f0b878"/><circle cx="360" cy="${round(moon)}" r="148" fill="#20125a"/>`,
    `<clipPath id="window"><circle cx="360" cy="${round(moon)}" r="148"/></clipPath><g clip-path="url(#window)">${glow(400, moon - 30, 150, '#fff0c0', 0.9)}<circle cx="400" cy="${round(moon - 34)}" r="44" fill="#fff6d8"/>${skyline(random, 740, moon + 150, 110, '#3a2a86', ['#ffe3a0'], 12)}</g>`,
    `<path d="M212 ${round(moon)}H508M360 ${round(moon - 148)}V${round(moon + 148)}" stroke="#f0b878" stroke-width="9"/>`,
    glow(120, h * 0.46, 190, '#ffd98a', 0.5),
    glow(600, h * 0.46, 190, '#ffd98a', 0.5),
    `<g stroke="#d89a5c" stroke-width="11" stroke-linecap="round"><path d="M566 ${round(ground + 30)}L602 ${round(h * 0.2)}M632 ${round(ground + 30)}L654 ${round(h * 0.2)}"/>${each(9, (i) => `<path d="M${570 + i * 3.6} ${round(ground - 20 - i * h * 0.055)}H${634 + i * 2.2}" stroke-width="8"/>`)}</g>`,
    floor(ground, h, ['#c07a8c', '#5c2a64'], '#43184e'),
    `<ellipse cx="360" cy="${round(ground + 110)}" rx="310" ry="70" fill="#8a2a6a"/><ellipse cx="360" cy="${round(ground + 102)}" rx="300" ry="64" fill="#c8508c"/><ellipse cx="360" cy="${round(ground + 102)}" rx="240" ry="48" fill="#e07aa8"/>`,
    icon('books', 96, ground + 66, 120),
    icon('globe-showing-asia-australia', 636, ground + 60, 104),
    sparkles(random, 30, 720, ground, 11),
  ].join('');
};

/** A jet waits behind high windows, with the whole world before it. */
export const airport: Place = (h, random) => {
  const ground = h * 0.66;
  // The outline is drawn around the origin, so x and y place the middle of the cloud and size
  // scales it on the spot.
  const cloud = (x: number, y: number, size: number) =>
    `<path transform="translate(${x} ${round(y)}) scale(${size})" d="M-90 20C-120 20 -118 -12 -86 -10C-84 -40 -40 -46 -28 -22C-10 -46 36 -40 36 -12C60 -26 92 -8 82 14C100 20 90 24 78 22Z" fill="#fff" opacity="0.8"/>`;
  // The jet comes before the white frame and the gleams, which puts it behind the glass. Four
  // posts, 240 apart, make three panes, and each pane gets one gleam. The green strip reaches 14
  // below the ground line, where the floor painted later meets it without a gap.
  return [
    rect(0, 0, 720, h, ['#3a7ae8', '#7ab8ff', '#ffd8b0', '#ffb48a']),
    glow(560, h * 0.42, 300, '#fff3c8', 0.95),
    cloud(140, h * 0.13, 1.2),
    cloud(560, h * 0.2, 1),
    cloud(300, h * 0.29, 0.8),
    skyline(random, 740, ground, h * 0.14, '#7a8ad8', ['#fff3c8'], 12),
    rect(0, ground - 26, 720, 40, ['#8ac88c', '#5a9c7a']),
    icon('airplane', 360, h * 0.46, 330),
    `<g stroke="#fff" stroke-width="14" opacity="0.9"><path d="M0 ${round(h * 0.09)}H720"/>${each(4, (i) => `<path d="M${i * 240} 0V${round(ground)}"/>`)}</g>`,
    each(3, (i) =>
      shape(
        `M${30 + i * 240} ${round(h * 0.12)}L${120 + i * 240} ${round(h * 0.12)}L${60 + i * 240} ${round(ground)}H${20 + i * 240}Z`,
        ['#ffffff/.28', '#ffffff/0'],
      ),
    ),
    floor(ground, h, ['#d8e4ff', '#7a8cd0'], '#5a6ab8'),
    icon('luggage', 96, ground + 96, 130),
    icon('guitar', 190, ground + 106, 118),
    plant(640, ground + 150, 1.1),
    sparkles(random, 16, 720, ground, 9),
  ].join('');
};

/** Where the company keeps its papers: drawers up to the ceiling, plants, and a machine that makes new things of old. */
export const archive: Place = (h, random) => {
  const ground = h * 0.74;
  const tones = ['#8ad0b4', '#7ac0d0', '#a8d68a', '#9ab8e8'];
  // Picks its colour anew at each call, so the wall is a random mix. The label and the handle are
  // set from the drawer's own corner.
  const drawer = (x: number, y: number) => {
    const color = random.pick(tones);
    return `${rect(x, y, 104, 74, [shade(color, 0.25), color], 8, `stroke="${shade(color, -0.35)}" stroke-width="3"`)}<rect x="${x + 30}" y="${round(y + 16)}" width="44" height="18" rx="3" fill="#fffbe8"/><rect x="${x + 38}" y="${round(y + 46)}" width="28" height="10" rx="5" fill="#ffd257" stroke="#a8701c" stroke-width="2"/>`;
  };
  // Drawers are 104 by 74 on a grid of 116 by 84, so six of them span 20 to 704. Rows are rounded
  // up: at a height of 1560 the ground is at 1154.4, which takes 14 rows, and the last ends at
  // 1174. The floor has to come later to cover that overhang.
  return [
    rect(0, 0, 720, h, ['#bfeee0', '#e8fbd8', '#fff3cf']),
    each(Math.ceil(ground / 84), (row) => each(6, (i) => drawer(20 + i * 116, 8 + row * 84))),
    rect(0, 0, 720, ground, ['#ffffff/.1', '#fff3cf/.5']),
    glow(360, h * 0.4, 420, '#fffbe0', 0.8),
    each(3, (i) => {
      const x = 120 + i * 240;
      // The cord ends at 70 and the curve of the shade peaks at 66.5, so the shade, drawn second,
      // hides the end of the cord.
      return `<path d="M${x} 0V70" stroke="#3a7a6a" stroke-width="5"/>${shape(`M${x - 46} 104C${x - 40} 54 ${x + 40} 54 ${x + 46} 104Z`, ['#ffd27a', '#f08a4a'])}${glow(x, 116, 150, '#fff3b8', 0.8)}`;
    }),
    floor(ground, h, ['#f0c896', '#b87a5c'], '#8a4c3c'),
    plant(70, ground + 130, 1.3),
    plant(656, ground + 130, 1.2),
    sparkles(random, 18, 720, ground, 8),
  ].join('');
};
