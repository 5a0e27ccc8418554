import { getOverseaEndTime } from '../../../src/features/publishing/overseas/marketPeriod';
import { DAY, now } from '../../game/clock';
import { everyDay } from '../../game/everyDay';
import { follow } from '../../game/follow';
import type { Player } from '../../game/Player';
import { post } from '../../game/post';
import { entryOf, type Ranking, rankAmong, ranking, robots } from '../../game/rankings';
import { TemplateStore } from '../../game/tables';
import { world } from '../../game/world';
import { MARKETS } from './overseasBag';

declare module '../../game/Player' {
  interface Memory {
    /** What the company has sold in each market, by the number of the week: others are ranked with it even later. */
    salesAbroad: Record<number, number[]>;
    /** The last week for which its places were rewarded. */
    rankedAbroad: number;
  }
}

const RANKINGS = 30;
const GENRES = 8;
/** How much others sell abroad in a week: so many times what a record usually sells. */
const RIVALS = [0.2, 0.35, 0.5, 0.8, 1.2, 1.7, 2.3, 3, 4, 5.5, 7.5, 10];
const USUAL_GRADE = 3;

/** The number of the week. */
const week = () => Math.round((now() + getOverseaEndTime(now())) / (7 * DAY));

const soldIn = ({ memory }: Player, market: number, at: number): number =>
  memory.salesAbroad?.[at]?.[market - 1] ?? 0;

export function countSale(player: Player, market: number, sale: number): void {
  const at = week();
  const sales = (of: number) => MARKETS.map((one) => soldIn(player, one, of));
  const current = sales(at);
  current[market - 1] += sale;
  player.memory.salesAbroad = { [at - 1]: sales(at - 1), [at]: current };
}

/** The best sellers of a market in a week, those companies among them that have sold there. */
function ranksOf(player: Player, market: number, at = week()): Ranking {
  const { data } = player;
  const usual =
    TemplateStore.getLz2_guochangTempById(data.GetCompanyScale())?.record_base_sale[USUAL_GRADE] ?? 0;
  const seed = at + 5 * market;
  const rivals = robots(seed, RIVALS.length, (i) =>
    Math.round(usual * RIVALS[i] * (0.9 + 0.05 * ((seed + i) % 5))),
  );
  return rankAmong(player, rivals, (one) => entryOf(one, soldIn(one, market, at)));
}

for (const market of MARKETS) ranking(RANKINGS + market, (player) => ranksOf(player, market));

everyDay((player, isNewWeek) => {
  const { data, memory } = player;
  data.SetFHaiWaiFxCount(0);
  data.SetHaiWaiFxSxCount(0);
  if (!isNewWeek) return;
  const weeks = Object.keys(memory.salesAbroad ?? {}).map(Number);
  const last = Math.max(...weeks.filter((one) => one < week()));
  const isDue = last > (memory.rankedAbroad ?? 0);
  if (isDue) memory.rankedAbroad = last;
  for (const market of MARKETS) {
    const my_rank = isDue ? ranksOf(player, market, last).my_rank : 0;
    data.SetHwFaXingOldRank(market - 1, my_rank);
    const band = TemplateStore.data.tb_hwfx_paihang.find(
      ({ rank: [first, last] }) => my_rank >= first && my_rank <= last,
    );
    if (!band) continue;
    const { name } = TemplateStore.getHwfx_marketTempById(market)!;
    const reward = band[`reward_${market as 1 | 2 | 3}`];
    post(player, '海外发行排行奖励', `恭喜您在${name}的销量排行中获得第${my_rank}名！`, reward);
  }
});

// Each week the markets ask for other genres.
follow(() => {
  const { global } = world;
  const wanted = (market: number) => 1 + ((3 * week() + 5 * market) % GENRES);
  if (global.GetHaiWaiFaXingQuFeng(0) === wanted(1)) return;
  for (const { id } of TemplateStore.data.tb_hwfx_market) global.SetHaiWaiFaXingQuFeng(id - 1, wanted(id));
});
