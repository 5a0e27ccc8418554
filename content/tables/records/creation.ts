import { itemIds } from '../ids';
import { numbered, rows, table } from '../table';

const { coin, diamond, recordTicket } = itemIds;
const { robTicket, lyrics, melody, score, harmony, tape, ink, fineInk } = itemIds;

export const tb_gqcz_config = table(
  numbered([
    {
      // Robs a day, and how many more each purchase brings.
      count: 5,
      cost_time: 5,
      // By how many per cent the staff help, by how able they are.
      yg_add: [5, 10, 20, 35, 50],
      // What each of them must be best at, 0 for anything.
      zhenrong: [0, 1, 2, 3],
      // The district from which on five robs can go in a row.
      open_1: 3,
      // Hours for which a place is safe, and what that costs.
      protect_time: [4, 8, 24],
      protect_cost: [diamond, 20, diamond, 35, diamond, 80],
      shop_refresh_cost: [diamond, 20],
      shop_time: [0, 12, 18],
    },
  ]),
  { protect_cost: 'pairs', shop_refresh_cost: 'pairs' },
);

/** How able four of the staff should be in a district, and at which multiples of it they help more. */
export const tb_gqcz_jiequ = table(
  rows(24, (id) => ({ gqcz_nengli: 4 * (60 + 20 * id), yg_standard: [0.5, 1, 2, 4] })),
);

export const tb_gqcz_box = table(
  numbered([
    {
      name: '木纹音匣',
      quality: 1,
      pos_info: [lyrics, 1, melody, 1],
      award: [ink, 4, recordTicket, 2],
    },
    {
      name: '青瓷音匣',
      quality: 2,
      pos_info: [lyrics, 2, melody, 1],
      award: [ink, 8, coin, 2000, recordTicket, 4],
    },
    {
      name: '鎏银音匣',
      quality: 3,
      pos_info: [lyrics, 1, melody, 2, score, 1],
      award: [ink, 15, fineInk, 3, recordTicket, 8, robTicket, 2],
    },
    {
      name: '鎏金音匣',
      quality: 4,
      pos_info: [lyrics, 2, melody, 2, score, 1, harmony, 1],
      award: [ink, 25, fineInk, 8, recordTicket, 15, robTicket, 2],
    },
    {
      name: '星河音匣',
      quality: 5,
      pos_info: [lyrics, 2, melody, 2, score, 2, harmony, 1, tape, 1],
      award: [diamond, 80, fineInk, 18, recordTicket, 30, robTicket, 3],
    },
  ]),
  { pos_info: 'pairs', award: 'pairs' },
);

/** From one song to another, both included. */
const from = (first: number, last: number) => Array.from({ length: last - first + 1 }, (_, i) => first + i);

/**
 * Those who draw up what can be created, one after the other. What a designer asks for: 1 how many per cent of the songs
 * of the one before, 2 a district, 3 stars of the recording studio.
 */
export const tb_designer = table(
  numbered([
    {
      name: '木子弦',
      details: '街角琴行的老板。他说，每首歌的第一句都藏在路人的脚步声里。',
      quality: 2,
      cost: [diamond, 20],
      limlt: [],
      changpian_show: [12, 13, ...from(33, 40)],
      reward: [diamond, 100, recordTicket, 10],
    },
    {
      name: '林小鹿',
      details: '背着合成器环游小镇的女孩，走到哪儿，哪儿就有新旋律。',
      quality: 3,
      cost: [diamond, 30],
      limlt: [1, 30],
      changpian_show: [...from(14, 17), ...from(41, 46)],
      reward: [diamond, 200, recordTicket, 20, robTicket, 3],
    },
    {
      name: '顾夜白',
      details: '只在午夜写歌的制作人。据说他的录音棚里，连时钟都是四四拍。',
      quality: 4,
      cost: [diamond, 40],
      limlt: [1, 50, 2, 6],
      changpian_show: [...from(18, 21), ...from(47, 52)],
      reward: [diamond, 300, recordTicket, 40, robTicket, 5],
    },
    {
      name: '星野澪',
      details: '把星图写成五线谱的传奇。她的歌，七座体育场都唱过。',
      quality: 5,
      cost: [diamond, 60],
      limlt: [1, 60, 2, 10, 3, 3],
      changpian_show: [...from(22, 24), ...from(53, 58), 3, 6, 7],
      reward: [diamond, 500, recordTicket, 80, robTicket, 10],
    },
  ]),
  { cost: 'pairs', changpian_show: 'tb_changpian', reward: 'pairs' },
);
