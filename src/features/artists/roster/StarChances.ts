import { app } from '../../../core/app';
import { readList } from '../../../core/readJson';
import { ItemData } from '../../../objects/player/ItemData';
import { ArtistQuality } from '../../../objects/qualities';
import type { Column, Row } from '../../../templates/rows';
import { TemplateStore } from '../../../templates/TemplateStore';
import { SystemId } from '../../../ui/registry/SystemId';
import { affordable } from '../../../ui/root/affordable';
import { isOpen } from '../../../ui/root/gates';
import { canTravel, hasGift, ownCompany } from '../clubs';
import { stageCost, trainingCost, universalFor } from '../costs';
import { showAdd } from '../courses/course';
import { gradeStep, levelStep } from '../equipment/growth';
import type { StarEquip } from '../equipment/StarEquip';
import { mostFansIn } from '../fans';
import type { StarData } from '../StarData';
import { StarLists } from './StarLists';
import { qualityOf, StarRoster } from './StarRoster';

const EQUIPMENT_PLACES = [0, 1, 2, 3];
/** Places in the stores for artists and for tutors. */
const ARTIST_PLACES = 8;
const TUTOR_PLACES = 9;

const district = () => app.player.GetJieQu();

/** What can be done for an artist right now, which is what red dots tell. */
export class StarChances extends StarLists {
  /** Looks at the artists that the player cares for. */
  starCanOpt(): boolean {
    if (!isOpen(SystemId.SYS_STAR)) return false;
    return this.starList.some(
      (star) =>
        (qualityOf(star) >= ArtistQuality.SSR || star.starStrengCost !== '') && this.canStarStreng(star),
    );
  }

  canStarStreng(star: StarData): boolean {
    return (
      this.starCanTrain(star) ||
      this.starEuipWear(star) ||
      this.starEquipStreng(star) ||
      this.starCanUpgrade(star) ||
      this.canStarLearn(star)
    );
  }

  // Training.

  starCanTrain(star: StarData): boolean {
    const { starLv, starStage, starTemp } = star;
    if (!starTemp || starLv >= StarRoster.MAX_LV) return false;
    const stage = TemplateStore.getTrain_limitTempById(starStage + 1);
    if (stage && starLv >= stage.limit)
      return stage.rank_limit <= district() && affordable(stageCost(starTemp, starStage + 1));
    if (!TemplateStore.getTrainTempById(starLv + 1)) return false;
    const [, price] = trainingCost(starTemp.quality, starLv);
    return app.player.GetDollar() >= price;
  }

  /** What the next level costs. */
  getTrainCost(level: number, quality: number): readonly number[] {
    return TemplateStore.getTrainTempById(level)?.[`cost_${quality}`] ?? [0, 0];
  }

  // Equipment.

  starEuipWear(star: StarData): boolean {
    const { equipMgr } = app;
    if (!star.starTemp || !isOpen(SystemId.SYS_YRSP)) return false;
    return star.starTemp.attr_type.some((type, place) => {
      const worn = star.equipIndex[place] ?? 0;
      return equipMgr.getWorn(worn)
        ? equipMgr.haveUnwearEquipHigher(type, worn, star)
        : equipMgr.havaUnwearEquipByType(type);
    });
  }

  starEquipStreng(star: StarData): boolean {
    if (!isOpen(SystemId.SYS_YRSP)) return false;
    return EQUIPMENT_PLACES.some((place) => {
      const piece = app.equipMgr.getWorn(star.equipIndex[place]);
      return !!piece && this.singleStarEquipStreng(piece);
    });
  }

  /** With `keepsPieces` an advance that consumes others does not count. */
  singleStarEquipStreng(piece: StarEquip, keepsPieces = false): boolean {
    return this.singleStarEquipStrengLv(piece) || this.singleStarEquipStrengGrade(piece, keepsPieces);
  }

  singleStarEquipStrengLv(piece: StarEquip): boolean {
    const step = levelStep(piece);
    return !!step && district() >= step.limit && affordable(step.cost);
  }

  singleStarEquipStrengGrade(piece: StarEquip, keepsPieces = false): boolean {
    const step = gradeStep(piece);
    if (!step || district() < step.limit) return false;
    if (step.twins > 0 && (keepsPieces || app.equipMgr.getTwins(piece).length < step.twins)) return false;
    return affordable(step.cost);
  }

  // Stars, courses, outfits, records and assistants.

  starCanUpgrade({ starId, starXing }: StarData): boolean {
    if (!isOpen(SystemId.SYS_STAR_UPGRADE)) return false;
    const row = TemplateStore.getStarUpgradeTemp(starId, starXing);
    const next = TemplateStore.getStarUpgradeTemp(starId, starXing + 1);
    if (!row || !next || district() < next.limit) return false;
    const [item, count]: number[] = row.cost_pas ?? [];
    if (!item) return true;
    const { itemMgr } = app;
    return itemMgr.getMaterialCount(item) + itemMgr.getMaterialCount(universalFor(item)) >= count;
  }

  canStarLearn({ starTemp, starLearnId }: StarData): boolean {
    if (!starTemp || !isOpen(SystemId.SYS_YRKC)) return false;
    const lesson = starTemp.learn.flatMap(lessonsOf)[starLearnId];
    return !!lesson && district() >= lesson.learn_limit && affordable(lesson.learn_cost);
  }

  /** What the courses give that the artist has learned to their end. */
  getStarStudyAdd(artist: number): number {
    const row = TemplateStore.getArtistTempById(artist);
    return row ? showAdd(row, this.stars[artist - 1]?.starLearnId ?? 0) : 0;
  }

  /** Fetters between artists have been given up. */
  canJibanUp(_artist?: number): boolean {
    return false;
  }

  /** Whether an outfit can be made from its parts, or lies in the bag. */
  checkDressComposeById(artist: number): boolean {
    const { itemMgr } = app;
    const outfits = TemplateStore.getArtistTempById(artist)?.clothe ?? [];
    return outfits.some((outfit) => {
      const row = TemplateStore.getClotheTempById(outfit);
      if (!row || app.player.GetStarClotheBit(outfit)) return false;
      const [part, count]: number[] = row.suipian_id ?? [];
      return (
        (part > 0 && itemMgr.getItemCount(ItemData.BAG_TYPE_CAILIAO, part) >= count) ||
        (row.wupin_id > 0 && itemMgr.getItemCount(ItemData.BAG_TYPE_CLOTHE, row.wupin_id) > 0)
      );
    });
  }

  /** Whether the player has a record that only this artist sings, and has not used it yet. */
  checkCanZhuanshuCpActive(artist: number): boolean {
    const row = TemplateStore.getArtistTempById(artist);
    if (!row || row.quality < ArtistQuality.SSR) return false;
    return row.only_collect.some(
      (record, i) => !this.GetStarExclusiveBit(artist - 1, i) && app.musicRecordMgr.isGetRecordById(record),
    );
  }

  /** Whether one of the assistants can rise. */
  canHelperUpById(artist: number): boolean {
    const star = this.getStarById(artist);
    if (!star?.starTemp) return false;
    const { quality, zhushou_pos1, zhushou_pos2 } = star.starTemp;
    return [...zhushou_pos1, ...zhushou_pos2].some((id, place) => {
      const level = this.GetStarZhuShouLv(star.index, place);
      const assistant = this.getStarById(id);
      if (!assistant?.starTemp) return false;
      if (!TemplateStore.getStarHelperSort(quality, level)) return true;
      const next = TemplateStore.getStarHelperSort(quality, level + 1);
      return !!next && assistant.starDebris >= next[`pos${assistant.starTemp.quality}_cost`];
    });
  }

  // Places in the stores that are open and empty.

  checkAddLineup(): boolean {
    const team = app.player.GetPveStarTeam();
    return hasFreePlace(team, 'zhenrong_unlock', ARTIST_PLACES, this.starListUnsort.length);
  }
  checkAddTutorLineup(): boolean {
    const team = app.player.GetPveTutorTeam();
    return hasFreePlace(team, 'daoshi_unlock', TUTOR_PLACES, app.tutorMgr.tutors.length);
  }

  // Fan clubs.

  /** Whether the player has seen that he can found a fan club. */
  private _stateCheckHyhCreate = false;
  static readonly EVENT_HYH_CHECK_STATE = 'event_hyh_check_state';

  get hyhCreateCheckState(): boolean {
    return this._stateCheckHyhCreate;
  }
  set HyhCreateCheckState(hasSeen: boolean) {
    this._stateCheckHyhCreate = hasSeen;
    this.event(StarChances.EVENT_HYH_CHECK_STATE);
  }

  /** Whether a fan club can tour, has a gift, or can be founded. */
  getTourRemain(): boolean {
    const level = TemplateStore.getDevelop_configTempById(1)?.hyh_open ?? 0;
    return this.getStarListByQuality2(ArtistQuality.SR).some((star) => {
      if (star.starLv < level) return false;
      if (!star.isOpenHyh) return !this._stateCheckHyhCreate;
      return hasGift(star) || canTravel(star, ownCompany.share);
    });
  }

  /** How many fans an artist can have. */
  getStarTopFans(star: StarData): number {
    return mostFansIn(district(), star.starTemp);
  }
}

/** Lessons count from 1, which leaves the first place of the list empty. */
const lessonsOf = (course: number): Row<'tb_learn_add'>[] =>
  (TemplateStore.getLearnDataById(course) ?? []).filter((lesson) => lesson);

function hasFreePlace(
  team: string,
  column: Column<'tb_config', number[]>,
  places: number,
  members: number,
): boolean {
  const levels: number[] = TemplateStore.getConfigTempById(1)?.[column] ?? [];
  const open = levels.slice(0, places).filter((level) => district() >= level).length;
  const taken = readList<number>(team).filter((member) => member !== 0).length;
  return taken < open && taken < members;
}
