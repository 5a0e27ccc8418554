/*
 * Shows one award as an item, a record or an outfit, and follows a record with a page of its own
 * once this one has closed. setData has to come before opening, because onOpen and the `record`
 * getter read what it stored.
 */
import { app } from '../../../../core/app';
import { TemplateStore } from '../../../../templates/TemplateStore';
import { showArtistStars } from '../../../../ui/display/stars';
import { ItemTipGrid } from '../../../../ui/page/cells/ItemTipGrid';
import { RecordIcon } from '../../../../ui/page/cells/RecordIcon';
import { PageBase } from '../../../../ui/page/PageBase';
import { PageId } from '../../../../ui/registry/PageId';
import { Award } from '../../starUp';

interface Unlocked {
  /** Whose star it is. */
  name: string;
  /** The thing and how many of it. */
  id: number;
  num: number;
  type: number;
  star: number;
}

/** Tells what a new star has brought. */
export class StarXingUpUnlockPage extends PageBase {
  override readonly viewName = 'T_SXJLUI';
  private unlocked!: Unlocked;

  setData(unlocked: Unlocked): void {
    this.unlocked = unlocked;
  }

  protected override onOpen(): void {
    const { view_item, box_cp, box_dress, view_cp, label_name, view_star, btn_sure } = this.view;
    const { type, id, num, star } = this.unlocked;
    // For items and outfits the record is 0, so the name below stays empty unless a row is found.
    const record = TemplateStore.getChangpianTempById(this.record);
    view_item.visible = type === Award.ITEMS;
    box_cp.visible = type === Award.RECORD;
    box_dress.visible = type === Award.OUTFIT;
    // A grid is built only for the kind that is shown, as id and num mean an item here.
    if (type === Award.ITEMS) new ItemTipGrid(view_item).setData(id, num);
    if (type === Award.RECORD) new RecordIcon(view_cp).setData(this.record);
    label_name.text = record?.name ?? '';
    showArtistStars(view_star, star);
    this.scope.tap(btn_sure, this.close);
  }

  protected override onClosed(): void {
    const { record } = this;
    // Awards other than records end here. A record the player already has leads to the page for
    // repeats, a new one to the page for first finds.
    if (!record) return;
    const isKnown = app.musicRecordMgr.checkRepeatRecord(record);
    const page = isKnown ? PageId.GET_REPEAT_RECORD_PAGE : PageId.GET_RECORD_PAGE;
    app.open(page, [record]);
  }

  /** The record that the star has brought, 0 for none. */
  private get record(): number {
    const { type, id } = this.unlocked;
    return type === Award.RECORD ? (TemplateStore.getItemTempById(id)?.pos ?? 0) : 0;
  }
}
