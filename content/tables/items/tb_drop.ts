import { itemIds } from '../ids';
import { collections } from '../people/collections';
import { numbered, table } from '../table';

/** By their quality: the finest ones are rare. */
const rarity = [0, 0, 0, 10, 7, 3, 1];
const treasures = collections.flatMap(({ star }, i) =>
  rarity[star] ? [itemIds.collection + i + 1, 1, rarity[star]] : [],
);

/** Chances: one of the entries comes, each as item, count and weight. */
export default table(
  numbered([
    { round: [100, 5, 40, 101, 5, 40, 102, 5, 20] },
    { round: [2111, 5, 1, 2114, 5, 1, 2118, 5, 1] },
    { round: [2, 500, 3, 4, 2, 1] },
    { round: treasures },
  ]),
);
