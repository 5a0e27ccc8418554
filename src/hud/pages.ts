import type { PagesOf } from '../ui/registry/PageClass';
import { HudPage } from './HudPage';
import { NoticePage } from './utility/NoticePage';
import { SettingPage } from './utility/SettingPage';

export const pages = { HudPage, NoticePage, SettingPage };

declare module '../ui/registry/PageClass' {
  interface Pages extends PagesOf<typeof pages> {}
}
