import { StarRosterData } from '../../src/objects/company/StarRosterData';
import type { Player } from './Player';
import { TemplateStore } from './tables';

const ATTRIBUTES = 5;
const { MAX_STAR_INI, STAR_INT_STAR_ATTR } = StarRosterData;

/** Works out the attributes and the force of an artist, after something about him has changed. */
export function updateArtist({ stars, data }: Player, id: number): void {
  const place = id - 1;
  const row = TemplateStore.getArtistTempById(id);
  if (!row || stars.GetStarId(place) !== id) return;
  // Each has a value for every attribute of the artist, in their order.
  const bonuses = [
    row.attr_val,
    TemplateStore.getTrainTempById(stars.GetStarLv(place))?.[`quality_${row.quality}`],
    TemplateStore.getTrain_limitTempById(stars.GetStarStage(place))?.[`attr${row.quality}`],
    TemplateStore.getStarUpgradeTemp(id, stars.GetStarStars(place))?.add_attr,
  ];
  const values = Array<number>(ATTRIBUTES).fill(0);
  row.attr_type.forEach((type, i) => {
    for (const bonus of bonuses) values[type] += bonus?.[i] ?? 0;
  });
  const lessons = row.learn.flatMap((course) =>
    (TemplateStore.getLearnDataById(course) ?? []).filter(Boolean),
  );
  for (const { type, learn_add } of lessons.slice(0, stars.GetStarCoursesId(place)))
    if (type < ATTRIBUTES) values[type] += learn_add;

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
