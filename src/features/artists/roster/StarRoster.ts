import { app } from '../../../core/app';
import { highestFirst } from '../../../core/highestFirst';
import { EngineEvent } from '../../../engine/events/EngineEvent';
import { GRASSROOTS } from '../../../objects/artists';
import { StarRosterData } from '../../../objects/company/StarRosterData';
import { SyncEvent } from '../../../objects/sync/SyncEvent';
import type { UpdateMask } from '../../../objects/sync/UpdateMask';
import { TemplateStore } from '../../../templates/TemplateStore';
import { StarData } from '../StarData';
import { fillStar } from './fillStar';

const { MAX_STAR_INI, MAX_STAR_STR } = StarRosterData;

export const forceOf = (star: StarData) => star.starForce;
export const qualityOf = (star: StarData) => star.starTemp?.quality ?? 0;
const isOwned = (star: StarData) => star.starId > GRASSROOTS;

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
  /** Nobody has the number 0, which stands in empty places. */
  getStarById(id: number): StarData | null {
    return (id > 0 && this._stars.find(({ starId }) => starId === id)) || null;
  }
  isHaveStarById(id: number): boolean {
    return id > GRASSROOTS && this.getStarById(id) !== null;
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
      for (const star of this._stars) fillStar(star, this);
      // The friendship of the artists shows on the player's phone.
      app.player?.updateAllStarMessage();
      this.event(EngineEvent.CHANGE);
      return;
    }
    const changed = this._stars.filter(
      ({ index }) =>
        ints.GetBits(index * MAX_STAR_INI, MAX_STAR_INI) || texts.GetBits(index * MAX_STAR_STR, MAX_STAR_STR),
    );
    for (const star of changed) {
      fillStar(star, this);
      star.event(EngineEvent.CHANGE, star);
    }
    this.event(EngineEvent.CHANGE, [changed.map(({ index }) => index)]);
  }
}
