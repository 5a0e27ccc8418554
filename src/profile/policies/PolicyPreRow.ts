/*
 * Fills one cell of a policy list each time the list hands it an entry; ownership and novelty are
 * asked for anew on each showing.
 */
import { ItemViewBase } from '../../ui/page/ItemViewBase';
import {
  frameOf,
  isNew,
  isOwned,
  kindSkin,
  type PolicyEntry,
  pictureOf,
  scaleName,
  textOf,
} from './policies';

const BY_SCALE = 1;

/** A policy, or what it takes to get it. */
export class PolicyPreRow extends ItemViewBase {
  override readonly viewName = 'component.LaoBanShiT_XZZCUI';
  protected entry!: PolicyEntry;

  override set dataSource(entry: PolicyEntry) {
    this.entry = entry;
    this.show();
  }

  protected show(): void {
    const { view } = this;
    const { temp } = this.entry;
    const [by, scale] = temp.open;
    view.txt_name.text = temp.name;
    view.txt_desc.text = textOf(temp);
    view.image_type.skin = kindSkin(temp.type);
    view.image_icon.skin = pictureOf(temp);
    view.image_icon_quality.skin = frameOf(temp);
    view.image_new.visible = isOwned(temp) && isNew(temp);
    view.box_lock.visible = !isOwned(temp);
    // With open [1, 3] the text names scale 3; another kind of condition leaves it empty.
    view.txt_lock.text = by === BY_SCALE ? `企业规模至${scaleName(scale)}后解锁` : '';
    // Subclasses that let policies be chosen show the box again after this method.
    view.btn_check.visible = false;
  }
}
