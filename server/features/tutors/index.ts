import { ItemData } from '../../../src/objects/player/ItemData';
import { found } from '../../game/found';
import { keep } from '../../game/goods';
import type { Player } from '../../game/Player';
import { TemplateStore } from '../../game/tables';

/** Engages a tutor. Returns whether the company did not have him yet. */
function engageTutor({ tutors }: Player, id: number, level = 1, stars = 1): boolean {
  const row = TemplateStore.getDaoshiTempById(id);
  const place = id - 1;
  if (!row || tutors.GetTutorId(place) === id) return false;
  const attributes = [0, 1, 2, 3, 4].map((type) => row.attr[2 * type + 1] + 10 * row.stars * level);
  tutors.SetTutorId(place, id);
  tutors.SetTutorName(place, row.name);
  tutors.SetTutorLv(place, level);
  tutors.SetTutorStudyLevel(place, 1);
  tutors.SetTutorStarLv(place, stars);
  for (const [type, value] of attributes.entries()) tutors.SetTutorAttrs(place, type, value);
  tutors.SetTutorForce(
    place,
    attributes.reduce((sum, value) => sum + value),
  );
  return true;
}

keep(ItemData.ITEM_TYPE_TUTOR, {
  count: ({ tutors }, { pos }) => (tutors.GetTutorId(pos - 1) === pos ? 1 : 0),
  // Whoever has the tutor gets parts of his contract.
  add(player, { pos }, count) {
    const { compose = 0 } = TemplateStore.getDaoshiTempById(pos) ?? {};
    const parts = compose * (count - Number(engageTutor(player, pos)));
    player.tutors.SetTutorDebris(pos - 1, player.tutors.GetTutorDebris(pos - 1) + parts);
  },
});
keep(ItemData.ITEM_TYPE_TUTOR_SUIP, {
  count: ({ tutors }, { pos }) => tutors.GetTutorDebris(pos - 1),
  add: ({ tutors }, { pos }, count) => tutors.SetTutorDebris(pos - 1, tutors.GetTutorDebris(pos - 1) + count),
});

// A grown company misses the best one.
found((player, isGrown) => {
  if (!isGrown) return;
  const ids = TemplateStore.data.tb_daoshi.map(({ id }) => id);
  for (const id of ids.slice(0, -1)) engageTutor(player, id, 10 + 3 * id, 1 + (id % 4));
  player.tutors.SetTutorDebris(ids.length - 1, 20);
});
