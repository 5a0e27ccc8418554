import { app } from '../../core/app';
import { GRASSROOTS } from '../../objects/artists';
import { TemplateStore } from '../../templates/TemplateStore';
import { PageId } from '../../ui/registry/PageId';
import { SystemId } from '../../ui/registry/SystemId';
import type { StarData } from '../artists/StarData';
import { isPrestigeMet, type PrestigeOf, prestigeBonus, remindedLevel, type Title } from './titles/titles';
import { mostFans, readTrips, TRIP_PLACES, type Trip } from './trips/trips';

/** Kinds of prestige that red dots look at. */
const REMINDED = [1, 2, 3, 4];
const places = Array.from({ length: TRIP_PLACES }, (_, i) => i);

const titleOf = (level: number): Title | null => TemplateStore.getStar_titleTempById(level);

/** The public relations: titles and prestige of the artists, their trips, and how many fans they can have. */
export class PubrelMgr {
  /** A fan club wants something. */
  getRp(): boolean {
    return app.starMgr.getTourRemain();
  }

  // Titles.

  /** The levels of an artist's prestige, by its kind. */
  prestigeOf({ index }: StarData): PrestigeOf {
    return (type) => app.starMgr.GetStarPrestigeLv(index, type - 1);
  }

  /** The artist can have the next title now. */
  isTitle(artist: number): boolean {
    const star = app.starMgr.getStarById(artist);
    const title = star && titleOf(star.titleId);
    return (
      !!title &&
      isPrestigeMet(title, this.prestigeOf(star)) &&
      star.coreLv >= title.hyh_level &&
      star.allFans >= title.fans
    );
  }

  /** The artist is well enough thought of for the next title. */
  isShowTitle(artist: number): boolean {
    const star = app.starMgr.getStarById(artist);
    const title = star && titleOf(star.titleId);
    return !!title && isPrestigeMet(title, this.prestigeOf(star));
  }

  /** A kind of prestige can and should be raised. */
  checkPrestigeRed(artist: number, type: number): boolean {
    const star = app.starMgr.getStarById(artist);
    const title = star && titleOf(app.starMgr.GetStarTitleId(star.index));
    if (!title) return false;
    const level = this.prestigeOf(star)(type);
    if (level >= (remindedLevel(title, type) ?? 0)) return false;
    const cost = TemplateStore.getStar_prestige_sort(type, level)?.cost;
    return !!cost && app.itemMgr.getMaterialCount(cost[0]) >= cost[1];
  }

  checkStarTitleRed(artist: number): boolean {
    if (this.isShowTitle(artist)) return this.isTitle(artist);
    return REMINDED.some((type) => this.checkPrestigeRed(artist, type));
  }
  checkStarTitleRedHud(): boolean {
    return app.starMgr.starList.some(({ starId }) => this.checkStarTitleRed(starId));
  }

  /** What an artist's prestige adds to something, as a fraction. */
  getGgStarPrestigeEffectFun(artist: number, kind: number): number {
    const star = artist > GRASSROOTS ? app.starMgr.getStarById(artist) : null;
    return star ? prestigeBonus(this.prestigeOf(star), kind) / 100 : 0;
  }

  // Trips.

  /** The trips that wait, the current one first. */
  get travelData(): Trip[] {
    return readTrips(places.map((place) => app.player.GetTripList(place)));
  }
  checktravelInvest_Red(): boolean {
    return this.travelData.length > 0;
  }

  /** So many trips wait that no record can be released. */
  isReachTopTravelInvest(): boolean {
    const most = TemplateStore.getDevelop_configTempById(1)?.daily_trip_max;
    return !!most && this.isOverTravelInvest(most);
  }
  isOverTravelInvest(count = 0): boolean {
    return places.filter((place) => app.player.GetTripList(place) !== '').length >= count;
  }

  isOpenTravelInvest(): void {
    if (app.guideMgr.getSysopen(SystemId.SYS_GONGGUAN_DT))
      app.uiRoot.general.open(PageId.PUBLIC_RELATION_TRAVELINVEST);
  }

  // Fans.

  /** The most fans that an artist can have. */
  fansTopData(artist: number): number {
    const star = app.starMgr.getStarByIndex(artist - 1);
    return star ? mostFans(TemplateStore.getArtistTempById(artist), app.player.GetCompanyScale()) : 0;
  }
  /** The artist gains no more fans. */
  isAtFansTop(artist: number): boolean {
    const star = app.starMgr.getStarByIndex(artist - 1);
    return !!star && star.starId > 0 && star.allFans >= this.fansTopData(artist);
  }
}
