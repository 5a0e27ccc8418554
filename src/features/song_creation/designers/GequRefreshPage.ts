/*
 * Lists what the player's creation slots hold, best quality first, and fades the cells in by their
 * place. The slots are read once, when the page opens.
 */
import { app } from '../../../core/app';
import { highestFirst } from '../../../core/highestFirst';
import { PageBase } from '../../../ui/page/PageBase';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { SLOTS } from '../creationRules';
import { type Creation, GequEntryCell, readCreation } from './GequEntryCell';

/** What can be created from now on. */
export class GequRefreshPage extends PageBase {
  override readonly viewName = 'GeQuChuangZuo_CZJGUI';
  protected override _asset = [`${AssetPath.atlas_ui}gequchuangzuo.atlas`];

  protected override onOpen(): void {
    const { list_cp, btn_sure } = this.view;
    const player = app.player;
    this.scope.tap(btn_sure, this.close);
    list_cp.itemRender = GequEntryCell;
    // A slot with id 0, or one whose creation can't be read, becomes an empty array that flat
    // removes, so the list can be shorter than SLOTS.
    list_cp.array = Array.from({ length: SLOTS }, (_, slot) => {
      const id = player.GetGqczChangPianId(slot);
      return (id > 0 && readCreation(id, player.GetGqczChangPianType(slot))) || [];
    })
      .flat()
      .sort(highestFirst(({ quality }: Creation) => quality));
    const cells = list_cp.cells as readonly GequEntryCell[];
    for (const [i, cell] of cells.entries()) cell.fadeIn(100 + 50 * i);
  }
}
