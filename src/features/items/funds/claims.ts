/** A row that pays twice once it is reached: everybody, and those who have bought the fund. */
export interface Claim<Row> {
  readonly row: Row;
  readonly index: number;
  readonly isBought: boolean;
  readonly isFreeTaken: boolean;
  readonly isPaidTaken: boolean;
  readonly isReached: boolean;
}

export const isDue = ({ isReached, isBought, isFreeTaken, isPaidTaken }: Claim<unknown>): boolean =>
  isReached && (!isFreeTaken || (isBought && !isPaidTaken));

/** Nothing more comes of the row until the fund is bought. */
export const needsPurchase = ({ isBought, isFreeTaken, isPaidTaken }: Claim<unknown>): boolean =>
  isFreeTaken && !isPaidTaken && !isBought;
