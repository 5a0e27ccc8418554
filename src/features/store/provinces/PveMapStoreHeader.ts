import { app } from '../../../core/app';
import { HtmlUtil } from '../../../core/text/HtmlUtil';
import type { Row } from '../../../templates/rows';
import { UIColor } from '../../../ui/registry/UIColor';
import type { StoreEntry } from '../stores';
import { FoldingHead } from './FoldingHead';

/** A store that the company has, or could have. */
export interface SalesEntry {
  readonly info: StoreEntry | null;
  readonly index: number;
  readonly temp: Row<'tb_mdjy_shop'>;
  is_show: boolean;
}

/** The head of a store in the list of all sales. */
export class PveMapStoreHeader extends FoldingHead {
  override readonly viewName = 'component.MenDianJingYingT_JDYL3UI';
  private entry: SalesEntry | undefined;

  setData(index: number, entry: SalesEntry): void {
    this.entry = entry;
    this.show(index, entry.temp.name, entry.is_show);
  }

  protected override get isLocked(): boolean {
    return !this.entry?.info;
  }

  protected override tellLock(): void {
    // The province that opens the store once all before it are won.
    const province = app.pveMgr.getProvincceList()[this.entry?.temp.open ?? -1];
    if (!province) return;
    app.showTip(`开启${HtmlUtil.addHtmlColor(province.name, UIColor.COLOR_ORANGE)}后可解锁`);
  }
}
