/*
 * Lists what members have sold. Opening starts with an empty list and the empty notice, then asks
 * the server for the log; the answer comes back through onSales, which replaces the list and sets
 * the notice again.
 */
import { app } from '../../../core/app';
import type { MessageRecord } from '../../../net/protocol/codec';
import { Protocol } from '../../../net/protocol/Protocol';
import { PageBase } from '../../../ui/page/PageBase';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { followGuild } from '../followGuild';
import { GroupPveRecordRow } from './GroupPveRecordRow';
import { salesOf } from './war';

/** All sales for the guild. */
export class GroupPveRecordPage extends PageBase {
  override readonly viewName = 'JiTuanXiaoShouZhan_JLUI';
  protected override _asset = [`${AssetPath.atlas_ui}jituan_xsz.atlas`];

  protected override onOpen(): void {
    const { view, scope } = this;
    followGuild(this, scope);
    view.list.itemRender = GroupPveRecordRow;
    view.list.array = [];
    view.box_empty.visible = true;
    // Registered before the request goes out, so that the answer finds its handler.
    scope.receive(Protocol.MSG_JITUAN_PVE_LOG, this.onSales);
    app.network.call_jituan_pve_log(0, '');
  }

  private onSales(_: number, { data }: MessageRecord<'jituan_pve_log'>): void {
    // The data is JSON text; salesOf parses and sorts it before it reaches the list.
    const sales = salesOf(data);
    this.view.list.array = sales;
    this.view.box_empty.visible = sales.length === 0;
  }
}
