/** So large is a company that sells its records everywhere. */
export const GROWN = 5;

/** The banknotes that a company of a scale earns in a day from then on. */
const earnings = (scale: number): number => 400_000 * scale ** 2;

/** What a young company pays, and which part of a day's earnings it is later. */
export const priceAt = (scale: number, young: number, part: number): number =>
  scale < GROWN ? young : Math.round((part * earnings(scale)) / 1000) * 1000;
