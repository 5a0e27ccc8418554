import { app } from '../../../core/app';
import { serverDay } from '../../../objects/global/days';
import { SharedDefs } from '../../../objects/SharedDefs';
import type { Row } from '../../../templates/rows';
import { TemplateStore } from '../../../templates/TemplateStore';

/** The tables count the rankings of the rush from here. */
const FIRST = 10_000;
/** On the day after them the last ranking is still told. */
const DAYS = 7;

export const numberOf = (type: number): number => type - FIRST;

/** What is ranked, by the number of the ranking. */
const titles = [
  ...['最强明星', '拥有明星', '唱片总销量', '拥有导师', '最强员工', '企业总能力', '最强导师', '名人挑战'],
  ...['流量巨星', '核心粉丝最多', '拥有曲目', '畅销金曲', '企业效益', '星光大道', 'C位得分', '座驾能力'],
  ...['座驾数量', '驻唱效益', '艺人星级', '艺人能力', '员工能力', '导师能力', '座驾能力'],
];
export const rushTitle = (number: number): string => titles[number - 1] ?? '';

const {
  RANK_TYPE_CPDMW_OPEN,
  RANK_TYPE_BQGS_OPEN,
  RANK_TYPE_YYQMS_OPEN,
  RANK_TYPE_ALL_YR_OPEN,
  RANK_TYPE_ALL_YG_OPEN,
  RANK_TYPE_ALL_DS_OPEN,
  RANK_TYPE_ALL_ZJ_OPEN,
} = SharedDefs;

/** How the player does in the rankings that can be told here. */
const values: Readonly<Record<number, () => number>> = {
  [RANK_TYPE_CPDMW_OPEN]: () => app.player.GetWeekTotalSale(),
  [RANK_TYPE_BQGS_OPEN]: () => app.player.GetForce(),
  [RANK_TYPE_YYQMS_OPEN]: () => app.player.GetTotalMusicNum(),
  [RANK_TYPE_ALL_YR_OPEN]: () => app.starMgr.calcStarsForce(),
  [RANK_TYPE_ALL_YG_OPEN]: () => app.staffMgr.calcStaffForce(),
  [RANK_TYPE_ALL_DS_OPEN]: () => app.tutorMgr.calcTutorForce(),
  [RANK_TYPE_ALL_ZJ_OPEN]: () => app.carMgr.calcCarForce(),
};
export const ownValue = (type: number): number => values[type]?.() ?? 0;

// What everybody gets who reaches a goal.

const [RECHARGE, VALUE] = [0, 1];

export const isBaseTaken = (type: number): boolean => app.player.GetChongBangRank(numberOf(type));

export function isGoalReached(type: number): boolean {
  const row = TemplateStore.getOpen_rank_timeTempById(numberOf(type));
  if (!row) return false;
  const [kind, amount] = row.path_limit;
  if (kind === RECHARGE) return app.player.GetTodayRecharge() >= amount;
  return kind !== VALUE || ownValue(type) >= amount;
}

/** What the player reads about the goal. */
export function goalOf(type: number): { name: string; amount: number; unit: string } | undefined {
  const [kind, amount] = TemplateStore.getOpen_rank_timeTempById(numberOf(type))?.path_limit ?? [];
  if (kind === RECHARGE) return { name: '今日累充', amount, unit: '元' };
  return kind === VALUE ? { name: rushTitle(numberOf(type)), amount, unit: '' } : undefined;
}

// The calendar.

/** The ranking of today, 0 for none. */
export const todaysRanking = (): number => (app.activityMgr.getMassesRankType() || [])[0] ?? 0;

/** The ranking that ended yesterday, 0 for none. */
export function endedRanking(): number {
  const yesterday = serverDay() - 1;
  let ended = 0;
  for (const { id, type } of TemplateStore.data.tb_wholenation) {
    const time = TemplateStore.getOpen_Rank_TimeSort(type[0])?.time;
    if (time !== undefined && id + time - 1 === yesterday) ended = type[0];
  }
  return ended;
}

export const isShopOpen = (): boolean => serverDay() <= DAYS;

export function isRushDue(): boolean {
  const type = isShopOpen() ? todaysRanking() : 0;
  return type > 0 && !isBaseTaken(type) && isGoalReached(type);
}

// What the places bring.

export type Band = Row<'tb_cb_award'>;

export const bandReward = (band: Band, type: number): readonly number[] => band[`type_${type}`] ?? [];

// The shop.

/** A pack at a discount, and its place among those of today: its purchases are counted there. */
export interface RushPack {
  readonly row: Row<'tb_cb_shop'>;
  readonly place: number;
}

export const packsOfDay = (day: number): RushPack[] =>
  TemplateStore.data.tb_cb_shop
    .filter(({ open_time, end_time }) => open_time <= day && day <= end_time)
    .map((row, place) => ({ row, place }));
