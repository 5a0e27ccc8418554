/*
 * Gathers the page classes of the recording feature into one object and adds their types to the
 * shared Pages interface. The object is the single source: the type side is derived from it, so
 * the two cannot drift apart. The import from PageClass is needed for types alone and leaves
 * nothing behind at run time.
 */
import type { PagesOf } from '../../ui/registry/PageClass';
import { MusicCreatePage } from './create/MusicCreatePage';
import { MusicJzShowPage } from './create/MusicJzShowPage';
import { MusicDetails1Page } from './details/MusicDetails1Page';
import { MusicDetails2Page } from './details/MusicDetails2Page';
import { MusicStarTypePage } from './details/MusicStarTypePage';
import { DiskTjPage } from './disks/DiskTjPage';
import { GetRecordPage } from './disks/GetRecordPage';
import { MusicBuyDiskPage } from './disks/MusicBuyDiskPage';
import { MusicStarSelectPage } from './lineup/MusicStarSelectPage';
import { MusicMarketPage } from './market/MusicMarketPage';
import { MusicReduChaozuoPage } from './market/MusicReduChaozuoPage';
import { MusicCzylPage } from './release/MusicCzylPage';
import { MusicRecordResultPage } from './release/MusicRecordResultPage';
import { MusicSelectModePage } from './release/MusicSelectModePage';
import { MusicStarRentPage } from './rental/MusicStarRentPage';
import { GetRepeatRecordPage } from './repeated/GetRepeatRecordPage';
import { MusicRecordSelectPage } from './select/MusicRecordSelectPage';
import { MusicBuyGoldPage } from './tips/MusicBuyGoldPage';
import { MusicJbPage } from './tips/MusicJbPage';
import { MusicMaxPage } from './tips/MusicMaxPage';
import { MusicSzTipsPage } from './tips/MusicSzTipsPage';
import { MusicTargetPage } from './tips/MusicTargetPage';
import { MusicTsPage } from './tips/MusicTsPage';
import { MusicFestivelQmkgPlanPage } from './tutors/MusicFestivelQmkgPlanPage';
import { MusicTutorSelectPage } from './tutors/MusicTutorSelectPage';
import { MusicWishListPage } from './wishes/MusicWishListPage';

/**
 * Shorthand properties make the class name the key as well, so renaming a class renames its key
 * here. A page that is imported but not listed stays out of the Pages type too.
 */
export const pages = {
  DiskTjPage,
  GetRecordPage,
  GetRepeatRecordPage,
  MusicBuyDiskPage,
  MusicBuyGoldPage,
  MusicCreatePage,
  MusicCzylPage,
  MusicDetails1Page,
  MusicDetails2Page,
  MusicFestivelQmkgPlanPage,
  MusicJbPage,
  MusicJzShowPage,
  MusicMarketPage,
  MusicMaxPage,
  MusicRecordResultPage,
  MusicRecordSelectPage,
  MusicReduChaozuoPage,
  MusicSelectModePage,
  MusicStarRentPage,
  MusicStarSelectPage,
  MusicStarTypePage,
  MusicSzTipsPage,
  MusicTargetPage,
  MusicTsPage,
  MusicTutorSelectPage,
  MusicWishListPage,
};

/**
 * Declarations of an interface with the same name merge across modules, which a type alias could
 * not do. The body stays empty because typeof pages brings in the members.
 */
declare module '../../ui/registry/PageClass' {
  interface Pages extends PagesOf<typeof pages> {}
}
