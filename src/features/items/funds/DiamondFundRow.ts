/*
 * Draws one level of the diamond fund as two halves, free and paid, and sends the request for that
 * level. Each Half owns a cell, a mark and a glow, and onCreate builds both before any claim is
 * drawn. A new claim is stored first, then shown by the halves and by the button logic of
 * ClaimRow.
 */
import { app } from '../../../core/app';
import { EffectTable } from '../../../core/assets/EffectTable';
import type { Node } from '../../../engine';
import type { Row } from '../../../templates/rows';
import { EffectSprite } from '../../../ui/effects/EffectSprite';
import type { ItemCell } from '../../../ui/page/cells/ItemGridBase';
import { ItemTipGrid } from '../../../ui/page/cells/ItemTipGrid';
import { PageId } from '../../../ui/registry/PageId';
import { ClaimRow } from './ClaimRow';
import type { Claim } from './claims';

const [FREE_GLOW, PAID_GLOW] = [-140, -55];
const ONE_ROW = 0;

/** What the diamond fund pays at a level of the company. */
export class DiamondFundRow extends ClaimRow<Row<'tb_jijin'>> {
  override readonly viewName = 'activity.activity_c.ZuanShiJiJinT_1UI';
  private free!: Half;
  private paid!: Half;

  protected override onCreate(): void {
    const { view } = this;
    this.free = new Half(view.img_0, view.view_reward_0, view.img_got_0, FREE_GLOW);
    this.paid = new Half(view.img_1, view.view_reward_up_0, view.img_got_up_0, PAID_GLOW);
    this.useButton(view.btn_use);
  }

  override set dataSource(claim: Claim<Row<'tb_jijin'>>) {
    const { view } = this;
    const { row, isBought, isReached, isFreeTaken, isPaidTaken } = claim;
    this.claim = claim;
    view.clip_lv.value = `${row.level}`;
    // The lock depends on the purchase alone, not on the level.
    view.img_suo_0.visible = !isBought;
    // Column reward1 is the free payment, reward the paid one.
    this.free.show(row.reward1, isFreeTaken, isReached);
    this.paid.show(row.reward, isPaidTaken, isReached);
    this.showButton(view.btn_use, view.img_flag);
  }

  protected override buy(): void {
    app.uiRoot.general.open(PageId.HUODONGDATING_STOCKTIP);
  }

  protected override take({ id }: Row<'tb_jijin'>): void {
    // The id goes first and 0 marks a single row.
    app.network.call_jijin(id, ONE_ROW);
  }

  protected override onDestroy(): void {
    this.free?.destroy();
    this.paid?.destroy();
    super.onDestroy();
  }
}

/** A reward that glows while it waits. */
class Half {
  private readonly cell: ItemTipGrid;
  private readonly glow = new EffectSprite(EffectTable.EFFECT_JIJIN);

  constructor(
    ground: Node,
    cell: ItemCell,
    private readonly mark: Node,
    glowX: number,
  ) {
    this.cell = new ItemTipGrid(cell);
    this.glow.blendMode = 'add';
    this.glow.position.set(glowX, 5);
    // Placed at the bottom of the ground's children, so the glow does not cover them.
    ground.addChildAt(this.glow, 0);
  }

  /**
   * Only the first pair of item and count is used. The purchase plays no part, so the paid half
   * glows from the moment its level is reached until it is taken.
   */
  show([item, count]: readonly number[], isTaken: boolean, isReached: boolean): void {
    const isWaiting = isReached && !isTaken;
    this.cell.visible = !!item;
    this.cell.setData(item, count, true);
    this.mark.visible = isTaken;
    if (!isWaiting) this.glow.clear();
    else if (!this.glow.isPlaying) this.glow.play(true);
  }

  destroy(): void {
    this.cell.destroy();
  }
}
