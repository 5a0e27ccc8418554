/*
 * Lets a tutor guide one of the company's artists, and renames tutors. The first renaming is free:
 * it sets the bit that makes later ones cost something. An unchanged or unsuitable name is turned
 * down before payment.
 */
import { OprateCode } from '../../../src/net/protocol/OprateCode';
import { TutorData } from '../../../src/objects/company/TutorData';
import { hasArtist } from '../../game/artists';
import { pay } from '../../game/goods';
import { on } from '../../game/on';
import { TemplateStore } from '../../game/tables';
import { guide, tutorOf } from './tutors';

const { TUTOR_BIT_RENAME } = TutorData;

on('tutor_cheer', (player, { tutor_id, star_id }) => {
  if (tutorOf(player, tutor_id) && hasArtist(player, star_id)) guide(player, tutor_id, star_id);
});

on('tutor_rename', (player, { id, name }) => {
  const { tutors } = player;
  const place = id - 1;
  if (!tutorOf(player, id) || name === tutors.GetTutorName(place)) return;
  // One to six letters, digits or Chinese characters, without spaces.
  if (!/^[a-zA-Z一-龥0-9]{1,6}$/.test(name)) {
    player.tell(OprateCode.OPRATE_STAR, OprateCode.OPRATE_STAR_NAME_FUCK_PINGBI);
    return;
  }
  const price = TemplateStore.getConfigTempById(1)?.re_tutorname_cost ?? [];
  if (tutors.GetTutorBit(place, TUTOR_BIT_RENAME) && !pay(player, price)) return;
  tutors.SetTutorName(place, name);
  tutors.SetTutorBit(place, TUTOR_BIT_RENAME, true);
});
