import { reward } from '../../game/goods';
import type { Player } from '../../game/Player';
import { TemplateStore } from '../../game/tables';

/** What a target of the week can count, as `tb_zmb` names it. */
export const Goal = { GOOD_RECORD: 1, TOP_EIGHT: 2, TOP_FOUR: 3 } as const;

/** The company is a step nearer to its target of the week, if that counts this. The last step pays. */
export function approachTarget(player: Player, goal: number): void {
  const { data } = player;
  const target = TemplateStore.getZmbTempById(data.GetWeekTaskType());
  const count = data.GetWeekTaskCount() + 1;
  if (target?.type !== goal || count > target.target) return;
  data.SetWeekTaskCount(count);
  if (count < target.target) return;
  reward(player, target.award);
}
