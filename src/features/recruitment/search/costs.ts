import { TemplateStore } from '../../../templates/TemplateStore';

/** Searches at once. */
export type Searches = 1 | 5;

const config = () => TemplateStore.getAnnouncement_configTempById(1);

/** What pays for one search. */
export const searchTicket = (): number => config()?.seek_cost2[0] ?? 0;

/** The price of a search for whoever lacks the tickets, as [currency, amount]. */
export function searchPrice(times: Searches): number[] {
  const first = times === 1 ? 0 : 2;
  return config()?.seek_cost1.slice(first, first + 2) ?? [];
}

/** What a search takes from somebody with so many tickets, as [item, count]. */
export const searchCost = (times: Searches, tickets: number): number[] =>
  tickets >= times ? [searchTicket(), times] : searchPrice(times);
