import { logd } from '../../core/log';
import { timer } from '../../engine/time/Timer';
import { attempt } from '../base/attempt';
import { PlayerData } from '../player/PlayerData';
import { SharedDefs } from '../SharedDefs';
import { BinLogObject } from './BinLogObject';
import { ObjectTable } from './ObjectTable';

/** The class of the player object. Its owner adds it here as `playerdata`. */
// biome-ignore lint/suspicious/noEmptyInterface: filled by declaration merging
export interface Owners {}
type Player = Owners extends { playerdata: infer Class } ? Class : PlayerData;

type Owner = () => BinLogObject;
type Callback = () => void;

/** Start-up waits this long, so that every object that comes along with the first one is there by then. */
const SETTLE = 50;

const owners = new Map<string, Owner>([[SharedDefs.TYPE_PLAYER, () => new PlayerData()]]);

/**
 * The objects of the running game. Each kind goes to the manager that has announced itself for it. The player object
 * outlives a reconnect, together with everyone who listens to it.
 */
export class ObjectManager extends ObjectTable {
  private player: BinLogObject | undefined;
  private playerCallback: Callback | undefined;
  private remoteCallback: Callback | undefined;

  /**
   * Names the owner of a kind of objects, or of the one object with a whole guid. It is asked whenever the server
   * creates an object that is not held yet.
   */
  static own(kind: string, owner: Owner): void {
    owners.set(kind, owner);
  }

  /** The kind of a guid: the text before the first ".", or "". */
  static getPrefix(guid: string): string {
    return guid.slice(0, Math.max(guid.indexOf('.'), 0));
  }

  static getLastfix(guid: string): string {
    return guid.includes('.') ? guid.slice(guid.lastIndexOf('.') + 1) : '';
  }

  static getThirdfix(guid: string): string {
    return guid.split('.')[2] ?? '';
  }

  /** The number between the first character and the first ".". */
  static getGUIDIndex(guid: string): number {
    const end = guid.indexOf('.');
    return Number(guid.slice(1, end > 0 ? end : undefined));
  }

  static testUG(guid: string, rest: string): boolean {
    return guid.includes('.') && guid.slice(guid.indexOf('.') + 1) === rest;
  }

  /** The player's own object. There is none before the server has created it, which only start-up code can meet. */
  get mainPlayerData(): Player {
    return this.player as Player;
  }

  /**
   * Run once after the next create of a player object. Until then the player object is kept but gets no updates: a
   * new connection first sends it whole.
   */
  set onMPlayerDataFunc(callback: Callback) {
    if (this.player) this.DetachObject(this.player);
    this.playerCallback = callback;
  }

  /** Run once after the next create of the player's remote settings. */
  set onRemoteDataFunc(callback: Callback) {
    this.remoteCallback = callback;
  }

  override CreateObject(guid: string, oid: number): BinLogObject | undefined {
    logd(`ObjectManager:CreateObject guid:${guid}, oid:${oid}`);
    const object = guid === '' ? undefined : attempt('the owner', guid, () => this.objectFor(guid));
    return object && this.adopt(object, guid, oid);
  }

  clear(): void {
    this.clearObjs();
  }

  override dispose(): void {
    timer.clearAll(this);
    super.dispose();
  }

  private objectFor(guid: string): BinLogObject {
    const kind = ObjectManager.getPrefix(guid);
    const owner = (kind && (owners.get(guid) ?? owners.get(kind))) || newObject;
    if (kind === SharedDefs.TYPE_PLAYER && this.playerCallback) {
      if (this.player) this.player.outlivesLines = true;
      else this.player = owner();
      this.settle(this.playerCallback);
      this.playerCallback = undefined;
      return this.player;
    }
    if (kind === SharedDefs.TYPE_CLIENTDATA && this.remoteCallback) {
      this.settle(this.remoteCallback);
      this.remoteCallback = undefined;
    }
    return owner();
  }

  private settle(callback: Callback): void {
    timer.once(SETTLE, this, callback, undefined, false);
  }
}

const newObject = () => new BinLogObject();
