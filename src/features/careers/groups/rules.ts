import { highestFirst } from '../../../core/highestFirst';
import { MathUtil } from '../../../core/math/MathUtil';
import type { Row } from '../../../templates/rows';
import { TemplateStore } from '../../../templates/TemplateStore';

/** The company can have so many groups, with so many places each. The first two are those of the leads. */
export const SLOTS = 4;
export const PLACES = 8;
export const LEADS = 2;
/** Nobody below SR gets into a group. */
export const LEAST_QUALITY = 4;

/** An artist of the company, as far as groups ask about him. */
export interface Performer {
  readonly starId: number;
  readonly starForce: number;
  /** The group in which he has a place, 0 for none. */
  readonly teamId: number;
}

const settings = () => TemplateStore.getTt_configTempById(1);

// Artists.

/** Whether an artist is good enough, and best at one of the genres. */
export const suits = (
  { quality, best }: Row<'tb_artist'>,
  genres: readonly number[],
  least = LEAST_QUALITY,
): boolean => quality >= least && genres.some((genre) => best.includes(genre));

/** Everybody who could belong to a group. */
export function candidatesOf(group: number): number[] {
  const genres = TemplateStore.getTt_groupTempById(group)?.type;
  if (!genres) return [];
  return TemplateStore.data.tb_artist.filter((row) => suits(row, genres)).map(({ id }) => id);
}

/** How many trainees a group can have in a district. */
export function traineesAt(district: number): number {
  const steps: readonly number[] = settings()?.practise_open ?? [];
  for (let i = steps.length - 2; i >= 0; i -= 2) if (steps[i + 1] <= district) return steps[i];
  return 0;
}

/** The strongest artists who could belong to a group, and belong to none. */
export function traineesOf<T extends Performer>(group: number, artists: readonly T[], district: number): T[] {
  const candidates = candidatesOf(group);
  return artists
    .filter(({ starId, teamId }) => teamId === 0 && candidates.includes(starId))
    .sort(highestFirst(({ starForce }) => starForce))
    .slice(0, traineesAt(district));
}

const forceOf = (artists: readonly Performer[]) => artists.reduce((sum, { starForce }) => sum + starForce, 0);

/** Trainees count half. */
export const abilityOf = (members: readonly Performer[], trainees: readonly Performer[]): number =>
  Math.floor(forceOf(members) + forceOf(trainees) / 2);

// Levels.

type Level = Row<'tb_tt_lv'>;

export const levelOf = (group: number, level: number): Level | undefined =>
  TemplateStore.data.tb_tt_lv.filter(({ type }) => type === group)[level - 1];

/** The next level of the same group. */
export function levelAfter({ id, type }: Level): Level | undefined {
  const next = TemplateStore.getTt_lvTempById(id + 1);
  return next?.type === type ? next : undefined;
}

/** Whether a group is able enough to leave a level, and the company far enough. */
export const canLeave = (level: Level, ability: number, district: number): boolean =>
  ability >= level.ability && district >= level.type_limit;

/** The level that a rise leads to: it goes on as long as the group is able enough. */
export function targetOf(level: Level, ability: number, district: number): Level | undefined {
  let target = levelAfter(level);
  while (target && canLeave(target, ability, district)) {
    const next = levelAfter(target);
    if (!next) break;
    target = next;
  }
  return target;
}

/** What the levels behind one bring, up to another. */
export const rewardBetween = (from: Level, to: Level): number[] =>
  MathUtil.clearUpReward(
    TemplateStore.data.tb_tt_lv
      .filter(({ id }) => id > from.id && id <= to.id)
      .flatMap(({ reward }) => reward),
  );

/** What the bond of a group adds to its artists, in hundredths of a per cent. */
export const bondOf = (level: Level | undefined): number => level?.effect[1] ?? 0;

// Collections.

/** Whether so many per cent of all are there. */
export const isCollected = (owned: number, all: number, percent: number): boolean =>
  100 * owned >= percent * all;

export const archivesOf = (group: number): Row<'tb_tt_interpersonal'>[] =>
  TemplateStore.data.tb_tt_interpersonal.filter(({ type }) => type === group);

/** What the archives of a group add, as [attribute, value …]: 0 for an attribute that none brings yet. */
export const bonusOf = (group: number, isActive: (archive: number) => boolean): number[] =>
  MathUtil.clearUpReward(
    archivesOf(group).flatMap(({ id, add }) => [add[0], 0, ...(isActive(id) ? add : [])]),
  );
