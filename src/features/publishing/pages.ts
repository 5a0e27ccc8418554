import type { PagesOf } from '../../ui/registry/PageClass';
import { MarketGcPage } from './events/MarketGcPage';
import { MarketResultPage } from './events/MarketResultPage';
import { MarketSuggestPage } from './events/MarketSuggestPage';
import { MarketZxPage } from './events/MarketZxPage';
import { FaxingMainPage } from './release/FaxingMainPage';

export const pages = {
  FaxingMainPage,
  MarketGcPage,
  MarketResultPage,
  MarketSuggestPage,
  MarketZxPage,
};

declare module '../../ui/registry/PageClass' {
  interface Pages extends PagesOf<typeof pages> {}
}
