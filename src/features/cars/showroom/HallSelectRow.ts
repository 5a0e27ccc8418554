/*
 * Shows a hall's name with an arrow for open or closed, and flips `isOpen` on a tap. The row
 * doesn't touch what lies below it; its owner reads `isOpen` when `onTurn` is called.
 */
import { ItemViewBase } from '../../../ui/page/ItemViewBase';
import type { ShowroomHall } from './ShowroomHall';

/** The name of a hall. A tap shows and hides what stands below it. */
export class HallSelectRow extends ItemViewBase {
  override readonly viewName = 'component.QiangCheWeiT_ZLXQ2UI';

  constructor(
    private readonly hall: ShowroomHall,
    public isOpen: boolean,
    private readonly onTurn: () => void,
  ) {
    super();
  }

  protected override onCreate(): void {
    const { view, hall } = this;
    view.txt_name.text = hall.temp.name;
    view.image_lock.visible = hall.lock;
    view.img_show.visible = !hall.lock;
    // A locked hall starts closed, even if the caller asked for an open one.
    this.isOpen &&= !hall.lock;
    this.scope.tap(view, this.turn);
    this.update();
  }

  private turn(): void {
    if (this.hall.lock) return;
    // The state changes before the callback, so the owner already finds the new value.
    this.isOpen = !this.isOpen;
    this.update();
    this.onTurn();
  }
  private update(): void {
    this.view.img_show.skin = `ui/qiangchewei_qczl/tu_jlyl5_${this.isOpen ? 1 : 2}.png`;
  }
}
