/*
 * Checks the way of the map records from packed bytes to the form that the map logic reads.
 * `mapFile` builds files in memory, sound or broken, for `readMapFile`; the last test hands a
 * record straight to `prepareMap` and looks at the lists, the grid and the roads that come out.
 */
import { zlibSync } from 'fflate';
import { expect, test } from 'vitest';
import { ByteArray } from '../../core/ByteArray';
import type { MapRecord } from './mapRecords';
import { prepareMap } from './prepareMap';
import { readMapFile } from './readMapFile';

const encoder = new TextEncoder();

/**
 * Each block follows its length. `count` replaces the true length of the packed block, to make a
 * file that promises more than it holds. `skipped` must be plain ASCII, as its length is counted
 * in characters.
 */
function mapFile(text: string, skipped = '', count?: number): Uint8Array {
  const bytes = new ByteArray();
  const block = zlibSync(encoder.encode(text));
  bytes.writeUnsignedInt(skipped.length);
  bytes.writeUTFBytes(skipped);
  bytes.writeUnsignedInt(count ?? block.length);
  bytes.writeBytes(new ByteArray(block));
  return bytes.buffer;
}

const empty = { trunk_path: [], xianguang: [], builds: [] };

test.each(['', 'skipped whole'])('the maps are read behind the first block "%s"', (skipped) => {
  const { tb_map } = readMapFile(mapFile(JSON.stringify({ tb_map: [{ id: 3, ...empty }] }), skipped));
  expect(tb_map).toEqual([{ id: 3, ...empty }]);
});

// The cut at 14 bytes leaves both counts and 6 bytes of the packed block. The spaces in the last
// case are valid JSON, so only the size limit can refuse it.
test.each([
  ['is cut off', mapFile('{"tb_map":[]}').slice(0, 14)],
  ['is empty', new Uint8Array(0)],
  ['names a block longer than itself', mapFile('{"tb_map":[]}', '', 4e9)],
  ['holds no packed data', new Uint8Array([0, 0, 0, 0, 4, 0, 0, 0, 1, 2, 3, 4])],
  ['holds no JSON', mapFile('<html>')],
  ['holds no list of maps', mapFile('{"tb_map":{}}')],
  ['holds a map without roads', mapFile('{"tb_map":[{"id":0,"xianguang":[],"builds":[]}]}')],
  ['unpacks to more than any map takes', mapFile(`{"tb_map":[]}${' '.repeat(9 * 1024 * 1024)}`)],
])('a file that %s is refused', (_, file) => {
  expect(() => readMapFile(file)).toThrow();
});

test('key points are filed by their purposes, and none is taken for one of another place', () => {
  // The position in this list becomes `index`. The first has the BORN bit but belongs to building
  // 3, so it must stay out of `bornKeyPoints`. Two have the SECURITY_BORN bit, and the later one,
  // 3, wins.
  const uses = [
    [3, 4 | 2],
    [0, 4 | 8],
    [0, 32 | 64],
    [0, 32 | 256],
    [0, 128 | 16],
  ];
  const conf = prepareMap({
    ...empty,
    width: 1420,
    xianguang: [{ x: 5, y: 6 }],
    trunk_path: uses.map(([id, value_type], i) => ({
      x: i * 10,
      y: 0,
      next: [i * 10 + 10, 0],
      key_point: { id, index: i, value_type, value_x: i, value_y: 9, direction: 0 },
    })),
  } as unknown as MapRecord);
  const lists = [
    conf.keyPoints,
    conf.bornKeyPoints,
    conf.leaveKeyPoints,
    conf.stopKeyPoints,
    conf.securityHungPoints,
    conf.robotPoints,
    conf.bossPoints,
  ];
  expect(lists.map((list) => list.map(({ index }) => index))).toEqual([[0], [1], [1], [4], [2], [4], [3]]);
  expect(conf.securityBornPoint).toMatchObject({ index: 3, pos: { x: 3, y: 9 } });
  expect(conf.hungKeyPoints).toEqual([{ pos: { x: 5, y: 6 } }]);
  // The grid starts at half the width, 1420 / 2, and the way passes five nodes with two
  // coordinates each.
  expect([conf.tiled.x, conf.trunkPath.find(0, 0, 40, 0).length, 'trunk_path' in conf]).toEqual([
    710,
    10,
    false,
  ]);
});
