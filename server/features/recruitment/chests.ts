/*
 * Hands out chests for drawing often enough: each chest names which count it goes by and how high
 * that must be, and a bit per chest remembers that it was taken.
 */
import { Counted } from '../../../src/features/recruitment/rules/countChests';
import { reward } from '../../game/goods';
import { on } from '../../game/on';
import type { Player } from '../../game/Player';
import { TemplateStore } from '../../game/tables';

/** How often the player has drawn, by what the chests count. */
const counts: Readonly<Record<number, (player: Player) => number>> = {
  [Counted.ARTISTS]: ({ data }) => data.GetZhaoMuCount(),
  [Counted.TUTORS]: ({ data }) => data.GetTanXunCount(),
};

on('zhaomu_count_award', (player, { id }) => {
  const { data } = player;
  const chest = TemplateStore.getTime_boxTempById(id);
  if (!chest || data.GetZhaoMuAwardBit(id) || counts[chest.type](player) < chest.time) return;
  // Set before the reward, so that a repeated request is refused.
  data.SetZhaoMuAwardBit(id, true);
  reward(player, chest.reward);
});
