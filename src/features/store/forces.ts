import { app } from '../../core/base/app';
import { TemplateStore } from '../../templates/TemplateStore';
import { skillsAdd } from './income';

// How strong artists are where the stores fight for a city.

/** The talent that makes a whole line-up stronger. */
const TALENT = 38;
const fightSkills = [9, 12, 13] as const;
const policy = 11;
const tutorKinds = [1, 2] as const;

export function skillAdd(artist: number, type: number, isExtra = false): number {
  const star = app.starMgr.getStarById(artist);
  return star ? skillsAdd(artist, star.starSpellLv, type, isExtra) : 0;
}

/** What a tutor's skills add to something, by its kind. */
export function tutorSkillAdd(id: number, kind: number): number {
  const tutor = id > 0 ? app.tutorMgr.getTutorById(id) : null;
  let sum = 0;
  for (const [place, skill] of (tutor?.skills ?? []).entries()) {
    const add: readonly number[] =
      TemplateStore.getDaoshi_skill_level_sort(skill, tutor!.skills_lv[place] ?? 0)?.add ?? [];
    for (let i = 0; i + 1 < add.length; i += 2) if (add[i] === kind) sum += add[i + 1];
  }
  return sum;
}
export const tutorAdd = (tutor: number): number =>
  tutorKinds.reduce((sum, kind) => sum + tutorSkillAdd(tutor, kind), 0);

export const starSkillsAdd = (artist: number): number =>
  fightSkills.reduce((sum, type) => sum + skillAdd(artist, type), 0);

export function pveAdd(artist: number): number {
  const star = app.starMgr.getStarById(artist);
  if (!star) return 0;
  return starSkillsAdd(artist) + app.qiyeMgr.getPolicyAdd(policy) + tutorAdd(star.guideTutorId);
}

/** What those with the talent add to everybody in a line-up. */
export function talentAdd(artists: readonly number[]): number {
  const add = TemplateStore.getArtist_skillTempById(TALENT)?.skill_add[0] ?? 0;
  return add * artists.filter((id) => TemplateStore.getArtistTempById(id)?.stunt === TALENT).length;
}

export function starForce(artist: number, extra = 0): number {
  const force = app.starMgr.getStarById(artist)?.starForce ?? 0;
  return force * (1 + (pveAdd(artist) + extra) / 100);
}

export function teamForce(artists: readonly number[]): number {
  const extra = talentAdd(artists);
  return artists.reduce((sum, id) => sum + starForce(id, extra), 0);
}
