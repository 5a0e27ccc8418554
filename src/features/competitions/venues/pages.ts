/*
 * Gathers the page classes of the venues in one record and merges their types into the registry's
 * `Pages` interface.
 */
import type { PagesOf } from '../../../ui/registry/PageClass';
import { ShangyeyanchuQuickPage } from './fight/ShangyeyanchuQuickPage';
import { ShangyeyanchuZdPage } from './fight/ShangyeyanchuZdPage';
import { ShangyeyanchuMyRecordPage } from './held/ShangyeyanchuMyRecordPage';
import { ShangyeyanchuMyVenuePage } from './held/ShangyeyanchuMyVenuePage';
import { ShangyeyanchuXqPage } from './held/ShangyeyanchuXqPage';
import { ShangyeyanchuMainPage } from './ShangyeyanchuMainPage';

export const pages = {
  ShangyeyanchuMainPage,
  ShangyeyanchuMyRecordPage,
  ShangyeyanchuMyVenuePage,
  ShangyeyanchuQuickPage,
  ShangyeyanchuXqPage,
  ShangyeyanchuZdPage,
};

declare module '../../../ui/registry/PageClass' {
  // The entries are derived from the record, so a page added there gets its type here without a
  // second list.
  interface Pages extends PagesOf<typeof pages> {}
}
