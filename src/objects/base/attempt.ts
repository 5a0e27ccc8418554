import { loge } from '../../core/log';

/** Runs an owner's code for an object. What fails there is logged and keeps nothing here from going on. */
export function attempt<T>(what: string, guid: string, run: () => T): T | undefined {
  try {
    return run();
  } catch (error) {
    loge(`${what} of ${guid} failed`, error);
    return undefined;
  }
}
