import { ArtistQuality } from '../../objects/qualities';
import type { Row } from '../../templates/rows';
import { TemplateStore } from '../../templates/TemplateStore';

// What raising an artist costs, as [item, count …]. The pages show it, and the local server takes it.

/** The parts that fit every artist of a quality, from SR. */
const UNIVERSAL = 175;

/** So many levels of training from a level on. */
export const trainingCost = (quality: number, level: number, levels = 1): number[] =>
  Array.from({ length: levels }, (_, i) => {
    const [item = 0, price = 0] = TemplateStore.getTrainTempById(level + i)?.[`cost_${quality}`] ?? [];
    return [item, Math.ceil(price)];
  }).flat();

/** Reaching a stage. It names kinds of material, which are other items for each identity. */
export function stageCost({ identity, quality }: Row<'tb_artist'>, stage: number): number[] {
  const items = TemplateStore.getTrain_costTempById(identity);
  const cost = TemplateStore.getTrain_limitTempById(stage)?.[`cost${quality}`] ?? [];
  return cost.map((value, i) => (i % 2 === 0 ? (items?.[`cost${value}`] ?? 0) : value));
}

/** What can stand in for the material of a star, 0 for nothing. */
export function universalFor(material: number): number {
  const quality = TemplateStore.getItemTempById(material)?.quality ?? 0;
  return quality >= ArtistQuality.SR ? UNIVERSAL + quality - ArtistQuality.SR : 0;
}
