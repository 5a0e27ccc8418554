/*
 * Gathers the page classes of the artists feature in one object and adds their types to the page
 * registry. The object serves at run time, the declaration at the end only for the compiler, and
 * both come from the same list. A page that is added to `pages` is therefore typed without a
 * further step.
 */
import type { PagesOf } from '../../ui/registry/PageClass';
import { StarHelperPage } from './assistants/StarHelperPage';
import { StarLearnDetailPage } from './courses/StarLearnDetailPage';
import { StarStudyCompletePage } from './courses/StarStudyCompletePage';
import { ItemGetTujingEquipPage } from './equipment/ItemGetTujingEquipPage';
import { StarEquipCostSelPage } from './equipment/StarEquipCostSelPage';
import { StarEquipDetailPage } from './equipment/StarEquipDetailPage';
import { StarEquipMasterUpPage } from './equipment/StarEquipMasterUpPage';
import { StarEquipStrengPage } from './equipment/StarEquipStrengPage';
import { StarEquipStrengQuickPage } from './equipment/StarEquipStrengQuickPage';
import { WearSpPage } from './equipment/WearSpPage';
import { StarFriendAwardPage } from './friends/StarFriendAwardPage';
import { StarChangeNamePage } from './info/StarChangeNamePage';
import { StarInfoPage } from './info/StarInfoPage';
import { StarJinxiuPage } from './info/StarJinxiuPage';
import { StarKezhiPage } from './info/StarKezhiPage';
import { StarXingUpRewardPage } from './info/stars/StarXingUpRewardPage';
import { StarXingUpUnlockPage } from './info/stars/StarXingUpUnlockPage';
import { TutorBcqrPage } from './info/stars/TutorBcqrPage';
import { StarMainPage } from './main/StarMainPage';
import { StarCpCollectPage } from './records/StarCpCollectPage';
import { ZygzSelectstarPage } from './targets/ZygzSelectstarPage';
import { StarDressAttrPage } from './wardrobe/StarDressAttrPage';
import { StarDressDetailPage } from './wardrobe/StarDressDetailPage';
import { StarDressPage } from './wardrobe/StarDressPage';
import { StarDressRepeatPage } from './wardrobe/StarDressRepeatPage';
import { StarGetDressPage } from './wardrobe/StarGetDressPage';

/**
 * The short form makes the class name the key, so renaming a class also renames its entry.
 */
export const pages = {
  StarHelperPage,
  StarLearnDetailPage,
  StarStudyCompletePage,
  StarCpCollectPage,
  ZygzSelectstarPage,
  StarDressPage,
  StarDressDetailPage,
  StarGetDressPage,
  StarDressAttrPage,
  StarDressRepeatPage,
  WearSpPage,
  StarEquipStrengQuickPage,
  StarEquipStrengPage,
  StarEquipMasterUpPage,
  StarEquipDetailPage,
  StarEquipCostSelPage,
  ItemGetTujingEquipPage,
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

/**
 * Merges with the `Pages` interface of that module and leaves no code behind. The body is empty
 * because the members come from `typeof pages`. The path has to lead to the same module as the
 * import above, or the types would not be merged into it.
 */
declare module '../../ui/registry/PageClass' {
  interface Pages extends PagesOf<typeof pages> {}
}
