/*
 * Draws one daily task: its description with the progress filled in, its first reward, and its
 * state on the buttons, whose handlers come from TaskRow.
 */
import { StringUtil } from '../../core/text/StringUtil';
import { TemplateStore } from '../../templates/TemplateStore';
import { HtmlTextHelper } from '../../ui/display/HtmlTextHelper';
import { TaskRow } from './TaskRow';
import { progressText, type Task } from './tasks';

export class DailyTaskRow extends TaskRow {
  override readonly viewName = 'component.RenWuT_RCUI';

  protected override onCreate(): void {
    this.scope.tap(this.view.btn_get, this.claim);
    this.scope.tap(this.view.btn_goto, this.go);
  }

  protected show({ row, val }: Task): void {
    const { lab_desc, lab_add, img_got, btn_get, btn_goto } = this.view;
    HtmlTextHelper.setHtmlText(lab_desc, StringUtil.substitute(row.describe, progressText(val, row.target)));
    // The award starts with an item id and its amount; an unknown item or a missing award leaves
    // the label empty.
    const item = TemplateStore.getItemTempById(row.award?.[0]);
    lab_add.text = item ? `${item.name}+${row.award[1]}` : '';
    this.showState(img_got, btn_get, btn_goto);
  }
}
