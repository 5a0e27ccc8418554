/*
 * Draws one step of the ladder in the reward list, showing items, an outfit text or a record cover
 * depending on the award type. onCreate builds the parts once, and each assignment of dataSource
 * fills them again for another step.
 */
import { app } from '../../../../core/app';
import type { Row } from '../../../../templates/rows';
import { TemplateStore } from '../../../../templates/TemplateStore';
import { showArtistStars } from '../../../../ui/display/stars';
import { RecordIcon } from '../../../../ui/page/cells/RecordIcon';
import { ItemViewBase } from '../../../../ui/page/ItemViewBase';
import { RewardRow } from '../../../../ui/page/services/RewardRow';
import { PageId } from '../../../../ui/registry/PageId';
import { Award } from '../../starUp';

const ITEMS = 2;

/** What an artist brings at a star. */
export class XingUpRewardRow extends ItemViewBase {
  override readonly viewName = 'component.YiRenT_JDJLUI';
  private items!: RewardRow;
  private cover!: RecordIcon;
  private record = 0;

  protected override onCreate(): void {
    const { view_cp, txt_desc } = this.view;
    this.items = new RewardRow(this.view, 'view_item{0}', 0, ITEMS);
    this.cover = new RecordIcon(view_cp);
    this.scope.tap(view_cp, this.showRecord);
    txt_desc.text = '奖励：解锁限定皮肤购买资格';
  }

  override set dataSource({ step, isTaken }: { step: Row<'tb_star'>; isTaken: boolean }) {
    const { view_star, image_complete, txt_desc, view_cp } = this.view;
    const { award_type: type, award } = step;
    showArtistStars(view_star, step.star);
    image_complete.visible = isTaken;
    txt_desc.visible = type === Award.OUTFIT;
    view_cp.visible = type === Award.RECORD;
    // An empty list for the other types clears items left from an earlier step.
    this.items.update(type === Award.ITEMS ? award : []);
    // The old record number may remain, but its cover is hidden and cannot be tapped.
    if (type !== Award.RECORD) return;
    this.record = TemplateStore.getItemTempById(award[0])?.pos ?? 0;
    // Record numbers start at 1 while this lookup counts from 0, so record 3 is asked for as 2.
    this.cover.setData(this.record, app.musicRecordMgr.GetMusicStar(this.record - 1));
  }

  private showRecord(): void {
    // 0 means that the item led to no record, and the tap does nothing.
    const { record } = this;
    if (record) app.open(PageId.TUJIAN_RECORD_XQ_PAGE, record);
  }
}
