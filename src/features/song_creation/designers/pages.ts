/*
 * Gathers the designer pages into one object and merges their types into the Pages interface. The
 * interface is derived from the object, so a page added there becomes known to the types as well.
 */
import type { PagesOf } from '../../../ui/registry/PageClass';
import { GequChangpianInfoPage } from './GequChangpianInfoPage';
import { GequDesignerPage } from './GequDesignerPage';
import { GequProgressPage } from './GequProgressPage';
import { GequRefreshPage } from './GequRefreshPage';
import { GequSjsUnlockPage } from './GequSjsUnlockPage';

export const pages = {
  GequDesignerPage,
  GequSjsUnlockPage,
  GequRefreshPage,
  GequProgressPage,
  GequChangpianInfoPage,
};

declare module '../../../ui/registry/PageClass' {
  interface Pages extends PagesOf<typeof pages> {}
}
