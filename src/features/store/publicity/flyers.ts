import { app } from '../../../core/app';
import { MINUTE } from '../../../core/time';
import { TemplateStore } from '../../../templates/TemplateStore';

export const printing = () => TemplateStore.getMdjy_configTempById(1)!;

/** How many flyers there are, of those that wait at most. */
export const flyerCount = (): string => `${app.pveMgr.GetChuanDanCount()}/${printing().leaflet_number}`;
export const hasAllFlyers = (): boolean => app.pveMgr.GetChuanDanCount() >= printing().leaflet_number;

/**
 * How the next free flyer comes along: the seconds that are left, and the part that is done. One that is due is asked
 * for, and tells nothing.
 */
export function nextFlyer(): { left: number; part: number } | undefined {
  const period = MINUTE * printing().leaflet_time;
  const left = app.pveMgr.GetChuanDanTime() + period - Math.floor(app.now);
  if (left >= 0) return { left, part: 1 - left / period };
  app.network.call_store_update_chuandan();
  return undefined;
}
