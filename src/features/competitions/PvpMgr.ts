import { app } from '../../core/app';
import { ClientData } from '../../core/platform/ClientData';
import { EventDispatcher } from '../../engine/events/EventDispatcher';
import { Sync } from '../../net/Sync';
import { PlayerData } from '../../objects/player/PlayerData';
import { TemplateStore } from '../../templates/TemplateStore';
import { SystemId } from '../../ui/registry/SystemId';
import { isOpen } from '../../ui/root/gates';
import { abilityAdd, DRAFT, forceWith, lineupAdd, skillAdd, tutorAdd } from './abilities';
import { contenderOf } from './contender';

const GOLD_CARD_ADD = 30;
const SHOW_SLOTS = [0, 1, 2];
const CHALLENGE_OVER = 4;

const config = () => TemplateStore.getConfigTempById(1);

/** What each kind of limit asks of the player before he has another place for a show. */
export const showLimits: Readonly<Record<number, (value: number) => boolean>> = {
  0: () => true,
  1: (level) => app.player.GetVip() >= level,
  2: (district) => app.player.GetJieQu() >= district,
  3: () => app.activityMgr.haveBuyYueKaGold,
};

/** How able artists are against other players, and what can be done there. */
export class PvpMgr {
  /** The map of the shows is to ask for its venues again, or to go to the one that comes along. */
  static readonly UPDATA_HOT = 'updata_hot';
  static readonly UPDATA_GOTO = 'updata_goto';

  readonly handel = new EventDispatcher();

  sendHandel(event: string, data?: unknown): void {
    this.handel.event(event, data);
  }

  // Abilities, in per cent and in all.

  getStarPvpSkillAdd(artist: number): number {
    const star = app.starMgr.getStarById(artist);
    return star ? skillAdd(contenderOf(star), DRAFT.skills) : 0;
  }

  getTutorPvpAdd(tutor: number): number {
    return tutorAdd(tutor, app.tutorMgr.getTutorById(tutor)?.stars ?? 0, DRAFT.tutorSkills);
  }

  getPvpAdd(artist: number): number {
    const star = app.starMgr.getStarById(artist);
    return star ? abilityAdd(contenderOf(star), DRAFT, app.qiyeMgr.getPolicyAdd(DRAFT.policy)) : 0;
  }

  /** What a lineup adds to everybody in it. */
  stuntAdd(artists: readonly number[]): number {
    return lineupAdd(artists);
  }

  getPvpStarForce(artist: number, extra = 0): number {
    const star = app.starMgr.getStarById(artist);
    return star ? forceWith(star.starForce, this.getPvpAdd(artist) + extra) : 0;
  }

  getPvpForce(artists: readonly number[] | null | undefined): number {
    if (!artists) return 0;
    const together = this.stuntAdd(artists);
    return artists.reduce((sum, id) => sum + this.getPvpStarForce(id, together), 0);
  }

  // Shows.

  /** By how many per cent they earn more. */
  get syycAdd(): number {
    return app.activityMgr.haveBuyYueKaGold ? GOLD_CARD_ADD : 0;
  }

  get syycPosNum(): number {
    return TemplateStore.data.tb_business_theme.filter(({ limit: [kind, value] }) =>
      showLimits[kind]?.(value),
    ).length;
  }

  get isSyycHavePos(): boolean {
    return SHOW_SLOTS.filter((slot) => app.player.GetMyBusinessInfo(slot)).length < this.syycPosNum;
  }

  // Red dots.

  /** Shows that the player can fight for today, in all and still. */
  get syycChances(): { total: number; left: number } {
    const { business_showtime_num = 0, allstar_draft_challenge_reply: bundle = 0 } = config() ?? {};
    const total = business_showtime_num + app.player.GetBusinessFightBuyCount() * bundle;
    return { total, left: total - app.player.GetBusinessFightCount() };
  }

  get isSyycGiftDue(): boolean {
    const needed = TemplateStore.getBusiness_fight_configTempById(1)?.times_num ?? 1;
    const { BIT_SYYC_TIMES_REWARD: TAKEN } = PlayerData;
    return app.player.GetBusinessFightCount() >= needed && !app.player.GetPlayerBit(TAKEN);
  }

  get haveSyycCount(): boolean {
    if (!isOpen(SystemId.SYS_SHANGYEYANCHU)) return false;
    return this.isSyycGiftDue || (this.syycChances.left > 0 && this.isSyycHavePos);
  }

  /** The gift for many challenges waits, or there are challenges left. */
  get haveDraftCount(): boolean {
    if (!isOpen(SystemId.SYS_DRAFT)) return false;
    return this.isDraftGiftDue || this.draftChances > 0;
  }

  get isDraftGiftDue(): boolean {
    const needed = TemplateStore.getTimes_rewardTempById(1)?.times_num;
    const { BIT_QMXX_TIMES_REWARD: TAKEN } = PlayerData;
    return (
      needed !== undefined &&
      app.player.GetDailyDraftFightCount() >= needed &&
      !app.player.GetPlayerBit(TAKEN)
    );
  }

  /** Challenges that are left today, apart from those that tickets pay for. */
  get draftChances(): number {
    const { allstar_draft_challenge_top: free = 0, allstar_draft_challenge_reply: bundle = 0 } =
      config() ?? {};
    return app.player.GetDraftFightBuyCount() * bundle + free - app.player.GetDraftFightCount();
  }

  checkCwtzRed(): boolean {
    if (!isOpen(SystemId.SYS_CWTZ) || app.player.GetCState() === CHALLENGE_OVER) return false;
    const seen = app.clientDataRemoteMgr.getIntFieldData(ClientData.CLIENTDATA_CWTZ_TIME);
    return seen < Sync.getDayZeroTime(app.now);
  }

  /** The ladder of the star avenue never calls the player. */
  checkXg101Red(): boolean {
    return false;
  }

  checkAvenueRed(): boolean {
    return this.checkXg101Red() || this.checkCwtzRed() || app.player.getSczlRed();
  }
}
