import { EventDispatcher } from '../../engine/events/EventDispatcher';
import { Network } from '../../net/Network';
import { Sync } from '../../net/Sync';
import { GlobalMgr } from '../../objects/global/GlobalMgr';
import { ObjectManager } from '../../objects/sync/ObjectManager';
import { RedPoint } from '../../ui/registry/RedPoint';
import { SoundMgr } from '../base/assets/SoundMgr';
import { LocalStorageMgr } from '../base/platform/LocalStorageMgr';
import { ClientDataRemoteMgr } from './ClientDataRemoteMgr';
import { EventManager } from './EventManager';
import type { Scene } from './Scene';

/** What the application does with every manager. */
export interface Manager {
  /** The player has entered the game. */
  init?(): void;
  update?(elapsed: number): void;
  /** The player leaves the game. */
  dispose?(): void;
}

/**
 * Every manager of the game by its name at the application, in the order in which they end. Each is made when it is
 * first used. One without a maker is not built yet: the application has none under that name.
 */
export const managers = {
  sync: () => new Sync(),
  gameMgr: null,
  guideMgr: null,
  localStorageMgr: () => new LocalStorageMgr(),
  redPoint: () => new RedPoint(),
  chatMgr: null,
  itemMgr: null,
  tutorMgr: null,
  singerMgr: null,
  starMgr: null,
  clientDataRemoteMgr: () => new ClientDataRemoteMgr(),
  mailMgr: null,
  socialMgr: null,
  faxingMgr: null,
  pveMgr: null,
  pvpMgr: null,
  groupMgr: null,
  queryInfoMgr: null,
  equipMgr: null,
  staffMgr: null,
  musicMgr: null,
  activityMgr: null,
  businessMgr: null,
  musicRecordMgr: null,
  gequMgr: null,
  tonggaoMgr: null,
  collectionMgr: null,
  mapManager: null,
  carMgr: null,
  teamMgr: null,
  qiyeMgr: null,
  planeMgr: null,
  dingliuMgr: null,
  jituanChatMgr: null,
  recycleMgr: null,
  pubrelMgr: null,
  tujianMgr: null,
  soundMgr: () => new SoundMgr(),
  bumenMgr: null,
  versionMgr: null,
  zhengjiaohuiMgr: null,
  eventManager: () => new EventManager(),
  saleGameMgr: () => new EventDispatcher(),
  globalMgr: () => new GlobalMgr(),
  objectMgr: () => new ObjectManager(),
  network: () => new Network('gameNetwork'),
} satisfies Record<string, (() => object) | null>;

export type ManagerName = keyof typeof managers;

/** Makes the city behind the pages; missing as long as the game has none. */
export const createScene: (() => Scene) | undefined = undefined;
