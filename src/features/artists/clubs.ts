import { app } from '../../core/app';
import { exact, whole } from '../../core/math/rounding';
import { PolicyKind } from '../../objects/company/policyKinds';
import { PlayerData } from '../../objects/player/PlayerData';
import type { Row } from '../../templates/rows';
import { TemplateStore } from '../../templates/TemplateStore';
import { StaffMgr } from '../staff/StaffMgr';
import type { StarData } from './StarData';

/** What the kinds of prestige help with. */
export const PrestigeEffect = { RELEASES: 1, FAN_CLUB: 2, OVERSEAS: 3 } as const;
/** The policy that brings fans. */
export const FANS_POLICY = PolicyKind.FANS;

/** What the rules of the fan clubs ask of the company. The server has its own answers. */
export interface ClubCompany {
  readonly scale: number;
  /** How many of an artist's fans can be core fans, as a fraction. */
  readonly share: number;
  /** The grade of the public relations, and what they take off the price of a journey. */
  readonly grade: number;
  readonly discount: number;
  /** How much faster an artist's club grows, as a fraction. */
  growth(artist: number): number;
}

export type Journey = Row<'tb_trip_type'>;
type Club = Pick<StarData, 'starTemp' | 'allFans' | 'coreFans' | 'coreLv' | 'jourTimes' | 'hyhBuyTimes'>;

export const { BM_TYPE_GGB: PUBLIC_RELATIONS } = PlayerData;
/** What the listed company adds to. */
const FANS_OF_LISTED = 6;

/** What is expected of a journey comes a little short. */
const CAUTION = 0.9;
const FREE_CLUBS = 8;
const CLUB_PRICE = 50;

const config = () => TemplateStore.getDevelop_configTempById(1);
const qualityOf = ({ starTemp }: Pick<StarData, 'starTemp'>) => (starTemp?.quality ?? 1) - 1;
/** So many fans found a club. */
export const fansToFound = (): number => TemplateStore.getTt_configTempById(1)?.fans ?? 0;

/** In diamonds, by how many clubs there are. */
export const clubPrice = (clubs: number): number => (clubs < FREE_CLUBS ? 0 : CLUB_PRICE);

/** What a club does now, and what it takes to rise. */
export const clubLevel = ({ coreLv }: Pick<Club, 'coreLv'>): Row<'tb_hyh_level'> | null =>
  TemplateStore.getHyh_levelTempById(coreLv + 1) ?? TemplateStore.getHyh_levelTempById(coreLv);

/** The core fans that its level asks of a club. */
export const fansNeeded = (club: Pick<Club, 'coreLv' | 'starTemp'>): number =>
  clubLevel(club)?.fens[qualityOf(club)] ?? 0;

/** The most core fans of an artist. */
export const mostCoreFans = ({ allFans }: Pick<Club, 'allFans'>, share: number): number =>
  whole(allFans * share);

/** How many journeys an artist can make in a day. */
export const mostJourneys = (club: Pick<Club, 'starTemp' | 'hyhBuyTimes'>): number =>
  (config()?.artist_quality_top[qualityOf(club)] ?? 0) + club.hyhBuyTimes;

export const canTravel = (club: Club, share: number): boolean =>
  club.jourTimes < mostJourneys(club) && club.coreFans < mostCoreFans(club, share);

export const hasGift = ({ coreLv, hyhLvGift }: Pick<StarData, 'coreLv' | 'hyhLvGift'>): boolean =>
  coreLv > hyhLvGift;

/** The journey that is offered in a place, if there is one. */
export const journeyAt = ({ journeyIds }: Pick<StarData, 'journeyIds'>, place: number): Journey | null =>
  journeyIds[place] ? TemplateStore.getTrip_typeTempById(journeyIds[place]) : null;

/** In banknotes; none if the company does not know its size. */
export function journeyPrice(journey: Journey, company: ClubCompany): number | undefined {
  const prices = TemplateStore.getQiye_zongheTempById(company.scale)?.xc_cost;
  if (!prices) return undefined;
  const rate = (config()?.cost_coefficient[company.grade] ?? 100) / 100;
  return Math.max(whole((prices[journey.quality - 1] ?? 0) * rate - company.discount), 0);
}

/** The core fans that a journey brings. */
export function expectedFans(
  club: Club & Pick<StarData, 'starId'>,
  journey: Journey | null,
  company: ClubCompany,
): number {
  const row = TemplateStore.getQiye_zongheTempById(company.scale);
  const settings = config();
  if (!journey || !row || !settings) return 0;
  const base =
    row.base_core *
    (settings.trip_quality[journey.quality - 1] ?? 0) *
    (settings.artist_quality[qualityOf(club)] ?? 0) *
    CAUTION;
  const room = Math.ceil(exact(club.allFans * company.share - club.coreFans));
  return Math.max(Math.min(whole(base * (1 + company.growth(club.starId))), room), 0);
}

/** The company of the player. */
export const ownCompany: ClubCompany = {
  get scale() {
    return app.player.GetCompanyScale();
  },
  get share() {
    return Number(app.bumenMgr.getBuildExtendRateEffectFun(PUBLIC_RELATIONS, 2));
  },
  get grade() {
    return app.player.getBumenForceIdx(PUBLIC_RELATIONS);
  },
  get discount() {
    return app.player.getBumenForceAward(PUBLIC_RELATIONS, this.grade);
  },
  growth: (artist) =>
    (app.qiyeMgr.getPolicyAdd(FANS_POLICY) +
      app.staffMgr.getBuildSkillAddByType(PUBLIC_RELATIONS, StaffMgr.STAFF_SKILL_HXFS)) /
      100 +
    app.pubrelMgr.getGgStarPrestigeEffectFun(artist, PrestigeEffect.FAN_CLUB) +
    app.zhengjiaohuiMgr.getEffadd(FANS_OF_LISTED),
};
