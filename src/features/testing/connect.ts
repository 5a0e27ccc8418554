/*
 * Imitates the server's synchronisation in memory. It keeps a second set of data objects, lets the
 * test change them through the returned function, and writes each changed object to a byte stream
 * that its client counterpart reads. The change log on the sending object decides between a full
 * copy, an update and nothing.
 */
import { ByteArray } from '../../core/base/ByteArray';
import { StaffData } from '../../objects/company/StaffData';
import { StarRosterData } from '../../objects/company/StarRosterData';
import { ItemData } from '../../objects/player/ItemData';
import { PlayerData } from '../../objects/player/PlayerData';
import type { BinLogObject } from '../../objects/sync/BinLogObject';
import { ChangeLog } from '../../objects/sync/ChangeLog';
import { SyncEvent } from '../../objects/sync/SyncEvent';
import type { StarMgr } from '../artists/StarMgr';
import type { ItemMgr } from '../items/ItemMgr';
import type { StaffMgr } from '../staff/StaffMgr';

/** The server's side of the player's objects. */
export interface Server {
  player: PlayerData;
  stars: StarRosterData;
  items: ItemData;
  staff: StaffData;
}

export type Tell = (change: (server: Server) => void) => void;

/** Lets a test change what the server has, and sends the changes. The first time it sends everything. */
export function connect(
  player: PlayerData,
  { starMgr, itemMgr, staffMgr }: { starMgr: StarMgr; itemMgr: ItemMgr; staffMgr: StaffMgr },
): Tell {
  const server: Server = {
    player: new PlayerData(),
    stars: new StarRosterData(),
    items: new ItemData(),
    staff: new StaffData(),
  };
  const links: [from: BinLogObject, to: BinLogObject][] = [
    [server.player, player],
    [server.stars, starMgr],
    [server.items, itemMgr],
    [server.staff, staffMgr],
  ];
  return (change) => {
    change(server);
    for (const [from, to] of links) {
      // A missing log means the object was never sent, so it passes this check and goes out whole;
      // an empty log means nothing has changed since the last round.
      if (from.changeLog?.size === 0) continue;
      const flags = from.changeLog ? SyncEvent.OBJ_OPT_UPDATE : SyncEvent.OBJ_OPT_NEW;
      const stream = new ByteArray();
      from.WriteTo(flags, stream);
      // Replaced only after writing: an earlier reset would drop the record of what changed. From
      // here on the object sends updates.
      from.changeLog = new ChangeLog();
      // Writing leaves the position at the end, so it is set back for the reader to start at the
      // first byte.
      stream.position = 0;
      to.ReadFrom(flags, stream);
    }
  };
}
