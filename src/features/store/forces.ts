/*
 * Works out the force of artists from their own force and bonuses in per cent. The lookups go
 * through the managers by id, and an artist or tutor who is not found counts as 0 instead of
 * failing. teamForce builds on starForce, which builds on pveAdd.
 */
import { app } from '../../core/app';
import { totalOf } from '../../core/pairs';
import { TemplateStore } from '../../templates/TemplateStore';
import * as abilities from '../competitions/abilities';
import { contenderOf } from '../competitions/contender';
import { skillsAdd } from './income';

// How strong artists are where the stores fight for a city.

const { STORES } = abilities;

/**
 * Has the shape of Owner.skillAdd in income.ts and supplies the artist's current skill levels;
 * isExtra picks the second values.
 */
export function skillAdd(artist: number, type: number, isExtra = false): number {
  const star = app.starMgr.getStarById(artist);
  return star ? skillsAdd(artist, star.starSpellLv, type, isExtra) : 0;
}

/** What a tutor's skills add to something, by its kind. */
export function tutorSkillAdd(id: number, kind: number): number {
  const tutor = id > 0 ? app.tutorMgr.getTutorById(id) : null;
  let sum = 0;
  for (const [place, skill] of (tutor?.skills ?? []).entries()) {
    // Skills and their levels are matched by place, so the index must come from the unfiltered
    // list.
    sum += totalOf(
      TemplateStore.getDaoshi_skill_level_sort(skill, tutor!.getSkillLvByIndex(place))?.add,
      kind,
    );
  }
  return sum;
}
export const tutorAdd = (tutor: number): number =>
  abilities.tutorAdd(tutor, app.tutorMgr.getTutorById(tutor)?.stars ?? 0, STORES.tutorSkills);

export function starSkillsAdd(artist: number): number {
  const star = app.starMgr.getStarById(artist);
  return star ? abilities.skillAdd(contenderOf(star), STORES.skills) : 0;
}

export function pveAdd(artist: number): number {
  const star = app.starMgr.getStarById(artist);
  return star ? abilities.abilityAdd(contenderOf(star), STORES, app.qiyeMgr.getPolicyAdd(STORES.policy)) : 0;
}

export const talentAdd = abilities.lineupAdd;

export function starForce(artist: number, extra = 0): number {
  const force = app.starMgr.getStarById(artist)?.starForce ?? 0;
  // The percentages are summed before they are applied: a force of 1000 with 20 and 10 gives 1300,
  // not 1320.
  return force * (1 + (pveAdd(artist) + extra) / 100);
}

export function teamForce(artists: readonly number[]): number {
  // Depends on the whole lineup, so it is worked out once and added to each artist's own per cent.
  const extra = talentAdd(artists);
  return artists.reduce((sum, id) => sum + starForce(id, extra), 0);
}
