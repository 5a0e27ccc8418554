import { app } from '../../core/app';
import type { Row } from '../../templates/rows';
import { TemplateStore } from '../../templates/TemplateStore';
import { universalFor } from './costs';
import type { StarData } from './StarData';

/** What a step of the ladder brings besides attributes. */
export const Award = { NONE: 0, ITEMS: 1, OUTFIT: 2, RECORD: 3 } as const;

/** The steps of an artist's ladder in rising order. */
export const ladderOf = (artist: number): Row<'tb_star'>[] =>
  (TemplateStore.getStarUpgradeTempById(artist) ?? []).filter(Boolean);

export const stepOf = ({ starId, starXing }: StarData, ahead = 0): Row<'tb_star'> | null =>
  TemplateStore.getStarUpgradeTemp(starId, starXing + ahead);

/** The slot of a skill that a step raises, from 1, and the level that it reaches. */
export function raisedSkill(step: Row<'tb_star'> | null | undefined): readonly [slot: number, level: number] {
  const [slot = 0, level = 0]: number[] = step?.skill || [];
  return [slot, level];
}

/** Whether a step takes a skill beyond the level that the artist has in it. */
export function raises(step: Row<'tb_star'> | null | undefined, { starSpellLv }: StarData): boolean {
  const [slot, level] = raisedSkill(step);
  return slot > 0 && level > (starSpellLv[slot - 1] ?? 0);
}

/** What the next star costs, and what the player has of it. */
export interface StarCost {
  material: number;
  need: number;
  own: number;
  /** What can stand in for the material, 0 for nothing. */
  universal: number;
  spare: number;
}

export function starCost(star: StarData): StarCost {
  const [material = 0, need = 0]: number[] = stepOf(star)?.cost_pas ?? [];
  const universal = universalFor(material);
  const { itemMgr } = app;
  return {
    material,
    need,
    own: itemMgr.getMaterialCount(material),
    universal,
    spare: itemMgr.getMaterialCount(universal),
  };
}

export const shortfall = ({ need, own }: StarCost): number => Math.max(need - own, 0);
/** How many of the universal parts are of use. */
export const fill = (cost: StarCost): number => Math.min(cost.spare, shortfall(cost));
