/*
 * Gathers four page classes under their own names and merges their types into the Pages interface,
 * so the registry's typing follows this object without a second list.
 */
import type { PagesOf } from '../../../ui/registry/PageClass';
import { GequCreateBaohuPage } from './GequCreateBaohuPage';
import { GequCreateOnekeyPage } from './GequCreateOnekeyPage';
import { GequCreateOnekeyResultPage } from './GequCreateOnekeyResultPage';
import { GequCreateShopMainPage } from './GequCreateShopMainPage';

export const pages = {
  GequCreateOnekeyPage,
  GequCreateOnekeyResultPage,
  GequCreateBaohuPage,
  GequCreateShopMainPage,
};

declare module '../../../ui/registry/PageClass' {
  interface Pages extends PagesOf<typeof pages> {}
}
