/*
 * Checks how the two choices take, refuse and give back food, against small tables whose sums can
 * be done by hand. Refusals are compared by their exact tips, and an empty string means that the
 * tap was accepted. The elements of an array are evaluated from left to right, so a single expect
 * often plays a series of taps and reads the state between them.
 */
import { beforeEach, expect, test } from 'vitest';
import { TemplateStore } from '../../../../templates/TemplateStore';
import { A_BABY, CopyChoice, type Food, LevelChoice } from './choices';

/** Ten points from each level to the next. The second district opens level 3, the third one level 5. */
const levels = [1, 2, 3, 4, 5, 6].map((level) => ({
  id: level,
  level,
  need_exp_3: 10,
  total_exp_3: 10 * level,
  total_exp_2: 0,
  total_attr: level,
  jiequ: level < 3 ? 1 : level < 5 ? 2 : 3,
}));

// Stages take 1, 1 and 2 copies, and stage n opens in district n.
beforeEach(() => {
  TemplateStore.setData({
    tb_cangpin_level: levels,
    tb_cangpin_shengjie: [1, 1, 2].map((exp, i) => ({ id: i + 1, exp, add: 10, limit: i + 1 })),
    // A baby gives 5 points, and another collection what it has.
    tb_daoshi_config: [{ id: 1, cp_add_exp: [0, 5, 0], cp_level_add: [1, 1, 1], cp_conversion: 0 }],
    tb_jiequ: ['一区', '二区', '三区'].map((name, i) => ({ id: i + 1, name })),
  } as any);
});

const piece = (index: number, exp = 0, lv = 1): Food => ({
  index,
  exp,
  lv,
  star: 3,
  stage: 0,
  stageExp: 0,
});

/** A collection of level `lv` in a district, with food by its record: the n-th gives so many points. */
function begin(lv: number, district: number, ...food: number[]) {
  // Records count from 1 while the points are a list from 0, so record 2 finds the second number.
  const choice = new LevelChoice(
    piece(99, 0, lv),
    (record) => piece(record, food[record - 1]),
    () => district,
  );
  return { choice, tap: (record: number, adds = true) => choice.tap(record, adds) };
}

test('a level that the district stops is reached with one material; the next one is taken back', () => {
  const { choice, tap } = begin(1, 1, 25, 10, 4);
  // 25 points take level 1 to 2 and 3 for 10 each and leave 5. Level 3 needs district 2, but the
  // player is in district 1: this food is kept, and the next is refused.
  expect([tap(1), choice.target]).toEqual(['', { grade: 3, exp: 5 }]);
  expect([tap(2), choice.records, choice.target.grade]).toEqual(['达到二区后可继续升级', [1], 3]);
  expect([tap(A_BABY), choice.babies]).toEqual(['达到二区后可继续升级', 0]);
  // Once the first is given back there is room again.
  expect([tap(1), tap(3), tap(2), choice.records]).toEqual(['', '', '', [3, 2]]);
});

// Record 2 alone still brings 25 points and level 3, so the gate stays closed after record 1 with
// its 15 is taken out.
test('what remains after a removal can still be stopped', () => {
  const { choice, tap } = begin(1, 1, 15, 25, 5);
  tap(1);
  tap(2);
  expect([tap(1), choice.target.grade, tap(3), choice.records]).toEqual(['', 3, '达到二区后可继续升级', [2]]);
});

test('a collection that waits for the next district takes nothing', () => {
  // Level 3 has its gate at district 2, so taps and filling are refused before any food is looked
  // at.
  const { choice, tap } = begin(3, 1, 10);
  const tip = '达到二区后可继续升级';
  expect([tap(1), tap(A_BABY), choice.fill([piece(1, 10)], 9), choice.isEmpty]).toEqual([
    tip,
    tip,
    tip,
    true,
  ]);
});

test('nothing is added behind the last level, however fast the player taps', () => {
  const { choice, tap } = begin(4, 3, 100, 10);
  // 20 of the 100 points are enough for level 6, the last. The food that overshoots is accepted,
  // and what follows is undone.
  expect([tap(1), choice.target.grade, tap(2), tap(A_BABY), choice.records, choice.babies]).toEqual([
    '',
    6,
    '已满级~',
    '已满级~',
    [1],
    0,
  ]);
  // Here no food has been previewed yet; the collection's own level is what refuses the tap.
  const full = begin(6, 3, 10);
  expect([full.tap(1), full.tap(A_BABY), full.choice.isEmpty]).toEqual(['已满级~', '已满级~', true]);
});

test('choosing by itself again changes nothing and takes nothing away', () => {
  const { choice } = begin(1, 1);
  const food = [piece(1, 3), piece(2, 9), piece(3, 9)];
  // Two babies give 10 points, and records 1 and 2 add 3 and 9. These 22 points reach level 3 with
  // 2 left, so record 3 is not needed. The second round starts from a cleared choice and ends the
  // same.
  for (let i = 0; i < 2; i++)
    expect([choice.fill(food, 2), choice.babies, choice.records, choice.target]).toEqual([
      '',
      2,
      [1, 2],
      { grade: 3, exp: 2 },
    ]);
  // Filling from nothing also drops the earlier choice, which is why it ends up empty.
  expect([choice.tap(3, true), choice.fill([], 0), choice.isEmpty]).toEqual([
    '达到二区后可继续升级',
    '没有可选藏品~',
    true,
  ]);
});

test('copies stop at the stage of the district, and at the last one', () => {
  let district = 2;
  const choice = new CopyChoice(piece(99), () => district);
  // Three copies pay for stages 1 and 2 and leave one over. A fourth would complete stage 3, which
  // district 2 does not open.
  expect([1, 2, 3].map((record) => choice.tap(record))).toEqual(['', '', '']);
  expect([choice.target, choice.tap(4), choice.records]).toEqual([
    { grade: 2, exp: 1 },
    '升至三区档可继续提升~',
    [1, 2, 3],
  ]);
  district = 3;
  // In district 3 the fourth copy completes the last stage and the fifth is refused. Tapping the
  // fourth again gives it back.
  expect([choice.tap(4), choice.tap(5), choice.tap(4), choice.records]).toEqual([
    '',
    '已满级~',
    '',
    [1, 2, 3],
  ]);
  // Out of five copies four are taken, the 1 + 1 + 2 that lead to the last stage.
  expect([choice.fill([1, 2, 3, 4, 5].map((record) => piece(record))), choice.records.length]).toEqual([
    '',
    4,
  ]);
});
