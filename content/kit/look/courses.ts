/*
 * Draws the books of the chapters, round markers and a few tags and stamps, keyed by image path.
 * The position of a book in its list decides which number its image gets, so the order of that
 * list matters.
 */
import type { ToneName } from '../palette';
import { numbered, type Skin, skin, tag } from './skin';
import { stamp } from './wardrobe';

/** The books of the chapters, the later the more precious. */
const books: readonly (readonly [picture: string, glow: string])[] = [
  ['green-book', '#b9f09a'],
  ['blue-book', '#a6d8ff'],
  ['orange-book', '#ffd9a0'],
  ['closed-book', '#ffb9b0'],
  ['notebook-with-decorative-cover', '#ffe27a'],
  ['books', '#ffc0f0'],
];
/**
 * The second value of the pair colours only the light behind the book; the picture brings its own
 * colours.
 */
const book = ([picture, color]: (typeof books)[number]): Skin =>
  skin(160, 160, undefined, [
    { draw: 'light', color },
    { draw: 'picture', picture, size: 0.72, rim: '#ffffff' },
  ]);

/**
 * After the insets the plate is 86 wide and 85 high, less than twice the radius of 44, so it comes
 * out round.
 */
const marker = (tone: ToneName): Skin =>
  skin(92, 92, undefined, [
    { draw: 'shadow', inset: [12, 6, 0, 6], opacity: 0.4, blur: 2, radius: 44 },
    { draw: 'plate', tone, radius: 44, lip: 7, inset: [2, 3, 5, 3] },
  ]);

/** Pieces of the courses and the assistants of an artist. */
export const courseSkins: Record<string, Skin> = {
  ...numbered('ui/yiren/tu_shu{0}.png', books.map(book), 2),
  ...numbered('ui/yiren/tu_ks{0}.png', (['violet', 'orange'] as const).map(marker)),
  'ui/yiren/tu_wyy.png': tag('未拥有', 'gray', 104, 40),
  'ui/yiren/tu_mj.png': stamp('已满级', '#f07a12'),
  'ui/yiren/tu_yjh.png': stamp('已激活', '#3fa02c'),
  'ui/renwu/tu_tuijian.png': tag('推荐', 'red', 76, 38),
};
