import { app } from '../../../core/app';
import { LocalStorageMgr } from '../../../core/platform/LocalStorageMgr';
import { readList } from '../../../core/readJson';
import type { MarketEvent } from '../rules/Company';

const { MARKET_OPEN } = LocalStorageMgr;
const markOf = ({ des_id, star_id }: MarketEvent) => `${des_id}|${star_id}`;

/** What the papers write first today. */
export const headline = (): MarketEvent | undefined =>
  readList<MarketEvent>(app.player.GetRecordEventList())[0];

/** Whether the player has not seen today's headline on this device. */
export function isHeadlineNew(): boolean {
  const news = headline();
  return !!news && app.localStorageMgr.getItem(MARKET_OPEN) !== markOf(news);
}

export const markSeen = (news: MarketEvent): void => app.localStorageMgr.setItem(MARKET_OPEN, markOf(news));
