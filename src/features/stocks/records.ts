/** A stock as the stock market shows it, with what the player has of it. It is filled anew, never replaced. */
export class StockRecord {
  /** From 1; 0 while its place holds none. */
  id = 0;
  have = 0;
  /** Paid for it, and received for what was sold. */
  buyMoney = 0;
  sellMoney = 0;
  /** How the price has changed, in percent. */
  gains = 0;
  price = 0;
  /** Bought today. */
  dailyCount = 0;
  red_cardCount = 0;
  black_cardCount = 0;
}

export class StockNewsRecord {
  /** 0 for an empty one. */
  id = 0;
  descId = 0;
  hour = 0;
  /** When it is published, in server seconds. */
  time = 0;
  rate = 0;
}

/** The items of the red envelopes: a common one, a better one, and the keys that open them. */
export const StockRedEnvelopeItem = { PTHB: 820, JPHB: 821, HBMY: 822 } as const;
