/*
 * Draws one row of the venue list as a show under way, a free place or a locked one, and lets its
 * button lead on from there. The dataSource setter parses the venue out of the slot and hands over
 * to showVenue() or showEmpty(). go() later reads the same slot and venue, so the button opens the
 * details, the recharge page or the quick show to match what is drawn.
 */
import { app } from '../../../../core/app';
import { timer } from '../../../../engine';
import { Sync } from '../../../../net/Sync';
import { getJiequName } from '../../../../ui/display/texts';
import { ItemViewBase } from '../../../../ui/page/ItemViewBase';
import { itemPicture } from '../../../../ui/popups/purchase/itemPicture';
import { PageId } from '../../../../ui/registry/PageId';
import { openPage, openRecharge } from '../../../../ui/root/openPage';
import { PvpMgr } from '../../PvpMgr';
import { fullName, rateText, type Venue, venuePicture, venueRow } from '../Venue';
import { Owner, type ShowSlot, venueOf } from './slots';

/** What a place asks for by the kind of its limit; a district cannot be bought. */
const conditions: Readonly<Record<number, (value: number) => string>> = {
  1: (level) => `达到VIP${level}解锁`,
  2: (district) => `达到${getJiequName(district)}解锁`,
  3: () => '购买至尊月卡解锁',
};
/**
 * Has to stay the key of the district entry in conditions, since showEmpty() hides the button by
 * it.
 */
const DISTRICT = 2;

/** A place for a show; a show under way counts down. */
export class MyVenueCell extends ItemViewBase {
  override readonly viewName = 'component.ShangYeYanChuT_WDYCCG1UI';
  private slot: ShowSlot | undefined;
  private venue: Venue | undefined;

  protected override onCreate(): void {
    this.scope.tap(this.view.btn_go, this.go);
  }

  override set dataSource(row: { readonly slot: ShowSlot; readonly isSelected: boolean } | null) {
    // A cell can be given another row, so the countdown of the former one stops first, even if the
    // new row is null.
    timer.clear(this, this.showTime);
    if (!row) return;
    const { view } = this;
    this.slot = row.slot;
    this.venue = venueOf(row.slot);
    view.image_sel.visible = row.isSelected;
    view.box_venue.visible = !!this.venue;
    view.box_empty.visible = !this.venue;
    if (this.venue) this.showVenue(this.venue);
    else this.showEmpty(row.slot);
  }

  private showVenue(venue: Venue): void {
    const { view } = this;
    const row = venueRow(venue);
    view.btn_go.visible = true;
    view.btn_go.label = '查 看';
    if (!row) return;
    view.image_icon.skin = venuePicture(row);
    view.image_item.skin = itemPicture(row.keep_award[0]);
    view.txt_name.text = fullName(row);
    view.txt_rate.text = rateText(row);
    this.showTime();
    // Only the player's own shows tick each second; for another's show the time is written once
    // per row.
    if (this.slot!.type === Owner.PLAYER) timer.loop(1000, this, this.showTime);
  }

  private showTime(): void {
    // A missing end time counts as 0, which leaves a negative rest: the text shows zero and the
    // loop ends at its next tick.
    const left = (this.venue?.own_end_time ?? 0) - app.now;
    this.view.txt_time.text = Sync.getTimeShortStr2(Math.max(left, 0));
    if (left < 0) timer.clear(this, this.showTime);
  }

  private showEmpty({ is_limit, data }: ShowSlot): void {
    const { view } = this;
    // Without a limit both fall back to 0, a kind that has no condition, so a locked place then
    // gets an empty text.
    const [kind = 0, value = 0] = data?.limit ?? [];
    view.image_lock.visible = !!is_limit;
    // A free place keeps its button whatever its kind. A locked one of kind 1 or 3 leads to the
    // recharge page, one of kind 2 has nowhere to lead.
    view.btn_go.visible = !is_limit || kind !== DISTRICT;
    view.btn_go.label = is_limit ? '前往解锁' : '快速演出';
    view.txt_desc.text = is_limit ? (conditions[kind]?.(value) ?? '') : '暂未占领场馆';
  }

  private go(): void {
    const { slot, venue } = this;
    if (venue) {
      app.open(PageId.SHANGYEYANCHU_XQ, slot!, slot!.type);
      app.pvpMgr.sendHandel(PvpMgr.UPDATA_GOTO, venue.id);
    } else if (slot?.is_limit) openRecharge();
    else openPage(PageId.SHANGYEYANCHU_QUICK);
  }
}
