/*
 * Fills a list row with a game's opening text, banner and possible prizes, and leads to its page
 * on a tap. Setting dataSource fills the row and keeps the entry that onTap reads later. onCreate
 * has to run first, since it measures the centre to which dataSource aligns the prize box.
 */
import { app } from '../../../core/app';
import { ItemViewBase } from '../../../ui/page/ItemViewBase';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { PageId } from '../../../ui/registry/PageId';
import { UIColor } from '../../../ui/registry/UIColor';
import type { ParkGameEntry } from './ParkGameEntry';
import { showPreview } from './showPreview';

/** Leads to a game of the park. */
export class ParkGameRow extends ItemViewBase {
  override readonly viewName = 'component.YouLeYuanT_1UI';
  private entry: ParkGameEntry | undefined;
  private endPreview: (() => void) | undefined;
  private middle = 0;

  protected override onCreate(): void {
    const { view, scope } = this;
    // Measured before a preview resizes the box, so refills keep the same centre: x 100 and width
    // 200 give 200, and a preview 120 wide then starts at 140.
    this.middle = view.box_reward.x + view.box_reward.width / 2;
    scope.tap(view.image_bg, this.onTap);
    // Looks endPreview up when the scope ends, so it is the latest preview that is cleared.
    scope.add(() => this.endPreview?.());
  }

  override set dataSource(entry: ParkGameEntry | null) {
    const { view } = this;
    this.entry = entry ?? undefined;
    // The old cells go before new ones take over the same views.
    this.endPreview?.();
    this.endPreview = undefined;
    view.label_limit.text = entry?.getOpenStr() ?? '';
    if (!entry) return;
    const isOpen = entry.isOpen();
    view.image_bg.skin = `${AssetPath.ui}${entry.bannerSkin}`;
    view.label_limit.color = isOpen ? UIColor.COLOR_WHITE : UIColor.COLOR_RED;
    view.image_red.visible = isOpen && entry.playsLeft > 0;
    const { item_0, item_1, item_2, item_3, item_4, box_reward } = view;
    this.endPreview = showPreview([item_0, item_1, item_2, item_3, item_4], entry.awardList, box_reward);
    box_reward.x = this.middle - box_reward.width / 2;
  }

  /** The day may have changed since the row was filled. */
  private onTap(): void {
    const { entry } = this;
    if (!entry) return;
    if (!entry.isOpen()) {
      app.showTip('活动尚未开启！~');
      return;
    }
    const { general } = app.uiRoot;
    general.open<number>(entry.pageID);
    general.close(PageId.PARK_ENTER_PAGE);
  }
}
