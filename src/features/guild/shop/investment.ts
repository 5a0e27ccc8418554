import type { JituanMainData } from '../../../objects/guild/JituanMainData';

/** Pays for the best investment. */
export const TICKET = 601;
const TICKET_ROW = 3;
/** Policies count in hundredths of a per cent. */
export const WHOLE = 10_000;
const SUBSIDY = 1;

/** The share that a policy adds to each investment, once the guild has published it. */
export const investmentBonus = (guild: JituanMainData, award = 0): number =>
  guild.GetPolicyFlag(SUBSIDY) ? award : 0;

/** [item, count]. Whoever has a ticket pays with tickets. */
export const costOf = (
  { id, cost1, cost2 }: { id: number; cost1: readonly number[]; cost2: readonly number[] },
  tickets: number,
): readonly number[] => (id === TICKET_ROW && tickets <= 0 ? cost2 : cost1);
