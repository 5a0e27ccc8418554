/*
 * Shows a tutor in the head view that otherwise carries marks, stars and a name. Those parts are
 * hidden once on creation, and setting dataSource afterwards fills in just the picture and the
 * frame.
 */
import { TemplateStore } from '../../../templates/TemplateStore';
import { ItemViewBase } from '../../../ui/page/ItemViewBase';
import { AssetPath } from '../../../ui/registry/AssetPath';

export { MOST_HEADS } from '../../artists/equipment/StarHeadCell';

/** The head of a tutor in a row of them. */
export class CollectionWearerHead extends ItemViewBase {
  override readonly viewName = 'kit.HeadUI';

  protected override onCreate(): void {
    const { view_star: head } = this.view;
    const { image_add, image_lock, image_type, view_up, view_down } = head;
    const marks = [image_add, image_lock, image_type, view_up, view_down];
    for (const part of [...marks, head.box_wenhao, head.view_stars, head.lab_name]) part.visible = false;
  }

  override set dataSource(tutor: number) {
    const row = TemplateStore.getDaoshiTempById(tutor);
    const { image_head, image_frame } = this.view.view_star;
    // A tutor without a row gets no picture, and below the frame for one star, so a reused cell
    // keeps nothing of the tutor before.
    image_head.skin = row ? `${AssetPath.icon}${row.icon}.png` : '';
    image_frame.skin = `${AssetPath.ui}tongyong/wpk_1_${row?.stars ?? 1}.png`;
  }
}
