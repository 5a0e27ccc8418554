/*
 * Checks how tables are stored, prepared and looked up, with small tables that hold the awkward
 * cases: holes, doubled keys, an id of 0 and rows out of order. Lookups by place work right after
 * setData, while items, main quests and indexes need AfreshData first.
 */
import { beforeEach, expect, test } from 'vitest';
import { parseTemplate } from './parseTemplate';
import { TemplateStore } from './TemplateStore';
import type { TableSet } from './TemplateTables';

const tables = {
  tb_artist: [
    { id: 1, name: 'Ann' },
    { id: 2, name: 'Bea' },
  ],
  tb_BUFF: [{ id: 1 }],
  tb_task: [{ id: 5, type: 'late' }, { id: 2, type: 'early' }, { id: 0 }],
  tb_star: [
    { id: 1, artist_id: 1, star: 0 },
    { id: 2, artist_id: 1, star: 2 },
    { id: 3, artist_id: 1, star: 2 },
  ],
  tb_jt_develop: [0, 1, 2].map((build_id) => ({ id: build_id + 1, build_id, lv: 0 })),
  tb_star_prestige: [null, { id: 1, type: 3, lv: 1 }],
  tb_cpgb_number: [1, 2, 3].map((lv) => ({ id: lv, skill_id: 9, lv })),
  tb_tjp_step: ['a', 'b', 'c'].map((name, i) => ({ id: i + 1, quality: 4, name })),
  tb_open_rank_time: [
    { id: 1, type: 10001 },
    { id: 2, type: 10001 },
  ],
  tb_sczl_loop: [{ id: 1, type: 1, title: 'first' }],
};

beforeEach(() => {
  // This list is static and outlives setData; items of one test would otherwise turn up in the
  // next.
  TemplateStore.tb_item_copy.length = 0;
  // Preparing replaces tables in the set, so each test gets a copy of its own.
  TemplateStore.setData(structuredClone(tables) as unknown as TableSet);
});

test('rows are found by their place, which counts from 1', () => {
  // Id 1 reads place 0, and the text '2' is turned into a number first.
  const found = [-1, 0, 1, 2, 3, '2'].map((id) => TemplateStore.getArtistTempById(id)?.name ?? null);
  expect(found).toEqual([null, null, 'Ann', 'Bea', null, 'Bea']);
  expect(TemplateStore.getBUFFTempById(1)?.id).toBe(1);
  expect(TemplateStore.getAnnouncement_taskTempById(1)).toBeNull();
});

test('items and main quests are found by the id in their row', () => {
  expect(TemplateStore.getItemTempById(7)).toBeNull();
  const items = [
    { id: 7, name: 'old' },
    { id: 3, name: 'three' },
    { id: 7, name: 'new' },
  ];
  // Refused tables leave the name free for a good one.
  for (const damaged of [null, []]) expect(TemplateStore.addTempdata('tb_item', damaged)).toBe(false);
  expect(TemplateStore.addTempdata('tb_item', items)).toBe(true);
  // This succeeds too, but the first table stays and the row with id 9 is dropped.
  expect(TemplateStore.addTempdata('tb_item', [{ id: 9 }])).toBe(true);
  TemplateStore.AfreshData();
  TemplateStore.AfreshData();
  // Both rows with id 7 go to the same place, where the later one stays.
  expect([3, 7, 1].map((id) => TemplateStore.getItemTempById(id)?.name)).toEqual(['three', 'new', undefined]);
  expect([5, 2, 1, 0].map((id) => TemplateStore.getTaskTempById(id)?.type)).toEqual([
    'late',
    'early',
    undefined,
    undefined,
  ]);
  // Rows now stand at their ids, which leaves holes before 2 that the search has to pass over.
  expect(TemplateStore.data.tb_task.find((row) => row)?.type).toBe('early');
});

test('rows are found by two keys, in groups, and by the last of a key', () => {
  TemplateStore.AfreshData();
  // Rows 2 and 3 share artist and star, so the later one wins.
  expect([0, 1, 2].map((star) => TemplateStore.getStarUpgradeTemp(1, star)?.id)).toEqual([1, undefined, 3]);
  // The length counts the hole at star 1: places 0 to 2 make 3.
  expect(TemplateStore.getStarUpgradeTempById('1')).toHaveLength(3);
  expect([0, 1, 2, 3].map((id) => TemplateStore.getGroup_build_develop_sort(id, 0)?.id)).toEqual([
    1,
    2,
    3,
    undefined,
  ]);
  expect(TemplateStore.getStar_prestige_sort(3, 1)?.id).toBe(1);
  // Levels 1 to 3 stand at their own places, so the list is 4 long and the highest level is 3.
  expect([TemplateStore.getMaxRecompositionLv(9), TemplateStore.getMaxRecompositionLv(8)]).toEqual([3, 0]);
  // Places count from 0, so place 2 of quality 4 is the third row.
  expect(TemplateStore.getPlane_lv_Temp_quality_lv(2, 4)?.id).toBe(3);
  expect(TemplateStore.getOpen_Rank_TimeSort(10001)?.id).toBe(2);
  expect([0, 1, -1].map((place) => TemplateStore.getSczlTitle(1, place))).toEqual(['first', '', '']);
  expect([TemplateStore.getSczlTitle(2, 0), TemplateStore.getLearnDataById(1)]).toEqual(['', null]);
});

test('table files write apostrophes with a backslash', () => {
  // Backslashes are read in pairs from the left: in the third text the first pair stays an escaped
  // backslash, and only the second becomes a bare apostrophe.
  expect(parseTemplate(String.raw`["it\'s", "a \\", "b \\\'", "\n"]`)).toEqual([
    "it's",
    'a \\',
    "b \\'",
    '\n',
  ]);
});
