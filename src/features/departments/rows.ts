import type { AnyRow } from '../../templates/rows';

declare module '../../templates/rows' {
  interface TemplateRows {
    tb_bumen_build: ExtensionRow;
    tb_bumen_lv: DepartmentLevelRow;
  }
}

/** How far a department has been extended. `cost1` … and `add_1` … are those of each department. */
export interface ExtensionRow extends AnyRow {
  star: number;
  /** Per cent of the way to the next star; 100 takes it. */
  proportion: number;
  /** The company scale that the next extension takes. */
  limit: number;
  /** Banknotes in a minute and ability that this extension has brought. */
  reward: number;
  ability: number;
}

export interface DepartmentLevelRow extends AnyRow {
  /** Of the next level: an item and its count, and the company scale. */
  cost: [item: number, count: number];
  limit: number;
}
