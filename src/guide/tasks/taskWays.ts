/*
 * Maps the `hud` code of a task to a function that leads the player there. Each way answers
 * whether it led somewhere, and goToTask closes the task window unless the answer is false. Ways
 * made by `page` answer false while one of their systems is closed, so the player stays with his
 * tasks.
 */
import { app } from '../../core/app';
import { PageId } from '../../ui/registry/PageId';
import { SystemId } from '../../ui/registry/SystemId';
import { openGuild, openStores } from '../../ui/root/openPage';
import { lead, page, place, type Way } from '../ways';

const STAFF_SHOP = 1;
/** The offers of the day. */
const ACT_TYPE_TQLB = 10002;

const offers = page(PageId.GIFTS_DAYLY_PAGE);

/** Where a task is done, by the `hud` code of its row. */
const ways: Readonly<Record<number, Way>> = {
  0: place(3),
  1: page(PageId.FAXING_MAIN),
  2: page(PageId.STAR_MAIN_PAGE),
  3: page(PageId.PVE_YZ_MQTZ_PAGE, [SystemId.SYS_XUNHUI]),
  4: page(PageId.MUSIC_SHOP),
  5: page(PageId.PUB_HYH_MAIN_PAGE, [SystemId.SYS_GONGGUAN]),
  6: page(PageId.TUTOR_LIST_PAGE),
  7: lead(openGuild),
  8: page(PageId.DRAFT_MAIN_PAGE, [SystemId.SYS_DRAFT]),
  9: page(PageId.TONGGAO_PAGE, [SystemId.SYS_YRTG]),
  10: page(PageId.SELECT_CARD, [SystemId.SYS_EXPLORE]),
  11: page(PageId.STAFF_MAIN_PAGE, [SystemId.SYS_FANGKE]),
  12: page(PageId.SHANGYEYANCHU_MAIN_PAGE, [SystemId.SYS_SHANGYEYANCHU]),
  // Looks for the activity at the time of the press. Without it the player gets a tip, and the
  // window closes all the same because the answer is true.
  13() {
    if (app.activityMgr.getActivityInfoByType(ACT_TYPE_TQLB)) return offers();
    app.showTip('活动未开启~');
    return true;
  },
  14: page<number>(PageId.STAFF_MAIN_PAGE, [SystemId.SYS_FANGKE, SystemId.SYS_YGZM2], (staff) =>
    staff.setData(STAFF_SHOP),
  ),
  15: page(PageId.MUSIC_FESTIVAL_MAIN_PAGE, [SystemId.SYS_FESTIVAL]),
  16: page(PageId.BUSINESS_MAIN_PAGE, [SystemId.SYS_TUIGUANG]),
  17: page(PageId.SELECT_XHYC_PAGE, [SystemId.SYS_XHYC]),
  18: lead(openStores),
  19: place(29),
  20: place(36),
  21: place(10),
  22: lead(() => app.guideMgr.gotoQuest()),
  // Nothing to open here: the chests are in the task window itself, so false keeps it on screen.
  23() {
    app.showTip('攒够活跃度，就能打开上方的宝箱~');
    return false;
  },
  24() {
    app.showTip('每天登录一次，就会自动完成~');
    return false;
  },
};

/** Leads to where a task is done and closes the window of the tasks, unless the way is closed. */
export function goToTask({ hud }: { hud: number }): void {
  // A code without a way gives undefined, which is not false, so the window closes then too.
  if (ways[hud]?.() !== false) app.uiRoot.general.close(PageId.DAILY_TASK_PAGE);
}
