/*
 * Draws one song as a list row: a row assigned to dataSource goes to a MaterialView for the song
 * itself, while its two flags switch the marks on top.
 */
import { ItemViewBase } from '../../../ui/page/ItemViewBase';
import { MaterialView } from './MaterialView';

export interface MaterialRow {
  readonly id: number;
  /** It has been mixed today. */
  readonly isUsed: boolean;
  readonly isSelected: boolean;
}

/** A song that could go into the mix. */
export class ComposeMaterialCell extends ItemViewBase {
  override readonly viewName = 'component.HeChengQiT_CPUI';
  private material!: MaterialView;

  protected override onCreate(): void {
    this.material = new MaterialView(this.view);
    this.scope.add(() => this.material.clear());
  }

  override set dataSource({ id, isUsed, isSelected }: MaterialRow) {
    const { view } = this;
    // Needs the MaterialView from onCreate, so no row can be shown earlier.
    this.material.showSong(id);
    view.image_used.visible = isUsed;
    view.image_select.visible = isSelected;
  }
}
