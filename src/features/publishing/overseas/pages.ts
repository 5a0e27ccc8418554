/*
 * Gathers the pages of this feature in one object and merges their types into the `Pages`
 * interface. A page added to the object is thereby known to the types as well, without a second
 * entry.
 */
import type { PagesOf } from '../../../ui/registry/PageClass';
import { OverseaPublishPage } from './OverseaPublishPage';
import { MusicRecordList2Page } from './publish/MusicRecordList2Page';
import { OverseaAwardPage } from './show/OverseaAwardPage';
import { OverseaEnterPage } from './show/OverseaEnterPage';
import { OverseaMarketFxPage } from './show/OverseaMarketFxPage';
import { OverseaRankTipsPage } from './show/OverseaRankTipsPage';
import { OverseaShowPage } from './show/OverseaShowPage';
import { OverseaZzPage } from './show/OverseaZzPage';

export const pages = {
  MusicRecordList2Page,
  OverseaAwardPage,
  OverseaEnterPage,
  OverseaMarketFxPage,
  OverseaPublishPage,
  OverseaRankTipsPage,
  OverseaShowPage,
  OverseaZzPage,
};

declare module '../../../ui/registry/PageClass' {
  interface Pages extends PagesOf<typeof pages> {}
}
