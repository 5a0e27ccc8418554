/*
 * Gathers the pages of the strategy game in one table and adds their types to the shared Pages
 * interface.
 */
import type { PagesOf } from '../../../ui/registry/PageClass';
import { PveStarStrateListPage } from './PveStarStrateListPage';
import { PveStarStratePage } from './PveStarStratePage';
import { PveStarStratePlusPage } from './PveStarStratePlusPage';

export const pages = { PveStarStrateListPage, PveStarStratePage, PveStarStratePlusPage };

declare module '../../../ui/registry/PageClass' {
  interface Pages extends PagesOf<typeof pages> {}
}
