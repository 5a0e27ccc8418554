import { timer } from '../../engine';
import { TemplateStore } from '../../templates/TemplateStore';
import { PageBase } from '../page/PageBase';
import { AssetPath } from '../registry/AssetPath';

const RULES = `${AssetPath.ui}tongyong/bt_gzsm.png`;
const LINE_BY_LINE = 1;

/** A long text in a window: the rules of a feature, or an agreement. */
export class TongyongTipsPage extends PageBase {
  override readonly viewName = 'Tips_SMUI';
  protected override _asset = [`${AssetPath.atlas_ui}tongyong.atlas`];
  private _str_arr: readonly string[] = [];
  private _index = 0;

  /** With mode 1 the lines of a very long text appear one after another. */
  setData(text: string, title = RULES, mode = 0): void {
    const { lb_content, image_title, box_c } = this.view;
    image_title.skin = title;
    lb_content.text = '';
    timer.clear(this, this.showLine);
    if (mode === LINE_BY_LINE) {
      lb_content.leading = 7;
      this._str_arr = text.replaceAll('\r\n', '\n').split('\n');
      this._index = 0;
      this.showLine();
    } else {
      lb_content.text = text;
      box_c.height = lb_content.textHeight;
    }
  }

  /** Shows a row of the table of texts. */
  setDataId(id: number, title = RULES): void {
    this.setData(TemplateStore.getPhb_goodTempById(id)?.word ?? '', title);
  }

  private showLine(): void {
    const { lb_content, box_c } = this.view;
    lb_content.text += `${this._str_arr[this._index++]}\n`;
    box_c.height = lb_content.textHeight;
    if (this._index < this._str_arr.length) timer.frameOnce(1, this, this.showLine);
  }
}
