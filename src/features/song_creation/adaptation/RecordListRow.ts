/*
 * Draws one song of the list and opens its page when tapped. The list hands over a record through
 * dataSource, which fills in the cover, name, sales and artist and then chooses the mark. The same
 * choice is made again through a callback given to the opened page, because looking at a song or
 * raising it can change its mark.
 */
import { app } from '../../../core/app';
import { TextHelper } from '../../../core/text/TextHelper';
import { tween } from '../../../engine';
import { TemplateStore } from '../../../templates/TemplateStore';
import { showRecordStars } from '../../../ui/display/stars';
import { RecordIcon } from '../../../ui/page/cells/RecordIcon';
import { ItemViewBase } from '../../../ui/page/ItemViewBase';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { PageId } from '../../../ui/registry/PageId';
import type { OwnedRecord } from '../../recording/records/OwnedRecord';

const NAME_WIDTH = 8;
/** The stars stand lower above no sales. */
const STARS = { sold: 179, unsold: 199 } as const;
/** An exclusive artist of this level should sing more adapted songs. */
const EXPERIENCED = 30;

/** A song that can be adapted. */
export class RecordListRow extends ItemViewBase {
  override readonly viewName = 'component.GeQuGaiBianT_CPLBUI';
  private cover!: RecordIcon;
  private record: OwnedRecord | undefined;

  protected override onCreate(): void {
    this.cover = new RecordIcon(this.view.view_cp);
    this.scope.tap(this.view.box_cp, this.open);
  }

  /**
   * Rows are used again for other songs, so everything that depends on the record is set each
   * time, hidden parts included.
   */
  override set dataSource(record: OwnedRecord) {
    const { view } = this;
    const { id, temp, starLv, max_sale } = record;
    this.record = record;
    if (!temp) return;
    this.cover.setData(id);
    view.label_name.text = TextHelper.getLimitStr(temp.name, NAME_WIDTH);
    showRecordStars(view.view_star, starLv);
    view.label_sale.visible = max_sale > 0;
    view.label_sale.text = `销量：${TextHelper.sampleNum(max_sale)}`;
    view.view_star.y = max_sale > 0 ? STARS.sold : STARS.unsold;
    const artist = TemplateStore.getArtistTempById(temp.only_stars);
    view.view_head.visible = !!artist;
    // Shown only if the song belongs to one artist and the company does not have that artist.
    view.box_whd.visible = !!artist && !app.starMgr.isHaveStarById(artist.id);
    if (artist) view.view_head.img_head.skin = `${AssetPath.icon}${artist.icon_1}.png`;
    this.showMarks();
  }

  /** Lets the song appear after a while. */
  show(delay: number): void {
    const { box_cp } = this.view;
    // Stops an appearance that is still waiting or running from an earlier tab, which would
    // otherwise change the scale along with the new one.
    tween.clearAll(box_cp);
    box_cp.scaleBoth(0);
    tween.to(box_cp, { scaleX: 1, scaleY: 1 }, 200, undefined, undefined, delay);
  }

  /** At most one of them. */
  private showMarks(): void {
    const { view, record } = this;
    // The callback of the opened page can come when this row no longer has a view.
    if (!record || view.destroyed) return;
    const { isNewRecord: isNew, isCanUpgrade, starLv, maxStar, temp } = record;
    // A song that is still at its first star gets no red mark even if it can be upgraded; the
    // third mark may then take its place.
    const canRise = !isNew && isCanUpgrade && starLv > 1;
    const artist = temp?.only_stars ? app.starMgr.getStarById(temp.only_stars) : null;
    view.image_new.visible = isNew;
    view.image_red.visible = canRise;
    // The new mark goes first, then the red one. This one needs an artist of level 30 or more and
    // a star still to gain.
    view.image_tj.visible = !isNew && !canRise && (artist?.starLv ?? 0) >= EXPERIENCED && starLv < maxStar;
  }

  private open(): void {
    const { record } = this;
    if (!record) return;
    // Has to be told before the page opens, as only a song still marked as new is reported.
    if (record.isNewRecord) app.clientDataRemoteMgr.setNewGQGBRecord(record.id);
    const showMarks = () => {
      if (!this.destroyed) this.showMarks();
    };
    app.uiRoot.general.open(PageId.RECORD_RECOM, (page) => page.setData(record), showMarks);
  }
}
