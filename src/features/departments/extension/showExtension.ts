import type { Label } from '../../../engine';
import type { Row } from '../../../templates/rows';
import { abilityText, effectText, incomeText } from '../extensions';

type Comparison = Record<'txt_xy0' | 'txt_xy1' | 'txt_nl0' | 'txt_nl1' | 'txt_eff0' | 'txt_eff1', Label>;

/** What a department has and what it has one extension later; `isDone` when it has come that far already. */
export function showExtension(
  view: Comparison,
  type: number,
  before: Row<'tb_bumen_build'>,
  after: Row<'tb_bumen_build'>,
  isDone = false,
): void {
  const { reward, ability } = after;
  view.txt_xy0.text = incomeText(type, isDone ? -reward : 0);
  view.txt_xy1.text = incomeText(type, isDone ? 0 : reward);
  view.txt_nl0.text = abilityText(type, isDone ? -ability : 0);
  view.txt_nl1.text = abilityText(type, isDone ? 0 : ability);
  view.txt_eff0.text = effectText(type, before);
  view.txt_eff1.text = effectText(type, after);
}
