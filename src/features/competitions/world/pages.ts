/*
 * Gathers the page classes of the world draft in one object and adds them to the shared Pages
 * interface, so that code typed by that interface knows them.
 */
import type { PagesOf } from '../../../ui/registry/PageClass';
import { DingliuDraftMainPage } from './auditions/DingliuDraftMainPage';
import { DingliuDraftAwardPage } from './fights/DingliuDraftAwardPage';
import { DingliuDraftFightPrePage } from './fights/DingliuDraftFightPrePage';
import { DingliuDraftJsResultPage } from './fights/DingliuDraftJsResultPage';
import { DingliuDraftRecordPage } from './fights/DingliuDraftRecordPage';
import { DingliuDraftResultPage } from './fights/DingliuDraftResultPage';
import { DingliuJsMainPage } from './playoff/DingliuJsMainPage';

export const pages = {
  DingliuDraftAwardPage,
  DingliuDraftFightPrePage,
  DingliuDraftJsResultPage,
  DingliuDraftMainPage,
  DingliuDraftRecordPage,
  DingliuDraftResultPage,
  DingliuJsMainPage,
};

/**
 * The types are derived from the object above, so a new page needs an entry there and no change
 * here.
 */
declare module '../../../ui/registry/PageClass' {
  interface Pages extends PagesOf<typeof pages> {}
}
