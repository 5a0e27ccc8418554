/**
 * Treats a cost as free when its amount is missing or 0.
 */
export const isFree = (cost: readonly number[]): boolean => cost.length < 2 || cost[1] === 0;
