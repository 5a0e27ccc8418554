import { TemplateStore } from '../../../templates/TemplateStore';
import type { Stock } from './Gallery';

const HIGH = 2;

/** What hangs on the two ropes of a game, by its type: its prizes by their quality, and how likely each quality is. */
export function stockOf(type: number): Record<1 | 2, Stock> {
  const { low_show1, low_show2, tall_show1, tall_show2 } = TemplateStore.getGame_configTempById(1)!;
  const chances = type === HIGH ? [tall_show1, tall_show2] : [low_show1, low_show2];
  const prizes = TemplateStore.data.tb_game_reward.filter(({ game_type }) => game_type === type);
  const ofLine = (line: 1 | 2): Stock => {
    const rows = new Map<number, (typeof prizes)[number][]>();
    for (const row of prizes) {
      const item = row.reward_type === line && TemplateStore.getItemTempById(row.reward_goods);
      if (item) rows.set(item.quality, [...(rows.get(item.quality) ?? []), row]);
    }
    return { chances: chances[line - 1], rows };
  };
  return { 1: ofLine(1), 2: ofLine(2) };
}
