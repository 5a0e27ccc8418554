import { app } from '../../core/app';
import { EventDispatcher } from '../../engine/events/EventDispatcher';
import type { Row } from '../../templates/rows';
import { TemplateStore } from '../../templates/TemplateStore';

/** One place in the roster, and the artist who holds it. Fires `CHANGE` when the server has changed him. */
export class StarData extends EventDispatcher {
  starTemp: Row<'tb_artist'> | null = null;
  /** Whether the player has ever had the artist. */
  isSign = false;

  starAllName = '';
  /** The name as players read it. */
  starName = '';
  /** Items that went into the artist, as JSON: {id: count}. */
  starStrengCost = '';
  hyhName = '';
  starLv = 0;
  /** Parts of the contract, also of artists who have none. */
  starDebris = 0;
  starBall = 0;
  starStage = 0;
  starXing = 0;
  /** The stars that have been rewarded. */
  maxStarsXing = 0;
  isTour = false;
  pubrelRefresh = false;
  /** Numbers of the pieces that are worn, 0 for none. */
  equipIndex: readonly number[] = [];
  /** Levels of the skills in the order of the row, 0 for one that is locked. */
  starSpellLv: readonly number[] = [];
  attrTianFu = 0;
  attrJiQiao = 0;
  attrQiZhi = 0;
  attrYiShu = 0;
  attrCaihua = 0;
  allFans = 0;
  coreFans = 0;
  coreLv = 0;
  kGeCount = 0;
  energy = 0;
  maxEnergy = 0;
  teamId = 0;
  starForce = 0;
  /** Lessons learned. */
  starLearnId = 0;
  /** The outfit, 0 for the first one. */
  starClothesId = 0;
  carId = 0;
  carIndex = 0;
  titleId = 0;
  friendValue = 0;
  guideTutorId = 0;
  /** Whether each reward of the friendship has been taken. */
  friendAwardFlags: readonly boolean[] = (TemplateStore.data.tb_opinion ?? []).map(() => false);

  // The fan club.
  isOpenHyh = false;
  /** Whether another name costs something. */
  isRenameHyh = false;
  hyhLvGift = 0;
  hyhBuyTimes = 0;
  jourTimes = 0;
  journeyIds: readonly number[] = [];

  /** A mark of those who choose artists for a guild battle: this one has a place already. */
  isSZ = false;

  private artist = 0;

  /** The place counts from 0 and belongs to the artist with the next higher id. */
  constructor(public index: number) {
    super();
  }

  /** 0 while nobody holds the place. */
  get starId(): number {
    return this.artist;
  }
  set starId(id: number) {
    this.artist = id;
    this.starTemp = TemplateStore.getArtistTempById(id);
    if (!this.starTemp) return;
    this.isSign = true;
    this.maxEnergy = this.starTemp.physical;
  }

  getAttrByType(type: number): number | undefined {
    const value = this.exactAttribute(type);
    return value === undefined ? undefined : Math.floor(value);
  }
  /** With its fraction. */
  exactAttribute(type: number): number | undefined {
    const { attrTianFu, attrJiQiao, attrQiZhi, attrYiShu, attrCaihua } = this;
    return [attrTianFu, attrJiQiao, attrQiZhi, attrYiShu, attrCaihua][type];
  }

  hasLabel(genre: number): boolean {
    return this.starTemp?.best.includes(genre) ?? false;
  }

  /** 0 tired, 1 at ease, 2 lively. */
  getEnergyIdx(): number {
    const [tired = 0, , atEase = 0] = TemplateStore.getLz_configTempById(1)?.condition_physical ?? [];
    if (this.energy === tired) return 0;
    return this.energy > tired && this.energy <= atEase ? 1 : 2;
  }

  /** By how many per cent the artist is better in the guild battle of this season. */
  get battleAddRate(): number {
    const genres = app.groupMgr.getGroupBattleStyle();
    const add = TemplateStore.getJt_configTempById(1)?.add_fightnum ?? 0;
    return add * genres.filter((genre) => this.hasLabel(genre)).length;
  }
  get battleForce(): number {
    return this.starForce * (1 + this.battleAddRate / 100);
  }

  /** The rewards of the friendship that can be taken, as ids in `tb_opinion`. */
  getStarFriendAwardID(): number[] {
    return (TemplateStore.data.tb_opinion ?? [])
      .filter((row, i) => this.friendValue >= row.opinion && !this.friendAwardFlags[i])
      .map(({ id }) => id);
  }
}
