import { itemIds } from '../ids';
import { rows, table } from '../table';

/** What outfits are paid with. */
const [SILK, VELVET] = [663, 664];

const outfit = (id: number) => [itemIds.clothes + id, 1];

/** Outfits that are always for sale, and those that change. */
export const tb_cloth_shop1 = table(
  rows(5, (id) => ({ num: id, cost: [VELVET, 40 + 10 * id], prop: outfit(id) })),
  { cost: 'pairs', prop: 'pairs' },
);
export const tb_cloth_shop = table(
  rows(6, (id) => ({
    num: id,
    shop_id: 1 + (id % 2),
    cost: [SILK, 60 + 10 * id],
    prop: id > 3 ? [itemIds.clothesPart + id, 5] : outfit(id + 5),
  })),
  { cost: 'pairs', prop: 'pairs' },
);

/** The system that opens each tab of the mall, 0 for none. */
export const tb_shop_open = table(rows(12, () => ({ openid: 0 })));
