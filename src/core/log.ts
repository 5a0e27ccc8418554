/*
 * Writes debug lines and errors to the console, stamped with the engine clock's time;
 * `logging.level` is read at each call, so a change takes effect at once.
 */
import { clock } from '../engine/time/Clock';

/** From which level on lines are written: errors at 1, debug lines at 4. */
export const logging = { level: 4 };

const DEBUG_LEVEL = 4;
const ERROR_LEVEL = 1;

export function logd(...texts: unknown[]): void {
  if (logging.level < DEBUG_LEVEL) return;
  const time = new Date(clock.now);
  console.log('[D]', `${timeOf(time)}:${time.getMilliseconds()}`, ...texts);
}

export function loge(...texts: unknown[]): void {
  if (logging.level >= ERROR_LEVEL) console.error('[E]', timeOf(new Date(clock.now)), ...texts);
}

/**
 * Numbers are not padded: five past nine gives `9:5:0`.
 */
const timeOf = (time: Date): string => `${time.getHours()}:${time.getMinutes()}:${time.getSeconds()}`;
