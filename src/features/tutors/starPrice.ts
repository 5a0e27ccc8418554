import { app } from '../../core/app';
import { starRow } from './growth';
import type { Tutor } from './Tutor';

/** What the next star of a tutor takes. */
export interface StarPrice {
  /** Parts of his contract: how many he needs, and how many the player has. */
  readonly item: number;
  readonly need: number;
  readonly own: number;
  /** Parts that can stand in for those that are missing, 0 for none, and how many the player has. */
  readonly universal: number;
  readonly spare: number;
}

/** Nothing for a tutor who has all his stars. */
export function starPrice({ temp, quality, stars }: Tutor): StarPrice | undefined {
  const step = starRow(quality, stars);
  if (!temp || !step || !starRow(quality, stars + 1)) return undefined;
  const { fragment_id: item, compose_item: universal } = temp;
  const { itemMgr } = app;
  const [own, spare] = [itemMgr.getMaterialCount(item), itemMgr.getMaterialCount(universal)];
  return { item, need: step.cost, own, universal, spare };
}

export const missingParts = ({ need, own }: StarPrice): number => Math.max(need - own, 0);
