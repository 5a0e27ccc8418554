import { app } from '../../core/app';
import { LocalStorageMgr } from '../../core/platform/LocalStorageMgr';
import { ItemData } from '../../objects/player/ItemData';
import { PlayerData } from '../../objects/player/PlayerData';
import type { AnyRow } from '../../templates/rows';
import { TemplateStore } from '../../templates/TemplateStore';
import { SystemId } from '../../ui/registry/SystemId';
import { isOpen } from '../../ui/root/gates';
import { PlayerPremises } from './PlayerPremises';

const { GAME_CENTER_PAUSE_TIME } = LocalStorageMgr;
/** Items that pay for a draw. */
const tickets = [107, 174] as const;
/** In the market occupation every fifth stage has a boss. */
const BOSS_EVERY = 5;

/** What a fund is for. Any other number means cars. */
const FUND_ARTIST = 2;
const ofFund = <T>(kind: number, staff: T, artist: T, tutor: T, car: T): T =>
  [staff, artist, tutor][kind - 1] ?? car;

/** What the player has done, how often he may still do it, and what waits for him. */
export class PlayerCounters extends PlayerPremises {
  // The star funds: their issue, their end, and whom the player has chosen on each of the two tracks.

  JiJinQiShu(kind = FUND_ARTIST): number {
    return ofFund(
      kind,
      this.GetStaffJiJinQiShu(),
      this.GetJiJinQiShu(),
      this.GetTutorJiJinQiShu(),
      this.GetMountJiJinQiShu(),
    );
  }
  JiJinEndTime(kind = FUND_ARTIST): number {
    return ofFund(
      kind,
      this.GetStaffJiJinEndTime(),
      this.GetJiJinEndTime(),
      this.GetTutorJiJinEndTime(),
      this.GetMountJiJinEndTime(),
    );
  }
  JiJinOrderIdGold(kind = FUND_ARTIST): number {
    return ofFund(
      kind,
      this.GetStaffJiJinOrderId(),
      this.GetJiJinOrderIdGold(),
      this.GetTutorJiJinOrderId(),
      this.GetMountJiJinOrderId(),
    );
  }
  JiJinOrderIdRed(kind = FUND_ARTIST): number {
    return ofFund(
      kind,
      this.GetGjStaffJiJinOrderId(),
      this.GetJiJinOrderIdRed(),
      this.GetGjTutorJiJinOrderId(),
      this.GetGjMountJiJinOrderId(),
    );
  }

  // The games of the amusement park.

  /** How often a game may still be played today, and how often on any day. */
  getGameCenterState(game: number): [left: number, daily: number] {
    const daily: number = TemplateStore.getGame_configTempById(1)?.give_times?.[game] ?? 0;
    return [daily - this.GetGameCenterCount(game), daily];
  }

  /** Whether a game can be played now. */
  getGameCenterActive(): boolean {
    const game = this.GetCurGameType();
    return game > 0 && this.getGameCenterState(game - 1)[0] > 0;
  }

  /** When the shooting game ends that is being played, in server seconds; 0 if none is. */
  getGameCenterEndTime(): number {
    const config = TemplateStore.getGame_configTempById(1);
    const begin = this.GetYxzxBeginTm();
    if (!begin || !config?.game_time) return 0;
    const pauses = this.GetYxzxPause() * config.stop_bufftime;
    return begin + config.game_time + pauses + this.getGameCenterPauseTime();
  }

  setGameCenterPauseTime(seconds: number): void {
    app.localStorageMgr.setItem(GAME_CENTER_PAUSE_TIME, seconds);
  }
  getGameCenterPauseTime(): number {
    return Number.parseInt(app.localStorageMgr.getItem(GAME_CENTER_PAUSE_TIME), 10) || 0;
  }

  // Counters.

  /** How far a task of the seven-day assistance is. `extra` is the level that counts, `day` a day of logins. */
  override GetNsdQrrwCount(type: number, extra = 1, day = 1): number {
    return Math.floor(this.assistance(type, extra, day));
  }

  private assistance(type: number, extra: number, day: number): number {
    const { equipMgr, tutorMgr, collectionMgr, carMgr, pveMgr } = app;
    switch (type) {
      case 23:
        return equipMgr.getEquipCountByLevel(extra) ?? 0;
      case 25:
        return app.staffMgr.getStaffCountByLevel(extra);
      case 27:
        return this.GetDraftHistoryRank();
      case 29:
        return tutorMgr.getTutorCountByLevel(extra) ?? 0;
      case 30:
        return collectionMgr.getCollectionCountByLevel(extra) ?? 0;
      case 32:
        return app.starMgr.getStarCountByXing(extra);
      case 33:
        return carMgr.getAllRoomXiaoYi();
      case 34:
        return this.GetForce();
      case 36:
        return this.GetBanknoteBenefit();
      case 37:
        return this.GetHistoryMaxSale();
      case 38:
        return 60 * pveMgr.GetStoreAllXiaoYi();
      case 39:
        return this.GetLoginBit(day) ? 1 : 0;
      default:
        return super.GetNsdQrrwCount(type);
    }
  }

  /** Gold recordings that are left today. */
  getRemainGoldCount(): number {
    const config = TemplateStore.getLz_configTempById(1);
    return config ? config.gold_time + this.GetRecordGoldBuyCount() - this.GetRecordGoldCount() : 0;
  }

  /** What the music box adds, once the player has one. */
  getMusicBoxRate(): number[] | undefined {
    const level = this.GetMusicBoxLevelId();
    if (!level || !app.musicMgr.isOpenMusicBox) return undefined;
    return TemplateStore.getYyh_lvTempById(level)?.up;
  }

  // Whether something waits for the player.

  /** A chest, a free draw or a ticket at the recruitment. */
  checkSelectCardRed(): boolean {
    if (!isOpen(SystemId.SYS_EXPLORE)) return false;
    const hasChest = ({ id, type, time }: AnyRow) =>
      type === 1 && time <= this.GetZhaoMuCount() && !this.GetZhaoMuAwardBit(id);
    return (
      (TemplateStore.data.tb_time_box ?? []).some(hasChest) ||
      this.GetChouKaFreeTime() <= app.now ||
      tickets.some((ticket) => app.itemMgr.getItemCount(ItemData.BAG_TYPE_CAILIAO, ticket) > 0)
    );
  }

  /** The market occupation: a reward, a boss, or an attempt. */
  getSczlRed(): boolean {
    if (app.activityMgr.getSczlOpen() > 0) return false;
    const period = this.GetMarkHoldQiShu();
    const hard = TemplateStore.getSczl_hardTempById(period);
    if (!hard) return false;
    const stage = this.GetMarkHoldId();
    const times: number[] = TemplateStore.getSczl_timesawardTempById(period)?.times ?? [];
    if (times.some((time, award) => stage > time && !this.GetMarkHoldAwardBit(award))) return true;
    if (stage > hard.difficulty_section.length) return false;
    if (stage > 1 && (stage - 1) % BOSS_EVERY === 0)
      return this.GetMarkHoldBoss() <= Math.floor((stage - 1) / BOSS_EVERY);
    return this.GetPlayerBit(PlayerData.BIT_IS_FIRST_MARK_HOLD_MUSIC) || this.canBuyOccupation(hard, stage);
  }

  private canBuyOccupation(hard: AnyRow, stage: number): boolean {
    const config = TemplateStore.getSczlconfigTempById(1);
    if (!config || this.GetMarkHoldMoneyCount() >= config.add_times) return false;
    const need = Math.floor((hard.standard_difficulty * (hard.difficulty_section[stage - 1] ?? 0)) / 100);
    const [money, sales] = config.ratio;
    return this.GetBanknote() >= Math.floor((((need * config.add) / 100) * money) / sales);
  }

  /** A questionnaire. */
  checkInvestigate(): boolean {
    return (TemplateStore.data.tb_wjdc ?? []).some(({ id, condition: [kind, level] }) => {
      if (this.GetWenJuanBit(id)) return false;
      return kind === 1 ? this.GetCompanyLv() >= level : kind === 2 && this.GetVip() >= level;
    });
  }

  /** Whether artists tire. */
  isOpenEnergy(): boolean {
    return isOpen(SystemId.SYS_TL);
  }
}
