import { TemplateStore } from '../../templates/TemplateStore';

/** So many songs a day. */
export const SONGS = 3;

const [GREAT, FINE] = [6, 5];

/**
 * By how many per cent a festival song begins better with the chosen artist: by his quality, and by how many records of
 * his album the company owns.
 */
export function startBonus(quality: number, owned: number): number {
  const config = TemplateStore.getFolk_configTempById(1);
  if (!config) return 0;
  if (quality === GREAT) return config.challenge_coefficient2 + owned * config.add_coefficient2;
  if (quality === FINE) return config.challenge_coefficient1 + owned * config.add_coefficient1;
  return config.challenge_coefficient;
}
