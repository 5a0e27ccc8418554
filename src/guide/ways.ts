import { app } from '../core/base/app';
import { openPage } from '../hud/openPage';
import type { PageOf } from '../ui/registry/PageClass';

/** Leads to where something is done; false if the player may not go there yet. */
export type Way = () => boolean;

/** A page behind the gates of its systems. The player reads what a closed one waits for. */
export function page<Id extends number>(
  pageId: Id,
  systems: readonly number[] = [],
  fill?: (opened: PageOf<Id>) => void,
): Way {
  return () => {
    if (!systems.every((system) => app.guideMgr.getSysopen(system))) return false;
    openPage(pageId, fill);
    return true;
  };
}

/** One of the places of the guide. */
export const place = (target: number): Way => {
  return () => {
    app.guideMgr.gotoPage(target);
    return true;
  };
};

/** A manager that leads there itself, if the game has it. */
export const manager = (name: string, method: string): Way => {
  return () => {
    (app as Record<string, any>)[name]?.[method]();
    return true;
  };
};
