/*
 * Draws the pictures for recruiting artists: the light, ticket and silhouette shown for a draw,
 * the banners that lead to the pools, and the posters, themes and people of those pools. Short
 * names captured from a path are looked up in small tables, which give a quality, a banner or a
 * theme; a quality in turn gives the colours. The recipes connect paths with drawing functions,
 * and the closing list is built from the same tables. A new table entry therefore joins the list
 * by itself, but its recipe's pattern has to admit the name too.
 */
import { type Quality, qualities } from '../kit/palette';
import { beams, glow, sparkles } from './backdrops';
import { personRandom, personWish } from './people/cast';
import { drawFigure } from './people/figure';
import { inventPerson } from './people/traits';
import { each } from './placeParts';
import { drawPlace } from './places';
import { Random } from './random';
import type { Canvas, Recipe } from './recipe';
import { performer, poses } from './stage';
import { icon, round, shade, star, text, vertical } from './svg';

/** Skins of the ticket and its light, by the best quality of a draw. */
const letters: Readonly<Record<string, Quality>> = { c: 4, d: 5, e: 6, f: 7 };
/** Skins of whoever comes, by his quality. */
const visitors: Readonly<Record<string, Quality>> = {
  juese02: 3,
  juese03: 4,
  juese04: 5,
  juese: 6,
  juese05: 7,
};

/**
 * Reduces a quality to the three colours that light, ticket and visitor share, so the pictures of
 * one draw match each other.
 */
const colorsOf = (quality: Quality) => {
  const { rim, edge } = qualities[quality];
  return { light: rim[0], strong: rim[1], edge };
};

/** The light behind the doors. */
export const lightOf =
  (quality: Quality) =>
  (width: number, height: number): string => {
    // Width and height arrive as plain arguments instead of a Canvas, so the light can be drawn at
    // any size. The white glow lies on the larger coloured one to make a bright core.
    const { light, strong } = colorsOf(quality);
    return [
      glow(width / 2, height * 0.45, width * 0.62, strong, 0.95),
      glow(width / 2, height * 0.45, width * 0.4, '#ffffff', 0.85),
      beams(width / 2, -40, height, [light, '#ffffff', strong], 7, 1.2),
      `<ellipse cx="${width / 2}" cy="${height * 0.9}" rx="${width * 0.46}" ry="${height * 0.06}" fill="${light}" opacity="0.7"/>`,
    ].join('');
  };

/** The part of the ticket that the player keeps. */
export const ticketOf =
  (quality: Quality) =>
  (width: number, height: number): string => {
    // As no Canvas comes in, the sparkles get a Random of their own, made from the same word for
    // every quality.
    const { light, strong, edge } = colorsOf(quality);
    const face = vertical('#ffffff', light, strong);
    // The outline keeps 4 away from the border, because half of its stroke of 6 lies outside the
    // path.
    const right = width - 4;
    // The right edge zigzags by 8 as if torn off. On the left an arc bites a half circle into the
    // ticket: at a height of 220 it runs from 136.4 up to 83.6 with a radius of 26.4, exactly half
    // that distance. Changing 0.62 or 0.38 alone would break this fit.
    return [
      face.def,
      `<path d="M24 4H${right}L${right - 8} ${height * 0.18}L${right} ${height * 0.34}L${right - 8} ${height * 0.5}L${right} ${height * 0.68}L${right - 8} ${height * 0.84}L${right} ${height - 4}H24Q4 ${height - 4} 4 ${height - 24}V${height * 0.62}A${height * 0.12} ${height * 0.12} 0 0 0 4 ${height * 0.38}V24Q4 4 24 4Z" fill="${face.fill}" stroke="${edge}" stroke-width="6" stroke-linejoin="round"/>`,
      `<rect x="50" y="24" width="${width - 82}" height="${height - 48}" rx="14" fill="none" stroke="#fff" stroke-width="5" opacity="0.85"/>`,
      icon('studio-microphone', 106, height / 2, height * 0.48),
      text('招募券', width * 0.62, height * 0.42, { size: 56, stroke: edge, strokeWidth: 5 }),
      text('ADMIT  ONE', width * 0.62, height * 0.7, {
        size: 26,
        fill: '#fffbe0',
        stroke: edge,
        strokeWidth: 3,
      }),
      sparkles(new Random('ticket'), 14, width - 20, height, 10),
    ].join('');
  };

/** Somebody in the light, of whom only the shape can be seen. */
function visitor(quality: Quality, { width, height }: Canvas): string {
  const { light, strong, edge } = colorsOf(quality);
  // The same person is invented for every quality; colours, sparkles and stars alone tell the
  // visitors apart.
  const person = inventPerson(personRandom('star_19'), personWish('star_19'));
  const floor = height * 0.84;
  const dark = shade(edge, -0.55);
  // The filter uses nothing but the figure's alpha. It fills the shape once with the strong colour
  // and blurs it into a rim, then once with the dark colour as the body. The rim is merged twice
  // to make it stronger, with the sharp body on top. The enlarged filter region gives the blur
  // room beyond the figure's own bounds. The ellipses on the floor come earlier, so the figure
  // stands on them.
  return [
    glow(width / 2, height * 0.5, width * 0.56, strong, 1),
    beams(width / 2, -30, height * 0.95, [light, '#ffffff', strong], 5, 0.8),
    glow(width / 2, height * 0.52, width * 0.36, '#ffffff', 0.95),
    `<ellipse cx="${width / 2}" cy="${floor}" rx="${width * 0.4}" ry="46" fill="${light}"/><ellipse cx="${width / 2}" cy="${floor}" rx="${width * 0.3}" ry="30" fill="#fff" opacity="0.8"/>`,
    `<filter id="shape" x="-30%" y="-30%" width="160%" height="160%"><feFlood flood-color="${strong}"/><feComposite in2="SourceAlpha" operator="in"/><feGaussianBlur stdDeviation="9" result="rim"/><feFlood flood-color="${dark}"/><feComposite in2="SourceAlpha" operator="in" result="body"/><feMerge><feMergeNode in="rim"/><feMergeNode in="rim"/><feMergeNode in="body"/></feMerge></filter>`,
    `<g filter="url(#shape)"><g transform="translate(${width / 2} ${floor}) scale(0.98)">${drawFigure(person, poses.wave)}</g></g>`,
    sparkles(new Random(`visitor ${quality}`), 6 * quality, width, height, 12),
    quality > 4
      ? each(quality - 3, (i) => {
          // Stars begin at quality 5 with two and reach four at 7, fanned evenly around the
          // vertical. For 5 the offsets are -0.17 and 0.17 radians, for 7 they go from -0.51 to
          // 0.51.
          const angle = -Math.PI / 2 + (i - (quality - 4) / 2) * 0.34;
          // The arc is an ellipse, 280 to the sides and 420 upwards, so the stars pass above the
          // head of a tall figure.
          const [x, y] = [width / 2 + Math.cos(angle) * 280, height * 0.56 + Math.sin(angle) * 420];
          return `<path d="${star(x, y, 34, 0.5)}" fill="#fff6b0" stroke="${edge}" stroke-width="5" stroke-linejoin="round"/>`;
        })
      : '',
  ].join('');
}

const title = (words: string, x: number, y: number, size: number, edge = '#4a1a6a') => {
  // The outline grows with the letters, a ninth of their size, so large and small titles look
  // alike.
  const face = vertical('#ffffff', '#fff3b8', '#ffc93f');
  return `${face.def}${text(words, x, y, { size, fill: face.fill, stroke: edge, strokeWidth: size / 9, spacing: 4 })}`;
};

/** Where a banner leads: the place, who waits there, and what it says. */
export type Way = [place: string, people: [string, keyof typeof poses][], words: string, line: string];

/** The ways to new people. */
const ways: Record<string, Way> = {
  yrrk: [
    'bg_night',
    [
      ['star_19', 'sing'],
      ['star_20', 'cheer'],
      ['star_17', 'dance'],
    ],
    '艺人招募',
    '推开音乐厅的大门',
  ],
  zbrk: [
    'bg_park',
    [
      ['star_22', 'wave'],
      ['star_12', 'dance'],
    ],
    '环球巡演',
    '为艺人带回专属装备',
  ],
  dsrk: [
    'bg_warm',
    [
      ['daoshi_6', 'wave'],
      ['daoshi_4', 'stand'],
    ],
    '导师探寻',
    '名师出高徒',
  ],
};

/** A banner to tap. */
export function way(canvas: Canvas, [place, people, words, line]: Way): string {
  // The background is chosen by path: the canvas is copied with the path of another picture, and
  // drawPlace gets that copy.
  const { width, height } = canvas;
  // The gradient runs from left to right and fades out at 62 percent, darkening just the side with
  // the words. People line up from the right: at a width of 680 they stand at about 598, 483 and
  // 367, each drawn over the one before, and the second stands slightly lower. A fourth would
  // reach the words.
  return [
    drawPlace({ ...canvas, path: `ui/hud/${place}.jpg` }),
    `<linearGradient id="shade"><stop stop-color="#1c0a3c" stop-opacity="0.75"/><stop offset="0.62" stop-color="#1c0a3c" stop-opacity="0"/></linearGradient><rect width="${width}" height="${height}" fill="url(#shade)"/>`,
    glow(width * 0.74, height * 0.5, height * 0.62, '#fff0c0', 0.8),
    ...people.map(([name, pose], i) =>
      performer(name, pose, round(width * (0.88 - i * 0.17)), height * (i === 1 ? 0.98 : 0.94), height / 660),
    ),
    title(words, width * 0.26, height * 0.42, 62),
    text(line, width * 0.26, height * 0.66, { size: 27, stroke: '#2a1248', strokeWidth: 4 }),
    `<rect x="3" y="3" width="${width - 6}" height="${height - 6}" rx="4" fill="none" stroke="#fff" stroke-width="6"/>`,
  ].join('');
}

/** What each theme looks like. */
const themes = [
  ['国风幻想', 'red-paper-lantern', '#f08a6a', '#a8324a', 'star_21'],
  ['街头诗人', 'guitar', '#7ad0a0', '#2a7a6a', 'star_16'],
  ['摇滚舞池', 'mirror-ball', '#c98aff', '#5a2ac0', 'star_17'],
  ['心动电台', 'studio-microphone', '#ff9ac4', '#d0427c', 'star_15'],
] as const;

function theme({ match, width, height, random }: Canvas): string {
  // Numbers count from 1 and wrap around by the length of the table, so theme 5 would look like
  // theme 1. The sign below must pick its row in the same way to match its pool.
  const [words, thing, light, deep, artist] = themes[(Number(match[1]) - 1) % themes.length];
  const air = vertical(light, deep, shade(deep, -0.4));
  // The performer's feet are at 0.83 of the height and the title at 0.885, painted last so that it
  // stays readable over the figure.
  return [
    air.def,
    `<rect width="${width}" height="${height}" rx="22" fill="${air.fill}"/>`,
    glow(width / 2, height * 0.4, width * 0.6, '#fff', 0.6),
    icon(thing, width * 0.78, height * 0.16, width * 0.34, 'opacity="0.9"'),
    sparkles(random, 16, width, height * 0.8, 9),
    performer(artist, 'sing', width / 2, height * 0.83, height / 860),
    title(words, width / 2, height * 0.885, width * 0.17, shade(deep, -0.4)),
  ].join('');
}

/** The sign of a theme on its pool. */
function sign({ match, width, height }: Canvas): string {
  // The artist in the fifth place of the row is left out, as the sign shows just the icon and the
  // words.
  const [words, thing, light, deep] = themes[(Number(match[1]) - 1) % themes.length];
  const face = vertical(light, deep);
  // The corner radius is half the height of the inner rectangle, which gives a pill with round
  // ends.
  return `${face.def}<rect x="3" y="3" width="${width - 6}" height="${height - 6}" rx="${height / 2 - 3}" fill="${face.fill}" stroke="#fff" stroke-width="4"/>${icon(thing, height * 0.58, height / 2, height * 0.72)}${text(words, width * 0.59, height / 2, { size: height * 0.46, stroke: shade(deep, -0.4), strokeWidth: 3.5 })}`;
}

/** A pool as a poster: as it hangs there, while it is pressed, and chosen. */
function poster({ match, width, height, random }: Canvas): string {
  const isThemed = match[1] === '1';
  // One picture holds the three states one below the other, so its height has to be divisible by
  // three: 1320 gives 440 for each.
  const high = height / 3;
  const air = isThemed ? ['#ffd27a', '#ff7a5c', '#a82a6a'] : ['#9ad8ff', '#5a7cf0', '#4a2ab0'];
  return each(3, (state) => {
    // Only the last state has the full colours, the white edge, the glow and the sparkles; the
    // first two are the same darkened poster.
    const isChosen = state === 2;
    const colors = isChosen ? air : air.map((color) => shade(color, -0.38));
    const paint = vertical(...colors);
    return `<g transform="translate(0 ${state * high})">${paint.def}<rect x="6" y="6" width="${width - 12}" height="${high - 12}" rx="30" fill="${paint.fill}" stroke="${isChosen ? '#fff' : '#cbb8e8'}" stroke-width="7"/>${isChosen ? `${glow(width / 2, high * 0.42, width * 0.48, '#fff', 0.75)}${sparkles(random, 22, width, high * 0.8, 11)}` : ''}</g>`;
  });
}

/** Who can be met there. */
function people({ match, width, height }: Canvas): string {
  const high = height / 3;
  const [first, second, third] =
    match[1] === '1' ? ['star_20', 'star_21', 'star_17'] : ['star_15', 'star_16', 'star_9'];
  // Figures are sized by the height of one state: 1110 / 3 = 370, and 370 / 680 is about 0.54,
  // before each person's own factor.
  const scale = high / 680;
  return each(3, (state) => {
    // The first of the three names is drawn last and largest, so that person stands in front,
    // between the other two.
    const drawn = [
      performer(second, 'cheer', width * 0.25, high * 0.93, scale * 0.76),
      performer(third, 'dance', width * 0.74, high * 0.93, scale * 0.72),
      performer(first, 'sing', width / 2, high * 0.96, scale * 0.94),
    ].join('');
    // The filter's id carries the state, as several of them end up in one document. It lowers
    // green most and blue least, which turns the figures dark and slightly violet; the third state
    // goes without it.
    return `<filter id="dim${state}"><feComponentTransfer><feFuncR type="linear" slope="0.6"/><feFuncG type="linear" slope="0.55"/><feFuncB type="linear" slope="0.72"/></feComponentTransfer></filter><g transform="translate(0 ${state * high})" ${state === 2 ? '' : `filter="url(#dim${state})"`}>${drawn}</g>`;
  });
}

export const recruitmentRecipes: Recipe[] = [
  {
    pattern: /^scene\/sk\/skin\/([cdef])01\.png$/,
    size: [720, 1300],
    // The captured letter is a key of letters; the pattern's class [cdef] and that table have to
    // be extended together.
    draw: ({ match, width, height }) => lightOf(letters[match[1]])(width, height),
    rigid: true,
  },
  {
    pattern: /^scene\/sk\/skin\/([cdef])02\.png$/,
    size: [400, 220],
    draw: ({ match, width, height }) => ticketOf(letters[match[1]])(width, height),
    rigid: true,
  },
  {
    pattern: /^scene\/sk\/skin\/(juese0?\d?)\.png$/,
    size: [720, 1100],
    // The pattern takes the whole name, with or without its number, since juese alone is a key
    // too.
    draw: (canvas) => visitor(visitors[canvas.match[1]], canvas),
    rigid: true,
  },
  {
    pattern: /^ui\/chouka3\/tu_(yrrk|zbrk|dsrk)\.jpg$/,
    size: [680, 300],
    scaled: true,
    // The three names in the pattern are the keys of ways, so the lookup finds an entry for each
    // path that matches.
    draw: (canvas) => way(canvas, ways[canvas.match[1]]),
  },
  { pattern: /^ui\/chouka\/tu_zt(\d)\.jpg$/, size: [200, 300], scaled: true, draw: theme },
  { pattern: /^ui\/chouka\/tu_fg(\d)\.png$/, size: [230, 64], scaled: true, draw: sign },
  { pattern: /^ui\/chouka\/btn_chi(\d)\.png$/, size: [340, 1320], draw: poster, rigid: true },
  { pattern: /^ui\/chouka\/btn_ren(\d)\.png$/, size: [320, 1110], draw: people, rigid: true },
];

/** Those whose paths the game puts together. */
export const recruitmentPictures: string[] = [
  ...Object.keys(letters).flatMap((letter) => [1, 2].map((part) => `scene/sk/skin/${letter}0${part}.png`)),
  ...Object.keys(visitors).map((name) => `scene/sk/skin/${name}.png`),
  ...Object.keys(ways).map((name) => `ui/chouka3/tu_${name}.jpg`),
  ...themes.map((_, i) => `ui/chouka/tu_fg${i + 1}.png`),
];
