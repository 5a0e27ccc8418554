import { ItemViewBase } from '../../../ui/page/ItemViewBase';
import { type Grown, privilegesOf } from '../growth';

/** Tells what a privilege of a plane does. */
export class PlaneSkillRow extends ItemViewBase {
  override readonly viewName = 'component.TingJiPingT_TQJN1UI';

  /** `place` is the place of the privilege among those of the plane. */
  setData(plane: Grown, place: number): void {
    const row = privilegesOf(plane)[place];
    this.view.txt_name.text = row?.name ?? '';
    this.view.txt_desc.text = row?.describe ?? '';
  }
}
