/*
 * Holds the pools from which people are made up, derives the trait types from them, and draws a
 * person at random. `inventPerson` settles the sex first, because it decides which hair and
 * outfits are open, then picks the rest and lays the caller's wishes over the result.
 */
import type { Random } from '../random';

export const hairColors = [
  '#3a2a3f',
  '#2b2b45',
  '#6b4032',
  '#9a5b34',
  '#d98f3f',
  '#f2c45a',
  '#f07a8c',
  '#c94f7a',
  '#8a5fd0',
  '#4f7fd9',
  '#3fb0b8',
  '#e8e2ee',
  '#b8433f',
  '#ff9fb8',
] as const;
/**
 * Repeated entries are weights: with an even pick the first three tones come up in 2 of 9 cases
 * each, the others in 1 of 9. `hairBacks`, `extras` and `moods` use the same means.
 */
const skins = [
  '#ffe3cf',
  '#ffe3cf',
  '#ffdcc2',
  '#ffdcc2',
  '#fbd0b0',
  '#fbd0b0',
  '#f2bd97',
  '#d99a72',
  '#b5764f',
] as const;
const eyeColors = ['#6a4a3a', '#3f6fc4', '#3f9a78', '#8a5ad0', '#c2603a', '#4a4a72', '#d0578a'] as const;
export const clothColors = [
  '#ff6f91',
  '#7a6ff0',
  '#3fb6e8',
  '#ffb02e',
  '#43c59e',
  '#f2545b',
  '#4a4e7a',
  '#ff8fd0',
  '#6fd04f',
  '#ffffff',
] as const;

export const hairBacks = {
  girl: ['long', 'bob', 'twin', 'pony', 'buns', 'wavy'],
  boy: ['short', 'short', 'nape'],
} as const;
export const hairFronts = {
  girl: ['swept', 'full', 'parted', 'curtain'],
  boy: ['spiky', 'side', 'messy', 'slick'],
} as const;
export const outfits = ['idol', 'hoodie', 'suit', 'shirt', 'dress', 'jacket'] as const;
/** What only those wear who have a wardrobe. */
type Costume = 'gown' | 'robe' | 'coat' | 'cape';
export const extras = [
  'none',
  'none',
  'none',
  'headphones',
  'glasses',
  'bow',
  'star',
  'cap',
  'beret',
] as const;
export const moods = ['smile', 'smile', 'open', 'wink', 'cool', 'happy'] as const;

/**
 * A new style in the lists widens this type, and the tables in head.ts, keyed by it, then fail to
 * compile until they have a drawing for it.
 */
type HairBack = (typeof hairBacks)['girl' | 'boy'][number];
type HairFront = (typeof hairFronts)['girl' | 'boy'][number];

export interface Person {
  girl: boolean;
  skin: string;
  hair: string;
  eyes: string;
  back: HairBack;
  front: HairFront;
  outfit: (typeof outfits)[number] | Costume;
  cloth: string;
  accent: string;
  /** Sunglasses are for those who are known for them. */
  extra: (typeof extras)[number] | 'shades';
  mood: (typeof moods)[number];
  old: boolean;
}

export function inventPerson(random: Random, wish: Partial<Person> = {}): Person {
  const girl = wish.girl ?? random.chance(0.55);
  const kind = girl ? 'girl' : 'boy';
  const cloth = random.pick(clothColors);
  const dress = girl ? outfits : outfits.filter((outfit) => outfit !== 'dress');
  const extra = random.pick(extras);
  // Later entries win. A boy's drawn bow becomes headphones and his star nothing, but a wished
  // extra stays as it is. `girl` is repeated after `wish`, so that an undefined wish can't erase
  // the decision, and a dress wished for a boy ends as a jacket.
  return {
    skin: random.pick(skins),
    hair: random.pick(hairColors),
    eyes: random.pick(eyeColors),
    back: random.pick(hairBacks[kind]),
    front: random.pick(hairFronts[kind]),
    outfit: random.pick(dress),
    cloth,
    accent: random.pick(clothColors.filter((color) => color !== cloth)),
    extra: girl ? extra : (({ bow: 'headphones', star: 'none' } as const)[extra as 'bow' | 'star'] ?? extra),
    mood: random.pick(moods),
    old: false,
    ...wish,
    girl,
    ...(!girl && wish.outfit === 'dress' && { outfit: 'jacket' }),
  };
}
