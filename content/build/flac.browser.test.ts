/*
 * Packs a made-up signal with `flacFile`, lets the browser's own decoder read it back, and
 * compares length, rate and the samples near both ends.
 */
import { expect, test } from 'vitest';
import { flacFile } from './flac';

test('a browser reads packed samples as they were, without anything before or after', async () => {
  const rate = 22050;
  // More than 128 blocks, and a last one that is not whole.
  const samples = Float32Array.from({ length: 4096 * 130 + 77 }, (_, i) => {
    const loud = i % 30_000 < 15_000 ? 0.9 : 0.01;
    return loud * Math.sin(i / 9) * Math.cos(i / 700) + (i % 97 === 0 ? 0.05 : 0);
  });
  const file = flacFile(samples, rate);
  expect(file.length).toBeLessThan(1.4 * samples.length);
  // `file` is a view into a larger buffer; `slice` copies out just its bytes, so the decoder gets
  // nothing behind them.
  const buffer = await new OfflineAudioContext(1, 1, rate).decodeAudioData(file.slice().buffer);
  expect([buffer.length, buffer.sampleRate]).toEqual([samples.length, rate]);
  const read = buffer.getChannelData(0);
  expect(Math.max(...read.subarray(0, 9000).map((value, i) => Math.abs(value - samples[i])))).toBeLessThan(
    0.002,
  );
  const end = samples.length - 9000;
  const late = read.subarray(end).map((value, i) => Math.abs(value - samples[end + i]));
  expect(Math.max(...late)).toBeLessThan(0.002);
});
