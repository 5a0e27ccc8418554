/*
 * Draws one change of the market value as text, time and a picture for rise or fall, and marks the
 * row when it is the chosen one.
 */
import { Sync } from '../../../net/Sync';
import { HtmlTextHelper } from '../../../ui/display/HtmlTextHelper';
import { ItemViewBase } from '../../../ui/page/ItemViewBase';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { isRise, recordText, type ValueRecord } from './records';

/** What has changed the market value. */
export class MarketValueRecordRow extends ItemViewBase {
  override readonly viewName = 'component.ZhengJiaoHui2T_JRCBUI';

  override set dataSource(row: { readonly record: ValueRecord; readonly isChosen: boolean } | null) {
    const text = row && recordText(row.record);
    // Covers both a null row and a record without text; either leaves the view unchanged.
    if (!text) return;
    const { view } = this;
    const { record, isChosen } = row;
    HtmlTextHelper.setHtmlText(view.label_desc, text);
    // Records count in seconds, the formatter is given milliseconds.
    view.label_time.text = Sync.getTimeStr3(record.time * 1000);
    view.image_bg.visible = isChosen;
    view.image_state.skin = `${AssetPath.ui}zhengjiaohui_tongyong/tu_cb1_${isRise(record) ? 1 : 2}.png`;
  }
}
