/** An offer to buy, or a present. Nothing of what is left out changes. */
export interface GiftViewData {
  /** Path of its picture. */
  icon?: string;
  /** What is in it: [id, count, id, count …]. */
  rewards?: readonly number[];
  /** 0 for free. */
  price?: number;
  /** The item that pays for it; 0 or nothing for real money. */
  moneyType?: number;
  /** May hold markup. */
  name?: string;
  desc?: string;
  /** How often it can be bought, 0 or nothing for any number, and how often it was. */
  limit?: number;
  count?: number;
}
