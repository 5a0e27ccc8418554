/*
 * Takes the first system by rank from the guide manager and fills the view from its row, or closes
 * the page when the list is empty.
 */
import { app } from '../../../core/app';
import { TemplateStore } from '../../../templates/TemplateStore';
import { PageBase } from '../../page/PageBase';
import { AssetPath } from '../../registry/AssetPath';

/** Shows the next system that the player can look forward to, and the quest that opens it. */
export class SystemopenRightnowPage extends PageBase {
  override readonly viewName = 'XiTongKaiQi_XTKQUI';
  protected override _asset = [`${AssetPath.atlas_ui}xitongkaiqi.atlas`];

  protected override onOpen(): void {
    // The lower `rank_show` wins, and between equal ranks the lower id: 8 with rank 3, 12 with 2
    // and 11 with 2 give 11.
    const [next] = app.guideMgr.getSystemOpen().sort((a, b) => a.rank_show - b.rank_show || a.id - b.id);
    if (!next) {
      this.close();
      return;
    }
    const { image_ava, lab_name, lab_des_1, lab_des_2 } = this.view;
    image_ava.skin = `${AssetPath.ui}xitongkaiqi/${next.icon}.png`;
    lab_name.text = next.name;
    lab_des_1.text = next.describe;
    const quest = TemplateStore.getTaskTempById(next.task);
    lab_des_2.text = quest ? `完成主线任务:${quest.describe}` : '';
  }
}
