const MOST = 99999;
const MYRIAD = 10000;

/** The ability of a company: 99999, 12.3万, 50000万, 10亿. Unlike other numbers it keeps five digits of a unit. */
export function abilityText(ability: number): string {
  let number = Math.floor(ability);
  let unit = '';
  for (const next of ['万', '亿', '兆']) {
    if (number <= MOST) break;
    number /= MYRIAD;
    unit = next;
  }
  return `${Math.floor(number * 10) / 10}${unit}`;
}
