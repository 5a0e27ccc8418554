/*
 * Reads a JSON payload, stored by setData before the opening, and lists the earnings of each store
 * with the length of the absence.
 */
import { app } from '../../../core/app';
import { readObject } from '../../../core/readJson';
import { HtmlUtil } from '../../../core/text/HtmlUtil';
import { Sync } from '../../../net/Sync';
import { PageBase } from '../../../ui/page/PageBase';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { UIColor } from '../../../ui/registry/UIColor';
import { PveOfflineRewardRow } from './PveOfflineRewardRow';

/** What the stores have earned while the player was away. He has it already. */
export class PveOfflineRewardPage extends PageBase {
  override readonly viewName = 'MenDianJingYing_XSJSUI';
  protected override _asset = [`${AssetPath.atlas_ui}mendianjingying.atlas`];
  private payload = '';

  setData(payload: string): void {
    this.payload = payload;
  }

  protected override onOpen(): void {
    const { view, scope } = this;
    scope.tap(view.btn_sure, this.close);
    view.list.itemRender = PveOfflineRewardRow;
    const { start_time, award } = readObject(this.payload) ?? {};
    // A payload that is unreadable or lacks a list or a positive start leaves the list unfilled.
    // The button was bound before, so the page can still be closed.
    if (!Array.isArray(award) || !(start_time > 0)) return;
    const absence = Sync.getTimeShortStr9(app.now - start_time);
    view.txt_desc.innerHTML = `您一共离开了${HtmlUtil.addHtmlColor(absence, UIColor.COLOR_ORANGE)}，在这段时间你赚了不少啊~`;
    // The place in the list identifies the store: the first entry belongs to store 1.
    view.list.array = award.map((list, i) => ({ index: i + 1, award: list }));
  }
}
