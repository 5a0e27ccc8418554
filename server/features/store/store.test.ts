import { writeFileSync } from 'node:fs';
import { expect, test } from 'vitest';
import { goalsOf } from '../../../src/features/store/journey';
import { enterGrown } from '../../game/testServer';

test('x', async () => {
  const c = await enterGrown('g');
  const { stores, stars } = (c as any).company;
  const out = [
    'SALE ' + stores.GetStoreSale() + ' level ' + stores.GetStorePveId() + ' ' + stores.GetStoreAllXiaoYi(),
  ];
  for (const l of [1, 2, 3, 4, 5, 7, 10, 13, 16, 20, 25, 30, 40, 50, 60, 72])
    out.push(
      l +
        ' ' +
        goalsOf(l)
          .map((g) => g.award.sell_demand + ':' + g.award.boss_show)
          .join(' '),
    );
  out.push([...Array(30).keys()].map((i) => stars.GetStarForce(i)).join(' '));
  writeFileSync('/tmp/store1/out.txt', out.join('\n'));
  expect(1).toBe(1);
});
