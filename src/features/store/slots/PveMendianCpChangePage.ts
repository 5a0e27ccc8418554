/*
 * Compares the sales a shelf holds for its record with what the same record would sell there now,
 * and offers to renew it. `setData` keeps the request, `onOpen` looks the shelf up and fills in
 * both figures, and the button sends the same record for the same place again.
 */
import { app } from '../../../core/app';
import { TextHelper } from '../../../core/text/TextHelper';
import { TemplateStore } from '../../../templates/TemplateStore';
import { showRecordStars } from '../../../ui/display/stars';
import { RecordIcon } from '../../../ui/page/cells/RecordIcon';
import { PageBase } from '../../../ui/page/PageBase';
import { AssetPath } from '../../../ui/registry/AssetPath';
import type { PveSlotRequest } from './PveSlotRequest';

/** Tells that a record would sell more by now than it does on its shelf. */
export class PveMendianCpChangePage extends PageBase {
  override readonly viewName = 'MenDianJingYing_CPGHUI';
  protected override _asset = [`${AssetPath.atlas_ui}mendianjingying.atlas`];
  private request: PveSlotRequest | undefined;

  setData(request: PveSlotRequest): void {
    this.request = request;
  }

  protected override onOpen(): void {
    const { view, request, scope } = this;
    // Bound before the early return below, so that the button closes the page even when the shelf
    // turns out to be empty.
    scope.tap(view.btn_sure, this.renew);
    const store = request ? app.pveMgr.getMendDianInfoById(request.mendian_id) : null;
    // The request cannot be missing here, because without one there is no store and the index is
    // not evaluated.
    const slot = store?.info[request!.postion];
    if (!slot?.musicId) return;
    view.txt_name.text = TemplateStore.getChangpianTempById(slot.musicId)?.name ?? '';
    new RecordIcon(view.view_cp).setData(slot.musicId);
    showRecordStars(view.view_star, slot.musicStars);
    view.txt_old.text = TextHelper.sampleNum(slot.musicSale);
    // `musicSale` above is the figure stored with the shelf, this one is worked out afresh.
    view.txt_new.text = TextHelper.sampleNum(app.pveMgr.getSaleByPos(store!, slot.index, slot.musicId));
  }

  /**
   * Looks the shelf up once more at the tap, so the record that is sent is the one standing there
   * now. With an empty shelf nothing is sent and the page just closes.
   */
  private renew(): void {
    const { request } = this;
    const record =
      request && app.pveMgr.getMendDianInfoById(request.mendian_id)?.info[request.postion]?.musicId;
    if (record) app.network.call_store_add_music(request.mendian_id, request.postion, record);
    this.close();
  }
}
