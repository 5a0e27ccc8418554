import { TemplateStore } from '../../templates/TemplateStore';

/** The level of a heat abroad: the last of the thresholds that it has passed. */
export function getOverseaFireLv(heat: number): number {
  const thresholds: readonly number[] = TemplateStore.getFaxing_configTempById(1)?.hwfx_renqi ?? [];
  return Math.max(thresholds.filter((threshold) => heat > threshold).length - 1, 0);
}
