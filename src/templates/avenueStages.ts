import { pairsOf } from '../core/pairs';
import type { Row } from './rows';
import { TemplateStore } from './TemplateStore';

export interface Rival {
  readonly artist: number;
  readonly value: number;
}

/** A stage of the star avenue, as the player and the server see it. */
export interface Stage {
  readonly row: Row<'tb_starlight'>;
  /** What artists are compared by in its chapter. */
  readonly attribute: number;
  /** In the order in which they fight. Each side has so many artists. */
  readonly rivals: readonly Rival[];
  readonly ability: number;
}

const HALF = 5;

/** None once the last one has been passed. */
export function stageAt(id: number): Stage | undefined {
  const row = TemplateStore.getStarlightTempById(id);
  const chapter = row && TemplateStore.getStarlight_highestTempById(row.highest_id);
  if (!row || !chapter) return undefined;
  const rivals = pairsOf<number>(row.robot_ability).map(([artist, value]) => ({ artist, value }));
  const ability = rivals.reduce((sum, { value }) => sum + value, 0);
  return { row, attribute: chapter.attr_type, rivals, ability };
}

/** The five stages that are shown together with one. */
export function halfOf(id: number): number[] {
  const first = id - ((id - 1) % HALF);
  return Array.from({ length: HALF }, (_, i) => first + i);
}

/** How far somebody has come. */
export function stageName(id: number): string | undefined {
  const row = TemplateStore.getStarlightTempById(id);
  return row ? `${row.highest_id}-${row.checkpoint}` : undefined;
}

/** Whether somebody stands in every place that fights. */
export const isComplete = (lineup: readonly number[], { rivals }: Stage): boolean =>
  rivals.every((_, place) => lineup[place] > 0);
