/*
 * Collects the page classes of this feature in one object and adds their types to the shared Pages
 * interface of the registry.
 */
import type { PagesOf } from '../../../ui/registry/PageClass';
import { AvenueBenifitPage } from './AvenueBenifitPage';
import { AvenueEntrancePage } from './AvenueEntrancePage';
import { AvenueLineupPage } from './AvenueLineupPage';
import { AvenueRankPage } from './AvenueRankPage';
import { AvenueResultPage } from './AvenueResultPage';
import { AvenueStarDetailPage } from './AvenueStarDetailPage';
import { AvenueXg101Page } from './AvenueXg101Page';
import { AvenueXhsdPage } from './AvenueXhsdPage';
import { AvenueCarryFightPage } from './centre/AvenueCarryFightPage';
import { AvenueCarryRankPage } from './centre/AvenueCarryRankPage';
import { AvenueCarryResultPage } from './centre/AvenueCarryResultPage';
import { AvenueCarryRewardPage } from './centre/AvenueCarryRewardPage';
import { AvenueCwtzPage } from './centre/AvenueCwtzPage';
import { AvenueSelCardPage } from './centre/AvenueSelCardPage';
import { AvenueStarFightPage } from './fight/AvenueStarFightPage';

/**
 * The shorthand makes each class name its key, so renaming a class here also renames its entry.
 */
export const pages = {
  AvenueBenifitPage,
  AvenueCarryFightPage,
  AvenueCarryRankPage,
  AvenueCarryResultPage,
  AvenueCarryRewardPage,
  AvenueCwtzPage,
  AvenueSelCardPage,
  AvenueEntrancePage,
  AvenueLineupPage,
  AvenueRankPage,
  AvenueResultPage,
  AvenueStarDetailPage,
  AvenueStarFightPage,
  AvenueXg101Page,
  AvenueXhsdPage,
};

/**
 * Interface merging at compile time only. The entries are derived from the object above, so a page
 * added there is typed without a change here.
 */
declare module '../../../ui/registry/PageClass' {
  interface Pages extends PagesOf<typeof pages> {}
}
