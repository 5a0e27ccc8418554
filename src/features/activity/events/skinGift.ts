import { app } from '../../../core/app';
import { EventType, isRunning } from '../../../objects/global/timedEvents';
import type { Row } from '../../../templates/rows';
import { TemplateStore } from '../../../templates/TemplateStore';

const [BOUGHT, TAKEN] = [0, 1];

export const isGiftBought = (): boolean => app.player.GetActivePiFuBit(BOUGHT);
export const isGiftTaken = (): boolean => app.player.GetActivePiFuBit(TAKEN);

/** The outfit has been paid for and waits. */
export const hasSkinGift = (): boolean => isRunning(EventType.PFLB) && isGiftBought() && !isGiftTaken();

/** What is sold in a period, and the outfit in it. */
export function skinGiftOf(
  period: number,
): { gift: Row<'tb_hy_pifu'>; outfit: Row<'tb_clothe'> } | undefined {
  const gift = TemplateStore.getHy_pifuTempById(period);
  const outfit = TemplateStore.getClotheTempById(gift?.pf_id ?? 0);
  return gift && outfit ? { gift, outfit } : undefined;
}
