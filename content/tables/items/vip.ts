import { itemIds } from '../ids';
import { sevenDayPrices } from '../quests/sevenDays';
import { rows, table } from '../table';
import { giftPrices } from './gifts';

const { coin, diamond } = itemIds;
/** The points with which each level ends. */
const needed = [10, 30, 60, 120, 300, 500, 1000, 2000, 3000, 5000, 8000, 12000, 18000, 26000, 36000, 50000];

/** Row n is VIP n; whoever never paid is VIP 1. */
export const tb_vip = table(
  rows(16, (id) => {
    const more = (start: number, every = 2) => start + Math.floor(id / every);
    return {
      vip_level: id,
      vip_integra: needed[id - 1],
      show_vip: Math.min(16, id + 3),
      desction: [
        `钞票兑换每日<span style='color:#e8680c'>${more(2, 1)}次</span>`,
        `音乐币兑换每日<span style='color:#e8680c'>${more(3, 1)}次</span>`,
        `签字笔购买每日<span style='color:#e8680c'>${more(2)}次</span>`,
        `普通巡演票购买每日<span style='color:#e8680c'>${more(2)}次</span>`,
        ...(id > 2 ? ["比赛可以<span style='color:#e8680c'>跳过战斗</span>"] : []),
        ...(id > 5 ? ["电台专访免费，代言可<span style='color:#e8680c'>自动追加预算</span>"] : []),
        `门店效益加成<span style='color:#e8680c'>${id * 2}%</span>`,
      ].join('|'),
      vip_gift: [
        coin,
        2000 * id,
        itemIds.disk,
        5 * id,
        itemIds.goldenTicket,
        Math.ceil(id / 3),
        itemIds.box,
        id,
      ].slice(0, id < 3 ? 6 : 8),
      // The first one is a present.
      buy_vip_gift: [diamond, id === 1 ? 0 : 30 * id],
      buy_vip: [diamond, 150 * id],
      dollars_buy: more(2, 1),
      vip_qzb: Array.from({ length: more(2) }, (_, i) => 20 + 20 * i),
      xy_buynumber_1: more(2),
      xy_buynumber_2: more(1),
      buy_num: more(2),
      music_buy: more(2),
      topic_buy: more(1),
      business_buy_num: more(2),
      allstar_draft_buy_num: more(2),
      jt_battle_buy: more(1),
      buy_business_times: more(1),
      gjcz_time: more(1),
      star_mileage: more(2),
      lt_time: more(1),
      mxgl_time: more(1),
      tjp_time: more(1),
      // Cards that move a stock, and stock capital, a day.
      shangshi_privilege: more(1),
      shangshi_gujin_buy: more(2),
      buy_yyb: more(3, 1),
      pluck_frequency: more(3),
      hwfx_time: more(2),
      hcq_time: more(2),
      // Each step opens one more, and the level that opens a place is found by its number.
      record_random_num: Math.min(6, more(3, 3)),
      // So many new draws until one of this quality is sure: they are counted by the day.
      minimum: id > 9 ? [5, 5] : [2, 4],
      gold_record: more(1, 3),
      vip_disc_cost: more(3, 1),
      // Places for records that wait for their release.
      bb_changpian: Math.min(9, 4 + Math.floor((id - 1) / 2)),
      luzhi_yushou: id > 5 ? 1 : 0,
      luzhi_changguan: id > 7 ? 1 : 0,
      quickly_syyc: id > 2 ? 1 : 0,
      quickly_qmxx: id > 2 ? 1 : 0,
      quickly_mrtz: id > 2 ? 1 : 0,
      open_fight_skip: id > 2 ? 1 : 0,
      mxgl_triple: id > 6 ? 1 : 0,
      business_automatic: id > 5 ? 1 : 0,
      business_times: more(3),
      jt_investment_num: more(1),
      add_time: more(0, 1),
      add_zc_money: id * 2,
      cw_cost_add: id,
      dog_add: 100 + id * 10,
      // Famous songs on offer.
      hqxy_open: id < 5 ? 3 : 4,
      list: Math.min(5, more(1, 3)),
      qufeng_renovate: more(1, 3),
      sign_in_times: more(1, 3),
    };
  }),
  { vip_gift: 'pairs', buy_vip_gift: 'pairs', buy_vip: 'pairs' },
);

/** What is sold for money on the recharge page: price in yuan and picture. */
const offers: readonly (readonly [number, string])[] = [
  [6, 'tu_jijin1'],
  [30, 'tu_jijin2'],
  [68, 'tu_jijin3'],
  [98, 'tu_jijin4'],
  [198, 'tu_libao1'],
  [328, 'tu_libao2'],
  [648, 'tu_libao3'],
];

/** What other pages sell for money: name and price by number. */
const sold: Readonly<Record<number, readonly [name: string, yuan: number]>> = {
  8: ['超值月卡', 30],
  9: ['至尊月卡', 98],
  10: ['钻石基金', 98],
  79: ['企业品牌通行证', 68],
  80: ['金装基金', 98],
  81: ['红钻基金', 198],
  ...giftPrices,
  ...sevenDayPrices,
};

export const tb_recharge = table(
  rows(Math.max(...Object.keys(sold).map(Number)), (id) => {
    const [yuan, displayid] = offers[id - 1] ?? [0, ''];
    // Numbers between them are free.
    const [name, cost] = sold[id] ?? [yuan ? `${10 * yuan}钻石` : '', yuan];
    return {
      type: yuan ? 1 : 2,
      ivsible: yuan ? 1 : 0,
      priority: id,
      displayid,
      name,
      zizuan: 10 * yuan,
      cost,
      first: 10 * yuan,
    };
  }),
  { displayid: 'ui/vip2/{0}.png' },
);

/** Row n holds the price of the n-th purchase of a day. */
export const tb_vip_buy = table(
  rows(20, (id) => {
    const price = (start: number, rise: number) => [diamond, start + rise * (id - 1)];
    return {
      duihuan_xjb: 4,
      duihuan_cost: price(20, 10),
      buy_tg: price(20, 10),
      buy_mingqu_cost: price(30, 20),
      topic_cost: price(20, 10),
      buy_syyc_cost: price(20, 15),
      buy_xuanxiu_cost: price(20, 15),
      buy_jtz_cost: price(50, 25),
      buy_star_mileage: price(30, 10),
      buy_lt_time: price(20, 10),
      buy_mxgl_time: price(30, 10),
      tjp_time_cost: price(50, 20),
      buy_business_times: price(40, 20),
      buy_gold_record: price(50, 50),
      // A disk for the recording studio.
      vip_disc_cost: price(20, 10),
      shangshi_gujin_buy: price(50, 20),
      // The first one is a present.
      buy_cp_reset: price(0, 20),
      buy_yyb: [coin, 2000 + 500 * id],
      buy_cyzd: 20 + 10 * id,
      yyb_cost: 10 + 5 * id,
    };
  }),
  {
    buy_star_mileage: 'pairs',
    buy_lt_time: 'pairs',
    buy_mxgl_time: 'pairs',
    buy_business_times: 'pairs',
    buy_gold_record: 'pairs',
    shangshi_gujin_buy: 'pairs',
    buy_cp_reset: 'pairs',
    duihuan_cost: 'pairs',
    buy_tg: 'pairs',
    buy_mingqu_cost: 'pairs',
    buy_yyb: 'pairs',
  },
);

const goods: [number, number, number, number, number][] = [
  [100, 1, 2, 80, 5],
  [101, 1, 2, 80, 5],
  [102, 1, 2, 150, 5],
  [4, 1, 1, 10, 10],
  [104, 1, 1, 20, 3],
  [123, 1, 1, 500, 1],
  [27, 1, 14, 20, 3],
  [156, 1, 16, 150, 3],
  [itemIds.tutorNotes, 1, 2, 60, 20],
  [itemIds.tutorDiploma, 1, 1, 10, 10],
  [itemIds.tutorContract, 1, 1, 80, 5],
  [itemIds.collectionBaby, 1, 2, 120, 20],
  [itemIds.box + 5, 1, 1, 100, 10],
  [itemIds.tourTicket, 1, 1, 30, 10],
  [itemIds.worldTicket, 1, 1, 60, 10],
  [itemIds.searchTicket, 1, 1, 90, 10],
  [itemIds.musicNote, 1, 1, 30, 10],
  [itemIds.invitation, 1, 1, 20, 10],
  [itemIds.seedling, 1, 2, 3000, 1],
  [itemIds.velvet, 1, 1, 10, 50],
  [itemIds.box + 6, 1, 1, 800, 1],
  [itemIds.box + 7, 1, 1, 800, 1],
];

export const tb_activity_shop_prop = table(
  rows(goods.length, (id) => {
    const [item, num, money, price, limit_buy] = goods[id - 1];
    return { shop_id: 1 + Math.floor((id - 1) / 4), prop: [item, num], num, cost: [money, price], limit_buy };
  }),
  { prop: 'pairs', cost: 'pairs' },
);
