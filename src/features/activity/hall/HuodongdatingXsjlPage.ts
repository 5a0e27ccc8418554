/*
 * Lists what a free disk brings: first the bonus picked by the kind, then the rewards that the
 * kinds share. FreeDiskPanel chooses the kind when it opens the page.
 */
import { TemplateStore } from '../../../templates/TemplateStore';
import { PageBase } from '../../../ui/page/PageBase';
import { AssetPath } from '../../../ui/registry/AssetPath';

const CELLS = 5;

/** What comes with a free disk. */
export class HuodongdatingXsjlPage extends PageBase {
  override readonly viewName = 'activity.HuoDongDaTing_XSJLUI';
  protected override _asset = [`${AssetPath.atlas_ui}meiriqiandao.atlas`];
  private kind = 0;

  /** 0 and 1 for the disks with their bonus, 2 for one without. */
  setData(kind: number): void {
    this.kind = kind;
  }

  protected override onOpen(): void {
    const row = TemplateStore.getConfigTempById(1);
    this.initGridView('view_{0}', 0, CELLS, true);
    if (!row) return;
    // Kind 2 picks the empty list, and a kind outside 0 to 2 falls back to one too.
    const bonus = [row.gp_receive_number1, row.gp_receive_number2, []][this.kind] ?? [];
    this.updateGridView([...bonus, ...row.gp_receive_number]);
  }
}
