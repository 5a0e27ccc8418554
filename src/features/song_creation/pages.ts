import type { PagesOf } from '../../ui/registry/PageClass';
import { GequCreatePage } from './box/GequCreatePage';

export const pages = { GequCreatePage };

declare module '../../ui/registry/PageClass' {
  interface Pages extends PagesOf<typeof pages> {}
}
