import { attributesAt, type Growth, genreBonus } from '../../../src/features/tutors/growth';
import type { Row } from '../../../src/templates/rows';
import { artistsOf, updateArtist } from '../../game/artists';
import type { Player } from '../../game/Player';
import { TemplateStore } from '../../game/tables';
import { wornValue } from './wearing';

/** A tutor of the company; nothing for an id that it does not have. */
export function tutorOf({ tutors }: Player, id: number): Row<'tb_daoshi'> | null {
  return id > 0 && tutors.GetTutorId(id - 1) === id ? TemplateStore.getDaoshiTempById(id) : null;
}

export function growthOf({ tutors }: Player, id: number): Growth & { exp: number } {
  const place = id - 1;
  return {
    lv: tutors.GetTutorLv(place),
    szLv: tutors.GetTutorStudyLevel(place),
    stars: tutors.GetTutorStarLv(place),
    exp: tutors.GetTutorExp(place),
  };
}

/** The attributes that a tutor has once he has come so far, with what he wears. */
export function attributesOf(player: Player, row: Row<'tb_daoshi'>, growth: Growth): number[] {
  const worn = wornValue(player, row.id);
  return attributesAt(row, growth).map((value, type) => (type === row.major_attr ? value + worn : value));
}

/** Writes how far a tutor has come, with the attributes and the force that he has now. */
export function grow(player: Player, id: number, change: Partial<Growth & { exp: number }>): void {
  const row = TemplateStore.getDaoshiTempById(id);
  const { tutors } = player;
  const place = id - 1;
  if (!row) return;
  const growth = { ...growthOf(player, id), ...change };
  const attributes = attributesOf(player, row, growth);
  tutors.SetTutorLv(place, growth.lv);
  tutors.SetTutorStudyLevel(place, growth.szLv);
  tutors.SetTutorStarLv(place, growth.stars);
  tutors.SetTutorExp(place, growth.exp);
  for (const [type, value] of attributes.entries()) tutors.SetTutorAttrs(place, type, value);
  tutors.SetTutorForce(
    place,
    attributes.reduce((sum, value) => sum + value, 0),
  );
}

/** Engages a tutor. Returns whether the company did not have him yet. */
export function engageTutor(player: Player, id: number, lv = 1, stars = 1): boolean {
  const row = TemplateStore.getDaoshiTempById(id);
  if (!row || tutorOf(player, id)) return false;
  player.tutors.SetTutorId(id - 1, id);
  player.tutors.SetTutorName(id - 1, row.name);
  grow(player, id, { lv, stars, szLv: Math.ceil(lv / 10), exp: 0 });
  return true;
}

/** Lets a tutor guide an artist. Whoever had one of them loses him. */
export function guide(player: Player, tutor: number, artist: number): void {
  const { tutors, stars } = player;
  const pupil = tutors.GetTutorSupportStarId(tutor - 1);
  const teacher = stars.GetStarAsstTutor(artist - 1);
  if (pupil) stars.SetStarAsstTutor(pupil - 1, 0);
  if (teacher) tutors.SetTutorSupportStarId(teacher - 1, 0);
  tutors.SetTutorSupportStarId(tutor - 1, artist);
  stars.SetStarAsstTutor(artist - 1, tutor);
  for (const id of new Set([pupil, artist])) if (id) updateArtist(player, id);
}

/** Of the artists without a tutor the one whom this one helps most. */
export function bestPupil(player: Player, tutor: Row<'tb_daoshi'>): number {
  const free = artistsOf(player).filter(({ id }) => !player.stars.GetStarAsstTutor(id - 1));
  return (free.find((artist) => genreBonus(tutor, artist) > 0) ?? free[0])?.id ?? 0;
}
