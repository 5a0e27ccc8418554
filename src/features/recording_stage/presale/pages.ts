/*
 * Gathers the pages of the presale in one object and merges their types into the shared Pages
 * interface, so that a page added to the object is known there too.
 */
import type { PagesOf } from '../../../ui/registry/PageClass';
import { MusicBuildSelectPage } from './MusicBuildSelectPage';
import { MusicFirstSalePage } from './MusicFirstSalePage';
import { MusicScorePage } from './MusicScorePage';
import { MusicYsPage } from './MusicYsPage';
import { MusicYsshowPage } from './MusicYsshowPage';

export const pages = {
  MusicBuildSelectPage,
  MusicFirstSalePage,
  MusicScorePage,
  MusicYsPage,
  MusicYsshowPage,
};

declare module '../../../ui/registry/PageClass' {
  interface Pages extends PagesOf<typeof pages> {}
}
