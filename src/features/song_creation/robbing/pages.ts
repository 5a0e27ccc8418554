/*
 * Gathers the robbing pages under their names, as an object for use at run time and as an addition
 * to the Pages interface.
 */
import type { PagesOf } from '../../../ui/registry/PageClass';
import { GequCreateFiverobResultPage } from './GequCreateFiverobResultPage';
import { GequCreateOnerobResultPage } from './GequCreateOnerobResultPage';
import { GequCreateOriginalityLossPage } from './GequCreateOriginalityLossPage';
import { GequZhengduoPage } from './GequZhengduoPage';

export const pages = {
  GequZhengduoPage,
  GequCreateOnerobResultPage,
  GequCreateFiverobResultPage,
  GequCreateOriginalityLossPage,
};

/**
 * The type is taken from the object above, so a page added there is typed here as well.
 */
declare module '../../../ui/registry/PageClass' {
  interface Pages extends PagesOf<typeof pages> {}
}
