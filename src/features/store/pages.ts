import type { PagesOf } from '../../ui/registry/PageClass';
import { PveEnterMapPage } from './floor/PveEnterMapPage';
import { PveStaffEditPage } from './PveStaffEditPage';

export const pages = { PveEnterMapPage, PveStaffEditPage };

declare module '../../ui/registry/PageClass' {
  interface Pages extends PagesOf<typeof pages> {}
}
