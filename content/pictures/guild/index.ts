/*
 * Gathers the recipes of the guild's pictures and adds those for buildings, emblems and medals of
 * rank. A matched path hands its number to a draw function, which looks up a row of signs and
 * colours, or a building to call, and returns SVG markup. The standing helper takes the first
 * number in use, since house names count from 0 and those of developed buildings from 1. It sets
 * the building's origin at half the width and 76 above the lower edge.
 */
import type { Canvas, Recipe } from '../recipe';
import { icon, star, vertical } from '../svg';
import { developed, houses } from './buildings';
import { celebrationPictures, celebrationRecipes } from './celebrations';
import { lifePictures, lifeRecipes } from './life';
import { town } from './town';

/** A building in the lower middle of its picture. */
const standing =
  (all: typeof houses, from: number) =>
  ({ match, width, height, random }: Canvas): string =>
    `<g transform="translate(${width / 2} ${height - 76})">${all[Number(match[1]) - from](random)}</g>`;

/** Sign and colours of each emblem. */
const emblems = [
  ['musical-note', '#ff9ec0', '#e0407c'],
  ['crown', '#c9a0ff', '#6c38d0'],
  ['guitar', '#ffc96a', '#f07a1e'],
  ['headphone', '#8fd4ff', '#2f76e0'],
  ['rocket', '#8ce8c8', '#239a7a'],
  ['lion', '#ffe27a', '#e89a1c'],
  ['rose', '#ffd0e0', '#d03a6a'],
  ['dragon-face', '#b8e87a', '#4a9a3a'],
] as const;
/** Of a guild that has chosen none. */
const plain = ['musical-notes', '#e4deee', '#8a80a8'] as const;

/** A shield in a golden rim, with wings of ribbon and a star. */
function emblem({ match }: Canvas): string {
  // The path tu_zy.png has no group, so match[1] is undefined, the index becomes NaN and the
  // lookup falls through to plain. The numbers 1 to 8 all find a row.
  const [sign, light, dark] = emblems[Number(match[1]) - 1] ?? plain;
  const rim = vertical('#fff0b0', '#ffc23c', '#c9801c');
  const field = vertical(light, dark);
  // An outline that mirrors itself around x 80, with x as half its width. The rim uses 60, 22, 154
  // and the field 48, 34, 142, which leaves 12 of gold at the sides, the top and the foot.
  const shield = (x: number, top: number, foot: number) =>
    `M${80 - x} ${top}Q80 ${top - 14} ${80 + x} ${top}V86Q${80 + x} 126 80 ${foot}Q${80 - x} 126 ${80 - x} 86Z`;
  return [
    rim.def,
    field.def,
    `<path d="M4 78Q34 92 156 78L148 104L156 130Q80 112 4 130L12 104Z" fill="${dark}" stroke="#3a2350" stroke-width="3" stroke-linejoin="round"/>`,
    `<path d="${shield(60, 22, 154)}" fill="${rim.fill}" stroke="#6a3a10" stroke-width="3" stroke-linejoin="round"/>`,
    `<path d="${shield(48, 34, 142)}" fill="${field.fill}"/>`,
    `<path d="M34 36Q80 24 126 36V60Q80 46 34 70Z" fill="#fff" opacity="0.28"/>`,
    icon(sign, 80, 88, 74),
    `<path d="${star(80, 18, 17)}" fill="#fff3b0" stroke="#8a4f06" stroke-width="3" stroke-linejoin="round"/>`,
  ].join('');
}

/** Medals of the posts: chairman, vice chairman, elite, member. */
const posts = [
  ['#ffe27a', '#f08a1e', 'crown'],
  ['#d8b4ff', '#7a48d8', 'gem-stone'],
  ['#9ad8ff', '#2f76e0', 'glowing-star'],
  ['#c4ecb0', '#4fa04a', 'musical-note'],
] as const;

function post({ match }: Canvas): string {
  // There is no fallback here: a number beyond the four rows would make the destructuring throw,
  // so both patterns that lead here must stay within 1 to 4.
  const [light, dark, sign] = posts[Number(match[1]) - 1];
  const field = vertical(light, dark);
  return `${field.def}<path d="M22 50L12 94L32 86L44 96L50 62ZM78 50L88 94L68 86L56 96L50 62Z" fill="${dark}" stroke="#3a2350" stroke-width="2.500" stroke-linejoin="round"/><path d="${star(50, 42, 42, 0.86, 12)}" fill="#fff6d8" stroke="#3a2350" stroke-width="2.500" stroke-linejoin="round"/><circle cx="50" cy="42" r="30" fill="${field.fill}"/>${icon(sign, 50, 42, 42)}`;
}

/**
 * Names in guildPictures are counted from the same tables that the drawing reads. A ninth emblem
 * would add jt_logo9.png to that list, so the range in its pattern has to grow along with the
 * table.
 */
export const guildRecipes: Recipe[] = [
  ...celebrationRecipes,
  ...lifeRecipes,
  { pattern: /^ui\/jituan\/house_([0-6])\.png$/, size: [260, 250], draw: standing(houses, 0), scaled: true },
  {
    pattern: /^ui\/jituan\/tu_jz([1-5])\.png$/,
    size: [260, 250],
    draw: standing(developed, 1),
    scaled: true,
  },
  { pattern: /^ui\/jituan\/town\.jpg$/, size: [720, 1600], draw: town },
  { pattern: /^ui\/groupIcon\/jt_logo([1-8])\.png$/, size: [160, 160], draw: emblem, scaled: true },
  { pattern: /^ui\/jituan\/tu_zy\.png$/, size: [160, 160], draw: emblem, scaled: true },
  { pattern: /^ui\/jituan\/jt_zw_([1-4])\.png$/, size: [100, 100], draw: post, scaled: true },
  { pattern: /^ui\/tongyong\/tu_zhiwei([1-3])\.png$/, size: [100, 100], draw: post, scaled: true },
];

/** What the game puts together from numbers. */
export const guildPictures = [
  ...celebrationPictures,
  ...lifePictures,
  ...emblems.map((_, i) => `ui/groupIcon/jt_logo${i + 1}.png`),
  'ui/jituan/tu_zy.png',
  ...posts.map((_, i) => `ui/jituan/jt_zw_${i + 1}.png`),
  ...developed.map((_, i) => `ui/jituan/tu_jz${i + 1}.png`),
];
