import { app } from '../../core/base/app';
import type { Node } from '../../engine';
import { PageClass, type PageOf } from '../../ui/registry/PageClass';
import { SOON } from '../../ui/root/openPage';

/** Opens a page, over another one if that is given, or promises one that the game does not have yet. */
export function leadTo<Id extends number>(
  pageId: Id,
  onOpened?: (page: PageOf<Id>) => void,
  onClosed?: () => void,
  over?: Node,
): void {
  if (PageClass.getPageClass(pageId)) app.uiRoot.general.open(pageId, onOpened, onClosed, over);
  else app.showTip(SOON);
}
