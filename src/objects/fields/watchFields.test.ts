/*
 * Sends one change after another from a server copy of the player's data to a client copy, and
 * checks which watchers on the client are called. The whole sequence runs once per wire form. The
 * steps build on each other: both objects and the watchers live through it, so each write starts
 * from what the earlier ones left.
 */
import { expect, test } from 'vitest';
import { ByteArray } from '../../core/ByteArray';
import { PlayerData } from '../player/PlayerData';
import { ChangeLog } from '../sync/ChangeLog';
import { SyncEvent } from '../sync/SyncEvent';
import { type FieldOf, watchFields } from './watchFields';

const { OBJ_OPT_BINLOG, OBJ_OPT_UPDATE } = SyncEvent;

test.each([
  ['slots', OBJ_OPT_UPDATE],
  ['records', OBJ_OPT_BINLOG],
])('a field is heard when it changes and not when its neighbours do, in %s', (_, form) => {
  const server = new PlayerData();
  const client = new PlayerData();
  server.changeLog = new ChangeLog();
  const fields: [FieldOf<PlayerData>, index?: number][] = [
    ['Vip'],
    ['Sex'],
    ['PlayerBit', 40],
    ['PlayerBit'],
    ['Dollar'],
    ['buildLv', 3],
    ['ShangWuHeTong'],
    ['MakeRecord'],
    ['Name'],
  ];
  const heard: string[] = [];
  const ends = fields.map(([name, index]) =>
    watchFields(client, [name], null, () => heard.push([name, index].join(' ').trim()), index),
  );
  const change = (write: () => void) => {
    // Cleared first, so that the result holds only the calls of this write.
    heard.length = 0;
    write();
    const stream = new ByteArray();
    server.WriteTo(form, stream);
    // Emptied after writing, so that the next stream starts from an empty log.
    server.changeLog?.clear();
    client.ReadFrom(form, new ByteArray(stream.buffer));
    return heard.sort();
  };
  expect(change(() => server.SetVip(3))).toEqual(['Vip']);
  // The watcher of flag 40 compares its own value, finds it unchanged and stays silent; the one
  // without an index covers the whole list.
  expect(change(() => server.SetPlayerBit(41, true))).toEqual(['PlayerBit']);
  expect(change(() => server.SetPlayerBit(40, true))).toEqual(['PlayerBit', 'PlayerBit 40']);
  expect(change(() => server.SetDollar(2 ** 40))).toEqual(['Dollar']);
  expect(change(() => server.SetbuildLv(2, 1))).toEqual([]);
  expect(change(() => server.SetbuildLv(3, 1))).toEqual(['buildLv 3']);
  expect(change(() => server.SetShangWuHeTong(0.5))).toEqual(['ShangWuHeTong']);
  expect(change(() => server.SetMakeRecord(9, 'last'))).toEqual(['MakeRecord']);
  expect(change(() => server.SetName('Ann'))).toEqual(['Name']);
  watchFields(client, ['ZhuXianId', 'ZhuXianVal', 'BuMenFight'], null, () => heard.push('quest'));
  expect(change(() => server.SetZhuXianId(5))).toEqual(['quest']);
  const both = () => {
    server.SetZhuXianId(6);
    server.SetZhuXianVal(1);
    server.SetBuMenFight(3, 1);
  };
  // Three fields change in one update, but their shared watcher is called once.
  expect(change(both)).toEqual(['quest']);
  for (const end of ends) end();
  expect(change(() => server.SetName('Bea'))).toEqual([]);
});
