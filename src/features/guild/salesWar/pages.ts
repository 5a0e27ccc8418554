/*
 * Gathers the page classes of the sales war in one object and merges their types into the shared
 * Pages interface.
 */
import type { PagesOf } from '../../../ui/registry/PageClass';
import { GroupPveCpkPage } from './GroupPveCpkPage';
import { GroupPveDonateRewardPage } from './GroupPveDonateRewardPage';
import { GroupPveGroupRankPage } from './GroupPveGroupRankPage';
import { GroupPveMainPage } from './GroupPveMainPage';
import { GroupPveRecordPage } from './GroupPveRecordPage';
import { GroupPveRewardPage } from './GroupPveRewardPage';

export const pages = {
  GroupPveCpkPage,
  GroupPveDonateRewardPage,
  GroupPveGroupRankPage,
  GroupPveMainPage,
  GroupPveRecordPage,
  GroupPveRewardPage,
};

/**
 * The types are derived from the object above, so a class added there needs no second entry here.
 */
declare module '../../../ui/registry/PageClass' {
  interface Pages extends PagesOf<typeof pages> {}
}
