/*
 * Draws provinces as raised pieces of a region's map, as emblems and as postcards, and also the
 * sea and land on which the pieces lie. Shapes and frames come from `country`; `outline` turns a
 * border into a path, given a corner and a scale. Whatever stands on a province must go through
 * the same corner and scale, or it drifts off its land. A path's name finds the province, whose
 * place in the list then picks its sight and colour. The last list spells out the paths of the
 * emblems and of the pieces in their three looks.
 */
import { glow, skyline, sparkles } from './backdrops';
import { frameOf, MAP, outline, type Province, placeOf, provinces, RIM, regionFrame } from './country';
import { rect, shape } from './placeParts';
import type { Canvas, Recipe, Size } from './recipe';
import { icon, round, shade, sticker } from './svg';

/** What a province is known for, and the colour of its land. */
const sights: readonly (readonly [sight: string, color: string])[] = [
  ['sailboat', '#5ab0f0'],
  ['red-paper-lantern', '#f08a7a'],
  ['tokyo-tower', '#f08ad0'],
  ['mountain', '#58c48a'],
  ['office-building', '#4f9ce8'],
  ['teapot', '#8ac860'],
  ['canoe', '#48bcb0'],
  ['amphora', '#a8a0f0'],
  ['two-hump-camel', '#f0b848'],
  ['snow-capped-mountain', '#7ac0e8'],
  ['camping', '#a88cf0'],
  ['grapes', '#c088e8'],
  ['snowman', '#90b4f0'],
  ['evergreen-tree', '#50b888'],
  ['ferry', '#60c0d8'],
  ['castle', '#e8a05c'],
  ['drum', '#e8845c'],
  ['hot-pepper', '#f07a6c'],
  ['panda', '#98cc70'],
  ['performing-arts', '#f098a0'],
  ['palm-tree', '#f4c058'],
  ['volcano', '#ec7a5c'],
  ['anchor', '#58a8f4'],
  ['desert-island', '#40c4c0'],
];

/** The faces of a province: where the stores are now, all done, and not yet reached. */
const looks = {
  1: { face: ['#fff0a0', '#ffb83c', '#ff8a2c'], lip: '#b8470c', rim: '#fffbe0' },
  2: { face: ['#b8f4a0', '#54cf86', '#27a88c'], lip: '#12605c', rim: '#f0ffe8' },
  3: { face: ['#dfe6ff', '#a9b8ec', '#8795d8'], lip: '#4a529c', rim: '#eef2ff' },
} as const;

/**
 * A name that fits no province gives the first one, so the callers need no check for a missing
 * province.
 */
const provinceOf = ({ match }: Pick<Canvas, 'match'>): Province =>
  provinces.find(({ icon }) => icon === match[1]) ?? provinces[0];
/**
 * Goes by position, so a new order of provinces hands out other sights. With 24 sights, index 24
 * starts again at the sailboat. The province must be the very object from the list, because
 * `indexOf` finds no copy.
 */
const sightOf = (province: Province) => sights[provinces.indexOf(province) % sights.length];

/** A piece of land that stands out of the map. */
function land(path: string, face: readonly string[], lip: string, rim: string, thick: number): string {
  // The lower copy is moved down by `thick` and painted first, so only a lip of that depth shows
  // beneath the face.
  return [
    `<path d="${path}" transform="translate(0 ${thick})" fill="${lip}" stroke="${lip}" stroke-width="5" stroke-linejoin="round"/>`,
    shape(path, face, `stroke="${rim}" stroke-width="5" stroke-linejoin="round"`),
  ].join('');
}

/** A province on the map of its region. */
function piece(canvas: Canvas): string {
  const province = provinceOf(canvas);
  const own = frameOf([province]);
  const { width } = placeOf(province);
  // The rim is taken off on both sides, which leaves room for the border's line; `outline` then
  // gets the same rim as its shift.
  const scale = (width - 2 * RIM) / own.width;
  const path = outline(province.shape, own, scale, RIM);
  // The pattern lets only 1, 2 or 3 through, and object keys are strings at run time, so the cast
  // is just for the types.
  const { face, lip, rim } = looks[canvas.match[2] as unknown as keyof typeof looks];
  const [sight] = sightOf(province);
  // Brings the middle from the country's units into the picture, with the corner, scale and rim
  // used for the path.
  const [x, y] = [(province.middle[0] - own.x) * scale + RIM, (province.middle[1] - own.y) * scale + RIM];
  const size = Math.min(own.width, own.height) * scale * 0.5;
  const clip = `<clipPath id="land"><path d="${path}"/></clipPath>`;
  // Pale ovals are strewn over the whole canvas, and the clip below keeps only what falls on the
  // land.
  const hills = Array.from({ length: 9 }, () => {
    const [cx, cy] = [canvas.random.range(0, canvas.width), canvas.random.range(0, canvas.height)];
    const r = canvas.random.range(16, 44);
    return `<ellipse cx="${round(cx)}" cy="${round(cy)}" rx="${round(r * 1.5)}" ry="${round(r)}" fill="#fff" opacity="0.13"/>`;
  }).join('');
  // The inner line is 16 wide, but the clip leaves just the 8 inside the border. The sight sits a
  // little above the middle, yet never so high that its top is cut: with size 80 and y = 60 it
  // would be at 26.4, so 44 is taken. Look 3 fades it to 0.45.
  return [
    land(path, face, lip, rim, 11),
    `${clip}<g clip-path="url(#land)">${hills}<path d="${path}" fill="none" stroke="${lip}" stroke-width="16" opacity="0.14"/></g>`,
    `<g opacity="${canvas.match[2] === '3' ? 0.45 : 1}">${icon(sight, x, Math.max(y - size * 0.42, size / 2 + 4), size)}</g>`,
  ].join('');
}

/** The sea and the neighbours of a region, on which its provinces lie. */
function surroundings({ match, width, height, random }: Canvas): string {
  const { x, y, scale, left, top } = regionFrame(Number(match[1]));
  // Finds the point of the country at the picture's top left. With x = 0.4, left = 30 and scale =
  // 600 the corner is 0.35, and 0.4 lands at 30 again.
  const corner = { x: x - left / scale, y: y - top / scale };
  // Takes in all provinces, not just those of the region, so the neighbours show up to the edge of
  // the clip.
  const paths = provinces.map(({ shape: border }) => outline(border, corner, scale)).join('');
  const shallow = (wide: number, opacity: number) =>
    `<path d="${paths}" fill="none" stroke="#c8f8ff" stroke-width="${wide}" stroke-linejoin="round" stroke-opacity="${opacity}"/>`;
  const waves = Array.from({ length: 46 }, () => {
    const [wx, wy] = [random.range(0, width), random.range(0, height)];
    return `M${round(wx)} ${round(wy)}q8 -8 16 0t16 0`;
  }).join('');
  // The shallows must come before the land, which covers the inner half of their lines. Of 70 and
  // 36 about 35 and 18 remain outside the coast, and where both lie the water is lightest.
  return [
    `<clipPath id="chart"><rect width="${width}" height="${height}" rx="30"/></clipPath><g clip-path="url(#chart)">`,
    rect(0, 0, width, height, ['#58c4f4', '#3a8ee8', '#2f6cd4']),
    `<path d="${waves}" fill="none" stroke="#fff" stroke-width="3" stroke-linecap="round" opacity="0.35"/>`,
    shallow(70, 0.16),
    shallow(36, 0.22),
    `<path d="${paths}" transform="translate(0 8)" fill="#8a7440"/><path d="${paths}" fill="#efdfae" stroke="#fff8dc" stroke-width="4" stroke-linejoin="round"/>`,
    '</g>',
  ].join('');
}

/** The colours of the regions on the map of the whole country. */
const tints = ['#9be08a', '#ffd27a', '#f4b28a', '#bcd0ff', '#e0b8f0', '#8ae0d0'];

/** The whole country with its sea, as it lies below other pages. */
function chart({ width, height, random }: Canvas): string {
  // Depends on the height alone: 1600 gives 1248, and a wider picture shows more of the country
  // instead of enlarging it.
  const scale = height * 0.78;
  // Cuts off the country left of 0.52 and leaves sea above it: at scale 1248 its upper zero lies
  // about 175 down.
  const corner = { x: 0.52, y: -0.14 };
  const waves = Array.from({ length: 90 }, () => {
    const [x, y] = [random.range(0, width), random.range(0, height)];
    return `M${round(x)} ${round(y)}q10 -10 20 0t20 0`;
  }).join('');
  // Joined into one path, so the clear halo is painted once; separate lines would add up wherever
  // neighbours meet.
  const all = provinces.map(({ shape: border }) => outline(border, corner, scale)).join('');
  // Sights get their own pass after all the land, or a province painted later could cover its
  // neighbour's icon.
  return [
    rect(0, 0, width, height, ['#6ad4f8', '#3f96ec', '#2f68d0']),
    `<path d="${waves}" fill="none" stroke="#fff" stroke-width="4" stroke-linecap="round" opacity="0.35"/>`,
    `<path d="${all}" fill="none" stroke="#d8fbff" stroke-width="60" stroke-linejoin="round" stroke-opacity="0.25"/>`,
    `<path d="${all}" transform="translate(0 14)" fill="#6a5a9c" stroke="#6a5a9c" stroke-width="6"/>`,
    ...provinces.map(
      ({ shape: border, region }) =>
        `<path d="${outline(border, corner, scale)}" fill="${tints[(region - 1) % tints.length]}" stroke="#fffbe8" stroke-width="5" stroke-linejoin="round"/>`,
    ),
    ...provinces.map((province) => {
      // The index pairs each coordinate with its side of the corner: a middle of 0.8, 0.4 at scale
      // 1248 lands at about 349, 674.
      const [x, y] = province.middle.map((at, i) => (at - [corner.x, corner.y][i]) * scale);
      return icon(sightOf(province)[0], x, y, scale * 0.085, 'opacity="0.9"');
    }),
    icon('sailboat', width * 0.14, height * 0.055, 110),
    icon('compass', width * 0.86, height * 0.93, 130),
    icon('cloud', width * 0.8, height * 0.06, 190, 'opacity="0.9"'),
    icon('cloud', width * 0.12, height * 0.9, 220, 'opacity="0.9"'),
  ].join('');
}

/** A province by itself, as something to choose. */
function emblem(canvas: Canvas): string {
  const { width, height } = canvas;
  const province = provinceOf(canvas);
  const own = frameOf([province]);
  // Keeps 8 free at each side. The 26 in height is 8 above, 8 below and 10 for the lip.
  const scale = Math.min((width - 16) / own.width, (height - 26) / own.height);
  const [sight, color] = sightOf(province);
  const path = outline(province.shape, own, scale);
  // Centres the land in the height less those 10. If the height sets the scale at 170, the land is
  // 144 high and starts at 8.
  const [x, y] = [(width - own.width * scale) / 2, (height - 10 - own.height * scale) / 2];
  return [
    `<g transform="translate(${round(x)} ${round(y)})">${land(path, [shade(color, 0.5), color, shade(color, -0.12)], shade(color, -0.5), '#ffffff', 9)}</g>`,
    sticker(icon(sight, width / 2, height * 0.46, height * 0.5), '#ffffff', height, height * 0.014),
  ].join('');
}

/** What cities are known for. */
const cities: typeof sights = [
  ['stadium', '#4fa8e8'],
  ['fountain', '#48c0b0'],
  ['ferris-wheel', '#e888d0'],
  ['office-building', '#7a8cf4'],
  ['tokyo-tower', '#f08a5a'],
  ['carousel-horse', '#f0b848'],
];

/** A postcard of a province, or of a city. */
function postcard(canvas: Canvas): string {
  const { match, width, height, random } = canvas;
  // For `city_3` the split gives an empty text and 3; a province's name has no such part, so
  // `city` stays undefined.
  const [, city] = match[1].split('city_');
  // Cities count from 1, so `city_3` takes the ferris wheel, and a number needs an entry in
  // `cities`.
  const [sight, color] = city ? cities[Number(city) - 1] : sightOf(provinceOf(canvas));
  // Sizes follow the shorter side: 600 × 380 gives the smaller of 380 and 480, while a narrow card
  // is held by its width.
  const side = Math.min(height, width * 0.8);
  const hill = `M0 ${round(height * 0.8)}Q${round(width * 0.3)} ${round(height * 0.68)} ${round(width * 0.6)} ${round(height * 0.8)}T${width} ${round(height * 0.76)}V${height}H0Z`;
  // The hill comes after the sight, so it can hide its foot, and before the store and the notes,
  // which stand on it.
  return [
    rect(0, 0, width, height, ['#4a8cf4', shade(color, 0.35), '#fff0cf']),
    glow(width / 2, height * 0.5, side * 0.7, '#fffbe0', 0.9),
    icon('cloud', width * 0.13, height * 0.2, side * 0.3, 'opacity="0.85"'),
    icon('cloud', width * 0.88, height * 0.16, side * 0.24, 'opacity="0.85"'),
    `<g opacity="0.5">${skyline(random, width + 30, height * 0.82, side * 0.4, shade(color, -0.1), ['#fff6c8'], side * 0.018)}</g>`,
    icon(sight, width / 2, height * 0.47, side * 0.72),
    shape(hill, [shade(color, 0.15), shade(color, -0.35)]),
    icon('convenience-store', width * 0.2, height * 0.78, side * 0.3),
    icon('musical-notes', width * 0.8, height * 0.74, side * 0.2),
    sparkles(random, 12, width, height * 0.5, side * 0.03),
  ].join('');
}

const pieceSize = (match: RegExpMatchArray): Size => {
  // Asks `placeOf` just as `piece` does for its scale, so canvas and land fit. Only the match is
  // known at this point, which is why `provinceOf` asks for no more.
  const { width, height } = placeOf(provinceOf({ match }));
  return [width, height];
};

/**
 * A path ending in `region_1.png` also fits the pattern of the pieces, so the region's recipe
 * should stay ahead of it.
 */
export const provinceRecipes: Recipe[] = [
  { pattern: /^ui\/mendianjingying\/bg_ditu\.jpg$/, size: [720, 1600], draw: chart, rigid: true },
  {
    pattern: /^ui\/mendianjingying_dt\/region_(\d)\.png$/,
    size: [MAP.width, MAP.height],
    draw: surroundings,
    rigid: true,
  },
  { pattern: /^ui\/mendianjingying_dt\/(\w+)_([123])\.png$/, size: pieceSize, draw: piece, rigid: true },
  { pattern: /^ui\/shichangzhanling_dt\/tu_(\w+)\.png$/, size: [200, 170], draw: emblem, scaled: true },
  { pattern: /^ui\/shichangzhanling_tm\/(\w+)\.(?:jpg|png)$/, size: [600, 380], draw: postcard },
];

/** Those whose paths the game puts together. */
export const provincePictures: string[] = provinces.flatMap(({ icon }) => [
  `ui/shichangzhanling_dt/tu_${icon}.png`,
  ...[1, 2, 3].map((look) => `ui/mendianjingying_dt/${icon}_${look}.png`),
]);
