/*
 * Gathers the page classes of the arcade under their names and adds them to the registry's types.
 * The recorder page joins them at run time just where canDebug holds, but the type Pages lists it
 * in either case.
 */
import { canDebug } from '../../core/settings';
import type { PagesOf } from '../../ui/registry/PageClass';
import { GridConfigPage } from './grid/GridConfigPage';
import { GridGameMainPage } from './grid/GridGameMainPage';
import { GridGameModePage } from './grid/GridGameModePage';
import { GridGamePage } from './grid/GridGamePage';
import { GridGameResultPage } from './grid/GridGameResultPage';
import { ParkEnterPage } from './park/ParkEnterPage';
import { ParkResultPage } from './park/ParkResultPage';
import { ParkTargetPage } from './park/ParkTargetPage';
import { ParkRespondMainPage } from './quiz/ParkRespondMainPage';
import { ParkRespondPage } from './quiz/ParkRespondPage';
import { ParkRespondResultPage } from './quiz/ParkRespondResultPage';
import { ParkRespondRivalPage } from './quiz/ParkRespondRivalPage';
import { GameCenterBuyBoomPage } from './shooting/GameCenterBuyBoomPage';
import { GameCenterFastsetPage } from './shooting/GameCenterFastsetPage';
import { GameCenterMainPage } from './shooting/GameCenterMainPage';
import { GameCenterSelectStarPage } from './shooting/GameCenterSelectStarPage';

/** For those who make the songs; players have no use for it. */
const recorders = { GridConfigPage };

/**
 * Each key is the class's own name, by shorthand, so renaming a class renames its key here and in
 * Pages.
 */
export const pages = {
  ...(canDebug ? recorders : {}),
  GameCenterBuyBoomPage,
  GameCenterFastsetPage,
  GameCenterMainPage,
  GameCenterSelectStarPage,
  GridGameMainPage,
  GridGameModePage,
  GridGamePage,
  GridGameResultPage,
  ParkEnterPage,
  ParkRespondMainPage,
  ParkRespondPage,
  ParkRespondResultPage,
  ParkRespondRivalPage,
  ParkResultPage,
  ParkTargetPage,
};

declare module '../../ui/registry/PageClass' {
  // Required makes the page that may be absent look present, so its name passes the type check
  // even where canDebug is false and pages has no such entry.
  interface Pages extends PagesOf<Required<typeof pages>> {}
}
