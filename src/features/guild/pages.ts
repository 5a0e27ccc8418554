import type { PagesOf } from '../../ui/registry/PageClass';
import { GroupApplyListPage } from './hall/GroupApplyListPage';
import { GroupCommitPage } from './hall/GroupCommitPage';
import { GroupSalaPage } from './hall/GroupSalaPage';
import { GroupCreatePage } from './joining/GroupCreatePage';
import { GroupCreateSuccPage } from './joining/GroupCreateSuccPage';
import { GroupJoinPage } from './joining/GroupJoinPage';
import { GroupNoticePage } from './joining/GroupNoticePage';
import { GroupRankPage } from './ranking/GroupRankPage';
import { GroupRenamePage } from './ranking/GroupRenamePage';
import { GroupMainPage } from './village/GroupMainPage';

export const pages = {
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

declare module '../../ui/registry/PageClass' {
  interface Pages extends PagesOf<typeof pages> {}
}
