import { deflateSync } from 'node:zlib';
import type { CompanyMap } from '../map';
import { sized } from './version';

/** "mapsConf.bin": an empty block, then the packed records of all maps. */
export function mapFile(maps: CompanyMap[]): Buffer {
  const text = JSON.stringify({ tb_map: maps.map(({ record }) => record) });
  return Buffer.concat([sized(Buffer.alloc(0)), sized(deflateSync(text))]);
}
