import { ItemViewBase } from '../../../ui/page/ItemViewBase';

/** Something that a VIP level brings. */
export class VipPrivilegeItem extends ItemViewBase {
  override readonly viewName = 'component.VIP_TUI';

  override set dataSource({ index, desc }: { index: number; desc: string }) {
    this.view.label_desc.innerHTML = desc;
    this.view.image_bg.visible = index % 2 === 0;
  }
}
