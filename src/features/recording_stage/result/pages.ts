/*
 * Gathers the four page classes in one object and merges their types into Pages, so a class added
 * to the object is typed there too.
 */
import type { PagesOf } from '../../../ui/registry/PageClass';
import { MusicFenxiPage } from './MusicFenxiPage';
import { MusicRankPage } from './MusicRankPage';
import { MusicResultPage } from './MusicResultPage';
import { MusicTipsPage } from './MusicTipsPage';

export const pages = { MusicFenxiPage, MusicRankPage, MusicResultPage, MusicTipsPage };

declare module '../../../ui/registry/PageClass' {
  interface Pages extends PagesOf<typeof pages> {}
}
