import { itemIds } from '../ids';
import { numbered, table } from '../table';
import { artists, firstDressed } from './artists';

/** What an outfit adds to every attribute of its artist. */
const Bonus = { NONE: 0, PERCENT: 1, POINTS: 2 } as const;
const { PERCENT, POINTS } = Bonus;

interface Outfit {
  name: string;
  artist: number;
  /** 2 is the rarest. */
  grade: 1 | 2;
  bonus: readonly [type: number, add: number];
  /** By how many per cent the artist sings his own song better. */
  skill?: readonly [name: string, percent: number];
  /** Parts that make it, and whether it also comes as a whole. */
  parts: number;
  whole: boolean;
}

const outfit = (
  name: string,
  artist: number,
  grade: 1 | 2,
  bonus: Outfit['bonus'],
  [parts, whole]: readonly [number, boolean],
  skill?: Outfit['skill'],
): Outfit => ({ name, artist, grade, bonus, parts, whole, skill });

/** Everything that artists can get to wear besides what they come in. */
export const outfits: readonly Outfit[] = [
  outfit('星光礼服', 15, 2, [PERCENT, 5], [20, true], ['星光共鸣', 8]),
  outfit('街头潮服', 16, 1, [POINTS, 120], [20, true]),
  outfit('国风长衫', 17, 1, [POINTS, 150], [20, true]),
  outfit('蒸汽乐师', 18, 1, [POINTS, 120], [20, true]),
  outfit('赛车夹克', 19, 2, [PERCENT, 5], [20, true], ['极速心跳', 8]),
  outfit('魔法学院', 20, 2, [PERCENT, 6], [20, true], ['魔法和声', 10]),
  outfit('海岛假日', 21, 1, [POINTS, 200], [20, true]),
  outfit('冬日恋歌', 22, 2, [PERCENT, 6], [20, true], ['初雪告白', 10]),
  outfit('烈焰王者', 23, 2, [PERCENT, 8], [40, true], ['王者归来', 15]),
  outfit('银河歌姬', 24, 2, [PERCENT, 8], [40, true], ['银河回响', 15]),
  outfit('青春校服', 15, 1, [POINTS, 100], [30, false]),
  outfit('凤舞九天', 21, 2, [PERCENT, 6], [0, true], ['凤鸣长安', 10]),
  outfit('午夜绅士', 23, 1, [POINTS, 260], [0, true]),
];

const worn = outfits.map(({ name, artist, grade, bonus: [type, add], skill, parts, whole }, i) => ({
  name,
  yiren_id: artist,
  look: `star_${artist}_${i + 1}`,
  model: grade as number,
  type,
  add,
  skill: skill?.[1] ?? 0,
  describe: skill ? `${skill[0]}|演唱专属唱片时，全属性加成+${skill[1]}%` : '',
  suipian_id: parts ? [itemIds.clothesPart + i + 1, parts] : [],
  wupin_id: whole ? itemIds.clothes + i + 1 : 0,
  switch_item: [itemIds.starCoin, 40 * grade],
}));

const first = artists.slice(firstDressed - 1).map(([name], i) => ({
  name: `${name}·初见`,
  yiren_id: firstDressed + i,
  look: `star_${firstDressed + i}`,
  model: 0,
  type: Bonus.NONE as number,
  add: 0,
  skill: 0,
  describe: '',
  suipian_id: [],
  wupin_id: 0,
  switch_item: [],
}));

export const tb_clothe = table(
  numbered(
    [...worn, ...first].map(({ look, ...row }) => ({
      ...row,
      icon: look,
      icon_1: look,
      show: `yz_${look}`,
      figure: look,
      scale: 50,
      photo: 'wp_glowing-star',
    })),
  ),
  {
    icon: 'ui/icon/{0}.png',
    show: 'ui/icon/{0}.png',
    photo: 'ui/icon/{0}.png',
    yiren_id: 'tb_artist',
    suipian_id: 'pairs',
    wupin_id: 'tb_item',
    switch_item: 'pairs',
  },
);

/** The wardrobe of an artist: first what he came in. */
export const wardrobeOf = (artist: number): number[] =>
  tb_clothe.rows
    .filter(({ yiren_id }) => yiren_id === artist)
    .sort((a, b) => a.model - b.model)
    .map(({ id }) => id);
