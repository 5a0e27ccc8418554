import type { PagesOf } from '../../ui/registry/PageClass';
import { PveStaffEditPage } from './PveStaffEditPage';

export const pages = { PveStaffEditPage };

declare module '../../ui/registry/PageClass' {
  interface Pages extends PagesOf<typeof pages> {}
}
