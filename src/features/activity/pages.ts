/*
 * Gathers the page classes of the activities in one object and merges its types into the interface
 * Pages, so that a page entered here is known both at runtime and to the type checker.
 * FansProgressBar is imported without a name, which runs its module though it is no page of the
 * object.
 */
import type { PagesOf } from '../../ui/registry/PageClass';
import { ActivityYkPage } from './cards/ActivityYkPage';
import { QiyefuliPage } from './cards/QiyefuliPage';
import { ActivityKszdPage } from './contests/ActivityKszdPage';
import { ActivityDjzyMainPage } from './djNight/ActivityDjzyMainPage';
import { ActivitySkinGiftPage } from './events/ActivitySkinGiftPage';
import { ActivityYysdMainPage } from './events/ActivityYysdMainPage';
import { ActivityFirstGiftPage } from './firstDays/ActivityFirstGiftPage';
import { FirstRechargePage } from './firstDays/FirstRechargePage';
import { ActivityMrqdBqPage } from './hall/ActivityMrqdBqPage';
import { FansWayPage } from './hall/fans/FansWayPage';
import './hall/fans/FansProgressBar';
import { HuodongdatingPage } from './hall/HuodongdatingPage';
import { HuodongdatingXsjlPage } from './hall/HuodongdatingXsjlPage';
import { MassesRankPage } from './rush/MassesRankPage';
import { MassRankRewardPage } from './rush/MassRankRewardPage';
import { SevendayTargetPage } from './sevenDays/SevendayTargetPage';
import { HuodongdatingQmflPage } from './welfare/HuodongdatingQmflPage';
import { HuodongdatingStocktipPage } from './welfare/HuodongdatingStocktipPage';
import { ActivityXyzmMainPage } from './wish/ActivityXyzmMainPage';
import { ActivityXyzmRewardPage } from './wish/ActivityXyzmRewardPage';
import { ActivityXyzmStarPage } from './wish/ActivityXyzmStarPage';

/**
 * The shorthand makes each class name the key of its page, so renaming a class also renames its
 * key here and in Pages. An import alone does not enter a page; it must be listed in this object
 * too.
 */
export const pages = {
  ActivityDjzyMainPage,
  ActivityFirstGiftPage,
  ActivitySkinGiftPage,
  ActivityYkPage,
  ActivityYysdMainPage,
  FirstRechargePage,
  QiyefuliPage,
  ActivityMrqdBqPage,
  FansWayPage,
  HuodongdatingPage,
  HuodongdatingXsjlPage,
  ActivityXyzmMainPage,
  ActivityXyzmRewardPage,
  ActivityXyzmStarPage,
  MassesRankPage,
  MassRankRewardPage,
  SevendayTargetPage,
  ActivityKszdPage,
  HuodongdatingQmflPage,
  HuodongdatingStocktipPage,
};

/**
 * This adds to the interface in PageClass instead of replacing it. As the types are taken from the
 * object itself, no second list has to be kept.
 */
declare module '../../ui/registry/PageClass' {
  interface Pages extends PagesOf<typeof pages> {}
}
