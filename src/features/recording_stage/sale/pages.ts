/*
 * Gathers the pages of the sale in one table and merges their types into `Pages`, so that the
 * registry's typing follows the table.
 */
import type { PagesOf } from '../../../ui/registry/PageClass';
import { MusicFansPage } from './MusicFansPage';
import { MusicFansTjPage } from './MusicFansTjPage';
import { MusicNewSaleDetailPage } from './MusicNewSaleDetailPage';
import { MusicSalePage } from './MusicSalePage';

export const pages = { MusicFansPage, MusicFansTjPage, MusicNewSaleDetailPage, MusicSalePage };

declare module '../../../ui/registry/PageClass' {
  interface Pages extends PagesOf<typeof pages> {}
}
