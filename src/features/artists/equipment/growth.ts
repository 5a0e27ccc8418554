import type { Row } from '../../../templates/rows';
import { TemplateStore } from '../../../templates/TemplateStore';

// How pieces grow. The pages show it, red dots tell of it, and the local server goes by it.

/** A piece as far as its growth goes. */
export interface Growing {
  readonly _lv: number;
  readonly _grade: number;
  readonly _quality: number;
}

/** What the next level or grade of a piece gives and takes. */
export interface Step {
  /** What the attribute comes to. */
  readonly value: number;
  readonly cost: readonly number[];
  /** The district that the player must have reached. */
  readonly limit: number;
  /** How many idle pieces of the same kind it consumes. */
  readonly twins: number;
}

export const levelValue = (quality: number, level: number): number =>
  TemplateStore.getEquip_levelTempById(level)?.[`add_${quality}`] ?? 0;
export const gradeValue = (quality: number, grade: number): number =>
  TemplateStore.getEquip_starTempById(grade)?.[`add_${quality}`] ?? 0;

/** Null for a piece at the highest level. */
export function levelStep({ _lv, _quality }: Growing): Step | null {
  const row = TemplateStore.getEquip_levelTempById(_lv);
  if (!row || !TemplateStore.getEquip_levelTempById(_lv + 1)) return null;
  const value = levelValue(_quality, _lv + 1);
  return { value, cost: row[`cost_${_quality}`] ?? [], limit: row.limit, twins: 0 };
}

/** Null for a piece at the highest grade of its quality; simple ones have none at all. */
export function gradeStep({ _grade, _quality }: Growing): Step | null {
  const row = TemplateStore.getEquip_starTempById(_grade + 1);
  const value = gradeValue(_quality, _grade + 1);
  if (!row || !value) return null;
  const { limit, add_cost } = row;
  return { value, cost: row[`cost_${_quality}`] ?? [], limit, twins: add_cost?.[_quality - 1] ?? 0 };
}

/** The row of the strengthen master for the lowest level of four worn pieces, if it is high enough. */
export const masterOf = (lowest: number): Row<'tb_equip_str'> | undefined =>
  TemplateStore.data.tb_equip_str?.filter(({ level }) => level <= lowest).at(-1);
