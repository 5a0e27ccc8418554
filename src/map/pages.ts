/*
 * Gathers the page classes of the premises in one object and adds them to the `Pages` type of the
 * registry.
 */
import type { PagesOf } from '../ui/registry/PageClass';
import { FangChanZhengPage } from './premises/FangChanZhengPage';
import { FurnitureLtPage } from './premises/FurnitureLtPage';
import { ZhuangxiuFzPage } from './premises/furniture/ZhuangxiuFzPage';
import { ZhuangxiuMainPage } from './premises/furniture/ZhuangxiuMainPage';
import { PlantFriendsPage } from './premises/tree/PlantFriendsPage';
import { PlantGetSeedPage } from './premises/tree/PlantGetSeedPage';
import { PlantInvitePage } from './premises/tree/PlantInvitePage';
import { PlantMainPage } from './premises/tree/PlantMainPage';

/**
 * The keys are the imported names, so renaming an import also renames its page.
 */
export const pages = {
  FangChanZhengPage,
  FurnitureLtPage,
  PlantFriendsPage,
  PlantGetSeedPage,
  PlantInvitePage,
  PlantMainPage,
  ZhuangxiuFzPage,
  ZhuangxiuMainPage,
};

/**
 * This concerns types alone and follows `pages`, so a new page needs no second entry here.
 */
declare module '../ui/registry/PageClass' {
  interface Pages extends PagesOf<typeof pages> {}
}
