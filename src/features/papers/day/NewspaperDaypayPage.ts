/*
 * Shows the paid amount and, for each department in view, the ability its staff now has with the
 * change in brackets. setData has to come before onOpen, which fills and places the rows just
 * once. A single change is shown whether or not its department is known; of several, those of
 * unknown departments are left out.
 */
import { HtmlUtil } from '../../../core/text/HtmlUtil';
import { TextHelper } from '../../../core/text/TextHelper';
import { HtmlTextHelper } from '../../../ui/display/HtmlTextHelper';
import { PageBase } from '../../../ui/page/PageBase';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { UIColor } from '../../../ui/registry/UIColor';
import { departments } from '../../departments/departments';
import { stateRate } from '../../departments/pay';
import { isKnown, types } from './departmentRows';

const ROW = 104;

/** The salary step of a department before and after a payment. */
export interface SalaryChange {
  readonly type: number;
  readonly new_state: number;
  readonly old_state: number;
}

/** Salaries have been paid: what that does to the staff of all departments, or of one. */
export class NewspaperDaypayPage extends PageBase {
  override readonly viewName = 'RiBaoZhouBao_RBZFTSUI';
  protected override _asset = [`${AssetPath.atlas_ui}ribaozhoubao.atlas`];
  protected override _isClick_black = true;
  private amount = 0;
  private rates: readonly SalaryChange[] = [];

  setData(amount: number, rates: SalaryChange | readonly SalaryChange[]): void {
    this.amount = amount;
    // flat() takes off one level, so a single change becomes a list of one and a list stays as it
    // was.
    this.rates = [rates].flat();
  }

  protected override onOpen(): void {
    const { view } = this;
    const isSingle = this.rates.length === 1;
    // Read before the loop, because the loop moves box_bm0 itself and all rows are placed from
    // where it stood.
    const top = view.box_bm0.y;
    view.txt_amount.text = TextHelper.sampleNum(this.amount);
    const shown = types.filter(
      (type) => this.rates.some((rate) => rate.type === type) && (isSingle || isKnown(type)),
    );
    types.forEach((type, i) => {
      const change = this.rates.find((rate) => rate.type === type);
      // The place counts shown rows only. With two of four shown, each moves down by (4 - 2) / 2 =
      // 1 row, so they stand 104 and 208 below `top`.
      const place = shown.indexOf(type);
      view[`box_bm${i}`].visible = place >= 0;
      // Few rows stand in the middle.
      view[`box_bm${i}`].y = top + ROW * (place + (types.length - shown.length) / 2);
      if (!change) return;
      view[`txt_name${i}`].text = `${departments[type].name}员工能力：`;
      HtmlTextHelper.setHtmlText(
        view[`txt_state${i}`],
        this.getstaffState(change.new_state, change.old_state),
      );
    });
  }

  /**
   * A rate of 125 after 100 gives 125%(+25%) with the bracketed part in green. The sign is written
   * separately, so Math.abs keeps a fall from getting two minus signs. Equal steps give the bare
   * rate.
   */
  getstaffState(step: number, before: number): string {
    const change = stateRate(step) - stateRate(before);
    if (step === before) return `${stateRate(step)}%`;
    const [sign, color] = change < 0 ? ['-', UIColor.COLOR_RED] : ['+', UIColor.COLOR_GREEN];
    return `${stateRate(step)}%(${HtmlUtil.addHtmlColor(`${sign}${Math.abs(change)}%`, color)})`;
  }
}
