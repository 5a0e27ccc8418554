/*
 * Shows a record at half size, or empties the icon when the record is 0.
 */
import { RecordIcon } from '../../../../ui/page/cells/RecordIcon';
import { ItemViewBase } from '../../../../ui/page/ItemViewBase';

/** A record in the small rows of a duel. */
export class SingerRecordIcon extends ItemViewBase {
  override readonly viewName = 'component.T_wpk_cpUI';
  private icon!: RecordIcon;

  protected override onCreate(): void {
    this.scaleBoth(0.5);
    this.icon = new RecordIcon(this.view);
  }

  setData(record: number, pair?: readonly number[] | null): void {
    const { view } = this;
    // Record 0 means an empty place.
    if (record) this.icon.setData(record, 0, false, false, pair);
    else if (view) this.icon.clear();
  }

  clear(): void {
    // The icon exists only once onCreate has run, so an earlier clear does nothing.
    this.icon?.clear();
  }
}
