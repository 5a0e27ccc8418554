import { EffectTable } from '../../../core/base/assets/EffectTable';
import { AssetPath } from '../../../ui/registry/AssetPath';

const colors = [1, 2, 3, 4, 5] as const;

/** The light of every hit: it comes in the frame of the tap only when it was loaded before. */
export const hitFiles: readonly string[] = [
  ...colors.flatMap((i) => [
    EffectTable[`EFFECT_CLICK${i}`],
    EffectTable[`EFFECT_GOOD${i}`],
    EffectTable[`EFFECT_PERFECT${i}`],
  ]),
  EffectTable.EFFECT_BIG1,
  EffectTable.EFFECT_BIG2,
].map(({ source }) => `${AssetPath.atlas_ui_effect}${source}.atlas`);
