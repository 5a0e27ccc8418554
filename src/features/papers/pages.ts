/*
 * Gathers the pages of the papers in one object and adds their types to Pages, so that a page
 * added to the object is typed there too.
 */
import type { PagesOf } from '../../ui/registry/PageClass';
import { NewspaperDayPage } from './day/NewspaperDayPage';
import { NewspaperDaypayPage } from './day/NewspaperDaypayPage';
import { NewspaperPage } from './NewspaperPage';
import { NewspaperWeekPage } from './week/NewspaperWeekPage';

export const pages = { NewspaperDayPage, NewspaperDaypayPage, NewspaperPage, NewspaperWeekPage };

declare module '../../ui/registry/PageClass' {
  interface Pages extends PagesOf<typeof pages> {}
}
