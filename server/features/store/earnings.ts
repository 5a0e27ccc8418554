import { hourlyIncome, MOST_HOURS_AWAY } from '../../../src/features/store/income';
import { PlayerData } from '../../../src/objects/player/PlayerData';
import { HOUR, MINUTE, now } from '../../game/clock';
import { follow } from '../../game/follow';
import { give } from '../../game/goods';
import type { Line } from '../../game/Line';
import { on } from '../../game/on';
import type { Player } from '../../game/Player';
import { ownerOf, storesOf } from './stores';

interface Absence {
  seconds: number;
  /** One list for each store. */
  award: number[][];
}

declare module '../../game/Player' {
  interface Memory {
    /** Until when the stores have paid. */
    storesPaid: number;
    /** What they have earned while nobody played, as long as he has not heard of it. */
    storeAbsence: Absence | null;
  }
}

const { MONEY_TYPE_CHAOPIAO } = PlayerData;
const LONGEST_ABSENCE = MOST_HOURS_AWAY * HOUR;
/** Whoever comes back sooner has not missed anything. */
const SHORTEST_ABSENCE = 5 * MINUTE;

/** The connections that have been there before. */
const known = new WeakSet<Line>();

// The stores pay by the minute, also for the time in which nobody played.
follow((player) => {
  const { memory, line } = player;
  const stores = storesOf(player);
  if (!line || stores.length === 0) return;
  const paid = memory.storesPaid ?? now();
  const since = Math.max(paid, now() - LONGEST_ABSENCE);
  const minutes = Math.floor((now() - since) / MINUTE);
  memory.storesPaid = since + minutes * MINUTE;
  const isBack = !known.has(line);
  known.add(line);
  if (minutes <= 0) return;
  const owner = ownerOf(player);
  const award = stores.map((id) => [
    MONEY_TYPE_CHAOPIAO,
    Math.floor((hourlyIncome(player.stores, id, owner) * minutes) / 60),
  ]);
  for (const earned of award) give(player, earned);
  if (isBack && now() - paid >= SHORTEST_ABSENCE) memory.storeAbsence = { seconds: now() - paid, award };
});

on('store_offline_award', (player: Player) => {
  const absence = player.memory.storeAbsence;
  player.memory.storeAbsence = null;
  // Older files do not tell how long it was.
  if (!absence?.seconds) return player.send('store_offline_award', '');
  const { seconds, award } = absence;
  // The client counts up to the moment at which it shows them, and he may have played for hours by then.
  player.send('store_offline_award', JSON.stringify({ start_time: now() - seconds, award }));
});
