/*
 * Shows one kind of red packet with the number held, and sends one at a tap. The list hands in the
 * template row, and each change of the items refreshes the count. That count also serves to settle
 * a running request: send() asks with the number held at that moment, and showCount() takes a
 * different number as the answer.
 */
import { app } from '../../../core/app';
import { EngineEvent } from '../../../engine';
import { ItemData } from '../../../objects/player/ItemData';
import type { Row } from '../../../templates/rows';
import { TemplateStore } from '../../../templates/TemplateStore';
import { ItemTipGrid } from '../../../ui/page/cells/ItemTipGrid';
import { ItemViewBase } from '../../../ui/page/ItemViewBase';
import { openRecharge } from '../../../ui/root/openPage';

/** A second tap before one has gone would send another. */
const PATIENCE = 2000;

export const heldPackets = ({ cost }: Row<'tb_jt_use_red_packet'>): number =>
  app.itemMgr.getItemCount(ItemData.BAG_TYPE_PACK, cost[0]);

/** A kind of red packet, and how many of them the player has. */
export class GroupPacketTypeRow extends ItemViewBase {
  override readonly viewName = 'component.JiTuanT_JTHBUI';
  private kind: Row<'tb_jt_use_red_packet'> | undefined;
  private cell: ItemTipGrid | undefined;
  private readonly asking = this.scope.asking<number>(undefined, PATIENCE);

  protected override onCreate(): void {
    const { view, scope } = this;
    const cell = new ItemTipGrid(view.view_item);
    this.cell = cell;
    scope.add(() => cell.destroy());
    scope.tap(view.btn_send, this.send);
    scope.listen(app.itemMgr, EngineEvent.CHANGE, this.showCount);
  }

  /**
   * Null or an unknown item leaves the row as it was, its kind included.
   */
  override set dataSource(kind: Row<'tb_jt_use_red_packet'> | null) {
    const item = kind && TemplateStore.getItemTempById(kind.cost[0]);
    if (!kind || !item) return;
    this.kind = kind;
    this.view.txt_name.text = item.name;
    this.cell?.setData(item, 0);
    this.showCount();
  }

  private showCount(): void {
    if (!this.kind) return;
    const held = heldPackets(this.kind);
    // Asked with 3 held, a change of some other item still finds 3 and settles nothing; once 2 are
    // held, the request is answered.
    this.asking.answered((before) => before !== held);
    this.view.txt_num.text = `拥有数量:${held}`;
  }

  /**
   * An empty bag is checked first and leads to recharging. After that a place with the index 0
   * must be left in the guild's list, as it counts as free.
   */
  private send(): void {
    const { kind, asking } = this;
    if (!kind) return;
    const held = heldPackets(kind);
    if (held === 0) {
      app.showTip('当前尚无该额度红包，充值指定金额可获得哦~');
      openRecharge();
    } else if (app.groupMgr.redPackets.every(({ index }) => index > 0)) app.showTip('红包列表已满~');
    else asking.ask(held, () => app.network.call_jituan_send_red_envelope(kind.id));
  }
}
