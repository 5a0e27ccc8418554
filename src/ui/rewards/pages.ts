/*
 * Gathers the pages of this folder under their names and merges them into the Pages type of the
 * registry.
 */
import type { PagesOf } from '../registry/PageClass';
import { AbilityUpPage } from './AbilityUpPage';
import { CommonEffPage } from './CommonEffPage';
import { CommonItemPage } from './CommonItemPage';
import { CommonRewardPage } from './CommonRewardPage';
import { DollarSpeedUpPage } from './DollarSpeedUpPage';
import { ShangyeyanchuBattleResultPage } from './ShangyeyanchuBattleResultPage';

export const pages = {
  AbilityUpPage,
  CommonEffPage,
  CommonItemPage,
  CommonRewardPage,
  DollarSpeedUpPage,
  ShangyeyanchuBattleResultPage,
};

/**
 * The types follow from the object above, so a page added there is known here too.
 */
declare module '../registry/PageClass' {
  interface Pages extends PagesOf<typeof pages> {}
}
