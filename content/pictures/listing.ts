/*
 * Draws two rooms as full scenes and a set of single pictures for listing companies: a card, a
 * seal, a gauge, a gong with its mallet, and badges for boards. The rooms are Place functions of a
 * height and a random source, while the single pictures are reached through listingRecipes, whose
 * patterns hand the captured name or number to the draw function. The tables goals and boards feed
 * both the drawing and listingPictures, which spells out their paths. A new entry therefore shows
 * up in that list by itself, but a new goal also needs its name in the recipe's pattern.
 */
import { beams, glow, skyline, sparkles } from './backdrops';
import { each, floor, type Place, plant, rect, shape, WIDTH } from './placeParts';
import type { Canvas, Recipe } from './recipe';
import { icon, round, shade, star, text, vertical } from './svg';

/**
 * Stops from light to dark, shared by the edging of the carpet and the wings of the badges.
 */
const GOLD = ['#fff3b8', '#ffcf4a', '#e08a1c'];

/** A golden gong in its red frame. */
const gong = (x: number, y: number, size: number): string => {
  // All parts lie around the origin, and size is a factor, not a length. The outermost knobs reach
  // about 240 to each side. The cords come before the disc, so their lower ends vanish behind its
  // rim.
  const disc = vertical('#fff0a8', '#ffc83c', '#c8741c');
  return `<g transform="translate(${x} ${round(y)}) scale(${size})">${[
    rect(-186, -210, 30, 420, ['#f0625c', '#8f1c3c'], 12),
    rect(156, -210, 30, 420, ['#f0625c', '#8f1c3c'], 12),
    rect(-214, -224, 428, 40, ['#ff8a7a', '#c02c4c'], 18),
    each(
      2,
      (i) =>
        `<circle cx="${i ? 214 : -214}" cy="-204" r="24" fill="#ffd84a" stroke="#a8601c" stroke-width="5"/>`,
    ),
    rect(-226, 196, 110, 30, ['#c02c4c', '#701434'], 10),
    rect(116, 196, 110, 30, ['#c02c4c', '#701434'], 10),
    '<path d="M-80 -188L-56 -110M80 -188L56 -110" stroke="#7a2c1c" stroke-width="8"/>',
    disc.def,
    `<circle r="142" fill="#8a4a10"/><circle r="136" fill="${disc.fill}"/>`,
    '<circle r="112" fill="none" stroke="#a85c14" stroke-width="5" opacity=".6"/>',
    '<circle r="62" fill="#ffe27a" stroke="#a85c14" stroke-width="5"/>',
    `<path d="${star(0, 0, 40)}" fill="#e8641c"/>`,
    '<ellipse cx="-52" cy="-78" rx="48" ry="20" fill="#fff" opacity=".5" transform="rotate(-34 -52 -78)"/>',
  ].join('')}</g>`;
};

/**
 * Both curtains are the same drawing. For side -1 the group moves to the right edge and is
 * flipped, so a point at 50 lands at WIDTH - 50.
 */
const curtain = (side: 1 | -1) =>
  `<g transform="translate(${side > 0 ? 0 : WIDTH} 0) scale(${side} 1)">${each(3, (i) =>
    shape(`M${-10 + i * 42} 0H${50 + i * 42}Q${70 - i * 14} 300 ${4 + i * 8} 620Q${-6} 640 -20 640V0Z`, [
      shade('#e0405c', 0.1 - i * 0.12),
      shade('#8f1c40', 0.05 - i * 0.1),
    ]),
  )}<circle cx="12" cy="520" r="14" fill="#ffd84a"/></g>`;

/** Where companies are listed: a stage with a gong, and a carpet that leads there. */
export const bellHall: Place = (h, random) => {
  // The line where the stage meets the back wall; pillars, lights, steps and carpet are all
  // measured from it. The pillars begin at 150 and are ground - 150 tall, so h has to be more than
  // about 289 for them to have any height.
  const ground = h * 0.52;
  // Order matters most at the front: floor, then steps, then the carpet that runs over both. The
  // steps are 420, 512 and 604 wide, all centred on 360. Each is 42 high but only 40 lower than
  // the last, and the overlap of 2 leaves no seam.
  return [
    rect(0, 0, WIDTH, ground, ['#3c1c64', '#8a3c90', '#e87a8a', '#ffc48a']),
    beams(360, -80, h * 0.7, ['#fff0c0', '#ffd0e0'], 7, 2),
    each(5, (i) => {
      // Five pillars from 96 to 624, evenly set around the middle at 360.
      const x = 96 + i * 132;
      return rect(x - 22, 150, 44, ground - 150, ['#ffe9c8/.75', '#e8a890/.75'], 8);
    }),
    glow(360, ground - 190, 360, '#fff0b0', 0.85),
    curtain(1),
    curtain(-1),
    `<circle cx="360" cy="${round(ground - 210)}" r="128" fill="#fff6dc" stroke="#e8a05c" stroke-width="14" opacity=".9"/>`,
    `<g opacity=".9">${icon('musical-score', 360, ground - 210, 150)}</g>`,
    floor(ground, h, ['#d88a6c', '#8f3c5c', '#4a1c4c'], '#4a1440'),
    each(3, (i) => rect(150 - i * 46, ground - 20 + i * 40, 420 + i * 92, 42, ['#fff0d0', '#e0a070'], 8)),
    shape(`M290 ${ground - 20}H430L560 ${h}H160Z`, ['#ff6a7c', '#b01c48']),
    shape(`M300 ${ground - 20}h8L190 ${h}h-14ZM412 ${ground - 20}h8L544 ${h}h-14Z`, GOLD),
    plant(66, ground + 80, 1.1),
    plant(654, ground + 80, 1.1),
    sparkles(random, 34, WIDTH, ground, 12),
  ].join('');
};

/** The company's own floor high over the town, where its value is watched. */
export const towerRoom: Place = (h, random) => {
  const ground = h * 0.66;
  // An upright of the window from the ceiling to the floor line; w is the thickness of the stroke.
  const pane = (x: number, w: number) =>
    `<path d="M${x} 0V${round(ground)}" stroke="#2c2058" stroke-width="${w}"/>`;
  // The far town is taller and half transparent, the near one lower and solid, which gives depth.
  // Window bars and gleams come after both. The desk is a trapezoid with a front board of the same
  // width, 30 to 690, and it ends 276 below the ground line, so h has to be at least 812 to show
  // it whole. Trophy, plant and disk come last to stand on it.
  return [
    rect(0, 0, WIDTH, ground, ['#241c68', '#5c3ca8', '#c85ca8', '#ff9a7a', '#ffd890']),
    sparkles(random, 30, WIDTH, h * 0.3, 9),
    glow(530, ground - 170, 260, '#fff0b8', 0.9),
    `<circle cx="530" cy="${round(ground - 170)}" r="58" fill="#fff6d8"/>`,
    `<g opacity=".55">${skyline(random, 740, ground, h * 0.32, '#a04c9c', ['#ffe0a8'], 9)}</g>`,
    skyline(random, 740, ground, h * 0.2, '#4a2c88', ['#ffe9a8', '#9fe6ff', '#ff9ad8'], 10),
    pane(180, 10),
    pane(540, 10),
    rect(0, 150, WIDTH, 12, '#2c2058'),
    shape(`M40 0H130L20 ${ground}H-70ZM300 0H340L230 ${ground}H190Z`, ['#fff/.14', '#fff/0']),
    floor(ground, h, ['#8a5cb8', '#4c2c84', '#2c1c5c'], '#1c1040'),
    rect(0, ground - 14, WIDTH, 22, ['#ffe0a0', '#c8843c']),
    shape(`M110 ${ground + 90}H610L690 ${ground + 250}H30Z`, ['#c8744c', '#8a3c3c']),
    rect(30, ground + 250, 660, 26, ['#ffb07a', '#a84c3c'], 8),
    icon('trophy', 200, ground + 86, 130),
    icon('potted-plant', 560, ground + 84, 140),
    icon('optical-disk', 390, ground + 130, 84),
  ].join('');
};

/** The card of a member, before his picture and name lie on it. */
function memberCard({ width: w, height: h, random }: Canvas): string {
  // The dark rectangle below is the shadow: it ends at h - 4 and the card at h - 10, so a strip of
  // 6 shows at the bottom. The left part stays free of lettering. The title is centred at 0.685 of
  // the width, the middle of the line that runs from 0.42 to 0.95.
  return [
    rect(4, 8, w - 8, h - 12, '#3a1450', 30),
    rect(
      4,
      4,
      w - 8,
      h - 14,
      ['#ffe9a0', '#ffbf4a', '#e8782c', '#c04c4c'],
      30,
      'stroke="#fff6d8" stroke-width="5"',
    ),
    `<path d="${each(7, (i) => `M${-40 + i * 110} ${h - 12}L${120 + i * 110} 6h36L${0 + i * 110} ${h - 12}Z`)}" fill="#fff" opacity=".09"/>`,
    glow(w * 0.24, h * 0.52, h * 0.5, '#fff6d0', 0.8),
    rect(w * 0.42, h * 0.36, w * 0.53, 4, '#fff6d8'),
    text('证 交 会 · 会 员', w * 0.685, h * 0.2, { size: 34, stroke: '#8a3418' }),
    icon('musical-score', w * 0.9, h * 0.79, 74, 'opacity=".55"'),
    sparkles(random, 16, w, h - 30, 11),
  ].join('');
}

/** What the last phase looks at. */
const goals: Record<string, [picture: string, color: string]> = {
  qynl: ['flexed-biceps', '#ff7a5c'],
  cxsy: ['money-bag', '#3fb46a'],
  bpyr: ['glowing-star', '#a06bf7'],
};

/**
 * The name is the group captured by the recipe, whose pattern allows just the keys of goals, so
 * the lookup finds an entry. Only the width is read, which suits a square picture.
 */
function goal({ match: [, name], width: w }: Canvas): string {
  const [picture, color] = goals[name];
  const face = vertical(shade(color, 0.45), color, shade(color, -0.2));
  const c = w / 2;
  // The radii are nested to leave rings: at a width of 144 the dark disc has 70, and the white
  // stroke covers 62.5 to 67.5, so a dark rim of 2.5 stays visible.
  return `${face.def}<circle cx="${c}" cy="${c}" r="${c - 2}" fill="${shade(color, -0.5)}"/><circle cx="${c}" cy="${c}" r="${c - 7}" fill="${face.fill}" stroke="#fff" stroke-width="5"/><ellipse cx="${c}" cy="${c * 0.5}" rx="${c * 0.6}" ry="${c * 0.24}" fill="#fff" opacity=".3"/>${icon(picture, c, c, w * 0.6)}`;
}

/**
 * The whole group is turned about its centre, which shows only in the lettering, as turned circles
 * look the same.
 */
const seal = ({ width: w }: Canvas): string => {
  const [c, red] = [w / 2, '#e0283c'];
  return `<g transform="rotate(-14 ${c} ${c})"><circle cx="${c}" cy="${c}" r="${c - 6}" fill="#fff4e8" stroke="${red}" stroke-width="8"/><circle cx="${c}" cy="${c}" r="${c - 18}" fill="none" stroke="${red}" stroke-width="3"/>${text('已授权', c, c, { size: w * 0.25, fill: red })}</g>`;
};

/** The ground of a gauge that is filled from below left to below right. */
const gauge = ({ width: w }: Canvas): string => {
  // The dark disc is 5 smaller than the white one behind it, which leaves a white rim of that
  // width. The filling isn't drawn here.
  const [c, r] = [w / 2, w / 2 - 6];
  return `<circle cx="${c}" cy="${c}" r="${c - 1}" fill="#fff"/><circle cx="${c}" cy="${c}" r="${r}" fill="#3a2350"/>`;
};

/** The boards from the first to the last: a thing, and the metal around it. */
const boards: readonly (readonly [picture: string, color: string])[] = [
  ['fallen-leaf', '#4fa8b8'],
  ['seedling', '#4fbf6a'],
  ['rocket', '#38b4e8'],
  ['deciduous-tree', '#2ca88c'],
  ['guitar', '#5a7af0'],
  ['classical-building', '#8a6af0'],
  ['gem-stone', '#3c8cf0'],
  ['optical-disk', '#f0a02c'],
  ['crown', '#f0588c'],
  ['trophy', '#f0483c'],
];

/** The badge of a board: better ones have wings, then a crown of light. */
function board({ match: [, number], width: w, height: h, random }: Canvas): string {
  // Counted from 1. A level of 0 would look up index -1, and taking that missing entry apart
  // throws.
  const level = Number(number);
  // Levels past the table start over with its pictures: 11 looks like 1 here, though wings, light
  // and stars still follow the real level.
  const [picture, color] = boards[(level - 1) % boards.length];
  // The badge is laid out on a square of 180, and s turns those units into the real width.
  const [c, s] = [w / 2, w / 180];
  // One outline for two uses: grow pushes all sides outward, or inward when negative. The rim is
  // drawn with 6 and the face with -4, so a metal border of 10 units shows between them.
  const shield = (grow: number) =>
    `M${c} ${round((14 - grow) * s)}L${c + (58 + grow) * s} ${round((34 - grow) * s)}V${round(96 * s)}Q${c + (54 + grow) * s} ${round(146 * s)} ${c} ${round((168 + grow) * s)}Q${c - (54 + grow) * s} ${round(146 * s)} ${c - (58 + grow) * s} ${round(96 * s)}V${round((34 - grow) * s)}Z`;
  // Side is 1 or -1 and mirrors the x offsets around the centre. The three feathers get shorter
  // downward, with tips at 88, 79 and 70 units. Their roots start at about 50, so the shield,
  // drawn later and wider there, hides them.
  const wing = (side: number) =>
    each(3, (i) => {
      const y = (62 + i * 26) * s;
      return shape(
        `M${c + side * 50 * s} ${round(y)}Q${c + side * (92 - i * 8) * s} ${round(y - 34 * s)} ${c + side * (88 - i * 9) * s} ${round(y - 2 * s)}Q${c + side * 76 * s} ${round(y + 26 * s)} ${c + side * 48 * s} ${round(y + 24 * s)}Z`,
        GOLD,
        'stroke="#a8601c" stroke-width="2"',
      );
    });
  // Wings begin at level 4, light and sparkles at level 7. The light has to come first to lie
  // behind the shield, the sparkles last to lie on top.
  return [
    level > 6 ? glow(c, h / 2, w / 2, '#fff0a0', 0.9) : '',
    level > 3 ? wing(1) + wing(-1) : '',
    shape(
      shield(6),
      ['#fff6d0', '#ffc84a', '#b8701c'],
      `stroke="${shade(color, -0.6)}" stroke-width="${round(3 * s)}"`,
    ),
    shape(shield(-4), [shade(color, 0.45), color, shade(color, -0.35)]),
    `<path d="M${c} ${round(20 * s)}L${c - 52 * s} ${round(38 * s)}V${round(92 * s)}L${c} ${round(60 * s)}Z" fill="#fff" opacity=".18"/>`,
    icon(picture, c, 84 * s, 78 * s),
    each(Math.min(1 + Math.floor((level - 1) / 2), 5), (i) => {
      // Must be the same number as the one given to each, since it centres the row. Levels 1 and 2
      // have one star, 3 and 4 two, up to five from level 9. With two stars the offsets are -10
      // and 10 units.
      const count = Math.min(1 + Math.floor((level - 1) / 2), 5);
      return `<path d="${star(c + (i - (count - 1) / 2) * 20 * s, 138 * s, 11 * s)}" fill="#ffe27a" stroke="#a8601c" stroke-width="${round(2 * s)}"/>`;
    }),
    level > 6 ? sparkles(random, 8, w, h, 10) : '',
  ].join('');
}

/**
 * The frame of the gong is about 480 units wide, so w / 480 makes it fill the picture: a factor of
 * 1 at 480 and 0.5 at 240.
 */
const drawGong = ({ width: w, height: h, random }: Canvas) =>
  glow(w / 2, h / 2, w / 2, '#fff0a8', 0.7) + gong(w / 2, h / 2, w / 480) + sparkles(random, 12, w, h, 14);

/** What strikes it. */
const mallet = ({ width: w, height: h }: Canvas) =>
  `<g transform="rotate(-30 ${w / 2} ${h / 2})">${rect(w / 2 - 9, h * 0.24, 18, h * 0.72, ['#ffcf8a', '#a85c2c'], 9)}${rect(w / 2 - 46, h * 0.08, 92, 62, ['#ff8a7a', '#b01c48'], 26, 'stroke="#ffe27a" stroke-width="6"')}</g>`;

/**
 * The size of the lettering depends on the height alone, 33 at a height of 76, so longer words
 * would need a wider picture.
 */
const topBoard: Recipe['draw'] = ({ width: w, height: h, random }) =>
  [
    rect(2, 4, w - 4, h - 8, ['#ffe9a0', '#f0982c'], h / 2, 'stroke="#fff" stroke-width="4"'),
    text('已登上最高板块', w / 2, h / 2, { size: h * 0.44, stroke: '#8a3408' }),
    sparkles(random, 8, w, h, 8),
  ].join('');

/**
 * The patterns are anchored to a full path, so each recipe serves just its own pictures. The
 * number of a board may have more digits than the table has entries, because board wraps round.
 */
export const listingRecipes: Recipe[] = [
  { pattern: /^ui\/zhengjiaohui\/tu_hyk\.png$/, size: [600, 320], draw: memberCard, rigid: true },
  { pattern: /^ui\/zhengjiaohui\/tu_tbyr_(qynl|cxsy|bpyr)\.png$/, size: [144, 144], draw: goal },
  { pattern: /^ui\/zhengjiaohui\/tu_yz\.png$/, size: [160, 160], draw: seal },
  { pattern: /^ui\/zhengjiaohui\/tu_yb\.png$/, size: [196, 196], draw: gauge, rigid: true },
  { pattern: /^ui\/zhengjiaohui\/tu_luo\.png$/, size: [480, 480], draw: drawGong, rigid: true },
  { pattern: /^ui\/zhengjiaohui\/tu_chui\.png$/, size: [200, 240], draw: mallet, rigid: true },
  { pattern: /^ui\/zhengjiaohui2\/tu_gb(\d+)\.png$/, size: [180, 180], draw: board },
  { pattern: /^ui\/zhengjiaohui2\/tu_zg\.png$/, size: [420, 76], draw: topBoard, rigid: true },
];

/**
 * Fills the place "{0}" with 1 up to count, the same counting that board expects, so ten boards
 * give tu_gb1.png to tu_gb10.png. Only the first "{0}" in a path is replaced.
 */
const numbered = (count: number, path: string): string[] =>
  Array.from({ length: count }, (_, i) => path.replace('{0}', `${i + 1}`));

/** Pictures that only the game's code names. */
export const listingPictures: string[] = [
  ...Object.keys(goals).map((name) => `ui/zhengjiaohui/tu_tbyr_${name}.png`),
  'ui/pingjiang2/tu_kfxx2.png',
  ...numbered(boards.length, 'ui/zhengjiaohui2/tu_gb{0}.png'),
];
