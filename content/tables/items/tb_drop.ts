import { numbered, table } from '../table';

/** Chances: one of the entries comes, each as item, count and weight. */
export default table(
  numbered([
    { round: [100, 5, 40, 101, 5, 40, 102, 5, 20] },
    { round: [2111, 5, 1, 2114, 5, 1, 2118, 5, 1] },
    { round: [2, 500, 3, 4, 2, 1] },
  ]),
);
