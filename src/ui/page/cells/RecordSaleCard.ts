/*
 * Fills a card with a record's cover, frame and stars, and with those extras that the caller asks
 * for. Each extra has its own condition, and their shared box is decided last from the results. A
 * record without a row leaves the card without pictures, and setData ends there.
 */
import { app } from '../../../core/app';
import { TextHelper } from '../../../core/text/TextHelper';
import type { ViewOf } from '../../../engine';
import { TemplateStore } from '../../../templates/TemplateStore';
import { getRecordQualitySkin } from '../../display/pictures';
import { showRecordStars } from '../../display/stars';
import { coverOf, grow } from './RecordIcon';

/** A record with what it sold and whose song it is. */
export class RecordSaleCard {
  constructor(private readonly view: ViewOf<'kit.RecordCardUI'>) {
    view.box_lock.visible = false;
    view.view_star.visible = false;
  }

  /** With `sales` 0 nothing is told about them. */
  setData(
    record: number,
    stars = 0,
    locked = false,
    sales = 0,
    showArtist = false,
    vipLevel = 0,
    showExclusive = false,
  ): void {
    this.clear();
    const row = TemplateStore.getChangpianTempById(record);
    if (!row) return;
    const { view } = this;
    const isExclusive = !!row.only_stars;
    view.image_cp.skin = coverOf(row);
    // Frames are numbered one above the record's quality, so quality 5 takes frame 6.
    view.image_quality.skin = getRecordQualitySkin(row.quality + 1);
    // A negative number of stars counts as 0.
    showRecordStars(view.view_star, Math.max(stars, 0), 0, true);
    view.box_lock.visible = locked;
    view.box_sale.visible = sales !== 0;
    if (sales !== 0) view.label_sale.text = `销量:${TextHelper.sampleNum(sales)}`;
    view.box_head.visible = showArtist && isExclusive;
    if (isExclusive) view.box_head.img_head.skin = app.starMgr.getStarIcon_1(row.only_stars);
    view.image_zs.visible = isExclusive && showExclusive;
    // This reads the two flags set above, so it must follow them. Either sales or the artist's
    // head is enough to show the box.
    view.box_other.visible = view.box_sale.visible || view.box_head.visible;
    view.label_vip.visible = vipLevel > 0;
    view.label_vip.text = `VIP${vipLevel}开启`;
  }

  clear(): void {
    this.view.image_cp.skin = '';
    this.view.image_quality.skin = '';
  }

  /** The card grows into its place. */
  showTween(delay = 0): void {
    // The scale changes on view_cp, not on the whole card.
    grow(this.view.view_cp, delay);
  }
}
