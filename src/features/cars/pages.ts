/*
 * Gathers the page classes listed here in one object and merges their types into the registry's
 * `Pages` interface.
 */
import type { PagesOf } from '../../ui/registry/PageClass';
import { CarDetailPage } from './CarDetailPage';
import { CarResultPage } from './CarResultPage';
import { CarKszzPage } from './garage/CarKszzPage';
import { CarListPage } from './garage/CarListPage';
import { CarMainPage } from './garage/CarMainPage';
import { CarUpPage } from './garage/CarUpPage';
import { CarCzsyPage } from './showroom/CarCzsyPage';
import { CarMycarListPage } from './showroom/CarMycarListPage';
import { CarRoomInfoPage } from './showroom/CarRoomInfoPage';
import { CarShowPage } from './showroom/CarShowPage';

/**
 * The shorthand makes each class name a key, so renaming a class also renames its entry.
 */
export const pages = {
  CarCzsyPage,
  CarDetailPage,
  CarKszzPage,
  CarListPage,
  CarMainPage,
  CarMycarListPage,
  CarResultPage,
  CarRoomInfoPage,
  CarShowPage,
  CarUpPage,
};

/**
 * Derived from the object above, so a page added there is typed without a change here.
 */
declare module '../../ui/registry/PageClass' {
  interface Pages extends PagesOf<typeof pages> {}
}
