import { app } from '../core/app';
import { GuidePlace } from '../ui/registry/GuidePlace';
import { PageId } from '../ui/registry/PageId';
import { SystemId } from '../ui/registry/SystemId';
import { isOpen } from '../ui/root/gates';
import { openGuild, openPage, openStores, SOON } from '../ui/root/openPage';
import type { HudPage } from './HudPage';

/** What a press does; false if it leads nowhere, so that the main screen stays as it is. */
type Press = (hud: HudPage) => unknown;

const TAB_PJ = 0;
const TAB_YIREN = 2;

/** Whether a system is open. If not, the player reads what it takes. */
const enters = (system: number) => app.guideMgr.getSysopen(system);

/** Opens a page, behind the gate of its system if it has one. */
const to =
  (pageId: number, system?: number): Press =>
  () =>
    (system === undefined || enters(system)) && open(pageId);

const open = (...page: Parameters<typeof openPage<number>>) => {
  openPage(...page);
  return true;
};

/** Everything on the main screen that can be pressed. */
export const buttons = {
  // The company.
  btn_star: to(PageId.STAR_MAIN_PAGE, SystemId.SYS_STAR),
  btn_tutor: to(PageId.TUTOR_LIST_PAGE),
  btn_fk: to(PageId.STAFF_MAIN_PAGE, SystemId.SYS_FANGKE),
  btn_group() {
    if (!enters(SystemId.SYS_GROUP)) return false;
    openGuild();
  },
  btn_bag: to(PageId.BEI_BAO),
  btn_zhuangxiu: to(PageId.ZHUANGXIU_MAIN, SystemId.SYS_JIAJU),
  btn_find: () =>
    isOpen(SystemId.SYS_DSTX) || isOpen(SystemId.SYS_XHYC)
      ? open(PageId.SELECT_ENTRANCE_PAGE)
      : enters(SystemId.SYS_EXPLORE) && open(PageId.SELECT_CARD),
  image_RW: ({ quest }) => quest.follow(),

  // The park and the international area, and the ways between them.
  btn_LuZhi: (hud) => hud.gotoYuanQu(),
  btn_yq: (hud) => hud.gotoYuanQu(),
  btn_gj: (hud) => hud.gotoGuoJi(),
  btn_back_gs: (hud) => hud.goBackCompany(),
  btn_sd: to(PageId.MUSIC_FESTIVAL_MAIN_PAGE, SystemId.SYS_FESTIVAL),
  btn_gwzb: to(PageId.AVENUE_ENTRANCE_PAGE, SystemId.SYS_AVENUE),
  btn_pvp: to(PageId.PVP_ENTER_PAGE, SystemId.SYS_DRAFT),
  btn_xcb: to(PageId.PVE_YZ_MQTZ_PAGE, SystemId.SYS_XUNHUI),
  btn_ck: to(PageId.SELECT_ENTRANCE_PAGE, SystemId.SYS_EXPLORE),
  btn_yxzx: to(PageId.PARK_ENTER_PAGE, SystemId.SYS_GAMECENTER),
  box_mxzl: to(PageId.TONGGAO_PAGE, SystemId.SYS_YRTG),
  btn_scb() {
    openStores();
    app.uiRoot.top.close(PageId.LOCK_MASK);
  },
  btn_dlzz() {
    if (!enters(SystemId.SYS_DL)) return false;
    return open(app.dingliuMgr.mainPage);
  },
  btn_zq: to(PageId.ZHENGJIAOHUI3_PAGE, SystemId.SYS_SH3),

  // The player.
  box_Head: to(PageId.PLAYER_INFO_PAGE),
  box_xy: to(PageId.HUD_XIAOYI_GET_PAGE),
  box_gm: () => open(PageId.QIYE_GUIMO_MAIN, (page) => page.setData(0)),
  box_glm: () =>
    open(PageId.SINGER_MAIN, (page) => {
      page.curTab = TAB_PJ;
    }),
  btn_vip: to(PageId.VIP_PAGE),
  btn_chat: to(PageId.CHAT),
  btn_hqxhs: to(PageId.DAILY_TASK_PAGE),
  box_syo: to(PageId.SYSTEMOPEN_RIGHTNOW),

  // The menu.
  btm_friend: to(PageId.SOCIAL_MAIN),
  btn_mail: to(PageId.MAIL_ENTRANCE_PAGE),
  btn_paper: to(PageId.NEWSPAPER),
  btn_set: to(PageId.SETTING_PAGE),
  btn_notice: to(PageId.NOTICE_PAGE),
  btn_exchange: to(PageId.GIFTEXCHANGE_PAGE),
  btn_rank: () => app.showTip(SOON),
  btn_sm: () => app.showTip(SOON),
  image_mail_red: ({ menu }) => menu.openMail(),

  // Offers and events.
  btn_first: to(PageId.FIRST_RECHARGE_PAGE),
  btn_yk: to(PageId.ACTIVITY_YK_PAGE),
  btn_xslb: to(PageId.ACTIVITY_FIRST_GIFT_PAGE),
  btn_push: to(PageId.ACTIVITY_TIME_LIMIT_PAGE),
  btn_dl(hud) {
    open(PageId.DINGLIU_JS_MAIN_PAGE);
    hud.events.updateDingliuBtn();
  },
  btn_wx: () => open(PageId.SOCIAL_MAIN, (page) => page.setData(TAB_YIREN)),
  btn_checkPacket({ events }) {
    if (app.groupMgr.getRedPacketList().length) return open(PageId.GROUP_PACKET_LIST_PAGE);
    app.showTip('没有可以领取的红包了');
    events.updateRedPacket();
    return false;
  },
  box_thbx({ events }) {
    const chest = app.itemMgr.getThbxItem();
    if (chest && chest.failTime > app.now)
      return open(PageId.RECHARGE_THBX_PAGE, (page) => page.setData(chest));
    events.updateThbx();
    app.showTip('宝箱已失效~');
    return false;
  },
  btn_yanhui: ({ banquet }) => banquet.invite(),
} satisfies Record<string, Press>;

/** For developers: goes straight to a place of the international area. */
export const test = () => app.guideMgr.gotoPage(GuidePlace.STOCK_MARKET);
