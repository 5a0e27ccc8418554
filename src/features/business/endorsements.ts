import { readObject } from '../../core/readJson';
import { MINUTE } from '../../core/time';
import { Help, scaleHelp } from '../../objects/company/scaleHelp';
import type { Row } from '../../templates/rows';
import { TemplateStore } from '../../templates/TemplateStore';

const COINS = 2;

/** A brand with the artist who stands for it. */
export interface BrandInfo {
  /** Its row in `tb_business_word`. */
  readonly id: number;
  readonly name: string;
  /** What it says about itself. */
  readonly title: string;
  readonly star_id: number;
}

export const BrandState = { FOUND: 0, ACCEPTED: 1 } as const;

/** The brand that has been found or is being prepared. */
export interface Brand extends BrandInfo {
  /** How far it is prepared. */
  readonly exp: number;
  readonly state: number;
  readonly jiequ: number;
}

/** A brand that is on the market. */
export interface Endorsement extends BrandInfo {
  /** In server seconds. */
  readonly end_time: number;
  /** Its slot, by which requests name it. */
  readonly index: number;
}

const numberOf = (value: unknown): number => Number(value) || 0;

const readInfo = (data: Record<string, unknown>): BrandInfo => ({
  id: numberOf(data.id),
  name: `${data.name ?? ''}`,
  title: `${data.title ?? ''}`,
  star_id: numberOf(data.star_id),
});

export function readBrand(text: string): Brand | null {
  const data = readObject(text);
  if (!data) return null;
  const [exp, state, jiequ] = [data.exp, data.state, data.jiequ].map(numberOf);
  return { ...readInfo(data), exp, state, jiequ };
}

export function readEndorsement(text: string, index: number): Endorsement | undefined {
  const data = readObject(text);
  return data && { ...readInfo(data), end_time: numberOf(data.end_time), index };
}

export const qualityOf = ({ id }: BrandInfo): number =>
  TemplateStore.getBusiness_wordTempById(id)?.quality ?? 0;

/** What brands of this quality take and bring. */
export const termsOf = (brand: BrandInfo): Row<'tb_business'> | null =>
  TemplateStore.getBusinessTempById(qualityOf(brand));

/** How far a brand is prepared, from 0 to 1. One that needs nothing is ready. */
export function progressOf(brand: Brand): number {
  const needed = termsOf(brand)?.need_exp ?? 0;
  return needed > 0 ? Math.min(brand.exp / needed, 1) : 1;
}

/** What a company of a scale gets for an endorsement as soon as it is on the market; `more` is in per cent. */
export function completionReward(quality: number, scale: number, more: number): number[] {
  const company = TemplateStore.getQiye_zongheTempById(scale);
  const terms = TemplateStore.getBusinessTempById(quality);
  if (!company || !terms) return [];
  const coins = Math.floor((company.gold_award * terms.gold_award) / 100);
  return [...terms.award, COINS, Math.floor((coins * (100 + more)) / 100) + scaleHelp(scale, Help.COINS)];
}

/** The music coins that an endorsement has earned when it ends. */
export function marketIncome(brand: BrandInfo, scale: number): number {
  const base = TemplateStore.getQiye_zongheTempById(scale)?.gold_award ?? 0;
  return Math.floor(((termsOf(brand)?.time_award ?? 0) * base) / 100);
}

/** What it earns in an hour; `more` is in per cent. */
export function hourlyIncome(brand: BrandInfo, scale: number, more: number): number {
  const { time_award = 0, duration = 0 } = termsOf(brand) ?? {};
  const base = TemplateStore.getQiye_zongheTempById(scale)?.gold_award ?? 0;
  if (duration <= 0) return 0;
  const perHour = Math.floor(((time_award * base) / 100 / duration) * 60);
  return Math.floor((perHour * (100 + more)) / 100);
}

/** How long a brand stays on the market, in seconds. */
export const marketTime = (brand: BrandInfo): number => MINUTE * (termsOf(brand)?.duration ?? 0);
