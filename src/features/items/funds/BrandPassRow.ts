/*
 * Draws one step of the pass with a free and a paid column, and asks the server for it when its
 * button is pressed. onCreate binds the parts of the view to two Column objects once; each new
 * claim then only changes what they show. The button's behaviour comes from ClaimRow, which reads
 * the claim kept here.
 */
import { app } from '../../../core/app';
import type { Box, Image, ViewOf } from '../../../engine';
import type { Row } from '../../../templates/rows';
import { ItemTipGrid } from '../../../ui/page/cells/ItemTipGrid';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { PageId } from '../../../ui/registry/PageId';
import { ClaimRow } from './ClaimRow';
import type { Claim } from './claims';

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
    const cells = [view.view_grid0, view.view_grid1];
    const paidCells = [view.view_grade_grid0, view.view_grade_grid1];
    const paidFlags = [view.image_grade_lag0, view.image_grade_lag1];
    const locks = [view.image_lock0, view.image_lock1];
    this.free = new Column(view.box0, FREE_X, cells, [view.image_flag0, view.image_flag1]);
    // Only the paid column gets locks; the free one falls back to an empty list.
    this.paid = new Column(view.box1, PAID_X, paidCells, paidFlags, locks);
    this.useButton(view.btn_use);
  }

  override set dataSource(claim: Claim<Row<'tb_jj_qypp_reward'>>) {
    const { view } = this;
    const { row, isBought, isReached, isFreeTaken, isPaidTaken } = claim;
    const look = isReached ? 2 : 1;
    // Has to precede showButton, which reads the claim from the field.
    this.claim = claim;
    view.label_lv.text = `${row.fraction}`;
    view.image_lv.skin = `${AssetPath.ui}qiyepinpai/tu_dj${look}.png`;
    view.image_star.skin = `${AssetPath.ui}qiyepinpai/tu_dian${look}.png`;
    // The bar is either full or empty; partial progress towards a step is not shown.
    view.pro_jd.value = isReached ? 1 : 0;
    view.image_special.visible = row.show_3 === 1;
    this.free.show(row.reward_1, isFreeTaken);
    // Locked for as long as the pass is not bought, even if the step is reached.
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
    // The columns exist only after onCreate, so a row destroyed earlier has none to clean up.
    this.free?.destroy();
    this.paid?.destroy();
    super.onDestroy();
  }
}

/** Up to two rewards in the middle of their column, each with its marks. */
class Column {
  private readonly cells: readonly ItemTipGrid[];

  constructor(
    private readonly box: Box,
    private readonly x: number,
    cells: readonly ViewOf<'component.T_wpk2UI'>[],
    private readonly flags: readonly Image[],
    private readonly locks: readonly Image[] = [],
  ) {
    this.cells = cells.map((cell) => new ItemTipGrid(cell));
  }

  /**
   * The reward is a flat list of item and count in turn, so [a, 5, b, 2] fills two cells. Pairs
   * beyond the number of cells are not shown.
   */
  show(reward: readonly number[], isTaken: boolean, isLocked = false): void {
    const { box, cells, flags, locks } = this;
    const count = Math.min(reward.length / 2, cells.length);
    // Moves the box half a cell to the right for each missing reward. With two cells, one reward
    // in the free column gives 131 + 74 × 1 / 2 = 168, and two give 131.
    box.x = this.x + (CELL * (cells.length - count)) / 2;
    cells.forEach((cell, i) => {
      // Marks of unused cells are hidden as well, since the row may have shown a longer reward
      // before.
      const isShown = i < count;
      cell.visible = isShown;
      if (isShown) cell.setData(reward[2 * i], reward[2 * i + 1], true);
      flags[i].visible = isShown && isTaken;
      if (locks[i]) locks[i].visible = isShown && isLocked;
    });
  }

  destroy(): void {
    // The column made these cells itself, so it has to destroy them too.
    for (const cell of this.cells) cell.destroy();
  }
}
