import { app } from '../../core/app';
import { EventDispatcher } from '../../engine/events/EventDispatcher';
import { type FieldOf, watchFields } from '../../objects/fields/watchFields';
import type { PlayerData } from '../../objects/player/PlayerData';
import { TemplateStore } from '../../templates/TemplateStore';
import { SystemId } from '../../ui/registry/SystemId';
import { isOpen } from '../../ui/root/gates';
import { getOverseaEndTime, getOverseaWeekStr } from './overseas/marketPeriod';
import { OverseaBagSlot } from './overseas/OverseaBagSlot';
import { OverseaPublishSlot } from './overseas/OverseaPublishSlot';
import { type LibraryRecord, type ReleaseRecord, readLibrary, readRelease } from './records';

const MAX_KU = 9;
/** More than so many releases never wait at once. */
const MAX_RELEASES = 6;
const TICK = 1000;
/** Ticks between two requests to begin with the next release. */
const PAUSE = 5;

const config = () => TemplateStore.getFaxing_configTempById(1);
const numbersTo = (count: number, from = 0) => Array.from({ length: count }, (_, i) => i + from);

/** The records that wait to be sold, and those that are being sold, at home and abroad. */
export class FaxingMgr {
  static readonly KU_CHANGED = 'ku_changed';
  static readonly FAXING_CHANGED = 'faxing_changed';
  /** These two come with the number of the slot. */
  static readonly OVERSEA_BAG_CHANGED = 'oversea_bag_changed';
  static readonly OVERSEA_PUBLISH_CHANGED = 'oversea_publish_changed';

  /** The places of the library. */
  readonly MAX_KU = MAX_KU;
  /** Tells of every change. */
  readonly handel = new EventDispatcher();
  /** How many releases the server keeps at once. */
  max_num = 0;

  private library: readonly LibraryRecord[] = [];
  private releases: readonly ReleaseRecord[] = [];
  private finished: readonly ReleaseRecord[] = [];
  /** Abroad: slot n stands at n − 1. */
  private bag: readonly OverseaBagSlot[] = [];
  private publications: readonly OverseaPublishSlot[] = [];

  private isRunning = false;
  private untilTick = TICK;
  private untilRequest = 0;
  private ends: (() => void)[] = [];

  /** The player has entered the game. */
  init(): void {
    if (this.isRunning) return;
    this.max_num = config()?.scb_bag ?? 0;
    this.bag = numbersTo(this.maxOverseaBag, 1).map((n) => new OverseaBagSlot(n));
    this.publications = numbersTo(this.maxOverseaPublish, 1).map((n) => new OverseaPublishSlot(n));
    for (const i of numbersTo(MAX_KU)) this.follow('FaXingRecordBag', i, this.updataKuInfo);
    for (const i of numbersTo(this.max_num)) this.follow('FaXingRecordList', i, this.updataFaXingInfo);
    for (const { index } of this.bag) {
      this.follow('HwFaXingRecordBag', index, () => {
        this.updateOverseaBagInfo(index);
        this.handel.event(FaxingMgr.OVERSEA_BAG_CHANGED, index);
      });
      this.updateOverseaBagInfo(index);
    }
    for (const { index } of this.publications) {
      this.follow('HwFaXingRecordList', index, () => {
        this.updateOverseaPublishInfo(index);
        this.handel.event(FaxingMgr.OVERSEA_PUBLISH_CHANGED, index);
      });
      this.updateOverseaPublishInfo(index);
    }
    this.isRunning = true;
    this.updataKuInfo();
    this.updataFaXingInfo();
  }

  dispose(): void {
    for (const end of this.ends) end();
    this.ends = [];
    this.isRunning = false;
    this.bag = [];
    this.handel.offAll();
  }

  update(elapsed: number): void {
    if (!this.isRunning) return;
    if (this.untilTick > 0) {
      this.untilTick -= elapsed;
      return;
    }
    this.untilTick = TICK;
    this.tick();
  }

  // At home.

  /** Finished records that wait for their release. */
  get record_kuList(): readonly LibraryRecord[] {
    return this.library;
  }
  /** Releases that wait or run, by their turn. */
  get recordList(): readonly ReleaseRecord[] {
    return this.releases;
  }
  /** Releases that have ended and whose reward waits. */
  get can_getList(): readonly ReleaseRecord[] {
    return this.finished;
  }

  /** How many records the library holds. */
  get faXingCount(): number {
    // Whoever has no VIP level yet has as much room as the first one brings.
    const row = TemplateStore.getVipTempById(app.player.GetVip()) ?? TemplateStore.getVipTempById(1);
    return Math.min(row?.bb_changpian ?? 0, MAX_KU);
  }
  /** Whether there is room for another record. */
  get isCanLuZhi(): boolean {
    return this.library.length < this.faXingCount;
  }
  get isCanFaxing(): boolean {
    return this.library.length > 0 && this.releases.length < MAX_RELEASES;
  }
  get isHaveCanGet(): boolean {
    return this.finished.length > 0;
  }

  updataKuInfo(): void {
    this.library = numbersTo(MAX_KU).flatMap((i) => readLibrary(app.player.GetFaXingRecordBag(i), i) ?? []);
    this.handel.event(FaxingMgr.KU_CHANGED);
  }

  updataFaXingInfo(): void {
    const now = app.now;
    const all = numbersTo(this.max_num)
      .flatMap((i) => readRelease(app.player.GetFaXingRecordList(i), i) ?? [])
      .sort((a, b) => a.mark - b.mark);
    const isOver = ({ time }: ReleaseRecord) => time !== 0 && time < now;
    this.finished = all.filter(isOver);
    this.releases = all.filter((release) => !isOver(release));
    this.handel.event(FaxingMgr.FAXING_CHANGED);
  }

  /** Notices the end of a release, and reminds the server of those that wait while none runs. */
  private tick(): void {
    const now = app.now;
    const next = this.releases.find(({ time }) => time !== 0);
    if (next && next.time < now) {
      this.updataFaXingInfo();
      return;
    }
    const isStalled = this.releases.length > 0 && this.releases[0].time === 0;
    if (!isStalled) this.untilRequest = 0;
    else if (this.untilRequest > 0) this.untilRequest--;
    else {
      this.untilRequest = PAUSE;
      app.network.call_faxing_update(0);
    }
  }

  // Abroad.

  /** Records that can still be published abroad. */
  get overseaBagList(): OverseaBagSlot[] {
    const now = app.now;
    return this.bag.filter(({ state, endTime }) => state !== OverseaBagSlot.STATE_EMPTY && endTime > now);
  }
  get maxOverseaBag(): number {
    return config()?.hwfx_bag ?? 0;
  }
  get isCanLuZhi2(): boolean {
    return this.overseaBagList.length < this.maxOverseaBag;
  }
  getBagInfoByIndex(i: number): OverseaBagSlot | undefined {
    return this.bag[i];
  }

  /** What is published abroad, the latest end first. */
  get overseaPublishList(): OverseaPublishSlot[] {
    return this.publications
      .filter(({ state }) => state !== OverseaBagSlot.STATE_EMPTY)
      .sort((a, b) => b.endTime - a.endTime);
  }
  get maxOverseaPublish(): number {
    return config()?.hwfx_list ?? 0;
  }
  /** Whether there is no room for another publication. */
  checkOverseaPublish(): boolean {
    return this.overseaPublishList.length >= this.maxOverseaPublish;
  }

  canOverseaPublish(): boolean {
    if (!isOpen(SystemId.SYS_HWFX)) return false;
    const [done, allowed] = app.player.getOverseaRemainCount() ?? [0, 0];
    return done < allowed && this.overseaBagList.length > 0;
  }
  canOverseaAward(): boolean {
    return (
      isOpen(SystemId.SYS_HWFX) &&
      this.publications.some(({ state }) => state === OverseaPublishSlot.STATE_AWARD)
    );
  }
  getOverseaRed(): boolean {
    return this.canOverseaPublish() || this.canOverseaAward();
  }

  /** Seconds until the markets ask for other genres. */
  getOverseaEndTime(): number {
    return getOverseaEndTime(app.now);
  }
  getOverseaWeekStr(time: number): string {
    return getOverseaWeekStr(time);
  }

  private updateOverseaBagInfo(n: number): void {
    this.bag[n - 1].read(app.player.GetHwFaXingRecordBag(n));
  }
  private updateOverseaPublishInfo(n: number): void {
    this.publications[n - 1].read(app.player.GetHwFaXingRecordList(n));
  }

  private follow(field: FieldOf<PlayerData>, index: number, method: (this: this) => void): void {
    this.ends.push(watchFields(app.player, [field], this, method, index));
  }
}
