/*
 * Answers whether single features around a recording are open to the player. The answers are
 * getters that read the player and the templates anew at each access, so nothing is cached and a
 * change counts at once.
 */
import { app } from '../../core/app';
import { PlayerData } from '../../objects/player/PlayerData';
import { TemplateStore } from '../../templates/TemplateStore';
import { SystemId } from '../../ui/registry/SystemId';
import { isOpen } from '../../ui/root/gates';

const QUEST_AWARD_SHOW = 22;

const config = () => TemplateStore.getLz_configTempById(1);
/**
 * Without a row or a value the threshold is 0, which any district from 0 up reaches.
 */
const hasDistrict = (column: 'open_lzdg' | 'open_jzdj') =>
  app.player.GetJieQu() >= (TemplateStore.getOpen_configTempById(1)?.[column] ?? 0);

/** What of a recording is open to the player. */
export const gates = {
  get isOpenWishSystem(): boolean {
    return isOpen(SystemId.SYS_WISH);
  },
  get isOpenStarType(): boolean {
    return isOpen(SystemId.SYS_YRLX);
  },
  get isOpenQFHC(): boolean {
    return isOpen(SystemId.SYS_SXHC);
  },
  get isOpenQFQH(): boolean {
    return isOpen(SystemId.SYS_QFQH);
  },
  get isOpenJZLZ(): boolean {
    return isOpen(SystemId.SYS_JZLZ);
  },
  get isOpenMarket(): boolean {
    return isOpen(SystemId.SYS_SCDC);
  },
  get isOpenPJ(): boolean {
    return app.player.GetZhuXianBit(QUEST_AWARD_SHOW);
  },
  get isOpenHelp(): boolean {
    return app.player.GetCompanyLv() >= (config()?.sms_show ?? 0);
  },
  get isOpenLZSkip(): boolean {
    // Either is enough: the player's bit, or a district that is far enough.
    return app.player.GetPlayerBit(PlayerData.BIT_BUY_YUE_KA1) || hasDistrict('open_lzdg');
  },
  get isOpenAutoJZ(): boolean {
    return app.player.GetPlayerBit(PlayerData.BIT_BUY_YUE_KA2) || hasDistrict('open_jzdj');
  },
  /** Whether an artist of the guild can help out at a contest. */
  get isShowStarRent(): boolean {
    const data = app.player;
    const isContest = data.GetQuanMinKGeState() > 0 || data.GetZhuanJiDaBangState() > 0;
    const offers = app.groupMgr.memberRentInfo;
    // Here a missing rent_time closes the gate, as no count is below 0. With 3, a count of 2
    // passes and 3 does not.
    return isContest && data.GetBorrowStarCount() < (config()?.rent_time ?? 0) && offers.length > 0;
  },
};
