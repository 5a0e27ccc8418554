/*
 * Sends a player object from a server side to a client side and compares the fields. Setters on
 * the server fill its change log, writeEntry turns the object or the log into an entry, and the
 * client's table applies it to its own player. The sizes of the entries are checked as well.
 */
import { expect, test, vi } from 'vitest';
import { ByteArray } from '../../core/ByteArray';
import { PlayerData } from '../player/PlayerData';
import { ChangeLog } from './ChangeLog';
import { writeEntry } from './entry';
import { ObjectTable } from './ObjectTable';
import { SyncEvent } from './SyncEvent';

const { OBJ_OPT_BINLOG, OBJ_OPT_DELETE, OBJ_OPT_NEW, OBJ_OPT_UPDATE } = SyncEvent;

class Client extends ObjectTable {
  readonly player = new PlayerData();

  override CreateObject(guid: string, oid: number) {
    // Whatever guid is created, the client fills the same player, so a test can hold on to it from
    // the start.
    return this.adopt(this.player, guid, oid);
  }
}

/** The player object on both sides, and a way to send it. */
function connect() {
  const server = new PlayerData();
  const client = new Client();
  server.guid = 'playerdata.1';
  // With a short id only the create carries the guid; later entries name the player in two bytes.
  server.oid = 3;
  server.changeLog = new ChangeLog();
  const send = (flags: number) => {
    const stream = new ByteArray();
    writeEntry(stream, flags, server);
    // What has been sent must leave the log, or the next send would repeat it.
    server.changeLog?.clear();
    client.ApplyBlock(new ByteArray(stream.buffer));
    return stream.length;
  };
  return { server, client, player: client.player, send };
}

test.each([
  ['slots', OBJ_OPT_UPDATE],
  ['records', OBJ_OPT_BINLOG],
])('what the server writes through the fields arrives in the same fields, as %s', (_, form) => {
  const { server, player, send } = connect();
  server.SetName('Ann');
  // This amount needs a double; a 32-bit float would lose the half.
  server.SetDollar(1e9 + 0.5);
  server.SetPlayerBit(41, true);
  send(OBJ_OPT_NEW);
  expect([player.GetName(), player.GetDollar()]).toEqual(['Ann', 1e9 + 0.5]);

  const heard = vi.fn();
  // Added after the create, so the one call expected below comes from the second send alone.
  player.AddListen(PlayerData.PLAYERDATA_INT_DOLLAR, heard, heard);
  server.SetbuildLv(3, 7);
  server.SetSex(2);
  server.SetVip(200);
  // One bit is set while its neighbour, set before the create, is cleared; neither change may undo
  // the other.
  server.SetPlayerBit(40, true);
  server.SetPlayerBit(41, false);
  server.SetDollar(2 ** 21);
  server.SetShangWuHeTong(1.5);
  server.SetRecordTutorDimsn(2, -3);
  server.SetMakeRecord(9, 'last');
  send(form);
  expect([player.GetbuildLv(3), player.GetSex(), player.GetVip()]).toEqual([7, 2, 200]);
  expect([player.GetPlayerBit(40), player.GetPlayerBit(41)]).toEqual([true, false]);
  expect([player.GetDollar(), player.GetShangWuHeTong(), player.GetRecordTutorDimsn(2)]).toEqual([
    2 ** 21,
    1.5,
    -3,
  ]);
  expect(player.GetMakeRecord(9)).toBe('last');
  expect(heard).toHaveBeenCalledTimes(1);
});

test('a value travels once, and only if it changed', () => {
  const { server, send } = connect();
  server.SetLevel(1);
  send(OBJ_OPT_NEW);
  // The head is a flag byte and the two-byte short id, and the count takes two bytes. Setting the
  // level twice leaves one record, so 14 bytes are sent and not 23.
  const [head, count, record] = [3, 2, 9];
  server.SetLevel(2);
  server.SetLevel(3);
  expect(send(OBJ_OPT_BINLOG)).toBe(head + count + record);
  // The level is 3 already, so nothing is logged.
  server.SetLevel(3);
  expect(server.changeLog?.size).toBe(0);
});

test('a delete is only a name', () => {
  const { client, send } = connect();
  send(OBJ_OPT_NEW);
  // One flag byte and the short id, with no guid and no values.
  expect(send(OBJ_OPT_DELETE)).toBe(3);
  expect(client.Get('playerdata.1')).toBeUndefined();
});
