/*
 * Saves the team that a player sends for the fights along the way, as long as the artists are his
 * own, all different, and no more than his unlocked places.
 */
import { hasArtist } from '../../game/artists';
import { on } from '../../game/on';
import { readList } from '../../game/readList';
import { TemplateStore } from '../../game/tables';

/** The window has one more place, which stays empty. */
const PLACES = 9;

// Zeros are empty places: [4,0,5] needs two unlocked places, but is saved with its gap.
on('pve_select_team', (player, { team_list }) => {
  const { data } = player;
  const team = readList(team_list);
  const places = TemplateStore.getConfigTempById(1)!.zhenrong_unlock.filter(
    (district) => data.GetJieQu() >= district,
  ).length;
  const artists = team.filter((id) => id !== 0);
  const isOwn = (id: unknown) => typeof id === 'number' && hasArtist(player, id);
  if (team.length > PLACES || artists.length > places || !artists.every(isOwn)) return;
  if (new Set(artists).size === artists.length) data.SetPveStarTeam(JSON.stringify(team));
});
