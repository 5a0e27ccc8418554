/*
 * Turns the synchronized music object into one `OwnedRecord` for each song slot and answers
 * questions about ownership, rank, genre and albums from those. Data comes in two ways. Object
 * updates reach `onUpdate`, which has `refresh` copy the changed slots and then fires the events;
 * results of operations reach `onOptHandler`, which notes songs that came with artists or were
 * already owned. Most queries start from `owned`, which is filtered afresh on each call, so no
 * second list has to be kept in step. `init` must run before operation results arrive, and
 * `dispose` takes the handler off again.
 */
import { app } from '../../../core/app';
import { readObject } from '../../../core/readJson';
import { EngineEvent } from '../../../engine/events/EngineEvent';
import type { MessageRecord } from '../../../net/protocol/codec';
import { OperationResult } from '../../../net/protocol/OperationResult';
import { Protocol } from '../../../net/protocol/Protocol';
import { MusicData } from '../../../objects/company/MusicData';
import { SharedDefs } from '../../../objects/SharedDefs';
import { ObjectManager } from '../../../objects/sync/ObjectManager';
import { SyncEvent } from '../../../objects/sync/SyncEvent';
import type { UpdateMask } from '../../../objects/sync/UpdateMask';
import { TemplateStore } from '../../../templates/TemplateStore';
import { GuideId } from '../../../ui/registry/GuideId';
import { SystemId } from '../../../ui/registry/SystemId';
import { isGuided, isOpen } from '../../../ui/root/gates';
import { albumOf, albumSongs, coverOf, songsOf } from './albums';
import { ADAPTABLE_QUALITY, OwnedRecord } from './OwnedRecord';

/**
 * How many update bits one song takes among the numbers and among the texts. Each serves as both
 * the step between songs and the length of the range tested.
 */
const { MAX_MUSIC_INI, MAX_MUSIC_STR } = MusicData;
const ATTRIBUTES = [0, 1, 2, 3];

/** The songs that the company can own. Fires `CHANGE`, after an update with the places of those that changed. */
export class MusicRecordMgr extends MusicData {
  static readonly MAX_NUM = 1000;

  // Genres.
  static readonly RECORD_STYLE_GUFENG = 1;
  static readonly RECORD_STYLE_MINYAO = 2;
  static readonly RECORD_STYLE_XIHA = 3;
  static readonly RECORD_STYLE_YAOGUN = 4;
  static readonly RECORD_STYLE_LIUXING = 5;
  static readonly RECORD_STYLE_WUQU = 6;
  static readonly RECORD_STYLE_RB = 7;
  static readonly RECORD_STYLE_ACG = 8;

  /** Songs that have come since somebody last emptied the list. */
  ids: number[] = [];

  /**
   * The song with id n stands at place n - 1. The objects are made once and refreshed in place, so
   * listeners on a single record stay attached through updates.
   */
  private _records = Array.from({ length: MusicRecordMgr.MAX_NUM }, () => new OwnedRecord());
  /** Items that came with an artist: [id, count …]. */
  private gifts: number[] = [];
  /** Songs that the player had already and that became something else, by any way and by a draw. */
  private repeated: number[] = [];
  private drawnAgain: number[] = [];

  constructor() {
    super();
    this._after_update = this.onUpdate;
  }

  /** The player has entered the game. */
  init(): void {
    app.network.addHanlder(Protocol.SMSG_OPERATION_FAILED, this, this.onOptHandler);
  }

  /**
   * The slots are built only at construction, so after this every lookup gives null and the
   * manager cannot be used again.
   */
  override dispose(): void {
    app.network.removeHanlder(Protocol.SMSG_OPERATION_FAILED, this, this.onOptHandler);
    this._records = [];
    this.ids = [];
    this.gifts = [];
    this.repeated = [];
    this.drawnAgain = [];
    super.dispose();
  }

  get records(): readonly OwnedRecord[] {
    return this._records;
  }

  /**
   * Id 1 is at place 0. Id 0 and ids beyond `MAX_NUM` fall outside the array and give null.
   */
  getRecordById(id: number): OwnedRecord | null {
    return this._records[id - 1] ?? null;
  }

  isGetRecordById(id: number): boolean {
    return this.getRecordById(id)?.is_lock2 ?? false;
  }

  /** The best seller that no store has. */
  getMaxRecord(): OwnedRecord | null {
    let best: OwnedRecord | null = null;
    // The comparison starts from 0 and is strict, so a song without sales never wins, and of two
    // equal ones the lower id stays.
    for (const record of this.owned)
      if (!record.is_mendian && record.max_sale > (best?.max_sale ?? 0)) best = record;
    return best;
  }

  getRecordsByQuality(quality: number): OwnedRecord[] {
    // `owned` is a fresh array, so sorting it leaves the slots of `_records` in the order of their
    // ids.
    return this.owned.filter(({ temp }) => temp!.quality >= quality).sort(this.sortRecord);
  }

  /** The songs that can be adapted, by their genre. */
  getRecompositionRecords(): Record<number, OwnedRecord[]> {
    return this.byGenre(
      ({ temp }) =>
        !temp!.is_boom && temp!.quality >= ADAPTABLE_QUALITY && temp!.gaibian_attribute.length > 0,
    );
  }

  getRecordsByUpQuality(quality: number, except: readonly number[]): Record<number, OwnedRecord[]> {
    return this.byGenre(({ id, temp }) => !temp!.is_boom && temp!.quality >= quality && !except.includes(id));
  }

  readonly sortRecord = (a: OwnedRecord, b: OwnedRecord): number => rankOf(b) - rankOf(a);

  /** Whether the player can buy a song: it is sold, and he has the money. */
  isBuyById(id: number): boolean {
    const record = this.getRecordById(id);
    if (!record?.temp || record.is_lock2) return false;
    // The `type` of a song's row serves as the id of the item under which it is sold.
    const item = TemplateStore.getItemTempById(record.temp.type);
    // An unknown item ends here as well, since undefined is not 0.
    if (item?.come[0] !== 0 || !item.buy_price?.length) return false;
    return app.itemMgr.checkItemCount(item.buy_price, 1, false, false);
  }

  // Albums.

  getAlbumIdById(record: number): number {
    return albumOf(record);
  }

  getAlbumRecordIds(): number[] {
    return albumSongs();
  }

  /** How many songs of an album the company owns, and how many there are. */
  getAlbumCollectById(album: number): [owned: number, all: number] | [] {
    const songs = songsOf(album);
    // With 3 of 8 songs owned this gives [3, 8]; an album without songs gives an empty list
    // instead of [0, 0].
    return songs.length ? [songs.filter((song) => this.isGetRecordById(song)).length, songs.length] : [];
  }

  getAlbumStarsById(album: number): number {
    return songsOf(album).reduce(
      (sum, song) => sum + (this.isGetRecordById(song) ? this.getRecordById(song)!.starLv : 0),
      0,
    );
  }

  getAlbumGradeById(album: number): number {
    // Album ids count from 1, while the player's levels are asked for from 0.
    return app.player.GetAlbumLevel(album - 1);
  }

  getAlbumGradeSkinById(album: number): string {
    return `ui/tongyong/tu_di_zjj${this.getAlbumGradeById(album)}.png`;
  }

  getAlbumSkinById(album: number): string {
    const songs = songsOf(album);
    // Without this check an empty album would get the default cover from `coverOf` and not an
    // empty path.
    return songs.length ? coverOf(songs) : '';
  }

  getAlbumIcon(records: readonly number[]): string {
    return coverOf(records);
  }

  /** How many singles the company owns. */
  getHaveDanquNum(): number {
    return this.owned.filter(({ isDanQu, temp }) => {
      const { attr, compound, show } = temp!;
      return isDanQu && attr.length > 0 && !compound && show !== 1;
    }).length;
  }

  // What came with something else.

  /** Whether an artist brought his own song along. It is told once. */
  checkGiftStarRecord(artist: number): boolean {
    if (isGuided(GuideId.GUID_CREAT)) {
      this.gifts = [];
      return false;
    }
    const reward = TemplateStore.getArtistTempById(artist)?.record_reward;
    // Only even places hold ids. In [7, 2, 2, 1] a reward of 2 is found at place 2, not at place
    // 1, where 2 is a count. The splice then removes the id together with its count.
    const at = this.gifts.findIndex((item, i) => i % 2 === 0 && item === reward);
    if (at < 0) return false;
    this.gifts.splice(at, 2);
    return true;
  }

  /** Whether the player had a song already and got something else for it. */
  checkRepeatRecord(record: number): boolean {
    return this.repeated.includes(record);
  }

  getSelectCardRepeat(): readonly number[] {
    // Gives out the list itself. The reset puts a new array in its place, so a list fetched before
    // keeps its songs.
    return this.drawnAgain;
  }
  resetSelectCardRepeat(): void {
    this.drawnAgain = [];
  }

  checkRecompositionRed(): boolean {
    if (!isOpen(SystemId.SYS_GE_GAIBIAN)) return false;
    // Quality needs no test here, because `isCanUpgrade` already turns down songs below
    // `ADAPTABLE_QUALITY`.
    return this.owned.some(
      (record) => !record.temp!.is_boom && record.temp!.gaibian_attribute.length > 0 && record.isCanUpgrade,
    );
  }

  onOptHandler(_opcode: number, record: MessageRecord<'operation_failed'>): void {
    const result = new OperationResult(record);
    const { name } = result;
    // Most results are about something else, and some are no lists.
    if (!name?.startsWith('OPRATE_ITEM_MUSIC')) return;
    const { list } = result;
    if (name === 'OPRATE_ITEM_MUSIC') this.gifts.push(...list);
    else if (!list.length) return;
    else if (name === 'OPRATE_ITEM_MUSIC_TRANSFORM') this.repeated.push(list[0]);
    else if (name === 'OPRATE_ITEM_MUSIC_TRANSFORM_CK') {
      // This result names an item, and the item's `pos` gives the song. An unknown item or a `pos`
      // of 0 adds nothing.
      const record = TemplateStore.getItemTempById(list[0])?.pos;
      if (record) this.drawnAgain.push(record);
    }
  }

  private get owned(): OwnedRecord[] {
    // Asking for the table row too is what lets the callers write `temp!`.
    return this._records.filter(({ is_lock2, temp }) => is_lock2 && temp);
  }

  private byGenre(isWanted: (record: OwnedRecord) => boolean): Record<number, OwnedRecord[]> {
    const genres: Record<number, OwnedRecord[]> = {};
    // Sorting before the split leaves each genre in order, best song first. A song goes only under
    // the first of its labels.
    for (const record of this.owned.filter(isWanted).sort(this.sortRecord)) {
      const [genre] = record.temp!.label;
      genres[genre] ??= [];
      genres[genre].push(record);
    }
    return genres;
  }

  private onUpdate(flags: number, ints: UpdateMask, texts: UpdateMask): void {
    // A new object is read as a whole: nothing goes into `ids`, no record fires its own event, and
    // `CHANGE` carries no places.
    if (flags & SyncEvent.OBJ_OPT_NEW) {
      this._records.forEach(this.refresh, this);
      this.event(EngineEvent.CHANGE);
      return;
    }
    const changed: number[] = [];
    this._records.forEach((record, i) => {
      // The song at place 2 owns the number bits from 2 * `MAX_MUSIC_INI` on, for the length of
      // one step.
      const isNumber = ints.GetBits(i * MAX_MUSIC_INI, MAX_MUSIC_INI);
      if (!isNumber && !texts.GetBits(i * MAX_MUSIC_STR, MAX_MUSIC_STR)) return;
      // Has to be read before `refresh` overwrites it, or a newly gained song could not be told
      // from an old one.
      const wasOwned = record.is_lock2;
      this.refresh(record, i);
      changed.push(i);
      if (isNumber && !wasOwned && record.is_lock2) this.ids.push(record.id);
      record.event(EngineEvent.CHANGE, record);
    });
    // Comes after the records' own events and also when the list of places is empty.
    this.event(EngineEvent.CHANGE, [changed]);
  }

  private refresh(record: OwnedRecord, i: number): void {
    record.index = i;
    // The setter looks up the table row as well, so `temp` is in place before `owned` or a
    // listener reads it.
    record.id = i + 1;
    record.is_lock2 = this.GetMusicId(i) > 0;
    record.starLv = this.GetMusicStar(i);
    record.level = this.GetMusicSkilledLv(i);
    record.exp = this.GetMusicSkilledExp(i);
    record.max_sale = this.GetMusicMaxSale(i);
    record.max_sale_state = this.GetMusicMaxState(i);
    record.is_mendian = this.GetMusicStore(i) === 1;
    record.info = readObject(this.GetMusicInfo(i)) ?? '';
    record.curLvArr = ATTRIBUTES.map((k) => this.GetMusicXiLianLv(i, k));
    record.newLvArr = ATTRIBUTES.map((k) => this.GetMusicXiLianNewLv(i, k));
  }
}

/**
 * Stars outweigh quality, and quality outweighs the id: 2 stars, quality 4 and id 37 make 204037,
 * against 105900 for 1 star, quality 5 and id 900. Ids end at 1000, so they cannot make up for a
 * step in quality.
 */
const rankOf = ({ starLv, temp, id }: OwnedRecord) => 100_000 * starLv + 1000 * (temp?.quality ?? 0) + id;

// The arrow puts off reading `app.musicRecordMgr` until the manager is asked for, not when this
// module loads.
ObjectManager.own(SharedDefs.TYPE_MUSIC, () => app.musicRecordMgr);
