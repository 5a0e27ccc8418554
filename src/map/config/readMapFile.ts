import { unzlibSync } from 'fflate';
import { ByteArray } from '../../core/ByteArray';
import { decodeUtf8 } from '../../core/utf8';
import type { MapRecord } from './mapRecords';

export interface MapFile {
  tb_map: MapRecord[];
}

/** Far more than all maps take: a broken or forged file must not fill the memory. */
const LARGEST = 8 * 1024 * 1024;

/**
 * Reads "mapsConf.bin": a block that nobody needs, then the packed records. Throws if anything is wrong with it, so
 * that the player can be offered to load it again.
 */
export function readMapFile(content: Uint8Array | ArrayBuffer): MapFile {
  const bytes = new ByteArray(content);
  readBlock(bytes);
  const text = unzlibSync(readBlock(bytes), { out: new Uint8Array(LARGEST) });
  if (text.length >= LARGEST) throw new RangeError('the map file holds too much');
  const file = JSON.parse(decodeUtf8(text, 0, text.length));
  if (!Array.isArray(file?.tb_map) || !file.tb_map.every(isMap))
    throw new Error('the map file holds no maps');
  return file;
}

/** A counted block. A count that is larger than the rest throws. */
function readBlock(bytes: ByteArray): Uint8Array {
  const count = bytes.readUnsignedInt();
  const end = bytes.position + count;
  const block = bytes.slice(bytes.position, end);
  bytes.position = end;
  return block;
}

const isMap = (map: Partial<MapRecord> | null): boolean =>
  [map?.trunk_path, map?.xianguang, map?.builds].every(Array.isArray);
