import { app } from '../../../core/app';
import type { AnyView, Node } from '../../../engine';
import type { Row } from '../../../templates/rows';
import { ItemTipGrid } from '../../../ui/page/cells/ItemTipGrid';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { PageId } from '../../../ui/registry/PageId';
import { ClaimRow } from './ClaimRow';
import type { Claim } from './claims';

const places = [0, 1] as const;
const CELL = 74;
const [FREE_X, PAID_X] = [131, 354];
const ONE_ROW = 0;

/** What so much activity brings. */
export class BrandPassRow extends ClaimRow<Row<'tb_jj_qypp_reward'>> {
  override readonly viewName = 'activity.activity_c.QiYePinPaiT_1UI';
  private free!: Column;
  private paid!: Column;

  protected override onCreate(): void {
    const { view } = this;
    this.free = new Column(view, view.box0, FREE_X, 'view_grid', 'image_flag');
    this.paid = new Column(view, view.box1, PAID_X, 'view_grade_grid', 'image_grade_lag', 'image_lock');
    this.useButton(view.btn_use);
  }

  override set dataSource(claim: Claim<Row<'tb_jj_qypp_reward'>>) {
    const { view } = this;
    const { row, isBought, isReached, isFreeTaken, isPaidTaken } = claim;
    const look = isReached ? 2 : 1;
    this.claim = claim;
    view.label_lv.text = `${row.fraction}`;
    view.image_lv.skin = `${AssetPath.ui}qiyepinpai/tu_dj${look}.png`;
    view.image_star.skin = `${AssetPath.ui}qiyepinpai/tu_dian${look}.png`;
    view.pro_jd.value = isReached ? 1 : 0;
    view.image_special.visible = row.show_3 === 1;
    this.free.show(row.reward_1, isFreeTaken);
    this.paid.show(row.reward_2, isPaidTaken, !isBought);
    this.showButton(view.btn_use, view.img_get);
  }

  protected override buy(): void {
    app.uiRoot.general.open(PageId.JIJIN_ZHANLING_REWARD);
  }

  protected override take({ id }: Row<'tb_jj_qypp_reward'>): void {
    app.network.call_zhanling_award(ONE_ROW, id);
  }

  protected override onDestroy(): void {
    this.free?.destroy();
    this.paid?.destroy();
    super.onDestroy();
  }
}

/** Up to two rewards in the middle of their column, each with its marks. */
class Column {
  private readonly cells: readonly ItemTipGrid[];

  constructor(
    private readonly view: AnyView,
    private readonly box: Node,
    private readonly x: number,
    cell: string,
    private readonly taken: string,
    private readonly locked = '',
  ) {
    this.cells = places.map((i) => new ItemTipGrid(view[`${cell}${i}`]));
  }

  show(reward: readonly number[], isTaken: boolean, isLocked = false): void {
    const count = Math.min(reward.length / 2, places.length);
    this.box.x = this.x + (CELL * (places.length - count)) / 2;
    for (const i of places) {
      const isShown = i < count;
      this.cells[i].visible = isShown;
      if (isShown) this.cells[i].setData(reward[2 * i], reward[2 * i + 1], true);
      this.view[`${this.taken}${i}`].visible = isShown && isTaken;
      if (this.locked) this.view[`${this.locked}${i}`].visible = isShown && isLocked;
    }
  }

  destroy(): void {
    for (const cell of this.cells) cell.destroy();
  }
}
