/*
 * Collects the racing pages in one object and derives their types from it. The declaration at the
 * end merges those types into the shared Pages interface, so a page added to the object is known
 * there too.
 */
import type { PagesOf } from '../../../ui/registry/PageClass';
import { CarRacingDispatchPage } from './CarRacingDispatchPage';
import { CarRacingGamePage } from './CarRacingGamePage';
import { CarRacingGradePreviewPage } from './CarRacingGradePreviewPage';
import { CarRacingPage } from './CarRacingPage';
import { CarRacingResultPage } from './CarRacingResultPage';
import { CarRacingRivalPage } from './CarRacingRivalPage';
import { CarRacingUpgradeInfoPage } from './CarRacingUpgradeInfoPage';
import { CarRacingUpgradePage } from './CarRacingUpgradePage';
import { CarRacingUpgradeTipPage } from './CarRacingUpgradeTipPage';

/**
 * The keys are the class names themselves, so renaming a class renames its key as well.
 */
export const pages = {
  CarRacingDispatchPage,
  CarRacingGamePage,
  CarRacingGradePreviewPage,
  CarRacingPage,
  CarRacingResultPage,
  CarRacingRivalPage,
  CarRacingUpgradeInfoPage,
  CarRacingUpgradePage,
  CarRacingUpgradeTipPage,
};

declare module '../../../ui/registry/PageClass' {
  // It has to be an interface, because a type alias cannot be merged with a declaration elsewhere.
  interface Pages extends PagesOf<typeof pages> {}
}
