/** Sorts by several values, the highest first. Of two that are equal in all the earlier one stays first. */
export const highestFirst =
  <T>(...values: ((one: T) => number)[]) =>
  (a: T, b: T): number => {
    for (const value of values) {
      const difference = value(b) - value(a);
      if (difference !== 0) return difference;
    }
    return 0;
  };
