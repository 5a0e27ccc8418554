/*
 * Shows how many funds the server has sold and the list of rewards that depend on it. The rows
 * read the count and the taken flags by themselves, so a change of either one sets the same table
 * again to have them redrawn.
 */
import { app } from '../../../core/app';
import { TextHelper } from '../../../core/text/TextHelper';
import { TemplateStore } from '../../../templates/TemplateStore';
import { PageBase } from '../../../ui/page/PageBase';
import { fundsSold } from '../funds';
import { QmflRow } from './QmflRow';

/** What everybody on the server gets when enough players have bought the diamond fund. */
export class HuodongdatingQmflPage extends PageBase {
  override readonly viewName = 'activity.HuoDongDaTing_QMFLUI';

  protected override onOpen(): void {
    this.view.list_profit.itemRender = QmflRow;
    this.scope.watch(app.activityMgr, 'ActJiJinCountFlag', this.showRows);
    this.scope.watch(app.globalMgr.globalObj, 'JiJinBuyTatalCount', this.showRows);
    this.showRows();
  }

  private showRows(): void {
    const { lab_buycount, list_profit } = this.view;
    lab_buycount.text = TextHelper.sampleNum(fundsSold());
    list_profit.array = TemplateStore.data.tb_jijin_fl;
  }
}
