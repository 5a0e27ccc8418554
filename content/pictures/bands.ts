/*
 * Draws the pictures of the band screen: instruments, the stage with its lights, speech bubbles,
 * posters of groups and the recruiting board. Each recipe at the end pairs a path pattern with a
 * size and a drawing function, and a captured digit picks the row from a table such as lights,
 * calls, instruments or bands. Instruments are drawn in a square of 100 and scaled afterwards,
 * while the larger scenes work from the width and height they are given. All results are SVG
 * strings whose order decides what lies in front.
 */
import { beams, glow, sparkles } from './backdrops';
import { each, rect, shape } from './placeParts';
import type { Canvas, Recipe } from './recipe';
import { performer, type poses, speaker, truss } from './stage';
import { icon, radial, round, shade, sticker, text, vertical } from './svg';

/**
 * Written for a regular expression, with the slash escaped. It is not usable as a plain path.
 */
const folder = 'ui\\/tuantizhaoshengban';
/**
 * The order counts: tu_beam0 to tu_beam3 pick a colour by index, and the keyboard, the stage and
 * the posters index into the same list.
 */
const lights = ['#ff7ac8', '#6fd8ff', '#ffe07a', '#b98cff'];
/**
 * Rotates finished markup around the given point, in degrees, so something centred there tilts
 * without moving away.
 */
const turned = (drawn: string, angle: number, x: number, y: number) =>
  `<g transform="rotate(${angle} ${round(x)} ${round(y)})">${drawn}</g>`;

// Instruments, each in a square of 100 with its foot at the lower edge.

const chrome = 'stroke="#3a2a5c" stroke-width="7" stroke-linecap="round" fill="none"';
/**
 * Painted over the dark line of 7, this one of 3.4 leaves 1.8 dark on both sides, which gives the
 * pole its outline.
 */
const shine = 'stroke="#d8d0f4" stroke-width="3.4" stroke-linecap="round" fill="none"';
const pole = (d: string) => `<path d="${d}" ${chrome}/><path d="${d}" ${shine}/>`;

/**
 * The icon turns around its own centre at 33, 24, close to 34, 28 where the arm of the stand ends,
 * so it stays attached when tilted.
 */
const microphone = () =>
  `${pole('M50 92V34M26 96Q50 84 74 96M50 40L34 28')}${turned(icon('microphone', 33, 24, 46), -18, 33, 24)}`;

/**
 * Eleven lines divide the white area into twelve keys. Black keys sit centred on those lines, but
 * the third and seventh line of every seven get none, as on a piano between E and F and between B
 * and C. That leaves out i = 2, 6 and 9, so eight are drawn.
 */
const keyboard = () =>
  [
    pole('M22 96L72 56M78 96L28 56'),
    '<rect x="2" y="38" width="96" height="30" rx="7" fill="#8a5cf0" stroke="#3a1a7c" stroke-width="3"/><rect x="7" y="50" width="86" height="15" rx="2" fill="#fff" stroke="#3a1a7c" stroke-width="1.6"/>',
    each(11, (i) => `<path d="M${14.8 + i * 7.2} 50V65" stroke="#b9a8e0" stroke-width="1.4"/>`),
    each(11, (i) => (i % 7 === 2 || i % 7 === 6 ? '' : rect(12.6 + i * 7.2, 50, 4.4, 9, '#2a1450', 1))),
    each(4, (i) => `<circle cx="${14 + i * 9}" cy="44" r="2.6" fill="${lights[i]}"/>`),
  ].join('');

const drums = () => {
  // The body is open at its upper edge and the skin is painted over it; the curved lower edge
  // makes it look round.
  const drum = (x: number, y: number, rx: number, high: number, color: string) =>
    `<path d="M${x - rx} ${y}V${y + high}Q${x} ${y + high + rx * 0.5} ${x + rx} ${y + high}V${y}Z" fill="${color}" stroke="#4a1440" stroke-width="3"/><ellipse cx="${x}" cy="${y}" rx="${rx}" ry="${rx * 0.34}" fill="#fff6e4" stroke="#4a1440" stroke-width="3"/>`;
  const cymbal = (x: number, y: number, angle: number) =>
    turned(
      `<ellipse cx="${x}" cy="${y}" rx="19" ry="5" fill="#ffd45a" stroke="#95550a" stroke-width="2.6"/>`,
      angle,
      x,
      y,
    );
  // From back to front: stands, cymbals, small drums, and last the bass drum, which overlaps its
  // neighbours.
  return [
    pole('M10 92L14 34M90 92L86 34'),
    cymbal(15, 32, -12),
    cymbal(85, 32, 12),
    drum(34, 40, 15, 14, '#ff6d8f'),
    drum(66, 40, 15, 14, '#ff6d8f'),
    drum(14, 62, 13, 20, '#e0487c'),
    drum(86, 62, 13, 20, '#e0487c'),
    '<circle cx="50" cy="74" r="24" fill="#e0487c" stroke="#4a1440" stroke-width="3"/><circle cx="50" cy="74" r="18" fill="#fff6e4" stroke="#ffd45a" stroke-width="3"/>',
    icon('glowing-star', 50, 74, 22),
  ].join('');
};

/**
 * Returns a function instead of markup, so the table below can mix these with the instruments that
 * have functions of their own.
 */
const held =
  (name: string, angle: number, size = 84) =>
  () =>
    turned(icon(name, 50, 54, size), angle, 50, 54);

/** What is played at each place of a group. */
const instruments = [
  microphone,
  held('guitar', -14, 90),
  keyboard,
  drums,
  held('violin', 10),
  held('saxophone', 0),
];

/**
 * The digit is used as it is, counted from 0: yq_0 is the microphone and yq_5 the saxophone. The
 * scale turns the square of 100 into the picture's width, 1.2 for a width of 120.
 */
const instrument = ({ match, width }: Canvas): string =>
  `<g transform="scale(${round(width / 100)})">${sticker(instruments[Number(match[1])](), '#ffffff', 100, 2.4)}</g>`;

// The stage.

/** A stage with a step at the back, as wide as the screen. */
function bandstand({ width: w, height: h, random }: Canvas): string {
  // The upper edge of the step and the middle of the bright patch on the floor: 216 and 468 for a
  // height of 600.
  const [step, floor] = [h * 0.36, h * 0.78];
  // Worked out before the list below, so the bars draw from random ahead of the sparkles.
  const bars = each(31, (i) => {
    // The sine gives neighbouring bars a wave, and random roughens it. At a height of 600 a bar
    // stays between 30 and 132, so the tallest ends at y 70, inside the screen that begins at 44.
    const high = 30 + h * 0.17 * Math.abs(Math.sin(i * 0.7)) * random.range(0.5, 1);
    return rect(72 + i * 19.4, step - 14 - high, 12, high, lights[i % 4], 5, 'opacity=".55"');
  });
  // The screen and the speakers reach a little below the step's upper edge, and the step painted
  // after them covers their feet. The bars and the glow have to follow the screen, or it would
  // hide them.
  return [
    rect(0, 0, w, h, ['#2a1260', '#5b2a9c', '#a23cae']),
    rect(
      52,
      44,
      w - 104,
      step - 30,
      ['#3b1f9a', '#8a36c8', '#ff72b4'],
      16,
      'stroke="#1d1248" stroke-width="8"',
    ),
    glow(w / 2, step * 0.6, w * 0.42, '#ffb0e0', 0.7),
    bars,
    speaker(6, step - 130, 62, 140),
    speaker(w - 68, step - 130, 62, 140),
    truss(-20, 26, w + 20, 26, 20),
    ...[90, 270, 450, 630].map(
      (x, i) =>
        `<circle cx="${x + 10}" cy="36" r="17" fill="#1d1248"/><circle cx="${x + 10}" cy="42" r="11" fill="${shade(lights[i], 0.5)}"/>`,
    ),
    shape(`M20 ${step}H${w - 20}L${w} ${step + 90}H0Z`, ['#c99cff', '#7a4ad0']),
    rect(0, step + 90, w, 26, ['#4a2c94', '#2c1860']),
    each(
      24,
      (i) => `<circle cx="${16 + i * 31}" cy="${step + 103}" r="5" fill="${i % 2 ? '#fff6c8' : '#ff7ac8'}"/>`,
    ),
    rect(0, step + 116, w, h - step - 116, ['#6a3ac0', '#b07af0', '#d8a8ff']),
    `<ellipse cx="${w / 2}" cy="${floor}" rx="${w * 0.46}" ry="${h * 0.13}" fill="#fff" opacity=".16"/>`,
    rect(0, h - 18, w, 18, ['#4a2c94', '#2c1860']),
    each(
      24,
      (i) => `<circle cx="${16 + i * 31}" cy="${h - 9}" r="4.6" fill="${i % 2 ? '#fff6c8' : '#6fd8ff'}"/>`,
    ),
    sparkles(random, 22, w, step, 9),
  ].join('');
}

/** Light that falls from above; it sweeps around its upper end. */
function beam({ match, width: w, height: h }: Canvas): string {
  const color = lights[Number(match[1])];
  // Narrow at the top centre and as wide as the picture at the bottom, fading to nothing there.
  // The upper end has to stay in the middle for the sweep to look right.
  return shape(`M${w / 2 - 9} 0H${w / 2 + 9}L${w} ${h}H0Z`, [`${color}/.85`, `${color}/.3`, `${color}/0`]);
}

/** Where somebody of a group stands: in the light, leads in a golden one. */
function spot({ match, width: w, height: h }: Canvas): string {
  // Of the two paths the pattern allows, tu_cy1.png is the lead's place and tu_cy.png that of the
  // others.
  const isLead = match[1] === '1';
  const [color, rim] = isLead ? ['#fff0a8', '#ffc53a'] : ['#c8f0ff', '#6fb8ff'];
  // Leaves 70 below the centre of the disc. The dark ellipse, 10 lower, shows as its edge and ends
  // at y + 34, still within the picture.
  const y = h - 70;
  return [
    shape(`M${w * 0.36} 0H${w * 0.64}L${w * 0.97} ${y}H${w * 0.03}Z`, [`${color}/.05`, `${color}/.55`]),
    `<ellipse cx="${w / 2}" cy="${y + 10}" rx="${w * 0.47}" ry="24" fill="${shade(rim, -0.45)}"/>`,
    `<ellipse cx="${w / 2}" cy="${y}" rx="${w * 0.47}" ry="24" fill="${rim}"/>`,
    `<ellipse cx="${w / 2}" cy="${y - 2}" rx="${w * 0.4}" ry="18" fill="${color}"/>`,
  ].join('');
}

/**
 * Picked by the digit in the path, counted from 0, so tu_call0 to tu_call2 have words.
 */
const calls = ['就差你了！', '快来一起！', '等你登台！'];

/** What an instrument without a player says. */
function call({ match, width: w, height: h }: Canvas): string {
  // The lower edge of the bubble. The 16 below it are for the tail, whose tip stops 2 short of the
  // picture's edge to leave room for half the stroke. The words are centred on the bubble without
  // its tail.
  const low = h - 16;
  return `<path d="M20 3H${w - 20}Q${w - 3} 3 ${w - 3} 20V${low - 17}Q${w - 3} ${low} ${w - 20} ${low}H${w / 2 + 12}L${w / 2} ${h - 2}L${w / 2 - 12} ${low}H20Q3 ${low} 3 ${low - 17}V20Q3 3 20 3Z" fill="#fffdf4" stroke="#e0487c" stroke-width="4" stroke-linejoin="round"/>${text(calls[Number(match[1])], w / 2, low / 2 + 1, { size: 25, fill: '#c22a66' })}`;
}

// The groups.

type Player = readonly [artist: string, pose: keyof typeof poses, instrument?: string];
/**
 * The air colours fill the background from top to bottom. Players are listed from left to right,
 * and one with a third entry gets that icon in front.
 */
interface Band {
  air: readonly [string, string, string];
  players: readonly Player[];
}

/** Who shows what the music of a group is like. */
const bands: readonly Band[] = [
  {
    air: ['#3a5cf0', '#9a5cf4', '#ff8ac8'],
    players: [
      ['star_16', 'wave'],
      ['star_15', 'sing'],
      ['star_19', 'dance'],
      ['star_9', 'stand', 'guitar'],
    ],
  },
  {
    air: ['#5a1430', '#c8324a', '#ffa04c'],
    players: [
      ['star_14', 'cheer'],
      ['star_23', 'stand', 'guitar'],
      ['star_17', 'sing'],
      ['star_18', 'stand', 'saxophone'],
    ],
  },
  {
    air: ['#123a6c', '#2a8aa0', '#ffd9a0'],
    players: [
      ['star_11', 'stand', 'violin'],
      ['star_21', 'sing'],
      ['star_12', 'wave'],
      ['star_20', 'stand', 'saxophone'],
    ],
  },
  {
    air: ['#1a1460', '#6a2ad0', '#4ae0e8'],
    players: [
      ['star_10', 'dance'],
      ['star_22', 'sing'],
      ['star_17', 'dance'],
      ['star_14', 'cheer'],
    ],
  },
];

/** A group plays, to the right of what its poster tells. */
function band({ match, width: w, height: h, random }: Canvas, from = 0.36): string {
  // Numbers count from 1 and wrap after four, so tu_tt5 shows the first group again.
  const { air, players } = bands[(Number(match[1]) - 1) % bands.length];
  const scale = h / 520;
  return [
    rect(0, 0, w, h, air),
    beams(w * 0.66, -30, h * 1.1, ['#ffffff', lights[1], lights[0]], 6, 1.1),
    glow(w * 0.68, h * 0.5, h * 0.9, '#ffffff', 0.5),
    sparkles(random, 26, w, h, 10),
    `<ellipse cx="${w * 0.67}" cy="${h * 1.02}" rx="${w * 0.4}" ry="${h * 0.16}" fill="#fff" opacity=".3"/>`,
    ...players.map(([artist, pose, held], i) => {
      // Shares the width right of the starting point among the players. With four of them and 0.36
      // they stand at 0.43, 0.5825, 0.735 and 0.8875 of the width; with 0.02 they fill the whole
      // picture from 0.09 on.
      const x = w * (from + 0.07 + ((0.97 - from) / players.length) * i);
      // Both foot points lie below the picture, so legs are cut off. Every second player stands
      // lower and so looks nearer.
      const y = h * (i % 2 ? 1.2 : 1.12);
      // Held at 225 scaled units above the foot point, and added after the performer so that it
      // lies in front of the body.
      const thing = held
        ? turned(icon(held, x + 6, y - 225 * scale, 190 * scale), -20, x, y - 225 * scale)
        : '';
      return performer(artist, pose, round(x), round(y), round(scale)) + thing;
    }),
  ].join('');
}

/** The board on which the company looks for musicians. */
function board({ width: w, height: h, random }: Canvas): string {
  // Both paints need their def in the output, one for the board and one for the letters.
  const face = vertical('#ff9ad0', '#e8488c', '#b0246c');
  const words = vertical('#ffffff', '#fff3b8', '#ffc93f');
  return [
    face.def,
    words.def,
    `<rect x="4" y="8" width="${w - 8}" height="${h - 16}" rx="30" fill="${face.fill}" stroke="#fff0c0" stroke-width="6"/>`,
    each(
      26,
      (i) => `<circle cx="${26 + (i * (w - 52)) / 25}" cy="${i % 2 ? 20 : h - 20}" r="5" fill="#fff6c8"/>`,
    ),
    sparkles(random, 12, w, h, 9),
    text('寻找乐队成员', w * 0.44, h * 0.5, {
      size: 60,
      fill: words.fill,
      stroke: '#7c1848',
      strokeWidth: 8,
      spacing: 4,
    }),
  ].join('');
}

/**
 * The megaphone is tilted first and then made into a sticker, so that effect applies to the turned
 * shape.
 */
const singer = ({ width: w, height: h }: Canvas) =>
  `${glow(w / 2, h / 2, w * 0.5, '#fff0c0', 0.9)}${sticker(turned(icon('megaphone', w / 2, h / 2, w * 0.74), -10, w / 2, h / 2), '#ffffff', w, 5)}`;

/** The shape of somebody who is not there yet. */
function nobody({ width: w, height: h }: Canvas): string {
  // One paint fills head and shoulders, so they read as a single figure behind the question mark.
  const light = radial('#c9b4f4', '#8a6cd0');
  return `${light.def}<circle cx="${w / 2}" cy="${h * 0.38}" r="${w * 0.2}" fill="${light.fill}"/><path d="M${w * 0.16} ${h * 0.94}C${w * 0.16} ${h * 0.56} ${w * 0.84} ${h * 0.56} ${w * 0.84} ${h * 0.94}Z" fill="${light.fill}"/>${text('?', w / 2, h * 0.4, { size: w * 0.34, stroke: '#4a2c94', strokeWidth: 4 })}`;
}

/** A dark corner of the stage for whoever comes first. */
const podium = ({ width: w, height: h, random }: Canvas) =>
  [
    rect(0, 0, w, h, ['#2a1260', '#6a34b4', '#d070c8'], 24),
    sparkles(random, 16, w, h * 0.8, 9),
    glow(w / 2, h * 0.6, w * 0.6, '#ffb0e0', 0.5),
  ].join('');

/** A whole group cheers. */
const party = (canvas: Canvas) => {
  const { width: w, height: h } = canvas;
  // Figures are fitted to a height of 720; at 400 they are drawn at about 0.56.
  const scale = h / 720;
  const players = [
    ['star_14', 'cheer'],
    ['star_19', 'wave'],
    ['star_17', 'cheer'],
    ['star_9', 'cheer'],
    ['star_15', 'sing'],
  ] as const;
  // The list of slots places people from the outside in: 0, 4, 1, 3, then 2. The singer in the
  // middle is painted last and so stands in front, and the last two also stand slightly lower. A
  // sixth player would need a slot of its own.
  return players
    .map(([artist, pose], i) =>
      performer(
        artist,
        pose,
        round(w * (0.165 + 0.165 * [0, 4, 1, 3, 2][i])),
        h * (i > 2 ? 0.99 : 0.95),
        round(scale),
      ),
    )
    .join('');
};

/**
 * The name is part of a regular expression, so dots need a double backslash and a group in it
 * becomes match[1]. Anchors at both ends keep tu_tt from matching longer names.
 */
const one = (name: string, size: readonly [number, number], draw: Recipe['draw']): Recipe => ({
  pattern: new RegExp(`^${folder}\\/${name}$`),
  size,
  draw,
});

/**
 * The poster patterns do not overlap, since tu_tt must be followed directly by a digit and tu_tth
 * has a letter there. The second one passes 0.02 so that the group starts at the left edge.
 */
export const bandRecipes: Recipe[] = [
  one('yq_(\\d)\\.png', [120, 120], instrument),
  one('tu_stage\\.png', [740, 600], bandstand),
  one('tu_beam(\\d)\\.png', [180, 520], beam),
  one('tu_cy(1?)\\.png', [216, 300], spot),
  one('tu_call(\\d)\\.png', [148, 68], call),
  one('tu_tt(\\d)\\.jpg', [668, 200], band),
  one('tu_tth(\\d)\\.jpg', [620, 250], (canvas) => band(canvas, 0.02)),
  one('tu_zsb\\.png', [680, 132], board),
  one('tu_ms\\.png', [140, 140], singer),
  one('tu_zw\\.png', [100, 100], nobody),
  one('tu_podium\\.jpg', [290, 410], podium),
  one('tu_party\\.png', [600, 400], party),
];

/** Those whose paths the game puts together. */
export const bandPictures = ['tu_zw', 'tu_wjh'].map((name) => `ui/tuantizhaoshengban/${name}.png`);
