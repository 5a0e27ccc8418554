/*
 * Feeds update blocks to an object table and checks what reaches the objects, the listeners and
 * the short ids. Blocks come as raw hex or from TestBlock, and go through ApplyBlock. The table
 * used here hands out one fixed object for stars and one for guilds, so the tests can read the
 * fields directly. Each test gets a new table, but the scratch object for skipped entries is
 * static and outlives them.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { ByteArray } from '../../core/ByteArray';
import { logging } from '../../core/log';
import { SeededRandom } from '../../core/math/SeededRandom';
import { StarRosterData } from '../company/StarRosterData';
import { JituanMainData } from '../guild/JituanMainData';
import { BinLogObject } from './BinLogObject';
import { ObjectTable } from './ObjectTable';
import { TestBlock } from './testBlock';

/** One owner for every object of a kind, as the managers of the game are. */
class OneOfAKind extends ObjectTable {
  readonly star = new StarRosterData();
  readonly guild = new JituanMainData();

  override CreateObject(guid: string, oid: number): BinLogObject {
    // The text before the first "." picks the owner. A kind that is not listed, such as item or
    // safe, gets a plain object of its own for each guid.
    const owners: Record<string, BinLogObject> = { star: this.star, jituanmain: this.guild };
    return this.adopt(owners[guid.split('.')[0]] ?? new BinLogObject(), guid, oid);
  }
}

let table: OneOfAKind;
const block = () => new TestBlock();
/**
 * Splitting at whitespace lets a block run over several indented lines. Without the trim the ends
 * would give empty pieces, which turn into extra zero bytes.
 */
const fromHex = (hex: string) =>
  new ByteArray(Uint8Array.from(hex.trim().split(/\s+/), (byte) => Number(`0x${byte}`)));

beforeEach(() => {
  table = new OneOfAKind();
});

afterEach(() => {
  logging.level = 4;
  vi.restoreAllMocks();
});

test('a block as the server sends it: create, record and delete by short id', () => {
  const created: unknown[] = [];
  const released: unknown[] = [];
  // Creates are heard by the first character of a guid, releases by the whole guid, hence "s" here
  // and "star.1001" below.
  table.RegisterCreateEvent('s', created, (object) => created.push(object));
  table.RegisterReleaseEvent('star.1001', released, (object) => released.push(object));
  // 11 is new plus short id, 03 00 the id 3, and 09 00 the length of the guid. The masks 09 and 01
  // flag the number slots 0 and 3 and the string slot 0. Slot 0 holds 1 in its low half and 5 in
  // its high half, which read back as star id and level.
  table.ApplyBlock(
    fromHex(`
      11 03 00 09 00 73 74 61 72 2E 31 30 30 31
      01 00 09 01 00 01 01 00 05 00 02 00 00 00 01 00 41`),
  );
  const { star } = table;
  expect([star.GetStarId(0), star.GetStarLv(0), star.IsTouring(0), star.GetStarName(0)]).toEqual([
    1,
    5,
    true,
    'A',
  ]);
  expect(table.Get('star.1001')).toBe(star);

  // 18 is binlog plus short id, followed by a count of one. The record sets half 1 of slot 0 to 7,
  // so the level changes while the id in the low half stays 1.
  table.ApplyBlock(fromHex('18 03 00 01 00 01 01 00 00 00 01 00 07 00'));
  expect([star.GetStarId(0), star.GetStarLv(0)]).toEqual([1, 7]);

  // 12 is delete plus short id. The guid is not sent; the table finds it under id 3.
  table.ApplyBlock(fromHex('12 03 00'));
  expect([table.Get('star.1001'), star.GetStarLv(0)]).toEqual([undefined, 0]);
  expect([created, released]).toEqual([[star], [star]]);
});

test('what names an object that is not held is skipped', () => {
  block().create('item.1', { 0: 1 }, {}, 4).applyTo(table);
  // Short id 5 was never given out and mail.1 was never created. Their values still have to be
  // read, or the last update, for id 4, would start at the wrong byte.
  block()
    .update('', { 0: 9, 70: 9 }, { 3: 'x' }, 5)
    .update('mail.1', { 0: 9 })
    .delete('mail.1')
    .update('', { 1: 2 }, {}, 4)
    .applyTo(table);
  const item = table.Get('item.1');
  expect([item?.GetUInt32(0), item?.GetUInt32(1), item?.GetUInt32(70)]).toEqual([1, 2, 0]);
  expect(table.Get('mail.1')).toBeUndefined();
  // Slot 70 went to the scratch object, which must be empty again after the entry.
  expect(ObjectTable.applyBlock_tmp_obj.GetUInt32(70)).toBe(0);
});

test('an object keeps every short id until it goes, and then none', () => {
  // The second create finds item.1 already held and only adds id 6 beside id 4.
  block().create('item.1', {}, {}, 4).update('item.1', { 0: 1 }).create('item.1', {}, {}, 6).applyTo(table);
  block().update('', { 0: 5 }, {}, 4).update('', { 1: 7 }, {}, 6).applyTo(table);
  const item = table.Get('item.1');
  expect([item?.GetUInt32(0), item?.GetUInt32(1)]).toEqual([5, 7]);
  // The delete drops both ids of item.1, so later entries for 4 and 6 must not reach item.2.
  block().delete('item.1').create('item.2', {}, {}, 8).applyTo(table);
  block().create('', { 0: 3 }, {}, 0).update('', { 0: 3 }, {}, 4).update('', { 0: 3 }, {}, 6).applyTo(table);
  expect(table.Get('item.2')?.GetUInt32(0)).toBe(0);
});

test('the end of an old object leaves the one that took its place', () => {
  let updates = 0;
  table.guild._after_update = () => updates++;
  // Both guids lead to the same guild object, which goes by the second one from here on.
  block().create('jituanmain.a', { 0: 1 }, {}, 1).create('jituanmain.b', { 0: 2 }, {}, 2).applyTo(table);
  // The object no longer goes by jituanmain.a, so this delete removes the name without resetting
  // the values.
  block().delete('jituanmain.a').update('', { 1: 9 }, {}, 2).applyTo(table);
  expect([table.guild.GetCodeId(), table.guild.GetFund(), table.Get('jituanmain.a')]).toEqual([
    2,
    9,
    undefined,
  ]);
  // Two creates and one update; the delete of the old name does not count.
  expect(updates).toBe(3);
});

test('after a delete a guild keeps its listeners, other owners do not', () => {
  const heard: string[] = [];
  for (const owner of [table.star, table.guild]) {
    owner._after_update = () => heard.push('hook');
    owner.AddListensSeq(0, 0, heard, () => heard.push('range'));
  }
  block().create('star.1', { 0: 1 }).create('jituanmain.a', { 0: 1 }).applyTo(table);
  // Forgets what the creates have triggered.
  heard.length = 0;
  block().delete('star.1').delete('jituanmain.a').applyTo(table);
  expect([table.star.GetStarId(0), table.guild.GetCodeId()]).toEqual([0, 0]);
  block().create('star.1', { 0: 1 }).applyTo(table);
  // The star lost its hook and its range listener with the delete, so its second create is silent.
  expect(heard).toEqual([]);
  block().create('jituanmain.b', { 0: 1 }).applyTo(table);
  expect(heard).toEqual(['hook', 'range']);
});

test('broken blocks neither throw nor touch an object that they do not name', () => {
  logging.level = 0;
  vi.spyOn(console, 'log').mockImplementation(() => {});
  const random = new SeededRandom(7);
  const byte = () => random.randInt(0, 255);
  block()
    .create('star.1', { 0: 1, 49: 2 }, { 0: 'A' }, 1)
    .create('safe.1', { 0: 3, 900: 4 }, { 9: 'B' }, 0xfffe)
    .applyTo(table);
  const good = block()
    .update('', { 1: 5, 60: 6 }, { 2: 'C' }, 1)
    .records('star.1', { index: 3, value: 1 }).bytes;
  const safe = table.Get('safe.1')!;
  // Odd rounds send random bytes. Even rounds send a good block cut short, since i % good.length
  // stays below the full length, and every second one of those also has a byte overwritten.
  for (let i = 0; i < 20000; i++) {
    const bytes = i % 2 ? Array.from({ length: byte() }, byte) : good.slice(0, i % good.length);
    if (i % 4 === 0 && bytes.length > 0) bytes[byte() % bytes.length] = byte();
    table.ApplyBlock(new ByteArray(Uint8Array.from(bytes)));
  }
  expect([safe.GetUInt32(0), safe.GetUInt32(900), safe.GetStr(9), table.Get('safe.1')]).toEqual([
    3,
    4,
    'B',
    safe,
  ]);
  // The damaged blocks may have changed or deleted star.1, so it is created again to show that the
  // table still works.
  block().create('star.1', { 0: 1 }, {}, 1).applyTo(table);
  expect(table.star.GetStarId(0)).toBe(1);
});
