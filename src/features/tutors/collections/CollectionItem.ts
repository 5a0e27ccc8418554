import { EventDispatcher } from '../../../engine/events/EventDispatcher';
import type { CangpinData } from '../../../objects/company/CangpinData';
import type { Row } from '../../../templates/rows';
import { TemplateStore } from '../../../templates/TemplateStore';
import { type Growing, lastLevel, lastStage, levelExp, stageExp, valueAt } from './growth';

/** A collection of the player, or an empty place for one. Fires `CHANGE` when the server has changed it. */
export class CollectionItem extends EventDispatcher implements Growing {
  temp: Row<'tb_daoshi_cangpin'> | null = null;
  star = 0;
  lv = 0;
  exp = 0;
  stage = 0;
  /** Copies that have been fed to it since its last stage. */
  stageExp = 0;
  /** What it gives at least when it is fed to another one. */
  haveExp = 1;
  /** The attribute that it raises. */
  attrType = -1;
  /** Who wears it, 0 for nobody. */
  tutorId = 0;
  private template = 0;

  constructor(public index: number) {
    super();
  }

  /** Its row in `tb_daoshi_cangpin`, 0 for none. */
  get id(): number {
    return this.template;
  }
  set id(id: number) {
    this.template = id;
    this.temp = TemplateStore.getDaoshi_cangpinTempById(id);
    if (!this.temp) return;
    this.star = this.temp.star_level;
    this.attrType = this.temp.tips;
    const worth = TemplateStore.getDaoshi_configTempById(1)?.cp_add_exp;
    if (worth) this.haveExp = worth[this.star - 1];
  }

  // 0 stands for what it has reached.

  getCurAttr(lv = 0, stage = 0): number {
    return this.temp ? valueAt(this.temp, lv || this.lv, stage || this.stage) : 0;
  }
  /** The experience that a level takes. */
  getSjExp(lv = 0): number {
    return levelExp(this.star, lv || this.lv);
  }
  /** What is missing to the next level. One that had to wait for a new district may have more than enough. */
  getSjNeedExp(): number {
    return Math.max(this.getSjExp() - this.exp, 0);
  }
  /** The copies from a stage to the next. */
  getJjExp(stage = -1): number {
    return stageExp((stage < 0 ? this.stage : stage) + 1);
  }
  isMaxLv(): boolean {
    return this.lv >= lastLevel();
  }
  isMaxStage(): boolean {
    return this.stage >= lastStage();
  }

  read(data: CangpinData, index: number): void {
    this.index = index;
    this.id = index && data.GetCangpinId(index);
    this.lv = data.GetCangpinLv(index);
    this.exp = data.GetCangpinExp(index);
    this.stage = data.GetCangpinJieJi(index);
    this.stageExp = data.GetCangpinJieJiExp(index);
    this.tutorId = data.GetCangpinTuorId(index);
  }
}
