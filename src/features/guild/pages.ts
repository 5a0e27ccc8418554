/*
 * Gathers the page classes of the guild in one object and adds their types to the registry's Pages
 * interface. The object is the single source for both: its keys serve at run time, and typeof
 * carries the same keys into the types. A page therefore has to be entered only once, in the
 * object.
 */
import type { PagesOf } from '../../ui/registry/PageClass';
import { GroupBuildPolicyPage } from './buildings/GroupBuildPolicyPage';
import { GroupZhengcePage } from './buildings/GroupZhengcePage';
import { GroupHybxPage } from './chests/GroupHybxPage';
import { GroupApplyListPage } from './hall/GroupApplyListPage';
import { GroupCommitPage } from './hall/GroupCommitPage';
import { GroupSalaPage } from './hall/GroupSalaPage';
import { GroupCreatePage } from './joining/GroupCreatePage';
import { GroupCreateSuccPage } from './joining/GroupCreateSuccPage';
import { GroupJoinPage } from './joining/GroupJoinPage';
import { GroupNoticePage } from './joining/GroupNoticePage';
import { GroupPacketListPage } from './packets/GroupPacketListPage';
import { GroupPacketSendPage } from './packets/GroupPacketSendPage';
import { GroupRankPage } from './ranking/GroupRankPage';
import { GroupRenamePage } from './ranking/GroupRenamePage';
import { GroupZujiePage } from './rental/GroupZujiePage';
import { GroupZujieSelectPage } from './rental/GroupZujieSelectPage';
import { GroupInvestPage } from './shop/GroupInvestPage';
import { GroupShopPage } from './shop/GroupShopPage';
import { GroupSkillPage } from './skills/GroupSkillPage';
import { GroupMainPage } from './village/GroupMainPage';

/**
 * The shorthand makes each class name the key, so renaming a class renames its key too.
 */
export const pages = {
  GroupBuildPolicyPage,
  GroupHybxPage,
  GroupInvestPage,
  GroupPacketListPage,
  GroupPacketSendPage,
  GroupShopPage,
  GroupSkillPage,
  GroupZhengcePage,
  GroupZujiePage,
  GroupZujieSelectPage,
  GroupApplyListPage,
  GroupCommitPage,
  GroupCreatePage,
  GroupCreateSuccPage,
  GroupJoinPage,
  GroupMainPage,
  GroupNoticePage,
  GroupRankPage,
  GroupRenamePage,
  GroupSalaPage,
};

/**
 * This merges with the interface declared in that module and leaves nothing behind at run time;
 * the path must lead to the same module as the import above.
 */
declare module '../../ui/registry/PageClass' {
  interface Pages extends PagesOf<typeof pages> {}
}
