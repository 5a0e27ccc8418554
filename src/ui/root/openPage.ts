import { app } from '../../core/base/app';
import { PageClass, type PageOf } from '../registry/PageClass';

export const SOON = '敬请期待！';

/**
 * Opens a page on the general layer, or promises one that the game does not have yet. `system` is what the layer
 * itself asks for before it opens the page.
 */
export function openPage<Id extends number>(
  pageId: Id,
  onOpened?: ((page: PageOf<Id>) => void) | null,
  system?: number,
): void {
  const { general, topUnder } = app.uiRoot;
  if (PageClass.getPageClass(pageId)) general.open(pageId, typeof onOpened === 'function' ? onOpened : null);
  else if (system === undefined || app.guideMgr.getSysopen(system)) topUnder.showTip(SOON);
}
