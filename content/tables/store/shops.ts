import { itemIds } from '../ids';
import { numbered, rows, table } from '../table';

const { banknote, diamond, slotParts } = itemIds;
const SLOTS = 6;
const LEVELS = 10;

/** The stores: their name, after how many provinces they can be bought, and for how many diamonds. */
const shops: readonly (readonly [name: string, open: number, price: number])[] = [
  ['街角唱片铺', 0, 0],
  ['民谣小馆', 1, 300],
  ['霓虹唱片行', 2, 500],
  ['黑胶博物馆', 4, 800],
  ['摇滚仓库', 7, 1200],
  ['星空音像城', 11, 1600],
  ['时代旗舰店', 16, 2000],
];
const [IDENTITY, GENRE] = [1, 2];

/** A shop with the same look for its sign, its shelves and its room. */
export const tb_mdjy_shop = table(
  numbered(
    shops.map(([name, open, price], i) => ({
      name,
      show_1: `tu_hj${i + 1}`,
      show_2: `tu_zp${i + 1}`,
      show_3: `bg_md${i + 1}`,
      open,
      cost: [diamond, price],
      map_type: 30 * (i + 1) ** 2,
      number: 5 + i,
      // Whom its publicity wants: artists of a kind, artists of a genre, and anybody.
      requirement: [IDENTITY, 1 + (i % 3), GENRE, 1 + (i % 8), 0, 0, GENRE, 1 + ((i + 4) % 8)],
      sales_min: [500, 2000, 8000, 30_000, 100_000, 300_000, 1_000_000][i],
    })),
  ),
  {
    cost: 'pairs',
    show_1: 'ui/mendianjingying/{0}.png',
    show_2: 'ui/mendianjingying/{0}.png',
    show_3: 'ui/mendianjingying/{0}.jpg',
  },
);

const CITY = 1;
/** How many stars count on a shelf, or which genre is wanted there. The first one takes everything. */
const wishes = (shop: number, slot: number) => {
  const genre = 1 + ((2 * shop + slot) % 8);
  const isGenre = slot === 2 || slot >= 4;
  return {
    limit: isGenre ? genre : 0,
    add: isGenre ? 15 + 5 * (slot - 2) : 0,
    star_number: slot === 1 ? 3 : slot === 3 ? 5 : 0,
    star_add: slot === 1 ? 4 : slot === 3 ? 5 : 0,
  };
};
const prices = [0, 2000, 4000, 8000, 12_000, 20_000];

export const tb_mdjy_position = table(
  numbered(
    shops.flatMap(([, open], shop) =>
      Array.from({ length: SLOTS }, (_, slot) => ({
        shop: shop + 1,
        ...wishes(shop, slot),
        cost: slot === 0 ? [] : [banknote, prices[slot] * (1 + 30 * shop ** 2)],
        // With the first cities after the store.
        open: slot < 2 ? [] : [CITY, 3 * open + slot],
      })),
    ),
  ),
  { shop: 'tb_mdjy_shop', cost: 'pairs', limit: 'tb_record_genre' },
);

/** Better lights, better speakers: each level of a shelf sells more. */
export const tb_mdjy_lv = table(
  numbered(
    shops.flatMap((_, shop) =>
      Array.from({ length: SLOTS * LEVELS }, (_, i) => {
        const record_lv = 1 + (i % LEVELS);
        return {
          shop_id: shop + 1,
          record_id: 1 + Math.floor(i / LEVELS),
          record_lv,
          add: 5 * record_lv,
          cost: [slotParts, Math.ceil(record_lv * (1 + shop * 0.8))],
        };
      }),
    ),
  ),
  { shop_id: 'tb_mdjy_shop', cost: 'pairs' },
);

const TIERS = 25;

/** Flyers open a promotion; the further the company has come, the more that sells. */
export const tb_mdjy_chuandan = table(
  rows(TIERS, (id) => ({
    province: id - 1,
    chuandan_number: 10,
    time: 5,
    add: 200 * id * id,
    cost_node: [banknote, 500 * id ** 3],
  })),
  { cost_node: 'pairs' },
);
