import type { PagesOf } from '../../ui/registry/PageClass';
import { HuodongdatingQmflPage } from './welfare/HuodongdatingQmflPage';
import { HuodongdatingStocktipPage } from './welfare/HuodongdatingStocktipPage';

export const pages = { HuodongdatingQmflPage, HuodongdatingStocktipPage };

declare module '../../ui/registry/PageClass' {
  interface Pages extends PagesOf<typeof pages> {}
}
