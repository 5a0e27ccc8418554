import { app } from '../../../core/app';
import { LocalStorageMgr } from '../../../core/platform/LocalStorageMgr';
import { PageId } from '../../../ui/registry/PageId';
import { MusicTsPage } from './MusicTsPage';

const lessons = {
  [LocalStorageMgr.IS_FIRST_JQ]: MusicTsPage.TYPE_JQ,
  [LocalStorageMgr.IS_FIRST_HCQ]: MusicTsPage.TYPE_HCQ,
} as const;

/** Shows a lesson when the player meets its subject for the first time on this device. Tells whether it does. */
export function pushLesson(flag: keyof typeof lessons): boolean {
  const { localStorageMgr } = app;
  if (Number.parseInt(localStorageMgr.getItem(flag), 10)) return false;
  localStorageMgr.setItem(flag, 1);
  app.open(PageId.MUSIC_TS, lessons[flag]);
  return true;
}
