/*
 * Draws the pictures of a shooting game at a fair: backgrounds, barrels and carriages, bullets,
 * hangers for the prizes, ice and frost, icons and short labels. A recipe's pattern captures a
 * number or an optional suffix, and the drawing function picks its colours or variant from that.
 * Small helpers for dots, wheels and tents return SVG strings, which the larger pictures stack
 * from back to front. Some parts are fitted to each other across functions, such as the barrel's
 * turning point or the ice block that is a little larger than a prize's plate.
 */
import { glow, skyline, sparkles } from './backdrops';
import { each, rect, shape, WIDTH } from './placeParts';
import type { Canvas, Recipe } from './recipe';
import { icon, radial, round, shade, star, text } from './svg';

/**
 * Colours of one background; the gradients run from top to bottom, and wheel is the tint of the
 * frame alone.
 */
interface Fair {
  sky: readonly string[];
  wheel: string;
  ground: readonly string[];
  tents: readonly string[];
}

/** The fair by its hour: at dusk the player looks around, at night he shoots. */
const fairs: Record<string, Fair> = {
  1: {
    sky: ['#1b1464', '#3a2a9c', '#7a48c4', '#d87ac8'],
    wheel: '#8f7cf0',
    ground: ['#5a3aa8', '#2c1a6a'],
    tents: ['#ff6d9c', '#4bb4ff'],
  },
  2: {
    sky: ['#3a0f4c', '#7a1f6c', '#c8486c', '#ffa468'],
    wheel: '#ffb48a',
    ground: ['#8a2f5c', '#4a1440'],
    tents: ['#ffc93f', '#ff5c6c'],
  },
  3: {
    sky: ['#4a6cf0', '#9a8cff', '#ffb4d8', '#ffe6b0'],
    wheel: '#ffffff',
    ground: ['#8fd86c', '#3f9c6a'],
    tents: ['#ff5c8c', '#3f9cf8'],
  },
  4: {
    sky: ['#c8487c', '#ff8a6c', '#ffc078', '#fff0b8'],
    wheel: '#fff6d8',
    ground: ['#c4a84c', '#7a6a30'],
    tents: ['#ff8a2e', '#c8486c'],
  },
};

/**
 * The extra string goes into the tag as it is, so it has to hold complete attributes. With the
 * fill none and a stroke in extra or on the surrounding group, the dot becomes a ring.
 */
const spot = (x: number, y: number, r: number, color: string, extra = '') =>
  `<circle cx="${round(x)}" cy="${round(y)}" r="${round(r)}" fill="${color}" ${extra}/>`;

function ferrisWheel(x: number, y: number, r: number, color: string, cabins: readonly string[]): string {
  // Twelve points, 30 degrees apart, at a given distance from the hub; spokes and cabins share
  // them, so each cabin hangs at the end of a spoke.
  const at = (i: number, way: number) => {
    const turn = (Math.PI * 2 * i) / 12;
    return [round(x + Math.cos(turn) * way), round(y + Math.sin(turn) * way)] as const;
  };
  // The supports come first and the hub last, which hides where the spokes and supports meet.
  return [
    `<path d="M${x} ${y}L${x - r * 0.6} ${y + r * 1.5}M${x} ${y}L${x + r * 0.6} ${y + r * 1.5}" stroke="${color}" stroke-width="13" opacity=".75"/>`,
    `<g fill="none" stroke="${color}" opacity=".8">${spot(x, y, r, 'none', 'stroke-width="10"')}${spot(x, y, r * 0.82, 'none', 'stroke-width="4"')}<path d="${each(12, (i) => `M${x} ${y}L${at(i, r).join(' ')}`)}" stroke-width="4"/></g>`,
    each(36, (i) => {
      // Lamps every 10 degrees, so that every third one falls on a spoke.
      const turn = (Math.PI * 2 * i) / 36;
      return spot(x + Math.cos(turn) * r, y + Math.sin(turn) * r, 5, '#fff6b8');
    }),
    each(12, (i) => {
      const [cx, cy] = at(i, r);
      // With two colours and twelve cabins the alternation also closes where the circle meets
      // itself; an odd number of colours such as five would not.
      const tone = cabins[i % cabins.length];
      // Only the position follows the wheel; the cabin itself is not turned and hangs upright all
      // around.
      return `<path d="M${cx - 24} ${cy + 8}h48v22a14 14 0 0 1 -14 14h-20a14 14 0 0 1 -14 -14Z" fill="${tone}"/><path d="M${cx - 28} ${cy + 10}q28 -34 56 0Z" fill="${shade(tone, 0.35)}"/>`;
    }),
    spot(x, y, 22, '#ffe27a'),
  ].join('');
}

function tent(x: number, base: number, size: number, color: string): string {
  // Five wedges from the tip to the eaves. Together they span 300 * size, while the walls below
  // span 270 * size, so the roof stands out by 15 * size on each side.
  const stripe = (i: number) =>
    `M${x} ${base - 150 * size}L${x + (i - 2.5) * 60 * size} ${base - 66 * size}H${x + (i - 1.5) * 60 * size}Z`;
  const wall = (i: number) =>
    `M${x + (i - 2.5) * 54 * size} ${base - 66 * size}h${54 * size}V${base}h${-54 * size}Z`;
  // Draws the five strips of either part in turn, beginning and ending with the tent's colour and
  // with cream between, so roof and wall stripes line up.
  const paint = (draw: (i: number) => string) =>
    each(5, (i) => `<path d="${draw(i)}" fill="${i % 2 ? '#fff6e4' : color}"/>`);
  // The walls come first, then a faint shadow under the eaves, which the roof partly overlaps;
  // flag and entrance go on top.
  return [
    paint(wall),
    `<path d="M${x - 135 * size} ${base - 66 * size}h${270 * size}v${20 * size}h${-270 * size}Z" fill="#20143c" opacity=".2"/>`,
    paint(stripe),
    `<path d="M${x} ${base - 150 * size}v${-34 * size}l${32 * size} ${11 * size}l${-32 * size} ${11 * size}" fill="#ffe27a" stroke="#ffe27a" stroke-width="${4 * size}"/>`,
    `<path d="M${x - 22 * size} ${base}V${base - 42 * size}Q${x} ${base - 66 * size} ${x + 22 * size} ${base - 42 * size}V${base}Z" fill="#3a2350"/>`,
  ].join('');
}

/** Lamps on a string between two points. */
const garland = (y: number, sag: number) =>
  `<path d="M-10 ${y}Q180 ${y + sag} 360 ${y}T730 ${y}" fill="none" stroke="#2a1a50" stroke-width="4" opacity=".6"/>${each(
    15,
    (i) => {
      const x = 24 + i * 48;
      const hang = y + Math.abs(Math.sin((x / 360) * Math.PI)) * (x < 360 ? sag : -sag) * 0.5;
      const tone = ['#fff0a0', '#ff9ec0', '#8ae0ff', '#b4f48a'][i % 4];
      return glow(x, hang + 12, 26, tone, 0.6) + spot(x, hang + 12, 8, tone);
    },
  )}`;

function fair({ match: [, number], height: h, random }: Canvas): string {
  // The pattern admits 1 to 4, the keys of fairs, so an entry is found for each match.
  const { sky, wheel, ground, tents } = fairs[number];
  // The ground line that tents, skyline and horse stand on. It is fixed and does not follow the
  // height of the picture.
  const earth = 1010;
  // For 3 and 4 the sparkles entry is false, and the filter at the end removes it; otherwise join
  // would write the word into the SVG. The test compares strings, which works as the number has a
  // single digit. The dots on the ground come from remainders instead of random, so they stay in
  // place: number 6 lies at 786 % 720 = 66 and 1080 + 534 % 400 = 1214.
  return [
    rect(0, 0, WIDTH, h, sky),
    number < '3' && sparkles(random, 60, WIDTH, 760, 9),
    glow(540, 420, 420, '#ffffff', 0.25),
    `<g opacity=".45">${skyline(random, 740, earth, 190, shade(sky[1], -0.1), ['#fff0b8', '#ffc8e8'], 9)}</g>`,
    `<g opacity="${number < '3' ? 0.5 : 0.8}">${ferrisWheel(500, 640, 230, wheel, tents)}</g>`,
    garland(206, 70),
    shape(`M0 ${earth}Q200 ${earth - 60} 420 ${earth - 8}T720 ${earth - 26}V${h}H0Z`, ground),
    tent(112, earth + 26, 1.25, tents[0]),
    tent(640, earth + 12, 0.95, tents[1]),
    tent(352, earth + 4, 0.66, tents[1]),
    icon('balloon', 250, earth - 170, 84),
    icon('balloon', 30, earth - 220, 66),
    icon('carousel-horse', 470, earth - 6, 110),
    glow(360, 1260, 380, '#fff0c0', 0.4),
    shape(`M250 ${earth + 30}H470L760 ${h}H-40Z`, ['#fff0c8/.5', '#ffd08a/.25']),
    each(30, (i) =>
      spot((i * 131) % WIDTH, earth + 70 + ((i * 89) % 400), 3 + (i % 4), '#ffffff', 'opacity=".4"'),
    ),
  ]
    .filter(Boolean)
    .join('');
}

/** A rope; the advanced one is golden. */
function rope({ match: [, advanced], width: w, height: h }: Canvas): string {
  // The optional group is undefined for the plain rope, which selects the second set of colours.
  const [light, main, dark] = advanced
    ? ['#fff0a0', '#ffc03c', '#a8600c']
    : ['#ffe6c0', '#d8a06a', '#7a4a28'];
  // Slanted strokes every 18 make the twist. Rounding up carries them to the end: a width of 830
  // takes 47, the last beginning at 828.
  return [
    rect(0, 1, w, h - 2, [light, main, dark], h / 2),
    `<path d="${each(Math.ceil(w / 18), (i) => `M${i * 18} ${h - 2}l12 ${4 - h}`)}" stroke="${dark}" stroke-width="3" opacity=".55"/>`,
  ].join('');
}

/** Barrels point up and turn around a point at three quarters of their height. */
function barrel({ match: [, kind], width: w }: Canvas): string {
  // Barrel 1 shares its reds with carriage 2, and barrel 3 its blues with carriage 4.
  const [light, main, dark] =
    kind === '1' ? ['#ffd0a0', '#f4525c', '#8c1838'] : ['#c4f0ff', '#3f8cf0', '#1c3f9c'];
  // Half the width near the muzzle; all outlines and bands are measured from it, so the two
  // barrels differ in thickness but not in length.
  const half = kind === '1' ? 50 : 38;
  const x = w / 2;
  // A band is centred on the barrel. Those further down get a larger half width, because the
  // barrel widens towards its lower end.
  const band = (y: number, tall: number, wide: number) =>
    rect(
      x - wide,
      y,
      2 * wide,
      tall,
      ['#fff6c0', '#ffc03c', '#b8700c'],
      8,
      'stroke="#5a2f08" stroke-width="4"',
    );
  // The round end is half an ellipse centred at y = 180, three quarters of 240, which is the
  // turning point. So that end stays about where it is while the barrel turns. Moving the 180
  // would make it swing out of the carriage.
  return [
    shape(
      `M${x - half + 4} 20H${x + half - 4}L${x + half + 9} 180A${half + 9} ${half} 0 0 1 ${x - half - 9} 180Z`,
      [main, dark],
      'stroke="#24124c" stroke-width="6"',
    ),
    shape(`M${x - half + 13} 28H${x - half + 28}L${x - half + 20} 190H${x - half + 3}Z`, [
      `${light}/.95`,
      `${light}/.25`,
    ]),
    band(6, 30, half + 5),
    band(84, 18, half + 6),
    band(150, 22, half + 11),
    `<ellipse cx="${x}" cy="13" rx="${half - 7}" ry="7" fill="#24124c"/>`,
    kind === '1'
      ? `<path d="${star(x, 124, 20)}" fill="#ffe27a" stroke="#8c1838" stroke-width="3"/>`
      : icon('musical-note', x, 126, 38),
  ].join('');
}

function carriage({ match: [, kind], width: w, height: h }: Canvas): string {
  // Kind 2 is red and the other, 4, blue, matching the barrels 1 and 3.
  const [light, main, dark] =
    kind === '2' ? ['#ffb08a', '#c8384c', '#641030'] : ['#8ac4ff', '#3a60d0', '#1c2f80'];
  // Concentric discs, each smaller and painted over the last, leave a dark outline and a golden
  // rim. The centre is 52 above the lower edge and the radius 50, so the wheel stands 2 above it.
  const wheel = (x: number) =>
    [
      spot(x, h - 52, 50, '#24124c'),
      spot(x, h - 52, 44, '#ffc03c'),
      spot(x, h - 52, 32, shade(main, -0.1)),
      each(6, (i) => {
        // Six spokes, 60 degrees apart. Their length of 34 passes the inner disc of 32, so they
        // end on the golden rim, and the hub painted afterwards hides their start.
        const turn = (Math.PI * i) / 3;
        return `<path d="M${x} ${h - 52}l${round(Math.cos(turn) * 34)} ${round(Math.sin(turn) * 34)}" stroke="#ffe9a8" stroke-width="7"/>`;
      }),
      spot(x, h - 52, 12, '#fff6c8'),
    ].join('');
  // The wheels come after the body and stand in front of it. At a width of 260 their centres are
  // at 54 and 206.
  return [
    shape(
      `M${w / 2 - 70} 18Q${w / 2} -14 ${w / 2 + 70} 18L${w / 2 + 100} ${h - 24}H${w / 2 - 100}Z`,
      [light, main, dark],
      'stroke="#24124c" stroke-width="6" stroke-linejoin="round"',
    ),
    spot(w / 2, 42, 25, '#24124c'),
    spot(w / 2, 42, 19, '#ffe27a'),
    `<path d="${star(w / 2, 102, 28)}" fill="#fff6c8"/>`,
    wheel(54),
    wheel(w - 54),
  ].join('');
}

/** A bullet of light flies up, its tail below; its middle is that of the picture. */
function bullet({ match: [, kind], width: w, height: h }: Canvas): string {
  const [soft, main] = kind === '1' ? ['#8ae8ff', '#2f9cf4'] : ['#ffd84a', '#ff6a2e'];
  // The core is centred in the picture, at 32, 65 for the size of 64 by 130, so turning the
  // picture around its middle leaves the core in place.
  const [x, y] = [w / 2, h / 2];
  const core = radial('#ffffff', soft, main);
  // The tail begins at the middle of the bullet and is painted first, so that glow and core hide
  // its blunt upper end.
  return [
    shape(`M${x - 17} ${y}L${x} ${h - 2}L${x + 17} ${y}Z`, [`${soft}/.9`, `${main}/0`]),
    glow(x, y, w / 2, soft, 0.85),
    core.def,
    spot(x, y, 20, core.fill, 'stroke="#ffffff" stroke-width="3"'),
    `<path d="${star(x, y, 12)}" fill="#ffffff"/>`,
  ].join('');
}

/** Hook and ring that carry a prize. */
function hanger({ match: [, kind], width: w }: Canvas): string {
  // Only the colours differ between the two kinds; the shape is the same.
  const [light, main, dark] =
    kind === '1' ? ['#fff0c4', '#ffb84a', '#a8600c'] : ['#ffe0f4', '#f078c8', '#8c2470'];
  const x = w / 2;
  // The hook is one path stroked twice, wide and dark, then narrower in colour, which gives it an
  // outline. Its lower end at 48 disappears behind the plate, which starts at 40.
  return [
    `<path d="M${x - 13} 26A15 15 0 1 1 ${x + 10} 29Q${x} 36 ${x} 48" fill="none" stroke="#4a2350" stroke-width="15" stroke-linecap="round"/><path d="M${x - 13} 26A15 15 0 1 1 ${x + 10} 29Q${x} 36 ${x} 48" fill="none" stroke="${main}" stroke-width="8" stroke-linecap="round"/>`,
    rect(x - 62, 40, 124, 120, [light, main, dark], 26, 'stroke="#4a2350" stroke-width="4"'),
    // Ribbons wave to the side from which it comes.
    shape(`M${x - 40} 156L${x - 52} 196L${x - 32} 184L${x - 14} 198L${x - 8} 156Z`, [main, dark]),
    shape(`M${x + 8} 156L${x + 4} 190L${x + 20} 178L${x + 40} 188L${x + 36} 156Z`, [light, main]),
  ].join('');
}

/**
 * Has the size of a hanger's picture and covers its plate: the block runs from 30 to 170, the
 * plate from 40 to 160. Its half transparent colours let the prize show through.
 */
const ice = ({ width: w }: Canvas): string =>
  [
    rect(
      4,
      30,
      w - 8,
      140,
      ['#ffffff/.85', '#9ae4ff/.6', '#4ab0f4/.75'],
      28,
      'stroke="#ffffff" stroke-width="5"',
    ),
    shape(`M18 92L58 38H84L22 128Z`, ['#ffffff/.8', '#ffffff/.2']),
    icon('snowflake', w - 34, 146, 46),
    icon('snowflake', 30, 52, 32),
  ].join('');

/** Frost grows from the edges of the whole screen. */
function frost({ width: w, height: h, random }: Canvas): string {
  const spikes = (side: number) =>
    each(26, (i) => {
      // Dividing by 25 for 26 spikes puts the first on the upper edge and the last on the lower
      // one. At 1600 they are 64 apart but 92 wide, so they overlap and leave no gaps at the edge.
      const y = (i * h) / 25;
      const reach = random.range(34, 118);
      // Side 0 grows from the left edge to the right, side 1 from the right edge inwards.
      const [edge, tip] = side ? [w, w - reach] : [0, reach];
      return `<path d="M${edge} ${round(y - 46)}L${round(tip)} ${round(y)}L${edge} ${round(y + 46)}Z" fill="#e8fbff" opacity="${round(random.range(0.35, 0.7))}"/>`;
    });
  // Snowflakes keep to two strips, 10 to 110 and 610 to 710, which leaves the middle clear for
  // aiming. Both values are drawn before pick chooses one, so each flake takes both from random
  // whichever side it gets.
  return [
    rect(0, 0, w, h, ['#aaeaff/.34', '#7ac8ff/.1', '#aaeaff/.34']),
    spikes(0),
    spikes(1),
    each(16, () =>
      icon(
        'snowflake',
        random.pick([random.range(10, 110), random.range(610, 710)]),
        random.range(40, h),
        random.range(26, 60),
        'opacity=".8"',
      ),
    ),
  ].join('');
}

/**
 * Nine cloths of 80 fill the width of 720, coloured at both ends. The board on top is painted last
 * and covers their straight upper edge.
 */
const counter = ({ width: w, height: h }: Canvas): string =>
  [
    rect(0, 12, w, h - 12, ['#c8743c', '#8c4424', '#5a2414']),
    each(9, (i) =>
      shape(
        `M${i * 80} 12h80v34a40 26 0 0 1 -80 0Z`,
        i % 2 ? ['#fff6e4', '#f0d8b8'] : ['#ff6d8c', '#c8305c'],
      ),
    ),
    rect(0, 4, w, 16, ['#ffe9a8', '#d8902c'], 6),
  ].join('');

/**
 * Returns a drawing function for one icon, measured by the width alone, so the same ice badge
 * serves for 70 and for 48. The picture has to be square.
 */
const badge =
  (name: string, color: string) =>
  ({ width: w }: Canvas) =>
    `${glow(w / 2, w / 2, w / 2, color, 0.9)}${icon(name, w / 2, w / 2, w * 0.86)}`;

/** Three shots that spread. */
const spread = ({ width: w }: Canvas): string =>
  [
    glow(w / 2, w / 2, w / 2, '#ffb04a', 0.9),
    ...[-34, 0, 34].map(
      (turn) =>
        `<g transform="rotate(${turn} ${w / 2} ${w * 0.92})"><path d="M${w / 2 - 6} ${w * 0.28}L${w / 2} ${w * 0.86}L${w / 2 + 6} ${w * 0.28}Z" fill="#ffe27a"/>${spot(w / 2, w * 0.2, w * 0.12, '#ff6a2e', 'stroke="#fff" stroke-width="3"')}</g>`,
    ),
  ].join('');

/**
 * Nested discs again: the dark one is shifted down by 3 and has a radius smaller by 3, so it shows
 * as a shadow and still just touches the lower border.
 */
const ring = ({ width: w }: Canvas): string =>
  [
    spot(w / 2, w / 2 + 3, w / 2 - 3, '#24124c'),
    spot(w / 2, w / 2, w / 2 - 4, '#ffc93f'),
    spot(w / 2, w / 2, w / 2 - 10, '#4a2f9c'),
    `<ellipse cx="${w / 2}" cy="${w * 0.27}" rx="${w * 0.27}" ry="${w * 0.12}" fill="#fff" opacity=".25"/>`,
  ].join('');

/**
 * The ring takes its stroke from the group around it. The four marks cross it and stop at 0.26 of
 * the width, which leaves the centre open; at 120 they run from 4 to 31.2.
 */
const sight = ({ width: w }: Canvas): string =>
  `<g fill="none" stroke="#fff" stroke-width="8">${spot(w / 2, w / 2, w * 0.36, 'none')}</g><path d="M${w / 2} 4V${w * 0.26}M${w / 2} ${w * 0.74}V${w - 4}M4 ${w / 2}H${w * 0.26}M${w * 0.74} ${w / 2}H${w - 4}" stroke="#ffe27a" stroke-width="8" stroke-linecap="round"/>`;

/** Light and splinters where a bullet hits. */
const burst = ({ width: w }: Canvas): string =>
  [
    glow(w / 2, w / 2, w / 2, '#ffe9a8', 0.9),
    `<path d="${star(w / 2, w / 2, w * 0.46, 0.42, 11)}" fill="#ffb03c"/><path d="${star(w / 2, w / 2, w * 0.33, 0.45, 9)}" fill="#fff6c8"/>`,
  ].join('');

/**
 * The suffix _1 in the path makes the large offer: warm colours and five bombs, each a little
 * smaller than the two of the other. Positions are shares of the width and height, and later bombs
 * cover earlier ones.
 */
const offer = ({ match: [, large], width: w, height: h }: Canvas): string =>
  [
    rect(
      3,
      3,
      w - 6,
      h - 6,
      large ? ['#ffe9a8', '#ffa84a', '#f0683c'] : ['#d4f0ff', '#7ab8ff', '#4a7cf0'],
      28,
      'stroke="#ffffff" stroke-width="5"',
    ),
    glow(w / 2, h * 0.5, w * 0.46, '#ffffff', 0.7),
    ...(large
      ? [
          [0.3, 0.55],
          [0.7, 0.55],
          [0.5, 0.42],
          [0.42, 0.66],
          [0.62, 0.68],
        ]
      : [
          [0.38, 0.58],
          [0.62, 0.5],
        ]
    ).map(([x, y]) => icon('bomb', w * x, h * y, large ? 78 : 86)),
  ].join('');

/**
 * Gives a drawing function for a fixed line in the middle of the picture. The size does not adapt
 * to the words, so a longer line needs a wider picture or smaller letters.
 */
const words =
  (line: string, size: number) =>
  ({ width: w, height: h }: Canvas) =>
    text(line, w / 2, h / 2, { size, fill: '#fff6c8', stroke: '#8c1f5c', strokeWidth: size / 8 });

/**
 * The name is the source of an expression, hence the doubled backslashes before the dot. Both ends
 * are anchored, which keeps tu_slpd.png apart from tu_slpd2.png and lets a group reach the drawing
 * function as match[1].
 */
const of = (name: string) => new RegExp(`^ui/youxizhongxin/${name}$`);

/**
 * Sizes here and coordinates in the functions belong together: frost, counter and fair are laid
 * out for a width of 720, and the barrel for a height of 240.
 */
export const galleryRecipes: Recipe[] = [
  { pattern: of('tu_di([1-4])\\.jpg'), size: [720, 1600], draw: fair, rigid: true },
  { pattern: of('tu_shengzi(2)?\\.png'), size: [830, 22], draw: rope, rigid: true },
  { pattern: of('tu_pao([13])\\.png'), size: [150, 240], draw: barrel, rigid: true },
  { pattern: of('tu_pao([24])\\.png'), size: [260, 190], draw: carriage, rigid: true },
  { pattern: of('zidan_([12])\\.png'), size: [64, 130], draw: bullet, rigid: true },
  { pattern: of('tu_di2_([12])\\.png'), size: [135, 200], draw: hanger, rigid: true },
  { pattern: of('tu_bing\\.png'), size: [135, 200], draw: ice, rigid: true },
  { pattern: of('tu_shuang\\.png'), size: [720, 1600], draw: frost, rigid: true },
  { pattern: of('tu_tai\\.png'), size: [720, 112], draw: counter, rigid: true },
  { pattern: of('tu_daoju1\\.png'), size: [70, 70], draw: badge('ice', '#8ae8ff'), rigid: true },
  { pattern: of('tu_daoju2\\.png'), size: [70, 70], draw: spread, rigid: true },
  { pattern: of('item_1\\.png'), size: [48, 48], draw: badge('ice', '#8ae8ff'), rigid: true },
  { pattern: of('item_2\\.png'), size: [48, 48], draw: badge('water-pistol', '#ffd84a'), rigid: true },
  { pattern: of('tu_quan\\.png'), size: [108, 108], draw: ring, rigid: true },
  { pattern: of('tu_mubiao\\.png'), size: [120, 120], draw: sight, rigid: true },
  { pattern: of('tu_bao\\.png'), size: [160, 160], draw: burst, rigid: true },
  { pattern: of('tu_gm2(_1)?\\.png'), size: [250, 250], draw: offer, rigid: true },
  { pattern: of('tu_slpd\\.png'), size: [200, 54], draw: words('少量炮弹', 38), rigid: true },
  { pattern: of('tu_slpd2\\.png'), size: [200, 54], draw: words('大量炮弹', 38), rigid: true },
  { pattern: of('tu_fen\\.png'), size: [44, 44], draw: words('分', 36), rigid: true },
  { pattern: of('tu_quanbu\\.png'), size: [230, 118], draw: words('全部达成！', 42), rigid: true },
  {
    pattern: of('tu_beishu\\.png'),
    size: [84, 56],
    // The plate is 10 lower than the picture and starts at 3, so 7 stay free below it: at a height
    // of 56 it ends at 49.
    draw: ({ width: w, height: h }) =>
      rect(3, 3, w - 6, h - 10, ['#ff9d8f', '#ee4258'], 20, 'stroke="#ffffff" stroke-width="4"'),
    rigid: true,
  },
];

/** Pictures that only the game's code names. */
export const galleryPictures: string[] = [
  'tu_di1.jpg',
  'tu_di2.jpg',
  'tu_shengzi2.png',
  'tu_pao1.png',
  'tu_pao2.png',
  'zidan_2.png',
  'tu_di2_2.png',
  'item_1.png',
  'item_2.png',
  'tu_bao.png',
  'tu_gm2_1.png',
  'tu_slpd2.png',
].map((name) => `ui/youxizhongxin/${name}`);
