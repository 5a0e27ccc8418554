import type { Row } from '../../../templates/rows';
import { TemplateStore } from '../../../templates/TemplateStore';

type Price =
  'tjp_time_cost' | 'buy_cp_reset' | 'vip_disc_cost' | 'buy_gold_record' | 'buy_lt_time' | 'buy_mxgl_time';

/** What the n-th purchase of a day costs, as [item, count]. It rises no more after the last price that is known. */
export function priceOf(column: Price, purchase: number): readonly number[] {
  const rows: readonly Row<'tb_vip_buy'>[] = TemplateStore.data.tb_vip_buy ?? [];
  return rows.filter(({ id }) => id <= purchase).at(-1)?.[column] ?? [];
}
