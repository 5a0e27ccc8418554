/*
 * Tests the checks and the types that the build derives from tables. The sample game's own tables
 * must pass without a fault; after that, tiny tables made up for one rule at a time must give
 * exactly the faults listed with them. The last test reads the declaration text that tableTypes
 * writes for two rows.
 */
import { expect, test } from 'vitest';
import { SkillEffect } from '../../src/features/recording/rules/StarEffectCalculator';
import { PageId } from '../../src/ui/registry/PageId';
import { type Table, table } from '../tables/table';
import { tableFaults } from './tableFaults';
import { readTables } from './tables';
import { tableTypes } from './tableTypes';

test('no table of the sample game has a wrong row', async () => {
  // Compared with an empty list rather than by length, so a failure shows the faults themselves.
  expect(tableFaults(await readTables())).toEqual([]);
});

/** Two things that rows can name, 1 and 5. */
const tb_item = table([{ id: 1 }, { id: 5 }], {}, { sparse: true });

// Each case holds the end of the test's name, its tables, and the full list of faults in the order
// of tables, rows, rules and columns. Values that must pass stand beside those that must fail:
// from: 0 names nothing, and price: 4 is no list, so neither is reported. In the case with
// chances, only the first of each three is an item, so 5 passes, 4 fails and the numbers between
// are ignored.
test.each<[rule: string, tables: Record<string, Table>, faults: string[]]>([
  [
    'rows stand at the place that their id tells',
    { tb_gift: table([{ id: 1 }, { id: 3 }]) },
    ['tb_gift row 3: stands at position 2'],
  ],
  [
    'what a row names exists',
    {
      tb_gift: table([{ id: 1, way: 2, from: 0, to: 1 }], { way: 'tb_gift', from: 'tb_gift', to: 'tb_way' }),
      tb_chest: table([{ id: 1, ways: [2, 3] }], { ways: 'tb_gift.way' }),
    },
    [
      'tb_gift row 1: way: 2 is no row of tb_gift',
      'tb_gift row 1: to: there is no table tb_way',
      'tb_chest row 1: ways: 3 is no row of tb_gift.way',
    ],
  ],
  [
    'awards and costs are pairs of items and counts, also where the table does not say so',
    { tb_gift: table([{ id: 1, award: [5, 10], cost1: [4, 10], reward_2: [1], price: 4 }]) },
    ['tb_gift row 1: cost1: 4 is no row of tb_item', 'tb_gift row 1: reward_2: holds half a pair'],
  ],
  [
    'lists with chances hold threes',
    { tb_gift: table([{ id: 1, award: [5, 10, 30, 4, 10, 70] }], { award: 'chances' }) },
    ['tb_gift row 1: award: 4 is no row of tb_item'],
  ],
  [
    'what a row names exists where another column says',
    {
      tb_item: table(
        [
          { id: 1, type: 28, pos: 1 },
          { id: 2, type: 28, pos: 2 },
          { id: 3, type: 5, pos: 8 },
        ],
        {},
      ),
      tb_car: table([{ id: 1, attr: [0, 5] }]),
      tb_task: table([{ id: 1, guid_type: 0, story: [7] }]),
      tb_guide_msg: table([{ id: 1 }]),
    },
    [
      'tb_item row 2: pos: 2 is no row of tb_car',
      'tb_car row 1: attr: no rule of the game reads 5',
      'tb_task row 1: story: 7 is no row of tb_guide_msg',
    ],
  ],
  [
    'ways lead to pages',
    {
      tb_gift: table(
        [
          { id: 1, way: [PageId.BEI_BAO, 19] },
          { id: 2, way: [19] },
        ],
        { way: 'page' },
      ),
    },
    ['tb_gift row 2: way: 19 is no page'],
  ],
  [
    'skills, courses and policies are good for something',
    {
      tb_artist_skill: table([
        { id: 1, skill_type: SkillEffect.ALL_ATTRIBUTES },
        { id: 2, skill_type: 1 },
      ]),
      tb_daoshi_skill_level: table([{ id: 1, add: [2, 77, 99, 5] }]),
    },
    [
      'tb_artist_skill row 2: skill_type: no rule of the game reads 1',
      'tb_daoshi_skill_level row 1: add: no rule of the game reads 99',
    ],
  ],
  [
    'the shop sells single pieces',
    {
      tb_activity_shop_prop: table([
        { id: 1, prop: [5, 1], cost: [1, 20] },
        { id: 2, prop: [5, 10], cost: [1, 20] },
      ]),
    },
    ['tb_activity_shop_prop row 2: prop: sells 10 at once, but players are shown the price of one'],
  ],
])('the build sees to it that %s', (_, tables, faults) => {
  // A case's own tb_item replaces the common one, as the case with another column needs. All rules
  // run on each case, so a new row must also satisfy those it is not about; in tables that are not
  // sparse, that means ids counting up from 1.
  expect(tableFaults({ tb_item, ...tables })).toEqual(faults);
});

test('columns have the types of their values, and numbered ones can be read by number', () => {
  // Each column shows one way of joining types: cost1 and cost2 are empty in one row and filled in
  // the other, award is empty in both and ends as any[], open is a number or a mixed list, and
  // rare is missing from the first row.
  const rows = [
    { id: 1, name: 'a', cost1: [1, 2], cost2: [], award: [], open: 5 },
    { id: 2, name: 'b', cost1: [], cost2: [3, 4], award: [], open: [1, 'x'], rare: 1 },
  ];
  const types = tableTypes({ tb_gift: { rows, links: {}, sparse: false } });
  // cost1 and cost2 differ only in their number and have the same type, so the signature for
  // reading them by number names number[] just once.
  expect(types).toContain(
    'interface tb_gift { id: number; name: string; cost1: number[]; cost2: number[]; award: any[]; ' +
      'open: (number | string)[] | number; rare: number | undefined; [name: `cost$' +
      '{number}`]: number[] }',
  );
});
