import { ratio, whole } from '../../../core/math/rounding';
import { TemplateStore } from '../../../templates/TemplateStore';

/** How far the player has got in a province and in its current city. */
export interface CityProgress {
  /** Per cent of the province. */
  readonly passed: number;
  /** What the next goal asks for; what has been sold when none is left. */
  readonly demand: number;
  /** From 0 to 1. */
  readonly part: number;
}

/** `level` is the city's in the order of the way, `cities` how many the province has. */
export function cityProgress(
  level: number,
  cities: number,
  sales: number,
  demand: number | undefined,
): CityProgress {
  const city = TemplateStore.getMdjy_cityTempById(level)?.pass_city ?? 1;
  return {
    passed: whole(ratio(city - 1, cities) * 100),
    demand: demand ?? sales,
    part: demand === undefined ? 1 : ratio(sales, demand),
  };
}
