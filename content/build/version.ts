import { deflateSync } from 'node:zlib';

/** "version.bin": the length of a packed block, then the block: a line "path version" for each file. */
export function versionFile(versions: Record<string, string>): Buffer {
  const lines = Object.entries(versions)
    .sort(([a], [b]) => (a < b ? -1 : 1))
    .map(([path, version]) => `${path} ${version}`);
  return sized(deflateSync(lines.join('\n')));
}

/** A block with its length in front. */
export function sized(block: Uint8Array): Buffer {
  const length = Buffer.alloc(4);
  length.writeUInt32LE(block.length);
  return Buffer.concat([length, block]);
}
