/*
 * Collects the gig pages in one object and merges its type into the registry's `Pages` interface.
 * A page put into the object is thereby declared there too, with no second list to maintain.
 */
import type { PagesOf } from '../../../ui/registry/PageClass';
import { TonggaoJqtgPage } from './TonggaoJqtgPage';
import { TonggaoJudgesPage } from './TonggaoJudgesPage';
import { TonggaoLineupPage } from './TonggaoLineupPage';
import { TonggaoPage } from './TonggaoPage';
import { TonggaoResetPage } from './TonggaoResetPage';
import { TonggaoSelectLineupPage } from './TonggaoSelectLineupPage';

export const pages = {
  TonggaoJqtgPage,
  TonggaoJudgesPage,
  TonggaoLineupPage,
  TonggaoPage,
  TonggaoResetPage,
  TonggaoSelectLineupPage,
};

declare module '../../../ui/registry/PageClass' {
  interface Pages extends PagesOf<typeof pages> {}
}
