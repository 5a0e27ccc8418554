import { app } from '../core/app';
import { StringUtil } from '../core/text/StringUtil';
import { DAY, HOUR, MINUTE } from '../core/time';
import { clock } from '../engine/time/Clock';
import type { MessageRecord } from './protocol/codec';
import { Protocol } from './protocol/Protocol';

const REQUEST_EVERY = 30000;
/** A frame that seems to have lasted longer: the device was asleep, or somebody has set its clock. */
const LEAP = 5000;

/** The clock of the game server, and the texts of times. A day begins at midnight of the device. */
export class Sync {
  static readonly SUNDAY = 0;
  static readonly MONDAY = 1;
  static readonly TUESDAY = 2;
  static readonly WEDNESDAY = 3;
  static readonly THURSDAY = 4;
  static readonly FRIDAY = 5;
  static readonly SATURDAY = 6;
  static readonly DAY_SECONDS = DAY;
  static readonly UTC_SECONDS = 28800;

  /** Seconds, 0 until the server has told its time. */
  private serverTime = 0;
  /** Milliseconds that the server has run for. */
  private runTime = 0;
  private arrived = 0;
  private isWanted = false;
  private untilRequest = 0;

  init(): void {
    app.network.addHanlder(Protocol.MSG_SYNC_MSTIME, this, this.onTime);
  }

  dispose(): void {
    app.network.removeHanlder(Protocol.MSG_SYNC_MSTIME, this, this.onTime);
  }

  /** The server's time in seconds, with their fraction; that of the device as long as it is unknown. */
  get serverTimeBys(): number {
    if (this.serverTime > 0) return this.serverTime + (clock.now - this.arrived) / 1000;
    this.isWanted = true;
    return Date.now() / 1000;
  }

  get systemRunTimeByms(): number {
    return this.runTime > 0 ? this.runTime + clock.now - this.arrived : 0;
  }

  /** Asks the server for its time when somebody wanted it in vain, and when that of the device has leapt. */
  update(elapsed: number): void {
    if (elapsed > LEAP && app.network.connected) this.isWanted = true;
    if (!this.isWanted) return;
    if (this.untilRequest > elapsed) {
      this.untilRequest -= elapsed;
      return;
    }
    app.network.call_sync_mstime(0, 0, 0);
    this.isWanted = false;
    this.untilRequest = REQUEST_EVERY;
  }

  private onTime(_opcode: number, { time_now, mstime_now }: MessageRecord<'sync_mstime'>): void {
    this.serverTime = time_now;
    this.runTime = mstime_now;
    this.arrived = clock.now;
  }

  // Dates, of milliseconds since the epoch.

  static getHours(ms: number): number {
    return new Date(ms).getHours();
  }
  static getMinutes(ms: number): number {
    return new Date(ms).getMinutes();
  }
  static getDays(ms: number): number {
    return new Date(ms).getDate();
  }
  static getTimeWeekDay(ms: number): number {
    return new Date(ms).getDay();
  }

  /** 2024-3-5 09:07:02 */
  static getTimeStr(ms: number): string {
    const { year, month, day, hour, minute, second } = partsOf(ms);
    return `${year}-${month}-${day} ${two(hour)}:${two(minute)}:${two(second)}`;
  }
  /** 2024-03-05 */
  static getTimeStr1(ms: number): string {
    const { year, month, day } = partsOf(ms);
    return `${year}-${two(month)}-${two(day)}`;
  }
  /** 3月5日 09:07 */
  static getTimeStr2(ms: number): string {
    const { month, day } = partsOf(ms);
    return `${month}月${day}日 ${Sync.getTimeStr3(ms)}`;
  }
  /** 09:07 */
  static getTimeStr3(ms: number): string {
    const { hour, minute } = partsOf(ms);
    return `${two(hour)}:${two(minute)}`;
  }
  /** 9:7:2 */
  static getTimeShortStr(ms: number): string {
    const { hour, minute, second } = partsOf(ms);
    return `${hour}:${minute}:${second}`;
  }
  /** 9:7:2:15 */
  static getTimeShortStr1(ms: number): string {
    return `${Sync.getTimeShortStr(ms)}:${new Date(ms).getMilliseconds()}`;
  }

  // Dates, of seconds since the epoch.

  /** 3月5日 */
  static getTimeStr7(seconds: number): string {
    const { month, day } = partsOf(seconds * 1000);
    return `${month}月${day}日`;
  }
  /** The midnight that began the day. */
  static getDayZeroTime(seconds: number): number {
    return new Date(seconds * 1000).setHours(0, 0, 0, 0) / 1000;
  }
  /** That time of the day, which is today when no time is given. */
  static getDaySomeTime(hour: number, minute: number, seconds = 0): number {
    return new Date(seconds === 0 ? clock.now : seconds * 1000).setHours(hour, minute, 0, 0) / 1000;
  }
  /** The whole days from one time to another as the calendar counts them: where clocks change, some are longer. */
  static getDaysBetween(from: number, to: number): number {
    const [before, after] = [from, to].map((time) => new Date(time * 1000).getTimezoneOffset());
    return Math.floor((to - from - (after - before) * MINUTE) / DAY);
  }
  static IsSameday(a: number, b: number): boolean {
    return Sync.getDayZeroTime(a) === Sync.getDayZeroTime(b);
  }

  // Durations, in seconds.

  /** 01:02:05 */
  static getTimeShortStr2(seconds: number): string {
    return [seconds / HOUR, (seconds / MINUTE) % 60, seconds % MINUTE].map(two).join(':');
  }
  /** 62:05 */
  static getTimeShortStr3(seconds: number): string {
    return [seconds / MINUTE, seconds % MINUTE].map(two).join(':');
  }
  /** 1天1时1分1秒, without the units that are 0; the seconds always. */
  static getTimeShortStr5(seconds: number): string {
    const { d, h, m, s } = split(seconds);
    return `${d > 0 ? `${d}天` : ''}${h > 0 ? `${h}时` : ''}${m > 0 ? `${m}分` : ''}${s}秒`;
  }
  static getTimeShortStr10(seconds: number): string {
    return Sync.getTimeShortStr5(seconds);
  }
  /** The largest unit alone: 1小时 */
  static getTimeShortStr6(seconds: number): string {
    const { d, h, m, s } = split(seconds);
    if (d > 0) return `${d}天`;
    if (h > 0) return `${h}小时`;
    return m > 0 ? `${m}分钟` : `${s}秒`;
  }
  /** The largest two units that are not 0. */
  static getTimeShortStr8(seconds: number): string {
    const { d, h, m, s } = split(seconds);
    const units = [d > 0 && `${d}天`, h > 0 && `${two(h)}时`, m > 0 && `${two(m)}分`].filter(Boolean);
    return units.length > 0 ? units.slice(0, 2).join('') : `${two(s)}秒`;
  }
  /** The largest unit that is not 0 and the one below it. */
  static getTimeShortStr9(seconds: number): string {
    const { d, h, m, s } = split(seconds);
    if (d > 0) return `${d}天${two(h)}时`;
    if (h > 0) return `${two(h)}时${two(m)}分`;
    return m > 0 ? `${two(m)}分${two(s)}秒` : `${two(s)}秒`;
  }
}

function partsOf(ms: number) {
  const date = new Date(ms);
  return {
    year: date.getFullYear(),
    month: date.getMonth() + 1,
    day: date.getDate(),
    hour: date.getHours(),
    minute: date.getMinutes(),
    second: date.getSeconds(),
  };
}

function split(seconds: number) {
  return {
    d: Math.trunc(seconds / DAY),
    h: Math.trunc((seconds % DAY) / HOUR),
    m: Math.trunc((seconds % HOUR) / MINUTE),
    s: Math.trunc(seconds % MINUTE),
  };
}

const two = (value: number) => StringUtil.paddingLeft(Math.trunc(value), '0', 2);
