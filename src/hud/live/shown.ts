/*
 * Maps each name that can go stale to the call that shows it anew. Refresher runs these functions
 * one by one, ignores what they return, and logs an error without stopping the rest. Some entries
 * also pass further names on to hud.refresh or check a single dot themselves.
 */
import { PageId } from '../../ui/registry/PageId';
import type { HudPage } from '../HudPage';

/** How each thing on the main screen is brought up to date. */
export const shown = {
  dots: (hud) => hud.updataRedPoint(),
  // The dot is checked only if checkUpdataRed() allows it; storeDot has the same gate.
  bagDot: (hud) => hud.checkUpdataRed() && hud.dots.check('btn_bag'),
  storeDot: (hud) => hud.checkUpdataRed() && hud.dots.check('btn_scb'),
  gigDot: (hud) => hud.dots.check('box_mxzl'),
  mail: (hud) => hud.menu.updataMail(),

  playerBar: (hud) => hud.player.updatePlayerInfo(),
  ability: (hud) => hud.updataAbility(),
  playerDot: (hud) => hud.player.updatePlayerRed(),
  district: (hud) => hud.player.updateBlock(),
  placing: (hud) => hud.ceremony.updateSinger(),

  quest(hud) {
    hud.activities.updataActivity();
    hud.quest.updateMainlineTask();
  },
  saleTarget: (hud) => hud.quest.updataJiwQuQuest(),
  locks: (hud) => hud.areas.updateUnlock(),

  firstRecharge: (hud) => hud.offers.initFirstCharge(),
  // The dot needs its own check here, since checkAll leaves btn_xslb out.
  newcomerGift(hud) {
    hud.offers.updateNewPlayerGiftBtn();
    hud.dots.check('btn_xslb');
  },
  pushedGift: (hud) => hud.offers.updateXianshiGiftList(),
  worldDraft: (hud) => hud.events.updateDingliuBtn(),
  redPackets: (hud) => hud.events.updateRedPacket(),
  chest: (hud) => hud.events.updateThbx(),
  banquet: (hud) => hud.banquet.updataYanHui(),

  activities: (hud) => hud.activities.initActivityData(),
  // What changes the hall also bears on the button dots and the seven days, so both are refreshed
  // with it.
  hall(hud) {
    hud.activities.updateDot(PageId.HUODONGDATING);
    hud.refresh('dots', 'sevenDays');
  },
  sevenDays: (hud) => hud.activities.updateDot(PageId.SEVENDAY_TARGET_PAGE),
  timedEvents: (hud) =>
    hud.activities.updateDot(
      PageId.ACTIVITY_YYSD_MAIN_PAGE,
      PageId.ACTIVITY_XYZM_MAIN_PAGE,
      PageId.ACTIVITY_DJZY_MAIN_PAGE,
    ),
  funds: (hud) => hud.activities.updateDot(PageId.JIJIN_MASS_PAGE),
  gifts: (hud) => hud.activities.updateDot(PageId.ACT_GIFT_PAGE),
  dailyGifts: (hud) => hud.activities.updateDailyGifts(),
  rankingRush: (hud) => hud.activities.updateDot(PageId.MASSES_RANK_PAGE),
  questionnaire: (hud) => hud.activities.updateWjdcShow(),
} satisfies Record<string, (hud: HudPage) => unknown>;

/**
 * dependencies has to hold an entry for each of these names.
 */
export type Shown = keyof typeof shown;
