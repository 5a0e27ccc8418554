/*
 * Gathers the page classes of store publicity in one object and merges their types into the shared
 * `Pages` interface, so both stay in step.
 */
import type { PagesOf } from '../../../ui/registry/PageClass';
import { PveCityXuanchuanPage } from './PveCityXuanchuanPage';
import { PveMendianChuandanBuyPage } from './PveMendianChuandanBuyPage';
import { PveMendianXuanchuanPage } from './PveMendianXuanchuanPage';

export const pages = { PveCityXuanchuanPage, PveMendianChuandanBuyPage, PveMendianXuanchuanPage };

declare module '../../../ui/registry/PageClass' {
  interface Pages extends PagesOf<typeof pages> {}
}
