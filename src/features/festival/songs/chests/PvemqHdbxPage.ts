/*
 * Shows up to four kinds of music boxes with the number won of each. `setData` has to come before
 * opening, since the rows are drawn only then and an empty list closes the page.
 */
import { TemplateStore } from '../../../../templates/TemplateStore';
import { PageBase } from '../../../../ui/page/PageBase';
import { boxPicture } from '../musicBoxes';

const KINDS = 4;
const ROW = { x: 50, width: 636, step: 172, gap: 36 };

/** Music boxes that have been won, by kind. */
export class PvemqHdbxPage extends PageBase {
  override readonly viewName = 'HuanQiuXHS_HDBXUI';
  private boxes: readonly number[] = [];

  setData(boxes: readonly number[]): void {
    this.boxes = boxes;
  }

  protected override onOpen(): void {
    const { view } = this;
    // The set keeps the order in which the kinds first appear; ids without a table row drop out.
    const kinds = [...new Set(this.boxes)]
      .flatMap((box) => TemplateStore.getMusci_boxTempById(box) ?? [])
      .slice(0, KINDS);
    if (kinds.length === 0) {
      this.close();
      return;
    }
    for (let k = 0; k < KINDS; k++) {
      const row = kinds[k];
      view[`box_bx_${k}`].visible = !!row;
      if (!row) continue;
      view[`lab_num_${k}`].text = `${this.boxes.filter((box) => box === row.id).length}`;
      view[`view_reward_${k}`].image_icon.skin = boxPicture(row);
      view[`lab_bx_name_${k}`].text = row.name;
    }
    // Centres the visible rows: two take 172 * 2 - 36 = 308, so x is 50 + (636 - 308) / 2 = 214.
    this.view.box_row.x = ROW.x + (ROW.width - (ROW.step * kinds.length - ROW.gap)) / 2;
  }
}
