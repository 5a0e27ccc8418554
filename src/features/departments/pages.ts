/*
 * Gathers the page classes of the departments under their own names and merges their types into
 * the registry's `Pages`, so that a page added to the object is known to the type checker without
 * a second list.
 */
import type { PagesOf } from '../../ui/registry/PageClass';
import { BuildingUpPage } from './extension/BuildingUpPage';
import { BumenBuildPage } from './extension/BumenBuildPage';
import { BumenBuildSuccessPage } from './extension/BumenBuildSuccessPage';
import { FaxingForceTipPage } from './extension/FaxingForceTipPage';
import { BanknoteTipPage } from './info/BanknoteTipPage';
import { BumenInfoPage } from './info/BumenInfoPage';
import { BumenMainPage } from './main/BumenMainPage';

export const pages = {
  BanknoteTipPage,
  BuildingUpPage,
  BumenBuildPage,
  BumenBuildSuccessPage,
  BumenInfoPage,
  BumenMainPage,
  FaxingForceTipPage,
};

declare module '../../ui/registry/PageClass' {
  interface Pages extends PagesOf<typeof pages> {}
}
