import type { Row } from '../../../templates/rows';
import { TemplateStore } from '../../../templates/TemplateStore';

/** One of the places that the company has for groups, and the group that stands there. */
export class Team {
  private group = 0;
  private row: Row<'tb_tt_group'> | null = null;
  /** 0 while there is no group. */
  lv = 0;
  name = '';
  /** Who has each place in the group, 0 for nobody. */
  starids: readonly number[] = [];
  pos_unlocks: readonly boolean[] = [];

  constructor(readonly index: number) {}

  /** The group, 0 for none. */
  get id(): number {
    return this.group;
  }
  set id(id: number) {
    this.group = id;
    this.row = id ? TemplateStore.getTt_groupTempById(id) : null;
  }

  get temp(): Row<'tb_tt_group'> | null {
    return this.row;
  }
}
