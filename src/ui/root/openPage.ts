import { app } from '../../core/base/app';
import type { PageOf } from '../registry/PageClass';

/** What the player reads where the game does not have a page yet. */
export const SOON = '敬请期待！';

/** Opens a page on the general layer; also as what a tap does, which brings its event along. */
export function openPage<Id extends number>(pageId: Id, onOpened?: ((page: PageOf<Id>) => void) | null): void {
  app.uiRoot.general.open(pageId, typeof onOpened === 'function' ? onOpened : null);
}
