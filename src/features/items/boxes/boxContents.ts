import { highestFirst } from '../../../core/highestFirst';
import type { Row } from '../../../templates/rows';
import { TemplateStore } from '../../../templates/TemplateStore';

/** Something that can come out of a box. */
export interface BoxContent {
  item: Row<'tb_item'>;
  count: number;
  /** How the player gets it. */
  way: string;
}

const BY_CHANCE = '概率获得';
const chanceTypes: readonly number[] = [20, 21];
const choiceTypes: readonly number[] = [18, 30, 31];
const ONE_OF_THREE = 27;

type Entry = readonly [item: number, count: number];

/** Parts a flat list into entries of so many numbers, of which the first two count. */
const entries = (list: readonly number[], size = 2): Entry[] =>
  Array.from({ length: Math.floor(list.length / size) }, (_, i) => [list[i * size], list[i * size + 1]]);

function dropEntries(drops: readonly number[]): Entry[] {
  const all = drops.flatMap((drop) => entries(TemplateStore.getDropTempById(drop)?.round ?? [], 3));
  const first = new Map<number, number>();
  for (const [item, count] of all) if (!first.has(item)) first.set(item, count);
  return [...first];
}

/** What a box may hold, the most valuable first. */
export function boxContents({ type, id_drops, box_drop = [] }: Row<'tb_item'>): BoxContent[] {
  const list = (found: readonly Entry[], way: (count: number) => string) =>
    found
      .flatMap(([id, count]) => {
        const item = TemplateStore.getItemTempById(id);
        return item ? [{ item, count: Math.max(count, 0), way: way(count) }] : [];
      })
      .sort(
        highestFirst(
          ({ item }) => item.quality,
          ({ item }) => -item.id,
        ),
      );

  if (id_drops?.length > 0) return list(dropEntries(id_drops), () => BY_CHANCE);
  if (type === ONE_OF_THREE)
    return list(
      box_drop.map((item) => [item, 1]),
      () => '三选一',
    );
  const pairs = entries(box_drop);
  if (chanceTypes.includes(type)) return list(pairs, () => BY_CHANCE);
  if (choiceTypes.includes(type)) return list(pairs, () => `${pairs.length}选1`);
  return list(pairs, (count) => `可获得:${count}`);
}
