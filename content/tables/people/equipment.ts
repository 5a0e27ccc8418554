import { ArtistQuality } from '../../../src/objects/qualities';
import { itemIds } from '../ids';
import { numbered, rows, table } from '../table';

const { coin, crystal, starStone } = itemIds;

/** Pieces by the place in which they are worn, each in the qualities from N to UR: what it is, and its picture. */
const kinds: readonly (readonly (readonly [name: string, picture: string])[])[] = [
  [
    ['练习音箱', 'radio'],
    ['街头音箱', 'radio'],
    ['怀旧音箱', 'radio'],
    ['星光音箱', 'radio'],
    ['天籁音箱', 'radio'],
    ['传世音箱', 'radio'],
  ],
  [
    ['音符八音盒', 'musical-notes'],
    ['铃铛八音盒', 'bell'],
    ['芭蕾八音盒', 'ballet-shoes'],
    ['木马八音盒', 'carousel-horse'],
    ['水晶八音盒', 'crystal-ball'],
    ['王室八音盒', 'crown'],
  ],
  [
    ['练习作曲本', 'notebook'],
    ['随身作曲本', 'spiral-notepad'],
    ['皮面作曲本', 'notebook-with-decorative-cover'],
    ['月夜作曲本', 'ledger'],
    ['大师作曲本', 'scroll'],
    ['神谕作曲本', 'musical-score'],
  ],
  [
    ['入门耳机', 'headphone'],
    ['街头耳机', 'headphone'],
    ['录音室耳机', 'headphone'],
    ['水晶耳机', 'headphone'],
    ['大师耳机', 'headphone'],
    ['绝对音准', 'headphone'],
  ],
  [
    ['练习麦克风', 'microphone'],
    ['街头麦克风', 'microphone'],
    ['银弦麦克风', 'studio-microphone'],
    ['星光麦克风', 'microphone'],
    ['心动麦克风', 'studio-microphone'],
    ['传世金麦', 'studio-microphone'],
  ],
];
/** Those of SSR suit only some artists: there is one for everybody in each place. */
const forOthers: readonly (readonly [name: string, picture: string, pos: number, identity: number])[] = [
  ['律动音箱', 'radio', 0, 2],
  ['和弦音箱', 'radio', 0, 3],
  ['夜莺八音盒', 'bird', 1, 1],
  ['提琴八音盒', 'violin', 1, 3],
  ['歌词作曲本', 'memo', 2, 1],
  ['舞谱作曲本', 'page-with-curl', 2, 2],
  ['节拍耳机', 'headphone', 3, 2],
  ['乐手耳机', 'headphone', 3, 3],
  ['主唱麦克风', 'studio-microphone', 4, 1],
  ['弹唱麦克风', 'microphone', 4, 3],
];
const QUALITIES = [2, 3, 4, 5, 6, 7];
const { SR, SSR } = ArtistQuality;

/** Every piece, by its id from 1 on. From SR on a piece suits singers, dancers or players best. */
export const equipment = [
  ...kinds.flatMap((pieces, pos) =>
    pieces.map(([name, picture], i) => {
      const quality = QUALITIES[i];
      return { name, picture, pos, quality, identity: quality < SR ? 0 : 1 + ((i + pos) % 3) };
    }),
  ),
  ...forOthers.map(([name, picture, pos, identity]) => ({ name, picture, pos, quality: SSR, identity })),
];

export const tb_equip = table(
  numbered(
    equipment.map(({ pos, quality, identity }, i) => ({
      equip_id: itemIds.equipment + i + 1,
      pos,
      equip_quality: quality,
      quality,
      special_need: identity,
      special_attr: identity && 40 * (quality - 3),
      describe: identity ? '{0}艺人穿戴时，额外提升{1}点属性' : '',
    })),
  ),
  { equip_id: 'tb_item' },
);

const byQuality = <T>(prefix: string, make: (quality: number) => T): Record<string, T> =>
  Object.fromEntries(QUALITIES.map((quality) => [`${prefix}${quality}`, make(quality)]));

const MAX_LEVEL = 60;
const MAX_GRADE = 10;

/** What a level gives, and what the next one costs. A new piece beats one of lower quality that has some levels. */
export const tb_equip_level = table(
  rows(MAX_LEVEL, (level) => ({
    ...byQuality('add_', (quality) => 20 * 2 ** (quality - 2) + 4 * (quality - 1) * (level - 1)),
    ...byQuality('cost_', (quality) =>
      level < MAX_LEVEL ? [crystal, Math.ceil((level * quality) / 5), coin, 40 * level * quality] : [],
    ),
    limit: 1 + Math.floor(level / 5),
  })),
);

/** What a grade gives, and what it costs. Simple pieces have none; some grades consume others of the same kind. */
export const tb_equip_star = table(
  rows(MAX_GRADE, (grade) => ({
    ...byQuality('add_', (quality) => (quality < SR ? 0 : 30 * grade * (quality - 2))),
    ...byQuality('cost_', (quality) => (quality < SR ? [] : [starStone, 2 * grade * (quality - 3)])),
    add_cost: [0, ...QUALITIES].map((quality) => (quality >= SR && grade % 3 === 0 ? grade / 3 : 0)),
    limit: 1 + grade,
  })),
  { add_cost: 'plain' },
);

/** Whose four pieces all have a level gets more of every attribute. */
export const tb_equip_str = table(rows(12, (id) => ({ level: 5 * id, add_attr: 20 * id })));
