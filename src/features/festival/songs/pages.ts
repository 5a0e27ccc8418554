/*
 * Gathers the page classes of the songs, the music boxes and the blessings in one object, from
 * which the types of the page registry are derived.
 */
import type { PagesOf } from '../../../ui/registry/PageClass';
import { PvemqInvestPage } from './blessings/PvemqInvestPage';
import { PveYzMqtzPage } from './challenge/PveYzMqtzPage';
import { PveYzTzSuccessPage } from './challenge/PveYzTzSuccessPage';
import { PvemqBuffinfoPage } from './chests/PvemqBuffinfoPage';
import { PvemqBxkPage } from './chests/PvemqBxkPage';
import { PvemqHdbxPage } from './chests/PvemqHdbxPage';
import { PvemqMusicbxPage } from './chests/PvemqMusicbxPage';

export const pages = {
  PveYzMqtzPage,
  PveYzTzSuccessPage,
  PvemqBuffinfoPage,
  PvemqBxkPage,
  PvemqHdbxPage,
  PvemqInvestPage,
  PvemqMusicbxPage,
};

/**
 * Merges these pages into the shared `Pages` interface, so an entry added to `pages` is typed
 * without another edit.
 */
declare module '../../../ui/registry/PageClass' {
  interface Pages extends PagesOf<typeof pages> {}
}
