/*
 * Gathers the pages of the banquet and the negotiation in one object and derives their types from
 * it, so that a page entered in `pages` needs no second list for its type.
 */
import type { PagesOf } from '../../../ui/registry/PageClass';
import { GroupActivityBanquetAddPage } from '../banquet/GroupActivityBanquetAddPage';
import { GroupActivityBanquetPage } from '../banquet/GroupActivityBanquetPage';
import { GroupActivityBanquetRecordPage } from '../banquet/GroupActivityBanquetRecordPage';
import { GroupActivityBanquetResultPage } from '../banquet/GroupActivityBanquetResultPage';
import { GroupActivityPage } from './GroupActivityPage';
import { GroupTalkPage } from './GroupTalkPage';
import { GroupTalkResultPage } from './GroupTalkResultPage';
import { GroupTalkRewardPage } from './GroupTalkRewardPage';
import { GroupTalkTipPage } from './GroupTalkTipPage';

export const pages = {
  GroupActivityPage,
  GroupActivityBanquetPage,
  GroupActivityBanquetAddPage,
  GroupActivityBanquetRecordPage,
  GroupActivityBanquetResultPage,
  GroupTalkPage,
  GroupTalkResultPage,
  GroupTalkRewardPage,
  GroupTalkTipPage,
};

/**
 * Merges into the `Pages` interface of that module, so the path must keep naming it. Types only,
 * nothing here runs.
 */
declare module '../../../ui/registry/PageClass' {
  interface Pages extends PagesOf<typeof pages> {}
}
