/*
 * Draws the pictures for selling records abroad: a world at evening, small landscapes of markets,
 * flames and coloured plates for the best sellers. Recipes hand over the match of the path, whose
 * digits choose the landscape, the state of the flame or the metal. Landscapes, flames and plates
 * scale with the canvas, while the world uses fixed units. The list at the end names paths that
 * these patterns accept, so its numbers and the patterns have to change together.
 */
import { glow, skyline, sparkles } from './backdrops';
import { rect, shape } from './placeParts';
import type { Canvas, Recipe } from './recipe';
import { icon, round, vertical } from './svg';

/**
 * Used by the world alone, whose literal positions assume this page; its recipe is marked as
 * scaled.
 */
const WIDTH = 720;
const HEIGHT = 1600;

/** What a market is known for, from far to near, and its light. */
interface Land {
  sky: readonly [string, string, string];
  ground: readonly [string, string];
  /**
   * Order is depth: the first three stand behind the hill and any after them in front. A land with
   * three sights has nothing in front. At 330 by 190 the sailboat's 0.62, 0.78 and 0.3 become x
   * 283, y 148 and size 57.
   */
  sights: readonly (readonly [thing: string, x: number, y: number, size: number])[];
}

/** Places and sizes are parts of the height; x counts from the middle. */
const lands: readonly Land[] = [
  {
    sky: ['#3a7af0', '#8fc8ff', '#ffe3b0'],
    ground: ['#4a8ad8', '#2a4fa0'],
    sights: [
      ['office-building', -0.62, 0.44, 0.66],
      ['office-building', 0.56, 0.4, 0.74],
      ['statue-of-liberty', 0, 0.46, 0.9],
      ['sailboat', 0.62, 0.78, 0.3],
    ],
  },
  {
    sky: ['#7a4ad8', '#f58ac0', '#ffe0b8'],
    ground: ['#7ac86a', '#3a8a58'],
    sights: [
      ['classical-building', -0.56, 0.54, 0.56],
      ['castle', 0.12, 0.46, 0.82],
      ['tulip', 0.72, 0.76, 0.28],
      ['tulip', -0.22, 0.84, 0.24],
    ],
  },
  {
    sky: ['#ff7a4a', '#ffb85a', '#fff0a8'],
    ground: ['#3ac0a8', '#1a7a88'],
    sights: [
      ['hindu-temple', 0.04, 0.46, 0.78],
      ['palm-tree', -0.6, 0.46, 0.76],
      ['palm-tree', 0.66, 0.5, 0.66],
      ['hibiscus', 0.34, 0.84, 0.24],
    ],
  },
  {
    sky: ['#1a9ad8', '#7ae0f0', '#fff3c8'],
    ground: ['#ffd98a', '#e8a04a'],
    sights: [
      ['mountain', -0.48, 0.44, 0.72],
      ['beach-with-umbrella', 0.48, 0.5, 0.7],
      ['koala', 0, 0.62, 0.5],
    ],
  },
];
/** The game numbers the pictures of the list in an order of its own. */
const listed = [4, 1, 3, 2];

function land({ match, width, height, random }: Canvas): string {
  // The two kinds of path count differently. For "sc" the digit is the place in lands; for "hwq"
  // it goes through `listed` first, so hwq1 shows the fourth land and hwq2 the first. That lookup
  // covers 1 to 4.
  const number = match[1] === 'hwq' ? listed[Number(match[2]) - 1] : Number(match[2]);
  // Numbers beyond the last land wrap around, so 5 shows the first again.
  const { sky, ground, sights } = lands[(number - 1) % lands.length];
  // Corners grow with the height but stop at 26; at 190 they are 22.8.
  const [mid, radius] = [width / 2, Math.min(height * 0.12, 26)];
  // The curve is pulled toward 0.64 of the height but doesn't reach it: the crest lies at about
  // 0.705, between sides at 0.76 and 0.78.
  const hill = `M0 ${round(height * 0.76)}Q${mid} ${round(height * 0.64)} ${width} ${round(height * 0.78)}V${height}H0Z`;
  const cloud = (x: number, y: number, size: number) => icon('cloud', x, y, size, 'opacity="0.85"');
  // The group opened here is closed by the last entry, so new layers belong between them. Without
  // the clip, wide sights would stick out: the first office building reaches about 15 units past
  // the left edge.
  return [
    `<clipPath id="land"><rect width="${width}" height="${height}" rx="${round(radius)}"/></clipPath><g clip-path="url(#land)">`,
    rect(0, 0, width, height, sky),
    glow(mid, height * 0.62, height * 0.7, '#fffbe0', 0.8),
    cloud(width * 0.14, height * 0.2, height * 0.28),
    cloud(width * 0.88, height * 0.15, height * 0.22),
    sparkles(random, 8, width, height * 0.4, height * 0.035),
    ...sights
      .slice(0, 3)
      .map(([name, x, y, size]) => icon(name, mid + x * height, height * y, height * size)),
    shape(hill, ground),
    ...sights.slice(3).map(([name, x, y, size]) => icon(name, mid + x * height, height * y, height * size)),
    '</g>',
  ].join('');
}

/** A way through the air, dotted, with the plane that flies it. */
function flight(x1: number, y1: number, x2: number, y2: number, color: string): string {
  // The control point of the curve lies 150 above the middle between both ends, which makes the
  // route arch upward whichever way it runs.
  const [mx, my] = [(x1 + x2) / 2, (y1 + y2) / 2 - 150];
  const angle = (Math.atan2(y2 - y1, x2 - x1) * 180) / Math.PI;
  // Places the plane on the curve halfway along, which is 75 above the straight line. For (60,
  // 620) to (400, 470) that is (230, 470). At this point the curve runs parallel to the line
  // between the ends, so the angle of that line fits; 45 degrees are added for the icon.
  const plane = `<g transform="rotate(${round(angle + 45)} ${mx} ${round((y1 + y2) / 4 + my / 2)})">${icon('airplane', mx, (y1 + y2) / 4 + my / 2, 74)}</g>`;
  const pin = (x: number, y: number) =>
    `${glow(x, y, 46, color, 0.9)}<circle cx="${x}" cy="${y}" r="9" fill="#fff" stroke="${color}" stroke-width="5"/>`;
  // The plane comes last so that it covers the dots beneath it.
  return `<path d="M${x1} ${y1}Q${mx} ${my} ${x2} ${y2}" fill="none" stroke="#fff" stroke-width="6" stroke-dasharray="3 17" stroke-linecap="round" opacity="0.9"/>${pin(x1, y1)}${pin(x2, y2)}${plane}`;
}

/** The earth in the evening, as somebody sees it who wants to sell to all of it. */
function world({ random }: Canvas): string {
  // With a radius of 440 around 360 the globe reaches from -80 to 800, so both sides are cut by
  // the page.
  const [x, y, r] = [360, 880, 440];
  // Stars and the ringed planet come before the globe, the shades of evening directly after it.
  // The nearer skyline is darker and painted second, and the two landmarks stand over both.
  return [
    rect(0, 0, WIDTH, HEIGHT, ['#140a4a', '#2f2a9a', '#5a4ae0', '#c06ae8']),
    glow(120, 200, 300, '#7a5aff', 0.5),
    glow(650, 420, 260, '#ff7ad8', 0.45),
    sparkles(random, 70, WIDTH, 900, 11),
    icon('ringed-planet', 96, 300, 96),
    glow(x, y, r * 1.32, '#8fe0ff', 0.85),
    icon('globe-showing-europe-africa', x, y, r * 2.16),
    // The evening lies over it, and leaves one side in the light.
    `<path d="M${x - r} ${y}A${r} ${r} 0 0 0 ${x + r} ${y}A${r} ${r} 0 0 0 ${x - r} ${y}Z" fill="#1c1680" opacity="0.42"/>`,
    `<path d="M${x + r * 0.5} ${y - r * 0.866}A${r} ${r} 0 1 1 ${x - r * 0.866} ${y + r * 0.5}A${r * 1.35} ${r * 1.35} 0 0 0 ${x + r * 0.5} ${y - r * 0.866}Z" fill="#120a5a" opacity="0.4"/>`,
    `<circle cx="${x}" cy="${y}" r="${r}" fill="none" stroke="#bff0ff" stroke-width="8" opacity="0.8"/>`,
    flight(60, 620, 400, 470, '#ff7ad8'),
    flight(330, 1190, 670, 1010, '#ffd23f'),
    skyline(random, WIDTH, 1500, 150, '#3a2a9a', ['#ffe27a', '#8fe0ff'], 8),
    skyline(random, WIDTH, HEIGHT, 170, '#1c1258', ['#ffe27a', '#ff9ad8'], 9),
    icon('statue-of-liberty', 96, 1420, 200),
    icon('tokyo-tower', 622, 1424, 200),
  ].join('');
}

/** A flame, whole, cold, or half of each. */
function flame({ match, width, height }: Canvas): string {
  const size = Math.min(width, height);
  const drawn = icon('fire', width / 2, height / 2, size);
  // Removes the colour first, then maps the grey to a dull violet: white becomes 0.54, 0.5, 0.76
  // and black 0.12, 0.1, 0.26. Doing it the other way round would leave plain grey.
  const cold = `<filter id="cold"><feColorMatrix type="saturate" values="0"/><feComponentTransfer><feFuncR type="linear" slope="0.42" intercept="0.12"/><feFuncG type="linear" slope="0.4" intercept="0.1"/><feFuncB type="linear" slope="0.5" intercept="0.26"/></feComponentTransfer></filter><g filter="url(#cold)" opacity="0.75">${icon('fire', width / 2, height / 2, size)}</g>`;
  if (match[1] === '1') return drawn;
  if (match[1] === '2') return cold;
  // Digits other than 1 and 2 get here. The burning flame is laid over the cold one and clipped to
  // the left half; both have the same centre and size, so their outlines meet at the middle.
  return `${cold}<clipPath id="half"><rect width="${width / 2}" height="${height}"/></clipPath><g clip-path="url(#half)">${drawn}</g>`;
}

/** Where the best sellers stand: gold, silver, bronze. */
const metals = [
  ['#fff3b0', '#ffc23f', '#e8791e', '#8c3f0a'],
  ['#ffffff', '#c8d4f0', '#8a9cd0', '#40508c'],
  ['#ffe0c0', '#f0a068', '#c4602e', '#74300f'],
] as const;

function podium({ match, width, height }: Canvas): string {
  // The files for these plates count from 2, so 2 is gold, 3 silver and 4 bronze, as in the list
  // of paths below. The remainder on the next line lets 5 start again at gold.
  const place = Number(match[1]) - 2;
  const [light, main, deep, edge] = metals[place % 3];
  const face = vertical(light, main, deep);
  const top = height * 0.06;
  // White that fades from 0.55 to nothing, laid over the upper part as a shine. At a height of 300
  // it is 120 high.
  const beam = vertical('#ffffff/0.55', '#ffffff/0');
  // The plate is inset by 4 at the sides and below, which leaves room for the outer half of its
  // stroke of 5.
  return [
    face.def,
    beam.def,
    `<rect x="4" y="${round(top)}" width="${width - 8}" height="${round(height - top - 4)}" rx="28" fill="${face.fill}" stroke="${edge}" stroke-width="5"/>`,
    `<rect x="12" y="${round(top + 8)}" width="${width - 24}" height="${round(height * 0.4)}" rx="20" fill="${beam.fill}"/>`,
  ].join('');
}

/** The world that records are sold to. */
export const overseasRecipes: Recipe[] = [
  { pattern: /^ui\/faxinghaiwai\/bg_world\.jpg$/, size: [WIDTH, HEIGHT], scaled: true, draw: world },
  { pattern: /^ui\/faxinghaiwai\/tu_(sc|hwq)(\d)\.png$/, size: [330, 190], draw: land },
  { pattern: /^ui\/faxinghaiwai\/tu_rq(\d)\.png$/, size: [40, 40], draw: flame },
  { pattern: /^ui\/faxinghaiwai\/tu_ph(\d)\.png$/, size: [220, 300], draw: podium },
];

/** Those whose paths the game puts together. */
export const overseasPictures: string[] = [1, 2, 3, 4].flatMap((i) => [
  `ui/faxinghaiwai/tu_sc${i}.png`,
  `ui/faxinghaiwai/tu_hwq${i}.png`,
  ...(i < 4 ? [`ui/faxinghaiwai/tu_rq${i}.png`, `ui/faxinghaiwai/tu_ph${i + 1}.png`] : []),
]);
