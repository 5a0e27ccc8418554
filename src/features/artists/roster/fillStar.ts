/*
 * Copies one slot of the roster that the server keeps into a StarData object, mostly field by
 * field. The slot is the record's own index, so that has to be right before the call. The record
 * is changed in place and nothing is returned. Energy and the award flags also depend on what the
 * record already holds.
 */
import { TextHelper } from '../../../core/text/TextHelper';
import { GRASSROOTS } from '../../../objects/artists';
import { StarRosterData } from '../../../objects/company/StarRosterData';
import type { StarData } from '../StarData';

const { MAX_STAR_INI, STAR_INT_STAR_ATTR } = StarRosterData;

/** Fills the record of a place with what the server keeps of it. */
export function fillStar(star: StarData, data: StarRosterData): void {
  const i = star.index;
  // Reads entries 0 to count - 1 into a new array, so a refill replaces the old list instead of
  // adding to it.
  const each = <T>(count: number, read: (at: number) => T) =>
    Array.from({ length: count }, (_, k) => read(k));
  // Floats of all slots lie in one flat run, MAX_STAR_INI apart. Attribute 2 of slot 3 is at 3 *
  // MAX_STAR_INI + STAR_INT_STAR_ATTR + 2.
  const attribute = (type: number) => data.GetFloat(i * MAX_STAR_INI + STAR_INT_STAR_ATTR + type);

  // Slot 0 takes its id from the constant and does not ask the roster.
  star.starId = i === 0 ? GRASSROOTS : data.GetStarId(i);
  star.starAllName = data.GetStarName(i);
  star.starName = TextHelper.getPlayerName(star.starAllName);
  star.starStrengCost = data.GetStarSubItem(i);
  star.starLv = data.GetStarLv(i);
  star.starDebris = data.GetStarSuiPian(i);
  star.starBall = data.GetStarZhuZi(i);
  star.starStage = data.GetStarStage(i);
  star.starXing = data.GetStarStars(i);
  star.maxStarsXing = data.GetStarStarsReward(i);
  star.isTour = data.IsTouring(i);
  star.pubrelRefresh = data.IsGgFreeRefresh(i);
  star.equipIndex = each(4, (k) => data.GetStarEquipIndex(i, k));
  star.starSpellLv = each(4, (k) => data.GetStarSkillLv(i, k));
  star.attrTianFu = attribute(0);
  star.attrJiQiao = attribute(1);
  star.attrQiZhi = attribute(2);
  star.attrYiShu = attribute(3);
  star.attrCaihua = attribute(4);
  star.allFans = data.GetStarTotalFans(i);
  star.coreFans = data.GetStarCoreFans(i);
  star.coreLv = data.GetStarCoreLv(i);
  star.kGeCount = data.GetQuanMinKGeCount(i);
  // The roster's number is taken off the maximum, so it counts energy spent: 30 of 100 leaves 70,
  // and 120 of 100 gives 0, not -20.
  star.energy = Math.max(star.maxEnergy - data.GetStarEnergy(i), 0);
  star.teamId = data.GetStarTeamId(i);
  star.starForce = Math.floor(data.GetStarForce(i));
  star.starLearnId = data.GetStarCoursesId(i);
  star.starClothesId = data.GetStarClotheId(i);
  star.carId = data.GetStarMountId(i);
  star.carIndex = data.GetStarMountIndex(i);
  star.titleId = data.GetStarTitleId(i);
  star.friendValue = data.GetStarFriendly(i);
  star.guideTutorId = data.GetStarAsstTutor(i);
  // The present length of the array decides how many flags are read. An empty array stays empty.
  star.friendAwardFlags = star.friendAwardFlags.map((_, k) => data.GetStarFriendlyBit(i, k));
  star.isOpenHyh = data.IsCreateHyh(i);
  star.isRenameHyh = true;
  star.hyhName = data.GetStarHyhName(i);
  star.hyhLvGift = data.GetStarHyhLvGift(i);
  star.hyhBuyTimes = data.GetStarBuyMileage(i);
  star.jourTimes = data.GetStarMileage(i);
  star.journeyIds = each(3, (k) => data.GetStarJourneyId(i, k));
}
