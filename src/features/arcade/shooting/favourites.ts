import type { Row } from '../../../templates/rows';
import { TemplateStore } from '../../../templates/TemplateStore';

/** Whose contracts hang in the gallery, of these qualities: the best first. */
export function candidates(qualities: readonly number[]): Row<'tb_artist'>[] {
  const ids = new Set(
    TemplateStore.data.tb_game_reward.map(
      ({ reward_goods }) => TemplateStore.getItemTempById(reward_goods)?.pos ?? 0,
    ),
  );
  return [...ids]
    .map((id) => TemplateStore.getArtistTempById(id))
    .filter((row): row is Row<'tb_artist'> => !!row && qualities.includes(row.quality))
    .sort((a, b) => b.quality - a.quality || a.id - b.id);
}
