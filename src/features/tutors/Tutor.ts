import { app } from '../../core/app';
import { EventDispatcher } from '../../engine/events/EventDispatcher';
import type { Row } from '../../templates/rows';
import { TemplateStore } from '../../templates/TemplateStore';
import type { CollectionItem } from './collections/CollectionItem';
import { activeSets, type CollectionSet } from './collections/sets';
import {
  attributesAt,
  canLevel,
  canStudy,
  type Growth,
  hasStudiedAll,
  isFullyGrown,
  levelExp,
  studyCost,
} from './growth';

/** The record of a tutor, whether the company has him or not. Fires `CHANGE` when the server has changed it. */
export class Tutor extends EventDispatcher implements Growth {
  temp: Row<'tb_daoshi'> | null = null;
  quality = 0;
  name = '';
  lv = 0;
  /** How far he has studied. */
  szLv = 0;
  exp = 0;
  stars = 0;
  /** Parts of his contract, also of one whom the company does not have. */
  debris = 0;
  force = 0;
  /** The artist whom he guides, 0 for none. */
  guideStarId = 0;
  /** Skills, and their levels in the same order. */
  skills: readonly number[] = [];
  skills_lv: readonly number[] = [];
  major_attr = -1;
  /** The genres that he knows best. */
  qufeng: readonly number[] = [];
  /** Places and what he wears there, as [place, record, place, record …]. */
  equips: readonly number[] = [];
  attrScene = 0;
  attrPlot = 0;
  attrPlay = 0;
  attrArt = 0;
  attrLaugh = 0;
  private tutor = 0;

  /** The place counts from 0 and belongs to the tutor with the next higher id. */
  constructor(readonly index: number) {
    super();
  }

  /** 0 while the company does not have him. */
  get id(): number {
    return this.tutor;
  }
  set id(id: number) {
    this.tutor = id;
    this.temp = TemplateStore.getDaoshiTempById(id);
    this.qufeng = this.temp?.qufeng ?? [];
    if (!this.temp) return;
    this.quality = this.temp.stars;
    this.skills = this.temp.skill;
    this.major_attr = this.temp.major_attr;
  }

  /** What the tables say of him, also of one whom the company does not have. */
  get row(): Row<'tb_daoshi'> | null {
    return this.temp ?? TemplateStore.getDaoshiTempById(this.index + 1);
  }

  getSkillLvByIndex(place: number): number {
    return this.skills_lv[place] ?? 0;
  }

  getAttrByType(type: number): number {
    const { attrScene, attrPlot, attrPlay, attrArt, attrLaugh } = this;
    return [attrScene, attrPlot, attrPlay, attrArt, attrLaugh][type] ?? 0;
  }

  // Collections. A place without one holds the empty record.

  /** The level that opens a place for a collection, 0 if he never has it. */
  getCpLimitByPos(place: number): number {
    return this.temp?.cp_limt[place] ?? 0;
  }
  isPlaceOpen(place: number): boolean {
    const level = this.getCpLimitByPos(place);
    return level > 0 && this.lv >= level;
  }
  getCpList(): CollectionItem[] {
    return this.equips.filter((_, i) => i % 2 === 1).map((record) => app.collectionMgr.getCpByIndex(record));
  }
  /** The sets that are complete on him. */
  getGroup(): CollectionSet[] {
    const worn = this.getCpList().flatMap(({ id }) => (id ? [id] : []));
    return activeSets(app.collectionMgr.group, worn);
  }

  // Growing. 0 stands for what he has reached.

  /** No study takes him any higher. */
  get isJxMax(): boolean {
    return !this.temp || isFullyGrown(this.temp, this.lv);
  }
  /** There is nothing left to study. */
  get isSzMax(): boolean {
    return !this.temp || hasStudiedAll(this.temp, this.szLv);
  }

  /** Whether he can reach the next level without studying. */
  isjinxiu(lv = 0, szLv = 0): boolean {
    return !!this.temp && !this.isJxMax && canLevel(this.temp, lv || this.lv, szLv || this.szLv);
  }
  /** Whether he can study on, as far as the company's level goes. */
  isShenzao(): boolean {
    return !!this.temp && canStudy(this.temp, this.szLv, app.player.GetCompanyLv());
  }

  /** The experience that a level takes. */
  getNeedExp(lv = 0): number {
    return levelExp(this.quality, lv || this.lv);
  }
  getShenzaoItems(): readonly number[] {
    return studyCost(this.quality, this.szLv);
  }

  getAttr(lv = 0, szLv = 0, stars = 0): number[] {
    const growth = { lv: lv || this.lv, szLv: szLv || this.szLv, stars: stars || this.stars };
    return this.temp ? attributesAt(this.temp, growth) : [];
  }
  /** What each attribute gains once he has come so far. */
  getAddAttr(lv = 0, szLv = 0, stars = 0): number[] {
    const now = this.getAttr();
    const then = this.getAttr(Math.max(lv, this.lv), Math.max(szLv, this.szLv), Math.max(stars, this.stars));
    return [0, 1, 2, 3, 4].map((type) => (then[type] ? then[type] - (now[type] ?? 0) : 0));
  }
}
