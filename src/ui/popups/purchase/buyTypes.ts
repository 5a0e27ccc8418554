import { app } from '../../../core/app';
import type { EventDispatcher } from '../../../engine';
import type { FieldOf } from '../../../objects/fields/watchFields';
import { itemIds } from '../../../objects/player/itemIds';
import type { PlayerData } from '../../../objects/player/PlayerData';
import type { Column } from '../../../templates/rows';
import { TemplateStore } from '../../../templates/TemplateStore';

/** An artist, with how often his fan club may do more today. */
export interface FanClubArtist extends EventDispatcher {
  readonly starId: number;
  readonly hyhBuyTimes: number;
}

/** An item and how much of it. */
export type Cost = readonly number[];

/** Something that can be done only so often a day, unless the player buys more. */
export interface BuyType {
  /** What he buys. */
  label: string;
  /** How much of it a purchase brings. */
  gain?: () => number;
  /** How often he has bought it today, and the field of the player that says so. */
  bought(player: PlayerData, artist?: FanClubArtist): number;
  field?: FieldOf<PlayerData>;
  /** The column of the VIP table that limits him, or a limit for everybody. */
  limit: Column<'tb_vip', number> | (() => number);
  /** What he reads at the limit. Without it he is offered the next VIP level. */
  usedUp?: string;
  /** What the next purchase costs. */
  price(bought: number): Cost;
  request(artist?: FanClubArtist): void;
  /** Whether the limit names the VIP level. */
  showsVip?: true;
  /** Whether the limit turns red once it is reached. */
  warns?: true;
}

export const BuyTimes = {
  TYPE_TONGGAO: 1,
  TYPE_XUNHUI: 2,
  TYPE_HYPE: 3,
  TYPE_SYYC: 4,
  TYPE_QMXX: 5,
  TYPE_GROUP_BATTLE_LUZHI: 6,
  TYPE_BUSINESS: 7,
  TYPE_GEQU: 8,
  TYPE_HOUYUANHUI: 9,
  TYPE_STAFFEMPLOY: 10,
  TYPE_STAR_STRATE: 11,
  TYPE_PLANE_BUY_TIMES: 13,
  TYPE_DINGLIU_DRAFT_BUY_TIMES: 14,
} as const;

const { ITEM_DIAMOND: DIAMOND } = itemIds;

const priceRow = (bought: number) => TemplateStore.getVip_buyTempById(bought + 1);
/** A price in diamonds that rises with each purchase: a column with [item, amount]. */
const rising =
  (column: Column<'tb_vip_buy', number[]>, otherwise: number) =>
  (bought: number): Cost => [DIAMOND, priceRow(bought)?.[column]?.[1] ?? otherwise];

const config = () => TemplateStore.getConfigTempById(1)!;
const draftConfig = () => TemplateStore.getPvpconfigTempById(1)!;
/** Several kinds share a request; the server numbers them in its own way. */
const addTimes = (kind: number) => () => app.network.call_buy_add_timer(kind, 0);

export const buyTypes: Readonly<Record<number, BuyType>> = {
  [BuyTimes.TYPE_TONGGAO]: {
    label: '完成次数',
    gain: () => config().announcement_recovery,
    bought: (player) => player.GetStarTongGaoBuy(),
    field: 'StarTongGaoBuy',
    limit: 'buy_num',
    price: rising('buy_tg', 120),
    request: addTimes(8),
  },
  [BuyTimes.TYPE_XUNHUI]: {
    label: '完成次数',
    gain: () => config().tour_perfromance_num,
    bought: (player) => player.GetMingQuBuyCount(),
    field: 'MingQuBuyCount',
    limit: 'music_buy',
    price: rising('buy_mingqu_cost', 200),
    request: () => app.network.call_mingqu_challenge(1, 0),
    showsVip: true,
    warns: true,
  },
  [BuyTimes.TYPE_HYPE]: {
    label: '炒作次数',
    gain: () => config().topic_buy,
    bought: (player) => player.GetGgBuyHotSearch(),
    field: 'GgBuyHotSearch',
    limit: 'topic_buy',
    price: rising('topic_cost', 0),
    request: () => app.network.call_gongguan_group_buy_num(),
  },
  [BuyTimes.TYPE_SYYC]: {
    label: '争夺次数',
    gain: () => config().business_showtime_buy,
    bought: (player) => player.GetBusinessFightBuyCount(),
    field: 'BusinessFightBuyCount',
    limit: 'business_buy_num',
    price: rising('buy_syyc_cost', 140),
    request: () => app.network.call_business_buy(1),
  },
  [BuyTimes.TYPE_QMXX]: {
    label: '挑战次数',
    gain: () => config().allstar_draft_challenge_reply,
    bought: (player) => player.GetDraftFightBuyCount(),
    field: 'DraftFightBuyCount',
    limit: 'allstar_draft_buy_num',
    price: rising('buy_xuanxiu_cost', 140),
    request: () => app.network.call_draft_buy(1),
  },
  [BuyTimes.TYPE_GROUP_BATTLE_LUZHI]: {
    label: '录制次数',
    bought: (player) => player.GetJiTuanFightBuyRecord(),
    field: 'JiTuanFightBuyRecord',
    limit: 'jt_battle_buy',
    price: rising('buy_jtz_cost', 140),
    request: addTimes(1),
  },
  [BuyTimes.TYPE_BUSINESS]: {
    label: '完成次数',
    bought: (player) => player.GetSwbBuyTopCount(),
    field: 'SwbBuyTopCount',
    limit: 'buy_business_times',
    price: (bought) => (priceRow(bought) ?? TemplateStore.data.tb_vip_buy.at(-1)!).buy_business_times,
    request: () => app.network.call_swb_buy_top_count(),
  },
  [BuyTimes.TYPE_GEQU]: {
    label: '争夺次数',
    gain: () => TemplateStore.getGqcz_configTempById(1)!.cost_time,
    bought: (player) => player.GetGqczFightBuyCount(),
    field: 'GqczFightBuyCount',
    limit: 'gjcz_time',
    price: (bought) => [DIAMOND, priceRow(bought)?.buy_cyzd ?? 160],
    request: addTimes(7),
    showsVip: true,
  },
  [BuyTimes.TYPE_HOUYUANHUI]: {
    label: '发布次数',
    bought: (_, artist) => artist?.hyhBuyTimes ?? 0,
    limit: 'star_mileage',
    price: rising('buy_star_mileage', 0),
    request: (artist) => artist && app.network.call_buy_star_mileage(artist.starId),
  },
  [BuyTimes.TYPE_STAFFEMPLOY]: {
    label: '完成次数',
    bought: (player) => player.GetBuyStaffTaskCount(),
    field: 'BuyStaffTaskCount',
    limit: 'lt_time',
    usedUp: '购买次数已达上限~',
    price: rising('buy_lt_time', 60),
    request: addTimes(10),
    warns: true,
  },
  [BuyTimes.TYPE_STAR_STRATE]: {
    label: '游戏次数',
    bought: (player) => player.GetStarGongLueBuyCount(),
    field: 'StarGongLueBuyCount',
    limit: 'mxgl_time',
    price: rising('buy_mxgl_time', 0),
    request: addTimes(11),
  },
  [BuyTimes.TYPE_PLANE_BUY_TIMES]: {
    label: '派遣次数',
    bought: (player) => player.GetBuyPlaneFlight(),
    field: 'BuyPlaneFlight',
    limit: 'tjp_time',
    price: rising('tjp_time_cost', 0),
    request: addTimes(13),
    showsVip: true,
  },
  [BuyTimes.TYPE_DINGLIU_DRAFT_BUY_TIMES]: {
    label: '挑战次数',
    gain: () => draftConfig().givenumeber,
    bought: (player) => player.GetWorldDraftBuyCount(),
    field: 'WorldDraftBuyCount',
    limit: () => draftConfig().buy_times,
    usedUp: '当前购买次数不足~',
    price(bought) {
      const { buy_cost: prices } = draftConfig();
      return [DIAMOND, prices[bought] ?? prices.at(-1)!];
    },
    request: () => app.network.call_world_draft_buy(1),
  },
};

/** How often a player can buy a day; undefined where the tables do not say. */
export function limitOf({ limit }: BuyType, vip: number): number | undefined {
  return typeof limit === 'function' ? limit() : TemplateStore.getVipTempById(vip)?.[limit];
}
