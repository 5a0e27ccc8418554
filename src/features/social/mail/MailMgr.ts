import { app } from '../../../core/app';
import { EngineEvent } from '../../../engine/events/EngineEvent';
import { Sync } from '../../../net/Sync';
import { MailData } from '../../../objects/player/MailData';
import { SharedDefs } from '../../../objects/SharedDefs';
import { ObjectManager } from '../../../objects/sync/ObjectManager';

const { MAIL_STATE_NEW, MAIL_STATE_OPEN, MAIL_STATE_NULL, MAX_MAIL } = MailData;

export interface Attachment {
  readonly item: number;
  readonly count: number;
}

/** A place of the mailbox. */
export class MailEntry {
  constructor(
    private readonly box: MailMgr,
    readonly index: number,
  ) {}

  get state(): number {
    return this.box.GetMailState(this.index);
  }
  /** In server seconds, 0 for a mail that never ends. */
  get endTime(): number {
    return this.box.GetMailEndTime(this.index);
  }
  /** What is attached, as [item, count …]. */
  get award(): number[] {
    return this.box.getAward(this.index);
  }
}

/** The player's mail. Fires `CHANGE` after each update. */
export class MailMgr extends MailData {
  private entries = Array.from({ length: MAX_MAIL }, (_, i) => new MailEntry(this, i));

  constructor() {
    super();
    this._after_update = () => this.event(EngineEvent.CHANGE);
  }

  override dispose(): void {
    this.entries = [];
    super.dispose();
  }

  /** Everything that can be read now: what is new first, by its age. */
  get getMails(): MailEntry[] {
    const now = Math.ceil(app.now);
    const mails = this.entries.filter(({ index }) => this.isReadable(index, now));
    const isNew = ({ state }: MailEntry) => state === MAIL_STATE_NEW;
    return [
      ...mails.filter(isNew).sort((a, b) => this.GetMailBeginTime(a.index) - this.GetMailBeginTime(b.index)),
      ...mails.filter((mail) => !isNew(mail)),
    ];
  }

  private isReadable(index: number, now: number): boolean {
    const end = this.GetMailEndTime(index);
    if (end !== 0 && (now < this.GetMailBeginTime(index) || now >= end)) return false;
    return this.GetMailTitle(index) !== '';
  }

  /** Whether a mail like that can be read. The red dots ask all the time: nothing is sorted or kept for it. */
  private has(isMeant: (state: number, index: number) => boolean): boolean {
    const now = Math.ceil(app.now);
    for (const { index } of this.entries)
      if (isMeant(this.GetMailState(index), index) && this.isReadable(index, now)) return true;
    return false;
  }

  getTitle(index: number): string {
    return this.GetMailTitle(index);
  }
  getDetail(index: number): string {
    return this.GetMailDetail(index);
  }

  getAttachment(index: number): Attachment[] {
    const text = this.GetMailItems(index);
    if (!text) return [];
    const numbers = text.split(',').map((piece) => Math.trunc(Number(piece)) || 0);
    return Array.from({ length: Math.ceil(numbers.length / 2) }, (_, i) => ({
      item: numbers[2 * i],
      count: numbers[2 * i + 1] ?? 0,
    }));
  }
  /** The same as [item, count …]. */
  getAward(index: number): number[] {
    return this.getAttachment(index).flatMap(({ item, count }) => [item, count]);
  }
  isHaveAttachment(index: number): boolean {
    return this.GetMailItems(index) !== '';
  }
  /** Sorts mails with attachments before the others. */
  isHaveAttachment1(index: number): number {
    return this.isHaveAttachment(index) ? 0 : 1;
  }

  /** The mails whose attachments wait for the player. */
  get collectable(): MailEntry[] {
    return this.getMails.filter(
      ({ index, state }) => state !== MAIL_STATE_NULL && this.isHaveAttachment(index),
    );
  }
  /** The mails whose attachments the player has: they tell what he got. */
  get collected(): MailEntry[] {
    return this.entries.filter(({ state }) => state === MAIL_STATE_NULL);
  }
  getAllGetAwardList(): number[] {
    return this.collectable.flatMap(({ award }) => award);
  }

  receiveAttachment(index: number, isAll = false): void {
    app.network.call_get_mail(index, Number(isAll));
  }
  deleteMail(index: number, isAll = false): void {
    app.network.call_del_mail(index, Number(isAll));
  }
  seeMail(index: number, isAll = false): void {
    app.network.call_read_mail(index, Number(isAll));
  }

  /** The seconds that are left, negative once it has ended. */
  getTimeDiff1(index: number): number {
    return this.GetMailEndTime(index) - app.now;
  }
  getTimeDiff(index: number): string {
    return Sync.getTimeShortStr6(this.getTimeDiff1(index));
  }
  getBeginTime(index: number): string {
    const day = new Date(this.GetMailBeginTime(index) * 1000);
    const two = (value: number) => `${value}`.padStart(2, '0');
    return `${day.getFullYear()}年${two(day.getMonth() + 1)}月${two(day.getDate())}日`;
  }

  isHaveCheckMail(): boolean {
    return this.has((state) => state === MAIL_STATE_NEW);
  }
  isHaveAttachmentCanReceive(): boolean {
    return this.has((state, index) => state === MAIL_STATE_OPEN && this.isHaveAttachment(index));
  }
  isHaveCanDelet(): boolean {
    return this.has((state, index) => {
      return state === (this.isHaveAttachment(index) ? MAIL_STATE_NULL : MAIL_STATE_OPEN);
    });
  }
}

ObjectManager.own(SharedDefs.TYPE_MAIL, () => app.mailMgr);
