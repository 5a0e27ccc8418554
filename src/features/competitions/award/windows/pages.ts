/*
 * Gathers the page classes of the award windows in one object and merges their types into the
 * shared Pages interface. A class added to the object is typed there too, without a second entry.
 */
import type { PagesOf } from '../../../../ui/registry/PageClass';
import { PjEnterPage } from './invitations/PjEnterPage';
import { SingerEnterPage } from './invitations/SingerEnterPage';
import { SingerProcessPage } from './prizes/SingerProcessPage';
import { SingerAwardPage } from './SingerAwardPage';
import { SingerMainPage } from './SingerMainPage';
import { SingerMatchAreaPage } from './SingerMatchAreaPage';
import { SingerRulePage } from './SingerRulePage';

export const pages = {
  SingerMainPage,
  SingerRulePage,
  SingerAwardPage,
  SingerEnterPage,
  PjEnterPage,
  SingerProcessPage,
  SingerMatchAreaPage,
};

declare module '../../../../ui/registry/PageClass' {
  interface Pages extends PagesOf<typeof pages> {}
}
