/*
 * Builds SVG text for an evening scene with a planet, for square record sleeves and for music
 * boxes. The recipes at the end tie path patterns to the two drawing functions, and the number
 * captured from the path picks the cover, colours or figure. Sleeves and boxes are laid out in
 * fixed units, 240 and 320 wide, and one group scales them to the asked width. Gradients come as a
 * pair: the def must be in the output for the fill to have something to refer to.
 */
import { tones } from '../kit/palette';
import { famousCovers } from '../tables/records/famousSongs';
import { beams, glow, sparkles } from './backdrops';
import { each, type Place, rect, WIDTH } from './placeParts';
import type { Canvas, Recipe } from './recipe';
import { icon, radial, round, shade, sticker, vertical } from './svg';

const landmarks = [
  'statue-of-liberty',
  'castle',
  'ferris-wheel',
  'tokyo-tower',
  'mosque',
  'mount-fuji',
  'japanese-castle',
  'moai',
  'classical-building',
];

/** Landmarks on the rim of a small planet. */
const planet = (x: number, y: number, r: number): string => {
  const ground = radial('#8fe8c0', '#5ac8b0', '#2a8cc0');
  const stand = each(landmarks.length, (i) => {
    // Spreads the landmarks evenly around the top: with nine of them the angles run from -84 to 84
    // degrees, and the middle one stands upright.
    const angle = (i - (landmarks.length - 1) / 2) * 21;
    const side = r * 0.34;
    // SVG applies these transforms from right to left: the landmark moves up to the rim, then
    // turns about the planet's centre, then goes to its place. So each one points away from the
    // centre.
    return `<g transform="translate(${x} ${y}) rotate(${angle}) translate(0 ${round(-r * 0.98)})">${icon(landmarks[i], 0, -side * 0.44, side)}</g>`;
  });
  // The landmarks come before the ground circle, which then hides their feet where they reach
  // inside the rim.
  return [
    glow(x, y, r * 1.5, '#ffd0f0', 0.7),
    stand,
    ground.def,
    `<circle cx="${x}" cy="${y}" r="${r}" fill="${ground.fill}"/>`,
    `<circle cx="${x}" cy="${y}" r="${round(r - 8)}" fill="none" stroke="#e8ffe0" stroke-width="8" opacity=".6"/>`,
  ].join('');
};

/** Songs fly around the world in the evening. */
export const songPlanet: Place = (h, random) => {
  const notes = ['musical-note', 'musical-notes', 'musical-score'];
  return [
    rect(0, 0, WIDTH, h, ['#231063', '#6a2fb0', '#e0609c', '#ffb88a']),
    sparkles(random, 50, WIDTH, h * 0.6, 10),
    ...[120, 600].map((x) => beams(x, h * 1.02, h, ['#ffe0a0', '#ff9ae0'], 4, 0.5)),
    each(5, (i) => {
      const y = h * 0.14 + i * 15;
      return `<path d="M-20 ${y}C180 ${y - 120} 420 ${y + 150} 740 ${y - 20}" fill="none" stroke="#fff" stroke-width="3" opacity=".5"/>`;
    }),
    each(9, (i) =>
      icon(notes[i % 3], 50 + i * 78, h * (0.1 + 0.06 * Math.sin(i * 1.3)), random.range(40, 66)),
    ),
    planet(360, h - 40, 400),
  ].join('');
};

/** The sleeve of a song that the whole world knows: its thing in the sun, over the grooves of a record. */
function sleeve({ match, width }: Canvas): string {
  // Paths count from 1 and the lists from 0, so the number must be at least 1. For tu_mq6 the
  // index is 5, which takes the sixth cover but the first set of colours again.
  const i = Number(match[1]) - 1;
  const colors = [
    ['#8fe0ff', '#3a8cf0', '#1c3585'],
    ['#ffe27a', '#ff8a5a', '#a8243a'],
    ['#d0a7ff', '#8a4be0', '#33146c'],
    ['#a4f0b0', '#2aa890', '#0f4a5c'],
    ['#ffc0dc', '#f0568c', '#6c1448'],
  ][i % 5];
  const [sky, sun] = [vertical(...colors), radial('#fffbe0', '#fff0a0', `${colors[0]}/0`)];
  // The centre at y 250 lies below the sleeve's lower edge at 240, so only the upper arcs show,
  // with radii from 70 to 202.
  const grooves = each(
    7,
    (k) => `<circle cx="120" cy="250" r="${70 + k * 22}" fill="none" stroke="#fff" stroke-width="2"/>`,
  );
  return [
    `<g transform="scale(${round(width / 240)})">`,
    sky.def,
    sun.def,
    `<rect width="240" height="240" fill="${sky.fill}"/>`,
    `<g opacity=".28">${grooves}</g>`,
    `<circle cx="120" cy="112" r="104" fill="${sun.fill}"/>`,
    sticker(icon(famousCovers[i] ?? 'globe-showing-asia-australia', 120, 116, 148), '#ffffff', 240, 4),
    '</g>',
  ].join('');
}

const woods = ['sand', 'green', 'blue', 'amber', 'violet', 'pink'] as const;

/** A music box with its key; when it is open, a figure turns in its light. */
function musicBox({ match, width, path }: Canvas): string {
  // A path without a digit, such as tu_wbx.png, captures an empty string; that becomes 0 and falls
  // back to 5, the violet box.
  const rank = Number(match[1]) || 5;
  // The ending is tested on the path because the pattern does not capture it: tu_yyh3_1.png is
  // open, while tu_bbx1.png has no underscore before its 1 and stays closed.
  const isOpen = /_1\.png$/.test(path);
  // The colours repeat after six ranks, but the figures do not: rank 7 is sand again and gets the
  // glowing star.
  const { face, edge, lip } = tones[woods[(rank - 1) % woods.length]];
  const [wood, inside, metal] = [
    vertical(...face, lip),
    vertical('#fff6d0', shade(face[1], -0.1)),
    vertical('#fff3b0', '#ffc53a', '#c9821a'),
  ];
  const line = `stroke="${edge}" stroke-width="6" stroke-linejoin="round"`;
  const gold = `fill="${metal.fill}" stroke="#95550a" stroke-width="4" stroke-linejoin="round"`;
  const figures = ['ballet-shoes', 'dove', 'carousel-horse', 'crown', 'unicorn', 'glowing-star'];
  const lid = isOpen
    ? `<path d="M58 150L80 46Q160 20 240 46L262 150Z" fill="${inside.fill}" ${line}/>${glow(160, 120, 110, '#fff6b0', 1)}${icon(figures[rank - 1] ?? 'glowing-star', 160, 104, 104)}`
    : `<path d="M44 152Q44 84 92 76H228Q276 84 276 152Z" fill="${wood.fill}" ${line}/><path d="M74 112Q160 84 246 112" fill="none" stroke="#fff" stroke-width="8" stroke-linecap="round" opacity=".45"/>`;
  // The lid goes in before the body and the gold band, which cover its lower edge at about y 150
  // and hide the joint.
  return [
    `<g transform="scale(${round(width / 320)})">`,
    wood.def,
    inside.def,
    metal.def,
    '<ellipse cx="160" cy="284" rx="130" ry="18" fill="#2a1840" opacity=".25"/>',
    lid,
    // The key that winds it up.
    `<path d="M276 212h22" stroke="#95550a" stroke-width="12"/><path d="M298 186q20 -14 20 12t-20 14q20 -8 20 16t-20 12Z" ${gold}/>`,
    `<path d="M40 148H280V262Q280 276 266 276H54Q40 276 40 262Z" fill="${wood.fill}" ${line}/>`,
    `<rect x="36" y="142" width="248" height="22" rx="9" ${gold}/>`,
    [50, 246].map((x) => `<path d="M${x} 256h24v32h-24Z" ${gold}/>`).join(''),
    `<circle cx="160" cy="212" r="38" ${gold}/>`,
    icon('musical-note', 160, 212, 54),
    '</g>',
  ].join('');
}

export const famousSongRecipes: Recipe[] = [
  { pattern: /^ui\/huanqiuxunhuisai_mq\/tu_mq(\d+)\.jpg$/, size: [240, 240], draw: sleeve, scaled: true },
  {
    pattern: /^ui\/huanqiuxunhuisai_bx\/tu_(?:yyh|bbx|wbx)(\d?)(?:_1)?\.png$/,
    size: [320, 320],
    draw: musicBox,
    scaled: true,
  },
];

/** Those whose paths the game puts together. */
export const famousSongPictures: string[] = [
  ...[1, 2, 3, 4, 5, 6].map((i) => `ui/huanqiuxunhuisai_bx/tu_yyh${i}_1.png`),
  'ui/huanqiuxunhuisai_bx/tu_bbx1.png',
  'ui/huanqiuxunhuisai_bx/tu_wbx.png',
];
