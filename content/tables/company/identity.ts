/*
 * Builds three tables: portraits with the condition tied to each, titles with their attributes,
 * and honours in four steps. The portraits are partly derived from the artists and outfits, the
 * rest is written out here. Row ids follow from the position in each list, so an entry put in
 * anywhere but at the end moves the ids of those behind it.
 */
import { HeadType } from '../../../src/objects/HeadType';
import { itemIds } from '../ids';
import { artists } from '../people/artists';
import { outfits } from '../people/outfits';
import { numbered, rows, table } from '../table';

/**
 * The item id of an outfit is worked out from its place in the list, so the order of `outfits`
 * must agree with the ids that follow `clothes`.
 */
const OUTFITS = 8;
/**
 * Artist ids count from 1, the array from 0. An id without an artist throws as soon as the module
 * loads.
 */
const genderOf = (artist: number): number => Number(artists[artist - 1][5]);

/**
 * Ids 1 and 2 are the plain pair, 3 to 10 the four scales, 11 to 22 artists 2 to 13, then come the
 * outfits. Scale 7, at i = 1, gives lead_5 and lead_6.
 */
const heads: [type: number, target: number, gender: number, picture: string][] = [
  [HeadType.PLAIN, 0, 0, 'lead_1'],
  [HeadType.PLAIN, 0, 1, 'lead_2'],
  // With each of the company's new premises.
  ...[3, 7, 14, 30].flatMap((scale, i): [number, number, number, string][] => [
    [HeadType.SCALE, scale, 0, `lead_${3 + i * 2}`],
    [HeadType.SCALE, scale, 1, `lead_${4 + i * 2}`],
  ]),
  ...Array.from({ length: 12 }, (_, i): [number, number, number, string] => [
    HeadType.ARTIST,
    i + 2,
    genderOf(i + 2),
    `star_${i + 2}`,
  ]),
  ...outfits
    .slice(0, OUTFITS)
    .map(({ artist }, i): [number, number, number, string] => [
      HeadType.OUTFIT,
      itemIds.clothes + i + 1,
      genderOf(artist),
      `star_${artist}_${i + 1}`,
    ]),
];

export const tb_head = table(
  rows(heads.length, (id) => {
    const [type, target, gender, picture] = heads[id - 1];
    return {
      type,
      target,
      gender,
      picture,
      picture_3: picture,
      introduce: '全新的形象照，换上它给大家一个惊喜！',
    };
  }),
  { picture: 'ui/q_head/{0}.jpg', picture_3: 'ui/icon/{0}.png' },
);

/** Name, how to get it, attributes as [type, value …], and whether it ends. */
const titles: readonly (readonly [string, string, number[], boolean])[] = [
  ['初出茅庐', '录制第一张唱片获得', [0, 10], false],
  ['小有名气', '企业等级达到10级获得', [1, 20, 2, 20], false],
  ['金牌经纪', '签约10位艺人获得', [2, 30, 4, 30], false],
  ['造星专家', '培养一位五星艺人获得', [0, 40, 1, 40, 4, 40], false],
  ['音乐教父', '录制一张史诗唱片获得', [0, 60, 2, 60, 3, 60], false],
  ['榜首常客', '排行榜第一名获得，有效期7天', [3, 80, 4, 80], true],
  ['商界精英', '企业规模达到传媒公司获得', [1, 60, 4, 60], false],
  ['传奇老板', '企业规模达到星际音乐获得', [0, 100, 1, 100, 2, 100], false],
];

export const tb_role_chenghao = table(
  rows(titles.length, (id) => {
    // The id also picks the picture, so moving a title changes which one it shows.
    const [name, word, add_attr, ends] = titles[id - 1];
    return { name, picture: `ch_${id}`, add_attr, word, time_type: ends ? 1 : 0 };
  }),
  { picture: 'ui/chenghao/{0}.png' },
);

/** Honours in four steps each: name, text, targets, and picture. */
const honours: readonly (readonly [string, string, readonly number[], string])[] = [
  ['制作人', '累计录制{0}张唱片', [10, 40, 160, 640], 'tu_changpian'],
  ['伯乐', '累计签约{0}位艺人', [5, 10, 15, 20], 'tu_yiren'],
  ['销量王', '累计销量达到{0}', [100_000, 400_000, 1_600_000, 6_400_000], 'tu_xiaoliang'],
  ['颁奖嘉宾', '获得{0}次评奖第一', [3, 12, 48, 192], 'tu_jiangbei'],
  ['环球旅人', '占领{0}座城市', [5, 20, 40, 70], 'tu_diqiu'],
  ['慈善家', '赠送{0}次礼物', [10, 40, 160, 640], 'tu_liwu'],
];
/**
 * Each rank takes the target at its own index: an honour with fewer targets would show NaN万.
 */
const ranks = ['新秀', '资深', '金牌', '传奇'];

export const tb_guanghui = table(
  numbered(
    honours.flatMap(([name, describe, targets, picture], type) =>
      ranks.map((rank, i) => {
        const target = targets[i];
        // The third step of 销量王 has the target 1,600,000, shown as 160万, and brings 150 diamonds
        // and 3000 coins.
        return {
          type: type + 1,
          target,
          name: `${rank}${name}`,
          describe,
          number: target < 10_000 ? `${target}` : `${target / 10_000}万`,
          picture,
          base: `tu_di${i + 1}`,
          reward: [itemIds.diamond, 50 * (i + 1), itemIds.coin, 1000 * (i + 1)],
        };
      }),
    ),
  ),
  { picture: 'ui/renwu_hz/{0}.png', base: 'ui/renwu_hz/{0}.png', reward: 'pairs' },
);
