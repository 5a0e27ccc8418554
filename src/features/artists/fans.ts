import type { Row } from '../../templates/rows';
import { TemplateStore } from '../../templates/TemplateStore';

/** The most fans that records can win for an artist of a company in this district. */
export function mostFansIn(district: number, artist: Row<'tb_artist'> | null): number {
  const base = TemplateStore.getDevelop_jiequTempById(district)?.fans_top_base;
  if (base === undefined) return 0;
  const quality = artist?.quality ?? 0;
  const factor = TemplateStore.getDevelop_configTempById(1)?.artist_quality_top[quality - 1] ?? 0;
  return Math.floor(base * factor + (artist?.initial_fans ?? 0));
}
