import { app } from '../../../core/app';
import { timer } from '../../../engine';
import { getRecordQualityNameByType } from '../../../ui/display/texts';
import { PageBase } from '../../../ui/page/PageBase';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { neededGrade, readStored, STORED } from '../../recording/rules/storedRecords';
import { ComposeRecordCell, type StoredRow } from './ComposeRecordCell';

/** The records that can be mixed. The player takes one of them to the synthesizer. */
export class ComposeRecordListPage extends PageBase {
  override readonly viewName = 'HeChengQi_WDCPUI';
  protected override _asset = [`${AssetPath.atlas_ui}hechengqi.atlas`];
  protected override _isTweenOpen = false;

  protected override onOpen(): void {
    const { view } = this;
    view.list.itemRender = ComposeRecordCell;
    view.label_tips2.text = '没有符合要求唱片';
    view.txt_require.text = getRecordQualityNameByType(neededGrade(app.player.GetCphcCount()));
    this.scope.watch(app.player, 'CphcRecordList', this.updateList);
    this.fill();
    this.openEffList(view.list);
  }

  /** Asked for by a row whose time is over: it must not lose its own view meanwhile. */
  updateList(): void {
    timer.callLater(this, this.fill);
  }

  private fill(): void {
    if (!this.view) return;
    const needed = neededGrade(app.player.GetCphcCount());
    const rows: StoredRow[] = [];
    for (let place = 0; place < STORED; place++) {
      const record = readStored(app.player.GetCphcRecordList(place), app.now);
      if (record && record.state >= needed) rows.push({ record, place });
    }
    this.view.list.array = rows;
    this.view.box_empty.visible = rows.length === 0;
  }
}
