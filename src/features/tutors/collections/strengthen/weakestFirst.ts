/*
 * Sorts a copy by ascending getCurAttr value, which is read once per item before sorting.
 */
import { highestFirst } from '../../../../core/highestFirst';
import type { CollectionItem } from '../CollectionItem';

export const weakestFirst = (list: readonly CollectionItem[]): CollectionItem[] =>
  list
    .map((one) => ({ one, value: one.getCurAttr() }))
    .sort(highestFirst(({ value }) => -value))
    .map(({ one }) => one);
