import { EffectTable } from '../../../core/assets/EffectTable';
import { SoundMgr } from '../../../core/assets/SoundMgr';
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

const { SOUND_55, SOUND_56, SOUND_57, SOUND_58, SOUND_59, SOUND_61, SOUND_62, SOUND_63, SOUND_64 } = SoundMgr;

/** And its sound; that of a perfect hit is one of two. */
export const hitSounds: readonly string[] = [
  ...[1, 2].map((i) => `${AssetPath.sound}sfx_Record_perfact_0${i}.ogg`),
  ...[SOUND_55, SOUND_56, SOUND_57, SOUND_58, SOUND_59, SOUND_61, SOUND_62, SOUND_63, SOUND_64].map(
    ({ url }) => url,
  ),
];
