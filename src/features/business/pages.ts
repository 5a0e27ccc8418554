/*
 * Collects the page classes of the business department in one object and merges their types into
 * the shared Pages interface, so that a page added to the object is typed there as well.
 */
import type { PagesOf } from '../../ui/registry/PageClass';
import { BusinessContractReservePage } from './BusinessContractReservePage';
import { BusinessAniPage } from './search/BusinessAniPage';
import { BusinessSeekPage } from './search/BusinessSeekPage';
import { BusinessMainPage } from './window/BusinessMainPage';
import { BusinessTip2Page } from './window/BusinessTip2Page';

export const pages = {
  BusinessAniPage,
  BusinessContractReservePage,
  BusinessMainPage,
  BusinessSeekPage,
  BusinessTip2Page,
};

declare module '../../ui/registry/PageClass' {
  interface Pages extends PagesOf<typeof pages> {}
}
