/*
 * Settles the award show of a task: if the company's current task is an unfinished one of the type
 * AWARD_SHOW, it hands out the configured reward, counts the deed, reports a first rank and tells
 * the client.
 */
import { Rank } from '../../../../src/features/competitions/award/contest';
import { OprateCode } from '../../../../src/net/protocol/OprateCode';
import { QuestType } from '../../../../src/ui/registry/QuestType';
import { count } from '../../../game/deeds';
import { give } from '../../../game/goods';
import type { Player } from '../../../game/Player';
import { TemplateStore } from '../../../game/tables';
import { reportAward } from '../../papers/books';

/** The first award show is part of a quest: every company wins it, once. */
export function takeFirstAward(player: Player): void {
  const { data } = player;
  const quest = TemplateStore.getTaskTempById(data.GetZhuXianId());
  // With a target of 1, a value of 0 goes on and a value of 1 returns before anything is given;
  // without a task row the type is undefined and returns too.
  if (quest?.type !== QuestType.AWARD_SHOW || data.GetZhuXianVal() >= quest.target) return;
  const reward = TemplateStore.getInitTempById(1)!.first_pingjiang;
  give(player, reward);
  count(player, 'celebrating');
  reportAward(player, Rank.RANK_1);
  player.tell(OprateCode.OPRATE_PJ, OprateCode.OPRATE_PJ_AWARD, JSON.stringify({ reward }));
}
