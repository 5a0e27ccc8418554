/*
 * Puts the request of one worker before the player and sends back which of two buttons he has
 * pressed. setData does all the filling and binds the ids to the buttons, so the page keeps no
 * fields. The department is only shown and does not go to the server.
 */
import { app } from '../../core/app';
import { TemplateStore } from '../../templates/TemplateStore';
import { ItemTipGrid } from '../../ui/page/cells/ItemTipGrid';
import { PageBase } from '../../ui/page/PageBase';
import { AssetPath } from '../../ui/registry/AssetPath';

/**
 * The number sent for each button, in the order of the buttons.
 */
const ANSWERS = [1, 2];

/** One of the staff asks for something; the player has two answers. */
export class WorkerEventPage extends PageBase {
  override readonly viewName = 'HUD_GSJCUI';

  setData(event: number, worker: number, department: number): void {
    const { label_desc, label_bm, image_worker, view_item, btn_1, btn_2 } = this.view;
    const row = TemplateStore.getHud_outputTempById(event);
    const staff = TemplateStore.getStaffTempById(worker);
    // Both captions lie in one text, parted by a bar: the first goes to btn_1, the second to
    // btn_2. A missing one becomes empty.
    const labels: string[] = row?.content.split('|') ?? [];
    label_desc.text = row?.describe ?? '';
    label_bm.text = TemplateStore.getBumenTempById(department)?.name ?? '';
    image_worker.skin = staff ? `${AssetPath.icon}${staff.icon}.png` : '';
    [btn_1, btn_2].forEach((button, i) => {
      button.label = labels[i] ?? '';
      this.scope.tap(button, this.answer, [event, ANSWERS[i], worker]);
    });
    const cell = new ItemTipGrid(view_item);
    cell.setData(row?.show[0], 0);
    this.scope.add(() => cell.destroy());
  }

  private answer(event: number, answer: number, worker: number): void {
    app.network.call_staff_fuli(event, answer, worker);
    this.close();
  }
}
