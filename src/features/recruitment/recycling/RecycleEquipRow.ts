/*
 * Shows an equipment row as its base class does, with another grid picture set after the base's
 * own onCreate.
 */
import { AssetPath } from '../../../ui/registry/AssetPath';
import { EquipCostRow } from '../../artists/equipment/EquipCostRow';

/** A piece that can be recycled. */
export class RecycleEquipRow extends EquipCostRow {
  protected override onCreate(): void {
    super.onCreate();
    this.view.image_grid.skin = `${AssetPath.ui}huishou/tu_yr1.png`;
  }
}
