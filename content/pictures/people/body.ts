/*
 * Draws the upper body for a portrait as a string of SVG paths, centred on x = 0 with y growing
 * downwards. The neck comes first, then one entry of a table keyed by outfit paints the shoulders
 * and the clothes over it. The shoulder outline is chosen once and handed to that entry, because
 * outfits fill it differently: some with cloth, some with skin. The tables and helpers below the
 * exported function are constants, so it can't be called until the module has finished loading.
 */
import { shade, star } from '../svg';
import type { Person } from './traits';

/** Neck, shoulders and chest below a head whose chin is at 50; they end at about 130. */
export function drawBust(person: Person): string {
  const { skin, girl } = person;
  const line = shade(skin, -0.42);
  const neck = `<path d="M-14 36L-15 66Q0 80 15 66L14 36Z" fill="${shade(skin, -0.12)}" stroke="${line}" stroke-width="2.4"/>`;
  // Half the width at the bottom is 68 for a girl and 78 otherwise; a missing girl counts as
  // otherwise. Both collars dip in the middle so that the neck shows above them.
  const shoulders = girl
    ? 'M-15 62C-40 66 -62 76 -68 140L68 140C62 76 40 66 15 62Q0 76 -15 62Z'
    : 'M-16 60C-48 64 -72 74 -78 140L78 140C72 74 48 64 16 60Q0 76 -16 60Z';
  return neck + outfits[person.outfit](person, shoulders);
}

/**
 * Gives attributes, not an element, so it belongs inside a tag. The outline is derived from the
 * colour passed in, which need not be the fill.
 */
const edge = (color: string) => `stroke="${shade(color, -0.42)}" stroke-width="2.6" stroke-linejoin="round"`;

/**
 * An outfit without an entry here would make drawBust call undefined and throw. The details table
 * in figure.ts needs the same names.
 */
const outfits: Record<Person['outfit'], (person: Person, shoulders: string) => string> = {
  idol: ({ cloth, accent }, shoulders) =>
    `<path d="${shoulders}" fill="${cloth}" ${edge(cloth)}/><path d="M-15 62L0 92L15 62L26 66L4 110L-4 110L-26 66Z" fill="${shade(cloth, 0.6)}" ${edge(cloth)}/><path d="M0 92C-10 80 -24 82 -22 94C-20 104 -8 102 0 94C8 102 20 104 22 94C24 82 10 80 0 92Z" fill="${accent}" ${edge(accent)}/>`,
  hoodie: ({ cloth, accent }, shoulders) =>
    `<path d="${shoulders}" fill="${cloth}" ${edge(cloth)}/><path d="M-34 64C-22 84 -10 90 0 90C10 90 22 84 34 64C28 56 18 58 15 62Q0 78 -15 62C-18 58 -28 56 -34 64Z" fill="${shade(cloth, -0.16)}" ${edge(cloth)}/><path d="M-10 90L-12 116M10 90L12 112" stroke="${shade(accent, 0.4)}" stroke-width="4" stroke-linecap="round"/>`,
  suit: ({ cloth, accent }, shoulders) => {
    // The same -0.35 as in figure.ts, so that a suit has one colour in the portrait and on the
    // whole figure.
    const jacket = shade(cloth, -0.35);
    return `<path d="${shoulders}" fill="${jacket}" ${edge(jacket)}/><path d="M-16 62L0 126L16 62Q0 78 -16 62Z" fill="#fff" ${edge('#ccc6d8')}/><path d="M-6 76L6 76L9 108L0 122L-9 108Z" fill="${accent}" ${edge(accent)}/><path d="M-16 61L-32 74L-22 86L-2 128M16 61L32 74L22 86L2 128" fill="none" stroke="${shade(jacket, 0.25)}" stroke-width="3" stroke-linejoin="round"/>`;
  },
  shirt: ({ cloth, accent }, shoulders) =>
    `<path d="${shoulders}" fill="${cloth}" ${edge(cloth)}/><path d="M-18 62Q0 86 18 62" fill="none" stroke="${shade(accent, 0.1)}" stroke-width="5"/><path d="${star(0, 106, 17)}" fill="${accent}" ${edge(accent)}/>`,
  // The shoulders are skin here and the cloth starts lower down, with straps laid over the skin.
  // The chain's lowest point is at y 78, so the pendant at 80 hangs on it.
  dress: ({ cloth, skin, accent }, shoulders) =>
    `<path d="${shoulders}" fill="${skin}" ${edge(skin)}/><path d="M-50 100C-34 88 -18 96 0 96C18 96 34 88 50 100L62 140L-62 140Z" fill="${cloth}" ${edge(cloth)}/><path d="M-42 98L-32 66M42 98L32 66" stroke="${cloth}" stroke-width="7"/><path d="M-22 68Q0 88 22 68" fill="none" stroke="${shade(accent, 0.35)}" stroke-width="3"/><circle cy="80" r="5" fill="${accent}" ${edge(accent)}/>`,
  gown: ({ cloth, skin, accent }, shoulders) =>
    `<path d="${shoulders}" fill="${skin}" ${edge(skin)}/><path d="M-54 94Q-26 78 0 100Q26 78 54 94L64 140L-64 140Z" fill="${cloth}" ${edge(cloth)}/><path d="M-26 68Q0 92 26 68" fill="none" stroke="${shade(accent, 0.35)}" stroke-width="5"/><path d="${star(0, 90, 11)}" fill="${accent}" ${edge(accent)}/>`,
  // Both bands are in one path, drawn 17 wide and then 11, which leaves a rim of 3. Drawn band by
  // band, the rim of one would cut across the other.
  robe: ({ cloth, accent }, shoulders) =>
    `<path d="${shoulders}" fill="${cloth}" ${edge(cloth)}/><path d="M-18 62L26 138M18 62L-8 104" stroke="${shade(accent, -0.42)}" stroke-width="17" stroke-linecap="round"/><path d="M-18 62L26 138M18 62L-8 104" stroke="${shade(accent, 0.5)}" stroke-width="11" stroke-linecap="round"/>`,
  // The collar comes after the front seam and hides its upper end: the seam starts at 96, the
  // collar reaches 110.
  coat: ({ cloth, accent }, shoulders) =>
    `<path d="${shoulders}" fill="${cloth}" ${edge(cloth)}/><path d="M0 96V140" stroke="${shade(cloth, -0.3)}" stroke-width="4"/><path d="M-24 58C-54 64 -52 92 -32 98C-18 106 -8 102 0 110C8 102 18 106 32 98C52 92 54 64 24 58Q0 86 -24 58Z" fill="${shade(accent, 0.65)}" ${edge(accent)}/><circle cx="-16" cy="124" r="6" fill="#ffd86a"/><circle cx="16" cy="124" r="6" fill="#ffd86a"/>`,
  cape: ({ cloth, accent }, shoulders) =>
    `<path d="${shoulders}" fill="${shade(cloth, -0.3)}" ${edge(cloth)}/><path d="M-15 62L-26 140H26L15 62Q0 78 -15 62Z" fill="#fff" ${edge('#ccc6d8')}/><path d="M-7 78H7L10 116L0 128L-10 116Z" fill="${accent}" ${edge(accent)}/><path d="M-20 62L-40 140M20 62L40 140" stroke="#ffd86a" stroke-width="6"/>`,
  jacket: ({ cloth, accent }, shoulders) =>
    `<path d="${shoulders}" fill="${shade(cloth, -0.25)}" ${edge(cloth)}/><path d="M-17 62L-22 140L22 140L17 62Q0 80 -17 62Z" fill="${shade(accent, 0.55)}" ${edge(accent)}/><path d="M-17 61L-36 66L-30 92L-20 96ZM17 61L36 66L30 92L20 96Z" fill="${shade(cloth, 0.1)}" ${edge(cloth)}/><path d="M-52 84l10 4M-54 92l10 4M52 84l-10 4M54 92l-10 4" stroke="#ffe08a" stroke-width="3" stroke-linecap="round"/>`,
};
