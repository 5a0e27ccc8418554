/*
 * Gathers the page classes of the provinces in one object and adds their types to the shared Pages
 * interface.
 */
import type { PagesOf } from '../../../ui/registry/PageClass';
import { PveMendianBossPage } from './PveMendianBossPage';
import { PveMendianCityInfoPage } from './PveMendianCityInfoPage';
import { PveMendianMapPage } from './PveMendianMapPage';
import { PveMendianRewardPage } from './PveMendianRewardPage';
import { PveProvinceCompletePage } from './PveProvinceCompletePage';
import { PveSelectListPage } from './PveSelectListPage';
import { XiangCheGetPage } from './XiangCheGetPage';

export const pages = {
  PveMendianBossPage,
  PveMendianCityInfoPage,
  PveMendianMapPage,
  PveMendianRewardPage,
  PveProvinceCompletePage,
  PveSelectListPage,
  XiangCheGetPage,
};

/**
 * This merges with the interface by declaration and leaves nothing at run time. A class added to
 * `pages` is typed here without another edit.
 */
declare module '../../../ui/registry/PageClass' {
  interface Pages extends PagesOf<typeof pages> {}
}
