import { readList } from '../../../src/core/base/readJson';
import { on } from '../../game/on';
import type { Player } from '../../game/Player';
import { TemplateStore } from '../../game/tables';

const PLACES = 8;
/** What skills, tutors, counters and the last effort can add at most to the forces of a team. */
const BEST_DAY = 2;

const teamOf = ({ data }: Player): number[] => readList(data.GetPveStarTeam());

/** Whether the team can have beaten somebody. The fight itself is the client's. */
export const canBeat = (player: Player, force: number): boolean =>
  BEST_DAY * teamOf(player).reduce((sum, id) => sum + player.stars.GetStarForce(id - 1), 0) >= force;

on('pve_select_team', (player, { team_list }) => {
  const { data, stars } = player;
  const team = readList(team_list);
  const places = TemplateStore.getConfigTempById(1)!.zhenrong_unlock.filter(
    (district) => data.GetJieQu() >= district,
  ).length;
  const artists = team.filter((id) => id !== 0);
  const isOwn = (id: unknown) => typeof id === 'number' && id > 0 && stars.GetStarId(id - 1) === id;
  if (team.length > PLACES || artists.length > places || !artists.every(isOwn)) return;
  if (new Set(artists).size === artists.length) data.SetPveStarTeam(JSON.stringify(team));
});
