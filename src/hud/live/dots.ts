/*
 * Decides for each button of the main screen whether a red dot is due, and says where the dot
 * lies. The conditions keep nothing between calls: they ask the managers and the player anew each
 * time. ButtonDots registers every entry under the name of its control and runs the condition
 * through its own isDue, while Menu uses the mail and paper checks directly for its mark. Several
 * conditions first ask whether a system is open, so that what lies behind it is not asked before.
 */
import { type AppServices, app } from '../../core/app';
import { ClientData } from '../../core/platform/ClientData';
import { hasTaskNews } from '../../guide/tasks/taskTabs';
import { TemplateStore } from '../../templates/TemplateStore';
import { PageId } from '../../ui/registry/PageId';
import { SystemId } from '../../ui/registry/SystemId';
import { isOpen } from '../../ui/root/gates';
import type { HudPage } from '../HudPage';

/** Whether something waits behind a control. */
type Check = (game: AppServices, hud: HudPage) => boolean | undefined;

/**
 * ButtonDots fills in what is left out, with inset 18 and y 2, and counts an undefined answer of
 * isDue as false.
 */
export interface Dot {
  isDue: Check;
  /** Where the player is to go: nothing waits there until the code of that page has loaded. */
  page?: number;
  /** Where the dot lies: from the right edge of the control, and from its top. */
  inset?: number;
  /**
   * A negative value lifts the dot over the upper edge of the control.
   */
  y?: number;
  /** Checked on its own, not with all the others. */
  isAlone?: true;
}

/** The stage of the world draft in which everybody may take part. */
const AUDITIONS = 0;

/** The paper of the week has come out, and the player has not read it. */
export const hasWeekPaper = (): boolean =>
  app.player.GetWeekTaskType() === 0 && app.clientDataRemoteMgr.getCommonBit(ClientData.WEEK_PAPER);

/**
 * Without a mailMgr the answer is false. With one, either of its two checks is enough.
 */
export const hasMail = ({ mailMgr }: AppServices): boolean =>
  !!mailMgr && (mailMgr.isHaveCheckMail() || mailMgr.isHaveAttachmentCanReceive());

/**
 * The list is read only once the system is open.
 */
const hasApplication = ({ socialMgr }: AppServices) =>
  isOpen(SystemId.SYS_HAOYOU) && !!socialMgr.friendApplyArr.length;
const hasGift = ({ socialMgr }: AppServices) => isOpen(SystemId.SYS_HAOYOU) && !!socialMgr.giftInfoArr.length;

/**
 * An application settles it before the configuration is needed. Without configuration row 1 the
 * answer is false, and chat and star friends are not asked either.
 */
const friends: Check = (game) => {
  if (hasApplication(game)) return true;
  const config = TemplateStore.getConfigTempById(1);
  if (!config) return false;
  // The limit is exclusive: with a daily_present_top of 10, a waiting gift counts at 9 gifts taken
  // and no longer at 10.
  const canTakeGift = app.player.GetGiftCount() < config.daily_present_top && hasGift(game);
  return canTakeGift || game.socialMgr.checkChatRed() || app.player.checkStarFriendRed();
};

/**
 * Shared by btn_ck and btn_find, the latter only from a certain company scale on.
 */
const recruitment = ({ tonggaoMgr, pveMgr }: AppServices) =>
  app.player.checkSelectCardRed() || tonggaoMgr.checkTanXunRed() || pveMgr.getTourState();

/**
 * The open system and the guild id are both tested before groupMgr is asked, and the first of its
 * checks that is true ends the search.
 */
const guild: Check = ({ groupMgr }) =>
  isOpen(SystemId.SYS_GROUP) &&
  app.player.GetJiTuanGuid() !== '' &&
  (groupMgr.checkGroupBuildRed() ||
    groupMgr.checkGroupPolicyRed() ||
    groupMgr.checkGroupPveRed() ||
    groupMgr.checkGroupInvestRed() ||
    groupMgr.checkGroupSkiillRed() ||
    groupMgr.checkBanquetRed() ||
    groupMgr.checkGroupTalkRed() ||
    groupMgr.checkRentReward());

/** The red dots on the buttons of the main screen, by control. */
export const dots = {
  btn_zhuangxiu: { isDue: () => app.player.getCanBuyFurniture() || app.player.getUpgradeBeautiful() },
  btn_star: {
    isDue: ({ starMgr, tujianMgr }) =>
      starMgr.starCanOpt() || starMgr.canJibanUp(-1) || tujianMgr.checkStarRed(),
  },
  /** What lies in the menu, as long as that is folded. */
  btn_more: {
    inset: 32,
    y: -15,
    // Menu sets its folded state before it has this dot checked, so the new state is read here.
    // Unfolded, the answer is false whatever is waiting, as the buttons inside then show dots of
    // their own.
    isDue: (game, { menu }) =>
      menu.isFolded && (hasMail(game) || hasGift(game) || hasApplication(game) || hasWeekPaper()),
  },
  btm_friend: { page: PageId.SOCIAL_MAIN, y: -10, isDue: friends },
  btn_mail: { y: -10, isDue: hasMail },
  btn_paper: { y: -10, isDue: hasWeekPaper },
  btn_tutor: { isDue: ({ tutorMgr }) => tutorMgr.checkTutorRed() },
  btn_gwzb: {
    page: PageId.AVENUE_ENTRANCE_PAGE,
    inset: 42,
    isDue: ({ pvpMgr }) => isOpen(SystemId.SYS_CWTZ) && pvpMgr.checkAvenueRed(),
  },
  btn_ck: { page: PageId.SELECT_CARD, inset: 40, isDue: recruitment },
  btn_find: {
    page: PageId.SELECT_CARD,
    y: -2,
    isDue: (game) => {
      const config = TemplateStore.getConfigTempById(1);
      // With a ck_open of 3, scale 2 looks at the card selection alone, while scale 3 looks at
      // everything in recruitment. A missing configuration counts as not early.
      const isEarly = config && app.player.GetCompanyScale() < config.ck_open;
      return isEarly ? app.player.checkSelectCardRed() : recruitment(game);
    },
  },
  btn_pvp: {
    page: PageId.PVP_ENTER_PAGE,
    isDue: ({ pvpMgr, dingliuMgr }) => pvpMgr.haveDraftCount || pvpMgr.haveSyycCount || dingliuMgr.getHxRed(),
  },
  btn_hqxhs: {
    inset: 24,
    y: -10,
    isDue: hasTaskNews,
  },
  btn_sd: {
    isDue: ({ activityMgr }) => isOpen(SystemId.SYS_FESTIVAL) && activityMgr.getQuanMinKGeState(),
  },
  btn_xcb: {
    inset: 38,
    // The brackets matter: without them the second check would count even while the system is
    // closed.
    isDue: ({ pveMgr }) => isOpen(SystemId.SYS_XUNHUI) && (pveMgr.getMqtzState() || pveMgr.checkMqtzBoxRed()),
  },
  btn_dlzz: {
    inset: 42,
    // The stage picks one check and never both: getHxRed during the auditions, getJfJlRed in any
    // other stage.
    isDue: ({ dingliuMgr }) =>
      isOpen(SystemId.SYS_DL) &&
      (dingliuMgr.info.stage === AUDITIONS ? dingliuMgr.getHxRed() : dingliuMgr.getJfJlRed()),
  },
  box_mxzl: { inset: 28, y: -10, isDue: ({ tonggaoMgr }) => tonggaoMgr.checkTongGaoRed() },
  btn_yxzx: { y: -10, isDue: () => isOpen(SystemId.SYS_GAMECENTER) && app.player.getGameCenterActive() },
  btn_fk: {
    page: PageId.STAFF_MAIN_PAGE,
    isDue: ({ staffMgr, tujianMgr }) => staffMgr.checkStaffRed() || tujianMgr.checkStaffRed(),
  },
  btn_first: {
    page: PageId.FIRST_RECHARGE_PAGE,
    isDue: ({ activityMgr }) => activityMgr.checkFirstRecharge(),
  },
  btn_vip: { inset: 5, y: -10, isDue: ({ activityMgr }) => activityMgr.checkVipReward() },
  btn_group: { isDue: guild },
  btn_bag: { y: -2, isDue: ({ itemMgr }) => itemMgr.haveCanHeCheng() },
  btn_xslb: {
    page: PageId.ACTIVITY_FIRST_GIFT_PAGE,
    y: -2,
    isAlone: true,
    // checkAll passes over this one. It is checked after newcomerGift has updated the button, and
    // again when the pages are complete, because it names a page.
    isDue: ({ activityMgr }) => activityMgr.checkNewPlayerState(),
  },
  btn_scb: { inset: 38, isDue: ({ pveMgr }) => pveMgr.pveHaveRed() },
  btn_yk: {
    page: PageId.ACTIVITY_YK_PAGE,
    inset: 15,
    y: -10,
    isDue: ({ activityMgr }) => activityMgr.checkYKRed(),
  },
} satisfies Record<string, Dot>;

/**
 * satisfies keeps the literal keys, so this is the exact list of controls and not just string.
 * Each key must also be the name of a control in the view, where ButtonDots looks it up.
 */
export type DotName = keyof typeof dots;
