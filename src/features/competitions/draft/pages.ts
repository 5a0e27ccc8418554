/*
 * Collects page classes of this feature and of the lineup folder in one object, keyed by class
 * name, and merges their types into `Pages`.
 */
import type { PagesOf } from '../../../ui/registry/PageClass';
import { DraftLineupPage } from '../lineup/DraftLineupPage';
import { YirenshangzhenPage } from '../lineup/YirenshangzhenPage';
import { DraftFightPrePage } from './DraftFightPrePage';
import { DraftFightResultPage } from './DraftFightResultPage';
import { DraftMainPage } from './DraftMainPage';
import { DraftRecordPage } from './DraftRecordPage';
import { PvpEnterPage } from './PvpEnterPage';
import { SmallGameTimesRewardPage } from './SmallGameTimesRewardPage';

export const pages = {
  DraftFightPrePage,
  DraftFightResultPage,
  DraftLineupPage,
  DraftMainPage,
  DraftRecordPage,
  PvpEnterPage,
  SmallGameTimesRewardPage,
  YirenshangzhenPage,
};

/**
 * Derived from the object above, so a page added there is typed here too.
 */
declare module '../../../ui/registry/PageClass' {
  interface Pages extends PagesOf<typeof pages> {}
}
