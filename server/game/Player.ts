import type { MessageArguments, MessageName } from '../../src/net/protocol/codec';
import { CangpinData } from '../../src/objects/company/CangpinData';
import { MountData } from '../../src/objects/company/MountData';
import { MusicData } from '../../src/objects/company/MusicData';
import { PlaneData } from '../../src/objects/company/PlaneData';
import { StaffData } from '../../src/objects/company/StaffData';
import { StarEquipData } from '../../src/objects/company/StarEquipData';
import { StarRosterData } from '../../src/objects/company/StarRosterData';
import { StoreData } from '../../src/objects/company/StoreData';
import { TutorData } from '../../src/objects/company/TutorData';
import { GlobalConfigData } from '../../src/objects/global/GlobalConfigData';
import { ActivityData } from '../../src/objects/player/ActivityData';
import { ItemData } from '../../src/objects/player/ItemData';
import { MailData } from '../../src/objects/player/MailData';
import { PlayerData } from '../../src/objects/player/PlayerData';
import { SocialData } from '../../src/objects/player/SocialData';
import { BinLogObject } from '../../src/objects/sync/BinLogObject';
import { followAll } from './follow';
import type { Guild } from './Guild';
import type { Line } from './Line';
import { SharedObjects } from './SharedObjects';

/** What features remember of a company apart from its objects, as far as JSON can tell it. Each adds its own. */
// biome-ignore lint/suspicious/noEmptyInterface: the features fill it
export interface Memory {}

/** A company. Its objects are those of the client: after each message, what was written to them is sent. */
export class Player {
  /** The id of the youngest company. */
  static newest = 0;

  readonly id = ++Player.newest;
  readonly objects = new SharedObjects();
  /** When its server opened: for each company shortly before it was founded. */
  readonly config = this.objects.add('globalconfig.global', new GlobalConfigData());
  readonly data = this.share('playerdata', new PlayerData());
  readonly stars = this.share('star', new StarRosterData());
  readonly equips = this.share('starequip', new StarEquipData());
  readonly items = this.share('item', new ItemData());
  readonly mails = this.share('mail', new MailData());
  readonly tutors = this.share('tutor', new TutorData());
  readonly collection = this.share('cangpin', new CangpinData());
  readonly staff = this.share('staff', new StaffData());
  readonly music = this.share('music', new MusicData());
  readonly social = this.share('social', new SocialData());
  readonly activity = this.share('activity', new ActivityData());
  readonly planes = this.share('plane', new PlaneData());
  readonly cars = this.share('mount', new MountData());
  readonly stores = this.share('store', new StoreData());
  /** What the client alone keeps here. The guides start when it arrives, so it is the last. */
  readonly clientData = this.share('clientdata', new BinLogObject());
  readonly memory: Partial<Memory> = {};
  /** Set while somebody plays. */
  line: Line | undefined;
  /** As `data.GetJiTuanGuid` tells; `guild.enter` and `guild.leave` change both. */
  guild: Guild | undefined;

  constructor(
    readonly sid: number,
    public name: string,
  ) {
    this.data.SetPlayerId(this.id);
    this.rename(name);
  }

  rename(name: string): void {
    this.name = name;
    // What stands before the "_" is never shown.
    this.data.SetName(encodeURIComponent(`${this.id}_${this.sid},${name}`));
  }

  send<K extends MessageName>(name: K, ...values: MessageArguments<K>): void {
    this.line?.send(name, ...values);
  }

  /**
   * Tells how a request ended: with a reason out of `OprateCode` and the type that it belongs to. The client already
   * has what the request changed by then.
   */
  tell(type: number, reason: number, data = ''): void {
    // Whoever is away hears nothing, and his day only begins when he is back.
    if (!this.line) return;
    this.update();
    this.send('operation_failed', type, reason, data);
  }

  update(): void {
    followAll(this);
    this.guild?.update();
    this.sendChanges();
  }

  /** Sends the client what has changed of the company. */
  sendChanges(): void {
    const changes = this.objects.takeChanges();
    if (changes) this.line?.sendPacket(changes);
  }

  private share<T extends BinLogObject>(kind: string, object: T): T {
    return this.objects.add(`${kind}.${this.id}`, object);
  }
}
