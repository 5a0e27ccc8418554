/*
 * Gathers the page classes of the HUD under their own names in one object and derives the types of
 * the registry from that same object, so the values and the types cannot drift apart.
 */
import type { PagesOf } from '../ui/registry/PageClass';
import { HudPage } from './HudPage';
import { NewsAvenuePage } from './news/NewsAvenuePage';
import { NewsNoticePage } from './news/NewsNoticePage';
import { NewsPage } from './news/NewsPage';
import { HudXiaoyiGetPage } from './popups/HudXiaoyiGetPage';
import { OfflineProfitPage } from './popups/OfflineProfitPage';
import { StageLevelupPage } from './popups/StageLevelupPage';
import { SystemOpenPage } from './popups/SystemOpenPage';
import { WorkerEventPage } from './popups/WorkerEventPage';
import { NoticePage } from './utility/NoticePage';
import { SettingPage } from './utility/SettingPage';

export const pages = {
  HudPage,
  HudXiaoyiGetPage,
  NewsAvenuePage,
  NewsNoticePage,
  NewsPage,
  NoticePage,
  OfflineProfitPage,
  SettingPage,
  StageLevelupPage,
  SystemOpenPage,
  WorkerEventPage,
};

/**
 * The augmentation merges with the interface of the registry instead of replacing it, so other
 * modules can add pages of their own.
 */
declare module '../ui/registry/PageClass' {
  interface Pages extends PagesOf<typeof pages> {}
}
