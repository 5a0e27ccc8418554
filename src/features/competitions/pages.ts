import type { PagesOf } from '../../ui/registry/PageClass';
import { ShangyeyanchuBattlePage } from './battle/ShangyeyanchuBattlePage';
import { PveEditSelStarPage } from './selector/PveEditSelStarPage';

export const pages = { ShangyeyanchuBattlePage, PveEditSelStarPage };

declare module '../../ui/registry/PageClass' {
  interface Pages extends PagesOf<typeof pages> {}
}
