import { app } from '../../../core/app';
import { sameGuid } from '../../../objects/guild/sameGuid';

/** Seconds until the ranking is asked for again, by whichever page. */
const PAUSE = 10;

/** Asks for the ranking of the stock capital, unless the last answer is new enough. */
export function askForRanks(): boolean {
  const { zhengjiaohuiMgr: exchange, sync, network } = app;
  const asked = exchange.rank3_query_time;
  if (asked !== 0 && sync.serverTimeBys - asked < PAUSE) return false;
  exchange.rank3_query_time = sync.serverTimeBys;
  network.call_stock_ranks('');
  return true;
}

/** The player's place, counted from 0; -1 if he has none. */
export const ownPlace = (): number => {
  const guid = app.player.getGuid();
  return (app.zhengjiaohuiMgr.stock_ranks ?? []).findIndex((rank) => sameGuid(rank.guid, guid));
};

export const placeText = (place: number): string => (place < 0 ? '未上榜' : `${place + 1}`);
