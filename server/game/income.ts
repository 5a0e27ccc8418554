import { HOUR, MINUTE, now } from './clock';
import { follow } from './follow';
import type { Player } from './Player';
import { TemplateStore } from './tables';

declare module './Player' {
  interface Memory {
    /** Until when the company has got its income. */
    paid: number;
  }
}

/** So long a company earns while nobody plays. VIP levels add to it. */
const LONGEST_ABSENCE = 12 * HOUR;

/** From now on the company earns more each minute, and so does the department that it is due to. */
export function earnMore({ data }: Player, department: number, income: number): void {
  data.SetBuildBenefit(department - 1, data.GetBuildBenefit(department - 1) + income);
  data.SetBanknoteBenefit(data.GetBanknoteBenefit() + income);
}

follow(({ data, memory }) => {
  const more = TemplateStore.getVipTempById(data.GetVip())?.add_time ?? 0;
  const since = Math.max(memory.paid ?? now(), now() - LONGEST_ABSENCE - more * HOUR);
  const minutes = Math.floor((now() - since) / MINUTE);
  memory.paid = since + minutes * MINUTE;
  if (minutes > 0) data.SetBanknote(data.GetBanknote() + Math.floor(minutes * data.GetBanknoteBenefit()));
});
