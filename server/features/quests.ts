import { OprateCode } from '../../src/net/protocol/OprateCode';
import { follow } from '../game/follow';
import { found } from '../game/found';
import { give } from '../game/goods';
import { on } from '../game/on';
import type { Player } from '../game/Player';
import { TemplateStore } from '../game/tables';

const MOST = 65_535;
const CHESTS = 10;

export const openChests = ({ data }: Player): number =>
  Array.from({ length: CHESTS }, (_, i) => data.GetDailyTaskBit(i + 1)).filter(Boolean).length;

/** How far a company is with a main quest, by the type of the quest. */
const progress: Readonly<Record<number, (player: Player) => number>> = {
  5: ({ data }) => data.GetTotalRecord(),
  63: openChests,
  65: ({ data }) => [0, 1, 2, 3, 4].filter((place) => data.GetCompanyPolicyPos(place) > 0).length,
  67: ({ data }) => data.GetCompanyScale(),
};

/** The department of the boss, where the company grows. */
const OFFICE = 6;

const questIds = () => TemplateStore.data.tb_task.filter(Boolean).map(({ id }) => id);

// A new company begins with the first quest; a grown one has done them all.
found(({ data }, isGrown) => {
  const ids = questIds();
  data.SetZhuXianId(isGrown ? Math.max(...ids) + 1 : ids[0]);
  if (isGrown) for (const id of ids) data.SetZhuXianBit(id, true);
  else data.SetbuildLv(OFFICE - 1, 1);
});

follow((player) => {
  const { data } = player;
  const quest = TemplateStore.getTaskTempById(data.GetZhuXianId());
  const value = Math.min(progress[quest?.type]?.(player) ?? 0, MOST);
  if (quest && value !== data.GetZhuXianVal()) data.SetZhuXianVal(value);
});

on('complete_zhuxian', (player, { id }) => {
  const { data } = player;
  const quest = TemplateStore.getTaskTempById(id);
  if (!quest || id !== data.GetZhuXianId() || data.GetZhuXianVal() < quest.target) return;
  data.SetZhuXianBit(id, true);
  data.SetZhuXianVal(0);
  data.SetZhuXianId(questIds().find((next) => next > id) ?? id + 1);
  give(player, quest.reward);
  player.tell(OprateCode.OPRATE_ZHUXIAN, OprateCode.OPRATE_ZHUXIAN_SUCCESS, JSON.stringify(quest.reward));
});
