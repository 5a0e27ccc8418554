import { app } from '../core/app';
import type { PageOf } from '../ui/registry/PageClass';
import { openPage } from '../ui/root/openPage';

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

/** Whatever else leads there. */
export const lead = (go: () => void): Way => {
  return () => {
    go();
    return true;
  };
};

/** One of the places of the guide. */
export const place = (target: number): Way => lead(() => app.guideMgr.gotoPage(target));
