import { itemIds } from '../ids';
import { numbered, rows, table } from '../table';

const { coin, crystal, starStone } = itemIds;

/** Pieces by the attribute that they raise, each in the qualities from N to UR: what it is, and its picture. */
const kinds: readonly (readonly (readonly [name: string, picture: string])[])[] = [
  [
    ['练习话筒', 'microphone'],
    ['街头话筒', 'microphone'],
    ['银弦话筒', 'studio-microphone'],
    ['星光话筒', 'microphone'],
    ['天籁话筒', 'studio-microphone'],
    ['传世金麦', 'studio-microphone'],
  ],
  [
    ['练功软鞋', 'ballet-shoes'],
    ['街舞跑鞋', 'running-shoe'],
    ['风火轮滑鞋', 'roller-skate'],
    ['闪耀舞鞋', 'high-heeled-shoe'],
    ['冰上之星', 'ice-skate'],
    ['红毯水晶鞋', 'high-heeled-shoe'],
  ],
  [
    ['竹木短笛', 'flute'],
    ['乡村班卓琴', 'banjo'],
    ['流浪吉他', 'guitar'],
    ['月夜小提琴', 'violin'],
    ['黄金萨克斯', 'saxophone'],
    ['神谕竖琴', 'harp'],
  ],
  [
    ['入门耳机', 'headphone'],
    ['随身收音机', 'radio'],
    ['录音室耳机', 'headphone'],
    ['水晶音铃', 'bell'],
    ['大师耳机', 'headphone'],
    ['绝对音准', 'control-knobs'],
  ],
  [
    ['缎面发带', 'ribbon'],
    ['复古墨镜', 'sunglasses'],
    ['绅士礼帽', 'top-hat'],
    ['心动戒指', 'ring'],
    ['蝶舞胸针', 'butterfly'],
    ['巨星王冠', 'crown'],
  ],
];
const QUALITIES = [2, 3, 4, 5, 6, 7];
const SR = 4;

/** Every piece, by its id from 1 on. */
export const equipment = kinds.flatMap((pieces, pos) =>
  pieces.map(([name, picture], i) => ({ name, picture, pos, quality: QUALITIES[i] })),
);

export const tb_equip = table(
  numbered(
    equipment.map(({ pos, quality }, i) => {
      // From SR on a piece suits singers, dancers or players best.
      const special_need = quality < SR ? 0 : 1 + ((i + pos) % 3);
      return {
        equip_id: itemIds.equipment + i + 1,
        pos,
        equip_quality: quality,
        quality,
        special_need,
        special_attr: special_need && 40 * (quality - 3),
        describe: special_need ? '{0}艺人穿戴时，额外提升{1}点属性' : '',
      };
    }),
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
);

/** Whose four pieces all have a level gets more of every attribute. */
export const tb_equip_str = table(rows(12, (id) => ({ level: 5 * id, add_attr: 20 * id })));
