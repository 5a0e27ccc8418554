import { readList } from '../../../core/readJson';

/** The shops, by the numbers of their tabs in the mall. */
export const Shop = {
  PROPS: 0,
  OFFERS: 1,
  CLOTHES: 2,
  CONTRACTS: 3,
  DRAFT: 4,
  BUSINESS: 5,
  FESTIVAL: 6,
  AVENUE: 7,
  SONGS: 8,
  FRIENDS: 9,
  GUILD: 10,
  DRAWS: 11,
  WORLD_DRAFT: 12,
} as const;

/** Something that a shop sells. */
export interface ShopGoodsEntry {
  /** One of the `Shop` numbers: it decides how the goods are bought. */
  type: number;
  /** Where it comes from: a row of a table, or what the server has sent. */
  temp: Readonly<Record<string, any>>;
  /** [item, amount] */
  cost: readonly number[];
  show_item: readonly number[];
  /** What the request names. */
  arg?: number;
  sale_out?: boolean;
  /** How often one member of a guild may buy it. */
  limit?: number;
}

const COLUMNS = 3;

/** Cells show three goods beside each other. */
export const inRows = (entries: readonly ShopGoodsEntry[]): ShopGoodsEntry[][] =>
  Array.from({ length: Math.ceil(entries.length / COLUMNS) }, (_, i) =>
    entries.slice(i * COLUMNS, (i + 1) * COLUMNS),
  );

/** The goods of a shop as the server writes them into the player's data. */
export const serverGoods = (text: string, type: number): ShopGoodsEntry[] =>
  readList(text).map((goods, arg) => ({
    type,
    temp: goods,
    cost: [goods.price_type, goods.price],
    show_item: [goods.id, goods.count],
    arg,
    sale_out: goods.state > 0,
  }));

/** The goods of a guild, as the server writes them into it. */
export const guildGoods = (text: string): ShopGoodsEntry[] =>
  readList(text).map((goods, arg) => ({
    type: Shop.GUILD,
    temp: goods,
    cost: goods.cost,
    show_item: [goods.item_id, goods.item_count],
    arg,
    limit: goods.limit,
  }));
