/*
 * Gathers the page classes of the ladder, so that they can be registered together.
 */
import type { PagesOf } from '../../../ui/registry/PageClass';
import { PveBossBattlePage } from './PveBossBattlePage';
import { PveBossVsPage } from './PveBossVsPage';
import { PveChallengeCgjsPage } from './PveChallengeCgjsPage';
import { PveChallengeInfoPage } from './PveChallengeInfoPage';
import { PveChallengeSettlePage } from './PveChallengeSettlePage';
import { PveMingrentiaozhanPage } from './PveMingrentiaozhanPage';

export const pages = {
  PveBossBattlePage,
  PveBossVsPage,
  PveChallengeCgjsPage,
  PveChallengeInfoPage,
  PveChallengeSettlePage,
  PveMingrentiaozhanPage,
};

/**
 * Merges these pages into the shared Pages interface, so that their types follow from the object
 * above and a new page needs adding only there.
 */
declare module '../../../ui/registry/PageClass' {
  interface Pages extends PagesOf<typeof pages> {}
}
