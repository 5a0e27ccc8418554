/*
 * Draws an entry of the gift list as one wide banner or as two halves, and opens the page that
 * belongs to the tapped gift. The getter boxes puts the visible views in the order of the entry's
 * records, so banners, dots and countdowns can all go by the same position. The remaining time is
 * renewed each second, for pairs only.
 */
import { app } from '../../../core/app';
import { timer } from '../../../engine';
import { Sync } from '../../../net/Sync';
import { ActivityData } from '../../../objects/player/ActivityData';
import { ItemViewBase } from '../../../ui/page/ItemViewBase';
import { PageId } from '../../../ui/registry/PageId';
import { GiftsRewardPage } from './GiftsRewardPage';
import { type GiftEntry, isLimited, isRecharge } from './giftEntries';
import { entryPictures, restOf } from './giftLooks';

/** One gift, or two limited ones beside each other. */
export class GiftEntryRow extends ItemViewBase {
  override readonly viewName = 'activity.activity_c.LiBaoRuKouT_T1UI';
  private entry!: GiftEntry;

  protected override onCreate(): void {
    const { view_0, view_1, view_2 } = this.view;
    // The number is the place in entry.records. The wide view and the left half both stand for
    // place 0, as just one of them is visible.
    this.scope.tap(view_0, this.open, [0]);
    this.scope.tap(view_1, this.open, [0]);
    this.scope.tap(view_2, this.open, [1]);
    // Starts with the cell, possibly before any entry is set; countDown allows for that.
    timer.loop(1000, this, this.countDown);
  }

  override set dataSource(entry: GiftEntry | null) {
    if (!entry) return;
    this.entry = entry;
    const { view_0, view_1, view_2 } = this.view;
    view_0.visible = !entry.isPair;
    view_1.visible = entry.isPair;
    // A pair may hold a single record, and then its right half stays hidden.
    view_2.visible = entry.records.length > 1;
    for (const [i, { type }] of entry.records.entries())
      this.boxes[i].image_banner.skin = entryPictures[type];
    this.showDots();
    this.countDown();
  }

  /**
   * Reads the entry, so it must be set first.
   */
  private get boxes() {
    const { view_0, view_1, view_2 } = this.view;
    return this.entry.isPair ? [view_1, view_2] : [view_0];
  }

  /**
   * An entry for payments stands for more than one kind of reward, so either of two checks lights
   * its dot.
   */
  private showDots(): void {
    const { activityMgr } = app;
    for (const [i, { type }] of this.entry.records.entries())
      this.boxes[i].image_red.visible = isRecharge(type)
        ? activityMgr.checkLJRechargeRed() || activityMgr.checkLXRechargeRed()
        : activityMgr.checkGiftRed(type);
  }

  private countDown(): void {
    if (!this.entry?.isPair) return;
    for (const [i, { endTime }] of this.entry.records.entries())
      this.boxes[i].txt_time.text = restOf(endTime, Sync.getTimeShortStr9);
  }

  private open(place: number): void {
    const { type } = this.entry.records[place];
    const { general } = app.uiRoot;
    // Handed to the pages opened below: the view of the gift page, or this row's own if that page
    // is not there.
    const below = general.getPage(PageId.ACT_GIFT_PAGE)?.view ?? this.view;
    if (type === ActivityData.ACT_TYPE_MRLB) general.open(PageId.GIFTS_DAYLY_PAGE, null, null, below);
    else if (type === ActivityData.ACT_TYPE_TQLB)
      general.open(PageId.GIFTS_PRIVILEGE_PAGE, null, null, below);
    // The page notes that it has been seen today.
    else if (type === ActivityData.ACT_TYPE_MRCZ)
      general.open(PageId.GIFTS_DAY_RECHARGE_PAGE, () => this.showDots());
    else {
      // Types without a page of their own share the reward page. The mode picks its group of tabs,
      // and the type the tab it begins with.
      const mode = isLimited(type) ? GiftsRewardPage.TYPE_LIMIT : GiftsRewardPage.TYPE_RECHARGE;
      general.open(PageId.GIFTS_REWARD_PAGE, (page) => page.setData(mode, type), null, below);
    }
  }
}
