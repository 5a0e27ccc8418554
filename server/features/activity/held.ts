import { EventType } from '../../../src/objects/global/timedEvents';
import { DAY, midnight, now } from '../../game/clock';
import { everyDay } from '../../game/everyDay';
import type { Player } from '../../game/Player';

const PERIOD = 7 * DAY;
/** Where the player's data tells when an event runs. */
const slots = { [EventType.PFLB]: 9, [EventType.XYZM]: 8, [EventType.DJZY]: 7, [EventType.ZJDB]: 6 } as const;
export type Held = keyof typeof slots;

export const periodOf = ({ data }: Player, type: Held): number => data.GetActiveQiShu(type);
/** What is offered in the period that the player is in, in the order that the client knows. */
export const inPeriod = <T extends { group: number }>(player: Player, type: Held, rows: readonly T[]): T[] =>
  rows.filter(({ group }) => group === periodOf(player, type));
export const isHeld = ({ data }: Player, type: Held): boolean =>
  data.GetBackStageStartTime(slots[type]) <= now() && now() < data.GetBackStageEndTime(slots[type]);

interface Period {
  readonly id: number;
  readonly start: number;
}

/** So many periods one after the other, from today on. */
export const inTurn =
  (type: Held, periods: number) =>
  (player: Player): Period => ({ id: (periodOf(player, type) % periods) + 1, start: midnight() });

/**
 * Holds an event all the time, in one period after the other, each a week long. `next` ends the last one and tells which
 * begins; `onDay` runs with each day of it.
 */
export function hold(
  type: Held,
  next: (player: Player) => Period,
  onDay: (player: Player, isNewPeriod: boolean) => void,
): void {
  everyDay((player) => {
    const { data } = player;
    const isNew = !isHeld(player, type);
    if (isNew) {
      const { id, start } = next(player);
      data.SetActiveQiShu(type, id);
      data.SetBackStageStartTime(slots[type], start);
      data.SetBackStageEndTime(slots[type], start + PERIOD);
      data.SetBackStageByte(slots[type], id);
    }
    onDay(player, isNew);
  });
}
