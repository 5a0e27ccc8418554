/*
 * Gathers the pages of this feature in one object and adds their types to the common `Pages`
 * interface.
 */
import type { PagesOf } from '../../ui/registry/PageClass';
import { PlaneDetailPage } from './hangar/PlaneDetailPage';
import { PlaneGotPage } from './hangar/PlaneGotPage';
import { PlaneUpgradePage } from './hangar/PlaneUpgradePage';
import { PlaneDispatchPage } from './orders/PlaneDispatchPage';
import { PlaneOrderListPage } from './orders/PlaneOrderListPage';
import { PlaneShopingPage } from './orders/PlaneShopingPage';
import { PlaneMainPage } from './PlaneMainPage';

export const pages = {
  PlaneDetailPage,
  PlaneDispatchPage,
  PlaneGotPage,
  PlaneMainPage,
  PlaneOrderListPage,
  PlaneShopingPage,
  PlaneUpgradePage,
};

/**
 * The types are derived from `pages`, so a page added to that object is known here without a
 * second entry.
 */
declare module '../../ui/registry/PageClass' {
  interface Pages extends PagesOf<typeof pages> {}
}
