import { app } from '../../core/app';
import type { Node } from '../../engine';
import type { PageOf } from '../registry/PageClass';
import { PageId } from '../registry/PageId';

/** What the player reads where an ID has no page. */
export const SOON = '敬请期待！';
const RECHARGE_TAB = 1;

/** Opens a page on the general layer; also as what a tap does, which brings its event along. */
export function openPage<Id extends number>(
  pageId: Id,
  onOpened?: ((page: PageOf<Id>) => void) | null,
): void {
  app.uiRoot.general.open(pageId, typeof onOpened === 'function' ? onOpened : null);
}

/** Leads to where diamonds are sold. The page whose view is given is hidden until the player is back. */
export function openRecharge(from?: Node): void {
  app.uiRoot.general.open(PageId.VIP_PAGE, (page) => page.setData(RECHARGE_TAB), null, from);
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
