/*
 * Gathers the creation page and the record pages into one object, and extends the Pages interface
 * with the types derived from that object.
 */
import type { PagesOf } from '../../ui/registry/PageClass';
import { RecordListPage } from './adaptation/RecordListPage';
import { RecordRecomPage } from './adaptation/RecordRecomPage';
import { RecordRecomStarUpPage } from './adaptation/RecordRecomStarUpPage';
import { GequCreatePage } from './box/GequCreatePage';

export const pages = { GequCreatePage, RecordListPage, RecordRecomPage, RecordRecomStarUpPage };

declare module '../../ui/registry/PageClass' {
  interface Pages extends PagesOf<typeof pages> {}
}
