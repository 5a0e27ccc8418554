import { getOverseaEndTime } from '../../../src/features/publishing/overseas/marketPeriod';
import { DAY, now } from '../../game/clock';
import { endDay, everyDay } from '../../game/everyDay';
import { follow } from '../../game/follow';
import type { Player } from '../../game/Player';
import { post } from '../../game/post';
import { entryOf, mostOf, type Ranking, rankAmong, ranking, robots } from '../../game/rankings';
import { TemplateStore } from '../../game/tables';
import { world } from '../../game/world';
import { MARKETS } from './overseasBag';

declare module '../../game/Player' {
  interface Memory {
    /** What the company has sold in each market, and in which week. */
    abroad: { week: number; sales: number[] };
  }
}

const RANKINGS = 30;
const GENRES = 8;
/** How much others sell abroad in a week: so many times what a record of the largest company usually sells. */
const RIVALS = [0.2, 0.35, 0.5, 0.8, 1.2, 1.7, 2.3, 3, 4, 5.5, 7.5, 10];
const USUAL_GRADE = 3;

/** The number of the week. */
const week = () => Math.round((now() + getOverseaEndTime(now())) / (7 * DAY));

const newWeek = () => ({ week: week(), sales: MARKETS.map(() => 0) });

export function countSale({ memory }: Player, market: number, sale: number): void {
  memory.abroad ??= newWeek();
  memory.abroad.sales[market - 1] += sale;
}

/** The best sellers of a market in a week, those companies among them that have sold there. */
function ranksOf(player: Player, market: number, at = week()): Ranking {
  const scale = mostOf(player, ({ data }) => data.GetCompanyScale(), 1);
  const usual = TemplateStore.getLz2_guochangTempById(scale)?.record_base_sale[USUAL_GRADE] ?? 0;
  const seed = at + 5 * market;
  const rivals = robots(seed, RIVALS.length, (i) =>
    Math.round(usual * RIVALS[i] * (0.9 + 0.05 * ((seed + i) % 5))),
  );
  return rankAmong(player, rivals, (one) => {
    const { abroad } = one.memory;
    return entryOf(one, abroad?.week === at ? abroad.sales[market - 1] : 0);
  });
}

for (const market of MARKETS) ranking(RANKINGS + market, (player) => ranksOf(player, market));

everyDay(({ data }) => {
  data.SetFHaiWaiFxCount(0);
  data.SetHaiWaiFxSxCount(0);
});

endDay((player) => {
  const { data, memory } = player;
  const last = memory.abroad?.week;
  if (last === week()) return undefined;
  const places = MARKETS.map((market) => (last ? ranksOf(player, market, last).my_rank : 0));
  return () => {
    memory.abroad = newWeek();
    places.forEach((place, i) => {
      data.SetHwFaXingOldRank(i, place);
      const band = TemplateStore.data.tb_hwfx_paihang.find(
        ({ rank: [first, end] }) => place >= first && place <= end,
      );
      if (!band) return;
      const { name } = TemplateStore.getHwfx_marketTempById(MARKETS[i])!;
      const reward = band[`reward_${MARKETS[i] as 1 | 2 | 3}`];
      post(player, '海外发行排行奖励', `恭喜您在${name}的销量排行中获得第${place}名！`, reward);
    });
  };
});

// Each week the markets ask for other genres.
follow(() => {
  const { global } = world;
  const wanted = (market: number) => 1 + ((3 * week() + 5 * market) % GENRES);
  if (global.GetHaiWaiFaXingQuFeng(0) === wanted(1)) return;
  for (const { id } of TemplateStore.data.tb_hwfx_market) global.SetHaiWaiFaXingQuFeng(id - 1, wanted(id));
});
