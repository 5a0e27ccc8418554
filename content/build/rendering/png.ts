/*
 * Writes pixels as a PNG file: the signature, then the chunks for header, picture data and end.
 * rowsOf first turns the multiplied colours back into plain ones and coarsens them, which lets
 * deflate pack them tighter.
 */
import { crc32, deflateSync } from 'node:zlib';
import type { Pixels } from './pictures';

const signature = Buffer.from([137, 80, 78, 71, 13, 10, 26, 10]);

export function encodePng({ width, height, data }: Pixels): Buffer {
  const header = Buffer.alloc(13);
  header.writeUInt32BE(width, 0);
  header.writeUInt32BE(height, 4);
  // Eight bits a channel, colour with alpha, then the standard compression and filter methods and
  // no interlacing.
  header.set([8, 6, 0, 0, 0], 8);
  return Buffer.concat([
    signature,
    chunk('IHDR', header),
    chunk('IDAT', deflateSync(rowsOf(width, height, data), { level: 9, memLevel: 9 })),
    chunk('IEND', Buffer.alloc(0)),
  ]);
}

function chunk(type: string, body: Uint8Array): Buffer {
  // Twelve bytes frame the body: four each for length, type and checksum. The checksum covers type
  // and body but not the length.
  const framed = Buffer.alloc(body.length + 12);
  framed.writeUInt32BE(body.length, 0);
  framed.write(type, 4, 'latin1');
  framed.set(body, 8);
  framed.writeUInt32BE(crc32(framed.subarray(4, body.length + 8)), body.length + 8);
  return framed;
}

/** Nobody sees these steps, and with them a sheet is half as large. */
const rounded = (value: number, step: number) => Math.min(255, Math.round(value / step) * step);

/** Rows with plain instead of multiplied colours. */
function rowsOf(width: number, height: number, data: Uint8Array): Uint8Array {
  const stride = width * 4;
  // Each row starts with a filter byte, left at 0 for "no filter", hence the one extra byte.
  const rows = new Uint8Array((stride + 1) * height);
  for (let y = 0; y < height; y++) {
    const start = y * stride;
    const out = y * (stride + 1) + 1;
    for (let x = 0; x < stride; x += 4) {
      const alpha = data[start + x + 3];
      const kept = rounded(alpha, 8);
      // Alpha below 4 rounds to 0 and the pixel stays all zeros; this also keeps the division
      // below from dividing by zero.
      if (!kept) continue;
      // A value of 64 under alpha 128 is 127.5 in plain colour and is written as 128.
      for (let c = 0; c < 3; c++) rows[out + x + c] = rounded((data[start + x + c] * 255) / alpha, 4);
      rows[out + x + 3] = kept;
    }
  }
  return rows;
}
