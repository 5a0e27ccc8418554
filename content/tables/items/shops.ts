import { itemIds } from '../ids';
import { outfits } from '../people/outfits';
import { rows, table } from '../table';

const outfit = (id: number) => [itemIds.clothes + id, 1];

/** Outfits that are always for sale. */
export const tb_cloth_shop1 = table(
  rows(5, (id) => ({ num: id, cost: [itemIds.velvet, 40 + 10 * id], prop: outfit(id) })),
  { cost: 'pairs', prop: 'pairs' },
);

/** Goods that take turns: whole outfits, and all the parts of others. Each is sold once. */
const changing = [
  ...[6, 7, 8, 12, 13].map(outfit),
  ...[1, 2, 3, 4, 5, 9, 11].map((id) => [itemIds.clothesPart + id, outfits[id - 1].parts]),
];
const ASSORTMENTS = 4;

export const tb_cloth_shop = table(
  rows(changing.length, (id) => ({
    num: id,
    shop_id: 1 + (id % ASSORTMENTS),
    cost: [itemIds.silk, 60 + 10 * (1 + ((id - 1) % 6))],
    prop: changing[id - 1],
  })),
  { cost: 'pairs', prop: 'pairs' },
);

/** The system that opens each tab of the mall, 0 for none. */
export const tb_shop_open = table(rows(12, () => ({ openid: 0 })));
