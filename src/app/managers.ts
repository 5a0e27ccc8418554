/*
 * Maps each manager's name to a function that makes it, and derives from this one object the types
 * by which `app` offers the managers. `startManagers` then calls `init` on those that have one, in
 * an order of its own that is independent of the order in `managers`. The makers of
 * `localStorageMgr` and `soundMgr` are taken over from `firstManagers`, not written anew.
 * `MainPlayerData` is imported without a name, so its module is loaded although nothing here
 * refers to it.
 */
import { EventDispatcher } from '../engine/events/EventDispatcher';
import { ActivityMgr } from '../features/activity/ActivityMgr';
import { EquipMgr } from '../features/artists/equipment/EquipMgr';
import { StarMgr } from '../features/artists/StarMgr';
import { BusinessMgr } from '../features/business/BusinessMgr';
import { TonggaoMgr } from '../features/careers/gigs/TonggaoMgr';
import { TeamMgr } from '../features/careers/groups/TeamMgr';
import { PubrelMgr } from '../features/careers/PubrelMgr';
import { CarMgr } from '../features/cars/CarMgr';
import { SingerMgr } from '../features/competitions/award/SingerMgr';
import { PvpMgr } from '../features/competitions/PvpMgr';
import { DingliuMgr } from '../features/competitions/world/DingliuMgr';
import { BumenMgr } from '../features/departments/BumenMgr';
import { GroupMgr } from '../features/guild/GroupMgr';
import { JituanChatMgr } from '../features/guild/JituanChatMgr';
import { ItemMgr } from '../features/items/ItemMgr';
import { PlaneMgr } from '../features/planes/PlaneMgr';
import { TujianMgr } from '../features/publishing/catalogue/TujianMgr';
import { FaxingMgr } from '../features/publishing/FaxingMgr';
import { MusicMgr } from '../features/recording/MusicMgr';
import { MusicRecordMgr } from '../features/recording/records/MusicRecordMgr';
import { RecycleMgr } from '../features/recruitment/recycling/RecycleMgr';
import { ChatMgr } from '../features/social/chat/ChatMgr';
import { SocialMgr } from '../features/social/friends/SocialMgr';
import { MailMgr } from '../features/social/mail/MailMgr';
import { GequMgr } from '../features/song_creation/GequMgr';
import { StaffMgr } from '../features/staff/StaffMgr';
import { ZhengjiaohuiMgr } from '../features/stocks/ZhengjiaohuiMgr';
import { PveMgr } from '../features/store/PveMgr';
import { CollectionMgr } from '../features/tutors/collections/CollectionMgr';
import { TutorMgr } from '../features/tutors/TutorMgr';
import { GuideMgr } from '../guide/GuideMgr';
import { GameMgr } from '../map/GameMgr';
import { MapManager } from '../map/MapManager';
import { Network } from '../net/Network';
import { Sync } from '../net/Sync';
import { GlobalMgr } from '../objects/global/GlobalMgr';
import { ObjectManager } from '../objects/sync/ObjectManager';
import { QiyeMgr } from '../profile/company/QiyeMgr';
import { QueryInfoMgr } from '../profile/lookups/QueryInfoMgr';
import '../profile/player/MainPlayerData';
import { app } from '../core/app';
import { RedPoint } from '../ui/registry/RedPoint';
import { OperationResults } from '../ui/results/OperationResults';
import { BuildingClicks } from '../ui/root/BuildingClicks';
import { ClientDataRemoteMgr } from './ClientDataRemoteMgr';
import { EventManager } from './EventManager';
import { firstManagers } from './firstManagers';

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
 * first used. Its maker here is all that `app` needs to have it, typed.
 */
export const managers = {
  // The arrow functions put off each constructor until its maker is called, so importing this
  // module builds none of the managers. An instance written here directly would be made at import,
  // before the application has been set up.
  sync: () => new Sync(),
  gameMgr: () => new GameMgr(),
  guideMgr: () => new GuideMgr(),
  buildingClicks: () => new BuildingClicks(),
  operationResults: () => new OperationResults(),
  localStorageMgr: firstManagers.localStorageMgr,
  redPoint: () => new RedPoint(),
  chatMgr: () => new ChatMgr(),
  itemMgr: () => new ItemMgr(),
  tutorMgr: () => new TutorMgr(),
  singerMgr: () => new SingerMgr(),
  starMgr: () => new StarMgr(),
  clientDataRemoteMgr: () => new ClientDataRemoteMgr(),
  mailMgr: () => new MailMgr(),
  socialMgr: () => new SocialMgr(),
  faxingMgr: () => new FaxingMgr(),
  pveMgr: () => new PveMgr(),
  pvpMgr: () => new PvpMgr(),
  groupMgr: () => new GroupMgr(),
  queryInfoMgr: () => new QueryInfoMgr(),
  equipMgr: () => new EquipMgr(),
  staffMgr: () => new StaffMgr(),
  musicMgr: () => new MusicMgr(),
  activityMgr: () => new ActivityMgr(),
  businessMgr: () => new BusinessMgr(),
  musicRecordMgr: () => new MusicRecordMgr(),
  gequMgr: () => new GequMgr(),
  tonggaoMgr: () => new TonggaoMgr(),
  collectionMgr: () => new CollectionMgr(),
  mapManager: () => new MapManager(),
  carMgr: () => new CarMgr(),
  teamMgr: () => new TeamMgr(),
  qiyeMgr: () => new QiyeMgr(),
  planeMgr: () => new PlaneMgr(),
  dingliuMgr: () => new DingliuMgr(),
  jituanChatMgr: () => new JituanChatMgr(),
  recycleMgr: () => new RecycleMgr(),
  pubrelMgr: () => new PubrelMgr(),
  tujianMgr: () => new TujianMgr(),
  soundMgr: firstManagers.soundMgr,
  bumenMgr: () => new BumenMgr(),
  zhengjiaohuiMgr: () => new ZhengjiaohuiMgr(),
  eventManager: () => new EventManager(),
  // A bare dispatcher with no class of its own: it offers events and nothing more.
  saleGameMgr: () => new EventDispatcher(),
  globalMgr: () => new GlobalMgr(),
  objectMgr: () => new ObjectManager(),
  network: () => new Network('gameNetwork'),
} satisfies Record<string, () => object>;

/**
 * `satisfies` checks the makers without widening the object. With a type annotation of
 * `Record<string, () => object>` this would be just `string`, and every type below would lose the
 * names.
 */
export type ManagerName = keyof typeof managers;

type Makers = typeof managers;
/**
 * Turns each maker into what it returns, so `Built['chatMgr']` is `ChatMgr`.
 */
type Built = { [Name in ManagerName]: ReturnType<Makers[Name]> };

/**
 * Each name maps to itself if its manager has a matching `init`, and to `never` if not; the lookup
 * by `keyof Built` then joins the results, in which `never` vanishes. An `init` that is optional
 * or requires an argument does not match, and such a manager would not be demanded in `starters`.
 */
type WithInit = { [Name in keyof Built]: Built[Name] extends { init(): void } ? Name : never }[keyof Built];

/** The time of the server starts with the line, and the city behind the loading page. */
type Starter = Exclude<WithInit, 'sync' | 'gameMgr'>;

/** What starts when the player enters the game, in this order: every manager with an `init` stands here. */
const starters: Record<Starter, true> = {
  eventManager: true,
  guideMgr: true,
  singerMgr: true,
  faxingMgr: true,
  businessMgr: true,
  queryInfoMgr: true,
  musicRecordMgr: true,
  musicMgr: true,
  tonggaoMgr: true,
  teamMgr: true,
  qiyeMgr: true,
  groupMgr: true,
  activityMgr: true,
  zhengjiaohuiMgr: true,
  pveMgr: true,
};

/**
 * Reading `app[name]` may be the first use of a manager and so make it. The calls run one after
 * another without a catch: if one `init` throws, those after it do not start. A promise that an
 * `init` returned would not be awaited.
 */
export function startManagers(): void {
  // `Object.keys` yields names like these in the order they are written, so the order of lines in
  // `starters` is the starting order. The values `true` are never read. The cast is needed because
  // `Object.keys` is typed as plain strings.
  for (const name of Object.keys(starters) as Starter[]) app[name].init();
}

/**
 * Merges the managers into the type of `app`, so a new line in `managers` is enough for `app` to
 * know its name and class. It only concerns types and does nothing at run time.
 */
declare module '../core/app' {
  interface AppServices extends Built {}
}
