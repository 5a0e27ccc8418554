/*
 * Lists the log lines given to setData, in the order given, and can mark one of them; with the
 * default of -1 none is marked.
 */
import { PageBase } from '../../../../ui/page/PageBase';
import { AssetPath } from '../../../../ui/registry/AssetPath';
import { LogRow } from '../../chart/LogRow';
import { type LogLine, logEntry } from './logLine';

/** All that has moved a stock. */
export class Zhengjiaohui3LogsPage extends PageBase {
  override readonly viewName = 'ZhengJiaoHui2_JRCBUI';
  protected override _asset = [`${AssetPath.atlas_ui}zhengjiaohui2.atlas`];
  private logs: readonly LogLine[] = [];
  private selected = -1;

  setData(logs: readonly LogLine[], selected = -1): void {
    this.logs = logs;
    this.selected = selected;
  }

  protected override onOpen(): void {
    const { list, view_empty } = this.view;
    list.itemRender = LogRow;
    list.array = this.logs.flatMap((line, i) => {
      const entry = logEntry(line);
      return entry ? { ...entry, isChosen: i === this.selected } : [];
    });
    view_empty.visible = this.logs.length === 0;
    this.openEffList(list);
  }
}
