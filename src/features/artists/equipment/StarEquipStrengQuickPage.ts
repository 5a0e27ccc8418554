import { app } from '../../../core/app';
import { pairsOf } from '../../../core/pairs';
import { PageBase } from '../../../ui/page/PageBase';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { QuickStrengCostCell } from './QuickStrengCostCell';
import { type Change, QuickStrengRow } from './QuickStrengRow';

/** What the server would do with all pieces of an artist, by the row of each piece. */
export interface StrengthenPlan {
  dj_lv?: Readonly<Record<string, Change>>;
  jj_lv?: Readonly<Record<string, Change>>;
  /** Items and counts; an item may come more than once. */
  all_cost?: readonly number[];
}

const CARRY_OUT = 3;
const CLOSED = 4;

const isChange = (change: Change | undefined) => !!change && change[0] !== change[1];

/** Asks whether all pieces of an artist shall be strengthened, for what that costs. */
export class StarEquipStrengQuickPage extends PageBase {
  override readonly viewName = 'YiRen_TSQRUI';
  protected override _asset = [`${AssetPath.atlas_ui}yiren.atlas`];
  protected override _isTweenOpen = false;
  private plan: StrengthenPlan = {};
  private artist = 0;

  setData(plan: StrengthenPlan, artist: number): void {
    this.plan = plan;
    this.artist = artist;
  }

  protected override onOpen(): void {
    const { scope, view } = this;
    const { dj_lv = {}, jj_lv = {}, all_cost = [] } = this.plan;
    view.list.itemRender = QuickStrengRow;
    view.list.array = Object.entries(dj_lv)
      .map(([piece, level]) => ({ piece: Number(piece), level, grade: jj_lv[piece] }))
      .filter(({ level, grade }) => isChange(level) || isChange(grade));
    view.list_cost.itemRender = QuickStrengCostCell;
    view.list_cost.array = pairsOf(app.itemMgr.dealPack(all_cost));
    scope.tap(view.btn_sure, this.confirm);
  }

  protected override onClose(): void {
    app.network.call_star_equip_qh(CLOSED, this.artist, '');
  }

  private confirm(): void {
    app.network.call_star_equip_qh(CARRY_OUT, this.artist, '');
    this.close();
  }
}
