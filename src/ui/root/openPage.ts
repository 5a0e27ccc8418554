import { app } from '../../core/app';
import type { PageOf } from '../registry/PageClass';

/** What the player reads where an ID has no page. */
export const SOON = '敬请期待！';

/** Opens a page on the general layer; also as what a tap does, which brings its event along. */
export function openPage<Id extends number>(
  pageId: Id,
  onOpened?: ((page: PageOf<Id>) => void) | null,
): void {
  app.uiRoot.general.open(pageId, typeof onOpened === 'function' ? onOpened : null);
}

// Pages that their managers open, by how far the player has come. A closed system tells what it takes.

export function openStores(): void {
  app.pveMgr.openPve();
}
export function openGuild(): void {
  app.groupMgr.openGroupPage();
}
export function openTrips(): void {
  app.pubrelMgr.isOpenTravelInvest();
}
