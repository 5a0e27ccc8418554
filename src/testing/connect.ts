/*
 * Plays the server's side of a game: it keeps a set of data objects of its own and carries what
 * changes in them into the objects that the running game holds. Each round first lets the test
 * change the server's set, then writes one object after another into a byte stream, from which its
 * counterpart reads. The change log of a server object decides whether it goes out whole, as an
 * update or not at all.
 */
import { app } from '../core/app';
import { ByteArray } from '../core/ByteArray';
import { CangpinData } from '../objects/company/CangpinData';
import { MountData } from '../objects/company/MountData';
import { MusicData } from '../objects/company/MusicData';
import { PlaneData } from '../objects/company/PlaneData';
import { StaffData } from '../objects/company/StaffData';
import { StarEquipData } from '../objects/company/StarEquipData';
import { StarRosterData } from '../objects/company/StarRosterData';
import { StoreData } from '../objects/company/StoreData';
import { TutorData } from '../objects/company/TutorData';
import { GlobalObjectData } from '../objects/global/GlobalObjectData';
import { JituanChatData } from '../objects/guild/JituanChatData';
import { JituanMainData } from '../objects/guild/JituanMainData';
import { ActivityData } from '../objects/player/ActivityData';
import { ItemData } from '../objects/player/ItemData';
import { PlayerData } from '../objects/player/PlayerData';
import { BinLogObject } from '../objects/sync/BinLogObject';
import { ChangeLog } from '../objects/sync/ChangeLog';
import { SyncEvent } from '../objects/sync/SyncEvent';

/** What the server has of a player. */
const makeServer = () => ({
  player: new PlayerData(),
  stars: new StarRosterData(),
  equips: new StarEquipData(),
  items: new ItemData(),
  staff: new StaffData(),
  tutors: new TutorData(),
  collections: new CangpinData(),
  music: new MusicData(),
  stores: new StoreData(),
  cars: new MountData(),
  planes: new PlaneData(),
  activity: new ActivityData(),
  guild: new JituanMainData(),
  guildChat: new JituanChatData(),
  global: new GlobalObjectData(),
});
/**
 * The holders are keyed by this type, so an entry added to makeServer does not compile until it
 * has a holder too.
 */
export type Server = ReturnType<typeof makeServer>;
export type Tell = (change: (server: Server) => void) => void;

/** Who in the game holds the same. */
const holders: { [Name in keyof Server]: () => unknown } = {
  // Functions, not values: the managers are looked up anew in each round, so one that is set or
  // replaced after connect() is still found.
  player: () => app.objectMgr.mainPlayerData,
  stars: () => app.starMgr,
  equips: () => app.equipMgr,
  items: () => app.itemMgr,
  staff: () => app.staffMgr,
  tutors: () => app.tutorMgr,
  collections: () => app.collectionMgr,
  music: () => app.musicRecordMgr,
  stores: () => app.pveMgr,
  cars: () => app.carMgr,
  planes: () => app.planeMgr,
  activity: () => app.activityMgr,
  guild: () => app.groupMgr,
  guildChat: () => app.jituanChatMgr,
  // Without a globalMgr this gives undefined, which is no BinLogObject, so the entry is passed
  // over.
  global: () => app.globalMgr?.globalObj,
};

/** Lets a test change what the server has, and sends the changes. The first time it sends everything. */
export function connect(): Tell {
  const server = makeServer();
  return (change) => {
    change(server);
    for (const name of Object.keys(holders) as (keyof Server)[]) {
      const from = server[name];
      const to = holders[name]();
      // A test may have put something simpler there.
      if (!(to instanceof BinLogObject) || from.changeLog?.size === 0) continue;
      // No log yet means that this object has never been sent. One that was passed over for want
      // of a holder keeps its state and goes out in a later round.
      const flags = from.changeLog ? SyncEvent.OBJ_OPT_UPDATE : SyncEvent.OBJ_OPT_NEW;
      const stream = new ByteArray();
      from.WriteTo(flags, stream);
      // Only after writing, which may still need the old log. The empty one keeps the object out
      // of the next round unless something is logged by then.
      from.changeLog = new ChangeLog();
      stream.position = 0;
      to.ReadFrom(flags, stream);
    }
  };
}
