/*
 * Turns picture paths about shows, recording and songwriting into SVG markup. A recipe pairs a
 * path pattern with a size and a draw function; the canvas handed to draw carries the pattern's
 * match, so the number or letters in a file name choose colour, grade or role. The show layers
 * match in any folder, because their patterns start at a slash, while the ui recipes are anchored
 * to the start of the path. Draw functions return strings, and what stands later in a string is
 * painted over what stands before. Random details come from the canvas, so the order of the calls
 * that use it shapes the picture.
 */
import { type Quality, qualities, type ToneName, tones } from '../kit/palette';
import { beams, crowd, glow, sparkles } from './backdrops';
import { portraitOf, thing } from './icons';
import type { Canvas, Recipe } from './recipe';
import { icon, round, shade, star, sticker, text, vertical } from './svg';

/**
 * Forces the text into 1 to 7, so the lookup in qualities has a key: "9" gives 7, while "0", an
 * empty text or a text that is no number fall back to 1.
 */
const qualityOf = (number: string): Quality => Math.min(7, Math.max(1, Number(number) || 1)) as Quality;

/**
 * Builds one side of the wreath around the origin and mirrors it with scale(-1 1) for the other,
 * so both sides stay alike. The caller has to move and scale the result into place.
 */
const laurel = (color: string) =>
  [1, -1]
    .map((side) => {
      const leaves = [0, 1, 2, 3, 4].map((i) => {
        // Angles run from 0.5 to 2.18 radians, counted from straight down because x takes the sine
        // and y the cosine. The first leaf lies near the bottom at about (20.6, 37.7), the last
        // high at the side at about (35.3, -24.6).
        const angle = 0.5 + i * 0.42;
        const [x, y] = [Math.sin(angle) * 43, Math.cos(angle) * 43];
        // 57.3 turns radians into degrees, since rotate wants degrees. The minus sign lets a leaf
        // turn along with its place on the ring; the first one gets about 33 degrees.
        return `<ellipse cx="${round(x)}" cy="${round(y)}" rx="5" ry="10.5" transform="rotate(${round(-angle * 57.3 + 62)} ${round(x)} ${round(y)})"/>`;
      });
      return `<g transform="scale(${side} 1)" fill="${color}" stroke="${shade(color, -0.5)}" stroke-width="2">${leaves.join('')}</g>`;
    })
    .join('');

/**
 * Keyed by the first letter alone, so "s", "ss" and "sss" share amber. The grade function also
 * falls back to amber for a letter that has no entry.
 */
const gradeTones: Record<string, ToneName> = { d: 'gray', c: 'green', b: 'blue', a: 'violet', s: 'amber' };

/** How good a show was: its letters in a wreath, with rays from S on. */
export function grade(letters: string, { width, height }: Canvas): string {
  const { face, edge } = tones[gradeTones[letters[0]] ?? 'amber'];
  const ink = vertical('#ffffff', face[0], face[2]);
  const isBest = letters[0] === 's';
  // Indexed by the number of letters, so that longer grades shrink to fit the wreath: "s" gets 62,
  // "ss" 46, "sss" 36, and longer texts 30. The 0 only keeps the index in step with the length.
  const size = [0, 62, 46, 36][letters.length] ?? 30;
  const stars =
    letters.length > 1
      ? `<path d="${star(0, -42, 11)}" fill="#fff6a8" stroke="${edge}" stroke-width="3"/>`
      : '';
  // The letters come last so that they cover the leaves and the star. Everything here is laid out
  // around (0, 0), which the next line relies on.
  const drawn = `${laurel(isBest ? '#ffd23f' : face[1])}${stars}${ink.def}${text(letters.toUpperCase(), 0, 0, { size, fill: ink.fill, stroke: edge, strokeWidth: 6 })}`;
  // The drawing is made for a square of 112 units and scaled to the shorter side: at 140 by 140
  // the factor is 1.25, so the glow of radius 56 reaches 70, just to the edge. The glow stands
  // first to stay behind the wreath.
  return `<g transform="translate(${width / 2} ${height / 2}) scale(${round(Math.min(width, height) / 112)})">${isBest ? glow(0, 0, 56, '#ffe27a', 0.9) : ''}${drawn}</g>`;
}

/** What somebody does on the stage: a thing and a word on a ribbon of its colour. */
const role = (picture: string, word: string, tone: ToneName, { width, height }: Canvas): string => {
  const { face, lip, edge } = tones[tone];
  const paint = vertical(...face);
  // Measures of the ribbon are parts of h, which is capped at 0.4 of the width so that a tall
  // canvas doesn't swell the icon over the word. At 130 by 52 both limits give 52, and top becomes
  // 0.
  const h = Math.min(height, width * 0.4);
  const top = (height - h) / 2;
  // The darker lip is painted first and is taller than the face, so it shows as a rim below. The
  // icon then covers the left end, and the word is centred between h * 0.78 and the right edge:
  // about x 85 at a width of 130.
  return [
    paint.def,
    `<rect x="${h * 0.3}" y="${top + h * 0.14}" width="${width - h * 0.34}" height="${h * 0.76}" rx="${h * 0.36}" fill="${lip}" stroke="${edge}" stroke-width="${h * 0.05}"/>`,
    `<rect x="${h * 0.33}" y="${top + h * 0.16}" width="${width - h * 0.4}" height="${h * 0.64}" rx="${h * 0.32}" fill="${paint.fill}"/>`,
    sticker(icon(picture, h * 0.48, height / 2, h * 0.84), '#ffffff', h, h * 0.03),
    text(word, (width + h * 0.78) / 2, top + h * 0.48, {
      size: h * 0.44,
      stroke: edge,
      strokeWidth: h * 0.05,
    }),
  ].join('');
};

/**
 * The keys have to agree with the letters in the bt_lz pattern below, because its match is looked
 * up here and spread straight into role.
 */
const roles: Record<string, readonly [picture: string, word: string, tone: ToneName]> = {
  yc: ['microphone', '演唱', 'pink'],
  wd: ['ballet-shoes', '舞蹈', 'blue'],
  yz: ['guitar', '演奏', 'orange'],
};

/** A ground in the colours of a quality, with a rim. */
function card({ match, width, height }: Canvas): string {
  // Relies on the pattern's first group being the number; qualityOf makes 8 and 9 look like 7.
  const { rim, field, edge } = qualities[qualityOf(match[1])];
  const [paint, line] = [vertical(...field), vertical(...rim)];
  // The corner grows with the shorter side up to 24. A card of 180 would get 28.8 and is held at
  // 24; the inner ground takes 0.7 of it, 16.8, to follow the rim.
  const rx = Math.min(24, Math.min(width, height) * 0.16);
  return `${paint.def}${line.def}<rect x="2" y="2" width="${width - 4}" height="${height - 4}" rx="${rx}" fill="${line.fill}" stroke="${edge}" stroke-width="3"/><rect x="9" y="9" width="${width - 18}" height="${height - 18}" rx="${rx * 0.7}" fill="${paint.fill}"/>`;
}

/** A fan's snapshot of an artist, with a white edge. */
function snapshot(canvas: Canvas): string {
  const { width, height, random } = canvas;
  // Picking the colours uses the canvas's random source before the sparkles do, so moving this
  // call would change both.
  const sky = vertical(
    ...random.pick([
      ['#ff9ad8', '#8a5cf0'],
      ['#7ad8ff', '#3f78f0'],
      ['#ffd86a', '#ff7a6a'],
    ]),
  );
  // The clip leaves 8 units of white at the top and sides and 22 at the bottom. The portrait gets
  // a canvas that is 22 lower for the same reason, so it is laid out above the broad lower edge.
  return `${sky.def}<rect width="${width}" height="${height}" rx="10" fill="#fff"/><clipPath id="photo"><rect x="8" y="8" width="${width - 16}" height="${height - 30}" rx="5"/></clipPath><g clip-path="url(#photo)"><rect width="${width}" height="${height}" fill="${sky.fill}"/>${beams(width / 2, -10, height * 1.2, ['#fff', '#ffe9a8'], 5)}${sparkles(random, 12, width, height, width * 0.06)}${portraitOf({ ...canvas, height: height - 22 }, canvas.path, 1)}</g>`;
}

const lights = ['#ff7ac8', '#6fdcff', '#ffd86a', '#b48aff', '#8af08a'];
/**
 * A missing number counts as 0 and takes the first colour; higher numbers wrap around, so 7 gives
 * the third.
 */
const lightOf = ({ match }: Canvas) => lights[(Number(match[1]) || 0) % lights.length];

/** Layers of a live show: each lies over the one before and lets it shine through. */
const layers: Recipe[] = [
  {
    pattern: /\/beams_?(\d*)\.png$/,
    size: [720, 1000],
    // Four lamps along the upper edge take neighbouring colours, starting at the number in the
    // path. With 3 they use entries 3, 4, 0 and 1. The 5 has to stay equal to the length of
    // lights.
    draw: (c) =>
      [0.12, 0.38, 0.62, 0.88]
        .map((x, i) =>
          beams(c.width * x, 0, c.height, [lights[(i + Number(c.match[1])) % 5], '#fff'], 3, 0.8),
        )
        .join(''),
  },
  {
    // The light of one lamp, which hangs from the middle of its upper edge. Its glow ends there too.
    pattern: /\/beam_(\d)\.png$/,
    size: [300, 1100],
    // The glow's centre lies as far below the upper edge as its radius, 60 at a width of 300, so
    // it touches the edge without being cut.
    draw: (c) =>
      `${beams(c.width / 2, 0, c.height, [lightOf(c)], 1, 0)}${glow(c.width / 2, c.width * 0.2, c.width * 0.2, lightOf(c), 0.9)}`,
  },
  {
    // Rows that jump apart from each other, so there is air above them and people below the edge.
    pattern: /\/audience_(\d)\.png$/,
    size: [720, 360],
    // Numbers start at 1 here and get darker up to 3, so higher rows can stand as the nearer ones.
    draw: (c) =>
      crowd(
        c.random,
        c.width,
        c.height * 0.5,
        c.height * 0.19,
        ['#4a2a9a', '#2c1668', '#150a3a'][Number(c.match[1]) - 1],
      ),
  },
  {
    pattern: /\/crowd_?(\d*)\.png$/,
    size: [720, 260],
    // Only odd or even matters: no number or an even one takes the lighter violet, an odd one the
    // darker.
    draw: (c) =>
      crowd(
        c.random,
        c.width,
        c.height * 0.42,
        c.height * 0.24,
        ['#3b2288', '#22125a'][Number(c.match[1]) % 2],
      ),
  },
  {
    pattern: /\/glow_?(\d*)\.png$/,
    size: [240, 240],
    draw: (c) => glow(c.width / 2, c.height / 2, Math.min(c.width, c.height) / 2, lightOf(c), 0.95),
  },
  {
    pattern: /\/spark_?(\d*)\.png$/,
    size: [72, 72],
    draw: (c) => {
      const r = Math.min(c.width, c.height) / 2;
      const [x, y] = [c.width / 2, c.height / 2];
      return `${glow(x, y, r, lightOf(c), 0.9)}<path d="${star(x, y, r * 0.94, 0.16, 4)}" fill="#fff"/>`;
    },
  },
];

/** Everything about recording and shows that no page draws itself. */
export const musicRecipes: Recipe[] = [
  ...layers,
  { pattern: /\/grade_([a-d]|s{1,3})\.png$/, size: [140, 140], draw: (c) => grade(c.match[1], c) },
  // A rate: the best has the lowest number.
  {
    pattern: /^ui\/gequchuangzuo\/tu_gl(\d)\.png$/,
    size: [90, 90],
    // Index 0 is "sss" and 6 is "d"; the remainder makes 7 start again at "sss".
    draw: (c) => grade(['sss', 'ss', 's', 'a', 'b', 'c', 'd'][Number(c.match[1]) % 7], c),
  },
  {
    pattern: /^ui\/luzhi2\/bt_lz(yc|wd|yz)\.png$/,
    size: [130, 52],
    draw: (c) => role(...roles[c.match[1]], c),
  },
  { pattern: /^ui\/luzhi_cpyr\/[^/]+\.png$/, size: [200, 220], draw: snapshot },
  {
    pattern: /^ui\/(?:gequchuangzuo\/sjs_|hechengqi\/tu_ds)(\d+)\.png$/,
    size: [160, 160],
    // The number is moved up by 20 to borrow another picture's portrait: 3 draws the one of
    // daoshi_23. The canvas still sets the size.
    draw: (c) => portraitOf(c, `ui/icon/daoshi_${Number(c.match[1]) + 20}.png`, 1),
  },
  {
    pattern: /^ui\/(?:gequchuangzuo\w*\/tu_sjsk?|hechengqi\/tu_cjk|gequchuangzuo\/tu_qk)(\d)\.png$/,
    size: [180, 180],
    draw: card,
  },
  {
    pattern: /^ui\/gequchuangzuo\/tu_hd_(\d)\.png$/,
    size: [140, 140],
    // The digit is matched but not read, so these paths share one shield.
    draw: (c) => thing('shield', c, 0.9),
  },
];
