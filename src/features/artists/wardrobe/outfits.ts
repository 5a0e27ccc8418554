import type { Row } from '../../../templates/rows';
import { TemplateStore } from '../../../templates/TemplateStore';

export type Outfit = Row<'tb_clothe'>;

/** What an outfit adds to all attributes of its artist. */
export const OutfitBonus = { NONE: 0, PERCENT: 1, POINTS: 2 } as const;
export const RARE = 2;

export const outfitsOf = ({ clothe }: Row<'tb_artist'>): Outfit[] =>
  clothe.flatMap((id) => TemplateStore.getClotheTempById(id) ?? []);

/** The parts that make an outfit, as [item, count], empty for one that cannot be made. */
export const partsOf = ({ suipian_id: [item = 0, count = 0] }: Outfit): number[] =>
  item ? [item, count] : [];

/** The outfit that an item is, or that it is a part of. */
export const outfitFrom = (item: number): Outfit | undefined =>
  TemplateStore.data.tb_clothe.find(
    ({ wupin_id, suipian_id }) => item === wupin_id || item === suipian_id[0],
  );

/** What an artist comes in needs no activation. */
export const isFirst = (outfit: Outfit): boolean => !partsOf(outfit).length && !outfit.wupin_id;

/** What activates an outfit: its parts or, as long as they do not suffice, the whole thing. */
export function activationCost(outfit: Outfit, countOf: (item: number) => number): number[] {
  const [part, need] = partsOf(outfit);
  const isMade = !!part && countOf(part) >= need;
  return outfit.wupin_id && !isMade ? [outfit.wupin_id, 1] : partsOf(outfit);
}

/** What outfits add together: points, and per cent. */
export function bonusOf(outfits: readonly Outfit[]): { points: number; percent: number } {
  const sum = (type: number) =>
    outfits.reduce((total, outfit) => total + (outfit.type === type ? outfit.add : 0), 0);
  return { points: sum(OutfitBonus.POINTS), percent: sum(OutfitBonus.PERCENT) };
}

/** The skill that an outfit carries. */
export function skillOf({ skill, describe }: Outfit): { name: string; effect: string } | undefined {
  const [name, effect = ''] = describe.split('|');
  return skill ? { name, effect } : undefined;
}
