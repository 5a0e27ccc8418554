/*
 * Maps the picture paths of the avenue challenges to functions that draw them as SVG. A recipe's
 * pattern captures a number or name from the path, and the drawing function uses it to look up a
 * row in the tables: ways, stages, fortunes or cards. The tables therefore define both what is
 * drawn and which numbers are valid, and their order matters. The exported path list is built
 * partly from the same tables, so it grows with them.
 */
import { glow, sparkles } from './backdrops';
import { chest } from './interface';
import { drawPlace } from './places';
import type { Canvas, Recipe } from './recipe';
import { type Way, way } from './recruitment';
import { performer, type poses } from './stage';
import { icon, star, vertical } from './svg';

/** The challenges of a line-up, by the banners that lead there. */
const ways: Record<string, Way> = {
  rk1: [
    'bg_avenue',
    [
      ['star_20', 'sing'],
      ['star_16', 'dance'],
    ],
    '星光大道',
    '一步一步走向巅峰',
  ],
  rk2: [
    'bg_gala',
    [
      ['star_24', 'cheer'],
      ['star_17', 'dance'],
      ['star_10', 'wave'],
    ],
    'C位挑战',
    '今天谁站在舞台中央',
  ],
  rk3: [
    'bg_street',
    [
      ['star_23', 'sing'],
      ['star_12', 'wave'],
    ],
    '市场占领',
    '让每条街都放我们的歌',
  ],
};

/** Who waits at each stage of a chapter, and where. */
const stages: readonly (readonly [place: string, person: string, pose: keyof typeof poses])[] = [
  ['bg_street', 'star_5', 'sing'],
  ['bg_park', 'star_8', 'dance'],
  ['bg_warm', 'star_6', 'sing'],
  ['bg_night', 'star_11', 'cheer'],
  ['bg_draft', 'star_13', 'sing'],
  ['bg_hall', 'star_14', 'wave'],
  ['bg_wishes', 'star_16', 'dance'],
  ['bg_tv', 'star_18', 'cheer'],
  ['bg_carpet', 'star_21', 'wave'],
  ['bg_gala', 'star_24', 'sing'],
];

/**
 * Reuses a whole place as the background by passing on the canvas with another path; size and
 * random stay those of the small picture. The performer's foot point lies at 1.1 times the height,
 * so the legs are cut off by the lower edge. At a height of 140 the figure is scaled by 0.25.
 */
function stage(canvas: Canvas): string {
  const { width, height, match } = canvas;
  // Paths count from 1: tu_gk3 gives index 2, star_6 singing at bg_warm. A number above 10 has no
  // row, and taking it apart would throw, so a new stage needs its row here first.
  const [place, person, pose] = stages[Number(match[1]) - 1];
  return [
    drawPlace({ ...canvas, path: `ui/hud/${place}.jpg` }),
    glow(width / 2, height * 0.5, height * 0.62, '#fff0c0', 0.75),
    performer(person, pose, width / 2, height * 1.1, height / 560),
  ].join('');
}

/** What luck brings to a day. */
const fortunes: readonly (readonly [picture: string, from: string, to: string])[] = [
  ['microphone', '#ff9ac0', '#c2286e'],
  ['flexed-biceps', '#ffd07a', '#c2601c'],
  ['hourglass-not-done', '#8fd8ff', '#2c5ad0'],
  ['glowing-star', '#fff0a0', '#d08a10'],
  ['cloud-with-rain', '#b8c2dc', '#46527e'],
];

/** What kind of luck each card brings. */
const cards = [1, 2, 3, 4, 5, 1, 2, 3];

/** The card of the day as a badge. Their numbers begin with 2. */
function badge({ match, width, height }: Canvas): string {
  // Two lookups with different offsets: badge numbers start at 2, and the values in cards start at
  // 1. For tu_buff7, 7 - 2 = 5, cards[5] is 1, and fortunes[0] gives the microphone. Numbers 2 to
  // 9 have a card.
  const [picture, from, to] = fortunes[cards[Number(match[1]) - 2] - 1];
  // The paint comes in two parts: def has to be in the output for fill to refer to it.
  const face = vertical(from, to);
  // With a width of 120 the radius is 56, and half the stroke adds 3, so the ring ends at 59 and
  // is not clipped at 60.
  const [x, y] = [width / 2, height / 2];
  return `${face.def}<circle cx="${x}" cy="${y}" r="${x - 4}" fill="${face.fill}" stroke="#fff6c8" stroke-width="6"/>${icon(picture, x, y, width * 0.62)}`;
}

/** A card that has not been turned over. */
function back({ width, height, random }: Canvas): string {
  // Takes nothing from the path, so the closed card gives no hint of the fortune behind it.
  const ground = vertical('#a05cf0', '#4a1ca8');
  return [
    ground.def,
    `<rect width="${width}" height="${height}" fill="${ground.fill}"/>`,
    sparkles(random, 26, width, height, 11),
    glow(width / 2, height / 2, width * 0.5, '#ffe9a0', 0.8),
    icon('glowing-star', width / 2, height / 2, width * 0.5),
    `<rect x="8" y="8" width="${width - 16}" height="${height - 16}" rx="14" fill="none" stroke="#ffe27a" stroke-width="6"/>`,
  ].join('');
}

function fortune({ match, width, height, random }: Canvas): string {
  // Numbers from 1 upwards wrap around the table: tu_ka5 shows the cloud with rain, and tu_ka6
  // starts again with the microphone.
  const [picture, from, to] = fortunes[(Number(match[1]) - 1) % fortunes.length];
  const ground = vertical('#ffffff', from, to);
  return [
    ground.def,
    `<rect width="${width}" height="${height}" fill="${ground.fill}"/>`,
    glow(width / 2, height * 0.48, width * 0.55, '#ffffff', 0.9),
    sparkles(random, 22, width, height, 12),
    icon(picture, width / 2, height * 0.48, width * 0.62),
    `<rect x="8" y="8" width="${width - 16}" height="${height - 16}" rx="14" fill="none" stroke="#fff6c8" stroke-width="6"/>`,
  ].join('');
}

/** The star that flies to the bar of a side. */
const flyingStar = ({ width, height }: Canvas): string => {
  const face = vertical('#ffffff', '#ffe16a', '#ff9d2e');
  // The smaller side sets the size, so the glow's radius of half of it touches the edge without
  // passing it, even when the picture is not square.
  const size = Math.min(width, height);
  return `${glow(width / 2, height / 2, size * 0.5, '#fff3a8', 0.9)}${face.def}<path d="${star(width / 2, height / 2, size * 0.4)}" fill="${face.fill}" stroke="#fff" stroke-width="2" stroke-linejoin="round"/>`;
};

/**
 * The offsets added here must mirror those taken off when drawing: fortunes are numbered from 1,
 * cards from 2. A further row in either table adds its path by itself.
 */
export const avenuePictures = [
  ...Object.keys(ways).map((name) => `ui/xingguangdadao_rk/tu_${name}.jpg`),
  ...fortunes.map((_, i) => `ui/xingguangdadao/tu_ka${i + 1}.jpg`),
  ...Array.from({ length: 5 }, (_, i) => `ui/icon/box_${i + 1}.png`),
  ...cards.map((_, i) => `ui/xingguangdadao/tu_buff${i + 2}.png`),
];

/**
 * The path tu_ka0 also fits the broader tu_ka pattern further down. There it would lead to index
 * -1 and throw, so the narrower entry belongs ahead of it.
 */
export const avenueRecipes: Recipe[] = [
  {
    pattern: /^ui\/xingguangdadao_rk\/tu_(rk[123])\.jpg$/,
    size: [692, 300],
    scaled: true,
    // The captured name is itself the key in ways. The pattern admits rk1 to rk3, so a fourth way
    // needs a wider pattern as well as an entry.
    draw: (canvas) => way(canvas, ways[canvas.match[1]]),
  },
  { pattern: /^ui\/xingguangdadao\/tu_gk(\d+)\.jpg$/, size: [224, 140], scaled: true, draw: stage },
  { pattern: /^ui\/xingguangdadao\/tu_ka0\.jpg$/, size: [220, 300], scaled: true, draw: back },
  { pattern: /^ui\/xingguangdadao\/tu_buff(\d)\.png$/, size: [120, 120], scaled: true, draw: badge },
  { pattern: /^ui\/xingguangdadao\/tu_ka(\d+)\.jpg$/, size: [220, 300], scaled: true, draw: fortune },
  // What waits after each half of a chapter.
  { pattern: /^ui\/icon\/box_(\d)\.png$/, size: [140, 140], draw: chest },
  { pattern: /^scene\/common\/attri_16\.png$/, size: [46, 46], draw: flyingStar },
];
