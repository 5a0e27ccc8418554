import type { PagesOf } from '../../ui/registry/PageClass';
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

export const pages = {
  GameCenterBuyBoomPage,
  GameCenterFastsetPage,
  GameCenterMainPage,
  GameCenterSelectStarPage,
  ParkEnterPage,
  ParkRespondMainPage,
  ParkRespondPage,
  ParkRespondResultPage,
  ParkRespondRivalPage,
  ParkResultPage,
  ParkTargetPage,
};

declare module '../../ui/registry/PageClass' {
  interface Pages extends PagesOf<typeof pages> {}
}
