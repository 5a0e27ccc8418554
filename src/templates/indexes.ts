import type { Row, TableName } from './rows';

interface Index {
  of: TableName;
  /** The fields by which rows are found: two lead to one row, one leads to a list of rows. */
  by: readonly [string] | readonly [string, string];
  /** Keeps only the last row of a key. */
  last?: true;
}

/** Ways to find rows other than by id. Each is a table of its own in the set. */
export const indexes = {
  tb_star_ex: { of: 'tb_star', by: ['artist_id', 'star'] },
  tb_daoshi_skill_level_sort: { of: 'tb_daoshi_skill_level', by: ['skill_id', 'skill_level'] },
  tb_group_build_sort: { of: 'tb_jt_develop', by: ['build_id', 'lv'] },
  tb_jt_skill_sort: { of: 'tb_jt_skill', by: ['skill_id', 'lv'] },
  tb_region_award_sort: { of: 'tb_region_award', by: ['country', 'region_id'] },
  tb_staff_lv_sort: { of: 'tb_staff_lv', by: ['lv', 'quality'] },
  tb_staff_star_sort: { of: 'tb_staff_star', by: ['lv', 'quality'] },
  tb_pingji_sort: { of: 'tb_pingji', by: ['business_quality', 'star_quality'] },
  tb_cpgb_star_ex: { of: 'tb_cpgb_star', by: ['skill_id', 'star'] },
  tb_gb_sort: { of: 'tb_cpgb_number', by: ['skill_id', 'lv'] },
  tb_learn_sort: { of: 'tb_learn_add', by: ['learn_id', 'learn_number'] },
  tb_style_add_sort: { of: 'tb_style_add', by: ['type'] },
  tb_star_prestige_sort: { of: 'tb_star_prestige', by: ['type', 'lv'] },
  tb_open_rank_sort: { of: 'tb_open_rank_time', by: ['type'], last: true },
  tb_racing_drama_sort: { of: 'tb_match', by: ['type'] },
  tb_tip_lv_sort: { of: 'tb_tjp_step', by: ['quality'] },
  tb_tip_star_sort: { of: 'tb_tjp_star', by: ['quality'] },
  tb_tip_skill_sort: { of: 'tb_tjp_privilege', by: ['number'] },
  tb_daoshi_star_sort: { of: 'tb_daoshi_star', by: ['level', 'quality'] },
  tb_star_helper_sort: { of: 'tb_zhushou_add', by: ['quality', 'level'] },
  tb_gqhc_turntable_sort: { of: 'tb_gqhc_turntable', by: ['number'] },
  tb_sczl_title_sort: { of: 'tb_sczl_loop', by: ['type'] },
} as const satisfies Record<string, Index>;

export type IndexName = keyof typeof indexes;
export type IndexedRow<Name extends IndexName> = Row<(typeof indexes)[Name]['of']>;

/** Files rows under their keys. Of two rows with the same two keys the later one stays. */
export function buildIndex(rows: readonly any[], { by: [first, second], last }: Index): Record<string, any> {
  const index: Record<string, any> = Object.create(null);
  for (const row of rows) {
    if (!row) continue;
    const key = row[first];
    if (last) {
      index[key] = row;
      continue;
    }
    index[key] ??= [];
    if (second === undefined) index[key].push(row);
    else index[key][row[second]] = row;
  }
  return index;
}
