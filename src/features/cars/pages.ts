import type { PagesOf } from '../../ui/registry/PageClass';
import { CarDetailPage } from './CarDetailPage';
import { CarResultPage } from './CarResultPage';
import { CarKszzPage } from './garage/CarKszzPage';
import { CarListPage } from './garage/CarListPage';
import { CarMainPage } from './garage/CarMainPage';
import { CarUpPage } from './garage/CarUpPage';

export const pages = { CarDetailPage, CarKszzPage, CarListPage, CarMainPage, CarResultPage, CarUpPage };

declare module '../../ui/registry/PageClass' {
  interface Pages extends PagesOf<typeof pages> {}
}
