/*
 * Runs the fan clubs of artists: founding, renaming, journeys, offers, gifts and bought journeys,
 * and what clubs add to a record. The requests look up the artist, drop what is not allowed, take
 * the price and only then write to the roster. The formulas for prices, caps and fans are shared
 * with the client sources and get the state of the company from companyOf. A new day resets the
 * daily counters, and a grown company starts with two clubs. Ids of artists start at one, places
 * in the roster at zero, hence the many "id - 1".
 */
import { itemIds } from '../../../content/tables/ids';
import {
  type ClubCompany,
  clubLevel,
  clubPrice,
  expectedFans,
  FANS_POLICY,
  fansNeeded,
  hasGift,
  journeyAt,
  journeyPrice,
  mostCoreFans,
  mostJourneys,
  PrestigeEffect,
  PUBLIC_RELATIONS,
} from '../../../src/features/artists/clubs';
import type { StarData } from '../../../src/features/artists/StarData';
import { prestigeBonus } from '../../../src/features/careers/titles/titles';
import { mostFans } from '../../../src/features/careers/trips/trips';
import { StaffMgr } from '../../../src/features/staff/StaffMgr';
import { OprateCode } from '../../../src/net/protocol/OprateCode';
import { GRASSROOTS } from '../../../src/objects/artists';
import { StarRosterData } from '../../../src/objects/company/StarRosterData';
import { ArtistQuality } from '../../../src/objects/qualities';
import { gradeOf, usefulAbility } from '../../game/ability';
import { artistsOf } from '../../game/artists';
import { count } from '../../game/deeds';
import { everyDay } from '../../game/everyDay';
import { found } from '../../game/found';
import { give, pay, showReward } from '../../game/goods';
import { pick } from '../../game/luck';
import { on } from '../../game/on';
import type { Player } from '../../game/Player';
import { TemplateStore } from '../../game/tables';
import { policyAdd, starOf, vipOf } from '../recording/company';
import { skillOf } from '../staff/skills';
import { fansBonus } from '../stocks/value';

const { MAX_STAR_INI, STAR_INT_STAR_BIT0 } = StarRosterData;
/**
 * Numbers of bits in the flags that the roster keeps for each artist.
 */
const [HAS_REFRESHED, HAS_CLUB] = [3, 4];
const OFFERS = [0, 1, 2];
const { OPRATE_GONGGUAN } = OprateCode;
const { diamond, banknote } = itemIds;

/**
 * Gathers what the shared club formulas need to know of the company. Missing table rows count as
 * zero, so a department without an extension row gives a share of 0.
 */
const companyOf = (player: Player): ClubCompany => {
  const { data, stars } = player;
  const scale = data.GetCompanyScale();
  const extension = data.GetBuildExtendLv(PUBLIC_RELATIONS - 1);
  const lessForAbility = TemplateStore.getQiye_zongheTempById(scale)?.ggb_cost_decrease ?? 0;
  const skill = skillOf(player, StaffMgr.STAFF_SKILL_HXFS, PUBLIC_RELATIONS);
  return {
    scale,
    share: (TemplateStore.getBumen_buildTempById(extension)?.add_2 ?? 0) / 1000,
    grade: gradeOf(player, PUBLIC_RELATIONS),
    discount: Math.floor(lessForAbility * usefulAbility(player, PUBLIC_RELATIONS)),
    // A function, since prestige differs from artist to artist. Policy, skill and prestige are per
    // cents, while fansBonus is added as a fraction: 10, 5 and 5 make 0.2 before the bonus.
    growth: (artist) =>
      (policyAdd(player, FANS_POLICY) +
        skill +
        prestigeBonus((type) => stars.GetStarPrestigeLv(artist - 1, type - 1), PrestigeEffect.FAN_CLUB)) /
        100 +
      fansBonus(player),
  };
};

/**
 * The flags of all artists lie in one array with MAX_STAR_INI entries for each, so the place picks
 * the block and the constant the entry in it.
 */
const setFlag = ({ stars }: Player, place: number, flag: number, isSet: boolean) =>
  stars.SetBit(place * MAX_STAR_INI + STAR_INT_STAR_BIT0, flag, isSet);

const artists = (player: Player): StarData[] => artistsOf(player).map(({ id }) => starOf(player, id)!);

export const hasClub = (player: Player): boolean => artists(player).some(({ isOpenHyh }) => isOpenHyh);

/** Whether a club of the company can still win somebody over. */
export function canWinFans(player: Player): boolean {
  const { share } = companyOf(player);
  // The same limit at which travel turns a journey down.
  return artists(player).some((star) => star.isOpenHyh && star.coreFans < mostCoreFans(star, share));
}

/**
 * Finds the artist only if he has an open club. The requests about an existing club go through
 * here, so an unknown id, a grassroots one or an artist without a club ends them without an
 * answer.
 */
function clubOf(player: Player, id: number): StarData | undefined {
  const star = id > GRASSROOTS ? starOf(player, id) : null;
  return star?.isOpenHyh ? star : undefined;
}

/** What their clubs do for a record of some artists: copies more, and how many per cent more fans come to its sale. */
export function clubAdd(player: Player, singers: readonly number[]): { copies: number; turnout: number } {
  // Singers without a club, or whose level has no row, drop out of the list here.
  const levels = singers.flatMap((id) => {
    const club = clubOf(player, id);
    return (club && clubLevel(club)) || [];
  });
  // Copies are summed, turnout is averaged over all singers, with or without a club: rates of 6
  // and 3 among three singers give 3. The 1 keeps an empty list from dividing by zero.
  return {
    copies: levels.reduce((sum, { add_sale }) => sum + add_sale, 0),
    turnout: levels.reduce((sum, { rate }) => sum + rate, 0) / Math.max(singers.length, 1),
  };
}

/** Three journeys, each another one. The best are rare. */
function offerJourneys({ stars }: Player, place: number): void {
  // Each journey is put in 8 - quality times, so quality 1 is in the draw seven times and quality
  // 7 once. A quality above 8 would make the array length negative and throw.
  const rest = TemplateStore.data.tb_trip_type.flatMap(({ id, quality }) =>
    Array<number>(8 - quality).fill(id),
  );
  for (const offer of OFFERS) {
    const id = pick(rest) ?? 0;
    stars.SetStarJourneyId(place, offer, id);
    // Takes out every copy of the drawn journey, so that it cannot be offered twice. The filtered
    // list is built before splice empties the old one.
    rest.splice(0, rest.length, ...rest.filter((other) => other !== id));
  }
}

/**
 * Neither checks nor charges anything. The request to found a club does both first, while the
 * setup of a grown company calls this directly.
 */
function open(player: Player, id: number, name: string): void {
  setFlag(player, id - 1, HAS_CLUB, true);
  player.stars.SetStarHyhName(id - 1, name);
  offerJourneys(player, id - 1);
}

/** Tells whoever chose a name that cannot be. */
function isName(player: Player, name: string): boolean {
  // One to seven letters, digits or Chinese characters; spaces, punctuation and an empty name
  // fail.
  const isGood = /^[a-zA-Z一-龥0-9]{1,7}$/.test(name);
  if (!isGood) player.tell(OPRATE_GONGGUAN, OprateCode.OPRATE_GONGGUAN_HYH_NAME);
  return isGood;
}

on('gongguan_create_hyh', (player, { star_id: id, name }) => {
  const star = id > GRASSROOTS ? starOf(player, id) : null;
  const level = TemplateStore.getDevelop_configTempById(1)?.hyh_open ?? 0;
  if (!star?.starTemp || star.isOpenHyh || star.isTour) return;
  // The name is checked last because isName answers the player; the other refusals are silent.
  if (star.starTemp.quality < ArtistQuality.SR || star.starLv < level || !isName(player, name)) return;
  // The price depends on how many clubs there are before this one.
  const clubs = artists(player).filter(({ isOpenHyh }) => isOpenHyh).length;
  if (!pay(player, [diamond, clubPrice(clubs)])) return;
  open(player, id, name);
  count(player, 'founding');
  player.tell(OPRATE_GONGGUAN, OprateCode.OPRATE_GONGGUAN_HYH_SUCCESS);
});

on('gongguan_rename_hyh', (player, { star_id: id, name }) => {
  const star = clubOf(player, id);
  // The present name is turned away before payment, so that renaming to the same name costs
  // nothing.
  if (!star || star.hyhName === name || !isName(player, name)) return;
  if (pay(player, TemplateStore.getDevelop_configTempById(1)!.rename_cost))
    player.stars.SetStarHyhName(id - 1, name);
});

/** A club travels, and rises as far as its core fans carry it. */
function travel(player: Player, id: number, offer: number, result: number): void {
  const { stars } = player;
  const [star, company] = [clubOf(player, id), companyOf(player)];
  if (!star) return;
  // Comes before price and count, so a full club gets the failure answer even if it has no
  // journeys left.
  if (star.coreFans >= mostCoreFans(star, company.share)) {
    player.tell(OPRATE_GONGGUAN, OprateCode.OPRATE_GONGGUAN_JOURNEY_FAIL);
    return;
  }
  const journey = journeyAt(star, offer);
  const price = journey && journeyPrice(journey, company);
  // A missing offer leaves the price undefined and stops here, but a price of 0 is a number and
  // goes on.
  if (typeof price !== 'number' || star.jourTimes >= mostJourneys(star)) return;
  if (!pay(player, [banknote, price])) return;
  // Reckoned before the core fans and the level change, as the formula reads the star.
  const fans = expectedFans(star, journey, company);
  const { coreLv } = star;
  star.coreFans += fans;
  // Can climb several levels at once. At level 2 the row must have id 3 and its fans must be
  // reached; where clubLevel has no next row, the loop ends. The setters below store the result.
  while (clubLevel(star)?.id === star.coreLv + 1 && star.coreFans >= fansNeeded(star)) star.coreLv++;
  stars.SetStarCoreFans(id - 1, star.coreFans);
  stars.SetStarCoreLv(id - 1, star.coreLv);
  stars.SetStarMileage(id - 1, star.jourTimes + 1);
  // Each journey replaces all three offers, not just the one taken.
  offerJourneys(player, id - 1);
  count(player, 'touring');
  // The title is 1 if the club has risen by this journey and 0 if not.
  player.tell(OPRATE_GONGGUAN, result, JSON.stringify({ fans, title: Number(star.coreLv > coreLv) }));
}

on('gongguan_journey', (player, { star_id, index }) =>
  travel(player, star_id, index, OprateCode.OPRATE_GONGGUAN_JOURNEY),
);
on('gongguan_fast_journey', (player, { star_id }) => {
  const star = clubOf(player, star_id);
  // The first offer may be number 0, so the result is compared with undefined and not tested for
  // truth.
  const first = star ? OFFERS.find((offer) => journeyAt(star, offer)) : undefined;
  if (first !== undefined) travel(player, star_id, first, OprateCode.OPRATE_GONGGUAN_FAST_JOURNEY);
});

on('gongguan_refresh', (player, { star_id: id }) => {
  const star = clubOf(player, id);
  if (!star) return;
  // While the flag is unset, pay is not even called and the refresh is free. Setting it afterwards
  // makes the next ones cost until the new day.
  if (star.pubrelRefresh && !pay(player, TemplateStore.getDevelop_configTempById(1)!.public_refresh_cost))
    return;
  setFlag(player, id - 1, HAS_REFRESHED, true);
  offerJourneys(player, id - 1);
});

on('star_core_fans_gift', (player, { star_id: id }) => {
  const star = clubOf(player, id);
  if (!star || !hasGift(star)) return;
  // Gifts are taken one level at a time and in order: after gift 1 comes the row of level 2, even
  // if the club stands higher.
  const level = star.hyhLvGift + 1;
  const { reward } = TemplateStore.getHyh_levelTempById(level)!;
  player.stars.SetStarHyhLvGift(id - 1, level);
  give(player, reward);
  showReward(player, reward);
});

on('buy_star_mileage', (player, { star_id: id }) => {
  const star = clubOf(player, id);
  // The price goes by the number of the purchase: after two bought journeys row 3 applies. Without
  // a VIP row the limit is 0 and nothing can be bought.
  const price = TemplateStore.getVip_buyTempById((star?.hyhBuyTimes ?? 0) + 1)?.buy_star_mileage;
  if (!star || !price || star.hyhBuyTimes >= (vipOf(player)?.star_mileage ?? 0)) return;
  if (pay(player, price)) player.stars.SetStarBuyMileage(id - 1, star.hyhBuyTimes + 1);
});

everyDay((player) => {
  // Here index is already the place in the roster, so nothing is subtracted. Core fans, levels and
  // offers outlast the day.
  for (const { index, isOpenHyh } of artists(player)) {
    if (!isOpenHyh) continue;
    player.stars.SetStarMileage(index, 0);
    player.stars.SetStarBuyMileage(index, 0);
    setFlag(player, index, HAS_REFRESHED, false);
  }
});

/** Clubs of a grown company: the artist, how many of a hundred fans are core fans, and the gifts that he has taken. */
const clubs = [
  [15, 6, 1],
  [20, 3, 0],
] as const;

found((player, isGrown) => {
  if (!isGrown) return;
  const { stars, data } = player;
  // Known artists have won over a part of the town.
  for (const { index, starTemp } of artists(player)) {
    // Spreads the artists between 0.15 and 0.69 of their most fans, the same way each time: index
    // 14 gives 98 % 10 = 8 and so 0.63.
    const part = 0.15 + ((index * 7) % 10) * 0.06;
    if (starTemp!.quality >= ArtistQuality.SR)
      stars.SetStarTotalFans(index, Math.floor(mostFans(starTemp, data.GetCompanyScale()) * part));
  }
  // Has to follow the loop above, because core fans are a percentage of all fans: of 10,000 fans,
  // 6 per cent make 600. The level then climbs as it does after a journey.
  for (const [id, percent, gifts] of clubs) {
    const star = starOf(player, id)!;
    open(player, id, `${star.starTemp!.name}后援会`);
    star.coreFans = Math.floor((star.allFans * percent) / 100);
    while (clubLevel(star)?.id === star.coreLv + 1 && star.coreFans >= fansNeeded(star)) star.coreLv++;
    stars.SetStarCoreFans(id - 1, star.coreFans);
    stars.SetStarCoreLv(id - 1, star.coreLv);
    stars.SetStarHyhLvGift(id - 1, gifts);
  }
});
