import { isDebugBuild } from '../core/settings';
import { buildIndex, type IndexedRow, type IndexName, indexes } from './indexes';
import type { Id, Row } from './rows';
import { TemplateTables } from './TemplateTables';

const rowsOf = <Name extends IndexName>(name: Name, key: Id): IndexedRow<Name>[] | null =>
  (TemplateTables.data[name] as Record<Id, IndexedRow<Name>[]> | undefined)?.[key] ?? null;

/** A lookup by both keys of an index, or by a key and the place in its list. */
const row =
  <Name extends IndexName>(name: Name) =>
  (key: Id, second: Id): IndexedRow<Name> | null =>
    rowsOf(name, key)?.[Number(second)] ?? null;

/** A lookup of all rows of a key: the stored list itself, which nobody may change. */
const list =
  <Name extends IndexName>(name: Name) =>
  (key: Id): IndexedRow<Name>[] | null =>
    rowsOf(name, key);

/** The configuration tables of the game, prepared for every way in which they are read. */
export class TemplateStore extends TemplateTables {
  static tb_item_copy: Row<'tb_item'>[] = [];

  static getStarUpgradeTemp = row('tb_star_ex');
  static getStarUpgradeTempById = list('tb_star_ex');
  static getDaoshi_skill_level_sort = row('tb_daoshi_skill_level_sort');
  static getGroup_build_develop_sort = row('tb_group_build_sort');
  static getGroup_skill_sort = row('tb_jt_skill_sort');
  static getRegion_award_sort = row('tb_region_award_sort');
  static getStaff_lvTempSort = row('tb_staff_lv_sort');
  static getStaff_StarTempSort = row('tb_staff_star_sort');
  static getPingjiTempSort = row('tb_pingji_sort');
  static getCpgbStarUpTemp = row('tb_cpgb_star_ex');
  static getLearnDataById = list('tb_learn_sort');
  static getStyleAddSort = list('tb_style_add_sort');
  static getStar_prestige_sort = row('tb_star_prestige_sort');
  static getRacing_Drama_ByType = list('tb_racing_drama_sort');
  static getPlane_lv_Temp_quality = list('tb_tip_lv_sort');
  static getPlane_star_Temp_quality = list('tb_tip_star_sort');
  static getPlane_skill_type_lv = row('tb_tip_skill_sort');
  static getDaoshi_starSort = row('tb_daoshi_star_sort');
  static getStarHelperSort = row('tb_star_helper_sort');
  static getComposeTurn = list('tb_gqhc_turntable_sort');

  /** Unlike other tables, items and main quests are found by the id that stands in their row. */
  static getItemTempById(id: Id): Row<'tb_item'> | null {
    return TemplateStore.tb_item_copy[Number(id)] ?? null;
  }

  static override getTaskTempById(id: Id): Row<'tb_task'> | null {
    return TemplateStore.data.tb_task?.[Number(id)] ?? null;
  }

  static getMessageTempById(id: Id): Row<'tb_message'> | null {
    return TemplateStore.getSingeTempDataById('tb_message', id);
  }

  /** The only row of a type, unlike in other indexes. */
  static getOpen_Rank_TimeSort(type: Id): Row<'tb_open_rank_time'> | null {
    return TemplateStore.data.tb_open_rank_sort?.[type] ?? null;
  }

  // These two take the place in the list first.

  static getPlane_lv_Temp_quality_lv(place: Id, quality: Id): Row<'tb_tjp_step'> | null {
    return rowsOf('tb_tip_lv_sort', quality)?.[Number(place)] ?? null;
  }

  static getPlane_star_Temp_quality_lv(place: Id, quality: Id): Row<'tb_tjp_star'> | null {
    return rowsOf('tb_tip_star_sort', quality)?.[Number(place)] ?? null;
  }

  static getMaxRecompositionLv(skill: Id): number {
    return (rowsOf('tb_gb_sort', skill)?.length ?? 1) - 1;
  }

  static getSczlTitle(type: Id, place: number): string {
    return rowsOf('tb_sczl_title_sort', type)?.[place]?.title ?? '';
  }

  /** Adds a table that comes in a file of its own. One that is there already stays; what has no rows is refused. */
  static addTempdata(name: 'tb_item' | 'tb_message', rows: unknown): boolean {
    if (!Array.isArray(rows) || rows.length === 0) return false;
    TemplateStore.data[name] ??= rows;
    return true;
  }

  /** Prepares the tables once all of them are there. Doing it again changes nothing. */
  static AfreshData(): void {
    TemplateStore.OverwriteData();
    TemplateStore.TemplateExtendData();
  }

  static OverwriteData(): void {
    const { data, tb_item_copy } = TemplateStore;
    data.tb_item = byId(data.tb_item, tb_item_copy);
    data.tb_task = byId(data.tb_task, []);
  }

  static TemplateExtendData(): void {
    const data: Record<string, any> = TemplateStore.data;
    for (const [name, index] of Object.entries(indexes)) {
      data[name] = buildIndex(data[index.of] ?? [], index);
      if (isDebugBuild) Object.values(data[name]).forEach(Object.freeze);
    }
  }
}

function byId<T extends { id: number }>(rows: readonly T[] | undefined, result: T[]): T[] {
  rows?.forEach((row) => {
    if (row?.id) result[row.id] = row;
  });
  return result;
}
