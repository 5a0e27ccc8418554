import type { Tutor } from '../../features/tutors/Tutor';
import { ItemViewBase } from '../../ui/page/ItemViewBase';
import { AssetPath } from '../../ui/registry/AssetPath';

/** One of the company's best tutors. */
export class PlayerTopTutorItem extends ItemViewBase {
  override readonly viewName = 'component.T_wpk1UI';

  constructor(private readonly tutor: Tutor) {
    super();
  }

  protected override onCreate(): void {
    const { view } = this;
    const { name, temp } = this.tutor;
    const marks = [view.image_add, view.image_lock, view.image_type, view.view_up, view.view_down];
    for (const mark of [view.box_wenhao, view.view_stars, ...marks]) mark.visible = false;
    view.lab_name.text = temp?.name ?? name;
    view.image_head.skin = temp ? `${AssetPath.icon}${temp.icon}.png` : '';
  }
}
