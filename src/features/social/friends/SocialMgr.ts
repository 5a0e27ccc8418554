/*
 * Turns the synchronised social data into `FriendEntry` objects and tells the pages what has
 * changed. Each update goes through `onUpdate`, which reads the touched places anew and only then
 * fires events; the getters filter the entries afresh on each call, so they hold no state of their
 * own. Chat takes another path: `onMessages` turns the server's records into lines, keeps them in
 * the cache and passes them on as `PRIVATE_LINES`. The entries are made once and refilled in
 * place, so an entry stands for a place, not for a person.
 */
import { app } from '../../../core/app';
import { readList } from '../../../core/readJson';
import { StringUtil } from '../../../core/text/StringUtil';
import { EngineEvent } from '../../../engine/events/EngineEvent';
import type { MessageRecord } from '../../../net/protocol/codec';
import { Protocol } from '../../../net/protocol/Protocol';
import { SocialData } from '../../../objects/player/SocialData';
import { SharedDefs } from '../../../objects/SharedDefs';
import { ObjectManager } from '../../../objects/sync/ObjectManager';
import { SyncEvent } from '../../../objects/sync/SyncEvent';
import type { UpdateMask } from '../../../objects/sync/UpdateMask';
import { TemplateStore } from '../../../templates/TemplateStore';
import { keepChat, type PrivateLine, readChat } from './chatCache';
import { FriendEntry } from './FriendEntry';

const { MAX_FRIEND, MAX_APPLY } = SocialData;
/**
 * Flag bits for each friend, which is one whole integer slot.
 */
const FLAGS = 32;

/** A line as the server hands it over. */
interface Message {
  talk_guid: string;
  talk_titles: number;
  message: string;
  time: number;
}

/** A friend with whom the player chats, and what was said last. */
export interface PrivateChat {
  readonly msg: string;
  readonly f: FriendEntry;
}

/** The slots whose change makes a friend or an application new. Single bytes lie four to a slot. */
const friendSlots = (i: number) => ({
  numbers: [
    SocialData.SOCIAL_INT_FRIEND_SEX + (i >> 2),
    SocialData.SOCIAL_INT_FRIEND_VIP + (i >> 2),
    SocialData.SOCIAL_INT_FRIEND_JIE_QU + (i >> 2),
    SocialData.SOCIAL_INT_FRIEND_BIT + i,
  ],
  texts: [
    SocialData.SOCIAL_STR_FRIEND_NAME + i,
    SocialData.SOCIAL_STR_FRIEND_GUID + i,
    SocialData.SOCIAL_STR_FRIEND_HEAD + i,
  ],
});
/**
 * Place 5 reads its bytes from slot offset 1, as 5 >> 2 is 1, and shares it with places 4, 6 and
 * 7; a change there makes all four new. The force takes two slots for each place, here offsets 10
 * and 11.
 */
const applySlots = (i: number) => ({
  numbers: [
    SocialData.SOCIAL_INT_APPLY_SEX + (i >> 2),
    SocialData.SOCIAL_INT_APPLY_VIP + (i >> 2),
    SocialData.SOCIAL_INT_APPLY_JIE_QU + (i >> 2),
    SocialData.SOCIAL_INT_APPLY_FORCE + 2 * i,
    SocialData.SOCIAL_INT_APPLY_FORCE + 2 * i + 1,
    SocialData.SOCIAL_INT_APPLY_TIME + i,
  ],
  texts: [
    SocialData.SOCIAL_STR_APPLY_NAME + i,
    SocialData.SOCIAL_STR_APPLY_GUID + i,
    SocialData.SOCIAL_STR_APPLY_HEAD + i,
  ],
});

const entries = (count: number) => Array.from({ length: count }, () => new FriendEntry());

/** The player's friends, who wants to be one, and what they write to each other. */
export class SocialMgr extends SocialData {
  /** Somebody has become a friend, or is none any more. */
  static readonly FRIEND_COUNT_CHANGED = 'FRIEND_COUNT_CHANGED';
  /**
   * Comes at most once for each update, after the events for the single friends, and not for the
   * first update.
   */
  static readonly FRIEND_INFO_CHANGED = 'FRIEND_INFO_CHANGED';
  static readonly APPLY_COUNT_CHANGED = 'APPLY_COUNT_CHANGED';
  static readonly UPDATA_SILIAO_CHAT = 'updata_siliao_chat';
  /** Brings the guid of a friend and the lines of the chat with him that have just come. */
  static readonly PRIVATE_LINES = 'private_lines';

  /** When the player may write to a friend again, whichever it is, in server seconds. */
  silentUntil = 0;
  /**
   * A place whose guid is empty is free. Whoever keeps an entry has to remember the guid too, or
   * he may end up with another friend.
   */
  private readonly friends = entries(MAX_FRIEND);
  private readonly applications = entries(MAX_APPLY);

  constructor() {
    super();
    this._after_update = this.onUpdate;
    // The server hands each message over once, whatever page is open then.
    app.network.addHanlder(Protocol.MSG_QUERY_MESSAGE, this, this.onMessages);
  }

  override dispose(): void {
    app.network.removeHanlder(Protocol.MSG_QUERY_MESSAGE, this, this.onMessages);
    super.dispose();
  }

  /** The built-in friend comes last. */
  get friendInfoArr(): FriendEntry[] {
    // `filter` makes a new array, so sorting leaves `friends` in the order of its places, on which
    // reading by index relies.
    return this.friends.filter(({ guid }) => guid).sort((a, b) => Number(a.isNpc) - Number(b.isNpc));
  }
  /** The friends whose gifts wait. */
  get giftInfoArr(): FriendEntry[] {
    return this.friends.filter(({ guid, isRecieve }) => guid && isRecieve);
  }
  get friendApplyArr(): FriendEntry[] {
    return this.applications.filter(({ guid }) => guid);
  }
  /**
   * A free place, a friend without a kept chat and an empty chat all give no last line and drop
   * out.
   */
  get siliaoInfo(): PrivateChat[] {
    return this.friends.flatMap((f) => {
      const last = f.guid ? readChat(f.guid)?.at(-1) : undefined;
      return last ? [{ msg: last.msg, f }] : [];
    });
  }

  checkChatRed(): boolean {
    return this.friends.some(({ guid, isNewChat }) => guid !== '' && isNewChat);
  }
  /** Whether somebody can still get today's gift. */
  checkSend(): boolean {
    return this.friendInfoArr.some(({ isGift }) => !isGift);
  }
  /**
   * The built-in friend counts towards the limit, as `friendInfoArr` contains him.
   */
  isMaxCountFriend(): boolean {
    return this.friendInfoArr.length >= MAX_FRIEND;
  }
  /** Whether the player has taken as many gifts today as he may. */
  get isGiftMax(): boolean {
    // Without the configuration no limit is known, and the player counts as having reached it.
    // With a limit of 10, the ninth gift leaves it open and the tenth closes it.
    const config = TemplateStore.getConfigTempById(1);
    return !config || app.player.GetGiftCount() >= config.daily_present_top;
  }

  getChatInfoByGuid(guid: string): PrivateLine[] | undefined {
    return readChat(guid);
  }
  setChatInfoCache(guid: string, lines: readonly PrivateLine[]): void {
    keepChat(guid, lines);
  }
  sendChatEvent(): void {
    this.event(SocialMgr.UPDATA_SILIAO_CHAT);
  }

  /**
   * Works in two passes, first reading all changed entries and then firing. A new object counts as
   * changed throughout, whatever the masks say.
   */
  private onUpdate(flags: number, numbers: UpdateMask, texts: UpdateMask): void {
    const isFirst = (flags & SyncEvent.OBJ_OPT_NEW) !== 0;
    const isNew = (slots: ReturnType<typeof friendSlots>) =>
      isFirst ||
      slots.numbers.some((slot) => numbers.GetBit(slot)) ||
      slots.texts.some((slot) => texts.GetBit(slot));
    /** Reads the entries that have changed, and tells who was there before. */
    const refresh = (
      all: readonly FriendEntry[],
      slotsOf: typeof friendSlots,
      read: typeof this.readFriend,
    ) =>
      all.flatMap((entry, i) => {
        if (!isNew(slotsOf(i))) return [];
        // Has to be saved before `read` overwrites it. From empty to `a`, from `a` to `b` and from
        // `a` to empty all count as another person; a new gift from `a` does not, and fires
        // `CHANGE` on the entry alone.
        const { guid: before } = entry;
        read.call(this, entry, i);
        return [{ entry, isOther: entry.guid !== before }];
      });
    const friends = refresh(this.friends, friendSlots, this.readFriend);
    const applications = refresh(this.applications, applySlots, this.readApplication);
    // Whoever hears of one change can rely on all of them.
    for (const { entry, isOther } of friends)
      if (isOther) this.event(SocialMgr.FRIEND_COUNT_CHANGED);
      else entry.event.event(EngineEvent.CHANGE);
    if (!isFirst && friends.length > 0) this.event(SocialMgr.FRIEND_INFO_CHANGED);
    // Fires once for each place that changes hands, so several times in one update if several do.
    // New details of the same applicant fire nothing.
    for (const { isOther } of applications) if (isOther) this.event(SocialMgr.APPLY_COUNT_CHANGED);
  }

  private readFriend(entry: FriendEntry, i: number): void {
    // The flags of all friends form one row of bits: kind 2 of friend 3 is bit 32 * 3 + 2 = 98.
    const flag = (kind: number) => this.GetFriendBit(FLAGS * i + kind);
    entry.index = i;
    entry.name = this.GetFriendName(i);
    entry.sex = this.GetFriendSex(i);
    entry.head = StringUtil.safeDecode(this.GetFriendHead(i));
    entry.vip = this.GetFriendVip(i);
    entry.guid = this.GetFriendGuid(i);
    entry.jiequ = this.GetFriendJieQu(i);
    entry.titleID = this.GetFriendTitles(i);
    entry.force = this.GetFriendForce(i);
    entry.isGift = flag(SocialData.FRIEND_BIT_GIVE);
    entry.isRecieve = flag(SocialData.FRIEND_BIT_GET);
    entry.isNewChat = flag(SocialData.FRIEND_BIT_IS_MSG);
    entry.ishaveCar = flag(SocialData.FRIEND_BIT_PARKING);
    entry.ishaveVipCar = flag(SocialData.FRIEND_BIT_VIP_PARKING);
  }

  /**
   * Applications carry no flags for gifts or cars, and `index` stays -1, so the place cannot be
   * read from the entry.
   */
  private readApplication(entry: FriendEntry, i: number): void {
    entry.name = this.GetApplyName(i);
    entry.sex = this.GetApplySex(i);
    entry.head = StringUtil.safeDecode(this.GetApplyHead(i));
    entry.vip = this.GetApplyVip(i);
    entry.guid = this.GetApplyGuid(i);
    entry.force = this.GetApplyForce(i);
    entry.titleID = this.GetApplyTitles(i);
    entry.isNewChat = false;
  }

  private onMessages(_opcode: number, { guid, message }: MessageRecord<'query_message'>): void {
    // The test for an empty guid matters, since it would otherwise match the first free place.
    const friend = this.friends.find((entry) => guid && entry.guid === guid);
    // Empty records are dropped, so an answer made up of them alone ends below without touching
    // the cache or firing.
    const messages = readList<Partial<Message>>(message).filter((one) => one && Object.keys(one).length > 0);
    if (!friend || messages.length === 0) return;
    const lines = messages.map((one) => this.lineOf(friend, one));
    // Kept before the event fires, so a listener that reads the cache finds these lines there.
    keepChat(guid, lines);
    // The kept line prefers the speaker's present title, the shown one takes the title sent with
    // the message: with 4 now and 0 in the message, 4 is kept and 0 shown. Both arrays have the
    // same order, so `i` fits both.
    const shown = lines.map((line, i) => ({ ...line, titleId: Number(messages[i].talk_titles) || 0 }));
    this.event(SocialMgr.PRIVATE_LINES, [guid, shown]);
  }

  /**
   * The server sends only the guid and title of the speaker, so the rest is filled in from what is
   * known now. Any guid but the friend's, even a missing one, is taken for the player.
   */
  private lineOf(
    friend: FriendEntry,
    { talk_guid, talk_titles, message, time }: Partial<Message>,
  ): PrivateLine {
    const player = app.player;
    const speaker =
      talk_guid === friend.guid
        ? { ...pick(friend), titleId: friend.titleID }
        : {
            guid: player.getGuid(),
            name: player.GetName(),
            sex: player.GetSex(),
            head: player.GetHead(),
            vip: player.GetVip(),
            titleId: player.GetTitlesId(),
          };
    return {
      ...speaker,
      titleId: speaker.titleId || Number(talk_titles) || 0,
      msg: `${message ?? ''}`,
      time: Number(time) || 0,
    };
  }
}

/**
 * Copies the plain fields, so a line keeps the name and head of its moment when the entry is
 * refilled, and does not carry the entry's dispatcher along.
 */
const pick = ({ guid, name, sex, head, vip }: FriendEntry) => ({ guid, name, sex, head, vip });

// Runs when the module loads. The manager is fetched inside the function, so `app.socialMgr` need
// not exist yet at that moment.
ObjectManager.own(SharedDefs.TYPE_SOCIAL, () => app.socialMgr);
