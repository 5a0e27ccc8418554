import { expect, test } from 'vitest';
import { table } from '../tables/table';
import { tableFaults } from './tableFaults';
import { readTables } from './tables';
import { tableTypes } from './tableTypes';

test('the tables of the sample game refer to rows that exist', async () => {
  expect(tableFaults(await readTables())).toEqual([]);
});

test('a wrong reference is reported with its table and row', () => {
  const items = table([{ id: 1 }, { id: 5 }], {}, { sparse: true });
  const rewards = table(
    [
      { id: 1, award: [5, 10] },
      { id: 2, award: [4, 10] },
      { id: 4, award: [1] },
    ],
    { award: 'pairs' },
  );
  expect(tableFaults({ tb_item: items, tb_reward: rewards })).toEqual([
    'tb_reward row 2: award: 4 is no row of tb_item',
    'tb_reward row 4: stands at position 3',
    'tb_reward row 4: award holds half a pair',
  ]);
});

test('columns have the types of their values, and numbered ones can be read by number', () => {
  const rows = [
    { id: 1, name: 'a', cost1: [1, 2], cost2: [], award: [], open: 5 },
    { id: 2, name: 'b', cost1: [], cost2: [3, 4], award: [], open: [1, 'x'], rare: 1 },
  ];
  const types = tableTypes({ tb_gift: { rows, links: {}, sparse: false } });
  expect(types).toContain(
    'interface tb_gift { id: number; name: string; cost1: number[]; cost2: number[]; award: any[]; ' +
      'open: (number | string)[] | number; rare: number | undefined; [name: `cost$' +
      '{number}`]: number[] }',
  );
});
