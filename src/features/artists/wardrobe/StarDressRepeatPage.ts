/*
 * Shows the item given to setData and what the switch_item pair of its outfit row gives instead.
 * The outfit row is found through the item's shop_id. setData has to come first, because onOpen
 * reads the stored id just once.
 */
import { TemplateStore } from '../../../templates/TemplateStore';
import { ItemTipGrid } from '../../../ui/page/cells/ItemTipGrid';
import { PageBase } from '../../../ui/page/PageBase';
import { AssetPath } from '../../../ui/registry/AssetPath';

const ANY = 5962;

/** An outfit that the player has already has become something else. */
export class StarDressRepeatPage extends PageBase {
  override readonly viewName = 'T_HDPFUI';
  private item = ANY;

  setData(item = ANY): void {
    this.item = item;
  }

  protected override onOpen(): void {
    const { view_item, img_reward, lab_reward } = this.view;
    const row = TemplateStore.getItemTempById(this.item);
    new ItemTipGrid(view_item).setData(row, 1);
    const [item, count] = TemplateStore.getClotheTempById(row?.shop_id ?? 0)?.switch_item ?? [];
    // Without an outfit row or a pair, the reward's picture and number stay untouched.
    if (!item) return;
    img_reward.skin = `${AssetPath.icon}${TemplateStore.getItemTempById(item)?.icon}.png`;
    lab_reward.text = count;
  }
}
