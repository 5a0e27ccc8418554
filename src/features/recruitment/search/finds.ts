import { ItemData } from '../../../objects/player/ItemData';
import { TemplateStore } from '../../../templates/TemplateStore';

/** What a search has brought: a thing, or a tutor. */
export interface Find {
  /** In the order of the searches. */
  readonly place: number;
  readonly item: number;
  readonly count: number;
  /** 0 for a thing. */
  readonly tutor: number;
  /** What comes in the place of a tutor whom the company has already, as [item, count]. */
  readonly change?: readonly number[];
}

/** Reads [item, count …], one pair a search; the count 0 stands for a tutor whom the company had. */
export const readFinds = (pairs: readonly number[]): Find[] =>
  Array.from({ length: Math.floor(pairs.length / 2) }, (_, place) => {
    const [item, count] = [pairs[2 * place], pairs[2 * place + 1]];
    const row = TemplateStore.getItemTempById(item);
    const tutor = row?.type === ItemData.ITEM_TYPE_TUTOR ? row.pos : 0;
    const change = tutor && count === 0 ? TemplateStore.getDaoshiTempById(tutor)?.change : undefined;
    return { place, item, count, tutor, change };
  });
