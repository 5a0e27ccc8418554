import { app } from '../../../../core/base/app';
import type { Row } from '../../../../templates/rows';

import { TemplateStore } from '../../../../templates/TemplateStore';
import { showArtistStars } from '../../../../ui/display/stars';
import { ItemTipGrid } from '../../../../ui/page/cells/ItemTipGrid';
import { RecordIcon } from '../../../../ui/page/cells/RecordIcon';
import { ItemViewBase } from '../../../../ui/page/ItemViewBase';
import { PageId } from '../../../../ui/registry/PageId';
import { Award } from '../../starUp';

/** What an artist brings at a star. */
export class XingUpRewardRow extends ItemViewBase {
  override readonly viewName = 'component.YiRenT_JDJLUI';
  private items: readonly ItemTipGrid[] = [];
  private cover!: RecordIcon;
  private record = 0;

  protected override onCreate(): void {
    const { view_item0, view_item1, view_cp, txt_desc } = this.view;
    this.items = [new ItemTipGrid(view_item0), new ItemTipGrid(view_item1)];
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
    this.items.forEach((cell, i) => {
      cell.visible = type === Award.ITEMS && award.length > 2 * i;
      if (type === Award.ITEMS) cell.setData(award[2 * i], award[2 * i + 1]);
    });
    if (type !== Award.RECORD) return;
    this.record = TemplateStore.getItemTempById(award[0])?.pos ?? 0;
    this.cover.setData(this.record, app.musicRecordMgr.GetMusicStar(this.record - 1));
  }

  private showRecord(): void {
    const { record } = this;
    if (record) app.open(PageId.TUJIAN_RECORD_XQ_PAGE, record);
  }
}
