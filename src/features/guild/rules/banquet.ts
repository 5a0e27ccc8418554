import type { Row } from '../../../templates/rows';

const MINUTE = 60;

export type BanquetPhase = 'none' | 'preparation' | 'meal' | 'over';

/** How far a banquet is that has begun at a time, 0 for none. Times are seconds. */
export function banquetPhase(
  start: number,
  now: number,
  config: Pick<Row<'tb_jt_config'>, 'preparation_time' | 'receive_time'> | null,
): BanquetPhase {
  if (start <= 0 || !config) return 'none';
  const passed = Math.ceil(now) - start;
  const preparation = MINUTE * config.preparation_time;
  if (passed >= preparation + MINUTE * config.receive_time) return 'over';
  return passed <= preparation ? 'preparation' : 'meal';
}
