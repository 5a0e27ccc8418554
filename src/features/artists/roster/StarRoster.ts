import { app } from '../../../core/base/app';
import { highestFirst } from '../../../core/base/highestFirst';
import { TextHelper } from '../../../core/base/text/TextHelper';
import { EngineEvent } from '../../../engine/events/EngineEvent';
import { StarRosterData } from '../../../objects/company/StarRosterData';
import { SyncEvent } from '../../../objects/sync/SyncEvent';
import type { UpdateMask } from '../../../objects/sync/UpdateMask';
import { TemplateStore } from '../../../templates/TemplateStore';
import { StarData } from '../StarData';

const { MAX_STAR_INI, MAX_STAR_STR, STAR_INT_STAR_ATTR } = StarRosterData;
/** The first place always belongs to the player himself, who counts as nobody's artist. */
const PLAYER = 1;

export const forceOf = (star: StarData) => star.starForce;
export const qualityOf = (star: StarData) => star.starTemp?.quality ?? 0;
const isOwned = (star: StarData) => star.starId > PLAYER;

/** The player's artists: a record for each place, with what the server keeps of it. */
export class StarRoster extends StarRosterData {
  static MAX_NUM = 60;
  /** No artist is trained any further. */
  static readonly MAX_LV = 999;

  private _stars: StarData[];

  constructor() {
    super();
    StarRoster.MAX_NUM = Math.max(StarRoster.MAX_NUM, TemplateStore.data.tb_artist?.length ?? 0);
    this._stars = Array.from({ length: StarRoster.MAX_NUM }, (_, i) => new StarData(i));
    this._after_update = this.onUpdate;
  }

  /** The records of all places. */
  get stars(): readonly StarData[] {
    return this._stars;
  }

  /** The record of a place, which counts from 0. */
  getStarByIndex(index: number): StarData | null {
    return this._stars[index] ?? null;
  }
  getStarById(id: number): StarData | null {
    return this._stars.find(({ starId }) => starId === id) ?? null;
  }
  isHaveStarById(id: number): boolean {
    return id > PLAYER && this.getStarById(id) !== null;
  }

  /** The player's artists, the strongest first. */
  get starList(): StarData[] {
    return this.starListUnsort.sort(highestFirst(forceOf, qualityOf, ({ starId }) => -starId));
  }
  get starListUnsort(): StarData[] {
    return this._stars.filter(isOwned);
  }
  get allQualityStar(): StarData[] {
    return this.starListUnsort;
  }

  /** Where a place comes in `starList`. */
  getPosByIndex(index: number): number {
    return Math.max(
      this.starList.findIndex((star) => star.index === index),
      0,
    );
  }

  calcStarsForce(): number {
    return this.starListUnsort.reduce((sum, { starForce }) => sum + starForce, 0);
  }

  /** How many artists have so many stars; the player counts here. */
  getStarCountByXing(stars = 1): number {
    return this._stars.filter(({ starId, starXing }) => starId > 0 && starXing >= stars).length;
  }

  override dispose(): void {
    this._stars = [];
    super.dispose();
  }

  private onUpdate(flags: number, ints: UpdateMask, texts: UpdateMask): void {
    if (flags & SyncEvent.OBJ_OPT_NEW) {
      for (const star of this._stars) this.updataStar(star);
      // The friendship of the artists shows on the player's phone.
      app.objectMgr.mainPlayerData?.updateAllStarMessage();
      this.event(EngineEvent.CHANGE);
      return;
    }
    const changed = this._stars.filter(
      ({ index }) =>
        ints.GetBits(index * MAX_STAR_INI, MAX_STAR_INI) || texts.GetBits(index * MAX_STAR_STR, MAX_STAR_STR),
    );
    for (const star of changed) {
      this.updataStar(star);
      star.event(EngineEvent.CHANGE, star);
    }
    this.event(EngineEvent.CHANGE, [changed.map(({ index }) => index)]);
  }

  private updataStar(star: StarData): void {
    const i = star.index;
    const each = <T>(count: number, read: (at: number) => T) =>
      Array.from({ length: count }, (_, k) => read(k));
    const attribute = (type: number) => this.GetFloat(i * MAX_STAR_INI + STAR_INT_STAR_ATTR + type);

    star.starId = i === 0 ? PLAYER : this.GetStarId(i);
    star.starAllName = this.GetStarName(i);
    star.starName = TextHelper.getPlayerName(star.starAllName);
    star.starStrengCost = this.GetStarSubItem(i);
    star.starLv = this.GetStarLv(i);
    star.starDebris = this.GetStarSuiPian(i);
    star.starBall = this.GetStarZhuZi(i);
    star.starStage = this.GetStarStage(i);
    star.starXing = this.GetStarStars(i);
    star.maxStarsXing = this.GetStarStarsReward(i);
    star.isTour = this.IsTouring(i);
    star.pubrelRefresh = this.IsGgFreeRefresh(i);
    star.equipIndex = each(4, (k) => this.GetStarEquipIndex(i, k));
    star.starSpellLv = each(4, (k) => this.GetStarSkillLv(i, k));
    star.attrTianFu = attribute(0);
    star.attrJiQiao = attribute(1);
    star.attrQiZhi = attribute(2);
    star.attrYiShu = attribute(3);
    star.attrCaihua = attribute(4);
    star.allFans = this.GetStarTotalFans(i);
    star.coreFans = this.GetStarCoreFans(i);
    star.coreLv = this.GetStarCoreLv(i);
    star.kGeCount = this.GetQuanMinKGeCount(i);
    star.energy = Math.max(star.maxEnergy - this.GetStarEnergy(i), 0);
    star.teamId = this.GetStarTeamId(i);
    star.starForce = Math.floor(this.GetStarForce(i));
    star.starLearnId = this.GetStarCoursesId(i);
    star.starClothesId = this.GetStarClotheId(i);
    star.carId = this.GetStarMountId(i);
    star.carIndex = this.GetStarMountIndex(i);
    star.titleId = this.GetStarTitleId(i);
    star.friendValue = this.GetStarFriendly(i);
    star.guideTutorId = this.GetStarAsstTutor(i);
    star.friendAwardFlags = star.friendAwardFlags.map((_, k) => this.GetStarFriendlyBit(i, k));
    star.isOpenHyh = this.IsCreateHyh(i);
    star.isRenameHyh = true;
    star.hyhName = this.GetStarHyhName(i);
    star.hyhLvGift = this.GetStarHyhLvGift(i);
    star.hyhBuyTimes = this.GetStarBuyMileage(i);
    star.jourTimes = this.GetStarMileage(i);
    star.journeyIds = each(3, (k) => this.GetStarJourneyId(i, k));
  }
}
