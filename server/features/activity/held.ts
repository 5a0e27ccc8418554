import { EventType } from '../../../src/objects/global/timedEvents';
import { DAY, midnight, now } from '../../game/clock';
import { everyDay } from '../../game/everyDay';
import type { Player } from '../../game/Player';

const PERIOD = 7 * DAY;
/** Where the player's data tells when an event runs. */
const slots = { [EventType.PFLB]: 9, [EventType.XYZM]: 8, [EventType.DJZY]: 7 } as const;
type Held = keyof typeof slots;

export const periodOf = ({ data }: Player, type: Held): number => data.GetActiveQiShu(type);
export const isHeld = ({ data }: Player, type: Held): boolean =>
  data.GetBackStageStartTime(slots[type]) <= now() && now() < data.GetBackStageEndTime(slots[type]);

/** Holds an event all the time, in one period after the other, each a week long. `onDay` runs with each day of it. */
export function hold(
  type: Held,
  periods: number,
  onDay: (player: Player, isNewPeriod: boolean) => void,
): void {
  everyDay((player) => {
    const { data } = player;
    const isNew = !isHeld(player, type);
    if (isNew) {
      const period = (periodOf(player, type) % periods) + 1;
      data.SetActiveQiShu(type, period);
      data.SetBackStageStartTime(slots[type], midnight());
      data.SetBackStageEndTime(slots[type], midnight() + PERIOD);
      data.SetBackStageByte(slots[type], period);
    }
    onDay(player, isNew);
  });
}
