/*
 * Checks how collections are read, worn, grouped and fed by running the real managers on small
 * made-up tables. Each test but the one on sets starts with `enter`, which builds the managers and
 * sends a first update, and may then change single records with `tell` and ask again. Expected
 * lists hold record numbers, not template ids, except for the sets, which are compared by id.
 */
import { expect, test } from 'vitest';
import * as collectionTables from '../../../../content/tables/people/collections';
import { app } from '../../../core/app';
import { EngineEvent } from '../../../engine/events/EngineEvent';
import type { CangpinData } from '../../../objects/company/CangpinData';
import { enterGame } from '../../../testing/enterGame';
import type { Tutor } from '../Tutor';
import { TutorMgr } from '../TutorMgr';
import { CollectionMgr } from './CollectionMgr';
import { activeSets, mapSets } from './sets';

/**
 * `tips` must equal the tutor's `major_attr`, and `pos` counts from 1, so a piece with `pos` 1
 * goes into place 0.
 */
const piece = (star_level: number, tips: number, pos: number, attr = 100) => ({
  star_level,
  tips,
  pos,
  attr,
  name: '',
  icon: '',
});
const numbered = (rows: readonly object[]) => rows.map((row, i) => ({ id: i + 1, ...row }));

/** Ten points from each level to the next. The second district opens level 3. */
const tables = {
  tb_daoshi_cangpin: numbered([
    piece(2, 0, 0, 0),
    piece(3, 0, 1),
    piece(5, 0, 1, 300),
    piece(3, 0, 2),
    piece(2, 0, 1),
    piece(3, 1, 1),
  ]),
  tb_cangpin_level: [1, 2, 3, 4].map((level) => ({
    id: level,
    level,
    ...Object.fromEntries(
      [2, 3, 5].flatMap((star) => [
        [`need_exp_${star}`, 10],
        [`total_exp_${star}`, 10 * level],
      ]),
    ),
    total_attr: 10 * level,
    jiequ: level < 3 ? 1 : 2,
  })),
  tb_cangpin_shengjie: numbered([2, 2].map((exp) => ({ exp, add: 15, limit: 1 }))),
  tb_daoshi_config: [
    { id: 1, cp_add_exp: [1, 2, 3, 4, 5], cp_level_add: [1, 1, 1, 1, 1], cp_conversion: 7600 },
  ],
  tb_group: numbered([{ lottery: [2, 4], attr_1: [0, 50], tips: '{0}+{1}' }]),
  tb_daoshi: numbered([
    { stars: 4, major_attr: 0, skill: [], qufeng: [], cp_limt: [1, 10, 20, 0, 0] },
    { stars: 4, major_attr: 0, skill: [], qufeng: [], cp_limt: [1, 10, 20, 0, 0] },
  ]),
};

/** Collections by their records: template, level, stage, copies fed, and who wears them. */
type Pieces = Readonly<
  Record<number, readonly [id: number, lv?: number, stage?: number, fed?: number, tutor?: number]>
>;
/**
 * Writes all five fields, so a record that is put again falls back to level 1, unfed and unworn
 * unless its values are repeated.
 */
const put = (data: CangpinData, pieces: Pieces) => {
  for (const [key, [id, lv = 1, stage = 0, fed = 0, tutor = 0]] of Object.entries(pieces)) {
    const record = Number(key);
    data.SetCangpinId(record, id);
    data.SetCangpinLv(record, lv);
    data.SetCangpinJieJi(record, stage);
    data.SetCangpinJieJiExp(record, fed);
    data.SetCangpinTuorId(record, tutor);
  }
};

/**
 * Both tutors are at level 10, which opens places 0 and 1 of `cp_limt`; place 2 needs level 20.
 * The managers read the tables in their constructors, so they are made after `enterGame` and
 * before the first `tell`.
 */
function enter(pieces: Pieces, district = 1) {
  const { game, tell } = enterGame(tables);
  Object.assign(game, { tutorMgr: new TutorMgr(), collectionMgr: new CollectionMgr() });
  tell(({ collections, tutors, player }) => {
    put(collections, pieces);
    player.SetJieQu(district);
    for (const id of [1, 2]) {
      tutors.SetTutorId(id - 1, id);
      tutors.SetTutorLv(id - 1, 10);
    }
    // Wearing is stored on both sides: `put` gave the collection its tutor, and this gives the
    // tutor the record. It goes into place 0, so a second piece for the same tutor would replace
    // the first.
    for (const [record, [, , , , tutor]] of Object.entries(pieces))
      if (tutor) tutors.SetTutorWearCangPin(tutor - 1, 0, Number(record));
  });
  const { collectionMgr, tutorMgr } = app;
  const tutor = tutorMgr.getTutorById(1) as Tutor;
  const wearable = (...options: [number, boolean?, boolean?]) =>
    collectionMgr.getCpListWear(tutor, ...options).map(({ index }) => index);
  return { tell, collectionMgr, tutorMgr, tutor, wearable };
}

test('an update tells of what has changed, also when that is only the babies', () => {
  const { tell, collectionMgr } = enter({ 0: [2], 5: [2] });
  const heard: unknown[] = [];
  const one = collectionMgr.getCpByIndex(5);
  one.on(EngineEvent.CHANGE, heard, ({ lv }) => heard.push(lv));
  collectionMgr.on(EngineEvent.CHANGE, heard, () => heard.push('all'));
  // Whatever stands in the first record belongs to nobody.
  expect(collectionMgr.cpListUnsorted).toEqual([one]);
  // The babies lie in front of the records, so no collection counts as changed and only the
  // manager fires.
  tell(({ collections }) => collections.SetCangPinBaby(4));
  tell(({ collections }) => collections.SetCangpinLv(5, 3));
  expect([heard, collectionMgr.GetCangPinBaby(), collectionMgr.getCollectionCountByLevel(3)]).toEqual([
    ['all', 3, 'all'],
    4,
    1,
  ]);
});

test('a tutor can wear what is good enough and fits his place, the strongest first', () => {
  // Record 5 has two stars and record 6 another attribute, so neither is offered. Records 2 and 7
  // are equal and keep their order. Tutor 2 wears record 3, which the second call skips; the third
  // keeps one of each template.
  const { wearable } = enter({ 1: [2], 2: [2, 4], 3: [3, 1, 0, 0, 2], 4: [4], 5: [5], 6: [6], 7: [2, 4] });
  expect([wearable(0), wearable(0, true), wearable(0, true, true), wearable(1)]).toEqual([
    [3, 2, 7, 1],
    [2, 7, 1],
    [2],
    [4],
  ]);
});

test('the best for each place is of the highest quality; a place that is shut stays empty', () => {
  const { tutorMgr, tell } = enter({ 1: [2, 4, 0, 0, 1], 2: [4] });
  expect([tutorMgr.checkCpOneKeyWear(1), tutorMgr.getOneKeyCpListById(1)]).toEqual([true, [1, 2, 0, 0]]);
  // Setters take the tutor's index, here 0, while the lookups take his id, 1. Level 9 shuts place
  // 1, and place 0 already wears its best.
  tell(({ tutors }) => tutors.SetTutorLv(0, 9));
  expect([tutorMgr.checkCpOneKeyWear(1), tutorMgr.getOneKeyCpListById(1)]).toEqual([false, [1, 0, 0, 0]]);
  // The newcomer is only at level 1 against level 4, but has five stars against three.
  tell(({ collections }) => put(collections, { 3: [3] }));
  expect([tutorMgr.checkCpOneKeyWear(1), tutorMgr.getOneKeyCpListById(1)]).toEqual([true, [3, 0, 0, 0]]);
});

test('sets count once for each attribute and size, and only with their own members', () => {
  const set = (id: number, lottery: number[], value: number) => ({
    id,
    lottery,
    attr_1: [0, value],
    tips: '',
  });
  const sets = mapSets([set(1, [2, 4], 50), set(2, [4, 6], 80), set(3, [2, 4, 6], 10), set(4, [1, 23], 900)]);
  const active = (...worn: number[]) => activeSets(sets, worn).map(({ id }) => id);
  // Sets 1 and 2 share attribute and size, so the 80 beats the 50, while set 3 has three members
  // and counts beside it. 12 and 3 give the same digits as 1 and 23, yet must not complete set 4.
  expect([active(4, 2), active(6, 4, 2), active(12, 3), active(23, 1)]).toEqual([[1], [2, 3], [], [4]]);
  const { tb_group } = collectionTables;
  const keys = tb_group.rows.flatMap(({ lottery }) => lottery.length);
  // The real table should give one entry for each member of each set; a smaller map would mean
  // that two entries share a key.
  expect(mapSets(tb_group.rows).size).toBe(keys.reduce((sum, count) => sum + count, 0));
});

test('what is fed is added up before it is rounded', () => {
  const { collectionMgr } = enter({ 1: [2], 2: [2] });
  // 3 and 7.6 each.
  expect([collectionMgr.getAddSjExpByCps([1]), collectionMgr.getAddSjExpByCps([1, 2])]).toEqual([10, 21]);
});

test('only what lies idle lets a collection rise, and copies that it was fed before do not count for the dot', () => {
  const { collectionMgr, tell } = enter({ 1: [2, 1, 0, 1, 1], 2: [3, 1, 0, 0, 2] });
  const states = () => [collectionMgr.getUpLevelStateByIndex(1), collectionMgr.getUpStageStateByIndex(1)];
  expect(states()).toEqual([false, false]);
  // One idle copy is enough for level 2, but a stage takes two, and the dot leaves out the one fed
  // earlier.
  tell(({ collections }) => put(collections, { 3: [2] }));
  expect([states(), collectionMgr.getJjCpListByIndex(1, [3])]).toEqual([[true, false], [3]]);
  tell(({ collections }) => put(collections, { 1: [2, 3, 0, 1, 1] }));
  // The district ends here.
  expect([states(), collectionMgr.getSjCpListByIndex(1, [3])]).toEqual([
    [false, false],
    { babyNum: 0, indexs: [] },
  ]);
});

test('babies are chosen before collections, however many there are', () => {
  const { collectionMgr, tell } = enter({ 1: [2, 1, 0, 0, 1], 2: [2] }, 2);
  tell(({ collections }) => collections.SetCangPinBaby(1));
  expect(collectionMgr.getSjCpListByIndex(1, [2])).toEqual({ babyNum: 1, indexs: [2] });
  // A baby gives 12 points; the last level begins at 30.
  tell(({ collections }) => collections.SetCangPinBaby(50_000));
  // Three babies give 36 points, enough for the 30, where two would give only 24, so record 2 is
  // spared.
  expect(collectionMgr.getSjCpListByIndex(1, [2])).toEqual({ babyNum: 3, indexs: [] });
});
