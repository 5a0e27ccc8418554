import { MusicData } from '../../../objects/company/MusicData';
import { PolicyKind } from '../../../objects/company/policyKinds';
import type { Row } from '../../../templates/rows';
import { TemplateStore } from '../../../templates/TemplateStore';
import { lineUpAdd } from '../../artists/courses/course';
import type { StarData } from '../../artists/StarData';
import type { RecordStageSlot } from '../data/RecordStageSlot';
import { albumOf } from '../records/albums';
import { type Company, ownCompany } from './Company';
import {
  StarEffectCalculator as Effects,
  newsEffect,
  SkillEffect,
  seatedStars,
  TypeEffect,
} from './StarEffectCalculator';

type Song = Row<'tb_changpian'>;

const { SALES_TYPE_ZHIXIAO, SALES_TYPE_SHENHUA } = MusicData;
const ATTRIBUTES = 5;

const sum = (values: readonly number[]) => values.reduce((all, value) => all + value, 0);

/**
 * What a line-up brings to a song, by attribute. Each place also learns the share of who stands there. The bonuses
 * of an artist are a list with names, so that a wrong one can be found.
 */
export function getMusicAttr(song: Song, slots: readonly RecordStageSlot[], company = ownCompany): number[] {
  const totals = Array<number>(ATTRIBUTES).fill(0);
  const lead = leadOf(slots);
  const [genre] = song.label;
  const ofType = (kind: number) => Effects.getStarTypeEffect(kind, slots, company);
  const forAll = {
    types: ofType(TypeEffect.ALL_1) + ofType(TypeEffect.ALL_2),
    policy: company.policyAdd(PolicyKind.RECORDING),
  };
  const goodAtGenre = ofType(TypeEffect.GOOD_AT_GENRE);

  slots.forEach((slot, i) => {
    const { star, attrArr } = slot;
    slot.force = 0;
    if (!star) return;
    const percents = {
      ...forAll,
      news: Effects.getMarketEffect(star, company),
      group: Effects.getTeamEffect(star, slots, company),
      skills: Effects.getAllAttrEffect(genre, star),
      courses: star.starTemp?.learn ? lineUpAdd(star.starTemp, star.starLearnId) : 0,
      genre: star.hasLabel(genre) ? goodAtGenre : 0,
      lead: star === lead ? Effects.getStarSkillEffect(SkillEffect.LEAD_ALL, slots) : 0,
      chart: Effects.getStarZJDBEffect(star.starId, company),
      ...(slot.isSpecial && ownSong(song, star, company)),
    };
    const factor = 1 + sum(Object.values(percents)) / 100;
    const mainAdd =
      Effects.getMainAttrEffect(genre, star) +
      (star === lead ? Effects.getStarSkillEffect(SkillEffect.LEAD_MAIN, slots) : 0);
    const shown =
      (Effects.getStarEnergy(star, company) + Effects.getMusicStyleEffect(star, slots, i, company)) / 100;
    const main = star.starTemp?.attr_type[0];
    for (const type of attrArr) {
      const value = ((star.getAttrByType(type) ?? 0) * factor + (type === main ? mainAdd : 0)) * shown;
      totals[type] += value;
      slot.force += value;
    }
  });
  return totals;
}

/** The strongest artist; nobody leads without any force. */
function leadOf(slots: readonly RecordStageSlot[]): StarData | undefined {
  let lead: StarData | undefined;
  for (const star of seatedStars(slots)) if (star.starForce > (lead?.starForce ?? 0)) lead = star;
  return lead;
}

/** What an artist gains by singing his own song. */
const ownSong = (song: Song, { starId, starTemp }: StarData, company: Company) => ({
  own: song.only_stars_val,
  album: Effects.getAlbumEffect(song.id, company),
  title: Effects.getTitleEffect(starId, company),
  outfits: sum(
    (starTemp?.clothe ?? [])
      .filter((outfit) => company.ownsOutfit(outfit))
      .map((outfit) => TemplateStore.getClotheTempById(outfit)?.skill ?? 0),
  ),
});

/** The two attributes that matter most for a song, and how much of each it wants: [type, target, type, target]. */
export function getRecordAttrTarget(song: Song, isGold: boolean, company = ownCompany): number[] {
  const counts = new Map<number, number>();
  for (const type of song.attr) counts.set(type, (counts.get(type) ?? 0) + 1);
  const steps = TemplateStore.getLz2_guochangTempById(company.scale)?.shuxing_ability ?? [];
  const raise = isGold ? 1 + (TemplateStore.getLz_configTempById(1)?.gold_target ?? 0) / 100 : 1;
  return [...counts]
    .map(([type, count]) => ({ type, count }))
    .sort(sortObj)
    .slice(0, 2)
    .flatMap(({ type, count }, rank) => [type, (steps[2 * (song.quality - 1) + rank] ?? 0) * count * raise]);
}

interface Counted {
  type: number;
  count: number;
}
export const sortObj = (a: Counted, b: Counted): number => b.count - a.count || a.type - b.type;

/** Only songs of albums have targets. */
export function isArriveAttrTarget(
  song: Song,
  slots: readonly RecordStageSlot[],
  isGold: boolean,
  company = ownCompany,
): boolean {
  if (song.is_boom || !albumOf(song.id)) return false;
  const totals = getMusicAttr(song, slots, company);
  const targets = getRecordAttrTarget(song, isGold, company);
  return targets.every((target, i) => i % 2 === 0 || totals[targets[i - 1]] >= target);
}

/** A score as players read it. It is a sum of fractions, and what makes a whole point may end a hair short of it. */
export const wholeScore = (score: number): number => Math.floor(score + 1e-6);

/** How well a record with a score sells, as one of the `SALES_TYPE_` codes. The modes have limits of their own. */
export function getScoreIDByScore(
  score: number,
  isGold: boolean,
  mode: 0 | 1 | 2,
  company = ownCompany,
): number {
  const row = TemplateStore.getLz2_guochangTempById(company.scale);
  const steps: readonly number[] = (isGold ? row?.record_gold_score : row?.record_base_score) ?? [];
  const next = steps.findIndex((step) => step > score);
  const limits = TemplateStore.getModel_maxTempById(isGold ? 2 : 1);
  const limit = limits?.[`model_${(mode + 1) as 1 | 2 | 3}`] ?? SALES_TYPE_SHENHUA;
  return Math.min(next < 0 ? SALES_TYPE_SHENHUA : Math.max(next, SALES_TYPE_ZHIXIAO), limit);
}

/** Sales from which a record has each grade, beginning with the first. Gold records have steps of their own. */
export function saleSteps(scale: number, isGold: boolean): readonly number[] {
  const row = TemplateStore.getLz2_guochangTempById(scale);
  return (isGold ? row?.record_gold_sale : row?.record_base_sale) ?? [];
}

/** What the papers write about some artists, together. */
export const getDCAllAttr = (artists: readonly number[], { events }: Company = ownCompany): number =>
  sum(events.filter(({ star_id }) => artists.includes(star_id)).map(({ id }) => newsEffect(id)));

/** What closed places ask for, and how much of it stands on the stage: [genre, have, need …]. */
export function getLockPosState(slots: readonly RecordStageSlot[]): number[] {
  const locked = slots.filter(({ isNeedLock }) => isNeedLock).at(-1);
  const stars = slots.flatMap(({ isNeedLock, star }) => (star && !isNeedLock ? [star] : []));
  return (locked?.openCondition ?? []).map((value, i, all) =>
    i % 3 === 1 ? stars.filter((star) => star.hasLabel(all[i - 1])).length : value,
  );
}
