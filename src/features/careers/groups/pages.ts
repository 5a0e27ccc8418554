/*
 * Gathers the page classes of the groups in one object, by which they are registered and opened.
 */
import type { PagesOf } from '../../../ui/registry/PageClass';
import { TeamCollectPage } from './collection/TeamCollectPage';
import { TeamCreatePage } from './founding/TeamCreatePage';
import { TeamPhoneTipPage } from './founding/TeamPhoneTipPage';
import { TeamChangeNamePage } from './TeamChangeNamePage';
import { TeamTrainePage } from './TeamTrainePage';
import { TeamUnlockTipPage } from './TeamUnlockTipPage';
import { TeamUpPage } from './TeamUpPage';
import { TeamMianPage } from './window/TeamMianPage';

export const pages = {
  TeamChangeNamePage,
  TeamCollectPage,
  TeamCreatePage,
  TeamMianPage,
  TeamPhoneTipPage,
  TeamTrainePage,
  TeamUnlockTipPage,
  TeamUpPage,
};

/**
 * Adds the same classes to the shared list of page types, so a page put into the object above is
 * known there without a second entry.
 */
declare module '../../../ui/registry/PageClass' {
  interface Pages extends PagesOf<typeof pages> {}
}
