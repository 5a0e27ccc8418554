/*
 * Decides which traits of a person are fixed before the rest is filled in, working from the name
 * alone. A name is first turned into its main form, then looked up among the settled characters,
 * and only then matched against the patterns for bosses, heads, dressed artists, artists, tutors
 * and staff. The first match wins, so the order of the checks matters. Random choices come from
 * generators seeded with the name, which keeps a person the same from one call to the next.
 */
import { artists } from '../../tables/people/artists';
import { staff } from '../../tables/people/staff';
import { tutors } from '../../tables/people/tutors';
import { Random } from '../random';
import type { Person } from './traits';

/** "star_15_1" is artist 15 in outfit 1. */
const dressed = /^(star_\d+)_(\d+)$/;

/**
 * The outfit number is cut off before seeding, so "star_15_1" and "star_15_2" both use "person
 * star_15" and the artist keeps the same random traits in whatever is worn. Other names for a hero
 * share the hero's seed.
 */
export const personRandom = (name: string): Random =>
  new Random(`person ${personName(name).replace(dressed, '$1')}`);

/** People whose looks are settled: the two heroes and the characters of the story. */
const cast: Record<string, Partial<Person>> = {
  lead_1: {
    girl: false,
    hair: '#6b4032',
    back: 'short',
    front: 'spiky',
    outfit: 'jacket',
    cloth: '#3fb6e8',
    accent: '#ffb02e',
    extra: 'headphones',
    mood: 'smile',
    skin: '#ffe3cf',
    eyes: '#3f6fc4',
  },
  lead_2: {
    girl: true,
    hair: '#f07a8c',
    back: 'long',
    front: 'swept',
    outfit: 'idol',
    cloth: '#7a6ff0',
    accent: '#ff6f91',
    extra: 'star',
    mood: 'smile',
    skin: '#ffe3cf',
    eyes: '#8a5ad0',
  },
  // Whoever has no artist yet begins with her.
  star_1: {
    girl: true,
    hair: '#6b4032',
    back: 'bob',
    front: 'parted',
    outfit: 'hoodie',
    cloth: '#ffb02e',
    accent: '#ffffff',
    extra: 'none',
    mood: 'smile',
    skin: '#ffe3cf',
    eyes: '#6a4a3a',
  },
  star_5: { girl: false, hair: '#2b2b45', back: 'short', front: 'messy', outfit: 'jacket', mood: 'open' },
  star_18: { girl: false, back: 'short', front: 'spiky', outfit: 'jacket' },
  baoan: {
    girl: false,
    hair: '#2b2b45',
    back: 'short',
    front: 'side',
    outfit: 'suit',
    cloth: '#4f7fd9',
    accent: '#ffb02e',
    extra: 'cap',
    mood: 'cool',
  },
  robot: {
    girl: false,
    skin: '#b9c6dc',
    hair: '#7f93b8',
    back: 'short',
    front: 'slick',
    outfit: 'shirt',
    cloth: '#d6e0f0',
    accent: '#3fb6e8',
    extra: 'headphones',
    mood: 'smile',
    eyes: '#3fb6e8',
  },
  /** The producer K, who never takes off his sunglasses. */
  daoshi_7: { girl: false, hair: '#6b4032', outfit: 'suit', mood: 'cool', extra: 'shades' },
  /** The two women among those who design songs. */
  daoshi_22: {
    girl: true,
    hair: '#9a5b34',
    back: 'twin',
    front: 'full',
    outfit: 'hoodie',
    cloth: '#6fc48f',
    accent: '#ffb02e',
    extra: 'headphones',
    mood: 'open',
  },
  daoshi_24: {
    girl: true,
    hair: '#5a6fd0',
    back: 'long',
    front: 'parted',
    outfit: 'jacket',
    cloth: '#3a3f6e',
    accent: '#7fe6ff',
    extra: 'star',
    mood: 'smile',
  },
  /** Old Li of the staff. */
  yg_3: {
    girl: false,
    hair: '#8a8494',
    back: 'short',
    front: 'side',
    outfit: 'suit',
    cloth: '#4a6a5a',
    accent: '#f2a05a',
    extra: 'glasses',
    mood: 'smile',
    old: true,
  },
  npc_1: {
    girl: true,
    hair: '#3a2a3f',
    back: 'bob',
    front: 'full',
    outfit: 'suit',
    cloth: '#4a4e7a',
    accent: '#ff6f91',
    extra: 'glasses',
    mood: 'smile',
  },
  npc_2: {
    girl: false,
    hair: '#e8e2ee',
    back: 'short',
    front: 'slick',
    outfit: 'suit',
    cloth: '#4a4e7a',
    accent: '#f2545b',
    extra: 'glasses',
    mood: 'smile',
    old: true,
  },
  npc_5: {
    girl: true,
    hair: '#f2c45a',
    back: 'pony',
    front: 'parted',
    outfit: 'hoodie',
    cloth: '#ff8fd0',
    accent: '#6fd04f',
    extra: 'cap',
    mood: 'open',
  },
};

type Look = Pick<Person, 'outfit' | 'cloth' | 'accent' | 'extra'>;
/**
 * The default 'none' is written into the result on purpose: spread over a hero, it takes off the
 * headphones or star that the hero has in cast.
 */
const look = (
  outfit: Look['outfit'],
  cloth: string,
  accent: string,
  extra: Look['extra'] = 'none',
): Look => ({
  outfit,
  cloth,
  accent,
  extra,
});

/** The outfits of the wardrobes, in their order. */
const costumes: readonly Look[] = [
  look('gown', '#6a5cf0', '#ffcf3f', 'star'),
  look('hoodie', '#2f3550', '#4fe0c8', 'headphones'),
  look('robe', '#7fc6e8', '#f7f3ff', 'bow'),
  look('coat', '#a8653a', '#ffd9a0', 'glasses'),
  look('jacket', '#f2454f', '#ffffff', 'headphones'),
  look('cape', '#5a49b8', '#f2454f', 'glasses'),
  look('dress', '#ffb02e', '#3fb6e8', 'bow'),
  look('coat', '#e8f1ff', '#8fc4ff', 'beret'),
  look('coat', '#c22a3c', '#2b2b45'),
  look('gown', '#ff8fd0', '#7fe6ff', 'star'),
  look('cape', '#5f86e8', '#ff6f91', 'bow'),
  look('robe', '#e0303f', '#ffcf3f', 'star'),
  look('suit', '#4a4e7a', '#c06ff0', 'glasses'),
];

/** What the boss wears with each of the company's new premises: the man, and the woman. */
const bossLooks: readonly (readonly [man: Look, woman: Look])[] = [
  [look('hoodie', '#ffb02e', '#4a3a7a', 'cap'), look('jacket', '#3fb6e8', '#ffcf3f', 'headphones')],
  [look('coat', '#a8653a', '#ffd9a0', 'glasses'), look('coat', '#e8f1ff', '#8fc4ff', 'beret')],
  [look('suit', '#3a3f6e', '#ffcf3f'), look('dress', '#f2454f', '#ffe9b8', 'bow')],
  [look('cape', '#5a2a8a', '#ffcf3f'), look('gown', '#6a5cf0', '#ffcf3f', 'star')],
];

/**
 * Patterns are tried from the top, cover the whole name and mind capitals. Heads count from 0
 * here: head_0 is the man and head_1 the woman, so the odd and even rule in personWish starts at
 * head_2.
 */
const aliases: [RegExp, string][] = [
  [
    /^(?:leadtx_|head_)?(?:0|nan|nanzhujue)$|^(?:lead|leadtx)_1$|^head_0$|^star_nan$|^nanzhujue$|^man$|^Boy$/,
    'lead_1',
  ],
  [
    /^(?:leadtx_|head_)?(?:nv|nvzhujue)$|^(?:lead|leadtx)_2$|^head_1$|^star_nv$|^nvzhujue$|^woman$|^Girl$/,
    'lead_2',
  ],
];

export const personName = (name: string): string =>
  aliases.find(([pattern]) => pattern.test(name))?.[1] ?? name;

/**
 * Hair for staff and for tutors who are not old. It includes the '#e8e2ee' that old tutors get
 * without a draw.
 */
const grown = ['#3a2a3f', '#2b2b45', '#6b4032', '#9a5b34', '#e8e2ee'] as const;

/** The place of somebody in his table. */
const numberOf = (name: string): number => Number(/^[a-z]+_(\d+)/.exec(name)?.[1]) - 1;

/** What is settled about a person: artists by their table, tutors are elders, staff dress for work. */
export function personWish(name: string): Partial<Person> {
  // Returns the shared object from cast itself, not a copy, so callers must not change it. An
  // entry may be partial, as star_18 is, and the missing traits stay open.
  const known = cast[personName(name)];
  if (known) return known;
  // The player in new clothes: odd numbers are the man's, even ones the woman's.
  const boss = Number(/^lead_(\d+)$/.exec(name)?.[1]);
  // NaN, from a name that doesn't fit, and 0 both fall through. lead_1 and lead_2 have already
  // returned from cast.
  if (boss) {
    // Two numbers share a pair of looks, starting at 3: lead_3 and lead_4 give 2 - 2 = 0, lead_5
    // gives 1, lead_10 gives 3, and lead_11 wraps round to 0.
    const looks = bossLooks[(Math.ceil(boss / 2) - 2) % bossLooks.length];
    return boss % 2 ? { ...cast.lead_1, ...looks[0] } : { ...cast.lead_2, ...looks[1] };
  }
  // Other bosses: men have the odd heads, women the even ones.
  const head = Number(/^head_(\d+)$/.exec(name)?.[1]);
  if (head) return head % 2 ? { girl: false, back: 'short' } : { girl: true };
  const worn = dressed.exec(name);
  // "star_15_1" becomes the wish for "star_15" with costumes[0] laid over it, so the costume wins.
  // The inner name has no second number, which ends the recursion. A number outside the list finds
  // undefined, and spreading that changes nothing.
  if (worn) return { ...personWish(worn[1]), ...costumes[Number(worn[2]) - 1] };
  // Seeded apart from personRandom, so draws made here don't shift those made there. Within a
  // branch the order of draws counts: a new one put in front changes the people after it.
  const random = new Random(`wish ${name}`);
  const artist = artists[Number(/^star_(\d+)$/.exec(name)?.[1]) - 1];
  // Numbers in names start at 1 and the table at 0. Any other name gives NaN as the index, finds
  // no artist and goes on.
  if (artist) return { girl: artist[5], outfit: random.pick(['idol', 'dress', 'jacket', 'hoodie'] as const) };
  if (name.startsWith('daoshi')) {
    const old = random.chance(0.6);
    // For a tutor outside the table girl is present but undefined, which is not the same as a
    // missing key when this is spread over defaults.
    return {
      girl: tutors[numberOf(name)]?.[4],
      old,
      hair: old ? '#e8e2ee' : random.pick(grown),
      outfit: random.pick(['suit', 'jacket'] as const),
      mood: random.pick(['smile', 'cool'] as const),
    };
  }
  if (name.startsWith('yg')) {
    const girl = staff[numberOf(name)]?.[3];
    // Only a definite false sets the short back; when the table has no such person, girl is
    // undefined and the hair stays open.
    return {
      girl,
      ...(girl === false && { back: 'short' }),
      hair: random.pick(grown),
      outfit: random.pick(['suit', 'shirt', 'hoodie'] as const),
      mood: 'smile',
    };
  }
  return {};
}
