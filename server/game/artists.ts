import { StarRosterData } from '../../src/objects/company/StarRosterData';
import type { Player } from './Player';
import { TemplateStore } from './tables';

const ATTRIBUTES = [0, 1, 2, 3, 4];
const { MAX_STAR_INI, STAR_INT_STAR_ATTR } = StarRosterData;

const pairs = (list: readonly number[] = []): [type: number, value: number][] =>
  Array.from({ length: list.length >> 1 }, (_, i) => [list[2 * i], list[2 * i + 1]]);

/** Works out the attributes and the force of an artist, after something about him has changed. */
export function updateArtist(player: Player, id: number): void {
  const { stars, data } = player;
  const [place, row] = [id - 1, TemplateStore.getArtistTempById(id)];
  if (!row || stars.GetStarId(place) !== id) return;
  const quality = row.quality;
  const level = stars.GetStarLv(place);
  const trained = level * (TemplateStore.getTrainTempById(level)?.[`quality_${quality}`] ?? 0);
  const stage = TemplateStore.getTrain_limitTempById(stars.GetStarStage(place))?.[`attr${quality}`] ?? 0;
  const values = ATTRIBUTES.map(() => trained + stage);
  row.attr_type.forEach((type, i) => {
    values[type] += row.attr_val[i];
  });
  const gained = [
    ...pairs(TemplateStore.getStarUpgradeTemp(id, stars.GetStarStars(place))?.add_attr),
    ...row.learn
      .flatMap((course) => (TemplateStore.getLearnDataById(course) ?? []).filter(Boolean))
      .slice(0, stars.GetStarCoursesId(place))
      .map(({ type, learn_add }): [number, number] => [type, learn_add]),
  ];
  for (const [type, value] of gained) if (type in values) values[type] += value;

  const force = Math.floor(values.reduce((sum, value) => sum + value));
  data.SetForce(data.GetForce() + force - stars.GetStarForce(place));
  stars.SetStarForce(place, force);
  values.forEach((value, type) => {
    stars.SetFloat(place * MAX_STAR_INI + STAR_INT_STAR_ATTR + type, value);
  });
}

/** Signs an artist. Returns whether the player did not have him yet. */
export function signArtist(player: Player, id: number, level = 1): boolean {
  const row = TemplateStore.getArtistTempById(id);
  const [place, { stars }] = [id - 1, player];
  if (!row || stars.GetStarId(place) === id) return false;
  stars.SetStarId(place, id);
  stars.SetStarLv(place, level);
  stars.SetStarName(place, row.name);
  stars.SetStarSkillLv(place, 0, 1);
  stars.SetStarTotalFans(place, row.initial_fans);
  updateArtist(player, id);
  return true;
}
