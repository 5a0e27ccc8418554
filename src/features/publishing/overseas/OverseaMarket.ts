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
  /** The genre that it asks for now. */
  readonly style: number;
  /** How popular the player is there. */
  readonly fire: number;
  readonly fireLv: number;

  constructor(readonly id: number) {
    this.temp = TemplateStore.getHwfx_marketTempById(id);
    this.style = app.globalMgr.globalObj.GetHaiWaiFaXingQuFeng(id - 1);
    this.fire = app.player.GetHwFaXingRenQiVal(id - 1);
    this.fireLv = this.getOverseaFireLv(this.fire);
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
