import { EventDispatcher } from '../../engine/events/EventDispatcher';
import type { Row } from '../../templates/rows';
import { TemplateStore } from '../../templates/TemplateStore';

/** The record of a tutor, whether the company has him or not. Fires `CHANGE` when the server has changed it. */
export class Tutor extends EventDispatcher {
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

  getSkillLvByIndex(place: number): number {
    return this.skills_lv[place] ?? 0;
  }

  getAttrByType(type: number): number {
    const { attrScene, attrPlot, attrPlay, attrArt, attrLaugh } = this;
    return [attrScene, attrPlot, attrPlay, attrArt, attrLaugh][type] ?? 0;
  }
}
