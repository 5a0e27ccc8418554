import { app } from '../../../core/app';
import { DAY, HOUR } from '../../../core/time';
import { today } from '../../../objects/global/days';
import { TemplateStore } from '../../../templates/TemplateStore';

/** The hours from which a disk waits each day. */
const HOURS: readonly number[] = [12, 18];

export interface FreeDisk {
  /** Its hour has passed. */
  readonly isOpen: boolean;
  readonly isTaken: boolean;
}

/** The disks of today, in their order. */
export function freeDisks(): FreeDisk[] {
  const now = app.now;
  const player = app.player;
  const hours = TemplateStore.getConfigTempById(1)?.gp_receive_time ?? HOURS;
  return hours.map((hour, i) => ({
    isOpen: now > today() + hour * HOUR && now < today() + DAY,
    isTaken: player.GetReceiveDiskFlag(i),
  }));
}

export const hasFreeDisk = (): boolean => freeDisks().some(({ isOpen, isTaken }) => isOpen && !isTaken);
