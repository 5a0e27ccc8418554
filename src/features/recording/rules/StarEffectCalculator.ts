import { totalOf } from '../../../core/pairs';
import { ALL_ROUNDER, GRASSROOTS } from '../../../objects/artists';
import { TemplateStore } from '../../../templates/TemplateStore';
import type { StarData } from '../../artists/StarData';
import type { RecordStageSlot } from '../data/RecordStageSlot';
import { albumOf } from '../records/albums';
import { type Company, ownCompany } from './Company';

type Slots = readonly (RecordStageSlot | null | undefined)[];

/** What a mix of artist types brings, by `eff_type` in `tb_style_add`. */
export const TypeEffect = {
  NO_COUNTERS: 1,
  PRESALE: 2,
  ALL_1: 3,
  GOOD_AT_GENRE: 4,
  MORE_OF_A_TYPE: 6,
  ALL_2: 7,
} as const;
/** Kinds of skills, by `skill_type`. */
export const SkillEffect = { MAIN_ATTRIBUTE: 2, ALL_ATTRIBUTES: 3, LEAD_MAIN: 4, LEAD_ALL: 5 } as const;
/** What the papers write changes an artist, the sales of his records or those of a genre: kinds in `tb_event`. */
export const NewsEffect = {
  STRONGER: 1,
  WEAKER: 2,
  STAR_UP: 3,
  STAR_DOWN: 4,
  GENRE_UP: 5,
  GENRE_DOWN: 6,
} as const;
/** What the skill of an artist's title adds to. */
export const TITLE_RECORDING = 2;

export const seatedStars = (slots: Slots): StarData[] =>
  slots.flatMap((slot) => (slot?.star ? [slot.star] : []));

/** By how much artists do better or worse in a line-up, in per cent where nothing else is said. */
// biome-ignore lint/complexity/noStaticOnlyClass: one name for all effects, as pages ask for them
export class StarEffectCalculator {
  /** How many are good at the genre of the song, and how many there are of each of the three types. */
  static getStarTypeCountArr(slots: Slots): number[] {
    const counts = [0, 0, 0, 0];
    for (const slot of slots) {
      if (!slot?.star) continue;
      const style = slot.star.starTemp?.style ?? 0;
      if (slot.star.hasLabel(slot.cpStyle)) counts[0]++;
      for (const type of [1, 2, 3]) if (style === type || style === ALL_ROUNDER) counts[type]++;
    }
    const more = sumOf(TypeEffect.MORE_OF_A_TYPE, counts);
    if (more) counts[counts[1] + counts[2] === 0 ? 0 : counts[1] >= counts[2] ? 1 : 2] += more;
    return counts;
  }

  static getStarTypeEffect(kind: number, slots: Slots, company = ownCompany): number {
    if (!company.hasTypes) return 0;
    const counts = StarEffectCalculator.getStarTypeCountArr(slots);
    return kind === TypeEffect.NO_COUNTERS ? Math.min(metBy(kind, counts).length, 1) : sumOf(kind, counts);
  }

  static getAllStarEffect(slots: Slots, company = ownCompany): number {
    return StarEffectCalculator.getStarTypeEffect(TypeEffect.ALL_1, slots, company);
  }

  /** What the papers write about an artist. */
  static getMarketEffect(artist: StarData | number, { events }: Company = ownCompany): number {
    const id = typeof artist === 'number' ? artist : artist.starId;
    return events
      .filter(({ star_id }) => star_id === id)
      .reduce((sum, event) => sum + newsEffect(event.id), 0);
  }

  /** How the genre of his place suits an artist. */
  static getMusicStyleEffect(star: StarData, slots: Slots, index: number, company = ownCompany): number {
    const genre = TemplateStore.getRecord_genreTempById(slots[index]?.posStyle ?? 0);
    if (!company.hasPlaceGenres || !genre) return 0;
    const isCountered =
      company.hasCounters &&
      !StarEffectCalculator.getStarTypeEffect(TypeEffect.NO_COUNTERS, slots, company) &&
      genre.restrain.some((countered) => star.hasLabel(countered));
    return (star.hasLabel(genre.id) ? genre.qufeng_add : 0) - (isCountered ? genre.qufeng_sub : 0);
  }

  /** Who stands on the stage with others of his group: the artists by the number of the group. */
  static getTeamInfo(slots: Slots, { groups }: Company = ownCompany): Map<number, number[]> {
    const teams = new Map<number, number[]>();
    for (const { starId } of seatedStars(slots)) {
      const group = groups.find(({ members }) => members.includes(starId))?.id;
      if (group) teams.set(group, [...(teams.get(group) ?? []), starId]);
    }
    for (const [group, members] of teams) if (members.length < 2) teams.delete(group);
    return teams;
  }

  static getTeamEffect({ starId, teamId }: StarData, slots: Slots, company = ownCompany): number {
    const teams = StarEffectCalculator.getTeamInfo(slots, company);
    const group = company.groups.find(({ id }) => teams.get(id)?.includes(starId));
    return ((group?.bond ?? 0) * (teamId ? 1 : 0.5)) / 100;
  }

  /** What skills for a genre add to the main attribute of an artist, as a value. */
  static getMainAttrEffect(genre: number, star: StarData): number {
    return skillsForGenre(SkillEffect.MAIN_ATTRIBUTE, genre, star);
  }
  static getAllAttrEffect(genre: number, star: StarData): number {
    return skillsForGenre(SkillEffect.ALL_ATTRIBUTES, genre, star);
  }

  /** What the skills of a kind bring together. A locked skill counts like one of the first level here. */
  static getStarSkillEffect(type: number, slots: Slots): number {
    return slots
      .flatMap((slot) => (slot?.star && !slot.isNpc ? skillsOf(slot.star, type) : []))
      .reduce((sum, { adds, level }) => sum + (adds[level - 1] ?? adds[0] ?? 0), 0);
  }

  /** How much of his attributes an artist shows: who is tired shows less. */
  static getStarEnergy(star: StarData, company = ownCompany): number {
    if (!company.hasEnergy) return 100;
    const rates = TemplateStore.getLz_configTempById(1)?.condition_physical ?? [];
    return rates[2 * star.getEnergyIdx() + 1] ?? 100;
  }

  static getAlbumEffect(record: number, company = ownCompany): number {
    const album = albumOf(record);
    const level = album ? company.albumLevel(album) : 0;
    return TemplateStore.getAlbumTempById(album)?.zhuanshu_add[level - 1] ?? 0;
  }

  static getTitleEffect(artist: number, company = ownCompany): number {
    const title = artist > GRASSROOTS ? TemplateStore.getStar_titleTempById(company.titleOf(artist)) : null;
    return totalOf(title?.skill, TITLE_RECORDING);
  }

  static getStarZJDBEffect(artist: number, { charted }: Company = ownCompany): number {
    return charted.includes(artist) ? (TemplateStore.getHy_configTempById(1)?.artistadd ?? 0) : 0;
  }
}

/** Good news add their effect, bad news take it away, others concern no artist. */
export function newsEffect(event: number): number {
  const { type = 0, effect = 0 } = TemplateStore.getEventTempById(event) ?? {};
  return type === NewsEffect.STRONGER ? effect : type === NewsEffect.WEAKER ? -effect : 0;
}

/** The bonuses of a kind for which there are enough artists. */
const metBy = (kind: number, counts: readonly number[]) =>
  (TemplateStore.data.tb_style_add ?? []).filter(
    ({ eff_type, type, num }) => eff_type === kind && counts[type] >= num,
  );

const sumOf = (kind: number, counts: readonly number[]): number =>
  metBy(kind, counts).reduce((sum, { effect }) => sum + effect, 0);

/** The skills of a kind that an artist can have, with what they add by level and the level that he has. */
function skillsOf({ starTemp, starSpellLv }: StarData, type: number) {
  return (starTemp?.skill ?? []).flatMap((id, place) => {
    const row = TemplateStore.getArtist_skillTempById(id);
    if (row?.skill_type !== type) return [];
    const adds: readonly number[] = row.skill_add;
    const genres: readonly number[] = Array.isArray(row.extra) ? row.extra : [];
    return [{ adds, genres, level: starSpellLv[place] ?? 0 }];
  });
}

function skillsForGenre(type: number, genre: number, star: StarData): number {
  return skillsOf(star, type)
    .filter(({ genres }) => genres.includes(genre))
    .reduce((sum, { adds, level }) => sum + (adds[level - 1] ?? 0), 0);
}
