import { itemIds } from '../../../objects/player/itemIds';
import type { Row } from '../../../templates/rows';
import { TemplateStore } from '../../../templates/TemplateStore';
import { Rank, type SingerArea } from './contest';

/** What the companies of a district win, by place: the first four, and who goes out among 8, 16 and 32. */
const places = ['reward_1', 'reward_2', 'reward_3', 'reward_4', 'reward_5', 'reward_6', 'reward_7'] as const;

const placeOf: Readonly<Record<number, number>> = {
  [Rank.RANK_1]: 0,
  [Rank.RANK_2]: 1,
  [Rank.RANK_3]: 2,
  [Rank.RANK_4]: 3,
  [Rank.RANK_8]: 4,
  [Rank.RANK_16]: 5,
  [Rank.RANK_32]: 6,
};

const rewardAt = (row: Row<'tb_gwzb_reward'>, place: number): readonly number[] => [
  ...row[places[place]],
  itemIds.ITEM_DOLLAR,
  (row.reward_public * row.reward_give[place]) / 1000,
];

/** Seven lists of [item, count …]; none for a district without rewards. */
export function getPjAwardArr(district: number): (readonly number[])[] | undefined {
  const row = TemplateStore.getGwzb_rewardTempById(district);
  return row ? places.map((_, place) => rewardAt(row, place)) : undefined;
}

/** What a company wins that has come so far; nothing without rewards. */
export const awardFor = (round: number, district: number): readonly number[] =>
  getPjAwardArr(district)?.[placeOf[round]] ?? [];

export function getPjAreaArr(): SingerArea[] {
  const { tb_jiequ: districts = [], tb_gwzb_reward: rewards = [] } = TemplateStore.data;
  const count = districts[rewards.length - 1]?.paihangbang_area ?? 0;
  return Array.from({ length: count }, (_, i) => {
    const compScaleArr = districts
      .slice(0, -1)
      .filter(({ paihangbang_area }) => paihangbang_area === i + 1)
      .map(({ id }) => id);
    const row = TemplateStore.getGwzb_rewardTempById(compScaleArr.at(-1) ?? 0);
    return { id: i + 1, compScaleArr, showAward: row ? rewardAt(row, 0) : [] };
  });
}
