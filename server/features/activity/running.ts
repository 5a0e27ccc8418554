import { DAY, monday } from '../../game/clock';
import { everyDay } from '../../game/everyDay';
import { on } from '../../game/on';
import type { Player } from '../../game/Player';

/** A row of an activity; what it holds depends on the type. Its counter or mark lies at `bit`. */
export interface ActivityRow {
  id: number;
  bit: number;
  [field: string]: unknown;
}

/** A player wants what a row offers. */
type Take<T extends ActivityRow> = (player: Player, row: T) => void;

interface Running {
  rows: readonly ActivityRow[];
  take?: Take<any>;
}

const activities = new Map<number, Running>();

/** Lets an activity run, from Monday to Monday and then anew. */
export function runs<T extends ActivityRow>(type: number, rows: readonly T[], take?: Take<T>): void {
  if (activities.has(type)) throw new Error(`two activities of the type ${type}`);
  activities.set(type, { rows, take });
}

function tellRunning(player: Player): void {
  const start_time = monday();
  const list = [...activities].map(([type, { rows: info }]) => ({
    type,
    start_time,
    end_time: start_time + 7 * DAY,
    info,
  }));
  player.send('yunying_huodong_query', JSON.stringify(list));
}
on('yunying_huodong_query', tellRunning);

/** Clients ask when they come: for whoever is there on a Monday the activities would only end. */
everyDay((player, isNewWeek) => {
  if (isNewWeek) tellRunning(player);
});

on('yunying_huodong_base', (player, { type, id }) => {
  const activity = activities.get(type);
  const row = activity?.rows.find((one) => one.id === id);
  if (row) activity?.take?.(player, row);
});
