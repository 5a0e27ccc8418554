/*
 * Offers the lineup page as a value and adds its type to Pages.
 */
import type { PagesOf } from '../../../ui/registry/PageClass';
import { GequShangzhenPage } from './GequShangzhenPage';

export const pages = { GequShangzhenPage };

declare module '../../../ui/registry/PageClass' {
  interface Pages extends PagesOf<typeof pages> {}
}
