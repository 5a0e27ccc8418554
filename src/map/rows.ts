import type { AnyRow } from '../templates/rows';

declare module '../templates/rows' {
  interface TemplateRows {
    tb_bumen: DepartmentRow;
    tb_job: JobRow;
    tb_staff: StaffRow;
    tb_config: ConfigRow;
  }
}

export interface DepartmentRow extends AnyRow {
  /** Of the department, counted from 1; 0 for a building that is none. */
  type: number;
}

export interface JobRow extends AnyRow {
  /** The type of its department. */
  type: number;
  /** The seat there, counted from 0. */
  pos: number;
  /** The furniture that it takes, 0 for none. */
  show: number;
}

export interface StaffRow extends AnyRow {
  name: string;
  /** The name of its pictures. */
  asset: string;
}

export interface ConfigRow extends AnyRow {
  /** Minutes that staff work and rest: shortest and longest work, shortest and longest rest. */
  hud_worktime: number[];
  /** Staff rewards a day, and how many may wait at once. */
  hud_reward: number;
  hud_reward_npc: number;
  /** Shortest and longest time between them, in milliseconds. */
  hud_reward_time: number[];
}
