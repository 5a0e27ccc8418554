import type { PagesOf } from '../../ui/registry/PageClass';
import { BeiBaoPage } from './bag/BeiBaoPage';
import { ItemUsePage } from './bag/ItemUsePage';

export const pages = { BeiBaoPage, ItemUsePage };

declare module '../../ui/registry/PageClass' {
  interface Pages extends PagesOf<typeof pages> {}
}
