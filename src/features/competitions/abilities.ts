import { PolicyKind } from '../../objects/company/policyKinds';
import { TemplateStore } from '../../templates/TemplateStore';
import { showAdd } from '../artists/courses/course';

/** What counts of an artist who competes, to the player as to the server. */
export interface Contender {
  readonly id: number;
  readonly force: number;
  /** Levels of the skills in the order of his row, 0 for one that is locked. */
  readonly skills: readonly number[];
  /** Lessons learned. */
  readonly lessons: number;
  /** The tutor who guides him, 0 for none, and that one's stars. */
  readonly tutor: number;
  readonly tutorStars: number;
}

/** Where artists compete: the kinds of skills, their own and their tutors', that help there, and the kind of policy. */
export interface Field {
  readonly skills: readonly number[];
  readonly tutorSkills: readonly number[];
  readonly policy: number;
  readonly countsLessons: boolean;
}

/** Against other players. */
export const DRAFT: Field = {
  skills: [6, 12, 14],
  tutorSkills: [2],
  policy: PolicyKind.DRAFT,
  countsLessons: true,
};
/** Against other bosses, with all that helps in the stores. */
export const STORES: Field = {
  skills: [9, 12, 13],
  tutorSkills: [1, 2],
  policy: PolicyKind.STORES,
  countsLessons: false,
};

/** Whoever has this talent helps all with whom he stands in a lineup. */
export const ALL_TOGETHER = 38;

const sum = (numbers: readonly number[]) => numbers.reduce((all, one) => all + one, 0);

// All of these are per cent.

/** What the learned skills of some kinds add to an artist. */
export function skillAdd({ id, skills }: Contender, kinds: readonly number[]): number {
  const own: readonly number[] = TemplateStore.getArtistTempById(id)?.skill ?? [];
  const rows = own.map((skill) => TemplateStore.getArtist_skillTempById(skill));
  return sum(
    rows.map((row, i) => (row && kinds.includes(row.skill_type) ? (row.skill_add[skills[i] - 1] ?? 0) : 0)),
  );
}

/** What a tutor with so many stars adds to those whom he guides. */
export function tutorAdd(tutor: number, stars: number, kinds: readonly number[]): number {
  const row = TemplateStore.getDaoshiTempById(tutor);
  if (!row) return 0;
  const levels: readonly number[] = TemplateStore.getDaoshi_starSort(stars, row.stars)?.skill ?? [];
  const effects: readonly number[] = row.skill.flatMap(
    (skill: number, i: number) => TemplateStore.getDaoshi_skill_level_sort(skill, levels[i])?.add ?? [],
  );
  // Kind, value, kind, value …
  return sum(effects.filter((_, i) => i % 2 === 1 && kinds.includes(effects[i - 1])));
}

export function abilityAdd(artist: Contender, field: Field, policyAdd: number): number {
  const row = TemplateStore.getArtistTempById(artist.id);
  return (
    skillAdd(artist, field.skills) +
    tutorAdd(artist.tutor, artist.tutorStars, field.tutorSkills) +
    (row && field.countsLessons ? showAdd(row, artist.lessons) : 0) +
    policyAdd
  );
}

/** What a lineup adds to everybody in it. */
export function lineupAdd(artists: readonly number[]): number {
  const add = TemplateStore.getArtist_skillTempById(ALL_TOGETHER)?.skill_add[0] ?? 0;
  return add * artists.filter((id) => TemplateStore.getArtistTempById(id)?.stunt === ALL_TOGETHER).length;
}

export const forceWith = (force: number, add: number): number => (force * (100 + add)) / 100;
