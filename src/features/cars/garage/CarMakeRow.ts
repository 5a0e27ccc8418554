/*
 * Draws one kind of car in the workshop's list, with a dot when the manager finds that it can be
 * made. Setting dataSource keeps the choice and redraws. A tap on the row chooses the kind, and a
 * tap on the tip opens its details.
 */
import { app } from '../../../core/app';
import type { Row } from '../../../templates/rows';
import { ItemViewBase } from '../../../ui/page/ItemViewBase';
import { PageId } from '../../../ui/registry/PageId';
import { showCar } from '../showCar';

interface MakeChoice {
  readonly kind: Row<'tb_car'>;
  readonly isSelected: boolean;
  choose(kind: Row<'tb_car'>): void;
}

export class CarMakeRow extends ItemViewBase {
  override readonly viewName = 'component.QiangCheWeiT_ZZCJUI';
  private choice: MakeChoice | undefined;

  protected override onCreate(): void {
    const { view, scope } = this;
    scope.tap(view.box_root, () => this.choice?.choose(this.choice.kind));
    scope.tap(view.image_tip, () => app.open(PageId.CAR_DETAIL, this.choice?.kind.id ?? 0));
  }

  /**
   * An empty place in the list brings null: the row then keeps its last choice and drawing.
   */
  override set dataSource(choice: MakeChoice | null) {
    if (!choice) return;
    this.choice = choice;
    const { view } = this;
    const { id, quality } = choice.kind;
    showCar(view, id, true);
    view.image_quality.skin = `ui/tongyong/pzk_${quality}.png`;
    view.image_select.visible = choice.isSelected;
    view.image_red.visible = app.carMgr.checkMakeById(id);
  }
}
