/*
 * Gathers the pages that report news from the stores, together with the shared ProfitTipsPage, and
 * merges them into the Pages interface, so that the object and the type stay in step.
 */
import { ProfitTipsPage } from '../../../ui/popups/notices/ProfitTipsPage';
import type { PagesOf } from '../../../ui/registry/PageClass';
import { MendianTgResultPage } from './MendianTgResultPage';
import { MusicMdPage } from './MusicMdPage';
import { PveMendianSaleAddPage } from './PveMendianSaleAddPage';
import { PveOfflineRewardPage } from './PveOfflineRewardPage';
import { PveYzGetDebrisPage } from './PveYzGetDebrisPage';

export const pages = {
  MendianTgResultPage,
  MusicMdPage,
  ProfitTipsPage,
  PveMendianSaleAddPage,
  PveOfflineRewardPage,
  PveYzGetDebrisPage,
};

declare module '../../../ui/registry/PageClass' {
  interface Pages extends PagesOf<typeof pages> {}
}
