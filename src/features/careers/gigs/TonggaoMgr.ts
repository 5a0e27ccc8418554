import { app } from '../../../core/app';
import { highestFirst } from '../../../core/highestFirst';
import { EventDispatcher } from '../../../engine/events/EventDispatcher';
import { watchFields } from '../../../objects/fields/watchFields';
import type { Row } from '../../../templates/rows';
import { TemplateStore } from '../../../templates/TemplateStore';
import { SystemId } from '../../../ui/registry/SystemId';
import { isOpen } from '../../../ui/root/gates';
import { isSearchDue } from '../../recruitment/search/isSearchDue';
import {
  bonusOf,
  fillSeats,
  fits,
  freeHours,
  GigState,
  groupOf,
  isBarred,
  isChestReady,
  isTypeBarred,
  judgeOf,
  type Lineup,
  Period,
  raised,
  readLineup,
  SEATS,
  SLOTS,
  writeLineup,
} from './gigs';

/** One of the places for gigs. */
export interface Gig {
  readonly index: number;
  /** 0 for an empty place. */
  readonly id: number;
  readonly state: number;
  readonly score: number;
  /** When it ends, in server seconds; 0 while it has not begun. */
  readonly time: number;
  /** The next place to be filled. */
  readonly isCur: boolean;
  /** It goes on right now. */
  readonly isTime: boolean;
}

/** Whether a gig is over and its reward waits. */
export const isOver = ({ id, state, time }: Gig): boolean =>
  id > 0 && (state === GigState.FINISHED || (state === GigState.ARRANGED && time > 0 && time < app.now));

const gigAt = (slot: number) => app.player.GetStarTongGaoId(slot);

/** The gigs of the artists, and who is sent to them. */
export class TonggaoMgr {
  static readonly EVENT_UPDATE_TONGGAO = 'event_update_tonggao';

  /** Tells of every change of the places. */
  readonly handel = new EventDispatcher();
  private gigs: readonly Gig[] = [];
  private end: (() => void) | undefined;

  /** The player has entered the game. */
  init(): void {
    if (this.end) return;
    const fields = [
      'StarTongGaoId',
      'StarTongGaoState',
      'StarTongGaoLimit',
      'StarTongGaoTime',
      'StarTongGaoScore',
    ] as const;
    this.end = watchFields(app.player, fields, this, this.updateTgList);
    this.updateTgList();
  }

  dispose(): void {
    this.end?.();
    this.end = undefined;
    this.handel.offAll();
    this.gigs = [];
  }

  updateTgList(): void {
    const data = app.player;
    const now = app.now;
    this.gigs = SLOTS.map((index) => {
      const id = gigAt(index);
      const state = data.GetStarTongGaoState(index);
      const time = data.GetStarTongGaoTime(index);
      return {
        index,
        id,
        state,
        score: data.GetStarTongGaoScore(index),
        time,
        isCur: id === 0 && (index === 0 || gigAt(index - 1) > 0),
        isTime: id > 0 && state === GigState.ARRANGED && time > now,
      };
    });
    this.handel.event(TonggaoMgr.EVENT_UPDATE_TONGGAO);
  }

  get tgList(): Gig[] {
    return [...this.gigs];
  }

  /** The gigs of the period have begun. */
  get isOpen(): boolean {
    return app.player.GetStarTongGaoByte(Period.JUDGE) > 0;
  }

  // The lineup. Whoever has left the company since does not count.

  get tutorId(): number {
    const { tutorId } = this.lineup;
    return app.tutorMgr.getTutorById(tutorId) ? tutorId : 0;
  }
  get starIds(): number[] {
    return this.lineup.starIds.map((id) => (app.starMgr.isHaveStarById(id) ? id : 0));
  }
  private get lineup(): Lineup {
    return readLineup(app.player.GetTongGaoSzInfo());
  }

  /** Somebody is still missing. */
  get islineup(): boolean {
    return this.tutorId === 0 || this.starIds.includes(0);
  }

  /** What the lineup is worth for gigs. */
  getLineupForce(): number {
    const bonus = this.starIds.reduce((sum, id, seat) => sum + this.bonus(id, this.getSeatIdentity(seat)), 0);
    return raised(app.tutorMgr.getTutorById(this.tutorId)?.force ?? 0, bonus);
  }

  /** What an artist can do who is wanted in a seat. */
  getSeatIdentity(seat: number): number {
    return app.player.GetStarTongGaoLimit(seat);
  }

  getLineupStr(tutorId: number, starIds: readonly number[]): string {
    return writeLineup({ tutorId, starIds });
  }

  /** The best that the company can send. */
  oneKeySz(): Lineup {
    const artists = app.starMgr.starList.map(({ starId }) => starId);
    const limits = SEATS.map((seat) => this.getSeatIdentity(seat));
    return {
      tutorId: this.getMaxForceTutorId(),
      starIds: this.getMaxForceStarIds(artists, [0, 0, 0], limits),
    };
  }

  getMaxForceTutorId(): number {
    const barred = this.getLimitTutorIds();
    const free = app.tutorMgr.tutors.filter(({ id }) => !barred.includes(id));
    return free.sort(highestFirst(({ force }) => force))[0]?.id ?? 0;
  }

  getMaxForceStarIds(
    candidates: readonly number[],
    starIds: readonly number[],
    limits: readonly number[],
  ): number[] {
    return fillSeats(candidates, starIds, (id, seat) => this.getStarForceAdd(id, limits[seat]));
  }

  /** The tutors whom the judge of the period does not let in. */
  getLimitTutorIds(): number[] {
    const judge = judgeOf(app.player);
    return app.tutorMgr.tutors.filter(({ major_attr }) => isBarred(judge, major_attr)).map(({ id }) => id);
  }

  /** What an artist adds where somebody with an identity is wanted, in whole per cent. */
  getStarForceAdd(id: number, identity: number): number {
    return Math.floor(this.bonus(id, identity) / 10);
  }

  private bonus(id: number, identity: number): number {
    const artist = id > 0 && TemplateStore.getArtistTempById(id);
    return artist ? bonusOf(artist, identity) : 0;
  }

  // Where gigs fit.

  getTgLimitTempByIndex(slot: number): Row<'tb_tglimit'> | null {
    return groupOf(slot);
  }
  /** Hours that are still free at the time of the day that a slot belongs to. */
  getThLimitTimeByIndex(slot: number): number {
    return freeHours(slot, gigAt);
  }
  isAcceptByIndex(slot: number, gig: number): boolean {
    return fits(slot, gig, gigAt);
  }
  isTypeLimit(slot: number, gig: number): boolean {
    return isTypeBarred(slot, gig);
  }

  /** Whether something waits where tutors are searched for. */
  checkTanXunRed(): boolean {
    return isSearchDue();
  }

  /** The period can begin, or a reward waits. */
  checkTongGaoRed(): boolean {
    if (!isOpen(SystemId.SYS_YRTG)) return false;
    return !this.isOpen || this.gigs.some(isOver) || isChestReady(app.player);
  }
}
