import type { PagesOf } from '../../ui/registry/PageClass';
import { StarFriendAwardPage } from './friends/StarFriendAwardPage';
import { StarChangeNamePage } from './info/StarChangeNamePage';
import { StarInfoPage } from './info/StarInfoPage';
import { StarJinxiuPage } from './info/StarJinxiuPage';
import { StarKezhiPage } from './info/StarKezhiPage';
import { StarXingUpRewardPage } from './info/stars/StarXingUpRewardPage';
import { StarXingUpUnlockPage } from './info/stars/StarXingUpUnlockPage';
import { TutorBcqrPage } from './info/stars/TutorBcqrPage';
import { StarMainPage } from './main/StarMainPage';

export const pages = {
  StarChangeNamePage,
  StarFriendAwardPage,
  StarInfoPage,
  StarJinxiuPage,
  StarKezhiPage,
  StarMainPage,
  StarXingUpRewardPage,
  StarXingUpUnlockPage,
  TutorBcqrPage,
};

declare module '../../ui/registry/PageClass' {
  interface Pages extends PagesOf<typeof pages> {}
}
