import { expect, test } from 'vitest';
import { table } from '../tables/table';
import { readTables, tableFaults } from './tables';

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
