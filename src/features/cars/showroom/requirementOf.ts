/*
 * Checks a hall's condition against the player's current standing and words what is missing as a
 * tip.
 */
import { app } from '../../../core/app';
import { StringUtil } from '../../../core/text/StringUtil';
import type { Row } from '../../../templates/rows';
import { TemplateStore } from '../../../templates/TemplateStore';
import { getJiequName } from '../../../ui/display/texts';

interface Requirement {
  value(): number;
  text: string;
  nameOf(value: number): string | number | undefined;
}

/** Who can rent a hall, by `limit`. */
const requirements: Readonly<Record<number, Requirement>> = {
  1: { value: () => app.player.GetJieQu(), text: '达到{0}后开放', nameOf: getJiequName },
  2: { value: () => app.player.GetVip(), text: '达到VIP{0}后开放', nameOf: (level) => level },
  3: {
    value: () => app.carMgr.GetMountDuanWei(),
    text: '赛事段位达到{0}后开放',
    // An unknown grade gives undefined, and the tip then shows the bare number.
    nameOf: (grade) => TemplateStore.getRankTempById(grade)?.name,
  },
};

/** What the company still lacks to rent a hall; undefined if it can. */
export function requirementOf({ limit, limit_val }: Row<'tb_parking'>): string | undefined {
  const requirement = requirements[limit];
  // Reaching the value is enough, and a `limit` without an entry asks for nothing. With limit 2
  // and value 3, a player at VIP 2 gets 达到VIP3后开放 and one at VIP 3 gets undefined.
  if (!requirement || requirement.value() >= limit_val) return undefined;
  return StringUtil.substitute(requirement.text, requirement.nameOf(limit_val) ?? limit_val);
}
