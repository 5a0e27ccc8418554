import { pairsOf } from '../../core/pairs';
import type { StoreData } from '../../objects/company/StoreData';
import type { Row } from '../../templates/rows';
import { TemplateStore } from '../../templates/TemplateStore';

// The way of the stores through provinces and cities, for the player as for the server.

type Province = Row<'tb_mdjy_province'>;
type Level = Row<'tb_mdjy_city'>;

/** The kinds of goals that a city has: sales to reach, and somebody to beat. */
export const Goal = { SALES: 1, BOSS: 2 } as const;
const LAST = 1;
/** Province bits that count. */
const PROVINCES = 63;

const orders = new Map<number, readonly Province[]>();

/** The provinces in the order of a player who began in `first`, 0 for none: its region, and then all others. */
export function provinceOrder(first: number): readonly Province[] {
  const table = TemplateStore.data.tb_mdjy_province ?? [];
  const start = table.find(({ id }) => id === first);
  if (!start) return table;
  const known = orders.get(first);
  if (known?.[0] === start) return known;
  const inRegion = table.filter(
    (province) => province !== start && province.region_id === start.region_id && province.last !== LAST,
  );
  const others = table
    .filter(({ region_id }) => region_id !== start.region_id)
    .sort((a, b) => a.region_id - b.region_id || a.id - b.id);
  const order = [start, ...inRegion, ...others];
  orders.set(first, order);
  return order;
}

export function completedProvinces(store: StoreData): number {
  let count = 0;
  for (let province = 1; province < PROVINCES; province++)
    if (store.GetStoreProvinceBit(province)) count += 1;
  return count;
}

/** Every province is won: the player stands in the row behind the last one, or in none. */
export const isCountryWon = (province: number): boolean =>
  (TemplateStore.getMdjy_provinceTempById(province)?.last ?? LAST) === LAST;

/** The cities of the n-th province of the way. */
export const levelsOf = (province: number): Level[] =>
  (TemplateStore.data.tb_mdjy_city ?? []).filter(({ pass_province }) => pass_province === province);

export const citiesOf = (province: number): Row<'tb_mdjy_details'>[] =>
  (TemplateStore.data.tb_mdjy_details ?? []).filter((city) => city.province === province);

export interface CityGoal {
  /** Its place in the list of the city, which is also its bit and what the server is asked for. */
  readonly index: number;
  readonly kind: number;
  readonly award: Row<'tb_mdjy_award'>;
}

/** What there is to do in a city, without what the tables do not have. */
export function goalsOf(level: number): CityGoal[] {
  return pairsOf(TemplateStore.getMdjy_cityTempById(level)?.target).flatMap(([kind, id], index) => {
    const award = TemplateStore.getMdjy_awardTempById(id);
    return award ? [{ index, kind, award }] : [];
  });
}

/** What the player has to do next in his city. */
export const currentGoal = (store: StoreData): CityGoal | undefined =>
  goalsOf(store.GetStorePveId()).find(({ index }) => !store.GetStorePveTargetBit(index));
