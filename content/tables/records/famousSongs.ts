import { itemIds } from '../ids';
import { equipment } from '../people/equipment';
import { tb_mdjy_city } from '../store/provinces';
import { numbered, rows, table } from '../table';

const { coin, banknote, crystal, starStone } = itemIds;
const BADGE = itemIds.training + 4;
/** The songs of the world come in these grades; the best are only for VIPs. */
const GRADES = [3, 4, 5, 6];

/** Songs that the whole world hums, and what their covers show: six of each grade. */
const songs: readonly (readonly [name: string, picture: string])[] = [
  ['雨中的摩天轮', 'ferris-wheel'],
  ['码头上的手风琴', 'accordion'],
  ['橘子船', 'sailboat'],
  ['骆驼与星星', 'camel'],
  ['最后一班缆车', 'aerial-tramway'],
  ['面包店的早晨', 'croissant'],
  ['富士山下的信', 'mount-fuji'],
  ['探戈没有尽头', 'woman-dancing'],
  ['热气球往南飞', 'balloon'],
  ['极光电台', 'radio'],
  ['丛林鼓声', 'long-drum'],
  ['威士忌与雪', 'snowflake'],
  ['铁塔的晚安', 'tokyo-tower'],
  ['沙漠里的大提琴', 'violin'],
  ['自由女神的口红', 'statue-of-liberty'],
  ['冰岛不说再见', 'volcano'],
  ['爵士河岸', 'saxophone'],
  ['午夜弗拉门戈', 'rose'],
  ['世界尽头的舞会', 'globe-showing-europe-africa'],
  ['银河歌剧院', 'milky-way'],
  ['女王的小号', 'trumpet'],
  ['万国圆舞曲', 'crown'],
  ['月亮交响诗', 'full-moon-face'],
  ['不朽的吉他', 'guitar'],
];

export const famousCovers = songs.map(([, picture]) => picture);

export const tb_music_challenge = table(
  numbered(
    songs.map(([music_name], i) => ({
      music_name,
      music_icon: `tu_mq${i + 1}`,
      music_star: GRADES[Math.floor((i * GRADES.length) / songs.length)],
    })),
  ),
  { music_icon: 'ui/huanqiuxunhuisai_mq/{0}.jpg' },
);

/** A number that is easy to read: two digits and zeros. */
const plain = (value: number): number => {
  const unit = 10 ** Math.max(Math.floor(Math.log10(value)) - 1, 0);
  return Math.round(value / unit) * unit;
};

/** How able a company should be for a song of each grade. The offers rise with the company. */
export const tb_music_weight = table(
  rows(160, (id) => ({ ability: [1, 1.15, 1.35, 1.6].map((more) => plain(200 * 1.12 ** (id - 1) * more)) })),
);

const awards: readonly (readonly number[])[] = [
  [coin, 1000, banknote, 1000, BADGE, 1],
  [coin, 2000, banknote, 2000, BADGE, 2, crystal, 3],
  [coin, 4000, banknote, 4000, BADGE, 3, starStone, 2],
  [coin, 8000, banknote, 8000, BADGE, 5, starStone, 5],
];

export const tb_music_mendian = table(
  numbered(GRADES.map((quality, i) => ({ quality, award: [...awards[i]] }))),
  { award: 'pairs' },
);

/** The further the stores have come, the more a famous song brings, in per cent. */
const steps = [
  [1, 100],
  [4, 105],
  [10, 110],
  [19, 120],
  [34, 135],
  [55, 150],
] as const;

export const tb_music_coefficient = table(
  numbered(steps.map(([city, award_coefficient]) => ({ level_limit: [city], award_coefficient }))),
  { level_limit: 'tb_mdjy_city' },
);

/** Music boxes, the best last: minutes until they open, and coins. A piece of equipment of their rank lies in each. */
const boxes = [
  ['木质音盒', 5, 1000],
  ['青铜音盒', 15, 2000],
  ['白银音盒', 30, 4000],
  ['黄金音盒', 60, 8000],
  ['水晶音盒', 120, 15_000],
  ['星辰音盒', 240, 30_000],
] as const;
const ranks = ['N', 'R', 'SR', 'SSR', 'SP', 'UR'];

/** The pieces that a music box can hold, by its place. */
const piecesIn = (box: number): number[] =>
  equipment.flatMap(({ quality }, i) => (quality === box + 2 ? [itemIds.equipment + i + 1] : []));

export const tb_musci_box = table(
  numbered(
    boxes.map(([name, time, coins], i) => ({
      name,
      icon: `tu_yyh${i + 1}`,
      star: i + 1,
      time,
      describe: `内含${ranks[i]}艺人装备与音乐币`,
      award: [coin, coins],
      // One of these.
      pieces: piecesIn(i),
    })),
  ),
  { icon: 'ui/huanqiuxunhuisai_bx/{0}.png', award: 'pairs', pieces: 'tb_item' },
);

/** What a series of challenges leads to: the score that it takes, and the music box at its end. */
export const tb_musci_rate = table(
  numbered(
    (
      [
        [30, 2],
        [50, 2],
        [60, 3],
        [80, 3],
        [100, 4],
        [120, 4],
        [150, 5],
        [200, 6],
      ] as const
    ).map(([rate, box]) => ({ rate, box, describe: `挑战分达到${rate}，即可获得${boxes[box - 1][0]}` })),
  ),
  { box: 'tb_musci_box' },
);

const much = (text: string) => `<span style='color:#f07a12'>${text}</span>`;

/** What the music boxes of a company gain, by kind: more coins, cheaper or shorter waiting, more pieces. */
export const tb_musci_buff = table(
  numbered([
    { name: '金色旋律', icon: 'tu_buff1', type: 1, number: 50, describe: `音盒中的音乐币${much('+50%')}` },
    { name: '半价发条', icon: 'tu_buff2', type: 2, number: 0, describe: `加速开启音盒${much('半价')}` },
    { name: '工匠人情', icon: 'tu_buff3', type: 3, number: 10, describe: `加速开启音盒${much('-10钻石')}` },
    {
      name: '轻快节拍',
      icon: 'tu_buff4',
      type: 4,
      number: 20,
      describe: `新放入的音盒开启时间${much('-20%')}`,
    },
    {
      name: '双重奏',
      icon: 'tu_buff5',
      type: 5,
      number: 10,
      describe: `额外获得相同装备的概率${much('+10%')}`,
    },
  ]),
  { icon: 'ui/huanqiuxunhuisai_mq/{0}.png' },
);

const scaled = (award: readonly number[], percent: number) =>
  award.map((value, i) => (i % 2 ? Math.floor((value * percent) / 100) : value));

/** What songs bring from one step to the next, for whoever asks before. */
export const songPreviews = steps.flatMap(([first, percent], i) =>
  GRADES.map((grade, j) => ({
    quality: grade - 1,
    mqtz_company_lv: [first, (steps[i + 1]?.[0] ?? tb_mdjy_city.rows.length + 1) - 1],
    mqtz_company_show: scaled(awards[j], percent),
    mqtz_box_show: [coin, boxes[1][2], ...[1, 2, 3, 4].flatMap((box) => [piecesIn(box)[0], 1])],
    mqtz_box_describe: '挑战分攒满后，获得一个音乐宝盒',
  })),
);
