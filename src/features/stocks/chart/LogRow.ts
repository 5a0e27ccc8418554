import type { Image, Label, RichText } from '../../../engine';
import { Sync } from '../../../net/Sync';
import { HtmlTextHelper } from '../../../ui/display/HtmlTextHelper';
import { ItemViewBase } from '../../../ui/page/ItemViewBase';
import { AssetPath } from '../../../ui/registry/AssetPath';

/** Something that has moved a price or a value. */
export interface LogEntry {
  /** In server seconds. */
  readonly time: number;
  /** As rich text. */
  readonly text: string;
  readonly isRise: boolean;
  /** The player has asked for this one. */
  readonly isChosen?: boolean;
}

interface LogView {
  readonly label_time: Label;
  readonly label_desc: RichText;
  readonly image_state: Image;
}

function show(view: LogView, { time, text, isRise }: LogEntry): void {
  view.label_time.text = Sync.getTimeStr3(time * 1000);
  HtmlTextHelper.setHtmlText(view.label_desc, text);
  view.image_state.skin = `${AssetPath.ui}zhengjiaohui_tongyong/tu_cb1_${isRise ? 1 : 2}.png`;
}

/** A line of a full log. */
export class LogRow extends ItemViewBase {
  override readonly viewName = 'component.ZhengJiaoHui2T_JRCBUI';

  override set dataSource(entry: LogEntry | null) {
    if (!entry) return;
    this.view.image_bg.visible = !!entry.isChosen;
    show(this.view, entry);
  }
}

/** The same in a few words, beside a chart. */
export class ShortLogRow extends ItemViewBase {
  override readonly viewName = 'component.ZhengJiaoHui3T_GGXQ1UI';

  override set dataSource(entry: LogEntry | null) {
    if (entry) show(this.view, entry);
  }
}
