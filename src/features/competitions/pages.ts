/*
 * Collects the competition pages that lie outside the draft and lineup folders, and adds their
 * types to the same `Pages` interface through declaration merging.
 */
import type { PagesOf } from '../../ui/registry/PageClass';
import { SingerBattlePage } from './award/ceremony/SingerBattlePage';
import { ShangyeyanchuBattlePage } from './battle/ShangyeyanchuBattlePage';
import { PveEditSelStarPage } from './selector/PveEditSelStarPage';
import { PveEditSelTutorPage } from './selector/PveEditSelTutorPage';

export const pages = { ShangyeyanchuBattlePage, PveEditSelStarPage, PveEditSelTutorPage, SingerBattlePage };

declare module '../../ui/registry/PageClass' {
  interface Pages extends PagesOf<typeof pages> {}
}
