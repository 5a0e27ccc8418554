/*
 * Collects the page classes of the guide in one object and makes their types known to the page
 * registry. The object exists at run time; the declaration after it adds only types, derived with
 * `typeof`, so the two cannot drift apart.
 */
import type { PagesOf } from '../ui/registry/PageClass';
import { LevelTaskPage } from './goals/LevelTaskPage';
import { SaleTargetPage } from './goals/SaleTargetPage';
import { DailyCjRewardPrePage } from './honours/DailyCjRewardPrePage';
import { DailyGhDetailPage } from './honours/DailyGhDetailPage';
import { LockMaskPage } from './mask/LockMaskPage';
import { CreateRolePage } from './opening/CreateRolePage';
import { KaichangSelectStarPage } from './opening/KaichangSelectStarPage';
import { NpcTalkPage } from './opening/NpcTalkPage';
import { TaskMainlinePage } from './quest/TaskMainlinePage';
import { ChangePhotoPage } from './story/ChangePhotoPage';
import { ManhuaPage } from './story/ManhuaPage';
import { TelephoneTalkPage } from './story/TelephoneTalkPage';
import { ZhangJiePage } from './story/ZhangJiePage';
import { InvestigatePage } from './survey/InvestigatePage';
import { InvestigateResultPage } from './survey/InvestigateResultPage';
import { DailyTaskPage } from './tasks/DailyTaskPage';

/**
 * The short form makes the import name of each class its key, so renaming an import renames the
 * key.
 */
export const pages = {
  ChangePhotoPage,
  CreateRolePage,
  DailyCjRewardPrePage,
  DailyGhDetailPage,
  DailyTaskPage,
  InvestigatePage,
  InvestigateResultPage,
  KaichangSelectStarPage,
  LevelTaskPage,
  LockMaskPage,
  ManhuaPage,
  NpcTalkPage,
  SaleTargetPage,
  TaskMainlinePage,
  TelephoneTalkPage,
  ZhangJiePage,
};

declare module '../ui/registry/PageClass' {
  // Merges into the `Pages` of the registry; the body is empty because the members come through
  // `extends`.
  interface Pages extends PagesOf<typeof pages> {}
}
