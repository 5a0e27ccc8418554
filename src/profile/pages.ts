/*
 * Gathers the page classes of this area in one object and adds their types to the registry's
 * `Pages` interface. The object is what gets registered at run time, while the declaration works
 * for the type checker only; as one is derived from the other, they cannot drift apart.
 */
import type { PagesOf } from '../ui/registry/PageClass';
import { QiyeNengliBattlePage } from './contest/QiyeNengliBattlePage';
import { QiyeNengliPkPage } from './contest/QiyeNengliPkPage';
import { QiyeBuildDetailPage } from './growth/QiyeBuildDetailPage';
import { QiyeLevelUpPage } from './growth/QiyeLevelUpPage';
import { ChangeHeadPage } from './identity/ChangeHeadPage';
import { ChangeTitlePage } from './identity/ChangeTitlePage';
import { PlayerChangeInfoPage } from './identity/PlayerChangeInfoPage';
import { PlayerInfoPage } from './info/PlayerInfoPage';
import { TargetCpSalePage } from './lookups/TargetCpSalePage';
import { QiyeGuimoBossRewardPage } from './office/QiyeGuimoBossRewardPage';
import { QiyeGuimoMainPage } from './office/QiyeGuimoMainPage';
import { QiyeGuimoYulanPage } from './office/QiyeGuimoYulanPage';
import { QiyeNewPolicyPage } from './policies/QiyeNewPolicyPage';
import { QiyePolicyListPage } from './policies/QiyePolicyListPage';
import { QiyePolicyPrePage } from './policies/QiyePolicyPrePage';

/**
 * The shorthand makes each class name the key of its page, so renaming a class renames its key
 * too. A class that is imported but not listed is missing both at run time and in the types.
 */
export const pages = {
  ChangeHeadPage,
  ChangeTitlePage,
  PlayerChangeInfoPage,
  PlayerInfoPage,
  QiyeBuildDetailPage,
  QiyeLevelUpPage,
  QiyeNengliBattlePage,
  QiyeNengliPkPage,
  QiyeGuimoBossRewardPage,
  QiyeGuimoMainPage,
  QiyeGuimoYulanPage,
  QiyeNewPolicyPage,
  QiyePolicyListPage,
  QiyePolicyPrePage,
  TargetCpSalePage,
};

/**
 * Merges into the existing interface, which works only while this path leads to the module that
 * declares it.
 */
declare module '../ui/registry/PageClass' {
  interface Pages extends PagesOf<typeof pages> {}
}
