import { ItemViewBase } from '../../ui/page/ItemViewBase';

const titles = ['录制任务', '公司发展', '园区管理', '商业互动'];

/** Stands above the daily tasks of a group. */
export class TaskGroupTitle extends ItemViewBase {
  override readonly viewName = 'component.RenWuT_RC2UI';

  setData(group: number): void {
    this.view.lab_title.text = titles[group - 1] ?? '';
  }
}
