/*
 * Turns a person's traits into SVG markup, as strings of paths and ellipses around a common
 * origin. The traits serve as keys into tables of drawing functions for hair and extras, while the
 * skin, the eyes and the mouth are drawn by functions that branch on sex, age and mood. Tones for
 * outlines, shadows and highlights are derived from the person's own colours through `shade`.
 * Since SVG paints in document order, the sequence in which the pieces are joined decides what
 * covers what.
 */
import { round, shade, star, vertical } from '../svg';
import type { Person } from './traits';

/**
 * A head around (0, 0): the face is about 100 wide, the chin lies at 50, hair reaches from −72 to some 100.
 * The hair behind the head comes apart from the rest, since neck and body lie between.
 */
export function drawHead(person: Person): { behind: string; front: string; back: string } {
  // The gradient definition goes into all three returned strings, so that each can be placed
  // without the others. When two are used together, the same definition merely occurs twice.
  const paint = vertical(shade(person.hair, 0.22), person.hair, shade(person.hair, -0.18));
  const dark = shade(person.hair, -0.34);
  const behind = backs[person.back](paint.fill, dark, person);
  // The order matters. The ears come before the face, which hides their inner half: an ear spans x
  // 41 to 57 and the face ends near 49. The fringe is drawn twice, first as a faint shadow in a
  // darker skin tone, moved 6 down and narrowed to 0.9, then as hair. Eyes and mouth lie between
  // the two, so the shadow doesn't darken them but the hair may fall over them. The extra comes
  // last, over everything.
  const front = [
    paint.def,
    ears(person),
    face(person),
    `<g transform="translate(0 6) scale(0.9 1)" opacity="0.3">${fronts[person.front](shade(person.skin, -0.4))}</g>`,
    eyes(person),
    mouth(person),
    `<g stroke="${dark}" stroke-width="2.6" stroke-linejoin="round">${fronts[person.front](paint.fill)}</g>`,
    shine(person),
    extras[person.extra](person),
  ].join('');
  // From behind, no face is drawn: the crown is closed below with a curve down to y 48, which
  // covers the skull. The back hair follows it here instead of preceding it, because it is now
  // nearest to the viewer. Extras that sit on the face or the front hair, such as glasses or the
  // star, are left out unless `worn` lists them.
  const back = `${paint.def}${ears(person)}${strand(`${crown}C52 34 30 48 0 48C-30 48 -52 34 -54 6Z`, paint.fill, dark)}${behind}${shine(person)}${worn.includes(person.extra) ? extras[person.extra](person) : ''}`;
  return { behind: `${paint.def}${behind}`, front, back };
}

/** Seen from behind too. */
const worn: Person['extra'][] = ['cap', 'beret', 'headphones'];

const outline = (skin: string) => shade(skin, -0.42);

function ears({ skin }: Person): string {
  const ear = (x: number) =>
    `<ellipse cx="${x}" cy="8" rx="8" ry="11" fill="${skin}" stroke="${outline(skin)}" stroke-width="2.2"/>`;
  return ear(-49) + ear(49);
}

function face({ skin, girl, old }: Person): string {
  // Both outlines share the start at (-49, -8) and the same skull above it, so every fringe fits
  // either. They differ below: one narrows to a point at y 51, the other has a flat chin between x
  // -9 and 9.
  const jaw = girl
    ? 'M-49 -8C-50 26 -26 50 0 51C26 50 50 26 49 -8C49 -44 28 -58 0 -58C-28 -58 -49 -44 -49 -8Z'
    : 'M-49 -8C-50 24 -33 48 -9 52C-4 53 4 53 9 52C33 48 50 24 49 -8C49 -44 28 -58 0 -58C-28 -58 -49 -44 -49 -8Z';
  const blush = `<g fill="#ff7a85" opacity="0.38"><ellipse cx="-31" cy="24" rx="9" ry="5.5"/><ellipse cx="31" cy="24" rx="9" ry="5.5"/></g>`;
  const wrinkles = old
    ? `<path d="M-26 -26q10 -4 20 0M6 -26q10 -4 20 0M-33 30q3 8 9 11M33 30q-3 8 -9 11" fill="none" stroke="${outline(skin)}" stroke-width="1.6" stroke-linecap="round" opacity="0.6"/>`
    : '';
  return `<path d="${jaw}" fill="${skin}" stroke="${outline(skin)}" stroke-width="2.4"/>${blush}${wrinkles}`;
}

function eyes(person: Person): string {
  const { mood, girl, eyes: iris, hair } = person;
  const ink = '#3a2436';
  // `side` is -1 for the eye at -22 and 1 for the one at 22. It mirrors the lash so that its flick
  // points away from the nose: for a girl it runs from x -10 to -39 on one side and from 10 to 39
  // on the other.
  const open = (x: number, side: number) => {
    const [rx, ry] = girl ? [9.5, 13] : [8.5, 11];
    const lash = girl
      ? `M${x - 12 * side} 4Q${x - 10 * side} -9 ${x} -9.5Q${x + 11 * side} -9 ${x + 13 * side} 1L${x + 17 * side} -3`
      : `M${x - 11 * side} 1Q${x - 8 * side} -7.5 ${x} -8Q${x + 10 * side} -7.5 ${x + 12 * side} 0`;
    // Painted from the bottom up: white, dark iris, its lighter lower part, pupil, glints, lash.
    // The lighter part ends 1 above the lower rim of the iris for both sizes (17.5 against 18.5,
    // 15.5 against 16.5), which leaves a dark edge. The glints ignore `side`, so the light falls
    // from the same direction in both eyes.
    return [
      `<ellipse cx="${x}" cy="5" rx="${rx + 1.6}" ry="${ry + 0.5}" fill="#fff"/>`,
      `<ellipse cx="${x}" cy="5.5" rx="${rx}" ry="${ry}" fill="${shade(iris, -0.35)}"/>`,
      `<ellipse cx="${x}" cy="9.5" rx="${rx - 1.8}" ry="${ry - 5}" fill="${shade(iris, 0.28)}"/>`,
      `<ellipse cx="${x}" cy="4.5" rx="${rx * 0.48}" ry="${ry * 0.5}" fill="${ink}"/>`,
      `<circle cx="${x - 3.2}" cy="-0.5" r="3.6" fill="#fff"/><circle cx="${x + 3.4}" cy="10.5" r="1.9" fill="#fff" opacity="0.9"/>`,
      `<path d="${lash}" fill="none" stroke="${ink}" stroke-width="${girl ? 4 : 3.6}" stroke-linecap="round" stroke-linejoin="round"/>`,
    ].join('');
  };
  const closed = (x: number) =>
    `<path d="M${x - 11} 8Q${x} -6 ${x + 11} 8" fill="none" stroke="${ink}" stroke-width="4" stroke-linecap="round"/>`;
  const brow = (side: number) => {
    // y grows downwards, so a positive tilt lowers the inner end and lifts the outer one. For
    // 'cool' they lie at -13 and -19.4, which looks stern; otherwise at -18 and -16.4.
    const tilt = mood === 'cool' ? 4 : -1;
    return `<path d="M${12 * side} ${-17 + tilt}Q${22 * side} ${-23} ${33 * side} ${-17 - tilt * 0.6}" fill="none" stroke="${shade(hair, -0.4)}" stroke-width="${girl ? 2.8 : 4}" stroke-linecap="round"/>`;
  };
  const left = mood === 'happy' ? closed(-22) : open(-22, -1);
  const right = mood === 'happy' || mood === 'wink' ? closed(22) : open(22, 1);
  return left + right + brow(-1) + brow(1);
}

function mouth({ mood, skin, girl }: Person): string {
  const ink = '#8a3040';
  const nose = `<path d="M-1.5 20q2.5 2 4 0" fill="none" stroke="${outline(skin)}" stroke-width="2" stroke-linecap="round"/>`;
  // The nose is part of every branch, as nothing else draws it. 'open' and 'happy' share the open
  // mouth, 'cool' gets a slanted line, and the remaining moods, 'smile' and 'wink', fall through
  // to the plain curve.
  if (mood === 'open' || mood === 'happy') {
    return `${nose}<path d="M-10 29Q0 32 10 29Q9 42 0 42Q-9 42 -10 29Z" fill="#b03048" stroke="${ink}" stroke-width="2.2" stroke-linejoin="round"/><path d="M-5.5 39Q0 34 5.5 39Q0 43.5 -5.5 39Z" fill="#ff8d96"/>`;
  }
  if (mood === 'cool')
    return `${nose}<path d="M-7 33Q2 35 9 30" fill="none" stroke="${ink}" stroke-width="2.8" stroke-linecap="round"/>`;
  return `${nose}<path d="M-9 30Q0 ${girl ? 39 : 38} 9 30" fill="none" stroke="${ink}" stroke-width="2.8" stroke-linecap="round"/>`;
}

/** A band of light over the crown. */
const shine = ({ hair }: Person): string =>
  `<path d="M-36 -44Q-18 -62 6 -62" fill="none" stroke="${shade(hair, 0.62)}" stroke-width="6" stroke-linecap="round" opacity="0.75"/><path d="M17 -60L22 -58" stroke="${shade(hair, 0.62)}" stroke-width="6" stroke-linecap="round" opacity="0.75"/>`;

/**
 * Left open on purpose: it runs from (-54, 6) over the top to (54, 6). Whoever appends to it
 * continues from the right end and has to come back to (-54, 6) before closing. Moving either end
 * means changing the fringes that build on it and the back view in `drawHead`.
 */
const crown = 'M-54 6C-62 -44 -36 -73 0 -73C36 -73 62 -44 54 6';

/**
 * These shapes set no stroke of their own, because `drawHead` uses each one both as hair, with the
 * stroke of the surrounding group, and as a shadow without any.
 */
const fronts: Record<Person['front'], (fill: string) => string> = {
  swept: (fill) =>
    `<path d="${crown}C52 -8 48 -20 42 -27C30 -18 4 -12 -17 -26C-24 -14 -40 -8 -45 -10C-49 -4 -52 0 -54 6Z" fill="${fill}"/>`,
  full: (fill) =>
    `<path d="${crown}C51 0 48 -8 46 -14C40 -8 34 -7 30 -9L26 -16C20 -8 10 -7 5 -9L0 -17C-5 -8 -16 -7 -22 -10L-26 -17C-30 -9 -40 -8 -46 -14C-49 -8 -52 0 -54 6Z" fill="${fill}"/>`,
  parted: (fill) =>
    `<path d="${crown}C53 12 52 20 49 26C47 4 38 -20 12 -42C0 -26 -26 -12 -46 -12C-49 4 -49 14 -49 26C-53 20 -54 12 -54 6Z" fill="${fill}"/>`,
  curtain: (fill) =>
    `<path d="${crown}C54 16 52 24 48 30C48 2 30 -24 0 -46C-30 -24 -48 2 -48 30C-52 24 -54 16 -54 6Z" fill="${fill}"/>`,
  // From here on the shapes don't use `crown`, since their upper edge differs too. They still
  // begin and end near the temples, here at (-54, 4) and (54, 4).
  spiky: (fill) =>
    `<path d="M-54 4C-60 -14 -60 -30 -56 -42L-66 -50C-56 -52 -48 -56 -44 -60L-46 -74C-36 -70 -24 -70 -18 -72L-10 -86C-4 -78 6 -74 14 -74L30 -82C30 -74 34 -66 40 -62L56 -62C52 -54 54 -46 57 -40L66 -32C60 -28 58 -10 54 4C50 -6 48 -16 44 -24L34 -12L28 -28L12 -12L4 -30L-12 -14L-18 -30L-34 -14L-42 -26C-48 -16 -50 -6 -54 4Z" fill="${fill}"/>`,
  side: (fill) =>
    `<path d="M-54 4C-62 -40 -42 -72 -4 -76C34 -80 62 -50 54 4C50 -6 49 -14 46 -22C36 -22 24 -28 16 -38C6 -22 -20 -12 -45 -16C-50 -10 -52 -2 -54 4Z" fill="${fill}"/>`,
  messy: (fill) =>
    `<path d="M-54 8C-64 -6 -62 -34 -54 -46C-52 -64 -28 -80 -8 -74C8 -84 36 -76 42 -60C58 -52 64 -20 54 8C50 -2 49 -8 47 -15C42 -8 35 -5 28 -8C30 -14 28 -20 26 -22C18 -8 4 -4 -8 -8C-6 -14 -8 -20 -10 -22C-16 -8 -30 -4 -40 -8L-46 -15C-49 -8 -52 0 -54 8Z" fill="${fill}"/>`,
  slick: (fill) =>
    `<path d="M-52 0C-62 -42 -40 -78 4 -78C44 -78 62 -44 52 0C50 -12 46 -26 40 -34C20 -42 -10 -46 -34 -36C-44 -26 -48 -12 -52 0Z" fill="${fill}"/>`,
};

const strand = (d: string, fill: string, dark: string) =>
  `<path d="${d}" fill="${fill}" stroke="${dark}" stroke-width="2.6" stroke-linejoin="round"/>`;

/**
 * Parts are described for the right side alone; the copy is flipped about x = 0, the middle of the
 * head. The markup appears twice, so it should hold no ids.
 */
const mirrored = (svg: string) => `${svg}<g transform="scale(-1 1)">${svg}</g>`;

const backs: Record<Person['back'], (fill: string, dark: string, person: Person) => string> = {
  short: (fill, dark) =>
    strand(
      'M-54 0C-58 -50 -30 -68 0 -68C30 -68 58 -50 54 0C54 20 46 34 36 40L-36 40C-46 34 -54 20 -54 0Z',
      fill,
      dark,
    ),
  nape: (fill, dark) =>
    strand(
      'M-56 0C-60 -50 -30 -68 0 -68C30 -68 60 -50 56 0C58 26 56 44 48 60L34 52L22 64L0 54L-22 64L-34 52L-48 60C-56 44 -58 26 -56 0Z',
      fill,
      dark,
    ),
  bob: (fill, dark) =>
    strand(
      'M-58 -6C-62 -52 -32 -70 0 -70C32 -70 62 -52 58 -6C64 24 62 46 54 58C36 66 -36 66 -54 58C-62 46 -64 24 -58 -6Z',
      fill,
      dark,
    ),
  long: (fill, dark) =>
    strand(
      'M-56 -6C-62 -52 -32 -70 0 -70C32 -70 62 -52 56 -6C64 40 66 80 60 112C46 104 36 116 24 108C10 116 -10 116 -24 108C-36 116 -46 104 -60 112C-66 80 -64 40 -56 -6Z',
      fill,
      dark,
    ),
  wavy: (fill, dark) =>
    strand(
      'M-56 -6C-62 -52 -32 -70 0 -70C32 -70 62 -52 56 -6C70 6 60 24 68 38C78 54 62 66 66 82C66 100 44 104 34 94C20 104 -20 104 -34 94C-44 104 -66 100 -66 82C-62 66 -78 54 -68 38C-60 24 -70 6 -56 -6Z',
      fill,
      dark,
    ),
  // The short hair is painted after the tail and its band, hiding where they are rooted. It gets
  // null as its person, which works only while `short` reads nothing but its two colours; the same
  // goes for `twin` and `buns`.
  pony: (fill, dark, { accent }) =>
    `${strand('M30 -52C70 -84 104 -50 94 -2C90 28 76 50 84 76C58 66 52 34 56 8C58 -14 50 -36 30 -52Z', fill, dark)}<ellipse cx="42" cy="-52" rx="9" ry="13" transform="rotate(-40 42 -52)" fill="${accent}" stroke="${shade(accent, -0.4)}" stroke-width="2.4"/>${backs.short(fill, dark, null as unknown as Person)}`,
  twin: (fill, dark, { accent }) =>
    `${mirrored(`${strand('M46 -40C88 -64 110 -18 98 30C94 56 102 76 92 96C66 84 62 44 62 20C62 0 58 -20 46 -40Z', fill, dark)}<circle cx="54" cy="-38" r="9" fill="${accent}" stroke="${shade(accent, -0.4)}" stroke-width="2.4"/>`)}${backs.short(fill, dark, null as unknown as Person)}`,
  buns: (fill, dark, { accent }) =>
    `${mirrored(`<circle cx="44" cy="-62" r="21" fill="${fill}" stroke="${dark}" stroke-width="2.6"/><path d="M36 -68q8 -8 16 0" fill="none" stroke="${dark}" stroke-width="2" opacity="0.6"/><path d="M30 -46q12 6 22 -4" fill="none" stroke="${accent}" stroke-width="6" stroke-linecap="round"/>`)}${backs.short(fill, dark, null as unknown as Person)}`,
};

const extras: Record<Person['extra'], (person: Person) => string> = {
  none: () => '',
  // The band is one path stroked twice, 11 wide in the dark tone and then 6 wide in the light one,
  // which leaves a rim of 2.5 on either side. The cups at -56 and 56 are drawn last and cover the
  // band's ends.
  headphones: ({ accent }) => {
    const dark = shade(accent, -0.4);
    const cup = (x: number) =>
      `<rect x="${x - 10}" y="-14" width="20" height="34" rx="10" fill="${accent}" stroke="${dark}" stroke-width="2.6"/><rect x="${x - 4}" y="-6" width="8" height="18" rx="4" fill="${shade(accent, 0.45)}"/>`;
    return `<path d="M-56 -6C-62 -58 -34 -80 0 -80C34 -80 62 -58 56 -6" fill="none" stroke="${dark}" stroke-width="11"/><path d="M-56 -6C-62 -58 -34 -80 0 -80C34 -80 62 -58 56 -6" fill="none" stroke="${shade(accent, 0.2)}" stroke-width="6"/>${cup(-56)}${cup(56)}`;
  },
  glasses: () =>
    '<g fill="#cfeaff" fill-opacity="0.28" stroke="#4a3450" stroke-width="3"><rect x="-38" y="-9" width="31" height="28" rx="13"/><rect x="7" y="-9" width="31" height="28" rx="13"/><path d="M-7 3Q0 -1 7 3M-38 0L-48 -3M38 0L48 -3" fill="none"/></g>',
  shades: () =>
    '<g fill="#2b2340" stroke="#17102a" stroke-width="3" stroke-linejoin="round"><path d="M-40 -8H-5C-5 10 -10 20 -23 20S-40 10 -40 -8ZM40 -8H5C5 10 10 20 23 20S40 10 40 -8Z"/><path d="M-6 -6H6M-40 -6L-49 -9M40 -6L49 -9" fill="none"/></g><path d="M-32 -3L-25 -3L-33 9ZM13 -3L20 -3L12 9Z" fill="#fff" opacity="0.45"/>',
  bow: ({ accent }) => {
    const dark = shade(accent, -0.4);
    return `<g transform="translate(34 -58) rotate(24)" fill="${accent}" stroke="${dark}" stroke-width="2.4" stroke-linejoin="round"><path d="M0 0C-8 -16 -26 -16 -26 -2C-26 14 -8 12 0 0Z"/><path d="M0 0C8 -16 26 -16 26 -2C26 14 8 12 0 0Z"/><circle r="6" fill="${shade(accent, 0.3)}"/></g>`;
  },
  star: ({ accent }) =>
    `<path d="${star(-36, -40, 13)}" fill="${shade(accent, 0.25)}" stroke="${shade(accent, -0.4)}" stroke-width="2.4" stroke-linejoin="round"/>`,
  cap: ({ accent }) => {
    const dark = shade(accent, -0.4);
    return `<g stroke="${dark}" stroke-width="2.6" stroke-linejoin="round"><path d="M-55 -32C-54 -74 -26 -86 0 -86C26 -86 54 -74 55 -32C30 -42 -30 -42 -55 -32Z" fill="${accent}"/><path d="M-55 -32C-30 -44 30 -44 55 -32C62 -28 62 -20 54 -20C30 -30 -30 -30 -54 -20C-62 -20 -62 -28 -55 -32Z" fill="${shade(accent, -0.18)}"/></g><path d="${star(0, -60, 12)}" fill="#fff"/>`;
  },
  beret: ({ accent }) =>
    `<path d="M-58 -40C-74 -66 -40 -92 4 -90C46 -88 66 -66 52 -44C24 -56 -28 -54 -58 -40Z" fill="${accent}" stroke="${shade(accent, -0.4)}" stroke-width="2.6" stroke-linejoin="round"/><path d="M-4 -90q2 -8 8 -8" stroke="${shade(accent, -0.4)}" stroke-width="5" stroke-linecap="round" fill="none"/><path d="M-44 -60Q-26 -78 0 -78" fill="none" stroke="${shade(accent, 0.4)}" stroke-width="5" stroke-linecap="round" opacity="0.7"/>`,
};

/**
 * The shift stands outside the scaling, so `x` and `y` are in the caller's units and say where the
 * drawing's origin lands. In a portrait of 216 by 216 the scale is 1 and the origin lies at (108,
 * 104), which puts the chin at y 154.
 */
export const place = (svg: string, x: number, y: number, scale: number): string =>
  `<g transform="translate(${round(x)} ${round(y)}) scale(${round(scale)})">${svg}</g>`;
