/*
 * Collects the festival's page classes in one object and adds their types to the shared Pages
 * interface. The object is a value that can be handed over at run time, as the browser test does
 * with openGame, while the module declaration merges into the registry's interface and leaves
 * nothing in the running program.
 */
import type { PagesOf } from '../../ui/registry/PageClass';
import { ZhuanjiDabangPage } from './chart/ZhuanjiDabangPage';
import { ZhuanjidabangTaskPage } from './chart/ZhuanjidabangTaskPage';
import { MusicFestivalMainPage } from './main/MusicFestivalMainPage';
import { GetXcDebrisChangePage } from './photos/GetXcDebrisChangePage';
import { GetXcDebrisPage } from './photos/GetXcDebrisPage';
import { GetXcDebrisPage2Page } from './photos/GetXcDebrisPage2Page';
import { PveYzAlbumXqPage } from './photos/PveYzAlbumXqPage';
import { MusicFestivalCoverxqPage } from './popups/MusicFestivalCoverxqPage';
import { MusicFestivalRankChangePage } from './popups/MusicFestivalRankChangePage';
import { MusicFestivalZjdbPlayerPage } from './popups/MusicFestivalZjdbPlayerPage';
import { MusicFestivalTopPage } from './ranking/MusicFestivalTopPage';
import { MusicFestivalRivalPage } from './rivals/MusicFestivalRivalPage';
import { MusicFestivalYysdPage } from './shop/MusicFestivalYysdPage';
import { MusicFestivalThemePage } from './theme/MusicFestivalThemePage';

export const pages = {
  MusicFestivalThemePage,
  MusicFestivalYysdPage,
  MusicFestivalRivalPage,
  MusicFestivalTopPage,
  MusicFestivalZjdbPlayerPage,
  MusicFestivalRankChangePage,
  MusicFestivalCoverxqPage,
  MusicFestivalMainPage,
  ZhuanjiDabangPage,
  ZhuanjidabangTaskPage,
  GetXcDebrisPage,
  GetXcDebrisPage2Page,
  GetXcDebrisChangePage,
  PveYzAlbumXqPage,
};

declare module '../../ui/registry/PageClass' {
  // The types follow from the object, so a page added to it is typed here without a second list.
  interface Pages extends PagesOf<typeof pages> {}
}
