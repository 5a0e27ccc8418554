import type { PagesOf } from '../../ui/registry/PageClass';
import { CarDetailPage } from './CarDetailPage';
import { CarResultPage } from './CarResultPage';

export const pages = { CarDetailPage, CarResultPage };

declare module '../../ui/registry/PageClass' {
  interface Pages extends PagesOf<typeof pages> {}
}
