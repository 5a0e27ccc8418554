/*
 * Shows one map number in the strip of the venue panel, marks it if that map is shown, and reports
 * a tap back to the panel.
 */
import { ItemViewBase } from '../../../ui/page/ItemViewBase';
import type { VenuePanel } from './VenuePanel';

interface MapNumber {
  readonly id: number;
  readonly panel: VenuePanel;
}

/** The number of a map; a tap leads there. */
export class VenueMapNumberCell extends ItemViewBase {
  override readonly viewName = 'component.ShangYeYanChuT_DTUI';
  private map: MapNumber | undefined;

  protected override onCreate(): void {
    // Reads the map at the time of the tap, so a cell that was given another row leads to the new
    // one.
    this.scope.tap(this.view, () => this.map?.panel.updataSelect(this.index));
  }

  /** The map, counted from 0. */
  get index(): number {
    // Ids count from 1: map 30 has index 29. Before a row is set this is −1.
    return (this.map?.id ?? 0) - 1;
  }

  override set dataSource(map: MapNumber | null) {
    if (!map) return;
    this.map = map;
    this.view.txt_num.text = `${map.id}`;
    this.view.image_sel.visible = map.panel.select_index === this.index;
  }
}
