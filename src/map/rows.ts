import type { AnyRow } from '../templates/rows';

declare module '../templates/rows' {
  interface TemplateRows {
    tb_bumen: DepartmentRow;
    tb_job: JobRow;
    tb_staff: StaffRow;
    tb_config: ConfigRow;
    tb_zhuangxiu: FurnitureRow;
  }
}

export interface DepartmentRow extends AnyRow {
  name: string;
  /** Of the department, counted from 1; 0 for a building that is none. */
  type: number;
}

export interface FurnitureRow extends AnyRow {
  /** Type of the department in which it can stand, and the place there, counted from 1. */
  build_type: number;
  pos: number;
  /** How it looks on the map. */
  lv: number;
  quality: number;
  name: string;
  /** Its picture in the shop. */
  show: string;
  /** The company scale and the board of the stock exchange that it takes. */
  open: number[];
  /** An item and its count; without one it is not for sale. */
  cost: number[];
  /** Banknotes that it earns in a minute, and per cent more where it stands. */
  add: number;
  add_show: number | string;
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
