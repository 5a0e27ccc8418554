import { app } from '../../../core/app';
import type { Row } from '../../../templates/rows';
import { TemplateStore } from '../../../templates/TemplateStore';
import { getOverseaFireLv } from '../../../ui/display/overseaFire';
import { UIColor } from '../../../ui/registry/UIColor';
import { fireAdd } from './overseaRules';

const incomes = ['极高', '较高', '良好', '较小'];
const BEST = 6;

/** A market abroad that a record is offered to. */
export class OverseaMarket {
  readonly temp: Row<'tb_hwfx_market'> | null;

  constructor(readonly id: number) {
    this.temp = TemplateStore.getHwfx_marketTempById(id);
  }

  /** The genre that it asks for now. */
  get style(): number {
    return app.globalMgr.globalObj.GetHaiWaiFaXingQuFeng(this.id - 1);
  }
  /** How popular the player is there. */
  get fire(): number {
    return app.player.GetHwFaXingRenQiVal(this.id - 1);
  }
  get fireLv(): number {
    return this.getOverseaFireLv(this.fire);
  }

  getOverseaFireLv(value: number): number {
    return getOverseaFireLv(value);
  }

  /** How much can be earned there, in a word and its colour. */
  getSyStr(): string {
    return incomes[this.id - 1] ?? '';
  }
  getSyColor(): string | undefined {
    return UIColor.getQualityColor(BEST - this.id);
  }

  /** What the player's popularity adds to his income, as a part of it. */
  getFireAdd(): number {
    return fireAdd(this.fireLv);
  }
}
