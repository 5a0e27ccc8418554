/*
 * Gathers the popup page classes into one object whose keys are the class names, and feeds the
 * type of that object into the `Pages` interface of the registry.
 */
import type { PagesOf } from '../registry/PageClass';
import { SkillAddEffPage } from './notices/SkillAddEffPage';
import { SystemopenRightnowPage } from './notices/SystemopenRightnowPage';
import { TipsOpenLimitPage } from './notices/TipsOpenLimitPage';
import { OnebuttonealertPage } from './OnebuttonealertPage';
import { CommonRewardshowPage } from './preview/CommonRewardshowPage';
import { BeibaoSelectrewardPage } from './purchase/BeibaoSelectrewardPage';
import { CommonBuyTipPage } from './purchase/CommonBuyTipPage';
import { ExchangeYybPage } from './purchase/ExchangeYybPage';
import { ItemTipsSyPage } from './purchase/ItemTipsSyPage';
import { TongyongBuyTimesPage } from './purchase/TongyongBuyTimesPage';
import { ItemGetTujingPage } from './sources/ItemGetTujingPage';
import { PropGetWayPage } from './sources/PropGetWayPage';
import { TipsPage } from './TipsPage';
import { TongyongTipsPage } from './TongyongTipsPage';
import { TwoButtonAlertPage } from './TwoButtonAlertPage';

/**
 * Shorthand properties tie each key to the name of its class, so renaming a class renames its key
 * here too.
 */
export const pages = {
  BeibaoSelectrewardPage,
  CommonBuyTipPage,
  CommonRewardshowPage,
  ExchangeYybPage,
  ItemGetTujingPage,
  ItemTipsSyPage,
  OnebuttonealertPage,
  PropGetWayPage,
  SkillAddEffPage,
  SystemopenRightnowPage,
  TipsOpenLimitPage,
  TipsPage,
  TongyongBuyTimesPage,
  TongyongTipsPage,
  TwoButtonAlertPage,
};

/**
 * This merges into the interface at the type level only and adds nothing at run time. Since it
 * derives from `typeof pages`, a page added to the object is typed here without another edit.
 */
declare module '../registry/PageClass' {
  interface Pages extends PagesOf<typeof pages> {}
}
