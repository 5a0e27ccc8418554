/*
 * Gathers the four shelf pages in one object and merges their types into the Pages interface, so
 * that typed page lookups know them.
 */
import type { PagesOf } from '../../../ui/registry/PageClass';
import { PveDrscCpxzPage } from './PveDrscCpxzPage';
import { PveMendianCpChangePage } from './PveMendianCpChangePage';
import { PveMendianCpInfoPage } from './PveMendianCpInfoPage';
import { PveMendianCpkPage } from './PveMendianCpkPage';

export const pages = { PveDrscCpxzPage, PveMendianCpChangePage, PveMendianCpInfoPage, PveMendianCpkPage };

declare module '../../../ui/registry/PageClass' {
  interface Pages extends PagesOf<typeof pages> {}
}
