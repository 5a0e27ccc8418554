/*
 * Turns the server's answers about other players' artists, tutors and staff into records of the
 * game's own classes. Each function creates a record from id - 1 and copies the answer's fields
 * onto it under the names that the class uses. Artists and tutors are built from the answer alone,
 * while staff also needs a template row.
 */
import { StarData } from '../../features/artists/StarData';
import { StaffMember } from '../../features/staff/StaffMember';
import { Tutor } from '../../features/tutors/Tutor';
import { TemplateStore } from '../../templates/TemplateStore';

type Answer = Readonly<Record<string, any>>;

/**
 * The answer tells how much energy has been spent, so 30 in the answer leaves 100 - 30 = 70.
 */
const FULL_ENERGY = 100;

// Records of what other players have, out of the server's answers.

export function artistOf(answer: Answer): StarData {
  const star = new StarData(answer.id - 1);
  // The position in hash_attr decides which attribute a number belongs to. Missing numbers become
  // 0, so the sums and texts built on them stay numeric.
  const [attrTianFu = 0, attrJiQiao = 0, attrQiZhi = 0, attrYiShu = 0, attrCaihua = 0] =
    answer.hash_attr ?? [];
  // Object.assign overwrites what the constructor has set, and a field that the answer lacks is
  // written as undefined.
  return Object.assign(star, {
    starId: answer.id,
    starLv: answer.lv,
    starXing: answer.star_lv,
    starName: answer.name,
    starStage: answer.jieji,
    starForce: answer.force,
    maxEnergy: FULL_ENERGY,
    energy: FULL_ENERGY - answer.energy,
    starClothesId: answer.clothe_id,
    starSpellLv: answer.skill ?? [],
    attrTianFu,
    attrJiQiao,
    attrQiZhi,
    attrYiShu,
    attrCaihua,
  });
}

export function tutorOf(answer: Answer): Tutor {
  // Tutors have other attributes than artists in the same list, so the order here must not be
  // mixed up with the one above.
  const [attrScene = 0, attrPlot = 0, attrPlay = 0, attrArt = 0, attrLaugh = 0] = answer.hash_attr ?? [];
  return Object.assign(new Tutor(answer.id - 1), {
    id: answer.id,
    lv: answer.lv,
    szLv: answer.shenzao,
    force: answer.force,
    name: answer.name,
    debris: answer.suip,
    attrScene,
    attrPlot,
    attrPlay,
    attrArt,
    attrLaugh,
  });
}

/** None for staff that the game does not know. */
export function staffOf(answer: Answer): StaffMember | undefined {
  // The row comes first because the answer does not bring max_action. With 5 in the row and 2
  // spent, action becomes 3.
  const row = TemplateStore.getStaffTempById(answer.id);
  if (!row) return undefined;
  return Object.assign(new StaffMember(answer.id - 1), {
    id: answer.id,
    lv: answer.lv,
    max_action: row.max_action,
    action: row.max_action - answer.energy,
    state: answer.state,
    job: answer.jobs,
    star: answer.star,
  });
}
