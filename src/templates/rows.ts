import type { tableNames } from './tableNames';

/** What a row holds that nobody has described yet. */
export interface AnyRow {
  id: number;
  [field: string]: any;
}

/**
 * The rows of the tables. Whoever reads a table describes here what he reads:
 *
 *     declare module '../../templates/rows' {
 *       interface TemplateRows {
 *         tb_artist: { id: number; name: string; quality: number };
 *       }
 *     }
 */
export interface TemplateRows {
  tb_item: ItemRow;
  tb_message: MessageRow;
}

export interface ItemRow {
  id: number;
  name: string;
  itemdesc: string;
  icon: string;
  quality: number;
  /** One of the `ITEM_TYPE_` codes. */
  type: number;
  /** Bags are sorted by it. */
  specific_type: number;
  /** The artist, tutor, record or car that the item belongs to. */
  pos: number;
  /** 1 if enough pieces make something. */
  compose: number;
  compose_need: number;
  /** 1 if no bag lists the item. */
  show: number;
  /** 1 if it can be used in the bag. */
  use: number;
  /** The page that using it opens, 0 for none. */
  open_window: number;
  /** Rows of `tb_tujing` that tell how to get it; [0] for none. */
  come: number[];
  buy_price: number[];
  box_drop: number[];
  id_drops: number[];
  /** 1 if it raises the stars of artists of its quality. */
  star_cailiao: number;
  shop_id: number;
  sell_price: number;
  sell: number;
  level: number;
  time: number;
  avatar: string;
  picture: string;
  cost: number[];
}

export interface MessageRow {
  id: number;
  /** 1 for a line of a talk, 2 for a reward note. */
  msg_type: number;
  /** Begins with 0 for the player's line and with 2 for the artist's. */
  chat: number[];
  chat_npc: string;
  content: string;
  /** One line that follows, or several to choose from. */
  next: number[];
  time: number;
  reply: number[];
  lv_reward: number;
  reward: number;
  type: number;
  touch: number;
  parameter: number[];
  photo: string;
}

type Words<Text extends string, Found = never> = Text extends `${infer Word} ${infer Rest}`
  ? Words<Rest, Found | Word>
  : Found | Text;
type WithLookup = Words<(typeof tableNames)[number]>;
/** Tables that are only read whole, and those in files of their own. */
type Others = 'kf_czxg' | 'bf_report' | 'guojia' | 'item' | 'message';
export type TableName = `tb_${WithLookup | Others}`;

/** What the lookup of a table is called, as "getArtistTempById". */
export type Lookups = {
  readonly [Name in WithLookup as `get${Capitalize<Name>}TempById`]: (id: Id) => Row<`tb_${Name}`> | null;
};

export type Row<Name> = Name extends keyof TemplateRows ? TemplateRows[Name] : AnyRow;

/** Ids come as numbers or as the decimal text of one. */
export type Id = number | string;
