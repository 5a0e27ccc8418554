/*
 * Keeps small values on the device as text, with a copy in memory, and turns them back into
 * numbers, flags, pairs or lists when asked. The named getters and setters all end in getItem and
 * setItem, which build the full key, so a player's values stay apart from those of others. The
 * static pair goes straight to the storage: it adds no guid, fills no memory and fires no event.
 * The guid is fetched with the first scoped key and held until dispose(). Apart from that, the
 * class frees large pictures through the loader.
 */
import { EventDispatcher } from '../../engine/events/EventDispatcher';
import { loader } from '../../engine/load/Loader';
import { storage } from '../../engine/platform/Storage';
import { app } from '../app';
import { loge } from '../log';

/** Threads of messages that artists send. */
const MESSAGE_THREADS = 50;

/** Large pictures, which are freed while no page is open … */
const BIG = [
  'ui/vs',
  'common/ui/icon',
  'common/ui/chezi',
  'common/ui/huanqiuxunhuisai_bx',
  'common/ui/mendianjingying_dt',
  'common/ui/mendianjingying_mao',
  'common/ui/touxiangxiugai',
  'common/ui/zhuangxiu_jj',
  'common/ui/shengji_tx1',
  'common/ui/shengji_tx2',
  'common/ui/pvp',
  'common/ui/huode',
  'common/ui/manhua',
  'common/ui/baoxiang',
];
/** … but for those that the main screen shows. */
const NEEDED = ['ui/icon/item_1.png', 'ui/icon/item_2.png', 'ui/baoxiang/tu_bx6.png'];

/**
 * What stays on the device: settings, and what the player has seen before. Nearly all of it belongs to one
 * player, whose guid ends the key. Fires the plain key after each write.
 */
export class LocalStorageMgr extends EventDispatcher {
  /**
   * These texts are the keys on the device and also the names of the events. Changing one cuts
   * players off from what they have already kept.
   */
  static readonly ACCOUNT = 'VELD5_Account';
  static readonly IS_MUTE_MUSIC = 'VELD5_IsMuteMusic';
  static readonly IS_MUTE_SOUND = 'VELD5_IsMuteSound';
  static readonly GAME_CENTER_PAUSE_TIME = 'GAME_CENTER_PAUSE_TIME';
  static readonly VISITOR_DATA = 'VISITOR_DATA';
  static readonly RECORD_SALE_END_TIME = 'RECORD_SALE_END_TIME';
  static readonly IS_FIRST_HIT = 'IS_FIRST_HIT';
  static readonly IS_FIRST_LINE = 'IS_FIRST_LINE';
  static readonly IS_FIRST_DAMAI = 'IS_FIRST_DAMAI';
  static readonly MARKET_OPEN = 'MARKET_OPEN';
  static readonly BANJIANG_TIME = 'BANJIANG_TIME';
  static readonly IS_FIRST_BOOM = 'IS_FIRST_BOOM';
  static readonly OVERSEA_STR = 'OVERSEA_STR';
  static readonly SALE_GAME_WATCH_INDEX = 'SALE_GAME_WATCH_INDEX';
  static readonly IS_FIRST_STYLE = 'IS_FIRST_STYLE';
  static readonly IS_FIRST_STYLE_QH = 'IS_FIRST_STYLE_QH';
  static readonly IS_FIRST_STAR_TYPE = 'IS_FIRST_STAR_TYPE';
  static readonly IS_FIRST_MARKET = 'IS_FIRST_MARKET';
  static readonly IS_FIRST_ENERGY = 'IS_FIRST_ENERGY';
  static readonly IS_FIRST_JQ = 'IS_FIRST_JQ';
  static readonly IS_FIRST_HCQ = 'IS_FIRST_HCQ';
  static readonly STAR_MSG_COUNT_ARR = 'STAR_MSG_COUNT_ARR';
  static readonly ZJDB_FORM_OPEN = 'ZJDB_FORM_OPEN';
  static readonly GIFT_DAY_RECHARGE_OPEN = 'GIFT_DAY_RECHARGE_OPEN';
  static readonly DINGLIU_WATCH_FLAG = 'DINGLIU_WATCH_FLAG';

  /** The player's guid. */
  code = '';
  /**
   * Held by full key, guid included. Only values that were found or written get in, so a missing
   * one is looked up on the device again each time.
   */
  private readonly cache = new Map<string, string>();

  /** Values of the device, whoever plays. */
  static setItem(key: string, value: string): void {
    storage.setItem(key, value);
  }
  static getItem(key: string): string {
    return storage.getItem(key) ?? '';
  }

  /**
   * Numbers are kept as their text. The event comes last, so a listener that reads the key gets
   * the new value, and it fires even if the value is the same as before.
   */
  setItem(key: string, value: string | number, scoped = true): void {
    const full = this.keyOf(key, scoped);
    storage.setItem(full, `${value}`);
    this.cache.set(full, `${value}`);
    this.event(key);
  }

  /** "" when nothing is kept. */
  getItem(key: string, scoped = true): string {
    const full = this.keyOf(key, scoped);
    // An empty text in memory counts as found, since ?? passes on only for undefined.
    const value = this.cache.get(full) ?? storage.getItem(full);
    if (value === null) return '';
    this.cache.set(full, value);
    return value;
  }

  getVisitorData(): string {
    return this.getItem(LocalStorageMgr.VISITOR_DATA);
  }
  setVisitorData(json: string): void {
    this.setItem(LocalStorageMgr.VISITOR_DATA, json);
  }
  /**
   * Removes the first visitor with this id. Ids are compared as text, so 1 and "1" are the same.
   */
  removeVistorData(id: number | string): void {
    const visitors = this.list<{ id: number | string }>(LocalStorageMgr.VISITOR_DATA);
    const index = visitors.findIndex((visitor) => `${visitor?.id}` === `${id}`);
    // Without a match nothing is written and no event fires; a text that is no list stays as it
    // is.
    if (index < 0) return;
    visitors.splice(index, 1);
    this.setVisitorData(JSON.stringify(visitors));
  }

  /**
   * Undefined when nothing readable is kept, so that a kept 0 can be told from it.
   */
  getRecordSaleEndTime(): number | undefined {
    const value = Number.parseInt(this.getItem(LocalStorageMgr.RECORD_SALE_END_TIME), 10);
    return Number.isNaN(value) ? undefined : value;
  }
  setRecordSaleEndTime(ms: number): void {
    this.setItem(LocalStorageMgr.RECORD_SALE_END_TIME, ms);
  }

  /**
   * 0 both when nothing is kept and when 0 was set.
   */
  getFirstHit(): number {
    return this.number(LocalStorageMgr.IS_FIRST_HIT);
  }
  setFirstHit(value: number): void {
    this.setItem(LocalStorageMgr.IS_FIRST_HIT, value);
  }
  getFirstLine(): number {
    return this.number(LocalStorageMgr.IS_FIRST_LINE);
  }
  setFirstLine(value: number): void {
    this.setItem(LocalStorageMgr.IS_FIRST_LINE, value);
  }
  getFirstDaMai(): number {
    return this.number(LocalStorageMgr.IS_FIRST_DAMAI);
  }
  setFirstDaMai(value: number): void {
    this.setItem(LocalStorageMgr.IS_FIRST_DAMAI, value);
  }

  /** Whether the device has not seen this player create a song by itself. */
  getFirstBoom(): boolean {
    return this.isFirst(LocalStorageMgr.IS_FIRST_BOOM);
  }
  setFirstBoom(value: number): void {
    this.setItem(LocalStorageMgr.IS_FIRST_BOOM, value);
  }

  /** Destination and artist of the last market research. */
  getMarketOpen(): string[] {
    // A missing value arrives as "", which || replaces and ?? would not. The parts stay text: 3
    // and 4 are kept as "3|4" and come back as "3" and "4".
    return (this.getItem(LocalStorageMgr.MARKET_OPEN) || '0|0').split('|');
  }
  setMarketOpen(destination: number | string, star: number | string): void {
    this.setItem(LocalStorageMgr.MARKET_OPEN, `${destination}|${star}`);
  }

  getWatchPingJiang(): string {
    return this.getItem(LocalStorageMgr.BANJIANG_TIME);
  }
  setWatchPingJiang(value: string): void {
    this.setItem(LocalStorageMgr.BANJIANG_TIME, value);
  }

  // Hints that are given the first time only: true until "1" is set.

  getIsFirstStyle(): boolean {
    // The text is judged as a number: "" and "0" give true, "1" or any other whole number false.
    // Setting "0" brings the hint back.
    return this.isFirst(LocalStorageMgr.IS_FIRST_STYLE);
  }
  setIsFirstStyle(value: string): void {
    this.setItem(LocalStorageMgr.IS_FIRST_STYLE, value);
  }
  getIsFirstStyleQH(): boolean {
    return this.isFirst(LocalStorageMgr.IS_FIRST_STYLE_QH);
  }
  setIsFirstStyleQH(value: string): void {
    this.setItem(LocalStorageMgr.IS_FIRST_STYLE_QH, value);
  }
  getIsFirstStarType(): boolean {
    return this.isFirst(LocalStorageMgr.IS_FIRST_STAR_TYPE);
  }
  setIsFirstStarType(value: string): void {
    this.setItem(LocalStorageMgr.IS_FIRST_STAR_TYPE, value);
  }
  getIsFirstMarket(): boolean {
    return this.isFirst(LocalStorageMgr.IS_FIRST_MARKET);
  }
  setIsFirstMarket(value: string): void {
    this.setItem(LocalStorageMgr.IS_FIRST_MARKET, value);
  }
  getIsFirstEnergy(): boolean {
    return this.isFirst(LocalStorageMgr.IS_FIRST_ENERGY);
  }
  setIsFirstEnergy(value: string): void {
    this.setItem(LocalStorageMgr.IS_FIRST_ENERGY, value);
  }
  getIsFirstJQ(): boolean {
    return this.isFirst(LocalStorageMgr.IS_FIRST_JQ);
  }
  setIsFirstJQ(value: string): void {
    this.setItem(LocalStorageMgr.IS_FIRST_JQ, value);
  }
  getIsFirstHCQ(): boolean {
    return this.isFirst(LocalStorageMgr.IS_FIRST_HCQ);
  }
  setIsFirstHCQ(value: string): void {
    this.setItem(LocalStorageMgr.IS_FIRST_HCQ, value);
  }

  /**
   * Unlike the hints above, this is handed out as the text that was set, "" if there was none.
   */
  getOpenZjdb(): string {
    return this.getItem(LocalStorageMgr.ZJDB_FORM_OPEN);
  }
  setOpenZjdb(value: string): void {
    this.setItem(LocalStorageMgr.ZJDB_FORM_OPEN, value);
  }
  getDingliuFlag(): string {
    return this.getItem(LocalStorageMgr.DINGLIU_WATCH_FLAG);
  }
  setDingliuFlag(value: string): void {
    this.setItem(LocalStorageMgr.DINGLIU_WATCH_FLAG, value);
  }

  /** Lines that were read of an artist's messages. */
  getStarMsgCount(thread: number): number {
    return this.list<number>(LocalStorageMgr.STAR_MSG_COUNT_ARR)[thread] ?? 0;
  }
  setStarMsgCount(thread: number, count: number): void {
    // The list is parsed anew on each call, so a change counts only once it is written back below.
    const counts = this.list<number>(LocalStorageMgr.STAR_MSG_COUNT_ARR);
    // Fills up to 50 entries first. Setting thread 3 to 7 in an empty list gives 0, 0, 0, 7 and 46
    // more zeros; without this the gap before it would be written as null. A longer list is not
    // cut.
    while (counts.length < MESSAGE_THREADS) counts.push(0);
    counts[thread] = count;
    this.setItem(LocalStorageMgr.STAR_MSG_COUNT_ARR, JSON.stringify(counts));
  }

  /** Frees large pictures that no page shows. */
  deleteBigCache(): void {
    // Copied before the loop, because the loop frees entries of what is being walked through.
    for (const [address, type] of [...loader.loaded()]) {
      // Parts match anywhere in the address, so "common/ui/icon" takes in all pictures of that
      // folder. Those in NEEDED are then left out, matched the same way.
      const isBig = type === 'image' && BIG.some((part) => address.includes(part));
      if (!isBig || NEEDED.some((part) => address.includes(part))) continue;
      loader.cancelLoad(address);
      loader.clearRes(address);
    }
  }

  /**
   * Forgets the player but leaves the device's values alone. Needed before the same manager serves
   * another player, since a guid once found is not looked up again.
   */
  dispose(): void {
    this.offAll();
    this.cache.clear();
    this.code = '';
  }

  private keyOf(key: string, scoped: boolean): string {
    if (!scoped) return key;
    // While no guid is known the code stays "", so the plain key is used and the next call asks
    // again. With guid "A", "VISITOR_DATA" becomes "VISITOR_DATAA".
    this.code ||= app.objectMgr?.mainPlayerData?.guid ?? '';
    return key + this.code;
  }

  private number(key: string): number {
    // An empty or unreadable text parses to NaN, which becomes 0.
    return Number.parseInt(this.getItem(key), 10) || 0;
  }

  private isFirst(key: string): boolean {
    return this.number(key) === 0;
  }

  /**
   * Gives a list in every case: empty when nothing is kept, when the JSON is something else, or
   * when it is malformed, which is also logged. The elements are not checked against T, so callers
   * must expect odd ones.
   */
  private list<T>(key: string): T[] {
    try {
      const list = JSON.parse(this.getItem(key) || '[]');
      return Array.isArray(list) ? list : [];
    } catch (error) {
      loge('the device keeps no list for', key, error);
      return [];
    }
  }
}
