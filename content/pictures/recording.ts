/*
 * Draws the pictures of recording and selling songs as SVG strings: concert halls, a studio, sale
 * venues, advertising channels, cups and sheets of number signs. The table at the end ties each
 * path pattern to a size and a drawing function, which gets the pattern's match in its canvas and
 * uses the captured part to choose colours or icons. Every function returns its layers joined from
 * back to front, so their order in the arrays decides what covers what. The sheets of signs also
 * rely on the size function and the drawing function reading the same table of digits.
 */
import { beams, crowd, glow, sparkles } from './backdrops';
import type { Random } from './random';
import type { Canvas, Recipe } from './recipe';
import { speaker, truss } from './stage';
import { icon, round, shade, star, text, vertical } from './svg';

/**
 * Many coordinates below are written out for this width, such as 360 for the middle of the hall,
 * so a new value here would not move them.
 */
const WIDTH = 720;
const HEIGHT = 1600;

interface Mood {
  /** The hall from top to bottom. */
  wall: readonly [string, string, string];
  /** The boards of the stage, from far to near. */
  floor: readonly [string, string, string];
  /**
   * Read by position as warm, cool and gold; the lamps of the hall run through the three in turn.
   */
  lights: readonly [string, string, string];
}

/**
 * With satisfies the three keys stay known to the compiler, so hall can index the table with keyof
 * typeof moods; a plain Record annotation would widen them to any string.
 */
const moods = {
  stage: {
    wall: ['#140a3c', '#3a1a8a', '#8a2fb4'],
    floor: ['#c86af0', '#5a28b8', '#1c0d4a'],
    lights: ['#ff6ad0', '#62dcff', '#ffe27a'],
  },
  gold: {
    wall: ['#2a0f2e', '#7a1f4e', '#d8602e'],
    floor: ['#ffc85a', '#c8502e', '#3a0f2a'],
    lights: ['#ffd23f', '#ff8a5a', '#fff3b8'],
  },
  blue: {
    wall: ['#071a4a', '#12479a', '#1f9ad0'],
    floor: ['#7ae6ff', '#1f6ac8', '#0a1c50'],
    lights: ['#62dcff', '#8f9bff', '#c8ffe8'],
  },
} satisfies Record<string, Mood>;

/**
 * The gradient is written out directly before the rectangle that refers to it, so a caller can
 * place the result anywhere without caring for its definition.
 */
const area = (y: number, height: number, colors: readonly string[]): string => {
  const paint = vertical(...colors);
  return `${paint.def}<rect y="${y}" width="${WIDTH}" height="${height}" fill="${paint.fill}"/>`;
};

/** Dancing bars on the screen behind the artists. */
function equalizer(random: Random, top: number, bottom: number, [warm, cool, gold]: Mood['lights']): string {
  return Array.from({ length: 24 }, (_, i) => {
    // The sine makes waves across the row, and the random factor roughens them. The fixed 0.2
    // keeps a bar visible where the sine is 0: between 260 and 596 the first bar is 0.2 * 336 =
    // 67.2 high, and none passes 0.9 * 336 = 302.4.
    const high = (bottom - top) * (0.2 + 0.7 * Math.abs(Math.sin(i * 0.61)) * random.range(0.6, 1));
    // Bars grow up from the bottom edge. The last begins at 72 + 23 * 24.2 = 628.6 and ends at
    // 644.6, still inside the inner frame of the screen, which ends at 658.
    return `<rect x="${72 + i * 24.2}" y="${round(bottom - high)}" width="16" height="${round(high)}" rx="5" fill="${[cool, warm, gold][i % 3]}" opacity="0.42"/>`;
  }).join('');
}

/** Boards that run towards the audience, with a light between each two. */
function boards(horizon: number, end: number, color: string): string {
  const far = Array.from({ length: 13 }, (_, i) => {
    // Thirteen lines spread around the middle, 360. At the near end each distance from it is 3.1
    // times as large: the first line goes from x = -12 to -793.2, while the seventh stays upright.
    const x = 360 + (i - 6) * 62;
    return `M${x} ${horizon}L${round(360 + (x - 360) * 3.1)} ${end}`;
  }).join('');
  // Shares of the depth whose gaps grow from 0.06 to 0.22, so the cross lines crowd together at
  // the horizon and the floor seems to recede.
  const across = [0.04, 0.1, 0.18, 0.29, 0.43, 0.6, 0.82]
    .map((t) => `M0 ${round(horizon + (end - horizon) * t)}H${WIDTH}`)
    .join('');
  return `<path d="${far}" stroke="${color}" stroke-width="3" opacity="0.32"/><path d="${across}" stroke="${color}" stroke-width="2.5" opacity="0.2"/>`;
}

const lamp = (x: number, y: number, color: string): string =>
  `<path d="M${x - 17} ${y - 22}H${x + 17}L${x + 22} ${y + 8}H${x - 22}Z" fill="#1a1038" stroke="#7a66c0" stroke-width="3"/><ellipse cx="${x}" cy="${y + 9}" rx="21" ry="8" fill="${shade(color, 0.55)}"/>${glow(x, y + 10, 46, color, 0.8)}`;

/** A concert hall from the first row: lights above, a screen, and boards for the artists. */
function hall({ match, random }: Canvas): string {
  // The cast holds because the recipe's pattern admits just stage, gold and blue. A further mood
  // needs an entry in moods and its name in that pattern.
  const { wall, floor, lights } = moods[match[1] as keyof typeof moods];
  const [warm, cool, gold] = lights;
  // The floor meets the wall at the horizon; at the lip the stage ends, and the dark strip for the
  // audience begins.
  const [horizon, lip] = [640, 1430];
  const lamps = [70, 190, 305, 415, 530, 650];
  // The wall reaches 4 below the horizon and the floor is laid over it, which leaves no seam. Each
  // beam is tilted by adding a transform to its path tags, turning around its own lamp so that it
  // stays attached: the lamp at 70 gets 8.7 degrees, the one at 190 gets -11.9. Lamps come after
  // the beams to cover where they start, and the strip below the lip hides the ends of the boards
  // before the two rows of heads go on it.
  return [
    area(0, horizon + 4, wall),
    glow(360, 430, 470, warm, 0.55),
    `<rect x="52" y="230" width="616" height="380" rx="22" fill="${wall[0]}" opacity="0.72" stroke="${shade(cool, -0.1)}" stroke-width="6"/>`,
    `<rect x="62" y="240" width="596" height="360" rx="16" fill="none" stroke="#fff" stroke-opacity="0.3" stroke-width="2"/>`,
    equalizer(random, 260, 596, lights),
    glow(360, 420, 210, '#ffffff', 0.36),
    speaker(-24, 352, 92, 282),
    speaker(652, 352, 92, 282),
    area(horizon, HEIGHT - horizon, floor),
    boards(horizon, lip, '#ffffff'),
    `<ellipse cx="360" cy="${horizon + 150}" rx="350" ry="120" fill="#fff" opacity="0.16"/>`,
    `<ellipse cx="360" cy="${horizon + 420}" rx="420" ry="170" fill="${cool}" opacity="0.14"/>`,
    `<path d="M0 ${horizon}H${WIDTH}" stroke="#fff" stroke-width="5" opacity="0.75"/>`,
    truss(-20, 196, 740, 196, 34),
    ...lamps.map((x, i) =>
      beams(x, 226, 1150, [lights[i % 3], lights[i % 3]], 2, 0.16).replace(
        /<path/g,
        `<path opacity="0.6" transform="rotate(${round((x - 360) * (i % 2 ? 0.07 : -0.03))} ${x} 226)"`,
      ),
    ),
    ...lamps.map((x, i) => lamp(x, 226, lights[i % 3])),
    sparkles(random, 22, WIDTH, 1150, 12),
    `<path d="M0 ${lip}H${WIDTH}V${HEIGHT}H0Z" fill="${floor[2]}"/><path d="M0 ${lip}H${WIDTH}" stroke="${gold}" stroke-width="7"/>`,
    crowd(random, WIDTH, lip + 40, 70, shade(floor[2], -0.3)),
    crowd(random, WIDTH, lip + 128, 92, shade(floor[2], -0.6)),
  ].join('');
}

/** The room where songs are made: behind the window the booth, before it the desk. */
function studio({ random }: Canvas): string {
  const foam = Array.from({ length: 60 }, (_, i) => {
    // Six tiles fill a row of 720, and ten rows reach down to 1200, a little above the desk. Tile
    // 7, for example, lies at 120, 120.
    const [x, y] = [(i % 6) * 120, Math.floor(i / 6) * 120];
    // A light wedge from the top edge and a dark one from the bottom edge meet in the middle of
    // the tile, which makes it look raised.
    return `<path d="M${x + 4} ${y + 4}H${x + 116}L${x + 60} ${y + 60}Z" fill="#fff" opacity="0.06"/><path d="M${x + 116} ${y + 116}H${x + 4}L${x + 60} ${y + 60}Z" fill="#000" opacity="0.1"/><rect x="${x + 4}" y="${y + 4}" width="112" height="112" rx="10" fill="none" stroke="#1a0d40" stroke-opacity="0.35" stroke-width="4"/>`;
  }).join('');
  const booth = vertical('#ffe2a8', '#ff9a8a', '#b8489a');
  const desk = vertical('#8a5ae0', '#4a2a9a', '#21124e');
  // Built before the array below, so the faders take their values from random ahead of the
  // sparkles, although they are painted after them.
  const faders = Array.from({ length: 14 }, (_, i) => {
    const x = 48 + i * 48;
    // At most 1422, so the knob, 20 high, ends at 1442 and stays on its slot, which runs to 1448.
    const y = 1330 + random.range(0, 92);
    const light = random.pick(['#62dcff', '#ff6ad0', '#ffe27a', '#8af08a']);
    return `<path d="M${x} 1312V1448" stroke="#150a34" stroke-width="9" stroke-linecap="round"/><rect x="${x - 14}" y="${round(y)}" width="28" height="20" rx="6" fill="#f4ecff" stroke="#2a1760" stroke-width="3"/><circle cx="${x}" cy="1286" r="8" fill="${light}"/>${glow(x, 1286, 24, light, 0.7)}`;
  }).join('');
  const lampLight = (x: number, color: string) =>
    `<path d="M${x} 0V172" stroke="#1a0d40" stroke-width="7"/><path d="M${x - 52} 214Q${x - 44} 168 ${x} 168T${x + 52} 214Z" fill="#2a1760" stroke="#8a6ae0" stroke-width="4"/>${glow(x, 222, 210, color, 0.65)}`;
  return [
    area(0, HEIGHT, ['#2c1a6e', '#5a30a8', '#8a48b8']),
    foam,
    booth.def,
    `<rect x="72" y="262" width="576" height="520" rx="40" fill="#21124e"/><rect x="88" y="278" width="544" height="488" rx="28" fill="${booth.fill}"/>`,
    glow(360, 460, 260, '#fff6d8', 0.9),
    `<path d="M360 278V400" stroke="#3a2350" stroke-width="9"/>${icon('studio-microphone', 360, 500, 230)}`,
    icon('headphone', 178, 640, 120),
    icon('guitar', 548, 620, 190),
    `<path d="M130 290L88 540V306Q88 278 116 278ZM300 278L150 766H240L400 278Z" fill="#fff" opacity="0.2"/>`,
    lampLight(110, '#ffd98a'),
    lampLight(610, '#ff9ad8'),
    sparkles(random, 18, WIDTH, 1150, 11),
    desk.def,
    `<path d="M0 1262Q360 1206 720 1262V1600H0Z" fill="${desk.fill}"/><path d="M0 1262Q360 1206 720 1262" fill="none" stroke="#c8a0ff" stroke-width="6"/>`,
    faders,
  ].join('');
}

/** Buildings where records are sold: a small club, a hall, a stadium. */
const houses = [
  { thing: 'cityscape-at-dusk', name: 'LIVE', color: '#62dcff' },
  { thing: 'classical-building', name: 'HALL', color: '#c79bff' },
  { thing: 'stadium', name: 'ARENA', color: '#ffc83f' },
] as const;

function venue({ match, width, height }: Canvas): string {
  // Numbers count from 1 and wrap around after three: 1 and 4 both give LIVE, 3 gives ARENA.
  const { thing, name, color } = houses[(Number(match[1]) - 1) % 3];
  const size = Math.min(width, height);
  const [x, y] = [width / 2, height / 2];
  // Everything but the spacing of the letters is a share of the shorter side, so the building
  // keeps its proportions. The beams are turned by 180 degrees around their own starting point.
  // The name sits at 0.325 because the plate begins at 0.25 and is 0.15 high; at 240 that is a
  // plate from 180 to 216 with its text at 198.
  return [
    glow(x, y, size * 0.5, color, 0.85),
    beams(x, y + size * 0.1, size * 0.56, [color, '#ffffff'], 7, 2.6).replace(
      /<path/g,
      `<path transform="rotate(180 ${x} ${round(y + size * 0.1)})"`,
    ),
    `<ellipse cx="${x}" cy="${y + size * 0.36}" rx="${size * 0.36}" ry="${size * 0.07}" fill="#12082e" opacity="0.45"/>`,
    icon(thing, x, y + size * 0.03, size * 0.66),
    `<rect x="${x - size * 0.23}" y="${y + size * 0.25}" width="${size * 0.46}" height="${size * 0.15}" rx="${size * 0.05}" fill="#241445" stroke="${color}" stroke-width="${size * 0.018}"/>`,
    text(name, x, y + size * 0.325, { size: size * 0.1, fill: '#fff', spacing: 2 }),
  ].join('');
}

/** Digits of the recording studio; the signs of large amounts are smaller, as each has the same room. */
const digits: Record<string, readonly [size: number, fill: readonly string[], edge: string]> = {
  score: [64, ['#ffffff', '#ffe98a', '#ff9a2e'], '#7a1c4e'],
  sale: [92, ['#ffffff', '#ffe98a', '#ff8a1e'], '#8c1f3c'],
  force: [44, ['#ffffff', '#ffe9a8'], '#3a1c66'],
  up: [34, ['#f4ffd8', '#7ee04a'], '#1c5a24'],
  down: [34, ['#ffe8e0', '#ff6a5a'], '#7a1424'],
  // Set by the game where an artist helps or harms a record.
  qf: [34, ['#ffe8e0', '#ff6a5a'], '#7a1424'],
  qf1: [34, ['#f4ffd8', '#7ee04a'], '#1c5a24'],
  white: [56, ['#ffffff', '#e4dcff'], '#3a1c66'],
};
/**
 * A sign is found by its place in this string, so reordering it moves the signs on every sheet.
 * Each sign here is a single UTF-16 unit; one that took two would count twice in the length that
 * sets the width, but only once when the signs are drawn.
 */
export const amountSheet = '0123456789.万亿兆+-%x';

const font = ({ match }: Canvas): string => {
  // A name without an entry falls back to white, and the recipe's size does the same; both must
  // agree, or the signs would not fit the picture.
  const [size, colors, edge] = digits[match[1]] ?? digits.white;
  const face = vertical(...colors);
  const field = size;
  return (
    face.def +
    [...amountSheet]
      .map((sign, i) => {
        const share = /[万亿兆]/.test(sign) ? 0.72 : sign === '%' ? 0.8 : 1;
        // The smaller signs are set a little lower than the digits. At size 64 a digit has its y
        // at 42.24, while 万, eleventh after the first, is 46.08 large and stands at x = 736, y =
        // 47.36.
        const y = size * (/[万亿兆%]/.test(sign) ? 0.74 : 0.66);
        return text(sign, field * (i + 0.5), y, {
          size: size * share,
          fill: face.fill,
          stroke: edge,
          strokeWidth: size * 0.085,
        });
      })
      .join('')
  );
};

/** The cup for a title that a record has won; 0 is the empty place. */
function cup({ match, width, height }: Canvas): string {
  // The number picks a colour from seven and starts over, so 7 has the grey of 0 but, unlike 0,
  // keeps glow, star and full opacity.
  const rank = Number(match[1]);
  const size = Math.min(width, height);
  const color = ['#8a7fb0', '#b8c4d8', '#7ee07a', '#62b8ff', '#c08aff', '#ffc83f', '#ff7a6a'][rank % 7];
  const face = vertical(shade(color, 0.6), color, shade(color, -0.25));
  // The cup is drawn around 0, 0 in units of a hundredth of the shorter side; a picture of 120
  // scales it by 1.2.
  const s = size / 100;
  const edge = shade(color, -0.6);
  const line = `stroke="${edge}" stroke-width="3.5" stroke-linejoin="round"`;
  const shine = rank
    ? `<path d="${star(0, -16, 14)}" fill="#fffbe8" ${line}/><path d="M-22 -34Q-20 -10 -12 -2" fill="none" stroke="#fff" stroke-width="5" stroke-linecap="round" opacity="0.8"/>`
    : '';
  // The handles are stroked twice along one path, 11 wide in the dark edge colour and then 5 wide
  // in the cup's own, which leaves an outline of 3 on both sides. The body follows and covers
  // their ends.
  return `${face.def}${rank ? glow(width / 2, height / 2, size * 0.5, color, 0.7) : ''}<g transform="translate(${width / 2} ${height / 2}) scale(${round(s)})" opacity="${rank ? 1 : 0.45}"><path d="M-28 -34C-52 -36 -46 2 -18 2M28 -34C52 -36 46 2 18 2" fill="none" stroke="${edge}" stroke-width="11"/><path d="M-28 -34C-52 -36 -46 2 -18 2M28 -34C52 -36 46 2 18 2" fill="none" stroke="${color}" stroke-width="5"/><path d="M-30 -42H30C30 -8 20 8 6 12V24H18V36H-18V24H-6V12C-20 8 -30 -8 -30 -42Z" fill="${face.fill}" ${line}/>${shine}</g>`;
}

/** Where people hear of a new record: in the street, on the air, on every screen. */
const channels = [
  { place: 'cityscape-at-dusk', thing: 'framed-picture', sky: ['#7fd0ff', '#3a63d8'], light: '#fff3b0' },
  { place: 'radio', thing: 'studio-microphone', sky: ['#b58cff', '#4a1fa8'], light: '#ffd0f4' },
  { place: 'television', thing: 'movie-camera', sky: ['#ffb27a', '#c8324e'], light: '#fff0a0' },
] as const;

function media({ match, width, height }: Canvas): string {
  const { place, thing, sky, light } = channels[(Number(match[1]) - 1) % 3];
  const back = vertical(...sky);
  const size = Math.min(width, height);
  // The beams start at 1.05 of the height, just below the picture, so their source is cut off, and
  // are turned around that point. The smaller icon comes last and overlaps the larger one.
  return [
    `${back.def}<rect width="${width}" height="${height}" fill="${back.fill}"/>`,
    beams(width / 2, height * 1.05, height * 1.3, [light, '#ffffff'], 9, 2.8).replace(
      /<path/g,
      `<path opacity="0.35" transform="rotate(180 ${width / 2} ${round(height * 1.05)})"`,
    ),
    glow(width / 2, height * 0.52, size * 0.7, light, 0.7),
    icon(place, width * 0.4, height * 0.5, size * 0.78),
    icon(thing, width * 0.72, height * 0.64, size * 0.5),
  ].join('');
}

/** The stage, its halls and what shines on them. */
export const recordingRecipes: Recipe[] = [
  { pattern: /^ui\/luzhi\/bg_(stage|gold|blue)\.jpg$/, size: [WIDTH, HEIGHT], scaled: true, draw: hall },
  {
    /** The audience before a stage, to be laid over it. */
    pattern: /^ui\/luzhi\/crowd\.png$/,
    size: [WIDTH, 560],
    scaled: true,
    // Rows go from far to near: each is lower, larger and darker than the one before and partly
    // covers it.
    draw: ({ random }) =>
      [
        crowd(random, WIDTH, 110, 54, '#4a2a9a'),
        crowd(random, WIDTH, 210, 72, '#2c1668'),
        crowd(random, WIDTH, 330, 96, '#150a3a'),
      ].join(''),
  },
  { pattern: /^ui\/luzhi\/bg_studio\.jpg$/, size: [WIDTH, HEIGHT], scaled: true, draw: studio },
  { pattern: /^ui\/(?:luzhi_tongyong|yinyuejie)\/tu_jz(\d)\.png$/, size: [240, 240], draw: venue },
  {
    pattern: /^ui\/(?:luzhi\/font|luzhi1\/clip)_(\w+)\.png$/,
    // One square field for each sign across, and 1.3 times the size in height: sale gives 92 * 18
    // = 1656 by 120.
    size: ([, name]) => {
      const [size] = digits[name] ?? digits.white;
      return [size * amountSheet.length, Math.round(size * 1.3)];
    },
    draw: font,
    rigid: true,
  },
  { pattern: /^ui\/(?:luzhi_cpys|yinyuejie)\/tu_mt(\d)\.jpg$/, size: [500, 356], draw: media },
  { pattern: /^ui\/luzhi_cpys\/tu_chjb(\d)\.png$/, size: [120, 120], draw: cup },
];
