import { itemIds } from '../ids';
import { numbered, table } from '../table';

const { banknote, coin, diamond, training, starCoin, starStone, tutorDiploma, ticket, goldenTicket } =
  itemIds;

/** What artists are asked for. Not everything fits every time of the day. */
const Kind = { SHOW: 1, TALK: 2, ADVERT: 3, STAGE: 4 } as const;

/** Name, quality, hours, kind, and what its poster shows. */
export const gigs: readonly (readonly [string, number, number, number, string])[] = [
  ['街头采访', 2, 1, Kind.TALK, 'studio-microphone'],
  ['校园电台', 2, 1, Kind.TALK, 'radio'],
  ['奶茶广告', 2, 1, Kind.ADVERT, 'bubble-tea'],
  ['清晨直播间', 2, 1, Kind.SHOW, 'mobile-phone'],
  ['商场剪彩', 3, 1, Kind.STAGE, 'scissors'],
  ['早安厨房', 3, 2, Kind.SHOW, 'cooking'],
  ['杂志封面', 3, 2, Kind.ADVERT, 'camera-with-flash'],
  ['月光电台', 3, 2, Kind.TALK, 'crescent-moon'],
  ['真心话茶座', 4, 1, Kind.TALK, 'teacup-without-handle'],
  ['天台音乐会', 4, 2, Kind.STAGE, 'guitar'],
  ['香水大片', 4, 2, Kind.ADVERT, 'rose'],
  ['欢乐接力赛', 4, 3, Kind.SHOW, 'sports-medal'],
  ['猜歌大作战', 5, 2, Kind.SHOW, 'musical-notes'],
  ['名人会客厅', 5, 2, Kind.TALK, 'couch-and-lamp'],
  ['跑车代言', 5, 3, Kind.ADVERT, 'racing-car'],
  ['海边歌会', 5, 3, Kind.STAGE, 'beach-with-umbrella'],
  ['星光综艺夜', 6, 2, Kind.SHOW, 'television'],
  ['电影首映礼', 6, 3, Kind.ADVERT, 'clapper-board'],
  ['红毯盛典', 6, 3, Kind.TALK, 'trophy'],
  ['跨年晚会', 6, 4, Kind.STAGE, 'fireworks'],
];

/** What each kind brings beside coins. */
const extras = [
  [training + 1, 2],
  [training, 3],
  [banknote, 800],
  [starCoin, 2],
];

export const tb_Announcement_task = table(
  numbered(
    gigs.map(([name, quality, time, type], i) => {
      const [item, count] = extras[type - 1];
      return {
        name,
        quality,
        time,
        type,
        posters: `tg_${i + 1}`,
        award: [coin, 400 * quality * time, item, count * quality],
      };
    }),
  ),
  { posters: 'ui/tonggao/{0}.jpg', award: 'pairs' },
);

/** Who judges a period: his portrait, the main attributes that he has seen enough of, and his presents. */
const judges: readonly (readonly [string, readonly number[], readonly number[]])[] = [
  ['npc_3', [0], [ticket, starStone, goldenTicket]],
  ['npc_5', [1, 3], [starStone, ticket, goldenTicket]],
  ['npc_7', [2], [tutorDiploma, ticket, goldenTicket]],
  ['npc_8', [3], [ticket, tutorDiploma, goldenTicket]],
  ['npc_10', [4, 1], [starStone, tutorDiploma, goldenTicket]],
];

export const tb_Announcement_influence = table(
  numbered(
    judges.map(([xingxiang, limit, [good, great, best]]) => ({
      // 1: the player can ask for another one.
      type: 1,
      xingxiang,
      limit,
      award_quality4: [good],
      award_quality5: [great],
      award_quality6: [best],
    })),
  ),
  {
    xingxiang: 'ui/icon/{0}.png',
    award_quality4: 'tb_item',
    award_quality5: 'tb_item',
    award_quality6: 'tb_item',
  },
);

/** What each further reset of a day costs. */
export const tb_Announcement_refresh = table(
  numbered([20, 40, 80, 120, 160].map((price) => ({ cost: [diamond, price] }))),
  { cost: 'pairs' },
);

/** The times of the day, each with its places, its hours, and what nobody wants to see then. */
export const tb_tglimit = table(
  numbered<{ name: string; pos: number[]; limit_time: number; limit_type: number[] }>([
    { name: '上午行程', pos: [0, 1], limit_time: 5, limit_type: [Kind.STAGE] },
    { name: '下午行程', pos: [2, 3], limit_time: 6, limit_type: [] },
    { name: '晚间行程', pos: [4], limit_time: 4, limit_type: [Kind.ADVERT] },
  ]),
);

/** The further somebody has come on the star avenue, the more gigs bring, in per cent. */
export const tb_award_coefficient = table(
  numbered(
    [100, 105, 110, 120, 135, 150].map((award_coefficient, i) => ({
      level_limit: [20 * i, 20 * (i + 1)],
      award_coefficient,
    })),
  ),
);
