/*
 * Draws the posters of the gigs and two views of the studio. A poster takes its number from the
 * path and derives everything from it: the row of the gig table, the light of its kind, the guest
 * and the pose. The studio views ask drawPlace for the television studio by replacing the path in
 * their canvas, then lay people or dusk over it.
 */
import { gigs } from '../tables/careers/gigs';
import { beams, glow, sparkles } from './backdrops';
import { drawPlace } from './places';
import type { Canvas, Recipe } from './recipe';
import { performer, type poses } from './stage';
import { icon, shade, vertical } from './svg';

/** The light of each kind of gig: shows, talks, adverts and stages. */
const lights = [
  ['#ffd27a', '#ff8a4a', '#d8486a'],
  ['#9fe6ff', '#4aa0f0', '#4a4ad0'],
  ['#ffc0e0', '#ff6db0', '#a83ac0'],
  ['#c9a0ff', '#7a4af0', '#3a28a0'],
];
const guests = ['star_15', 'star_20', 'star_9', 'star_17', 'star_21', 'star_16', 'star_19', 'star_12'];
/**
 * With eight guests and four moves, both counted by the same number, a guest keeps one pose on
 * every poster: star_15 always sings. satisfies checks the names against poses, which is imported
 * as a type alone.
 */
const moves = ['sing', 'wave', 'cheer', 'dance'] satisfies (keyof typeof poses)[];

/** A gig as its poster announces it. Names and rewards stand on the left, so the picture is on the right. */
function poster({ match, width, height, random }: Canvas): string {
  const i = Number(match[1]) - 1;
  // Past the end of the table the rows start again. Fields are read by position: quality sets the
  // number of sparkles, kind the light, thing the icon.
  const [, quality, , kind, thing] = gigs[i % gigs.length];
  // Kinds count from 1, so kind 1 takes the first row of lights.
  const [light, main, deep] = lights[kind - 1];
  const air = vertical(light, main, deep);
  const middle = width * 0.61;
  // The gradient named shade is laid over all the rest. It is clear from 0.56 to 0.68 of the
  // width, around the performer at 0.61, and dark on the left, where the names stand.
  return [
    air.def,
    `<rect width="${width}" height="${height}" fill="${air.fill}"/>`,
    `<linearGradient id="shade"><stop stop-color="${shade(deep, -0.55)}" stop-opacity="0.85"/><stop offset="0.42" stop-color="${shade(deep, -0.45)}" stop-opacity="0.5"/><stop offset="0.56" stop-color="${deep}" stop-opacity="0"/><stop offset="0.68" stop-color="${deep}" stop-opacity="0"/><stop offset="0.8" stop-color="${shade(deep, -0.45)}" stop-opacity="0.66"/></linearGradient>`,
    glow(middle, height * 0.5, height * 1.1, '#fff', 0.6),
    beams(middle, -30, height * 1.5, [light, '#ffffff'], 5, 0.5),
    icon(thing, width * 0.83, height * 0.46, height * 0.84),
    performer(guests[i % guests.length], moves[i % moves.length], middle, height * 1.42, height / 370),
    sparkles(random, 4 * quality, width, height, 8),
    `<rect width="${width}" height="${height}" fill="url(#shade)"/>`,
  ].join('');
}

/** The artists who wait for the first gig of a day, in the studio. */
const cast = (canvas: Canvas): string => {
  const { width, height, random } = canvas;
  // Drawn in this order, so the singer in the middle, who is also the largest, stands in front.
  const people = [
    ['star_9', 'wave', 0.2, 0.9],
    ['star_20', 'cheer', 0.8, 0.9],
    ['star_15', 'sing', 0.5, 1],
  ] as const;
  return [
    drawPlace({ ...canvas, path: 'ui/tonggao/bg_tv.jpg' }),
    glow(width / 2, height * 0.5, height * 0.6, '#ffe9ff', 0.7),
    ...people.map(([who, pose, x, size]) =>
      performer(who, pose, width * x, height * 0.97, (height / 610) * size),
    ),
    sparkles(random, 24, width, height * 0.8, 12),
  ].join('');
};

/** A corner of the studio behind whoever stands before it. */
const corner = (canvas: Canvas): string => {
  const { width, height } = canvas;
  // The dusk thickens towards the bottom and has to follow the place to lie over it.
  const dusk = vertical('#2a1060/.25', '#2a1060/.7');
  return `${drawPlace({ ...canvas, path: 'ui/tonggao/bg_tv.jpg' })}${dusk.def}<rect width="${width}" height="${height}" fill="${dusk.fill}"/>`;
};

export const gigRecipes: Recipe[] = [
  { pattern: /^ui\/tonggao\/tg_(\d+)\.jpg$/, size: [626, 152], scaled: true, draw: poster },
  { pattern: /^ui\/tonggao\/tu_kq\.jpg$/, size: [632, 420], scaled: true, draw: cast },
  { pattern: /^ui\/tonggao\/tu_(?:pw|zr)\.jpg$/, size: [620, 620], draw: corner },
];
