import { app } from '../../../../core/app';
import { highestFirst } from '../../../../core/highestFirst';
import { ALL_ROUNDER } from '../../../../objects/artists';
import { TemplateStore } from '../../../../templates/TemplateStore';

interface Favour {
  /** Whom the period favours, and by how many per cent. */
  readonly identity: number;
  readonly identity_percentage: number;
}

/** Markets favour some artists for a period. */
export const favourOf = (period: number): Favour | null =>
  TemplateStore.getSczl_identityaddTempById(period) as Favour | null;

export function favourAdd(artist: number, period: number): number {
  const favour = favourOf(period);
  const identity = TemplateStore.getArtistTempById(artist)?.identity;
  return favour && (identity === ALL_ROUNDER || identity === favour.identity)
    ? favour.identity_percentage
    : 0;
}

/** The strongest for a market, with what it adds to them. */
export function bestForMarket(period: number, count: number): number[] {
  if (!favourOf(period)) return [];
  const worth = (id: number, force: number) => Math.floor((force * (100 + favourAdd(id, period))) / 100);
  return [...app.starMgr.starList]
    .sort(highestFirst(({ starId, starForce }) => worth(starId, starForce)))
    .slice(0, count)
    .map(({ starId }) => starId);
}
