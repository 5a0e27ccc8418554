/*
 * Lists the departments with the effects of the company's current scale beside those of the next.
 * `departments` turns the flat `add_describe` numbers of two rows into one entry per department,
 * and the list hands each entry to a `QiyeBuildDetailRow`.
 */
import { app } from '../../core/app';
import { pairsOf } from '../../core/pairs';
import { TemplateStore } from '../../templates/TemplateStore';
import { PageBase } from '../../ui/page/PageBase';
import { slideInCells } from '../../ui/page/services/slideInCells';
import { AssetPath } from '../../ui/registry/AssetPath';
import { type DepartmentEffects, QiyeBuildDetailRow } from './QiyeBuildDetailRow';

const EFFECTS = 2;

/** What the scale of the company gives to its departments, now and next. */
export class QiyeBuildDetailPage extends PageBase {
  override readonly viewName = 'T_BMXQUI';
  protected override _asset = [`${AssetPath.atlas_ui}bumenxiangqing.atlas`];

  protected override onOpen(): void {
    const { list } = this.view;
    list.itemRender = QiyeBuildDetailRow;
    list.elasticDistance = 100;
    list.array = departments(app.player.GetCompanyScale());
    this.scope.add(slideInCells(list, 200, 80));
  }
}

/** Two effects belong to each department; those of kind 0 are none. */
function departments(scale: number): DepartmentEffects[] {
  const now = pairsOf(TemplateStore.getQiyeTempById(scale)?.add_describe);
  const next = pairsOf(TemplateStore.getQiyeTempById(scale + 1)?.add_describe);
  // Effects are matched by position. At the highest scale there is no next row, so the present
  // value is repeated.
  const effects = now.map(([kind, value], i) => ({ kind, value, next: next[i]?.[1] ?? value }));
  // Slicing comes before the filter, so a kind of 0 can't shift later effects to another
  // department. Eight pairs give four departments, and a leftover single pair is dropped.
  return Array.from({ length: Math.floor(effects.length / EFFECTS) }, (_, department) => ({
    department,
    effects: effects.slice(EFFECTS * department, EFFECTS * (department + 1)).filter(({ kind }) => kind !== 0),
  }));
}
