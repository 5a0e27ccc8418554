/*
 * Fills one cell with a tutor's name and icon, and hides the other marks that the view contains.
 */
import { TemplateStore } from '../../templates/TemplateStore';
import { ItemViewBase } from '../../ui/page/ItemViewBase';
import { AssetPath } from '../../ui/registry/AssetPath';

export interface TopTutor {
  readonly id: number;
  readonly name: string;
}

/** One of a company's best tutors. */
export class PlayerTopTutorItem extends ItemViewBase {
  override readonly viewName = 'component.T_wpk1UI';

  constructor(private readonly tutor: TopTutor) {
    super();
  }

  protected override onCreate(): void {
    const { view } = this;
    const row = TemplateStore.getDaoshiTempById(this.tutor.id);
    const marks = [view.image_add, view.image_lock, view.image_type, view.view_up, view.view_down];
    // The view has more parts than a tutor is shown with here, so each of them is switched off by
    // hand.
    for (const mark of [view.box_wenhao, view.view_stars, ...marks]) mark.visible = false;
    view.lab_name.text = this.tutor.name;
    // Only the icon depends on the template row. The name is already set from the constructor's
    // data.
    view.image_head.skin = row ? `${AssetPath.icon}${row.icon}.png` : '';
  }
}
