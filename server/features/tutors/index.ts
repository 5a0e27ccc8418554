/*
 * Tells the goods system how to count, add and swap tutors and the parts of their contracts, and
 * fills a grown company with tutors. A tutor is held at most once, so surplus copies become parts,
 * both when they are added and when they are turned. The setup of a grown company goes in order:
 * tutors first, then artists for them, then collections.
 */
import { itemIds } from '../../../content/tables/ids';
import { ItemData } from '../../../src/objects/player/ItemData';
import { found } from '../../game/found';
import { keep } from '../../game/goods';
import { TemplateStore } from '../../game/tables';
import { collect } from './collections';
import './growing';
import './guidance';
import { bestPupil, engageTutor, guide, tutorOf } from './tutors';

keep(ItemData.ITEM_TYPE_TUTOR, {
  count: ({ tutors }, { pos }) => (tutors.GetTutorId(pos - 1) === pos ? 1 : 0),
  // Whoever has the tutor gets parts of his contract.
  add(player, { pos }, count) {
    const { compose = 0 } = TemplateStore.getDaoshiTempById(pos) ?? {};
    // engageTutor returns true only for a new tutor, and that uses up one copy. With compose 10
    // and a count of 3, a new tutor leaves 20 parts and one already engaged gives 30.
    const parts = compose * (count - Number(engageTutor(player, pos)));
    player.tutors.SetTutorDebris(pos - 1, player.tutors.GetTutorDebris(pos - 1) + parts);
  },
  turn(player, { id, pos }, count) {
    const tutor = tutorOf(player, pos);
    return tutor ? [itemIds.tutorPart + pos, tutor.compose * count] : [id, count];
  },
});
keep(ItemData.ITEM_TYPE_TUTOR_SUIP, {
  count: ({ tutors }, { pos }) => tutors.GetTutorDebris(pos - 1),
  add: ({ tutors }, { pos }, count) => tutors.SetTutorDebris(pos - 1, tutors.GetTutorDebris(pos - 1) + count),
});

// A grown company misses the best one. The first of the others guide artists.
found((player, isGrown) => {
  if (!isGrown) return;
  const rows = TemplateStore.data.tb_daoshi;
  for (const { id, stars } of rows.slice(0, -1)) {
    // Id 3 comes at level 19 with 4 stars.
    engageTutor(player, id, 10 + 3 * id, 1 + (id % 4));
    player.tutors.SetTutorDebris(id - 1, 6 * stars);
  }
  for (const row of rows.slice(0, 4)) {
    // Only artists without a tutor are considered, so each guide call has to come before the next
    // search. The result is 0 once nobody is free.
    const artist = bestPupil(player, row);
    if (artist) guide(player, row.id, artist);
  }
  player.tutors.SetTutorDebris(rows.length - 1, 20);
  collect(player);
});
