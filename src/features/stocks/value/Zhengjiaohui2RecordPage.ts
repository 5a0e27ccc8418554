import { timer } from '../../../engine';
import { PageBase } from '../../../ui/page/PageBase';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { LogRow } from '../chart/LogRow';
import { isRise, recordText, type ValueRecord } from './records';

const NONE = -1;
/** Once the rows have come in, the chosen one is looked for. */
const [LOOK_AFTER, LOOK_TIME] = [600, 300];

/** All that has changed the market value at the present level. */
export class Zhengjiaohui2RecordPage extends PageBase {
  override readonly viewName = 'ZhengJiaoHui2_JRCBUI';
  protected override _asset = ['zhengjiaohui2', 'zhengjiaohui_tongyong'].map(
    (name) => `${AssetPath.atlas_ui}${name}.atlas`,
  );
  private records: readonly ValueRecord[] = [];
  private chosen = NONE;

  /** `place` is where the player object holds the record that the player has chosen. */
  setData(records: readonly ValueRecord[], place = NONE): void {
    this.records = records;
    this.chosen = records.findIndex((record) => record.place === place);
  }

  protected override onOpen(): void {
    const { list, view_empty } = this.view;
    list.itemRender = LogRow;
    list.array = this.records.map((record, i) => ({
      time: record.time,
      text: recordText(record) ?? '',
      isRise: isRise(record),
      isChosen: i === this.chosen,
    }));
    view_empty.visible = this.records.length === 0;
    this.openEffList(list);
    if (this.chosen !== NONE) timer.once(LOOK_AFTER, this, () => list.tweenTo(this.chosen, LOOK_TIME));
  }
}
