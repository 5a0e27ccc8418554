import { pairsOf } from '../../core/pairs';
import type { Row } from '../../templates/rows';
import { TemplateStore } from '../../templates/TemplateStore';

// How tutors grow and what that takes. The pages show it, and the local server goes by it.

type Template = Row<'tb_daoshi'>;

/** How far a tutor has come; `szLv` is what he has studied. */
export interface Growth {
  readonly lv: number;
  readonly szLv: number;
  readonly stars: number;
}

const TYPES = [0, 1, 2, 3, 4];
/** The main attribute grows so many times as fast. */
const MAIN = 5;

const config = () => TemplateStore.getDaoshi_configTempById(1);
const study = (level: number) => TemplateStore.getDaoshi_shenzaoTempById(level);

// Levels.

/** Nothing takes him any higher. */
export function isFullyGrown({ shenzao_limit }: Template, lv: number): boolean {
  const last = study(shenzao_limit);
  return !last || lv >= last.lv;
}

/** He must study once he has reached what his studies allow. */
export const canLevel = (tutor: Template, lv: number, szLv: number): boolean =>
  !isFullyGrown(tutor, lv) && lv < (study(szLv)?.lv ?? 0);

/** The experience from a level to the next. */
export function levelExp(quality: number, lv: number): number {
  const row = TemplateStore.getDaoshi_levelTempById(Math.min(lv, TemplateStore.data.tb_daoshi_level.length));
  return row?.exp[quality - 1] ?? 0;
}

/** What is missing until he must study. */
export function missingExp(tutor: Template, { lv, szLv }: Growth, exp: number): number {
  let missing = -exp;
  for (let level = lv; canLevel(tutor, level, szLv); level++) missing += levelExp(tutor.stars, level);
  return Math.max(missing, 0);
}

/** What brings experience, each with how much of it. The first is what a tutor is raised with. */
export function lessons(): [item: number, exp: number][] {
  return pairsOf(config()?.tutor_add_exp);
}

// Studies.

export const hasStudiedAll = ({ shenzao_limit }: Template, szLv: number): boolean =>
  szLv >= Math.min(shenzao_limit, TemplateStore.data.tb_daoshi_shenzao.length);

export const canStudy = (tutor: Template, szLv: number, companyLevel: number): boolean =>
  !hasStudiedAll(tutor, szLv) && companyLevel >= (study(szLv)?.level_limit ?? Number.POSITIVE_INFINITY);

export const studyCost = (quality: number, szLv: number): readonly number[] =>
  study(szLv)?.[`cost_${quality}` as 'cost_3'] ?? [];

// Stars.

export const starRow = (quality: number, stars: number) => TemplateStore.getDaoshi_starSort(stars, quality);

export function mostStars(quality: number): number {
  let stars = 0;
  while (starRow(quality, stars + 1)) stars++;
  return stars;
}

// What it brings.

/** The five attributes, or nothing for a growth that the tables do not know. */
export function attributesAt(tutor: Template, { lv, szLv, stars }: Growth): number[] {
  const level = TemplateStore.getDaoshi_levelTempById(lv);
  const studied = study(szLv);
  const star = starRow(tutor.stars, stars);
  const speed = config()?.quality_add[tutor.stars - 1];
  if (!level || !studied || !star || speed === undefined) return [];
  return TYPES.map((type) => {
    const isMain = type === tutor.major_attr;
    const grown = (level.total_attr + studied.add_attr) * (isMain ? MAIN : 1) * speed;
    return Math.floor(tutor.attr[2 * type + 1] + grown + (isMain ? star.add_main : star.add));
  });
}

/** By how many per cent a tutor helps an artist, if one of his genres is the artist's. */
export function genreBonus(tutor: Template | null, artist: Row<'tb_artist'> | null): number {
  if (!tutor || !artist?.best || !tutor.qufeng.some((genre) => artist.best.includes(genre))) return 0;
  return config()?.qufeng_add[tutor.stars - 1] ?? 0;
}
