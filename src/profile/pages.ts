import type { PagesOf } from '../ui/registry/PageClass';
import { PlayerInfoPage } from './info/PlayerInfoPage';

export const pages = { PlayerInfoPage };

declare module '../ui/registry/PageClass' {
  interface Pages extends PagesOf<typeof pages> {}
}
