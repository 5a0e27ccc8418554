/*
 * Fills a list with the kinds of red packet from the template table, sorted once when the page
 * opens, so a kind that runs out later keeps its place. The rows do the sending; the page reports
 * the success and offers the way to recharge.
 */
import { app } from '../../../core/app';
import { TemplateStore } from '../../../templates/TemplateStore';
import { PageBase } from '../../../ui/page/PageBase';
import { slideInCells } from '../../../ui/page/services/slideInCells';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { openRecharge } from '../../../ui/root/openPage';
import { showRules } from '../../../ui/root/showRules';
import { followGuild } from '../followGuild';
import { GroupPacketTypeRow, heldPackets } from './GroupPacketTypeRow';

const RULES = 139;

/** Sends red packets to the guild. The kinds that the player has come first. */
export class GroupPacketSendPage extends PageBase {
  override readonly viewName = 'JiTuan_JTHBUI';
  protected override _asset = [`${AssetPath.atlas_ui}jituan.atlas`];

  protected override onOpen(): void {
    const { view, scope } = this;
    followGuild(this, scope);
    // Copied, because sort works in place and would reorder the table in the store.
    const kinds = [...(TemplateStore.data.tb_jt_use_red_packet ?? [])];
    view.list_packet.itemRender = GroupPacketTypeRow;
    // With the ids 1, 2 and 3 and only 3 in the bag, the order is 3, 1, 2.
    view.list_packet.array = kinds.sort(
      (a, b) => Number(heldPackets(b) > 0) - Number(heldPackets(a) > 0) || a.id - b.id,
    );
    scope.add(slideInCells(view.list_packet, 200, 80));
    scope.tap(view.btn_sure, () => openRecharge());
    scope.tap(view.image_doubt, showRules, [RULES]);
    scope.result('OPRATE_JITUAN_SEND_SUCCESS', () => app.showTip('红包发送成功'));
  }
}
