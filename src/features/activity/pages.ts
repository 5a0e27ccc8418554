import type { PagesOf } from '../../ui/registry/PageClass';
import { HuodongdatingQmflPage } from './welfare/HuodongdatingQmflPage';
import { HuodongdatingStocktipPage } from './welfare/HuodongdatingStocktipPage';
import { ActivityXyzmMainPage } from './wish/ActivityXyzmMainPage';
import { ActivityXyzmRewardPage } from './wish/ActivityXyzmRewardPage';
import { ActivityXyzmStarPage } from './wish/ActivityXyzmStarPage';

export const pages = {
  ActivityXyzmMainPage,
  ActivityXyzmRewardPage,
  ActivityXyzmStarPage,
  HuodongdatingQmflPage,
  HuodongdatingStocktipPage,
};

declare module '../../ui/registry/PageClass' {
  interface Pages extends PagesOf<typeof pages> {}
}
