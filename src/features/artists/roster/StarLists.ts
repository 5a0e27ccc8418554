import { app } from '../../../core/app';
import { highestFirst } from '../../../core/highestFirst';
import { AppConfig } from '../../../core/platform/AppConfig';
import { readList } from '../../../core/readJson';
import { ALL_ROUNDER, GRASSROOTS } from '../../../objects/artists';
import { BagItem } from '../../../objects/player/BagItem';
import { ArtistQuality } from '../../../objects/qualities';
import type { Row } from '../../../templates/rows';
import { TemplateStore } from '../../../templates/TemplateStore';
import type { StarData } from '../StarData';
import { forceOf, qualityOf, StarRoster } from './StarRoster';

/** Artists that stay out of the gallery while the release is examined. */
const _ignore_star: readonly number[] = [2, 7, 12, 19, 54, 69];

/** The bag that parts of artists seem to lie in. */
const PARTS_BAG = 2;

/** An artist in the gallery. */
export interface GalleryStar {
  index: number;
  id: number;
  temp: Row<'tb_artist'>;
  /** Parts of the contract: held, and needed. */
  sui_count: number;
  sui_total: number;
  is_have: boolean;
  /** Whether he can be signed. */
  qian: boolean;
}

const isFree = ({ isTour }: StarData) => !isTour;
const coreFansOf = ({ coreFans }: StarData) => coreFans;
const clubLevel = () => TemplateStore.getDevelop_configTempById(1)?.hyh_open ?? 0;

/** The artists in the choice and order that pages ask for. */
export class StarLists extends StarRoster {
  /** 0 stands for any identity and any genre. */
  getStarListByIdentityAndLabel(
    identity: number,
    genre: number,
    without: readonly number[] = [],
  ): StarData[] {
    return this.starList.filter((star) => {
      const own = star.starTemp!.identity;
      const fits = identity === 0 || own === ALL_ROUNDER || own === identity;
      return fits && (genre === 0 || star.hasLabel(genre)) && !without.includes(star.starId);
    });
  }
  /** By the attribute that an artist is best in. */
  getStarListByAttr(type: number): StarData[] {
    return this.starList.filter(({ starTemp }) => starTemp!.attr_type[0] === type);
  }
  getStarListByQuality2(quality: number): StarData[] {
    return this.starList.filter((star) => isFree(star) && qualityOf(star) >= quality);
  }
  getStarListByIdentity(identity: number): StarData[] {
    return this.starList.filter((star) => isFree(star) && star.starTemp!.identity === identity);
  }
  getStarListByBest(genre: number): StarData[] {
    return this.starList.filter((star) => star.hasLabel(genre));
  }
  getStarSortByAttr(type: number): StarData[] {
    return this.starListUnsort.sort(highestFirst((star) => star.getAttrByType(type) ?? 0));
  }
  getGroupBattleStarPool(): StarData[] {
    return this.starListUnsort.sort(highestFirst(({ battleForce }) => battleForce));
  }
  get starListRecycle(): StarData[] {
    return this.starListUnsort.sort(
      highestFirst(
        (star) => -qualityOf(star),
        ({ starXing }) => -starXing,
      ),
    );
  }
  get starListRank(): StarData[] {
    return this.starListUnsort
      .filter((star) => qualityOf(star) >= ArtistQuality.SSR)
      .sort(highestFirst(qualityOf, forceOf));
  }

  /**
   * The ids of the strongest artists as JSON. With `force` it stops as soon as they have more of it together.
   */
  getStarSortByForce(count: number, skipBusy = false, skipBoss = false, force = 0): string {
    const beaten = skipBoss ? readList<number>(app.player.GetCompanyScaleStar()) : [];
    const ids: number[] = [];
    let sum = 0;
    for (const { index, starId, starForce } of this.starListUnsort.sort(highestFirst(forceOf))) {
      if (ids.length >= count || (force > 0 && sum > force)) break;
      if ((skipBusy && this.IsBusinessing(index)) || beaten.includes(starId)) continue;
      ids.push(starId);
      sum += starForce;
    }
    return JSON.stringify(ids);
  }

  // Fan clubs.

  get starListSortByHyh(): StarData[] {
    return this.starListUnsort
      .filter(({ isOpenHyh, starLv }) => isOpenHyh && starLv >= clubLevel())
      .sort(highestFirst(coreFansOf, forceOf, qualityOf));
  }
  /** Who may found one. */
  get starListSortWithFans(): StarData[] {
    return this.founders.sort(highestFirst(coreFansOf, forceOf, qualityOf));
  }
  get starListCanCreateHyh(): StarData[] {
    return this.founders.sort(highestFirst(({ starLv }) => -starLv));
  }
  checkHaveCreateHyh(): boolean {
    return this.stars.some(({ isOpenHyh }) => isOpenHyh);
  }
  private get founders(): StarData[] {
    return this.getStarListByQuality2(ArtistQuality.SR).filter(
      ({ isOpenHyh, starLv }) => !isOpenHyh && starLv >= clubLevel(),
    );
  }

  // The gallery, and what the bag shows of artists.

  /** All artists of a quality, or of every one (0): first who can be signed, then who is there. */
  allStars(quality = 0): GalleryStar[] {
    const isShown = ({ id, quality: own, tujian_show }: Row<'tb_artist'>) =>
      id !== GRASSROOTS &&
      (quality === 0 || own === quality) &&
      tujian_show !== 0 &&
      (AppConfig.passExamine || !_ignore_star.includes(id));
    return TemplateStore.data.tb_artist
      .filter((row) => row && isShown(row))
      .map((temp) => {
        const { starId, starDebris } = this.stars[temp.id - 1];
        const is_have = starId > GRASSROOTS;
        return {
          index: temp.id - 1,
          id: temp.id,
          temp,
          sui_count: starDebris,
          sui_total: temp.syn_num,
          is_have,
          qian: !is_have && starDebris >= temp.syn_num,
        };
      })
      .sort(
        highestFirst(
          ({ qian, is_have, temp, sui_count }) =>
            (qian ? 20000 : 0) + (is_have ? 10000 : 0) + 1000 * temp.quality + sui_count,
          ({ id }) => id,
        ),
      );
  }

  /** Parts of contracts (1), beads (2) or both (0) as they lie in the bag. */
  itemStarSuiPianList(kind = 0): BagItem[] {
    const items: BagItem[] = [];
    for (const { index, starId, starDebris, starBall } of this.stars) {
      const row = TemplateStore.getArtistTempById(index + 1);
      if (starId === GRASSROOTS || !row) continue;
      if (starDebris > 0 && kind !== 2)
        items.push(new BagItem(PARTS_BAG, 0, 2 * index, row.contract, starDebris));
      if (starBall > 0 && kind !== 1)
        items.push(new BagItem(PARTS_BAG, 0, 2 * index + 1, row.prop, starBall));
    }
    return items;
  }
}
