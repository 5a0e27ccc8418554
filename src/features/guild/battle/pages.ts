/*
 * Gathers the page classes of the guild battle in one object and merges the same set into the
 * `Pages` interface, so the types follow the object and a page added to it needs no second entry.
 */
import type { PagesOf } from '../../../ui/registry/PageClass';
import { GroupBattleGrzrPage } from './GroupBattleGrzrPage';
import { GroupBattleGrzrPoolPage } from './GroupBattleGrzrPoolPage';
import { GroupBattleJlylPage } from './GroupBattleJlylPage';
import { GroupBattleMainPage } from './GroupBattleMainPage';
import { GroupBattleMatchPage } from './GroupBattleMatchPage';
import { GroupBattleResultPage } from './GroupBattleResultPage';
import { GroupBattleStarPoolPage } from './GroupBattleStarPoolPage';

export const pages = {
  GroupBattleGrzrPage,
  GroupBattleGrzrPoolPage,
  GroupBattleJlylPage,
  GroupBattleMainPage,
  GroupBattleMatchPage,
  GroupBattleResultPage,
  GroupBattleStarPoolPage,
};

declare module '../../../ui/registry/PageClass' {
  interface Pages extends PagesOf<typeof pages> {}
}
