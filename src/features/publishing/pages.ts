/*
 * Gathers the page classes of home publishing and its catalogue in one object and adds their types
 * to the shared page registry.
 */
import type { PagesOf } from '../../ui/registry/PageClass';
import { TujianAlbumGradeUpPage } from './catalogue/albums/TujianAlbumGradeUpPage';
import { TujianAlbumJlylPage } from './catalogue/albums/TujianAlbumJlylPage';
import { TujianAlbumXqPage } from './catalogue/albums/TujianAlbumXqPage';
import { TujianGetRecordPage } from './catalogue/albums/TujianGetRecordPage';
import { TujianTutorXqPage } from './catalogue/people/TujianTutorXqPage';
import { TujianYirenXqPage } from './catalogue/people/TujianYirenXqPage';
import { TujianRecordXqPage } from './catalogue/record/TujianRecordXqPage';
import { MarketGcPage } from './events/MarketGcPage';
import { MarketResultPage } from './events/MarketResultPage';
import { MarketSuggestPage } from './events/MarketSuggestPage';
import { MarketZxPage } from './events/MarketZxPage';
import { FaxingMainPage } from './release/FaxingMainPage';

/**
 * Shorthand keys make each class name the page's key, so renaming a class renames its key too.
 */
export const pages = {
  FaxingMainPage,
  MarketGcPage,
  MarketResultPage,
  MarketSuggestPage,
  MarketZxPage,
  TujianAlbumGradeUpPage,
  TujianAlbumJlylPage,
  TujianAlbumXqPage,
  TujianGetRecordPage,
  TujianRecordXqPage,
  TujianTutorXqPage,
  TujianYirenXqPage,
};

/**
 * Merges into the Pages interface at compile time only. Its members come from the object above, so
 * a page added there is typed without a change here.
 */
declare module '../../ui/registry/PageClass' {
  interface Pages extends PagesOf<typeof pages> {}
}
