/*
 * Checks that the packed map file can be read back, and that the street network of each map is
 * connected and has its special places.
 */
import { inflateSync } from 'node:zlib';
import { expect, test } from 'vitest';
import { type CompanyMap, maps } from '../map';
import { mapFile } from './map';

type Record = CompanyMap['record'];

/** As the client reads the file: a block to skip, then the packed maps. */
function readMaps(file: Buffer): Record[] {
  // The first block is empty, so its length reads 0 and `start` is 4: the second length stands at
  // 4 and the packed bytes begin at 8.
  const start = 4 + file.readUInt32LE(0);
  const packed = file.subarray(start + 4, start + 4 + file.readUInt32LE(start));
  return JSON.parse(inflateSync(packed).toString('utf8')).tb_map;
}

test('the map file gives back every map', () => {
  expect(readMaps(mapFile(maps))).toEqual(JSON.parse(JSON.stringify(maps.map(({ record }) => record))));
});

test('every street of a map can be reached from every other, and all special places exist', () => {
  for (const { record } of maps) {
    const { trunk_path: nodes } = record;
    const at = new Map(nodes.map((node) => [`${node.x},${node.y}`, node]));
    // Fewer keys than nodes would mean that two nodes share a position.
    expect(at.size).toBe(nodes.length);
    const reached = new Set([nodes[0]]);
    // A set also visits what is added during the loop, so this walks on until no new neighbour
    // turns up.
    for (const node of reached) {
      // `next` is a flat list of pairs: x, y, x, y.
      for (let i = 0; i < node.next.length; i += 2) {
        const other = at.get(`${node.next[i]},${node.next[i + 1]}`);
        expect(other, `neighbour of ${node.x},${node.y}`).toBeDefined();
        if (other) reached.add(other);
      }
    }
    expect(reached.size).toBe(nodes.length);
    const uses = nodes.map((node) => node.key_point?.value_type);
    for (const use of [2, 32, 128, 256]) expect(uses).toContain(use);
  }
});
